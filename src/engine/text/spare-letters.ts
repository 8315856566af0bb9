import { clock } from '../clock'
import { loader } from '../loader'
import { canDraw, setDefaultFont } from './text-drawing'
import { defaultFont, spareFonts } from './text-measure'

/** Texts keep the measures that they took without the slice: who lays out by them hears `letters` from the loader. */
function drawAnew(): void {
  setDefaultFont(defaultFont.name, defaultFont.size)
  loader.emit('letters')
}

/** Whether the device has emoji of its own, which its player knows best: they are in colour whatever the pen. */
export function hasOwnEmoji(): boolean {
  const size = 16
  const context = canDraw ? document.createElement('canvas').getContext('2d', { willReadFrequently: true }) : null
  if (!context) return true
  context.font = `${size}px sans-serif`
  context.fillText('🙂', 0, size)
  // A pixel's first byte is its red, and the pen is black.
  return context.getImageData(0, 0, size, size).data.some((value, index) => index % 4 === 0 && value > 0)
}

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
