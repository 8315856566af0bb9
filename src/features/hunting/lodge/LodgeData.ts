import { Lan } from '../../../core/text/Language'
import { type HuntingGoal, HuntingTaskStatus, HuntingTaskType } from '../../../declarations/features/hunting'
import { IsToolAtBreak } from '../../../declarations/features/lodge'
import { type PricedGoods, ShopPriceType } from '../../../declarations/shop'
import { type AttrPair, SumAttrs } from '../../../role/attr_sums'
import type {
  CoinShopInfo,
  HuntingRareBeastInfo,
  IllustrateEntry,
  LimitHuntInfo,
  MonthCardInfo,
  OrderTask,
  ToolsInfo,
} from '../records'
import { GetBasicConfig, GetPetConfig } from '../tables'

export interface BeastSkill {
  name: string
  desc: string
  icon: string
}

/** One slot of the coin shop. */
export interface CoinShopGoods extends PricedGoods {
  goods_buy_index: number
  had_buy_count: number
  limit_buy_count: number
}

/** A task of the limited hunt at the step that it has reached. */
export interface LimitHuntLine {
  slot: number
  goal: HuntingGoal
  progress: number
  status: HuntingTaskStatus
  rewards: [item_id: number, num: number][]
}

const beasts = () => GetBasicConfig('rare_beast')

/** Writes an entry of a list that the server's messages give `size` places. */
export function SetWithin<T>(list: T[], size: number, index: number, value: T): void {
  if (index >= 0 && index < size) list[index] = value
}

/** The long goals around the hunt: tools, orders, codex, limited hunt, rare beasts, shop and packs. */
export class LodgeData {
  tools: ToolsInfo = { levels: [], task_data: [], task_status: [], wash_attrs: [], wash_new_attrs: [] }
  coin_shop: CoinShopInfo = {
    next_auto_refresh_time: 0,
    manual_refresh_count: 0,
    goods_num: 0,
    goods_list: [],
    buy_count_list: [],
  }
  /** By the pack: 1 when it is taken. */
  gift_list: number[] = []
  month_card: MonthCardInfo = { status: 0, discount_end_time: 0, buy_time: 0, daily_status: 0 }
  limit_hunt: LimitHuntInfo = { activity_status: 0, levels: [], task_data: [], task_status: [] }
  order_task_list: OrderTask[] = []
  illustrate_map = new Map<number, IllustrateEntry>()
  /** The indexes of the sets that are complete. */
  active_illustrate_map = new Set<number>()
  rare_beast_list: HuntingRareBeastInfo[] = []
  /** By the hole; 0 or less is an empty one. */
  rare_beast_fight_list: number[] = []
  /** Beasts that the player has not looked at yet. */
  rare_beast_remind_list = new Set<number>()
  private illustrate_set: Set<number> | null = null

  GetToolsLevel(tool: number): number {
    return this.tools.levels[tool] ?? 0
  }

  GetToolsLevelConfig(tool: number, level = this.GetToolsLevel(tool)) {
    return GetBasicConfig('building').upgrade_info[tool]?.[level]
  }

  IsToolsLevelMax(tool: number): boolean {
    return !this.GetToolsLevelConfig(tool, this.GetToolsLevel(tool) + 1)
  }

  IsToolsNeedBreak(tool: number): boolean {
    return IsToolAtBreak(GetBasicConfig('building').upgrade_info[tool] ?? [], this.GetToolsLevel(tool))
  }

  GetToolsBreakTaskConfig(tool: number): HuntingGoal | undefined {
    const stage = this.GetToolsLevelConfig(tool)?.[0]
    return GetBasicConfig('building').break_task_info[tool]?.find(([own]) => own === stage)?.[1][0]
  }

  /** A record for each slot, also where two name the same goods. */
  GetCoinShopGoods(): CoinShopGoods[] {
    const { goods_list, goods_num, buy_count_list } = this.coin_shop
    return goods_list.slice(0, Math.max(0, goods_num)).flatMap((row, goods_buy_index) => {
      const goods = GetBasicConfig('hunting_coin_shop').item_pool[row]
      if (!goods) return []
      const [item_id, item_num, price, , limit_buy_count] = goods
      const had_buy_count = buy_count_list[goods_buy_index] ?? 0
      const price_type = ShopPriceType.SPT_HUNTING_COIN
      return { item_id, item_num, price, price_type, goods_buy_index, had_buy_count, limit_buy_count }
    })
  }

  /** Those that are claimed to their end come last. */
  GetLimitHuntLines(): LimitHuntLine[] {
    const { levels, task_data, task_status } = this.limit_hunt
    const lines = GetBasicConfig('time_limit_hunt').task_info.flatMap(([type, param, steps], slot): LimitHuntLine[] => {
      const [target, rewards] = steps[levels[slot] ?? 0] ?? steps.at(-1) ?? []
      if (target === undefined || !rewards) return []
      const [progress, status] = [Math.min(task_data[slot] ?? 0, target), task_status[slot] ?? 0]
      return [{ slot, goal: [type, param, target], progress, status, rewards }]
    })
    const IsClaimed = ({ status }: LimitHuntLine) => Number(status === HuntingTaskStatus.TS_ALREADY_GET)
    return lines.sort((a, b) => IsClaimed(a) - IsClaimed(b))
  }

  GetOrderTaskInfoConfig({ task_star, task_id }: OrderTask) {
    return GetBasicConfig('order_task').task_pool[task_star]?.find(([id]) => id === task_id)
  }

  GetOrderTaskInfo(task: OrderTask): HuntingGoal | undefined {
    return this.GetOrderTaskInfoConfig(task)?.[2]
  }

  /** An open order asks for this animal, or for its type. */
  IsOrderTaskNeedAnimal(animal_id: number): boolean {
    const animal = GetPetConfig(animal_id)
    if (!animal) return false
    return this.order_task_list.some(task => {
      if (task.task_status !== HuntingTaskStatus.TS_UNREACH) return false
      const [type, param] = this.GetOrderTaskInfo(task) ?? []
      if (type === HuntingTaskType.TT_CATCH_ANIMAL) return param === animal_id
      return type === HuntingTaskType.TT_CATCH_TYPE_ANIMAL && param === animal.subtype
    })
  }

  AnimalIsInIllstrate(animal_id: number): boolean {
    this.illustrate_set ??= new Set(GetBasicConfig('illustrate_info').flatMap(([, animals]) => animals))
    return this.illustrate_set.has(animal_id)
  }

  /** Of one book of the codex. `has_new`: a caught animal waits to be entered. */
  GetIllustrateCount(type: number): { caught: number; total: number; has_new: boolean } {
    const animals = GetBasicConfig('illustrate_info').flatMap(([own, ids]) => (own === type ? ids : []))
    const entries = animals.flatMap(id => this.illustrate_map.get(id) ?? [])
    return { caught: entries.length, total: animals.length, has_new: entries.some(({ status }) => status === 0) }
  }

  GetIllustrateAttrs(): AttrPair[] {
    return SumAttrs([...this.active_illustrate_map].flatMap(set => GetBasicConfig('illustrate_info')[set]?.[2] ?? []))
  }

  /** The beast's own hole, else the first free one, else -1. */
  GetRareBeastTargetHole(id: number): number {
    const holes = this.rare_beast_fight_list
    return holes.includes(id) ? holes.indexOf(id) : holes.findIndex(held => held <= 0)
  }

  GetRareBeastHoleList(): number[] {
    return this.rare_beast_fight_list
  }

  GetRareBeastByID(id: number): HuntingRareBeastInfo | undefined {
    return this.rare_beast_list.find(beast => beast.rare_beast_id === id)
  }

  IsRareBeastActive(id: number): boolean {
    return !!this.GetRareBeastByID(id)
  }

  /** A beast that is new to the player is marked so. */
  SCHuntingRareBeastInfoChange(beast: HuntingRareBeastInfo): void {
    const owned = this.GetRareBeastByID(beast.rare_beast_id)
    if (owned) Object.assign(owned, beast)
    else {
      this.rare_beast_list.push(beast)
      this.rare_beast_remind_list.add(beast.rare_beast_id)
    }
  }

  GetRareBeastSkillRes(skill_id: number, quality: number, star: number): BeastSkill | undefined {
    return GetSkillAt(skill_id, beasts().upgrade_star_info[quality]?.[star]?.[1] ?? 0)
  }

  GetMyRareBeastSkillInfo(id: number): BeastSkill | undefined {
    const [owned, config] = [this.GetRareBeastByID(id), GetPetConfig(id)]
    return owned && config && this.GetRareBeastSkillRes(config.skill_id ?? 0, config.quality, owned.star)
  }

  GetOtherRareBeastSkillInfo(id: number, skill_level: number): BeastSkill | undefined {
    return skill_level < 0 ? undefined : GetSkillAt(GetPetConfig(id)?.skill_id ?? 0, skill_level)
  }

  /** What a second beast of an owned kind turns into. */
  GetRareBeastconvertChip(quality: number): number {
    return beasts().rare_beast_convert_chip[quality] ?? 0
  }
}

function GetSkillAt(skill_id: number, skill_level: number): BeastSkill | undefined {
  const skill = beasts().skill_res[skill_id]
  const [first, ...others] = beasts().skill_info[skill_id - 1]?.[1][skill_level] ?? []
  return skill && { ...skill, desc: Lan(skill.desc, first, ...others) }
}
