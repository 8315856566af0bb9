import { node, picture, pill, text } from '../../kit/scene'

const words = { left: 0, right: 0, top: 0, bottom: 0, valign: 'middle' } as const

/** Higher than the design: code enlarges it until it covers the screen. The backdrop has 24 to spare for the shake. */
export default node(
  { width: 750, height: 1668 },
  picture('', { var: 'battle_bg', x: -24, y: -24, width: 798, height: 1716 }),
  node(
    { var: 'round_box', x: 174, y: 207, width: 402, height: 85, touch: 'none' },
    picture('res/icon/battle/pass_di.png'),
    text.free('', { ...words, var: 'round_lab', size: 30 }),
  ),
  pill(
    { var: 'skip_box', x: 205, y: 1371, width: 340, height: 46, touch: 'none' },
    text.free('', { ...words, var: 'skip_lab', size: 22 }),
  ),
)
