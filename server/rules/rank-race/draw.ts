/*
 * Runs the prize draw that belongs to a rank race. A draw takes the ticket, picks a prize and only
 * notes its index in the role's runner state; `collect` then hands the goods over and frees the
 * role for another draw. A prize left uncollected is mailed by the runner's own clean-up when the
 * race changes. The same state holds the counts, the row of blanks and the latest records, which
 * two messages show to the client. Once all races are over, leftover tickets become Shells by
 * mail.
 */
import { say } from '../../../assets/kit/recipe'
import { shells } from '../../../assets/offers/goods'
import { LAUREL_TICKET, SHELLS_A_TICKET } from '../../../assets/opening/goods'
import { NAME_INDEX } from '../../../src/declarations/chat'
import { DrawStep, HEADLINE_PRIZES, NO_INDEX } from '../../../src/declarations/features/rank_race'
import { SystemNoticeSettingType } from '../../../src/declarations/notices'
import { StructSize } from '../../../src/net/StructSize'
import { now } from '../../clock'
import { drawSome } from '../../random'
import type { Role } from '../../role'
import { countOf, give, takeAll } from '../economy/goods'
import { padded } from '../economy/offers'
import { Refusal } from '../notices'
import { Deed, did } from '../progress/deeds'
import { announce, roleToken, token } from '../social/announcements'
import { sendMail } from '../social/mail'
import { areAllRun, REASON, runner, type Theme, themeOf } from './race'

const { MAX_KAIFU_RANK_DRAW_REWARD_NUM: PRIZES, MAX_KAIFU_RANK_DRAW_RECORD_NUM: RECORDS } = StructSize

const BOUGHT_BACK = {
  title: say('桂冠券已折算', '桂冠券已折算', 'Shells for your laurel tickets'),
  text: say(
    '冲榜活动已全部结束，你剩下的桂冠券已折算为贝壳。',
    '衝榜活動已全部結束，你剩下的桂冠券已折算為貝殼。',
    'The last race is over, so the tickets that you had left have turned into Shells.',
  ),
}

export function draw(role: Role, theme: Theme, step: DrawStep): Refusal | undefined {
  const own = runner(role)
  // A theme may have no draw at all, and a prize that waits for collection blocks the next draw,
  // which would overwrite it.
  if (!theme[6] || step !== DrawStep.Draw || own.prize !== NO_INDEX) return Refusal.NotNow
  const [guarantee, ticket, pool] = theme[6]
  // Comes after the other checks because it takes the ticket: a refusal must cost nothing.
  if (!takeAll(role, [ticket], REASON)) return Refusal.NoItems
  // Each prize needs a count before the comparison below, since a missing one compares as false
  // and would drop a limited prize from the pool.
  own.drawn = padded(own.drawn, PRIZES)
  // The third entry of a prize is its limit, with 0 for none. A prize limited to 2 leaves the pool
  // once it has been drawn twice.
  const left = [...pool.keys()].filter(index => !pool[index]![2] || own.drawn[index]! < pool[index]![2])
  const headlines = left.filter(index => index < HEADLINE_PRIZES)
  // With a guarantee of 10, ten blanks in a row make the eleventh draw a sure headline prize. When
  // all headline prizes have run out, the draw falls back to whatever is left.
  const isSure = own.blanks >= guarantee && headlines.length > 0
  // The fourth entry of a prize is its weight.
  own.prize = drawSome(isSure ? headlines : left, 1, index => pool[index]![3])[0]!
  own.blanks = own.prize < HEADLINE_PRIZES ? 0 : own.blanks + 1
  // Only what can run out is counted, so the counts always fit their message.
  if (pool[own.prize]![2]) own.drawn[own.prize]!++
  own.records = [[own.prize, now()], ...own.records.slice(0, RECORDS - 1)]
  tellDraw(role)
  did(role, Deed.DrawInRankRace)
}

/** A prize that was collected before a cut line, or mailed at the race's end, is no reason for a refusal. */
export function collect(role: Role): void {
  // The index is read before it is reset, and reset before the goods are given. The state is told
  // even when there was nothing to collect, so that the client's view is put right.
  const own = runner(role)
  const prize = themeOf(role.game)?.[6]?.[2][own.prize]
  if (prize && own.prize < HEADLINE_PRIZES) announcePrize(role, prize[0], prize[1])
  own.prize = NO_INDEX
  if (prize) give(role, [[prize[0], prize[1]]], REASON, false)
  tellDraw(role)
}

/** After the last race no draw takes tickets any more. */
export function buyTicketsBack(role: Role): void {
  // Counts as 0 while a race is still to finish, which ends the matter here. The tickets are taken
  // before the mail goes out, so a repeated call finds none and pays nothing.
  const left = areAllRun(role.game) ? countOf(role, LAUREL_TICKET) : 0
  if (left && takeAll(role, [[LAUREL_TICKET, left]], REASON))
    sendMail(role, { ...BOUGHT_BACK, goods: [shells(left * SHELLS_A_TICKET)] })
}

function announcePrize(role: Role, id: number, num: number): void {
  const [who, prize] = [roleToken(role), `${token(NAME_INDEX.NI_ITEM, id)}×${num}`]
  const news = say(
    `${who}抽中了大奖${prize}！`,
    `${who}抽中了大獎${prize}！`,
    `${who} has drawn the grand prize ${prize}!`,
  )
  announce(role, SystemNoticeSettingType.SNST_ACTIVITY, news)
}

export function tellDraw(role: Role): void {
  const { prize, blanks, drawn } = runner(role)
  role.push(6403, `ii${'h'.repeat(PRIZES)}`, prize, blanks, ...padded(drawn, PRIZES))
}

export function tellRecords(role: Role, theme: Theme): undefined {
  const { records } = runner(role)
  role.push(6404, message => {
    message.WriteFMT('i', [records.length])
    for (const [prize, time] of records) {
      // Records keep only the prize's index, so they must be read with the theme in which they
      // were drawn.
      const [id, num] = theme[6]![2][prize]!
      message.WriteFMT('iiI', [id, num, time])
    }
  })
}
