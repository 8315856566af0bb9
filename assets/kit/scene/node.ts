import type { NodeProps } from '../../../src/engine/scenes/scene-format'
import type { Scene, Words } from '../recipe'

/** Where a part stands, and all else that any node may say. */
export type Place = Omit<NodeProps, 'children'>
export type Text = string | Words

/** A node that holds others. */
export const node = (place: Place, ...children: Scene[]): Scene => ({ type: 'node', ...place, children })

/** Whatever uses them, only a tap beside a frame or its title board closes a window. */
const frames = ['res/icon/common_bg_view_icon/bg.png', 'common_bg/title_bg.png', 'common_bg2/bg.png']

/** A picture; `skin` may be left out where code sets it. */
export const picture = (skin: string, place: Place = {}, slice?: string): Scene => ({
  type: 'picture',
  ...(skin && { skin }),
  ...(frames.includes(skin) && { touch: 'solid' as const }),
  ...(slice && { slice }),
  ...place,
})

/** A ground that stretches to the size of its parent. */
export const ground = (skin: string, slice?: string): Scene =>
  picture(skin, { left: 0, right: 0, top: 0, bottom: 0 }, slice)

/** The area that a small thing takes taps in: at least 56 x 56, round its middle. */
export function tapArea(w: number, h: number): Place {
  const [x, y] = [Math.max(0, 56 - w) / 2, Math.max(0, 56 - h) / 2]
  return x || y ? { hitRect: [-x, -y, w + 2 * x, h + 2 * y] } : {}
}

/** Children of any depth, with gaps for parts that are left out. */
export const some = (...parts: (Scene | false | undefined | '')[]): Scene[] => parts.filter(part => !!part) as Scene[]
