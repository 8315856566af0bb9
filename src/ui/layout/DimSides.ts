import { multiply, Picture, type UiNode } from '../../engine'
import { SetIcon } from '../resources/Icon'
import { ScreenAdaptation } from './ScreenAdaptation'

/** How much light is left beside the column. */
const LIGHT = 0.45

/** In a wide window a screen's own land, large and dim, fills the room beside the column. */
export function AddDimSides(view: UiNode, land: { width: number; height: number; skin?: string }): Picture {
  const { width, height, skin } = land
  const sides = Object.assign(new Picture(), { width, height, depth: -1, colors: multiply(LIGHT, LIGHT, LIGHT, 1) })
  view.add(sides)
  SetIcon(sides, skin)
  ScreenAdaptation.ToBeBackground(sides)
  return sides
}
