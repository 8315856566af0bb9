import { RaceWord } from '../../src/declarations/features/race'
import { SysInfoType } from '../../src/declarations/messages'
import { say, type Words } from '../kit/recipe'
import words from '../race/words'

const refusal = (error_content: Words) => ({ error_content, sysinfo_type: SysInfoType.NORMAL })

export default {
  31101: refusal(words[RaceWord.NoJoinsLeft]),
  31102: refusal(words[RaceWord.BackingClosed]),
  31103: refusal(words[RaceWord.TicketLimit]),
  31104: refusal(
    say('本场不能再支持别的蜗牛了', '本場不能再支持別的蝸牛了', "You can't back another snail in this race"),
  ),
  31105: refusal(words[RaceWord.NoTicket]),
  31106: refusal(words[RaceWord.DailyClaimed]),
}
