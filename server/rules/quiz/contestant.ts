/*
 * Holds what a player has in the quiz and pays for runs that end. Lasting state sits in
 * contestant, while today starts afresh with each day and sends unclaimed rewards on. A finished
 * run enters through endRun, which updates records and tasks, gives the reward and then sends the
 * messages, with the result last. Coins are changed through the store registered for QuestionCoin,
 * so each change is told to the player.
 */
import { say } from '../../../assets/kit/recipe'
import { levelOf } from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/config_question_activity'
import { TaskStatus } from '../../../src/declarations/features/cross_tasks'
import { PlayMode, RowAt, TaskType } from '../../../src/declarations/features/quiz'
import { IconType } from '../../../src/declarations/IconType'
import { MoneyID } from '../../../src/declarations/money'
import { StructSize } from '../../../src/net/StructSize'
import { dayOf } from '../../calendar'
import { now } from '../../clock'
import { grown, perRole, type Role } from '../../role'
import { PLATFORM } from '../../world'
import { gameTasks } from '../cross/tasks'
import { addStore, give } from '../economy/goods'
import { perPeriod } from '../schedule/days'
import { sendLeftOver } from '../social/left-over'
import { armyOf } from '../social/membership'
import { publicName } from '../social/names'

export const QUIZ_LEVEL = levelOf(IconType.QuestionActivity)
const RICH_COINS = 5000
/** Questions; the other players' records stay within a good player's reach. */
const BOT_RECORD = 30

export const contestant = perRole('quiz', role => ({
  coins: role.rich ? RICH_COINS : 0,
  isEndlessOpen: role.isSeasoned,
  /** The longest endless run, in questions. */
  record: role.isBot ? grown(role, QUIZ_LEVEL, BOT_RECORD) : 0,
  /** Mode and questions of a run that ended while its player was away. */
  unseen: [] as number[],
}))

/** `joins` by mode; `best` is the longest challenge, `claimed` are rows of the daily rewards. */
export const today = perPeriod(
  'quiz.day',
  () => dayOf(now()),
  () => ({ joins: [0, 0], best: 0, claimed: [] as number[] }),
  (role, { best, claimed }) => {
    // The same condition that dailyStatus shows as finished: with a best of 4, an unclaimed row
    // with target 3 is left over, one with target 5 is not.
    const isLeft = (target: number, row: number) => best >= target && !claimed.includes(row)
    const left = table.daily_reward.flatMap(([target, rewards], row) => (isLeft(target, row) ? rewards : []))
    sendLeftOver(role, say('答题', '答題', 'the Quiz'), left)
  },
)

export const tasks = gameTasks('quiz', table.main_task_info, (role, index, { level, progress, status }) =>
  role.push(1646, 'iihh', index, progress, level, status),
)

export function tellContestant(role: Role): void {
  const { coins, isEndlessOpen, record } = contestant(role)
  // joins fills two of the four h fields, one for each mode; another entry would shift the fields
  // after it.
  role.push(1643, 'ihhhh', coins, ...today(role).joins, Number(isEndlessOpen), record)
}

function addCoins(role: Role, num: number): void {
  contestant(role).coins += num
  tellContestant(role)
}
addStore(MoneyID.QuestionCoin, {
  count: role => contestant(role).coins,
  add: addCoins,
  // Taking adds a negative number, so the new balance is told here as well.
  take: (role, num) => addCoins(role, -num),
})

export function dailyStatus(role: Role, row: number): TaskStatus {
  const { best, claimed } = today(role)
  // Checked first, because a claimed row still has its target reached and would otherwise show as
  // finished.
  if (claimed.includes(row)) return TaskStatus.TS_ALREADY_GET
  // A row past the end of the table has no target and counts as unreached, so tellDay can ask for
  // a fixed number of rows.
  const target = table.daily_reward[row]?.[0]
  return target !== undefined && best >= target ? TaskStatus.TS_FINISH : TaskStatus.TS_UNREACH
}

export function tellDay(role: Role): void {
  const rows = Array.from({ length: StructSize.MAX_CROSS_QUESTION_DAILY_REWARD_NUM }, (_, row) =>
    dailyStatus(role, row),
  )
  role.push(1644, 'icccc', today(role).best, ...rows)
}

/** The longest endless run of all servers. */
export function tellChampion(role: Role): void {
  const recordOf = (other: Role) => contestant(other).record
  // Only a strictly longer run takes the lead, so on a tie the role that comes first stays
  // champion.
  const best = [...role.game.everyRole()].reduce((first, other) => (recordOf(other) > recordOf(first) ? other : first))
  const army = armyOf(best)
  role.push(15331, message => {
    // The id is 0 as long as nobody has a record, even though some role is still picked.
    message.WriteFMT('hhi', [PLATFORM, best.server, recordOf(best) ? best.id : 0])
    message.WriteFMT('s64hhhcc', [publicName(best), best.profession, best.avatar, best.level, 0, 0])
    message.WriteFMT('iis64', [recordOf(best), army?.id ?? 0, army?.name ?? ''])
  })
}

export function tellResult(role: Role): void {
  const state = contestant(role)
  // Without a line the result stays in unseen for a later call. It is emptied after the push, so a
  // result is told once.
  if (!state.unseen.length || !role.line) return
  role.push(1649, 'hh', ...state.unseen)
  state.unseen = []
}

/** Pays at once, whether the player is there or not. The end dialog shows what came. */
export function endRun(role: Role, mode: PlayMode, cleared: number): void {
  const state = contestant(role)
  if (mode === PlayMode.PM_ENDLESS) {
    state.record = Math.max(state.record, cleared)
    tasks.reach(role, TaskType.TT_ENDLESS_MODE_DISTANCE, cleared * table.question_distance_factor)
  } else {
    today(role).best = Math.max(today(role).best, cleared)
    // Clearing the last question of a challenge is what opens the endless mode, and it stays open.
    if (cleared >= table.max_question_num[mode]!) {
      state.isEndlessOpen = true
      tasks.count(role, TaskType.TT_CHALLENGE_MODE_CLEAR)
    }
  }
  give(role, RowAt(table.join_reward[mode]!, cleared)?.[1] ?? [], 'quiz', false)
  // Holds one run only: a newer result replaces one that was never shown.
  state.unseen = [mode, cleared]
  tellContestant(role)
  // Has to go out before tellResult, since the end dialog draws the day's progress.
  tellDay(role)
  // An endless run may change the champion for everybody online; a challenge can't, so only its
  // own player is told.
  for (const viewer of mode === PlayMode.PM_ENDLESS ? role.game.online() : [role]) tellChampion(viewer)
  tellResult(role)
}
