/*
 * Draws the army's camp: a tall background, a wooded one to go beside it, and the tents, cave,
 * board, stall and drums that stand in it. Both backgrounds are built by meadow, which lays sky,
 * hills and plants first, then the parts it is given, then the trees and bushes at the edges.
 * Small helpers for shadows, posts and cloth are shared, so that the light falls alike on the
 * objects. Parts are painted in the order they are listed, and uneven places and sizes come from
 * chance with the index of the part.
 */
import { CAMP_FIRE } from '../../army/scenes'
import {
  box,
  bush,
  cloud,
  dot,
  drawing,
  flower,
  fluentAt,
  glow,
  glowing,
  gradient,
  grass,
  group,
  hills,
  line,
  mix,
  oval,
  path,
  pine,
  raised,
  repeated,
  rock,
  scene,
  soft,
  tree,
} from '../../kit/draw'
import { chance } from '../../kit/effects/motions'
import type { Pictures } from '../../kit/recipe'
import { OVERHANG } from '../../totems/scenes'

/**
 * Adds OVERHANG above and below the 1334. As meadow moves its content down by OVERHANG, its parts
 * count y from the top of the 1334, and the sky starts at a negative y.
 */
const HEIGHT = 1334 + 2 * OVERHANG
/**
 * Runs from left to right, which makes an upright stake or post look round.
 */
const TIMBER = gradient(['#c98a4e', '#8a5230'], [0, 0, 1, 0])
const PLANK = gradient(['#d9a266', '#a8693a'])
const STONE = gradient(['#d5cfc4', '#9c948c', '#7a7270'])
const DARK = '#3a1c10'

/**
 * Takes the point on the ground where an object stands. The shadow lies 6 pixels to the right of
 * it and is flattened to 0.16 of its half width: 92 gives a half height of about 15.
 */
const shadow = (x: number, y: number, rx: number) => oval(x + 6, y, rx, rx * 0.16, '#4a2a10', 'opacity=".28"')
/**
 * Takes the middle of the post and the heights of its two ends, so foot must be the larger number.
 * A post at 38 from 40 to 182 with width 14 becomes a box at 31 that is 142 high.
 */
const post = (x: number, top: number, foot: number, width = 12) =>
  box(x - width / 2, top, width, foot - top, 4, TIMBER, soft(1.4))
const cloth = (color: string) =>
  gradient([mix(color, '#ffffff', 0.25), color, mix(color, '#3a1a08', 0.25)], [0, 0, 1, 1])

/** The stakes of the fence, which curves towards the viewer at both sides. */
const palisade = repeated(33, i => {
  // Runs from -9 to 759, so the fence passes both edges of the 750 without a gap. The stakes are
  // 22 wide at a distance of 24.
  const x = i * 24 - 9
  // The foot is at 430 in the middle and 70 lower at the edges, where the fence is nearer to the
  // viewer.
  const foot = 430 + 70 * ((x - 375) / 375) ** 2
  const top = foot - 78 - 12 * chance(i)
  return path(
    `M${x - 11},${foot} V${top + 16} L${x},${top} L${x + 11},${top + 16} V${foot}Z`,
    TIMBER,
    soft(1.6, { light: 0.4 }),
  )
})

/**
 * The place of the fire is CAMP_FIRE from the army's scenes, and the seats, stones and logs are
 * measured from it, so they move together.
 */
function hearth([x, y]: readonly [number, number]): string {
  // 0.524 is about a twelfth of a full turn in radians, so twelve stones close the ring. It is 70
  // wide and 28 high from its centre, as a circle looks when seen at a slant.
  const stones = Array.from(
    { length: 12 },
    (_, i) => [x + 70 * Math.sin(i * 0.524), y - 28 * Math.cos(i * 0.524)] as const,
  )
  // Both logs turn round the same point, by 16 degrees each way, and so form a cross.
  const log = (turn: number) =>
    box(x - 50, y - 12, 100, 19, 9, PLANK, `transform="rotate(${turn} ${x} ${y})" ${soft(2)}`)
  // Drawn round its own origin and then moved, so that it turns about its middle. The sign of -dx
  // puts the pale cut end on the side of the fire: the left seat, with dx at -104, gets it at +33.
  const seat = (dx: number, turn: number) =>
    group(
      `transform="translate(${x + dx} ${y - 66}) rotate(${turn})"`,
      shadow(0, 14, 44),
      box(-42, -13, 84, 26, 13, PLANK, soft(2)),
      oval(Math.sign(-dx) * 33, 0, 8, 11, '#f6d9ac'),
    )
  // The stones are sorted by height on the picture, so that those in front overlap those behind.
  // The logs come after them and lie across the ring.
  return [
    glowing(x, y, 190, '#fff0b0', 0.7),
    seat(-104, -22),
    seat(104, 22),
    oval(x, y, 68, 27, '#4a2418'),
    ...stones.sort((a, b) => a[1] - b[1]).map(([sx, sy]) => oval(sx, sy, 19, 14, STONE, soft(2))),
    log(16),
    log(-16),
  ].join('')
}

/** A meadow below the mountains in the late afternoon, in the places of the common screen. */
const meadow = (...parts: string[]) =>
  scene(
    750,
    HEIGHT,
    group(
      `transform="translate(0 ${OVERHANG})"`,
      box(0, -OVERHANG, 750, OVERHANG + 380, 0, gradient(['#5aa9ec', [0.55, '#a8dcf5'], [0.85, '#ffe9b8'], '#ffd28a'])),
      cloud(170, -70, 0.9),
      cloud(590, -10, 0.7),
      cloud(130, 268, 0.5),
      hills(
        'M-40,330 L0,320 L110,262 L220,318 L330,270 L470,322 L620,250 L750,320 L790,330 V420 H-40Z',
        ['#b9a6d6', '#8f9cc8'],
        4,
        '#4a4a88',
      ),
      hills(`M-40,362 C200,330 550,330 790,362 V${HEIGHT} H-40Z`, ['#a4d468', '#7cbc4c', '#4f9440'], 4),
      repeated(17, i => pine((750 * i) / 16, 372 + 14 * chance(i), 0.55 + 0.3 * chance(i, 2))),
      repeated(70, i => {
        // The second argument of chance differs for x and y; with the same one for both, the
        // plants would lie along one slanted line.
        const [x, y] = [750 * chance(i, 3), 470 + 1030 * chance(i, 4)]
        // One plant in four is a flower, and every second flower is pink. Of the 70 plants 52 are
        // grass, 9 white flowers and 9 pink ones.
        return i % 4 ? grass(x, y, 1.4) : flower(x, y, i % 8 ? '#ffffff' : '#ffb3c8', 1.3)
      }),
      ...parts,
      // Halves of them stand at each edge: in a wide window the mirrored land completes them.
      tree(0, 516, 1.35),
      tree(750, 516, 1.35, ['#f3c768', '#e59a3c', '#c9782e']),
      bush(0, 650, 0.9),
      bush(750, 650, 0.9),
      rock(610, 1296, 1.1),
      bush(730, 1330, 1.7),
      bush(250, 1366, 1.3),
      repeated(4, i => bush(40 + 225 * i, 1440 + 50 * (i % 2), 2)),
    ),
  )

/**
 * The bare ground: a wide place between 446 and 950 that narrows to a path and runs on past 1334
 * into the lower overhang.
 */
const EARTH =
  'M375,446 C560,440 720,520 724,700 C728,860 620,930 470,950 C440,1080 470,1300 500,1510 H290 C310,1300 320,1080 280,950 C130,930 22,860 26,700 C30,520 190,440 375,446Z'

/**
 * The ground is drawn twice. The first time a wide green stroke leaves a soft rim of 9 pixels
 * outside the shape, and the second time the earth covers the inside. The fence has to come before
 * both, and the specks, hearth and goods after them.
 */
const camp = meadow(
  palisade,
  path(EARTH, '#6fa544', 'stroke="#6fa544" stroke-width="18" opacity=".6"'),
  path(EARTH, glow(['#f8dca0', [0.5, '#e6bb78'], '#cf9c5e'], [0.5, 0.22, 0.7])),
  repeated(44, i =>
    oval(
      110 + 530 * chance(i, 7),
      520 + 390 * chance(i, 8),
      4 + (i % 4) * 2,
      2.5 + (i % 3),
      '#8a5a30',
      'opacity=".22"',
    ),
  ),
  hearth(CAMP_FIRE),
  shadow(250, 900, 24),
  fluentAt('amphora', 70, 248, 872),
  shadow(506, 904, 26),
  fluentAt('wood', 66, 504, 882),
)

/**
 * Uses the same meadow without fence or bare ground, so its horizon is at the same height as that
 * of the camp.
 */
const woods = meadow(
  repeated(15, i => {
    // Three columns at 150, 375 and 600, moved sideways by chance. Each tree stands 52 lower than
    // the one before, so the nearer ones are painted later and overlap the farther ones.
    const [x, y] = [150 + 225 * (i % 3) + 110 * (chance(i, 9) - 0.5), 520 + 52 * i]
    // Trees grow towards the viewer: the first leafy tree has a scale of 1.1, the last 1.66.
    return i % 2 ? pine(x, y, 1.3 + i * 0.05) : tree(x, y, 1.1 + i * 0.04)
  }),
)

/** A tent of hides round poles, with a sign painted above its door. */
const tipi = (color: string, trim: string, sign: string) =>
  drawing(
    200,
    200,
    shadow(100, 178, 92),
    line('M84,6 L112,52 M118,6 L90,52 M101,3 V50', '#8a5230', 7),
    path('M100,26 C116,80 152,136 186,172 C140,186 60,186 14,172 C48,136 84,80 100,26Z', cloth(color), soft(3)),
    line('M33,156 l13,10 l12,-10 l12,12 M130,168 l12,-12 l12,10 l13,-10', trim, 5),
    line('M87,62 q13,7 26,0', trim, 6),
    path('M100,124 C106,146 116,166 126,182 H74 C84,166 94,146 100,124Z', DARK),
    path('M100,122 C96,150 84,168 64,180 L76,182 C90,166 98,146 100,122Z', trim),
    dot(100, 98, 27, '#fff6dc', soft(1.6)),
    fluentAt(sign, 46, 100, 98),
  )

/**
 * The path is drawn for the right side, with x counted from the middle of the cave at 120. A side
 * of -1 mirrors it to the left.
 */
const tusk = (side: number) =>
  path(
    'M70,180 C104,150 98,96 58,66 C78,104 74,146 46,176Z',
    gradient(['#fffdf0', '#e8d2a4']),
    `transform="translate(120 0) scale(${side} 1)" ${soft(2)}`,
  )

/**
 * The mouth comes after the rock and moss, then the eyes glow inside it, and the tusks are laid
 * over its edges. The slanted eyes use side as a sign, so one formula draws both.
 */
const cave = drawing(
  240,
  200,
  shadow(116, 180, 114),
  path(
    'M6,178 C4,130 26,92 52,74 C62,30 104,8 138,16 C176,22 192,56 200,80 C226,100 238,140 234,178 C170,190 70,190 6,178Z',
    STONE,
    soft(4, { shade: '#3a3438' }),
  ),
  line('M54,76 l16,18 M198,82 l-20,14 M26,136 l18,4', '#6f6664', 3, 'opacity=".5"'),
  path(
    'M62,62 C76,24 110,10 138,16 C164,20 180,40 188,58 C168,50 160,60 146,48 C128,60 112,46 98,56 C86,50 76,64 62,62Z',
    gradient(['#a4dc78', '#5fa63e']),
    soft(2),
  ),
  path('M66,184 C60,120 86,84 120,84 C154,84 180,120 174,184Z', glow(['#6a1c14', '#1e0c0a'], [0.5, 0.6, 0.6])),
  ...[-1, 1].map(
    side =>
      glowing(120 + 20 * side, 132, 22, '#ff7a2a') +
      path(`M${120 + 8 * side},138 l${24 * side},-14 q0,20 ${-24 * side},14Z`, '#ffe066'),
  ),
  tusk(1),
  tusk(-1),
  fluentAt('skull', 52, 120, 68),
)

/**
 * The sheet, its lines and its star are placed round the origin, so x and y give the middle of the
 * note, and it turns about that point.
 */
const note = (x: number, y: number, turn: number) =>
  group(
    `transform="translate(${x} ${y}) rotate(${turn})" ${raised(1.5)}`,
    box(-20, -28, 40, 56, 4, '#fff6dc'),
    line('M-12,10 h24 M-12,19 h16', '#c9a26a', 3),
    fluentAt('star', 28, 0, -9),
  )

/**
 * The roof is drawn last because it hides the upper ends of the posts and planks. The notes begin
 * below it.
 */
const taskBoard = drawing(
  200,
  200,
  shadow(100, 180, 84),
  post(38, 40, 182, 14),
  post(162, 40, 182, 14),
  ...[0, 1, 2].map(plank => box(22, 62 + 30 * plank, 156, 30, 5, PLANK, soft(1.6, { light: 0.4 }))),
  note(54, 106, -6),
  note(100, 110, 3),
  note(146, 105, 7),
  path(
    'M4,64 L34,20 H166 L196,64 l-16,-5 l-16,8 l-16,-7 l-16,8 l-16,-7 l-16,8 l-16,-8 l-16,7 l-16,-8 l-16,7 l-16,-8Z',
    gradient(['#ffe08a', '#d9a13a']),
    soft(2.4),
  ),
  line('M40,30 H160', '#a8693a', 4),
)

/**
 * The food is drawn before the counter, which hides its lower part. The six stripes of the awning
 * are 24 wide at the top and 32 at the bottom, so it spreads from 144 to 192 and overhangs the
 * posts on both sides.
 */
const stall = drawing(
  200,
  200,
  shadow(100, 180, 92),
  box(28, 60, 144, 70, 0, '#6b4526'),
  post(26, 40, 180),
  post(174, 40, 180),
  fluentAt('meat-on-bone', 50, 58, 112),
  fluentAt('honey-pot', 50, 102, 108),
  fluentAt('red-apple', 42, 144, 114),
  box(20, 136, 160, 44, 6, gradient(['#b56f38', '#7d4520']), soft(2)),
  box(12, 126, 176, 16, 6, PLANK, soft(1.6)),
  group(
    raised(2),
    repeated(6, i =>
      path(`M${28 + 24 * i},20 h24 L${36 + 32 * i},64 a16,14 0 0 1 -32,0Z`, cloth(i % 2 ? '#fff3d9' : '#3fae6a')),
    ),
  ),
)

/**
 * The post is drawn before the round sign it carries. The cream disc is 7 pixels smaller in radius
 * than the golden one, which leaves a ring.
 */
const drums = drawing(
  160,
  150,
  shadow(78, 126, 70),
  fluentAt('long-drum', 104, 50, 80),
  post(118, 40, 128, 9),
  dot(116, 42, 36, gradient(['#ffdb66', '#f0a52e']), soft(2)),
  dot(116, 42, 29, '#fff6dc'),
  fluentAt('handshake', 54, 116, 43),
)

const pictures: Pictures = {
  'res/icon/army/bg.png': camp,
  'res/icon/army/bg_side.png': woods,
  'army/boss.png': cave,
  'army/skill.png': tipi('#7f6ae0', '#ffdb66', 'flexed-biceps'),
  'army/member.png': tipi('#e8683c', '#fff3d9', 'smiling-face-with-smiling-eyes'),
  'army/task.png': taskBoard,
  'army/shop.png': stall,
  'army/help.png': drums,
}
export default pictures
