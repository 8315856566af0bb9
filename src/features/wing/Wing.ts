import { CookieKey } from '../../core/CookieKey'
import { CookieWrapper } from '../../core/CookieWrapper'
import { FunctionRemindType as Remind } from '../../declarations/FunctionRemindType'
import { WingEnergyResult, WingOperateType, WingTab, WingWord } from '../../declarations/features/wings'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { assign } from '../../engine'
import { StructSize } from '../../net/StructSize'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { UICreater } from '../../ui/base/UICreater'
import { CheckDots } from '../../ui/ShowDot'
import { GetOwnedNum } from '../../ui/widgets/CostLine'
import { CommonBGDialog, Redraw } from '../../ui/windows/CommonBGDialog'
import { CommonBGView, type SubTab } from '../../ui/windows/CommonBGView'
import { ProtocalWing } from './ProtocalWing'
import { Say } from './screen_parts'
import { WingChangeView } from './WingChangeView'
import { WING_ICONS, WingData, type WingTable } from './WingData'
import { WingEnergyView } from './WingEnergyView'
import { WingFacadeView } from './WingFacadeView'
import { WingItemInfo } from './WingItemInfo'
import { WingStageView } from './WingStageView'
import { WingUpgradeView } from './WingUpgradeView'

const WINDOW = 'wing_main_page_view'
const STAGE_DIALOG = 'wing_step_page_view'
/** In the order of `WingTab`. */
const TABS = [
  ['WingUpgradeView', WingUpgradeView, WingWord.UpgradeTab],
  ['WingChangeView', WingChangeView, WingWord.SkinTab],
  ['WingEnergyView', WingEnergyView, WingWord.EnergyTab],
  ['WingFacadeView', WingFacadeView, WingWord.FacadeTab],
] as const
const TAB_HEIGHT = 900

const Request = (type: WingOperateType, param = 0) => ProtocalWing.GetInstance().CSWingOperate(type, param)
const RedrawRole = () => PublicClass.MainNavigate.GetInstance().WingDataChange()
const GetSeenFacades = (): Record<number, 1> =>
  CookieWrapper.GetInstance().GetRoleCookie(CookieKey.FIRST_ACTIVE_WING_FACADE) ?? {}

function CheckReminds(...inner: Remind[]): void {
  CheckDots(Remind.WING_UPGRADE_MAIN_NAVIGATE, ...inner)
}

/** The wings: their window and requests, their red dots, and what the role wears wherever it is drawn. */
export class Wing extends H5BaseCtrl {
  private static _instance: Wing | null = null
  private readonly data = new WingData()
  private model_open = false

  static GetInstance(): Wing {
    Wing._instance ??= new Wing()
    return Wing._instance
  }

  private constructor() {
    super()
    const { data } = this
    for (const [key, view] of TABS) UICreater.RegisterView(key, view, this, data)
    const tabs = TABS.map(([key, , word]): SubTab => [key, 'wing', data.GetWordsConfig(word), TAB_HEIGHT, 'QT_WING'])
    UICreater.RegisterView(WINDOW, CommonBGView, tabs)
    UICreater.RegisterView('WingStageView', WingStageView, data)
    const title = data.GetWordsConfig(WingWord.StageTitle)
    UICreater.RegisterView(STAGE_DIALOG, CommonBGDialog, ['WingStageView', title, 455, 729])
  }

  GetData(): WingData {
    return this.data
  }

  /** Emptied over a reconnect, the wings would seem to grow when they are told again. */
  ResetData(back_to_login = true): void {
    this.model_open = false
    if (back_to_login) this.data.ResetData()
  }

  override OnCoinChange(): void {
    this.CheckRemind()
  }

  override OnItemChange(item_id: number): void {
    if (item_id !== this.data.GetGrowthCost().item_id) return
    this.CheckRemind()
    Redraw('WingUpgradeView')
  }

  /** The wings may just have opened. */
  override OnLevelChange(): void {
    RedrawRole()
    this.CheckRemind()
  }

  IsWingModelOpen(): boolean {
    this.model_open ||= PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.Wing, false)
    return this.model_open
  }

  GetBasicConfig<K extends keyof WingTable>(config_name: K): WingTable[K] {
    return this.data.GetBasicConfig(config_name)
  }

  /** What the role wears; without the appearance, the skin below it. */
  GetWing(is_use_facede = true): WingItemInfo {
    const { wing_facade_index, wing_id } = this.data
    const has_facade = is_use_facede && wing_facade_index >= StructSize.WING_FACADE_START_INDEX
    return new WingItemInfo(has_facade ? wing_facade_index : wing_id)
  }

  GetIcon(id: number): string {
    return `${WING_ICONS}wing_${id}.png`
  }

  /** Wings stand in their cells without a frame. */
  GetUnderIcon(): string {
    return ''
  }

  /** Whoever calls it has asked whether the wings are open. */
  OpenWingPageView(index = WingTab.Upgrade): void {
    UICreater.CreateView<CommonBGView>(WINDOW)?.OpenView(index)
    this.CheckRemind()
  }

  OpenWingStageView(): void {
    UICreater.OpenView(STAGE_DIALOG)
  }

  ClickWingUpgrade(): void {
    Request(WingOperateType.WOT_UPGRADE)
  }

  ClickUpgradeStage(): void {
    Request(WingOperateType.WOT_ADVANCE)
  }

  BuyWing(id: number): void {
    Request(WingOperateType.WOT_AVATAR, id)
  }

  ChangeWing(id: number): void {
    Request(WingOperateType.WOT_CHANGE_AVATAR, id)
  }

  ClickEnergyBtn(slot: number): void {
    Request(WingOperateType.WOT_ENABLE, slot)
  }

  /** By its index on the wire. */
  ReqPutOnFacade(facade_index: number): void {
    Request(WingOperateType.WOT_CHANGE_FACADE, facade_index)
  }

  SCWingAdvanceInfo(wing_level: number, wing_step: number, wing_level_exp: number): void {
    if (wing_level > this.data.wing_level) PublicClass.WebLogCtrl.GetInstance().SdkCustomEvent('wing_level', wing_level)
    assign(this.data, { wing_level, wing_step, wing_level_exp })
    this.UpdateOpenView()
    this.CheckRemind()
  }

  SCWingAvatarInfo(wing_id: number, wing_list: number[]): void {
    assign(this.data, { wing_id, wing_list })
    RedrawRole()
    this.UpdateOpenView()
  }

  SetWingEnergyResult(result: WingEnergyResult, levels: number[]): void {
    this.data.wing_energy_list = levels
    if (result === WingEnergyResult.Success) Say(WingWord.EnergySuccess)
    if (result === WingEnergyResult.Failure) Say(WingWord.EnergyFailure)
    this.UpdateOpenView()
  }

  SCWingFacadeInfo(facade_id: number): void {
    this.data.wing_facade_index = facade_id
    RedrawRole()
    Redraw('WingFacadeView')
  }

  SCWingFacadeList(facade_ids: Set<number>): void {
    this.data.facade_activite_set = facade_ids
    this.OnFacadesChange()
  }

  SCWingFacadeListChange(facade_id: number): void {
    this.data.facade_activite_set.add(facade_id)
    this.OnFacadesChange()
  }

  GetRemind(): boolean {
    return this.IsWingModelOpen() && (this.GetFacadeRemind() || this.GetUpgradeRemind())
  }

  /** The next upgrade or step up can be paid. */
  GetUpgradeRemind(): boolean {
    const { data } = this
    if (data.IsWingMaxStep() && data.IsWingMaxLevelInThisStep()) return false
    const { item_id, num, coins } = data.GetGrowthCost()
    return GetOwnedNum(item_id) >= num && GetOwnedNum(data.GetBasicConfig('gold_id')) >= coins
  }

  GetFacadeRemind(): boolean {
    return this.GetBasicConfig('wing_facade_info').some(([id]) => this.IsFacadeNew(id))
  }

  /** Owned, and never tapped. */
  IsFacadeNew(facade_id: number): boolean {
    return this.data.GetWingFacadeIsActivite(facade_id) && !GetSeenFacades()[facade_id]
  }

  /** Marks an appearance as seen. */
  SetFacadeCooke(facade_id: number): void {
    const seen = GetSeenFacades()
    if (facade_id < 0 || seen[facade_id]) return
    CookieWrapper.GetInstance().SaveRoleAlwaysCookie(CookieKey.FIRST_ACTIVE_WING_FACADE, { ...seen, [facade_id]: 1 })
    CheckReminds(Remind.WING_FACADE_TAP_VIEW)
  }

  private CheckRemind(): void {
    CheckReminds(Remind.WING_UPGRADE, Remind.WING_UPGRADE_TAP_VIEW, Remind.WING_UPGRADE_STAGE)
  }

  private OnFacadesChange(): void {
    Redraw('WingFacadeView')
    CheckReminds(Remind.WING_FACADE_TAP_VIEW)
  }

  private UpdateOpenView(): void {
    Redraw('WingUpgradeView', 'WingStageView', 'WingEnergyView', 'WingChangeView')
  }
}
