/*
 * Builds the flat list of animals that can be hunted from a compact table with one group of rows
 * for each ground. No id is written in the table: it follows from the place of a row once all
 * groups are joined, so the order of the rows is part of the data. `told` turns the piped texts of
 * a row into three languages. `avatarOf` and `rigOf` go the other way, from an id back to the
 * number and the name of a skeleton.
 */
import { AnimalType } from '../../src/declarations/features/hunting'
import { say, type Words } from '../kit/recipe'

/**
 * Taken out of the enum so that the rows can name a type in one word and still fit on a line.
 */
const { Small, Medium, Large, Bird, Critter } = AnimalType

/**
 * A row after it has been unpacked: the texts are split into languages, and the id and the ground
 * are worked out from where the row stands. `ground` counts from 0, so the animals of the first
 * group have 0 and those of the last have 4.
 */
export interface Species {
  /**
   * Counts on from 7001 through all grounds without a gap. The crocodile is the seventh row of the
   * second group, after twelve rows of the first, and gets 7001 + 12 + 6 = 7019. A row that is
   * inserted, removed or moved shifts the ids of all rows behind it, and with them the skeleton
   * names and whatever ids are written out elsewhere, as in the goals of the grounds. A new animal
   * keeps the old ids intact only at the very end of the last group.
   */
  id: number
  /** Where it lives. */
  ground: number
  /** In the coloured icon set. */
  picture: string
  /**
   * 0 unless the row ends with an extra number, as those of the shrimp (190), the lobster (230)
   * and the butterfly (200) do.
   */
  hue: number
  /**
   * What a bait for one type and a goal for one type are matched against, so a change here also
   * changes which bait suits the animal.
   */
  subtype: AnimalType
  /**
   * Runs from 0 to 6 in the table. The bait that draws from quality 3 on is meant for the deer (3)
   * but not for the spotted cow (2).
   */
  quality: number
  /** Of an ordinary one, in centimetres. */
  size: number
  /**
   * Both texts come from one piped string each, in the order that `told` expects.
   */
  name: Words
  desc: Words
}

/** Names and descriptions stand as "simplified|traditional|English". */
type Row = [picture: string, type: AnimalType, quality: number, size: number, name: string, desc: string, hue?: number]

// biome-ignore format: one animal a line
const byGround: Row[][] = [
  [
    ['mouse', Small, 0, 12, '田鼠|田鼠|Field Mouse', '闻到奶酪就什么都忘了。|聞到起司就什麼都忘了。|One whiff of cheese and it forgets every lesson.'],
    ['rabbit', Small, 0, 42, '野兔|野兔|Hare', '耳朵总比身子先露出草丛。|耳朵總比身子先露出草叢。|Its ears always leave the grass first.'],
    ['baby-chick', Bird, 0, 9, '小黄鸡|小黃雞|Chick', '见谁都当成妈妈。|見誰都當成媽媽。|Takes anyone for its mother.'],
    ['hedgehog', Small, 1, 24, '刺猬|刺蝟|Hedgehog', '脾气很好，只是不好抱。|脾氣很好，只是不好抱。|Sweet by nature, hard to hug.'],
    ['ewe', Medium, 0, 110, '绵羊|綿羊|Sheep', '一朵会吃草的云。|一朵會吃草的雲。|A cloud that eats grass.'],
    ['rooster', Bird, 1, 55, '大公鸡|大公雞|Rooster', '坚信太阳是自己叫出来的。|堅信太陽是自己叫出來的。|Is sure that the sun waits for its call.'],
    ['pig', Medium, 1, 120, '小花猪|小花豬|Pig', '为了吃的，什么陷阱都敢进。|為了吃的，什麼陷阱都敢進。|Saw the trap. Ate anyway.'],
    ['cow', Large, 2, 220, '花斑牛|花斑牛|Spotted Cow', '每一块斑点都独一无二。|每一塊斑點都獨一無二。|No two of its spots are alike.'],
    ['deer', Medium, 3, 150, '梅花鹿|梅花鹿|Deer', '脚步轻得踩不落露珠。|腳步輕得踩不落露珠。|Steps so lightly that the dew stays put.'],
    ['horse', Large, 4, 240, '追风马|追風馬|Wild Horse', '和风赛跑，从没输过。|和風賽跑，從沒輸過。|Races the wind and has never lost.'],
    ['lady-beetle', Critter, 1, 2, '幸运瓢虫|幸運瓢蟲|Ladybug', '据说每颗星都带来一份好运。|據說每顆星都帶來一份好運。|Each of its spots is a stroke of luck.'],
    ['honeybee', Critter, 2, 3, '金蜜蜂|金蜜蜂|Honeybee', '把珍珠错当成花粉带回了家。|把珍珠錯當成花粉帶回了家。|Mistakes pearls for pollen.'],
  ],
  [
    ['turtle', Small, 0, 30, '泽龟|澤龜|Pond Turtle', '昨天就朝诱饵出发了。|昨天就朝誘餌出發了。|Set out for the bait yesterday.'],
    ['duck', Bird, 0, 52, '绿头鸭|綠頭鴨|Mallard', '水上很从容，水下很忙。|水上很從容，水下很忙。|Calm above the water, busy below.'],
    ['goose', Bird, 1, 85, '大雁|大雁|Wild Goose', '沼泽里没人敢惹它。|沼澤裡沒人敢惹牠。|Nobody in the marsh argues with it.'],
    ['beaver', Small, 1, 75, '河狸|河狸|Beaver', '觉得你的陷阱做工一般。|覺得你的陷阱做工一般。|Thinks it could build a better trap.'],
    ['otter', Small, 2, 70, '水獭|水獺|Otter', '随身带着最心爱的石头。|隨身帶著最心愛的石頭。|Never travels without its favorite pebble.'],
    ['snake', Medium, 0, 160, '芦苇蛇|蘆葦蛇|Reed Snake', '站直了就是一根芦苇。|站直了就是一根蘆葦。|Stands up straight and passes for a reed.'],
    ['crocodile', Medium, 3, 280, '鳄鱼|鱷魚|Crocodile', '那根木头刚才眨眼了。|那根木頭剛才眨眼了。|That log just blinked.'],
    ['water-buffalo', Large, 2, 260, '水牛|水牛|Water Buffalo', '泥巴浴一泡就是一天。|泥巴浴一泡就是一天。|Its mud bath lasts from dawn to dusk.'],
    ['hippopotamus', Large, 4, 350, '河马|河馬|Hippo', '一个哈欠能吞下整只篮子。|一個哈欠能吞下整個籃子。|Could swallow the basket in one yawn.'],
    ['flamingo', Bird, 5, 130, '火烈鸟|紅鶴|Flamingo', '把晚霞穿在了身上。|把晚霞穿在了身上。|Wears the sunset all day long.'],
    ['snail', Critter, 1, 6, '珍珠蜗牛|珍珠蝸牛|Pearl Snail', '全部家当都背在身上。|全部家當都背在身上。|Carries its savings on its back.'],
    ['crab', Critter, 3, 16, '红钳蟹|紅鉗蟹|Red Crab', '夹住的宝贝绝不松手。|夾住的寶貝絕不鬆手。|What it pinches, it keeps.'],
  ],
  [
    ['lizard', Small, 0, 25, '沙蜥|沙蜥|Sand Lizard', '沙子太烫，只好轮流抬脚。|沙子太燙，只好輪流抬腳。|Cools its feet two at a time.'],
    ['cat', Small, 1, 50, '沙丘猫|沙丘貓|Dune Cat', '它只是想钻进篮子里。|牠只是想鑽進籃子裡。|Only came for the basket.'],
    ['zebra', Medium, 0, 200, '斑马|斑馬|Zebra', '至今不知道自己是黑是白。|至今不知道自己是黑是白。|Still cannot decide on a color.'],
    ['kangaroo', Medium, 2, 150, '袋鼠|袋鼠|Kangaroo', '口袋里装着上次的诱饵。|口袋裡裝著上次的誘餌。|Has your last bait in its pocket.'],
    ['leopard', Medium, 4, 170, '猎豹|獵豹|Cheetah', '连影子都追不上它。|連影子都追不上牠。|Often has to wait for its shadow.'],
    ['camel', Large, 0, 280, '骆驼|駱駝|Camel', '上个月刚喝过水。|上個月剛喝過水。|Had a drink last month, thank you.'],
    ['giraffe', Large, 3, 480, '长颈鹿|長頸鹿|Giraffe', '总是第一个看见日出。|總是第一個看見日出。|Sees the sunrise before anyone else.'],
    ['elephant', Large, 5, 560, '大象|大象|Elephant', '记得每一处绿洲。|記得每一處綠洲。|Remembers the way to every oasis.'],
    ['eagle', Bird, 1, 90, '沙漠鹰|沙漠鷹|Desert Eagle', '十里之外就看见了诱饵。|十里之外就看見了誘餌。|Spotted the bait from three dunes away.'],
    ['dodo', Bird, 3, 95, '渡渡鸟|渡渡鳥|Dodo', '大家都以为它不在了。|大家都以為牠不在了。|Everyone thought it was gone.'],
    ['scorpion', Critter, 1, 14, '沙蝎|沙蠍|Scorpion', '尾巴下藏着珍珠。|尾巴下藏著珍珠。|Guards a pearl under its tail.'],
    ['beetle', Critter, 2, 7, '圣甲虫|聖甲蟲|Scarab', '推着珍珠翻过沙丘。|推著珍珠翻過沙丘。|Rolls pearls across the dunes.'],
  ],
  [
    ['rat', Small, 0, 14, '旅鼠|旅鼠|Lemming', '别人去哪儿它就去哪儿。|別人去哪裡，牠就去哪裡。|Goes wherever the others go.'],
    ['chipmunk', Small, 0, 22, '花栗鼠|花栗鼠|Chipmunk', '腮帮里装着整个冬天。|腮幫裡裝著整個冬天。|Keeps the whole winter in its cheeks.'],
    ['goat', Medium, 0, 120, '岩羊|岩羊|Cliff Goat', '平地反而不会走。|平地反而不會走。|Finds level ground confusing.'],
    ['ram', Medium, 1, 140, '盘羊|盤羊|Bighorn', '凡事都用头解决。|凡事都用頭解決。|Uses its head for every problem.'],
    ['seal', Medium, 2, 160, '海豹|海豹|Seal', '用肚皮滑过整片雪原。|用肚皮滑過整片雪原。|Crosses the snowfield on its belly.'],
    ['llama', Medium, 3, 180, '雪羊驼|雪羊駝|Snow Llama', '毛很软，脾气很硬。|毛很軟，脾氣很硬。|Soft wool, firm opinions.'],
    ['bison', Large, 3, 320, '野牛|野牛|Bison', '暴风雪也得绕着它走。|暴風雪也得繞著牠走。|Blizzards go around it.'],
    ['mammoth', Large, 6, 600, '猛犸|猛獁|Mammoth', '比这里的冰川还要古老。|比這裡的冰川還要古老。|Older than the glacier it lives on.'],
    ['penguin', Bird, 1, 70, '企鹅|企鵝|Penguin', '吃诱饵也要穿礼服。|吃誘餌也要穿禮服。|Always dresses for dinner.'],
    ['swan', Bird, 4, 140, '白天鹅|白天鵝|Swan', '落在雪上就找不到了。|落在雪上就找不到了。|Lands on the snow and disappears.'],
    ['shrimp', Critter, 1, 8, '冰湖虾|冰湖蝦|Ice Shrimp', '从冰洞里蹦出来透气。|從冰洞裡蹦出來透氣。|Hopped out of an ice hole for some air.', 190],
    ['lobster', Critter, 3, 35, '霜龙虾|霜龍蝦|Frost Lobster', '把冰珠和珍珠一起收藏。|把冰珠和珍珠一起收藏。|Collects hailstones and pearls alike.', 230],
  ],
  [
    ['skunk', Small, 0, 55, '臭鼬|臭鼬|Skunk', '请从正面打招呼。|請從正面打招呼。|Best greeted from the front.'],
    ['badger', Small, 0, 70, '狗獾|狗獾|Badger', '家里有十二个后门。|家裡有十二個後門。|Its home has twelve back doors.'],
    ['black-cat', Small, 2, 48, '夜影猫|夜影貓|Shadow Cat', '闭上眼就成了夜色。|閉上眼就成了夜色。|Shuts its eyes and becomes the night.'],
    ['monkey', Medium, 1, 75, '捞月猴|撈月猴|Moon Monkey', '还在想办法捞月亮。|還在想辦法撈月亮。|Still fishing for the moon in the pond.'],
    ['orangutan', Medium, 3, 135, '红毛猩猩|紅毛猩猩|Orangutan', '森林里最有学问的居民。|森林裡最有學問的居民。|The wisest neighbor in the wood.'],
    ['gorilla', Large, 4, 180, '银背大猩猩|銀背大猩猩|Silverback', '捶胸声能震落星星。|捶胸聲能震落星星。|Its drumming shakes the stars loose.'],
    ['tiger', Large, 6, 300, '森林虎王|森林虎王|Tiger King', '它一出现，虫鸣都停了。|牠一出現，蟲鳴都停了。|When it passes, the crickets hush.'],
    ['blackbird', Bird, 0, 45, '夜鸦|夜鴉|Raven', '知道所有人的秘密。|知道所有人的秘密。|Knows everybody’s secrets.'],
    ['owl', Bird, 2, 50, '猫头鹰|貓頭鷹|Owl', '森林的守夜人。|森林的守夜人。|The night watch of the wood.'],
    ['peacock', Bird, 5, 200, '星尾孔雀|星尾孔雀|Star Peacock', '开屏时像一片星空。|開屏時像一片星空。|Spreads a night sky of its own.'],
    ['bug', Critter, 1, 5, '萤火虫|螢火蟲|Glowworm', '靠一颗珍珠照路。|靠一顆珍珠照路。|Lights its way with a pearl.'],
    ['butterfly', Critter, 3, 18, '月光蝶|月光蝶|Moon Butterfly', '翅膀上凝着珍珠般的露水。|翅膀上凝著珍珠般的露水。|The dew on its wings turns to pearls.', 200],
  ],
]

/**
 * `species` adds a place to this number and `avatarOf` subtracts it again, so both must go on
 * using the same one. The last of the sixty rows has 7060.
 */
const FIRST_ID = 7001
/**
 * Cuts the text at each bar and passes the parts to `say` in order: 'a|b|c' becomes say('a', 'b',
 * 'c'). The cast only tells the compiler that there are three parts; nothing counts them at run
 * time. A text therefore needs exactly two bars, and no sentence may contain one of its own.
 */
export const told = (texts: string) => say(...(texts.split('|') as [string, string, string]))

/** All that comes to the bait, ground by ground. */
export const species: Species[] = byGround
  .flatMap((rows, ground) => rows.map(row => ({ row, ground })))
  .map(({ row: [picture, subtype, quality, size, name, desc, hue = 0], ground }, place) => ({
    id: FIRST_ID + place,
    ground,
    picture,
    hue,
    subtype,
    quality,
    size,
    name: told(name),
    desc: told(desc),
  }))

/** The number of its skeleton. */
export const avatarOf = (id: number): number => id - FIRST_ID + 1
/**
 * Padded to two digits: 7001 gives lw01, 7019 gives lw19 and 7060 gives lw60. Padding sets only a
 * least width, so a hundredth animal would be lw100.
 */
export const rigOf = (id: number): string => `lw${String(avatarOf(id)).padStart(2, '0')}`
