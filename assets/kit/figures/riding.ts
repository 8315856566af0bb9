/*
 * Joins the figure and a mount into one skeleton that can be played on foot, riding or standing.
 * For each name in gaits, role pairs the rider's move with a gait of the animal, and the "seat"
 * bone carries the figure between saddle and standing place. Two drawing orders of the same slots
 * decide what covers what, and the switching moves change from one to the other in mid-jump. At
 * the end every animation gets its sparks.
 */
import type { Animation, Slot } from '../../../src/engine/skeletons/skeleton-format'
import type { Rig } from '../recipe'
import { act, cycle, only, type Pose, show, together, wave } from '../rig'
import type { Gait, Mount } from './mounts'
import { moves } from './moves'
import { bones, layers, pieces, skins, slots, withSparks } from './role'

/**
 * Bones that a stroke may still move in the saddle. "all" and the legs are left out, because the
 * gait drives the first and the sitting pose the others.
 */
const upperBody = ['torso', 'head', 'hair', 'arm_far', 'arm_near', 'weapon', 'shield', 'wing_far', 'wing_near', 'cape']
/**
 * Must equal the y of the "hips" bone, which hangs from "seat". Subtracting it puts the hips on
 * the saddle: -196 becomes a seat at -120.
 */
const hips = -76

/**
 * The rider bobs twice per cycle. The duration is taken from the mount's own gait, so both loops
 * close together.
 */
const trot = (ms: number, height: number) =>
  cycle(ms, t => ({
    torso: { turn: -4 + 2 * wave(t, 0.2, 2), y: height * wave(t, 0.3, 2) },
    head: { turn: 3 - 2 * wave(t, 0.3, 2) },
    hair: { turn: 3 + 3 * wave(t, 0.4, 2) },
    arm_far: { turn: 14 + 6 * wave(t, 0.35, 2) },
    arm_near: { turn: 4 * wave(t, 0.35, 2) },
    wing_near: { turn: 2 + 7 * wave(t, 0.4, 2) },
    wing_far: { turn: 2 + 7 * wave(t, 0.4, 2) },
    cape: { turn: -12 + 5 * wave(t, 0.4, 2) },
  }))

/** Sinks down with the animal. */
const slump = together(
  act(
    [
      [0, { torso: {} }],
      [
        120,
        {
          torso: { turn: 14 },
          head: { turn: 14 },
          arm_far: { turn: 60 },
          arm_near: { turn: 50 },
          weapon: { turn: -30 },
        },
        'circOut',
      ],
      [
        460,
        {
          torso: { turn: -16 },
          head: { turn: -14 },
          arm_far: { turn: 10 },
          arm_near: { turn: 10 },
          weapon: { turn: -70 },
        },
        'circIn',
      ],
      [
        660,
        {
          torso: { turn: -26 },
          head: { turn: -20, y: 4 },
          arm_far: { turn: 22 },
          arm_near: { turn: 24 },
          weapon: { turn: -90 },
          wing_near: { turn: 30 },
          wing_far: { turn: 30 },
        },
      ],
      [1000, {}],
    ],
    { head: 60 },
  ),
  show('look', [0, 'hurt'], [460, 'fainted']),
)

/** What the mount does while its rider does the same as on foot. */
const gaits: Record<string, Gait> = {
  stat: 'stand',
  attack: 'lunge',
  attack_2: 'leap',
  attack_3: 'start',
  attack_4: 'start',
  dodge: 'start',
  miss: 'lunge',
  behit: 'flinch',
  dead: 'fall',
  swim: 'sway',
  run: 'run',
  walk: 'walk',
  skill: 'rear',
}

/** The figure on foot and on its mount: "zq_" marks the animations of the rider. */
export function role(mount: Mount): Rig {
  const [x, saddle] = mount.saddle
  const seat = { x, y: saddle - hips }
  const astride: Pose = { seat, leg_near: { turn: 44, x: -4, y: -4 }, leg_far: { turn: 30 } }
  const back = mount.bones.find(bone => bone.name === 'back')

  const { wings, hair, farLeg, nearLeg, trunk, head, guard } = layers
  const names = (list: Slot[]) => list.map(slot => slot.name)
  // The far leg hangs behind the animal, the near one over the skirt.
  const rider = [...wings, ...mount.between, hair, ...trunk, nearLeg, ...head, ...guard]
  // The animal's head comes after the wings but before the rider's hair and trunk, so he sits in
  // front of it.
  const riding = names([farLeg, ...mount.behind, ...rider, ...mount.before])
  const standing = [...mount.behind, ...mount.between, ...mount.before, ...slots]

  const sit = (length: number) =>
    act([
      [0, astride],
      [length, {}],
    ])
  // The move's face changes are handed over separately as slots, since the filter picks bones.
  // Length and order stand after the spread and so override the merged values: the rider's move
  // sets the duration, whatever the gait's length.
  const ride = (move: Animation, gait: Animation): Animation => ({
    ...together(gait, sit(gait.length!), only(move, ...upperBody), { slots: move.slots ?? {} }),
    length: move.length!,
    order: [[0, riding]],
  })

  const stood = { x: mount.soles[0], y: mount.soles[1] }
  // Smaller y is higher, so this picks the upper of the two places and both jumps clear it. With a
  // seat at -120 and soles at 0, the way up peaks at -166.
  const higher = Math.min(seat.y, stood.y)
  const proud: Pose = { torso: { turn: 2 }, arm_far: { turn: 96 }, weapon: { turn: -72 }, arm_near: { turn: -22 } }
  // The near leg's x and y are set to 0 explicitly to undo the shift of -4 that sitting gives it.
  const upright: Pose = { seat: stood, leg_near: { turn: -5, x: 0, y: 0 }, leg_far: { turn: 7 }, ...proud }
  const up = act(
    [
      [0, astride],
      [
        200,
        {
          seat: { x, y: seat.y + 8 },
          torso: { turn: -12 },
          head: { turn: -6 },
          arm_far: { turn: 20 },
          arm_near: { turn: 20 },
        },
      ],
      [
        420,
        {
          seat: { x: stood.x, y: higher - 46 },
          torso: { turn: 6 },
          head: { turn: 6 },
          leg_near: { turn: 30, x: 0, y: 0 },
          leg_far: { turn: 40 },
          arm_far: { turn: 130 },
          weapon: { turn: -110 },
          arm_near: { turn: -60 },
        },
        'circOut',
      ],
      [560, { ...upright, seat: { ...stood, wide: 1.06, tall: 0.92 }, back: { y: 8 } }, 'circIn'],
      [700, { seat: { ...stood, wide: 1, tall: 1 }, head: { turn: 0 }, back: { y: 0 } }],
      [800, {}],
    ],
    { head: 30 },
  )
  // Ends in the astride pose with the arms and torso back at 0, so riding can follow without a
  // jump. The animal's back gives way by 10 under the landing, springs to -2 and settles.
  const down = act(
    [
      [0, upright],
      [160, { seat: { ...stood, wide: 1.05, tall: 0.94 } }],
      [
        340,
        {
          seat: { x: x + 2, y: higher - 36, wide: 1, tall: 1 },
          leg_near: { turn: 40, x: -4, y: -4 },
          leg_far: { turn: 44 },
          arm_far: { turn: 120 },
          arm_near: { turn: -60 },
        },
        'circOut',
      ],
      [
        500,
        {
          ...astride,
          torso: { turn: -6 },
          back: { y: 10 },
          arm_far: { turn: 20 },
          weapon: { turn: -10 },
          arm_near: { turn: 14 },
        },
        'circIn',
      ],
      [640, { back: { y: -2 } }],
      [
        800,
        {
          back: { y: 0 },
          torso: { turn: 0 },
          arm_far: { turn: 0 },
          weapon: { turn: 0 },
          arm_near: { turn: 0 },
        },
      ],
    ],
    { head: 30 },
  )
  // Lasts as long as the mount's stand, with which it is merged later, so the two repeat together.
  // The torso and arms given here replace those of the upright pose.
  const stroll = cycle(mount.moves.stand.length!, t => ({
    ...upright,
    seat: { ...stood, y: stood.y - 1 },
    torso: { turn: 2 - 1.5 * wave(t, 0.1, 2), y: -1 - wave(t, 0.2, 2) },
    head: { turn: 4 * wave(t, 0.2) },
    hair: { turn: 2 * wave(t, 0.3, 2) },
    arm_far: { turn: 96 + 4 * wave(t, 0.3) },
    arm_near: { turn: -22 + 5 * wave(t, 0.2, 2) },
    wing_near: { turn: -8 + 6 * wave(t, 0.1, 2) },
    wing_far: { turn: -8 + 6 * wave(t, 0.1, 2) },
    cape: { turn: -8 + 4 * wave(t, 0.1, 2) },
  }))
  // These replace the moves on foot, while other names fall back to the ordinary move.
  const seated: Record<string, Animation> = {
    run: trot(mount.moves.run.length!, 2.5),
    walk: trot(mount.moves.walk.length!, 1),
    dead: slump,
  }
  const animations: Record<string, Animation> = { ...moves }
  for (const [name, gait] of Object.entries(gaits))
    animations[`zq_${name}`] = ride(seated[name] ?? moves[name]!, mount.moves[gait])
  // The order changes at 300, while the figure is in the air between the keys at 200 and 420.
  animations.zq_switch_1 = {
    ...together(up, show('look', [300, 'happy'])),
    order: [
      [0, riding],
      [300, names(standing)],
    ],
  }
  animations.zq_switch_stat = {
    ...together(mount.moves.stand, stroll, show('look', [0, 'happy'])),
    order: [[0, names(standing)]],
  }
  animations.zq_switch_2 = {
    ...together(down, show('look', [0, 'happy'], [560, ''])),
    order: [
      [0, names(standing)],
      [330, riding],
    ],
  }

  // The seat cancels the position of the "back" bone, for example -36, 110 for a back at 36, -110.
  // Saddle and soles can thus be measured from the animal's origin while the figure still follows
  // its back.
  return {
    bones: [
      { name: 'root' },
      { name: 'all', parent: 'root' },
      ...mount.bones,
      { name: 'seat', parent: 'back', x: -(back?.x ?? 0), y: -(back?.y ?? 0) },
      ...bones,
    ],
    slots: standing,
    pieces: { ...mount.pieces, ...pieces },
    skins,
    animations: Object.fromEntries(Object.entries(animations).map(([name, move]) => [name, withSparks(move)])),
  }
}
