import { BeStrongerType as Way, way_icons } from '../../../../src/declarations/BeStrongerType'
import { MoneyID } from '../../../../src/declarations/money'
import { DUST, PICK, TOKEN } from '../../../gems/stones'
import { PAW_CHARM } from '../../../pets/goods'
import { METEORITE, STAR_DUST } from '../../../stars/stones'
import { CANDLE, SHARD } from '../../../totems/spirits'
import army from '../../config_army'
import { levelOf } from '../../config_icons'
import treasure from '../box/config_treasure'

const opensAt = (way: Way) => (way_icons[way] === undefined ? 1 : levelOf(way_icons[way]))

/** In the order in which they open. */
const ways = [
  Way.BST_BOX,
  Way.BST_Adventure,
  Way.BST_MOUNT,
  Way.BST_HOME,
  Way.BST_WING,
  Way.BST_ARMY,
  Way.BST_HUNTTING,
  Way.BST_PET,
  Way.BST_TOTEMS,
  Way.BST_TRIAL_TOWER,
  Way.BST_STAR_STONE,
]
const MOST = 4

const sources: Record<number, Way[]> = {
  [MoneyID.Coin]: [Way.BST_BOX, Way.BST_HOME],
  [MoneyID.Gold]: [Way.BST_Adventure, Way.BST_SHOP],
  [MoneyID.ArmyContribute]: [Way.BST_ARMY],
  [MoneyID.ArmyLilian]: [Way.BST_ARMY],
  [army.army_remane_item_id]: [Way.BST_ARMY],
  3001: [Way.BST_Adventure, Way.BST_HOME],
  3002: [Way.BST_SHOP],
  3004: [Way.BST_BOX, Way.BST_SHOP],
  3005: [Way.BST_CROSS_PK],
  3008: [Way.BST_EILET_BOSS],
  3010: [Way.BST_Adventure, Way.BST_SHOP],
  3011: [Way.BST_TRIAL_TOWER, Way.BST_SHOP],
  2017: [Way.BST_TRIAL_TOWER],
  3151: [Way.BST_SHOP],
  2006: [Way.BST_MOUNT, Way.BST_SHOP],
  3012: [Way.BST_SHOP],
  3013: [Way.BST_MOUNT],
  ...Object.fromEntries([2131, 2132, 3020, 3701, 3702, 3703, 3704].map(id => [id, [Way.BST_EXPLORE, Way.BST_SHOP]])),
  ...Object.fromEntries([2178, 8001, 8002, 8003, 8004, 8005].map(of_runes => [of_runes, [Way.BST_EXPLORE]])),
  ...Object.fromEntries([2045, 2047, 3530, 3533].map(of_hunting => [of_hunting, [Way.BST_HUNTTING]])),
  [PAW_CHARM]: [Way.BST_PET, Way.BST_EXPLORE],
  [STAR_DUST]: [Way.BST_TRIAL_TOWER, Way.BST_SHOP],
  [METEORITE]: [Way.BST_SHOP],
  ...Object.fromEntries([DUST, PICK, TOKEN].map(of_the_mine => [of_the_mine, [Way.BST_Adventure]])),
  [CANDLE]: [Way.BST_SHOP],
  [SHARD]: [Way.BST_TOTEMS],
  [treasure.draw_consume[0]]: [Way.BST_SHOP],
  3531: [Way.BST_SHOP],
  3532: [Way.BST_SHOP],
}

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
