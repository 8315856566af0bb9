/*
 * Draws the pictures of the wing screens: skies, slots, energy orbs and icons of the wings
 * themselves. The icons are made from the drawings in the imported wing model, looked up by avatar
 * number. One table holds the fixed pictures; loops over energies, skins and facades then add the
 * numbered ones. Items are gathered on the way and get their icons last.
 */
import {
  box,
  cloud,
  dot,
  drawing,
  fitted,
  flipped,
  fluent,
  glow,
  glowing,
  gold,
  gradient,
  group,
  island,
  itemIcons,
  line,
  oval,
  pine,
  place,
  rays,
  round,
  type Stop,
  scaled,
  sky,
  soft,
  sparkle,
} from '../kit/draw'
import { captions } from '../kit/draw/captions'
import { framedLand } from '../kit/draw/framed-land'
import { chance } from '../kit/effects/motions'
import { type Drawing, type Pictures, say } from '../kit/recipe'
import table from '../tables/minigame/wing/config_wing'
import { facades, skins } from '../wings/kinds'
import { materials } from '../wings/materials'
import { SKIES, SKY_WIDTH, SLOT } from '../wings/parts'
import wings, { WING_FOLDER } from './model/wing'

const DAY: Stop[] = ['#2278d8', '#4fb0f2', '#bfe8ff']

/**
 * The cube keeps most stars small: a chance of 0.5 gives a size of 2 + 6 * 0.125 = 2.75, and only
 * values near 1 come close to 8.
 */
const stars = (count: number, height: number) =>
  Array.from({ length: count }, (_, i) =>
    sparkle(SKY_WIDTH * chance(i, 1), height * chance(i, 2), 2 + 6 * chance(i, 3) ** 3, '#fff6d8'),
  )

/** High above the clouds. The wings hover in the light over a golden disc. */
function heaven(name: keyof typeof SKIES, colors: Stop[], ...far: string[]): Drawing {
  const { height, x, y } = SKIES[name]
  // Rays, glow and disc all hang on the sky's x and y, so a change to that point in SKIES moves
  // them together.
  const disc = y + 94
  return framedLand(
    { width: SKY_WIDTH, height },
    sky(SKY_WIDTH, height, colors),
    ...far,
    rays(x, y - 10, 300, 18, '#ffffff'),
    glowing(x, y - 10, 170, '#fffbe0', 0.25),
    group(
      name === 'night' ? 'opacity=".3"' : '',
      ...[20, 150, 290, 420, 560, 660].map((left, i) => cloud(left, height - 6 - 14 * (i % 2), 1.15)),
    ),
    oval(x, disc + 7, 104, 19, '#9a5a16'),
    oval(x, disc, 104, 19, gradient(gold), soft(2)),
    oval(x, disc - 2, 88, 13, glow(['#ffffff', '#bfe8ff', '#6cb8ee'], [0.5, 0.5, 0.6])),
  )
}

/**
 * The given y is that of the left island; the right one floats 40 higher, so 190 puts them at 190
 * and 150.
 */
const isles = (y: number) => [island(74, y, 0.62, pine(-14, 0, 0.8)), island(586, y - 40, 0.5, pine(8, 0, 0.9))]

const slot = (rim: Stop[], ground: Stop[]) =>
  drawing(
    SLOT.width,
    SLOT.height,
    box(0, 2, SLOT.width, SLOT.height - 2, 22, '#1a1238'),
    box(1, 0, SLOT.width - 2, SLOT.height - 4, 21, gradient(rim), soft(1.6)),
    box(6, 5, SLOT.width - 12, SLOT.height - 14, 16, gradient(ground)),
  )

/** By the slot: what it guards against, in an orb. */
const energies = ['drop-of-blood', 'boomerang', 'crossed-swords', 'bullseye', 'collision', 'dizzy']
const orb = (icon: string) =>
  drawing(
    62,
    62,
    dot(31, 31, 30, gradient(gold)),
    dot(31, 31, 27, glow(['#ffffff', '#cfe6ff', '#7fa6ee'])),
    fitted(fluent(icon), 50, 31, 31),
  )

/** Wings come as a half that is shown twice, capes and shells as one piece. */
function iconOf(avatar: number): Drawing {
  // Needs a picture of this avatar in the wing model; the exclamation mark only quiets the type
  // check.
  const look = wings[`${WING_FOLDER}/${avatar}.png`]!
  if (table.wing_type[avatar]) return drawing(86, 86, fitted(look, 84, 43, 43))
  // The half starts at x 39.5 and its mirror image ends at 46.5, so they overlap by 7 around 43,
  // the middle of the picture.
  return drawing(86, 86, place(look, 39.5, 18, 0.245), flipped(46.5, place(look, 0, 18, 0.245)))
}

const pictures: Pictures = {
  ...captions([['lbl_charge', say('充能', '充能', 'Charge')]]),
  'res/icon/wing/sky_day.png': heaven('day', DAY, cloud(130, 110, 0.5), cloud(540, 220, 0.5), ...isles(190)),
  'res/icon/wing/sky_dawn.png': heaven('dawn', ['#6f9df0', '#d9b4ee', '#ffe0b8'], cloud(520, 110, 0.5), ...isles(220)),
  'res/icon/wing/sky_dusk.png': heaven('dusk', ['#4a4fb8', '#b06fc8', '#ffb48c'], ...stars(30, 200)),
  'res/icon/wing/sky_night.png': heaven('night', ['#1c1c56', '#3a3796', '#7a5cc0'], ...stars(90, 640)),
  'res/icon/wing/sky_small.png': framedLand(
    { width: 455, height: 240 },
    sky(455, 240, DAY),
    rays(227, 84, 240, 16, '#ffffff'),
    ...[10, 130, 330, 450].map(left => cloud(left, 232, 1)),
  ),
  'wing/under_15.png': slot(['#8f8be0', '#4f48a8'], ['#2c2870', '#211d58']),
  'wing/under_16.png': slot(gold, ['#6a4ac0', '#44309a']),
  'wing/last.png': round('wood', 56, line('M4,-9 L-6,0 L4,9', '#fffbea', 6)),
  'wing/next.png': round('wood', 56, line('M-4,-9 L6,0 L-4,9', '#fffbea', 6)),
}
for (const [i, icon] of energies.entries()) pictures[`wing/energy_${i}.png`] = orb(icon)
// Skin ids count from 0 and avatars from 1: wing_0.png shows avatar 1.
for (const id of skins.keys()) {
  pictures[`res/icon/wing/wing_${id}.png`] = iconOf(id + 1)
  pictures[`res/icon/wing/wing_page_${id}.png`] = scaled(iconOf(id + 1), 2)
}
/**
 * A copy, so that the facades added below do not end up in the imported materials.
 */
const items: Record<string, Drawing> = { ...materials }
for (const { avatar } of facades) {
  pictures[`res/icon/wing/wing_facade_${avatar}.png`] = items[`wing_${avatar}`] = iconOf(avatar)
}
// Has to run after the facade loop, or the wings would get no item icons.
for (const [name, icon] of Object.entries(items)) {
  Object.assign(pictures, itemIcons(name, icon))
}
export default pictures
