import { expect, test, vi } from 'vitest'
import type { Line } from '../../server/line'
import { goToDay } from '../../server/rules/schedule/days'
import { open_views } from '../ui/base/LiveViews'
import { closeScreens, LATER_DAY, openScreen } from './openings'
import { textsOf } from './shown'
import { differences, type State, stateOfControllers, stateOfStage } from './state'
import { AT_REST, game, live, logIn, reconnect, show, useGame } from './test-game'

useGame()

/** The request for the role's whole state. */
const ENTER = 1458
/** Time zone and time, by which all others are read. */
const TIMES = [9005, 9001]
/** The scene and the role's own record, without which there is no hub. */
const NEEDED = [1100, 1400]
const COMPLETE = 5432
const WEEKEND = 5495

/** Device notices are reckoned anew with each timer that is told. */
const IGNORED = 'NoticePushCtrl'

/** Each would close or go empty for a reason of its own. */
const SCREENS = [
  'FightPetInfoView',
  'StarStoneChangeSchemeDialog',
  'ActivityThemeBGView',
  'InjectSoulBaseDialog',
  'TrialTowerRankDialog',
]

type Message = Parameters<Line['push']>
/** What the server tells at once, and what only when the hub stands. */
type Order = (messages: Message[]) => [at_once: Message[], later: Message[]]

const among = (messages: Message[], ids: number[]) => messages.filter(([id]) => ids.includes(id))
const shuffle = (messages: Message[]) =>
  messages
    .map(message => ({ message, place: Math.random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ message }) => message)

const asUsual: Order = messages => [messages, []]
const completeFirst: Order = messages => {
  const first = [...TIMES, COMPLETE, ...NEEDED]
  return [first.flatMap(id => among(messages, [id])), messages.filter(([id]) => !first.includes(id))]
}
const shuffled: Order = messages => [
  [...among(messages, TIMES), ...shuffle(messages.filter(([id]) => !TIMES.includes(id)))],
  [],
]

async function tellIn(order: Order, login: () => Promise<void>): Promise<void> {
  const later: (() => void)[] = []
  const answer = game.answer.bind(game)
  const answered = vi.spyOn(game, 'answer').mockImplementation((line, frame) => {
    const messages: Message[] = []
    const is_entering = new DataView(frame.buffer, frame.byteOffset).getInt32(0, true) === ENTER
    const told = is_entering && vi.spyOn(line, 'push').mockImplementation((...message) => void messages.push(message))
    answer(line, frame)
    if (!told) return
    told.mockRestore()
    const [at_once, rest] = order(messages)
    for (const message of at_once) line.push(...message)
    for (const message of rest) later.push(() => line.push(...message))
  })
  await login()
  answered.mockRestore()
  for (const tell of later) tell()
  await live(AT_REST)
}

/** The hub after a login whose messages come in that order. */
async function enter(order: Order): Promise<State> {
  await tellIn(order, () => logIn('rich'))
  const popups = [...open_views].map(view => view.view_key).join()
  await closeScreens()
  await live(AT_REST)
  return { popups, ...stateOfControllers(), ...stateOfStage() }
}

test('the hub is the same, in whatever order the server tells of the role', async () => {
  const first = await enter(asUsual)
  const found = { 'complete first': await enter(completeFirst), shuffled: await enter(shuffled) }
  const [second, expected] = [await enter(asUsual), await enter(asUsual)]
  // Counters and keys differ between any two logins, the page's first one has its own, and the world goes on meanwhile.
  const chance = [...differences(first, expected).keys(), ...differences(second, expected).keys(), IGNORED]
  for (const [order, state] of Object.entries(found)) {
    const faults = [...differences(state, expected)].filter(([field]) => !chance.some(start => field.startsWith(start)))
    expect.soft(faults, order).toEqual([])
  }
})

test.each<[string, Order]>([
  ['at once', messages => [completeFirst(messages).flat(), []]],
  ['seconds later', completeFirst],
])('screens outlast a reconnect whose end is told first, and the rest %s', async (_, order) => {
  await logIn('rich')
  for (const key of SCREENS) {
    await closeScreens()
    await openScreen(key)
    await live(AT_REST)
    const before = textsOf(key)
    await tellIn(order, () => reconnect(() => {}))
    expect.soft(textsOf(key), key).toEqual(before)
  }
})

test("the weekend isn't over because a reconnect tells of it last", async () => {
  goToDay(game, LATER_DAY)
  await show('WeekendSignView')
  const before = textsOf('WeekendSignView')
  const order: Order = messages => [messages.filter(([id]) => id !== WEEKEND), among(messages, [WEEKEND])]
  await tellIn(order, () => reconnect(() => {}))
  expect(textsOf('WeekendSignView')).toEqual(before)
})
