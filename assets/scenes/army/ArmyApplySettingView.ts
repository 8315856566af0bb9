/*
 * Lays out the settings for applicants as three like rows, each with a minus button, a value and a
 * plus button.
 */
import { richLine, WIDTH } from '../../army/scenes'
import { card, node, picture, text } from '../../kit/scene'

/**
 * Rows are 82 high with gaps of 12, so they start at 8, 102 and 196; the last ends at 278 of 290.
 */
const setting = (name: string, place: number) =>
  card(
    { y: 8 + 94 * place, width: WIDTH, height: 82 },
    text.body('', { var: `lab_${name}_title`, x: 20, width: 196, height: 82, align: 'left' }),
    { type: 'button', var: `btn_sub_${name}`, skin: 'rsl_img/btn-minus.png', x: 224, y: 13 },
    picture('rsl_img/input.png', { x: 286, y: 16, width: 226, height: 50 }, '20,20,20,20'),
    richLine(`rlb_${name}`, 296, 16, 206, { height: 50, align: 'center' }),
    { type: 'button', var: `btn_add_${name}`, skin: 'rsl_img/btn-plus.png', x: 518, y: 13 },
  )

export default node({ width: WIDTH, height: 290 }, ...['level', 'agree', 'search'].map(setting))
