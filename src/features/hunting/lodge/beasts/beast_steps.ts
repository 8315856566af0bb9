import { GetOwnedNum } from '../../../../ui/widgets/CostLine'
import type { HuntingRareBeastInfo } from '../../records'
import { GetBasicConfig, GetPetConfig } from '../../tables'

/** What a rare beast needs for its next level. */
export interface BeastStep {
  /** It has the highest shown level of its star, `cap`. */
  is_break: boolean
  /** Beyond that star there is none: it has no price for the next. */
  is_top: boolean
  cap: number
  skill_level: number
  /** The break item, or the beast itself for its chips. */
  item_id: number
  need: number
  held: number
  is_ready: boolean
}

export function GetBeastStep({ rare_beast_id, level, star, chip }: HuntingRareBeastInfo): BeastStep {
  const { upgrade_star_info, upgrade_info } = GetBasicConfig('rare_beast')
  const quality = GetPetConfig(rare_beast_id)?.quality ?? -1
  const stars = upgrade_star_info[quality] ?? []
  const [cap = 0, skill_level = 0, price] = stars[star] ?? stars.at(-1) ?? []
  const [break_item = 0, break_num = 0] = price ?? []
  const is_break = !stars[star] || level + 1 >= cap
  const is_top = is_break && !price
  const [item_id, need, held] = is_break
    ? [break_item, break_num, GetOwnedNum(break_item)]
    : [rare_beast_id, upgrade_info[quality]?.[level]?.[0] ?? 0, chip]
  return { is_break, is_top, cap, skill_level, item_id, need, held, is_ready: !is_top && held >= need }
}
