import { DrawRewardType, MAX_TOTEMS_NUM, type TotemsReward } from '../../declarations/features/totems'
import type { TotemsTable } from './TotemsData'

type Pace = Pick<TotemsTable, Extract<keyof TotemsTable, `ani_turns_${string}` | 'list_info'>>

export const IsItemBox = (id: number): boolean => id > MAX_TOTEMS_NUM

function IsPrize(id: number, { reward_type, reward_value }: TotemsReward): boolean {
  if (reward_type === DrawRewardType.DRT_COMMON) return IsItemBox(id)
  return reward_type === DrawRewardType.DRT_TOTEMS && id === reward_value
}

/** The way of one result's light: some circles round the ring, then ever slower up to the box that was won. */
export class RunningLight {
  /** Milliseconds until the next step. */
  period: number
  private steps = 0

  /** `place` is that of the result in its draw; a hurried light is quicker. */
  constructor(
    private readonly pace: Pace,
    private readonly result: TotemsReward,
    private readonly place: number,
    public box: number,
    is_hurried: boolean,
  ) {
    const periods = is_hurried ? pace.ani_turns_quick_time : pace.ani_turns_time
    this.period = periods[place] ?? periods.at(-1)!
  }

  /** A result that no box stands for has nowhere to stop. */
  HasTarget(): boolean {
    return this.pace.list_info.some(({ id }) => IsPrize(id, this.result))
  }

  /** Moves on by one box, and tells whether it has arrived. */
  Step(is_hurried: boolean): boolean {
    const { list_info, ani_turns_num, ani_turns_quick_num, ani_turns_last_box, ani_turns_slow_time } = this.pace
    this.box = (this.box + 1) % list_info.length
    const circles = (is_hurried ? ani_turns_quick_num : ani_turns_num)[this.place] ?? 0
    if (++this.steps < circles * list_info.length) return false
    const ahead = [...list_info, ...list_info].slice(this.box).findIndex(({ id }) => IsPrize(id, this.result))
    if (!is_hurried && ahead > 0 && ahead <= ani_turns_last_box) this.period += ani_turns_slow_time
    return ahead === 0
  }
}
