/*
 * Builds one table of general interface pictures, keyed by the path of the file: buttons, marks,
 * arrows, bars and grounds that stretch. A loop fills `buttons` first, because the table copies
 * its entries at the moment it is created and would miss later additions. The rest comes straight
 * from the drawing kit, or from `sheetOf` where a plain sheet with a fine edge is enough.
 */
import {
  arrow,
  type ButtonColor,
  box,
  bubble,
  button,
  card,
  carved,
  checkBox,
  chevron,
  closeButton,
  costPlate,
  drawing,
  fill,
  flourish,
  gradient,
  headFrame,
  healthFill,
  healthTrack,
  helpButton,
  line,
  lock,
  moneyPlate,
  numberDot,
  plus,
  redDot,
  round,
  selectRing,
  shade,
  star,
  tick,
  track,
  video,
  well,
} from '../kit/draw'
import type { Drawing, Pictures } from '../kit/recipe'

const buttons: Record<string, Drawing> = {}
/**
 * The position gives the number in the file name, index 0 becoming `btn1-1`, so a new order
 * repaints existing files. Both lists need four entries, as the loop runs to a fixed 4 and the `!`
 * keeps the compiler from reporting a gap.
 */
const large: ButtonColor[] = ['gold', 'green', 'blue', 'gold']
/**
 * The `_s` button need not share the colour of the large one with its number: `btn1-1.png` is
 * gold, `btn1-1_s.png` green.
 */
const small: ButtonColor[] = ['green', 'blue', 'wood', 'gold']
for (let i = 0; i < 4; i++) {
  buttons[`rsl_img/btn1-${i + 1}.png`] = button(large[i]!, 228, 78)
  buttons[`rsl_img/btn1-${i + 1}_s.png`] = button(small[i]!, 160, 62)
}

/** A flat sheet with a fine edge, for rows and cells that stretch. */
const sheetOf = (w: number, h: number, fillColors: [string, string], edge: string, r = 14) =>
  drawing(w, h, box(0, 0, w, h, r, edge), box(2, 2, w - 4, h - 4, r - 2, gradient(fillColors)))

/**
 * Some sizes depend on one another. The gold fill of 240 by 18 leaves 3 units all round when
 * centred on its 246 by 24 track. In `jiugong36` the darker box sits 4 lower than the equally
 * large one above it, so a strip of 4 shows as the thickness of the plate. `sheetOf(80, 80, …,
 * 10)` puts a face of 76 by 76 with radius 8 on its edge colour, which leaves a rim of 2.
 */
const pictures: Pictures = {
  ...buttons,
  // The buttons that switch a part of a screen: the shown one is golden.
  'rsl_img/btn2-1.png': drawing(
    130,
    50,
    box(0, 0, 130, 50, 17, '#c9a36b'),
    box(2, 2, 126, 45, 15, gradient(['#fbf0d6', '#ecd5a8'])),
  ),
  'rsl_img/btn2-2.png': button('gold', 130, 50),
  'rsl_img/btn4-1.png': button('gold', 260, 90),
  'rsl_img/btn4-2.png': button('green', 260, 90),
  'rsl_img/btn_back.png': round('wood', 72, line('M6,-11 L-7,0 L6,11', '#fffbea', 7)),
  'rsl_img/close.png': closeButton(62),
  'rsl_img/tanhao.png': helpButton(56),
  'rsl_img/+.png': plus(36),

  'rsl_img/tip1.png': redDot(),
  'rsl_img/tip2.png': numberDot(),
  'rsl_img/gou_bg.png': checkBox(false),
  'rsl_img/gou1.png': drawing(44, 40, tick(1, 1, 38)),
  'rsl_img/lock.png': lock(),
  'rsl_img/video.png': video(),
  'rsl_img/star1.png': star(true),
  'rsl_img/star1_bg.png': star(false),
  'rsl_img/select_frame.png': selectRing(),
  'rsl_img/head_frame.png': headFrame(),

  'rsl_img/arrow1-1.png': arrow('down', ['#ff9d8a', '#dc4232'], 30, '#8f231e'),
  'rsl_img/arrow1-2.png': arrow('up', ['#d6f79a', '#4fae28'], 30, '#2c701a'),
  'rsl_img/arrow2.png': arrow('right', ['#ffd98a', '#f09a1c'], 30, '#b4641a'),
  'rsl_img/arrow3.png': chevron('right', '#ffc23d', 48, '#7a4720'),
  'rsl_img/arrow_up.png': chevron('up', '#fffbea', 32, '#7a4720'),
  'rsl_img/arrow_down.png': chevron('down', '#fffbea', 32, '#7a4720'),

  'rsl_img/blood_bg.png': healthTrack(),
  'rsl_img/blood_blue.png': healthFill('blue'),
  'rsl_img/blood_red.png': healthFill('red'),
  'rsl_img/blood_white.png': healthFill('white'),
  'rsl_img/blood_yellow.png': healthFill('yellow'),
  'rsl_img/progress1.png': track(246, 24),
  'rsl_img/progress1_bar.png': fill('gold', 240, 18),

  // Grounds that stretch, each named by the slices that its users give.
  'rsl_img/jiugong1.png': card(220, 120),
  'rsl_img/jiugong7.png': well(220, 140),
  'rsl_img/jiugong9.png': costPlate(128, 36),
  'rsl_img/jiugong10.png': sheetOf(120, 150, ['#fffdf5', '#fdeccb'], '#e2b877'),
  'rsl_img/jiugong11.png': sheetOf(120, 150, ['#dccdb0', '#cbb892'], '#b39a70'),
  'rsl_img/jiugong18.png': card(220, 90),
  'rsl_img/jiugong21.png': moneyPlate(128, 36),
  'rsl_img/jiugong25.png': sheetOf(80, 80, ['#6b4526', '#4a2c14'], '#d9a763', 10),
  'rsl_img/jiugong26.png': card(240, 110),
  'rsl_img/jiugong34.png': drawing(
    98,
    98,
    box(0, 0, 98, 98, 10, '#b08a58'),
    box(3, 3, 92, 92, 8, gradient(['#c9a573', '#dcbf8f']), carved(3, { dark: 0.45 })),
  ),
  'rsl_img/jiugong36.png': drawing(
    220,
    94,
    box(0, 4, 220, 90, 18, '#b9781c'),
    box(0, 0, 220, 90, 18, '#f0a52e'),
    box(3, 3, 214, 84, 15, gradient(['#fff6cf', '#ffe39a'])),
  ),
  'rsl_img/jiugong49.png': bubble(110, 64, ['#fffdf2', '#ffeec8'], '#b4772e', 12),
  'rsl_img/jiugong61.png': sheetOf(90, 90, ['#fff8e6', '#f9e6bf'], '#dcb980', 16),
  'rsl_img/jiugong62.png': well(220, 140, { radius: 12 }),
  'rsl_img/hint_plate.png': shade(340, 44, 22, 0.94),
  'rsl_img/fenge3.png': drawing(300, 2, box(0, 0, 300, 2, 1, '#c9a36b', 'opacity=".7"')),
  'rsl_img/tip_huawen.png': flourish(360, 26, '#ffd766'),
}
export default pictures
