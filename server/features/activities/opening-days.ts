/*
 * Gives players of a young server sign-in cards, chest tasks, gift packs and a shop with changing
 * goods. What lasts for the whole activity sits in `guest`, what starts anew each day in `today`,
 * both kept per role. Requests check a status or limit, change that state, hand the goods over and
 * push the new state to the client. Gift packs come in through the charge plan instead, and task
 * progress through deeds. When the activity is over, rewards for finished but unclaimed tasks are
 * sent on by the day change.
 */
import { say } from '../../../assets/kit/recipe'
import { levelOf } from '../../../assets/tables/config_icons'
import table, { OPEN_CHESTS } from '../../../assets/tables/config_kaifu_activity'
import { CHARGE_PLAN_TYPE } from '../../../src/declarations/charge'
import { RewardStatus } from '../../../src/declarations/features/welfare'
import { IconType } from '../../../src/declarations/IconType'
import { MoneyID } from '../../../src/declarations/money'
import { StructSize } from '../../../src/net/StructSize'
import { dayOf, timeOfDay } from '../../calendar'
import { now } from '../../clock'
import type { Feature, Game } from '../../game'
import { drawSome, luck } from '../../random'
import { perRole, type Role } from '../../role'
import { addChargePlan } from '../../rules/economy/charges'
import type { Ledger } from '../../rules/economy/ledger'
import { handOver, padded, plansFrom } from '../../rules/economy/offers'
import { pay } from '../../rules/economy/wallet'
import { boxes } from '../../rules/hero/boxes'
import { answerRequest, Refusal, type Request } from '../../rules/notices'
import { Deed, onDeed } from '../../rules/progress/deeds'
import { perPeriod, serverDay } from '../../rules/schedule/days'
import { sendLeftOver } from '../../rules/social/left-over'

const { RS_UNREACH, RS_CAN_GET, RS_ALREADY_GET } = RewardStatus
const { MAX_KAIFU_BOX_TASK_NUM: TASKS, MAX_KAIFU_GIFT_NUM: COUNTS, MAX_KAIFU_SHOP_ITEM_NUM: SLOTS } = StructSize
const FIRST_GIFT = CHARGE_PLAN_TYPE.CPT_KAIFU_GIFT_BEGIN
const LEVEL = levelOf(IconType.KaifuActivity)
/** The countdown ends at the server's opening hour of this day; the rest of it is grace. */
const LAST_DAY = table.seven_day_open_kaifu_days + 1
const REASON = 'KaifuActivity'
const { seven_day_reward_info: cards, box_task_info: tasks, item_pool: pool } = table
const gifts = table.gift_info.default!

/**
 * `signed` is both the number of cards taken and the index of the next one. `claimed` holds
 * indexes into the task table, and `gifts` counts purchases by plan number less FIRST_GIFT.
 */
const guest = perRole('openingDays', () => ({
  signed: 0,
  opened: 0,
  claimed: new Set<number>(),
  gifts: padded([], COUNTS),
}))
const today = perPeriod(
  'openingDays.day',
  () => dayOf(now()),
  () => ({ hasSigned: false, refreshes: 0, bought: padded([], COUNTS) }),
  (role, _, day) => {
    // Goes on only if the activity is over now but was still running on the day passed in. Day
    // changes within the run send nothing, as the tasks can still be claimed by hand.
    if (role.level < LEVEL || isRunning(role.game) || !isRunning(role.game, timeOfDay(day))) return
    // taskStatus can't be used here: once the activity is over it reports a finished task as
    // RS_UNREACH.
    const isLeft = (target: number, index: number) =>
      progressOf(role, index) >= target && !guest(role).claimed.has(index)
    const left = tasks.flatMap(([, target, rewards], index) => (isLeft(target, index) ? rewards : []))
    sendLeftOver(role, say('开箱有礼', '開箱有禮', 'the chest tasks'), left)
  },
)

/**
 * LAST_DAY itself still counts. With 7 days in the table LAST_DAY is 8, so server day 8 is running
 * and day 9 is not.
 */
const isRunning = (game: Game, time = now()) => serverDay(game, time) <= LAST_DAY

/** The activity of a server's first days. Its cards go by the days on which the player came. */
const openingDays: Feature = game => {
  // Whether the activity runs is asked at each message, so the handlers can stay registered when
  // it ends.
  const on = (id: number, request: Request) =>
    game.on(id, (role, message) =>
      answerRequest(role, LEVEL, isRunning(game) ? request : undefined, message.ReadFMT('i')[0]),
    )
  on(6370, signIn)
  on(6371, claimTask)
  on(6372, refresh)
  on(6373, buy)
  for (const tell of [tellSign, tellTasks, tellGifts, tellShop]) game.onEnterAndNewDay(tell)
}
export default openingDays

export const ledger: Ledger = {
  gives: [...cards.flat(), ...tasks.flatMap(([, , rewards]) => rewards), ...pool.map(([id]) => id)],
  sells: gifts.flatMap(([, , rewards]) => rewards),
  takes: [MoneyID.Gold],
}

/**
 * Having taken every card also reads as RS_ALREADY_GET. This keeps `signed` below cards.length
 * whenever signIn goes on, so its card lookup finds one.
 */
function signStatus(role: Role): RewardStatus {
  if (today(role).hasSigned || guest(role).signed === cards.length) return RS_ALREADY_GET
  return isRunning(role.game) ? RS_CAN_GET : RS_UNREACH
}

function signIn(role: Role): Refusal | undefined {
  if (signStatus(role) !== RS_CAN_GET) return Refusal.NotNow
  today(role).hasSigned = true
  // Pays the card at the old count and then moves on: with `signed` at 2, cards[2] is handed over
  // and `signed` becomes 3.
  handOver(role, cards[guest(role).signed++]!, REASON)
  tellSign(role)
}

function tellSign(role: Role): void {
  role.push(6390, 'hh', signStatus(role), guest(role).signed)
}

/**
 * Chest tasks count the chests opened during the activity. The others read the box level, which is
 * stored one lower than the targets count it: a stored 4 is progress 5.
 */
const progressOf = (role: Role, index: number) =>
  tasks[index]![0] === OPEN_CHESTS ? guest(role).opened : boxes(role).level + 1

function taskStatus(role: Role, index: number): RewardStatus {
  if (guest(role).claimed.has(index)) return RS_ALREADY_GET
  return isRunning(role.game) && progressOf(role, index) >= tasks[index]![1] ? RS_CAN_GET : RS_UNREACH
}

function claimTask(role: Role, index: number): Refusal | undefined {
  // The index comes from the client, so the row must be known to exist before taskStatus reads its
  // target.
  if (!tasks[index] || taskStatus(role, index) !== RS_CAN_GET) return Refusal.NotNow
  guest(role).claimed.add(index)
  handOver(role, tasks[index][2], REASON)
  tellTask(role, index)
}

onDeed((role, deed, num) => {
  if (role.isBot || !isRunning(role.game) || (deed !== Deed.OpenBox && deed !== Deed.ReachBoxLevel)) return
  const isOpening = deed === Deed.OpenBox
  // Must be read before the count is raised. For a box level, `num` is the level reached, so the
  // one before it is num - 1.
  const before = isOpening ? guest(role).opened : num - 1
  if (isOpening) guest(role).opened += num
  // Tells only tasks of the deed's own sort that were unfinished before it. With 9 chests opened
  // and 3 more, a target of 10 is told with progress 12, while a target of 9 was met earlier and
  // is left out.
  for (const [index, [type, target]] of tasks.entries())
    if ((type === OPEN_CHESTS) === isOpening && before < target) tellTask(role, index)
})

function tellTask(role: Role, index: number): void {
  role.push(6392, 'hhi', index, taskStatus(role, index), progressOf(role, index))
}

function tellTasks(role: Role): void {
  // The message holds all statuses first and then all progress, each block filled up to TASKS, so
  // a client finds task i at i and at TASKS + i.
  const each = (read: typeof progressOf) =>
    padded(
      tasks.map((_, index) => read(role, index)),
      TASKS,
    )
  role.push(6391, 'i'.repeat(2 * TASKS), ...each(taskStatus), ...each(progressOf))
}

addChargePlan(plansFrom(FIRST_GIFT, gifts), {
  // Plan numbers run on from FIRST_GIFT in table order, so the difference is the gift's index. The
  // second column of a gift is how often it may be bought in the whole activity.
  mayBuy: (role, { plan }) =>
    role.level >= LEVEL && isRunning(role.game) && guest(role).gifts[plan - FIRST_GIFT]! < gifts[plan - FIRST_GIFT]![1],
  deliver(role, pack) {
    guest(role).gifts[pack.plan - FIRST_GIFT]!++
    handOver(role, gifts[pack.plan - FIRST_GIFT]![2], REASON, pack)
    tellGifts(role)
  },
})

function tellGifts(role: Role): void {
  role.push(6393, 'c'.repeat(COUNTS), ...guest(role).gifts)
}

/** The pool's indexes, by their slot. */
function shelfOf(role: Role): number[] {
  // The shelf is not stored. It is drawn again from the role, the server day and the number of
  // refreshes, so buy and tellShop agree on it until one of these changes.
  const random = luck('bargains', role.id, serverDay(role.game), today(role).refreshes)
  return drawSome([...pool.keys()], SLOTS, index => pool[index]![4], random)
}

function refresh(role: Role): Refusal | undefined {
  const day = today(role)
  // Takes the last row whose start has been reached. With rows from 0 and from 3, the third
  // refresh (count 2) still costs the first price and the fourth the second. Without a matching
  // row it is free.
  const [, price = 0] = table.refresh_consume.findLast(([from]) => from <= day.refreshes) ?? []
  if (day.refreshes >= table.daily_refresh_count) return Refusal.NoAttempts
  // A failed payment ends the request without a refusal, and leaves the count and the shelf as
  // they were.
  if (!pay(role, 'gold', price, REASON)) return
  day.refreshes++
  // Purchases are counted by slot, and the slots now hold a new draw, so the old counts would
  // limit the wrong goods.
  day.bought.fill(0)
  tellShop(role)
}

function buy(role: Role, slot: number): Refusal | undefined {
  // A slot outside the shelf becomes index -1, which finds no goods and is refused.
  const goods = pool[shelfOf(role)[slot] ?? -1]
  if (!goods) return Refusal.NotNow
  const [[id, num, price, , , limit], { bought }] = [goods, today(role)]
  if (bought[slot]! >= limit) return Refusal.NoAttempts
  if (!pay(role, 'gold', price, REASON)) return
  // Raised before it is sent, so the client gets the count including this purchase.
  role.push(6395, 'hh', slot, ++bought[slot]!)
  handOver(role, [[id, num]], REASON)
}

function tellShop(role: Role): void {
  const { refreshes, bought } = today(role)
  role.push(6394, `hh${'h'.repeat(SLOTS)}${'c'.repeat(COUNTS)}`, refreshes, SLOTS, ...shelfOf(role), ...bought)
}
