import { AttributeType as AT } from '../../src/declarations/attributes'
import { say, type Words } from '../kit/recipe'

export interface Relic {
  icon: string
  quality: number
  name: Words
  /** For each level, in percent: a part of the four base attributes, points of the chances. */
  gains: [type: AT, percent: number][]
}

const relic = (icon: string, quality: number, name: Words, ...gains: Relic['gains']): Relic => ({
  icon,
  quality,
  name,
  gains,
})

/** What a climber carries for one run, by its id. The strongest have their price. */
export const relics: Record<number, Relic> = {
  1: relic('dagger', 2, say('燧石短刃', '燧石短刃', 'Flint Dagger'), [AT.AT_ATTACK, 8]),
  2: relic('meat-on-bone', 2, say('巨兽腿肉', '巨獸腿肉', 'Giant Haunch'), [AT.AT_HP, 10]),
  3: relic('shield', 2, say('守塔人之盾', '守塔人之盾', "Warden's Shield"), [AT.AT_DEFENSE, 15]),
  4: relic('running-shoe', 2, say('追风靴', '追風靴', 'Wind Boots'), [AT.AT_ATTACK_SPEED, 10], [AT.AT_ATTACK, 4]),
  5: relic('bat', 3, say('夜蝠护符', '夜蝠護符', 'Bat Charm'), [AT.AT_VAMPIRE, 8]),
  6: relic('boomerang', 3, say('回旋镖', '迴旋鏢', 'Boomerang'), [AT.AT_ANTI_ATTACK, 10]),
  7: relic('long-drum', 3, say('战鼓', '戰鼓', 'War Drum'), [AT.AT_DOUBLE_ATTACK, 10]),
  8: relic('four-leaf-clover', 3, say('幸运草', '幸運草', 'Lucky Clover'), [AT.AT_SHUN, 7]),
  9: relic('bullseye', 3, say('猎人之眼', '獵人之眼', "Hunter's Eye"), [AT.AT_CRIT, 11]),
  10: relic('bell', 3, say('震魂铃', '震魂鈴', 'Dazing Bell'), [AT.AT_XUANYUN, 7]),
  11: relic('axe', 5, say('狂战斧', '狂戰斧', 'Berserker Axe'), [AT.AT_ATTACK, 20], [AT.AT_HP, -6]),
  12: relic('turtle', 5, say('千年龟甲', '千年龜甲', 'Ancient Shell'), [AT.AT_HP, 20], [AT.AT_ATTACK_SPEED, -8]),
}
