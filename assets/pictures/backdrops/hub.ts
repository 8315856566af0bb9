import { box, dot, drawing, glowing, group, sparkle, svgFile } from '../../kit/draw'
import type { Drawing, Pictures } from '../../kit/recipe'

/** The drawing itself reaches beyond the picture. */
const day: Drawing = { ...svgFile('backdrop-day'), width: 750, height: 1668 }

/** It stands below the clouds, where neither low nor tall screens have anything before it. */
const moon = (x: number, y: number) =>
  group(
    `transform="translate(${x} ${y})"`,
    glowing(0, 0, 150, '#d8e8ff', 0.6),
    dot(0, 0, 40, '#fff6d6'),
    dot(-12, -9, 7, '#e8d8a8', 'opacity=".6"'),
    dot(11, 9, 10, '#e8d8a8', 'opacity=".5"'),
  )

/** The same land in moonlight. */
function night({ width, height, svg }: Drawing): Drawing {
  const dim = `<filter id="moonlight" filterUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}" color-interpolation-filters="sRGB"><feColorMatrix values=".3 .1 .02 0 0  .12 .42 .06 0 .01  .1 .26 .42 0 .1  0 0 0 1 0"/></filter>`
  const stars = Array.from({ length: 46 }, (_, i) => {
    const x = (i * 197 + 31) % width
    const y = (i * i * 37 + i * 53) % 620
    return i % 7
      ? dot(x, y, 1 + (i % 3) * 0.5, '#fff', `opacity="${0.45 + (i % 4) * 0.12}"`)
      : sparkle(x, y, 7, '#fff8d8')
  })
  return {
    ...drawing(width, height, `<defs>${dim}</defs>`, group('filter="url(#moonlight)"', svg), ...stars, moon(524, 648)),
    scale: 1,
  }
}

const pictures: Pictures = {
  'res/icon/mini_main_ui_icon/bg_light.png': {
    ...drawing(day.width, day.height, box(0, 0, day.width, day.height, 0, '#86c95a'), day.svg),
    scale: 1,
  },
  'res/icon/mini_main_ui_icon/bg_night.png': night(day),
}
export default pictures
