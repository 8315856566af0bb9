/*
 * Describes three items around gems: a material for rerolling, a ticket for a draw and a currency
 * for the gem shop. Their ids come from the gem feature, so the two sides cannot drift apart.
 */
import { DUST, PICK, TOKEN } from '../gems/stones'
import { say } from '../kit/recipe'
import { type Items, item } from './item'

/**
 * None passes a subtype or value, so item marks them all as NPMIT_NOLOGIC and leaves value out.
 */
export default {
  [DUST]: item(
    'gem_dust',
    2,
    say('宝石粉尘', '寶石粉塵', 'Gem dust'),
    say(
      '洗练宝石的材料，分解宝石可以获得。',
      '洗練寶石的材料，分解寶石可以獲得。',
      'Rerolls a gem. Dismantle gems to get more.',
    ),
  ),
  [PICK]: item(
    'gem_pick',
    4,
    say('矿镐', '礦鎬', "Miner's pick"),
    say(
      '在宝石矿洞挖宝一次，矿洞每天都会赠送。',
      '在寶石礦洞挖寶一次，礦洞每天都會贈送。',
      'One draw in the Gem mine, which gives you some every day.',
    ),
  ),
  [TOKEN]: item(
    'gem_token',
    3,
    say('矿工徽记', '礦工徽記', "Miner's token"),
    say(
      '在宝石矿洞获得，可在宝石商店兑换宝石。',
      '在寶石礦洞獲得，可在寶石商店兌換寶石。',
      'Buys gems in the gem shop. Earned in the Gem mine.',
    ),
  ),
} satisfies Items
