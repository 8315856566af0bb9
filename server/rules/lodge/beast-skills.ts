import { rareBeasts } from '../../../assets/hunting/lodge/beasts'
import type { Beast } from '../fights/combat'

/** A rare beast as it enters a fight, with the power that its skill's text names at that level. */
export function fightingBeast(id: number, level: number): Beast {
  const { effect, percents } = rareBeasts.find(beast => beast.id === id)!.skill
  return { id, level, skill: effect, percent: percents[level] }
}
