/** What can be asked of another role. The first six are the slots of its card. */
export enum RoleInfoFunctionType {
  /** The whole card. */
  RIFT_INVALID = -1,
  RIFT_HUNTING,
  RIFT_PET,
  RIFT_MOUNT,
  RIFT_WING,
  RIFT_STAR_STONE,
  RIFT_TOTEMS,
  RIFT_MANOR_FARM,
  RIFT_COUNT,
}

export enum RoleSpecialInfoType {
  RSIT_INVALID = -1,
  /** Level, head and profession. */
  RSIT_BRIEF,
}

/** Keys of `words` in config_check_info. */
export enum CheckWord {
  NameAndId = 1,
  Army = 2,
  Arena = 3,
  ArenaScore = 4,
  Caption = 5,
  Level = 6,
  Attributes = 10,
  Compare = 11,
  CardAttrName = 12,
  CardAttrValue = 13,
  AttrName = 1001,
  AttrValue = 1002,
  StarStone = 2001,
  StarAttrName = 2003,
  StarAttrValue = 2004,
  Room = 3001,
  Codex = 3002,
  RoomLevel = 3003,
  HuntAttrName = 3004,
  HuntAttrValue = 3005,
  TotemLevel = 4001,
  TotemEffects = 4002,
  TotemEffect = 4003,
  TotemGroups = 4004,
  GroupLevel = 4005,
  GroupInactive = 4006,
  PetLevel = 5001,
}
