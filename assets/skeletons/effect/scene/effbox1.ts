/*
 * Animates a chest through its whole life: waiting, shaking, flying open, standing open and
 * closing. Opening and standing open exist once per quality from 0 to 8, and better finds get a
 * longer film with more sprites. Poses move the parts of the chest, while sprites add light and
 * debris on layers behind, inside or in front of it. The films follow one another, so the pose and
 * light at the end of one should match the start of the next.
 */
import { mix, qualities } from '../../../kit/draw/palette'
import { bones, order, pieces } from '../../../kit/effects/chest'
import { effect, type Film, type Sprite } from '../../../kit/effects/effect'
import { burst, fan, flash, ripple, rise, sway, toss, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import type { Rig } from '../../../kit/recipe'
import { act, cycle, type Pose, show, together } from '../../../kit/rig'

const gold = '#ffe9a0'
const rainbow = ['#ff8f80', '#ffbc62', '#ffe76a', '#8ff06e', '#7cc8ff', '#d3a2ff']

/**
 * The two ends of breathing, used by the closed and the open chest alike. The chest gets a little
 * narrower as it gets taller, which keeps its bulk about the same.
 */
const calm: Pose = { chest: { wide: 1, tall: 1 } }
const full: Pose = { chest: { wide: 0.985, tall: 1.022 } }

/** Breathes, and now and then something inside knocks at the lid. */
const stat: Film = {
  length: 4800,
  loop: true,
  move: together(
    sway(4800, 3, calm, full),
    act([
      [3600, { lid: { y: 0, turn: 0 }, lock: { y: 0 } }],
      [3680, { lid: { y: -12, turn: -2.5 }, lock: { y: -12 } }, 'circOut'],
      [3800, { lid: { y: 0, turn: 0 }, lock: { y: 0 } }, 'circIn'],
      [3880, { lid: { y: -7, turn: 2 }, lock: { y: -7 } }, 'circOut'],
      [3980, { lid: { y: 0, turn: 0 }, lock: { y: 0 } }, 'circIn'],
      [4800, {}],
    ]),
  ),
  sprites: [
    twinkle({ at: 700, x: -96, y: -196 }, 1.2, 600),
    twinkle({ at: 2500, x: 10, y: -134 }, 1, 600),
    twinkle({ at: 3000, x: 112, y: -126 }, 1.1, 600),
  ],
}

/** Shakes harder and harder; the better the find, the later the lid gives in. */
const up: Film = {
  length: 1600,
  move: cycle(
    1600,
    t => {
      // Strength of the shaking, from 0.35 at the start to 1 at the end.
      const force = 0.35 + 0.65 * t
      // Counts knocks so far. The square of t makes them come faster: the rate climbs from 11 to
      // almost 31 per film length, with 20.9 knocks in all.
      const beat = (1 + t * 0.9) * t * 11
      const knock = Math.sin(2 * Math.PI * beat)
      // Eases the shaking in over the first twelfth of the film, about 133 ms, so that it starts
      // from the chest at rest.
      const start = Math.min(1, t * 12)
      return {
        chest: {
          x: 5 * force * start * knock,
          turn: 3.4 * force * start * knock,
          wide: 1 + start * (0.05 + 0.03 * Math.abs(knock) * force),
          tall: 1 - start * (0.07 - 0.07 * Math.abs(knock) * force),
        },
        lid: { y: -start * 13 * force * Math.abs(knock), turn: -2.6 * force * start * knock },
        lock: { y: -start * 13 * force * Math.abs(knock) },
      }
    },
    64,
  ),
  sprites: [
    {
      piece: 'glow',
      layer: 'behind',
      steps: [
        [0, { y: -120, size: 1.2, alpha: 0, tint: gold }],
        [400, { size: 2.2, alpha: 0.7 }],
        [1600, { size: 3.6, alpha: 1 }],
      ],
    },
    {
      piece: 'glow',
      layer: 'seam',
      steps: [
        [0, { y: -112, wide: 1.9, tall: 0.1, alpha: 0, tint: '#fff3b8' }],
        [250, { wide: 2.2, tall: 0.22, alpha: 0.8 }],
        [1600, { wide: 2.7, tall: 0.6, alpha: 1 }],
      ],
    },
  ],
}

/**
 * Where the lock hangs once the lid is off. The opening ends here, the open chest holds it, and
 * closing starts from the same 32.
 */
const opened: Pose = { lock: { y: 32 } }
/**
 * Swaps the closed chest for the open one from the first moment: back and hoard appear, the lid is
 * gone.
 */
const inside = together(show('back', [0, 'back']), show('hoard', [0, 'hoard']), show('lid', [0, null]))

/** The lid flies up, everything jumps and settles. */
const flyOpen = (length: number, force: number) =>
  together(
    inside,
    act([
      [0, { chest: { wide: 1.14, tall: 0.84 }, back: { tall: 0.25 }, hoard: { y: 22, tall: 0.5 }, lock: { y: 0 } }],
      [70, { chest: { wide: 0.92, tall: 1.1 + 0.06 * force, y: -10 - 16 * force }, back: { tall: 1.16 } }, 'circOut'],
      [140, { lock: { y: 42 }, hoard: { y: -12, tall: 1.3 } }, 'circOut'],
      [200, { chest: { wide: 1.06, tall: 0.93, y: 0 }, back: { tall: 0.95 } }, 'circIn'],
      [290, { chest: { wide: 0.985, tall: 1.02 }, back: { tall: 1.02 }, hoard: { y: 0, tall: 1 }, lock: opened.lock! }],
      [380, { chest: { wide: 1, tall: 1 }, back: { tall: 1 } }],
      [length, {}],
    ]),
  )

const light = (quality: number) => {
  const { onDark, frame } = qualities[quality]!
  // Quality 0 has no colour of its own here and shines in gold.
  return quality ? mix(onDark, frame, 0.35) : gold
}

/** What shines on while the chest stands open; `from` is the time over which it appears. */
function halo(quality: number, from: number, length: number): Sprite[] {
  const tint = light(quality)
  const strength = quality / 8
  // With a `from` above 0 the light grows from 0.6 of its size and alpha 0, and turns into angle
  // 0. With 0 it stands there in full at once and turns on from angle 0. Thus the halo at the end
  // of an opening matches the first moment of the film that follows: rays of turn 90 come in from
  // -27 to 0, then go on from 0 to 90.
  const held = (piece: string, size: number, alpha: number, turn = 0): Sprite => ({
    piece,
    layer: 'behind',
    steps: [
      [0, { y: -170, size: from ? size * 0.6 : size, alpha: from ? 0 : alpha, turn: from ? -turn * 0.3 : 0, tint }],
      ...(from ? [[from, { size, alpha, turn: 0 }] as [number, object]] : []),
      [length, { turn: from ? 0 : turn }],
    ],
  })
  const sprites = [held('glow', 2.6 + 1.6 * strength, 0.55 + 0.4 * strength)]
  if (quality > 2) sprites.push(held('rays', 1.3 + 0.6 * strength, 0.35 + 0.35 * strength, 90))
  return sprites
}

/** The nine qualities, from a small puff to a show in all colours. */
function open(quality: number): Film {
  // Runs from 0 to 1 over the nine qualities and scales sizes, reach and times below. Whole extras
  // join at thresholds instead, and a better quality keeps those of the lesser ones, except for
  // the dust.
  const strength = quality / 8
  const tint = light(quality)
  const tints = quality === 8 ? rainbow : [tint, '#ffffff', gold]
  // One length per quality. A tenth quality would need an entry here, as well as a new divisor for
  // the strength.
  const length = [420, 450, 500, 600, 700, 850, 1000, 1200, 1600][quality]!
  const sprites: Sprite[] = [
    ...halo(quality, Math.min(length, 500), length),
    flash({ y: -150, tint, layer: 'behind' }, 3 + 3 * strength, 300 + 200 * strength),
    flash({ y: -30, tint: '#fff6d0', layer: 'inside' }, 2.2, 260),
    ...burst({
      y: -150,
      tints,
      count: 5 + quality * 2,
      reach: 150 + 110 * strength,
      ms: 420 + 380 * strength,
      size: 0.8 + 0.7 * strength,
      from: -110,
      to: 110,
      fall: 20,
      spin: 90,
      seed: quality,
    }),
    ...[-1, 1].map(side =>
      toss({
        layer: 'inside',
        at: 30,
        x: side * 30,
        y: 10,
        to: [side * 58, 14],
        height: 70 + 40 * strength,
        ms: 330,
        flips: 2,
        size: 0.9,
      }),
    ),
  ]
  // The two lowest qualities get a puff of dust that the others lack.
  if (quality < 2) {
    const dust = {
      piece: 'puff' as const,
      count: 4,
      reach: 120,
      size: 0.9,
      ms: 380,
      from: -80,
      to: 80,
      y: -130,
      layer: 'behind',
    }
    sprites.push(...burst(dust))
  }
  if (quality > 0) sprites.push(ripple({ y: -140, tint, layer: 'behind' }, 2.4 + 2.2 * strength, 380 + 150 * strength))
  if (quality > 1) sprites.push(fan({ y: -150, tint, layer: 'behind' }, 1.5 + 0.9 * strength, length * 0.9, 0.9))
  if (quality > 3) {
    // Two coins at quality 4, ten at quality 8. Even ones fly left and odd ones right; each later
    // pair starts 40 ms later, flies higher and lands 14 further out, from 165 up to 221.
    const coins = 2 * (quality - 3)
    for (let i = 0; i < coins; i++) {
      const side = i % 2 ? 1 : -1
      const far = 165 + 14 * (i >> 1)
      sprites.push(
        toss({
          at: 30 + 40 * (i >> 1),
          x: side * 50,
          y: -150,
          to: [side * far, -6 + 5 * (i % 3)],
          height: 50 + 22 * (i >> 1),
          ms: 460,
          flips: 3,
          size: 0.85,
        }),
      )
    }
  }
  // Confetti needs 1000 ms, which is just the length of quality 6, the first to get it. It numbers
  // 8 there and 16 at quality 8.
  if (quality > 5) {
    sprites.push(ripple({ at: 160, y: -140, tint: quality === 8 ? '#7cc8ff' : '#ffffff', layer: 'behind' }, 5, 560))
    sprites.push(
      ...burst({
        piece: 'confetti',
        y: -160,
        count: 4 * (quality - 4),
        reach: 270,
        ms: 1000,
        from: -75,
        to: 75,
        fall: 150,
        spin: 540,
        tints: rainbow,
        size: 1.5,
      }),
    )
  }
  if (quality === 8) {
    for (const [i, color] of rainbow.entries()) {
      // Spreads the six colours evenly about the upright: -62.5, -37.5, -12.5, 12.5, 37.5, 62.5.
      // The start is tied to six beams and would be off centre with another number.
      const turn = -62.5 + 25 * i
      sprites.push({
        piece: 'beam',
        layer: 'behind',
        at: 60 + 30 * i,
        steps: [
          [0, { y: -130, turn, wide: 1, tall: 0.2, alpha: 0, tint: color }],
          [180, { wide: 2, tall: 2.1, alpha: 0.95 }, 'backOut'],
          [900, { wide: 2.2, tall: 2, alpha: 0.9 }],
          [1300, { wide: 1.4, tall: 1.9, alpha: 0 }],
        ],
      })
    }
    sprites.push(
      ...burst({
        at: 420,
        y: -170,
        tints: rainbow,
        count: 14,
        reach: 250,
        ms: 800,
        size: 1.4,
        from: -120,
        to: 120,
        spin: 120,
        seed: 20,
      }),
    )
  }
  // The strength also lifts the chest higher in its jump, from 16.4 at quality 0 to 32.4 at
  // quality 8. The jump settles at 380 ms, so no opening may be shorter than that; the shortest is
  // 420.
  return { length, move: flyOpen(length, 0.4 + strength), sprites }
}

/** Open, with the find above it. Starts and ends alike. */
function glow(quality: number): Film {
  const length = 6000
  const strength = quality / 8
  // Between 4 and 12 motes, larger with quality and in all colours at quality 8.
  const motes = rise({
    y: -120,
    width: 190,
    height: 130,
    count: 4 + quality,
    ms: 1500,
    over: 4300,
    size: 0.9 + 0.5 * strength,
    tints: quality === 8 ? rainbow : [light(quality), '#fff6d0'],
  })
  // The open lock is merged into the calm pose so that it keeps hanging while the chest breathes.
  // The 0 makes the halo stand there from the first moment.
  return {
    length,
    move: together(inside, sway(length, 4, { ...opened, ...calm }, full)),
    sprites: [...halo(quality, 0, length), ...motes],
  }
}

/**
 * Back and hoard stay visible until 150 ms, the moment the lid lands at y 0 and covers them; dust
 * puffs out on both sides from 130. The chest then bounces once and ends in its calm shape.
 */
const close: Film = {
  length: 360,
  move: together(
    show('back', [0, 'back'], [150, null]),
    show('hoard', [0, 'hoard'], [150, null]),
    show('lid', [0, null], [90, '']),
    act([
      [0, { back: { tall: 1 }, lock: { y: 32 }, lid: { y: -60, tall: 0.5 }, chest: { wide: 1, tall: 1 } }],
      [100, { back: { tall: 0.2 }, lock: { y: 20 }, chest: { tall: 1.04, wide: 0.98 } }, 'circIn'],
      [150, { lid: { y: 0, tall: 1 }, lock: { y: 0 }, chest: { wide: 1.07, tall: 0.9 } }, 'circIn'],
      [230, { lid: { y: -7 }, chest: { wide: 0.985, tall: 1.03 } }, 'circOut'],
      [300, { lid: { y: 0 }, chest: { wide: 1.01, tall: 0.99 } }, 'circIn'],
      [360, { chest: { wide: 1, tall: 1 } }],
    ]),
  ),
  sprites: [
    {
      piece: 'glow',
      layer: 'behind',
      steps: [
        [0, { y: -170, size: 2.6, alpha: 0.55, tint: gold }],
        [150, { size: 1.2, alpha: 0 }],
      ],
    },
    ...[-100, 60].flatMap(from =>
      burst({
        piece: 'puff',
        layer: 'behind',
        at: 130,
        y: -110,
        count: 2,
        reach: 190,
        least: 0.95,
        from,
        to: from + 40,
        size: 0.7,
        ms: 230,
      }),
    ),
  ],
}

/**
 * Just the indexes of the qualities, which number the films open0 to open8 and glow0 to glow8.
 */
const all = qualities.map((_, quality) => quality)
export default effect({
  pieces: { ...pieces, ...take('glow', 'rays', 'beam', 'ring', 'star', 'mote', 'puff', 'confetti', 'coin') },
  bones,
  order,
  films: {
    stat,
    up,
    close,
    ...Object.fromEntries(
      all.flatMap(quality => [
        [`open${quality}`, open(quality)],
        [`glow${quality}`, glow(quality)],
      ]),
    ),
  },
}) satisfies Rig
