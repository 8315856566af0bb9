import { node } from '../../kit/scene'

/** Code adds an entry for each map. */
export default node(
  { width: 550, height: 730 },
  {
    type: 'panel',
    var: 'map_change_panel',
    y: 6,
    width: 550,
    height: 722,
    direction: 'y',
    children: [{ type: 'vbox', var: 'vbox' }],
  },
)
