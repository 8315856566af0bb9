/*
 * Builds the tower's bosses from one list and derives their rows for two other tables. The place
 * in the list sets a boss's id, power and gear, while the entry itself gives level, body, color,
 * gift and skill. A boss has the same id in all three results, and its monster row names its look
 * by that id in `avatar`, so a new entry in the middle shifts the ids after it.
 */
import { AttributeType as AT } from '../../src/declarations/attributes'
import { say, type Words } from '../kit/recipe'
import { Skill } from '../skills'
import { attributesFor, powerCurve } from './build'

const FIRST_MONSTER = 5101
const GIFT = 2000

/** The role level that it needs, the pictures that dress it, the color of its land, its gift, and its skill. */
const line: [level: number, body: number, color: string, gift: AT, skill: Skill, name: Words][] = [
  [53, 101, '#58bd3a', AT.AT_DOUBLE_ATTACK, Skill.Strength, say('哥布林大王', '哥布林大王', 'Goblin King')],
  [53, 102, '#e8a23c', AT.AT_VAMPIRE, Skill.Heal, say('红伞老祖', '紅傘老祖', 'Old Redcap')],
  [55, 103, '#4fa89a', AT.AT_XUANYUN, Skill.Rockfall, say('撼山巨石', '撼山巨石', 'Hillshaker')],
  [57, 104, '#ee57ae', AT.AT_SHUN, Skill.Leaves, say('毒雾女王', '毒霧女王', 'Spore Queen')],
  [60, 105, '#d9683a', AT.AT_CRIT, Skill.Haste, say('沙暴大盗', '沙暴大盜', 'Dune Raider')],
  [64, 106, '#e8b83c', AT.AT_ANTI_ATTACK, Skill.Armor, say('千针酋长', '千針酋長', 'Chief Needles')],
  [68, 107, '#2f93ee', AT.AT_XUANYUN, Skill.Hail, say('雪岭霸主', '雪嶺霸主', 'Whitemane')],
  [73, 108, '#5a64d8', AT.AT_ANTI_ATTACK, Skill.Ice, say('万年冰魄', '萬年冰魄', 'Everfrost')],
  [79, 109, '#9850e6', AT.AT_CRIT, Skill.Fire, say('赤焰魔君', '赤焰魔君', 'Cinder Prince')],
  [85, 110, '#df3030', AT.AT_VAMPIRE, Skill.FireRain, say('火山之怒', '火山之怒', 'Molten Fury')],
  [92, 111, '#22a3c9', AT.AT_SHUN, Skill.Thunder, say('雷云之主', '雷雲之主', 'Stormcaller')],
  [100, 112, '#6a3cc0', AT.AT_DOUBLE_ATTACK, Skill.Lightning, say('陨星大帝', '隕星大帝', 'Star Emperor')],
]
/**
 * With twelve bosses, each is about 1.3 times as strong as the one before. Another entry would
 * change the powers between the two ends.
 */
const powers = powerCurve(15_000, 280_000, line.length)

export const bosses = line.map(([level, body, color, gift, skill, name], index) => {
  const attr_second: [AT, number][] = [...attributesFor(powers[index]!), [gift, GIFT]]
  return { id: FIRST_MONSTER + index, level, body, color, skill, name, attr_second }
})

/** Their rows in the table of monsters, and in that of looks: all ride, the later ones have wings. */
export const bossMonsters = Object.fromEntries(
  bosses.map(({ id, name, attr_second }) => [id, { name, avatar: id, attr_second }]),
)
export const bossLooks = Object.fromEntries(
  bosses.map(({ id, body }, index) => {
    // The shield runs three steps ahead of the weapon, so their numbers differ: index 6 gives
    // weapon 7 and shield 2.
    const arms = { weapon: 1 + (index % 8), shield: 1 + ((index + 3) % 8) }
    const mount = { mount: 1 + (index % 4), mount_res: 1 + Math.floor(index / 4) }
    // The first four bosses get wing 0, the fifth gets 1 and the twelfth 8.
    return [id, { armor: body, helmet: body, ...arms, ...mount, wing: Math.max(0, index - 3) }]
  }),
)
