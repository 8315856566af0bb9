/*
 * Maps trade refusal numbers to messages, mostly shared with the trade words; satisfies demands a
 * row for each member of the enum.
 */
import { TradeWord } from '../../src/declarations/features/trade'
import { say } from '../kit/recipe'
import { type ErrorCode, refusal } from '../kit/rows'
import { words } from '../trade/words'

export enum TradeRefusal {
  Locked = 31001,
  NoGamesLeft = 31002,
  NotInGame = 31003,
  NoCoin = 31004,
  NoSpace = 31005,
  NoSuchGoods = 31006,
  NoExtensionLeft = 31007,
}

/**
 * NoSpace takes the WarehouseFull word. NotInGame is phrased as a game that is over, so it also
 * suits a player whose game ended in the meantime.
 */
export default {
  [TradeRefusal.Locked]: refusal(words[TradeWord.Locked]),
  [TradeRefusal.NoGamesLeft]: refusal(words[TradeWord.NoGamesLeft]),
  [TradeRefusal.NotInGame]: refusal(say('本局贸易已经结束', '本局貿易已經結束', 'This trading game is over')),
  [TradeRefusal.NoCoin]: refusal(words[TradeWord.NoCoin]),
  [TradeRefusal.NoSpace]: refusal(words[TradeWord.WarehouseFull]),
  [TradeRefusal.NoSuchGoods]: refusal(say('没有这么多货物', '沒有這麼多貨物', "There aren't that many of those goods")),
  [TradeRefusal.NoExtensionLeft]: refusal(words[TradeWord.NoExtensionLeft]),
} satisfies Record<TradeRefusal, ErrorCode>
