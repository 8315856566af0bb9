import { contour, dot, drawing, group, line, path, scaled, sparkle } from '../../kit/draw'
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
    path('M12,34 H74 C78,46 78,56 74,66 C54,71 32,71 12,66 C8,56 8,46 12,34Z', lit('#ef5a48'), bevel(1.6)),
    path('M10,59 C32,64 54,64 76,59 L74,66 C54,71 32,71 12,66Z', brassy),
    path('M27,34 H59 C62,50 56,58 43,58 C30,58 24,50 27,34Z', lit('#8a4a22'), bevel(1.4)),
    path(
      'M12,36 C10,30 14,26 14,21 C7,20 8,12 16,12 C25,12 25,19 22,21 C28,32 50,32 62,18 C68,10 80,14 78,24 C76,36 68,42 44,42 C30,42 16,42 12,36Z',
      lit('#c9793a'),
      bevel(1.8),
    ),
    line('M43,46 V66', '#4e2a12', 5),
    line('M43,65 C35,68 35,78 36,80 H50 C51,78 51,68 43,65Z', '#ffd04e', 4),
    dot(43, 47, 3.6, brassy),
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
