import { say, type Words } from '../../../assets/kit/recipe'
import { levelOf } from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/config_kaifu_rank'
import { NO_INDEX, RACE_ICONS, type RaceTheme, ThemesOf } from '../../../src/declarations/features/rank_race'
import { RewardStatus } from '../../../src/declarations/features/welfare'
import type { Game } from '../../game'
import { type Good, sumsOf } from '../economy/goods'
import { perPeriod, serverDay } from '../schedule/days'
import { sendMail } from '../social/mail'

export type Theme = RaceTheme<Words>

/** All by their index in the theme. */
interface Runner {
  /** The value that the client knows. */
  told: number
  targets: RewardStatus[]
  gifts: number[]
  /** A slot whose levels are all claimed stands one past its last. */
  tasks: { progress: number; level: number }[]
  /** Won and not yet collected. */
  prize: number
  /** Draws in a row without a headline prize. */
  blanks: number
  drawn: number[]
  /** The latest first. */
  records: [prize: number, time: number][]
}

export const REASON = 'KaifuRank'

const LEFT_OVER = {
  title: say('冲榜未领取的奖励', '衝榜未領取的獎勵', 'Left over from the race'),
  text: say(
    '本轮冲榜已经结束，这些是你还没有领取的奖励。',
    '本輪衝榜已經結束，這些是你還沒有領取的獎勵。',
    'The race is over. Here is what you had earned and not yet claimed.',
  ),
}

const themesOf = (game: Game): Theme[] => ThemesOf(table, game.opened)
const placeOn = (game: Game, day: number) =>
  themesOf(game).findIndex(([, , [first, last]]) => first <= day && day <= last)

/** The race of today, or of another of the server's days. */
export const themeOf = (game: Game, day = serverDay(game)): Theme | undefined => themesOf(game)[placeOn(game, day)]

export const areAllRun = (game: Game): boolean => themesOf(game).every(([, , [, last]]) => last < serverDay(game))

/** The level from which a role takes part. */
export const levelFor = ([type]: Theme): number => levelOf(RACE_ICONS[type]!)

/** A role's part in the running race. */
export const runner = perPeriod<Runner>(
  'rankRace',
  ({ game }) => placeOn(game, serverDay(game)),
  () => ({ told: 0, targets: [], gifts: [], tasks: [], prize: NO_INDEX, blanks: 0, drawn: [], records: [] }),
  (role, old, place) => {
    const theme = themesOf(role.game)[place]
    const goods = theme && role.level >= levelFor(theme) ? [...sumsOf(unclaimed(theme, old))] : []
    if (goods.length) sendMail(role, { ...LEFT_OVER, goods })
  },
)

function unclaimed([, , , , targets, , draw, slots]: Theme, own: Runner): Good[] {
  const [id, num] = draw?.[2][own.prize] ?? []
  const reached = slots.flatMap((levels, slot) => {
    const { level = 0, progress = 0 } = own.tasks[slot] ?? {}
    return levels.slice(level).filter(([[, , target]]) => progress >= target)
  })
  return [
    ...targets.flatMap(([, , rewards], index) => (own.targets[index] === RewardStatus.RS_CAN_GET ? rewards : [])),
    ...reached.flatMap(([, rewards]) => rewards),
    ...(id && num ? [[id, num] as const] : []),
  ]
}
