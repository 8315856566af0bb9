import { ArenaWord } from '../../src/declarations/features/arena'
import { words } from '../arena/words'
import { say } from '../kit/recipe'
import { refusal } from '../kit/rows'

export default {
  26001: refusal(
    say('对手已经换了，请重新选择', '對手已經換了，請重新選擇', 'Your opponents have changed. Pick again.'),
  ),
  26002: refusal(say('对手正在休整，请稍后再来', '對手正在休整，請稍後再來', 'That opponent is resting after a fight')),
  26003: refusal(words[ArenaWord.Revenged]),
  26004: refusal(words[ArenaWord.NothingToClaim]),
  26005: refusal(words[ArenaWord.TicketsFull]),
  26006: refusal(words[ArenaWord.NoPurchasesLeft]),
  26007: refusal(say('金币不足', '金幣不足', "You don't have enough coins")),
  26008: refusal(say('贝壳不足', '貝殼不足', "You don't have enough shells")),
}
