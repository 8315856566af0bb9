/*
 * Shows a pet's sheet as it is at level 1, and below it the reward for getting that pet for the
 * first time, with a button to take it.
 */
import { petSheet } from '../../kit/pets'
import { say } from '../../kit/recipe'
import { freeButton, node, text, well } from '../../kit/scene'

export default node(
  { width: 550, height: 870 },
  ...petSheet(550, say('初始属性', '初始屬性', 'At level 1')),
  well(
    { y: 754, width: 550, height: 110 },
    node({ var: 'item_box', x: 18, y: 13 }),
    text.body(say('首次获得奖励', '首次獲得獎勵', 'First-time reward'), {
      x: 114,
      width: 256,
      height: 110,
      align: 'left',
    }),
    freeButton({ var: 'btn_receive', x: 374, y: 24 }),
  ),
)
