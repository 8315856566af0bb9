import { inks } from '../../../src/declarations/presentation'
import { type Scene, say } from '../../kit/recipe'
import { bar, dialog, mainButton, node, picture, text } from '../../kit/scene'

const art = (name: string) => `res/icon/manor_treasurepool/${name}.png`

const choice = (pool: number): Scene => ({
  type: 'button',
  var: `btn_type${pool + 1}`,
  x: 75 + 165 * pool,
  y: 826,
  width: 150,
  height: 124,
  children: [
    picture(art(`small${pool}`), { x: 23, y: 10 }),
    text.body('', { var: `lab_type${pool + 1}`, y: 86, width: 150, height: 32, size: 22 }),
  ],
})

export default node(
  { width: 750, height: 1334, touch: 'through' },
  dialog(
    { x: 60, y: 170, width: 630, height: 990 },
    { title: say('聚宝盆', '聚寶盆', 'Pools'), help: true },
    text.name('', { var: 'lab_tip1', y: 104, width: 630, height: 38 }),
    text.note('', { var: 'lab_tip2', y: 142, width: 630, height: 34 }),
    picture(art('light'), { x: 65, y: 180 }),
    picture('', { var: 'img_altar_head', x: 145, y: 288 }),
    picture(art('shells'), { var: 'image_gold', x: 185, y: 285 }),
    picture('', { var: 'img_altar_body', x: 145, y: 316 }),
    node({ var: 'box_effect', x: 315, y: 330 }),
    bar({ var: 'progressbar', x: 118, y: 642, width: 395 }),
    text.body('', { var: 'lab_min', x: 40, y: 638, width: 70, height: 32, align: 'right' }),
    text.body('', { var: 'lab_max', x: 522, y: 638, width: 76, height: 32, align: 'left' }),
    node(
      { var: 'img_val', y: 572 },
      picture('manor/pull_down.png', { x: -14, y: 40 }),
      picture('rsl_img/jiugong21.png', { x: -64 }),
      picture('res/icon/item_36/2003.png', { x: -58 }),
      text.count('', { var: 'lab_val', x: -22, width: 76, height: 34, size: 22 }),
    ),
    {
      ...mainButton({ var: 'btn_buy', x: 201, y: 708 }),
      labelSize: 32,
      labelColor: inks.onColor,
      labelStroke: 6,
    } as Scene,
    ...[0, 1, 2].map(choice),
  ),
)
