import type { Animation, Bone, Piece, Slot } from '../../../src/engine/skeletons/skeleton-format'
import { drawing } from '../draw/drawing'
import type { Rig } from '../recipe'
import { head, type Look, looks } from './face'

type Part = Rig['pieces'][string]
type Region = NonNullable<Piece['swap']>

/** A slot that shows a region of the picture it is dressed with; the joint lies at `px`, `py` of the region. */
export const dressed = (swap: Region, px: number, py: number): Part => ({
  size: [swap[2], swap[3]],
  swap,
  anchorX: px / swap[2],
  anchorY: py / swap[3],
})
/** A skeleton that is always dressed needs a piece of its own all the same, because its sheet is loaded with it. */
export const blank: Part = { drawing: drawing(2, 2) }

const worn = dressed([0, 0, 240, 220, 240, 220], 110, 200)
const armor = (x: number, y: number, w: number, h: number, px: number, py: number) =>
  dressed([x, y, w, h, 256, 256], px, py)
const wing = dressed([0, 0, 192, 192, 192, 192], 16, 126)
const numbers = [1, 2, 3, 4, 5, 6, 7]

/**
 * The figure stands on the origin and faces left. "all" carries everything, also a mount; "seat" carries the figure.
 * The arm with the weapon is the far one.
 */
export const bones: Bone[] = [
  { name: 'hips', parent: 'seat', y: -76 },
  { name: 'leg_far', parent: 'hips', x: -17, y: 2 },
  { name: 'leg_near', parent: 'hips', x: 18, y: 2 },
  { name: 'torso', parent: 'hips' },
  { name: 'wing_far', parent: 'torso', x: -4, y: -60, scaleX: -0.9, scaleY: 0.9, rotation: 6 },
  { name: 'wing_near', parent: 'torso', x: 14, y: -62 },
  { name: 'cape', parent: 'torso', x: 40, y: -66, rotation: -20 },
  { name: 'arm_far', parent: 'torso', x: -33, y: -74, rotation: 12 },
  { name: 'weapon', parent: 'arm_far', x: 1, y: 56, rotation: -42 },
  ...numbers.map(i => ({ name: `spark_${i}`, parent: 'weapon', x: i % 2 ? -14 : 13, y: -14 - 20 * i })),
  { name: 'head', parent: 'torso', x: -2, y: -88 },
  { name: 'hair', parent: 'head' },
  { name: 'arm_near', parent: 'torso', x: 33, y: -72, rotation: -6 },
  { name: 'shield', parent: 'arm_near', x: 12, y: 56, rotation: 6 },
]

const slot = (name: string, bone = name, piece = name): Slot => ({ name, bone, piece })

/** From the back to the front. On a mount the legs and the animal lie between other parts. */
export const layers = {
  wings: [slot('wing_2', 'wing_far', 'wing'), slot('wing_1', 'wing_near', 'wing'), slot('wing_3', 'cape', 'cape')],
  hair: slot('hair', 'hair', 'worn'),
  farLeg: slot('armor_5', 'leg_far'),
  nearLeg: slot('armor_4', 'leg_near'),
  trunk: [
    slot('weapon'),
    ...numbers.map(i => slot(`weapon_${i}`, `spark_${i}`)),
    slot('armor_3', 'arm_far'),
    slot('armor_1', 'torso'),
  ],
  head: [slot('face', 'head'), slot('look', 'head', 'calm'), slot('helmet', 'head', 'worn')],
  guard: [slot('armor_2', 'arm_near'), slot('shield')],
}
const { wings, hair, farLeg, nearLeg, trunk, head: face, guard } = layers
export const slots: Slot[] = [...wings, hair, farLeg, nearLeg, ...trunk, ...face, ...guard]

export const pieces: Rig['pieces'] = {
  worn,
  wing,
  cape: dressed([0, 0, 192, 192, 192, 192], 96, 56),
  weapon: dressed([0, 0, 96, 208, 96, 208], 48, 172),
  shield: dressed([0, 0, 96, 112, 96, 112], 48, 54),
  armor_1: armor(0, 0, 128, 144, 64, 104),
  armor_2: armor(128, 0, 56, 96, 24, 20),
  armor_3: armor(192, 0, 56, 96, 24, 20),
  armor_4: armor(0, 148, 64, 96, 36, 10),
  armor_5: armor(64, 148, 64, 96, 36, 10),
  ...Object.fromEntries(
    numbers.map(i => [`weapon_${i}`, dressed([((i - 1) % 4) * 64, i > 4 ? 64 : 0, 64, 64, 256, 128], 32, 32)]),
  ),
  face: { drawing: head, anchorX: 70 / 144, anchorY: 124 / 128 },
  ...Object.fromEntries(
    Object.entries(looks).map(([name, picture]) => [name, { drawing: picture, anchorX: 70 / 112, anchorY: 90 / 84 }]),
  ),
}

export const skins: Record<string, Record<string, Look>> = { nan: { look: 'calm' }, nv: { look: 'calm_nv' } }

/** Lets the sparks of a weapon with an effect glow up one after another, a whole number of times, so that loops close. */
export function withSparks(animation: Animation): Animation {
  const length = animation.length ?? 0
  const samples = 8 * Math.max(1, Math.round(length / 900))
  const glow = (i: number) =>
    Array.from({ length: samples + 1 }, (_, n): [number, number] => {
      const brightness = Math.sin(2 * Math.PI * (n / 8 + (i * 3) / numbers.length))
      return [Math.round((length * n) / samples), Math.max(0, Math.round(brightness * 100) / 100)]
    })
  const sparks = Object.fromEntries(numbers.map(i => [`weapon_${i}`, { alpha: glow(i) }]))
  return { ...animation, slots: { ...sparks, ...animation.slots } }
}
