import { dialogGround, dialogHead, node, well } from '../../kit/scene'

const lines = 26
const width = 365
const height = 30 * lines + 140

/** Every attribute of the role, one line each; code adds the lines. */
export default node(
  { width, height },
  dialogGround({ var: 'all_bg' }),
  well({ var: 'box_sv_bg', x: 30, y: 94, width: width - 60, height: 30 * lines + 16 }),
  node({ var: 'box_sv', x: 40, y: 102, width: 275, height: 30 * lines }),
  ...dialogHead(width),
)
