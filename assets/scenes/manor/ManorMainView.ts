/*
 * Lays out the manor yard: the land with six cart tracks, a plate for the owner at the top and a
 * row of buttons at the bottom. The land picture and the life layer are raised by the same RISE,
 * so they have to move together to stay aligned. The bottom box has its origin on the lower edge,
 * which is why its children have negative y. Refresh and farm_other share column 2, home and
 * go_back_home share column 4, so code has to show one of each pair.
 */
import { crewBadge, framedHead } from '../../kit/manor'
import type { Scene } from '../../kit/recipe'
import { backButton, node, type Place, picture, text } from '../../kit/scene'
import { RISE, TRACK } from '../../manor/yard'

/**
 * The name picks only the skin; the variable comes with place, so two buttons can share one
 * picture, as the farm ones do. Place is spread last and may also override the size.
 */
const medal = (name: string, place: Place): Scene => ({
  type: 'button',
  skin: `manor/btn_${name}.png`,
  width: 88,
  height: 97,
  ...place,
})
/**
 * Two of these are stacked 48 apart with a height of 50, so their edges overlap by 2.
 */
const plate = (place: Place) => picture('rsl_img/sign.png', { x: 76, width: 316, height: 50, ...place }, '0,34,0,34')

/** It stands on the side that is away from the cart, and its tail points to the crew. */
function bubble(side: 'above' | 'below'): Scene {
  // One flag decides position, anchor, flip and text offset; they belong together and have to
  // change together.
  const is_below = side === 'below'
  // The anchor lies on the edge next to the crew, so a taller bubble grows away from it: the upper
  // one ends at y 2 and spans -50 to 2, the lower one starts at 44 and spans 44 to 96. The plate
  // is held by top and bottom and follows that height. The text sits 6 off the middle, away from
  // the tail.
  return node(
    { name: 'img_bb', x: -16, y: is_below ? 44 : 2, anchorY: is_below ? 0 : 1, width: 120, height: 52, visible: false },
    picture('rsl_img/jiugong49.png', { width: 120, top: 0, bottom: 0, scaleY: is_below ? -1 : 1 }, '14,16,27,34'),
    text.small('', { name: 'lb_bb', x: 6, width: 108, centerY: is_below ? 6 : -6, wrap: true }),
  )
}

/**
 * The index is part of the box's name, but the names inside repeat on each track, so look them up
 * within their own track. The hit area reaches 60 above and below the 120 high button, from y 80
 * to 320 on the track. The owner's stand comes after the button and is drawn over the cart, the
 * attacker's before it and thus behind. Tracks start hidden until code shows them.
 */
const track = (i: number): Scene =>
  node(
    { name: `box_item_${i}`, x: TRACK.width * i, width: TRACK.width, height: 400, visible: false },
    node({ name: 'attacker_stand', x: 60, y: 146 }),
    {
      type: 'button',
      name: 'btn_item',
      y: 140,
      width: 120,
      height: 120,
      hitRect: [0, -60, 120, 240],
      children: [
        node({ name: 'box_eff_area', x: 60, y: 113 }),
        text.count('', { name: 'lbl_item_level', y: 74, width: 120, height: 28, color: '#FEF26F' }),
        text.count('', { name: 'lbl_time', y: 2, width: 120, height: 26 }),
      ],
    },
    node({ name: 'owner_stand', x: 60, y: 348 }),
    crewBadge({ name: 'box_attacker_army', x: 16, y: 16 }, 'up', bubble('above')),
    crewBadge({ name: 'box_owner_army', x: 16, y: 350 }, 'down', bubble('below')),
  )

/** The row of buttons, from the lower edge. */
const row = (column: number) => ({ x: 152 + 120 * column, y: -116 })

/** The land keeps its place; the owner's plate hangs from the top of the screen and the buttons from its bottom. */
export default node(
  { width: 750, height: 1334 },
  picture('res/icon/manor/yard.png', { var: 'img_bg', y: -RISE, width: 750, height: 1668 }),
  node({ var: 'box_life', y: -RISE }),
  node(
    { var: 'box_plunder_area', x: TRACK.first, y: TRACK.top, width: 720, height: TRACK.height },
    ...[0, 1, 2, 3, 4, 5].map(track),
  ),
  node(
    { var: 'box_top', width: 750 },
    plate({ y: 12 }),
    text.onWood('', { var: 'lbl_user_name', x: 118, y: 13, width: 170, height: 44, align: 'left' }),
    text.onWood('', { var: 'lbl_home_level', x: 284, y: 13, width: 76, height: 44, align: 'right', color: '#ffe27a' }),
    plate({ y: 60 }),
    picture('', { var: 'img_worker_status', x: 112, y: 62, width: 44, height: 42 }),
    text.onWood('', { var: 'lbl_worker_desc', x: 162, y: 61, width: 198, height: 44, size: 20, align: 'left' }),
    ...framedHead({ var: 'img_user_img' }, 12, 14),
    medal('gift', { var: 'btn_gift', x: 442, y: 14 }),
    medal('pool', { var: 'btn_treasurepool', x: 544, y: 14 }),
    medal('log', { var: 'btn_log', x: 646, y: 14 }),
  ),
  node(
    { var: 'box_under', y: 1334, width: 750 },
    backButton({ var: 'btn_close', x: 28, y: -106 }),
    medal('boss', { var: 'btn_manor_battle', ...row(0) }),
    medal('farm', { var: 'btn_train', ...row(1) }),
    medal('refresh', { var: 'btn_refresh', ...row(2) }),
    medal('farm', { var: 'btn_farm_other', ...row(2) }),
    medal('raid', { var: 'btn_plunder', ...row(3) }),
    medal('home', { var: 'btn_home', ...row(4) }),
    medal('back', { var: 'btn_go_back_home', ...row(4) }),
    {
      ...picture(
        'rsl_img/jiugong49.png',
        { var: 'img_note_tips', x: 36, y: -176, height: 64, visible: false },
        '14,16,27,34',
      ),
      children: [text.body('', { var: 'lbl_note_tips', x: 20, height: 52 })],
    },
  ),
)
