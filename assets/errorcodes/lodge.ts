import { LodgeWord } from '../../src/declarations/features/lodge'
import { SysInfoType } from '../../src/declarations/messages'
import { lodgeWords } from '../hunting/lodge/words'

const told = (word: LodgeWord) => ({ error_content: lodgeWords[word], sysinfo_type: SysInfoType.NORMAL })

export default {
  16001: told(LodgeWord.ToolAtTop),
  16002: told(LodgeWord.BreakTip),
  16003: told(LodgeWord.OrdersOpen),
  16004: told(LodgeWord.SoldOut),
  16005: told(LodgeWord.CoinShopLocked),
  16006: told(LodgeWord.PackTaken),
}
