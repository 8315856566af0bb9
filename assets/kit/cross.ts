import type { TaskChain } from '../../src/declarations/features/cross_tasks'
import { type Scene, say } from './recipe'
import { button, closeHint, dialogGround, node, picture, placedRow, portrait, text, well } from './scene'

/** The levels of a task of a cross-server game, each with its target and its reward. */
export const taskChain = (
  type: number,
  param: number,
  ...levels: [target: number, item: number, num: number][]
): TaskChain => levels.map(([target, item, num]) => [[type, param, target], [[item, num]]])

/** Place, head and name of somebody who took part in a game; `ShowPlayer` fills it. */
export const playerRow = (width: number, nameWidth: number, ...children: Scene[]): Scene =>
  placedRow(
    { width },
    picture('cross_server/own_row.png', { var: 'img_own', width, height: 108, visible: false }, '24,24,24,24'),
    portrait({ x: 100, y: 8 }),
    text.name('', { var: 'lb_name', x: 198, y: 34, width: nameWidth, height: 38, align: 'left' }),
    ...children,
  )

export const END_WIDTH = 560
/** As high as it takes to hide the buttons of the game's entrance, over which the card opens. */
export const COVERS_ENTRANCE = 726

const TAP_OUTSIDE = say('点击空白处关闭', '點擊空白處關閉', 'Tap outside to close')
export const tapOutside = closeHint('lb_tips', { bottom: -64 }, { words: TAP_OUTSIDE, plate: 1 })

/** The card that ends a game: light behind it, and its title (260 x 60) on a ribbon over the upper edge. */
export const endCard = (title: string, height: number, ...children: Scene[]): Scene =>
  node(
    { width: END_WIDTH, height, touch: 'through' },
    picture('res/icon/cross_server/light.png', { var: 'img_light', centerX: 0, y: -230 }),
    dialogGround({ var: 'img_bg' }),
    picture('res/icon/cross_server/ribbon.png', { centerX: 0, y: -46, touch: 'solid' }),
    node({ centerX: 0, y: -26, width: 260, height: 60 }, picture(title, { var: 'img_title', centerX: 0, centerY: 0 })),
    ...children,
    tapOutside,
  )

/** The well for an end card's rewards, 132 high. `lab_not` is for a game that has brought none. */
export const endRewards = (y: number): Scene =>
  well(
    { x: 40, y, width: END_WIDTH - 80, height: 132 },
    node({ var: 'box_item', x: 14, y: 16, width: END_WIDTH - 108, height: 100 }),
    text.body(say('这次没有奖励', '這次沒有獎勵', 'No reward this time'), {
      var: 'lab_not',
      x: 16,
      width: END_WIDTH - 112,
      height: 132,
      visible: false,
    }),
  )

/** Leads from an end card to the game's ranking; code writes `lab_check_rank`. */
export const rankButton = (y: number): Scene => ({
  ...button({ var: 'btn_check_rank', centerX: 0, y, width: 260 }, { color: 'blue' }),
  children: [
    text.onWood('', { var: 'lab_check_rank', x: 16, width: 228, height: 70, size: 30, strokeColor: '#1d5797' }),
  ],
})
