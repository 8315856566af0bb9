import { clock } from './clock'
import { loader } from './loader'
import { canDraw, setDefaultFont } from './text-drawing'
import { defaultFont, spareFonts } from './text-measure'

const drawAnew = (): void => setDefaultFont(defaultFont.name, defaultFont.size)

/**
 * Where letters come from that a text's own font lacks: folders of slices named after their range of code points, such
 * as "4e00-4eff.woff2", in the order in which they are tried. The browser fetches a slice when it first meets a letter.
 */
export function useSpareLetters(...folders: string[]): void {
  if (!canDraw) return
  for (const folder of folders) {
    const family = `spare${spareFonts.length}`
    spareFonts.push(family)
    for (const [name, url] of loader.filesIn(folder)) {
      const unicodeRange = `U+${name.slice(0, name.indexOf('.'))}`
      const face = new FontFace(family, `url("${url}")`, { unicodeRange, weight: '100 900', display: 'swap' })
      document.fonts.add(face)
      // Without its slice a letter is left to the device's fonts.
      face.loaded.then(
        () => clock.later(defaultFont, drawAnew),
        () => {},
      )
    }
  }
}
