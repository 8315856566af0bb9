/*
 * Lays out the requests to join as rows with a button to refuse and one to agree, above a button
 * for ignoring.
 */
import { line, roleRow, rowsInWell, WIDTH } from '../../army/scenes'
import { say } from '../../kit/recipe'
import { button, node } from '../../kit/scene'

const applicant = roleRow(
  188,
  [line('lab_seen', 0, 0, 188)],
  button({ var: 'btn_refuse', x: 308, y: 34 }, { color: 'red', size: 'small' }),
  button({ var: 'btn_agree', x: 436, y: 34 }, { color: 'green', size: 'small' }),
)

/**
 * The button hangs from the bottom edge, so it follows when the height changes.
 */
export default node(
  { width: WIDTH, height: 500 },
  rowsInWell(8, 88, applicant, say('暂时没有人申请加入', '暫時沒有人申請加入', 'Nobody is waiting to join')),
  button({ var: 'btn_ignore', centerX: 0, bottom: 10, width: 200 }, { color: 'blue', size: 'medium' }),
)
