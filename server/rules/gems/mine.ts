/*
 * Runs the gem mine: a chain of fights fought in order, with chapter rewards, a daily gift, a shop
 * and a lottery beside it. The count of sections won is the thread through all of it, as it picks
 * the next fight and opens rewards, shop goods and better draw pools. A second state holds what
 * counts per day. Requests check their conditions first, then take the price, and only then change
 * state and hand out goods.
 */
import { GemRefusal } from '../../../assets/errorcodes/gems'
import { dailyReward } from '../../../assets/gems/mine'
import { gemId, LEVELS, SUITS, stones } from '../../../assets/gems/stones'
import table from '../../../assets/tables/config_gemstone'
import { FBType } from '../../../src/declarations/battle'
import { MAX_FB_SECTION_NUM, type Position, TEN_DRAWS } from '../../../src/declarations/features/gemstones'
import { MoneyID } from '../../../src/declarations/money'
import { pick } from '../../random'
import { grown, perRole, type Role } from '../../role'
import { type Good, give, showRewards, takeAll } from '../economy/goods'
import { fight, monster } from '../fights/fight'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import { perDay } from '../schedule/days'
import { hasRoomFor, OPENS_AT } from './gems'

const { fb_info, draw_info, shop_info } = table
/** Other players and the rich role have this much of the way before them at the least. */
const SEASONED_SECTIONS = 44
/**
 * Weights of the levels 1, 2 and 3 for an ordinary draw. They add up to 100, so level 3 comes in
 * 12 of 100.
 */
const LEVEL_ODDS = [55, 33, 12]

/** `passed` counts the sections won, `draws` those since the last lucky one. */
export const mine = perRole(
  'gems.mine',
  role => ({
    passed: grown(role, OPENS_AT, SEASONED_SECTIONS),
    claimed: new Set(role.rich ? [0, 1, 2, 3] : []),
    draws: 0,
  }),
  { regrows: true },
)
/**
 * `goldDraws` counts single gems, not requests.
 */
const today = perDay('gems.day', () => ({ won: 0, bought: 0, hasGift: false, goldDraws: 0 }))

/**
 * With 5 attempts a day, 2 bought and 4 won, 3 are left.
 */
const attemptsOf = (role: Role) => fb_info.daily_pass_num + today(role).bought - today(role).won
/**
 * Chapters and sections both count from 1: at 10 sections to a chapter, [3, 4] is reached with 24
 * sections won.
 */
const hasReached = (role: Role, [chapter, section]: Position) =>
  mine(role).passed >= (chapter - 1) * MAX_FB_SECTION_NUM + section

export function tellMine(role: Role): void {
  const { bought, hasGift } = today(role)
  // Sent as the index of the last section won, so -1 before the first victory.
  role.push(1841, 'hcci', mine(role).passed - 1, attemptsOf(role), bought, Number(hasGift))
}

export function tellClaimed(role: Role): void {
  const { claimed } = mine(role)
  // The format grows with the set, one letter for each claimed chapter: two of them make `iCC`.
  role.push(1842, `i${'C'.repeat(claimed.size)}`, claimed.size, ...claimed)
}

export const tellDraws = (role: Role): void => role.push(1844, 'hh', today(role).goldDraws, mine(role).draws)

/**
 * Gives undefined, so that a request can return it directly as its success.
 */
function reward(role: Role, goods: readonly Good[], reason: string): undefined {
  give(role, goods, reason, false)
  showRewards(role, goods)
}

/** Only a victory uses up an attempt. */
export const challenge: Request = role => {
  // The count of sections won is also the index of the next one. Past the last section there is no
  // entry, and the challenge is refused.
  const index = mine(role).passed
  const section = fb_info.pass_info[index]
  if (!section) return Refusal.NotNow
  if (attemptsOf(role) <= 0) return Refusal.NoAttempts
  // Asked before the fight, since a gem won with a full bag would go out by mail.
  if (!hasRoomFor(role, 1)) return GemRefusal.BagFull
  const [, , dweller, goods] = section
  const { won } = fight(
    role,
    { fighters: [monster(dweller)] },
    { type: FBType.FT_GEMSTONE_FB, result: report => ['hh', index, Number(report.won)] },
  )
  if (!won) return undefined
  // Progress and rewards must follow the fight's own messages, because the screens show them when
  // its result closes.
  mine(role).passed++
  today(role).won++
  tellMine(role)
  give(role, goods, 'GemMine', false)
  did(role, Deed.WinGemSection)
  return undefined
}

export const buyAttempt: Request = role => {
  const price = fb_info.buy_daily_pass_num_need_gold[today(role).bought]
  // The price list is also the daily limit: when no price is left, no more can be bought.
  if (price === undefined) return Refusal.NoAttempts
  // Once every section is won, an attempt would be gold spent on nothing.
  if (mine(role).passed >= fb_info.pass_info.length) return Refusal.NotNow
  if (!takeAll(role, [[MoneyID.Gold, price]], 'GemAttempt')) return Refusal.NoItems
  today(role).bought++
  tellMine(role)
  return undefined
}

export const claimChapter: Request = (role, index) => {
  // An unknown index leaves both parts undefined and is refused below.
  const [need, goods] = fb_info.chapter_reward[index] ?? []
  const { claimed } = mine(role)
  if (!need || !goods || !hasReached(role, need) || claimed.has(index)) return Refusal.NotNow
  claimed.add(index)
  role.push(1843, 'i', index)
  return reward(role, goods, 'GemChapter')
}

export const claimGift: Request = role => {
  if (today(role).hasGift) return Refusal.NotNow
  today(role).hasGift = true
  tellMine(role)
  // Only full chapters count: at 10 sections each, 25 won give the reward for 2. The gift can be
  // had with none finished, too.
  return reward(role, dailyReward(Math.floor(mine(role).passed / MAX_FB_SECTION_NUM)), 'GemDaily')
}

export const buyGem: Request = (role, suit_index, goods_index) => {
  const goods = shop_info.item_pool[suit_index]?.[goods_index]
  if (!goods || !hasReached(role, goods[1])) return Refusal.NotNow
  if (!hasRoomFor(role, 1)) return GemRefusal.BagFull
  const [id, , price] = goods
  // Goods hold an id, the position that opens them and a price. The price is taken last, so no
  // refusal can follow a payment.
  return takeAll(role, [price], 'GemShop') ? reward(role, [[id, 1]], 'GemShop') : Refusal.NoItems
}

/** From 1, each as likely as its odds. */
function roll(odds: readonly number[]): number {
  let left = Math.random() * odds.reduce((sum, one) => sum + one)
  // The first weight that pushes the rest below zero wins: for 55, 33, 12 and a start of 60, 5 is
  // left after the first and the second goes below, giving 2. Should none do so through rounding,
  // 0 falls back to the last.
  return odds.findIndex(one => (left -= one) < 0) + 1 || odds.length
}

function drawGem(role: Role, guarantee: number, odds: readonly number[]): Good {
  const state = mine(role)
  const isLucky = state.draws >= guarantee
  // Only a guaranteed draw resets the count; a top gem rolled by chance doesn't. With a guarantee
  // of 50, the draw after 50 ordinary ones is the lucky one, with the highest star and level.
  state.draws = isLucky ? 0 : state.draws + 1
  const [star, level] = isLucky ? [odds.length, LEVELS.length] : [roll(odds), roll(LEVEL_ODDS)]
  return [gemId({ pos_type: pick([...stones.keys()])!, suit_id: pick(SUITS)!, star, level }), 1]
}

export const draw: Request = (role, count, useGold) => {
  if (![1, TEN_DRAWS].includes(count) || !hasReached(role, draw_info.need_chapter)) return Refusal.NotNow
  if (useGold && today(role).goldDraws + count > draw_info.max_daily_use_gold_num) return Refusal.NoAttempts
  if (!hasRoomFor(role, count)) return GemRefusal.BagFull
  // Takes the last pool reached, so pools must be listed by rising need, and the first must be
  // open by the time `need_chapter` is.
  const [, [ticket, tickets], gold, guarantee, odds] = draw_info.draw_pool.findLast(([need]) => hasReached(role, need))!
  // The discount lowers only the gold price; tickets are always paid for the full count.
  const paid = count === TEN_DRAWS ? draw_info.ten_times_use_gold_discount : count
  if (!takeAll(role, [useGold ? [MoneyID.Gold, gold * paid] : [ticket, tickets * count]], 'GemDraw'))
    return Refusal.NoItems
  if (useGold) today(role).goldDraws += count
  // The gems are drawn one after another on the same counter, so the guarantee can fall in the
  // middle of a ten-draw.
  const goods = Array.from({ length: count }, () => drawGem(role, guarantee, odds))
  tellDraws(role)
  did(role, Deed.DrawGems, count)
  return reward(role, goods, 'GemDraw')
}
