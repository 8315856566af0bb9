/*
 * Lays out an offer dialog: two reward panels, then two tier buttons with a note each and a
 * closing hint. Both panels start at y 250, so the second has to be moved below the first once
 * their heights are known.
 */
import { type Scene, say, type Words } from '../../kit/recipe'
import { cellGrid, closeHint, dialogGround, node, picture, text, well } from '../../kit/scene'
import { tierButton } from '../../war_order/scenes'

const WIDTH = 700

/** Code makes it as high as its rewards need. */
const panel = (name: string, heading: Words): Scene =>
  node(
    { var: `box_${name}`, x: 30, y: 250, width: 640, height: 160 },
    text.name(heading, { width: 640, height: 46, size: 24 }),
    well({ left: 0, right: 0, top: 48, bottom: 0 }),
    cellGrid(
      { var: `list_${name}`, x: 26, top: 60, bottom: 10, width: 596 },
      6,
      node({ width: 98, height: 88 }),
      [98, 100],
    ),
  )

/**
 * The button and its note share the left edge x. The two offers stand at 84 and 388; with notes
 * 228 wide the second ends at 616, which leaves 84 on the right as on the left.
 */
const offer = (tier: number, x: number): Scene[] => [
  tierButton(tier, x, 0),
  text.body('', { var: `lb_note${tier}`, x, y: 82, width: 228, height: 32 }),
]

/**
 * The button row is placed from the bottom, with its top at 760 - 36 - 116 = 608. The hint in it
 * therefore starts at 784, which is 24 below the dialog.
 */
export default node(
  { width: WIDTH, height: 760 },
  dialogGround(),
  picture('res/icon/warorder/suggest.png', { x: 30, y: 32 }),
  picture('res/icon/warorder/title_suggest.png', { x: 44, y: 90 }),
  panel('now', say('解锁战令，立即获得', '解鎖戰令，立即獲得', 'Unlock the Pass to claim these now')),
  panel('later', say('再升10级，累计可得', '再升10級，累計可得', 'Your total with 10 more levels')),
  node(
    { bottom: 36, width: WIDTH, height: 116 },
    ...offer(1, 84),
    ...offer(2, 388),
    closeHint('lb_tips', { y: 176 }, { plate: 1 }),
  ),
)
