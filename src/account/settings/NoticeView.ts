/*
 * Draws a main switch and a list of row switches, once for reminders and once for the marquee.
 * NoticeTab does the drawing and handles the taps, while its two subclasses say which states in
 * SettingData are read and written. A tap writes the flipped state through SetMain or SetRow, then
 * UpdateView reads the states back, so the buttons show what the settings hold.
 */
import type { NoticeViewListNoticeCell, NoticeViewScene } from '../../../generated/scenes'
import { Lan } from '../../core/text/Language'
import { SystemNoticeSettingType } from '../../declarations/notices'
import { OwnWord } from '../../declarations/own_words'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import type { SettingCrtl } from './SettingCrtl'
import type { NoticeInfo, SettingData } from './SettingData'

const WORD_MAIN_SWITCH = 40032
const WORD_MORE = 40033
const { SNST_MAIN_SWITCH, SNST_BOX: FIRST_KIND } = SystemNoticeSettingType

export interface NoticeTab extends NoticeViewScene {}
/** A main switch above a row for each kind of notice. */
export abstract class NoticeTab extends H5BaseView {
  /** The word that says what the switches are for. */
  protected abstract readonly hint: OwnWord

  constructor(
    private readonly ctrl: SettingCrtl,
    protected readonly settings: SettingData,
  ) {
    super('NoticeView')
  }

  protected abstract IsOn(): boolean
  protected abstract SetMain(is_on: boolean): void
  protected abstract GetRows(): NoticeInfo[]
  /**
   * The index is the row's place in the list GetRows returned, so both must keep the same order.
   */
  protected abstract SetRow(index: number, is_on: boolean, row: NoticeInfo): void

  override InitUI(): void {
    this.lab_title.text = Lan(WORD_MAIN_SWITCH)
    // A subclass sets hint only after super() has returned, so the constructor couldn't read it
    // yet.
    this.lab_hint.text = Lan(this.hint)
    this.list_notice.render = new Handler(this, this.ShowRow)
    this.UpdateView()
  }

  UpdateView(): void {
    this.ShowSwitch(this.btn_notice, this.IsOn(), this.SetMain)
    this.list_notice.items = this.GetRows()
  }

  private ShowRow(cell: NoticeViewListNoticeCell<NoticeInfo>, index: number): void {
    const row = cell.item
    cell.lab_name.text = row.notice_name
    cell.lab_more.text = Lan(WORD_MORE)
    cell.lab_more.visible = row.need_more
    this.Tap(cell.lab_more, () => this.ctrl.OpenResourcesNoticeView())
    this.ShowSwitch(cell.btn_switch, row.notice_switch, is_on => this.SetRow(index, is_on, row))
  }

  private ShowSwitch(button: NoticeViewScene['btn_notice'], is_on: boolean, set: (is_on: boolean) => void): void {
    button.child('on').visible = is_on
    button.child('off').visible = !is_on
    // The handler keeps the state it was drawn with and asks for the opposite. Without the
    // UpdateView that follows, a second tap would ask for the same state again.
    this.Tap(button, () => {
      // SetMain arrives here as a bare method and needs its this back; the arrow function of a row
      // ignores it.
      set.call(this, !is_on)
      this.UpdateView()
    })
  }
}

/** What the game may call its player back for. */
export class NoticeView extends NoticeTab {
  protected readonly hint = OwnWord.Reminders

  protected IsOn(): boolean {
    return !!this.settings.GetNoticeSwitch()
  }

  protected SetMain(is_on: boolean): void {
    this.settings.SetNoticeSwitch(is_on)
  }

  protected GetRows(): NoticeInfo[] {
    return this.settings.GetNoticeInfoList()
  }

  protected SetRow(index: number, is_on: boolean, { msg_type }: NoticeInfo): void {
    this.settings.SeNoticeInfoSwitch(index, is_on)
    // A subscription is asked for only on switching on, and only for a kind that has a message
    // type.
    if (is_on && msg_type) PublicClass.NoticePushCtrl.GetInstance().RequestSubscribeMessageByMsgType(msg_type)
  }
}

/** What runs through the marquee. */
export class SystemNoticeView extends NoticeTab {
  protected readonly hint = OwnWord.Marquee

  protected IsOn(): boolean {
    return this.settings.GetSystemNoticeSwitch(SNST_MAIN_SWITCH)
  }

  protected SetMain(is_on: boolean): void {
    this.settings.SetSystemNoticeSwitch(SNST_MAIN_SWITCH, is_on)
    // Switching on just stores the state; only switching off reaches SysInfoCtrl.
    if (!is_on) PublicClass.SysInfoCtrl.GetInstance().CloseWorldNotice()
  }

  protected GetRows(): NoticeInfo[] {
    return this.settings.GetSystemNoticeInfoList()
  }

  protected SetRow(index: number, is_on: boolean): void {
    // Row 0 sets SNST_BOX itself and row 2 sets SNST_BOX + 2, so the list must follow the
    // numbering of the kinds without gaps.
    this.settings.SetSystemNoticeSwitch(FIRST_KIND + index, is_on)
    if (!is_on) PublicClass.SysInfoCtrl.GetInstance().ClearWorldNoticeMsg()
  }
}
