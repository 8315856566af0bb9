/*
 * Lays out the weekly window's tabs. Page stacks optional parts, a scrolling list and a line for
 * the empty case, and sizes the list to end 8 above the poster's foot wherever it starts.
 * TrackPage uses it with a row of its own and moves the list down 54 to make room for the column
 * heads.
 */
import type { Scene } from '../kit/recipe'
import { card, columnHeads, levelTrack, node, POSTER, picture, rowAction, rowList, text } from '../kit/scene'

const TOP = POSTER.banner + 12
const ROW = { width: 658, height: 134 }

/** A tab of the weekly window: a list below its banner. */
export const page = (cell: Scene, top = TOP, spaceY = 8, ...parts: Scene[]): Scene =>
  node(
    { width: POSTER.width, height: POSTER.height, touch: 'through' },
    ...parts,
    rowList({ var: 'list_task', y: top, height: POSTER.height - top - 8 }, cell, spaceY),
    text.large('', { var: 'lab_empty', y: 560, width: POSTER.width, height: 48 }),
  )

/**
 * The card leaves 4 free above and 8 below within the row's 134, so rows look apart although
 * trackPage sets them without spacing, while the track gets the full height. Gift and lock start
 * hidden.
 */
const step = node(
  ROW,
  card({ var: 'cell_bg', y: 4, width: ROW.width, height: 122 }),
  ...levelTrack(ROW.height),
  picture('res/icon/activity_week/gift.png', { var: 'img_gift', x: 38, y: 33, visible: false }),
  node({ var: 'cell_item', x: 136, y: 15, width: 330, height: 100 }),
  ...rowAction(ROW.width, 30),
  picture('rsl_img/lock.png', { var: 'img_lock', x: 476, y: 14, visible: false }),
  text.small('', { var: 'lbl_limit', x: 480, y: 94, width: 172, height: 26 }),
)

/** Rewards that hang on the track of the week's levels. */
export const trackPage = (): Scene =>
  page(step, TOP + 54, 0, columnHeads(TOP, ['lbl_level', 0, 140], ['lbl_reward', 136, 318]))
