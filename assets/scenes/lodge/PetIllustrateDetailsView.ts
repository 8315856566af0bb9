/*
 * Lays out the details of one animal, with its picture beside three lines and a description below.
 * The description has no fixed height, so it grows with its text and scrolls in the 130 high
 * panel.
 */
import { node, text, well } from '../../kit/scene'

/**
 * as const keeps align as the literal 'left' instead of a plain string.
 */
const line = { x: 122, width: 355, align: 'left' } as const

export default node(
  { width: 485, height: 290 },
  node({ var: 'box_animal', x: 8, y: 8, width: 98, height: 100 }),
  text.name('', { ...line, var: 'lbl_name', y: 6, height: 38 }),
  text.note('', { ...line, var: 'lbl_type', y: 46, height: 30 }),
  text.body('', { ...line, var: 'lbl_record', y: 78, height: 30, size: 22 }),
  well(
    { y: 124, width: 485, height: 162 },
    {
      type: 'panel',
      x: 20,
      y: 16,
      width: 445,
      height: 130,
      direction: 'y',
      children: [text.body('', { var: 'lbl_desc', width: 445, size: 22, align: 'left', wrap: true, leading: 6 })],
    },
  ),
)
