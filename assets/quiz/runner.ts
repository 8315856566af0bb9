/*
 * Builds the runners of the quiz, both as a jointed rig with its animations and as a still
 * picture. An outfit's colors go into a tunic and a crown of hair with the head in it, while arms,
 * legs and faces are the same for everybody. The rig gets one numbered tunic and crown for each
 * outfit, and its skins choose among them; the animations move the bones and swap the face, so
 * they work with any skin. The still picture places the same parts by hand.
 */
import type { Animation } from '../../src/engine/skeletons/skeleton-format'
import { box, centred, contour, dot, drawing, gradient, group, line, mix, oval, path, place, soft } from '../kit/draw'
import { head, looks } from '../kit/figures/face'
import type { Drawing, Rig } from '../kit/recipe'
import { act, cycle, type Pose, rest, show, together, wave } from '../kit/rig'

export interface Outfit {
  coat: string
  hair: string
  /**
   * Colors both the band around the head and the round buckle on the tunic.
   */
  band: string
  /** Hair down to the shoulders. */
  isLong?: boolean
}

const SKIN = gradient(['#ffe6cf', '#f9c29b'])
/** Figures are shown at less than half their size. */
const small = (picture: Drawing): Drawing => ({ ...picture, scale: 1 })
/**
 * Puts the shapes of one body part into a single group under one contour.
 */
const part = (width: number, height: number, ...shapes: string[]) =>
  small(drawing(width, height, group(contour(1.8), ...shapes)))
/**
 * Derives the light and the dark end from the one color, so an outfit need not name its shades.
 */
const shaded = (color: string) => gradient([mix(color, '#ffffff', 0.25), color, mix(color, '#2a1030', 0.25)])

const tunic = ({ coat, band }: Outfit) =>
  part(
    104,
    100,
    path(
      'M28,8 H76 Q90,40 94,78 L80,88 L66,80 L52,90 L38,80 L24,88 L10,78 Q14,40 28,8Z',
      shaded(coat),
      soft(3, { light: 0.4 }),
    ),
    box(14, 54, 76, 12, 5, '#6f4020'),
    dot(52, 60, 9, band),
  )
/**
 * Limbs hang straight down from a joint near their upper end. The poses' turns count from there,
 * so a redrawn limb needs the same direction and a matching anchor in the rig.
 */
const arm = part(44, 76, line('M22,16 V48', '#fbd0ae', 22), dot(22, 54, 14, SKIN))
const leg = part(
  52,
  78,
  line('M26,14 V42', '#f3bf98', 24),
  path('M10,44 H42 V58 Q42,70 26,70 Q8,70 10,56Z', shaded('#8a5230')),
)

/** On a canvas of 176 x 190, the neck at (88, 150). */
const crown = ({ hair, band, isLong }: Outfit) =>
  part(
    176,
    190,
    isLong ? oval(22, 122, 16, 40, shaded(hair)) + oval(154, 122, 16, 40, shaded(hair)) : '',
    place(head, 18, 26),
    path(
      'M24,98 C12,50 40,24 66,22 L74,8 L90,20 L108,8 L114,24 C146,30 162,60 152,100 L140,74 L118,66 H52 L34,76Z',
      shaded(hair),
      soft(3, { light: 0.45 }),
    ),
    line('M29,72 Q86,46 147,72', band, 13),
  )

/** Floats over the player's own figure. */
const pointer = small(
  drawing(
    120,
    120,
    group(
      contour(2.4),
      path(
        'M60,112 L30,70 A42,42 0 1 1 90,70Z',
        gradient(['#fff6c8', '#ffc93e', '#f09a1c']),
        'stroke="#fff" stroke-width="6" stroke-linejoin="round"',
      ),
      centred('★', 60, 46, { size: 52, fill: '#ffffff', outline: '#b45f10', stroke: 6 }),
    ),
  ),
)
const shadow = small(drawing(130, 40, oval(65, 20, 62, 17, '#3a1a0840')))
/**
 * Takes the place of the shadow under the player's own figure. Either hangs on the root and not on
 * the body, so it stays on the ground during a jump.
 */
const halo = small(drawing(200, 72, oval(100, 36, 92, 30, '#fff3a866', 'stroke="#ffe06a" stroke-width="9"')))

/**
 * One moment of the run. The legs take the positive and the negative half of the wave, so they are
 * never lifted together, and the body rises with either. At a wave of 1 the body is 14 up, the
 * left leg 22 up, the left arm at 28 + 26 = 54 and the right one at -28 + 26 = -2.
 */
const stride = (t: number): Pose => ({
  all: { y: -14 * Math.abs(wave(t)), turn: 3 * wave(t) },
  head: { turn: -4 * wave(t, 0.1) },
  leg_left: { y: -22 * Math.max(0, wave(t)) },
  leg_right: { y: -22 * Math.max(0, -wave(t)) },
  arm_left: { turn: 28 + 26 * wave(t), tall: 0.9 },
  arm_right: { turn: -28 + 26 * wave(t), tall: 0.9 },
})
/**
 * The swing is added to both arms, so they sway to the same side. Spread this after a stride: it
 * replaces the stride's arms whole, their `tall` included, and in the other order the stride would
 * win.
 */
const armsUp = (swing = 0): Pose => ({ arm_left: { turn: 108 + swing }, arm_right: { turn: -108 + swing } })
/**
 * Sets one face from the very start of a move. The face must be one of FACES, since the rig has
 * pieces for those alone.
 */
const looking = (look: string, move: Animation) => together(move, show('look', [0, look]))

/**
 * Every rig shares this one object. The jumps set no x, so they rise and land in place, and they
 * end at rest. The second loser's fall doesn't: its turn of 810 is two full turns and a quarter,
 * which leaves the figure lying, and it moves the root too, so that the shadow goes along.
 */
const animations: Record<string, Animation> = {
  stat: cycle(1400, t => ({ head: { y: 2 * wave(t) }, arm_left: { turn: 14 }, arm_right: { turn: -14 } }), 8),
  run: cycle(480, stride, 8),
  run_happy: looking(
    'happy',
    cycle(440, t => ({ ...stride(t), ...armsUp(18 * wave(t)) }), 8),
  ),
  loser1: looking(
    'hurt',
    cycle(280, t => ({ ...stride(t), ...armsUp(24 * wave(t)) }), 8),
  ),
  jump: looking(
    'fierce',
    act([
      [100, { all: { y: 0, wide: 1.1, tall: 0.86 } }],
      [
        330,
        {
          all: { y: -210, turn: -18, wide: 0.96, tall: 1.08 },
          ...armsUp(),
          leg_left: { turn: 50 },
          leg_right: { turn: -40 },
        },
        'circOut',
      ],
      [566, rest, 'circIn'],
    ]),
  ),
  jump_happy: looking(
    'happy',
    act([
      [80, { all: { y: 0, wide: 1.1, tall: 0.88 } }],
      [280, { all: { y: -110, wide: 0.96, tall: 1.06 }, ...armsUp() }, 'circOut'],
      [460, { all: { y: 0, wide: 1.08, tall: 0.9 } }, 'circIn'],
      [620, { all: { y: -56, wide: 1, tall: 1 }, ...armsUp(12) }, 'circOut'],
      [800, rest, 'circIn'],
    ]),
  ),
  // Thrown high over the road, towards the eye, and down again well ahead of the boulder.
  loser2: together(
    act([
      [360, { all: { x: -40, y: -420, turn: 400, wide: 1.5, tall: 1.5 }, ...armsUp(), root: { y: -70 } }, 'circOut'],
      [680, { all: { x: -120, y: -40, turn: 810, wide: 1, tall: 1 }, root: { y: -150 } }, 'linear'],
      [740, { all: { y: -60 } }],
      [800, { all: { y: -40 } }],
    ]),
    show('look', [0, 'hurt'], [680, 'fainted']),
  ),
}

const FACES = ['calm', 'calm_nv', 'happy', 'fierce', 'hurt', 'fainted'] as const

/** Runs towards the player, and leaps to the left. Each outfit is a skin, "coat0" and on. */
export function runner(outfits: Outfit[], { isOwn = false } = {}): Rig {
  // Bone and piece default to the slot's own name. Both legs name the piece "leg" and both arms
  // "arm", so one drawing serves each pair.
  const slot = (name: string, bone = name, piece = name) => ({ name, bone, piece })
  // Long hair goes with a calm face of its own. The skins use this too, so that a change of outfit
  // changes the face with it.
  const lookOf = ({ isLong }: Outfit) => (isLong ? 'calm_nv' : 'calm')
  // Needs at least one outfit: the slots start with the first one's pieces, and an empty list
  // throws when its face is looked up. The numbers in "tunic0", "crown0" and "coat0" are places in
  // `outfits`, so its order decides what a skin's name means. The pointer's slot and its piece
  // both depend on `isOwn` and must come and go together.
  return {
    bones: [
      { name: 'root' },
      { name: 'all', parent: 'root' },
      { name: 'leg_left', parent: 'all', x: -20, y: -56 },
      { name: 'leg_right', parent: 'all', x: 20, y: -56 },
      { name: 'arm_left', parent: 'all', x: -34, y: -112 },
      { name: 'arm_right', parent: 'all', x: 34, y: -112 },
      { name: 'head', parent: 'all', y: -116 },
    ],
    slots: [
      slot('shadow', 'root'),
      ...['leg_left', 'leg_right'].map(name => slot(name, name, 'leg')),
      ...['arm_left', 'arm_right'].map(name => slot(name, name, 'arm')),
      slot('tunic', 'all', 'tunic0'),
      slot('crown', 'head', 'crown0'),
      slot('look', 'head', lookOf(outfits[0]!)),
      ...(isOwn ? [slot('pointer', 'all')] : []),
    ],
    pieces: {
      shadow: { drawing: isOwn ? halo : shadow },
      leg: { drawing: leg, anchorY: 0.16 },
      arm: { drawing: arm, anchorY: 0.18 },
      ...(isOwn && { pointer: { drawing: pointer, y: -322 } }),
      ...Object.fromEntries(
        FACES.map(face => [face, { drawing: small(looks[face]), anchorX: 60 / 112, anchorY: 88 / 84 }]),
      ),
      ...Object.fromEntries(
        outfits.flatMap((outfit, i) => [
          [`tunic${i}`, { drawing: tunic(outfit), y: -82 }],
          [`crown${i}`, { drawing: crown(outfit), anchorY: 150 / 190 }],
        ]),
      ),
    },
    skins: Object.fromEntries(
      outfits.map((outfit, i) => [`coat${i}`, { tunic: `tunic${i}`, crown: `crown${i}`, look: lookOf(outfit) }]),
    ),
    animations,
  }
}

/**
 * The two differ in the length of their hair alone. The poster shows the first.
 */
export const OWN_OUTFITS: Outfit[] = [
  { coat: '#e8402f', hair: '#e07f2c', band: '#ffd23e' },
  { coat: '#e8402f', hair: '#e07f2c', band: '#ffd23e', isLong: true },
]

/**
 * Short and long hair take turns. The poster picks the first two by their places, so a new order
 * here changes its figures.
 */
export const OTHER_OUTFITS: Outfit[] = [
  { coat: '#3f97e6', hair: '#6b4226', band: '#ffffff' },
  { coat: '#58bd3a', hair: '#3d3340', band: '#c8f0ff', isLong: true },
  { coat: '#9a62dc', hair: '#e6c25a', band: '#6a3bb0' },
  { coat: '#22b3b9', hair: '#8a4a2a', band: '#ffa6da', isLong: true },
  { coat: '#f2efe4', hair: '#3d3340', band: '#58bd3a' },
  { coat: '#ee7fba', hair: '#e6c25a', band: '#3f97e6', isLong: true },
]

/** A runner as a still picture of 200 x 290, with both arms in the air. */
export function cheering(outfit: Outfit, face: keyof typeof looks = 'happy'): Drawing {
  // Turns a limb about its joint, which is moved to (x, y). The 13 stands close to the rig's
  // anchors, 0.18 × 76 = 13.7 for an arm and 0.16 × 78 = 12.5 for a leg.
  const limb = (picture: Drawing, x: number, y: number, turn: number) =>
    group(`transform="translate(${x} ${y}) rotate(${turn})"`, place(picture, -picture.width / 2, -13))
  // Crown and face must meet at one neck, here (100, 160): the crown gives 12 + 88 and 10 + 150,
  // the face 40 + 60 and 72 + 88. These are the offsets that the rig's anchors use, so change them
  // together.
  return drawing(
    200,
    290,
    limb(leg, 80, 206, 24),
    limb(leg, 120, 220, -6),
    limb(arm, 66, 166, 118),
    limb(arm, 134, 166, -118),
    place(tunic(outfit), 48, 144),
    place(crown(outfit), 12, 10),
    place(looks[face], 40, 72),
  )
}
