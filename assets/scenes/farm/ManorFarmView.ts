/*
 * Builds the farm screen in two layers: a map that scrolls both ways and carries the lands, and
 * the controls that lie over it. Each land is painted from the shared plan, with a hidden grid for
 * building and, except for the first, a locked picture and a tip. The controls hang from two
 * boxes, one at the top and one at the bottom, so that code can move each set as a whole.
 */
import { FramDefine } from '../../../src/declarations/features/farm'
import { CELL, canvasOf, farmPicture, LANDS, MAP, onMap } from '../../farm/plan'
import { wordedButton } from '../../farm/scenes'
import { framedHead } from '../../kit/manor'
import { type Scene, say } from '../../kit/recipe'
import { backButton, helpButton, node, type Place, picture, pill, sign, tapArea, text } from '../../kit/scene'

/**
 * Gives children to a scene that a helper has already built. It copies the holder and replaces any
 * children it had, so it suits plain pictures and pills but would drop the inner parts of a
 * composed one.
 */
const holding = (holder: Scene, ...children: Scene[]): Scene => ({ ...holder, children })
const iconButton = (name: string, place: Place): Scene => ({ type: 'button', skin: `manor_farm/${name}.png`, ...place })

/** Below every part. */
const GROUND = -1

/**
 * Returns the parts of one land in drawing order. The index goes into the var names, so the order
 * of LANDS decides which land code finds under land0, land1 and so on.
 */
function land({ at, size }: (typeof LANDS)[number], index: number): Scene[] {
  const { width, height, corner } = canvasOf(size)
  const [x, y] = onMap(...at)
  // The plan gives the map point of the grid's origin, while the picture starts further up and
  // left by the corner. Taking the corner off here and adding it to the grid below puts the origin
  // back on that point: at 500 with a corner of 80, the picture starts at 420 and the grid at 420
  // + 80.
  const place = { x: x - corner[0], y: y - corner[1], width, height, depth: GROUND }
  // The grid is a flat rectangle of cells that rotation and skew lay onto the painted ground. Both
  // come from the declarations that the game code can read too, so change them there and not here.
  // It has a name rather than a var because every land holds one.
  const grid = node({
    name: 'land_box',
    x: corner[0],
    y: corner[1],
    width: size[0] * CELL,
    height: size[1] * CELL,
    rotation: FramDefine.FARM_GRID_BOX_ROTATION,
    skewX: FramDefine.FARM_GRID_BOX_SKEWX,
    visible: false,
  })
  // The size picks the picture, so a land of 4 by 6 cells needs land_4x6 and, unless it is the
  // first, lock_4x6.
  const open = holding(picture(farmPicture(`land_${size.join('x')}`), { var: `land${index}`, ...place }), grid)
  // Index 0 is the land that is open from the start, so it gets no locked picture and no tip, and
  // code must not look for unlock_land0 or unlock_tip0.
  if (!index) return [open]
  // The anchor puts the tip's point, halfway across and 80% down, on the middle of the land.
  // Scaling by 1.3 keeps that point fixed. It takes no depth from place, so it stays above the
  // ground pictures.
  const tip = {
    var: `unlock_tip${index}`,
    x: place.x + width / 2,
    y: place.y + height / 2,
    anchorX: 0.5,
    anchorY: 0.8,
    scaleX: 1.3,
    scaleY: 1.3,
  }
  // Both pictures share one place, and the locked one comes later to cover the open one until code
  // hides it.
  return [
    open,
    picture(farmPicture(`lock_${size.join('x')}`), { var: `unlock_land${index}`, ...place }),
    node({ ...tip, width: 111, height: 135 }),
  ]
}

/**
 * A cell of the list of looks. Its parts have names and not vars, since the cell is repeated. The
 * used mark and the buy button overlap at the foot, so code shows the one that fits the look.
 */
const facade = node(
  { width: 168, height: 226 },
  holding(
    iconButton('kuang2', { name: 'bg' }),
    picture('', { name: 'img_element', x: 14, y: 6, width: 140, height: 140 }),
    picture('manor_farm/charm.png', { name: 'img_flower', x: 8, y: 126, width: 36, height: 36 }),
    text.count('', { name: 'lb_score', x: 44, y: 126, width: 70, height: 36, align: 'left' }),
    picture('manor_farm/new.png', { name: 'img_new', x: 6, y: 8 }),
    picture('manor_farm/renind.png', { name: 'img_tip', x: 122, y: 6, ...tapArea(40, 40) }),
  ),
  picture('manor_farm/used.png', { name: 'used_bg', x: 14, y: 180 }),
  text.onWood('', { name: 'lb_used', y: 180, width: 168, height: 37, size: 22 }),
  wordedButton(
    { name: 'btn_buy', y: 176, width: 168 },
    { size: 'small' },
    picture('', { name: 'img_money', x: 32, y: 3, width: 36, height: 36 }),
    text.onWood('', { name: 'lb_money', x: 70, width: 88, height: 41, size: 22, align: 'left' }),
  ),
)

/**
 * Three of these stand at 312, 460 and 608, and the last ends at 738, just inside the screen's
 * 750. The icon starts 12 before its bar, and the amount starts after the icon.
 */
const money = (i: number): Scene[] => [
  picture(
    'rsl_img/money.png',
    { var: `img_money${i}_bg`, x: 312 + 148 * i, y: 8, width: 130, height: 36 },
    '0,18,0,18',
  ),
  picture('', { var: `img_money${i}`, x: 300 + 148 * i, y: 4, width: 42, height: 42 }),
  text.onWood('', { var: `lb_money${i}`, x: 344 + 148 * i, y: 8, width: 88, height: 34, size: 21 }),
]

/** Code stretches the map over the screen and the list of looks over its width, and hangs the bars on its edges. */
export default node(
  { width: 750, height: 1334 },
  {
    type: 'panel',
    var: 'base_panel',
    direction: 'both',
    children: [
      holding(
        picture(farmPicture('farm_bg_all'), { var: 'img_map', width: MAP, height: MAP }),
        ...LANDS.flatMap(land),
        node({ var: 'box_life', depth: GROUND }),
      ),
    ],
  },
  node(
    { var: 'root_ui', touch: 'through' },
    node(
      { var: 'ui_top_wid' },
      node(
        { var: 'box_score' },
        sign(say('农场', '農場', 'Farm'), { x: 14, width: 180 }, 180),
        helpButton({ var: 'btn_question', x: 206, y: -2 }),
        pill({ var: 'img_score_bg', x: 34, y: 62, width: 150 }),
        picture('manor_farm/charm.png', { var: 'img_score_flower', x: 14, y: 58 }),
        text.onWood('', { var: 'lb_total_score', x: 66, y: 62, width: 108, height: 42 }),
      ),
      ...[0, 1, 2].flatMap(money),
      holding(
        pill({ var: 'img_hold_hint', x: 260, y: 62, width: 474, height: 44 }),
        text.onDark(
          say('长按建筑可以移动或更换外观', '長按建築可以移動或更換外觀', 'Hold a building to move or restyle it'),
          { width: 474, height: 43, size: 22 },
        ),
      ),
      node(
        { var: 'head_box', y: -12 },
        pill({ var: 'head_bg', x: 70, y: 8, width: 310, height: 78 }),
        text.onWood('', { var: 'lb_user_name', x: 118, y: 12, width: 250, height: 38, align: 'left' }),
        text.onWood('', { var: 'lb_home_level', x: 118, y: 48, size: 22, color: '#ffe27a' }),
        ...framedHead({ var: 'img_user_img' }, 12, 0),
      ),
    ),
    node(
      { var: 'ui_bottom_wid', y: 1334 },
      backButton({ var: 'btn_back', x: 28, y: -106 }),
      iconButton('upgrade', { var: 'btn_upgrade', x: 640, y: -116 }),
      holding(
        picture(
          farmPicture('ui_bottom_bg'),
          { var: 'element_list_bg', y: -316, width: 750, height: 420, touch: 'solid' },
          '40,40,40,40',
        ),
        node(
          { centerX: 0, width: 750 },
          picture('', { var: 'small_part_icon', y: 8, width: 60, height: 60 }),
          text.onWood('', { var: 'lb_part_name', x: 175, y: 16, width: 400, height: 48, size: 30 }),
          {
            type: 'list',
            var: 'element_list',
            x: 99,
            y: 76,
            width: 552,
            height: 228,
            rows: 1,
            direction: 'x',
            spaceX: 24,
            sliced: true,
            cell: facade,
          },
        ),
      ),
      iconButton('fold', { var: 'btn_hide_bottom_wid', x: 654, y: -350 }),
      iconButton('unfold', { var: 'btn_reshow_bottom_wid', x: 339, y: -106 }),
    ),
  ),
)
