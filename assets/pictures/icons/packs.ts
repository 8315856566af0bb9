/*
 * Draws packs of coins and shells that grow from one piece to a sparkling chest. `packs` composes
 * the same stages for either piece, and each stage's index ends its item name.
 */
import { drawing, fitted, fluent, itemIcons, sparkle, svgFile } from '../../kit/draw'
import type { Drawing, Pictures } from '../../kit/recipe'

type Spot = [x: number, y: number]

/** From a single piece to a hoard: each pack looks richer than the one before. */
function packs(piece: Drawing): Drawing[] {
  // Returns plain markup, so results can be joined with `+`; what is joined later lies in front.
  const strew = (size: number, ...spots: Spot[]) => spots.map(([x, y]) => fitted(piece, size, x, y)).join('')
  const chest = svgFile('chest-open')
  // Added after the chest, so these pieces lie before it.
  const before = strew(34, [18, 68], [68, 68], [43, 71])
  return [
    strew(62, [43, 43]),
    strew(48, [43, 29], [27, 55], [59, 55]),
    strew(38, [43, 21], [31, 41], [55, 41], [19, 63], [67, 63], [43, 63]),
    strew(36, [27, 35], [59, 35], [43, 27]) + fitted(fluent('basket'), 78, 43, 46) + strew(32, [16, 68]),
    strew(32, [43, 15]) + fitted(fluent('amphora'), 74, 43, 48) + strew(34, [18, 66], [68, 66]),
    fitted(chest, 76, 43, 42) + strew(32, [31, 33], [55, 33], [18, 68]),
    fitted(chest, 80, 43, 40) +
      strew(32, [43, 21], [27, 32], [59, 32]) +
      before +
      sparkle(12, 16, 9) +
      sparkle(75, 12, 7),
  ].map(art => drawing(86, 86, art))
}

/**
 * Coins drop the seventh and richest stage: `coin_pack_0` to `coin_pack_5`, but `shell_pack_0` to
 * `shell_pack_6`.
 */
const sets = { coin_pack: packs(fluent('coin')).slice(0, -1), shell_pack: packs(fluent('spiral-shell')) }

const pictures: Pictures = {}
for (const [name, icons] of Object.entries(sets)) {
  for (const [place, icon] of icons.entries()) {
    Object.assign(pictures, itemIcons(`${name}_${place}`, icon))
  }
}
export default pictures
