/*
 * Lays out the members' star ranking as a table, with words for loading in place of a notice that
 * it is empty.
 */
import { LOADING, rankTable } from '../../kit/army_activities'

export default rankTable(
  'list_wid',
  [
    { title: 'lb_rank', cell: 'lb_place', width: 110 },
    { title: 'lb_player', cell: 'lb_name', width: 300 },
    { title: 'lb_star', cell: 'lb_value', width: 110, icon: 'rsl_img/star1.png' },
  ],
  LOADING,
)
