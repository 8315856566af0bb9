import { type PetCost, RUNE_ESSENCE } from '../../src/declarations/features/pets'
import { StructSize } from '../../src/net/StructSize'
import { say } from '../kit/recipe'
import { PET_COIN, RUNES } from './goods'
import { runeSkills } from './rune-skills'

const [PLAIN, PERCENT] = [0, 1]
const base = [
  say('速度', '速度', 'Speed'),
  say('生命', '生命', 'Health'),
  say('攻击', '攻擊', 'Attack'),
  say('防御', '防禦', 'Defense'),
]
const names = [
  ...base,
  ...base,
  say('全抗性', '全抗性', 'Resistance'),
  say('增伤', '增傷', 'Damage up'),
  say('减伤', '減傷', 'Damage cut'),
]

/** By position: a fair roll on a green rune. Percentages are in ten-thousandths. */
const FAIR = [6, 160, 18, 16, 150, 200, 200, 200, 80, 120, 120]
const BY_QUALITY = [1, 1.8, 3, 4.6, 7]
const ROLLS = [0.8, 1, 1.2]

const types = FAIR.map((_, position) => (position < base.length ? PLAIN : PERCENT))
const pool = BY_QUALITY.flatMap((factor, quality) =>
  FAIR.flatMap((fair, position) =>
    ROLLS.map((roll): [quality: number, position: number, values: number[]] => {
      const step = types[position] === PERCENT ? 10 : 1
      const value = Math.round((fair * factor * roll) / step) * step
      return [quality, position, FAIR.map((_, other) => (other === position ? value : 0))]
    }),
  ),
)

/** The parameters of each skill at its three levels, with a percent counted as `unit`. */
const params = (unit: number) =>
  Object.entries(runeSkills).map(([id, { percents, flat }]): [skill_id: number, levels: number[][]] => {
    const first = [...percents.map(percent => percent * unit), ...(flat ? [flat] : [])]
    return [Number(id), [1, 2, 3].map(times => first.map(value => value * times))]
  })

/** Runes: what they give and how they are made. */
export default {
  /** The shown pet level that opens each hole. */
  rune_hole_unlock_level: [10, 30],
  rune_attr_pool: Object.fromEntries(pool.map((row, i) => [i + 1, row])) as Record<number, (typeof pool)[number]>,
  rune_attr_value_type: types as number[],
  /** In the list of the bag's runes, and elsewhere. */
  rune_attr_name: names,
  rune_attr_name2: names,
  rune_skill_desc: Object.fromEntries(
    Object.entries(runeSkills).map(([id, { name, desc }]) => [id, { name, desc, icon: `rune_${id}` }]),
  ),
  /** As texts show them, and as the rules count them. */
  rune_skill_info: params(1),
  rune_skill_param: params(100),
  /** The color of a skill's name, by its level. */
  rune_skill_quality: [3, 4, 6],
  /** By quality. */
  rune_compose_info: RUNES.slice(1).map((_, quality): [quality: number, cost: PetCost, runes: number] => [
    quality,
    [RUNE_ESSENCE, 10 * 2 ** quality],
    StructSize.MAX_PET_RUNE_COMPOSE_MATERIAL_NUM,
  ]),
  recast_info: RUNES.map((_, quality): [quality: number, costs: PetCost[]] => [
    quality,
    [
      [RUNE_ESSENCE, 5 * 2 ** quality],
      [PET_COIN, 40 * (quality + 1)],
    ],
  ]),
}
