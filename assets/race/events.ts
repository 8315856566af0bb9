/*
 * Lists what can speed a racer up or slow it down, each event with its title, its message, the
 * name of its animation and its effect. Add new events at the end, since one put in between shifts
 * the ids of those after it.
 */
import { say, type Words } from '../kit/recipe'

export interface RaceEvent {
  title: Words
  /** Takes the racer's number. */
  msg: Words
  ani_name: string
  /** The racer's speed is multiplied by this for so many seconds. */
  pace: number
  /**
   * Together with the pace this gives the gain, (pace - 1) × seconds of usual running: the rocket
   * wins 1.1 × 2 = 2.2 seconds, the nap loses 0.9 × 2 = 1.8.
   */
  seconds: number
}

const event = (ani_name: string, pace: number, seconds: number, title: Words, msg: Words): RaceEvent => ({
  ani_name,
  pace,
  seconds,
  title,
  msg,
})

/** What may befall a racer. An event's id is its place here, from 1. */
export const events = [
  event(
    'rocket',
    2.1,
    2,
    say('火箭！', '火箭！', 'Rocket!'),
    say('{p0}号点燃了秘密武器', '{p0}號點燃了秘密武器', 'No. {p0} lights a secret weapon'),
  ),
  event(
    'roll',
    1.55,
    3,
    say('滚起来！', '滾起來！', 'Rolling!'),
    say('{p0}号缩进壳里一路猛滚', '{p0}號縮進殼裡一路猛滾', 'No. {p0} tucks in and rolls'),
  ),
  event(
    'balloon',
    1.35,
    4,
    say('顺风！', '順風！', 'Tailwind!'),
    say('{p0}号抓着气球飘了起来', '{p0}號抓著氣球飄了起來', 'No. {p0} hitches a ride on a balloon'),
  ),
  event(
    'nap',
    0.1,
    2,
    say('打盹', '打盹', 'Nap time'),
    say('{p0}号跑着跑着睡着了', '{p0}號跑著跑著睡著了', 'No. {p0} has dozed off'),
  ),
  event(
    'snack',
    0.4,
    3,
    say('贪吃', '貪吃', 'Snack'),
    say('{p0}号被一棵青菜迷住了', '{p0}號被一棵青菜迷住了', "No. {p0} can't pass a lettuce"),
  ),
  event(
    'slip',
    0.3,
    2,
    say('打滑', '打滑', 'Whoops'),
    say('{p0}号踩到了香蕉皮', '{p0}號踩到了香蕉皮', 'No. {p0} skids on a banana peel'),
  ),
  event(
    'rain',
    0.65,
    4,
    say('乌云', '烏雲', 'Downpour'),
    say('一朵乌云盯上了{p0}号', '一朵烏雲盯上了{p0}號', 'A cloud has picked on No. {p0}'),
  ),
]
