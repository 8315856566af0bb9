import { AttributeType as Attr } from '../../../../src/declarations/attributes'
import { MoneyID } from '../../../../src/declarations/money'
import type { Words } from '../../../kit/recipe'
import { chests, feathers, goldFeathers, type Reward } from '../../../offers/goods'
import { goalTexts, tiers } from '../../../titles/handbook'
import { honors, type Title, titles } from '../../../titles/titles'
import words from '../../../titles/words'
import { WIND } from '../../../wings/kinds'

/** The bonuses are in ten-thousandths, and replace those of the tier before. */
type TierReward = [title_id: number, coin_bonus: number, hunting_bonus: number, goods: Reward[]]
type Collected = [title_id: number, needs: [title_id: number, count: number], desc: Words]

/** What the three tasks of the first tier give; each later tier gives as much more. */
const TASK_GAINS = [
  [Attr.AT_HP, 200],
  [Attr.AT_ATTACK, 20],
  [Attr.AT_DEFENSE, 15],
] as const

/** The two bonuses rise in turn. */
const rewardOf = (tier: number): TierReward => [
  tier,
  500 * Math.ceil((tier + 1) / 2),
  500 * Math.floor((tier + 1) / 2),
  [
    [MoneyID.Gold, 100 + 50 * tier],
    chests(50 + 25 * tier),
    feathers(40 + 30 * tier),
    tier % 2 ? [WIND, 10 + 5 * tier] : goldFeathers(4 + tier),
  ],
]

export default {
  /** By `TitleType`. Badges name a title by its place alone, so none here is limited in time. */
  role_title_info: [titles, []] as Title[][],
  title_task: {
    task_reward: tiers.map((_, tier) => rewardOf(tier)),
    task_info: tiers.map(({ tasks }, tier) =>
      tasks.map(([goal, param1, param2 = 0], place) => {
        const [type, gain] = TASK_GAINS[place]!
        const attr: Title['attr'] = [[type, gain * (tier + 1)]]
        return { task_id: goal, param1, param2, icon_path: `res/icon/handbook/${goal}.png`, attr }
      }),
    ),
    task_desc: goalTexts,
  },
  mult_active_title: honors.map(({ won, collected }) =>
    collected.map(({ title, count }): Collected => [title.id, [won.id, count], title.obtain]),
  ),
  title_click_open_type: Object.fromEntries(honors.map(({ item_id }, mode) => [item_id, mode])),
  words,
}
