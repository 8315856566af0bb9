/*
 * Shows the result of a floor as a band across the screen: two incomes, each before and after,
 * then buttons to go back or on to the next floor.
 */
import { inks } from '../../../src/declarations/presentation'
import { mainButton, node, otherButton, picture, text } from '../../kit/scene'

/**
 * Shared by both numbers of a row, so they keep one size and one line.
 */
const amount = { y: 4, width: 110, height: 52, size: 32 }
/**
 * The old amount ends at 180, the arrow takes 186 to 226 and the new amount starts at 232. Their
 * vars are the name with _1 and _2.
 */
const row = (name: string, item_id: number, y: number) =>
  node(
    { x: 205, y },
    picture(`res/icon/item/${item_id}.png`, { width: 60, height: 60 }),
    text.free('', { ...amount, var: `${name}_1`, x: 70 }),
    picture('rsl_img/arrow2.png', { x: 186, y: 10, width: 40, height: 40 }),
    text.free('', { ...amount, var: `${name}_2`, x: 232, color: inks.goodOnDark }),
  )

/**
 * The negative pivot draws the box 400 below its y. The last two texts lie below its height of
 * 560, so they are outside its solid area.
 */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node(
    { var: 'base_box', pivotY: -400, width: 750, height: 560, touch: 'solid' },
    picture('res/icon/get_item_bg/item_list_bg.png', { y: 108, width: 750, height: 330 }, '24,0,24,0'),
    node({ var: 'efffect_box', x: 367, y: -4 }),
    text.free('', { var: 'lab_speed_title', y: 196, width: 750 }),
    picture('rsl_img/tip_huawen.png', { centerX: 0, y: 232 }),
    row('lab_food', 2132, 272),
    row('lab_coin', 2131, 346),
    otherButton({ var: 'btn_back', centerX: -136, y: 470 }),
    mainButton({ var: 'btn_next', centerX: 136, y: 470 }),
    text.free('', { var: 'lab_close', y: 584, width: 750 }),
    text.free('', { var: 'lab_down', y: 620, width: 750 }),
  ),
)
