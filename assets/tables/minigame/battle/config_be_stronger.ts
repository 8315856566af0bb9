/*
 * Works out two kinds of advice for a player who wants to grow: what to turn to after a lost
 * battle at a given level, and where to find more of an item. The first comes from a hand-ordered
 * list of ways, joined with the levels at which their icons open. The second is a lookup by item
 * id, gathered from the constants of many other tables. Both are built once, when the module
 * loads.
 */
import { BeStrongerType as Way, way_icons } from '../../../../src/declarations/BeStrongerType'
import { MoneyID } from '../../../../src/declarations/money'
import { DUST, PICK, TOKEN } from '../../../gems/stones'
import { baits, STAMINA } from '../../../hunting/baits'
import { ATTACK_FIRE, DEFENCE_FIRE, LUCK_FIRE, SOUL, SOUL_FIRE } from '../../../items/souls'
import { GRAIN, STONE, WOOD } from '../../../manor/goods'
import { herd, mountItem } from '../../../mounts/herd'
import { PAW_CHARM } from '../../../pets/goods'
import { METEORITE, STAR_DUST } from '../../../stars/stones'
import { CANDLE, SHARD, spirits } from '../../../totems/spirits'
import army from '../../config_army'
import { levelOf } from '../../config_icons'
import treasure from '../box/config_treasure'

/**
 * A way without an entry in way_icons has no level to look up, so it counts as open from level 1.
 */
const opensAt = (way: Way) => (way_icons[way] === undefined ? 1 : levelOf(way_icons[way]))

/** In the order in which they open. None is a fight: that would be the one just lost. */
const ways = [
  Way.BST_BOX,
  Way.BST_MOUNT,
  Way.BST_HOME,
  Way.BST_WING,
  Way.BST_ARMY,
  Way.BST_HUNTTING,
  Way.BST_PET,
  Way.BST_TOTEMS,
  Way.BST_STAR_STONE,
]
/**
 * With a fifth way open the oldest drops out: that row offers mount, home, wing and army, but no
 * longer the box.
 */
const MOST = 4

/**
 * The ids of one call share a single array, so changing it in place for one item would change it
 * for the others.
 */
const allFrom = (item_ids: (number | string)[], ...from: Way[]) => Object.fromEntries(item_ids.map(id => [id, from]))

/**
 * An id listed twice keeps only its later entry; the ways are not merged. The keys of herd are
 * strings, so they become numbers before mountItem gets them.
 */
const sources: Record<number, Way[]> = {
  [MoneyID.Coin]: [Way.BST_BOX, Way.BST_HOME],
  [MoneyID.Gold]: [Way.BST_Adventure, Way.BST_SHOP],
  [MoneyID.ArmyContribute]: [Way.BST_ARMY],
  [MoneyID.ArmyLilian]: [Way.BST_ARMY],
  [army.army_remane_item_id]: [Way.BST_ARMY],
  3001: [Way.BST_Adventure, Way.BST_HOME, Way.BST_SHOP],
  3002: [Way.BST_SHOP],
  3004: [Way.BST_BOX, Way.BST_SHOP],
  3007: [Way.BST_SHOP],
  [SOUL_FIRE]: [Way.BST_BOX, Way.BST_SHOP, Way.BST_EILET_BOSS],
  [SOUL]: [Way.BST_BOX, Way.BST_SHOP],
  ...allFrom([ATTACK_FIRE, DEFENCE_FIRE, LUCK_FIRE], Way.BST_SHOP),
  ...allFrom([WOOD, STONE, GRAIN], Way.BST_HOME),
  3010: [Way.BST_Adventure, Way.BST_SHOP],
  3011: [Way.BST_TRIAL_TOWER, Way.BST_SHOP],
  ...allFrom([2017, 2018], Way.BST_TRIAL_TOWER),
  3151: [Way.BST_SHOP],
  2006: [Way.BST_MOUNT, Way.BST_SHOP],
  3012: [Way.BST_SHOP],
  ...allFrom([3013, ...Object.keys(herd).map(id => mountItem(Number(id)))], Way.BST_MOUNT),
  ...allFrom([2131, 2132, 3020, 3701, 3702, 3703, 3704], Way.BST_EXPLORE, Way.BST_SHOP),
  ...allFrom([2178, 8001, 8002, 8003, 8004, 8005], Way.BST_EXPLORE),
  ...allFrom([2045, 2047, 3530, 3533, STAMINA, ...Object.keys(baits)], Way.BST_HUNTTING),
  [PAW_CHARM]: [Way.BST_PET, Way.BST_EXPLORE],
  [STAR_DUST]: [Way.BST_TRIAL_TOWER, Way.BST_SHOP],
  [METEORITE]: [Way.BST_SHOP],
  ...allFrom([DUST, PICK, TOKEN], Way.BST_Adventure),
  [CANDLE]: [Way.BST_SHOP],
  ...allFrom([SHARD, ...spirits.map(spirit => spirit.item_id)], Way.BST_TOTEMS),
  [treasure.draw_consume[0]]: [Way.BST_SHOP],
  3531: [Way.BST_SHOP],
  3532: [Way.BST_SHOP],
}

/**
 * Rows keep the order of ways and nothing here sorts them by level, so a way that opens earlier or
 * later than before must also be moved in that list.
 */
export default {
  /** From which level on a lost battle offers which ways to more strength: the latest that have opened. */
  be_stronger_info: ways.map((way, place): [level: number, ways: Way[]] => [
    opensAt(way),
    ways.slice(0, place + 1).slice(-MOST),
  ]),
  be_stronger_icon: Array.from({ length: Way.BST_COUNT }, (_, way) => `res/icon/be_stronger/${way}.png`),
  /** Where more of an item comes from. */
  item_get_way: sources,
}
