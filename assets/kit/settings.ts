import type { Scene } from './recipe'
import { button, input, node, type Place, picture, type Text, text } from './scene'

/** Code shows its child "on" or "off". */
export const onOffSwitch = (place: Place): Scene => ({
  type: 'button',
  skin: 'setting/kaiguan.png',
  width: 112,
  height: 48,
  hitRect: [-8, -8, 128, 64],
  ...place,
  children: [
    node(
      { name: 'off' },
      picture('setting/knob.png', { x: 1, y: 1 }),
      text.onDark('OFF', { x: 48, width: 56, height: 46, size: 20, color: '#e6cba4' }),
    ),
    node(
      { name: 'on' },
      picture('setting/on.png'),
      picture('setting/knob.png', { x: 65, y: 1 }),
      text.onWood('ON', { x: 10, width: 54, height: 46, size: 20, strokeColor: '#2c701a' }),
    ),
  ],
})

/** The body of a small dialog with one line to fill in and its button. */
export const oneLineForm = (prompt: Text, hint: Text, ...more: Scene[]): Scene =>
  node(
    { width: 429, height: 290 },
    text.note(hint, { y: 8, width: 429, height: 56, wrap: true }),
    input({ var: 'input_name', x: 20, y: 72, width: 389 }, prompt),
    button({ var: 'btn_update', x: 100, y: 196 }),
    ...more,
  )
