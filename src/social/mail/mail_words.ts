/*
 * Looks up the mail texts in the config table, shows them as toasts and puts a time into words as
 * an age or a remaining span. MailWord and the numbers in UNITS index the same table, so either
 * must change together with it.
 */
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { Toast } from '../../ui/Toast'

export enum MailWord {
  BagFull = 13,
  Taken = 14,
  NothingToTake = 16,
  Taking = 17,
  NothingToDelete = 18,
  TooFast = 22,
  NoMail = 23,
}

const DAY = 86_400
/** The largest unit that fits is used. */
const UNITS = [
  { seconds: 365 * DAY, age: 24, left: 28 },
  { seconds: 30 * DAY, age: 25, left: 29 },
  { seconds: DAY, age: 26, left: 30 },
  { seconds: 3600, age: 27, left: 31 },
  { seconds: 60, age: 32, left: 34 },
  { seconds: 1, age: 33, left: 35 },
]
const TIME_TEXT = /^(\d{4})-(\d\d)-(\d\d)\s(\d\d):(\d\d):(\d\d)/

/**
 * A missing table or entry gives an empty text instead of an error.
 */
export function GetMailWords(index: number): string {
  const words: Record<number, string> | undefined = JsonConfigManager.GetInstance().GetJson('config_mail')?.mail_words
  return words?.[index] ?? ''
}

export function SayMailWord(word: MailWord): void {
  Toast(GetMailWords(word))
}

/** How long ago a time was, or how long it is until then. Empty for a text that is no time. */
export function GetTimeWords(time_text: string, kind: 'age' | 'left'): string {
  const match = TIME_TEXT.exec(time_text)
  if (!match) return ''
  const [, year = 0, month = 0, day = 0, hour = 0, minute = 0, second = 0] = match.map(Number)
  // The month is passed counted from 0, so '03' goes in as 2.
  const ahead = TimeUtil.GetTimeStamp(year, month - 1, day, hour, minute, second) - TimeUtil.ServerTime()
  const span = Math.max(0, kind === 'age' ? -ahead : ahead)
  // Searched from the largest unit down. An age of 90,000 seconds is past one day but not 30, so
  // it takes word 26 with 90,000 / 86,400 rounded down to 1. Under one second no unit fits, and
  // the seconds serve with 0.
  const unit = UNITS.find(({ seconds }) => span >= seconds) ?? UNITS.at(-1)!
  return Lan(GetMailWords(unit[kind]), Math.floor(span / unit.seconds))
}
