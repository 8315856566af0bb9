/*
 * Hands out the daily hunting packs and the month card, by request where nothing is paid and by
 * charge plan where something is. Packs taken and the card's daily claim are kept per day, while
 * the time of purchase and the end of the discount belong to the player for longer. Free and paid
 * packs meet in givePack, so one flag limits both to once a day.
 */
import { LodgeRefusal } from '../../../assets/errorcodes/lodge'
import table from '../../../assets/tables/minigame/pet/config_pet'
import { CHARGE_PLAN_TYPE as Plan } from '../../../src/declarations/charge'
import { HuntingGiftStatus, RewardStatus } from '../../../src/declarations/features/hunting'
import { CARD_DAYS } from '../../../src/declarations/features/lodge'
import { StructSize } from '../../../src/net/StructSize'
import { DAY, dayOf } from '../../calendar'
import { now } from '../../clock'
import { perRole, type Role } from '../../role'
import { addChargePlan, type Pack } from '../economy/charges'
import { handOver, padded, plansFrom } from '../economy/offers'
import { OPENS_AT } from '../hunting/hunter'
import { Refusal, type Request } from '../notices'
import { Deed, onDeed } from '../progress/deeds'
import { perDay } from '../schedule/days'

const { daily_gift_info: packs, month_card_info } = table
/**
 * Plans of the packs follow on from this one, so plan - FIRST_PACK is the place in packs:
 * FIRST_PACK + 2 is place 2.
 */
const FIRST_PACK = Plan.CPT_HUNTING_DAILY_GIFT_BENGIN
const SLOTS = StructSize.MAX_HUNTING_DAILY_GIFT_NUM
/** From the moment at which hunting opens. */
const DISCOUNT_TIME = 3 * DAY

const card = perRole('lodge.card', role => ({ boughtAt: role.rich ? now() : 0, discountEndsAt: 0 }))
const today = perDay('lodge.packs', () => ({ taken: packs.map(() => 0), isCardClaimed: false }))

/**
 * Counts calendar days, not hours, and the day of purchase is the first. With 30 card days, a
 * difference of 29 still holds and 30 does not. A boughtAt of 0 means no card.
 */
const hasCard = (role: Role) => card(role).boughtAt > 0 && dayOf(now()) - dayOf(card(role).boughtAt) < CARD_DAYS

export function tellPacks(role: Role): void {
  role.push(3179, 'c'.repeat(SLOTS), ...padded(today(role).taken, SLOTS))
}

export function tellCard(role: Role): void {
  const own = card(role)
  // Starts the discount once, the first time this runs at the needed level. An end that has passed
  // is still nonzero, so the discount does not start again.
  if (role.level >= OPENS_AT) own.discountEndsAt ||= now() + DISCOUNT_TIME
  const daily = today(role).isCardClaimed ? RewardStatus.RS_ALREADY_GET : RewardStatus.RS_CAN_GET
  if (hasCard(role)) role.push(3180, 'iIIi', HuntingGiftStatus.GS_ALREADY_BUY, 0, own.boughtAt, daily)
  else role.push(3180, 'iIIi', HuntingGiftStatus.GS_CAN_BUY, own.discountEndsAt, 0, RewardStatus.RS_UNREACH)
}

function givePack(role: Role, place: number, paid?: Pack): undefined {
  today(role).taken[place] = 1
  handOver(role, packs[place]![2], 'OnHuntingPack', paid)
  tellPacks(role)
}

export const takeFreePack: Request = (role, plan) => {
  const place = plan - FIRST_PACK
  // A plan outside the packs gives undefined, which is not 0 either, so it is refused together
  // with the packs that cost something.
  if (packs[place]?.[0] !== 0) return Refusal.NotNow
  return today(role).taken[place] ? LodgeRefusal.Taken : givePack(role, place)
}

export const claimCard: Request = role => {
  if (!hasCard(role)) return Refusal.NotNow
  if (today(role).isCardClaimed) return LodgeRefusal.Taken
  // Set before the reward is handed over, so that tellCard reports it as claimed and a repeated
  // request is refused.
  today(role).isCardClaimed = true
  handOver(role, month_card_info.daily_reward, 'OnHuntingCard')
  tellCard(role)
  return undefined
}

addChargePlan(plansFrom(FIRST_PACK, packs), {
  mayBuy: (role, { plan }) => role.level >= OPENS_AT && !today(role).taken[plan - FIRST_PACK],
  deliver: (role, pack) => givePack(role, pack.plan - FIRST_PACK, pack),
})

addChargePlan([Plan.CPT_HUNTING_MONTH_CARD, Plan.CPT_HUNTING_MONTH_CARD_DISCOUNT], {
  // A running card blocks both plans. Until tellCard has set discountEndsAt it is 0, and the
  // discounted plan cannot be bought.
  mayBuy: (role, { plan }) =>
    role.level >= OPENS_AT &&
    !hasCard(role) &&
    (plan === Plan.CPT_HUNTING_MONTH_CARD || now() < card(role).discountEndsAt),
  deliver(role, pack) {
    card(role).boughtAt = now()
    handOver(role, month_card_info.buy_reward, 'OnHuntingCard', pack)
    tellCard(role)
  },
})

// Once the discount has an end, reaching further levels sends nothing from here.
onDeed((role, deed) => {
  if (deed === Deed.ReachLevel && role.level >= OPENS_AT && !card(role).discountEndsAt) tellCard(role)
})
