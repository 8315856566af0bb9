import { IconType } from './IconType'

/** Features that make a role stronger, as the table numbers them. */
export enum BeStrongerType {
  BST_MOUNT = 0,
  BST_WING = 1,
  BST_STAR_STONE = 2,
  BST_TOTEMS = 3,
  /** The treasure box itself, on the main screen. */
  BST_BOX = 4,
  BST_HOME = 5,
  BST_ARMY = 6,
  BST_EILET_BOSS = 7,
  BST_PK = 8,
  BST_CROSS_PK = 9,
  BST_TRIAL_TOWER = 10,
  BST_SHOP = 11,
  BST_HUNTTING = 12,
  BST_Adventure = 13,
  BST_PET = 14,
  BST_EXPLORE = 15,
  BST_COUNT = 16,
}

/** The features behind them; the box is always open. */
export const way_icons: Partial<Record<BeStrongerType, IconType>> = {
  [BeStrongerType.BST_MOUNT]: IconType.Mount,
  [BeStrongerType.BST_WING]: IconType.Wing,
  [BeStrongerType.BST_STAR_STONE]: IconType.StarStone,
  [BeStrongerType.BST_TOTEMS]: IconType.Totems,
  [BeStrongerType.BST_HOME]: IconType.Home,
  [BeStrongerType.BST_ARMY]: IconType.Army,
  [BeStrongerType.BST_EILET_BOSS]: IconType.EliteBoss,
  [BeStrongerType.BST_PK]: IconType.Arena1,
  [BeStrongerType.BST_CROSS_PK]: IconType.ArenaCross,
  [BeStrongerType.BST_TRIAL_TOWER]: IconType.TrialTower,
  [BeStrongerType.BST_SHOP]: IconType.Shop,
  [BeStrongerType.BST_HUNTTING]: IconType.Huntting,
  [BeStrongerType.BST_Adventure]: IconType.Adventure,
  [BeStrongerType.BST_PET]: IconType.Pet,
  [BeStrongerType.BST_EXPLORE]: IconType.Explore,
}
