/*
 * Lays out a summary line and a scrolling panel of four sections, each a heading over a list of
 * animals.
 */
import { button, node, text, well } from '../../kit/scene'
import { animalList, heading } from '../../kit/scene/hunting'

/**
 * Gives no height, as the column stacks the sections 8 apart. Children use names because the four
 * sections repeat them.
 */
const section = () =>
  node(
    { width: 565 },
    heading('title', { name: 'heading', width: 565 }),
    animalList({ name: 'list', y: 58, width: 565 }, 'red'),
  )

export default node(
  { width: 589, height: 911 },
  text.name('', { var: 'lbl_summary', x: 14, y: 6, width: 380, height: 56, align: 'left' }),
  button({ var: 'btn_attrs', x: 419, y: 4 }, { color: 'blue', size: 'medium', label: '', labelSize: 24 }),
  well(
    { y: 76, width: 589, height: 832 },
    {
      type: 'panel',
      x: 12,
      y: 12,
      width: 565,
      height: 808,
      direction: 'y',
      children: [{ type: 'vbox', var: 'box_sections', space: 8, children: [0, 1, 2, 3].map(section) }],
    },
  ),
)
