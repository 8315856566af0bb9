/*
 * Runs the draws at the ring, one by one or in a row. ClickDraw leads to Draw, which checks the
 * cost and sends the request; PlayDrawAni then starts the ring with the results, and OnDrawEnd
 * unlocks the button, refreshes the view and, if the switch is on, plans the next Draw. Three
 * pieces of state steer this: is_continue is the player's wish, is_drawing says that the ring is
 * playing, and the visibility of img_continue says that a run is under way and the button means
 * "Stop". ShowDrawingTips and SetDrawStatus keep them and the button in step.
 */
import type { TotemsMainViewScene } from '../../../generated/scenes'
import { UISoundType } from '../../core/SoundManager'
import { TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { BagEventName, BaseEventType } from '../../declarations/events'
import { type TotemsDrawResult, TotemsReqType, TotemWord } from '../../declarations/features/totems'
import { PublicClass } from '../../declarations/PublicClass'
import { clock } from '../../engine'
import { GridTipObject } from '../../ui/GridTipObject'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { Toast } from '../../ui/Toast'
import { CheckSupply, GetOwnedNum } from '../../ui/widgets/CostLine'
import { ShowCountdown, StopCountdown } from '../../ui/widgets/Countdown'
import { OutdoorView } from '../../ui/widgets/OutdoorView'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { ProtocalTotems } from './ProtocalTotems'
import { IsItemBox } from './RunningLight'
import { OpenItemInfo, TotemWearer } from './screen_parts'
import { TotemRing } from './TotemRing'
import type { TotemsData } from './TotemsData'

/** Between two draws in a row. */
const PAUSE = 500
const CLOCK_FORMAT = 8

const ctrl = () => PublicClass.TotemsCtrl.GetInstance()

export interface TotemsMainView extends TotemsMainViewScene {}
/** The ring of totems round the fire, where the player draws for their fragments. */
export class TotemsMainView extends OutdoorView {
  /** The switch for drawing on and on. */
  private is_continue = false
  /**
   * True from PlayDrawAni to OnDrawEnd. Sending the request alone doesn't set it.
   */
  private is_drawing = false
  private ring!: TotemRing
  private role_model!: TotemWearer
  private draw_grid_obj!: GridTipObject
  private item_1_obj!: GridTipObject
  private item_2_obj!: GridTipObject

  constructor(private readonly m_data: TotemsData) {
    super('TotemsMainView', 'ui_gouhuo', 'res/icon/totems/bg_side.png')
  }

  override InitUI(): void {
    super.InitUI()
    const { m_data } = this
    const [item_id, count] = m_data.GetBasicConfig('draw_item_info')
    SetLabelString(this.lbl_continue, m_data.GetWords(TotemWord.Continuous))
    SetLabelString(this.lbl_continue_tips, m_data.GetWords(TotemWord.DrawingOn))
    // InitEvent binds a tap to each of the ring's boxes, so the ring has to be made here, before
    // it.
    this.ring = new TotemRing(this, m_data)
    this.role_model = new TotemWearer(this.img_frame)
    this.draw_grid_obj = new GridTipObject(this.box_consume, item_id, 0, count)
    this.item_1_obj = new GridTipObject(this.box_item1, item_id, 0)
    this.item_2_obj = new GridTipObject(this.box_item2, m_data.GetBasicConfig('common_totems_item_id'), 0)
  }

  override InitEvent(): void {
    for (const { id, stone } of this.ring.boxes) this.Tap(stone, () => this.ClickBox(id))
    this.TapAnytime(this.btn_draw, this.ClickDraw)
    this.TapAnytime(this.btn_continue, this.ClickContinue)
    this.Tap(this.btn_record, this.ClickCheckRecord)
    this.Tap(this.suit_box, () => ctrl().OpenLevelAddView())
    this.Tap(this.btn_question, () => ctrl().OpenTipsView())
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
    // A change in the bag redraws only the costs and the readiness of the button, not the whole
    // view.
    this.Listen(BagEventName.CHANGE_WITH_PARAMS, this.UpdateDrawItem)
    this.Listen(BaseEventType.REFILLED, this.UpdateView)
  }

  override OnDisplay(): void {
    // Each display starts with the switch off and without a planned draw.
    this.ShowDrawingTips(false)
    this.UpdateModelTotemsEffect(ctrl().GetPutOnTotemsColor())
    this.UpdateView()
    ProtocalTotems.GetInstance().CSTotemsReq(TotemsReqType.MRT_GET_RECORD)
  }

  UpdateView(): void {
    const { item_2_obj } = this
    this.UpdateDrawTimes()
    item_2_obj.ChangeGridTipInfo(item_2_obj.item_id, GetOwnedNum(item_2_obj.item_id))
    this.ring.UpdateItemList()
    this.UpdateSuitInfo()
  }

  UpdateDrawTimes(): void {
    const { m_data, lbl_time } = this
    const free = m_data.GetTotemsDailyFreeCount()
    this.UpdateDrawItem()
    ShowDot(this.btn_draw, free > 0)
    this.box_consume.visible = free <= 0
    if (free > 0) {
      // The same label carries the countdown when no free draw is left, so that has to stop before
      // a fixed text is written.
      StopCountdown(lbl_time)
      SetLabelString(lbl_time, m_data.GetWords(TotemWord.FreeLeft, free))
      return
    }
    // Passing '{p0}' in as its own argument leaves that slot open in the words, for the countdown
    // to put the time in.
    const words = m_data.GetWords(TotemWord.FreeAgain, '{p0}', m_data.GetBasicConfig('daily_free_count'))
    ShowCountdown(lbl_time, TimeUtil.ServerTime() + TimeUtil.NextDayInterval(0, 0, 0), { format: CLOCK_FORMAT, words })
  }

  UpdateModelTotemsEffect(color_id: number): void {
    this.role_model.Show(color_id)
  }

  PlayDrawAni(result_list: TotemsDrawResult[]): void {
    // The switch may have been turned on while the draw was on its way.
    if (this.is_continue) this.ShowDrawingTips(true)
    this.SetDrawStatus(true)
    this.ring.Play(result_list)
  }

  IsHurried(): boolean {
    return this.is_continue
  }

  /**
   * Called when the ring is done. The lock goes first and the view is refreshed before the next
   * draw is planned, so the player sees the new counts during the pause.
   */
  OnDrawEnd(): void {
    this.SetDrawStatus(false)
    this.UpdateView()
    // Planned with the pair of this and this.Draw, which ShowDrawingTips uses again to cancel it.
    if (this.is_continue) clock.once(PAUSE, this, this.Draw)
  }

  private UpdateDrawItem(): void {
    const [item_id, count] = this.m_data.GetBasicConfig('draw_item_info')
    const owned = GetOwnedNum(item_id)
    this.draw_grid_obj.ChangeGridTipInfo(item_id, owned, count)
    this.item_1_obj.ChangeGridTipInfo(item_id, owned)
    // A free draw makes the button ready even with an empty bag; otherwise the full price must be
    // owned.
    ShowReady(this.btn_draw, this.m_data.GetTotemsDailyFreeCount() > 0 || owned >= count)
  }

  private UpdateSuitInfo(): void {
    for (const [suit, { max_level }] of this.m_data.GetBasicConfig('totems_suit').entries()) {
      const { is_active = false, total_level = 0 } = this.m_data.GetTotemsSuitInfo()[suit] ?? {}
      // The nodes of this scene count from 1 while the suits count from 0, hence the + 1 in the
      // names.
      SetLabelString(this.Comp(`lbl_level_${suit + 1}`), is_active ? total_level : '')
      // Capped at a full bar: 45 of 60 gives 0.75, and 70 of 60 gives 1. A locked suit stays at 0
      // whatever its level.
      this.Comp(`img_pro_${suit + 1}`).value = is_active ? Math.min(1, total_level / max_level) : 0
      this.Comp(`img_lock_${suit + 1}`).visible = !is_active
    }
  }

  private ClickBox(id: number): void {
    // A box's id is an item id where IsItemBox says so, and a totem id otherwise. A totem is
    // refused only while a run is on and the ring is playing; in the pause, or during a single
    // draw, it still opens.
    if (IsItemBox(id)) OpenItemInfo(id)
    else if (this.is_continue && this.is_drawing) this.Say(TotemWord.DrawingOn)
    else ctrl().OpenTotemsShowView(id)
  }

  /** While the button says "Stop" it stops, also in the pause between two draws. */
  private ClickDraw(): void {
    // Asks the overlay and not is_continue, because ClickContinue turns the switch on without
    // starting anything; the next click must then draw, not stop.
    if (!this.img_continue.visible) {
      this.Draw()
      return
    }
    this.Say(TotemWord.Stopped)
    this.ShowDrawingTips(false)
  }

  private Draw(): void {
    const { m_data } = this
    const [item_id, count] = m_data.GetBasicConfig('draw_item_info')
    // A free draw comes first and skips CheckSupply, so the message about the lacking item is for
    // draws that cost something.
    const is_paid =
      m_data.GetTotemsDailyFreeCount() > 0 || CheckSupply(item_id, count, m_data.GetWords(TotemWord.NoDrawItem))
    // Starts the run if the switch is on, and ends it when the supply has run out. This has to
    // happen before the return below, or the button would go on saying "Stop" with no draw to
    // follow.
    this.ShowDrawingTips(is_paid && this.is_continue)
    if (!is_paid) return
    const draw = () => ProtocalTotems.GetInstance().CSTotemsReq(TotemsReqType.TRT_DRAW)
    this.SendOnce(draw, () => this.ShowDrawingTips(false))
  }

  /**
   * Turning the switch on only marks the wish; the button and overlay change with the next Draw or
   * PlayDrawAni. While the ring plays, the switch can't be changed.
   */
  private ClickContinue(): void {
    if (this.is_drawing) this.Say(TotemWord.Busy)
    else if (this.is_continue) this.ShowDrawingTips(false)
    else this.is_continue = this.img_select.visible = true
  }

  private ClickCheckRecord(): void {
    // The switch alone is enough to keep the records closed, even when no draw is running.
    if (this.is_continue) this.Say(TotemWord.DrawingOn)
    else ctrl().OpenRecordView()
  }

  /**
   * Sets the switch, its mark, the overlay and the button's caption together, so that they can't
   * disagree.
   */
  private ShowDrawingTips(show: boolean): void {
    this.is_continue = this.img_select.visible = this.img_continue.visible = show
    // Without this, a draw planned by OnDrawEnd would still go out after the player has stopped.
    if (!show) clock.clear(this, this.Draw)
    SetButtonTextIcon(this.btn_draw, show ? Caption.Stop : Caption.DrawTotems, 0, -4)
    // The lock depends on the overlay that has just changed. Stopping while the ring plays, for
    // example, disables the button until OnDrawEnd.
    this.SetDrawStatus(this.is_drawing)
  }

  private SetDrawStatus(is_drawing: boolean): void {
    this.is_drawing = is_drawing
    // A single draw locks the button, but in a run it stays usable, as it is the way to stop.
    this.btn_draw.disabled = is_drawing && !this.img_continue.visible
  }

  private Say(word: TotemWord): void {
    Toast(this.m_data.GetWords(word))
  }
}
