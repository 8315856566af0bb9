/*
 * Paints two meadow clearings of different sizes with one function, along with the panels, a
 * divider and the icons that go with them. The sizes and foot heights come from the shared
 * inspection layout, so the ground follows the figure when that layout changes.
 */
import { bush, cloud, flower, fluent, glowing, grass, hills, pine, plank, rays, shade, sky, tree } from '../kit/draw'
import { drawing, stack } from '../kit/draw/drawing'
import { framedLand } from '../kit/draw/framed-land'
import { MEADOW, STAGE } from '../kit/inspection'
import type { Pictures } from '../kit/recipe'

/** A clearing in the light, where a figure stands with its feet at the given height. */
function clearing({ width, height }: { width: number; height: number }, feet: number) {
  // Both ridges hang from the feet: with feet at 300 the far one lies at 204 and the near one at
  // 254. `ridge` starts and ends at y, lifts the curve more on the left than on the right, and
  // overshoots the borders by 40.
  const [middle, far, near] = [width / 2, feet - 96, feet - 46]
  const ridge = (y: number, rise: number) =>
    `M-40,${y} C${width * 0.25},${y - rise} ${width * 0.7},${y - rise / 2} ${width + 40},${y} V${height + 40} H-40Z`
  // Rays and glow come between the two ridges, so the near hill covers their lower part. The
  // clouds keep fixed heights, while everything on the ground moves with `feet`.
  return framedLand(
    { width, height },
    sky(width, feet, ['#6cc3f6', '#b6e6fb', '#fff4d4']),
    cloud(middle - 130, 62, 0.5),
    cloud(middle + 140, 84, 0.4),
    hills(ridge(far, 60), ['#a5d9c0', '#8ccf9c']),
    rays(middle, feet - 110, 280, 16),
    glowing(middle, feet - 110, 150, '#fffbe0', 0.7),
    hills(ridge(near, 30), ['#a9df7c', '#68b044']),
    tree(middle - 205, near + 8, 1.1),
    pine(middle + 190, near + 2, 1),
    pine(middle + 236, near + 12, 1.3),
    bush(middle - 150, near + 16, 0.7),
    `<ellipse cx="${middle}" cy="${feet}" rx="118" ry="22" fill="#e9d39a" opacity=".9"/>`,
    grass(middle - 140, feet + 16),
    flower(middle + 148, feet + 12, '#ff8fa8'),
    flower(middle - 172, feet - 4, '#ffe06a'),
  )
}

/** Another player's card and the dialogs above it. */
const pictures: Pictures = {
  'res/icon/check_info/stage.png': clearing(STAGE, STAGE.feet),
  'res/icon/check_info/meadow.png': clearing(MEADOW, MEADOW.feet),
  'check_info/board.png': stack(plank(120, 80, 18), shade(120, 80, 18, 0.35)),
  'check_info/hollow.png': shade(84, 86, 17, 0.4),
  'check_info/line.png': drawing(64, 3, '<rect width="64" height="3" rx="1.5" fill="#cfa768"/>'),
  'check_info/icon_hunting.png': fluent('bow-and-arrow'),
  'check_info/icon_hunting_room.png': fluent('paw-prints'),
  'check_info/icon_hunting_illus.png': fluent('green-book'),
  'check_info/icon_star_stone.png': fluent('glowing-star'),
}
export default pictures
