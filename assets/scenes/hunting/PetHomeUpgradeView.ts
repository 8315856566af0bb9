/*
 * Lays out a home's upgrade: a card comparing this level with the next, and a well for its
 * progress. The well holds two bodies, one for preparing in stages and one for the building time.
 * Their buttons stand on the same two spots, so code has to show one body and hide the other.
 */
import { say } from '../../kit/recipe'
import { bar, button, card, node, picture, text, well } from '../../kit/scene'

/**
 * The name makes both vars: 'next_level' gives lbl_next_level_desc and lbl_next_level, the small
 * caption and the large number under it.
 */
const level = (name: string, x: number) => [
  text.note('', { var: `lbl_${name}_desc`, x, y: 14, width: 150, height: 28, size: 20 }),
  text.large('', { var: `lbl_${name}`, x, y: 42, width: 150, height: 44, size: 34 }),
]

/**
 * Rows 0 to 3 start 46 apart and the last ends at 184 in their box, or 304 in the card of 314. The
 * labels share names across rows, so they are found through their row.
 */
const slots = (type: number) =>
  node(
    { y: 46 * type, height: 46 },
    text.note('', { name: 'now', width: 270, height: 46, align: 'left' }),
    picture('rsl_img/arrow2.png', { x: 290, y: 10, width: 26, height: 26 }),
    text.body('', { name: 'next', x: 336, width: 135, height: 46, align: 'left' }),
  )

/**
 * The five dividers get no x here and start on one spot; code has to spread them along the bar.
 * Their box starts at the bar's own x, so positions can be counted from the bar's left end, and
 * the middle anchor puts each divider's centre on its position.
 */
const prepare = node(
  { var: 'box_prepare' },
  text.body('', { var: 'lbl_stages', x: 24, y: 60, width: 240, height: 34, align: 'left' }),
  text.note('', { var: 'lbl_time', x: 240, y: 60, width: 267, height: 34, size: 20, align: 'right' }),
  bar({ var: 'bar_stages', x: 24, y: 102, width: 483 }),
  node(
    { var: 'box_dividers', x: 24, y: 104 },
    ...[0, 1, 2, 3, 4].map(() => picture('pet/divider.png', { anchorX: 0.5 })),
  ),
  node({ var: 'box_cost', x: 24, y: 146, width: 228, height: 36 }),
  button({ var: 'btn_buy', x: 24, y: 190 }, { color: 'green', label: say('备料', '備料', 'Prepare'), labelSize: 30 }),
  button({ var: 'btn_upgrade', x: 279, y: 190 }),
)

/**
 * The note over the right button has the same x and width as the cost box in the other body has
 * width, so it reads as belonging to that button.
 */
const building = node(
  { var: 'box_building' },
  text.note('', { var: 'lbl_left_desc', y: 58, width: 531, height: 32 }),
  text.large('', { var: 'lbl_left', y: 90, width: 531, height: 56, size: 44 }),
  text.note('', { var: 'lbl_ad_cd', x: 279, y: 154, width: 228, height: 32 }),
  button({ var: 'btn_speed_up', x: 24, y: 190 }),
  button({ var: 'btn_ad', x: 279, y: 190 }, { color: 'green' }),
)

/**
 * The two level columns are 150 wide, at 160 and 356, which leaves the arrow its place at 320
 * between them.
 */
export default node(
  { width: 531, height: 688 },
  node({ var: 'box_coins', x: 396, y: 8, width: 128, height: 36 }),
  card(
    { y: 54, width: 531, height: 314 },
    picture('pet/room.png', { x: 26, y: 4, width: 100, height: 100 }),
    ...level('level', 160),
    picture('rsl_img/arrow2.png', { x: 320, y: 48 }),
    ...level('next_level', 356),
    picture('rsl_img/fenge3.png', { x: 20, y: 108, width: 491 }, '0,1,0,1'),
    node({ var: 'box_types', x: 30, y: 120, width: 471 }, ...[0, 1, 2, 3].map(slots)),
  ),
  well(
    { y: 390, width: 531, height: 292 },
    text.name('', { var: 'lbl_status', y: 12, width: 531, height: 40 }),
    prepare,
    building,
  ),
)
