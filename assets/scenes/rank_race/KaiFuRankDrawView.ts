/*
 * Lays out the draw page: the main prizes stand on the steps of a podium, the plain ones fill a
 * grid below, and the cost and the buttons close the page. Prize boxes are numbered in one run
 * across both groups, so `item_wid` numbers depend on how many steps `PODIUM` has.
 */
import { type Scene, say, type Words } from '../../kit/recipe'
import { label, mainButton, node, type Place, picture, posterTime, well } from '../../kit/scene'
import { PODIUM, RACE, racePage } from '../../opening/scenes'

const [CELL, PLAIN_PRIZES, COLUMNS] = [98, 8, 4]

/** Code fills it with a cell, which takes its scale. */
const prize = (place: number, middle: number, foot: number, scale: number): Scene =>
  node({
    var: `item_wid${place}`,
    x: middle - (CELL * scale) / 2,
    y: foot - 100 * scale,
    width: CELL,
    height: 100,
    scaleX: scale,
    scaleY: scale,
  })

const centered = (name: string, place: Place): Scene => ({
  type: 'richText',
  var: name,
  align: 'center',
  valign: 'middle',
  ...place,
})

/**
 * A step yields two nodes, hence `flatMap`. The prize stands 6 above the step and the words 22
 * below its edge; place 0 is a fifth larger.
 */
const headlines = PODIUM.steps.flatMap(({ x, top }, place) => [
  prize(place, x, top - 6, place ? 1 : 1.2),
  centered(`rlb_left${place}`, { x: x - 58, y: top + 22, width: 116, height: 34 }),
])
/**
 * Numbers go on where the podium stops. For i = 5 the column is 1 and the row 1, so middle 254 and
 * foot 214; at scale 0.9 the box starts at 254 - 44.1 = 209.9 and 214 - 90 = 124.
 */
const others = Array.from({ length: PLAIN_PRIZES }, (_, i) =>
  prize(PODIUM.steps.length + i, 104 + 150 * (i % COLUMNS), 108 + 106 * Math.floor(i / COLUMNS), 0.9),
)

const way = (name: string, x: number, icon: string, words: Words): Scene => ({
  type: 'button',
  var: name,
  x,
  y: 760,
  width: 110,
  height: 112,
  children: [
    picture('rsl_img/medal.png', { x: 11 }),
    picture(icon, { x: 26, y: 12, width: 58, height: 58 }),
    label('onWood', words, { y: 76, width: 110, height: 32, size: 22 }),
  ],
})

export default racePage(
  picture('res/icon/kaifu_rank/podium.png'),
  posterTime('lab_time', 270, { x: 14, y: 14 }),
  node({ var: 'box_owned', x: 470, y: 16, width: 170, height: 38 }),
  ...headlines,
  well({ y: 412, width: RACE.width, height: 232 }, ...others),
  centered('rlb_guarantee', { y: 660, width: RACE.width, height: 48 }),
  node({ var: 'box_cost', x: 241, y: 732, width: 176, height: 40 }),
  mainButton({ var: 'btn_draw', x: 215, y: 782 }, say('抽奖', '抽獎', 'Draw')),
  way('btn_check_task', 40, 'kaifu_rank/tasks.png', say('任务', '任務', 'Tasks')),
  way('btn_record', 508, 'kaifu_rank/records.png', say('记录', '紀錄', 'History')),
)
