/*
 * Lays out the arena's main tab: the podium with three kinds of content on it (winners, title and
 * reward buttons), then the ranking, and at the foot a well with the player's own rank, score and
 * challenge button. The texts that change start empty and are reached through their var names. The
 * podium's pictures come before the winners, so that these are drawn over the steps.
 */
import { cup, PODIUM, pictureButton, rowsOr, STEP_WIDTH, STEPS, TAB } from '../../arena/scenes'
import { say } from '../../kit/recipe'
import { button, node, picture, portrait, rankRow, text, well } from '../../kit/scene'

/**
 * The place in STEPS gives the number in the names, counted from 1: index 0 makes box_winner1, the
 * one with a crown. The label is centered on the box's origin and stays 6 short of the step's edge
 * on either side.
 */
const winners = STEPS.map(([x, y], i) =>
  node(
    { var: `box_winner${i + 1}`, x, y },
    portrait({ x: -42, y: -94 }, `${i + 1}`),
    ...(i ? [] : [picture('arena/crown.png', { x: -30, y: -140, touch: 'none' })]),
    text.onWood('', {
      var: `lab_winner${i + 1}`,
      x: 6 - STEP_WIDTH / 2,
      y: 8,
      width: STEP_WIDTH - 12,
      height: 30,
      size: 20,
    }),
  ),
)

/**
 * The ranking ends at 354 + 408 = 762, 10 above the well at 772.
 */
export default node(
  TAB,
  node(
    { x: 8, y: 4, ...PODIUM },
    picture('res/icon/arena/podium.png', { var: 'img_podium' }),
    picture('res/icon/arena/podium_cross.png', { var: 'img_podium_cross' }),
    picture('arena/rays.png', { var: 'img_rays', x: 329, y: 160, anchorX: 0.5, anchorY: 0.5 }),
    picture('arena/steps.png'),
    text.title('', { var: 'lab_title', x: 219, y: 16, width: 220, height: 46, size: 28 }),
    ...winners,
    pictureButton({ var: 'btn_daily_reward', x: 14, y: 234 }, 'arena/daily.png', say('每日', '每日', 'Daily')),
    pictureButton({ var: 'btn_week_reward', x: 564, y: 234 }, 'arena/weekly.png', say('每周', '每週', 'Weekly')),
  ),
  well(
    { x: 8, y: 772, width: 658, height: 104 },
    text.note('', { var: 'lab_rank_title', x: 20, y: 12, width: 110, height: 36, align: 'left' }),
    text.large('', { var: 'lab_my_rank', x: 134, y: 10, width: 116, height: 38, align: 'left' }),
    text.note('', { var: 'lab_score_title', x: 20, y: 56, width: 76, height: 36, align: 'left' }),
    cup(96, 56),
    text.large('', { var: 'lab_score', x: 134, y: 54, width: 116, height: 38, align: 'left' }),
    node({ var: 'box_item', x: 256, y: 34 }),
    button({ var: 'btn_challenge', x: 452, y: 14, width: 190 }),
  ),
  ...rowsOr(
    say('榜上还没有人', '榜上還沒有人', 'Nobody is ranked yet'),
    { x: 8, y: 354, width: 658, height: 408 },
    rankRow({}, 'arena/cup.png'),
  ),
)
