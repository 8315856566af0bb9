import type {
  TrialTowerEquipViewLayerSpoilsListCell as OfferCell,
  TrialTowerEquipViewMySpoilsListCell as SlotCell,
  TrialTowerEquipViewScene,
} from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { ConfigUIDepth } from '../../declarations/depths'
import { ChallengeStatus, TowerWord, TrainReqType } from '../../declarations/features/tower'
import { assign, Handler } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { Refill } from '../../ui/base/Refill'
import { UICreater } from '../../ui/base/UICreater'
import { GridTipObject } from '../../ui/GridTipObject'
import { WriteLines } from '../../ui/layout/FitText'
import { SetButtonTextIcon, SetIcon } from '../../ui/resources/Icon'
import { CheckCost } from '../../ui/widgets/CostLine'
import { CommonInfoDialog } from '../../ui/widgets/items/CommonInfoDialog'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { Ask } from '../../ui/windows/Ask'
import { Fight, Request, Say } from './screen_parts'
import type { TrialEquipInfo, TrialTowerData } from './TrialTowerData'
import { GetTowerWord, TowerTable } from './tables'

const NONE = -1
const EFFECT = 'ui_shilianta'
/** By the place of the offer. */
const ARROW_X = [133, 254, 373]

const GetConfig = (equip?: TrialEquipInfo) => TowerTable().equip_info[equip?.equip_id ?? 0]

export interface TrialTowerEquipView extends TrialTowerEquipViewScene {}
/** The pieces that the run carries, and the three that a won layer offers. */
export class TrialTowerEquipView extends H5BaseView {
  /** What the marks were made for. */
  private offer = ''
  private choose_index = NONE
  private replace_index = NONE
  /** The last offer was skipped. */
  private is_cancel = false
  private readonly effect = assign(new EffectHolder(), { depth: 100 })
  private trial_coin_obj!: GridTipObject

  constructor(private readonly m_data: TrialTowerData) {
    super('TrialTowerEquipView')
    this.depth = ConfigUIDepth.UI_MID
  }

  override InitUI(): void {
    SetLabelString(this.lbl_my_spoils, GetTowerWord(TowerWord.Carried))
    SetLabelString(this.lbl_layer_equip, GetTowerWord(TowerWord.Offered))
    SetLabelString(this.lbl_max_tips, GetTowerWord(TowerWord.SlotsFull))
    SetLabelString(this.lbl_giveup, GetTowerWord(TowerWord.GiveUp))
    SetButtonTextIcon(this.btn_cancel, Caption.Skip)
    SetButtonTextIcon(this.btn_continue, Caption.Continue)
    SetButtonTextIcon(this.btn_correct, Caption.Confirm)
    this.my_spoils_list.render = new Handler(this, this.UpdateSlot)
    this.layer_spoils_list.render = new Handler(this, this.UpdateOffer)
    this.trial_coin_obj = new GridTipObject(this.box_coin, TowerTable().trial_coin_id)
    this.add(this.effect)
    this.offer = JSON.stringify(this.m_data.equip_choose_list)
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_correct, this.ClickCorrect)
    this.Tap(this.btn_cancel, () => this.SendOnce(() => this.Skip()))
    // It appears where the two others stood, so their double tap must not begin a fight.
    this.Tap(this.btn_continue, () => this.SendOnce(() => this.ClickContinue()))
    this.TapAnytime(this.btn_giveup, () => {
      this.img_gou.visible = !this.img_gou.visible
    })
  }

  /** What was marked for the offer before must not be taken for this one. A reconnect tells the same once more. */
  OnNewOffer(): void {
    const offer = JSON.stringify(this.m_data.equip_choose_list)
    if (!Refill.IsRunning() || offer !== this.offer) this.choose_index = this.replace_index = NONE
    this.offer = offer
    this.is_cancel = false
    this.UpdateView()
  }

  UpdateView(): void {
    const { m_data, choose_index } = this
    const { cur_layer, entrust_equip_layer } = m_data
    const is_entrusted = entrust_equip_layer >= 0 && entrust_equip_layer < cur_layer
    const is_choosing = this.IsChoosing()
    this.my_spoils_list.items = [...m_data.my_equip_info_list]
    this.layer_spoils_list.items = [...m_data.equip_choose_list]
    this.UpdateTrialCoin()
    SetLabelString(this.lbl_select_tips, GetTowerWord(is_choosing ? TowerWord.ChooseOne : TowerWord.GoOn))
    SetLabelString(
      this.lbl_cur_layer,
      GetTowerWord(TowerWord.Layer, is_entrusted ? entrust_equip_layer + 1 : cur_layer),
    )
    this.box_entrust.visible = is_entrusted
    this.img_max_tips.visible = is_choosing && choose_index !== NONE && this.NeedsSlot()

    const chosen = GetConfig(m_data.equip_choose_list[choose_index])
    this.img_cur_desc.visible = !!chosen
    this.lbl_select_tips.visible = !chosen
    this.img_desc_arrow.x = ARROW_X[choose_index] ?? 0
    SetLabelString(this.lbl_equip_name, chosen?.name ?? '')
    WriteLines(this.lbl_equip_desc, chosen?.desc ?? '')
    this.btn_cancel.visible = this.btn_correct.visible = is_choosing
    this.btn_continue.visible = !is_choosing
    ShowReady(this.btn_correct, !this.GetLackingChoice())
  }

  UpdateTrialCoin(): void {
    this.trial_coin_obj.ChangeGridTipInfo(TowerTable().trial_coin_id, this.m_data.trial_coin)
  }

  PlayEffect(slot: number): void {
    const [x, y] = TowerTable().effect_pos[slot] ?? [0, 0]
    this.effect.moveTo(x, y).Play(EFFECT, effect => effect.play(EFFECT, false))
  }

  private IsChoosing(): boolean {
    return this.m_data.challenge_status === ChallengeStatus.CHOOSE_EQUIP && !this.is_cancel
  }

  private UpdateSlot(cell: SlotCell, slot: number): void {
    const equip = this.m_data.my_equip_info_list[slot]!
    const is_locked = slot >= this.m_data.equip_pos_num
    ShowEquip(cell, is_locked ? undefined : equip)
    SetLabelString(cell.lbl_none, GetTowerWord(TowerWord.EmptySlot))
    cell.btn_rect.visible = is_locked || equip.equip_id > 0
    cell.img_none.visible = !cell.btn_rect.visible
    cell.img_locked_or_add.visible = is_locked
    cell.img_select.visible = !is_locked && slot === this.replace_index
    this.Tap(cell.btn_rect, () => (is_locked ? this.AskForSlot() : this.OnSlot(cell, slot, equip)))
  }

  private UpdateOffer(cell: OfferCell, index: number): void {
    const is_choosing = this.IsChoosing()
    ShowEquip(cell, this.m_data.equip_choose_list[index])
    cell.img_select.visible = index === this.choose_index
    cell.img_correct.visible = index === this.choose_index && !is_choosing
    cell.img_up.visible = is_choosing && this.m_data.CheckEquipCanUpgrade(index)
    this.Tap(cell.btn_rect, () => {
      if (!this.IsChoosing()) return
      this.choose_index = index
      this.UpdateView()
    })
  }

  private OnSlot(cell: SlotCell, slot: number, equip: TrialEquipInfo): void {
    const { name = '', desc = '' } = GetConfig(equip) ?? {}
    const tip = UICreater.CreateLocalView(CommonInfoDialog, cell, `${name} Lv.${equip.equip_level}`, desc)
    // The slot is marked as well, so the next tap is meant for what lies below.
    tip.lets_taps_through = true
    tip.OpenDialog()
    if (!this.m_data.CheckFullEquip()) return
    this.replace_index = slot
    this.UpdateView()
  }

  private AskForSlot(): void {
    const price = this.m_data.GetNextSlotPrice()
    if (price === undefined) return
    Ask(this, GetTowerWord(TowerWord.AskSlot, price), () => {
      if (CheckCost(TowerTable().trial_coin_id, price, GetTowerWord(TowerWord.NoTrialCoins)))
        this.SendOnce(() => Request(TrainReqType.TRT_BUY_EQUIP_POS))
    })
  }

  private ClickCorrect(): void {
    const lacking = this.GetLackingChoice()
    if (lacking) Say(lacking)
    else this.SendOnce(() => Request(TrainReqType.TRT_CHOOSE_EQUIP, this.choose_index, this.replace_index))
  }

  private GetLackingChoice(): TowerWord | undefined {
    if (this.choose_index === NONE) return TowerWord.ChooseOne
    return this.NeedsSlot() && this.replace_index === NONE ? TowerWord.MarkSlot : undefined
  }

  /** A relic that is carried already only grows. */
  private NeedsSlot(): boolean {
    return this.m_data.CheckFullEquip() && !this.m_data.CheckHasSameEquip(this.choose_index)
  }

  private Skip(): void {
    const { entrust_equip_layer, cur_layer } = this.m_data
    Request(TrainReqType.TRT_CHOOSE_EQUIP, NONE, NONE, Number(this.img_gou.visible))
    this.is_cancel = entrust_equip_layer < 0 || entrust_equip_layer + 1 >= cur_layer
    this.choose_index = NONE
    this.UpdateView()
  }

  private ClickContinue(): void {
    Fight()
    this.CloseView()
  }
}

/** Without a piece, the bare ground of a slot. */
function ShowEquip(cell: SlotCell | OfferCell, equip: TrialEquipInfo | undefined): void {
  const config = GetConfig(equip)
  cell.btn_rect.skin = config ? `rsl_frame/quality${config.quality}.png` : 'rsl_img/jiugong34.png'
  cell.img_icon.visible = cell.img_level_bg.visible = !!config
  if (config) SetIcon(cell.img_icon, config.skin)
  SetLabelString(cell.lbl_level, `Lv.${equip?.equip_level ?? 0}`)
}
