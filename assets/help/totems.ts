/*
 * Holds the help pages for totems and for the treasure island. Both use up free tries before they
 * take an item, a candle for a draw or a die for a roll.
 */
import { say } from '../kit/recipe'

/**
 * Totem shards fill gaps in an upgrade but not in unlocking: with 7 of 10 fragments, 3 shards
 * complete an upgrade, while a new totem needs its own fragments. On the island a multiplied prize
 * keeps its gain until someone lands on it, so passing over the stone doesn't spend it.
 */
export default {
  QT_TOTEMS: {
    title: say('图腾说明', '圖騰說明', 'About Totems'),
    content: [
      say(
        '1. 每天可免费寻宝3次，之后每次消耗1支祈愿烛。运气好时，一次可得2、3或5份奖励。',
        '1. 每天可免費尋寶3次，之後每次消耗1支祈願燭。運氣好時，一次可得2、3或5份獎勵。',
        '1. Three draws a day are free; each further one burns a spirit candle. A lucky draw brings 2, 3 or 5 prizes.',
      ),
      say(
        '2. 碎片用于激活和升级图腾。升级时，缺少的碎片可用万能碎片补足。',
        '2. 碎片用於啟動和升級圖騰。升級時，缺少的碎片可用萬能碎片補足。',
        '2. Fragments unlock a totem and upgrade it. For an upgrade, totem shards make up what is missing.',
      ),
      say(
        '3. 同一时间只能佩戴一个图腾，佩戴后获得它的效果。',
        '3. 同一時間只能佩戴一個圖騰，佩戴後獲得它的效果。',
        '3. You wear one totem at a time, and get its effect.',
      ),
      say(
        '4. 激活全部同色图腾可获得套装加成，总等级越高加成越多。',
        '4. 啟動全部同色圖騰可獲得套裝加成，總等級越高加成越多。',
        '4. Unlock all totems of a color for the bonus of their suit. It grows with their levels.',
      ),
      say(
        '5. 抽到满级图腾时，另得1个万能碎片。',
        '5. 抽到滿級圖騰時，另得1個萬能碎片。',
        '5. A draw of a totem at its highest level gives you a totem shard as well.',
      ),
    ],
  },
  QT_TREASURE_VIEW: {
    title: say('夺宝说明', '奪寶說明', 'About the Island'),
    content: [
      say(
        '1. 掷出骰子，沿石阶前进，获得落脚处的奖励。',
        '1. 擲出骰子，沿石階前進，獲得落腳處的獎勵。',
        '1. Roll the die, hop along the stones, and take the prize where you land.',
      ),
      say(
        '2. 优先使用免费次数，之后每次消耗1个夺宝骰子。每天可再获得5次免费掷骰。',
        '2. 優先使用免費次數，之後每次消耗1個奪寶骰子。每天可再獲得5次免費擲骰。',
        '2. Free rolls go first; each further roll takes a treasure die. You can get five more free rolls a day.',
      ),
      say(
        '3. 翻倍格会让另一格的奖励翻倍，可以叠加，直到被领取。',
        '3. 翻倍格會讓另一格的獎勵翻倍，可以疊加，直到被領取。',
        '3. A lucky star multiplies the prize on another stone, again and again, until you land there.',
      ),
      say('4. 点击石阶可查看上面的奖励。', '4. 點擊石階可查看上面的獎勵。', '4. Tap a stone to see what it holds.'),
    ],
  },
}
