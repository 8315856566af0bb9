import { ground, node, picture, text } from '../../kit/scene'

const width = 330
const head = (place: number) =>
  picture('rsl_frame/quality_bg.png', {
    var: `bg${place}`,
    x: 18 + 60 * (place % 5),
    y: 62 + 60 * Math.floor(place / 5),
    width: 54,
    height: 54,
  })

export default node(
  { width, height: 198, touch: 'solid' },
  ground('army/popup.png', '24,24,28,24'),
  text.body('', { var: 'lab_title', x: 14, y: 14, width: width - 28, height: 36, size: 22 }),
  ...Array.from({ length: 10 }, (_, place) => head(place)),
)
