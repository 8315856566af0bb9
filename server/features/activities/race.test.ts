/*
 * Plays the snail race from the client's side, by sending messages and reading the last pushes,
 * with the clock moved by hand. The tests cover a whole race with its payout, logging in midway,
 * the refusals for backing, the daily limits and the tasks. The last one leaves the server aside
 * and runs many seeded races to check that the odds mean something. The helpers return the player,
 * so that calls can be nested: back(join(fan(...))) joins before it backs.
 */
import { expect, test } from 'vitest'
import { RaceRefusal } from '../../../assets/errorcodes/race'
import { DAILY_TICKETS, MEDALS_PER_TICKET, TRACK_HOURS } from '../../../assets/race/rules'
import table from '../../../assets/tables/config_race_activity'
import { TaskStatus } from '../../../src/declarations/features/cross_tasks'
import { CrossRaceStatus, OptType } from '../../../src/declarations/features/race'
import { MoneyID } from '../../../src/declarations/money'
import { DAY, MINUTE } from '../../calendar'
import { advance, now } from '../../clock'
import { seeded } from '../../random'
import { Refusal } from '../../rules/notices'
import { raceOf } from '../../rules/race/races'
import { drawField, runSecond } from '../../rules/race/running'
import { type Player, play } from '../../test-play'

const { RaceTicket, RaceMedal } = MoneyID
/** Until the track opens again. */
const WHOLE_RACE = TRACK_HOURS.every * MINUTE

const fan = (account: string, tickets = 30) => play(account, { level: 20, goods: [[RaceTicket, tickets]] })
/**
 * The message carries four numbers, of which the handler reads the first two. The rest are filled
 * with -1.
 */
const operate = (player: Player, operation: OptType, value = -1) => player.send(1661, 'iiii', operation, value, -1, -1)
const join = (player: Player) => operate(player, OptType.OT_JOIN_ACTIVITY)
const back = (player: Player, slot: number, num = 1) => player.send(15300, 'ii', slot, num)

test('players meet in one race, and only the winner pays: once, also to one who has left', () => {
  // Each of the five backs the snail of their own slot with 4 tickets, so exactly one of them has
  // the winner.
  const fans = [0, 1, 2, 3, 4].map(slot => back(join(fan(`fan${slot}`)), slot, 4))
  const race = raceOf(fans[0]!.role)!
  expect(fans.map(({ role }) => raceOf(role)?.id)).toEqual(Array(5).fill(race.id))
  // Without a line the players are away while the race is run, so the result must reach them at
  // their next login.
  for (const { role } of fans) role.line = null
  advance(WHOLE_RACE)

  for (const slot of fans.keys()) {
    const player = play(`fan${slot}`)
    const won = slot === race.winner ? 4 * race.snails[slot]!.odds : 0
    expect(player.last(1648, 'Ihhi')).toEqual([race.id, race.winner, race.snails[race.winner]!.id, won])
    // 30 tickets less the 4 staked leave 26. With odds of 3 the winner would stand at 26 + 12 =
    // 38, the others stay at 26, and the medals go to all five alike.
    expect(player.last(1640, 'ii')).toEqual([26 + won, 4 * MEDALS_PER_TICKET])
    const seen = () => operate(player, OptType.OT_ACTIVITY_CLEAR_INFO_ACK)
    expect(seen().last(1539, 'iHh')).toEqual([1, RaceMedal, 4 * MEDALS_PER_TICKET])
    // A second acknowledgement and another race's time must add nothing, which shows that the
    // payout came earlier and just once.
    expect(player.gain([RaceTicket, RaceMedal], () => [seen(), advance(WHOLE_RACE)])).toEqual([0, 0])
    expect(player.last(1648, 'I')).toEqual([0])
  }
})

test('a login in mid-race leads back into it, and who comes too late gets a race of their own while the track is open', () => {
  const { role } = back(join(fan('ann')), 3, 2)
  advance(25)
  const ann = play('ann')
  expect(ann.last(15310, 'Ii')).toEqual([raceOf(role)!.id, CrossRaceStatus.AS_OPEN])
  // The last two numbers are the stake made before the login: slot 3 with 2 tickets. It survives
  // the new connection.
  expect(ann.last(15313, 'ihhii')).toEqual([0, 0, 1, 3, 2])
  // Ann's race has started by now, so Bob opens the next one, whose id is one higher.
  expect(join(fan('bob')).last(15310, 'Ii')).toEqual([raceOf(role)!.id + 1, CrossRaceStatus.AS_READY])
  const eve = fan('eve')
  // 25 of the open time have passed already, so this lands just where the track closes.
  advance(TRACK_HOURS.open * MINUTE - 25)
  const opensAt = now() + (TRACK_HOURS.every - TRACK_HOURS.open) * MINUTE
  expect([eve.last(15310, 'IiI'), join(eve).refusal]).toEqual([
    [0, CrossRaceStatus.AS_CLOSE, opensAt],
    RaceRefusal.Closed,
  ])
  advance(opensAt - now())
  // The entries are evaluated in order: the state is read before the join, so Eve has been told of
  // the opening without asking.
  expect([eve.last(15310, 'Ii'), join(eve).refusal]).toEqual([[0, CrossRaceStatus.AS_READY], undefined])
})

// `before` brings about the obstacle, then the last stake must fail. In the first row 9 tickets
// are staked and 2 more would make 11. The known winner is refused as closed and not as NotNow, so
// a finished race still belongs to its backers until they acknowledge it. Slot 5 is one past the
// five snails.
test.each<[string, number, (ann: Player) => unknown, slot: number, num: number, refusal: number]>([
  ['more than a race takes', 30, ann => back(ann, 0, 9), 0, 2, RaceRefusal.TicketLimit],
  ['a third snail', 30, ann => back(back(ann, 0), 1), 2, 1, RaceRefusal.RacerLimit],
  ['without tickets', 1, ann => back(ann, 0), 0, 1, RaceRefusal.NoTicket],
  ['too late', 30, () => advance(table.join_time_out), 0, 1, RaceRefusal.BackingClosed],
  ['the known winner', 30, () => advance(WHOLE_RACE), 0, 1, RaceRefusal.BackingClosed],
  ['no snail', 30, () => {}, 5, 1, Refusal.NotNow],
])('backing is refused: %s', (_, tickets, before, slot, num, refusal) => {
  const ann = join(fan('ann', tickets))
  before(ann)
  // The refusal alone would not show that the tickets stayed with the player.
  expect(ann.gain([RaceTicket], () => back(ann, slot, num))).toEqual([0])
  expect(ann.refusal).toBe(refusal)
})

test('races and free tickets are counted by the day, and a double tap counts once', () => {
  const ann = fan('ann')
  const claim = () => ann.gain([RaceTicket], () => operate(ann, OptType.OT_GET_DAILY_REWARD))[0]
  for (let i = 0; i < table.max_daily_join_count; i++) {
    // The second join finds the player in a race already and must not use up another of the day's
    // joins.
    expect(join(join(ann)).refusal).toBeUndefined()
    advance(WHOLE_RACE)
    // Takes the player out of the finished race. Otherwise the next join would only show that race
    // again and the count would not go up.
    operate(ann, OptType.OT_ACTIVITY_CLEAR_INFO_ACK)
  }
  expect(join(ann).refusal).toBe(RaceRefusal.NoJoinsLeft)
  expect([claim(), claim()]).toEqual([DAILY_TICKETS, 0])
  advance(DAY)
  expect([join(ann).refusal, claim()]).toEqual([undefined, DAILY_TICKETS])
})

test('a task pays its level once, and goes on with what has been done', () => {
  const ann = join(fan('ann'))
  const claim = () => ann.gain([RaceTicket], () => operate(ann, OptType.OT_GET_MAIN_TASK_REWARD, 0))[0]
  // Joining once already completes level 0. After the claim the count stays at 1 while the level
  // moves to 1, which needs more.
  expect(ann.last(1642, 'iihh')).toEqual([0, 1, 0, TaskStatus.TS_FINISH])
  expect(claim()).toBe(5)
  expect(ann.last(1642, 'iihh')).toEqual([0, 1, 1, TaskStatus.TS_UNREACH])
  expect([claim(), ann.refusal]).toEqual([0, Refusal.NotNow])
})

test('the favorite wins most often, yet the leader at half way is no sure thing', () => {
  const random = seeded(1)
  const RACES = 100
  let [favorites, leaders] = [0, 0]
  for (let i = 0; i < RACES; i++) {
    const field = drawField(random)
    let [winner, leader] = [-1, -1]
    while (winner < 0) {
      winner = runSecond(field, random)
      // Set once, in the first second in which a snail is past the middle. If several pass it
      // together, the one in the lowest slot counts.
      if (leader < 0) leader = field.findIndex(({ distance }) => distance > table.total_race_distance / 2)
    }
    // The lowest odds mark the favorite. If two snails share them, a win by either counts.
    favorites += Number(field[winner]!.odds === Math.min(...field.map(({ odds }) => odds)))
    leaders += Number(winner === leader)
  }
  // By pure chance each of five snails would win about 20 of 100 races, so more than 30 shows that
  // the odds carry weight. The seed makes the numbers the same on every run.
  expect(favorites).toBeGreaterThan(0.3 * RACES)
  expect(leaders).toBeLessThan(0.6 * RACES)
})
