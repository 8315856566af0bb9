import { BASE_ATTRIBUTES } from '../../src/declarations/attributes'
import {
  type BreakStage,
  type PassiveLevel,
  PET_RESISTANCES,
  type PetCost,
  UNKNOWN_PET,
} from '../../src/declarations/features/pets'
import { MoneyID } from '../../src/declarations/money'
import { say, times, type Words } from '../kit/recipe'
import pets from '../tables/config_pets'
import { FANG, FOOD, GOLDEN_EGG, MORPH_POTION, PAW_CHARM, PET_COIN, SPECKLED_EGG, STAR_FRUIT } from './goods'
import { Calling, kinds } from './kinds'
import { ACTIVE_LEVELS, PASSIVE_LEVELS, passives } from './skills'

const STAGES = 10
const STAGE_LEVELS = 10
const COLORS = [1, 2, 3, 4, 5, 6]
const byColor = <T>(colors: number[], make: (color: number) => T): Partial<Record<number, T>> =>
  Object.fromEntries(colors.map(color => [color, make(color)]))
const byPet = <T>(make: (pet_id: number) => T): Record<number, T> =>
  Object.fromEntries(Object.values(pets).map(({ pet_id }) => [pet_id, make(pet_id)]))

const passiveOf = (pet_id: number) => passives[kinds[pet_id]![4]]

function passiveLevels(pet_id: number): PassiveLevel[] {
  const [, , raised, second] = passiveOf(pet_id)
  const { color } = pets[pet_id]!
  return times(PASSIVE_LEVELS.length, i => [
    times(BASE_ATTRIBUTES, type => (type === raised ? (200 + 50 * color) * (i + 1) : 0)),
    [[second, (100 + 25 * color) * (i + 1)]],
  ])
}

const exchanges: [pet_id: number, charms: number][] = [
  [611, 8],
  [612, 8],
  [604, 20],
  [615, 20],
  [617, 60],
  [618, 60],
  [623, 180],
  [624, 180],
]

/** Hatching, merging and raising pets. */
export default {
  QualityName: byColor(
    COLORS,
    color =>
      [
        say('优良', '優良', 'Good'),
        say('精良', '精良', 'Excellent'),
        say('史诗', '史詩', 'Epic'),
        say('奇珍', '奇珍', 'Exotic'),
        say('传说', '傳說', 'Legendary'),
        say('神话', '神話', 'Mythic'),
      ][color - 1]!,
  ),
  aptitude_word: ['D', 'C', 'B', 'A', 'S'],
  battle_pos_word: {
    [Calling.Striker]: say('输出', '輸出', 'Striker'),
    [Calling.Guardian]: say('守护', '守護', 'Guardian'),
    [Calling.Helper]: say('辅助', '輔助', 'Helper'),
  } as Record<number, Words>,
  advatar_info: Object.fromEntries(
    Object.values(pets).map(({ avatar }) => [avatar, [`cw${String(avatar).padStart(2, '0')}`]]),
  ) as Record<number, string[]>,

  bag_unlock_need_gold: 50,
  /** Where the egg is lacking it costs shells, if any are named. */
  draw_consume: [
    [SPECKLED_EGG, 1, 0],
    [GOLDEN_EGG, 1, 100],
  ] as [item_id: number, num: number, gold: number][],
  exchange_info: exchanges.map(([, charms]): [PetCost] => [[PAW_CHARM, charms]]),
  exchange_get_item_id: exchanges.map(([pet_id]) => pet_id),
  illustrate_reward: byColor(COLORS, (color): PetCost[] => [[MoneyID.Gold, [10, 20, 40, 60, 100, 200][color - 1]!]]),
  convert_info: byColor(COLORS.slice(2), (color): [PetCost, placeholder: number] => [
    [MORPH_POTION, 2 ** (color - 3)],
    UNKNOWN_PET,
  ]),

  reset_consume_item_id: STAR_FRUIT,
  /** The four aptitudes, and the two growths. */
  aptitude_score_info: { 0: 0.25, 1: 0.25, 2: 0.25, 3: 0.25, 100: 1000, 101: 200 } as Record<number, number>,

  /** How many levels a pet may be ahead of its role. */
  pet_upgrade_level_limit: 5,
  upgrade_info: times(STAGES * STAGE_LEVELS - 1, (level): [PetCost[]] => [
    [
      [FOOD, 10 + 4 * level],
      [PET_COIN, 5 + 2 * level],
    ],
  ]),
  break_info: times(
    STAGES,
    (stage): BreakStage => [
      STAGE_LEVELS * (stage + 1),
      // Nothing lies beyond the last stage, so its end comes with its last level.
      stage < STAGES - 1
        ? [
            [FANG, 2 + 3 * stage],
            [PET_COIN, 50 * (stage + 1)],
          ]
        : [],
      [...[5, 400, 40, 30].map(gain => gain * stage), ...PET_RESISTANCES.map(() => 30 * stage), 50 * stage, 50 * stage],
    ],
  ),
  /** In ten-thousandths; those of the base attributes turn aptitudes into factors. */
  upgrade_attr_fator: [...times(BASE_ATTRIBUTES, () => 10), ...PET_RESISTANCES.map(() => 10000)],
  revert_consume_gold: 20,

  active_skill_level: ACTIVE_LEVELS,
  passive_skill_level: PASSIVE_LEVELS,
  passive_skill_desc_list: byPet((pet_id): [icon: number, name: Words] => [passiveOf(pet_id)[0], passiveOf(pet_id)[1]]),
  passive_skill_info: Object.values(pets).map(({ pet_id }): [number, PassiveLevel[]] => [
    pet_id,
    passiveLevels(pet_id),
  ]),
  // A comma joins them, which has no gap in English.
  passive_skill_desc0: say('速度提高{p0}%', '速度提高{p0}%', ' Speed +{p0}%'),
  passive_skill_desc1: say('生命提高{p0}%', '生命提高{p0}%', ' Health +{p0}%'),
  passive_skill_desc2: say('攻击提高{p0}%', '攻擊提高{p0}%', ' Attack +{p0}%'),
  passive_skill_desc3: say('防御提高{p0}%', '防禦提高{p0}%', ' Defense +{p0}%'),
  passive_skill_desc4: say('{p1}提高{p0}', '{p1}提高{p0}', ' {p1} +{p0}'),
}
