import { SysInfoType } from '../../src/declarations/messages'
import { say } from '../kit/recipe'

export default {
  24101: {
    error_content: say('找不到这位玩家', '找不到這位玩家', "That player can't be found"),
    sysinfo_type: SysInfoType.NORMAL,
  },
}
