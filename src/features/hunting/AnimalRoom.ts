import { TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { HUNTING_OPT_TYPE as Op } from '../../declarations/features/hunting'
import { NoticeId, WXMsgType, WXNoticeID } from '../../declarations/notices'
import { PublicClass } from '../../declarations/PublicClass'
import { type AttrPair, SumAttrs } from '../../role/attr_sums'
import { CheckDots } from '../../ui/ShowDot'
import { Redraw } from '../../ui/windows/CommonBGDialog'
import type { PetData } from './PetData'
import { Request } from './ProtocalHunting'
import type { MiniPetInfo, PetHomeData } from './records'
import { notices } from './screen_parts'
import { GetBasicConfig } from './tables'
import { OpenWindow } from './windows'

const WORD_BUILT = 2003
const KEPT_VIEWS = ['PetMainView', 'PetHomeView', 'PetDetailView']

const table = () => GetBasicConfig('animal_room')

/** The room of the kept animals, and its upgrade: steps that are bought, then a build that takes its time. */
export class AnimalRoom {
  private _just_click_upgrade_home = false
  private _remind_speed_up = false

  constructor(private readonly data: PetData) {}

  ResetData(): void {
    this._just_click_upgrade_home = this._remind_speed_up = false
  }

  OpenPetHomeView(): void {
    notices().RequestSubscribeMessageByMsgType([WXMsgType.WXNT_UPLV_FINISH, WXMsgType.WXNT_CD_FINISH])
    OpenWindow('PetHomeView')
  }

  /** As the player sees it. */
  GetHomeLevel(): number {
    return this.data.home.lv + 1
  }

  IsMaxLevel(): boolean {
    return this.GetHomeLevel() >= table().upgrade_info.length
  }

  IsHomeUpgrading(): boolean {
    return this.data.home.upgrade_end_time > TimeUtil.ServerTime()
  }

  /** What the way to the next level takes. */
  GetUpgradeNeeds(): { stages: number; coins: number; seconds: number } {
    const [, stages = 0, coins = 0, seconds = 0] = table().upgrade_info[this.data.home.lv] ?? []
    return { stages, coins, seconds }
  }

  HasStagesLeft(): boolean {
    return !this.IsMaxLevel() && this.data.home.sub_lv < this.GetUpgradeNeeds().stages
  }

  /** Every slot of a type, in their order; a free one is undefined. */
  GetSlots(type: number): (MiniPetInfo | undefined)[] {
    const kept = this.data.GetKeptPets(type)
    const length = this.data.GetHomeEquipAnimalConfig()[type] ?? 0
    return Array.from({ length }, (_, hole) => kept.find(slot => slot.hole_index === hole))
  }

  /** What all kept animals lend together, by the attribute's type. */
  GetAttrSums(): AttrPair[] {
    const attrs = this.data.GetKeptPets().flatMap(slot => slot.item_info.GetAttrs())
    return SumAttrs(attrs.map(({ type, value }) => [type, value]))
  }

  SellOwnPet({ animal_type, hole_index }: MiniPetInfo): void {
    Request(Op.OT_TAKE_OFF_ANIMAL, animal_type, hole_index)
  }

  /** Buys a step, or with all of them bought begins the build. */
  UpgradePetHome(): void {
    this._just_click_upgrade_home = true
    Request(Op.OT_ANIMAL_ROOM_UPGRADE)
  }

  /** Without items their number is -1. */
  SpeedUpUpgradePetHome(use_item_num: number, use_gold = false, play_ad_end = false): void {
    Request(Op.OT_ANIMAL_ROOM_UPGRADE_SPEED_UP, use_item_num, Number(use_gold), Number(play_ad_end))
  }

  SetPetListData(slots: MiniPetInfo[]): void {
    this.data.pet_list = slots
    Redraw(...KEPT_VIEWS)
  }

  SetPetDataUpdate(slot: MiniPetInfo): void {
    this.data.SetPetDataUpdate(slot)
    Redraw(...KEPT_VIEWS)
  }

  SetPetHomeData(home: PetHomeData): void {
    const before = this.data.home
    this.data.home = home
    const { lv, upgrade_end_time: end, upgrade_ad_speed_up_end_time: wait_end } = home
    if (lv !== before.lv && end <= 0 && before.upgrade_end_time > 0) {
      PublicClass.SysInfoCtrl.GetInstance().AppendSystemNoticeMsg(Lan(WORD_BUILT, lv + 1))
    }
    if (end !== before.upgrade_end_time && this._just_click_upgrade_home) {
      this._remind_speed_up = true
      this._just_click_upgrade_home = false
    }
    this.UpdateReminds()
    Redraw('PetHomeUpgradeView', ...KEPT_VIEWS)
    if (end > 0 || wait_end > 0) notices().UpdateAllNotice()
    notices().PushWhenDue(WXNoticeID.WXNT_HUNT_UPGRADE_FINISH, NoticeId.NI_HUNTING_ROOM_UPGRADE_FINISH, '', lv + 2)
    notices().PushWhenDue(WXNoticeID.WXNT_HUNT_CD_FINISH, NoticeId.NI_HUNTING_ROOM_UPGRADE_SPEED_UP)
  }

  NotifyPetHomeSpeedUpViewOpen(): void {
    this._remind_speed_up = false
    this.UpdateReminds()
  }

  UpdateReminds(): void {
    const reminds = PublicClass.FunctionRemindCtrl.GetInstance()
    reminds.UpdateAllCustomViewRemind('PetHomeUpgradeView')
    reminds.CheckRemindForce(FunctionRemindType.HUNTING_HOME_UPGRADE_MAIN_VIEW)
    reminds.CheckRemindForce(FunctionRemindType.HUNTING_HOME_UPGRADE_HOME_VIEW)
    CheckDots(FunctionRemindType.HUNTING_MAINUI_ICON)
  }

  GetUpgradeSubRemind(): boolean {
    return !this.IsHomeUpgrading() && this.HasStagesLeft() && this.GetUpgradeNeeds().coins <= this.data.value.coin
  }

  GetUpgradeRemind(): boolean {
    return !this.IsMaxLevel() && !this.IsHomeUpgrading() && !this.HasStagesLeft()
  }

  GetUpgradeSpeedUpRemind(): boolean {
    if (!this._remind_speed_up || !this.IsHomeUpgrading()) return false
    return PublicClass.BagCtrl.GetInstance().GetBagItemNumById(table().upgrade_speed_up_consume[0]) > 0
  }

  OnItemChange(item_id: number): void {
    if (item_id === table()?.upgrade_speed_up_consume[0]) this.UpdateReminds()
  }
}
