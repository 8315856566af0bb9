/*
 * Counts what a role does on a weekend (days signed in, money topped up, gold spent) and lets it
 * claim the rows it has reached or exchange goods. Deeds raise the counts in the weekend's record,
 * and each change is told to the client at once. Requests come in through one message and go
 * either to a claim or to an exchange. Whether a row can be claimed is worked out in one place,
 * which the messages, the claims and the closing mail share. Exchanges are counted twice, for the
 * day and for the weekend, as an offer may be limited by either.
 */
import { say } from '../../../assets/kit/recipe'
import { levelOf } from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/minigame/config_weekend_activity'
import {
  CLAIM_TYPES,
  ClaimRowsOf,
  type ClaimType,
  ExchangeRowsOf,
  NO_WEEKEND,
  RandBuffType,
  ShopExchangeLimitType,
  STATUS_COUNTS,
  ViewType,
  type Weekend,
} from '../../../src/declarations/features/weekend'
import { RewardStatus } from '../../../src/declarations/features/welfare'
import { IconType } from '../../../src/declarations/IconType'
import { MoneyID } from '../../../src/declarations/money'
import { StructSize } from '../../../src/net/StructSize'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { sumsOf, takeAll } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { handOver, padded } from '../../rules/economy/offers'
import { addSaleBonus } from '../../rules/hunting/hunter'
import { Refusal, refuse } from '../../rules/notices'
import { Deed, onDeed } from '../../rules/progress/deeds'
import { perDay, perPeriod } from '../../rules/schedule/days'
import { buffIndex, weekendAt, weekendIndex, weekendPercent } from '../../rules/schedule/weekends'
import { sendMail } from '../../rules/social/mail'

/** For each `ClaimType`: the days or shells counted, and the rows claimed. */
interface Camper {
  lists: { amount: number; claimed: number[] }[]
  /**
   * Exchanges of the whole weekend by row of the shop, padded to a fixed length because the
   * message has a fixed number of fields.
   */
  exchanged: number[]
}

const { RS_UNREACH, RS_CAN_GET, RS_ALREADY_GET } = RewardStatus
const GOODS = StructSize.MAX_WEEKEND_ACTIVITY_SHOP_ITEM_NUM
const LEVEL = levelOf(IconType.WeekendActivity)
/**
 * The message for a single list has this number plus its `ClaimType`, so the numbers depend on the
 * values of that enum.
 */
const FIRST_CHANGE = 5496
const REASON = 'WeekendActivity'
const LEFT_OVER = {
  title: say('周末未领取的奖励', '週末未領取的獎勵', 'Left over from the weekend'),
  text: say(
    '周末活动已经结束，这些是你还没有领取的奖励。',
    '週末活動已經結束，這些是你還沒有領取的獎勵。',
    'The weekend is over. Here is what you had earned and not yet claimed.',
  ),
}

/**
 * One record per weekend index. The lists are made in the order of `CLAIM_TYPES` but looked up by
 * type, so that order has to match the enum's values. When the index has changed, the last
 * function gets the old record and mails what was reached and not claimed.
 */
const camper = perPeriod<Camper>(
  'weekend',
  role => weekendIndex(role.game),
  () => ({ lists: CLAIM_TYPES.map(() => ({ amount: 0, claimed: [] })), exchanged: padded([], GOODS) }),
  (role, old, index) => {
    // Takes the index of the record that ends, since the current one may already belong to another
    // weekend or to none.
    const weekend = weekendAt(index)
    const goods = CLAIM_TYPES.flatMap(type =>
      ClaimRowsOf(weekend, type).flatMap(([, rewards], row) =>
        statusesOf(weekend, old, type)[row] === RS_CAN_GET ? rewards : [],
      ),
    )
    // Rewards of several rows may hold the same good, so they are summed first. A role still below
    // the level gets no mail, though its deeds were counted.
    if (goods.length && role.level >= LEVEL) sendMail(role, { ...LEFT_OVER, goods: [...sumsOf(goods)] })
  },
)
/**
 * Kept apart from the weekend's record so that these counts start from zero on Sunday.
 */
const today = perDay('weekend.day', () => ({ exchanged: padded([], GOODS) }))

/**
 * For a role below the level it is as if no weekend ran: requests are refused and the client is
 * told `NO_WEEKEND`. Counting does not go through here.
 */
const indexFor = (role: Role) => (role.level < LEVEL ? NO_WEEKEND : weekendIndex(role.game))

/** Each Saturday and Sunday. What a role does counts also before its level lets it in. */
const weekendCamp: Feature = game => {
  game.onEnterAndNewDay(tell)
  game.on(5490, (role, message) => {
    const [type, row] = message.ReadFMT('ii')
    const weekend = weekendAt(indexFor(role))
    // An unknown type has to stop here, because `claim` would look up a list that does not exist.
    if (!weekend || !(type in ViewType)) return refuse(role, Refusal.NotNow)
    const refusal = type === ViewType.Exchange ? exchange(role, weekend, row) : claim(role, weekend, type, row)
    if (refusal) refuse(role, refusal)
  })
}
export default weekendCamp

const rewardsOf = (type: ClaimType) =>
  table.activity_info.flatMap(weekend => ClaimRowsOf(weekend, type).flatMap(([, rewards]) => rewards))
const exchanges = table.activity_info.flatMap(ExchangeRowsOf)

export const ledger: Ledger = {
  gives: [...rewardsOf(ViewType.Sign), ...rewardsOf(ViewType.Consume), ...exchanges.map(([id]) => id)],
  sells: rewardsOf(ViewType.Recharge),
  takes: exchanges.map(([, , , , id]) => id),
}

// Passed as a function of the role, so the bonus is worked out from the game's current weekend and
// not fixed at loading.
addSaleBonus(role => 100 * weekendPercent(role.game, RandBuffType.RBT_HUNTTING))

// Checks the weekend itself and not the level, so days and spending count before the role may see
// them. Reaching the level then sends the whole state, with those counts in it.
onDeed((role, deed, num, what) => {
  if (role.isBot || weekendIndex(role.game) === NO_WEEKEND) return
  if (deed === Deed.LogIn) count(role, ViewType.Sign, num)
  else if (deed === Deed.TopUp) count(role, ViewType.Recharge, num)
  else if (deed === Deed.Spend && what === MoneyID.Gold) count(role, ViewType.Consume, num)
  else if (deed === Deed.ReachLevel && num >= LEVEL) tell(role)
})

/**
 * The amount has to grow before the message is made, as both the amount and the statuses in it are
 * read from the record.
 */
function count(role: Role, type: ClaimType, num: number): void {
  camper(role).lists[type]!.amount += num
  tellRewards(role, type)
}

/**
 * Compares the amount with the target of each row. With an amount of 1, a row with target 1 can be
 * claimed and one with target 2 is unreached. The result is padded to the fixed length the client
 * expects for this type.
 */
function statusesOf(weekend: Weekend | undefined, own: Camper, type: ClaimType): RewardStatus[] {
  const { amount, claimed } = own.lists[type]!
  const statuses = ClaimRowsOf(weekend, type).map(([target], row) => {
    // Has to come before the comparison, since a claimed row still meets its target and could be
    // claimed again.
    if (claimed.includes(row)) return RS_ALREADY_GET
    return amount >= target ? RS_CAN_GET : RS_UNREACH
  })
  return padded(statuses, STATUS_COUNTS[type])
}

function claim(role: Role, weekend: Weekend, type: ClaimType, row: number): Refusal | undefined {
  // A row number outside the list reads as undefined and is refused here too, so the lookups below
  // find their row.
  if (statusesOf(weekend, camper(role), type)[row] !== RS_CAN_GET) return Refusal.NotNow
  camper(role).lists[type]!.claimed.push(row)
  handOver(role, ClaimRowsOf(weekend, type)[row]![1], REASON)
  tellRewards(role, type)
}

/**
 * The limit is checked before anything is taken, so a refusal for lack of attempts costs nothing.
 */
function exchange(role: Role, weekend: Weekend, row: number): Refusal | undefined {
  const offer = ExchangeRowsOf(weekend)[row]
  if (!offer) return Refusal.NotNow
  // What is left of the offer after four fields is the price, as a good's id and number.
  const [id, num, limitType, limit, ...price] = offer
  const [daily, total] = [today(role).exchanged, camper(role).exchanged]
  // `SELT_0` limits the whole weekend, any other type the day. With a limit of 3 used up on
  // Saturday, the first kind stays closed on Sunday and the second opens again.
  if ((limitType === ShopExchangeLimitType.SELT_0 ? total : daily)[row]! >= limit) return Refusal.NoAttempts
  if (!takeAll(role, [price], REASON)) return Refusal.NoItems
  // Raises both counts while building the message, so the client gets the new values whichever of
  // them the limit looks at.
  role.push(5500, 'CCH', row, ++daily[row]!, ++total[row]!)
  handOver(role, [[id, num]], REASON)
}

function tellRewards(role: Role, type: ClaimType): void {
  const statuses = statusesOf(weekendAt(indexFor(role)), camper(role), type)
  // One `c` for each status: three statuses give the format `Iccc`.
  role.push(FIRST_CHANGE + type, `I${'c'.repeat(statuses.length)}`, camper(role).lists[type]!.amount, ...statuses)
}

/**
 * Sends everything at once: the buff, the weekend, the amounts, the statuses of all lists, then
 * the exchanges of the day followed by those of the weekend. The order of the writes is the layout
 * of the message.
 */
function tell(role: Role): void {
  const [index, own] = [indexFor(role), camper(role)]
  const statuses = CLAIM_TYPES.flatMap(type => statusesOf(weekendAt(index), own, type))
  role.push(5495, message => {
    message.WriteFMT('iiiII', [buffIndex(role.game), index, ...own.lists.map(({ amount }) => amount)])
    message.WriteFMT('c'.repeat(statuses.length), statuses)
    message.WriteFMT('C'.repeat(GOODS) + 'H'.repeat(GOODS), [...today(role).exchanged, ...own.exchanged])
  })
}
