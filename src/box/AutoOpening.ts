import { FunctionRemindType } from '../declarations/FunctionRemindType'
import { PublicClass } from '../declarations/PublicClass'
import { clock } from '../engine'
import { CommonAttrUtil } from '../role/CommonAttrUtil'
import { ItemCommonInfo } from '../role/ItemCommonInfo'
import { GetItemConfig } from '../role/ItemConfig'
import type { MiniEquipInfo } from '../role/MiniEquipInfo'
import { UICreater, type View } from '../ui/base/UICreater'
import type { BoxEquipView } from './BoxEquipView'
import { BoxLevel } from './BoxLevel'
import type { BoxOpenSettingDialog } from './BoxOpenSettingDialog'
import { Compare } from './compare'
import { ProtocalEquipment } from './ProtocalEquipment'

/** Places of the settings that the server keeps. */
export enum EnumAutoSetting {
  /** Choice 0 means quality 1 and better. */
  Condition0 = 0,
  /** Two groups of special attributes: on or off, then the choices for the first and the second attribute. */
  Condition1 = 1,
  Condition2 = 2,
  Condition3 = 3,
  Condition4 = 4,
  Condition5 = 5,
  Condition6 = 6,
  /** Keep the best qualities whatever else is asked. */
  Condition7 = 7,
  /** Choice 0 opens one box at a time. */
  Condition8 = 8,
  /** Stop when no more coupons fit. */
  Condition9 = 9,
  /** Sell the replaced piece after wearing. */
  Condition10 = 10,
  /** How many base attributes must beat the worn piece's. */
  Condition11 = 11,
}

const TOP_QUALITY = 6
const ANY = -1
const SETTING_DIALOG = 'BoxOpenSettingDialog'
type CoveringView = View & { NoticeOnCloseBtn(text: string): void }
/** They hide the main screen, so they tell themselves that the boxes have stopped. */
const COVERING_VIEWS = ['PetMainView', 'ManorMainView', 'ArmyBaseView', 'TrialTowerMainView']

const main_screen = () => PublicClass.MainNavigate.GetInstance()
const setting_dialog = () => UICreater.GetOpenedView<BoxOpenSettingDialog>(SETTING_DIALOG)
const fill = CommonAttrUtil.GetInstance().FormatStringDesc

/** Boxes that open by themselves: what isn't looked for is sold, what is waits for the player. */
export abstract class AutoOpening extends BoxLevel {
  /** The player taps chest after chest, and decides on each drop at once. */
  is_by_hand = false
  private setting_value_arr: number[] = []
  private is_auto_opening = false
  private _remind_auto_open_main_ui = false
  private _remind_auto_open_setting_ui = false

  abstract OpenBox(count?: number): void

  override ResetData(): void {
    super.ResetData()
    this.CancelAutoOpen()
    this.is_by_hand = false
    this._remind_auto_open_main_ui = this._remind_auto_open_setting_ui = false
  }

  SetAutoSettingValue(values: number[]): void {
    this.setting_value_arr = values
    setting_dialog()?.OnDisplay()
    UICreater.GetOpenedView<BoxEquipView>('BoxEquipView')?.UpdateView()
  }

  /** 0 until the server has told. */
  GetAutoSettingValue(slot: EnumAutoSetting): number {
    return this.setting_value_arr[slot] ?? 0
  }

  GetEquipQualitySelectedIndex = (): number => this.GetAutoSettingValue(EnumAutoSetting.Condition0)
  GetCD00SelectedIndex = (): number => this.GetAutoSettingValue(EnumAutoSetting.Condition2)
  GetCD01SelectedIndex = (): number => this.GetAutoSettingValue(EnumAutoSetting.Condition3)
  GetCD10SelectedIndex = (): number => this.GetAutoSettingValue(EnumAutoSetting.Condition5)
  GetCD11SelectedIndex = (): number => this.GetAutoSettingValue(EnumAutoSetting.Condition6)
  GetOpenCountSelectedIndex = (): number => this.GetAutoSettingValue(EnumAutoSetting.Condition8)
  GetBaseAttrSelectedIndex = (): number => this.GetAutoSettingValue(EnumAutoSetting.Condition11)
  GetOpenCountValue = (): number => this.GetOpenCountSelectedIndex() + 1
  IsEnableCondition0 = (): boolean => this.GetAutoSettingValue(EnumAutoSetting.Condition1) > 0
  IsEnableCondition1 = (): boolean => this.GetAutoSettingValue(EnumAutoSetting.Condition4) > 0
  IsEnableCondition2 = (): boolean => this.GetAutoSettingValue(EnumAutoSetting.Condition7) > 0
  IsStopAtCouponMax = (): boolean => this.GetAutoSettingValue(EnumAutoSetting.Condition9) > 0
  NeedSellAfterSwitch = (): boolean => this.GetAutoSettingValue(EnumAutoSetting.Condition10) > 0

  SwitchCondition0 = (): boolean => this.Switch(EnumAutoSetting.Condition1)
  SwitchCondition1 = (): boolean => this.Switch(EnumAutoSetting.Condition4)
  SwitchCondition2 = (): boolean => this.Switch(EnumAutoSetting.Condition7)
  SwitchStopAtCouponMax = (): boolean => this.Switch(EnumAutoSetting.Condition9)
  SwitchSellAfterSwitch = (): void => void this.Switch(EnumAutoSetting.Condition10)
  UpdateEquipQualitySelected = (index: number): void => this.Choose(EnumAutoSetting.Condition0, index)
  UpdateCD00Selected = (index: number): void => this.Choose(EnumAutoSetting.Condition2, index)
  UpdateCD01Selected = (index: number): void => this.Choose(EnumAutoSetting.Condition3, index)
  UpdateCD10Selected = (index: number): void => this.Choose(EnumAutoSetting.Condition5, index)
  UpdateCD11Selected = (index: number): void => this.Choose(EnumAutoSetting.Condition6, index)
  UpdateBaseAttrSelected = (index: number): void => this.Choose(EnumAutoSetting.Condition11, index)

  UpdateOpenCountSelected(index: number): void {
    if (this.CheckOpenCount(index + 1)) this.Choose(EnumAutoSetting.Condition8, index)
  }

  CheckOpenCountValid(count: number): { res: boolean; need_lv: number } {
    const need_lv = this.GetBoxBasicConfig('open_count')[count - 1]?.[1] ?? Number.POSITIVE_INFINITY
    return { res: this.GetBoxRealLevel() + 1 >= need_lv, need_lv }
  }

  IsAutoOpen(): boolean {
    return this.is_auto_opening
  }

  /** With the run its pending sale and its next box go too. */
  CancelAutoOpen(): void {
    clock.clearAll(this)
    if (!this.is_auto_opening) return
    this.is_auto_opening = false
    this.NotifyAutoOpenEnd()
  }

  /** Starts the run, or goes on with it once the slot is empty again. Where it can't, the run ends. */
  StartAutoOpenBox(): void {
    const count = this.GetOpenCountValue()
    if (!this.CheckOpenCount(count)) this.CancelAutoOpen()
    else if (this.IsStopAtCouponMax() && this.IsCouponFull()) {
      this.CommonNote(fill(this.GetBoxBasicConfig('note_coupon_count_max'), [this.GetChallengeCouponName()]))
      this.CancelAutoOpen()
    } else {
      this.is_auto_opening = true
      this.is_by_hand = false
      if (main_screen().IsMainUIOpened()) main_screen().StartAutoOpenEff()
      this.OpenBox(count)
    }
  }

  /** A kept drop waits for the player; the run goes on afterwards. */
  NotifyAutoOpenStop(): void {
    this.TellStop(this.GetBoxBasicConfig('note_auto_open_box_stop'))
  }

  NotifyAutoOpenEnd(): void {
    this.TellStop(this.GetBoxBasicConfig('note_auto_open_box_end'))
  }

  /** Whether the drop is nothing that the player looks for, so that it may be sold. */
  ContinueOpenBox(): boolean {
    const drop = PublicClass.MiniEquipmentCtrl.GetInstance().GetData().GetTreasureEquipInfoClone()
    if (!drop) return false
    const quality = drop.GetQuality()
    const limit = this.GetBoxBasicConfig('condition_baseattr_limit')?.[this.GetBaseAttrSelectedIndex()] ?? 0
    if (quality > this.GetEquipQualitySelectedIndex() && this.ReachAttr(drop, limit)) return false
    if (this.IsStopAtCouponMax() && this.IsCouponFull()) return false
    return !(this.IsEnableCondition2() && quality >= TOP_QUALITY)
  }

  ReachAttr(equip: MiniEquipInfo, need_baseattr_count: number): boolean {
    const worn = PublicClass.MiniEquipmentCtrl.GetInstance().GetData().GetListEquipInfoClone(equip.GetPosType())
    if (worn && Compare(worn, equip).better < need_baseattr_count) return false
    if (!this.IsEnableCondition0() && !this.IsEnableCondition1()) return true
    const has = (first: number, second: number) =>
      this.IsWanted('condition_00_desc_map', first, equip.GetSPAttr1()[0]) &&
      this.IsWanted('condition_01_desc_map', second, equip.GetSPAttr2()[0])
    return (
      (this.IsEnableCondition0() && has(this.GetCD00SelectedIndex(), this.GetCD01SelectedIndex())) ||
      (this.IsEnableCondition1() && has(this.GetCD10SelectedIndex(), this.GetCD11SelectedIndex()))
    )
  }

  ClickAutoOpenSetting(): void {
    const level = this.GetBoxBasicConfig('auto_open_box_unlock_level')
    if (PublicClass.MainRoleInfo.GetInstance().GetLevel() < level) {
      this.CommonNote(fill(this.GetBoxBasicConfig('note_auto_open_box_unlock_desc'), [level]))
      return
    }
    this.CancelAutoOpen()
    if (PublicClass.MiniEquipmentCtrl.GetInstance().GetData().GetTreasureEquipInfoClone()) {
      this.CommonNote(this.GetBoxBasicConfig('note_still_own_new_equip'))
      return
    }
    const dialog = UICreater.CreateView<BoxOpenSettingDialog>(SETTING_DIALOG)!
    dialog.is_full_page = false
    if (dialog.is_open) dialog.UpdateView()
    else dialog.OpenDialog()
  }

  ChangeAutoOpenSettingViewToFull(need_full: boolean): void {
    const dialog = setting_dialog()
    if (!dialog) return
    dialog.is_full_page = need_full
    dialog.UpdateView()
  }

  override OnLevelChange(level: number): void {
    if (level !== this.GetBoxBasicConfig('auto_open_box_unlock_level')) return
    this._remind_auto_open_main_ui = this._remind_auto_open_setting_ui = true
    this.CheckDot(FunctionRemindType.BOX_AUTO_OPEN_UNLOCK_MAIN_VIEW)
    this.CheckDot(FunctionRemindType.BOX_AUTO_OPEN_SETTING_VIEW)
  }

  NotifyAutoOpenSettingViewOpen(): void {
    if (!this._remind_auto_open_main_ui) return
    this._remind_auto_open_main_ui = false
    this.CheckDot(FunctionRemindType.BOX_AUTO_OPEN_UNLOCK_MAIN_VIEW)
  }

  NotifyClickAutoOpen(): void {
    if (!this._remind_auto_open_setting_ui) return
    this._remind_auto_open_setting_ui = false
    this.CheckDot(FunctionRemindType.BOX_AUTO_OPEN_SETTING_VIEW)
  }

  GetAutoOpenMainNavigateRemind(): boolean {
    return this._remind_auto_open_main_ui
  }

  GetAutoOpenSettingViewRemind(): boolean {
    return this._remind_auto_open_setting_ui
  }

  GetChallengeCouponNum(): number {
    return ItemCommonInfo.TryGetItemInfo(this.GetCouponId(), true).num
  }

  GetCouponMaxOwnNum(): number {
    return this.GetBoxBasicConfig('challenge_info')[3]!
  }

  GetChallengeCouponName(): string {
    return GetItemConfig(this.GetCouponId())?.name ?? ''
  }

  protected GetCouponId(): number {
    return this.GetBoxBasicConfig('challenge_info')[1]!
  }

  private TellStop(text: string): void {
    if (main_screen().IsMainUIOpened()) main_screen().StopAutoOpenEff()
    this.CommonNote(text)
    for (const view_key of COVERING_VIEWS) UICreater.GetOpenedView<CoveringView>(view_key)?.NoticeOnCloseBtn(text)
  }

  /** Tells the player which level it takes. */
  private CheckOpenCount(count: number): boolean {
    const { res, need_lv } = this.CheckOpenCountValid(count)
    if (!res) this.CommonNote(fill(this.GetBoxBasicConfig('note_open_count_need_level'), [need_lv]))
    return res
  }

  private IsCouponFull(): boolean {
    return this.GetChallengeCouponNum() >= this.GetCouponMaxOwnNum()
  }

  private IsWanted(map: 'condition_00_desc_map' | 'condition_01_desc_map', choice: number, attr_id: number): boolean {
    const wanted = this.GetBoxBasicConfig(map)[choice]
    return wanted === ANY || wanted === attr_id
  }

  /** The server's answer changes the setting, not this. */
  private Switch(slot: EnumAutoSetting): boolean {
    const value = (this.GetAutoSettingValue(slot) + 1) % 2
    this.Choose(slot, value)
    return value > 0
  }

  /** Before the server has told the settings nobody knows what a tap would change. */
  private Choose(slot: EnumAutoSetting, value: number): void {
    if (this.setting_value_arr.length) ProtocalEquipment.GetInstance().CSSetOpenSetting(slot, value)
  }

  private CheckDot(kind: FunctionRemindType): void {
    PublicClass.FunctionRemindCtrl.GetInstance().CheckRemindForce(kind)
  }
}
