/*
 * Draws the totems, the splinter, the die and the medal for past draws from shapes at fixed
 * coordinates. A suit's number leads through its quality to one color, which tints the wings and
 * the band of a post. Later shapes cover earlier ones, so their order matters.
 */
import { SUIT_QUALITIES } from '../../src/declarations/features/totems'
import {
  box,
  contour,
  dot,
  drawing,
  fitted,
  flipped,
  fluent,
  gradient,
  group,
  line,
  medalIcon,
  mix,
  path,
  qualities,
  soft,
  wood,
} from '../kit/draw'
import { type Drawing, say } from '../kit/recipe'

export const suitColor = (suit: number): string => qualities[SUIT_QUALITIES[suit]!]!.frame
const painted = (color: string) => gradient([mix(color, '#ffffff', 0.45), color, mix(color, '#3a1a08', 0.3)])

/** A post with spread wings, painted in a color, and what is carved on top of it. */
export function totemPost(color: string, head: string): Drawing {
  // Only the left wing is drawn. `flipped` mirrors it across 86, which must stay equal to the
  // drawing's width. The post comes later and hides the inner edges of both wings.
  const wing =
    path('M32,40 L3,30 C2,38 5,43 10,45 C8,51 12,55 17,55 C17,61 24,64 32,62Z', painted(color), soft(1.2)) +
    line('M10,45 L30,49 M17,55 L30,56', '#fffbea', 1.6, 'opacity=".8"')
  return drawing(
    86,
    86,
    group(
      contour(),
      wing,
      flipped(86, wing),
      box(28, 40, 30, 40, 6, gradient([...wood]), soft(1.4)),
      box(26, 63, 34, 11, 4, painted(color), soft(1)),
      line('M30,71 l4.3,-5 4.3,5 4.4,-5 4.4,5 4.3,-5 4.3,5', '#fffbea', 1.8),
    ),
    head,
  )
}

export const totemIcon = (face: string, suit: number): Drawing =>
  totemPost(suitColor(suit), fitted(fluent(face), 64, 43, 33))

/** A splinter of carved stone. */
export const fragment = (): Drawing =>
  drawing(
    40,
    40,
    group(contour(), path('M8,12 L22,4 L35,13 L31,31 L16,35 L5,26Z', painted('#ffb53a'), soft(1.4))),
    line('M20,20 c3,0 3,-4 0,-5 c-6,-1 -8,8 -1,10 c6,2 10,-4 8,-9', '#8a4a10', 2),
  )

/**
 * By value less one: the cells that hold pips, in a grid of three by three counted from 0, row by
 * row. A value outside 1 to 6 finds no entry and throws.
 */
const PIPS = ['4', '08', '048', '0268', '02468', '023568']

/** Seen from above, with the side that faces the player below it. */
export const die = (value: number): Drawing =>
  drawing(
    120,
    120,
    group(
      contour(),
      box(14, 30, 92, 82, 22, gradient(['#e9d6b4', '#b99468']), soft(2)),
      box(14, 8, 92, 80, 22, gradient(['#ffffff', '#fbf0da']), soft(2.4, { dark: 0.2 })),
    ),
    ...[...PIPS[value - 1]!].map(Number).map(pip => {
      const color = value === 1 || value === 4 ? ['#b82a20', '#f0604a'] : ['#3a2010', '#74502e']
      // Pip 5 lies in column 2 and row 1, so its middle is at 84, 48.
      return dot(36 + 24 * (pip % 3), 27 + 21 * Math.floor(pip / 3), value === 1 ? 14 : 8.5, gradient(color))
    }),
  )

export const recordsMedal = medalIcon(fluent('scroll'), say('记录', '紀錄', 'History'))
