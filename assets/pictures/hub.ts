/*
 * Draws the parts of the main screen and exports them as one record from file path to drawing.
 * Helpers return either SVG strings, to be placed inside a larger picture, or whole drawings, and
 * the record at the end puts them together at the sizes given there. Pictures with a caption go
 * through `ribboned`, which builds the drawing around the text it is handed. The level sign and
 * the adventure picture are made once when the module loads, so the helpers they call must be
 * defined above them.
 */
import {
  box,
  carved,
  cut,
  dot,
  drawing,
  equipment,
  fitted,
  fittingWords,
  fluent,
  glyph,
  gold,
  gradient,
  group,
  headFrame,
  line,
  medal,
  nameRibbon,
  path,
  place,
  plaque,
  raised,
  round,
  type Slot,
  type Stop,
  silhouette,
  slots,
  soft,
  svgFile,
  woodFrame,
  worded,
} from '../kit/draw'
import { type Drawing, type Pictures, say, type Words } from '../kit/recipe'

/** The parts that only the main screen has. Each is as large as the place that it fills. */
/** A plank between straight edges and one that bends a little, with a golden rim along it. */
const bent = (outline: string, edge: string, colors: Stop[]) =>
  path(outline, gradient(colors)) +
  line(edge, '#4e2a12', 11) +
  group(raised(2), line(edge, '#ffd76a', 5.5) + line(edge, '#fff6c8', 1.6))
/**
 * Staggers the lines so that their ends do not fall on one edge: those at even places run from 0
 * to w - 160, those at odd places from 120 to w. With w = 750 and heights 128, 166 and 202 the
 * lines span 0 to 590, 120 to 750 and 0 to 590. Below a width of 160 the even ones would run
 * backwards.
 */
const grain = (w: number, ...lines: number[]) =>
  lines.map((y, i) => line(`M${i % 2 ? 120 : 0},${y} H${i % 2 ? w : w - 160}`, '#5f3414', 2, 'opacity=".35"')).join('')

/**
 * Puts a name ribbon across the bottom 26 units of a picture, centred, with the words on it. For w
 * = 176, h = 124 and a ribbon of 128 it starts at 24, 98 and leaves 120 for the text, 4 free on
 * either side. The parts are painted first, so whatever reaches into the bottom strip is hidden
 * behind the ribbon. Size and parts are the same whatever the words are, which keeps the picture's
 * place on the screen independent of the language.
 */
const ribboned = (words: Words, w: number, h: number, ribbon: number, size: number, ...parts: string[]) =>
  worded(words, text =>
    drawing(
      w,
      h,
      ...parts,
      place(nameRibbon(ribbon, 26), (w - ribbon) / 2, h - 26),
      fittingWords(text, w / 2, h - 14.5, ribbon - 8, { size, fill: '#fcf5e3', outline: '#54300f', stroke: 4 }),
    ),
  )

/**
 * Outline of a hexagon around 0, 0 that stands on a point. The corners start at the top and go
 * clockwise in steps of 60 degrees: r = 32 gives 0.0,-32.0, then 27.7,-16.0, and so on. Being
 * centred on the origin, it has to be moved into place by a surrounding group.
 */
const hexagon = (r: number) =>
  `M${[0, 1, 2, 3, 4, 5].map(i => [r * Math.sin((i * Math.PI) / 3), -r * Math.cos((i * Math.PI) / 3)].map(n => n.toFixed(1)).join(',')).join(' L')}Z`
/**
 * The centre 36, 41 belongs to the 72 by 99 picture that uses this sign. The outer hexagon is 32
 * wide on each side of it, and half of its stroke adds 3, so it just stays within the half width
 * of 36. Its lower point reaches past 73, where the ribbon begins, and is covered there. A larger
 * radius would be cut off at the sides.
 */
const levelSign = group(
  'transform="translate(36 41)"',
  group(
    raised(2),
    path(
      hexagon(37),
      gradient(gold),
      `stroke="#ffdb66" stroke-width="6" stroke-linejoin="round" ${soft(2, { dark: 0.5 })}`,
    ),
  ),
  path(hexagon(32), '#7a1f12', 'stroke="#7a1f12" stroke-width="4" stroke-linejoin="round"'),
  path(
    hexagon(31),
    gradient(['#e0603e', '#b03420']),
    `stroke="#b8402a" stroke-width="2" stroke-linejoin="round" ${soft(2, { light: 0.3 })}`,
  ),
)

/** Two rings that turn against each other while chests open by themselves. */
const ring = (size: number, dash: string, width: number, color: string) =>
  drawing(
    size,
    size,
    dot(
      size / 2,
      size / 2,
      size / 2 - width,
      'none',
      `stroke="${color}" stroke-width="${width}" stroke-dasharray="${dash}" stroke-linecap="round"`,
    ),
  )

/**
 * The landscape is a drawing of its own, cut to 158 by 98 and set at 9, 9, which leaves an even
 * rim of 2 of the brown box around it. The ground rounds its own lower corners to match the sky,
 * since the cut is a plain rectangle. The ribbon starts at 98 and hides the lower part of frame
 * and ground, so the castle and swords are kept near the top.
 */
const adventure = ribboned(
  say('冒险', '冒險', 'Adventure'),
  176,
  124,
  128,
  22,
  group(raised(3), box(2, 2, 172, 112, 24, gradient(gold), soft(2.4, { dark: 0.5 }))),
  box(7, 7, 162, 102, 19, '#7a4a22'),
  place(
    cut(
      drawing(
        158,
        98,
        box(0, 0, 158, 98, 17, gradient(['#6cc0f6', '#c4ecfb'])),
        path(
          'M0,70 C40,44 80,58 110,64 C130,52 146,54 158,60 V82 C158,92 150,98 141,98 H17 C8,98 0,92 0,82Z',
          gradient(['#9fda72', '#5da23e']),
        ),
        fitted(fluent('castle', { size: 80 }), 84, 78, 44),
        fitted(fluent('crossed-swords', { size: 60 }), 46, 26, 26),
      ),
      [0, 0, 158, 98],
    ),
    9,
    9,
  ),
)

/**
 * A round badge of 26. A single colour is used as it is, while a list of colours is turned into a
 * gradient. The inner disc sits 0.4 higher than the outer one, so the rim measures 1.2 at the top
 * and 2 at the bottom, which looks like thickness. The art is painted last and is not clipped, so
 * it must be small enough to stay inside.
 */
const mark = (edge: string, fill: string | string[], ...art: string[]): Drawing =>
  drawing(26, 26, dot(13, 13, 13, edge), dot(13, 12.6, 11.4, typeof fill === 'string' ? fill : gradient(fill)), ...art)

/** A count of tickets: the ticket juts out of the dark pill. */
const ticket = (top: string, bottom: string) =>
  drawing(
    64,
    28,
    box(6, 0, 58, 28, 14, '#2a1608', 'opacity=".82"'),
    group(
      raised(1),
      path(
        'M2,6 H26 V11 A3,3 0 0 0 26,17 V22 H2 V17 A3,3 0 0 0 2,11Z',
        gradient([top, bottom]),
        `stroke="#5a2a10" stroke-width="1.2" stroke-linejoin="round"`,
      ),
      line('M18,8.5 V20', '#5a2a10', 1.6, 'stroke-dasharray="2 2.6" opacity=".7"'),
      line('M6,12 H13 M6,16 H11', '#5a2a10', 1.6, 'opacity=".45"'),
    ),
  )

/** A beam of light from the foot of the chest, which is gone before the picture ends. */
const ray = (turn: number) =>
  path(
    'M-5,0 L-30,-285 Q0,-292 30,-285 L5,0Z',
    gradient([
      [0, '#fff6bf00'],
      [0.45, '#fff6bf4d'],
      [1, '#fff6bfb3'],
    ]),
    `transform="translate(290 350) rotate(${turn})"`,
  )

/** What hangs below the stage: tall screens show it in the air. */
const ISLAND =
  'M6,0 H230 C228,14 214,22 202,28 C196,40 184,38 176,52 C166,58 160,64 150,70 C142,86 132,84 122,102 C114,92 104,88 98,74 C86,70 78,60 70,56 C60,46 48,46 40,32 C24,26 10,16 6,0Z'

/** What may be worn in a slot that is still empty. */
const unworn = (slot: Slot) =>
  drawing(64, 64, group(silhouette('#a47c4a', 0.6), fitted(equipment(slot, 0), 62, 32, 32)))

/**
 * File numbers for slots and attribute groups start at 1, so the order of the lists decides which
 * picture gets which name. The header bends down by 8 in the middle and the footer bends up by 8.
 * For both, outline and edge must describe the same curve, or the golden rim would leave the wood;
 * the edge goes 9 beyond each side so that its ends stay out of sight. The rays turn about 290,
 * half of their picture's width, in steps of 21 degrees. The two rings differ in size and dashes
 * so that one fits inside the other.
 */
const pictures: Pictures = {
  ...Object.fromEntries(slots.map((slot, i) => [`hub/empty_${i + 1}.png`, unworn(slot)])),
  // Beside the groups of attributes: base, chances, defenses, strengths.
  ...Object.fromEntries(
    ['crossed-swords', 'game-die', 'shield', 'flexed-biceps'].map((name, i) => [
      `hub/attributes_${i + 1}.png`,
      fluent(name, { size: 60 }),
    ]),
  ),
  'hub/header.png': drawing(
    750,
    234,
    bent(
      'M0,0 H750 V221 C500,221 500,229 375,229 S250,221 0,221Z',
      'M-9,220 H0 C250,220 250,228 375,228 S500,220 750,220 H759',
      [
        [0, '#7d4520'],
        [0.5, '#a8672f'],
        [0.85, '#b9773f'],
        [1, '#9a5a2a'],
      ],
    ),
    grain(750, 128, 166, 202),
  ),
  'hub/footer.png': drawing(
    750,
    287,
    bent('M0,13 C250,13 250,5 375,5 S500,13 750,13 V287 H0Z', 'M-9,13 H0 C250,13 250,5 375,5 S500,13 750,13 H759', [
      [0, '#c07f45'],
      [0.12, '#a8672f'],
      [0.42, '#7d4520'],
      [1, '#5f3317'],
    ]),
    grain(750, 44, 84, 150, 206),
  ),
  'hub/head_frame.png': headFrame(),
  'hub/rename.png': round('wood', 34, glyph('quill-ink', '#fffbea', 18), 17),
  'hub/activities.png': drawing(
    200,
    78,
    box(0, 0, 200, 78, 39, '#fffdf2', 'opacity=".85"'),
    box(2.5, 2.5, 195, 73, 36.5, gradient(['#f3ead6', '#e2ecdf']), 'opacity=".8"'),
  ),
  'hub/attributes.png': drawing(
    210,
    190,
    group(raised(2.5), box(0, 0, 210, 188, 20, '#4e2a12')),
    box(2, 2, 206, 183, 18, gradient(['#c27c42', '#8f5228']), soft(2.4, { light: 0.4 })),
    box(6, 36, 198, 146, 14, '#6a3a18'),
    box(7, 37, 196, 144, 13, gradient(['#fffaec', '#f6e6c4']), carved(3, { dark: 0.3 })),
    ...[1, 2, 3, 4].map(i => line(`M18,${41.5 + 27.5 * i} H192`, '#e2c592', 1.2, 'opacity=".8"')),
  ),
  'hub/no_title.png': drawing(138, 33, place(plaque(138, 30, ['#b8b0a2', '#8a8174'], 12))),
  'hub/stage.png': drawing(
    276,
    60,
    '<ellipse cx="138" cy="33" rx="138" ry="27" fill="#5f3418"/>',
    `<ellipse cx="138" cy="29" rx="137" ry="26" fill="${gradient(['#c48a54', '#9a6434'])}" ${soft(2, { light: 0.4 })}/>`,
    `<ellipse cx="138" cy="25" rx="118" ry="20" fill="${gradient(['#a8df7c', '#6cb848'])}" ${soft(2, { shade: '#24602a', light: 0.5 })}/>`,
  ),
  'hub/island.png': drawing(
    236,
    104,
    path(ISLAND, gradient(['#a8743f', '#7d4f28', '#5a351a']), soft(4, { light: 0.35, dark: 0.5 })),
    path(
      'M40,20 C52,30 56,44 66,50 M92,12 C90,36 102,50 98,66 M150,14 C156,34 146,44 152,60 M196,18 C188,30 188,38 178,44',
      'none',
      'stroke="#3f2410" stroke-width="3" stroke-linecap="round" opacity=".28"',
    ),
    ...[
      [34, 62, 9],
      [206, 56, 7],
      [176, 84, 5],
    ].map(([x, y, r]) => `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r! * 0.7}" fill="#7d4f28" ${soft(1.2)}/>`),
  ),
  'hub/capacity.png': drawing(258, 45, place(plaque(258, 42, ['#c24a30', '#8a2618']))),
  'hub/task.png': drawing(
    220,
    91,
    group(raised(2), box(0, 0, 220, 88, 24, gradient(gold), soft(2.2, { dark: 0.5 }))),
    box(5, 5, 210, 77, 19, '#a8742e'),
    box(6, 6, 208, 75, 18, gradient(['#fffaec', '#f6e2b9']), carved(3, { dark: 0.3 })),
  ),
  'hub/equipment.png': woodFrame(730, 258, { ring: 13, radius: 30 }),
  'hub/menu.png': woodFrame(194, 200, { ring: 11, radius: 28, corners: false }),
  'hub/rays.png': drawing(580, 364, ...[-84, -63, -42, -21, 0, 21, 42, 63, 84].map(ray)),
  'hub/dais.png': drawing(
    580,
    82,
    `<ellipse cx="290" cy="47" rx="182" ry="33" fill="#7a4a22"/>`,
    `<ellipse cx="290" cy="38" rx="182" ry="33" fill="${gradient(['#d9a870', '#b98250'])}" ${soft(3, { light: 0.6, dark: 0.3 })}/>`,
  ),
  'hub/count.png': drawing(
    188,
    45,
    place(plaque(188, 42, ['#a0622e', '#74431d'])),
    fitted(svgFile('chest-closed'), 44, 29, 20),
  ),
  'hub/level.png': ribboned(say('等级', '等級', 'Level'), 72, 99, 58, 18, levelSign),
  'hub/auto.png': ribboned(
    say('自动', '自動', 'Auto'),
    92,
    90,
    58,
    18,
    place(round('green', 66, fluent('gear', { size: 44 }), 40), 13, -2),
  ),
  'hub/auto1.png': ring(86, '30 14', 4, '#fff0a8'),
  'hub/auto2.png': ring(72, '15 10', 3.5, '#f6ae3a'),
  'hub/adventure.png': adventure,
  'hub/trade.png': drawing(96, 97, place(medal(), 4, 0), place(nameRibbon(92, 25), 2, 69)),
  'hub/race_main.png': fluent('snail', { size: 56 }),
  'hub/question_main.png': fluent('light-bulb', { size: 56 }),
  'hub/trade_main.png': drawing(96, 96, fitted(fluent('balance-scale', { size: 64 }), 62, 48, 48)),
  'hub/ticket.png': ticket('#fff0a0', '#f6b63c'),
  'hub/ticket_cross.png': ticket('#c9ecff', '#4aa8ee'),
  'hub/pill.png': drawing(56, 26, box(0, 0, 56, 26, 13, '#2a1608', 'opacity=".82"')),
  'hub/look.png': mark('#8a5a2c', '#fff6dd', place(glyph('t-shirt', '#7a4720', 16), 5, 4.6)),
  'hub/soul.png': mark('#3f1f7a', ['#a778f0', '#6a35c4'], place(glyph('flamer', '#cdb2f6', 18), 4, 3.4)),
}
export default pictures
