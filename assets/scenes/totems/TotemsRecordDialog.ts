import { say } from '../../kit/recipe'
import { recordList } from '../../totems/scenes'

export default recordList(
  say('还没有寻宝记录，去试试手气吧', '還沒有尋寶紀錄，去試試手氣吧', 'You have not drawn yet. Try your luck!'),
  'totems_res/totem.png',
)
