/*
 * Shows the present pet and the new one on either side of an arrow, with the cost or a question
 * below and two buttons.
 */
import { rollCost } from '../../kit/pets'
import { say } from '../../kit/recipe'
import { button, mainButton, node, picture, text, well } from '../../kit/scene'

const WIDTH = 514
/**
 * Here x is the center line of the pet. At 128 the icon starts at 79 and the name runs from 18 to
 * 238; the other pet mirrors this from the right edge.
 */
const pet = (name: string, x: number) => [
  node({ var: `${name}_pet_wid`, x: x - 49, y: 32, width: 98, height: 100 }),
  text.body('', { var: `lb_${name}_name`, x: x - 110, y: 138, width: 220, height: 36 }),
]

/**
 * The cost and the question lie at the same y, so code shows the cost before a roll or the
 * question after it, not both.
 */
export default node(
  { width: WIDTH, height: 395 },
  well(
    { y: 12, width: WIDTH, height: 196 },
    ...pet('cur', 128),
    picture('rsl_img/arrow2.png', { centerX: 0, y: 58, width: 48, height: 48 }),
    ...pet('new', WIDTH - 128),
  ),
  rollCost({ y: 234 }),
  text.note(say('要留下哪一只？', '要留下哪一隻？', 'Which one will you keep?'), {
    var: 'lb_choose',
    y: 234,
    width: WIDTH,
    height: 44,
  }),
  button({ var: 'btn_continue', centerX: -132, y: 302 }, { color: 'red' }),
  mainButton({ var: 'btn_convert', centerX: 0, y: 302 }),
)
