/*
 * Lists what can happen on the market: which ware is hit, how far its price moves, and the two
 * texts that tell of it. Every ware has two events, a rise followed by a fall. The dearer the
 * ware, the smaller its rise, from 2.1 for mangoes down to 1.55 for drums, and the falls grow no
 * deeper along the way either. The last round's news stands outside the list and takes the number
 * just behind it, so events and last call can share one numbering.
 */
import { say, type Words } from '../kit/recipe'
import { CHEESE, DRUMS, MANGOES, PEPPERS, POTTERY, SALT, TEA, type Ware, WOOL } from './goods'

/** Something that moves one price for one round. Its gossip goes round a round before its news. */
export interface MarketEvent {
  /**
   * The very object from the goods, not a copy, so its id, usual price and name come along with
   * the event.
   */
  ware: Ware
  /** The price that it brings, as a multiple of the usual one. */
  factor: number
  /**
   * Hints at what is coming without giving a figure or saying outright that the price will rise or
   * fall; the player has to work that out.
   */
  gossip: Words
  /**
   * States the outcome, so it must agree with the factor: the texts of a rise end with an
   * exclamation mark and those of a fall with a full stop.
   */
  news: Words
}

/**
 * Takes its arguments in the order cause, size, hint, outcome. Gossip and news have the same type,
 * so the compiler can't tell when they are swapped.
 */
const event = (ware: Ware, factor: number, gossip: Words, news: Words): MarketEvent => ({ ware, factor, gossip, news })

/**
 * The factor applies to the usual price, not to the current one. Mangoes usually cost 40, so the
 * frost brings them to 84 and the harvest to 22; drums at 200 go to 310 or 140. An event is known
 * by its place here, and with these 16 entries LAST_CALL is 16. Putting one in the middle
 * renumbers all that follow, and any change of length moves LAST_CALL, which is no valid index
 * into this list.
 */
export const events = [
  event(
    MANGOES,
    2.1,
    say(
      '听说一场霜冻正逼近芒果林……',
      '聽說一場霜凍正逼近芒果林……',
      'They say a hard frost is creeping toward the mango groves…',
    ),
    say('霜冻毁了果园，芒果暴涨！', '霜凍毀了果園，芒果暴漲！', 'Frost in the groves: mangoes soar!'),
  ),
  event(
    MANGOES,
    0.55,
    say(
      '芒果树都快被果子压弯了……',
      '芒果樹都快被果子壓彎了……',
      'I hear the mango trees are bending under their fruit…',
    ),
    say('芒果大丰收，价格大跌。', '芒果大豐收，價格大跌。', 'Huge harvest: mangoes slump.'),
  ),
  event(
    SALT,
    2,
    say('乌云正在盐田上空聚集……', '烏雲正在鹽田上空聚集……', 'Black rain clouds are gathering over the salt pans…'),
    say('暴雨冲了盐田，海盐暴涨！', '暴雨沖了鹽田，海鹽暴漲！', 'Rain floods the pans: salt soars!'),
  ),
  event(
    SALT,
    0.55,
    say('十艘运盐船就要靠岸了……', '十艘運鹽船就要靠岸了……', 'Ten ships full of salt have been sighted off the coast…'),
    say('盐船到港，海盐大跌。', '鹽船到港，海鹽大跌。', 'The fleet is in: salt slumps.'),
  ),
  event(
    CHEESE,
    1.9,
    say(
      '有人看见一群老鼠溜向奶酪窖……',
      '有人看見一群老鼠溜向起司窖……',
      'A horde of mice was seen heading for the cheese cellars…',
    ),
    say('老鼠吃空地窖，奶酪暴涨！', '老鼠吃空地窖，起司暴漲！', 'Mice ate the stores: cheese soars!'),
  ),
  event(
    CHEESE,
    0.6,
    say(
      '今年牛奶多得家家都在做奶酪……',
      '今年牛奶多得家家都在做起司……',
      'There is so much milk that every farm is making cheese…',
    ),
    say('奶酪堆成了山，价格大跌。', '起司堆成了山，價格大跌。', 'Cellars overflow: cheese slumps.'),
  ),
  event(
    WOOL,
    1.8,
    say(
      '萨满说寒潮将至，人人都缺羊毛衫……',
      '薩滿說寒潮將至，人人都缺羊毛衫……',
      'The shaman feels snow coming, and nobody has a wool coat…',
    ),
    say('大雪来袭，羊毛暴涨！', '大雪來襲，羊毛暴漲！', 'Snow has fallen: wool soars!'),
  ),
  event(
    WOOL,
    0.6,
    say(
      '牧羊人都在磨剪刀，准备剪羊毛……',
      '牧羊人都在磨剪刀，準備剪羊毛……',
      'All the shepherds are sharpening their wool shears…',
    ),
    say('剪毛季到了，羊毛大跌。', '剪毛季到了，羊毛大跌。', 'Shearing day: wool slumps.'),
  ),
  event(
    POTTERY,
    1.75,
    say(
      '一头猛犸正朝陶器街走去……',
      '一頭猛獁正朝陶器街走去……',
      'A very clumsy mammoth is strolling toward Pottery Lane…',
    ),
    say('猛犸踩碎了陶罐，陶器暴涨！', '猛獁踩碎了陶罐，陶器暴漲！', 'All pots smashed: pottery soars!'),
  ),
  event(
    POTTERY,
    0.65,
    say('村里新建的三座陶窑快点火了……', '村裡新建的三座陶窯快點火了……', 'Three new pottery kilns are about to be lit…'),
    say('新窑出货，陶器大跌。', '新窯出貨，陶器大跌。', 'The kilns deliver: pottery slumps.'),
  ),
  event(
    PEPPERS,
    1.7,
    say('酋长想办一场吃辣椒大赛……', '酋長想辦一場吃辣椒大賽……', 'The chief is planning a great pepper-eating contest…'),
    say('吃辣大赛开幕，辣椒暴涨！', '吃辣大賽開幕，辣椒暴漲！', 'The contest is on: peppers soar!'),
  ),
  event(
    PEPPERS,
    0.65,
    say(
      '巫医要劝大家别再吃辣椒了……',
      '巫醫要勸大家別再吃辣椒了……',
      'The healer is going to warn everyone off hot peppers…',
    ),
    say('人人忌口，辣椒大跌。', '人人忌口，辣椒大跌。', 'All eat mild food: peppers slump.'),
  ),
  event(
    TEA,
    1.6,
    say(
      '茶马古道上的吊桥快撑不住了……',
      '茶馬古道上的吊橋快撐不住了……',
      "The old bridge on the tea road won't hold much longer…",
    ),
    say('吊桥断了，茶叶暴涨！', '吊橋斷了，茶葉暴漲！', 'The bridge is down: tea soars!'),
  ),
  event(
    TEA,
    0.7,
    say(
      '一百头骆驼正驮着茶叶赶来……',
      '一百頭駱駝正馱著茶葉趕來……',
      'A hundred camels loaded with tea are on their way here…',
    ),
    say('驼队进城，茶叶大跌。', '駝隊進城，茶葉大跌。', 'The caravan is here: tea slumps.'),
  ),
  event(
    DRUMS,
    1.55,
    say(
      '月圆舞会快到了，鼓还远远不够……',
      '月圓舞會快到了，鼓還遠遠不夠……',
      'The Moon Dance is near, and there are hardly any drums…',
    ),
    say('舞会开场，皮鼓暴涨！', '舞會開場，皮鼓暴漲！', 'The dance is on: drums soar!'),
  ),
  event(
    DRUMS,
    0.7,
    say(
      '酋长被鼓声吵得三夜没合眼……',
      '酋長被鼓聲吵得三夜沒闔眼……',
      "The chief hasn't slept for three nights because of the drums…",
    ),
    say('酋长禁止击鼓，皮鼓大跌。', '酋長禁止擊鼓，皮鼓大跌。', 'A ban on noise: drums slump.'),
  ),
]

/** News of every last round, which moves no price. */
export const lastCall = say(
  '最后一轮！余货将按现价自动卖出。',
  '最後一輪！餘貨將按現價自動賣出。',
  'Last round! What you still hold will be sold for you at these prices.',
)
/** Its place behind the events. */
export const LAST_CALL = events.length
