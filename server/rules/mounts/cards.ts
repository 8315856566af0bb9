/*
 * Deals a role a hand of three mount cards, replaces it for coins or gold, and sells single cards
 * from it. The hand, the score and the mark of a first visit live in `offer`, apart from the
 * stable. `draw` stays closed until a first card is bought; that purchase is free and brings the
 * welcome goods. Both requests finish the checks that can refuse before they touch the hand, so a
 * refusal leaves it as it was.
 */
import { MountRefusal } from '../../../assets/errorcodes/mount'
import { mountItem } from '../../../assets/mounts/herd'
import table from '../../../assets/tables/config_mount_view'
import { MountDrawType, RED_DRAW_COLOR } from '../../../src/declarations/features/mounts'
import { MoneyID } from '../../../src/declarations/money'
import { StructSize } from '../../../src/net/StructSize'
import { now } from '../../clock'
import { perRole, type Role } from '../../role'
import { type Good, give, showRewards, takeAll } from '../economy/goods'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import {
  addMount,
  breedOf,
  drawsToday,
  foal,
  foalOfColor,
  kinds,
  type Mount,
  stable,
  tellStable,
  writeCard,
} from './stable'

const [DRAW_ITEM, FULL_SCORE] = table.mount_draw_item_info
/** One of each build that walks. */
const FIRST_CHOICE = kinds.slice(1, 4)
/** Seconds from one free draw to the next. */
export const FREE_DRAW_WAIT = 2 * 3600
const RICH_CHOICE = [7, 2, 5].map(place => kinds[place]!)
/** Enough to try everything: some levels, a second card, and a foal to advance. */
export const WELCOME: Good[] = [
  [table.food_item_id, 120],
  [table.mount_buy_item_id, 10],
  [mountItem(kinds[0]!), 1],
]

/** Without a mount it offers the draw item. */
interface Card {
  mount: Mount | null
  isBought: boolean
}
const cardOf = (mount: Mount | null): Card => ({ mount, isBought: false })
const itemOn = ({ mount }: Card) => (mount ? 0 : DRAW_ITEM)

const offer = perRole('mounts.cards', (role, random) => ({
  isFirst: !role.isSeasoned,
  score: role.rich ? 60 : 0,
  cards: (role.rich ? RICH_CHOICE : FIRST_CHOICE).map(id => cardOf(foal(id, random))),
}))

export function tellCards(role: Role): void {
  const { isFirst, score, cards } = offer(role)
  const { level, freeDrawAt } = stable(role)
  role.push(3104, message => {
    message.WriteFMT('iiII', [Number(isFirst), score, freeDrawAt, 0])
    for (const [index, { mount }] of cards.entries()) writeCard(message, index, mount, level)
    // The format has room for three flags and three items, so a hand must hold three cards.
    message.WriteFMT('iiiiii', [...cards.map(({ isBought }) => Number(isBought)), ...cards.map(itemOn)])
  })
}

/** The rates are percents, from color 1 on. */
function rollColor(rates: number[]): number {
  // The roll is scaled to the sum, so the rates need not add up to 100. With 70, 25 and 5, a roll
  // of 80 leaves 10 after the first, falls below zero at the second, and gives color 2.
  let left = Math.random() * rates.reduce((sum, rate) => sum + rate)
  for (const [i, rate] of rates.entries()) {
    left -= rate
    if (left < 0) return i + 1
  }
  return rates.length
}

export const draw: Request = (role, type) => {
  const [own, row] = [offer(role), table.mount_draw[type]]
  if (!row || own.isFirst) return Refusal.NotNow
  const [coins, gems, score, limit, rates] = row
  const isCoin = type === MountDrawType.MDT_COIN
  // The free draw is tried first, so it neither costs anything nor counts toward the day's limit.
  // The limit is tested before `takeAll`, which keeps a refused draw from being paid.
  if (isCoin && stable(role).freeDrawAt <= now()) stable(role).freeDrawAt = now() + FREE_DRAW_WAIT
  else if (drawsToday(role).counts[type]! >= limit) return Refusal.NoAttempts
  else if (takeAll(role, [isCoin ? [MoneyID.Coin, coins] : [MoneyID.Gold, gems]])) drawsToday(role).counts[type]!++
  else return Refusal.NoItems
  own.cards = Array.from({ length: StructSize.MAX_MOUNT_DRAW_NUM }, () => cardOf(foalOfColor(rollColor(rates))))
  // The score of earlier draws decides, before this draw adds its own. If a full score were 100, a
  // role at 105 would get the draw item as its second card and keep 5.
  if (own.score >= FULL_SCORE) {
    own.score -= FULL_SCORE
    own.cards[1] = cardOf(null)
  }
  own.score += score
  tellStable(role)
  tellCards(role)
  did(role, Deed.DrawMounts)
}

export const buyCard: Request = (role, index) => {
  const own = offer(role)
  const card = own.cards[index]
  if (!card || card.isBought) return Refusal.NotNow
  const { mounts, slots, level } = stable(role)
  const { mount } = card
  // A first purchase skips this test, as `addMount` adds a slot when there is none.
  if (mount && !own.isFirst && mounts.size >= slots) return MountRefusal.StableFull
  const price = table.mount_price[(mount ? breedOf(mount).color : RED_DRAW_COLOR) - 1]!
  if (!own.isFirst && !takeAll(role, [[table.mount_buy_item_id, price]])) return Refusal.NoItems
  card.isBought = true
  const bought: Good = [mount ? mountItem(mount.id) : DRAW_ITEM, 1]
  if (mount) {
    // The card stays in the hand, so the stable gets a copy; otherwise advancing or feeding the
    // mount would alter the card too.
    addMount(role, { ...mount })
    did(role, Deed.BuyMount)
  } else give(role, [bought], '', false)
  if (own.isFirst) {
    // Cleared before `tellCards`, which sends this flag.
    own.isFirst = false
    give(role, WELCOME, '', false)
    tellCards(role)
    showRewards(role, [bought, ...WELCOME])
    return
  }
  role.push(3105, message => {
    writeCard(message, index, mount, level)
    message.WriteFMT('ii', [1, itemOn(card)])
  })
  showRewards(role, [bought])
}
