/*
 * Connects the totem data with its windows and its red dot. Messages from the server mostly go
 * into the one TotemsData first, and then the windows that show the change are redrawn. All
 * windows are registered with that same object, so they read the new state without being handed
 * it. Draw results are not stored here: they go straight to the ring, which plays them. A window
 * that isn't open is passed over, so messages may come at any time.
 */
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import {
  TotemColor,
  type TotemsDrawResult,
  type TotemsLevelInfo,
  type TotemsRecordInfo,
  type TotemsSuitEntry,
  TotemWord,
} from '../../declarations/features/totems'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { GetItemConfig } from '../../role/ItemConfig'
import { UICreater } from '../../ui/base/UICreater'
import { CommonBGDialog, OpenFramed, Redraw } from '../../ui/windows/CommonBGDialog'
import { QuestionDialog } from '../../ui/windows/QuestionDialog'
import { TotemsData } from './TotemsData'
import { TotemsLevelAddDialog } from './TotemsLevelAddDialog'
import { TotemsMainView } from './TotemsMainView'
import { TotemsRecordDialog } from './TotemsRecordDialog'
import { TotemsShowDialog } from './TotemsShowDialog'

const RING = 'TotemsMainView'
const DETAIL = 'TotemsShowDialog'
const RECORDS = 'TotemsRecordDialog'
const SUITS = 'TotemsLevelAddDialog'

/**
 * Undefined while the ring is closed, hence the `?.` at its uses.
 */
const ring = () => UICreater.GetOpenedView<TotemsMainView>(RING)
const grids = () => PublicClass.GridCtrl.GetInstance()
const CheckRemind = () => PublicClass.FunctionRemindCtrl.GetInstance().CheckRemind(FunctionRemindType.TOTEMS_BTN)

/** The totems: their screens and red dot, and the light that the worn one gives its role. */
export class TotemsCtrl {
  private static _Instance: TotemsCtrl | null = null
  private readonly m_data = new TotemsData()

  static GetInstance(): TotemsCtrl {
    TotemsCtrl._Instance ??= new TotemsCtrl()
    return TotemsCtrl._Instance
  }

  private constructor() {
    const { m_data } = this
    UICreater.RegisterView(RING, TotemsMainView, m_data)
    UICreater.RegisterView(DETAIL, TotemsShowDialog, m_data)
    UICreater.RegisterView(RECORDS, TotemsRecordDialog, m_data)
    // The dialog is registered twice: by itself, and under a second name inside a common frame
    // that is told which dialog to hold. OpenFramed is given the second name.
    UICreater.RegisterView(`${RECORDS}Popup`, CommonBGDialog, [RECORDS, m_data.GetWords(TotemWord.Records), 464, 690])
    UICreater.RegisterView(SUITS, TotemsLevelAddDialog, m_data)
    UICreater.RegisterView(`${SUITS}Popup`, CommonBGDialog, [SUITS, '', 464, 553])
  }

  GetData(): TotemsData {
    return this.m_data
  }

  ResetData(): void {
    this.m_data.ResetData()
  }

  IsTotemsOpen(): boolean {
    return PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.Totems)
  }

  /**
   * Until the feature is open, neither a free draw nor a possible rise lights the dot.
   */
  GetRemind(): boolean {
    return this.IsTotemsOpen() && (this.m_data.GetTotemsDailyFreeCount() > 0 || this.m_data.CanAnyRise())
  }

  /**
   * Gives 0 for an id that has no item behind it.
   */
  GetTotemsEffectColor(totem_id: number): number {
    const item_id = this.m_data.GetTotemsItemId(totem_id)
    return item_id ? TotemColor(GetItemConfig(item_id)?.quality) : 0
  }

  GetPutOnTotemsColor(): number {
    return this.GetTotemsEffectColor(this.m_data.GetPutOnTotemsID())
  }

  /**
   * A totem without an item is asked for as item 0, and a missing icon becomes an empty text, so
   * the caller gets a string in either case.
   */
  GetTotemsIcon(totems_id: number): string {
    return grids().GetIconResByItemId(this.m_data.GetTotemsItemId(totems_id) ?? 0) ?? ''
  }

  GetTotemsIconFrame(totems_id: number): string {
    return grids().GetIconFrameByItemId(this.m_data.GetTotemsItemId(totems_id) ?? 0) ?? ''
  }

  OpenTotemsMainView(): void {
    UICreater.OpenView(RING)
  }

  UpdateTotemsMainView(): void {
    Redraw(RING)
  }

  OpenTotemsShowView(totems_id: number): void {
    const dialog = UICreater.CreateView<TotemsShowDialog>(DETAIL)
    // A dialog that is already open keeps its totem and isn't switched to another.
    if (!dialog || dialog.is_open) return
    // The totem has to be set before opening, so that the dialog knows it from its first drawing
    // on.
    dialog.SetSubData(totems_id)
    dialog.OpenView()
  }

  /**
   * With `is_play_eff` the effect follows the redraw, over the new values. Nothing happens while
   * the dialog is closed.
   */
  UpdateTotemsShowView(is_play_eff = false): void {
    const dialog = UICreater.GetOpenedView<TotemsShowDialog>(DETAIL)
    dialog?.UpdateView()
    if (is_play_eff) dialog?.PlayEffect()
  }

  OpenLevelAddView(): void {
    OpenFramed(`${SUITS}Popup`)
  }

  OpenRecordView(): void {
    OpenFramed(`${RECORDS}Popup`)
  }

  OpenTipsView(): void {
    UICreater.CreateLocalView(QuestionDialog, 'QT_TOTEMS').OpenView()
  }

  SCTotemsInfo(daily_free_count: number, put_on_totems_id: number): void {
    // Compared before the data is overwritten; afterwards the two ids would be equal.
    const has_changed = put_on_totems_id !== this.m_data.GetPutOnTotemsID()
    this.m_data.SetTotemsInfo(daily_free_count, put_on_totems_id)
    this.UpdateTotemsShowView()
    // Only a change of the worn totem redraws the whole ring. When just the free draws change, as
    // a draw can cause, refreshing the number alone keeps the stones from showing a prize whose
    // light is still running.
    if (has_changed) {
      ring()?.UpdateModelTotemsEffect(this.GetPutOnTotemsColor())
      this.UpdateTotemsMainView()
    } else ring()?.UpdateDrawTimes()
    CheckRemind()
  }

  SCTotemsList(totems_list: TotemsLevelInfo[]): void {
    this.m_data.SetTotemsList(totems_list)
    this.UpdateTotemsShowView()
  }

  /** The ring isn't redrawn: it would give the prize away before its light has stopped. */
  SCTotemsListChange(totems_index: number, totems_level: number, totems_frag: number): void {
    // Read before the change is stored. Going from level 3 to 4 is a rise and plays the effect;
    // staying at 4 with more fragments is not, nor is an index that the list lacks.
    const has_risen = this.m_data.GetTotemsList()[totems_index]?.totems_level === totems_level - 1
    this.m_data.SetTotemsListChange(totems_index, totems_level, totems_frag)
    this.UpdateTotemsShowView(has_risen)
    CheckRemind()
  }

  SCTotemsDrawInfo(draw_list: TotemsDrawResult[]): void {
    // An empty draw has no light that could report its end, so it isn't played.
    if (draw_list.length) ring()?.PlayDrawAni(draw_list)
  }

  SCTotemsSuitInfo(suit_list: TotemsSuitEntry[]): void {
    this.m_data.SetTotemsSuitInfo(suit_list)
    // A totem has risen, perhaps after its dialog has closed.
    this.UpdateTotemsMainView()
  }

  SCRecordList(record_list: TotemsRecordInfo[]): void {
    this.m_data.SetRecordList(record_list)
  }

  SCRecordListChange(record_info: TotemsRecordInfo): void {
    this.m_data.SetRecordListChange(record_info)
  }
}
