/*
 * Offers a role from level 5 on some gold for a video, up to four times a day and fifteen minutes
 * apart. Whether the visitor is there follows from the level, the day's count and the time of
 * return. A paid visit changes the last two, and the agenda brings the visitor back. The client is
 * told after each of these changes.
 */
import { ADFromType } from '../../../src/declarations/ads'
import { VisitorStep } from '../../../src/declarations/features/welfare'
import { MoneyID } from '../../../src/declarations/money'
import { dayOf, MINUTE } from '../../calendar'
import { now } from '../../clock'
import type { Feature } from '../../game'
import { luck, pick } from '../../random'
import { perRole, type Role } from '../../role'
import { adStep, cancelAd } from '../../rules/economy/ads'
import type { Ledger } from '../../rules/economy/ledger'
import { handOver } from '../../rules/economy/offers'
import { Refusal, refuse } from '../../rules/notices'
import { Deed, hasMet, onDeed } from '../../rules/progress/deeds'
import { perDay } from '../../rules/schedule/days'

const LEVEL = 5
const VISITS_A_DAY = 4
const AWAY = 15 * MINUTE
const GIFTS = [10, 15, 15, 20, 25, 40]
const AD = ADFromType.ADFT_DailyWelfare

const visits = perRole('visitor', () => ({ backAt: 0 }))
const today = perDay('visitor.day', () => ({ count: 0 }))

const isThere = (role: Role) => role.level >= LEVEL && today(role).count < VISITS_A_DAY && !visits(role).backAt
/**
 * The draw is keyed by role, day and count and not stored. The amount must therefore be taken
 * before the count goes up, or it would belong to the next visit.
 */
const giftOf = (role: Role) => pick(GIFTS, luck('visitor', role.id, dayOf(now()), today(role).count))!

/** A monkey comes to the main screen a few times a day, with shells for a video. */
const visitor: Feature = game => {
  game.onEnterAndNewDay(tell)
  game.agenda.due(role => visits(role).backAt, comeBack)
  game.on(1466, (role, message) => {
    const [step] = message.ReadFMT('i')
    // Another step than these two ends the video and pays nothing.
    if (step !== VisitorStep.Pressed && step !== VisitorStep.Watched) return cancelAd(role, AD)
    if (!isThere(role)) return refuse(role, Refusal.NotNow)
    // Nothing is paid or counted until adStep agrees.
    if (!adStep(role, AD, step === VisitorStep.Pressed)) return
    handOver(role, [[MoneyID.Gold, giftOf(role)]], 'DailyWelfare')
    today(role).count++
    visits(role).backAt = now() + AWAY
    tell(role)
  })
}
export default visitor

export const ledger: Ledger = { gives: [MoneyID.Gold] }

onDeed((role, deed, level, skipped) => {
  if (deed === Deed.ReachLevel && hasMet(LEVEL, level, skipped)) tell(role)
})

function comeBack(role: Role): void {
  // Zero is what isThere takes for present, so a time that has merely passed would still keep the
  // visitor away.
  visits(role).backAt = 0
  tell(role)
}

/** The client greets the first word of the visitor with a sound, so it hears none too early. */
function tell(role: Role): void {
  if (role.level >= LEVEL) role.push(1600, 'Hhhh', MoneyID.Gold, giftOf(role), Number(isThere(role)), today(role).count)
}
