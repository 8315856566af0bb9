/*
 * Draws the trade coin, the storage crate and the trader's head as layered shapes. Later parts lie
 * over earlier ones, so their order in a drawing matters: the fez must follow the fox, and the
 * scales must follow the coin's teal face.
 */
import {
  box,
  contour,
  dot,
  drawing,
  fitted,
  fluent,
  glyph,
  gold,
  gradient,
  group,
  line,
  path,
  place,
  soft,
  wood,
} from '../kit/draw'

/**
 * Runs from light to dark. The fez spreads it in this order, while the coin lists it backwards to
 * put the dark tone first. As const makes it a readonly tuple, which is why the fez copies it into
 * a new array.
 */
export const TEAL = ['#5fd6c8', '#22a39c', '#14706f'] as const

/** Teal in a gold rim, so that nobody takes it for the coins of the wallet. */
export const tradeCoin = drawing(
  86,
  86,
  group(contour(), dot(43, 42, 35, gradient(gold), soft(2))),
  dot(43, 42, 26.5, gradient([TEAL[2], TEAL[1], TEAL[0]]), 'stroke="#b9741c" stroke-width="2"'),
  place(glyph('scales', '#fff6c8', 38), 24, 22),
)

/**
 * The nested lists at the end put a nail in each corner: (16, 19), (16, 69), (70, 19) and (70,
 * 69).
 */
export const crate = drawing(
  86,
  86,
  group(contour(), box(11, 14, 64, 60, 7, gradient([...wood]), soft(1.6))),
  line('M14,34 H72 M14,54 H72', '#6a3813', 1.8, 'opacity=".5"'),
  group(
    soft(1.2),
    line('M20,66 L66,22', '#dca468', 10),
    box(15, 18, 56, 52, 4, 'none', 'stroke="#e6b277" stroke-width="9"'),
  ),
  ...[16, 70].flatMap(x => [19, 69].map(y => dot(x, y, 2.6, '#6a3813'))),
)

/** The trader's head under its fez; its chin is at (110, 236). */
export const traderHead = drawing(
  220,
  250,
  fitted(fluent('fox', { size: 220 }), 220, 110, 144),
  group(
    `transform="translate(110 90) rotate(8) scale(.72) translate(-110 -90)" ${contour()}`,
    path('M72,96 L82,38 C98,30 122,30 138,38 L148,96 C126,106 94,106 72,96Z', gradient([...TEAL]), soft(2.4)),
    path('M74,84 C96,93 124,93 146,84 L148,96 C126,106 94,106 72,96Z', gradient(gold), soft(1)),
    line('M110,34 C132,26 150,38 152,60', '#ffd257', 4),
    path('M152,54 L161,80 H143Z', gradient(gold), soft(1)),
  ),
)
