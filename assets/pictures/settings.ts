/*
 * Exports the pictures of a profile and settings screen: the ground and ring of a photo, the parts
 * of a switch, icons, and medals with names. Most entries are finished drawings, while those made
 * by `service` are functions that draw once a language is given. The last entries are generated
 * from `LOADS`, so their file names follow that list.
 */
import {
  box,
  carved,
  dot,
  drawing,
  fitted,
  fluent,
  glyph,
  gold,
  gradient,
  group,
  medalIcon,
  raised,
  round,
  scaled,
  soft,
} from '../kit/draw'
import { type Language, type Pictures, say, type Words } from '../kit/recipe'
import { loads } from '../manor/figures'
import { LOADS } from '../manor/goods'
import { head } from './icons/faces'

/**
 * Side of the photo's ground and of the ring over it; sharing it keeps the two aligned.
 */
const HEAD = 260
const LOAD = 96

/** A golden ring that lies over the corners of a photo. */
const ring = (inset: number, paint: string, width: number, look = '') =>
  box(
    inset,
    inset,
    HEAD - 2 * inset,
    HEAD - 2 * inset,
    58 - inset,
    'none',
    `stroke="${paint}" stroke-width="${width}" ${look}`,
  )

/**
 * The track of a switch. Off and on differ in colour alone, so one can replace the other without a
 * shift. The radii are half the heights, 24 of 48 and 22 of 44, which makes the ends half circles.
 */
const groove = (colors: [string, string]) =>
  drawing(112, 48, box(0, 0, 112, 48, 24, '#4e2a12'), box(2, 2, 108, 44, 22, gradient(colors), carved(3)))

/**
 * `medalIcon` returns a function of the language, which is called here at once because `scaled`
 * needs a finished drawing.
 */
const service = (icon: string, name: Words) => (language: Language) =>
  scaled(medalIcon(fluent(icon, { size: 96 }), name)(language), 1.25)

/**
 * The rings of `head_frame` must keep their order, as later ones cover earlier ones. Strokes lie
 * half to each side of their line, so the gold of 17 over the brown of 21 at the same inset leaves
 * 2 units of brown on both sides.
 */
export default {
  'setting/head_ground.png': drawing(HEAD, HEAD, box(6, 6, HEAD - 12, HEAD - 12, 52, gradient(['#ffe9b8', '#f0bd76']))),
  'setting/head_frame.png': drawing(
    HEAD,
    HEAD,
    ring(20, '#7a4a22', 8),
    ring(11, '#8a5416', 21),
    ring(11, gradient(gold), 17, soft(2.4, { dark: 0.5, light: 0.85 })),
  ),
  'setting/camera.png': round('blue', 56, glyph('photo-camera', '#fffbea', 32), 32),
  'setting/pencil.png': round('wood', 48, glyph('pencil', '#fffbea', 26), 26),
  'setting/level.png': drawing(60, 25, box(0, 0, 60, 25, 12, gradient(gold)), box(2, 2, 56, 21, 10, '#5a3720')),
  'setting/server.png': fluent('globe-with-meridians', { size: 80 }),
  'setting/bell.png': fluent('bell', { size: 72 }),
  'setting/music.png': fluent('musical-notes', { size: 64 }),
  'setting/sound_effect.png': fluent('speaker-high-volume', { size: 64 }),
  'setting/kaiguan.png': groove(['#6b4526', '#8a6238']),
  'setting/on.png': groove(['#4fae28', '#8bd845']),
  'setting/knob.png': drawing(
    46,
    48,
    group(raised(2), dot(23, 22.5, 21, '#96500f')),
    dot(23, 22.5, 19, gradient(gold), soft(2)),
    dot(23, 22.5, 11, gradient(['#ffdb66', '#fff6c8'])),
  ),
  'setting/gonggao.png': service('megaphone', say('公告', '公告', 'News')),
  'setting/kefu.png': service('headphone', say('客服', '客服', 'Help')),
  'setting/duihuan.png': service('key', say('兑换', '兌換', 'Redeem')),
  'setting/huiyuan.png': service('crown', say('贵宾', '貴賓', 'VIP')),
  'res/icon/setting/head_0.png': scaled(head(false), 3),
  'res/icon/setting/head_1.png': scaled(head(true), 3),
  ...Object.fromEntries(
    LOADS.map(load => [
      `res/icon/setting/load_${load}.png`,
      drawing(LOAD, LOAD, fitted(loads[load], LOAD, LOAD / 2, LOAD / 2)),
    ]),
  ),
} satisfies Pictures
