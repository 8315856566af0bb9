import { SysInfoType } from '../../src/declarations/messages'
import { say } from '../kit/recipe'

const sysinfo_type = SysInfoType.NORMAL

export default {
  23001: { error_content: say('这里放不下', '這裡放不下', 'There is no room for it there'), sysinfo_type },
  23002: { error_content: say('请先开垦这块土地', '請先開墾這塊土地', 'Unlock that land first'), sysinfo_type },
  23003: { error_content: say('建筑等级还不够', '建築等級還不夠', 'Upgrade your buildings first'), sysinfo_type },
}
