/*
 * Holds the shared colour tables and the function that blends two colours. Some entries come from
 * the presentation declarations, so a change there also changes the pictures drawn with them.
 * Other drawing modules look up a base colour here and derive lighter and darker tones with the
 * blend.
 */
import { inks, outlines } from '../../../src/declarations/presentation'

/** The colours of the look; everything drawn or written takes them from here. */
export const ink = '#4e2a12'
export const cream = inks.onColor

export const wood = ['#cb8a4e', '#b56f38', '#955628', '#7d4520'] as const
export const parchment = ['#fffaec', '#fbedcd', '#f6e2b9'] as const
/**
 * Stops from light to dark, as position and colour.
 */
export const gold: [number, string][] = [
  [0, '#fff6c8'],
  [0.35, '#ffdb66'],
  [0.75, '#f0a52e'],
  [1, '#c8741a'],
]

export type Quality = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8
/**
 * Indexed by `Quality`, so the order matters, and a new quality needs both a row here and a number
 * in the type.
 */
export const qualities: { frame: string; onParchment: string; onDark: string }[] = [
  { frame: '#a79f92', onParchment: '#7d7467', onDark: '#e9e4da' },
  { frame: '#58bd3a', onParchment: inks.good, onDark: inks.goodOnDark },
  { frame: '#2f93ee', onParchment: '#1c6fc4', onDark: '#7cc8ff' },
  { frame: '#9850e6', onParchment: '#7b35c8', onDark: '#d3a2ff' },
  { frame: '#ee57ae', onParchment: '#c9327f', onDark: '#ffa6da' },
  { frame: '#f58220', onParchment: inks.accent, onDark: '#ffbc62' },
  { frame: '#df3030', onParchment: '#bd2020', onDark: '#ff8f80' },
  { frame: '#f7c51e', onParchment: '#a87400', onDark: '#ffe76a' },
  { frame: '#22c3c9', onParchment: '#0d8d9c', onDark: '#8ff6f2' },
]

export type ButtonColor = 'gold' | 'green' | 'blue' | 'red' | 'wood' | 'gray'
/** Sheen, top, bottom, foot and the outline of a sign on it. */
export const buttonColors: Record<ButtonColor, [string, string, string, string, string]> = {
  gold: ['#fff0a0', '#ffc93e', '#f09a1c', '#b45f10', outlines.gold],
  green: ['#d6f79a', '#8bd845', '#4fae28', '#2f7a1c', outlines.green],
  blue: ['#c9ecff', '#62bdf5', '#2f88dd', '#1f5ea6', outlines.blue],
  red: ['#ffd0bd', '#f77a5c', '#dc4232', '#9c2620', outlines.red],
  wood: ['#f6d9ac', '#d9a266', '#b27437', '#7a4720', outlines.wood],
  gray: ['#e4ded3', '#b8b0a2', '#968d7f', '#6a6155', outlines.gray],
}

/**
 * Blends each channel on its own: 0 gives `a`, 1 gives `b`, and black with white at 0.5 gives
 * `#808080`. Both colours must be `#rrggbb` and `t` within 0 to 1. The padding keeps two digits
 * for channels below 16.
 */
export function mix(a: string, b: string, t: number): string {
  const part = (color: string, i: number) => Number.parseInt(color.slice(1 + 2 * i, 3 + 2 * i), 16)
  return `#${[0, 1, 2]
    .map(i =>
      Math.round(part(a, i) + (part(b, i) - part(a, i)) * t)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`
}
