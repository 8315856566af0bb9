/*
 * Shows a single totem and sends the requests to wake, raise or wear it. SetSubData names the
 * totem, InitUI builds the fixed parts, and UpdateView fills in what can change, again after each
 * refill. Waking and raising share ClickLevelUp, which decides between a message, a question and
 * the request. The dialog changes no totem data itself: it reads TotemsData, so the new state
 * appears with the next UpdateView.
 */
import type { TotemsShowDialogScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { Caption } from '../../declarations/captions'
import { ConfigDialogDepth } from '../../declarations/depths'
import { BaseEventType } from '../../declarations/events'
import { NO_TOTEM, TotemsReqType, TotemWord } from '../../declarations/features/totems'
import { PublicClass } from '../../declarations/PublicClass'
import { GridStyle } from '../../declarations/presentation'
import { assign } from '../../engine'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { GetItemConfig } from '../../role/ItemConfig'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { WriteLines } from '../../ui/layout/FitText'
import { ShowQualityName } from '../../ui/QualityName'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { Toast } from '../../ui/Toast'
import { GetOwnedNum } from '../../ui/widgets/CostLine'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { Ask } from '../../ui/windows/Ask'
import { ProtocalTotems } from './ProtocalTotems'
import { TotemWearer } from './screen_parts'
import type { TotemsData } from './TotemsData'

const EFFECT = 'ui_tutengshengji'
const NAME_SIZE = 28
const TOP = 'Max'

const ctrl = () => PublicClass.TotemsCtrl.GetInstance()

export interface TotemsShowDialog extends TotemsShowDialogScene {}
/** One totem: how it looks on the role, what it does, and the buttons to wake, raise and wear it. */
export class TotemsShowDialog extends H5BaseDialog {
  private totems_id = NO_TOTEM
  private readonly effect_model = new EffectHolder()

  constructor(private readonly m_data: TotemsData) {
    super('TotemsShowDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  /**
   * Has to come before InitUI, which reads the id once for the light on the role and doesn't set
   * that light again.
   */
  SetSubData(totems_id: number): void {
    this.totems_id = totems_id
  }

  override InitUI(): void {
    SetLabelString(this.lbl_effect_title, this.m_data.GetWords(TotemWord.Effect))
    SetLabelString(this.lbl_next_title, this.m_data.GetWords(TotemWord.NextEffect))
    SetButtonTextIcon(this.btn_level_up, Caption.Upgrade, 0, -4)
    new TotemWearer(this.img_frame).Show(ctrl().GetTotemsEffectColor(this.totems_id))
    this.img_frame.add(this.effect_model)
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_active, this.ClickLevelUp)
    this.Tap(this.btn_level_up, this.ClickLevelUp)
    this.Tap(this.btn_put_on, this.ClickPutOn)
    this.Tap(this.btn_close, () => this.CloseDialog())
    this.Listen(BaseEventType.REFILLED, this.UpdateView)
  }

  /**
   * Refreshes the main view on leaving, as a totem may have been raised or put on in the meantime.
   */
  override RemoveFromStage(): void {
    ctrl().UpdateTotemsMainView()
  }

  UpdateView(): void {
    const { m_data, totems_id } = this
    // Set ahead of the early return below, so the wear button is right even when the rest can't be
    // filled in.
    this.btn_put_on.disabled = totems_id === m_data.GetPutOnTotemsID()
    SetButtonTextIcon(this.btn_put_on, this.btn_put_on.disabled ? Caption.TotemWorn : Caption.WearTotem, 0, -4)
    const item = GetItemConfig(m_data.GetTotemsItemId(totems_id) ?? 0)
    // Without an item config or an entry in the server's list, the remaining parts are left as
    // they are.
    if (!item || !m_data.GetTotemsList()[totems_id]) return
    const { level, fragments, need, can_rise } = m_data.GetProgress(totems_id)
    const cells = PublicClass.GridPoolManager.GetInstance()
    const cell = cells.ShowItem(this, this.box_item, ItemCommonInfo.CreateItemInfo(item.id), GridStyle.GridStyle4)
    // Takes the tap off the cell, as this dialog already tells about the item.
    cell?.bindClickEvent(null)
    cell?.SetNum(`Lv.${level}`)
    ShowQualityName(this.lbl_item_name, (item.quality ?? 0) + 1, NAME_SIZE, item.name)
    SetLabelString(this.lbl_piece, m_data.GetWords(TotemWord.Fragments, fragments, need ?? TOP))
    // 30 of 50 fragments gives 0.6, and a surplus is capped at 1. At the top there is no need, and
    // the bar is full.
    this.bar_piece.value = need ? Math.min(1, fragments / need) : 1

    const values = m_data.GetTotemsSkillConfig(m_data.GetTotemsSkillId(totems_id)) ?? []
    // Level 1 is at index 0. At level 0 the index is -1, which finds nothing, so the current
    // effect reads as inactive; past the last row the next effect reads as the top.
    const effect_at = (at: number) => values[at - 1] && Lan(item.desc ?? '', ...values[at - 1]!)
    WriteLines(this.lbl_effect_cur, effect_at(level) ?? m_data.GetWords(TotemWord.Inactive))
    WriteLines(this.lbl_effect_next, effect_at(level + 1) ?? TOP)

    // The wake button and the other two exclude each other: level 0 has only the first, any higher
    // level only the wear and upgrade buttons.
    this.btn_put_on.visible = this.btn_level_up.visible = level > 0
    assign(this.btn_active, { visible: level === 0, disabled: !can_rise })
    SetButtonTextIcon(this.btn_active, can_rise ? Caption.Unlock : Caption.Locked, 0, -4)
    ShowDot(this.btn_active, can_rise)
    // The dot counts the totem's own fragments only, while the ready look on the next line counts
    // shards as well.
    ShowDot(this.btn_level_up, can_rise)
    ShowReady(this.btn_level_up, this.HasEnough())
  }

  PlayEffect(): void {
    this.effect_model.Play(EFFECT, effect => effect.play(EFFECT))
  }

  /** Shards stand in for fragments, though never to wake a totem. */
  private HasEnough(): boolean {
    // At the top the need becomes infinite, so no number of shards is ever enough.
    const { level, fragments, need = Number.POSITIVE_INFINITY } = this.m_data.GetProgress(this.totems_id)
    // With 30 fragments, 20 shards and a need of 50, a totem at level 1 has enough; at level 0 the
    // shards count as 0 and it hasn't.
    const shards = level > 0 ? GetOwnedNum(this.m_data.GetBasicConfig('common_totems_item_id')) : 0
    return fragments + shards >= need
  }

  /** Shards are spent only with the player's leave. */
  private ClickLevelUp(): void {
    const { m_data } = this
    const { fragments, need, can_rise } = m_data.GetProgress(this.totems_id)
    // The order matters: the top is ruled out first, so need is a number in the branches below,
    // and own fragments are tried before shards. With 30 of 50 fragments, the question names 20
    // shards.
    if (need === undefined) Toast(m_data.GetWords(TotemWord.AtTop))
    else if (can_rise) this.Upgrade()
    else if (!this.HasEnough()) Toast(m_data.GetWords(TotemWord.FewFragments))
    else Ask(this, m_data.GetWords(TotemWord.UseShards, need - fragments), () => this.Upgrade())
  }

  private Upgrade(): void {
    this.SendOnce(() => ProtocalTotems.GetInstance().CSTotemsReq(TotemsReqType.TRT_UPGRADE, this.totems_id))
  }

  private ClickPutOn(): void {
    const { totems_id } = this
    // Only a totem of level 1 or more can be worn; for others the tap does nothing.
    if (this.m_data.IsTotemsActive(totems_id))
      ProtocalTotems.GetInstance().CSTotemsReq(TotemsReqType.MRT_PUT_ON, totems_id)
  }
}
