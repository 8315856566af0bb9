/*
 * Keeps a mailbox for each role, with ids that count up and are not used again after a deletion.
 * Expired mails are dropped whenever the list is read, and sending and deleting both go through
 * that reading.
 */
import { MAIL_MULT_ITEM_COUNT } from '../../../src/declarations/features/mail'
import { DAY } from '../../calendar'
import { now } from '../../clock'
import { perRole, type Role } from '../../role'
import { complete } from '../../states'
import type { Text } from '../account/languages'
import type { Good } from '../economy/goods'

export interface Letter {
  title: Text
  text: Text
  goods?: readonly Good[]
}

export interface Mail extends Required<Letter> {
  id: number
  sent: number
  expires: number
  isRead: boolean
  isTaken: boolean
}

const KEPT = 30 * DAY

function newMail(id: number, letter: Required<Letter>): Mail {
  return { id, sent: now(), expires: now() + KEPT, isRead: false, isTaken: false, ...letter }
}

const mailbox = perRole('mail', () => ({ lastId: 0, mails: [] as Mail[] }), {
  renew: ({ mails }) => complete(mails, ({ id }) => newMail(id, { title: '', text: '', goods: [] })),
})

/** The mails that haven't expired, the latest first. */
export function mailsOf(role: Role): Mail[] {
  const box = mailbox(role)
  box.mails = box.mails.filter(({ expires }) => expires > now())
  return box.mails
}

export function deleteMail(role: Role, id: number): void {
  mailbox(role).mails = mailsOf(role).filter(mail => mail.id !== id)
}

/** Reaches a player who is away too. Many goods come in several mails; bots read none. */
export function sendMail(role: Role, { title, text, goods = [] }: Letter): void {
  if (role.isBot) return
  const left = [...goods]
  do {
    // The loop runs once even without goods, so a plain letter still arrives. One good more than
    // twice the limit makes three mails with the same title and text.
    const goods = left.splice(0, MAIL_MULT_ITEM_COUNT)
    // `mailsOf` stores the filtered array and returns that same one, so unshift changes the
    // mailbox itself.
    mailsOf(role).unshift(newMail(++mailbox(role).lastId, { title, text, goods }))
  } while (left.length)
  role.push(1518)
}
