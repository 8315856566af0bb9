import { CAPTION_INK } from '../../../src/declarations/presentation'
import type { ButtonColor } from '../draw/palette'
import type { Scene } from '../recipe'
import { type Place, picture, type Text, tapArea } from './node'
import { label } from './text'

export type { ButtonColor }

type Color = Exclude<ButtonColor, 'gray'>

const sizes = {
  large: { width: 228, height: 78, foot: 8, size: 34, slice: '30,36,34,36' },
  medium: { width: 160, height: 62, foot: 8, size: 28, slice: '26,32,30,32' },
  small: { width: 120, height: 48, foot: 6, size: 22, slice: '20,26,24,26' },
}
type Size = keyof typeof sizes

const skins: Record<Size, Record<Color, string>> = {
  large: { gold: 'btn1-1', green: 'btn1-2', blue: 'btn1-3', red: 'btn-red', wood: 'btn-wood' },
  medium: { gold: 'btn1-4_s', green: 'btn1-1_s', blue: 'btn1-2_s', red: 'btn-red_s', wood: 'btn1-3_s' },
  small: { gold: 'btn-gold_xs', green: 'btn-green_xs', blue: 'btn-blue_xs', red: 'btn-red_xs', wood: 'btn-wood_xs' },
}

export interface ButtonLook {
  color?: Color
  size?: Size
  /** Fixed words; empty where code writes them into the child "text". Leave them out where code sets a picture. */
  label?: Text
  labelSize?: number
}

/** A button in any colour and size; a width of its own stretches the face and leaves the corners alone. */
export function button(
  place: Place,
  { color = 'gold', size = 'large', label: words, labelSize }: ButtonLook = {},
): Scene {
  const { width, height, foot, size: letters, slice } = sizes[size]
  const own = { width, height, ...place }
  const shrink = Math.min(1, own.width / width + 0.15, own.height / height)
  const stretched = own.width !== width || own.height !== height
  return {
    type: 'button',
    skin: `rsl_img/${skins[size][color]}.png`,
    ...(stretched && { slice }),
    ...own,
    ...(words !== undefined && {
      children: [caption(words, own.width, own.height - foot, labelSize ?? Math.round(letters * shrink))],
    }),
  }
}

/** The caption stands on the face, above the foot. One that code writes keeps off the corners. */
function caption(words: Text, width: number, height: number, size: number): Scene {
  const margin = words === '' ? 10 : 0
  return label('onWood', words, {
    name: 'text',
    x: margin,
    width: width - 2 * margin,
    height,
    size,
    color: '#fffbea',
    strokeColor: CAPTION_INK,
    stroke: Math.round(size * 0.2),
  })
}

/** The one thing to do on a view. */
export const mainButton = (place: Place, words?: Text) => button(place, { color: 'gold', label: words })
/** Cancel, look, leave as it is. */
export const otherButton = (place: Place, words?: Text) => button(place, { color: 'blue', label: words })
/** Free things and ways to go. */
export const freeButton = (place: Place, words?: Text) =>
  button(place, { color: 'green', size: 'medium', label: words })
export const smallButton = (place: Place, words?: Text, color: Color = 'green') =>
  button(place, { color, size: 'small', label: words })

const icon = (skin: string, w: number, h: number) => (place: Place) =>
  ({ type: 'button', skin, width: w, height: h, ...tapArea(place.width ?? w, place.height ?? h), ...place }) as Scene
export const closeButton = icon('common_bg/close.png', 72, 76)
export const dialogCloseButton = icon('common_bg2/close.png', 62, 66)
export const helpButton = icon('rsl_img/tanhao.png', 56, 60)
export const addButton = icon('rsl_img/+.png', 36, 38)
export const backButton = icon('rsl_img/btn_back.png', 72, 76)
export const menuButton = icon('rsl_img/btn-menu.png', 62, 66)
export const autoButton = icon('rsl_img/btn-auto.png', 62, 66)

/** The red dot that calls for a tap, on the upper right corner of its parent of the given width. */
export const redDot = (parentWidth: number, place: Place = {}) =>
  picture('rsl_img/tip1.png', { x: parentWidth - 20, y: -4, ...place })

export const numberDot = (count: Text, place: Place): Scene => ({
  type: 'picture',
  skin: 'rsl_img/tip2.png',
  ...place,
  children: [label('onDark', count, { width: 34, height: 33, size: 19, color: '#ffffff' })],
})
