import { BASE_ATTRIBUTES } from '../../src/declarations/attributes'
import { type Scene, say } from './recipe'
import { bar, card, node, type Place, picture, type Text, text, tickBox } from './scene'

/** Parts and measures that the scenes and pictures of the pets share. */

export const LAWN = { width: 674, height: 860 }
/** A strip of the lawn on which one pet is shown. */
export const GLADE = { width: 650, height: 270 }
export const NEST = { width: 116, height: 64 }
/** They begin below the place of messages, which would hide the new pet that they tell of. */
export const NEST_ROWS = { y: 398, pitch: 105 }
export const DAIS = { width: 250, height: 84 }
export const GUIDE = { width: 620, height: 400 }

type Sized = Place & { width: number }

/** A dark plate that words stand on, over a picture. */
export const plate = (place: Sized & { height: number }, ...children: Scene[]): Scene => ({
  ...picture('rsl_img/jiugong25.png', place, '16,16,16,16'),
  children,
})

export const richLine = (place: Sized): Scene => ({ type: 'richText', align: 'center', ...place })

/** The pet on its dais at `x`, with its name below. */
export const glade = (width: number, x: number, ...children: Scene[]): Scene =>
  node(
    { width, height: GLADE.height },
    picture(`res/icon/fight_pet/glade_${width}.png`),
    picture('fight_pet/dais.png', { x: x - DAIS.width * 0.42, y: 170, scaleX: 0.84, scaleY: 0.84 }),
    node({ var: 'model_wid', x, y: 198, scaleX: 0.72, scaleY: 0.72 }),
    plate({ x: x - 134, y: 220, width: 268, height: 40 }, richLine({ var: 'rlb_name', y: 6, width: 268, height: 30 })),
    ...children,
  )

/** Names at the left, values at the right. `ShowValueRows` fills them. */
export function valueRows(place: Sized, count: number, height: number): Scene {
  const [name, line] = [Math.round(place.width * 0.56), { height, size: 22 }]
  const row = (i: number) =>
    node(
      { y: height * i, width: place.width, height },
      text.note('', { ...line, name: 'name', width: name, align: 'left' }),
      text.body('', { ...line, name: 'value', x: name, width: place.width - name, align: 'right' }),
    )
  return node({ height: height * count, ...place }, ...Array.from({ length: count }, (_, i) => row(i)))
}

const heading = (title: Text, width: number) => text.name(title, { y: 6, width, height: 42 })

/** Four aptitudes as bars, and the two growths. `ShowTalent` fills it. */
export function talentCard(place: Sized & { height: number }, title: Text, ...children: Scene[]): Scene {
  const inner = place.width - 32
  const aptitude = (i: number) =>
    node(
      { y: 39 * i },
      text.note('', { name: 'name', width: 92, height: 36, align: 'left' }),
      bar({ name: 'bar', x: 96, y: 6, width: inner - 96 }, { color: 'green' }),
      text.onBar('', { name: 'value', x: 96, y: 6, width: inner - 96, height: 23 }),
    )
  const growth = (name: string, y: number) => [
    text.note('', { name: `${name}_name`, x: 16, y, width: 160, height: 36, align: 'left' }),
    text.body('', { name, x: place.width - 126, y, width: 110, height: 36, size: 22, align: 'right' }),
  ]
  return card(
    place,
    heading(title, place.width),
    node({ name: 'aptitudes', x: 16, y: 52 }, ...Array.from({ length: BASE_ATTRIBUTES }, (_, i) => aptitude(i))),
    ...growth('growth', 212),
    ...growth('ignore_growth', 251),
    ...children,
  )
}

const SLOT = 80

const runeHole = (hole: number, x: number): Scene =>
  node(
    { var: `rune_bg${hole}`, x, y: 50, width: SLOT, height: SLOT + 2 },
    picture('rsl_frame/quality_bg.png', { width: SLOT, height: SLOT + 2 }),
    picture('rsl_img/+.png', { name: 'add', x: 22, y: 22 }),
    picture('rsl_img/lock.png', { name: 'lock', x: 20, y: 8 }),
    text.count('', { name: 'level', x: 4, y: 48, width: SLOT - 8, height: 26, size: 18 }),
  )

/** What `PetSheetView` fills, 742 high. */
export function petSheet(width: number, attributesTitle: Text): Scene[] {
  const left = Math.max(314, (width - 12) / 2)
  const right = width - left - 12
  const about = Math.round(width * 0.43)
  const pair = (within: number) => [within / 2 - SLOT - 10, within / 2 + 10]
  return [
    glade(
      width,
      (width - about) / 2 - 6,
      plate(
        { x: width - about - 16, y: 44, width: about, height: 198 },
        picture('', { var: 'img_color', x: 10, y: 12 }),
        text.onDark('', {
          var: 'lb_pos',
          x: 46,
          y: 8,
          width: about - 52,
          height: 38,
          size: 21,
          color: '#ffe06a',
          align: 'left',
        }),
        text.onDark('', {
          var: 'lb_desc',
          x: 14,
          y: 54,
          width: about - 28,
          height: 134,
          size: 21,
          align: 'left',
          valign: 'top',
          wrap: true,
          leading: 6,
        }),
      ),
    ),
    talentCard({ var: 'talent_card', y: 282, width: left, height: 298 }, say('资质', '資質', 'Aptitude')),
    card(
      { x: left + 12, y: 282, width: right, height: 298 },
      heading(attributesTitle, right),
      valueRows({ var: 'attr_rows', x: 16, y: 50, width: right - 32 }, 5, 47),
    ),
    card(
      { y: 594, width: left, height: 144 },
      heading(say('技能', '技能', 'Skills'), left),
      ...pair(left).map((x, i) => picture('', { var: `icon_skill${i}`, x, y: 50, width: SLOT, height: SLOT })),
    ),
    card(
      { x: left + 12, y: 594, width: right, height: 144 },
      heading(say('铭文', '銘文', 'Runes'), right),
      ...pair(right).map((x, hole) => runeHole(hole, x)),
    ),
  ]
}

/** The price of a roll, and the tick that lets the screen buy what is lacking. */
export const rollCost = (place: Place): Scene =>
  node(
    { var: 'cost_box', width: 470, height: 44, centerX: 0, ...place },
    node({ var: 'item_wid', width: 176, height: 44 }),
    tickBox({ var: 'btn_auto', x: 196, y: 2 }, { var: 'sp_check' }),
    text.note('', { var: 'lb_auto', x: 242, width: 240, height: 44, align: 'left' }),
  )

/** The question of a refund, and the place for what comes back. */
export const refund = (width: number): Scene[] => [
  { type: 'richText', var: 'lab_desc', x: 12, y: 16, width: width - 24, align: 'center', leading: 6 },
  picture('rsl_img/jiugong7.png', { y: 104, width, height: 132 }, '24,24,24,24'),
  {
    type: 'list',
    var: 'item_list_panel',
    centerX: 0,
    y: 121,
    height: 100,
    direction: 'x',
    rows: 1,
    cell: node({ width: 98, height: 100 }),
  },
]

/** A number that the next step would bring, in a well. */
export const GAIN_INK = '#2c701a'
