/*
 * Maps hunting refusal numbers to messages, two of them shared with the hunting word table. The !
 * on those lookups checks nothing at run time, so a missing word would reach refusal as undefined.
 */
import { HuntWord } from '../../src/declarations/features/hunting'
import { huntWords } from '../hunting/words'
import { say } from '../kit/recipe'
import { type ErrorCode, refusal } from '../kit/rows'

export enum HuntRefusal {
  CatchWaits = 15001,
  NoPower = 15002,
  RoomFull = 15003,
}

export default {
  [HuntRefusal.CatchWaits]: refusal(huntWords[HuntWord.CatchWaits]!),
  [HuntRefusal.NoPower]: refusal(huntWords[HuntWord.NoPower]!),
  [HuntRefusal.RoomFull]: refusal(
    say('兽园里没有这类猎物的空位', '獸園裡沒有這類獵物的空位', 'Your paddock has no room for this kind'),
  ),
} satisfies Record<HuntRefusal, ErrorCode>
