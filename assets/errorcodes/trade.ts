import { TradeWord } from '../../src/declarations/features/trade'
import { say } from '../kit/recipe'
import { refusal } from '../kit/rows'
import { words } from '../trade/words'

export default {
  31001: refusal(words[TradeWord.Locked]),
  31002: refusal(words[TradeWord.NoGamesLeft]),
  31003: refusal(say('本局贸易已经结束', '本局貿易已經結束', 'This trading game is over')),
  31004: refusal(words[TradeWord.NoCoin]),
  31005: refusal(words[TradeWord.WarehouseFull]),
  31006: refusal(say('没有这么多货物', '沒有這麼多貨物', "There aren't that many of those goods")),
  31007: refusal(words[TradeWord.NoExtensionLeft]),
}
