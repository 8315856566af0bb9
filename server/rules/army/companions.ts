/*
 * Lets bots answer a player in an army after a short wait. arrange queues an errand in the game's
 * list, nextErrand tells when the earliest is due, and runErrands hands each due one to its
 * handler in ERRANDS. The handlers go through decide, help and apply, so bots meet the same
 * refusals as players there. stir queues an applicant, but posts a bot's own request for help at
 * once.
 */
import { say } from '../../../assets/kit/recipe'
import { ChatChannelID, ChatMsgType } from '../../../src/declarations/chat'
import { MINUTE } from '../../calendar'
import { now } from '../../clock'
import { type Game, perWorld } from '../../game'
import { luck, pick } from '../../random'
import type { Role } from '../../role'
import { botsOf } from '../social/bots'
import { speak } from '../social/chat'
import { ARMY_LEVEL, type Army, armiesOn, botsIn, findArmy, leaderOf, managersOf } from './armies'
import { help, postRequest, requestsIn } from './help'
import { apply, decide } from './members'

/** Seconds until the other players do each thing for a player. */
const DELAYS = { accept: 8, greet: 4, help: 5, apply: 20 }
type Kind = keyof typeof DELAYS

/** So many of the other players apply to an army that a player leads, as long as they find one. */
const COMPANY = 8
const MOST_WAITING = 3
/** Between two requests for help of the other players. */
const ASKING_PAUSE = 30 * MINUTE

const line = (...texts: [zh: string, tw: string, en: string]) =>
  say(...(texts.map(text => `${ChatMsgType.Normal}|${text}`) as typeof texts))
const GREETINGS = [
  line('欢迎欢迎！🎉', '歡迎歡迎！🎉', 'Welcome to the tribe! 🎉'),
  line('欢迎！宝箱升级时记得求助', '歡迎！寶箱升級時記得求助', 'Welcome! Ask for help when your chest is upgrading'),
  line('来得正好，一起打首领', '來得正好，一起打首領', 'Good to have you. The boss is waiting'),
]

/** The earliest first. */
const errands = perWorld('army.errands', () => [] as { at: number; kind: Kind; player: number; army: number }[])

/** The other players will do something for a player, in a moment. */
export function arrange(kind: Kind, player: Role, army: Army): void {
  const list = errands(player.game)
  // A repeated call neither doubles a waiting errand nor moves its time.
  if (list.some(other => other.kind === kind && other.player === player.id && other.army === army.id)) return
  list.push({ at: now() + DELAYS[kind], kind, player: player.id, army: army.id })
  list.sort((a, b) => a.at - b.at)
}

const ERRANDS: Record<Kind, (player: Role, army: Army) => void> = {
  accept(player, army) {
    const leader = leaderOf(player.game, army)
    // During the wait the lead may have passed to a player or the application may be gone; then
    // nothing happens.
    if (leader.isBot && army.applications.has(player.id)) decide(leader, army, player.id, true)
  },
  greet(player, army) {
    const random = luck('greeting', player.id, army.id)
    const speaker = army.members.has(player.id) && pick(botsIn(player.game, army), random)
    if (speaker) speak(speaker, ChatChannelID.Army + army.id, pick(GREETINGS, random)!)
  },
  help(player, army) {
    const helpers = army.requests.get(player.id)?.helpers
    const helper = helpers && botsIn(player.game, army).find(({ id }) => !helpers.includes(id))
    // A successful help returns undefined and queues the next helper, so bots come one by one, 5
    // seconds apart. The chain ends when help refuses, the request is gone or each bot has helped.
    if (helper && !help(helper, army, player.id)) arrange('help', player, army)
  },
  apply(player, army) {
    const { game } = player
    if (army.applications.size >= MOST_WAITING || botsIn(game, army).length >= COMPANY) return
    const least = Math.max(ARMY_LEVEL, army.leastLevel)
    const free = botsOf(game, army.server).filter(
      bot => bot.level >= least && !findArmy(bot) && !army.applications.has(bot.id),
    )
    const applicant = pick(free, luck('applicant', army.id, now()))
    if (applicant) apply(applicant, army)
  },
}

export const nextErrand = (game: Game): number | undefined => errands(game)[0]?.at

export function runErrands(game: Game): void {
  while ((nextErrand(game) ?? Number.POSITIVE_INFINITY) <= now()) {
    // The errand leaves the list before it runs. The help handler arranges the same kind for the
    // same player and army again, and arrange would drop that as a duplicate if the old entry were
    // still there.
    const errand = errands(game).shift()!
    const player = game.roleById(errand.player)!
    // An army that was dissolved during the wait isn't found, and its errand lapses.
    const army = armiesOn(game, player.server).find(({ id }) => id === errand.army)
    if (army) ERRANDS[errand.kind](player, army)
  }
}

/** A player who looks into the camp finds it alive: someone needs help, and someone else wants to join. */
export function stir(player: Role, army: Army): void {
  const { game } = player
  if (!leaderOf(game, army).isBot && managersOf(game, army).includes(player)) arrange('apply', player, army)
  const requests = requestsIn(game, army)
  // A bot's request runs for 2 hours but blocks a new one for just 30 minutes, so about four can
  // stand side by side.
  if (requests.some(([asker, { time }]) => asker.isBot && now() < time + ASKING_PAUSE)) return
  const idle = botsIn(game, army).filter(bot => !requests.some(([asker]) => asker === bot))
  const asker = pick(idle, luck('asker', army.id, now()))
  if (asker) postRequest(asker, army)
}
