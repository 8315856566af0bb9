/*
 * Draws the saddle and the horseshoe. Both are kept as markup, then get a common contour and an 86
 * by 86 canvas before `itemIcons` gives them their paths.
 */
import { contour, dot, drawing, group, itemIcons, line, path, sparkle } from '../../kit/draw'
import { bevel } from '../../kit/figures/tack'
import { brassy, lit } from '../../kit/figures/tones'
import type { Pictures } from '../../kit/recipe'

/**
 * Each point is mirrored about x = 43, so three rows give six nails: the one at x = 22 has its
 * twin at 86 - 22 = 64.
 */
const nails = [
  [22, 30],
  [19, 44],
  [27, 60],
].flatMap(([x, y]) => [dot(x!, y!, 2.4, '#96500f'), dot(86 - x!, y!, 2.4, '#96500f')])

/**
 * Shapes are painted in order: the saddle's blue cloth comes first, and the seat, flap, strap and
 * stirrup cover it.
 */
const icons = {
  saddle: [
    path('M9,36 H77 L75,58 C56,63 30,63 11,58Z', lit('#3f9be8'), bevel(1.4)),
    line('M13,54 C32,58 54,58 73,54', '#ffffff', 3),
    path(
      'M8,36 C9,30 12,26 12,21 H7 C5,13 26,13 24,21 H20 C24,32 46,34 58,27 C68,20 80,20 80,28 C80,42 62,44 44,44 C26,44 8,44 8,36Z',
      lit('#f0a552'),
      bevel(1.8),
    ),
    path('M31,40 H55 C56,50 53,56 43,56 C33,56 30,50 31,40Z', lit('#b8692c'), bevel(1.2)),
    line('M43,46 V64', '#4e2a12', 6),
    line('M43,63 C33,66 32,76 33,79 H53 C54,76 53,66 43,63Z', '#ffd04e', 5),
  ].join(''),
  horseshoe:
    path(
      'M17,10 H35 V19 C26,34 24,60 43,62 C62,60 60,34 51,19 V10 H69 V19 C82,42 76,76 43,77 C10,76 4,42 17,19Z',
      brassy,
      bevel(2),
    ) +
    nails.join('') +
    sparkle(70, 18, 10),
}

/** What mounts are bought and advanced with. */
export default Object.fromEntries(
  Object.entries(icons).flatMap(([name, shapes]) => {
    // The group puts one contour round all the shapes together.
    const icon = drawing(86, 86, group(contour(), shapes))
    return Object.entries(itemIcons(name, icon))
  }),
) satisfies Pictures
