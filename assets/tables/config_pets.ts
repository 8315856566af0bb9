import { AttributeType } from '../../src/declarations/attributes'
import { FIRST_PASSIVE_SKILL, PET_RESISTANCES } from '../../src/declarations/features/pets'
import { Calling, kinds } from '../pets/kinds'

/** Speed, health, attack and defense of a plain pet: at first, and what a level adds. */
const FIRST = [130, 2200, 240, 220]
const PER_LEVEL = [2, 56, 6, 5]
/** From which level on it adds how many times as much, as equipment does; speed alone grows evenly. */
const SPURTS = [
  [1, 1],
  [40, 3],
  [70, 6],
] as const
/** From color 1 on. */
const STRENGTH = [1, 1.15, 1.3, 1.5, 1.75, 2.05]
const BUILDS = {
  [Calling.Striker]: [1, 0.9, 1.2, 0.9],
  [Calling.Guardian]: [0.85, 1.3, 0.9, 1.3],
  [Calling.Helper]: [1.25, 1.05, 0.9, 1],
}
const GRADES = [0, 1, 2, 3, 4]

const rows = Object.entries(kinds).map(([id, [color, icon, battle_pos, skill_id, , name, describe]]) => {
  const pet_id = Number(id)
  const built = (values: number[], times = 1) =>
    values.map((value, i) =>
      Math.round(
        value * (i === AttributeType.AT_ATTACK_SPEED ? 1 : times) * STRENGTH[color - 1]! * BUILDS[battle_pos][i]!,
      ),
    )
  const resisting = (value: number) => PET_RESISTANCES.map(() => value)
  const middle = 850 + 50 * color
  return {
    pet_id,
    name,
    describe,
    color,
    icon,
    avatar: pet_id - FIRST_PASSIVE_SKILL,
    /** 1 to 3: how high its health bar stands. */
    pet_height: 2,
    battle_pos: battle_pos as number,
    skill_id,
    original_attr: [...built(FIRST), ...resisting(50 * color)],
    upgrade_attr: SPURTS.map(([level, times]): [number, number[]] => [
      level,
      [...built(PER_LEVEL, times), ...resisting(4 + color)],
    ]),
    /** Ranges in thousandths, each with its weight in a roll. */
    aptitude: [
      [70, [[middle - 250, middle]]],
      [25, [[middle, middle + 150]]],
      [5, [[middle + 150, middle + 250]]],
    ] as [weight: number, ranges: [low: number, high: number][]][],
    growth: GRADES.map(grade => 100 + 10 * grade),
    ignore_growth: GRADES.map(grade => 100 + 15 * grade),
    can_reset: 1,
    reset_item_num: color,
    score: 100 * color,
  }
})

/** Pets that fight beside the role. Their lists of attributes are in the order of `PET_ATTRIBUTES`. */
export default Object.fromEntries(rows.map(row => [row.pet_id, row])) as Record<number, (typeof rows)[number]>
