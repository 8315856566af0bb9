/*
 * Maps lodge refusal numbers to messages that all come from the lodge word tables, so an edit
 * there changes the refusal too.
 */
import { LodgeWord } from '../../src/declarations/features/lodge'
import { lodgeWords, ownLodgeWords } from '../hunting/lodge/words'
import { type ErrorCode, refusal } from '../kit/rows'

export enum LodgeRefusal {
  AtTop = 16001,
  TaskOpen = 16002,
  OrdersOpen = 16003,
  SoldOut = 16004,
  ShopLocked = 16005,
  Taken = 16006,
}

/**
 * The two enums use different names for one text, as TaskOpen takes BreakTip, and SoldOut alone
 * reads from ownLodgeWords.
 */
export default {
  [LodgeRefusal.AtTop]: refusal(lodgeWords[LodgeWord.ToolAtTop]),
  [LodgeRefusal.TaskOpen]: refusal(lodgeWords[LodgeWord.BreakTip]),
  [LodgeRefusal.OrdersOpen]: refusal(lodgeWords[LodgeWord.OrdersOpen]),
  [LodgeRefusal.SoldOut]: refusal(ownLodgeWords[LodgeWord.SoldOut]),
  [LodgeRefusal.ShopLocked]: refusal(lodgeWords[LodgeWord.CoinShopLocked]),
  [LodgeRefusal.Taken]: refusal(lodgeWords[LodgeWord.PackTaken]),
} satisfies Record<LodgeRefusal, ErrorCode>
