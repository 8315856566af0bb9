/*
 * Builds the field boss tables from the tower's list of bosses, so a boss added there gets its
 * rewards, pictures, unlock level and name here. The rewards grow with a boss's place in that
 * list, while the other tables are keyed by its id. Moving a boss within the list therefore
 * changes its rewards but not its looks.
 */
import { BossWord as W } from '../../../../src/declarations/features/field_boss'
import { MoneyID } from '../../../../src/declarations/money'
import { lacking } from '../../../kit/left'
import { say, type Words } from '../../../kit/recipe'
import { bosses } from '../../../tower/bosses'
import { CHEST, type Reward } from '../../../tower/floors'
import { rich } from '../../../tower/rich'

type Boss = [id: number, rewards: Reward[], mop_up_rewards: Reward[], mop_up_prices: number[]]
type Avatar = [picture: string, base: string, flag: string, color: string, size: number, ink: string, stroke: number]

const SOUL_FIRE = 3008
/** The free ones come first: the screen shows the last price for a free one that follows it. */
const PRICES = [0, 0, 20, 50]

/**
 * Makes a table with one entry per boss, keyed by id; if two bosses had the same id, the later
 * would win.
 */
const byBoss = <T>(value: (boss: (typeof bosses)[number]) => T) =>
  Object.fromEntries(bosses.map(boss => [boss.id, value(boss)]))

/**
 * The third boss, index 2, gives 140 gold and 50 SOUL_FIRE, and a sweep of it 30 CHEST and 16
 * SOUL_FIRE. In field_boss_words names and BossWord texts share one set of keys, so an id equal to
 * a BossWord would lose its name.
 */
export default {
  field_boss: {
    boss_info: bosses.map(
      ({ id }, index): Boss => [
        id,
        [
          [MoneyID.Gold, 100 + 20 * index],
          [SOUL_FIRE, 30 + 10 * index],
        ],
        [
          [CHEST, 20 + 5 * index],
          [SOUL_FIRE, 10 + 3 * index],
        ],
        PRICES,
      ],
    ),
  },
  field_boss_avatar: byBoss(
    ({ id }): Avatar => [`boss_${id}.png`, `base_${id}.png`, `flag_${id}.png`, '#fffbea', 26, '#4e2a12', 5],
  ),
  field_boss_unlock_level: byBoss(({ level }) => level),
  field_boss_words: {
    ...byBoss(({ name }) => name),
    [W.Rewards]: say('扫荡可获得', '掃蕩可獲得', 'Each sweep brings'),
    [W.ResetNote]: rich(20, say('次数每日[0:00]重置', '次數每日[0:00]重置', 'Sweeps return at [0:00] each day')),
    [W.MopUpsLeft]: rich(24, say('今日剩余[{p0}]次', '今日剩餘[{p0}]次', '[{p0}] left today')),
    [W.MopUpTitle]: say('扫荡', '掃蕩', 'Sweep'),
    [W.NoGold]: lacking('0'),
    [W.NoMopUps]: say('今日扫荡次数已用完', '今日掃蕩次數已用完', 'No sweeps left today'),
    [W.NeedLevel]: say('{0}级解锁', '{0}級解鎖', 'From Lv.{0}'),
    [W.Beaten]: say('已击败', '已擊敗', 'Beaten'),
  } as Record<number, Words>,
  gem_id: MoneyID.Gold,
}
