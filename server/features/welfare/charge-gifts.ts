import table from '../../../assets/tables/config_welfare'
import { CHARGE_PLAN_TYPE } from '../../../src/declarations/charge'
import { ChargeGiftTriggerType } from '../../../src/declarations/features/welfare'
import { HOUR } from '../../calendar'
import { now } from '../../clock'
import type { Feature } from '../../game'
import { perRole, type Role } from '../../role'
import { addChargePlan } from '../../rules/economy/charges'
import type { Ledger } from '../../rules/economy/ledger'
import { handOver, plansFrom } from '../../rules/economy/offers'
import { Deed, onDeed } from '../../rules/progress/deeds'
import { addRows } from '../../states'

const FIRST_PLAN = CHARGE_PLAN_TYPE.CPT_CHARGE_GIFT_BEGIN
const RECORD = 'hhhHI'
/** Long enough to try them all out. */
const RICH_TIME = 30 * HOUR
const rows = table.charge_gift_info

/** Of one type: the step that is on sale or comes next, and the chests opened towards it. */
interface Gift {
  type: number
  step: number
  isOnSale: boolean
  bought: number
  endsAt: number
  opened: number
}

const waiting = (type: number, step: number): Gift => ({ type, step, isOnSale: false, bought: 0, endsAt: 0, opened: 0 })

const state = perRole(
  'chargeGifts',
  role => ({
    gifts: rows.map(([first], type): Gift => {
      const isOnSale = role.rich && first?.[3] === ChargeGiftTriggerType.CGTT_COUNT
      return { ...waiting(type, 0), isOnSale, endsAt: isOnSale ? now() + RICH_TIME : 0 }
    }),
  }),
  { renew: addRows('gifts') },
)

const recordOf = ({ type, step, isOnSale, bought, endsAt }: Gift) => [type, step, Number(isOnSale), bought, endsAt]

/** Gifts that come on sale as a role gets on. Each step comes once, and goes when it is sold out or its time is over. */
const chargeGifts: Feature = game => {
  game.onEnter(role => {
    startSales(role)
    const onSale = state(role).gifts.filter(gift => gift.isOnSale)
    role.push(4037, `i${RECORD.repeat(onSale.length)}`, onSale.length, ...onSale.flatMap(recordOf))
  })
  game.agenda.due(firstEnd, role => {
    for (const gift of state(role).gifts) if (gift.endsAt && gift.endsAt <= now()) endSale(role, gift)
  })
}
export default chargeGifts

export const ledger: Ledger = {
  sells: rows.flat().flatMap(([, , , , , rewards]) => rewards),
}

onDeed((role, deed, num) => {
  if (role.isBot || (deed !== Deed.OpenBox && deed !== Deed.ReachLevel)) return
  for (const gift of startSales(role, deed === Deed.OpenBox ? num : 0)) tell(role, gift)
})

addChargePlan(plansFrom(FIRST_PLAN, rows), {
  mayBuy(role, { plan, level }) {
    const { isOnSale, step } = state(role).gifts[plan - FIRST_PLAN]!
    return isOnSale && step === level
  },
  deliver(role, pack) {
    const gift = state(role).gifts[pack.plan - FIRST_PLAN]!
    const [, limit, , , , rewards] = rows[gift.type]![gift.step]!
    handOver(role, rewards, 'ChargeGift', pack)
    if (++gift.bought < limit) tell(role, gift)
    else endSale(role, gift)
    // The next step may ask for nothing more than the role has.
    for (const next of startSales(role)) tell(role, next)
  },
})

function firstEnd(role: Role): number {
  const ends = role.isBot ? [] : state(role).gifts.flatMap(({ endsAt }) => endsAt || [])
  return ends.length ? Math.min(...ends) : 0
}

/** Gives the gifts that have just come on sale. */
function startSales(role: Role, chests = 0): Gift[] {
  const started: Gift[] = []
  for (const gift of state(role).gifts) {
    const row = rows[gift.type]?.[gift.step]
    if (!row || gift.isOnSale) continue
    const [level, , chestsToOpen, , seconds] = row
    if (role.level < level) continue
    gift.opened += chests
    if (gift.opened < chestsToOpen) continue
    Object.assign(gift, { isOnSale: true, endsAt: seconds && now() + seconds })
    started.push(gift)
  }
  return started
}

function endSale(role: Role, gift: Gift): void {
  tell(role, { ...gift, isOnSale: false })
  Object.assign(gift, waiting(gift.type, gift.step + 1))
}

function tell(role: Role, gift: Gift): void {
  role.push(4038, RECORD, ...recordOf(gift))
}
