/*
 * Plays the arena by sending client messages to a test game and checks scores, tickets, coins,
 * refusals and mails. The short helpers send a request and return the player, so calls can be
 * chained, and gain measures goods as the difference around an act. Entrants are read directly
 * where the messages do not tell enough. Openings, rewards and waiting times depend on the clock,
 * so the tests advance it between steps.
 */
import { expect, test } from 'vitest'
import { ARENA_TICKET, HONOR_TICKET } from '../../../assets/arena/goods'
import { ArenaRefusal } from '../../../assets/errorcodes/arena'
import table from '../../../assets/tables/minigame/config_arena'
import { honors } from '../../../assets/titles/titles'
import { CardType } from '../../../src/declarations/features/welfare'
import { MoneyID } from '../../../src/declarations/money'
import { DAY, HOUR, MINUTE } from '../../calendar'
import { advance, now } from '../../clock'
import { seeded } from '../../random'
import type { Role } from '../../role'
import { cross, local } from '../../rules/arena/leagues'
import { cards } from '../../rules/economy/cards'
import { countOf } from '../../rules/economy/goods'
import { addAttributeSource, capacityOf } from '../../rules/hero/attributes'
import { rollPiece, worn } from '../../rules/hero/equipment'
import { Refusal } from '../../rules/notices'
import { mailsOf } from '../../rules/social/mail'
import { game, type Player, play } from '../../test-play'

const { Coin, Gold } = MoneyID
/**
 * This reads 18 values, as s64 counts for one. Indexes 6 to 9 are therefore the four numbers after
 * the name: both new scores, then both changes.
 */
const RESULT = 'iihhis64hhhhhcciicch'
const [SPEED, HEALTH, ATTACK] = [0, 1, 2]

/** Whoever is named here wins every fight. */
addAttributeSource('test', role =>
  role.account === 'strong' ? [SPEED, HEALTH, ATTACK].map(id => [id, 1e8] as const) : [],
)

const enter = (account: string, level = local.level) => play(account, { level, goods: [[ARENA_TICKET, 5]] }).send(13450)
const score = (role: Role) => local.entrant(role).score
/**
 * The list is asked for first because that draws the opponents, and a role that was not offered is
 * refused. The last 0 is the local league.
 */
const attack = (player: Player, other: Role) => player.send(4620, 'i', 0).send(4621, 'ii', other.id, 0)
/**
 * The handler uses only the last two values, the opponent's id and the league.
 */
const revenge = (player: Player, other: Role) => player.send(4624, 'hhii', 1, other.server, other.id, 0)
/**
 * The pair comes back as tickets first, then coins.
 */
const spent = (player: Player, act: () => unknown) => player.gain([ARENA_TICKET, Coin], act)

test.each([
  ['strong', 'weak', 1, 20, -12, 1000],
  ['weak', 'strong', 0, -12, 20, 250],
])('%s attacks %s: both scores move by what the result says', (mine, theirs, win, my_change, their_change, coins) => {
  const [me, other] = [enter(mine), enter(theirs)]
  expect(spent(me, () => attack(me, other.role))).toEqual([-1, coins])
  const result = me.last(1426, RESULT)!
  // The two changes do not cancel out: the winner gains 20 and the loser drops 12, whoever
  // attacked. From 1000 each, that leaves 1020 and 988.
  expect(result.slice(6, 10)).toEqual([1000 + my_change, 1000 + their_change, my_change, their_change])
  expect(result.slice(-3)).toEqual([0, win, 0])
  expect([me.last(4601, 'ii'), other.last(4601, 'ii')]).toEqual([
    [0, result[6]],
    [0, result[7]],
  ])
})

test('a defeat can be avenged once, and a lost revenge pays nothing', () => {
  const [strong, weak] = [enter('strong'), enter('weak')]
  attack(strong, weak.role)
  // Only the listed positions are compared. Position 1 is 1 while the defeat can still be avenged,
  // 4 is the attacker's id and 7 the change of score.
  expect(weak.last(4604, 'hhhhis64hh')).toMatchObject({ 1: 1, 4: strong.role.id, 7: -12 })
  // A lost attack pays 250 coins, but a lost revenge costs its ticket and pays 0.
  expect(spent(weak, () => revenge(weak, strong.role))).toEqual([-1, 0])
  expect(weak.last(4604, 'hhhhis64hhIhh')).toMatchObject({ 1: 0, 10: 1 })
  // A second fight straight after the first can be refused as Protected, so time passes here to
  // let NoRevenge be the answer.
  advance(2 * MINUTE)
  expect(revenge(weak, strong.role).refusal).toBe(ArenaRefusal.NoRevenge)
  // Who has held has nothing to avenge.
  expect(revenge(strong, weak.role).refusal).toBe(ArenaRefusal.NoRevenge)
})

test('no ticket goes without a fight, and no fight without a ticket', () => {
  const [weak, strong, poor] = [enter('weak'), enter('strong'), play('poor', { level: local.level })]
  expect(attack(poor, strong.role).refusal).toBe(Refusal.NoItems)
  attack(weak, strong.role)
  // Taken after the one real fight, so that the two refused attacks below must leave both score
  // and tickets as they are.
  const before = [score(weak.role), countOf(weak.role, ARENA_TICKET)]
  expect(attack(weak, strong.role).refusal).toBe(ArenaRefusal.Protected)
  expect(attack(weak, weak.role).refusal).toBe(ArenaRefusal.NotOffered)
  expect([score(weak.role), countOf(weak.role, ARENA_TICKET)]).toEqual(before)
})

test.each([1, 7, 30])('on day %i a newcomer is offered two weaker opponents', day => {
  // Day 1 advances by nothing, day 30 by 29 days.
  advance((day - 1) * DAY)
  // The role is made and equipped before it enters, because its opponents are drawn at the first
  // listing and are compared with its power. Seeding by position gives the same pieces on each
  // run.
  const { pieces } = worn(game.createRole('ann', 'ann'))
  for (const position of pieces.keys()) pieces[position] = rollPiece(position, local.level, 1, seeded(position))
  const { role } = enter('ann').send(4620, 'i', 0)
  const powers = local.entrant(role).opponents.map(id => capacityOf(game.roleById(id)!))
  expect(powers).toHaveLength(5)
  expect(powers.filter(power => power < capacityOf(role)).length).toBeGreaterThanOrEqual(2)
})

test('the lifetime card raises the coins of a fight', () => {
  const [strong, weak] = [enter('strong'), enter('weak')]
  cards(strong.role).boughtAt[CardType.CT_FOREVER] = now()
  // The same win pays 1000 coins without the card, so the card adds a fifth.
  expect(spent(strong, () => attack(strong, weak.role))).toEqual([-1, 1200])
})

test('other players come for whoever has fought, but not for ever', () => {
  const [weak, strong] = [enter('weak'), enter('strong')]
  attack(weak, strong.role).forget()
  advance(3 * DAY)
  expect(weak.messages(4604)).toHaveLength(3)
  // Its own lost attack left 988, so anything lower has been lost to the players who came for it.
  expect(score(weak.role)).toBeLessThan(1000 - 12)
})

test("a day's and a week's reward are paid once, and what is left lying comes by mail", () => {
  const ann = enter('ann')
  local.entrant(ann.role).score = 5000
  // Type 0 claims the day's reward and type 1 the week's. Each claim returns two gains, Gold and
  // the first honor's item.
  const claim = (type: number) => ann.gain([Gold, honors[0]!.item_id], () => ann.send(4623, 'ii', type, 0))
  expect(claim(0)).toEqual([0, 0])
  advance(12 * HOUR)
  expect(ann.last(4600, 'ihh')).toEqual([0, 1, 0])
  // Flattened in pairs: the first daily claim pays 100 Gold, the second nothing, and the week's is
  // not ready yet.
  expect([claim(0), claim(0), claim(1)].flat()).toEqual([100, 0, 0, 0, 0, 0])
  advance(6 * DAY)
  expect([claim(1), claim(1)].flat()).toEqual([500, 1, 0, 0])
  // Six more days have closed without a daily claim, and five of their rewards have arrived as
  // mail.
  expect(mailsOf(ann.role).filter(({ goods }) => goods.some(([id]) => id === ARENA_TICKET))).toHaveLength(5)
  expect(score(ann.role)).toBe(3000)
})

test('a refresh takes its price and then waits', () => {
  const ann = play('ann', { level: local.level })
  const refresh = () => ann.gain([Coin], () => ann.send(4622, 'i', 0))[0]
  const price = table.flush_info[0]!
  // The number of refreshes the starting coins pay for. The loop spends them all, so that the last
  // refresh fails for want of coins and not for the wait.
  const affordable = Math.floor(countOf(ann.role, Coin) / price)
  for (let paid = 0; paid < affordable; paid++) {
    // The second refresh comes within the cooldown and must cost nothing; the minute after it is
    // longer than the wait.
    expect([refresh(), refresh()]).toEqual([-price, 0])
    advance(MINUTE)
  }
  // The elements are evaluated from left to right, so ann.refusal is read after the final refresh.
  // The first element proves that the loop ran at all.
  expect([affordable > 0, refresh(), ann.refusal]).toEqual([true, 0, ArenaRefusal.NoCoins])
})

test('the Honor Arena opens on the second Sunday, with tickets for the day and opponents from other servers', () => {
  const ann = play('ann', { level: cross.level, goods: [[Gold, 1000]] })
  // One second short of the opening, so that the next advance(1) lands exactly on it.
  advance(13 * DAY + 12 * HOUR - 1)
  expect(ann.send(4620, 'i', 1).refusal).toBe(Refusal.NotNow)
  advance(1)
  expect(countOf(ann.role, HONOR_TICKET)).toBe(5)
  expect(ann.send(4625, 'i', 1).refusal).toBe(ArenaRefusal.TicketsFull)
  const servers = new Set<number>()
  // Each turn uses a ticket in a fight and buys one back, because a full stock would refuse the
  // purchase. Five purchases cost 20 each, and the sixth meets the daily limit.
  for (let bought = 0; bought <= 5; bought++) {
    advance(2 * MINUTE)
    ann.send(4622, 'i', 1)
    const { opponents } = cross.entrant(ann.role)
    for (const id of opponents) servers.add(game.roleById(id)!.server)
    ann.send(4621, 'ii', opponents[0], 1)
    expect(ann.gain([Gold], () => ann.send(4625, 'i', 1))).toEqual([bought < 5 ? -20 : 0])
  }
  expect([ann.refusal, servers.size > 1]).toEqual([ArenaRefusal.NoPurchasesLeft, true])
})
