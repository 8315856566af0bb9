import type { Scene } from '../recipe'
import { addButton } from './buttons'
import { node, type Place, picture, some, type Text, tapArea } from './node'
import { label } from './text'

type Sized = Place & { width: number }

export interface BarLook {
  color?: 'green' | 'gold' | 'blue' | 'red'
  value?: number
  label?: Text
  thin?: boolean
}

/** A progress bar, 24 high or 18 when thin. */
export function bar(place: Sized, { color = 'gold', value = 0, label: words, thin = false }: BarLook = {}): Scene {
  const height = thin ? 18 : 24
  return {
    type: 'progress',
    skin: `rsl_img/${thin ? 'track-thin' : 'track'}.png`,
    slice: `0,${height / 2},0,${height / 2}`,
    barSkin: `rsl_img/bar-${color}.png`,
    barSlice: '0,10,0,10',
    inset: [2, 2],
    value,
    height,
    ...place,
    ...(words && {
      children: [label('onBar', words, { width: place.width, height: height - 1, size: thin ? 17 : 20 })],
    }),
  }
}

/** An amount of money in the dark plate of the main screen, with its picture at the left. */
export const money = (place: Sized, icon: string, amount: Text = '', add = false): Scene =>
  node(
    { height: 34, ...place },
    ...some(
      picture('rsl_img/money.png', { width: place.width, height: 34 }, '0,18,0,18'),
      picture(icon, { x: -16, y: -2, width: 38, height: 38 }),
      label('onWood', amount, {
        x: 20,
        width: place.width - 42,
        height: 32,
        size: 21,
        strokeColor: '#3b1d08',
        align: 'right',
      }),
      add && addButton({ x: place.width - 20, y: -1 }),
    ),
  )

/** What something costs, as a still picture. Costs that code fills are made by `GridTipObject`. */
export const cost = (place: Place, icon: string, amount: Text, enough = true): Scene =>
  node(
    { width: 128, height: 36, ...place },
    picture('rsl_img/cost.png', { width: 128, height: 36 }, '0,18,0,18'),
    picture(icon, { x: 4, y: 0, width: 36, height: 36 }),
    label('count', amount, { x: 40, width: 60, height: 34, size: 22, ...(!enough && { color: '#ff6a55' }) }),
  )

export const input = (place: Sized, prompt: Text = ''): Scene =>
  node(
    { height: 56, ...place, var: undefined },
    picture('rsl_img/input.png', { width: place.width, height: 56 }, '20,20,20,20'),
    {
      type: 'input',
      ...(place.var && { var: place.var }),
      x: 20,
      width: place.width - 40,
      height: 56,
      hitRect: [-20, 0, place.width, 56],
      valign: 'middle',
      size: 24,
      color: '#745246',
      overflow: 'clip',
      promptColor: '#b99a76',
      ...(prompt && { prompt }),
    },
  )

/** A tick box: the frame takes the taps, the tick is a picture of its own that code shows or hides. */
export const tickBox = (place: Place, tick: Place = {}): Scene => ({
  type: 'button',
  skin: 'rsl_img/gou_bg.png',
  width: 38,
  height: 41,
  ...tapArea(38, 41),
  ...place,
  children: [picture('rsl_img/gou1.png', tick)],
})

/** Less, a count, more. */
export const stepper = (
  place: Place,
  names: { less?: string; count?: string; more?: string } = {},
  count: Text = '',
): Scene =>
  node(
    { width: 232, height: 56, ...place },
    { type: 'button', skin: 'rsl_img/btn-minus.png', ...(names.less && { var: names.less }) },
    picture('rsl_img/input.png', { x: 62, y: 6, width: 108, height: 44 }, '20,20,20,20'),
    label('name', count, { x: 62, y: 6, width: 108, height: 44, ...(names.count && { var: names.count }) }),
    { type: 'button', skin: 'rsl_img/btn-plus.png', x: 174, ...(names.more && { var: names.more }) },
  )

/** A tab below a window; code swaps its picture and colours when it is chosen. */
export const tab = (place: Place, words: Text = '', selected = false): Scene => ({
  type: 'button',
  skin: `common_bg/btn${selected ? 1 : 2}.png`,
  ...place,
  ...(words && { children: [label(selected ? 'tabOn' : 'tabOff', words, { width: 138, height: selected ? 72 : 62 })] }),
})

/** An icon on a medal with its name on a ribbon, for icons whose picture or name changes. */
export const medal = (place: Place, icon: string, name: Text, nameColor = '#fcf5e3'): Scene =>
  node(
    { width: 88, height: 95, ...place },
    picture('rsl_img/medal.png'),
    picture(icon, { x: 15, y: 12, width: 58, height: 58 }),
    picture('rsl_img/ribbon.png', { x: 4, y: 70 }),
    label('onWood', name, { x: 4, y: 69, width: 80, height: 25, size: 19, color: nameColor }),
  )

export const ribbon = (name: Text, place: Place): Scene =>
  node(
    { width: 80, height: 25, ...place },
    picture('rsl_img/ribbon.png'),
    label('onWood', name, { width: 80, height: 23, size: 19 }),
  )
