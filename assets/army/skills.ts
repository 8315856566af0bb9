/*
 * Defines the army's five skills and turns them into the columns of config_army. Values, names and
 * icons are matched by a skill's position in the list alone, so moving one shifts all three, and
 * the first takes skill_1.png.
 */
import { AttributeType as AT } from '../../src/declarations/attributes'
import { say, type Words } from '../kit/recipe'

/**
 * Rows run from held level 0 to 99, each with the step to the next; a skill at 100 has no row.
 */
const TOP_LEVEL = 100

interface Skill {
  name: Words
  attribute: AT
  attribute_name: Words
  /** At a level, and the price of reaching it. */
  value: (level: number) => number
  /**
   * For this one step, not the sum up to it, whereas `value` is the whole gain so far.
   */
  cost: (level: number) => number
  sign: string
  color: string
}

/**
 * Level n adds step * (24 + n). With step 10 the totals are 250, 510 and 780, at prices of 30, 40
 * and 50.
 */
const flat = (step: number) => ({
  value: (level: number) => 25 * step * level + (step * level * (level - 1)) / 2,
  cost: (level: number) => 20 + 10 * level,
})
/**
 * Grows evenly instead: 20 at level 1, 2000 at level 100.
 */
const rate = { value: (level: number) => 20 * level, cost: (level: number) => 30 + 15 * level }

export const skills: Skill[] = [
  {
    name: say('生命之源', '生命之源', 'Source of Life'),
    attribute: AT.AT_HP,
    attribute_name: say('生命', '生命', 'HP'),
    ...flat(10),
    sign: 'heart-plus',
    color: '#58bd3a',
  },
  {
    name: say('猛兽之力', '猛獸之力', "Beast's Power"),
    attribute: AT.AT_ATTACK,
    attribute_name: say('攻击', '攻擊', 'ATK'),
    ...flat(2),
    sign: 'wolf-head',
    color: '#f58220',
  },
  {
    name: say('巨龙守护', '巨龍守護', 'Dragon Guild'),
    attribute: AT.AT_DEFENSE,
    attribute_name: say('防御', '防禦', 'DEF'),
    ...flat(1),
    sign: 'dragon-shield',
    color: '#2f93ee',
  },
  {
    name: say('远古神力', '遠古神力', 'Ancient Power'),
    attribute: AT.AT_DAMAGE_ADD,
    attribute_name: say('增伤', '增傷', 'DMG Bns.'),
    ...rate,
    sign: 'mighty-force',
    color: '#9850e6',
  },
  {
    name: say('血脉庇护', '血脈庇護', 'Blood Shelter'),
    attribute: AT.AT_DAMAGE_SUB,
    attribute_name: say('减伤', '減傷', 'DMG Red.'),
    ...rate,
    sign: 'bolt-shield',
    color: '#df3030',
  },
]

/** The skills' part of config_army. */
export const skillTable = {
  /** By the level held, then by skill: the value at the next level, and its price. */
  army_skill: Array.from({ length: TOP_LEVEL }, (_, held) =>
    skills.map(({ value, cost }): [value: number, cost: number] => [value(held + 1), cost(held + 1)]),
  ),
  army_skill_name: skills.map(({ name, attribute_name }): [Words, Words] => [name, attribute_name]),
  army_skill_icon: skills.map((_, i) => `res/icon/army/skill_${i + 1}.png`),
}
