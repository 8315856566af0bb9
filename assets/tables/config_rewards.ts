/*
 * Lists the reward of each main-line task under the task's own id, which the tasks' table repeats
 * as `reward_id`.
 */
import { mainLine } from '../tasks/main-line'

const rowOf = ([id, num]: readonly [number, number]) => ({ items: [{ id, num }] })

/** By the reward's number. */
export default Object.fromEntries(mainLine.map(({ id, reward }) => [id, rowOf(reward)])) as Record<
  number,
  ReturnType<typeof rowOf>
>
