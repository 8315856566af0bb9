/*
 * Lays out an invite code in large type on a well, with a line above, a wrapped hint below and a
 * copy button.
 */
import { button, node, text, well } from '../../kit/scene'

const width = 525

export default node(
  { width, height: 313 },
  text.body('', { var: 'lbl_desc', y: 6, width, height: 40 }),
  well({ x: 72, y: 54, width: 380, height: 88 }, text.large('', { var: 'lbl_code', width: 380, height: 86, size: 52 })),
  text.note('', { var: 'lbl_tips', x: 20, y: 150, width: width - 40, height: 64, wrap: true }),
  button({ var: 'btn_copy', centerX: 0, y: 224 }),
)
