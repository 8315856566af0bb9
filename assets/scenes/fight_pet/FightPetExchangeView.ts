/*
 * Lists exchanges in one column: what is paid, an arrow, what is received and a button to take it.
 */
import { card, freeButton, node, picture, text } from '../../kit/scene'

const WIDTH = 530

const offer = card(
  { width: WIDTH, height: 146 },
  node({ name: 'img_consume', x: 20, y: 22 }),
  picture('rsl_img/arrow2.png', { x: 130, y: 52, width: 40, height: 40 }),
  node({ name: 'img_get', x: 186, y: 12 }),
  text.small('', { name: 'name', x: 145, y: 113, width: 180, height: 28 }),
  freeButton({ name: 'btn_receive', x: 314, y: 42, width: 202 }),
)

/**
 * Rows repeat every 158, so the height of 666 shows four and the top of a fifth, which hints that
 * the list scrolls.
 */
export default node(
  { width: WIDTH, height: 685 },
  {
    type: 'list',
    var: 'exchange_list',
    y: 12,
    width: WIDTH,
    height: 666,
    direction: 'y',
    columns: 1,
    spaceY: 12,
    cell: offer,
  },
)
