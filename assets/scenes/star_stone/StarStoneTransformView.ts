import { say } from '../../kit/recipe'
import { emptiness, mainButton, node, picture, siftBar, text, well } from '../../kit/scene'
import { SIFT_OPTIONS, stoneCell } from '../../stars/scene-parts'

const slot = (n: number, x: number) => [
  picture('star_stone/question.png', { var: `use_item${n}`, x, y: 88, anchorX: 0.5, anchorY: 0.5 }),
  node({ var: `item_box${n}`, x: x - 49, y: 38 }),
]
const none = say('没有可以转换的星石', '沒有可以轉換的星石', 'No runestones to convert')

/** The chosen stone beside what became of it, above the stones to choose from. */
export default node(
  { width: 510, height: 760 },
  picture('res/icon/star_stone/transform.png', { y: 2, width: 510, height: 172 }),
  ...slot(1, 135),
  picture('rsl_img/arrow2.png', { x: 231, y: 64, width: 48, height: 48 }),
  ...slot(2, 375),
  text.note('', { var: 'lab_tip', x: 10, y: 178, width: 490, height: 62, size: 20, wrap: true }),
  well(
    { y: 304, width: 510, height: 326 },
    {
      type: 'list',
      var: 'starstonewarehouse_list',
      x: 6,
      y: 8,
      width: 498,
      height: 310,
      direction: 'y',
      columns: 6,
      sliced: true,
      cell: node({ width: 83, height: 86 }, stoneCell({ name: 'stone', x: 3, y: 4, scaleX: 0.78, scaleY: 0.8 })),
    },
    emptiness({ var: 'lab_no_stones', x: 75, width: 360 }, 'res/icon/star_stone/offer_2.png', none),
  ),
  node({ var: 'item_possess', x: 4, y: 696 }),
  node({ var: 'item_consume', x: 278, y: 638, width: 228, height: 36 }),
  mainButton({ var: 'btn_transform', x: 278, y: 678 }),
  siftBar({ x: 62, y: 244, width: 448 }, { options: SIFT_OPTIONS, opens: 'down', paged: false }),
)
