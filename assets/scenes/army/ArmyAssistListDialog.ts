/*
 * Lays out a small popup with a title and ten hidden pictures.
 */
import { richLine } from '../../army/scenes'
import { ground, node, picture } from '../../kit/scene'

const width = 330
/**
 * Five to a row, counted from 0: place 7 lands at x 138, y 122. The first row ends at 116, so
 * showing it needs more than the initial height of 70.
 */
const head = (place: number) =>
  picture('rsl_frame/quality_bg.png', {
    var: `bg${place}`,
    x: 18 + 60 * (place % 5),
    y: 62 + 60 * Math.floor(place / 5),
    width: 54,
    height: 54,
    visible: false,
  })

export default node(
  { width, height: 70, touch: 'solid' },
  ground('army/popup.png', '24,24,28,24'),
  richLine('rlb_title', 14, 14, width - 28, { height: 36, align: 'center' }),
  ...Array.from({ length: 10 }, (_, place) => head(place)),
)
