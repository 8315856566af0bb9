import { type Scene, say } from '../../kit/recipe'
import { backButton, button, ground, node, type Place, picture, pill, sign, text } from '../../kit/scene'
import { BOULDER, ROADS, TRACK, TREETOPS } from '../../quiz/land'

const FOLDER = 'res/icon/question_activity'
const FULL = { left: 0, right: 0, top: 0, bottom: 0 }
const PANEL = { width: 726, height: 356 }
const ANSWER = { y: 196, width: 322, height: 128 }
/** Green leads to the left road and blue to the right one, like the marks on them: there all answers but the first run. */
const SIDES = [
  { x: 32, color: 'green' },
  { x: 372, color: 'blue' },
] as const

const land = (name: string, y: number) => picture(`${FOLDER}/bg.png`, { var: name, y, ...TRACK })

const treetops = (name: string, y: number, height = TRACK.height) =>
  node(
    { var: name, y, ...TRACK },
    ...Array.from({ length: height / TREETOPS.height }, (_, i) => i * TREETOPS.height).flatMap(top => [
      picture(`${FOLDER}/tree.png`, { x: -138, y: top, ...TREETOPS }),
      picture(`${FOLDER}/tree.png`, { x: 668, y: top, ...TREETOPS }),
    ]),
  )

const boulder = (name: string, middle: number) =>
  node(
    { var: name, x: middle - BOULDER / 2, width: BOULDER, height: BOULDER, visible: false },
    picture(`${FOLDER}/shadow1.png`, { x: -30, y: -6 }),
    picture(`${FOLDER}/stone1.png`, { name: 'rock', x: BOULDER / 2, y: BOULDER / 2, anchorX: 0.5, anchorY: 0.5 }),
    picture(`${FOLDER}/stone_light.png`),
  )

function answer(name: string, index: number, ...children: Scene[]): Scene {
  const { x } = SIDES[index % 2]!
  const { color } = SIDES[Number(index > 0)]!
  const y = ANSWER.y + (index > 1 ? ANSWER.height / 2 + 4 : 0)
  return { ...button({ var: name, ...ANSWER, x, y, visible: false }, { color }), children }
}
const onButton = (place: Place & { size?: number; wrap?: boolean }, words: Parameters<typeof text.onWood>[0] = '') =>
  text.onWood(words, { left: 16, right: 16, top: 4, bottom: 12, size: 34, stroke: 7, valign: 'middle', ...place })

const plate = (place: Place & { width: number }, ...labels: Scene[]): Scene =>
  pill(place, { type: 'hbox', centerX: 0, centerY: 0, space: 6, align: 'middle', children: labels })

const panel = node(
  { var: 'bottom_wid', x: 12, bottom: 12, ...PANEL },
  ground(`${FOLDER}/ui_bottom_bg.png`, '60,60,60,60'),
  sign('', { x: 26, y: -20 }, 190),
  text.title('', { var: 'lb_question_title', x: 26, y: -20, width: 190, height: 48, size: 28 }),
  text.large('', {
    var: 'lb_question',
    x: 36,
    y: 62,
    width: PANEL.width - 72,
    height: 126,
    size: 32,
    wrap: true,
    leading: 4,
  }),
  text.note(
    say(
      '点击答案，就会跳到它的那条路上。\n时间一到，你脚下的路就是你的答案。',
      '點擊答案，就會跳到它的那條路上。\n時間一到，你腳下的路就是你的答案。',
      'Tap an answer to leap to its road.\nWhen the time is up, the road you are on counts.',
    ),
    { var: 'lb_hint', x: 36, y: 196, width: PANEL.width - 72, height: 100, size: 24, leading: 8 },
  ),
  answer(
    'btn_true',
    0,
    picture('question_activity/gou.png', { x: 62, y: 24 }),
    onButton({ left: 110, right: 40 }, say('对', '對', 'True')),
  ),
  answer(
    'btn_false',
    1,
    picture('question_activity/cha.png', { x: 62, y: 24 }),
    onButton({ left: 110, right: 40 }, say('错', '錯', 'False')),
  ),
  ...[0, 1, 2, 3].map(index => answer(`btn${index}`, index, onButton({ var: `lb${index}`, size: 40, wrap: true }))),
  picture('question_activity/chosen.png', { var: 'img_chosen', pivotX: 12, pivotY: 14, touch: 'none', visible: false }),
  node(
    { var: 'count_down_box', x: PANEL.width / 2, y: 0, width: 116, height: 116, anchorX: 0.5, anchorY: 0.5 },
    picture('question_activity/clock.png'),
    node({ var: 'box_count_down_num', x: 58, y: 22 }),
    picture('rsl_img/ribbon.png', { x: 18, y: 88 }),
    text.onWood('', { var: 'lb_count_down', x: 18, y: 87, width: 80, height: 25, size: 18 }),
  ),
  plate(
    { var: 'bottom_right_wid', right: 26, y: -16, width: 210 },
    text.onDark('', { var: 'lb_owner_max_dis', size: 22 }),
    text.onDark('', { var: 'lb_owner_max_dis_val', color: '#ffe06a' }),
  ),
)

export default node(
  { width: 750, height: 1334 },
  node(
    { var: 'scene_root' },
    land('img_map1', 0),
    { ...land('img_map2', TRACK.height), children: [picture(`${FOLDER}/bg.png`, { y: TRACK.height, ...TRACK })] },
    picture(`${FOLDER}/shadow.png`, { var: 'img_shade', x: -2000, width: 4750, height: 300 }),
    node({ var: 'box_monster', x: 375 }),
    node({ var: 'road2_pivot1', x: 370, y: 250 }),
    boulder('stone1', ROADS[0]),
    boulder('stone2', ROADS[1]),
    node({ var: 'box_fallen' }),
    treetops('map_decoration_box1', 0),
    treetops('map_decoration_box2', TRACK.height, TRACK.height + TREETOPS.height),
    node({ var: 'box_count_in', x: 375, y: 1334 }),
  ),
  node(
    { var: 'ui_root', ...FULL },
    node(
      { var: 'top_wid', width: 750, height: 90 },
      backButton({ var: 'btn_close', x: 12, y: 12 }),
      sign('', { x: 92, y: 22 }),
      picture(`${FOLDER}/title1.png`, { x: 112, y: 22 }),
      plate(
        { right: 12, y: 26, width: 236 },
        text.onDark('', { var: 'lb_distence', size: 22 }),
        text.onDark('', { var: 'lb_distence_now', size: 26, color: '#ffe06a' }),
        text.onDark('', { var: 'lb_distence_max', size: 20 }),
      ),
    ),
    panel,
  ),
)
