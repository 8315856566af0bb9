import { ChatWord } from '../../src/declarations/chat'
import { say } from '../kit/recipe'

export default {
  Words: {
    [ChatWord.ArmyLevel]: say('部落在{p0}级开放', '部落在{p0}級開放', 'Tribes open at level {p0}'),
  },
  ChatChannelInfo: [],
}
