/*
 * Shows the rewards of a mop-up, two lines of notes, its price and the button to start it.
 */
import { type Scene, say } from '../../kit/recipe'
import { mainButton, node, text, well } from '../../kit/scene'

const WIDTH = 430

/**
 * Rich text, so that code can mix colors in one line.
 */
const note = (name: string, y: number): Scene => ({
  type: 'richText',
  var: name,
  y,
  width: WIDTH,
  height: 32,
  align: 'center',
  valign: 'middle',
})

/**
 * Note 3 stands above note 2, whatever their numbers suggest. The price in box_item and the words
 * for a free turn share y 260, so code shows one of them.
 */
export default node(
  { width: WIDTH, height: 384 },
  well(
    { y: 4, width: WIDTH, height: 168 },
    text.body('', { var: 'lbl_mop_up_desc_1', y: 10, width: WIDTH, height: 36 }),
    node({ var: 'box_rewards', y: 52, width: WIDTH, height: 100 }),
  ),
  note('lbl_mop_up_desc_3', 182),
  note('lbl_mop_up_desc_2', 216),
  node({ var: 'box_item', y: 260, width: WIDTH, height: 36 }),
  text.enough(say('本次免费', '本次免費', 'This one is free'), { var: 'lbl_free', y: 260, width: WIDTH, height: 36 }),
  mainButton({ var: 'btn_mop_up', centerX: 0, y: 302 }),
)
