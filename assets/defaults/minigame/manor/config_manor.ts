/*
 * Supplies four messages of the hut and empty tables for its buildings, bosses, workers and gifts.
 */
import { ManorWord as Word } from '../../../../src/declarations/features/manor'
import { say } from '../../../kit/recipe'

/**
 * The placeholders are {0} and {1} here, not {p0}. The order of words may differ between editions:
 * with "Mill" and 5 the Chinese text puts the name first, the English one reads "Needs a level 5
 * Mill". newplayer_protect_collect_info keeps its two places, both zero.
 */
export default {
  manor_words: {
    [Word.NoEnemies]: say('还没有人掠夺过你的车', '還沒有人掠奪過你的車', 'Nobody has raided your carts yet'),
    [Word.NoNeighbours]: say('附近没有家园，刷新试试', '附近沒有家園，刷新試試', 'No huts nearby. Try a refresh'),
    [Word.BuildingNeeded]: say('需要{0}{1}级', '需要{0}{1}級', 'Needs a level {1} {0}'),
    [Word.ManorNeeded]: say('需要家园{0}级', '需要家園{0}級', 'Needs a level {0} hut'),
  },
  manor_guide_words: {},
  manor_boss_info: [],
  charge_gift_info: [],
  treasure_pool_info: [],
  treasure_pool_altar_res: [],
  manor_main_effect_skin: {},
  refresh_resource_need_gold: [],
  worker_fatigue_collect_speed_percent: [],
  worker_bubble_words: [],
  worker_collect_speed_info: [],
  newplayer_protect_collect_info: [0, 0],
}
