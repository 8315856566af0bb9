import { LodgeWord } from '../../src/declarations/features/lodge'
import { lodgeWords, ownLodgeWords } from '../hunting/lodge/words'
import { refusal } from '../kit/rows'

export default {
  16001: refusal(lodgeWords[LodgeWord.ToolAtTop]),
  16002: refusal(lodgeWords[LodgeWord.BreakTip]),
  16003: refusal(lodgeWords[LodgeWord.OrdersOpen]),
  16004: refusal(ownLodgeWords[LodgeWord.SoldOut]),
  16005: refusal(lodgeWords[LodgeWord.CoinShopLocked]),
  16006: refusal(lodgeWords[LodgeWord.PackTaken]),
}
