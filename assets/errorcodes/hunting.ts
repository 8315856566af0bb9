import { HuntWord } from '../../src/declarations/features/hunting'
import { SysInfoType } from '../../src/declarations/messages'
import { huntWords } from '../hunting/words'
import { say, type Words } from '../kit/recipe'

const told = (error_content: Words) => ({ error_content, sysinfo_type: SysInfoType.NORMAL })

export default {
  15001: told(huntWords[HuntWord.CatchWaits]!),
  15002: told(huntWords[HuntWord.NoPower]!),
  15003: told(say('兽园里没有这类猎物的空位', '獸園裡沒有這類獵物的空位', 'Your paddock has no room for this kind')),
}
