/*
 * Draws three big cats and a wolf, saddled for riding, from one set of steps. A pelt gives the
 * colours, the kind of mark and whether the beast is a wolf; prowler picks the outlines
 * accordingly and collects shapes limb by limb. The finished limbs go to coat with prowlerLimbs
 * and a name that begins with 2_. Body, face and tail share one origin on the ground, while legs,
 * ears and marks are drawn around a point of their own and then moved.
 */
import { oval } from '../../kit/draw'
import { dot, line, path } from '../../kit/draw/drawing'
import { coat } from '../../kit/figures/limbs'
import { prowlerLimbs } from '../../kit/figures/prowler'
import { at, bevel, blush, eye, fur, marked, saddle } from '../../kit/figures/tack'
import { deep } from '../../kit/figures/tones'
import type { Pictures } from '../../kit/recipe'

/**
 * The turn is in degrees and stripe takes it as 0 when left out; rosette pays no heed to it, as
 * its spots are nearly round.
 */
type Spot = [x: number, y: number, turn?: number]

interface Pelt {
  color: string
  /**
   * Becomes the main colour of the far legs, with a deeper tone of itself as their shade.
   */
  shade: string
  /**
   * Used on belly, chest, chin, muzzle, paws and the tip of the tail.
   */
  bib: string
  blanket: string
  seat: string
  /**
   * Draws one mark at a spot. Without it the pelt stays plain, as with the wolf below.
   */
  mark?: (spot: Spot) => string
  /** Pointed ears, a long muzzle and a bushy tail. */
  is_wolf?: boolean
}

/**
 * Takes the colour first and returns the function that a pelt expects as mark. The shape tapers
 * from y -26 down to 24 and is turned about its own origin before it is moved, so a turn near 90
 * lays it across a leg.
 */
const stripe =
  (color: string) =>
  ([x, y, turn = 0]: Spot) =>
    path(
      'M-8,-26 L8,-26 C8,-6 4,12 -2,24 C-4,8 -8,-8 -8,-26Z',
      color,
      `transform="translate(${x} ${y}) rotate(${turn})"`,
    )
/**
 * The appended 44 is the alpha pair of a hex colour, 68 of 255 or about 27 percent, so the colour
 * must be written with six digits. The outline is some 47 long and a dash with its gap takes 16,
 * which makes about three arcs around the spot.
 */
const rosette =
  (color: string) =>
  ([x, y]: Spot) =>
    oval(x, y, 8, 7, `${color}44`, `stroke="${color}" stroke-width="4" stroke-dasharray="11 5" stroke-linecap="round"`)

/**
 * Both leg outlines have the sole near y 0, so placing a leg on the ground takes nothing but an x.
 */
const FORE =
  'M-22,-98 C-26,-64 -17,-44 -18,-26 C-36,-26 -40,2 -20,2 L6,2 C20,2 18,-14 18,-30 C20,-56 28,-76 25,-98 C20,-120 -18,-120 -22,-98Z'
const HIND =
  'M-36,-102 C-36,-140 32,-144 35,-98 C36,-72 26,-56 28,-34 C30,-14 28,2 14,2 L-14,2 C-34,2 -30,-24 -8,-25 C-6,-46 -36,-62 -36,-102Z'
const BODY =
  'M-78,-112 C-76,-160 -36,-166 10,-158 C50,-152 84,-166 118,-158 C156,-148 160,-96 138,-72 C118,-54 84,-66 40,-60 C0,-54 -30,-46 -54,-58 C-72,-68 -79,-88 -78,-112Z'
const FACE =
  'M-176,-160 C-174,-198 -146,-216 -110,-216 C-72,-216 -46,-194 -44,-160 L-32,-144 L-44,-138 L-36,-120 L-54,-118 C-66,-100 -88,-94 -112,-94 C-138,-94 -160,-102 -170,-118 L-186,-122 L-178,-136 L-188,-146Z'
const CAT_TAIL =
  'M132,-138 C168,-130 190,-150 184,-182 C178,-216 196,-238 218,-232 C238,-224 230,-204 216,-204 C208,-200 212,-186 212,-174 C212,-126 170,-102 130,-114Z'
const WOLF_TAIL =
  'M130,-140 C156,-144 160,-170 172,-196 C182,-218 204,-232 228,-236 C222,-222 236,-206 234,-186 L226,-190 C230,-162 216,-142 204,-134 L202,-144 C186,-116 156,-108 130,-116Z'
/**
 * Both ears have their origin inside the base, which lets them be turned and scaled in place.
 */
const CAT_EAR = 'M-22,14 C-34,-14 -18,-34 2,-32 C22,-30 30,-8 22,16Z'
const WOLF_EAR = 'M-24,16 C-26,-10 -16,-36 -4,-50 C14,-36 26,-10 24,18Z'

function prowler(id: number, { color, shade, bib, blanket, seat, mark, is_wolf }: Pelt): Pictures {
  const hide = fur(color, shade)
  // Gives an empty list for a pelt without mark, so that the spreads below add nothing.
  const marks = (...spots: Spot[]) => (mark ? spots.map(mark) : [])
  // The patch on the paw spans x -44 to 36, wider than the leg, and so is handed to marked
  // together with the outline instead of being laid on top. Marks turned by 84 and 96 degrees run
  // across the leg.
  const leg = (x: number, outline: string, is_far: boolean) => [
    at(
      x,
      0,
      marked(
        outline,
        is_far ? fur(shade, deep(shade, 0.3)) : hide,
        3,
        oval(-4, 0, 40, 22, is_far ? deep(bib, 0.3) : bib),
        ...marks([12, -92, 84], [10, -58, 96]),
      ),
      line('M-18,-10 V0 M-5,-10 V0', deep(shade), 2.4, 'opacity=".5"'),
    ),
  ]
  // The text in turned lacks its closing quote: each of the two paths ends the attribute itself,
  // the inner one after adding a scale. Scaled by .56 about the base, the tip of the wolf's ear
  // moves from y -50 to -28, which leaves a rim of fur around the pink.
  const ear = (x: number, y: number, turn: number) => {
    const outline = is_wolf ? WOLF_EAR : CAT_EAR
    const turned = `transform="translate(${x} ${y}) rotate(${turn})`
    return path(outline, hide, `${turned}" ${bevel(2.4)}`) + path(outline, '#f4a696', `${turned} scale(.56)"`)
  }
  // Centre of the muzzle. With half widths of 42 and 30 it reaches x -192 on the wolf, just past
  // the face, and -160 on a cat. Nose and mouth further down have their own pairs of positions and
  // must follow it.
  const snout = is_wolf ? -150 : -130
  // Far legs stand at x -56 and 84, near ones at -34 and 116, so that the near pair does not hide
  // the far one. Within a list later shapes cover earlier ones: the saddle lies on the back, the
  // eyes on the face.
  const shapes = {
    fore_far: leg(-56, FORE, true),
    hind_far: leg(84, HIND, true),
    tail: [
      marked(
        is_wolf ? WOLF_TAIL : CAT_TAIL,
        hide,
        3,
        dot(226, -230, is_wolf ? 44 : 24, bib),
        ...marks([166, -124, -20], [196, -150, -60], [196, -188, -96]),
      ),
    ],
    back: [
      marked(
        BODY,
        hide,
        5,
        oval(-10, -48, 110, 30, bib),
        oval(-76, -96, 26, 44, bib),
        ...marks([-36, -142], [100, -146], [128, -138, 24]),
      ),
      saddle(22, -160, blanket, seat),
    ],
    fore_near: leg(-34, FORE, false),
    hind_near: leg(116, HIND, false),
    ear: [ear(-150, -204, -20), ear(-68, -202, 22)],
    skull: [
      marked(
        FACE,
        hide,
        4.4,
        oval(-116, -104, 84, 36, bib),
        ...marks([-120, -204], [-98, -210, 10], [-142, -208, -12], [-54, -166, 84], [-190, -166, -84]),
      ),
      oval(snout, -126, is_wolf ? 42 : 30, 21, bib, bevel(2, 0.25)),
      at(
        is_wolf ? -178 : -134,
        -138,
        path(
          'M-11,-5 C-8,-10 8,-10 11,-5 C9,3 3,7 0,7 C-3,7 -9,3 -11,-5Z',
          is_wolf ? '#3d2f36' : '#d9605a',
          bevel(1.2),
        ),
      ),
      line(
        is_wolf ? 'M-176,-120 Q-146,-110 -122,-126' : 'M-150,-122 Q-140,-114 -134,-128 Q-126,-112 -112,-123',
        '#6a3420',
        3,
      ),
      eye(-152, -162, 0.92),
      eye(-100, -160),
      blush(-80, -138),
    ],
  }
  // The square from (-200, -262) with sides of 176 encloses the face and both ears, whose tips on
  // the wolf lie near y -250. Much taller ears would leave it.
  return coat(`2_${id}`, prowlerLimbs, shapes, [-200, -262, 176, 176])
}

export default {
  ...prowler(1, {
    color: '#ffa63c',
    shade: '#e0741c',
    bib: '#fff4dc',
    blanket: '#2f9e8f',
    seat: '#7a4420',
    mark: stripe('#5e3018'),
  }),
  ...prowler(2, {
    color: '#ffd873',
    shade: '#dba040',
    bib: '#fff8e4',
    blanket: '#4f8fe6',
    seat: '#8a4a28',
    mark: rosette('#7a4420'),
  }),
  ...prowler(3, {
    color: '#a3adbd',
    shade: '#727d94',
    bib: '#f1f3f6',
    blanket: '#6fb844',
    seat: '#8a5a34',
    is_wolf: true,
  }),
  ...prowler(4, {
    color: '#f6f9ff',
    shade: '#b5c6e6',
    bib: '#ffffff',
    blanket: '#e0485a',
    seat: '#46548e',
    mark: stripe('#4d66a8'),
  }),
} satisfies Pictures
