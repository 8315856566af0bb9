/*
 * Lays out a form for a trial fight, with a table of values for two sides, a row of skill settings
 * beneath it and a grid of twelve position inputs. The same row builder serves attributes and
 * skills, and the input names are derived from the value's name and the side. Vertical positions
 * are fixed constants, so the sections don't move when a list grows.
 */
import { say, type Words } from '../../kit/recipe'
import { dialogGround, dialogTitle, input, mainButton, node, text } from '../../kit/scene'

/**
 * Leaves a margin of 12 around the panel on the 750 by 1334 screen: 750 - 24 = 726 and 1334 - 24 =
 * 1310.
 */
const [width, height] = [726, 1310]
const step = 58
const columns = [190, 446]
/**
 * Eleven attribute rows start at 130 + 58 * row, so the last starts at 710 and ends at 766, just
 * above the note at 806 - 36 = 770. A twelfth row would run into that note unless the later tops
 * move down too.
 */
const [attributesTop, skillsTop, slotsTop] = [130, 806, 932]

/**
 * The first entry of each pair becomes part of an input's var: hp gives hp1 for the player and hp2
 * for the opponent. Renaming it changes both names.
 */
const attributes: [name: string, Words][] = [
  ['hp', say('气血', '氣血', 'Health')],
  ['speed', say('速度', '速度', 'Speed')],
  ['attack', say('攻击', '攻擊', 'Attack')],
  ['defense', say('防御', '防禦', 'Defense')],
  ['vampire', say('吸血', '吸血', 'Life steal')],
  ['anti_attack', say('反击', '反擊', 'Counter')],
  ['double_attack', say('连击', '連擊', 'Combo')],
  ['shun', say('闪避', '閃避', 'Dodge')],
  ['crit', say('暴击', '暴擊', 'Critical')],
  ['xuanyun', say('眩晕', '暈眩', 'Stun')],
  ['recover', say('回复', '回復', 'Recovery')],
]
const skills: [name: string, Words][] = [
  ['skill_id', say('技能ID', '技能ID', 'Skill id')],
  ['skill_level', say('技能等级', '技能等級', 'Skill level')],
]
const sides = [say('本人', '本人', 'Player'), say('对手', '對手', 'Opponent')]

const skillNote = say(
  '神器技能和等级 11复活 14闪避回血 0没有神器技能',
  '神器技能和等級 11復活 14閃避回血 0沒有神器技能',
  'Artifact skill: 11 revive, 14 heal on dodge, 0 none',
)
const slotNote = say(
  '战斗位置设置，站位配置双方有多少个人，0为没有，1为有，必须设置好。obj_id 2这个比较特殊，如果配置会使用主角形象。重点：对手必须有一个为1，不然战斗进行不了',
  '戰鬥位置設定，站位配置雙方有多少個人，0為沒有，1為有，必須設定好。obj_id 2這個比較特殊，如果配置會使用主角形象。重點：對手必須有一個為1，不然戰鬥進行不了',
  "Upper row: the player's side, lower row: the opponent's. 0 is empty, 1 is taken. Slot 2 looks like your role. The opponent needs at least one slot.",
)

/** A row for each value, with an input for each side. */
const rows = (values: [string, Words][], top: number) =>
  values.flatMap(([name, words], row) => [
    text.body(words, { x: 40, y: top + row * step, width: 140, height: 56, align: 'left' }),
    ...columns.map((x, side) => input({ var: `${name}${side + 1}`, x, y: top + row * step, width: 240 })),
  ])

/**
 * Slots 0 to 5 form the upper row and 6 to 11 the lower. Slot 7 stands at x 40 + 109 = 149 and y
 * 932 + 86 = 1018, and its input is named obj_id7.
 */
const slots = Array.from({ length: 12 }, (_, slot) =>
  node(
    { x: 40 + (slot % 6) * 109, y: slotsTop + Math.floor(slot / 6) * 86 },
    text.small(`obj_id ${slot}`, { width: 101, height: 26 }),
    input({ var: `obj_id${slot}`, y: 26, width: 101 }),
  ),
)

export default node(
  { width: 750, height: 1334 },
  node(
    { x: 12, y: 12, width, height },
    dialogGround(),
    ...dialogTitle(say('战斗配置', '戰鬥配置', 'Trial Fight')),
    ...sides.map((words, side) => text.name(words, { x: columns[side], y: 92, width: 240, height: 36 })),
    ...rows(attributes, attributesTop),
    text.note(skillNote, { x: 40, y: skillsTop - 36, width: 646, height: 34, align: 'left' }),
    ...rows(skills, skillsTop),
    ...slots,
    text.small(slotNote, { x: 40, y: 1108, width: 646, height: 84, align: 'left', wrap: true, leading: 4 }),
    mainButton({ var: 'btn_attack', centerX: 0, y: 1198 }, say('进入战斗', '進入戰鬥', 'Fight')),
  ),
)
