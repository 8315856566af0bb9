/*
 * Sends mail operations to the server and hands the answers and the notices of new mail to the
 * mail controller. The handlers are registered in the constructor, so GetInstance must have been
 * called once before an answer can be handled.
 */
import { MAIL_ID_SLOTS, MailOpt } from '../../declarations/features/mail'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadEach } from '../../net/ReadList'

const mails = () => PublicClass.MailCtrl.GetInstance()
const IsId = (id: number) => id > 0

export class ProtocalMail extends ProtocalBase {
  private static _Instance: ProtocalMail | null = null

  static GetInstance(): ProtocalMail {
    ProtocalMail._Instance ??= new ProtocalMail()
    return ProtocalMail._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(2701, this.BackMailOperate)
    this.RegisterProtocal(1518, this.NewMailNotice)
    this.RegisterProtocal(13056, this.NewMailNotice)
    // The check for a claim looks at one id and holds once that mail has has_get 1; a mail that is
    // no longer in the data counts as not claimed.
    this.AnswerTo(2751, { [MailOpt.DRAG]: (_count, id) => mails().GetData().GetMailById(id)?.has_get === 1 })
  }

  OperateMail(opt: MailOpt, ids: readonly number[]): void {
    // Ids beyond the slots are dropped without a word, so a caller with more must send again. For
    // ids 7, 0 and 9 the count is 2 and the slots hold 7, 9 and then zeros, because the format has
    // a fixed length.
    const written = ids.filter(IsId).slice(0, MAIL_ID_SLOTS)
    const slots = Array.from({ length: MAIL_ID_SLOTS }, (_, slot) => written[slot] ?? 0)
    this.Send(2751, `ii${'l'.repeat(MAIL_ID_SLOTS)}`, opt, written.length, ...slots)
  }

  private BackMailOperate(protocal: Protocal): void {
    const [opt, count] = protocal.ReadFMT('ii')
    const ids = ReadEach(protocal, count, () => protocal.ReadFMT('l')[0])
    // Filtered after reading, so the empty slots are still consumed from the message.
    mails().BackOperateResult(opt, ids.filter(IsId))
  }

  private NewMailNotice(): void {
    mails().GetNewMailInfo()
  }
}
