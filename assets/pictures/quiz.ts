/*
 * Collects the scenery, titles and marks of a quiz run under their paths. Entries are either
 * finished drawings or functions that make the drawing for a language, as with `bg2.png`. The
 * scenery, beast and runner come from the quiz modules and are mostly passed on or placed at a
 * smaller scale, while `golden` and `sign` keep the lettering and the answer marks alike.
 */
import {
  banner,
  box,
  contour,
  drawing,
  fluent,
  gradient,
  group,
  line,
  place,
  posterArt,
  posterTitle,
  round,
  type TextStyle,
  textPicture,
  woodFrame,
  worded,
} from '../kit/draw'
import { type Pictures, say } from '../kit/recipe'
import { lunging } from '../quiz/beast'
import { boulder, boulderLight, boulderShadow, dusk, flag, poster, track, treetops, woods } from '../quiz/land'
import { cheering, OWN_OUTFITS } from '../quiz/runner'

const FOLDER = 'res/icon/question_activity'
/**
 * Shared by the task title and the banner behind it, so that the two match.
 */
const COLORS: [string, string] = ['#c9a8ff', '#6a3bb0']
/**
 * The outline grows with the letters: 8 for size 48 and about 6.7 for size 40. Callers count
 * English alone as Latin.
 */
const golden = (size: number, isLatin: boolean): TextStyle => ({
  font: isLatin ? 'digits' : 'title',
  size,
  fill: ['#fffbe0', '#ffe06a', '#ffab2e'],
  outline: '#7a3208',
  stroke: size / 6,
  shadow: 2,
})
/**
 * Draws one path twice, 20 wide in `edge` and then 13 wide in cream, which leaves a colored rim of
 * 3.5 on both sides. Paths must keep at least 10 from the borders of the 72 square, or the wide
 * stroke is cut off.
 */
const sign = (d: string, edge: string) => drawing(72, 72, group(contour(), line(d, edge, 20), line(d, '#fffbea', 13)))
/**
 * This is a function still waiting for a language, which `bg2.png` supplies.
 */
const taskTitle = posterTitle(say('答题任务', '答題任務', 'Quiz Tasks'), COLORS, { width: 340 })

/**
 * Where `scale: 1` is set, the spread makes a copy first, so the drawing shared with the quiz
 * module keeps its own scale. `satisfies` checks the table against `Pictures` without changing its
 * inferred type.
 */
export default {
  [`${FOLDER}/bg.png`]: track,
  [`${FOLDER}/woods.png`]: woods,
  [`${FOLDER}/tree.png`]: { ...treetops, scale: 1 },
  [`${FOLDER}/shadow.png`]: dusk,
  [`${FOLDER}/stone1.png`]: boulder,
  [`${FOLDER}/stone_light.png`]: { ...boulderLight, scale: 1 },
  [`${FOLDER}/shadow1.png`]: boulderShadow,
  [`${FOLDER}/poster.png`]: poster,
  [`${FOLDER}/ui_bottom_bg.png`]: woodFrame(200, 200, { ring: 11, radius: 38, corners: false }),
  // A function, because the title inside the banner depends on the language. The title is placed
  // last and so lies over the beast and the bulb.
  [`${FOLDER}/bg2.png`]: language =>
    banner(
      { colors: COLORS, width: 658, height: 170, sun: [530, 100] },
      place(lunging, 440, 14, 0.38),
      posterArt('light-bulb', 76, 412, 110, -14),
      place(taskTitle(language), 28, 40),
    ),
  [`${FOLDER}/title1.png`]: worded(say('答题闯关', '答題闖關', 'Quiz Run'), text =>
    textPicture(text, { size: 30, fill: '#FCE8D5' }, 172, 48),
  ),
  [`${FOLDER}/title2.png`]: worded(say('无尽模式', '無盡模式', 'Endless'), (text, language) =>
    textPicture(text, golden(48, language === 'en'), 260, 60),
  ),
  [`${FOLDER}/mi.png`]: worded(say('米', '公尺', 'm'), (text, language) =>
    textPicture(text, golden(40, language === 'en')),
  ),
  'question_activity/flag1.png': flag(['#d6f79a', '#4fae28']),
  'question_activity/flag2.png': flag(['#fff0a0', '#f09a1c']),
  'question_activity/gou.png': sign('M14,38 L30,54 L58,18', '#2c701a'),
  'question_activity/cha.png': sign('M18,18 L54,54 M54,18 L18,54', '#1d5797'),
  'question_activity/chosen.png': round('gold', 52, fluent('star', { size: 34 }), 34),
  'question_activity/clock.png': drawing(
    116,
    120,
    group(
      contour(),
      box(4, 4, 108, 108, 54, gradient(['#fff6c8', '#f0a52e', '#c8741a'])),
      box(12, 12, 92, 92, 46, gradient(['#3d2311', '#6a4222'])),
    ),
  ),
  'question_activity/runner.png': drawing(50, 73, place(cheering(OWN_OUTFITS[0]!), 0, 0, 0.25)),
  'question_activity/endless.png': drawing(156, 120, place(lunging, 0, 0, 0.3)),
  'question_activity/shop.png': fluent('shopping-bags', { size: 58 }),
} satisfies Pictures
