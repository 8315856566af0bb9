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
