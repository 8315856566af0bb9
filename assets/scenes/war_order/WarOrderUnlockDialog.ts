/*
 * Lays out two tier cards side by side, each with a name, a title box, a reward list, a button and
 * a note. Both come from one function, and a closing hint stands below them.
 */
import type { Scene } from '../../kit/recipe'
import { closeHint, node, picture, rowList, text } from '../../kit/scene'
import { tierButton } from '../../war_order/scenes'

const CARD = { width: 348, height: 860 }

const line = node(
  { width: 312, height: 88 },
  node({ var: 'box_item', y: 4, width: 80, height: 80 }),
  text.body('', { var: 'lab_desc', x: 90, width: 222, height: 88, size: 22, align: 'left', wrap: true }),
)

/**
 * The number places the card and completes its picture path and var names. Tier 1 stands at x 0
 * and tier 2 at 360, which leaves 12 between cards 348 wide. Extras come last, so they are drawn
 * over the card's own parts.
 */
const tier = (number: number, outline: string, ...extras: Scene[]): Scene =>
  node(
    { x: (number - 1) * 360, ...CARD, touch: 'solid' },
    picture(`res/icon/warorder/tier${number}.png`),
    text.onWood('', {
      var: `lb_name${number}`,
      y: 22,
      width: CARD.width,
      height: 50,
      size: 36,
      stroke: 8,
      strokeColor: outline,
    }),
    node({ var: `box_title${number}`, x: 73, y: 286, width: 202, height: 48 }),
    rowList({ var: `list_reward${number}`, x: 20, y: 342, width: 312, height: 372 }, line, 4),
    tierButton(number, 60, 722),
    text.note('', { var: `lb_note${number}`, y: 804, width: CARD.width, height: 32 }),
    ...extras,
  )

/**
 * The width holds both cards and the gap: 2 * 348 + 12 = 708. The hint starts 24 below the cards,
 * outside the height given here.
 */
export default node(
  { width: 708, height: CARD.height },
  tier(1, '#1f2a78'),
  tier(2, '#8a3a0c', text.onWood('', { var: 'lb_levels', y: 236, width: CARD.width, height: 38, size: 28 })),
  closeHint('lb_tips', { y: CARD.height + 24 }, { plate: 1 }),
)
