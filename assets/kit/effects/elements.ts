import { fluent } from '../draw/icons'
import type { Rig } from '../recipe'

/** What skills are made of: a picture and two colours. */
export const elements = {
  huo: { icon: 'fire', tints: ['#ff8a2e', '#ffe27a'] },
  bing: { icon: 'snowflake', tints: ['#7fd8ff', '#f0fbff'] },
  lei: { icon: 'high-voltage', tints: ['#ffd23e', '#fffbe0'] },
  ye: { icon: 'maple-leaf', hue: 90, tints: ['#7be05a', '#e9ffd0'] },
  shi: { icon: 'rock', tints: ['#c9a070', '#fff0d8'] },
} satisfies Record<string, { icon: string; hue?: number; tints: [string, string] }>
export type Element = keyof typeof elements

export const elementNames = Object.keys(elements) as Element[]

/** Each element as a piece of its name. */
export const elementPieces = (size: number): Rig['pieces'] =>
  Object.fromEntries(
    Object.entries<{ icon: string; hue?: number }>(elements).map(([name, { icon, hue = 0 }]) => [
      name,
      { drawing: fluent(icon, { size, hue }) },
    ]),
  )
