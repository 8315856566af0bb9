/*
 * Draws the halls in which titles are shown, the pictures for claimed and claimable rewards, and
 * icons for goals and titles. `hall` builds its left side from `pennant` and `laurel`, which is
 * made of `leaf`, and mirrors it for the right. The fixed pictures are set first; two loops then
 * add one picture per goal and the item icons of every honor.
 */
import {
  box,
  button,
  captionStyle,
  centred,
  drawing,
  fitted,
  flipped,
  fluent,
  glowing,
  gold,
  gradient,
  group,
  itemIcons,
  line,
  path,
  place,
  rays,
  sky,
  soft,
  sparkle,
  svgFile,
  worded,
} from '../kit/draw'
import { framedLand } from '../kit/draw/framed-land'
import { type Drawing, type Pictures, say } from '../kit/recipe'
import { Goal } from '../titles/handbook'
import { GALLERY, HALL } from '../titles/parts'
import { honors } from '../titles/titles'
import { materials } from '../wings/materials'

/**
 * The leaf starts at the origin and points right for 30. It is turned there before it is moved, so
 * `x` and `y` stay the place of its stalk whatever the `turn`.
 */
const leaf = (x: number, y: number, turn: number) =>
  path(
    'M0,0 C8,-9 22,-8 30,0 C22,8 8,9 0,0Z',
    gradient(gold),
    `transform="translate(${x} ${y}) rotate(${turn})" ${soft(1.2)}`,
  )

/** The left branch of a wreath round the given height. */
const laurel = (x: number, y: number) =>
  group(
    `transform="translate(${x} ${y})"`,
    line('M22,44 C-10,30 -14,-10 4,-34', '#c8741a', 3),
    ...[
      [14, 40, 176],
      [1, 27, 200],
      [-5, 10, 222],
      [-5, -8, 244],
      [1, -26, 284],
      [1, 27, 290],
      [-5, 6, 314],
    ].map(([left, top, turn]) => leaf(left!, top!, turn!)),
  )

/** A banner of the tribe that hangs from the top. */
const pennant = (x: number, length: number) =>
  group(
    `transform="translate(${x} 0)"`,
    path(`M-32,0 H32 V${length} L0,${length - 22} L-32,${length}Z`, gradient(['#f0624e', '#b02f2a']), soft(3)),
    line(`M-24,0 V${length - 15} L0,${length - 32} L24,${length - 15} V0`, '#ffd97a', 2.5),
    sparkle(0, length / 2 - 10, 15, '#ffe9a0'),
  )

/** A hall of honor; the title hangs at `y` in its light. */
function hall({ width, height }: typeof HALL, y: number): Drawing {
  // The pennant keeps 20 free below in a low hall and stops growing at 160, which it reaches at a
  // height of 180. Rays, glow and wreaths share `y`, so they move together with the title's place.
  const side = pennant(62, Math.min(height - 20, 160)) + laurel(142, y)
  return framedLand(
    { width, height },
    sky(width, height, ['#1f3a7a', '#35559e', '#2a3f80']),
    rays(width / 2, y, 1.4 * height, 20, '#9fc4ff'),
    glowing(width / 2, y, height, '#ffe9a0', 0.5),
    side,
    flipped(width, side),
  )
}

/**
 * The `Record` type asks for art for every `Goal`, so a new goal doesn't compile until it has a
 * drawing here.
 */
const goals: Record<Goal, Drawing> = {
  [Goal.Level]: fluent('star'),
  [Goal.ChestLevel]: fluent('hammer'),
  [Goal.OpenChests]: svgFile('chest-closed'),
  [Goal.Pass]: fluent('castle'),
  [Goal.MountLevel]: fluent('carousel-horse'),
  [Goal.Wings]: svgFile('role-wing'),
  [Goal.Energy]: materials.wind,
}

const STAMP = '#3c8f24'
/**
 * In `light.png` a round glow of 198 is squeezed to 0.35 of its height, about 69, so it just fits
 * the 400 by 140 picture as a flat oval.
 */
const pictures: Pictures = {
  'res/icon/role_title/hall.png': hall(HALL, 80),
  'res/icon/role_title/gallery.png': hall(GALLERY, 64),
  'res/icon/role_title/light.png': drawing(
    400,
    140,
    group('transform="translate(200 70) scale(1 .35)"', glowing(0, 0, 198, '#ffc94a', 0.8)),
    sparkle(70, 36, 10),
    sparkle(338, 104, 8),
  ),
  'role_title/mask.png': drawing(60, 60, box(0, 0, 60, 60, 18, '#d8bd8a', 'opacity=".4"')),
  'role_title/can_get.png': worded(say('领取', '領取', 'Claim'), text =>
    drawing(144, 100, place(button('green', 140, 62), 2, 20), centred(text, 72, 47, captionStyle(26))),
  ),
  'role_title/finish.png': worded(say('已完成', '已完成', 'Done'), text =>
    drawing(
      144,
      100,
      group(
        'transform="rotate(-12 72 50)"',
        box(12, 24, 120, 52, 12, '#f2ffe4', `stroke="${STAMP}" stroke-width="5"`),
        centred(text, 72, 50, { size: 28, fill: STAMP }),
      ),
    ),
  ),
}
// The keys are the values of `Goal`, not its member names, so changing a value also changes the
// path.
for (const [goal, art] of Object.entries(goals)) {
  pictures[`res/icon/handbook/${goal}.png`] = drawing(86, 86, fitted(art, 86, 43, 43))
}
// The position sets the hue: 0, 120, 240. A fourth honor would come to 360, a full turn, and look
// like the first. The icon's name uses the item's id instead, so it doesn't depend on the order.
for (const [mode, { item_id }] of honors.entries()) {
  const icon = fluent('rosette', { hue: 120 * mode })
  Object.assign(pictures, itemIcons(`title_${item_id}`, icon))
}
export default pictures
