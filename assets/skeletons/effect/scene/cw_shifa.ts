/*
 * Makes two casting films that differ only in their colours: a circle on the ground, four beams,
 * rising motes, then a flash and two twinkles.
 */
import { cast, ground, sigil } from '../../../kit/effects/circles'
import { effect, type Film, type Sprite } from '../../../kit/effects/effect'
import { flash, rise, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/**
 * Shoots up in 140 ms, then thins out and fades. The outer pair starts first, at 120 and 160, the
 * inner pair at 200 and 240, so the last beam ends at 720 of the film's 900.
 */
const pillar = (x: number, tint: string, at: number): Sprite => ({
  piece: 'beam',
  at,
  steps: [
    [0, { x, y: 6, wide: 0.5, tall: 0.2, alpha: 0, tint }],
    [140, { tall: 0.95, alpha: 0.7 }, 'circOut'],
    [480, { wide: 0.2, tall: 1.15, alpha: 0 }],
  ],
})

/** Strength gathers from a circle on the ground; at 360 ms the caster lifts the weapon. */
const spell = (tint: string, light: string): Film => ({
  length: 900,
  sprites: [
    cast(tint, 0.95, 880),
    ...[-62, 62, -24, 24].map((x, i) => pillar(x, light, 120 + 40 * i)),
    ...rise({ at: 80, y: 4, width: 150, height: 150, count: 8, ms: 480, over: 340, size: 1.1, tints: [tint, light] }),
    flash({ at: 340, y: -90, tint: light }, 1.7, 360, 0.6),
    twinkle({ at: 380, x: -34, y: -150 }, 1.4, 380),
    twinkle({ at: 460, x: 36, y: -118 }, 1.1, 340),
  ],
})

/**
 * Both names share the builder, so a change of timing there affects both.
 */
export default effect({
  pieces: { sigil, ...take('glow', 'beam', 'star', 'mote') },
  bones: [ground],
  order: ['ground', 'front'],
  films: { cw_shifa1: spell('#5fc4ff', '#e4f8ff'), cw_shifa2: spell('#ffb83a', '#fff4c8') },
})
