/*
 * Lays out a player ranking: a well with two header texts, the list of rows and a hint for an
 * empty ranking.
 */
import { playerRow } from '../../kit/cross'
import { say } from '../../kit/recipe'
import { emptiness, node, picture, rankList, text, well } from '../../kit/scene'

/**
 * An empty, hidden slot with an icon inside. Slots stand 40 apart: place 0 at x 0, place 1 at x
 * 40. The icon has a name instead of a var, as it occurs twice in a row and has to be found within
 * its own slot.
 */
const bonus = (place: number) => ({
  ...picture('', { x: 40 * place, width: 36, height: 36, visible: false }),
  children: [picture('', { name: 'attr_icon', x: 4, y: 4, width: 28, height: 28 })],
})

/**
 * The money picture ends at 490 + 44 = 534, where the amount begins. The amount ends at 638, in
 * line with the tip above it.
 */
const trader = playerRow(
  658,
  260,
  node({ var: 'box_attrs', x: 198, y: 68 }, ...[0, 1].map(bonus)),
  text.note('', { var: 'lb_tip', x: 472, y: 16, width: 166, height: 28, size: 20, align: 'right' }),
  picture('res/icon/item/2155.png', { var: 'img_money', x: 490, y: 46, width: 44, height: 44 }),
  text.large('', { var: 'lb_money', x: 534, y: 48, width: 104, height: 40, align: 'right' }),
)

export default node(
  { width: 674, height: 870 },
  well(
    { x: 8, width: 658, height: 50 },
    text.note('', { var: 'lb_rank', x: 6, width: 94, height: 48 }),
    text.note('', { var: 'lb_info', x: 116, width: 400, height: 48, align: 'left' }),
  ),
  rankList({ var: 'rank_list', x: 8, y: 60, height: 810 }, trader),
  emptiness(
    { var: 'lab_empty', width: 674 },
    'res/icon/empty/ranks.png',
    say('还没有人上榜', '還沒有人上榜', 'Nobody is ranked yet'),
  ),
)
