/*
 * Draws the gem goods and one icon for each pairing of stone and suit. Goods go through
 * `itemIcons`, which supplies their paths, while the paired icons are written straight to
 * `res/icon/item`. Both end in the same exported map.
 */
import { crystals, pick, stone, suitSign } from '../../gems/art'
import { SUITS, stones } from '../../gems/stones'
import { contour, dot, drawing, fitted, gradient, group, itemIcons, path, soft, sparkle } from '../../kit/draw'
import type { Pictures } from '../../kit/recipe'

/**
 * The keys become item names, so renaming one moves its pictures.
 */
const goods = {
  gem_dust: drawing(
    86,
    86,
    group(
      contour(),
      crystals(58, 60, 0.5, '#2fd0dc', 20),
      path(
        'M8,68 C22,58 28,28 42,28 C56,28 62,58 78,68 C66,80 20,80 8,68Z',
        gradient(['#ffd6f6', '#c980f4', '#8a4ad8']),
        soft(2),
      ),
    ),
    sparkle(36, 50, 7),
    sparkle(54, 64, 5),
    sparkle(18, 28, 9, '#ffe76a'),
  ),
  gem_pick: pick(),
  gem_token: drawing(
    86,
    86,
    group(contour(), dot(43, 43, 35, gradient(['#ffd0a0', '#d9823c', '#9a4e1c']), soft(2))),
    dot(43, 43, 27, gradient(['#8a4418', '#b8682c'])),
    fitted(stone(0), 50, 43, 44),
  ),
}

const pictures: Pictures = {}
for (const [name, icon] of Object.entries(goods)) {
  Object.assign(pictures, itemIcons(name, icon))
}
// The stone's index goes into the path and selects its drawing, so the order of `stones` matters
// here.
for (const hole of stones.keys()) {
  for (const suit_id of SUITS) {
    // The cell writes the level at the upper right and the stars below.
    pictures[`res/icon/item/gem_${hole}_${suit_id}.png`] = drawing(
      86,
      86,
      fitted(stone(hole), 70, 45, 46),
      fitted(suitSign(suit_id, 64), 32, 16, 17),
    )
  }
}
export default pictures
