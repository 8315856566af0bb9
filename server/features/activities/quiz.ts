/*
 * Connects the weekly quiz to its messages: joining, answering, and claiming daily and main task
 * rewards. Each request checks its conditions and returns a refusal, or changes the state kept by
 * the contestant and team rules and tells the player. Matching and the play itself are left to
 * `matching`, which has to be opened for the game at set-up.
 */
import { QuizRefusal } from '../../../assets/errorcodes/quiz'
import table from '../../../assets/tables/config_question_activity'
import { TaskStatus } from '../../../src/declarations/features/cross_tasks'
import { CrossOptType, OptType, PlayMode, Road } from '../../../src/declarations/features/quiz'
import { weekdayOf } from '../../calendar'
import { now } from '../../clock'
import type { Feature } from '../../game'
import { give, showRewards } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { answerRequest, Refusal, type Request } from '../../rules/notices'
import {
  contestant,
  dailyStatus,
  QUIZ_LEVEL,
  tasks,
  tellChampion,
  tellContestant,
  tellDay,
  tellResult,
  today,
} from '../../rules/quiz/contestant'
import { matching, runnerOf, tellLeap, tellMatching, tellTeam } from '../../rules/quiz/teams'

const join: Request = (role, mode) => {
  const limit = table.max_daily_join_count
  if (!(mode in PlayMode)) return Refusal.NotNow
  // The remainder turns a weekday of 7 into 0 and leaves 1 to 6 as they are, which is how the
  // table is asked.
  if (!table.open_week_day.includes(weekdayOf(now()) % 7)) return QuizRefusal.Closed
  if (mode === PlayMode.PM_ENDLESS && !contestant(role).isEndlessOpen) return QuizRefusal.Locked
  // Only the challenge mode has a daily limit, and a limit of 0 or less means none.
  if (mode === PlayMode.PM_CHALLENGE && limit > 0 && today(role).joins[mode]! >= limit) return QuizRefusal.NoRunsLeft
  // Comes last because it changes the matching: a join refused above leaves nothing behind.
  if (!matching.join(role, mode)) return QuizRefusal.Joined
  tellMatching(role)
}

const answer: Request = (role, road) => {
  const team = matching.teamOf(role)
  // No team, a play that is not open and a role without a runner all end in the same refusal,
  // TooLate.
  const runner = team?.play.isOpen ? runnerOf(role, team) : undefined
  if (!team || !runner) return QuizRefusal.TooLate
  if (!(road in Road)) return Refusal.NotNow
  // A later answer replaces the earlier one for as long as the play is open.
  runner.road = road
  tellLeap(role.game, team, runner)
}

const claimDaily: Request = (role, row) => {
  // This check also vouches for the row number sent by the client, which the lookup below takes
  // for granted.
  if (dailyStatus(role, row) !== TaskStatus.TS_FINISH) return QuizRefusal.NoReward
  const [, rewards] = table.daily_reward[row]!
  today(role).claimed.push(row)
  give(role, rewards, 'quiz', false)
  showRewards(role, rewards)
  tellDay(role)
}

const requests: Record<number, Request> = {
  [OptType.OT_JOIN_ACTIVITY]: join,
  [OptType.OT_GET_DAILY_REWARD]: claimDaily,
  // `void` drops the result of the claim, so the request returns undefined, which stands for no
  // refusal.
  [OptType.OT_GET_MAIN_TASK_REWARD]: (role, index) => void tasks.claim(role, index),
  [OptType.OT_QUESTION_ANSWER]: answer,
}

const quiz: Feature = game => {
  matching.open(game)
  game.onEnterAndNewDay(role => {
    tellContestant(role)
    tellDay(role)
    tellChampion(role)
    tellMatching(role)
  })
  // Sent at login only. The messages above are repeated on a new day as well.
  game.onEnter(role => {
    tasks.tellAll(role, 1645)
    tellResult(role)
    const team = matching.teamOf(role)
    if (team) tellTeam(role, team)
  })
  game.on(1662, (role, message) => {
    const [kind, param] = message.ReadFMT('ii')
    answerRequest(role, QUIZ_LEVEL, requests[kind], param)
  })
  game.on(15320, (role, message) => {
    // Any other value just asks for the present state. Telling after the cancel lets the client
    // see its effect.
    if (message.ReadFMT('i')[0] === CrossOptType.COT_CANCEL_MATCH) matching.cancel(role)
    tellMatching(role)
  })
}
export default quiz

export const ledger: Ledger = {
  gives: [...[...table.daily_reward, ...table.join_reward.flat()].flatMap(([, rewards]) => rewards), ...tasks.rewards],
}
