import type { Scene, Words } from '../kit/recipe'
import { button, card, emptiness, node, type Place, picture, portrait, rankList, text } from '../kit/scene'

/** Of a tab of the arena's window. */
export const TAB = { width: 674, height: 883 }
export const PODIUM = { width: 658, height: 340 }
/** The middle of each step's upper edge, by place. */
export const STEPS = [
  [329, 218],
  [178, 244],
  [480, 256],
] as const
export const STEP_WIDTH = 148

export const cup = (x: number, y: number, size = 34): Scene =>
  picture('arena/cup.png', { x, y, width: size, height: size })

/** A button that is a picture, with its name on a ribbon below. */
export const pictureButton = (place: Place, skin: string, name: Words): Scene => ({
  type: 'button',
  skin,
  ...place,
  children: [
    picture('rsl_img/ribbon.png', { x: 0, y: 64 }),
    text.onWood(name, { x: 0, y: 63, width: 80, height: 25, size: 18 }),
  ],
})

/** Another role, with a button to fight it or the time that it is still protected; `ShowRival` fills it. */
export function rivalRow(width: number, height: number, button_y: number, ...children: Scene[]): Scene {
  const x = width - 160
  return node(
    { width, height: height + 4 },
    card(
      { width, height },
      portrait({ x: 16, y: (height - 92) / 2 }),
      text.name('', { var: 'lab_role_name', x: 116, y: 16, width: x - 140, height: 38, align: 'left' }),
      ...children,
      button({ var: 'btn_fight', x, y: button_y, width: 144 }, { size: 'medium', color: 'green' }),
      picture('arena/rest.png', { var: 'img_cd', x: x - 4, y: button_y + 10 }),
      text.onDark('', { var: 'lab_cd', x: x + 36, y: button_y + 12, width: 104, height: 36, size: 20 }),
    ),
  )
}

/** A list with the words for when it is empty. */
export const rowsOr = (empty: Words, place: Place & { width: number }, cell: Scene): Scene[] => [
  node(place, emptiness({ var: 'lab_empty', width: place.width }, 'res/icon/empty/rivals.png', empty)),
  rankList({ var: 'box_list', ...place }, cell),
]
