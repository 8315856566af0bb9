import type { Scene, Words } from '../kit/recipe'
import {
  bar,
  label,
  node,
  type Place,
  POSTER,
  picture,
  posterBanner,
  posterRichTime,
  posterTime,
  posterWords,
  rewardRow,
} from '../kit/scene'

export const DAY_CARD = { width: 210, wide: 658, height: 228 }
/** A tab of the rank race. */
export const RACE = { width: 658, height: 889, banner: 164, below: 176 }
/** The steps by the prizes that stand on them: the middle of each, and its upper edge. */
export const PODIUM = {
  height: 400,
  steps: [
    { x: 329, top: 216 },
    { x: 203, top: 256 },
    { x: 455, top: 256 },
    { x: 77, top: 296 },
    { x: 581, top: 296 },
  ],
}

/** A tab of the opening days, under the banner with that number. */
export const openingPage = (banner: number, words: Words, ...content: Scene[]): Scene =>
  node(
    { width: POSTER.width, height: POSTER.height },
    posterBanner(
      `res/icon/kaifu_activity/top_bg${banner}.png`,
      posterWords({ width: 350 }, words),
      posterRichTime('rlb_activity_time'),
    ),
    ...content,
  )

/** One reward with the way to it; `ShowProgressRow` fills it. */
export const progressRow = (): Scene =>
  node(
    { width: 658, height: 168 },
    rewardRow(),
    bar({ var: 'bar_progress', x: 134, y: 94, width: 318 }),
    label('onBar', '', { var: 'lab_progress', x: 134, y: 94, width: 318, height: 23, size: 20 }),
  )

export const racePage = (...content: Scene[]): Scene =>
  node({ x: 8, width: RACE.width, height: RACE.height }, ...content)

/** The theme's picture with what the tab is about, the player's own value and the time left. */
export const raceBanner = (words: Words): Scene =>
  node(
    { width: RACE.width, height: RACE.banner },
    picture('', { var: 'img_banner' }),
    label('onWood', '', { var: 'lab_own_value', x: 24, y: 14, width: 450, height: 44, size: 30, align: 'left' }),
    label('onWood', words, { x: 24, y: 60, width: 450, height: 36, size: 21, align: 'left' }),
    posterTime('lab_time', 270, { x: 18, y: 108 }),
  )

/** The place of a list below the banner of a race. */
export const belowBanner: Place = { x: 0, top: RACE.below, bottom: 4 }

/** A tab of the weekend: its banner and its buff. */
export const weekendPage = (...content: Scene[]): Scene =>
  node(
    { width: POSTER.width, height: POSTER.height },
    posterBanner('res/icon/weekend/banner.png', posterWords({ var: 'lb_banner', width: 360 }), posterTime('lb_time')),
    node(
      { var: 'box_buff', x: 8, y: 270, width: 658, height: 96 },
      picture('rsl_img/plank.png', { width: 658, height: 96 }, '18,24,18,24'),
      picture('weekend/buff.png', { x: 14, y: 4 }),
      label('onWood', '', {
        var: 'lb_buff_name',
        x: 108,
        y: 10,
        width: 530,
        height: 40,
        size: 28,
        align: 'left',
        color: '#ffe76a',
      }),
      label('onWood', '', {
        var: 'lb_buff_desc',
        x: 108,
        y: 47,
        width: 530,
        height: 38,
        size: 22,
        align: 'left',
        wrap: true,
      }),
    ),
    ...content,
  )
export const BELOW_BUFF = 378
