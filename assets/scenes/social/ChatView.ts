/*
 * Lays out the chat window: messages in a well, and below it a bar with the channel button, the
 * input and the send button. The channel picker opens above that bar. Positions derive from a few
 * shared boxes, so moving `frame`, `messages` or `barY` takes only some of the parts along; check
 * the others by hand.
 */
import { inks } from '../../../src/declarations/presentation'
import type { Scene } from '../../kit/recipe'
import { button, closeButton, input, node, picture, text, well, windowFrame } from '../../kit/scene'

const frame = { y: 130, height: 1110 }
const messages = { x: 44, y: 180, width: 662, height: 932 }
/**
 * The well ends at 180 + 932 = 1112, so the bar stands 16 below it.
 */
const barY = 1128
const choiceWidth = 256

/** An entry of the channel picker. */
const choice = (number: number, y: number): Scene => ({
  type: 'button',
  var: `btn_channal_${number}`,
  x: 8,
  y,
  width: choiceWidth,
  height: 62,
  children: [
    picture('rsl_img/gou1.png', { var: `img_picked_${number}`, x: 6, y: 12 }),
    text.onDark('', { var: `lab_channal_${number}`, x: 52, height: 62 }),
  ],
})

/**
 * The root lets touches through while `chat_bg` stops them within the window. In the channel
 * button `children` must come after the spread, since it replaces whatever children `button` made.
 * The picker is drawn last, over the messages, and its foot is at barY - 148 + 142, 6 above the
 * bar.
 */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node({ var: 'chat_bg', x: 12, width: 726, ...frame, touch: 'solid' }, windowFrame({ height: frame.height })),
  picture('res/icon/title_font/chat.png', { x: 245, y: frame.y - 44 }),
  closeButton({ var: 'btn_close', x: 670, y: frame.y - 38 }),
  well(messages),
  {
    type: 'panel',
    var: 'panel_msg',
    x: messages.x + 7,
    y: messages.y + 4,
    width: 648,
    height: messages.height - 14,
    direction: 'y',
  },
  node(
    { var: 'box_no_msg', x: messages.x, y: 500, width: messages.width, visible: false },
    picture('chat/quiet.png', { centerX: 0 }),
    text.large('', { var: 'lab_no_msg', y: 176, width: messages.width, height: 44, color: inks.onWell }),
  ),
  {
    ...button({ var: 'btn_channal', x: 46, y: barY, width: 168 }, { color: 'wood', size: 'medium' }),
    children: [
      text.onWood('', { var: 'lab_channal', x: 10, width: 116, height: 56, size: 20, wrap: true, leading: -4 }),
      picture('rsl_img/arrow_up.png', { var: 'img_arrow', x: 142, y: 27, anchorX: 0.5, anchorY: 0.5 }),
    ],
  },
  input({ var: 'input_chat', x: 222, y: barY + 2, width: 352 }),
  button({ var: 'btn_send', x: 582, y: barY, width: 122 }, { color: 'green', size: 'medium' }),
  node(
    { var: 'bg_channal_select', x: 46, y: barY - 148, width: choiceWidth + 16, height: 142, touch: 'solid' },
    picture('rsl_img/jiugong25.png', { width: choiceWidth + 16, height: 142 }, '12,12,12,12'),
    choice(1, 8),
    picture('rsl_img/fenge3.png', { x: 16, y: 70, width: choiceWidth - 16 }, '0,1,0,1'),
    choice(2, 72),
  ),
)
