import { dialogHead, ground, node, well } from '../../kit/scene'

const lines = 26
const width = 365
const height = 30 * lines + 140

/** Every attribute of the role, one line each; code adds the lines. */
export default node(
  { width, height },
  { ...ground('common_bg2/bg.png', '178,128,193,127'), var: 'all_bg', touch: 'solid' },
  well({ var: 'box_sv_bg', x: 30, y: 94, width: width - 60, height: 30 * lines + 16 }),
  node({ var: 'box_sv', x: 40, y: 102, width: 275, height: 30 * lines }),
  ...dialogHead(width),
)
