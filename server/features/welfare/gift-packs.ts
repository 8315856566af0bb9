import table from '../../../assets/tables/config_gift_package'
import { levelOf } from '../../../assets/tables/config_icons'
import { CHARGE_PLAN_TYPE } from '../../../src/declarations/charge'
import { ActivityStatus } from '../../../src/declarations/features/welfare'
import { IconType } from '../../../src/declarations/IconType'
import { StructSize } from '../../../src/net/StructSize'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { addChargePlan, type Pack } from '../../rules/economy/charges'
import type { Ledger } from '../../rules/economy/ledger'
import { handOver, padded, plansFrom } from '../../rules/economy/offers'
import { Refusal, refuse } from '../../rules/notices'
import { perDay, perPeriod, serverDay, startOfServerDay } from '../../rules/schedule/days'

const { CPT_DAILY_GIFT_BEGIN: FIRST_DAILY, CPT_TIME_LIMIT_GIFT_BEGIN: FIRST_LIMITED } = CHARGE_PLAN_TYPE
const { MAX_DAILY_GIFT_NUM, MAX_TIME_LIMIT_GIFT_NUM } = StructSize
const LEVEL = levelOf(IconType.Giftpackage)
/** One sale of time-limited gifts follows the other. */
const SALE_DAYS = 3
const dailyPacks = table.daily_gift_info
const limitedGifts = table.time_limit_gift.gift_info

const saleOf = (role: Role) => Math.floor((serverDay(role.game) - 1) / SALE_DAYS)
const today = perDay('giftPacks.day', () => ({ bought: padded([], MAX_DAILY_GIFT_NUM) }))
const sale = perPeriod('giftPacks.sale', saleOf, () => ({ bought: padded([], MAX_TIME_LIMIT_GIFT_NUM) }))

/** Packs with a limit for the day, and gifts with a limit for their sale. */
const giftPacks: Feature = game => {
  game.onEnterAndNewDay(tellDaily)
  game.onEnterAndNewDay(tellSale)
  game.on(6059, (role, message) => {
    const index = message.ReadFMT('i')[0] - FIRST_DAILY
    if (dailyPacks[index]?.[0] !== 0) refuse(role, Refusal.NotNow)
    else if (role.level < LEVEL) refuse(role, [Refusal.LowLevel, LEVEL])
    else if (!isLeftToday(role, index)) refuse(role, Refusal.NoAttempts)
    else giveDaily(role, index)
  })
}
export default giftPacks

export const ledger: Ledger = {
  gives: dailyPacks.flatMap(([gold, , , rewards]) => (gold ? [] : rewards)),
  sells: [...dailyPacks, ...limitedGifts].flatMap(([, , , rewards]) => rewards),
}

addChargePlan(plansFrom(FIRST_DAILY, dailyPacks), {
  mayBuy: (role, { plan }) => role.level >= LEVEL && isLeftToday(role, plan - FIRST_DAILY),
  deliver: (role, pack) => giveDaily(role, pack.plan - FIRST_DAILY, pack),
})

addChargePlan(plansFrom(FIRST_LIMITED, limitedGifts), {
  mayBuy(role, { plan }) {
    const index = plan - FIRST_LIMITED
    const [, limit, [level, day]] = limitedGifts[index]!
    const isOffered = role.level >= Math.max(level, levelOf(IconType.TimeLimitGift)) && serverDay(role.game) >= day
    return isOffered && sale(role).bought[index]! < limit
  },
  deliver(role, pack) {
    const index = pack.plan - FIRST_LIMITED
    handOver(role, limitedGifts[index]![3], 'TimeLimitGift', pack)
    role.push(1615, 'hh', index, ++sale(role).bought[index]!)
  },
})

function isLeftToday(role: Role, index: number): boolean {
  return today(role).bought[index]! < dailyPacks[index]![1]
}

function giveDaily(role: Role, index: number, pack?: Pack): void {
  today(role).bought[index]!++
  handOver(role, dailyPacks[index]![3], 'DailyGift', pack)
  tellDaily(role)
}

function tellDaily(role: Role): void {
  role.push(1611, 'c'.repeat(MAX_DAILY_GIFT_NUM), ...today(role).bought)
}

function tellSale(role: Role): void {
  const times = [0, 1].map(later => startOfServerDay(role.game, 1 + (saleOf(role) + later) * SALE_DAYS))
  role.push(1614, `iII${'c'.repeat(MAX_TIME_LIMIT_GIFT_NUM)}`, ActivityStatus.AS_OPEN, ...times, ...sale(role).bought)
}
