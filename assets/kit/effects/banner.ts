import type { BattleLook } from '../draw/battle-text'
import type { Words } from '../recipe'
import type { Sprite, Step } from './effect'
import { type RibbonColor, ribbon, spoken } from './words'

interface BannerLook {
  color?: RibbonColor
  look?: BattleLook
  size?: number
}

/** A ribbon with a word on it, both hung on the bone "banner". Its skins are the languages. */
export function banner(words: Words, width: number, { color, look = 'fight', size = 54 }: BannerLook = {}) {
  const { pieces, skins, piece } = spoken('word', words, look, size, width - 150)
  return {
    pieces: { ...pieces, ribbon: ribbon(width, color) },
    skins,
    slots: [
      { name: 'ribbon', bone: 'banner', piece: 'ribbon' },
      { name: 'word', bone: 'word', piece },
    ],
    bones: (x: number, y: number) => [
      { name: 'banner', parent: 'all', x, y },
      { name: 'word', parent: 'banner', y: 2 },
    ],
  }
}

/** Beams rise from behind a banner; below it nothing shines, because that is where things are shown. */
const beams = ['dawn', 'dusk'] as const
/** How bright each fan is at first and in the middle. Alike, they would leave nothing but dark gaps to see. */
const bright = [
  [0.75, 0.6],
  [0.05, 0.18],
] as const
const tint = '#fff0b0'

/** Starts and ends alike. */
export const shining = (length: number, size: number): Sprite[] =>
  beams.map((piece, i) => {
    const [from, to] = bright[i]!
    const wave = Array.from(
      { length: 5 },
      (_, n): Step => [(length * n) / 4, { size, alpha: n % 2 ? to : from, turn: n % 2 ? 3 : -3, tint }, 'sineInOut'],
    )
    return { piece, layer: 'behind', steps: wave }
  })

/** The same light as it comes up, so that `shining` can follow. */
export const dawning = (at: number, length: number, size: number): Sprite[] =>
  beams.map((piece, i) => ({
    piece,
    layer: 'behind',
    at,
    steps: [
      [0, { size: size * 0.2, alpha: 0, turn: i ? 12 : -18, tint }],
      [260, { size: size * 1.08, alpha: 0.9 }, 'circOut'],
      [length - at, { size, alpha: bright[i]![0], turn: -3 }],
    ],
  }))
