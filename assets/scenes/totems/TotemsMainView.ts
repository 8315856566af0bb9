import { ABOVE_STONES, MAX_LIST_NUM } from '../../../src/declarations/features/totems'
import { inks } from '../../../src/declarations/presentation'
import { say } from '../../kit/recipe'
import { bar, mainButton, node, picture, pill, redDot, text } from '../../kit/scene'
import { BOX, DANCE_FLOOR, FIRE, ring } from '../../totems/layout'
import { medalButton, outdoors } from '../../totems/scenes'

/** Code places it and gives it its pictures. Nearer stones stand before farther ones. */
const stone = (index: number) =>
  node(
    { name: `img_grid_${index}`, width: BOX, height: BOX, depth: ring[index]![1] },
    picture('', { name: 'img_frame', y: -4 }),
    picture('', { name: 'img_icon', x: 9, y: 2, width: 80, height: 80 }),
    text.count('', { name: 'lab_top', y: -12, width: BOX, height: 22, size: 18, color: inks.accentOnDark }),
    text.count('', { name: 'lab_bottom', y: 72, width: BOX, height: 24, size: 18 }),
    redDot(BOX - 6, { name: 'remind_img', visible: false }),
  )

const suit = (color: 'green' | 'blue' | 'gold', place: number) =>
  node(
    { x: 14 + 104 * place, y: 10 },
    picture(`totems_res/suit${place}.png`, { x: 4, width: 44, height: 44 }),
    text.onWood('', { var: `lbl_level_${place + 1}`, x: 50, y: 6, width: 42, height: 34 }),
    picture('totems_res/lock.png', { var: `img_lock_${place + 1}`, x: 56, y: 7 }),
    bar({ var: `img_pro_${place + 1}`, y: 46, width: 96 }, { color, thin: true }),
  )

export default outdoors(
  { land: 'res/icon/totems/bg.png', title: say('图腾', '圖騰', 'Totems'), help: 'btn_question' },
  node({ var: 'box_item1', x: 462, y: 38 }),
  node({ var: 'box_item2', x: 602, y: 38 }),
  node({ var: 'img_frame', x: DANCE_FLOOR[0], y: DANCE_FLOOR[1] }),
  node({ var: 'box_call', x: FIRE[0], y: FIRE[1] + 70 }),
  pill({ var: 'suit_box', x: 209, y: 862, width: 332, height: 88 }, ...(['green', 'blue', 'gold'] as const).map(suit)),
  node(
    { var: 'item_box' },
    ...Array.from({ length: MAX_LIST_NUM }, (_, index) => stone(index)),
    picture('totems_res/worn.png', { var: 'img_put_on', depth: ABOVE_STONES, visible: false }),
  ),
  pill(
    { var: 'img_continue', x: 205, y: 110, width: 340, height: 46, visible: false },
    text.onDark('', { var: 'lbl_continue_tips', width: 340, height: 44, size: 22 }),
  ),
  text.onWood('', { var: 'lbl_time', x: 175, y: 1124, width: 400, height: 30, size: 22 }),
  node({ var: 'box_consume', x: 311, y: 1160 }),
  mainButton({ var: 'btn_draw', x: 261, y: 1204 }),
  medalButton('totems_res/records.png', { var: 'btn_record', x: 116, y: 1184 }),
  node(
    { var: 'btn_continue', x: 510, y: 1210, width: 230, height: 64 },
    picture('rsl_img/gou_bg.png', { x: 6, y: 10 }),
    picture('rsl_img/gou1.png', { var: 'img_select', x: 6, y: 10, visible: false }),
    text.onWood('', { var: 'lbl_continue', x: 52, y: 10, height: 40 }),
  ),
)
