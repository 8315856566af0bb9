/*
 * Lays out rune composing: the altar with its sockets and result place, a paged grid of runes
 * below, then the cost and the buttons. Altar positions come from the kit, so the boxes follow its
 * picture.
 */
import { ALTAR, ALTAR_MIDDLE, noRunes, SOCKETS } from '../../kit/exploration'
import { mainButton, node, otherButton, type Place, pager, picture, text, well } from '../../kit/scene'

const { width } = ALTAR
const [COLUMNS, ROWS, PITCH] = [6, 2, 109]

/**
 * Takes a middle point and steps back half of 98 by 100 to the top left corner. The extra place is
 * spread last, so it can name the box or override its position.
 */
const socket = ({ x, y }: typeof ALTAR_MIDDLE, place: Place = {}) =>
  node({ x: x - 49, y: y - 50, width: 98, height: 100, ...place })

/**
 * Fills row by row: cell 7 is column 1 of row 1, at x 109 and y 112.
 */
const cell = (i: number) =>
  node(
    { x: PITCH * (i % COLUMNS), y: (PITCH + 3) * Math.floor(i / COLUMNS) },
    picture('rsl_frame/quality_bg.png'),
    node({ name: 'item_wid', width: 98, height: 100 }),
    picture('pet_explore/placed.png', { name: 'select', touch: 'none' }),
  )

export default node(
  { width, height: 912 },
  picture('res/icon/fight_pet/altar.png'),
  node({ var: 'box_slots' }, ...SOCKETS.map(middle => socket(middle))),
  socket(ALTAR_MIDDLE, { var: 'pos_result' }),
  node({ var: 'box_effect', ...ALTAR_MIDDLE }),
  text.onWood('', { var: 'lb_tips', y: 448, width, height: 38, size: 20 }),
  well(
    { y: 512, width, height: 240 },
    node({ var: 'item_list', x: 15, y: 14 }, ...Array.from({ length: COLUMNS * ROWS }, (_, i) => cell(i))),
    noRunes({ y: 28, width }),
  ),
  pager({ centerX: -150, y: 762 }),
  node({ var: 'box_cost', centerX: 150, y: 766, width: 176, height: 44 }),
  otherButton({ var: 'btn_put_all', centerX: -150, y: 828 }),
  mainButton({ var: 'btn_compose', centerX: 150, y: 828 }),
)
