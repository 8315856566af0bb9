import { HuntWord } from '../../src/declarations/features/hunting'
import { huntWords } from '../hunting/words'
import { say } from '../kit/recipe'
import { refusal } from '../kit/rows'

export default {
  15001: refusal(huntWords[HuntWord.CatchWaits]!),
  15002: refusal(huntWords[HuntWord.NoPower]!),
  15003: refusal(say('兽园里没有这类猎物的空位', '獸園裡沒有這類獵物的空位', 'Your paddock has no room for this kind')),
}
