/*
 * Makes the light and dust that go with a role's moves, as one film per move. strokes places the
 * sprites, withRiding adds a second set of films for a rider, and effect builds the rig from both.
 * Times are in milliseconds from the start of a film. Positions are in the larger units that the
 * origin's scale of 0.5 then halves, the saddle's offset included.
 */
import { gradient } from '../draw/defs'
import { drawing, path } from '../draw/drawing'
import type { Rig } from '../recipe'
import { effect, type Film, type Sprite } from './effect'
import { burst, dust, flash, ripple, rise, twinkle } from './motions'
import { take } from './sprites'

/** A crescent of light that bulges to the left, where the figure looks (110 x 220). */
const crescent = {
  drawing: drawing(
    110,
    220,
    path(
      'M100,4 C26,34 4,78 6,118 C8,160 36,196 96,216 C62,186 50,152 50,116 C50,76 66,36 100,4Z',
      gradient([
        'rgba(255,255,255,0)',
        'rgba(255,255,255,.9)',
        '#ffffff',
        'rgba(255,255,255,.9)',
        'rgba(255,255,255,0)',
      ]),
    ),
    path(
      'M86,22 C36,50 20,84 22,118 C24,150 44,180 82,202 C54,176 42,150 42,118 C42,84 56,50 86,22Z',
      gradient(['rgba(255,255,255,0)', '#ffffff', 'rgba(255,255,255,0)']),
    ),
  ),
}

/**
 * These colours tint white sprites, so they come out nearly as given. In bursts with several tints
 * they take turns by index.
 */
export interface StrikeColors {
  /** The edge of a stroke, and its heart. */
  blade: string
  heart: string
}

/**
 * The x, y, size and turn describe the crescent at its fullest, 35% of the way through ms, not
 * where it starts.
 */
interface Cut {
  at: number
  x: number
  y: number
  size: number
  turn: number
  /** How far it swings. */
  swing: number
  ms?: number
}

/** Two crescents, the broad one in colour behind the bright one, swing through the air. */
function slash({ blade, heart }: StrikeColors, { at, x, y, size, turn, swing, ms = 190 }: Cut): Sprite[] {
  // The crescent starts narrow, 34 to the right and turned back by the swing, then drifts 30 to
  // the left and overshoots by 0.4 of the swing. With turn 8 and swing 42 it goes from -34 to 8 to
  // 24.8. Ending at alpha 0 matters: it tells effect that the slot is free again.
  const one = (tint: string, grown: number, late: number): Sprite => ({
    piece: 'crescent',
    at: at + late,
    steps: [
      [0, { x: x + 34, y, size: size * grown * 0.6, wide: 0.5, turn: turn - swing, alpha: 0.6, tint }],
      [ms * 0.35, { x, size: size * grown, wide: 1, turn, alpha: 1 }, 'circOut'],
      [ms, { x: x - 30, wide: 0.7, turn: turn + swing * 0.4, alpha: 0 }],
    ],
  })
  // The heart starts 15 ms later while the blade still shows, so the two can't share a slot. Films
  // that use a slash list it first, which puts the blade in the lower slot and the heart over it.
  return [one(blade, 1.15, 0), one(heart, 0.92, 15)]
}

/**
 * The puffs fly to the right, behind a figure that looks left. In the run the two calls are 260 ms
 * apart, half of its 520. The second puff starts at 350 and lasts at least 240, so it outlives the
 * film, and the loop flag makes effect show the rest of it at the start.
 */
const step = (at: number, count = 1, size = 0.55) =>
  burst({ piece: 'puff', at, x: 20, y: -10, count, reach: 90, from: 50, to: 100, size, ms: 320 })

/** All that a role does in a fight, in the places of its figure. Moments are those of the figure's strokes. */
function strokes(colors: StrikeColors): Record<string, Film> {
  const { blade, heart } = colors
  // The streak stays at its height and slips 70 to the right as it fades, against the way the
  // figure looks. The length stretches it only sideways and changes neither its path nor its 200
  // ms.
  const breeze = (at: number, y: number, x: number, length = 1): Sprite => ({
    piece: 'streak',
    at,
    steps: [
      [0, { x, y, wide: 0.3 * length, alpha: 0, tint: '#ffffff' }],
      [60, { wide: 1.4 * length, alpha: 0.8 }],
      [200, { x: x + 70, wide: 0.4 * length, alpha: 0 }],
    ],
  })
  // Moves without sprites still need an entry with their length, since effect makes an animation
  // for each film named here. Ripples with a last argument of 0.32 are pressed flat to lie on the
  // ground, while the one in attack_3 stays round in the air. Slash times are starts: in attack_2
  // the crescent sets out at 295 and is fullest at 386, after the flash and dust have begun.
  return {
    stat: { length: 1000 },
    attack: { length: 700, sprites: slash(colors, { at: 165, x: -205, y: -128, size: 1.05, turn: 8, swing: 42 }) },
    attack_2: {
      length: 1000,
      sprites: [
        ...slash(colors, { at: 295, x: -235, y: -138, size: 1.5, turn: 2, swing: 64, ms: 260 }),
        flash({ at: 350, x: -235, y: -60, tint: blade }, 2.6, 260, 0.9),
        ripple({ at: 352, x: -225, y: -6, tint: heart }, 2.6, 380, 0.32),
        ...burst({
          at: 350,
          x: -230,
          y: -60,
          count: 9,
          reach: 190,
          from: -100,
          to: 100,
          ms: 420,
          size: 1.5,
          tints: [blade, heart, '#ffffff'],
          fall: 20,
        }),
        ...dust({ at: 355, x: -215, y: -14 }, 190, 1.1),
      ],
    },
    attack_3: {
      length: 500,
      sprites: [
        flash({ at: 290, x: -140, y: -140, tint: blade }, 1.5, 170, 1),
        ...burst({
          piece: 'streak',
          at: 292,
          x: -150,
          y: -140,
          count: 1,
          reach: 90,
          from: 265,
          to: 275,
          ms: 180,
          size: 1,
          tint: heart,
        }),
        ripple({ at: 295, x: -150, y: -140, tint: heart }, 1.1, 200),
      ],
    },
    attack_4: {
      length: 500,
      sprites: slash(colors, { at: 140, x: -170, y: -160, size: 0.75, turn: 20, swing: 50, ms: 160 }),
    },
    dodge: {
      length: 500,
      sprites: [breeze(80, -190, -70), breeze(105, -120, -60, 1.3), breeze(130, -50, -70, 0.8), ...step(90, 3, 0.8)],
    },
    miss: { length: 500, sprites: [breeze(110, -150, -190, 0.9), breeze(140, -110, -180, 0.7)] },
    behit: {
      length: 400,
      sprites: [
        flash({ x: -40, y: -135, tint: '#fff2b0' }, 1.9, 190, 1),
        {
          piece: 'star',
          steps: [
            [0, { x: -40, y: -135, size: 1.4, turn: 10, tint: '#ffffff' }],
            [55, { size: 4.6, turn: 24 }, 'circOut'],
            [170, { size: 0, turn: 40 }],
          ],
        },
        ...burst({ x: -40, y: -135, count: 6, reach: 130, ms: 260, size: 1, tints: ['#ffe27a', '#ffffff'] }),
      ],
    },
    dead: {
      length: 1000,
      sprites: dust({ at: 455, x: -60, y: -14 }, 200, 1.2),
    },
    swim: { length: 1200 },
    run: { length: 520, loop: true, sprites: [...step(90), ...step(350)] },
    walk: { length: 880 },
    skill: {
      length: 900,
      sprites: [
        ripple({ at: 120, y: -6, tint: blade }, 2.6, 460, 0.32),
        ...rise({
          at: 60,
          y: -10,
          width: 190,
          height: 190,
          count: 8,
          ms: 420,
          over: 300,
          size: 1.6,
          tints: [blade, heart],
        }),
        flash({ at: 350, x: -84, y: -336, tint: blade }, 2.2, 340, 1),
        twinkle({ at: 350, x: -84, y: -336, tint: '#ffffff' }, 3.6, 420),
        ...burst({ at: 370, x: -84, y: -336, count: 7, reach: 130, ms: 420, size: 1.3, tints: [blade, heart] }),
      ],
    },
  }
}

/** How far a rider sits above and before the place of a figure on foot. */
const saddle = { x: 14, y: -120 }
/**
 * For these moves the rider's film is the very one used on foot, so dust stays at ground level
 * instead of rising with the saddle.
 */
const grounded = new Set(['dead', 'run', 'walk'])

/**
 * Returns shifted copies and leaves the films on foot as they were. Only steps that name x or y
 * are moved: later steps inherit the shifted place, and adding to an undefined value would give
 * NaN. The hit flash at (-40,-135) thus lands at (-26,-255). The first step of a sprite must name
 * both, or it would start from an unshifted 0. A step without an ease stays without one.
 */
const lifted = ({ sprites = [], ...film }: Film): Film => ({
  ...film,
  sprites: sprites.map(sprite => ({
    ...sprite,
    steps: sprite.steps.map(([ms, look, ...ease]) => [
      ms,
      {
        ...look,
        ...(look.x !== undefined && { x: look.x + saddle.x }),
        ...(look.y !== undefined && { y: look.y + saddle.y }),
      },
      ...ease,
    ]),
  })),
})

/** Adds what the same things look like from a saddle, under the names that the game asks for. */
export const withRiding = (films: Record<string, Film>, keep = grounded): Record<string, Film> => ({
  ...films,
  ...Object.fromEntries(
    Object.entries(films).map(([name, film]) => [`zq_${name}`, keep.has(name) || !film.sprites ? film : lifted(film)]),
  ),
})

/** The layer that follows a role's moves. The game shows it at twice the scale of the figure. */
export const strikes = (colors: StrikeColors): Rig =>
  effect({
    pieces: { crescent, ...take('glow', 'ring', 'star', 'mote', 'streak', 'puff') },
    origin: { scale: 0.5 },
    films: withRiding(strokes(colors)),
  })
