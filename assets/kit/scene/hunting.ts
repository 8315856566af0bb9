import type { Scene } from '../recipe'
import { type ButtonLook, backButton, button } from './buttons'
import { node, type Place, picture } from './node'
import { card } from './panels'
import { text } from './text'

/** A round button of the hunting places, with its name in its picture. */
export const placeButton = (name: string, place: Place): Scene => ({
  type: 'button',
  var: name,
  skin: `pet/${name}.png`,
  width: 88,
  height: 95,
  ...place,
})

/** The way out, in a box that ends at the screen's lower edge. */
export const returnButton = (): Scene => backButton({ var: 'btn_return', x: 18, y: 1246 })

/** An animal with its size and attributes, or a free slot. `ShowAnimalRow` fills it. */
export function animalRow(place: Place & { width: number }, action?: ButtonLook['color']): Scene {
  const { width } = place
  const left = { x: 128, width: width - 280, align: 'left' } as const
  return card(
    { height: 126, ...place },
    text.note('', { name: 'free', width, height: 126 }),
    node(
      { name: 'animal' },
      node({ name: 'icon', x: 16, y: 13, width: 98, height: 100, touch: 'none' }),
      text.name('', { ...left, name: 'name', y: 12, height: 36 }),
      text.body('', { ...left, name: 'attr0', y: 50, height: 30, size: 22 }),
      text.body('', { ...left, name: 'attr1', y: 82, height: 30, size: 22 }),
      text.note('', { name: 'size', x: width - 152, y: 14, width: 140, height: 34, size: 20 }),
      ...(action ? [button({ name: 'action', x: width - 142, y: 58 }, { color: action, size: 'small' })] : []),
    ),
  )
}

export const animalList = (place: Place & { width: number; direction?: 'y' }, action: ButtonLook['color']): Scene => ({
  type: 'list',
  columns: 1,
  spaceY: 14,
  cell: animalRow({ width: place.width }, action),
  ...place,
})

export const heading = (name: string, place: Place & { width: number }): Scene =>
  node(
    { height: 44, ...place },
    picture('rsl_img/sign.png', { centerX: 0, width: 340, height: 48 }, '0,34,0,34'),
    text.title('', { name, width: place.width, height: 42, size: 24 }),
  )
