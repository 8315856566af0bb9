import { button, ground, node } from '../../kit/scene'

/** Code ends it below the last button that is on offer. */
export default node(
  { width: 176, height: 276, touch: 'solid' },
  ground('army/popup.png', '24,24,28,24'),
  ...(['blue', 'red', 'wood', 'gold'] as const).map((color, place) =>
    button({ var: `btn${place + 1}`, x: 18, y: 18 + 62 * place, width: 140, height: 52 }, { color, size: 'small' }),
  ),
)
