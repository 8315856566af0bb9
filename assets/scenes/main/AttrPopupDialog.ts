import { card, dialogGround, dialogHead, node, picture } from '../../kit/scene'

const LINE = 30
/** The attributes that stand together, as many lines each as they have: base, chances, defenses, strengths. */
const groups = [4, 6, 6, 10]
const lines = groups.reduce((sum, count) => sum + count)
const width = 452
const TOP = 104

/** Every attribute of the role, one line each; code adds the lines. */
export default node(
  { width, height: TOP + LINE * lines + 46 },
  dialogGround({ var: 'all_bg' }),
  card({ var: 'box_sv_bg', x: 30, y: TOP - 10, width: width - 60, height: LINE * lines + 20 }),
  ...groups.flatMap((count, i) => {
    const y = TOP + LINE * groups.slice(0, i).reduce((sum, more) => sum + more, 0)
    return [
      picture(`hub/attributes_${i + 1}.png`, { x: 50, y: y + (LINE * count - 60) / 2 }),
      ...(i ? [picture('rsl_img/fenge3.png', { x: 46, y: y - 1, width: width - 92 }, '0,1,0,1')] : []),
    ]
  }),
  node({ var: 'box_sv', x: 122, y: TOP, width: 275, height: LINE * lines }),
  ...dialogHead(width),
)
