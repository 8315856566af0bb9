import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { ChallengeStatus, TowerWord } from '../../declarations/features/tower'
import { IconType } from '../../declarations/IconType'
import { NoticeId, WXMsgType, WXNoticeID } from '../../declarations/notices'
import { PublicClass } from '../../declarations/PublicClass'
import { EffectAction } from '../../declarations/presentation'
import { clock } from '../../engine'
import type { Protocal } from '../../net/Protocal'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { UICreater } from '../../ui/base/UICreater'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { CommonBGDialog, OpenFramed, Redraw } from '../../ui/windows/CommonBGDialog'
import { QuestionDialog } from '../../ui/windows/QuestionDialog'
import { MonsterAttrPopupDialog } from './MonsterAttrPopupDialog'
import { TrialTowerData } from './TrialTowerData'
import { TrialTowerEquipView } from './TrialTowerEquipView'
import { TrialTowerJumpView } from './TrialTowerJumpView'
import { TrialTowerMainView } from './TrialTowerMainView'
import { TrialTowerRankDialog } from './TrialTowerRankDialog'
import { type TowerPurchase, TrialTowerShopBuyDialog } from './TrialTowerShopBuyDialog'
import { TrialTowerShopDialog } from './TrialTowerShopDialog'
import { GetTowerWord, GetWindowIntervals, SumLayerRewards, TowerTable } from './tables'

const MAIN = 'TrialTowerMainView'
const EQUIP = 'TrialTowerEquipView'
const JUMP = 'TrialTowerJumpView'
const SHOP = 'TrialTowerShopDialog'
const BUY = 'TrialTowerShopBuyDialog'
const RANK = 'TrialTowerRankDialog'
/** After midnight, so that the new day has surely begun on the server. */
const NOTICE_DELAY = 5000

const mainView = () => UICreater.GetOpenedView<TrialTowerMainView>(MAIN)
const equipView = () => UICreater.GetOpenedView<TrialTowerEquipView>(EQUIP)
const notices = () => PublicClass.NoticePushCtrl.GetInstance()

/** The weekly tower: its screens, its red dot, and who shows each of the server's pushes. */
export class TrialTowerCtrl extends H5BaseCtrl {
  private static _Instance: TrialTowerCtrl | null = null
  private readonly m_data = new TrialTowerData()
  private is_send_notice = false

  static GetInstance(): TrialTowerCtrl {
    TrialTowerCtrl._Instance ??= new TrialTowerCtrl()
    return TrialTowerCtrl._Instance
  }

  private constructor() {
    super()
    const { m_data } = this
    UICreater.RegisterView(MAIN, TrialTowerMainView, m_data)
    UICreater.RegisterView(SHOP, TrialTowerShopDialog, m_data)
    UICreater.RegisterView(BUY, TrialTowerShopBuyDialog)
    UICreater.RegisterView(RANK, TrialTowerRankDialog, m_data)
    UICreater.RegisterView(EQUIP, TrialTowerEquipView, m_data)
    UICreater.RegisterView(`${EQUIP}Popup`, CommonBGDialog, [EQUIP, '', 595, 910])
    UICreater.RegisterView(JUMP, TrialTowerJumpView, m_data)
    UICreater.RegisterView(`${JUMP}Popup`, CommonBGDialog, [JUMP, '', 516, 303])
  }

  GetData(): TrialTowerData {
    return this.m_data
  }

  ResetData(): void {
    this.m_data.ResetData()
    this.is_send_notice = false
    clock.clear(this, this.WatchRemind)
  }

  override OnZeroHour(): void {
    clock.once(NOTICE_DELAY, this, this.HandleWXNotice)
  }

  IsTrialTowerOpen(): boolean {
    if (!PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.TrialTower, false)) return false
    const { start, end } = GetWindowIntervals()
    return start >= end
  }

  GetNextEndTimeInterval(): number {
    return GetWindowIntervals().end
  }

  GetRemind(): boolean {
    return this.IsTrialTowerOpen() && this.m_data.challenge_status === ChallengeStatus.NOT_START
  }

  /** The layer counts from 0, as in a fight's result. */
  GetLayerRewardList(layer = 0): readonly ItemPair[] {
    return TowerTable().layer_info[layer + 1]?.reward ?? []
  }

  OpenTrialTowerView(): void {
    notices().RequestSubscribeMessageByMsgType(WXMsgType.WXNT_RANK_CLOSE)
    UICreater.OpenView(MAIN)
  }

  /** The top layer offers nothing: there is no fight left to use it in. */
  OpenEquipView(): void {
    if (this.m_data.IsAtTop()) return
    const open = () => OpenFramed(`${EQUIP}Popup`, undefined, GetTowerWord(TowerWord.EquipTitle))
    const tower = mainView()
    if (tower) tower.AfterClimb(open)
    else open()
  }

  OpenJumpView(): void {
    OpenFramed(`${JUMP}Popup`, undefined, GetTowerWord(TowerWord.JumpTitle))
  }

  OpenRankView(): void {
    UICreater.OpenView(RANK)
  }

  UpdateRankView(): void {
    Redraw(RANK)
  }

  OpenShopView(): void {
    UICreater.OpenView(SHOP)
  }

  UpdateShopView(): void {
    Redraw(SHOP)
  }

  OpenTrialTowerShopBuyView(purchase: TowerPurchase): void {
    if (purchase.item[0] <= 0 || purchase.price <= 0) return
    const dialog = UICreater.CreateView<TrialTowerShopBuyDialog>(BUY)
    if (!dialog || dialog.is_open) return
    dialog.SetShowItemAndPrice(purchase)
    dialog.OpenView()
  }

  OpenTipsView(): void {
    UICreater.CreateLocalView(QuestionDialog, 'QT_TRIAL_TOWER').OpenView()
  }

  OpenMonsterDetailView(monster_id: number): void {
    UICreater.CreateLocalView(MonsterAttrPopupDialog, monster_id).OpenView()
  }

  SCTrainTowerInfo(protocal: Protocal): void {
    if (!this.is_send_notice) this.HandleWXNotice()
    this.is_send_notice = true
    const old_layer = this.m_data.cur_layer
    this.m_data.ReadSCTowerInfo(protocal)
    const { cur_layer, entrust_count } = this.m_data
    mainView()?.UpdateView()
    equipView()?.UpdateView()
    if (cur_layer > old_layer) PublicClass.WebLogCtrl.GetInstance().SdkCustomEvent('clearance_plot3', cur_layer)
    if (entrust_count > 0) {
      const rewards = SumLayerRewards(cur_layer - entrust_count + 1, cur_layer)
      PublicClass.GetNewItemCtrl.GetInstance().OpenView(rewards, EffectAction.EA_GET_ITEM)
    }
    this.WatchRemind()
  }

  SCTrainCoin(protocal: Protocal): void {
    this.m_data.ReadSCTialCoin(protocal)
    equipView()?.UpdateTrialCoin()
    this.UpdateShopView()
  }

  SCChallengeCoin(protocal: Protocal): void {
    this.m_data.ReadSCChallengeCoin(protocal)
    mainView()?.UpdateChallengeCoin()
  }

  SCTrainEquipInfo(protocal: Protocal): void {
    this.m_data.ReadSCEquipInfo(protocal)
    equipView()?.UpdateView()
  }

  SCTrainEquipInfoChange(protocal: Protocal): void {
    const risen_slot = this.m_data.ReadSCEquipInfoChange(protocal)
    if (risen_slot !== undefined) equipView()?.PlayEffect(risen_slot)
    equipView()?.UpdateView()
  }

  SCTrainEquipChooseList(protocal: Protocal): void {
    this.m_data.ReadSCChooseEquipInfo(protocal)
    equipView()?.OnNewOffer()
  }

  /** The server's word of an opening or closing may come before this side's clock is there. */
  private WatchRemind(): void {
    const reminds = PublicClass.FunctionRemindCtrl.GetInstance()
    reminds.CheckRemind(FunctionRemindType.TRIAL_TOWER_BTN)
    reminds.CheckRemind(FunctionRemindType.MAIN_NAVIGATE_ICON_OTHER_ICON)
    const { start, end } = GetWindowIntervals()
    clock.once(Math.min(start, end) * 1000, this, this.WatchRemind)
  }

  /** Mini-game hosts tell the player when the week's rank closes. */
  private HandleWXNotice(): void {
    const rank_type = notices().GetData().GetWeeklyRankEndTip()
    notices().PushWhenDue(WXNoticeID.WXNT_TRIAL_TOWER_RANK_CLOSE, NoticeId.NI_TRIALTOWER_END, '', undefined, rank_type)
  }
}
