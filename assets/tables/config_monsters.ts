/*
 * Defines the monsters that the game fights with, by number: six written out here, then those of
 * the adventure, the mine, the tower and the army bosses. An avatar leads to the entry in
 * config_monster_res that dresses the monster. The sources are spread in one after another, so
 * where two share a number the later one wins; numbers must stay distinct across all of them.
 */
import { AttributeType as AT } from '../../src/declarations/attributes'
import { monsters } from '../adventure/monsters'
import { armyBossMonsters } from '../army/bosses'
import { dwellers } from '../gems/mine'
import { type Authored, say } from '../kit/recipe'
import { bossMonsters } from '../tower/bosses'
import { guards } from '../tower/floors'

interface Monster {
  /**
   * Entries give this as a text in three languages through say; Authored<Monster> is the type for
   * that written form.
   */
  name: string
  /** Its looks, an entry of config_monster_res. */
  avatar: number
  /** Its attributes as pairs of type and value, about those of a role of level 1. */
  attr_second: [type: AT, value: number][]
  /** Its first element holds the equipment that it wears; 0 is none. */
  equip?: number[][]
}

/**
 * Puts the four attributes that each monster here has in a fixed order, then adds its specialties.
 * The Goblin's strength(90, 400, 42, 12, [AT.AT_DOUBLE_ATTACK, 800]) becomes five pairs, from
 * speed 90 to double attack 800. The casts keep the pairs as tuples, which attr_second asks for.
 */
const strength = (speed: number, hp: number, attack: number, defense: number, ...more: [AT, number][]) => [
  [AT.AT_ATTACK_SPEED, speed] as [AT, number],
  [AT.AT_HP, hp] as [AT, number],
  [AT.AT_ATTACK, attack] as [AT, number],
  [AT.AT_DEFENSE, defense] as [AT, number],
  ...more,
]

/** Monsters by their number. */
export default {
  1: {
    name: say('哥布林', '哥布林', 'Goblin'),
    avatar: 1,
    attr_second: strength(90, 400, 42, 12, [AT.AT_DOUBLE_ATTACK, 800]),
  },
  2: {
    name: say('蘑菇怪', '蘑菇怪', 'Mushroom'),
    avatar: 2,
    attr_second: strength(70, 460, 46, 14, [AT.AT_VAMPIRE, 800]),
  },
  3: {
    name: say('岩石怪', '岩石怪', 'Stone Brute'),
    avatar: 3,
    attr_second: strength(50, 620, 40, 24, [AT.AT_XUANYUN, 600]),
  },
  11: {
    name: say('哥布林骑手', '哥布林騎手', 'Goblin Rider'),
    avatar: 11,
    attr_second: strength(110, 620, 56, 18, [AT.AT_DOUBLE_ATTACK, 1500], [AT.AT_CRIT, 800]),
  },
  12: {
    name: say('蘑菇领主', '蘑菇領主', 'Mushroom Lord'),
    avatar: 12,
    attr_second: strength(90, 760, 60, 22, [AT.AT_VAMPIRE, 1500], [AT.AT_SHUN, 800]),
  },
  13: {
    name: say('岩石暴君', '岩石暴君', 'Stone Tyrant'),
    avatar: 13,
    attr_second: strength(70, 1050, 54, 36, [AT.AT_XUANYUN, 1200], [AT.AT_ANTI_ATTACK, 1500]),
  },
  ...monsters,
  ...dwellers,
  ...guards,
  ...bossMonsters,
  ...armyBossMonsters,
} as Record<string, Authored<Monster>>
