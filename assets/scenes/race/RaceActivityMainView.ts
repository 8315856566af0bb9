/*
 * Lays out the race itself, from the sky at the back to the support cards at the front. The land,
 * the lines and the snails are separate boxes placed by `TRACK_Y`, while the fixed controls and
 * cards share one cached group. Five slots run through the page: slot n has a snail, a marker and
 * a card, whereas the chips at the top stand for places in the order. Repeated parts share the
 * same `name`, so look them up inside their own slot and not across the page.
 */
import { type Scene, say } from '../../kit/recipe'
import { backButton, button, card, helpButton, node, type Place, picture, pill, sign, text } from '../../kit/scene'
import { LANE, LANES_HEIGHT } from '../../race/garden'
import { OVERHANG } from '../../totems/scenes'

const ICONS = 'res/icon/raceactivity'
/**
 * One entry per lane. The spacing of chips and cards is worked out for five, so a longer list
 * would run off the page.
 */
const SLOTS = [0, 1, 2, 3, 4]
/**
 * Top of the lanes on the page; the land, lines, snails and markers are all measured from it, so
 * they shift together.
 */
const TRACK_Y = 384
const BOARD_Y = 908
/** From a snail's middle to its nose, which is what touches the lines. */
const NOSE = 50

/** So that the snails at the start are wholly in sight. */
const INDENT = 26

/**
 * The y on which a snail stands: the lower edge of its lane, less 18. Slot 0 gives 366 + margin +
 * one lane height, and the next slots add one lane height each.
 */
const groundOf = (slot: number) => TRACK_Y + LANE.margin + LANE.height * (slot + 1) - 18
const layer = (name: string, skin: string, y: number) => node({ var: name, y }, picture(`${ICONS}/${skin}.png`))
const heart = (place: Place) => picture('raceactivity/heart.png', { name: 'img_own', visible: false, ...place })

/**
 * The origin is the point on the ground, so bib and heart have negative offsets. There is no `x`
 * here: a snail begins at the left edge of `box_racers`.
 */
const racer = (slot: number): Scene =>
  node(
    { y: groundOf(slot) },
    picture('raceactivity/bib.png', { x: -48, y: -30 }),
    text.name(String(slot + 1), { x: -48, y: -30, width: 40, height: 37, size: 24 }),
    heart({ x: -76, y: -66 }),
  )

/**
 * Uses the same ground line as the snail of that slot, 44 higher, but lives in the fixed group and
 * so does not travel with the snail. Hidden at first.
 */
const marker = (slot: number): Scene =>
  node(
    { x: 6, y: groundOf(slot) - 44, visible: false },
    picture('raceactivity/frame4.png'),
    text.onDark('', { name: 'lbl_obj_tips', x: 46, y: 4, width: 74, height: 34, size: 22 }),
  )

/**
 * Belongs to a place, not to a snail: the printed number is fixed, and the head, name and finish
 * are what change. Place 0 is falsy and so gets the gold colour. Five chips take 4 * 136 + 134 =
 * 678, which fits the pill of 722 from x 24.
 */
const chip = (place: number): Scene =>
  node(
    { x: 136 * place, width: 134, height: 64 },
    picture('', { name: 'img_head', x: 2, y: 6, width: 58, height: 50 }),
    text.onWood(String(place + 1), { y: 32, width: 24, height: 28, color: place ? '#fcf5e3' : '#ffe06a' }),
    text.onDark('', { name: 'lbl_name', x: 62, y: 6, width: 70, height: 28, size: 22, align: 'left' }),
    text.onDark('', {
      name: 'lbl_finish',
      x: 62,
      y: 34,
      width: 70,
      height: 22,
      size: 17,
      color: '#e4ceac',
      align: 'left',
    }),
    heart({ x: -2, y: 0, width: 26, height: 26 }),
  )

/**
 * A caption and its value on one line, returned as a pair to be spread into the card. Rows are 26
 * apart: row 3 starts at 190 and ends at 216, just above `lbl_support_num` at 220.
 */
const figure = (row: number, caption: string, value: string, color = '#745246'): Scene[] => [
  text.note('', { name: caption, x: 12, y: 112 + 26 * row, width: 58, height: 26, size: 20, align: 'left' }),
  text.body('', { name: value, x: 70, y: 112 + 26 * row, width: 56, height: 26, size: 22, align: 'right', color }),
]

/**
 * Five cards take 4 * 146 + 138 = 722, which leaves 14 on both sides of the 750 page. The
 * `img_own` frame comes first so that it lies behind the head and the words.
 */
const racerCard = (slot: number): Scene =>
  card(
    { x: 146 * slot, width: 138, height: 312 },
    picture('cross_server/own_row.png', { name: 'img_own', width: 138, height: 312, visible: false }, '24,24,24,24'),
    picture('', { name: 'img_head', x: 21, y: 4 }),
    text.name('', { name: 'lbl_name', x: 8, y: 80, width: 122, height: 32 }),
    ...figure(0, 'lbl_pro', 'lbl_pro_num'),
    ...figure(1, 'lbl_luck', 'lbl_luck_num'),
    ...figure(2, 'lbl_support', 'lbl_support_lv'),
    ...figure(3, 'lbl_odds', 'lbl_odds_num', '#cc5f08'),
    text.enough('', { name: 'lbl_support_num', x: 8, y: 220, width: 122, height: 28, size: 21 }),
    button({ name: 'btn_support', x: 7, y: 252, width: 124, height: 54 }, { color: 'green', size: 'small' }),
  )

/**
 * Has no `y`, because the vbox stacks the lines. A line starts hidden inside a pill that is hidden
 * too, so both must be shown before it can be seen.
 */
const message = (): Scene => ({
  type: 'box',
  visible: false,
  children: [
    text.onDark('', { name: 'lb_title', width: 130, height: 32, align: 'left' }),
    text.onDark('', {
      name: 'lb_content',
      x: 140,
      width: 450,
      height: 32,
      size: 22,
      align: 'left',
      wrap: true,
      leading: 8,
    }),
  ],
})
const messages: Scene = {
  type: 'panel',
  var: 'msg_panel',
  x: 20,
  y: 6,
  width: 590,
  height: 96,
  direction: 'y',
  children: [{ type: 'vbox', var: 'main_box', children: SLOTS.map(message) }],
}

/**
 * The order of children is the order of drawing: the snails cover the lines, and `box_near` covers
 * the last 36 of the lanes. The start line stands at 26 + 54 + 50 = 130, the nose of a snail whose
 * middle is at 54 in `box_racers`. The end line has a pivot of 20 - 50 - 26 = -56, so its pixel
 * column 20 falls at x + 76: give it the middle of a snail as `x` and that column meets the nose.
 * Change `NOSE` or `INDENT` and both lines follow.
 */
export default node(
  { width: 750, height: 1334 },
  picture(`${ICONS}/sky.png`, { var: 'box_sky', y: -OVERHANG, width: 750, height: 480 }),
  layer('box_far', 'far', TRACK_Y - 290),
  node({ var: 'box_audience', y: TRACK_Y - 34 }),
  layer('box_fence', 'langan', TRACK_Y - 76),
  layer('box_lanes', 'big_bg', TRACK_Y),
  node(
    { var: 'box_lines', y: TRACK_Y },
    picture(`${ICONS}/start.png`, { x: INDENT + 54 + NOSE }),
    picture(`${ICONS}/end.png`, { var: 'img_end', y: -110, pivotX: 20 - NOSE - INDENT }),
  ),
  node({ var: 'box_racers', x: INDENT }, ...SLOTS.map(racer)),
  layer('box_near', 'bed', TRACK_Y + LANES_HEIGHT - 36),
  picture(`${ICONS}/board.png`, { var: 'box_board', y: BOARD_Y, width: 750, height: 620 }),
  // What stands still is a group of its own, which the moving land and figures leave alone.
  node(
    { cached: true },
    node({ var: 'box_markers' }, ...SLOTS.map(marker)),

    sign(say('蜗牛快跑', '蝸牛快跑', 'Snail Race'), { x: 14, y: 20 }),
    helpButton({ var: 'btn_tips', x: 230, y: 17 }),
    pill(
      { x: 300, y: 20, width: 436, height: 52 },
      text.onDark('', { var: 'lbl_time', x: 16, width: 404, height: 50, size: 26, color: '#ffe76a' }),
    ),
    pill(
      { x: 14, y: 100, width: 722, height: 72 },
      node({ var: 'box_order', x: 24, y: 6 }, ...SLOTS.map(chip)),
      text.onWood('', { var: 'lbl_rank', right: 20, y: -18, width: 120, height: 26, size: 20, align: 'right' }),
    ),
    pill({ var: 'img_msg', x: 60, y: 796, width: 630, height: 108, visible: false }, messages),

    node({ var: 'box_cards', x: 14, y: BOARD_Y + 22 }, ...SLOTS.map(racerCard)),
    backButton({ var: 'btn_close', x: 18, y: 1252 }),
    text.onWood('', { var: 'lbl_can_support', x: 130, y: 1266, width: 400, height: 44, size: 26, align: 'right' }),
    pill(
      { var: 'box_tickets', x: 556, y: 1264, width: 180, height: 48 },
      picture('', { var: 'img_item_icon', x: 6, y: -4, width: 56, height: 56 }),
      text.onDark('', { var: 'lbl_item_num', x: 62, width: 104, height: 46, size: 28 }),
    ),
  ),
  node({ var: 'box_signal', x: 375, y: 560 }),
  node({ var: 'box_obj', x: 375, y: 400 }),
)
