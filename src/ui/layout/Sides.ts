import { assign, Picture } from '../../engine'
import { SetIcon } from '../resources/Icon'
import { ScreenAdaptation } from './ScreenAdaptation'

/**
 * In a wide window a picture that fits the land's edges carries it on to both sides, mirrored at each seam. Where the
 * sides differ, a second one stands on the right.
 */
export function AddSides(land: Picture, skin: string, right = skin): Picture[] {
  const { width, height } = land
  const room = -ScreenAdaptation.GetScreenSpecialPoints(land)[0]!.x
  const sides: Picture[] = []
  // A land whose picture couldn't be had has no width.
  for (let step = 1; width && (step - 1) * width < room; step++) {
    for (const side of [-step, step]) {
      const part = assign(new Picture(), { width, height, anchorX: 0.5 })
      land.add(part.moveTo((side + 0.5) * width, 0).scaleTo(step % 2 ? -1 : 1, 1))
      SetIcon(part, side > 0 === step % 2 > 0 ? right : skin)
      sides.push(part)
    }
  }
  return sides
}
