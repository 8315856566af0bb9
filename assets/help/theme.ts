/*
 * Builds a page of prize odds for each draw from its reward pool, and adds the written rules of
 * the draw. All of it is worked out once, as the module loads.
 */
import goods from '../items/goods'
import type { Items } from '../items/item'
import money from '../items/money'
import mounts from '../items/mounts'
import souls from '../items/souls'
import suits from '../items/suits'
import wings from '../items/wings'
import { say } from '../kit/recipe'
import { draws } from '../theme/definitions'
import { GUARANTEE } from '../theme/themes'

/**
 * Where two lists share an id, the later one wins.
 */
const items: Items = { ...goods, ...money, ...mounts, ...souls, ...suits, ...wings }

const pools = draws.map(({ theme_type, reward_pool }) => {
  // Adds up the fourth place of each entry. An empty pool gives 0, but then there are no lines to
  // divide by it.
  const total = reward_pool.reduce((sum, [, , , weight]) => sum + weight, 0)
  const lines = reward_pool.map(([, id, num, weight]) => {
    // An id found in none of the lists throws here.
    const { zh, tw, en } = items[id]!.name
    // Weights 1, 3 and 6 give 10.0%, 30.0% and 60.0%. Rounding can make a page add up to 99.9%.
    // Looks already owned aren't taken into account.
    const odds = `${((100 * weight) / total).toFixed(1)}%`
    return say(`${zh} ×${num}：${odds}`, `${tw} ×${num}：${odds}`, `${en} ×${num}: ${odds}`)
  })
  return [
    `QT_ACTIVITY_THEME_DRAW_POOL_${theme_type}`,
    { title: say('奖池概率', '獎池機率', 'Prizes and Odds'), content: lines },
  ]
})

export default {
  ...Object.fromEntries(pools),
  QT_ACTIVITY_THEME_DRAW: {
    title: say('抽奖说明', '抽獎說明', 'About the Draw'),
    content: [
      say(
        '1. 每次抽奖消耗一株幸运草。任务、签到和礼包都能获得幸运草。',
        '1. 每次抽獎消耗一株幸運草。任務、簽到和禮包都能獲得幸運草。',
        '1. Each draw takes one lucky clover. Tasks, sign-ins and packs bring more.',
      ),
      say(
        `2. 最多${GUARANTEE}次必得大奖：展示的外观之一，或一大笔贝壳。获得大奖或庆典结束后重新计数。`,
        `2. 最多${GUARANTEE}次必得大獎：展示的外觀之一，或一大筆貝殼。獲得大獎或慶典結束後重新計數。`,
        `2. A grand prize comes within ${GUARANTEE} draws: one of the looks on show, or a heap of shells. The count starts again with each grand prize and each festival.`,
      ),
      say(
        '3. 已拥有的外观不会再抽到，其余奖品的概率随之提高。',
        '3. 已擁有的外觀不會再抽到，其餘獎品的機率隨之提高。',
        '3. A look that you own leaves the pool, and the odds of all other prizes rise.',
      ),
      say(
        '4. 没用完的幸运草可以留到下一次庆典。',
        '4. 沒用完的幸運草可以留到下一次慶典。',
        '4. Clovers that you have left keep for the next festival.',
      ),
    ],
  },
}
