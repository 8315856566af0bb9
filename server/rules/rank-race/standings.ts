/*
 * Measures each role by the value that a race is about, and rewards it in two ways: for personal
 * targets and for its place at the end. One table of measures feeds both the rank lists, which are
 * registered on loading, and the targets kept in the role's runner state. Each deed compares the
 * current value with the one last told; a change marks newly reached targets and informs the
 * client. Reached targets wait until they are claimed, while places are paid when the race is
 * closed.
 */
import { say } from '../../../assets/kit/recipe'
import { races } from '../../../assets/opening/races'
import { levelOf } from '../../../assets/tables/config_icons'
import {
  IsPacked,
  KaifuRankType,
  NO_INDEX,
  Pack,
  RACE_ICONS,
  RankListOf,
  Unpack,
} from '../../../src/declarations/features/rank_race'
import { RewardStatus } from '../../../src/declarations/features/welfare'
import { StructSize } from '../../../src/net/StructSize'
import type { Game } from '../../game'
import type { Role } from '../../role'
import { handOver, padded } from '../economy/offers'
import { furthestPass } from '../fights/adventure'
import { boxes } from '../hero/boxes'
import { totalLevel } from '../hero/totems'
import { wings } from '../hero/wings'
import { household } from '../manor/household'
import { stable } from '../mounts/stable'
import { Refusal } from '../notices'
import { trail } from '../pets/exploring'
import { onDeed } from '../progress/deeds'
import { addRank, closeRank, findRank } from '../social/ranks'
import { levelsOf } from '../stars/sky'
import { REASON, runner, type Theme, themeOf } from './race'

const { RS_UNREACH, RS_CAN_GET, RS_ALREADY_GET } = RewardStatus
const TARGETS = StructSize.MAX_KAIFU_RANK_TARGET_NUM

/** By the theme; as the player's screens show them. */
const VALUES: ((role: Role) => number)[] = [
  furthestPass,
  role => boxes(role).level + 1,
  role => stable(role).level,
  role => Pack(wings(role).step, wings(role).level),
  role => levelsOf(role).reduce((sum, level) => sum + level, 0),
  role => household(role).level + 1,
  totalLevel,
  role => trail(role).floors,
]

// A measure's position in `VALUES` is the type of its theme, so the order there must not change.
for (const [type, measure] of VALUES.entries()) {
  addRank(RankListOf(type), role => {
    // A role below the level of the race's icon gets no value, and neither does one whose measure
    // is 0, except in the `KRT_ADVANTURE` list, which takes the number unpacked.
    if (role.level < levelOf(RACE_ICONS[type]!)) return undefined
    return type === KaifuRankType.KRT_ADVANTURE ? Unpack(measure(role)) : measure(role) || undefined
  })
}

/** Marks the targets that the role's value has reached since, and gives their indexes. A reached one stays so. */
function reach(role: Role, [type, , , , targets]: Theme): number[] {
  const own = runner(role)
  // Noting the value here is what keeps the deed handler quiet until it changes again.
  own.told = VALUES[type]!(role)
  // With targets of 5, 10 and 20, a value of 12 gives the indexes 0 and 1; a later 15 gives none,
  // as those two are marked already. Packed types have targets in two parts, which must be packed
  // like the value to be comparable.
  const reached = targets.flatMap(([value, minor], index) =>
    !own.targets[index] && own.told >= (IsPacked(type) ? Pack(value, minor) : value) ? [index] : [],
  )
  own.targets = targets.map((_, index) => (reached.includes(index) ? RS_CAN_GET : (own.targets[index] ?? RS_UNREACH)))
  return reached
}

onDeed(role => {
  const theme = role.isBot ? undefined : themeOf(role.game)
  // Deeds of all kinds arrive here, so most of the work is skipped unless the measured value has
  // moved.
  if (!theme || VALUES[theme[0]]!(role) === runner(role).told) return
  const reached = reach(role, theme)
  // A new value that reaches no target still has to be told, so one message goes out with
  // `NO_INDEX`.
  for (const index of reached.length ? reached : [NO_INDEX]) tellTarget(role, index)
})

function tellTarget(role: Role, index: number): void {
  const { told, targets } = runner(role)
  role.push(6401, 'ihh', told, index, targets[index] ?? RS_UNREACH)
}

export function tellRace(role: Role): void {
  const theme = themeOf(role.game)
  // Must run before the state is read below. The indexes it gives aren't needed, since the message
  // carries all targets.
  if (theme) reach(role, theme)
  const { told, targets } = runner(role)
  role.push(
    6400,
    `ii${'c'.repeat(TARGETS)}`,
    theme?.[0] ?? KaifuRankType.KRT_INVALID,
    told,
    ...padded(targets, TARGETS),
  )
}

export function claimTarget(role: Role, [, , , , targets]: Theme, index: number): Refusal | undefined {
  const own = runner(role)
  // An index outside the theme has no status and is refused here too.
  if (own.targets[index] !== RS_CAN_GET) return Refusal.NotNow
  // Marked before the reward is handed over, so that a target can't pay twice.
  own.targets[index] = RS_ALREADY_GET
  handOver(role, targets[index]![2], REASON)
  tellTarget(role, index)
}

/** Pays each place its band. */
export function finishRace(game: Game, [type, , , bands]: Theme): void {
  const { title } = races.find(race => race.type === type)!
  // Bands must stand in ascending order of their first place. With bands from 1, 2 and 4, place 3
  // gets the second, and every place from 4 on gets the third.
  closeRank(game, findRank(RankListOf(type))!, {
    reward: place => ({
      title,
      text: say(
        `你在${title.zh}中获得第${place}名，请收下奖励！`,
        `你在${title.tw}中獲得第${place}名，請收下獎勵！`,
        `You finished the ${title.en} in place ${place}. Here is your reward!`,
      ),
      goods: bands.findLast(([first]) => first <= place)?.[1],
    }),
  })
}
