import { ADFromType } from '../../declarations/ads'
import { GetNextStep, IsAheadOfRole } from '../../declarations/features/pet_rules'
import { type PetCost, PetRuneQuality } from '../../declarations/features/pets'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { GetOwnedNum } from '../../ui/widgets/CostLine'
import { type FightPetData, GetRuneQuality } from './FightPetData'

/** No rule makes one rune of one. */
const FEWEST_RUNES = 2

const IsOpen = (icon: IconType) => PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(icon, false)
const CanPay = ([item_id, num]: PetCost): boolean => GetOwnedNum(item_id) >= num

/** What lights the red dots of pets, runes and exploration. */
export class FightPetReminds {
  constructor(private readonly data: FightPetData) {}

  GetRemind(): boolean {
    return IsOpen(IconType.Pet) && (this.GetBaseRemind() || this.GetUpgradeTabRemind())
  }

  GetBaseRemind(): boolean {
    if (!IsOpen(IconType.Pet)) return false
    const HasAd = () => PublicClass.WelfareCtrl.GetInstance().CheckADRemind(ADFromType.ADFT_FightPetFree)
    return this.GetEggRemind() || this.GetIlluStrateRemind() || this.GetExchangeRemind() || HasAd()
  }

  GetEggRemind(): boolean {
    return this.data.GetFightPetConfig().draw_consume.some(([item_id, num]) => CanPay([item_id, num]))
  }

  GetIlluStrateRemind(): boolean {
    return this.data.HasIllustrateReward()
  }

  GetExchangeRemind(): boolean {
    return this.data.GetFightPetConfig().exchange_info.some(([cost]) => CanPay(cost))
  }

  GetUpgradeTabRemind(): boolean {
    return this.GetUpgradeRemind() || this.GetRuneRemind(0) || this.GetRuneRemind(1)
  }

  GetUpgradeRemind(): boolean {
    const [pet, table] = [this.data.GetFightPetInfo(), this.data.GetFightPetConfig()]
    const step = pet && GetNextStep(table, pet)
    if (!step) return false
    const role_level = PublicClass.MainRoleInfo.GetInstance().GetMainRoleLevel()
    return (step.is_break || !IsAheadOfRole(pet, role_level, table.pet_upgrade_level_limit)) && step.costs.every(CanPay)
  }

  /** The fighting pet's hole is open, and the bag has a rune or a better one for it. */
  GetRuneRemind(hole: number): boolean {
    const [pet, best] = [this.data.GetFightPetInfo(), this.data.GetRuneItemList()[0]]
    if (!pet || !best || !this.data.IsRuneHoleUnlock(pet.index, hole)) return false
    const worn = pet.puton_rune_list[hole]
    return !worn || worn.Invalid() || GetRuneQuality(best.item_info) > GetRuneQuality(worn)
  }

  GetRuneComposeRemind(): boolean {
    const qualities = this.data.GetRuneItemList().map(({ item_info }) => GetRuneQuality(item_info))
    return [...new Set(qualities)].some(quality => {
      const rule = quality !== PetRuneQuality.PRQ_RED && this.data.GetFightPetConfig().rune_compose_info[quality]
      const count = qualities.filter(other => other === quality).length
      return !!rule && count >= Math.max(FEWEST_RUNES, rule[2]) && CanPay(rule[1])
    })
  }

  GetExploreRemind(): boolean {
    return IsOpen(IconType.Explore) && (this.GetExploreRewardRemind() || this.GetExploreBoxRemind())
  }

  GetExploreRewardRemind(): boolean {
    const { data } = this
    const IsWaiting = (floor: number) => floor <= data.GetExploreIndex() && !data.CheckIsReceiveRewardByIndex(floor)
    return data.GetFightPetConfig().pet_explore_fb_reward.some(([floor]) => IsWaiting(floor))
  }

  GetExploreBoxRemind(): boolean {
    const { data } = this
    const is_waiting = data.GetHangTime() >= data.GetFightPetConfig().hangup_remind_time
    return data.GetExploreInfo().fast_hang_left_free_count > 0 || is_waiting
  }
}
