import type { BattleLook } from '../draw/battle-text'
import type { Words } from '../recipe'
import type { Sprite } from './effect'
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

/** Light that goes on shining behind a banner: it starts and ends alike. */
export const shining = (length: number, { x = 0, y = 0, size = 2, alpha = 0.55, tint = '#fff0b0' }): Sprite[] => [
  { piece: 'glow', layer: 'behind', steps: [[0, { x, y, size: size * 1.7, alpha, tint }]] },
  {
    piece: 'rays',
    layer: 'behind',
    steps: [
      [0, { x, y, size, alpha, turn: 0, tint }],
      [length, { turn: 360 }],
    ],
  },
]

/** The same light as it comes up, so that `shining` can follow. */
export const dawning = (
  at: number,
  length: number,
  { x = 0, y = 0, size = 2, alpha = 0.55, tint = '#fff0b0' },
): Sprite[] => [
  {
    piece: 'glow',
    layer: 'behind',
    at,
    steps: [
      [0, { x, y, size: 0.5, alpha: 0, tint }],
      [260, { size: size * 1.7, alpha }, 'circOut'],
    ],
  },
  {
    piece: 'rays',
    layer: 'behind',
    at,
    steps: [
      [0, { x, y, size: size * 0.3, alpha: 0, turn: -24, tint }],
      [260, { size, alpha }, 'circOut'],
      [length - at, { turn: 0 }],
    ],
  },
]
