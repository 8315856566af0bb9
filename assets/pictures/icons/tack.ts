import { box, contour, dot, drawing, group, line, path, scaled, sparkle } from '../../kit/draw'
import { bevel } from '../../kit/figures/tack'
import { brassy, lit } from '../../kit/figures/tones'
import type { Pictures } from '../../kit/recipe'

const nails = [
  [22, 30],
  [19, 44],
  [27, 60],
].flatMap(([x, y]) => [dot(x!, y!, 2.4, '#96500f'), dot(86 - x!, y!, 2.4, '#96500f')])

const icons = {
  saddle: [
    box(14, 32, 58, 32, 10, lit('#3f9be8'), bevel(1.6)),
    path(
      'M6,26 C2,10 18,8 21,20 C30,30 50,30 60,18 C66,4 84,8 80,26 C76,38 66,42 58,43 C58,60 28,60 28,43 C18,42 8,36 6,26Z',
      lit('#c9793a'),
      bevel(2),
    ),
    line('M43,38 V60', '#6a3a1a', 6),
    line('M43,58 C32,62 32,76 34,78 H52 C54,76 54,62 43,58Z', '#f0a52e', 4.5),
    dot(43, 38, 4.5, brassy),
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
    const icon = drawing(86, 86, group(contour(), shapes))
    return [
      [`res/icon/item/${name}.png`, icon],
      [`res/icon/item_36/${name}.png`, scaled(icon, 36 / 86)],
    ]
  }),
) satisfies Pictures
