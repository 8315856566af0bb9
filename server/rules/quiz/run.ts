import { questions } from '../../../assets/quiz/questions'
import { AnswerType, OtherRoad, type Road, RowAt, StartRoadOf } from '../../../src/declarations/features/quiz'
import { pick, type Random } from '../../random'
import type { Role } from '../../role'

export interface Runner {
  /** By which the team knows it. */
  key: number
  id: number
  isBot: boolean
  road: Road
}

export interface Run {
  /** Those who are still in. */
  runners: Runner[]
  /** The questions so far; the last one may be open. */
  asked: number[]
  isOpen: boolean
  /** For each road, the place of its answer among those of the latest question. */
  answers: number[]
  /** How many of the other players have the right hunch this time. */
  hunch: number
  endsAt: number
}

/** Seconds: the count-in and the runners' entrance, and the boulder's way up the road. */
const COUNT_IN = 8
const BREATHER = 4
/** From which question on, and the seconds to answer it. */
const ANSWER_TIMES = [
  [1, 10],
  [6, 8],
  [20, 6],
  [50, 5],
] as const

/** The chance, each second, that one of the other players makes up its mind anew. */
const RESTLESS = 0.25
/** On some questions most of them are wrong, so following the crowd doesn't win. */
const [WORST_HUNCH, BEST_HUNCH] = [0.25, 0.85]
/** Of those who are wrong, so many see it at the last moment. */
const LAST_LEAP = 0.7

export const newRun = (members: Role[], now: number): Run => ({
  runners: members.map(({ id, isBot }, key) => ({ key, id, isBot, road: StartRoadOf(key) })),
  asked: [],
  isOpen: false,
  answers: [],
  hunch: 0,
  endsAt: now + COUNT_IN,
})

export const questionOf = (run: Run) => questions.get(run.asked.at(-1) ?? 0)

export const rightRoad = (run: Run): Road => run.answers.indexOf(questionOf(run)?.right ?? 0)

/** One that the team hasn't had yet. True always lies on the left road; other answers lie anywhere. */
export function openQuestion(run: Run, now: number, random: Random): void {
  const fresh = [...questions.keys()].filter(id => !run.asked.includes(id))
  run.asked.push(pick(fresh, random)!)
  const isSwapped = questionOf(run)!.answer_type === AnswerType.AT_CHOICE && random() < 0.5
  run.answers = isSwapped ? [1, 0] : [0, 1]
  run.hunch = WORST_HUNCH + (BEST_HUNCH - WORST_HUNCH) * random()
  run.isOpen = true
  run.endsAt = now + RowAt(ANSWER_TIMES, run.asked.length)![1]
}

/** A second of the other players' thinking. Gives those who have leapt. */
export function ponder(run: Run, isLast: boolean, random: Random): Runner[] {
  const right = rightRoad(run)
  const leaps = ({ road }: Runner) => {
    if (isLast) return road !== right && random() < LAST_LEAP
    return random() < RESTLESS && random() < run.hunch !== (road === right)
  }
  const leapers = run.runners.filter(runner => runner.isBot && leaps(runner))
  for (const runner of leapers) runner.road = OtherRoad(runner.road)
  return leapers
}

export function closeQuestion(run: Run, now: number): void {
  run.runners = run.runners.filter(({ road }) => road === rightRoad(run))
  run.isOpen = false
  run.endsAt = now + BREATHER
}
