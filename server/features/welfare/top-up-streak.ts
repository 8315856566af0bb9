import { say } from '../../../assets/kit/recipe'
import table from '../../../assets/tables/config_gift_package'
import { levelOf } from '../../../assets/tables/config_icons'
import { NO_ROW, RewardStatus } from '../../../src/declarations/features/welfare'
import { IconType } from '../../../src/declarations/IconType'
import { StructSize } from '../../../src/net/StructSize'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import type { Ledger } from '../../rules/economy/ledger'
import { handOver, padded } from '../../rules/economy/offers'
import { Refusal, refuse } from '../../rules/notices'
import { Deed, onDeed } from '../../rules/progress/deeds'
import { perDay, perPeriod, serverDay } from '../../rules/schedule/days'
import { sendLeftOver } from '../../rules/social/left-over'

const { RS_CAN_GET, RS_ALREADY_GET } = RewardStatus
const LEVEL = levelOf(IconType.Giftpackage)
const SIZE = StructSize.MAX_CONTINUOUS_CHARGE_DAY_NUM
const REASON = 'ContinuousCharge'
const rounds = table.continuous_charge_activity

function roundOf(role: Role): number {
  const day = serverDay(role.game)
  return rounds.findIndex(([[first, end]]) => first <= day && day < end)
}

/** A status for each charged day so far. */
const streak = perPeriod(
  'topUpStreak',
  roundOf,
  () => ({ days: [] as RewardStatus[] }),
  (role, { days }, round) => {
    const rows = rounds[round]?.[2] ?? []
    const left = rows.flatMap(([, rewards], index) => (days[index] === RS_CAN_GET ? rewards : []))
    if (role.level >= LEVEL) sendLeftOver(role, say('连充豪礼', '連續儲值禮', 'the Top-up Streak'), left)
  },
)
const today = perDay('topUpStreak.day', () => ({ gold: 0, isCounted: false, hasGift: false }))

/** Each day with enough topped up reaches the next row. A small gift comes daily, also without. */
const topUpStreak: Feature = game => {
  game.onEnterAndNewDay(tell)
  game.on(1892, (role, message) => {
    const [index] = message.ReadFMT('i')
    const [, gift, rows] = rounds[roundOf(role)] ?? []
    const { days } = streak(role)
    if (role.level < LEVEL) return refuse(role, [Refusal.LowLevel, LEVEL])
    if (gift && index === NO_ROW && !today(role).hasGift) {
      today(role).hasGift = true
      handOver(role, [gift], REASON)
    } else if (rows && days[index] === RS_CAN_GET) {
      days[index] = RS_ALREADY_GET
      handOver(role, rows[index]![1], REASON)
    } else return refuse(role, Refusal.NotNow)
    tell(role)
  })
}
export default topUpStreak

export const ledger: Ledger = {
  gives: rounds.map(([, gift]) => gift),
  sells: rounds.flatMap(([, , rows]) => rows.flatMap(([, rewards]) => rewards)),
}

onDeed((role, deed, gold) => {
  if (deed !== Deed.TopUp) return
  const [day, { days }] = [today(role), streak(role)]
  const target = rounds[roundOf(role)]?.[2][days.length]?.[0] ?? Number.POSITIVE_INFINITY
  day.gold += gold
  if (!day.isCounted && day.gold >= target) {
    day.isCounted = true
    days.push(RS_CAN_GET)
  }
  tell(role)
})

function tell(role: Role): void {
  const { gold, isCounted, hasGift } = today(role)
  const head = [roundOf(role), hasGift ? RS_ALREADY_GET : RS_CAN_GET, Number(isCounted), gold]
  role.push(1846, `hcci${'h'.repeat(SIZE)}`, ...head, ...padded(streak(role).days, SIZE))
}
