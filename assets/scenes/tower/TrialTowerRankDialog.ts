/*
 * Lays out a ranking dialog with two tabs along its lower edge. The dialog holds two boxes over
 * the same area: one has the ranking list with a single row fixed below it, the other a list of
 * reward tiers. Neither box is hidden here, so which one shows has to be decided at run time.
 */
import { say } from '../../kit/recipe'
import { dialog, emptiness, node, tab, text, well } from '../../kit/scene'
import { rankList, rankRow, rankTier } from '../../kit/scene/ranks'

const [WIDTH, HEIGHT, ROW] = [720, 1060, 640]
/**
 * Centres the rows: (720 - 640) / 2 = 40. The wells start 10 further left and are 20 wider, which
 * leaves a rim of 10 on both sides.
 */
const x = (WIDTH - ROW) / 2
const nobody = say(
  '本周还没有人通关，快来争当第一！',
  '本週還沒有人通關，快來爭當第一！',
  'Nobody has cleared a floor this week. Be the first!',
)

/**
 * The extra 70 in height makes room for the tabs, which start at 1048, 12 above the dialog's lower
 * edge.
 */
export default node(
  { width: WIDTH, height: HEIGHT + 70, touch: 'through' },
  tab({ var: 'btn_tab_rank', x: 50, y: HEIGHT - 12 }),
  tab({ var: 'btn_tab_reward', x: 196, y: HEIGHT - 12 }),
  dialog(
    { width: WIDTH, height: HEIGHT },
    { help: true },
    node(
      { var: 'rank_box', width: WIDTH, height: HEIGHT },
      well({ x: x - 10, y: 100, width: ROW + 20, height: 796 }),
      rankList({ var: 'rank_list', x, y: 110, width: ROW, height: 776 }, rankRow({ width: ROW })),
      emptiness({ var: 'lbl_empty', x, width: ROW, centerY: -32 }, 'res/icon/empty/ranks.png', nobody),
      rankRow({ x, y: 910, width: ROW }),
    ),
    node(
      { var: 'reward_box' },
      well({ x: x - 10, y: 100, width: ROW + 20, height: 922 }),
      text.onWell('', { var: 'lbl_rank', x, y: 112, width: 104, height: 44, size: 24 }),
      text.onWell('', { var: 'lbl_reward', x: x + 130, y: 112, width: 350, height: 44, size: 24 }),
      rankList({ var: 'reward_list', x, y: 166, width: ROW, height: 846 }, rankTier(ROW)),
    ),
  ),
)
