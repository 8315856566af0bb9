/*
 * Lets a role draw prizes from an urn, upgrade totems with what it drew, and wear one of them.
 * Message 1467 names a request, which either returns a refusal or changes the state and tells the
 * client. Drawing uses up the day's free draws before candles, and each draw goes into a history
 * of limited length. Upgrades spend fragments, with shards to fill the gap, and may complete
 * suits.
 */
import { say } from '../../../assets/kit/recipe'
import table from '../../../assets/tables/minigame/totems/config_totems'
import { CANDLE, SHARD, spirits, TOP_LEVEL } from '../../../assets/totems/spirits'
import { NAME_INDEX } from '../../../src/declarations/chat'
import { DrawRewardType, TotemsReqType as Type } from '../../../src/declarations/features/totems'
import { SystemNoticeSettingType } from '../../../src/declarations/notices'
import { StructSize } from '../../../src/net/StructSize'
import { now } from '../../clock'
import type { Feature } from '../../game'
import { pick } from '../../random'
import { perRole, type Role } from '../../role'
import { give, takeAll } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { addFragments, OPENS_AT, suitsOf, tellTotem, totalLevel, totems } from '../../rules/hero/totems'
import { answerRequest, Refusal, type Request } from '../../rules/notices'
import { Deed, did } from '../../rules/progress/deeds'
import { perDay } from '../../rules/schedule/days'
import { announce, roleToken, token } from '../../rules/social/announcements'

type Result = [kind: DrawRewardType, value: number]
interface Draw {
  time: number
  results: Result[]
}

const today = perDay('totems.day', () => ({ freeDraws: table.daily_free_count }))
/** The newest first. */
const history = perRole('totems.history', () => ({ draws: [] as Draw[] }))

/**
 * Repeating a thing makes an even pick a weighted one. LUCK has 84 + 11 + 4 + 1 = 100 entries, so
 * each is one percent and a draw brings 1.23 prizes on average.
 */
const lots = <T>(thing: T, count: number): T[] => Array(count).fill(thing)
/** How many prizes a draw brings. */
const LUCK = [...lots(1, 84), ...lots(2, 11), ...lots(3, 4), 5]
/**
 * Indexed by suit: a totem of suit 0 is eight times as likely as one of suit 2.
 */
const LOTS_BY_SUIT = [8, 4, 1]
const SHARD_LOTS = 9
const RAREST = LOTS_BY_SUIT.length - 1
/**
 * The repeated entries are one and the same tuple, which is why a draw copies what it picks.
 */
const URN = table.list_info.flatMap(({ id, num }) =>
  id === SHARD
    ? lots<Result>([DrawRewardType.DRT_COMMON, num], SHARD_LOTS)
    : lots<Result>([DrawRewardType.DRT_TOTEMS, id], LOTS_BY_SUIT[spirits[id]!.suit]!),
)

const tellState = (role: Role) => role.push(1601, 'ii', today(role).freeDraws, totems(role).worn)
const tellSuits = (role: Role) => role.push(1605, 'hhi'.repeat(table.totems_suit.length), ...suitsOf(role).flat())

function tellDraws(role: Role, id: number, draws: Draw[]): void {
  // The index counts within the given draws, so 0 is the newest in the full history and the only
  // one after a draw.
  const rows = draws.flatMap(({ time, results }, index) => results.map(result => [...result, 0, index, time]))
  role.push(id, `i${'ccCcI'.repeat(rows.length)}`, rows.length, ...rows.flat())
}

function handOut(role: Role, [kind, value]: Result): void {
  if (kind === DrawRewardType.DRT_COMMON) {
    give(role, [[SHARD, value]], 'TotemDraw', false)
    return
  }
  addFragments(role, value, table.totems_return[value]!)
  // A totem that can't rise any further brings a shard on top of its fragments.
  if (totems(role).levels[value] === TOP_LEVEL) give(role, [[SHARD, 1]], 'TotemDraw', false)
}

/** The prizes are the role's before the ring begins to turn. */
const draw: Request = role => {
  // Paying comes first: a refusal leaves before any prize is picked or recorded.
  if (today(role).freeDraws > 0) today(role).freeDraws--
  else if (!takeAll(role, [table.draw_item_info], 'TotemDraw')) return Refusal.NoItems
  const results = Array.from({ length: pick(LUCK)! }, (): Result => [...pick(URN)!])
  tellState(role)
  for (const result of results) handOut(role, result)
  role.push(1604, `i${'cch'.repeat(results.length)}`, results.length, ...results.flatMap(result => [...result, 0]))
  const record = { time: now(), results }
  // The new draw goes in front, so the cut drops the oldest.
  history(role).draws = [record, ...history(role).draws].slice(0, StructSize.MAX_TOTEMS_RECORD)
  tellDraws(role, 1607, [record])
  did(role, Deed.DrawTotems)
}

function announceWaking(role: Role, id: number): void {
  const [who, what] = [roleToken(role), token(NAME_INDEX.NI_TOTEMS_NAME, id)]
  const text = say(`${who}唤醒了${what}！`, `${who}喚醒了${what}！`, `${who} has woken the ${what}!`)
  announce(role, SystemNoticeSettingType.SNST_TOTEMS, text)
}

/** Shards make up for missing fragments, but wake no totem. */
const upgrade: Request = (role, id) => {
  const { levels, fragments } = totems(role)
  const level = levels[id] ?? TOP_LEVEL
  const need = table.totems_info[id]?.upgrade_list[level]
  // Covers an unknown id as well as the highest level, which has no entry in the list of needs.
  if (need === undefined) return Refusal.NotNow
  // With 6 needed and 2 owned, 4 are missing: the shards pay those 4 and the fragments fall by 6 -
  // 4 = 2. With 9 owned nothing is missing, and 3 remain.
  const missing = Math.max(0, need - fragments[id]!)
  // The level is checked before the shards are taken, so a sleeping totem costs none.
  if (missing && !(level > 0 && takeAll(role, [[SHARD, missing]], 'TotemUpgrade'))) return Refusal.NoItems
  fragments[id]! -= need - missing
  levels[id]!++
  tellTotem(role, id)
  tellSuits(role)
  did(role, Deed.UpgradeTotem)
  did(role, Deed.ReachTotemLevels, totalLevel(role))
  // This is the level before the upgrade, so 0 means that the totem has just woken.
  if (level === 0 && spirits[id]!.suit === RAREST) announceWaking(role, id)
}

const wear: Request = (role, id) => {
  // Level 0 and an unknown id are both refused here.
  if (!totems(role).levels[id]) return Refusal.NotNow
  totems(role).worn = id
  tellState(role)
}

const requests: Record<Type, Request> = {
  [Type.TRT_DRAW]: draw,
  [Type.TRT_UPGRADE]: upgrade,
  [Type.MRT_GET_RECORD]: role => void tellDraws(role, 1606, history(role).draws),
  [Type.MRT_PUT_ON]: wear,
}

const totemRing: Feature = game => {
  game.onEnter(role => {
    const { levels, fragments } = totems(role)
    role.push(1602, 'hh'.repeat(levels.length), ...levels.flatMap((level, id) => [level, fragments[id]]))
    tellSuits(role)
  })
  // Told again each new day because the free draws are renewed.
  game.onEnterAndNewDay(tellState)
  game.on(1467, (role, message) => {
    const [type, id] = message.ReadFMT('ii')
    answerRequest(role, OPENS_AT, requests[type as Type], id)
  })
}
export default totemRing

const fragmentItems = spirits.map(({ item_id }) => item_id)
/**
 * Shards and fragments stand on both sides: draws give them and upgrades take them.
 */
export const ledger: Ledger = { gives: [SHARD, ...fragmentItems], takes: [CANDLE, SHARD, ...fragmentItems] }
