/*
 * Supplies two help pages, one on how a trading game is played and one on its ranking, each with a
 * title and a list of numbered paragraphs. Every text goes through `say` in the order simplified
 * Chinese, traditional Chinese, English. The starting coins, rounds, daily games and undersell
 * percentage are filled in from the trade rules, so they follow a change there. Whatever else the
 * sentences state is fixed wording and has to be edited by hand.
 */
import { say } from '../kit/recipe'
import { DAILY_GAMES, FIRST_COINS, ROUNDS, UNDERSELL_PERCENT } from '../trade/rules'

/**
 * The numbering is part of each string, so a paragraph that is added or moved must be renumbered
 * in all three languages.
 */
export default {
  QT_TRADE: {
    title: say('贸易说明', '貿易說明', 'About Trading'),
    content: [
      say(
        `1. 每位商人带着${FIRST_COINS}贸易币入场，${ROUNDS}轮之后最富有的人获胜。每天可以参加${DAILY_GAMES}局。`,
        `1. 每位商人帶著${FIRST_COINS}貿易幣入場，${ROUNDS}輪之後最富有的人獲勝。每天可以參加${DAILY_GAMES}局。`,
        `1. Every trader starts with ${FIRST_COINS} trade coins. The richest after ${ROUNDS} rounds wins. You have ${DAILY_GAMES} games a day.`,
      ),
      say(
        '2. 点击货物可以看到平时的价格。新闻只影响一轮，之后价格会回到平时的水平。',
        '2. 點擊貨物可以看到平時的價格。新聞只影響一輪，之後價格會回到平時的水準。',
        '2. Tap goods to read their usual price. News moves a price for one round, then it comes back.',
      ),
      say(
        '3. 传闻说的是下一轮的事，多半会成真。想一想：那种货物会变少还是变多？',
        '3. 傳聞說的是下一輪的事，多半會成真。想一想：那種貨物會變少還是變多？',
        '3. Gossip tells of the next round, and most of it comes true. Ask yourself: will those goods be scarce or plentiful?',
      ),
      say(
        `4. 点击仓库里的货物即可卖出。货架上没有的货物，只能按进价的${UNDERSELL_PERCENT}%卖出。`,
        `4. 點擊倉庫裡的貨物即可賣出。貨架上沒有的貨物，只能按進價的${UNDERSELL_PERCENT}%賣出。`,
        `4. Tap goods in your warehouse to sell them. Those that aren't on the shelves fetch just ${UNDERSELL_PERCENT}% of what you paid.`,
      ),
      say(
        '5. 中途离开，贸易也会继续，你可以随时回来。',
        '5. 中途離開，貿易也會繼續，你可以隨時回來。',
        '5. The game goes on if you leave, and you can come back at any time.',
      ),
    ],
  },
  QT_TRADE_RANK: {
    title: say('排名说明', '排名說明', 'About the Ranking'),
    content: [
      say(
        '1. 身家就是手上的贸易币，加上仓库货物按现价能卖的钱。',
        '1. 身家就是手上的貿易幣，加上倉庫貨物按現價能賣的錢。',
        "1. A trader's fortune is their trade coins plus what their goods would fetch now.",
      ),
      say(
        '2. 最后一轮结束后，按名次发放贸易勋章和宝箱。',
        '2. 最後一輪結束後，按名次發放貿易勳章和寶箱。',
        '2. When the last round ends, every place wins trade medals and chests: the higher, the more.',
      ),
    ],
  },
}
