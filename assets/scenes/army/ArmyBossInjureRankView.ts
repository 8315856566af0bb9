/*
 * Lays out the damage ranking of a tribe boss as a table of three columns, each pairing a
 * heading's name with that of its cells.
 */
import { rankTable } from '../../kit/army_activities'
import { say } from '../../kit/recipe'

export default rankTable(
  'rank_list',
  [
    { title: 'lab_rank_title', cell: 'lb_place', width: 110 },
    { title: 'lab_name_title', cell: 'lb_name', width: 270 },
    { title: 'lab_damage_title', cell: 'lb_value', width: 140 },
  ],
  say('还没有人挑战过这个首领', '還沒有人挑戰過這個首領', 'Nobody has fought this boss yet. Be the first!'),
)
