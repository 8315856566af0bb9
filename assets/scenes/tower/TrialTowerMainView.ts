import { inks } from '../../../src/declarations/presentation'
import { say } from '../../kit/recipe'
import { backButton, button, helpButton, mainButton, node, picture, pill, sign, text } from '../../kit/scene'
import { medalButton, OVERHANG } from '../../totems/scenes'
import { BANK_Y, DOOR_X, FLOOR_Y, STOREY, STOREY_TOPS } from '../../tower/layout'

const art = (name: string) => `res/icon/trialtower/${name}.png`
const NAME = { x: 332, y: 36, width: 180, height: 44, size: 26 }
const REWARDS = { x: 292, y: 104, width: 260, height: 80 }
const UNDER = STOREY_TOPS[0]! + STOREY.height

const storey = (y: number, slot: number) =>
  node(
    { var: `tower_box${slot}`, ...STOREY, y },
    picture('', { name: 'img_bg', width: STOREY.width, height: STOREY.height }),
    picture('', { name: 'img_boss', x: DOOR_X - 58, y: 84, width: 120, height: 110 }),
    picture('trial_tower/bars.png', { name: 'img_lock', x: DOOR_X - 62, y: 56 }),
    text.onWood('', {
      name: 'lbl_finish',
      x: DOOR_X - 70,
      y: 176,
      width: 140,
      height: 34,
      color: inks.goodOnDark,
      size: 26,
    }),
    text.title('', { name: 'lbl_layer', ...NAME }),
    node({ name: 'reward_list', ...REWARDS }),
  )

const tower = node(
  { var: 'box_tower' },
  picture(art('ground'), { var: 'img_ground', y: UNDER - 50 }),
  node(
    { var: 'img_under_floor', x: STOREY.x, y: UNDER },
    picture(art('tower2')),
    picture(art('tower2'), { y: STOREY.height }),
    picture(art('tower2'), { y: 2 * STOREY.height }),
    text.title('', { var: 'lbl_under_floor', ...NAME, color: '#A89D90' }),
    node({ var: 'box_under_rewards', ...REWARDS }),
  ),
  ...STOREY_TOPS.map(storey),
  picture(art('roof'), { var: 'img_roof', x: STOREY.x, width: STOREY.width, height: 300 }),
  node(
    { var: 'img_cur_frame', x: STOREY.x },
    picture(art('frame'), { x: -10, y: -10, touch: 'none' }),
    node({ var: 'box_monster', x: DOOR_X + 12, y: FLOOR_Y }),
    node({ var: 'box_hero', x: 76, y: FLOOR_Y }),
    medalButton('trial_tower/look.png', { var: 'btn_detail', x: 262, y: 28 }),
  ),
)

const caption = { height: 42, size: 20 }

/** Clouds and controls keep to the screen's edges, so that a tall screen shows more of the tower. */
const above = node(
  { var: 'box_top' },
  picture(art('clouds_above'), { y: -OVERHANG, touch: 'none' }),
  sign(say('试炼塔', '試煉塔', 'Tower'), { x: 20, y: 30 }),
  helpButton({ var: 'btn_question', x: 240, y: 27 }),
  node({ var: 'box_coin', x: 556, y: 38 }),
  pill(
    { x: 20, y: 100, width: 300, height: 44 },
    text.onDark('', { var: 'lbl_time', x: 18, width: 126, ...caption, align: 'left' }),
    text.gain('', { var: 'lbl_time1', x: 120, width: 162, ...caption, align: 'right' }),
  ),
  medalButton('trial_tower/shop.png', { var: 'btn_shop', x: 658, y: 160 }),
  medalButton('trial_tower/rank.png', { var: 'btn_rank', x: 658, y: 268 }),
)

const below = node(
  { var: 'box_under' },
  picture(art('clouds_below'), { y: BANK_Y, touch: 'none' }),
  pill(
    { x: 20, y: 1136, width: 260, height: 44 },
    text.onDark('', { var: 'lbl_max', x: 18, ...caption }),
    text.gain('', { var: 'lbl_max_layer', x: 140, width: 102, ...caption, align: 'right', color: '#ffe76a' }),
  ),
  backButton({ var: 'btn_close', x: 26, y: 1206 }),
  medalButton('trial_tower/jump.png', { var: 'btn_jump', x: 136, y: 1192 }),
  node({ var: 'box_need_coin', x: 311, y: 1158 }),
  mainButton({ var: 'btn_challenge', x: 261, y: 1204 }),
  pill(
    { x: 540, y: 1164, width: 180, height: 44 },
    text.onDark('', { var: 'lbl_reset', x: 18, width: 100, ...caption, align: 'left' }),
    text.gain('', { var: 'lbl_reset_num', x: 92, width: 70, ...caption, align: 'right' }),
  ),
  {
    ...button({ var: 'btn_reset', x: 550, y: 1218 }, { color: 'wood', size: 'medium' }),
    children: [text.onWood('', { var: 'lbl_reset_caption', width: 160, height: 54, size: 26 })],
  },
  {
    ...picture(
      'rsl_img/jiugong49.png',
      { var: 'img_note_tips', x: 26, y: 1136, height: 64, visible: false },
      '14,16,27,34',
    ),
    children: [text.body('', { var: 'lbl_note_tips', x: 20, height: 52 })],
  },
)

export default node(
  { width: 750, height: 1334, touch: 'through' },
  picture(art('sky'), { var: 'img_bg', y: -OVERHANG, width: 750, height: 1334 + 2 * OVERHANG, touch: 'solid' }),
  node({ var: 'box_life' }),
  // What rises above the screen is lost in the clouds.
  node({ var: 'box_sight', width: 750, clip: true }, node({ var: 'box_land' }, tower)),
  above,
  below,
)
