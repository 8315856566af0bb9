/*
 * Builds one table from item id to item out of two sources. The purses are generated: each list of
 * amounts becomes a run of consecutive ids, and Object.fromEntries turns the resulting pairs into
 * an object. The other entries are written out one by one and follow the spread, so one of them
 * would replace a purse that had the same id. Entries that name no subtype become NPMIT_NOLOGIC in
 * item; the others name the kind by which they can be told apart, such as bait, chest or coins.
 */
import { ItemNologicSubType as Kind } from '../../src/declarations/items'
import { say, type Words } from '../kit/recipe'
import { type Item, type Items, item } from './item'

/** Purses show how much is in them, not how many there are. */
const purses = (
  first: number,
  icon: string,
  name: Words,
  desc: Words,
  kind: Kind,
  values: number[],
): [number, Item][] => values.map((value, i) => [first + i, item(`${icon}_${i}`, 2 + i, name, desc, kind, value)])

/** What a bag holds, apart from what single features add in files of their own. */
const goods: Items = {
  ...Object.fromEntries([
    ...purses(
      2207,
      'coin_purse',
      say('金币袋', '金幣袋', 'Coin purse'),
      say('装满金币的袋子，到手就入账。', '裝滿金幣的袋子，到手就入帳。', 'Heavy with coins. They are yours at once.'),
      Kind.NPMIT_COIN,
      [1000, 5000, 10_000, 50_000],
    ),
    ...purses(
      2272,
      'gem_purse',
      say('贝壳袋', '貝殼袋', 'Pouch of shells'),
      say('哗啦作响的袋子，到手就入账。', '嘩啦作響的袋子，到手就入帳。', 'It rattles. The shells are yours at once.'),
      Kind.NPMIT_GOLD,
      [10, 50, 100, 500],
    ),
  ]),
  2027: item(
    2027,
    1,
    say('香浓奶酪', '香濃起司', 'Tasty cheese'),
    say(
      '最普通的诱饵，谁都忍不住过来闻一闻。',
      '最普通的誘餌，誰都忍不住過來聞一聞。',
      'The common bait. Nobody walks past it.',
    ),
    Kind.NPMIT_HUNTING_BAIT,
  ),
  3001: item(
    'chest',
    3,
    say('宝箱', '寶箱', 'Chest'),
    say('打开就有一件新装备！', '打開就有一件新裝備！', 'Every chest holds an item of equipment!'),
    Kind.NPMIT_BOX,
  ),
  3002: item(
    'speed_up',
    3,
    say('沙漏', '沙漏', 'Hourglass'),
    say(
      '让宝箱或兽园升级快上五分钟。',
      '讓寶箱或獸園升級快上五分鐘。',
      'Takes five minutes off a chest or paddock upgrade.',
    ),
  ),
  3004: item(
    'arena_ticket',
    3,
    say('竞技场门票', '競技場門票', 'Arena ticket'),
    say('在竞技场里多挑战一次。', '在競技場裡多挑戰一次。', 'One more fight in the Arena.'),
  ),
  3005: item(
    'cross_ticket',
    4,
    say('荣耀竞技场门票', '榮耀競技場門票', 'Honor ticket'),
    say(
      '在荣耀竞技场里多挑战一次。每天补满，点门票旁的加号还能再买。',
      '在榮耀競技場裡多挑戰一次。每天補滿，點門票旁的加號還能再買。',
      'One more fight in the Honor Arena. Tickets are refilled each day, and the plus beside them buys more.',
    ),
  ),
  3006: item(
    'exp',
    3,
    say('经验', '經驗', 'Experience'),
    say('冒险让人成长。', '冒險讓人成長。', 'Adventures make you grow.'),
    Kind.NPMIT_ROLE_ADD_EXP,
  ),
  3007: item(
    'name_card',
    3,
    say('改名卡', '改名卡', 'Name card'),
    say('换一个响亮的新名字。', '換一個響亮的新名字。', 'A new name for a new you.'),
  ),
  3008: item(
    'soul_fire',
    4,
    say('魂火', '魂火', 'Soul fire'),
    say('为装备注灵的蓝色火焰。', '為裝備注靈的藍色火焰。', 'The blue flame that gives equipment a soul.'),
  ),
  3009: item(
    'soul',
    3,
    say('小幽灵', '小幽靈', 'Little ghost'),
    say('三只小幽灵可以凝成一团魂火。', '三隻小幽靈可以凝成一團魂火。', 'Three of them make one soul fire.'),
  ),
  3010: item(
    'feather',
    2,
    say('白羽', '白羽', 'White feather'),
    say('提升翅膀等级的材料。', '提升翅膀等級的材料。', 'Raises the level of your wings.'),
  ),
  3011: item(
    'gold_feather',
    4,
    say('金羽', '金羽', 'Golden feather'),
    say('翅膀突破时必不可少。', '翅膀突破時必不可少。', 'Your wings need it to break through.'),
  ),
  3012: item(
    'saddle',
    4,
    say('骑士马鞍', '騎士馬鞍', "Rider's saddle"),
    say('驯服新坐骑的秘诀。', '馴服新坐騎的秘訣。', 'The secret of taming a new mount.'),
  ),
  3013: item(
    'horseshoe',
    3,
    say('幸运蹄铁', '幸運蹄鐵', 'Lucky horseshoe'),
    say('坐骑进阶时用的蹄铁。', '坐騎進階時用的蹄鐵。', 'A mount needs it to advance.'),
  ),
  3014: item(
    3014,
    1,
    say('木材', '木材', 'Wood'),
    say(
      '家园里砍来的木头，用来建造农场和升级建筑。',
      '家園裡砍來的木頭，用來建造農場和升級建築。',
      'Good timber, gathered at your hut. For the farm and its buildings.',
    ),
  ),
  3015: item(
    'stone',
    1,
    say('石料', '石料', 'Stone'),
    say(
      '家园里采来的石头，用来升级家园和建造农场。',
      '家園裡採來的石頭，用來升級家園和建造農場。',
      'Good stone, gathered at your hut. For the hut itself and the farm.',
    ),
  ),
  3017: item(
    'totem',
    3,
    say('万能碎片', '萬能碎片', 'Totem shard'),
    say(
      '升级图腾时，可代替任意图腾的碎片。',
      '升級圖騰時，可代替任意圖騰的碎片。',
      'Stands in for a fragment of any totem that you upgrade.',
    ),
  ),
  3018: item(
    'star_dust',
    3,
    say('星尘', '星塵', 'Star dust'),
    say('用来购买和转换星石。', '用來購買和轉換星石。', 'Buys and converts runestones.'),
  ),
  3019: item(
    'dice',
    3,
    say('夺宝骰子', '奪寶骰子', 'Treasure die'),
    say('在夺宝岛上前进。', '在奪寶島上前進。', 'Moves you across the treasure island.'),
  ),
  15002: item(
    15002,
    3,
    say('成堆金币', '成堆金幣', 'Heap of coins'),
    say('一大堆金币，买到就入账。', '一大堆金幣，買到就入帳。', 'So many coins that they come by the heap.'),
    Kind.NPMIT_COIN,
  ),
  30000: item(
    'parcel',
    3,
    say('包裹', '包裹', 'Parcel'),
    say('里面不止一件东西。', '裡面不止一件東西。', 'It holds more than one thing.'),
  ),
}
/**
 * In a purse, the place of an amount in its list sets the id, icon and quality together: 5000
 * coins are the second amount, so they get id 2208, icon coin_purse_1 and quality 3. New amounts
 * belong at the end, since one inserted earlier would shift the ids of those after it. The coin
 * purses end at 2210 and the shell purses at 2275. The heap of coins, 15002, shares the subtype of
 * the coin purses but has no value. Ids 3008 and 3009 are repeated as SOUL_FIRE and SOUL in
 * souls.ts and have to change together with them.
 */
export default goods
