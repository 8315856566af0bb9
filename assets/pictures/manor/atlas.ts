/*
 * Assembles the pictures of the manor: yard, buttons, loads, workers' moods, buildings, goods and
 * the bosses' cards. Figures come ready from the manor modules; here they are scaled, framed and
 * given paths. Fixed pictures are listed first, and the loops then add one or two for each medal,
 * load, mood, building or quality.
 */
import {
  arrow,
  box,
  dot,
  drawing,
  fitted,
  fluent,
  gradient,
  itemIcons,
  medalIcon,
  path,
  place,
  plaque,
  scaled,
  soft,
  speech,
} from '../../kit/draw'
import { captions } from '../../kit/draw/captions'
import { type Pictures, say } from '../../kit/recipe'
import { buildings, face, grain, loadedCart, MOODS, pile } from '../../manor/figures'
import { foreman } from '../../manor/foreman'
import { BOSS_LOOKS, GRAIN, LOADS, Load, WOOD, WORKER } from '../../manor/goods'
import { fields, yard } from '../../manor/yard'
import monsterLooks from '../../tables/config_monster_res'
import { headOf } from '../../tower/heads'

/**
 * Heads keep the order of `BOSS_LOOKS`, and the cards at the end pick them by quality, so it needs
 * at least as many looks as there are ranks.
 */
const bossHeads = BOSS_LOOKS.map(look => drawing(104, 104, place(headOf(monsterLooks[look]!.helmet), -7, -2, 0.49)))

/**
 * The keys become button names: `boss` is written to `manor/btn_boss.png`.
 */
const medals = {
  boss: medalIcon(bossHeads[0]!, say('首领', '首領', 'Boss')),
  farm: medalIcon(drawing(140, 140, place(buildings[0]!, 10, 6)), say('农场', '農場', 'Farm')),
  refresh: medalIcon(loadedCart(Load.Chests), say('刷新', '刷新', 'Refresh')),
  raid: medalIcon(fluent('pirate-flag'), say('掠夺', '掠奪', 'Raid')),
  home: medalIcon(face(0), say('工人', '工人', 'Workers')),
  back: medalIcon(fluent('house-with-garden'), say('回家', '回家', 'My hut')),
  log: medalIcon(fluent('scroll'), say('记录', '紀錄', 'Log')),
  gift: medalIcon(fluent('wrapped-gift'), say('礼包', '禮包', 'Packs')),
  pool: medalIcon(fluent('fountain'), say('聚宝盆', '聚寶盆', 'Pools')),
}

/**
 * `captions` returns a map of its own, which is spread into this one.
 */
const pictures: Pictures = {
  'res/icon/manor/yard.png': yard,
  'res/icon/manor/yard_side.png': fields,
  'res/icon/manor/foreman.png': foreman,
  'res/icon/manor/speech.png': speech(490, 264, 150),
  'manor/home.png': fluent('house-with-garden', { size: 96 }),
  'manor/crew_self.png': plaque(88, 44, ['#62bdf5', '#2f72c4']),
  'manor/crew_other.png': plaque(88, 44, ['#f77a5c', '#b8302a']),
  'manor/nobody.png': drawing(
    88,
    44,
    box(2, 2, 84, 40, 20, '#a9875a33', 'stroke="#a9875a" stroke-width="2" stroke-dasharray="6 5"'),
  ),
  'manor/pull_down.png': arrow('down', ['#fff0a0', '#f09a1c'], 28),
  'manor/pull_up.png': arrow('up', ['#fff0a0', '#f09a1c'], 28),
  'manor/res_status.png': scaled(face(0), 0.55),
  'manor/tag.png': plaque(112, 34, ['#f77a5c', '#b8302a']),
  'manor/stranger.png': drawing(
    80,
    80,
    box(0, 0, 80, 80, 14, gradient(['#ecd5a8', '#cfa768'])),
    dot(40, 32, 15, '#8a6238'),
    path('M12,80 C12,44 68,44 68,80Z', '#8a6238'),
  ),
  ...captions([
    ['manor_recall', say('召回', '召回', 'Recall')],
    ['manor_recall_s', say('召回', '召回', 'Recall'), 'small'],
    ['manor_visit_s', say('前往', '前往', 'Visit'), 'small'],
    ['manor_watch', say('看视频', '看影片', 'Watch')],
  ]),
}
for (const [name, medal] of Object.entries(medals)) pictures[`manor/btn_${name}.png`] = medal
for (const load of LOADS) pictures[`manor/res_${load}.png`] = loadedCart(load)
// Each mood gets a full face and one at 0.64. Only the small one has an underscore before the mood
// in its name.
for (const mood of MOODS) {
  pictures[`manor/status${mood}.png`] = face(mood)
  pictures[`manor/status_s_${mood}.png`] = scaled(face(mood), 0.64)
}
// Files are numbered by position in `buildings`, whose first entry also serves as the farm button
// above.
for (const [i, building] of buildings.entries()) {
  pictures[`manor/type_${i}.png`] = building
  pictures[`manor/type_s_${i}.png`] = scaled(building, 0.36)
}
// Wood and worker are fitted to the 86 by 86 canvas of items, while `grain` is passed on as it is.
for (const [id, icon] of [
  [GRAIN, grain],
  [WOOD, drawing(86, 86, fitted(pile, 86, 43, 40))],
  [WORKER, drawing(86, 86, fitted(face(0), 76, 43, 43))],
] as const) {
  Object.assign(pictures, itemIcons(id, icon))
}

/** The bosses' cards, by their quality: the rim, and the tint of the sheet. */
const ranks = [
  ['#58bd3a', '#e4f6cf'],
  ['#2f93ee', '#d8ecfd'],
  ['#9850e6', '#ecdcfb'],
  ['#f58220', '#ffe3c2'],
] as const
// The position in `ranks` is the quality, used for both file names and for the boss's head.
for (const [quality, [rim, tint]] of ranks.entries()) {
  // The darker box sits 4 lower than the lighter one and shows as a lower edge.
  const sheet = drawing(570, 146, box(0, 4, 570, 142, 18, '#cfa768'), box(0, 0, 570, 142, 18, '#e2c592'))
  // The tint runs from left to right into cream, inset by 2 so that the sheet remains as a rim.
  pictures[`res/icon/manor/boss_bg${quality}.png`] = drawing(
    570,
    146,
    place(sheet),
    box(2, 2, 566, 138, 16, gradient([tint, '#fff8e6'], [0, 0, 1, 0])),
  )
  // Discs of radius 56 and 48 leave a coloured rim of 8. The head is 104 wide, so x = 6 centres it
  // in 116, and y = 4 lifts it 2 above the middle.
  pictures[`res/icon/manor/head_bg${quality}.png`] = drawing(
    116,
    116,
    dot(58, 58, 56, rim, soft(2)),
    dot(58, 58, 48, gradient(['#ffffff', tint])),
    place(bossHeads[quality]!, 6, 4),
  )
}
export default pictures
