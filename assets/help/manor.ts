/*
 * Holds the help pages for the hut and for its treasure pools. Carts link the two: workers pull
 * them home at the cost of energy, and each one that arrives adds shells to the pool being filled.
 */
import { say } from '../kit/recipe'

/**
 * A raid with 3 workers on each side goes to the owner, so a raider needs at least one more. The
 * pools fill one after another, and the next starts once the full one is claimed. The second key
 * has no QT_ prefix, so look it up as it stands.
 */
export default {
  QT_MANOR_HOME: {
    title: say('家园说明', '家園說明', 'About Your Hut'),
    content: [
      say(
        '1. 工人越多，车走得越快。你不在时他们也会继续拉。',
        '1. 工人越多，車走得越快。你不在時他們也會繼續拉。',
        '1. More workers pull a cart faster. They go on while you are away.',
      ),
      say(
        '2. 争夺时车往人多的一边走，人数相同算主人赢。',
        '2. 爭奪時車往人多的一邊走，人數相同算主人贏。',
        '2. In a raid the cart rolls to the side with more workers. The owner wins a tie.',
      ),
      say(
        '3. 每拉回一辆车都会消耗体力，越累越慢。体力每天0点恢复。',
        '3. 每拉回一輛車都會消耗體力，越累越慢。體力每天0點恢復。',
        '3. Each cart brought home costs energy, and tired workers are slow. Their energy returns at midnight.',
      ),
      say(
        '4. 家园等级越高，来的车越好，建筑也能升得更高。',
        '4. 家園等級越高，來的車越好，建築也能升得更高。',
        '4. A higher hut level brings better carts and allows higher buildings.',
      ),
    ],
  },
  MANOR_TREASURE_POOL: {
    title: say('聚宝盆说明', '聚寶盆說明', 'About the Pools'),
    content: [
      say(
        '1. 每拉回一辆车，当前的聚宝盆就多一些贝壳。',
        '1. 每拉回一輛車，目前的聚寶盆就多一些貝殼。',
        '1. Each cart you bring home adds shells to the current pool.',
      ),
      say(
        '2. 装满后可以领取：第一个免费，后两个需要购买。',
        '2. 裝滿後可以領取：第一個免費，後兩個需要購買。',
        '2. A full pool can be emptied: the first for free, the other two for the price shown.',
      ),
      say(
        '3. 领取以后，下一个聚宝盆开始积攒。',
        '3. 領取以後，下一個聚寶盆開始累積。',
        '3. Then the next pool begins to fill.',
      ),
    ],
  },
}
