/*
 * Lays out the tribe's members as rows, under a count and a button that leads to the applicants.
 */
import { line, richLine, roleRow, rowsInWell, WIDTH } from '../../army/scenes'
import { say } from '../../kit/recipe'
import { button, node } from '../../kit/scene'

/**
 * The three buttons share this spot, so a row can show one of them at a time; two would cover each
 * other.
 */
const place = { x: 406, y: 27, width: 148 }
const member = roleRow(
  280,
  [line('lab_post', 0, 0, 280), richLine('rlb_online_time', 0, 0, 280)],
  button({ var: 'btn_exit', ...place }, { color: 'red', size: 'medium' }),
  button({ var: 'btn_info', ...place }, { color: 'blue', size: 'medium' }),
  button(
    { var: 'btn_more', ...place },
    { color: 'wood', size: 'medium', label: say('管理', '管理', 'Manage'), labelSize: 24 },
  ),
)

export default node(
  { width: WIDTH, height: 918 },
  richLine('rlb_member_count', 12, 6, 380, { height: 62 }),
  button({ var: 'btn_apply_list', x: 409, y: 6, width: 172 }, { color: 'green', size: 'medium' }),
  rowsInWell(80, 6, member),
)
