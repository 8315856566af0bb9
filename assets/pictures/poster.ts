/*
 * Draws the backdrop, the rope of flags, the tabs and the marks that posters and their reward rows
 * have in common. The drawings are collected under their paths in `pictures`; the flags come from
 * `bunting`, which computes their places along a sagging curve.
 */
import {
  box,
  button,
  confetti,
  drawing,
  fluent,
  gradient,
  group,
  ink,
  line,
  path,
  scene,
  soft,
  sunburst,
  tick,
} from '../kit/draw'
import type { Pictures } from '../kit/recipe'

/**
 * The burst in the backdrop is given 1100, more than the 914 or so from the middle of this area to
 * a corner, so its rays run past the edges.
 */
const [width, height] = [750, 1668]
/**
 * Used in turn. Thirteen flags end on the third color, so where two ropes meet, it stands next to
 * the first color and no two neighbors match.
 */
const FLAGS = ['#f77a5c', '#ffc93e', '#8bd845', '#62bdf5', '#c78bff']

/** Small flags on a rope that sags between its ends, which meet the next one's. */
function bunting(top: number, sag: number): string {
  // Every flag takes the middle 80% of its share of the width: about 46 of 57.7.
  const count = 13
  // A parabola that is `top` at both ends and `top + sag` in the middle. With 3 and 26 the middle
  // lies at 29 and the lowest tip at 79, inside the picture's height of 84.
  const heightAt = (part: number) => top + 4 * sag * part * (1 - part)
  const flags = Array.from({ length: count }, (_, i) => {
    const [from, to] = [(i + 0.1) / count, (i + 0.9) / count]
    const middle = (from + to) / 2
    const corners = `M${from * width},${heightAt(from)} L${to * width},${heightAt(to)} L${middle * width},${heightAt(middle) + 50}Z`
    return path(corners, FLAGS[i % FLAGS.length]!, 'stroke="#4e2a12" stroke-width="2.4" stroke-linejoin="round"')
  })
  // A quadratic curve passes halfway to its control point, so `2 * sag` there gives a sag of
  // `sag`. The rope thus follows `heightAt` exactly and the flags hang from it.
  return flags.join('') + line(`M0,${top} Q${width / 2},${top + 2 * sag} ${width},${top}`, '#f6d9ac', 4)
}

/** Its words are a label's. */
const stamp = drawing(
  156,
  76,
  group(
    'transform="rotate(-9 78 38)"',
    box(8, 13, 140, 50, 14, '#e9f7d6', 'stroke="#3c8f24" stroke-width="4"'),
    box(14, 19, 128, 38, 9, 'none', 'stroke="#3c8f24" stroke-width="1.6"'),
  ),
)

/** What all posters and reward rows share. */
const pictures: Pictures = {
  'res/icon/poster/backdrop.png': scene(
    width,
    height,
    box(0, 0, width, height, 0, gradient(['#5b2f63', '#8a4058', '#a85a3c', '#5a3114'])),
    group('opacity=".35"', sunburst(width / 2, height / 2, 1100, '#ffd98a', 20), confetti(width, height, 70)),
  ),
  'res/icon/poster/bunting.png': drawing(width, 84, bunting(3, 26)),
  'poster/tab.png': drawing(
    156,
    60,
    box(0, 0, 156, 60, 22, ink),
    box(3, 3, 150, 50, 19, gradient(['#8a6240', '#5d3d23']), soft(2, { light: 0.3 })),
  ),
  'poster/tab_on.png': button('gold', 156, 60),
  'poster/clock.png': fluent('alarm-clock', { size: 36 }),
  'poster/row_head.png': drawing(
    80,
    46,
    path('M0,46 V16 Q0,0 16,0 H64 Q80,0 80,16 V46Z', gradient(['#fbe9c0', '#f3d9a6'])),
  ),
  'poster/stamp.png': stamp,
  'poster/claimed.png': drawing(98, 100, box(1, 1, 96, 96, 19, '#2e1a0c', 'opacity=".5"'), tick(15, 22, 62)),
}
export default pictures
