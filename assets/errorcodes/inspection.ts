import { say } from '../kit/recipe'
import { refusal } from '../kit/rows'

export default {
  24101: refusal(say('找不到这位玩家', '找不到這位玩家', "That player can't be found")),
}
