import { MOUNT_QUALITIES } from '../../../src/declarations/features/mounts'
import type { Scene } from '../../kit/recipe'
import { card, node, picture, text } from '../../kit/scene'

/** The outlines of the rates, by color. */
const tints = ['', '#15440f', '#0b3d53', '#561783', '#61190b', '#650e0e']

/** A color shows as mounts that have it. */
const rate = (name: string, color: number, row: number): Scene =>
  node(
    { x: 12, y: 62 + 84 * row },
    picture(`rsl_frame/quality_bg${MOUNT_QUALITIES[color]}.png`, { width: 238, height: 74 }, '16,16,16,16'),
    node({ var: `${name}_heads`, x: 6 }, ...[0, 1, 2].map(() => picture(''))),
    text.free('', { var: name, x: 130, width: 98, height: 72, size: 26, align: 'right', strokeColor: tints[color]! }),
  )

const column = (kind: string, x: number, colors: number[]): Scene =>
  card(
    { x, y: 12, width: 262, height: 488 },
    text.name('', { var: `lb_${kind}_draw`, y: 10, width: 262, height: 44 }),
    ...colors.map((color, i) => rate(`lb_${kind}_rate${i + 1}`, color, i)),
  )

export default node(
  { width: 540, height: 590 },
  column('coin', 2, [1, 2, 3, 4, 5]),
  column('gold', 276, [2, 3, 4, 5]),
  text.note('', { var: 'lb_tips', x: 20, y: 514, width: 500, height: 66, size: 20, wrap: true }),
)
