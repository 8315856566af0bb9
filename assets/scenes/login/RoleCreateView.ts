/*
 * Lays out the choice between two figures, with a name line and a create button below. Each figure
 * is a pair of pictures: a highlight that starts hidden, and the figure's stage, which takes the
 * taps. The model is drawn over them.
 */
import { button, label, node, picture } from '../../kit/scene'

/** The figure on its stage takes taps as a whole. */
const choice = (name: string, x: number) => [
  picture('create_role/select.png', { var: `${name}_select`, x: x - 20, y: 912, touch: 'none', visible: false }),
  picture(`create_role/${name}.png`, { var: name, x, y: 930, hitRect: [-20, -400, 340, 520] }),
]

/**
 * The tap areas run from x 18 to 358 and from 392 to 732, so they do not overlap. The model root
 * stands across both and takes no touch, or it would catch taps meant for the figures.
 */
export default node(
  { width: 750, height: 1334 },
  picture('res/icon/create_role/bg.png', { var: 'bg' }),
  picture('create_role/title.png', { var: 'title', centerX: 0, y: 170, scaleX: 1.3, scaleY: 1.3 }),
  ...choice('nan', 38),
  ...choice('nv', 412),
  node({ var: 'model_root', x: 375, y: 996, scaleX: 1.13, scaleY: 1.13, touch: 'none' }),
  label('free', '', { var: 'lab_tup', x: 40, y: 1072, width: 670, height: 44 }),
  button({ var: 'btn_create', centerX: 0, y: 1140, width: 320, height: 98 }),
)
