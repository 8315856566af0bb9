/*
 * Assembles the frames, title boards, tabs and buttons of several window styles from shared
 * drawing parts, keyed by file path. Most entries are a single call; the two crested titles go
 * through `boardWith`.
 */
import {
  closeButton,
  dialogFrame,
  dialogTitle,
  drawing,
  fitted,
  flourish,
  fluent,
  glow,
  helpButton,
  place,
  sheet,
  svgFile,
  tab,
  well,
  windowFrame,
} from '../kit/draw'
import type { Drawing, Pictures } from '../kit/recipe'

/** The board of window titles without its ribbons' overhang: 336 x 84 is the board, the ribbons reach 50 over. */
const board = svgFile('window-title')
/**
 * The crest is painted first, so the board covers its foot. At height 170 the board is placed at y
 * 78 and the crest, 100 in size and centred at 52, reaches down to 102, an overlap of 24 that
 * stays the same for other heights.
 */
const boardWith = (crest: Drawing, height: number) =>
  drawing(436, height, fitted(crest, height - 70, 218, (height - 70) / 2 + 2), place(board, -6, height - 92))

const pictures: Pictures = {
  'common_bg/title_bg.png': sheet(board, 436, 92, -6, -6),
  'common_bg/close.png': closeButton(72),
  'common_bg/btn1.png': tab(true),
  'common_bg/btn2.png': tab(false),

  'common_bg2/bg.png': dialogFrame(),
  'common_bg2/title_bg.png': dialogTitle(),
  'common_bg2/close.png': closeButton(62),

  'common_bg3/bg1.png': well(220, 140),
  'common_bg3/yinying.png': drawing(
    180,
    40,
    `<ellipse cx="90" cy="20" rx="88" ry="18" fill="${glow(['#3a1a0880', '#3a1a0800'], [0.5, 0.5, 0.5])}"/>`,
  ),

  'res/icon/common_bg_view_icon/bg.png': windowFrame(),
  'res/icon/common_bg_view_icon/bg_frame_1.png': svgFile('window-leaves'),
  'res/icon/common_bg_view_icon/bg_frame_2.png': svgFile('window-clasp'),
  'res/icon/common_bg_view_icon/title_bg_4.png': flourish(420, 30),
  'res/icon/common_bg_view_icon/tip_xcx.png': helpButton(56),
  'res/icon/common_bg_view_icon/tip_zm.png': helpButton(56),
  'res/icon/fight_pet/title_bg.png': boardWith(fluent('hatching-chick', { size: 96 }), 170),
  'res/icon/kaifu_rank/title.png': boardWith(fluent('trophy', { size: 100 }), 174.5),
}
export default pictures
