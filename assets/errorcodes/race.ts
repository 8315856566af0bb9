import { RaceWord } from '../../src/declarations/features/race'
import { say } from '../kit/recipe'
import { refusal } from '../kit/rows'
import words from '../race/words'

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
