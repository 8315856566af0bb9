import { expect, test, vi } from 'vitest'
import { MINUTE } from '../../server/calendar'
import { advance } from '../../server/clock'
import { tellValues } from '../../server/rules/hunting/hunter'
import { Deed, did } from '../../server/rules/progress/deeds'
import { goToDay } from '../../server/rules/schedule/days'
import { States } from '../../server/states'
import { ProtocalBase } from '../net/ProtocalBase'
import { untilAnswered } from '../net/test-wire'
import { OneRequest } from '../ui/OneRequest'
import { dayOfScreen, listPlayScreens } from './openings'
import { type Round, tapOn } from './tapping'
import { game, logIn, logOut, show, useGame } from './test-game'

useGame()

const PATIENCE = 1_200_000
/** Some servers answer with all gems or runestones. Ours tells them at a login only. */
const WHOLE_LISTS: unknown[] = [1839, 5437]

/** What a button has asked, on its way to the server. */
interface Question {
  button: OneRequest
  id: number
  /** The first value, where each has an answer of its own. */
  kind?: number
  /** The message that answers it, where that comes for nothing else but at a login. */
  answer: unknown
  name: string
}

const questions: Question[] = []

/** Takes down what goes out by `OneRequest`. */
function watchButtons(): void {
  const { Send } = OneRequest.prototype
  const { Await } = ProtocalBase.prototype
  const asked: Omit<Question, 'button'>[] = []
  vi.spyOn(ProtocalBase.prototype, 'Await').mockImplementation(function (this: ProtocalBase, id, ...values) {
    const answers = (this as unknown as { answers: Map<number, object> }).answers.get(id)
    const [answer, kind] = typeof answers === 'object' ? [Reflect.get(answers, values[0]!), values[0]] : [answers]
    asked.push({ id, kind, answer, name: `${this.constructor.name} ${id} ${kind ?? ''}` })
    Await.call(this, id, ...values)
  })
  vi.spyOn(OneRequest.prototype, 'Send').mockImplementation(function (this: OneRequest, ...request) {
    const was_waiting = this.is_waiting
    asked.length = 0
    Send.apply(this, request)
    if (!was_waiting && this.is_waiting && asked[0]) questions.push({ button: this, ...asked[0] })
  })
}

/** Before the server hears such a question, it tells all else that it can tell. Gives the buttons that fail. */
function holdAnswers(): Set<string> {
  const faults = new Set<string>()
  const answer = game.answer.bind(game)
  let waiting = 0
  let is_answering = false
  let last = Promise.resolve()
  const answerLate = async ({ button, name, answer: own }: Question, ...request: Parameters<typeof answer>) => {
    const role = game.role('rich')!
    const push = role.line!.push.bind(role.line)
    const told = vi.spyOn(role.line!, 'push')
    told.mockImplementation((...message) => [own, ...WHOLE_LISTS].includes(message[0]) || push(...message))
    game.enter(role)
    told.mockRestore()
    did(role, Deed.OpenBox)
    tellValues(role)
    await untilAnswered()
    if (!button.is_waiting) faults.add(`${name} is free before its answer`)
    is_answering = true
    answer(...request)
    await untilAnswered()
    is_answering = false
    if (button.is_waiting) faults.add(`${name} still waits after its answer`)
  }
  vi.spyOn(game, 'answer').mockImplementation((...request) => {
    const [, frame] = request
    const fields = new DataView(frame.buffer, frame.byteOffset)
    const place = questions.findIndex(
      ({ id, kind }) => id === fields.getUint32(0, true) && (kind === undefined || kind === fields.getUint16(4, true)),
    )
    // News may make the client ask for more, which is what the button waits for.
    if (place < 0 && (!waiting || is_answering)) return answer(...request)
    const [question] = place < 0 ? [] : questions.splice(place, 1)
    waiting++
    const next = () => (question ? answerLate(question, ...request) : answer(...request))
    last = last.then(next).finally(() => waiting--)
  })
  return faults
}

/** The taps so far may have used up what the screen needs, even opponents: for a minute after a fight they are safe. */
async function showAnew(key: string): Promise<void> {
  await logOut()
  advance(MINUTE)
  game.role('rich')!.states = new States()
  await show(key)
}

test(
  'on every screen a button that asks once waits for its own answer, whatever else the server tells',
  async () => {
    await logIn('rich')
    watchButtons()
    const faults = holdAnswers()
    let today = 1
    for (const key of listPlayScreens().sort((a, b) => dayOfScreen(a) - dayOfScreen(b))) {
      const day = dayOfScreen(key)
      if (day !== today) {
        await logOut()
        goToDay(game, day)
        today = day
      }
      const round: Round = { key, seed: 1, tapped: [], has_way_back: false }
      do await show(key).catch(() => showAnew(key))
      while (!(await tapOn(round)))
    }
    expect([...faults].sort()).toEqual([])
  },
  PATIENCE,
)
