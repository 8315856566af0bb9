/*
 * Draws the parts of a ring of totems: niche stones by quality, spirit icons, masks by suit, and
 * small marks for selected, worn, locked and records. The exported map ties them to paths, taking
 * qualities and suits from SUIT_QUALITIES and icons from the spirits list, so these lists decide
 * which pictures exist.
 */
import { SUIT_QUALITIES } from '../../../src/declarations/features/totems'
import {
  box,
  carved,
  contour,
  dot,
  drawing,
  fluent,
  glow,
  glowing,
  gold,
  gradient,
  group,
  line,
  lock,
  mix,
  path,
  qualities,
  soft,
  sparkle,
} from '../../kit/draw'
import type { Drawing, Pictures } from '../../kit/recipe'
import { recordsMedal, suitColor, totemIcon, totemPost } from '../../totems/art'
import { spirits } from '../../totems/spirits'

const SHARD_QUALITY = 3

/** A standing stone with a niche in the color of a quality. */
function stone(quality: number): Drawing {
  // The quality must have an entry in qualities, or reading its frame throws.
  const color = qualities[quality]!.frame
  const rock = gradient(['#d9c9c0', '#a3949c', '#756a80'])
  return drawing(
    98,
    108,
    '<ellipse cx="51" cy="99" rx="46" ry="8" fill="#1c0f2a" opacity=".4"/>',
    group(
      contour(1, { color: '#2a1830' }),
      path(
        'M6,92 L5,40 C5,16 22,3 49,3 C76,3 93,16 93,40 L92,92 C92,104 6,104 6,92Z',
        rock,
        soft(2.4, { shade: '#2a1830' }),
      ),
    ),
    path(
      'M13,78 V41 C13,21 27,11 49,11 C71,11 85,21 85,41 V78Z',
      glow([mix(color, '#fffaf2', 0.9), mix(color, '#ffffff', 0.55), color]),
      carved(3, { shade: '#2a1830' }),
    ),
    line('M88,52 l-4,6 3,7 M10,86 l5,5', '#5a4c66', 1.4, 'opacity=".7"'),
  )
}

/**
 * Strokes an outline without filling it, so the middle stays open. Half the width falls on either
 * side of the path: 22 reaches 11 outward and 11 inward. Callers stack a wide faint one under
 * narrower, stronger ones to get a soft edge.
 */
const halo = (width: number, color: string, opacity: number) =>
  path(
    'M23,114 L22,60 C22,34 40,20 70,20 C100,20 118,34 118,60 L117,114 C117,126 23,126 23,114Z',
    'none',
    `stroke="${color}" stroke-width="${width}" opacity="${opacity}"`,
  )

/**
 * suit is an index, the same one that names the file below.
 */
const mask = (suit: number) =>
  totemPost(
    suitColor(suit),
    group(
      contour(),
      box(22, 6, 42, 50, 14, gradient([mix(suitColor(suit), '#ffffff', 0.5), suitColor(suit)]), soft(1.6)),
    ) +
      [33, 53].map(x => dot(x, 26, 7, '#fffbea') + dot(x, 26, 3.4, '#4e2a12')).join('') +
      box(31, 40, 24, 9, 4, '#4e2a12') +
      line('M36,42 v3 M43,42 v3 M50,42 v3', '#fffbea', 3),
  )

/**
 * The shard quality gets a stone but no mask, as the masks are numbered by position in
 * SUIT_QUALITIES. Reordering that list therefore changes which mask belongs to which number.
 */
export default {
  ...Object.fromEntries([
    ...[...SUIT_QUALITIES, SHARD_QUALITY].map(quality => [`totems_res/quality${quality}.png`, stone(quality)]),
    ...spirits.map(({ icon, face, suit }) => [`totems_res/${icon}.png`, totemIcon(face, suit)]),
    ...SUIT_QUALITIES.map((_, suit) => [`totems_res/suit${suit}.png`, mask(suit)]),
  ]),
  'totems_res/totem.png': fluent('moai'),
  'totems_res/select.png': drawing(
    140,
    140,
    glowing(70, 70, 70, '#fff2a8', 0.15),
    halo(22, '#ffb53a', 0.25),
    halo(13, '#ffc93e', 0.6),
    halo(6, '#fffbe0', 1),
    sparkle(108, 30, 14),
  ),
  'totems_res/worn.png': drawing(
    36,
    38,
    group(contour(), dot(18, 17, 15, gradient(gold), soft(1.2))),
    dot(18, 17, 11.5, '#3c8f24'),
    line('M12,17 l4.5,5 8,-9.5', '#ffffff', 3.6),
  ),
  'totems_res/lock.png': lock(30),
  'totems_res/records.png': recordsMedal,
} as Pictures
