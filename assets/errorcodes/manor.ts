import { say } from '../kit/recipe'
import { refusal } from '../kit/rows'
import { words } from '../manor/words'

export default {
  22001: refusal(say('这辆车已经不在了', '這輛車已經不在了', 'That cart is gone')),
  22002: refusal(words['-24']!),
  22003: refusal(words['-27']!),
  22004: refusal(say('空闲的工人不够', '空閒的工人不夠', "You don't have that many free workers")),
  22005: refusal(words[3008]!),
}
