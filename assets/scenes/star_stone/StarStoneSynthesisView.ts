import { button, node, picture } from '../../kit/scene'
import { SKY } from '../../stars/constellations'
import { CRUCIBLE, skyTip, stone, TAB, warehouse } from '../../stars/scene-parts'

const LEFT = 10

const place = ([x, y]: readonly [number, number], size: number, name: string, mark: string, skin: string) => [
  picture(`star_stone/${skin}.png`, { var: mark, x: LEFT + x, y, anchorX: 0.5, anchorY: 0.5 }),
  stone(size, { var: name, x: LEFT + x - size / 2, y: y - size / 2 }),
]

/** Three places round a fourth in a brass ring, the buttons, and the warehouse. */
export default node(
  TAB,
  picture('res/icon/star_stone/crucible.png', { x: LEFT, ...SKY }),
  ...CRUCIBLE.materials.flatMap((middle, i) => place(middle, 86, `img_hole_${i + 1}`, `img_add_${i + 1}`, 'add')),
  ...place(CRUCIBLE.result, 112, 'img_hole_4', 'img_question', 'question'),
  skyTip(LEFT),
  button({ var: 'btn_transform', x: 14, y: 516, width: 196 }, { color: 'blue' }),
  button({ var: 'btn_puton', x: 222, y: 516, width: 206 }, { color: 'green' }),
  button({ var: 'btn_synthesis', x: 440, y: 516, width: 220 }),
  ...warehouse(2),
)
