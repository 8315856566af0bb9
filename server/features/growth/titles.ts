/*
 * Runs the handbook, whose tasks come in tiers, and lets a role wear the titles it owns. A task's
 * state is worked out afresh from the other features whenever it is needed; only finished tasks
 * and the tier are kept. Entering sends all rows and remembers them as text, and later deeds send
 * just the rows that differ from that memory. Finishing every task of a tier allows one claim,
 * which pays and opens the next tier.
 */
import table from '../../../assets/tables/minigame/roletitle/config_role_title'
import { Goal } from '../../../assets/titles/handbook'
import { honors } from '../../../assets/titles/titles'
import {
  MAX_TASK_NUM,
  TitleTaskState as State,
  TIER_REWARD,
  TitleType,
} from '../../../src/declarations/features/titles'
import type { Feature } from '../../game'
import { grown, perRole, type Role } from '../../role'
import { give, showRewards } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { furthestPass } from '../../rules/fights/adventure'
import { boxes } from '../../rules/hero/boxes'
import { grantTitle, handbook, ownTitles, saleBonus, tellTitles, wearTitle } from '../../rules/hero/titles'
import { wings } from '../../rules/hero/wings'
import { addSaleBonus } from '../../rules/hunting/hunter'
import { stable } from '../../rules/mounts/stable'
import { Refusal, refuse } from '../../rules/notices'
import { Deed, did, onDeed } from '../../rules/progress/deeds'

type Row = readonly [state: State, first: number, second: number]

const { task_reward, task_info } = table.title_task
const PLACES = [...Array(MAX_TASK_NUM).keys()]
/**
 * Splits a pass number in two: 2005 becomes 2 and 5.
 */
const PASSES = 1000

/**
 * Until the whole handbook has been told, the memory is empty and every row counts as changed.
 */
const record = perRole('handbook.record', role => ({
  opened: grown(role, 1, 30_000),
  /** The tasks as the player has last heard of them. */
  told: [] as string[],
}))

/**
 * Each goal yields one or two numbers, the weightier first, since rowOf compares them in that
 * order.
 */
const measures: Record<Goal, (role: Role) => [first: number, second?: number]> = {
  [Goal.Level]: role => [role.level],
  [Goal.ChestLevel]: role => [boxes(role).level + 1],
  [Goal.OpenChests]: role => [record(role).opened],
  [Goal.Pass]: role => [Math.floor(furthestPass(role) / PASSES), furthestPass(role) % PASSES],
  [Goal.MountLevel]: role => [stable(role).level],
  [Goal.Wings]: role => [wings(role).step, wings(role).level],
  // The sum has no starting value, so the list must hold at least one slot.
  [Goal.Energy]: role => [wings(role).energy.reduce((sum, level) => sum + level)],
}

/** Progress stops at the target, so it always fits its message. */
function rowOf(role: Role, place: number): Row {
  const { tier, finished } = handbook(role)
  const task = task_info[tier]?.[place]
  // Beyond the last tier, or for a place the client made up, the row reads as finished and
  // finishTask refuses it.
  if (!task) return [State.TTS_FINISH, 0, 0]
  const { task_id, param1, param2 } = task
  // Checked before measuring, so a finished task stays finished whatever its measure does later.
  if (finished.has(place)) return [State.TTS_FINISH, param1, param2]
  const [first, second = 0] = measures[task_id](role)
  // The second number matters only when the first is equal: for a target of 2 and 5, 3 and 0 is
  // enough but 2 and 4 is not.
  const isMet = first > param1 || (first === param1 && second >= param2)
  return isMet ? [State.TTS_CAN_FINISH, param1, param2] : [State.TTS_NOT_FINISH, first, second]
}

/**
 * Counts the set, not the rows: after the last tier the rows read as finished but the set is
 * empty, so claimTier stops before it looks for a reward.
 */
const isTierDone = (role: Role) => handbook(role).finished.size === MAX_TASK_NUM

function tellTier(role: Role): void {
  role.push(2733, 'ii', handbook(role).tier, isTierDone(role) ? State.TTS_FINISH : State.TTS_NOT_FINISH)
}

function tellHandbook(role: Role): void {
  const rows = PLACES.map(place => rowOf(role, place))
  record(role).told = rows.map(String)
  tellTier(role)
  role.push(2734, 'ihh'.repeat(MAX_TASK_NUM), ...rows.flat())
}

function tellChanges(role: Role): void {
  const { told } = record(role)
  for (const place of PLACES) {
    const row = rowOf(role, place)
    if (String(row) !== told[place]) role.push(2735, 'iihh', place, ...row)
    told[place] = String(row)
  }
}

function finishTask(role: Role, place: number): Refusal | undefined {
  if (rowOf(role, place)[0] !== State.TTS_CAN_FINISH) return Refusal.NotNow
  handbook(role).finished.add(place)
  tellChanges(role)
  if (isTierDone(role)) tellTier(role)
}

function claimTier(role: Role): Refusal | undefined {
  const own = handbook(role)
  if (!isTierDone(role)) return Refusal.NotNow
  // The reward is that of the tier just done, because the increment takes effect after the read.
  // The set must be emptied before the handbook is told, or the new tier's tasks would show as
  // finished.
  const [title, , , goods] = task_reward[own.tier++]!
  own.finished.clear()
  tellHandbook(role)
  grantTitle(role, title)
  give(role, goods, 'Handbook', false)
  showRewards(role, goods)
  // Reports the number of tiers claimed: 1 after tier 0.
  did(role, Deed.ReachHandbookTier, own.tier)
}

addSaleBonus(role => saleBonus(role).hunting)

onDeed((role, deed, num) => {
  // Counted before the rows are compared, so the chest task shows the new number at once, and
  // counted even when role.line is unset.
  if (deed === Deed.OpenBox) record(role).opened += num
  if (role.line) tellChanges(role)
})

/** The window opens from the hub's title at any level, so its first task holds the level in place of a refusal. */
const titleFeature: Feature = game => {
  game.onEnter(role => {
    tellTitles(role)
    tellHandbook(role)
  })
  game.on(2766, (role, message) => {
    const [type, id] = message.ReadFMT('hh')
    if (type === TitleType.TT_FOREVER && ownTitles(role).counts.has(id)) wearTitle(role, id)
    else refuse(role, Refusal.NotNow)
  })
  game.on(2767, (role, message) => {
    const [place] = message.ReadFMT('i')
    const refusal = place === TIER_REWARD ? claimTier(role) : finishTask(role, place)
    if (refusal) refuse(role, refusal)
  })
}
export default titleFeature

export const ledger: Ledger = {
  gives: task_reward.flatMap(([, , , goods]) => goods),
  uses: honors.map(({ item_id }) => item_id),
}
