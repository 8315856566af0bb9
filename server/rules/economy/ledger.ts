import type { Good } from './goods'

/** Item ids, or prices and rewards as the tables have them. */
type Items = readonly (number | Good)[]

/**
 * What a feature does with goods, drawn from its tables: `export const ledger: Ledger = { ... }` in its module.
 * A test holds that every price can be paid without money, and that every reward is good for something.
 */
export interface Ledger {
  /** What a player can get without paying money. */
  gives?: Items
  /** What comes for money only. */
  sells?: Items
  /** What its prices name. */
  takes?: Items
  /** What serves a player by being owned or by arriving: looks, purses, experience. */
  uses?: Items
}
