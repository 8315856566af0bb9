import { node } from '../../kit/scene'

/** Code stacks the groups of goods. */
export default node(
  { width: 640, height: 861 },
  {
    type: 'panel',
    var: 'list_panel',
    x: 14,
    width: 612,
    height: 861,
    direction: 'y',
    children: [{ type: 'vbox', var: 'box_groups' }],
  },
)
