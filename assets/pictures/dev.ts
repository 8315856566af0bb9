/*
 * Makes a rounded tile with a dark edge 2 wide for each listed colour, keyed by its hex digits
 * without the hash.
 */
import { box, drawing } from '../kit/draw'
import type { Pictures } from '../kit/recipe'

/** Colour samples of the component sheet. */
const colors = ['4e2a12', '8a4f26', 'b9743c', 'e2c592', 'fbedcd', 'fffaec', 'ffd35a', '6cc24a', '62bdf5']
const pictures: Pictures = {}
for (const color of colors)
  pictures[`dev/${color}.png`] = drawing(64, 48, box(0, 0, 64, 48, 11, '#4e2a12'), box(2, 2, 60, 44, 9, `#${color}`))
export default pictures
