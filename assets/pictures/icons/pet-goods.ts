/*
 * Draws the eggs, coin, fruit and other goods for pets. Each entry holds only markup; the export
 * wraps it in an 86 by 86 drawing, and `itemIcons` turns that into paths and pictures, which are
 * merged into one map.
 */
import {
  contour,
  dot,
  drawing,
  fitted,
  fluent,
  glyph,
  gold,
  gradient,
  group,
  itemIcons,
  path,
  soft,
  sparkle,
} from '../../kit/draw'
import { goldenEgg, speckledEgg } from '../../kit/draw/eggs'
import type { Pictures } from '../../kit/recipe'
import { PET_COIN, SPECKLED_EGG } from '../../pets/goods'

/**
 * Positions assume an 86 by 86 canvas with its middle at 43, 43. The two computed keys take their
 * item numbers from the pets' goods module, so a changed number moves the picture with it.
 */
const icons = {
  // Texts show an item's picture by its number.
  [SPECKLED_EGG]: fitted(speckledEgg, 78, 43, 44),
  [PET_COIN]:
    group(
      contour(),
      dot(43, 43, 36, gradient(['#ffc4dd', '#e8629f']), soft(2)),
      dot(43, 43, 28, gradient(['#b92d72', '#e0589a'])),
    ) + fitted(fluent('bone'), 48, 43, 43),
  egg_golden: fitted(goldenEgg, 78, 43, 44),
  star_fruit: fitted(fluent('peach', { hue: 270 }), 84, 43, 44) + sparkle(66, 24, 12),
  fang: group(
    contour(),
    path('M22,24 L56,16 C68,42 60,66 26,78 C38,58 34,42 22,24Z', gradient(['#fffef6', '#e6d2a6']), soft(2)),
    path('M16,18 L56,8 L62,24 L24,34Z', gradient(gold), soft(1.4)),
    dot(39, 21, 4.5, '#dc4232', soft(1)),
  ),
  morph_potion: fitted(fluent('alembic'), 84, 43, 43),
  paw_charm:
    group(contour(), dot(43, 43, 34, gradient(gold), soft(2)), dot(43, 43, 26, gradient(['#f08ac0', '#c9327f']))) +
    fitted(glyph('paw-print', '#fffbea'), 38, 43, 43),
}

/** What pets hatch from and are raised with. */
export default Object.fromEntries(
  Object.entries(icons).flatMap(([name, shapes]) => Object.entries(itemIcons(name, drawing(86, 86, shapes)))),
) satisfies Pictures
