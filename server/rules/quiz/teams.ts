/*
 * Drives a quiz team from its seating to its end through the hooks given to Matching. Each step
 * either opens a question or lets the other players think for a second, and in the last second
 * judge closes the question and drops who is wrong. run.ts changes the state of the run, while
 * this code sends it to the players and passes finished runs to endRun.
 */
import table from '../../../assets/tables/config_question_activity'
import { QuestionStatus, TaskType } from '../../../src/declarations/features/quiz'
import { StructSize } from '../../../src/net/StructSize'
import { now } from '../../clock'
import type { Game } from '../../game'
import { luck } from '../../random'
import type { Role } from '../../role'
import { Matching, type Team } from '../cross/matching'
import { Deed, did } from '../progress/deeds'
import { endRun, QUIZ_LEVEL, tasks, tellContestant, today } from './contestant'
import { closeQuestion, newRun, openQuestion, ponder, questionOf, type Run, type Runner } from './run'

const NO_ANSWER = -1

export const matching: Matching<Run> = new Matching('quiz', {
  size: StructSize.MAX_CROSS_QUESTION_TEAM_USER_NUM,
  level: QUIZ_LEVEL,
  wait: table.match_time,
  begin(members) {
    const play = newRun(members, now())
    return { play, dueAt: play.endsAt }
  },
  seated(role, team) {
    // Counted when the team is seated, not when matching starts, so canceling before that costs no
    // run.
    today(role).joins[team.mode]!++
    tasks.count(role, TaskType.TT_JOIN_ACTIVITY_COUNT)
    did(role, Deed.JoinQuiz)
    tellContestant(role)
    tellMatching(role)
    tellTeam(role, team)
  },
  step,
})

export const runnerOf = (role: Role, { play }: Team<Run>) => play.runners.find(({ id }) => id === role.id)

export const tellMatching = (role: Role): void => role.push(15330, 'I', matching.waitingSince(role))

export function tellTeam(role: Role, team: Team<Run>): void {
  const { runners, asked, isOpen, answers, endsAt } = team.play
  const status = isOpen ? QuestionStatus.QS_ANSWER : QuestionStatus.QS_READY
  // Somebody who is out is no longer among the runners and gets -1.
  const my_key = runnerOf(role, team)?.key ?? -1
  role.push(9543, message => {
    message.WriteFMT('icccciI', [team.id, team.mode, asked.length, status, my_key, asked.at(-1) ?? -1, endsAt])
    // The message has a fixed number of answer places; those without an answer, as before the
    // first question, are filled with -1.
    for (let i = 0; i < StructSize.MAX_CROSS_QUESTION_ANSWER_NUM; i++) message.WriteFMT('c', [answers[i] ?? NO_ANSWER])
    message.WriteFMT('i', [runners.length])
    for (const { key, road } of runners) message.WriteFMT('hh', [key, road])
  })
}

export function tellLeap(game: Game, team: Team<Run>, { key, road }: Runner): void {
  for (const player of matching.playersOf(game, team)) player.push(9544, 'hh', key, road)
}

/** A second of an open question, or the end of the pause before the next. */
function step(team: Team<Run>, game: Game): void {
  const run = team.play
  const random = luck('quiz', team.id, now())
  if (run.isOpen) {
    const isLast = now() >= run.endsAt
    // The leaps of the last second are told before judge removes the runners who stand wrong.
    for (const runner of ponder(run, isLast, random)) tellLeap(game, team, runner)
    if (isLast) judge(team, game)
  } else {
    openQuestion(run, now(), random)
    for (const player of matching.playersOf(game, team)) tellTeam(player, team)
  }
  // Read after judge, which may have closed the question: an open one steps again in a second, a
  // closed one waits for its pause to end.
  team.dueAt = run.isOpen ? now() + 1 : run.endsAt
}

/** Who is out gets no list of the survivors: the scene rolls its boulder over the team as it last stood. */
function judge(team: Team<Run>, game: Game): void {
  const run = team.play
  const num = run.asked.length
  closeQuestion(run, now())
  for (const player of matching.playersOf(game, team)) {
    // closeQuestion has just removed the wrong runners, so still being among them means a right
    // answer.
    const isRight = !!runnerOf(player, team)
    if (isRight) {
      tasks.count(player, TaskType.TT_QUESTION_RIGHT_COUNT)
      tasks.count(player, TaskType.TT_QUESTION_TYPE_RIGHT_COUNT, 1, type => type === questionOf(run)?.answer_type)
      tellTeam(player, team)
    }
    if (isRight && num < table.max_question_num[team.mode]!) continue
    matching.leave(player, team)
    // A wrong answer doesn't count as cleared: out at question 5 gives 4, while a right answer to
    // the last question gives its full number.
    endRun(player, team.mode, isRight ? num : num - 1)
  }
  if (!matching.playersOf(game, team).length) matching.disband(game, team)
}
