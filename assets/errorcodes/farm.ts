import { say } from '../kit/recipe'
import { refusal } from '../kit/rows'

export default {
  23001: refusal(say('这里放不下', '這裡放不下', 'There is no room for it there')),
  23002: refusal(say('请先开垦这块土地', '請先開墾這塊土地', 'Unlock that land first')),
  23003: refusal(say('建筑等级还不够', '建築等級還不夠', 'Upgrade your buildings first')),
}
