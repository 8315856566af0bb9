import { assign, Picture, type Point } from '../../engine'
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

/**
 * On a display taller than its picture a land goes on at both ends, mirrored at the seams. Above, only its upper edge is
 * stretched, so that no cloud hangs upside down.
 */
export function AddEnds(land: Picture, skin = land.skin): Picture[] {
  const { width, height } = land
  const [from, to] = ScreenAdaptation.GetScreenSpecialPoints(land) as [Point, Point]
  const above = { room: -from.y, y: 0, scaleY: -6 }
  const below = { room: to.y - height, y: 2 * height, scaleY: -1 }
  return [above, below].flatMap(({ room, y, scaleY }) => {
    if (room <= 0) return []
    const end = assign(new Picture(), { width, height, y, scaleY, touch: land.touch })
    land.add(end)
    SetIcon(end, skin)
    return end
  })
}
