/*
 * Draws four dragons from one set of shapes that differ in their colours and in the kind of
 * flecks. The outlines are shared constants, and one function dresses them with hide, spikes,
 * claws, horns and saddle, sorted by limb. The limbs then go to `coat` together with the matching
 * rig, and the pictures of all four are merged into one record. The dragon looks to the left, and
 * y gets smaller towards the top.
 */
import { oval } from '../../kit/draw'
import { line, path, sparkle } from '../../kit/draw/drawing'
import { dragonLimbs } from '../../kit/figures/dragon'
import { coat } from '../../kit/figures/limbs'
import { at, bevel, blush, eye, fur, marked, saddle } from '../../kit/figures/tack'
import { deep, lit, pale } from '../../kit/figures/tones'
import type { Pictures } from '../../kit/recipe'

/**
 * `is_starry` turns the pale oval flecks into sparkles and changes nothing else.
 */
interface Scales {
  color: string
  shade: string
  belly: string
  sail: string
  horn: string
  blanket: string
  is_starry?: boolean
}

/**
 * Body, head and tail share one coordinate system and overlap where they join, so moving one
 * outline means checking its neighbours.
 */
const BODY =
  'M-64,-156 C-58,-202 -6,-210 34,-204 C84,-198 124,-182 128,-146 C130,-108 84,-92 30,-92 C-26,-92 -68,-114 -64,-156Z'
const HEAD =
  'M-152,-250 C-146,-278 -118,-290 -92,-286 C-60,-280 -46,-254 -50,-226 C-48,-206 -30,-194 -22,-180 C-18,-156 -44,-140 -64,-148 C-82,-158 -88,-174 -96,-186 C-120,-180 -150,-180 -172,-186 C-204,-194 -206,-236 -180,-244 C-170,-248 -160,-246 -152,-250Z'
const TAIL =
  'M100,-176 C134,-170 150,-146 178,-152 C196,-156 206,-168 212,-184 L224,-178 C220,-148 200,-124 170,-118 C142,-112 116,-116 98,-122Z'
/**
 * Unlike the body, the wing is drawn around its own root at 0,0, which lets it be placed twice.
 */
const SAIL =
  'M0,0 C0,-50 14,-100 44,-134 C84,-132 122,-108 142,-72 C122,-78 108,-68 106,-46 C88,-54 72,-44 68,-20 C48,-28 26,-16 14,8Z'
/**
 * The ribs end at two of the notches in the lower edge of SAIL, 106,-46 and 68,-20, and have to
 * follow when those move.
 */
const RIBS = 'M44,-130 C74,-108 96,-80 106,-48 M44,-130 C60,-94 68,-56 68,-22'
/**
 * Runs just inside the upper edge of SAIL, from the root to the tip.
 */
const ARM = 'M4,2 C2,-50 16,-100 44,-132 C82,-130 118,-108 139,-75'

/**
 * One `hide` is used for body, head, tail and legs, so that their colours agree where they meet.
 */
function dragon(id: number, { color, shade, belly, sail, horn, blanket, is_starry }: Scales): Pictures {
  const hide = fur(color, shade)
  const fleck = (x: number, y: number) =>
    is_starry ? sparkle(x, y, 9, '#fff6c8') : oval(x, y, 7, 5, pale(color, 0.4), 'opacity=".7"')
  const spike = (x: number, y: number, turn: number) =>
    path(
      'M-12,6 C-10,-8 -4,-18 4,-22 C10,-14 12,-4 12,6Z',
      lit(sail),
      `transform="translate(${x} ${y}) rotate(${turn})" ${bevel(1.6)}`,
    )
  // The ribs are passed to `marked` along with the skin, while the arm is added afterwards and
  // lies on top.
  const wing = (skin: string, bone: string) =>
    marked(SAIL, lit(skin), 3, line(RIBS, bone, 4, 'opacity=".6"')) + line(ARM, bone, 10)
  // Three claws, each 10 further right and 2 lower: from -52,-82 they go to -42,-80 and -32,-78.
  // The result is an array, so the callers spread it.
  const claws = (x: number, y: number) =>
    [0, 10, 20].map(step => oval(x + step, y + step * 0.2, 4.5, 7, horn, bevel(1)))
  const antler = (x: number, y: number, fill: string) =>
    at(x, y, path('M-12,6 C-10,-16 6,-38 32,-42 C22,-28 18,-12 14,10Z', lit(fill), bevel(2)))
  // In each list, later shapes cover earlier ones. Claws and spikes therefore come before the limb
  // that hides their roots, and the skull has the far horn before the head and the near one after
  // it. The far wing is narrower, a little higher and darker than the near one, which gives depth.
  const shapes = {
    sail_far: [`<g transform="translate(62 -196) scale(.74 1.06)">${wing(deep(sail, 0.25), deep(shade, 0.2))}</g>`],
    tail: [
      spike(136, -164, 26),
      spike(168, -152, 0),
      marked(TAIL, hide, 3.4, line('M98,-120 C140,-108 204,-106 226,-176', belly, 18), fleck(140, -146)),
      path(
        'M198,-186 C204,-204 222,-214 238,-218 C246,-200 246,-180 236,-166 C226,-176 212,-182 198,-186Z',
        lit(sail),
        bevel(2),
      ),
    ],
    back: [
      marked(
        BODY,
        hide,
        5,
        oval(6, -90, 104, 36, belly),
        line('M-34,-122 L-44,-98 M-4,-124 L-8,-90 M26,-124 V-90 M56,-120 L60,-92', deep(belly), 3, 'opacity=".5"'),
        fleck(100, -170),
        fleck(-42, -164),
      ),
      saddle(16, -206, blanket, '#7a4420'),
    ],
    sail_near: [at(90, -184, wing(sail, shade))],
    fore_near: [
      ...claws(-52, -82),
      path(
        'M-42,-128 C-32,-142 -8,-138 -6,-120 C-6,-104 -16,-94 -26,-84 C-38,-76 -60,-80 -58,-94 C-56,-104 -44,-108 -42,-128Z',
        hide,
        bevel(2.6),
      ),
    ],
    hind_near: [
      ...claws(76, -72),
      path(
        'M58,-126 C58,-160 114,-164 118,-126 C120,-108 112,-100 112,-86 C110,-68 70,-66 68,-82 C68,-90 78,-92 78,-98 C66,-104 58,-112 58,-126Z',
        hide,
        bevel(3),
      ),
    ],
    skull: [
      antler(-116, -278, deep(horn, 0.2)),
      spike(-52, -244, 76),
      spike(-44, -208, 58),
      marked(
        HEAD,
        hide,
        4.4,
        line('M-196,-192 C-160,-176 -112,-184 -100,-184 C-88,-168 -82,-150 -60,-142', belly, 26),
        fleck(-70, -226),
        fleck(-54, -186),
      ),
      antler(-84, -274, horn),
      oval(-180, -228, 4, 5.5, deep(shade)),
      line('M-190,-205 Q-156,-196 -128,-210', deep(shade), 3),
      path('M-150,-203 L-138,-206 L-142,-193Z', '#ffffff'),
      eye(-120, -244, 1.15),
      blush(-102, -218),
    ],
  }
  // The id becomes part of the name, `3_1` to `3_4`, so two dragons with the same id would
  // overwrite each other when they are merged below.
  return coat(`3_${id}`, dragonLimbs, shapes, [-206, -326, 190, 190])
}

export default {
  ...dragon(1, {
    color: '#6fd08c',
    shade: '#35975f',
    belly: '#fbf3c0',
    sail: '#ffc65a',
    horn: '#fff3d2',
    blanket: '#9a63e6',
  }),
  ...dragon(2, {
    color: '#62b4f6',
    shade: '#3572cc',
    belly: '#e8f6ff',
    sail: '#c9b0ff',
    horn: '#ffe27a',
    blanket: '#f58220',
  }),
  ...dragon(3, {
    color: '#f2604a',
    shade: '#b82c2c',
    belly: '#ffe0a0',
    sail: '#ffab2e',
    horn: '#fff3d2',
    blanket: '#4a3a6e',
  }),
  ...dragon(4, {
    color: '#6c5ad0',
    shade: '#382c86',
    belly: '#cfc4ff',
    sail: '#6fe6e0',
    horn: '#ffe27a',
    blanket: '#ee57ae',
    is_starry: true,
  }),
} satisfies Pictures
