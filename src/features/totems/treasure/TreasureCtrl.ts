/*
 * Connects the treasure hunt's messages, data and screens. Taps in the views come here and become
 * requests; the answers arrive through ProtocalTreasure, are stored in the current role's
 * TreasureData and then redraw the screens. A roll takes two requests, one to make it and one to
 * settle it after the walk, and ClickRoll sends both kinds.
 */
import { FunctionRemindType } from '../../../declarations/FunctionRemindType'
import { TreasureWord } from '../../../declarations/features/treasure'
import { IconType } from '../../../declarations/IconType'
import { PublicClass } from '../../../declarations/PublicClass'
import { assign } from '../../../engine'
import { OfRole } from '../../../role/OfRole'
import { UICreater } from '../../../ui/base/UICreater'
import { CommonBGDialog, OpenFramed, Redraw } from '../../../ui/windows/CommonBGDialog'
import { QuestionDialog } from '../../../ui/windows/QuestionDialog'
import type { MiniTreasureEventInfo } from './MiniTreasureEventInfo'
import { ProtocalTreasure } from './ProtocalTreasure'
import { GetWords, type MultipliedCell, TreasureData } from './TreasureData'
import { TreasureFreeView } from './TreasureFreeView'
import { TreasureRecordDialog } from './TreasureRecordDialog'
import { TreasureView } from './TreasureView'

const BOARD = 'TreasureView'
const FREE = 'TreasureFreeView'
const FREE_FRAME = 'treasure_free_view'
const RECORDS = 'TreasureRecordDialog'
const RECORDS_FRAME = 'treasure_record_view'

const protocal = () => ProtocalTreasure.GetInstance()

/** The treasure hunt: its screens, requests and red dots. */
export class TreasureCtrl {
  private static _Instance: TreasureCtrl | null = null
  /**
   * A change of role brings a fresh board, so callers ask GetData() anew instead of keeping what
   * it returned.
   */
  private readonly data = new OfRole(() => new TreasureData())

  static GetInstance(): TreasureCtrl {
    TreasureCtrl._Instance ??= new TreasureCtrl()
    return TreasureCtrl._Instance
  }

  private constructor() {
    // The free rolls and the records are registered twice, as content and as a frame that names
    // the content. They are opened by the frame's name but redrawn by the content's.
    UICreater.RegisterView(BOARD, TreasureView, this)
    UICreater.RegisterView(FREE, TreasureFreeView, this)
    UICreater.RegisterView(FREE_FRAME, CommonBGDialog, [FREE, GetWords(TreasureWord.FreeTitle), 502, 360])
    UICreater.RegisterView(RECORDS, TreasureRecordDialog, this)
    UICreater.RegisterView(RECORDS_FRAME, CommonBGDialog, [RECORDS, GetWords(TreasureWord.Records), 464, 690])
  }

  GetData(): TreasureData {
    return this.data.Get()
  }

  IsModelUnlock(): boolean {
    return PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.Roll)
  }

  IsFree(): boolean {
    return this.GetData().free_count > 0
  }

  GetTreasureViewRemind(): boolean {
    return this.IsModelUnlock() && this.GetData().buy_free_count > 0
  }

  /**
   * Also counts free rolls already in hand. With two of those and none left to be had, this is
   * true while GetTreasureViewRemind() is false.
   */
  GetMainNavigateTreasureViewRemind(): boolean {
    return this.GetTreasureViewRemind() || (this.IsModelUnlock() && this.IsFree())
  }

  OpenTreasureView(): void {
    const view = UICreater.CreateView(BOARD)
    // A board that is already open is only shown afresh; OnDisplay then takes a pending roll as
    // known and does not play its walk.
    if (view?.is_open) view.OnDisplay()
    else view?.OpenView()
  }

  OpenTreasureFreeView(): void {
    OpenFramed(FREE_FRAME)
  }

  OpenRecordView(): void {
    // The dialog opens with the records held so far and is redrawn when SetRecordInfo brings the
    // new list, which replaces the old one.
    protocal().CSLuckyDrawRecordListReq()
    OpenFramed(RECORDS_FRAME)
  }

  OpenTipsView(): void {
    UICreater.CreateLocalView(QuestionDialog, 'QT_TREASURE_VIEW').OpenView()
  }

  /** Rolls while no roll is pending; after the move it settles the one that is. */
  ClickRoll(after_move = false): void {
    // One comparison serves both uses: false goes with no pending roll and true with a pending
    // one. In the two other cases nothing is sent, so callers may ask for settling without
    // checking first.
    if (after_move === !!this.GetData().roll) protocal().CSLuckyDrawReq(Number(this.IsFree()), Number(after_move))
  }

  GetFreeRoll(is_ad: boolean, is_ad_end: boolean): void {
    protocal().CSLuckyDrawBuyFreeCountReq(Number(is_ad), Number(is_ad_end))
  }

  SetCommonInfo(
    buy_free_count: number,
    free_draw_count: number,
    use_free_draw_count: number,
    cur_grid_index: number,
    draw_point: number,
    draw_param: number,
  ): void {
    const data = assign(this.GetData(), { buy_free_count, free_count: free_draw_count })
    // The position must be set before the redraw, because the board decides by the roll in the
    // data whether a walk begins, and a new roll may also have changed a multiplier.
    data.SetPosition(cur_grid_index, draw_point, draw_param)
    Redraw(BOARD, FREE)
    const reminds = PublicClass.FunctionRemindCtrl.GetInstance()
    reminds.UpdateAllCustomViewRemind(BOARD)
    reminds.CheckRemind(FunctionRemindType.TREASURE_OWN_FREE_COUNT_MAIN_NAVIGATE)
    reminds.CheckRemind(FunctionRemindType.MAIN_NAVIGATE_ICON_OTHER_ICON)
    // A draw_point of 0 means that no roll is pending, so such updates are not logged. The count
    // of used free rolls serves only this entry and is not stored.
    if (draw_point > 0) PublicClass.WebLogCtrl.GetInstance().SdkCustomEvent('richman_finish', use_free_draw_count)
  }

  SetSpecialInfo(items: MultipliedCell[]): void {
    this.GetData().SetSpecialInfo(items)
  }

  SetRecordInfo(record_list: MiniTreasureEventInfo[]): void {
    this.GetData().record_list = record_list
    Redraw(RECORDS)
  }

  DropInTreasureView(reward_id: number, reward_num: number): void {
    // If the board has been closed in the meantime, the reward is not shown falling.
    UICreater.GetOpenedView<TreasureView>(BOARD)?.Drop(reward_id, reward_num)
  }
}
