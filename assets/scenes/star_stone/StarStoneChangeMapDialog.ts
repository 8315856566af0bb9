import { node } from '../../kit/scene'

/** Code adds an entry for each map. */
export default node(
  { width: 550, height: 730 },
  {
    type: 'panel',
    var: 'map_change_panel',
    top: 6,
    bottom: 2,
    width: 550,
    direction: 'y',
    children: [{ type: 'vbox', var: 'vbox' }],
  },
)
