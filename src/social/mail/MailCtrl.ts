import { SoundManager } from '../../core/SoundManager'
import { Lan } from '../../core/text/Language'
import { ConfigPhp } from '../../declarations/ConfigPhp'
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { MailOpt } from '../../declarations/features/mail'
import { OwnWord } from '../../declarations/own_words'
import { PublicClass } from '../../declarations/PublicClass'
import { EffectAction } from '../../declarations/presentation'
import { PhpNet } from '../../net/PhpNet'
import { live_views } from '../../ui/base/LiveViews'
import { UICreater } from '../../ui/base/UICreater'
import { IN_RHYTHM, OneRequest } from '../../ui/OneRequest'
import { Toast } from '../../ui/Toast'
import { GetMailGoods, type Mail } from './Mail'
import { MailData } from './MailData'
import { MailDetailView } from './MailDetailView'
import { MailView } from './MailView'
import { MailWord, SayMailWord } from './mail_words'
import { ProtocalMail } from './ProtocalMail'

const LIST_VIEW = 'MailView'
const DETAIL_VIEW = 'MailDetailView'
/** For the kind of mails and for whether they are read. */
const ANY = -1
const DELETE_BATCH = 15

/** The mailbox: its list comes from the web backend, all that changes a mail goes over the game connection. */
export class MailCtrl {
  private static _Instance: MailCtrl | null = null
  private readonly _Data = new MailData()
  private is_take_all = false
  private is_read_all = false
  /** The ids of the mails whose taking hasn't been answered yet. */
  private readonly asked = new Set<number>()
  /** By item id: what the server has handed over and no popup has shown yet. */
  private readonly gained = new Map<number, number>()
  /** Counts the resets, so that the last role's list never reaches the next. */
  private session = 0

  static GetInstance(): MailCtrl {
    MailCtrl._Instance ??= new MailCtrl()
    return MailCtrl._Instance
  }

  private constructor() {
    UICreater.RegisterView(LIST_VIEW, MailView, this, this._Data)
    UICreater.RegisterView(DETAIL_VIEW, MailDetailView, this, this._Data)
  }

  GetData(): MailData {
    return this._Data
  }

  ResetData(): void {
    this.is_take_all = this.is_read_all = false
    this.asked.clear()
    this.gained.clear()
    this.session++
    this._Data.ResetData()
  }

  OnMainUIOpened(): void {
    this.RequestMailList()
  }

  GetRemind(): boolean {
    return this._Data.GetMail().some(mail => this._Data.NeedsAttention(mail))
  }

  OpenMailMainView(): void {
    const view = UICreater.CreateView<MailView>(LIST_VIEW)
    if (!view || view.is_open) return
    this.RequestMailList()
    view.OpenDialog()
  }

  /** Opening a mail reads it. */
  OpenMailDetailView(index: number): void {
    const mail = this._Data.GetMailByIndex(index)
    const view = mail && UICreater.CreateView<MailDetailView>(DETAIL_VIEW)
    if (!view || view.is_open) return
    if (this._Data.IsUnRead(mail)) Operate(MailOpt.READ, mail.id)
    view.SetMailId(mail.id)
    view.OpenDialog()
  }

  RequestMailList(): void {
    const { session } = this
    const role_id = PublicClass.MainRoleInfo.GetInstance().GetMainRoleId().GetRoleId()
    // Keeps caches from answering.
    const random = Math.floor(Date.now() / 1000) * 1000 + Math.random() * 10_000
    const params = { type: ANY, p: 1, read: ANY, role_id, ac: 'get_present_list', random }
    PhpNet.RequestPhp(ConfigPhp.MailList, false, params, this, (_code, _state, reply) => {
      if (session !== this.session) return
      this._Data.ParseMail(reply)
      if (!this._Data.has_list && live_views.has(LIST_VIEW)) Toast(Lan(OwnWord.NotLoaded))
      this.UpdateViews()
    })
  }

  GetNewMailInfo(): void {
    this.RequestMailList()
    SoundManager.GetInstance().PlayOtherGuideSound('get_new_mail')
  }

  GetMailAppendixbyitem(mail: Mail): void {
    this.is_take_all = false
    this.Take(mail)
  }

  /** Reads every mail and takes every attachment, each when the one before is answered. */
  GetAllMailAppendix(): void {
    this.ReadAllMail()
    if (!this._Data.GetNotGetAppendixMail()) {
      SayMailWord(MailWord.NothingToTake)
      return
    }
    SayMailWord(MailWord.Taking)
    this.is_take_all = true
    this.TakeNext()
  }

  /** Mails that only lack the mark "read" or "taken" get it now, and go with the next call. */
  DelAllMailHasRead(): void {
    const data = this._Data
    const done: number[] = []
    for (const mail of data.GetMail()) {
      if (data.HasGetAppendix(mail)) {
        if (data.IsUnRead(mail)) Operate(MailOpt.READ, mail.id)
        else done.push(mail.id)
      } else if (data.IsEmptyMail(mail)) Operate(MailOpt.DRAG, mail.id)
    }
    if (done.length === 0) SayMailWord(MailWord.NothingToDelete)
    while (done.length) Operate(MailOpt.DEL, ...done.splice(0, DELETE_BATCH))
  }

  BackOperateResult(opt: MailOpt, ids: readonly number[]): void {
    if (opt === MailOpt.DEL) for (const id of ids) this._Data.DeleteMailById(id)
    else if (opt === MailOpt.READ && ids.length === 1) this.OnRead(ids[0]!)
    else if (opt === MailOpt.DRAG && ids.length > 0) this.OnTaken(ids)
    else if (opt === MailOpt.DRAG) this.StopTaking()
    this.UpdateViews()
  }

  private ReadAllMail(): void {
    const mail = this._Data.GetUnReadMail()
    this.is_read_all = !!mail
    if (mail) Operate(MailOpt.READ, mail.id)
  }

  private OnRead(id: number): void {
    const mail = this._Data.SetMailToReadById(id)
    if (!mail) this.RequestMailList()
    // Only what counts as taken can be deleted.
    else if (this._Data.IsEmptyMail(mail) && !this._Data.HasGetAppendix(mail)) Operate(MailOpt.DRAG, id)
    if (this.is_read_all) this.ReadAllMail()
  }

  private Take({ id }: Mail): void {
    if (this.asked.has(id)) return
    this.asked.add(id)
    new OneRequest(IN_RHYTHM).Send(
      () => Operate(MailOpt.DRAG, id),
      () => this.asked.has(id) && this.StopTaking(),
    )
  }

  private TakeNext(): void {
    const mail = this._Data.GetNotGetAppendixMail()
    if (mail && !PublicClass.BagCtrl.GetInstance().IsFull()) {
      this.Take(mail)
      return
    }
    this.EndTaking()
    if (mail) SayMailWord(MailWord.BagFull)
  }

  private OnTaken(ids: readonly number[]): void {
    for (const id of ids) {
      const mail = this._Data.SetAppendixHasGetById(id)
      if (!mail) this.RequestMailList()
      for (const [item_id, num] of mail ? GetMailGoods(mail) : []) {
        this.gained.set(item_id, (this.gained.get(item_id) ?? 0) + num)
      }
      this.asked.delete(id)
    }
    if (this.asked.size > 0) return
    if (this.is_take_all) this.TakeNext()
    else this.EndTaking()
  }

  /**
   * Refused, or the answer is lost. Perhaps the mail has expired, which only a new list shows. An answer that was only
   * late goes on with the mails that are left.
   */
  private StopTaking(): void {
    if (this.asked.size === 0) return
    this.asked.clear()
    this.ShowGained()
    this.RequestMailList()
  }

  private EndTaking(): void {
    this.is_take_all = false
    this.ShowGained()
  }

  private ShowGained(): void {
    if (this.gained.size) PublicClass.GetNewItemCtrl.GetInstance().OpenView([...this.gained], EffectAction.EA_GET_ITEM)
    this.gained.clear()
  }

  private UpdateViews(): void {
    const reminds = PublicClass.FunctionRemindCtrl.GetInstance()
    reminds.CheckRemind(FunctionRemindType.MAIN_NAVIGATE_BTN_MENU)
    reminds.CheckRemind(FunctionRemindType.ICON_MAIL)
    UICreater.GetOpenedView<MailView>(LIST_VIEW)?.UpdateMailInfo()
    UICreater.GetOpenedView<MailDetailView>(DETAIL_VIEW)?.UpdateMailContent()
  }
}

const Operate = (opt: MailOpt, ...ids: number[]) => ProtocalMail.GetInstance().OperateMail(opt, ids)
