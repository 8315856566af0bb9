/** What is done to mails, and what the server reports as done. */
export enum MailOpt {
  DEL = 0,
  /** Takes the attachment. */
  DRAG = 1,
  READ = 2,
}

export enum MailState {
  UNREAD = 0,
  READ = 1,
}

/** The ids that a request has room for. */
export const MAIL_ID_SLOTS = 16

/** The item that stands for several, which the mail then lists by id, count and auction time. */
export const MAIL_MULT_ITEM_ID = 30_000
export const MAIL_MULT_ITEM_COUNT = 7
export const MAIL_MULT_ITEM_ATTR_COUNT = 3
