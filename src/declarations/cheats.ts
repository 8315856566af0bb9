/** What the developer tool orders by a number and up to three values. */
export enum GameTestToolType {
  GTTT_LEVEL = 7,
  GTTT_CHARGE_PLAN = 8,
  GTTT_FINISH_CUR_TASK = 9,
  GTTT_GET_PET = 12,
  GTTT_GET_HUNTING_ANIMAL = 13,
}

/** What the developer tool can set to an amount. */
export enum CheatMoney {
  Gold = 0,
  Coin = 2,
  Box = 3,
}

export enum CheatStorage {
  Bag = 0,
  Warehouse = 1,
}
