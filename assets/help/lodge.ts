/*
 * Explains rare beasts in one help page, from meeting and taming them to raising their level.
 */
import { say } from '../kit/recipe'

/**
 * Attributes come from all tamed beasts, but skills just from the three or fewer that are
 * deployed. A kind tamed again becomes shards and not a second beast. Ten levels take two
 * breakthroughs.
 */
export default {
  QT_RARE_BEAST: {
    title: say('珍兽说明', '珍獸說明', 'About Rare Beasts'),
    content: [
      say(
        '1. 狩猎时偶尔会遇到珍兽，越远的猎场种类越多。奶油蛋糕能把它们引来。',
        '1. 狩獵時偶爾會遇到珍獸，越遠的獵場種類越多。奶油蛋糕能把牠們引來。',
        '1. Now and then a rare beast takes the bait. Later grounds have more kinds, and cream cake draws them.',
      ),
      say(
        '2. 每只驯服的珍兽都会给你属性。上阵的珍兽（最多三只）还会在战斗开始时施放技能。',
        '2. 每隻馴服的珍獸都會給你屬性。上陣的珍獸（最多三隻）還會在戰鬥開始時施放技能。',
        '2. Every tamed beast lends you its attributes. Up to three deployed beasts also use their skills when a fight begins.',
      ),
      say(
        '3. 再次驯服同一种珍兽会得到它的碎片，用来升级。',
        '3. 再次馴服同一種珍獸會得到牠的碎片，用來升級。',
        '3. Taming a kind that you own brings its shards, which raise its level.',
      ),
      say(
        '4. 每5级需要用荒野之心突破，突破会提升星级和技能。',
        '4. 每5級需要用荒野之心突破，突破會提升星級和技能。',
        '4. Every 5 levels it breaks through with wild hearts, and gains a star and a stronger skill.',
      ),
    ],
  },
}
