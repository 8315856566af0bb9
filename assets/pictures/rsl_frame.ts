/*
 * Maps file paths to frames and list headings, a pair for each quality, plus two plates that don't
 * depend on quality; the index in `qualities` becomes the number in the file name.
 */
import { box, drawing, emptyFrame, frame, gradient, levelPlate, mix, type Quality, qualities } from '../kit/draw'
import type { Pictures } from '../kit/recipe'

const pictures: Pictures = { 'rsl_frame/quality_bg.png': emptyFrame(), 'rsl_frame/level_bg.png': levelPlate() }
qualities.forEach(({ frame: color }, quality) => {
  pictures[`rsl_frame/quality${quality}.png`] = frame(quality as Quality)
  // The heading of a list that holds one quality.
  pictures[`rsl_frame/quality_bg${quality}.png`] = drawing(
    200,
    40,
    box(0, 0, 200, 40, 14, mix(color, '#3a1c08', 0.45)),
    box(2, 2, 196, 35, 12, gradient([mix(color, '#ffffff', 0.3), color])),
  )
})
export default pictures
