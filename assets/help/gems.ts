/*
 * Holds two help pages, one for gems and their suits and one for the mine where gems are won. The
 * figures are plain text and not taken from the gem data, so the two must be kept in step by hand.
 */
import { say } from '../kit/recipe'

/**
 * The number of random attributes is the level less one for levels 2 and 3. The weakest gem
 * decides a suit effect: five gems of 5 stars and one of 2 give the six-piece effect at the
 * strength of 2 stars.
 */
export default {
  QT_GEMSTONE: {
    title: say('宝石说明', '寶石說明', 'About Gems'),
    content: [
      say(
        '1. 角色和战宠各有6个孔位，每个孔位对应一种宝石。',
        '1. 角色和戰寵各有6個孔位，每個孔位對應一種寶石。',
        '1. You and your pet have 6 sockets each, one for every kind of gem.',
      ),
      say(
        '2. 星级越高属性越强；2级宝石有1条随机属性，3级有2条。',
        '2. 星級越高屬性越強；2級寶石有1條隨機屬性，3級有2條。',
        '2. More stars make a gem stronger. At level 2 it has one random attribute, at level 3 two.',
      ),
      say(
        '3. 镶嵌2、4、6颗同套装宝石可激活效果，强度取决于其中最低的星级。',
        '3. 鑲嵌2、4、6顆同套裝寶石可啟動效果，強度取決於其中最低的星級。',
        '3. Wear 2, 4 or 6 gems of a suit for its effects. The one with the fewest stars sets their strength.',
      ),
      say(
        '4. 分解宝石可获得宝石粉尘，洗练过的宝石会返还更多。',
        '4. 分解寶石可獲得寶石粉塵，洗練過的寶石會返還更多。',
        '4. Dismantled gems turn into gem dust, and rerolled ones into more.',
      ),
    ],
  },
  QT_GEMSTONE_FB: {
    title: say('宝石矿洞', '寶石礦洞', 'Gem Mine'),
    content: [
      say(
        '1. 每通过一关都能获得宝石。只有获胜才消耗挑战次数。',
        '1. 每通過一關都能獲得寶石。只有獲勝才消耗挑戰次數。',
        '1. Every stage holds a gem. Only a win uses up an attempt.',
      ),
      say(
        '2. 挑战次数和每日奖励每天0点刷新。',
        '2. 挑戰次數和每日獎勵每天0點刷新。',
        '2. Attempts and the daily gift come back at midnight.',
      ),
      say(
        '3. 矿洞走得越深，每日奖励、商店和挖宝里的宝石就越好。',
        '3. 礦洞走得越深，每日獎勵、商店和挖寶裡的寶石就越好。',
        '3. The deeper you go, the better the daily gift, the shop and the draw.',
      ),
      say(
        '4. 保底宝石为3级，星级为当前可得的最高星级。',
        '4. 保底寶石為3級，星級為目前可得的最高星級。',
        '4. A lucky gem is of level 3 and has the most stars that you can draw.',
      ),
    ],
  },
}
