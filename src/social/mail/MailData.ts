import { MailState } from '../../declarations/features/mail'
import { type Mail, type MailEntry, ReadMail } from './Mail'

export interface MailListReply {
  total_num?: number | string
  list?: (MailEntry | null)[]
}

/** The player's mails, in the order in which the backend lists them. */
export class MailData {
  private mail_list: Mail[] = []
  /** Lists come by another way than results, so one may arrive that is older than a taking. */
  private readonly taken_ids = new Set<number>()
  /** The backend has given a list, be it an empty one. */
  has_list = false

  ResetData(): void {
    this.has_list = false
    this.mail_list = []
    this.taken_ids.clear()
  }

  /** Anything but a list of mails leaves the last one standing. */
  ParseMail(reply: MailListReply | null | undefined): void {
    if (reply?.total_num === undefined) return
    this.has_list = true
    const read = this.mail_list.filter(mail => !this.IsUnRead(mail))
    this.mail_list = Object.values(reply.list ?? []).flatMap(entry => (entry ? ReadMail(entry) : []))
    for (const mail of this.mail_list) if (this.taken_ids.has(mail.id)) mail.has_get = 1
    // It may be older than a reading, too.
    for (const { id } of read) this.SetMailToReadById(id)
  }

  GetMail(): Mail[] {
    return this.mail_list
  }

  GetMailByIndex(index: number): Mail | undefined {
    return this.mail_list[index]
  }

  GetMailById(id: number): Mail | undefined {
    return this.mail_list.find(mail => mail.id === id)
  }

  HasAppendix({ goodNum, coin, coin_bind, gold, exp }: Mail): boolean {
    return [goodNum, coin, coin_bind, gold, exp].some(amount => amount > 0)
  }

  IsEmptyMail(mail: Mail): boolean {
    return !this.HasAppendix(mail)
  }

  HasGetAppendix(mail: Mail): boolean {
    return mail.has_get === 1
  }

  IsUnRead(mail: Mail): boolean {
    return mail.has_read === MailState.UNREAD
  }

  /** It is unread, or its attachment waits. */
  NeedsAttention(mail: Mail): boolean {
    return this.IsUnRead(mail) || this.HasAppendixToGet(mail)
  }

  GetUnReadMail(): Mail | undefined {
    return this.mail_list.find(mail => this.IsUnRead(mail))
  }

  GetNotGetAppendixMail(): Mail | undefined {
    return this.mail_list.find(mail => this.HasAppendixToGet(mail))
  }

  /** Gives the mail, if the list has it. */
  SetMailToReadById(id: number): Mail | undefined {
    const mail = this.GetMailById(id)
    if (mail) mail.has_read = MailState.READ
    return mail
  }

  /** Gives the mail, if the list has it. */
  SetAppendixHasGetById(id: number): Mail | undefined {
    this.taken_ids.add(id)
    const mail = this.GetMailById(id)
    if (mail) mail.has_get = 1
    return mail
  }

  /** A server may give its id to a new one. */
  DeleteMailById(id: number): void {
    this.taken_ids.delete(id)
    this.mail_list = this.mail_list.filter(mail => mail.id !== id)
  }

  private HasAppendixToGet(mail: Mail): boolean {
    return this.HasAppendix(mail) && !this.HasGetAppendix(mail)
  }
}
