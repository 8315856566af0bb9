/*
 * Builds pieces for a rig: a word drawn once per language, and a ribbon drawn from plain paths.
 * The word comes back with the skins that pick its language, the ribbon as one piece with its
 * anchor.
 */
import { type BattleLook, shout } from '../draw/battle-text'
import { gradient, raised, soft } from '../draw/defs'
import { drawing, group, line, path } from '../draw/drawing'
import { languages, type Rig, type Words } from '../recipe'

/** A word as a picture. Each language has a skin of its own name; without one it is Chinese. */
export function spoken(slot: string, words: Words, look: BattleLook, size: number, width?: number) {
  const pieces: Rig['pieces'] = {}
  const skins: NonNullable<Rig['skins']> = {}
  for (const language of languages) {
    const name = `${slot}_${language}`
    pieces[name] = { drawing: shout(words[language], look, size, width) }
    // The skin carries only the language, the piece also the slot. Two words can pool their
    // pieces, but a plain spread of their skins keeps just the last word's.
    skins[language] = { [slot]: name }
  }
  // Needs `zh` among `languages`, or this names a piece that was never made.
  return { pieces, skins, piece: `${slot}_zh` }
}

export type RibbonColor = 'red' | 'gray'
const cloths: Record<RibbonColor, [string, string, string]> = {
  red: ['#ff8a62', '#d8432c', '#8f231e'],
  gray: ['#b9b3b4', '#7d7984', '#504d5c'],
}

/** A ribbon with gold edges and folded ends; its face is 120 narrower than the whole. */
export function ribbon(width: number, color: RibbonColor = 'red', height = 84): Rig['pieces'][string] {
  const [light, base, dark] = cloths[color]
  const half = width / 2
  const tail = (side: 1 | -1) =>
    group(
      `transform="scale(${side} 1)"`,
      path(
        `M${half - 108},-18 L${half - 4},-12 L${half - 26},${height * 0.36} L${half - 4},${height * 0.76} L${half - 108},${height * 0.7}Z`,
        gradient([base, dark]),
        soft(2.4, { dark: 0.4, light: 0.35 }),
      ),
      path(`M${half - 108},${height * 0.7} L${half - 64},${height * 0.5} L${half - 64},${height * 0.62}Z`, dark),
    )
  // Needs a width above 124, or the face turns inside out. At 400 it spans 276 between the top
  // corners and 284 between the bottom ones.
  const rim = half - 62
  const face = `M${-rim},-34 C${-rim * 0.4},-46 ${rim * 0.4},-46 ${rim},-34 L${rim + 4},${height * 0.56} C${rim * 0.4},${height * 0.44} ${-rim * 0.4},${height * 0.44} ${-rim - 4},${height * 0.56}Z`
  const edge = (y: number, bend: number) =>
    line(`M${-rim + 4},${y} C${-rim * 0.4},${y - bend} ${rim * 0.4},${y - bend} ${rim - 4},${y}`, '#ffd65e', 4)
  // At height 84 the origin lies 56 down a canvas of 134, and `anchorY` repeats that as 56/134, so
  // change both together.
  return {
    drawing: drawing(
      width,
      height + 50,
      group(
        `transform="translate(${half} ${height * 0.5 + 14})"`,
        group(
          raised(3, 0.3),
          tail(-1),
          tail(1),
          path(face, gradient([light, base, dark]), soft(3, { dark: 0.4, light: 0.5 })),
        ),
        edge(-25, 12),
        edge(height * 0.44, 12),
      ),
    ),
    anchorY: (height * 0.5 + 14) / (height + 50),
  }
}
