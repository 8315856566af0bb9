import { card, dialogGround, dialogHead, node, picture, well } from '../../kit/scene'

const LINE = 30
/** The attributes that stand together, as many lines each as they have: base, chances, defenses, strengths. */
const groups = [4, 6, 6, 10]
const lines = groups.reduce((sum, count) => sum + count)
const width = 452
const height = LINE * lines + 142

/** Every attribute of the role, one line each; code adds the lines. */
export default node(
  { width, height },
  dialogGround({ var: 'all_bg' }),
  well({ var: 'box_sv_bg', x: 30, y: 94, width: width - 60, height: LINE * lines + 18 }),
  ...groups.map((count, i) => {
    const before = groups.slice(0, i).reduce((sum, more) => sum + more, 0)
    const high = LINE * count - 3
    return card(
      { x: 38, y: 102 + LINE * before, width: width - 76, height: high },
      picture(`hub/attributes_${i + 1}.png`, { x: 12, y: (high - 60) / 2 }),
    )
  }),
  node({ var: 'box_sv', x: 122, y: 100, width: 275, height: LINE * lines }),
  ...dialogHead(width),
)
