/*
 * Draws the strips behind notices and tips on the main screen, with the arrows, badge and
 * lettering that go with them. Nearly everything is composed directly in the record; two small
 * helpers take care of the strips with an icon and of the arrows.
 */
import {
  arrow,
  box,
  dot,
  drawing,
  fadingStrip,
  fitted,
  fluent,
  gradient,
  place,
  plaque,
  shout,
  worded,
} from '../kit/draw'
import { type Pictures, say } from '../kit/recipe'

/**
 * The plaque is 6 lower than the canvas and starts at 2, which leaves 4 below it: at a height of
 * 74 it spans 2 to 70.
 */
const strip = (w: number, h: number, icon: string, [top, bottom]: [string, string]) =>
  drawing(w, h, place(plaque(w, h - 6, [top, bottom], 20), 0, 2), fitted(fluent(icon, { size: 50 }), 46, 42, h / 2))

/**
 * The gradient of attr_notice_bg runs from left to right. Its last stop is fully transparent, so
 * the strip fades out from about 148 of its 180.
 */
const pictures: Pictures = {
  'mini_main_ui/sys_tip_bg.png': fadingStrip(200, 52, '#2e1a0c', 0.92),
  'mini_main_ui/sys_notice_bg.png': strip(420, 74, 'megaphone', ['#8a5a34', '#5a3720']),
  'mini_main_ui/world_tip_bg.png': strip(400, 59, 'megaphone', ['#7a4b8c', '#4a2a66']),
  'mini_main_ui/attr_notice_bg.png': drawing(
    180,
    34,
    box(
      0,
      0,
      180,
      34,
      17,
      gradient(
        [
          [0, '#3a2010e6'],
          // The end that keeps its width fades.
          [0.82, '#3a2010c0'],
          [1, '#3a201000'],
        ],
        [0, 0, 1, 0],
      ),
    ),
  ),
  'mini_main_ui/attr_notice_arrow.png': inNotice(arrow('up', ['#d6f79a', '#40c83e'], 30, '#1e5c1a')),
  'mini_main_ui/attr_notice_arrow_2.png': inNotice(arrow('down', ['#ffb09a', '#e2402f'], 30, '#6e1a12')),
  'mini_main_ui/zhuling.png': drawing(
    28,
    28,
    dot(14, 15, 13, '#3f1f7a'),
    dot(14, 14, 12.4, '#fff6e2'),
    dot(14, 14, 10.4, gradient(['#c39af1', '#7a3fd0'])),
    fitted(fluent('sparkles', { size: 20, plain: true }), 18, 14, 14),
  ),
  'mini_main_ui/fight.png': worded(say('战力', '戰力', 'Power'), text => shout(text, 'fight', 30, 62)),
}

/** The notice leaves 30 x 34 for its arrow. */
function inNotice(part: ReturnType<typeof arrow>) {
  // The record above calls this function before its place in the source. That works because
  // function declarations are hoisted; a const would throw during the import.
  return drawing(30, 34, place(part, 0, 2))
}
export default pictures
