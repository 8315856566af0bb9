/*
 * Lays out the notice settings: a card with the main switch on top, and a scrolling list below
 * where a row has a switch of its own.
 */
import { card, node, picture, text, well } from '../../kit/scene'
import { onOffSwitch } from '../../kit/settings'

const [width, margin] = [674, 10]
const inner = width - 2 * margin
/**
 * 654 - 32 = 622, so rows keep 16 from both sides of the well. The list also keeps 12 from its top
 * and bottom: 144 to 704 inside 132 to 716.
 */
const row = inner - 32

/** Both tabs of notices. */
export default node(
  { width, height: 723 },
  card(
    { x: margin, y: 12, width: inner, height: 104 },
    picture('setting/bell.png', { x: 16, y: 16 }),
    text.large('', { var: 'lab_title', x: 100, y: 14, width: 400, height: 42, align: 'left' }),
    text.note('', { var: 'lab_hint', x: 100, y: 56, width: 400, height: 32, align: 'left' }),
    onOffSwitch({ var: 'btn_notice', x: 510, y: 28 }),
  ),
  well({ x: margin, y: 132, width: inner, height: 584 }),
  {
    type: 'list',
    var: 'list_notice',
    x: margin + 16,
    y: 144,
    width: row,
    height: 560,
    columns: 1,
    direction: 'y',
    spaceY: 12,
    cell: card(
      { width: row, height: 76 },
      text.body('', { var: 'lab_name', x: 24, width: 350, height: 74, align: 'left', wrap: true }),
      text.body('', { var: 'lab_more', x: 384, y: 8, width: 96, height: 58, color: '#1c6fc4' }),
      onOffSwitch({ var: 'btn_switch', x: 494, y: 14 }),
    ),
  },
)
