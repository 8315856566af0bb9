/** Codes of assets/errorcodes/lodge.ts. */
export enum LodgeRefusal {
  /**
   * The numbers are written out, so moving a member changes no code.
   */
  AtTop = 16001,
  TaskOpen = 16002,
  OrdersOpen = 16003,
  SoldOut = 16004,
  ShopLocked = 16005,
  Taken = 16006,
}
