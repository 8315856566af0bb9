/*
 * Draws the ground that the quiz race runs over and the things on it, as pictures that are built
 * once, when the module loads; a flag alone is made on call, from its cloth. Small helpers return
 * the markup of one layer, strewing things by numbers drawn from an index and a seed, and the
 * scenes join those strings from back to front. The poster at the end puts the boulder together
 * with figures from the beast's and the runner's modules.
 */
import {
  box,
  bush,
  carved,
  contour,
  dot,
  drawing,
  flower,
  glow,
  gradient,
  grass,
  group,
  line,
  oval,
  path,
  pine,
  place,
  repeated,
  rock,
  scene,
  tree,
} from '../kit/draw'
import { framedLand } from '../kit/draw/framed-land'
import { chance } from '../kit/effects/motions'
import type { Drawing } from '../kit/recipe'
import { lunging } from './beast'
import { cheering, OTHER_OUTFITS, OWN_OUTFITS } from './runner'

/** One part of the track. Its lower edge fits its upper one. */
export const TRACK = { width: 750, height: 1800 }
/**
 * Three of these are as high as one part of the track, 3 × 600 = 1800.
 */
export const TREETOPS = { width: 240, height: 600 }
/** The middles of the left road and the right one. */
export const ROADS = [210, 540] as const
export const BOULDER = 250
/**
 * The poster's sky and hill spell out 658 and 280 again as plain numbers, so a change here must be
 * made there too.
 */
export const POSTER = { width: 658, height: 280 }

/**
 * With their middles at 210 and 540 the roads cover 70 to 350 and 400 to 680. The verges at 44,
 * 375 and 706 stand in the grass that this leaves, so a wider road needs them moved.
 */
const ROAD_WIDTH = 280
const MEADOW = '#7cc24e'
const PETALS = ['#ffffff', '#ffa6da', '#ffe27a']
/** The roads' markings, in the colors of their buttons. */
const MARKS = ['#4fae28', '#2f88dd']

/** Along a part of the track, clear of its seams by the room that a thing takes above its foot. */
function strewn(count: number, seed: number, draw: (y: number, luck: number, i: number) => string, tall = 24): string {
  // Cuts the free height into equal slots, one for each thing, and leaves 16 at the bottom. For 16
  // things with a `tall` of 24 a slot is (1800 - 40) / 16 = 110.
  const step = (TRACK.height - tall - 16) / count
  // A chance from 0 to 1 keeps thing i within slot i, so y grows with i and what stands lower is
  // painted over what stands behind it. The place across takes seed + 1, so that it doesn't hang
  // on the place along.
  return repeated(count, i => draw(tall + (i + chance(i, seed)) * step, chance(i, seed + 1), i))
}

function road(middle: number, side: number): string {
  // Must go into the track's height an even number of times, here 12. The edge bows to either side
  // by turns, and with an odd number the bows wouldn't carry on across a seam.
  const bend = 150
  // Writes one side of the road, downwards for a positive `way` and upwards otherwise, so that
  // both sides join into one closed outline. Its 14 steps span from 150 above the track to 150
  // below, which keeps the stroke of the short ends out of the picture.
  const edge = (x: number, way: number) =>
    repeated(
      TRACK.height / bend + 2,
      i =>
        `Q${x + (i % 2 ? 7 : -7)},${way > 0 ? (i - 0.5) * bend : TRACK.height - (i - 0.5) * bend} ${x},${way > 0 ? i * bend : TRACK.height - i * bend} `,
    )
  const [left, right] = [middle - ROAD_WIDTH / 2, middle + ROAD_WIDTH / 2]
  const shape = `M${left},${-bend} ${edge(left, 1)} L${right},${TRACK.height + bend} ${edge(right, -1)}Z`
  // Keeps 26 clear of either edge: on the left road a luck of 0 gives 96 and a luck of 1 gives
  // 324.
  const across = (luck: number) => left + 26 + luck * (ROAD_WIDTH - 52)
  return [
    path(
      shape,
      gradient(['#d2a566', '#ecca8e', '#f3d9a4', '#ecca8e', '#dcb476'], [0, 0, 1, 0]),
      'stroke="#5a9c38" stroke-width="9"',
    ),
    strewn(16, side + 2, (y, luck) =>
      oval(across(luck * 0.7 + 0.15), y, 26 + luck * 20, 12, '#d9b06e', 'opacity=".4"'),
    ),
    strewn(
      44,
      side + 4,
      (y, luck, i) =>
        oval(across(luck), y + 2, 5 + (i % 3) * 2, 4, '#b88c52') + oval(across(luck), y, 5 + (i % 3) * 2, 4, '#f8ecd0'),
    ),
    repeated(6, i => line(`M${middle - 44},${130 + i * 300} l44,34 l44,-34`, MARKS[side]!, 16, 'opacity=".3"')),
  ].join('')
}

const meadow = (seed: number) =>
  box(0, 0, TRACK.width, TRACK.height, 0, MEADOW) +
  strewn(40, seed, (y, luck, i) => oval(40 + luck * 670, y, 40, 22, i % 2 ? '#8fd05c' : '#6cb444', 'opacity=".6"'))

/**
 * Every third thing is a flower. For those i / 3 is whole, so it can pick the petals' color in
 * turn.
 */
const verge = (x: number, seed: number) =>
  strewn(26, seed, (y, luck, i) =>
    i % 3 ? grass(x + luck * 24 - 12, y) : flower(x + luck * 24 - 12, y, PETALS[(i / 3) % 3]!),
  )

export const track = scene(
  TRACK.width,
  TRACK.height,
  meadow(1),
  ...ROADS.map(road),
  verge(375, 10),
  verge(44, 12),
  verge(706, 14),
  strewn(5, 16, y => bush(375, y, 0.42)),
  strewn(8, 18, (y, _, i) => rock(i % 2 ? 46 : 704, y, 0.6)),
)

/** Beside the track, in a wide window. */
export const woods = scene(
  TRACK.width,
  TRACK.height,
  meadow(20),
  strewn(70, 22, (y, luck) => grass(20 + luck * 710, y)),
  strewn(44, 24, (y, luck, i) => [tree, pine, tree, bush][i % 4]!(90 + luck * 570, y, i % 4 === 3 ? 0.9 : 1.15), 150),
)

/**
 * The crowns stand 600 / 5 = 120 apart. The treetops draw one more than this, so that the crown
 * cut off by the upper edge is completed at the lower one.
 */
const CROWNS = 5

/** The place of a crown in its row; those beyond the ends are the same as those at the other end. */
function crown(place: number, draw: (lobes: (fill: string, dx?: number, dy?: number) => string) => string): string {
  const i = (place + CROWNS) % CROWNS
  const [x, y] = [100 + 26 * chance(i, 30), (place * TREETOPS.height) / CROWNS]
  // A full circle made of two half arcs. The lobes run the same way round and share one path, so
  // they merge into one shape, and a half-transparent shade is no darker where they overlap.
  const lobe = (cx: number, cy: number, r: number) =>
    `M${cx - r},${cy} a${r},${r} 0 1 0 ${2 * r},0 a${r},${r} 0 1 0 ${-2 * r},0`
  return draw((fill, dx = 0, dy = 0) => {
    // Seven steps of 0.9 radians make 6.3, about one full turn. Adding i turns each crown of the
    // row differently.
    const rim = repeated(7, n => lobe(x + dx + 44 * Math.cos(n * 0.9 + i), y + dy + 44 * Math.sin(n * 0.9 + i), 30))
    return path(rim + lobe(x + dx, y + dy, 48), fill)
  })
}

/** A row of crowns seen from above, with their shade on the ground. */
export const treetops = drawing(
  TREETOPS.width,
  TREETOPS.height,
  repeated(CROWNS + 1, place => crown(place, lobes => lobes('#12401a2a', 14, 20))),
  repeated(CROWNS + 1, place =>
    crown(place, lobes => lobes('#24602a', 2, 4) + lobes(glow(['#7cc65a', '#4fa445', '#347f3a'], [0.42, 0.34, 0.66]))),
  ),
)

/** The dusk of the wood that the beast comes from. */
export const dusk = scene(8, 300, box(0, 0, 8, 300, 0, gradient(['#1d1038bb', '#1d103844', '#1d103800'])))

/**
 * Both the middle and the radius of the boulder. For a chance from 0 to 1 the corners lie 114 to
 * 120 from the middle, so even with half the stroke, 3, the outline stays within the picture as it
 * turns.
 */
const R = BOULDER / 2
/** It turns, while its light and shade stay. */
export const boulder = drawing(
  BOULDER,
  BOULDER,
  path(
    `M${repeated(14, i => `${R + (R - 5 - 6 * chance(i, 40)) * Math.cos((i * Math.PI) / 7)},${R + (R - 5 - 6 * chance(i, 40)) * Math.sin((i * Math.PI) / 7)} `)}Z`,
    '#a3a9ab',
    'stroke="#474d55" stroke-width="6" stroke-linejoin="round"',
  ),
  ...[
    [78, 82, 24],
    [168, 150, 30],
    [96, 178, 15],
    [160, 62, 13],
    [48, 140, 10],
  ].map(([x, y, r]) => dot(x!, y!, r!, '#868d93', carved(3, { shade: '#30363e' }))),
  line('M126,10 L118,48 L134,84 L120,116 M238,112 L204,104 L190,86 M132,240 L142,208 L130,192', '#565c64', 5),
  path('M18,96 Q30,40 84,20 Q76,44 54,52 Q48,84 18,96Z', '#6fae48'),
)
export const boulderLight = drawing(
  BOULDER,
  BOULDER,
  dot(
    R,
    R,
    R - 9,
    glow(
      [
        [0, '#ffffff88'],
        [0.45, '#ffffff00'],
        [0.7, '#1c203000'],
        [1, '#1c203099'],
      ],
      [0.36, 0.3, 0.76],
    ),
  ),
)
/**
 * The pale dots sag along the shadow's lower rim: the sine runs through about half a turn, 8 ×
 * 0.39 = 3.12, which sets the middle one some 30 lower than the outer ones.
 */
export const boulderShadow = scene(
  320,
  300,
  oval(166, 150, 126, 116, '#3a1a0844'),
  repeated(9, i =>
    dot(
      60 + i * 25,
      236 + 30 * Math.sin(i * 0.39) + 10 * chance(i, 44),
      18 + 8 * chance(i, 45),
      '#fbeecf',
      'opacity=".8"',
    ),
  ),
)

/**
 * The pole comes after the cloth, so that it covers the cloth's straight edge at x = 10.
 */
export const flag = (cloth: string[]): Drawing =>
  drawing(
    44,
    52,
    group(
      contour(),
      path('M10,7 Q20,2 28,8 T41,9 L36,19 L41,29 Q34,32 27,27 T10,27Z', gradient(cloth)),
      line('M9,6 V46', '#8a5230', 5),
      dot(9, 6, 4, '#ffd23e'),
    ),
  )

/** The whole game in one picture: two roads, the beast behind, and the boulder on the wrong one. */
export const poster = framedLand(
  POSTER,
  box(0, 0, 658, 280, 0, gradient(['#58b8ff', '#d4f1ff', '#d4f1ff'])),
  ...[30, 96, 170, 490, 560, 630].map((x, i) => (i % 2 ? pine : tree)(x, 126, 0.72)),
  path('M0,124 Q329,96 658,124 V280 H0Z', gradient(['#a4dc78', '#5fa63e'])),
  ...['M262,112 H322 L300,280 H40Z', 'M336,112 H396 L618,280 H358Z'].map(d =>
    path(d, gradient(['#f3d9a4', '#dcb476']), 'stroke="#5a9c38" stroke-width="4"'),
  ),
  place(lunging, 228, 2, 0.39),
  ...[
    [236, 186],
    [172, 212],
    [432, 200],
    [530, 232],
  ].map(([x, y]) => oval(x!, y!, x === 530 ? 56 : 24, 8, '#3a1a0838')),
  place(cheering(OTHER_OUTFITS[1]!), 210, 110, 0.27),
  place(cheering(OWN_OUTFITS[0]!), 130, 96, 0.41),
  group('transform="rotate(-24 430 150)"', place(cheering(OTHER_OUTFITS[0]!, 'hurt'), 402, 104, 0.3)),
  place(boulder, 470, 116, 0.48),
  place(boulderLight, 470, 116, 0.48),
  flower(30, 180, '#ffffff'),
  flower(630, 170, '#ffa6da'),
)
