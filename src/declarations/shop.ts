/** Index of a shop in the shop table, also on the wire. */
export enum ShopType {
  ST_LIMIT_BUY = 0,
  ST_TRAIN_SHOP = 1,
  ST_BAIT_SHOP = 2,
  ST_ARMY_SHOP = 3,
  ST_TRADE_SHOP = 4,
  ST_RACE_SHOP = 5,
  ST_CROSS_QUSTION_SHOP = 6,
  ST_COUNT = 7,
}

/** Currency in which a good is priced. */
export enum ShopPriceType {
  SPT_INVALID = -1,
  SPT_GOLD_NOBIND = 0,
  SPT_COIN = 1,
  SPT_GOLD_BIND = 2,
  SPT_TRAIN_COIN = 3,
  SPT_ARMY_CONTRIBUTE = 4,
  SPT_TRADE_MEDAL = 5,
  SPT_RACE_TICKET = 6,
  SPT_RACE_MEDAL = 7,
  SPT_QUESTION_COIN = 8,
  SPT_HUNTING_COIN = 9,
  SPT_COUNT = 10,
}

/** Requirement that a good carries. */
export enum QualificationType {
  QT_NONE = 0,
  QI_LEVEL = 1,
}

/** Tabs of the shop window. */
export enum CommonShopViewIndex {
  DillyHotSellShop = 0,
  BuyCoinShop = 1,
  RechargeDiamonShop = 2,
}
