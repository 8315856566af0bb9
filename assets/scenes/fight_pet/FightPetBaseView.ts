/*
 * Builds the lawn where pets live: the fighter on a dais at the top, rows of nests in the middle
 * and two eggs at the bottom, with tool buttons along the sides. One table of slots places the
 * nests, their locks and the pets on them, so all three move together. Pets are kept in boxes
 * apart from their nests and come last, so that they are drawn above everything else.
 */
import { MAX_PET_GRID_NUM } from '../../../src/declarations/features/pets'
import { outlines } from '../../../src/declarations/presentation'
import { DAIS, LAWN, NEST, NEST_ROWS, plate, richLine } from '../../kit/pets'
import { type Scene, say } from '../../kit/recipe'
import { node, picture, type Text, text } from '../../kit/scene'

const COLUMNS = 5
const MIDDLE = LAWN.width / 2
/**
 * Slots fill five columns from left to right, then go down a row. Slot 7 falls in column 2 of row
 * 1, so its x is 35 + 252 = 287 and its y is one pitch below the first row.
 */
const slots = Array.from({ length: MAX_PET_GRID_NUM }, (_, i) => ({
  i,
  x: 35 + 126 * (i % COLUMNS),
  y: NEST_ROWS.y + NEST_ROWS.pitch * Math.floor(i / COLUMNS),
}))

/**
 * Anchored at its middle, so x and y give the center of the light and the scale grows it evenly.
 * It stays hidden until code turns it on.
 */
const glow = (x: number, y: number, scale: number) =>
  picture('fight_pet/glow.png', {
    name: 'glow',
    x,
    y,
    anchorX: 0.5,
    anchorY: 0.5,
    scaleX: scale,
    scaleY: scale,
    visible: false,
  })

/**
 * The slot is 100 wide, so x + 50 is its center line. The nest is centered on it whatever its own
 * width, and the lock's box covers the slot itself.
 */
const nest = ({ i, x, y }: (typeof slots)[number]): Scene[] => [
  {
    ...picture('fight_pet/grid1.png', { var: `pet_pos${i}`, x: x + 50 - NEST.width / 2, y: y + 46 }),
    children: [glow(NEST.width / 2, 10, 1)],
  },
  node({ var: `lock${i}`, x, y, width: 100, height: 108 }, picture('rsl_img/lock.png', { x: 30, y: 46 })),
]

/**
 * The box is 116 wide and starts 8 before the slot, which puts the model's 58 on the same center
 * line as the nest: x - 8 + 58 = x + 50. It starts hidden, as a slot may have no pet.
 */
const sitter = ({ i, x, y }: (typeof slots)[number]): Scene =>
  node(
    { var: `pet_box${i}`, x: x - 8, y, width: 116, height: 112, visible: false },
    node({ name: 'model', x: 58, y: 82, scaleX: 0.35, scaleY: 0.35 }),
    picture('', { name: 'color', x: 6, y: 82 }),
    text.count('', { name: 'level', x: 34, y: 83, width: 78, height: 26, align: 'left' }),
  )

/**
 * Here x is the middle of the egg and not its left edge. The egg is anchored at its foot, so a
 * change of scale keeps it standing in the straw. The stock and the price share one line, and code
 * picks between them.
 */
const egg = (i: number, x: number): Scene =>
  node(
    { var: `img_egg${i}`, x: x - 64, y: 714, width: 128, height: 134 },
    picture(`fight_pet/egg${i}.png`, { name: 'egg', x: 64, y: 108, width: 88, height: 110, anchorX: 0.5, anchorY: 1 }),
    {
      ...picture('rsl_img/cost.png', { name: 'stock', y: 100, width: 128, height: 36 }, '0,18,0,18'),
      children: [text.count('', { name: 'count', left: 2, right: 2, height: 34, size: 24 })],
    },
    node({ name: 'price', x: 42, y: 100 }),
  )

/**
 * The ribbon is 8 wider than the medal on each side. Its text has a name, so code can set a title
 * that is left empty here, as for btn_back.
 */
const tool = (name: string, icon: string, title: Text, x: number, y: number): Scene => ({
  type: 'button',
  var: name,
  x,
  y,
  width: 88,
  height: 95,
  children: [
    picture('rsl_img/medal.png'),
    picture(`fight_pet/${icon}.png`, { x: 15, y: 12 }),
    picture('rsl_img/ribbon.png', { x: -8, y: 70, width: 104 }, '0,12,0,12'),
    text.onWood(title, { name: 'text', x: -8, y: 69, width: 104, height: 25, size: 19 }),
  ],
})

/** Nests on a lawn, the fighter's dais above them, the eggs in the straw below. */
export default node(
  LAWN,
  picture('res/icon/fight_pet/lawn.png'),
  {
    ...picture('fight_pet/dais.png', { var: 'img_dais', x: MIDDLE - DAIS.width / 2, y: 180 }),
    children: [glow(DAIS.width / 2, -10, 1.9)],
  },
  picture('fight_pet/no_pet.png', { var: 'img_no_pet', x: MIDDLE - 80, y: 64 }),
  plate(
    { x: MIDDLE - 150, y: 238, width: 300, height: 74 },
    richLine({ var: 'html_fight_name', y: 7, width: 300, height: 30 }),
    node({ var: 'capacity_wid', x: 150, y: 37 }),
    text.onDark('', { var: 'lab_fight_desc', width: 300, height: 74 }),
  ),
  text.free('', {
    var: 'lab_desc',
    y: 314,
    width: LAWN.width,
    height: 30,
    size: 20,
    color: '#fef0a4',
    strokeColor: outlines.green,
  }),
  ...slots.flatMap(nest),
  egg(0, MIDDLE - 90),
  egg(1, MIDDLE + 90),
  tool('btn_illustrate', 'codex', say('图鉴', '圖鑑', 'Codex'), 26, 30),
  tool('btn_exchange', 'exchange', say('兑换', '兌換', 'Exchange'), 26, 140),
  tool('btn_back', 'back', '', 560, 30),
  tool('btn_convert', 'convert', say('转换', '轉換', 'Convert'), 560, 140),
  {
    type: 'button',
    var: 'btn_ad',
    x: 36,
    y: 736,
    width: 88,
    height: 88,
    children: [picture('rsl_img/medal.png'), picture('rsl_img/video.png', { x: 18, y: 15, width: 52, height: 52 })],
  },
  text.free('', { var: 'lab_ad_tip', x: 14, y: 814, width: 132, height: 28, size: 20, strokeColor: outlines.wood }),
  node(
    { var: 'pet_box_fight', x: MIDDLE - 110, y: 40, width: 220, height: 220 },
    node({ name: 'model', x: 110, y: 174, scaleX: 0.78, scaleY: 0.78 }),
  ),
  ...slots.map(sitter),
)
