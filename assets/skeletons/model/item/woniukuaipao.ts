/*
 * Puts a racing snail together from shell, foot, head and eyes and gives it a looping film for
 * each event of a race. Film joins a pose, computed from the part of the loop that has passed,
 * with slot changes for eyes and prop and with sprites. Stream makes the sprites that keep leaving
 * the snail, such as dust or raindrops. The shell hangs from 'all' and not from the body, so it
 * keeps its shape while the body stretches.
 */
import { cloud, fluent, oval } from '../../../kit/draw'
import { effect, type Film, type Look, type Sprite } from '../../../kit/effects/effect'
import { burst } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { cycle, type Pose, show, together, wave } from '../../../kit/rig'
import { SKINS } from '../../../race/racers'
import { eyes, foot, head, JOINTS, part, shell } from '../../../race/snail'

const icon = (name: string, size: number, place = {}) => ({ drawing: fluent(name, { size }), ...place })
/**
 * Joints are measured from the snail's origin. The eyes hang from the head, so their bone
 * subtracts the head's joint instead of using this.
 */
const joint = (name: keyof typeof JOINTS) => ({ x: JOINTS[name][0], y: JOINTS[name][1] })

interface Extras {
  /**
   * Left out, the eyes keep the piece named in the order, 'keen'.
   */
  look?: keyof typeof eyes
  /**
   * The name of a piece. The slot is empty by itself, so without this the snail carries nothing.
   */
  prop?: string
  sprites?: Sprite[]
  /** Nothing but the shell shows. */
  isTucked?: boolean
}

function film(length: number, pose: (part: number) => Pose, { look, prop, sprites = [], isTucked }: Extras = {}): Film {
  // Each change is a single key at 0 and so holds for the whole loop. Look and isTucked both set
  // the eyes, so give a film just one of them.
  const changes = [
    ...(look ? [show('eyes', [0, look])] : []),
    ...(prop ? [show('prop', [0, prop])] : []),
    ...(isTucked ? ['foot', 'head', 'eyes'].map(slot => show(slot, [0, null])) : []),
  ]
  // The pose runs over exactly the film's length. It has to come out at its end as it was at its
  // start, as a shell turned by 360 does.
  return { length, loop: true, move: together(cycle(length, pose), ...changes), sprites }
}

/** Stretches forward and pulls the rest after it. */
const crawl = (t: number, force = 1): Pose => ({
  body: { wide: 1 + 0.11 * force * wave(t), tall: 1 - 0.05 * force * wave(t) },
  shell: { y: -2.5 * force * wave(t, 0.25), turn: 6 * force * wave(t, 0.15) },
  head: { turn: 7 * force * wave(t, 0.05) },
  eyes: { turn: -8 * force - 12 * force * wave(t, 0.2) },
})

/** Something that is let go again and again over a loop. */
const stream = (piece: string, length: number, count: number, from: (i: number) => Look, by: Look, layer = 'front') =>
  Array.from({ length: count }, (_, i): Sprite => {
    // Called with the number of the sprite, so that each can start elsewhere. It must give x and
    // y, since the end is reckoned from them.
    const start = from(i)
    // In `by`, x and y are distances, while other values such as size are final. A 'zzz' starts at
    // 70,-62 with size 0.7 and fades out at 94,-106 with size 1.4.
    const end = { ...by, x: start.x! + (by.x ?? 0), y: start.y! + (by.y ?? 0), alpha: 0 }
    // Starts are spread evenly: three flames in 300 ms leave at 0, 100 and 200. Each lives for 0.9
    // of the loop, so it is gone before its own next start.
    return {
      piece,
      layer,
      at: (length * i) / count,
      steps: [
        [0, start],
        [length * 0.9, end],
      ],
    }
  })
/**
 * Size scales both the puff and its drift. At 0.6 it grows from 0.3 to 0.6 and moves 26.4 to the
 * left.
 */
const dust = (length: number, size: number) =>
  stream('puff', length, 2, () => ({ x: -56, y: -8, size: size * 0.5 }), { x: -44 * size, y: -10, size }, 'back')
/**
 * Three level lines, at y -16, -38 and -60. No y is given for the way, so they stay at their
 * height.
 */
const streaks = (length: number) => stream('streak', length, 3, i => ({ x: -70, y: -16 - 22 * i }), { x: -90 }, 'back')

/**
 * A skin changes just the shell; 'shell_a' is shown without one. In 'slip' the width swings
 * through 0 to negative values, which mirrors the snail, so it seems to spin round. In 'rain' the
 * remainder scatters the drops below the cloud: they start at x -40, 6, -20 and 26 and not in a
 * row from left to right.
 */
export default effect({
  pieces: {
    shadow: part(116, 22, 58, 11, oval(0, 0, 56, 10, '#3a1a0838')),
    foot,
    head,
    ...eyes,
    ...Object.fromEntries(SKINS.map(skin => [`shell_${skin}`, shell(skin)])),
    rocket: icon('rocket', 84, { x: -22, y: -84, rotation: 45 }),
    flame: icon('fire', 44, { rotation: -90 }),
    balloon: icon('balloon', 84, { x: -12, y: -104 }),
    lettuce: icon('leafy-green', 62, { x: 76, y: -28 }),
    peel: icon('banana', 52, { x: 6, y: -4, rotation: 40 }),
    cloud: { ...part(112, 56, 56, 34, cloud(0, 0, 0.48, 1, ['#aab4c6', '#6c7890'])), x: -10, y: -104 },
    crown: icon('crown', 54, { x: -18, y: -94, rotation: -12 }),
    zzz: icon('zzz', 48),
    drop: icon('droplet', 22),
    heart: icon('red-heart', 24),
    ...take('puff', 'streak', 'star'),
  },
  skins: Object.fromEntries(SKINS.map(skin => [skin, { shell: `shell_${skin}` }])),
  bones: [
    { name: 'prop', parent: 'all' },
    { name: 'body', parent: 'all' },
    { name: 'shell', parent: 'all', ...joint('shell') },
    { name: 'head', parent: 'body', ...joint('head') },
    { name: 'eyes', parent: 'head', x: JOINTS.eyes[0] - JOINTS.head[0], y: JOINTS.eyes[1] - JOINTS.head[1] },
  ],
  order: [
    { name: 'shadow', bone: 'root', piece: 'shadow' },
    'back',
    { name: 'foot', bone: 'body', piece: 'foot' },
    { name: 'shell', bone: 'shell', piece: 'shell_a' },
    { name: 'eyes', bone: 'eyes', piece: 'keen' },
    { name: 'head', bone: 'head', piece: 'head' },
    { name: 'prop', bone: 'prop' },
    'front',
  ],
  films: {
    stat: film(1800, t => crawl(t, 0.25)),
    run: film(520, crawl, { sprites: dust(520, 0.6) }),
    rocket: film(
      300,
      t => ({
        all: { y: -5 + 2 * wave(t, 0, 2), turn: -7 },
        body: { wide: 1.16, tall: 0.9 },
        eyes: { turn: -42 + 6 * wave(t) },
      }),
      {
        prop: 'rocket',
        sprites: [
          ...streaks(300),
          ...stream('flame', 300, 3, () => ({ x: -72, y: -84, size: 1.2 }), { x: -70, size: 0.5 }, 'back'),
        ],
      },
    ),
    roll: film(380, t => ({ shell: { x: 14, y: 8 - 5 * Math.abs(wave(t / 2)), turn: 360 * t } }), {
      isTucked: true,
      sprites: [...streaks(380), ...dust(380, 0.9)],
    }),
    balloon: film(1400, t => ({ all: { y: -22 + 6 * wave(t), turn: 5 * wave(t, 0.2) }, eyes: { turn: -14 } }), {
      look: 'glad',
      prop: 'balloon',
      sprites: streaks(1400),
    }),
    nap: film(
      1200,
      t => ({
        body: { tall: 0.8 + 0.04 * wave(t) },
        shell: { y: 5 - 2 * wave(t) },
        head: { turn: 30 },
        eyes: { turn: 26 },
      }),
      {
        look: 'shut',
        sprites: stream('zzz', 1200, 2, () => ({ x: 70, y: -62, size: 0.7 }), { x: 24, y: -44, size: 1.4 }),
      },
    ),
    snack: film(
      900,
      t => ({ head: { x: 5 + 4 * wave(t, 0, 3), turn: 16 + 10 * wave(t, 0, 3) }, prop: { y: 2 * wave(t, 0.05, 3) } }),
      {
        look: 'glad',
        prop: 'lettuce',
        sprites: stream('heart', 900, 2, i => ({ x: 62 + 18 * i, y: -66 }), { y: -40, size: 1.3 }),
      },
    ),
    slip: film(560, t => ({ all: { wide: wave(t, -0.25), turn: 12 * wave(t), y: -6 } }), {
      look: 'dizzy',
      prop: 'peel',
      sprites: burst({ y: -80, count: 4, reach: 50, ms: 540, from: -80, to: 80, tint: '#ffe27a' }),
    }),
    rain: film(1000, t => ({ ...crawl(t, 0.5), eyes: { turn: 30 }, prop: { x: 5 * wave(t) } }), {
      look: 'sad',
      prop: 'cloud',
      sprites: stream('drop', 1000, 4, i => ({ x: -40 + ((i * 46) % 72), y: -78 }), { x: -8, y: 70 }),
    }),
    win: film(
      700,
      t => ({
        all: { y: -22 * Math.abs(wave(t / 2)), turn: -6 * Math.abs(wave(t / 2)) },
        eyes: { turn: 14 * wave(t, 0.1) },
      }),
      { look: 'glad', prop: 'crown', sprites: burst({ y: -60, count: 5, reach: 84, ms: 680, tint: '#ffe27a' }) },
    ),
    /** Spent, after a lost race. */
    swim: film(
      1400,
      t => ({
        body: { tall: 0.86 + 0.03 * wave(t, 0, 2) },
        shell: { y: 4 },
        head: { turn: 12 + 8 * wave(t) },
        eyes: { turn: 16 * wave(t, 0.15) },
      }),
      {
        look: 'dizzy',
      },
    ),
  },
})
