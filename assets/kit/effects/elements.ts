/*
 * Pairs five pictures with two tints each in one table. The Element type, the list of names and
 * the pieces all derive from that table, so a new entry reaches them without further edits. Its
 * picture must be 64 units in size, because elementPieces scales by size / 64: a size of 32 halves
 * it.
 */
import { gradient, soft } from '../draw/defs'
import { drawing, group, line, path, scaled } from '../draw/drawing'
import { fluent } from '../draw/icons'
import type { Drawing, Rig } from '../recipe'

/**
 * One arm runs up from the centre (32,32) and is repeated every 60 degrees. The flake draws them
 * 11 wide and then 5.5 wide on top, which leaves a dark rim of 2.75 on each side.
 */
const arms = (color: string, width: number) =>
  [0, 60, 120, 180, 240, 300]
    .map(turn => group(`transform="rotate(${turn} 32 32)"`, line('M32,32 V7 M23,10 L32,19 L41,10', color, width)))
    .join('')

/** Bold enough to be told apart at half their size (64). */
const flake = drawing(
  64,
  64,
  arms('#2a78c4', 11),
  group(soft(1.2, { shade: '#2a78c4', dark: 0.3 }), arms(gradient(['#ffffff', '#a9e4ff']), 5.5)),
)

/**
 * The stroke of 5 straddles the edge, so 2.5 units of ink still show round the fill painted over
 * it.
 */
const outlined = (d: string, ink: string, colors: string[]) =>
  path(d, ink, `stroke="${ink}" stroke-width="5" stroke-linejoin="round"`) +
  path(d, gradient(colors), soft(1.4, { shade: ink, dark: 0.3 }))
const bolt = outlined('M37,6 L16,37 H28 L23,58 L49,27 H36 L43,6Z', '#a8560e', ['#fff6a8', '#ffdc4a', '#ff9d1e'])
const leaf =
  outlined('M14,51 C5,24 24,9 55,10 C58,40 40,59 14,51Z', '#2c701a', ['#e2ffa8', '#8fdc4a', '#46a62c']) +
  line('M8,57 C18,42 30,30 43,22', '#2c701a', 3.4)

/** What skills are made of: a picture and two colours. */
export const elements = {
  huo: { picture: fluent('fire', { size: 64 }), tints: ['#ff8a2e', '#ffe27a'] },
  bing: { picture: flake, tints: ['#7fd8ff', '#f0fbff'] },
  lei: { picture: drawing(64, 64, bolt), tints: ['#ffd23e', '#fffbe0'] },
  ye: { picture: drawing(64, 64, leaf), tints: ['#7be05a', '#e9ffd0'] },
  shi: { picture: fluent('rock', { size: 64 }), tints: ['#c9a070', '#fff0d8'] },
} satisfies Record<string, { picture: Drawing; tints: [string, string] }>
export type Element = keyof typeof elements

export const elementNames = Object.keys(elements) as Element[]

/** Each element as a piece of its name. */
export const elementPieces = (size: number): Rig['pieces'] =>
  Object.fromEntries(elementNames.map(name => [name, { drawing: scaled(elements[name].picture, size / 64) }]))
