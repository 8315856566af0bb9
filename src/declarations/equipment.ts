/** Where a piece of equipment is worn: the `subtype` of its table entry. */
export enum MINI_EQUIP_TYPE {
  ME_TYPE_WEAPON = 0,
  ME_TYPE_SHIELD = 1,
  ME_TYPE_NECKLACE = 2,
  ME_TYPE_WRIST = 3,
  ME_TYPE_ORNAMENTS = 4,
  ME_TYPE_SHOULDER = 5,
  ME_TYPE_HELMET = 6,
  ME_TYPE_ARMOR = 7,
  ME_TYPE_GLOVE = 8,
  ME_TYPE_BELT = 9,
  ME_TYPE_TROUSERS = 10,
  ME_TYPE_SHOES = 11,
}

/** What the words of an equipment record hold. */
export enum MiniEquipmentAttrPosType {
  MEAPT_APPEARANCE = 0,
  MEAPT_ATTACK_SPEED = 1,
  MEAPT_HP = 2,
  MEAPT_ATTACK = 3,
  MEAPT_DEFENSE = 4,
  MEAPT_SP_ATTR_INDEX_1 = 5,
  MEAPT_SP_ATTR_VALUE_1 = 6,
  MEAPT_SP_ATTR_INDEX_2 = 7,
  MEAPT_SP_ATTR_VALUE_2 = 8,
  MEAPT_COUNT = 9,
}
