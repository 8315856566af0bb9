/*
 * Maps cart refusal numbers to messages, some written here and some shared with the manor words.
 */
import { say } from '../kit/recipe'
import { type ErrorCode, refusal } from '../kit/rows'
import { words } from '../manor/words'

export enum CartRefusal {
  Gone = 22001,
  Taken = 22002,
  OneAtATime = 22003,
  NoWorkers = 22004,
  AllBusy = 22005,
}

/**
 * Negative word keys are quoted strings, and the ! only satisfies the compiler: a removed key
 * would pass undefined to refusal.
 */
export default {
  [CartRefusal.Gone]: refusal(say('这辆车已经不在了', '這輛車已經不在了', 'That cart is gone')),
  [CartRefusal.Taken]: refusal(words['-24']!),
  [CartRefusal.OneAtATime]: refusal(words['-27']!),
  [CartRefusal.NoWorkers]: refusal(say('空闲的工人不够', '空閒的工人不夠', "You don't have that many free workers")),
  [CartRefusal.AllBusy]: refusal(words[3008]!),
} satisfies Record<CartRefusal, ErrorCode>
