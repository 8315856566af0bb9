/*
 * Maps each currency to the item that presents it, with name, description, quality and picture.
 * Keys come from MoneyID where it has a name for the currency, and are plain numbers elsewhere.
 * The names players read differ from those in the code: Gold is shown as shells, HuntingCoin as
 * silver, and the two Army currencies belong to the tribe. Someone who searches for a word seen on
 * the screen has to translate it here first.
 */
import { ItemNologicSubType } from '../../src/declarations/items'
import { MoneyID } from '../../src/declarations/money'
import { say } from '../kit/recipe'
import { type Items, item } from './item'

/** Whatever the player pays with. */
const money: Items = {
  [MoneyID.Gold]: item(
    2003,
    4,
    say('贝壳', '貝殼', 'Shells'),
    say(
      '珍贵的通用货币，商店里的好东西都用它来换。',
      '珍貴的通用貨幣，商店裡的好東西都用它來換。',
      'Pearly and precious. The finest goods in the shops cost shells.',
    ),
    ItemNologicSubType.NPMIT_GOLD,
  ),
  [MoneyID.Coin]: item(
    2012,
    3,
    say('金币', '金幣', 'Coins'),
    say(
      '日常开销都用得上，出售装备可以获得。',
      '日常開銷都用得上，出售裝備可以獲得。',
      'For daily needs. Sell equipment to earn them.',
    ),
    ItemNologicSubType.NPMIT_COIN,
  ),
  [MoneyID.Voucher]: item(
    2537,
    5,
    say('代金券', '抵用券', 'Voucher'),
    say('购买礼包时可以代替现金。', '購買禮包時可以代替現金。', 'Pays for packs in place of money.'),
  ),
  [MoneyID.ArmyContribute]: item(
    2008,
    3,
    say('部落贡献', '部落貢獻', 'Tribe contribution'),
    say(
      '完成部落任务获得，可在部落商店兑换物品。',
      '完成部落任務獲得，可在部落商店兌換物品。',
      'Earned with tribe tasks. Spend it in the tribe shop.',
    ),
  ),
  [MoneyID.ArmyLilian]: item(
    2009,
    3,
    say('部落历练', '部落歷練', 'Tribe cultivation'),
    say(
      '挑战部落首领获得，用来提升部落技能。',
      '挑戰部落首領獲得，用來提升部落技能。',
      'Earned by fighting the tribe boss. It raises your tribe skills.',
    ),
  ),
  [MoneyID.HuntingCoin]: item(
    2045,
    3,
    say('银币', '銀幣', 'Silver'),
    say(
      '出售猎物获得，用来升级兽园和兑换物品。',
      '出售獵物獲得，用來升級獸園和兌換物品。',
      'Earned by selling animals. Buys goods and a bigger paddock.',
    ),
  ),
  2047: item(
    2047,
    4,
    say('狩猎珍珠', '狩獵珍珠', 'Hunting pearls'),
    say(
      '虫蟹身上的珍珠，可以升级狩猎工具。',
      '蟲蟹身上的珍珠，可以升級狩獵工具。',
      'Critters carry them. They improve your hunting tools.',
    ),
  ),
  [MoneyID.TradeMedal]: item(
    2155,
    4,
    say('贸易勋章', '貿易勳章', 'Trade medals'),
    say(
      '跨服贸易的奖励，可在贸易商店兑换物品。',
      '跨服貿易的獎勵，可在貿易商店兌換物品。',
      'Won by your place in a Trade game. Spend them in its shop.',
    ),
  ),
  [MoneyID.FightPetFood]: item(
    2132,
    2,
    say('战宠口粮', '戰寵口糧', 'Pet food'),
    say(
      '战宠最爱的肉骨头，吃了就能升级。',
      '戰寵最愛的肉骨頭，吃了就能升級。',
      'A bone that every pet loves. It helps them grow.',
    ),
  ),
  [MoneyID.FightPetCoid]: item(
    2131,
    3,
    say('战宠币', '戰寵幣', 'Pet coins'),
    say(
      '探险时战宠找到的金币，用来培养战宠。',
      '探險時戰寵找到的金幣，用來培養戰寵。',
      'Found by exploring pets. They pay for their training.',
    ),
  ),
  [MoneyID.RaceMedal]: item(
    2540,
    4,
    say('赛跑奖杯', '賽跑獎盃', 'Race cups'),
    say(
      '蜗牛快跑的荣誉，可在赛跑商店兑换物品。',
      '蝸牛快跑的榮譽，可在賽跑商店兌換物品。',
      'Earned with each ticket you place in the Snail Race. Spend them in its shop.',
    ),
  ),
  [MoneyID.RaceTicket]: item(
    2539,
    3,
    say('赛跑门票', '賽跑門票', 'Race tickets'),
    say(
      '用来支持你看好的蜗牛。可在赛跑入口每日免费领取，也可从赛跑任务中获得。',
      '用來支持你看好的蝸牛。可在賽跑入口每日免費領取，也可從賽跑任務中獲得。',
      "Backs a snail in the Snail Race. Free each day at the race's entrance, and paid by its tasks.",
    ),
  ),
  [MoneyID.QuestionCoin]: item(
    2320,
    3,
    say('答题币', '答題幣', 'Quiz coins'),
    say(
      '跨服答题的奖励，可在答题商店兑换物品。',
      '跨服答題的獎勵，可在答題商店兌換物品。',
      'Won with right answers in the Quiz Run. Spend them in its shop.',
    ),
  ),
  2178: item(
    2178,
    4,
    say('铭文精华', '銘文精華', 'Rune essence'),
    say(
      '探险时找到，用来合成和洗练铭文。',
      '探險時找到，用來合成和洗練銘文。',
      'Found by exploring pets. It combines and rerolls runes.',
    ),
  ),
  2017: item(
    2017,
    3,
    say('试炼钥匙', '試煉鑰匙', 'Trial keys'),
    say(
      '通过试炼塔获得，可在试炼商店兑换物品。',
      '通過試煉塔獲得，可在試煉商店兌換物品。',
      'Won in the Tower. Spend them in the Tower shop.',
    ),
  ),
  2006: item(
    2006,
    2,
    say('坐骑口粮', '坐騎口糧', 'Mount feed'),
    say('喂给坐骑，让它快快长大。', '餵給坐騎，讓牠快快長大。', 'Feed it to your mounts and watch them grow.'),
  ),
}
/**
 * The first argument of each item is its icon and not its id. For the entries with a numeric key,
 * such as 2047 or 2006, both are the same number and should be kept equal when one is copied as a
 * pattern. Just shells and coins have a subtype of their own, NPMIT_GOLD and NPMIT_COIN, which the
 * purses in goods.ts use too; the rest are NPMIT_NOLOGIC. No entry has a value, because an amount
 * belongs to a purse and not to the currency. Two entries with the same id would leave only the
 * later one in the table.
 */
export default money
