/*
 * Draws four saddled birds, which differ in colours and in the size of crest and tail. The
 * function strider turns a plumage into lists of shapes, one list for each limb, and hands them to
 * coat with striderLimbs and a name that starts with 4_. Crest and tail repeat one feather outline
 * at different turns and sizes. Body, head and wing are drawn in place on the whole animal,
 * whereas feathers and legs are drawn at their own root or foot and then moved.
 */
import { oval } from '../../kit/draw'
import { gradient } from '../../kit/draw/defs'
import { group, line, path } from '../../kit/draw/drawing'
import { coat } from '../../kit/figures/limbs'
import { striderLimbs } from '../../kit/figures/strider'
import { at, bevel, blush, eye, fur, marked, saddle } from '../../kit/figures/tack'
import { deep, lit, pale } from '../../kit/figures/tones'
import type { Pictures } from '../../kit/recipe'

interface Plumage {
  color: string
  shade: string
  /** Of crest and tail, from the tip to the root. */
  plume: [string, string]
  /**
   * Colours the legs as well, deepened by 0.3 for the far one.
   */
  beak: string
  blanket: string
  /** How long crest and tail grow, up to 1. */
  pomp: number
}

const BODY =
  'M-62,-146 C-58,-186 -16,-196 26,-192 C70,-190 104,-186 124,-166 C130,-120 92,-82 34,-82 C-22,-82 -66,-104 -62,-146Z'
const HEAD =
  'M-146,-254 C-146,-284 -124,-300 -100,-300 C-72,-300 -54,-280 -56,-252 C-58,-232 -66,-224 -62,-204 C-58,-188 -40,-180 -26,-170 C-18,-158 -22,-146 -32,-146 C-32,-130 -46,-126 -52,-136 C-60,-122 -76,-128 -76,-140 C-98,-156 -106,-186 -106,-214 C-130,-216 -146,-232 -146,-254Z'
/**
 * The root is at (0, 0) and the tip near y -110, so turning and scaling leave the root where it
 * is.
 */
const FEATHER = 'M0,0 C-20,-30 -24,-76 6,-110 C26,-78 20,-30 0,0Z'

function strider(id: number, { color, shade, plume, beak, blanket, pomp }: Plumage): Pictures {
  const down = fur(color, shade)
  // The transform works from right to left: scale, turn, then move. A turn of 0 points up and 90
  // points right, away from the head.
  const feather = (x: number, y: number, turn: number, size: number) =>
    group(
      `transform="translate(${x} ${y}) rotate(${turn}) scale(${size})"`,
      path(FEATHER, gradient(plume), bevel(2.4)),
      line('M0,-6 C-2,-34 0,-60 4,-84', pale(plume[0], 0.5), 2.4, 'opacity=".7"'),
    )
  // The shin comes first so that the thigh covers its upper end. Here thigh is a finished fill,
  // while skin is a plain colour that lit and deep still work on.
  const leg = (x: number, skin: string, thigh: string) => [
    at(
      x,
      0,
      path(
        'M-7,-84 L9,-84 C10,-70 17,-62 15,-52 L7,-16 C18,-14 26,-8 24,0 L-36,2 C-48,2 -46,-10 -34,-12 L-9,-17 L0,-54Z',
        lit(skin),
        bevel(2),
      ),
      line('M-30,-4 L-12,-6', deep(skin), 2.4, 'opacity=".6"'),
      path(
        'M-24,-110 C-22,-130 24,-130 26,-110 C26,-92 16,-78 10,-68 L2,-76 L-6,-68 C-14,-80 -24,-92 -24,-110Z',
        thigh,
        bevel(2.6),
      ),
    ),
  ]
  // The key ear holds the crest. Its feathers are scaled by 0.56 of pomp, so a pomp of 0.68 gives
  // 0.38, or about 42 units of length against 75 in the tail. In skull the lower beak precedes the
  // head, which hides its root, and the upper beak follows and lies on top.
  const shapes = {
    hind_far: leg(8, deep(beak, 0.3), fur(shade, deep(shade, 0.3))),
    hind_near: leg(56, beak, down),
    tail: [16, 92, 68, 42].map(turn => feather(108, -156, turn, pomp)),
    back: [marked(BODY, down, 5, oval(-24, -96, 70, 40, pale(color, 0.5))), saddle(20, -192, blanket, '#8a5230')],
    pinion: [
      marked(
        'M54,-150 C58,-174 96,-174 150,-158 C148,-146 140,-142 132,-142 C136,-130 126,-122 114,-124 C114,-110 98,-104 86,-108 C64,-112 52,-130 54,-150Z',
        down,
        3,
        line('M152,-158 C140,-128 116,-110 90,-104', plume[0], 26),
      ),
    ],
    ear: [62, 34, 4].map(turn => feather(-102, -288, turn, 0.56 * pomp)),
    skull: [
      path('M-132,-246 L-176,-240 C-168,-224 -146,-220 -128,-228Z', lit(deep(beak, 0.2)), bevel(1.6)),
      marked(HEAD, down, 4, line('M-130,-216 C-104,-214 -104,-170 -72,-134', pale(color, 0.5), 26)),
      path(
        'M-134,-270 C-158,-276 -186,-262 -188,-234 C-170,-242 -150,-238 -130,-238 C-124,-248 -126,-262 -134,-270Z',
        lit(beak),
        bevel(2.2),
      ),
      eye(-106, -262, 1.1),
      blush(-88, -238),
    ],
  }
  // At a pomp of 1 the steepest crest feather rises from y -288 to about -349, just inside the
  // square that starts at -354. A larger pomp would soon push the crest out of it.
  return coat(`4_${id}`, striderLimbs, shapes, [-200, -354, 176, 176])
}

export default {
  ...strider(1, {
    color: '#d9cbb6',
    shade: '#a8947a',
    plume: ['#f6efe2', '#b8a488'],
    beak: '#f0b45a',
    blanket: '#b9834f',
    pomp: 0.68,
  }),
  ...strider(2, {
    color: '#ffe066',
    shade: '#e8ac2c',
    plume: ['#8bd845', '#3f9e3a'],
    beak: '#ff8f3c',
    blanket: '#3fa7a0',
    pomp: 0.84,
  }),
  ...strider(3, {
    color: '#ff7040',
    shade: '#d02c2c',
    plume: ['#ffe866', '#ff5a26'],
    beak: '#ffd04e',
    blanket: '#6a3fc0',
    pomp: 1,
  }),
  ...strider(4, {
    color: '#ffb3cf',
    shade: '#ee6fa0',
    plume: ['#ffffff', '#ff7fb4'],
    beak: '#6a5a8e',
    blanket: '#5fd0d8',
    pomp: 1,
  }),
} satisfies Pictures
