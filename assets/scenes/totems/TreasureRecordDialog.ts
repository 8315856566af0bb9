import { say } from '../../kit/recipe'
import { recordList } from '../../totems/scenes'

export default recordList(
  say('还没有夺宝记录，去掷骰子吧', '還沒有奪寶紀錄，去擲骰子吧', 'Nothing found yet. Roll the die!'),
  'treasure/die.png',
)
