import type { Scene } from '../kit/recipe'
import { bar, picture, text } from '../kit/scene'

/** The day's progress with a flag at its start, its middle and its end; `ShowDailyBar` fills it. */
export const dailyBar = (x: number, y: number, width: number): Scene[] => [
  ...[0, 1, 2].flatMap(flag => {
    const at = x + 10 + ((width - 20) * flag) / 2
    return [
      picture('question_activity/flag1.png', { var: `img_flag${flag}`, x: at - 9, y: y - 44 }),
      text.count('', { var: `lbl_percent${flag}`, x: at - 50, y: y + 26, width: 100, height: 28 }),
    ]
  }),
  bar({ var: 'img_pro', x, y, width }),
]
