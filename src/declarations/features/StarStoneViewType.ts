/** Tabs of the star-stone window. */
export enum StarStoneViewType {
  MainView = 0,
  BuyMap = 1,
  BuyStone = 2,
  Synthesis = 3,
}
