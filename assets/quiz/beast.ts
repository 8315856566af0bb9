/*
 * Builds a shaggy beast from vector pieces and offers it as a still picture and as two animated
 * rigs. The pieces are drawn once; beast hangs them on bones and takes only the height, scale and
 * animations, so the chaser and the sleeper share one skeleton. The poses address bones by name,
 * so renaming a bone means changing the poses of both.
 */
import { contour, dot, drawing, flipped, glow, gradient, group, line, oval, path, place, soft } from '../kit/draw'
import type { Drawing, Rig } from '../kit/recipe'
import { act, cycle, show, together, wave } from '../kit/rig'

const FUR = gradient(['#a47be6', '#7a4fc8', '#553299'])
const FACE = gradient(['#bd9af2', '#8c62d8', '#6c44b8'])
const BONE = gradient(['#fffbea', '#ecd5a8'])
const DARK = '#32195c'
const bevel = soft(5, { shade: '#2a1050', dark: 0.4, light: 0.35 })

/**
 * The contour is set on the group and not on the single shapes, so a piece is outlined as a whole.
 */
const part = (width: number, height: number, ...shapes: string[]) =>
  drawing(width, height, group(contour(2, { color: DARK }), ...shapes))
/**
 * Takes the shapes of the left half and adds their mirror image within the given width: an eye at
 * 166 of 360 gets its twin at 194.
 */
const both = (width: number, ...shapes: string[]) => shapes.join('') + flipped(width, ...shapes)

/** A shaggy oval. */
function shag(cx: number, cy: number, rx: number, ry: number, tufts: number): string {
  // A turn of 0 points straight up and grows clockwise; out scales both radii, with 1 on the oval
  // itself.
  const at = (turn: number, out: number) =>
    `${(cx + rx * out * Math.sin(turn)).toFixed(1)},${(cy - ry * out * Math.cos(turn)).toFixed(1)}`
  // In radians: 16 tufts are 22.5 degrees apart.
  const step = (2 * Math.PI) / tufts
  // Each tuft is one curve from notch to notch. The notches lie at 0.92 of the radii and the
  // control point at 1.1 halfway between, which makes the curve bulge to about the oval itself.
  // The last curve ends where the path began.
  const edge = Array.from({ length: tufts }, (_, i) => `Q${at((i + 0.5) * step, 1.1)} ${at((i + 1) * step, 0.92)}`)
  return `M${at(0, 0.92)} ${edge.join(' ')}Z`
}

const body = part(440, 330, path(shag(220, 164, 200, 148, 22), FUR, bevel))
const skull = part(
  360,
  270,
  both(360, path('M104,92 C48,92 14,56 24,10 C46,40 78,46 128,46Z', BONE, soft(3))),
  path(shag(180, 150, 140, 108, 16), FACE, bevel),
  both(360, oval(166, 158, 6, 8, DARK), dot(78, 168, 16, '#ff8fb8', 'opacity=".45"')),
)
/**
 * The slanting brow is drawn last, so it cuts across the top of the eye and makes it look angry.
 */
const glare = drawing(
  220,
  90,
  both(
    220,
    oval(58, 50, 32, 28, glow(['#fffbd0', '#ffd23e']), `stroke="${DARK}" stroke-width="4"`),
    oval(66, 56, 11, 15, DARK),
    dot(62, 50, 4.5, '#fff'),
    line('M18,14 L94,38', DARK, 15),
  ),
)
const asleep = drawing(220, 90, both(220, line('M28,50 Q58,74 88,50', DARK, 8)))
/**
 * A negative length turns the fang upwards: the one at y 98 with -24 has its tip at 74 and stands
 * in the lower jaw.
 */
const fang = (x: number, y: number, long: number) =>
  path(`M${x - 13},${y} L${x},${y + long} L${x + 13},${y}Z`, '#fffbea')
const maw = drawing(
  220,
  120,
  path(
    'M12,14 Q110,30 208,14 Q204,112 110,112 Q16,112 12,14Z',
    gradient(['#4a0f2a', '#8f2340']),
    `stroke="${DARK}" stroke-width="6" stroke-linejoin="round"`,
  ),
  oval(110, 90, 46, 19, '#ff7f93'),
  both(220, fang(38, 19, 40), fang(68, 22, 22), fang(96, 24, 20), fang(62, 98, -24)),
)
/**
 * The claws come first, so that the fur covers their roots.
 */
const paw = part(
  150,
  160,
  ...[38, 75, 112].map(x => path(`M${x - 15},104 Q${x - 10},138 ${x},150 Q${x + 10},138 ${x + 15},104Z`, BONE)),
  path(shag(75, 66, 64, 56, 9), FACE, bevel),
)

/** The beast as a still picture of 520 x 400. */
export const lunging: Drawing = drawing(
  520,
  400,
  place(body, 40, 10),
  place(skull, 80, 50),
  place(glare, 150, 122),
  place(maw, 150, 212, 1),
  both(520, place(paw, 0, 220)),
)

/** The beast with the ground under its paws at the given height above the origin. */
function beast(y: number, scale: number, animations: Rig['animations']): Rig {
  // Bone and piece fall back to the name of the slot: slot('maw') hangs the maw piece on the maw
  // bone. The eyes need all three names, and their piece is the one the sleeper swaps for the
  // closed eyes.
  const slot = (name: string, bone = name, piece = name) => ({ name, bone, piece })
  return {
    bones: [
      { name: 'root', y, scaleX: scale, scaleY: scale },
      { name: 'shadow', parent: 'root', y: -30 },
      { name: 'all', parent: 'root' },
      { name: 'head', parent: 'all', y: -170 },
      { name: 'maw', parent: 'head', y: 30 },
      { name: 'left', parent: 'all', x: -190, y: -60 },
      { name: 'right', parent: 'all', x: 190, y: -60 },
    ],
    slots: [
      slot('shadow'),
      slot('body', 'all'),
      slot('skull', 'head'),
      slot('eyes', 'head', 'glare'),
      slot('maw'),
      slot('left', 'left', 'paw'),
      slot('right', 'right', 'paw'),
    ],
    pieces: {
      shadow: { drawing: { ...drawing(520, 130, oval(260, 65, 256, 60, '#2a103844')), scale: 1 } },
      body: { drawing: body, y: -190 },
      skull: { drawing: skull },
      glare: { drawing: glare, y: -18 },
      asleep: { drawing: asleep, y: -18 },
      maw: { drawing: maw, anchorY: 0.12 },
      paw: { drawing: paw },
    },
    animations,
  }
}

/** The scene moves its origin to the foot of the screen; the beast is then at the heels of the last runners. */
export const chaser = beast(-1334 + 322, 0.8, {
  stat: cycle(620, t => ({
    all: { y: -16 * Math.abs(wave(t)), turn: 2.5 * wave(t) },
    head: { y: 6 * wave(t, 0.15, 2), turn: -3 * wave(t, 0.1) },
    maw: { tall: 0.72 + 0.28 * wave(t, 0.2) },
    left: { y: 26 * wave(t), turn: 12 * wave(t, 0.1) },
    right: { y: -26 * wave(t), turn: 12 * wave(t, 0.1) },
  })),
})

/**
 * A pose of sleep: the body flattened, the head sunk by 44 and the mouth nearly shut. The sleeper
 * switches breath between 0 and 0.05 every 700 ms; at 0.05 the body is 1.09 wide and 0.89 tall,
 * and the mouth opens from 0.16 to 0.26.
 */
const dozing = (breath: number) => ({
  all: { wide: 1.04 + breath, tall: 0.84 + breath },
  head: { y: 44, turn: 7 },
  maw: { tall: 0.16 + 2 * breath, wide: 0.6 },
})

/** Sleeps on the road, wakes with a roar and leaps out of sight, to come back from behind. */
export const sleeper = beast(-800, 1, {
  stat: together(
    act([
      ...[0, 700, 1400, 2100, 2800].map((ms, i): [number, ReturnType<typeof dozing>] => [ms, dozing((i % 2) * 0.05)]),
      [3000, { all: { wide: 0.96, tall: 1.06 }, head: { y: 0, turn: 0 }, maw: { tall: 0.3, wide: 0.7 } }, 'backOut'],
      [3700, { head: { turn: -6 }, maw: { tall: 0.3 }, all: { wide: 1, tall: 1 }, left: { y: 0 }, right: { y: 0 } }],
      [
        4000,
        {
          all: { wide: 1.14, tall: 1.14 },
          head: { turn: 4 },
          maw: { tall: 1.25, wide: 1.1 },
          left: { y: -130 },
          right: { y: -130 },
        },
        'backOut',
      ],
      [4300, { head: { turn: -4 } }],
      [4600, { head: { turn: 4 }, all: { wide: 1.14, tall: 1.14 }, left: { y: -130 }, right: { y: -130 } }],
      [5000, { all: { y: 0, wide: 1.14, tall: 0.8 }, left: { y: 0 }, right: { y: 0 }, shadow: { wide: 1, tall: 1 } }],
      [5600, { all: { y: -1100, wide: 0.9, tall: 1.15 }, shadow: { wide: 0, tall: 0 } }, 'circOut'],
    ]),
    show('eyes', [0, 'asleep'], [2900, '']),
  ),
})
