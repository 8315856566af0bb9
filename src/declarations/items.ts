/** The `type` of an item table entry and of each item record. */
export enum ItemType {
  Equipment = 0,
  Wing = 1,
  Pet = 2,
  PetRune = 3,
  Nologic = 5,
  Gemstone = 6,
  TreasureEvent = 101,
  FightPet = 102,
}

/** What a plain item (`ItemType.Nologic`) is for: the `subtype` of its table entry. */
export enum ItemNologicSubType {
  NPMIT_NOLOGIC = 0,
  NPMIT_KNAPSACK_EXTEND = 1,
  NPMIT_ROLE_ADD_EXP = 2,
  NPMIT_TITLE_ITEM = 3,
  NPMIT_HUNTING_BAIT = 4,
  NPMIT_ACTIVE_STAR_STONE_MAP = 5,
  NPMIT_ACTIVE_MINI_EQUIP = 6,
  NPMIT_MOUNT = 7,
  NPMIT_ACTIVITY_WEEK_LEVEL = 8,
  NPMIT_PET = 9,
  NPMIT_EQUIP_APPEARANCE = 10,
  NPMIT_COIN = 11,
  NPMIT_GOLD = 12,
  NPMIT_BOX = 13,
  NPMIT_WING_FACADE = 14,
  NPMIT_MOUNT_FACADE = 15,
  NPMIT_TOTEMS = 16,
  NPMIT_HUNTING_POWER = 17,
}

/** Classes by which an item storage sorts its list. */
export enum ItemClassType {
  ALL = 0,
  Equipment = 1,
  ExtantEquipment = 2,
  SpecialRing = 3,
  HeroActiveMaterial = 4,
  Count = 5,
}

/** First field of a bag-slot change. */
export enum ItemChangeType {
  CT_MoveIntoBag = 0,
  CT_MoveOutFromBag = 1,
  CT_Use = 2,
  CT_MoveInsideBag = 3,
  CT_AttrChange = 4,
  CT_AssumeUse = 5,
  CT_RetToBag = 6,
  CT_USE_CONSUME = 7,
  CT_MoveIntoBag_Not_Fly_Word = 8,
  CT_Use_Not_Fly_Word = 8,
}

/** Quality colours; the number also names the frame picture. */
export enum GAME_COLOR {
  G_COLOR_WHITE = 0,
  G_COLOR_GREEN = 1,
  G_COLOR_BLUE = 2,
  G_COLOR_PURPLE = 3,
  G_COLOR_YELLOW = 4,
  G_COLOR_ORANGE = 5,
  G_COLOR_RED = 6,
  G_COLOR_PINK = 7,
  G_COLOR_MULTI = 8,
}
