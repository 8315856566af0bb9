/*
 * Builds the screen of the expedition in depth: a background, two rolling layers with the figures
 * between and before them, and a deck that carries the controls. The order of the children is the
 * order of drawing, so moving one changes what covers what. Backgrounds reach past the design
 * height by OVERHANG, to fill taller screens.
 */
import { DECK, FAR, incomeCard, NEAR, OVERHANG } from '../../kit/exploration'
import { type Scene, say } from '../../kit/recipe'
import { backButton, mainButton, node, type Place, picture, sign, type Text, text } from '../../kit/scene'

/** The two pictures of a layer overlap a little, so that no seam shows. */
const OVERLAP = 2

/**
 * The second picture starts OVERLAP before the first ends, so the pattern repeats every width - 2.
 * Code that rolls the layer must wrap by that step and not by the full width, or the picture
 * jumps.
 */
const layer = (name: string, { y, width, height }: typeof FAR): Scene =>
  node(
    { var: name, y },
    ...[0, width - OVERLAP].map(x => picture(`res/icon/fight_pet/${name}.png`, { x, width, height })),
  )

/**
 * The place is spread last, so a caller can override the heights.
 */
const ribbon = (name: Text, place: Place & { width: number }): Scene[] => [
  picture('rsl_img/ribbon.png', { height: 28, ...place }, '0,14,0,14'),
  text.onWood(name, { name: 'text', height: 26, size: 19, ...place }),
]

/**
 * Values in art replace the icon's usual 15, 12 and can add a var, as btn_forever_card does to let
 * code reach its picture.
 */
const medal = (place: Place, icon: string, name: Text, art: Place = {}): Scene => ({
  type: 'button',
  skin: 'rsl_img/medal.png',
  ...place,
  children: [
    picture(`pet_explore/${icon}.png`, { x: 15, y: 12, ...art }),
    ...ribbon(name, { x: -16, y: 70, width: 120 }),
  ],
})

/**
 * The icon sticks out 20 to the left and 6 above the bar. The press area starts there and is 160
 * wide, so it ends at 140 with the bar and covers both.
 */
const purse = (name: string, item_id: number, x: number): Scene =>
  node(
    { var: `box_${name}`, x, y: 38, hitRect: [-20, -6, 160, 46] },
    picture('rsl_img/money.png', { width: 140, height: 34 }, '0,18,0,18'),
    picture(`res/icon/item/${item_id}.png`, { x: -20, y: -6, width: 46, height: 46 }),
    text.onWood('', { var: `lab_${name}`, x: 28, width: 98, height: 32, size: 21, align: 'right' }),
  )

/**
 * The deck starts 24 above DECK, and its height adds the same 24 back, so its lower edge meets the
 * background's at 1334 + OVERHANG.
 */
export default node(
  { width: 750, height: 1334, touch: 'solid' },
  picture('res/icon/fight_pet/explore_bg.png', {
    var: 'img_bg',
    y: -OVERHANG,
    width: 750,
    height: 1334 + 2 * OVERHANG,
    touch: 'solid',
  }),
  node(
    { touch: 'none' },
    layer('roll3', FAR),
    node({ var: 'box_life' }),
    layer('roll2', NEAR),
    node({ var: 'box_fight' }),
  ),
  picture('res/icon/fight_pet/explore_deck.png', {
    var: 'img_deck',
    y: DECK - 24,
    width: 750,
    height: 1334 + OVERHANG - DECK + 24,
  }),
  sign(say('探险', '探險', 'Explore'), { x: 20, y: 30 }),
  purse('food', 2132, 410),
  purse('coin', 2131, 590),
  picture('pet_explore/floor_sign.png', { x: 225, y: 130 }),
  text.onWood('', { var: 'lab_floor', x: 255, y: 150, width: 240, height: 62, size: 40, stroke: 8 }),
  medal({ var: 'btn_fb_reward', x: 636, y: 116 }, 'targets', say('层数奖励', '層數獎勵', 'Rewards')),
  medal({ var: 'btn_shop', x: 636, y: 236 }, 'shop', say('神秘商店', '神秘商店', 'Odd Shop')),
  medal({ var: 'btn_forever_card', x: 26, y: 116 }, 'card', '', { var: 'img_card' }),
  node(
    { var: 'drop_box', x: 24, y: 940, width: 212, height: 216 },
    node({ var: 'box_chest', x: 106, y: 180, scaleX: 0.66, scaleY: 0.66 }),
    ...ribbon(say('点击领取', '點擊領取', 'Collect'), { x: 36, y: 188, width: 140 }),
  ),
  incomeCard({ x: 256, y: 930, width: 474 }),
  backButton({ var: 'btn_return', x: 26, y: 1206 }),
  mainButton({ var: 'btn_challenge', x: 245, y: 1200, width: 260, height: 88 }),
  medal({ var: 'btn_auto', x: 624, y: 1192 }, 'quick', ''),
)
