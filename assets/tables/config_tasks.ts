import { TaskType } from '../../src/declarations/tasks'
import { say } from '../kit/recipe'
import { mainLine, type Task } from '../tasks/main-line'

const EMPTY = { unit: [''] }

/** The goal above a word about it, then what fulfils it. */
function sectionOf({ goal: { unit, a, b, name }, hint }: Task) {
  const write = (title: string, text: string, size: number) =>
    `<span style='c108#${size}'>${title}</span><br><span style='c109#${size - 4}'>${text}</span>|${unit}#${a}#${b}`
  return { unit: [say(write(name.zh, hint.zh, 25), write(name.tw, hint.tw, 25), write(name.en, hint.en, 23))] }
}

const rowOf = (task: Task, place: number) => ({
  id: task.id,
  type: TaskType.TRUNK,
  name: task.goal.name,
  reward_id: task.id,
  /** Counts how often it was done. */
  record_id: task.id,
  // The server gives the next task itself.
  auto_accept: false,
  auto_commit: false,
  limits: {
    level: 1,
    total_count: 1,
    daily_count: 0,
    prerecordid: mainLine[place - 1]?.id ?? 0,
    prerecorddaycount: 0,
  },
  /** The way there, what is to be done, the way back. */
  sections: [EMPTY, sectionOf(task), EMPTY],
})

export default Object.fromEntries(mainLine.map((task, place) => [task.id, rowOf(task, place)])) as Record<
  number,
  ReturnType<typeof rowOf>
>
