/*
 * Lays out the result of a fight: two fighters side by side, then the rewards, a block for growing
 * stronger and two lines of text beneath the panel. Both sides come from one function, and their
 * number ends the names of their parts. The full-screen root lets taps through, while the panel
 * stops them.
 */
import { cup } from '../../arena/scenes'
import { type Scene, say } from '../../kit/recipe'
import { node, picture, portrait, text } from '../../kit/scene'
import { resultItems } from '../../kit/scene/results'

/**
 * The parts are laid around x = 0, so x is the middle of the fighter: the name runs from -130 to
 * 130, which for 170 is 40 to 300 on the panel.
 */
const fighter = (side: number, x: number): Scene =>
  node(
    { x, y: 214 },
    portrait({ x: -55, y: 0, scaleX: 1.3, scaleY: 1.3 }, `_${side}`),
    picture('arena/crown.png', { var: `img_crown_${side}`, x: -30, y: -46, touch: 'none' }),
    text.free('', { var: `lab_name_${side}`, x: -130, y: 124, width: 260, height: 36, size: 26 }),
    cup(-90, 166, 38),
    { type: 'richText', var: `html_score_${side}`, x: -44, y: 164, width: 180, height: 40, valign: 'middle' },
  )

/**
 * The items and lab_no_reward both start at 494, so showing them together would make them overlap.
 * The last two texts have a negative bottom and hang below the panel's edge.
 */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node(
    { var: 'base_box', pivotY: -230, width: 750, height: 790, touch: 'solid' },
    picture('res/icon/get_item_bg/item_list_bg.png', { top: 108, bottom: 0, width: 750 }, '24,0,24,0'),
    picture('res/icon/arena/result_bg.png', { y: 196 }),
    node({ var: 'efffect_box', y: 90 }),
    fighter(1, 170),
    fighter(2, 580),
    text.free('', { var: 'lab_reward_title', y: 452, width: 750, size: 22 }),
    ...resultItems(494),
    text.onDark(say('复仇失败，没有奖励', '復仇失敗，沒有獎勵', 'A lost revenge brings nothing'), {
      var: 'lab_no_reward',
      y: 494,
      width: 750,
      height: 100,
    }),
    text.free('', { var: 'lab_strong', y: 614, width: 750 }),
    node({ var: 'strong_box', x: 26, y: 656, width: 698, height: 100 }),
    text.free('', { var: 'lab_close', bottom: -44, width: 750, height: 32 }),
    text.free('', { var: 'lab_countdown', bottom: -80, width: 750, height: 30 }),
  ),
)
