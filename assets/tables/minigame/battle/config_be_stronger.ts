import { BeStrongerType as Way } from '../../../../src/declarations/BeStrongerType'
import { MoneyID } from '../../../../src/declarations/money'

/** From which level on a lost battle offers which ways to more strength. */
const be_stronger_info: [level: number, ways: Way[]][] = [
  [1, [Way.BST_BOX, Way.BST_Adventure]],
  [6, [Way.BST_BOX, Way.BST_MOUNT, Way.BST_Adventure]],
  [12, [Way.BST_BOX, Way.BST_MOUNT, Way.BST_WING, Way.BST_HOME]],
  [18, [Way.BST_BOX, Way.BST_WING, Way.BST_PET, Way.BST_HUNTTING]],
  [28, [Way.BST_STAR_STONE, Way.BST_TOTEMS, Way.BST_PET, Way.BST_TRIAL_TOWER]],
]

export default {
  be_stronger_info,
  be_stronger_icon: Array.from({ length: Way.BST_COUNT }, (_, way) => `res/icon/be_stronger/${way}.png`),
  /** Where more of an item comes from. */
  item_get_way: {
    [MoneyID.Coin]: [Way.BST_BOX, Way.BST_HOME],
    [MoneyID.Gold]: [Way.BST_Adventure, Way.BST_SHOP],
    3001: [Way.BST_Adventure, Way.BST_HOME],
    3002: [Way.BST_SHOP],
    3004: [Way.BST_SHOP],
    3008: [Way.BST_EILET_BOSS],
    3010: [Way.BST_Adventure],
    3011: [Way.BST_TRIAL_TOWER],
    3012: [Way.BST_SHOP],
  } as Record<number, Way[]>,
}
