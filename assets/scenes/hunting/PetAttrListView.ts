/*
 * Lays out a narrow titled list of attributes, with a notice over the same well for when it is
 * empty.
 */
import { framedTitle, node, text, well } from '../../kit/scene'

/**
 * The two labels overlap by 15, from 191 to 206, but align to opposite edges.
 */
const row = node(
  { width: 281, height: 41 },
  text.note('', { name: 'name', width: 206, height: 41, align: 'left' }),
  text.body('', { name: 'value', x: 191, width: 90, height: 41, align: 'right' }),
)

export default node(
  { width: 297, height: 623 },
  ...framedTitle('lbl_title', 264),
  well(
    { top: 12, bottom: 13, width: 297 },
    { type: 'list', var: 'list_attr', x: 8, top: 12, bottom: 12, width: 281, columns: 1, direction: 'y', cell: row },
    text.note('', { var: 'lbl_empty', x: 24, top: 0, bottom: 0, width: 249, valign: 'middle', wrap: true }),
  ),
)
