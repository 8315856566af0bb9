/*
 * Sets up the trial tower: its weekly opening, the layers with their monsters and rewards, ranking
 * prizes, and the relics with the slots they are worn in. Floors and relics come from their own
 * modules and are turned into records keyed by layer number or relic id. `describe` words a
 * relic's gains, and `tier` shapes a band of ranks.
 */
import { MultTitleType } from '../../../../src/declarations/features/titles'
import { MAX_EQUIP_NUM } from '../../../../src/declarations/features/tower'
import { MoneyID } from '../../../../src/declarations/money'
import { type Language, say, type Words } from '../../../kit/recipe'
import { honors } from '../../../titles/titles'
import { floors, GOLD_FEATHER, HEART, KEY, type Reward } from '../../../tower/floors'
import { SLOTS } from '../../../tower/layout'
import { type Relic, relics } from '../../../tower/relics'
import words from '../../../tower/words'
import attributes from '../config_attr_common'

type Moment = [week_day: number, hour: number, minute: number]

function describe({ gains }: Relic): Words {
  // A negative percent brings its own minus, so a sign is added to gains above zero only.
  const list = (language: Language) =>
    gains.map(([type, percent]) => `${attributes.attr_name[type]![language]} ${percent > 0 ? '+' : ''}${percent}%`)
  return say(`每级：${list('zh').join('，')}`, `每級：${list('tw').join('，')}`, `Per level: ${list('en').join(', ')}`)
}

const title: Reward = [honors[MultTitleType.MTT_TRIAL_TOWER]!.item_id, 1]
/**
 * Both ends of a band are included, and the next has to begin at `last` + 1. Extra rewards come
 * before the three standard ones, so the title leads the list for ranks 1 to 3.
 */
const tier = (first: number, last: number, shells: number, keys: number, feathers: number, ...more: Reward[]) => ({
  rank: first === last ? `${first}` : `${first}-${last}`,
  last,
  reward: [...more, [MoneyID.Gold, shells], [KEY, keys], [GOLD_FEATHER, feathers]] as Reward[],
})

/**
 * Opens on Monday at 5:00 and closes on Sunday at 22:00, so the closing day has the lower number.
 * Layers count from 1: the first floor gets key 1. Relic slots fill row by row.
 */
export default {
  /** Sunday is 0. */
  activity_start_time: [1, 5, 0] as Moment,
  activity_end_time: [0, 22, 0] as Moment,
  layer_info: Object.fromEntries(floors.map(({ reward, monster_id }, index) => [index + 1, { reward, monster_id }])),
  /** A jump ends so many layers below the best ever. */
  entrust_layer_diff: 5,
  entrust_need_gold: 30,
  challenge_coin_info: { item_id: HEART, buy_get_num: 1, need_gold: 20, can_buy_times: 5 },
  trial_coin_id: KEY,
  rank_show_num: 50,
  rank_reward: [
    tier(1, 1, 500, 1000, 10, title),
    tier(2, 2, 400, 800, 8, title),
    tier(3, 3, 300, 600, 6, title),
    tier(4, 10, 200, 400, 4),
    tier(11, 20, 150, 300, 3),
    tier(21, 50, 100, 200, 2),
    tier(51, 99, 50, 100, 1),
  ],
  equip_info: Object.fromEntries(
    Object.entries(relics).map(([id, relic]) => [
      id,
      { name: relic.name, desc: describe(relic), skin: `res/icon/trialtower/relic_${id}.png`, quality: relic.quality },
    ]),
  ),
  equip_max_level: 5,
  original_equip_pos_num: 4,
  equip_pos_buy_info: [50, 100, 200, 400].map((price): Reward => [KEY, price]),
  effect_pos: Array.from({ length: MAX_EQUIP_NUM }, (_, slot): [x: number, y: number] => [
    SLOTS.x + 49 + SLOTS.stepX * (slot % SLOTS.columns),
    SLOTS.y + 50 + SLOTS.stepY * Math.floor(slot / SLOTS.columns),
  ]),
  words,
}
