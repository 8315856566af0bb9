import { ChallengeStatus, MAX_CHOOSE_EQUIP_NUM, MAX_EQUIP_NUM } from '../../declarations/features/tower'
import type { Protocal } from '../../net/Protocal'
import { GetLayerCount, TowerTable } from './tables'

/** A piece of equipment for one run. */
export interface TrialEquipInfo {
  /** 0: none. */
  equip_id: number
  equip_level: number
}

function ReadEquip(protocal: Protocal): TrialEquipInfo {
  const [equip_id, equip_level] = protocal.ReadFMT('Hh')
  return { equip_id, equip_level }
}

/** The run, the bests and the two currencies, as the server tells them. */
export class TrialTowerData {
  /** Layers cleared in this run. */
  cur_layer = 0
  /** The week's best, from 0. */
  max_layer = 0
  /** Resets left. */
  challenge_num = 0
  equip_pos_num = 0
  challenge_status = ChallengeStatus.NOT_START
  challenge_coin_buy_count = 0
  history_max_train_layer = 0
  /** Layers that a jump has just passed. */
  entrust_count = 0
  /** The jumped layer whose offer waits, from 0; -1: none. */
  entrust_equip_layer = -1
  trial_coin = 0
  challenge_coin = 0
  my_equip_info_list: TrialEquipInfo[] = []
  equip_choose_list: TrialEquipInfo[] = []

  ResetData(): void {
    Object.assign(this, new TrialTowerData())
  }

  ReadSCTowerInfo(protocal: Protocal): void {
    ;[
      this.cur_layer,
      this.max_layer,
      this.challenge_num,
      this.equip_pos_num,
      this.challenge_status,
      this.challenge_coin_buy_count,
      this.history_max_train_layer,
      this.entrust_count,
      this.entrust_equip_layer,
    ] = protocal.ReadFMT('hhhhhhhhh')
  }

  ReadSCTialCoin(protocal: Protocal): void {
    ;[this.trial_coin] = protocal.ReadFMT('i')
  }

  ReadSCChallengeCoin(protocal: Protocal): void {
    ;[this.challenge_coin] = protocal.ReadFMT('i')
  }

  ReadSCEquipInfo(protocal: Protocal): void {
    this.my_equip_info_list = Array.from({ length: MAX_EQUIP_NUM }, () => ReadEquip(protocal))
  }

  /** Gives the slot if its piece has risen by one level. */
  ReadSCEquipInfoChange(protocal: Protocal): number | undefined {
    const [slot] = protocal.ReadFMT('i')
    const [old, equip] = [this.my_equip_info_list[slot], ReadEquip(protocal)]
    if (!old) return undefined
    this.my_equip_info_list[slot] = equip
    return old.equip_level > 0 && equip.equip_level === old.equip_level + 1 ? slot : undefined
  }

  ReadSCChooseEquipInfo(protocal: Protocal): void {
    this.equip_choose_list = Array.from({ length: MAX_CHOOSE_EQUIP_NUM }, () => ReadEquip(protocal))
  }

  IsAtTop(): boolean {
    return this.cur_layer >= GetLayerCount()
  }

  GetJumpLayer(): number {
    return this.history_max_train_layer - TowerTable().entrust_layer_diff + 1
  }

  CanJump(): boolean {
    return this.cur_layer < this.GetJumpLayer()
  }

  /** In trial coins; none when all slots are open. */
  GetNextSlotPrice(): number | undefined {
    const { equip_pos_buy_info, original_equip_pos_num } = TowerTable()
    return equip_pos_buy_info[this.equip_pos_num - original_equip_pos_num]?.[1]
  }

  CheckFullEquip(): boolean {
    return (this.my_equip_info_list[this.equip_pos_num - 1]?.equip_id ?? 0) > 0
  }

  CheckHasSameEquip(offer: number): boolean {
    return this.GetCarried(offer).length > 0
  }

  CheckEquipCanUpgrade(offer: number): boolean {
    return this.GetCarried(offer).some(({ equip_level }) => equip_level < TowerTable().equip_max_level)
  }

  private GetCarried(offer: number): TrialEquipInfo[] {
    const offered = this.equip_choose_list[offer]?.equip_id
    return offered ? this.my_equip_info_list.filter(({ equip_id }) => equip_id === offered) : []
  }
}
