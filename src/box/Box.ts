import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { EffectAction } from '../declarations/presentation'
import { clock } from '../engine'
import { CommonAttrUtil } from '../role/CommonAttrUtil'
import type { MiniEquipInfo } from '../role/MiniEquipInfo'
import { Popups } from '../ui/base/Popups'
import { UICreater } from '../ui/base/UICreater'
import { IN_RHYTHM, OneRequest } from '../ui/OneRequest'
import { UITool } from '../ui/UITool'
import { ShowLack } from '../ui/widgets/CostLine'
import { CommonBGDialog } from '../ui/windows/CommonBGDialog'
import { AutoOpening } from './AutoOpening'
import { BoxEquipView } from './BoxEquipView'
import { BoxOpenSettingDialog } from './BoxOpenSettingDialog'
import { BoxRewardView } from './BoxRewardView'
import { CommonAdSpeedUpView } from './CommonAdSpeedUpView'
import { CommonSpeedUpView } from './CommonSpeedUpView'
import { BaseAttributesOf } from './compare'
import { ProtocalEquipment } from './ProtocalEquipment'

const FRAME_MS = 1000 / 30

/** The core of the game: a box opens, its drop is worn or sold, the next box opens. */
export class Box extends AutoOpening {
  private static _Instance: Box | null = null
  private _box_count = 0
  /** Tickets that have come and that the player hasn't seen yet. */
  private _challenge_coupon_count = 0
  /** The drop that was last handed over: one that comes again isn't new. */
  private _last_equip_id = 0
  /** The drop stays until the player has decided on it, also while chests open by themselves. */
  is_drop_kept = false

  static GetInstance(): Box {
    Box._Instance ??= new Box()
    return Box._Instance
  }

  private constructor() {
    super()
    UICreater.RegisterView('BoxEquipView', BoxEquipView)
    UICreater.RegisterView('BoxRewardView', BoxRewardView)
    UICreater.RegisterView('BoxOpenSettingDialog', BoxOpenSettingDialog)
    UICreater.RegisterView('BasicCommonSpeedUpView', CommonSpeedUpView)
    UICreater.RegisterView('BasicCommonAdSpeedUpView', CommonAdSpeedUpView)
    UICreater.RegisterView('CommonSpeedUpView', CommonBGDialog, ['BasicCommonSpeedUpView', '', 429, 346])
    UICreater.RegisterView('CommonAdSpeedUpView', CommonBGDialog, ['BasicCommonAdSpeedUpView', '', 502, 360])
  }

  /** Nobody knows whether what the player last decided has reached the server: the drop is shown anew. */
  override ResetData(): void {
    super.ResetData()
    this._box_count = this._challenge_coupon_count = this._last_equip_id = 0
    this.is_drop_kept = false
    UICreater.DestroyView('BoxEquipView')
  }

  SetBoxCount(count: number): void {
    this._box_count = count
    PublicClass.MainNavigate.GetInstance().UpdateTreasureCount()
  }

  SetChallengeCoupon(count: number): void {
    if (count <= 0) return
    this._challenge_coupon_count += count
    const show = () => {
      // The rewards on show may have brought them along.
      if (!this._challenge_coupon_count) return
      const gains = [[this.GetCouponId(), this._challenge_coupon_count]] as const
      PublicClass.GetNewItemCtrl.GetInstance().OpenView(gains, EffectAction.EA_GET_ITEM)
      this._challenge_coupon_count = 0
    }
    Popups.Show('GetNewItemView', show, true)
  }

  GetBoxCount(): number {
    return this._box_count
  }

  IsBoxCountMax(): boolean {
    return this._box_count >= this.GetBoxBasicConfig('max_box_num')
  }

  GetBoxCountMaxDesc(): string {
    return this.GetBoxBasicConfig('note_box_count_max')
  }

  /** A drop that still waits is shown again instead. */
  ClickBox(open_eff_end: boolean): void {
    if (!open_eff_end) this.CancelAutoOpen()
    this.is_by_hand = true
    if (PublicClass.MiniEquipmentCtrl.GetInstance().GetData().GetTreasureEquipInfoClone()) this.OpenBoxEquipDialog()
    else this.OpenBox()
  }

  override OpenBox(count = 1): void {
    // The server wouldn't answer. The next chest opens once this drop is gone.
    if (PublicClass.MiniEquipmentCtrl.GetInstance().GetData().GetTreasureEquipInfoClone()) return
    if (this._box_count >= count) {
      this.Request(() => ProtocalEquipment.GetInstance().CSOpenBox(count))
      return
    }
    const reason = this.GetBoxBasicConfig(this.GetLackReason())
    if (this.IsAutoOpen()) this.CommonNote(reason)
    else ShowLack(this.GetBoxBasicConfig('box_id'), reason)
    this.CancelAutoOpen()
  }

  /** The main screen has shown what lies in the box now, perhaps nothing. */
  SetNewEquip(index: number, equip: MiniEquipInfo | null): void {
    const is_fresh = this._last_equip_id === 0
    this._last_equip_id = equip?.GetItemID() ?? 0
    this.is_drop_kept = false
    if (this._last_equip_id === 0) {
      UICreater.DestroyView('BoxEquipView')
      if (this.IsAutoOpen()) {
        clock.once(this.GetBoxBasicConfig('effect_equip_open_daley'), this, this.StartAutoOpenBox)
      }
      return
    }
    const is_auto_drop = this.IsAutoOpen() && is_fresh
    if (is_auto_drop && this.ContinueOpenBox()) {
      clock.once(this.GetBoxBasicConfig('effect_equip_sale_daley'), this, () => this.HandleSaleEquipment(index))
      return
    }
    this.is_drop_kept = true
    const show = () => {
      if (this._last_equip_id) this.OpenBoxEquipDialog()
    }
    Popups.Show('BoxEquipView', show, true)
    if (is_auto_drop) this.NotifyAutoOpenStop()
  }

  OpenBoxEquipDialog(): void {
    const view = UICreater.CreateView<BoxEquipView>('BoxEquipView')
    if (view?.is_open) view.UpdateView()
    else view?.OpenView()
  }

  HandlePutOnEquipment(index: number): void {
    ProtocalEquipment.GetInstance().CSPutOnTreasureEquip(index)
  }

  HandleSaleEquipment(index: number): void {
    this.Request(() => ProtocalEquipment.GetInstance().CSSellTreasureEquip(index))
  }

  /** The better the drop, the longer the chest shakes. */
  GetRateFrameTime(quality = 0): number {
    return (this.GetBoxBasicConfig('effect_frame_dict')[quality] ?? 0) * FRAME_MS
  }

  GetOpenBoxEffectByQuality(quality = 0): string {
    return this.GetBoxBasicConfig('box_effect_by_quality_dict')[quality + 1] ?? ''
  }

  GetOpenBoxStatEffectByQuality(quality = 0): string {
    return this.GetBoxBasicConfig('box_stat_effect_by_quality_dict')[quality + 1] ?? ''
  }

  GetEffectEquipIconDelayTime(): number {
    return this.GetBoxBasicConfig('effect_equip_appear_delay')
  }

  GetOpenBoxEquipIconAppearDuration(): number {
    return this.GetBoxBasicConfig('effect_equip_appear_duration')
  }

  /** A drop rises out of the box; the piece that it replaced just lies there. */
  MainNavigateEquipIconNeedTween(): boolean {
    return this._last_equip_id === 0
  }

  /** What the comparison shows of a piece, empty without one. */
  GetEquipInfo(equip: MiniEquipInfo | null) {
    const piece = equip?.GetItemID() ? equip : null
    const [spd_val, life_val, atk_val, def_val] = BaseAttributesOf(piece) as [number, number, number, number]
    const [spe_1 = 0, spe_1_val = 0] = piece?.GetSPAttr1() ?? []
    const [spe_2 = 0, spe_2_val = 0] = piece?.GetSPAttr2() ?? []
    const words = CommonAttrUtil.GetInstance()
    const quality = piece?.GetQuality() ?? 0
    return {
      equip_under_img: piece?.GetQualityFrame() ?? '',
      equip_img: piece?.GetIcon() ?? '',
      equip_name: piece ? `${UITool.GetQualityName(quality)} ${piece.GetName()}` : '',
      quality,
      spd_val,
      life_val,
      atk_val,
      def_val,
      spe_1: spe_1_val ? words.GetAttrName(spe_1) : '',
      spe_1_val,
      spe_1_desc: spe_1_val ? words.GetAttrEffectName(spe_1) : '',
      spe_2: spe_2_val ? words.GetAttrName(spe_2) : '',
      spe_2_val,
      spe_2_desc: spe_2_val ? words.GetAttrEffectName(spe_2) : '',
    }
  }

  /** Nothing would go on by itself after one that the server refuses. */
  private Request(request: () => void): void {
    new OneRequest(IN_RHYTHM, true).Send(request, () => this.CancelAutoOpen())
  }

  private GetLackReason(): 'note_box_lack' | 'note_data_not_init' | 'gameserver_not_connect' {
    if (Global.IsRoleLoginComplete) return 'note_box_lack'
    return PublicClass.GameNet.GetInstance().IsGameServerConnect() ? 'note_data_not_init' : 'gameserver_not_connect'
  }
}
