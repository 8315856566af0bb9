/*
 * Lays out the tribe's camp: buildings that act as buttons around a fire, a board with the tribe's
 * facts and welcome text, and the chat. Background and buildings come first, then fire and board,
 * and the bottom layer lies above them all. That layer spans the screen but lets taps through, so
 * the buildings under it still work. Names are built from the building's name, which also picks
 * its picture.
 */
import { CAMP_FIRE, richLine } from '../../army/scenes'
import { type Scene, say, type Words } from '../../kit/recipe'
import { backButton, button, ground, input, node, picture, redDot, tapArea, text, well } from '../../kit/scene'
import { FIRE } from '../../totems/layout'
import { OVERHANG } from '../../totems/scenes'

const SIGN = { width: 168, height: 46 }

/** A building of the camp. Its sign is the button, so that the red dot sits there, and all of it takes taps. */
function building(name: string, x: number, y: number, words: Words, [width, height] = [200, 200]): Scene {
  // The picture's corner as seen from the sign, whose top lies 30 above the picture's lower edge.
  // With 200 by 200 this gives -16 and -170; taking it from x and y puts the picture itself at (x,
  // y). The hit area joins both: for the help hut, 160 wide, left is 4, so it starts at 0 and
  // takes the sign's 168.
  const [left, top] = [(SIGN.width - width) / 2, 30 - height]
  return {
    type: 'button',
    var: `btn_${name}`,
    x: x - left,
    y: y - top,
    ...SIGN,
    hitRect: [Math.min(0, left), top, Math.max(width, SIGN.width), SIGN.height - top],
    children: [
      picture(`army/${name}.png`, { x: left, y: top }),
      picture('rsl_img/sign.png', SIGN, '0,34,0,34'),
      text.title(words, { x: 24, width: SIGN.width - 48, height: 41, size: 24 }),
    ],
  }
}

/**
 * All facts sit on one line of the board, at y 106.
 */
const fact = (name: string, x: number, width: number, align: 'left' | 'center' | 'right') =>
  richLine(name, x, 106, width, { height: 32, align })

/**
 * The click area comes after the horn and the welcome text and covers both, so a tap on either
 * reaches it.
 */
const board = node(
  { var: 'top_wid' },
  picture('army/board.png', { x: 12, y: 44, touch: 'solid' }),
  picture('common_bg/title_bg.png', { x: 157, y: 8 }),
  text.onWood('', { var: 'lb_army_name', x: 255, y: 24, width: 240, height: 56, size: 32, touch: 'solid' }),
  { type: 'button', var: 'btn_rename', skin: 'army/pencil.png', y: 32, ...tapArea(40, 40) },
  { type: 'button', var: 'btn_setting', skin: 'army/settings.png', x: 662, y: 14 },
  fact('rlb_army_id', 44, 170, 'left'),
  fact('rlb_army_master', 220, 250, 'center'),
  fact('rlb_member_num', 476, 230, 'right'),
  picture('army/horn.png', { x: 52, y: 156 }),
  richLine('rlb_welcome', 110, 146, 536, { height: 64, wrap: true }),
  node(
    { var: 'welcome_click_area', x: 40, y: 144, width: 670, height: 68, touch: 'solid' },
    picture('army/pencil.png', { x: 614, y: 14 }),
  ),
)

/**
 * Holds two states. box_chat_1 fits the height of 250 and clips what runs over; box_chat_2 starts
 * hidden and reaches past 560, so it needs a taller box. The ground and the well's top and bottom
 * margins are there for such a change. The button's own children are replaced by a label, an arrow
 * and a red dot; the arrow is anchored at its middle, so turning it does not shift it.
 */
const chat = node(
  { var: 'chat_bg', x: 20, bottom: 116, width: 710, height: 250, touch: 'solid' },
  ground('army/popup.png', '24,24,28,24'),
  well({ left: 14, right: 14, top: 42, bottom: 18 }),
  text.onWell('', { var: 'lab_no_msg', x: 30, centerY: 8, width: 650, height: 40, size: 24 }),
  node({ var: 'box_chat_1', x: 31, y: 64, width: 648, height: 160, clip: [0, 0, 648, 160] }),
  node(
    { var: 'box_chat_2', visible: false },
    { type: 'panel', var: 'panel_msg', x: 31, y: 52, width: 648, height: 508, direction: 'y' },
    input({ var: 'input_chat', x: 28, y: 574, width: 522 }),
    button({ var: 'btn_send', x: 560, y: 572, width: 122 }, { color: 'green', size: 'medium' }),
  ),
  {
    ...button({ var: 'btn_up_down', x: 265, y: -20, width: 180, height: 54 }, { color: 'wood', size: 'medium' }),
    children: [
      text.onWood(say('聊天', '聊天', 'Chat'), { x: 30, width: 90, height: 46 }),
      picture('rsl_img/arrow_up.png', { var: 'img_arrow', x: 136, y: 23, anchorX: 0.5, anchorY: 0.5 }),
      redDot(180, { var: 'img_chat_tip' }),
    ],
  },
)

/**
 * The background reaches OVERHANG beyond the top and the bottom alike. box_life is moved by the
 * difference of the two points, so that its own FIRE lands on CAMP_FIRE.
 */
export default node(
  { width: 750, height: 1334 },
  picture('res/icon/army/bg.png', { var: 'img_bg', y: -OVERHANG, width: 750, height: 1334 + 2 * OVERHANG }),
  building('boss', 255, 282, say('首领', '首領', 'Boss'), [240, 200]),
  building('skill', 34, 384, say('技能', '技能', 'Skills')),
  building('task', 516, 384, say('任务', '任務', 'Tasks')),
  building('shop', 20, 650, say('商店', '商店', 'Shop')),
  building('member', 530, 650, say('成员', '成員', 'Members')),
  building('help', 295, 756, say('互助', '互助', 'Help'), [160, 150]),
  node({ var: 'box_life', x: CAMP_FIRE[0] - FIRE[0], y: CAMP_FIRE[1] - FIRE[1] }),
  board,
  node(
    { var: 'bottom_wid', width: 750, height: 1334, touch: 'through' },
    chat,
    backButton({ var: 'btn_back', x: 26, y: 1234 }),
    {
      ...picture(
        'rsl_img/jiugong49.png',
        { var: 'img_note_tips', x: 26, y: 1170, height: 64, visible: false },
        '14,16,27,34',
      ),
      children: [text.body('', { var: 'lbl_note_tips', x: 20, height: 52 })],
    },
  ),
)
