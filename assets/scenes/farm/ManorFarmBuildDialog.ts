/*
 * Shows a building of the farm with a progress bar, a showcase of one part with its name and
 * score, and the offer below. The empty texts and pictures are filled by code through their var
 * names.
 */
import { farmDialog, offer, showcase } from '../../farm/scenes'
import { bar, picture, tapArea, text } from '../../kit/scene'

/**
 * The bar and the text on it share x, y and width, so move them together.
 */
export default farmDialog(
  640,
  600,
  'lb_building_name',
  text.note('', { var: 'lb_prog_title', x: 40, y: 100, width: 170, height: 32, align: 'left' }),
  bar({ var: 'progress', x: 222, y: 104, width: 378 }, { color: 'green' }),
  text.onBar('', { var: 'lb_progress', x: 222, y: 104, width: 378, height: 23 }),
  showcase(40, 150),
  picture('manor_farm/renind.png', { var: 'img_tip', x: 242, y: 158, ...tapArea(40, 40) }),
  text.name('', { var: 'lb_part_name', x: 310, y: 160, width: 296, height: 40 }),
  picture('manor_farm/charm.png', { x: 396, y: 216 }),
  text.enough('', { var: 'lb_score', x: 454, y: 216, height: 52, size: 30 }),
  ...offer(294, 428),
)
