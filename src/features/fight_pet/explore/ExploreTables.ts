import type { PetCost } from '../../../declarations/features/pets'
import { FightPetTables } from '../FightPetTables'

/** Beyond its ends a list goes on with its first or last row. */
const Nearest = <T>(rows: readonly T[], index: number): T => rows[Math.max(0, Math.min(index, rows.length - 1))]!

/** What the tables say of the exploration. */
export class ExploreTables extends FightPetTables {
  /** The price of the next quick haul, by those bought today. */
  GetExploreFastHangBuyNeedGold(buy_count: number): number {
    return Nearest(this.GetFightPetConfig().pet_explore_fast_hang_buy_need_gold, buy_count)
  }

  /** For each period, by the floors cleared. */
  GetExploreHangReward(explore_index: number): [food: number, coin: number] {
    const [, food, coin] = Nearest(this.GetFightPetConfig().pet_explore_hang_reward, explore_index)
    return [food, coin]
  }

  GetExploreHangDropIDList(): number[] {
    return this.GetFightPetConfig().pet_explore_hang_drop.map(([item_id]) => item_id)
  }

  /** By its place in the shop's pool. */
  GetExploreShopItem(goods_index: number): PetCost | undefined {
    const goods = this.GetFightPetConfig().pet_explore_shop.item_pool[goods_index]
    return goods && [goods[0], goods[1]]
  }
}
