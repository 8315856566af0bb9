import { ManorChangeType as Change } from '../../../src/declarations/features/manor'
import { HOUR, MINUTE } from '../../calendar'
import { now } from '../../clock'
import { luck, pick, type Random } from '../../random'
import { perRole, type Role } from '../../role'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import { sendWorkers } from './contests'
import { OPENS_AT, tellChange } from './household'
import { openYard, replaceIdleCarts } from './supply'
import { type Cart, cartOf, freeOf, isIdle, rulesOf, tellNear, yard } from './yard'

const NEAR = 5
/** Of them at most so many are played by people; the others are drawn from this many of a like level. */
const PEOPLE = 3
const ALIKE = 15
const SEARCH_PAUSE = 2 * MINUTE
const RAID_PAUSE = { least: 15 * MINUTE, more: 45 * MINUTE }
/** How often a raided bot fights back, and within how many seconds. */
const DEFENSE = { chance: 0.35, within: 25 }

/** When a bot last looked after its manor, and when it last got all new carts. */
const chores = perRole('manor.chores', () => ({ workedAt: 0, dealtAt: now() }))
const CHORES = { work: 10 * MINUTE, deal: 6 * HOUR }

export const hasManor = (role: Role): boolean => role.level >= OPENS_AT

function shuffled(roles: Role[], random: Random): Role[] {
  const lots = new Map(roles.map(role => [role, random()]))
  return roles.toSorted((a, b) => lots.get(a)! - lots.get(b)!)
}

function neighborsOf(role: Role, random: Random): { people: Role[]; bots: Role[] } {
  const all = [...role.game.everyRole()].filter(
    other => other !== role && other.server === role.server && hasManor(other),
  )
  const gap = (other: Role) => Math.abs(other.level - role.level)
  const people = shuffled(
    all.filter(other => !other.isBot && yard(other).isDealt),
    random,
  )
  const bots = all.filter(other => other.isBot).sort((a, b) => gap(a) - gap(b))
  return {
    people: people.sort((a, b) => Number(!a.line) - Number(!b.line)),
    bots: shuffled(bots.slice(0, ALIKE), random),
  }
}

export function findNear(role: Role): void {
  const { people, bots } = neighborsOf(role, luck('near', role.id, now()))
  yard(role).near = [...people.slice(0, PEOPLE), ...bots].slice(0, NEAR).map(({ id }) => id)
  tellNear(role)
}

export const searchNear: Request = role => {
  const state = yard(role)
  if (now() < state.nextSearchAt) return [Refusal.Wait, state.nextSearchAt - now()]
  state.nextSearchAt = now() + SEARCH_PAUSE
  findNear(role)
  tellChange(role, Change.CT_NEXT_SEARCH_NEAR_USER_TIME, state.nextSearchAt)
  did(role, Deed.SearchNear)
  return undefined
}

const someOf = (bot: Role, cart: Cart, random: Random) =>
  Math.min(freeOf(bot), rulesOf(cart)[2], 1 + Math.floor(2 * random()))

/** A bot's manor lives while somebody looks at it: it has carts, and workers on the best of them. */
export function enliven(bot: Role): void {
  openYard(bot)
  const state = chores(bot)
  if (now() >= state.dealtAt + CHORES.deal) {
    state.dealtAt = now()
    replaceIdleCarts(bot)
  }
  if (now() < state.workedAt + CHORES.work || yard(bot).carts.some(cart => cart.owner.count)) return
  state.workedAt = now()
  const [best] = yard(bot)
    .carts.filter(isIdle)
    .sort((a, b) => b.level - a.level)
  if (best) sendWorkers(bot, bot, best.key, someOf(bot, best, luck('work', bot.id, now())))
}

/** A bot may notice a raid, and then sends as many workers as it takes, if it has them. */
export function provoke(bot: Role, key: number): void {
  const cart = cartOf(bot, key)
  const random = luck('defense', bot.id, key, now())
  if (!cart || random() >= DEFENSE.chance) return
  bot.game.agenda.after(Math.ceil(DEFENSE.within * random()), () => {
    const lacking = cart.snatcher.count - cart.owner.count
    if (cartOf(bot, key) === cart && lacking > 0) sendWorkers(bot, bot, key, Math.min(lacking, freeOf(bot)))
  })
}

export function expectRaid(role: Role): void {
  yard(role).nextRaidAt ||= now() + RAID_PAUSE.least + Math.floor(RAID_PAUSE.more * luck('raid', role.id, now())())
}

/** A neighbor tries a cart that nobody pulls. Newcomers are left alone, and who is away suffers one raid at most. */
export function raid(role: Role): void {
  const state = yard(role)
  const random = luck('raider', role.id, now())
  const bot = neighborsOf(role, random).bots.find(other => freeOf(other) > 0)
  const cart = pick(state.carts.filter(isIdle), random)
  state.nextRaidAt = 0
  if (bot && cart && !state.protection) sendWorkers(bot, role, cart.key, someOf(bot, cart, random))
  if (role.line) expectRaid(role)
}
