/*
 * Lays out one static scene in which a gem window and a confirmation dialog stand side by side on
 * a paper backdrop. The gem cells are built first and spread into the well at the foot of the
 * window; the window and the dialog then become children of the exported scene. No node carries a
 * var name and the contents are literals, so the sheet needs no game data.
 */
import { type Scene, say } from '../../kit/recipe'
import {
  bar,
  card,
  cell,
  closeButton,
  cost,
  dialog,
  freeButton,
  helpButton,
  listRow,
  mainButton,
  node,
  otherButton,
  picture,
  qualityName,
  tab,
  text,
  tickBox,
  well,
  windowFrame,
} from '../../kit/scene'

/** Windows and dialogs with their usual content, as screens put them together. */
const icon = (name: string) => `res/icon/item/${name}.png`

/**
 * Ten cells in rows of five, where i gives the place, icon and count, and the array gives only the
 * quality. For i = 7 the cell stands at x 24 + 128 * 2 = 280 and y 46 + 130 = 176, with icon gem_1
 * and count 52. The cast to 0 only satisfies the type checker, as the mapped value is a plain
 * number.
 */
const gems = [3, 2, 4, 5, 1, 0, 6, 7, 8, 2].map((quality, i) =>
  cell(
    { x: 24 + 128 * (i % 5), y: 46 + 130 * Math.floor(i / 5) },
    { quality: quality as 0, icon: icon(`gem_${i % 6}`), count: `${3 + 7 * i}` },
  ),
)

/**
 * Inside this module the name hides the browser's global window. The bar's value and its label are
 * separate literals, so 0.7 and 7/10 have to be changed together.
 */
const window: Scene = node(
  { x: 12, y: 90 },
  ...[0, 1, 2, 3, 4].map(i => tab({ x: 2 + 146 * i, y: 760 }, say('宝石', '寶石', 'Gems'), i === 1)),
  windowFrame({ height: 770 }),
  picture('res/icon/title_font/gemstone.png', { x: 233, y: -46 }),
  helpButton({ x: 546, y: -38 }),
  closeButton({ x: 658, y: -48 }),
  node(
    { x: 26, y: 57 },
    card(
      { x: 8, y: 4, width: 658, height: 176 },
      cell({ x: 18, y: 16, scaleX: 1.4, scaleY: 1.4 }, { quality: 5, icon: icon('gem_0') }),
      qualityName(5, say('炽焰红宝石', '熾焰紅寶石', 'Blazing Ruby'), { x: 178, y: 12, size: 30 }),
      text.note(say('攻击', '攻擊', 'ATK'), { x: 178, y: 58, size: 24 }),
      text.body('+12,800', { x: 236, y: 58 }),
      picture('rsl_img/arrow2.png', { x: 336, y: 58 }),
      text.enough('14,200', { x: 374, y: 58 }),
      bar({ x: 180, y: 134, width: 282 }, { value: 0.7, label: '7/10' }),
      mainButton({ x: 482, y: 39, width: 160, height: 66 }, say('升级', '升級', 'Upgrade')),
      cost({ x: 498, y: 118 }, 'res/icon/item_36/2012.png', '1.2'),
    ),
    listRow(
      { x: 8, y: 196 },
      cell({ x: 16, y: 12 }, { quality: 3, icon: icon('2047'), count: '12' }),
      qualityName(3, say('占星水晶', '占星水晶', 'Crystal ball'), { x: 134, y: 14 }),
      text.note(say('使用后随机获得一颗宝石', '使用後隨機獲得一顆寶石', 'Holds a gem of any kind'), { x: 134, y: 52 }),
      freeButton({ x: 482, y: 27 }, say('使用', '使用', 'Use')),
    ),
    well(
      { x: 8, y: 336, width: 658, height: 310 },
      text.body(say('我的宝石', '我的寶石', 'My gems'), { x: 20, y: 8 }),
      ...gems,
    ),
  ),
)

const message: Scene = dialog(
  { x: 850, y: 60, width: 560, height: 503 },
  { title: say('提示', '提示', 'Notice') },
  well(
    { x: 30, y: 98, width: 500, height: 170 },
    text.large(
      say(
        '是否花费贝壳，立即完成宝箱升级？',
        '是否花費貝殼，立即完成寶箱升級？',
        'Spend shells to finish the upgrade now?',
      ),
      {
        x: 40,
        width: 420,
        height: 170,
        wrap: true,
        leading: 12,
      },
    ),
  ),
  tickBox({ x: 184, y: 289 }),
  text.body(say('今日不再提示', '今日不再提示', 'Not again today'), { x: 234, y: 292 }),
  cost({ x: 352, y: 337 }, 'res/icon/item_36/2003.png', '128'),
  otherButton({ x: 30, y: 385 }, say('取消', '取消', 'Cancel')),
  mainButton({ x: 302, y: 385 }, say('确定', '確定', 'Confirm')),
)

/**
 * The dialog starts at x 850 and is 560 wide, so it ends at 1410 within the 1500 of the sheet.
 */
const scene: Scene = {
  type: 'node',
  width: 1500,
  height: 1040,
  children: [picture('rsl_img/paper.png', { width: 1500, height: 1040 }, '0,16,0,16'), window, message],
}
export default scene
