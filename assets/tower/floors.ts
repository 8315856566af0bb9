/*
 * Lays out the tower's floors: a power curve sets their strength, the adventure lends the foe and
 * its skill, and the floor's number decides the reward. The foes are then filed under the monster
 * ids that the floors carry.
 */
import { BASE_ATTRIBUTES } from '../../src/declarations/attributes'
import { CHALLENGE_COIN, TRIAL_COIN } from '../../src/declarations/features/tower'
import { MoneyID } from '../../src/declarations/money'
import { PASSES } from '../adventure/curve'
import { homeland } from '../adventure/homeland'
import { monsterOf, monsters } from '../adventure/monsters'
import { attributesFor, powerCurve } from './build'

export type Reward = [item_id: number, num: number]

export const [KEY, HEART] = [TRIAL_COIN, CHALLENGE_COIN]
export const [CHEST, FEATHER, GOLD_FEATHER] = [3001, 3010, 3011]

const FIRST_MONSTER = 5001
const LANDING = 5

/**
 * Layers count from 1. `PASSES` is tested first, so a layer that both numbers divide gives golden
 * feathers and a heart instead of a chest.
 */
function rewardOf(layer: number): Reward[] {
  const keys: Reward = [KEY, 10 + layer]
  if (layer % PASSES === 0) return [keys, [GOLD_FEATHER, layer / PASSES], [HEART, 1]]
  if (layer % LANDING === 0) return [keys, [CHEST, 5 + layer / LANDING], [FEATHER, 5]]
  return [keys, [MoneyID.Coin, 200 + 50 * layer]]
}

/** The adventure's foes in another order, far stronger: a rider waits on every tenth floor. */
export const floors = powerCurve(7000, 900_000, homeland.length * PASSES).map((power, index) => {
  // The chapter moves on by one with each floor and by one more after every `PASSES` floors.
  const [chapter, pass] = [(Math.floor(index / PASSES) + index) % homeland.length, index % PASSES]
  const kin = monsters[monsterOf(chapter, pass)]!
  // Drops the leading base attributes, which those for the floor's power replace.
  const gifts = kin.attr_second.slice(BASE_ATTRIBUTES)
  return {
    power,
    monster_id: FIRST_MONSTER + index,
    monster: { ...kin, attr_second: [...attributesFor(power), ...gifts] },
    skill: homeland[chapter]![pass]!.skill,
    reward: rewardOf(index + 1),
  }
})

/** The tower's rows in the table of monsters. */
export const guards = Object.fromEntries(floors.map(({ monster_id, monster }) => [monster_id, monster]))
