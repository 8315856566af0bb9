import { LOADING, rankTable } from '../../kit/army_activities'
import { text } from '../../kit/scene'

export default rankTable(
  'list_wid',
  [
    { title: 'lb_rank', cell: 'lb_place', width: 96 },
    { title: 'lb_army', cell: 'lb_name', width: 194 },
    { title: 'lb_star', cell: 'lb_value', width: 110, icon: 'rsl_img/star1.png' },
    { title: 'lb_reward', cell: 'lb_prize', width: 120, icon: 'res/icon/item/2008.png' },
  ],
  LOADING,
  text.note('', { var: 'lb_time', bottom: 0, width: 540, height: 42, size: 20 }),
)
