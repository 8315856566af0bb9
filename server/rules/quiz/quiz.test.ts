/*
 * Tests the quiz from the question table up to whole runs played through the messages of a client.
 * A player joins, the clock is advanced past the matching, and each question is then opened,
 * answered and closed by endPhase. The run helper does this for a given number of right answers,
 * and the tests compare rewards, refusals and the messages heard with the tables.
 */
import { expect, test } from 'vitest'
import { QuizRefusal } from '../../../assets/errorcodes/quiz'
import { questions } from '../../../assets/quiz/questions'
import table from '../../../assets/tables/config_question_activity'
import library from '../../../assets/tables/config_questions'
import { AnswerType, OptType, PlayMode, RowAt } from '../../../src/declarations/features/quiz'
import { MoneyID } from '../../../src/declarations/money'
import { DAY } from '../../calendar'
import { advance } from '../../clock'
import { seeded } from '../../random'
import { game, type Player, play } from '../../test-play'
import { Refusal } from '../notices'
import { mailsOf } from '../social/mail'
import { QUIZ_LEVEL } from './contestant'
import { newRun, openQuestion, ponder, rightRoad } from './run'
import { matching } from './teams'
import { endPhase, roadOf, runOf } from './test-run'

const { PM_CHALLENGE, PM_ENDLESS } = PlayMode
const COIN = MoneyID.QuestionCoin
const FINISH = table.max_question_num[PM_CHALLENGE]!

const newcomer = (account = 'ann') => play(account, { level: QUIZ_LEVEL })
const request = (player: Player, kind: OptType, param: number) => player.send(1662, 'iiii', kind, param, -1, -1)
const join = (player: Player, mode = PM_CHALLENGE) => request(player, OptType.OT_JOIN_ACTIVITY, mode)
const answer = (player: Player, isRight: boolean) =>
  request(player, OptType.OT_QUESTION_ANSWER, roadOf(player.role, isRight))
/**
 * Takes the amount of the first reward in the row, so that entry has to be the coins.
 */
const coinsFor = (mode: PlayMode, cleared: number) => RowAt(table.join_reward[mode]!, cleared)![1][0]![1]

/** So many right answers, then a wrong one if the run still goes on. */
function run(player: Player, right: number, mode = PM_CHALLENGE): void {
  join(player, mode)
  advance(table.match_time)
  // Goes on until the player has left the team. With right = 4, questions 0 to 3 are answered
  // rightly and the fifth wrongly, which leaves 4 cleared; with FINISH the run ends before a wrong
  // answer is due.
  for (let num = 0; runOf(player.role); num++) {
    // Opens the question, without which there is nothing to answer; the second call closes it and
    // judges the answer.
    endPhase(player.role)
    answer(player, num < right)
    endPhase(player.role)
  }
}

test('the questions last for the longest run, and their table tells nothing of the answers', () => {
  const all = [...questions.values()]
  // Compared by their text, so the same question under two ids counts once.
  expect(new Set(all.map(({ question }) => question.en)).size).toBeGreaterThanOrEqual(
    Math.max(...table.max_question_num),
  )
  expect(Object.keys(library[0][1]!)).toEqual(['id', 'question', 'answer_type', 'answer'])
  for (const type of [AnswerType.AT_CHOICE, AnswerType.AT_TRUE_OR_FALSE]) {
    const rights = all.filter(({ answer_type }) => answer_type === type).map(({ right }) => right)
    // The share of right = 1 must lie between 0.35 and 0.65, or always taking one side would pay
    // off.
    expect(Math.abs(rights.filter(Boolean).length / rights.length - 0.5)).toBeLessThan(0.15)
  }
})

test('a team gets no question twice, and following the crowd is often wrong', () => {
  const random = seeded(1)
  const bots = [...game.everyRole()].filter(role => role.isBot)
  const long = newRun(bots.slice(0, 19), 0)
  let misled = 0
  for (let num = 0; num < 100; num++) {
    openQuestion(long, 0, random)
    // isLast stays false, so the late correction of wrong runners is left out and the crowd is
    // seen as it stands before the end.
    for (let second = 0; second < 9; second++) ponder(long, false, random)
    // With 19 runners, fewer than 10 on the right road means that the majority is wrong. The
    // questions are never closed here, so nobody drops out and the number holds.
    if (long.runners.filter(({ road }) => road === rightRoad(long)).length < 10) misled++
  }
  expect(new Set(long.asked).size).toBe(100)
  expect(misled).toBeGreaterThan(25)
})

test.each([0, 4, FINISH])('a challenge with %i right answers pays by its distance', cleared => {
  const ann = newcomer()
  expect(ann.gain([COIN], () => run(ann, cleared))).toEqual([coinsFor(PM_CHALLENGE, cleared)])
  expect(ann.last(1649, 'hh')).toEqual([PM_CHALLENGE, cleared])
  // The end dialog draws the day's progress.
  expect(ann.heard.filter(id => id === 1644 || id === 1649)).toEqual([1644, 1649])
  // Only who has survived hears of the survivors, and only the finish unlocks the endless mode.
  expect(ann.heard.includes(9543)).toBe(cleared === FINISH)
  expect(join(ann, PM_ENDLESS).refusal).toBe(cleared === FINISH ? undefined : QuizRefusal.Locked)
})

test('two accounts run in one team, see each other leap, and end apart', () => {
  const [ann, bob] = [newcomer(), newcomer('bob')]
  for (const player of [ann, bob]) join(player)
  advance(table.match_time)
  endPhase(ann.role)
  answer(ann, true)
  answer(bob, false)
  // Bob joined second and therefore has key 1 in the team.
  expect(ann.last(9544, 'hh')).toEqual([1, roadOf(bob.role, false)])
  endPhase(ann.role)
  expect([ann.last(1649, 'hh'), bob.last(1649, 'hh')]).toEqual([undefined, [PM_CHALLENGE, 0]])
  // The question is closed and the pause before the next one runs, so even a survivor can't
  // answer.
  expect(request(ann, OptType.OT_QUESTION_ANSWER, 0).refusal).toBe(QuizRefusal.TooLate)
})

test('a run that ends while its player is away pays once, and tells its result at the next login', () => {
  const ann = newcomer()
  join(ann)
  advance(table.match_time)
  endPhase(ann.role)
  answer(ann, false)
  // Stands for a lost connection: endRun still pays, but the result waits in unseen.
  ann.role.line = null
  let results: unknown[] = []
  const gain = ann.gain([COIN], () => {
    endPhase(ann.role)
    const logIn = () => play('ann').last(1649, 'hh')
    // The first login gets the result and empties it, so the second must hear nothing.
    results = [logIn(), logIn()]
  })
  expect([gain, results]).toEqual([[coinsFor(PM_CHALLENGE, 0)], [[PM_CHALLENGE, 0], undefined]])
  // The only player is out, so the team of other players must not run on without her.
  expect(matching.teams(game)).toEqual([])
})

test('challenges and their rewards are counted by the day, and a canceled matching costs none', () => {
  expect(join(play('baby')).refusal).toBe(Refusal.LowLevel)
  const ann = newcomer()
  const claim = (row: number) => request(ann, OptType.OT_GET_DAILY_REWARD, row).refusal
  expect([join(ann).refusal, join(ann).refusal]).toEqual([undefined, QuizRefusal.Joined])
  // Canceling sets the waiting time back to 0. No run is used up, since joins are counted when a
  // team is seated.
  expect(ann.send(15320, 'iiii', 0, -1, -1, -1).last(15330, 'I')).toEqual([0])

  run(ann, table.daily_reward[1]![0])
  // Starts at 1 because the run above has used one. These runs clear nothing and must not lower
  // the best of the day, which the claim of row 1 relies on.
  for (let joins = 1; joins < table.max_daily_join_count; joins++) run(ann, 0)
  expect(ann.last(1649, 'hh')).toEqual([PM_CHALLENGE, 0])
  expect(join(ann).refusal).toBe(QuizRefusal.NoRunsLeft)
  expect([claim(1), claim(1), claim(2)]).toEqual([undefined, QuizRefusal.NoReward, QuizRefusal.NoReward])
  advance(DAY)
  expect([claim(0), join(ann).refusal]).toEqual([QuizRefusal.NoReward, undefined])
  // Row 0 was reached but not claimed, so the change of day mails its goods and the claim above is
  // refused.
  expect(mailsOf(ann.role)[0]?.goods).toEqual(table.daily_reward[0]![1])
})

test('the longest endless run is told to everybody', () => {
  const [rich, ann] = [play('rich'), newcomer()]
  // 40 questions lie above the 30 that the records of the other players are built from, so this
  // run takes the lead.
  run(rich, 40, PM_ENDLESS)
  const champion = ann.last(15331, 'hhis64hhhcci')!
  expect([champion[2], champion.at(-1)]).toEqual([rich.role.id, 40])
})
