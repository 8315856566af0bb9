import { richLine, valueRows } from './pets'
import { type Scene, say } from './recipe'
import { card, node, type Place, picture, text } from './scene'

/** Parts and measures that the scenes and pictures of the exploration and of the runes share. */

/** The land is drawn for the tallest phone: this much of it lies above and below the common screen. */
export const OVERHANG = 167
/** Each layer of the way repeats after its width. */
export const FAR = { y: 250, width: 1500, height: 400 }
export const NEAR = { y: 400, width: 1500, height: 500 }
/** Where the boards begin that the controls stand on. */
export const DECK = 884
export const CAMP = { width: 597, height: 190 }
export const ALTAR = { width: 674, height: 500 }
export const ALTAR_MIDDLE = { x: 337, y: 242 }
/** The middles of the five sockets round the result. */
export const SOCKETS = [0, 1, 2, 3, 4].map(i => ({
  x: Math.round(ALTAR_MIDDLE.x + 196 * Math.sin((2 * Math.PI * i) / 5)),
  y: Math.round(ALTAR_MIDDLE.y - 164 * Math.cos((2 * Math.PI * i) / 5)),
}))

type Sized = Place & { width: number }

/** What a period brings and what may be found, 224 high. `ShowIncome` fills it. */
export const incomeCard = (place: Sized): Scene =>
  card(
    { height: 224, ...place },
    text.name('', { var: 'lab_speed_title', y: 8, width: place.width, height: 36, size: 24 }),
    richLine({ var: 'html_speed_1', x: 6, y: 48, width: place.width - 12 }),
    text.note('', { var: 'lab_reward_title', y: 94, width: place.width, height: 32 }),
    {
      type: 'list',
      var: 'drop_list',
      centerX: 0,
      y: 130,
      height: 80,
      direction: 'x',
      rows: 1,
      spaceX: 10,
      cell: node({ width: 78, height: 80 }),
    },
  )

/** A rune with its name, 120 high. `ShowRuneHead` fills it. */
export const runeHead = (width: number, nameHeight: number, ...children: Scene[]): Scene =>
  card(
    { y: 6, width, height: 120 },
    node({ var: 'box_item', x: 14, y: 10, width: 98, height: 100 }),
    text.name('', { var: 'lab_name', x: 128, y: 10, width: width - 144, height: nameHeight, align: 'left' }),
    ...children,
  )

/** `ShowRuneSkill` fills it. */
export function runeSkill(place: Sized & { height: number }): Scene {
  const line = { x: 76, width: place.width - 76, align: 'left' } as const
  return node(
    place,
    picture('', { name: 'icon', y: 4, width: 66, height: 66 }),
    text.body('', { ...line, name: 'name', height: 30, size: 22 }),
    text.small('', {
      ...line,
      name: 'desc',
      y: 32,
      height: place.height - 34,
      size: 20,
      valign: 'top',
      wrap: true,
      leading: 3,
    }),
  )
}

/** The attributes and skills of a rune, 190 high without its two skills. `ShowRuneSheet` fills it. */
export function runeSheet(place: Sized, skillHeight: number): Scene {
  const [width, inner] = [place.width, place.width - 32]
  const heading = (name: string, y: number) => [
    picture('rsl_img/jiugong7.png', { x: 12, y, width: width - 24, height: 48, scaleY: 0.75 }, '24,24,24,24'),
    text.onWell('', { name, y, width, height: 35, size: 24 }),
  ]
  return card(
    { ...place, height: 190 + 2 * skillHeight },
    ...heading('attrs_title', 12),
    valueRows({ name: 'attrs', x: 16, y: 54, width: inner }, 2, 38),
    ...heading('skills_title', 136),
    ...[0, 1].map(i =>
      runeSkill({ name: `skill${i}`, x: 16, y: 184 + skillHeight * i, width: inner, height: skillHeight }),
    ),
  )
}

export const noRunes = (place: Sized): Scene =>
  node(
    { var: 'box_empty', height: 190, ...place },
    picture('pet_explore/unknown.png', { centerX: 0, width: 100, height: 100 }),
    text.body(
      say(
        '还没有铭文，去探险里找找吧',
        '還沒有銘文，去探險裡找找吧',
        'No spare runes. Your pet finds them in Explore.',
      ),
      { x: 40, y: 108, width: place.width - 80, height: 70, wrap: true },
    ),
  )
