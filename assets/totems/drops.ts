import treasure from '../tables/minigame/box/config_treasure'
import boxDrop from '../tables/minigame/drop/config_box_drop'
import type { Spot } from './layout'
import { SHARD } from './spirits'

/** Where each path of a falling piece ends, by its key: 6 straight down, the others to its sides. */
export const landings = Array.from({ length: 12 }, (_, key): Spot => [(key - 6) * 26, 22])

/** The items that fall on ring and board. */
export const prizes = [
  ...new Set([SHARD, ...treasure.draw_info.flatMap(([, , , rewards]) => rewards.map(([item_id]) => item_id))]),
]

export const flight = {
  fly_word_pos_src: landings.map(([x, y]): Spot => [x, y - 60]),
  drop_label_list: boxDrop.drop_label_list,
}
