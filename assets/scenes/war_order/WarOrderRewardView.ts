/*
 * Lays out a reward table: column heads, a list of level lines and a fixed stage line at the foot.
 * Level lines and the stage line take their three slots from the same helper, so the columns stay
 * in step.
 */
import type { Scene } from '../../kit/recipe'
import { columnHeads, levelTrack, node, picture, rewardSlot, rowList, text } from '../../kit/scene'
import { FOOT, page, TOP } from '../../war_order/scenes'

const LINE = { width: 658, height: 114 }
/**
 * Puts the lower edge of the stage line exactly on FOOT.
 */
const STAGE_Y = FOOT - LINE.height

/**
 * The prefix keeps the var names of the two uses apart: 'box_lane' gives box_lane0 to box_lane2.
 */
const lanes = (prefix: string): Scene[] => [
  rewardSlot({ var: `${prefix}0`, x: 172, y: 5 }),
  rewardSlot({ var: `${prefix}1`, x: 384, y: 5 }),
  rewardSlot({ var: `${prefix}2`, x: 496, y: 5 }),
]

const line = node(
  LINE,
  picture('res/icon/warorder/cell_bg.png', { var: 'img_bg' }),
  ...levelTrack(LINE.height),
  ...lanes('box_lane'),
)

/**
 * The list ends 4 above the stage line, as TOP + 54 plus STAGE_Y - TOP - 58 is STAGE_Y - 4.
 */
export default page(
  columnHeads(TOP, ['lb_level', 0, 140], ['lb_normal', 140, 162], ['lb_advance', 330, 318]),
  rowList({ var: 'list_levels', y: TOP + 54, height: STAGE_Y - TOP - 58 }, line, 0),
  node(
    { x: 8, y: STAGE_Y, ...LINE },
    picture('res/icon/warorder/stage_bg.png'),
    picture('gift_package/bg_active.png', { x: 34, y: 6 }),
    text.onWood('', { var: 'lb_stage_level', x: 34, y: 6, width: 72, height: 70, size: 26 }),
    text.onWood('', { var: 'lb_stage', x: 6, y: 76, width: 128, height: 28, size: 20, strokeColor: '#1f2a78' }),
    ...lanes('stage_item_wid_'),
  ),
)
