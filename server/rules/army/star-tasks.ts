/*
 * Runs the daily star tasks. Offers are drawn at random, and acceptTask moves one into the role's
 * accepted tasks. Deeds done elsewhere then advance it through the onDeed listener, and finishTask
 * turns a completed one into stars for the competition and contribution for the role. Accepted
 * tasks keep their slot after being handed in, until endTaskDay pays what is left and clears the
 * lists.
 */
import { taskTable as table } from '../../../assets/army/star_tasks'
import { ArmyRefusal } from '../../../assets/errorcodes/army'
import { say } from '../../../assets/kit/recipe'
import { levelOf } from '../../../assets/tables/config_icons'
import { NO_ARMY_TASK, ArmyTaskState as State } from '../../../src/declarations/features/army'
import { IconType } from '../../../src/declarations/IconType'
import { MoneyID } from '../../../src/declarations/money'
import { StructSize } from '../../../src/net/StructSize'
import { HOUR } from '../../calendar'
import { now } from '../../clock'
import { drawSome } from '../../random'
import { perRole, type Role } from '../../role'
import { type Good, takeAll } from '../economy/goods'
import { handOver } from '../economy/offers'
import { Refusal } from '../notices'
import { Deed, onDeed } from '../progress/deeds'
import { sendMail } from '../social/mail'
import { findArmy } from './armies'
import { addStars, starsOf } from './competition'
import { listOf } from './messages'
import type { MemberRequest } from './requests'

/** By the table's kinds of task: what counts, and the feature that it takes. */
const KINDS: [deed: Deed, feature: IconType][] = [
  [Deed.BuyStone, IconType.StarStone],
  [Deed.CombineStones, IconType.StarStone],
  [Deed.CollectCart, IconType.Home],
  [Deed.RaidCart, IconType.Home],
  [Deed.SearchNear, IconType.Home],
  [Deed.FightInArena, IconType.Arena1],
  [Deed.CatchAnimal, IconType.Huntting],
  [Deed.OpenBox, IconType.Army],
  [Deed.SellPiece, IconType.Army],
  [Deed.SweepBoss, IconType.EliteBoss],
  [Deed.BuyForShells, IconType.Shop],
  [Deed.UpgradeWings, IconType.Wing],
  [Deed.HelpWithBox, IconType.Army],
  [Deed.DrawMounts, IconType.Mount],
  [Deed.RerollPet, IconType.Pet],
  [Deed.InjectSoul, IconType.InjectSoul],
  [Deed.HatchPet, IconType.Pet],
  [Deed.DefendManor, IconType.Home],
]
/** From one star on. */
const STAR_WEIGHTS = [25, 30, 25, 13, 7]
const FREE_REFRESH_WAIT = 2 * HOUR

/**
 * The state moves from ATS_NOT_FINISH to ATS_CAN_FINISH through deeds, and to ATS_FINISH when the
 * task is handed in.
 */
interface Task {
  stars: number
  kind: number
  progress: number
  state: State
}

/**
 * Shared by all roles: it fills free slots in messages and is copied for new offers, so it must
 * not be changed in place.
 */
const EMPTY: Task = { stars: 0, kind: NO_ARMY_TASK, progress: 0, state: State.ATS_NOT_FINISH }
const UNCLAIMED = {
  title: say('部落任务奖励', '部落任務獎勵', 'Tribe task rewards'),
  text: say(
    '你昨天完成的部落任务还没有领奖，奖励在这里。',
    '你昨天完成的部落任務還沒有領獎，獎勵在這裡。',
    'You finished tribe tasks yesterday without handing them in. Here are their rewards.',
  ),
}

/** The day's tasks. */
export const errands = perRole('army.tasks', () => ({ offers: [] as Task[], accepted: [] as Task[], freeAt: 0 }))

/**
 * The order of the four 'h' fields in each message that carries a task.
 */
const fieldsOf = ({ stars, kind, progress, state }: Task) => [stars, kind, progress, state]
/**
 * Stars count from 1 and the table from 0, so a task of three stars pays entry 2.
 */
const rewardOf = ({ stars }: Task): Good => [MoneyID.ArmyContribute, table.task_star_reward_info[stars - 1]!]
const tellStars = (role: Role) => role.push(2713, 'iI', starsOf(role), errands(role).freeAt)
const tellTask = (role: Role, slot: number) =>
  role.push(2715, 'ihhhh', slot, ...fieldsOf(errands(role).accepted[slot]!))

/** Of a feature that is open to the role, and unlike its other tasks as long as there are such. */
function drawOffer(role: Role): Task {
  const { offers, accepted } = errands(role)
  // Level is what opens a kind here: the role has to reach the level of the kind's feature.
  const open = [...KINDS.keys()].filter(kind => role.level >= levelOf(KINDS[kind]![1]))
  const isMet = (kind: number) => [...offers, ...accepted].some(task => task.kind === kind)
  // Kinds already among the offers or accepted tasks weigh 0, the others 1.
  const [kind = NO_ARMY_TASK] = drawSome(open, 1, kind => Number(!isMet(kind)))
  // The weights add up to 100, so they read as per cent: index 4 has weight 7, which makes a
  // five-star task come up 7 times in 100.
  const [place] = drawSome([...STAR_WEIGHTS.keys()], 1, place => STAR_WEIGHTS[place]!)
  return { ...EMPTY, stars: place! + 1, kind }
}

function tellOffers(role: Role): void {
  const { offers } = errands(role)
  // Fills up whatever is missing before sending. Each new offer is in the list when the next one
  // is drawn, so the draw can avoid its kind.
  while (offers.length < StructSize.MAX_ARMY_FLUSH_TASK_NUM) offers.push(drawOffer(role))
  role.push(2716, 'hhhh'.repeat(offers.length), ...offers.flatMap(fieldsOf))
}

export function tellTasks(role: Role): void {
  // Free slots are sent as EMPTY, so the list has the same length however many tasks are accepted.
  const slots = Array.from({ length: table.day_accept_task_num }, (_, slot) => errands(role).accepted[slot] ?? EMPTY)
  tellStars(role)
  role.push(2714, listOf(slots, 'hhhh', fieldsOf))
  tellOffers(role)
}

export const refreshOffers: MemberRequest = (role, _army, isPaid) => {
  const state = errands(role)
  // A paid request that comes just after the wait has ended is free too.
  if (state.freeAt <= now()) state.freeAt = now() + FREE_REFRESH_WAIT
  else if (!isPaid) return Refusal.NotNow
  else if (!takeAll(role, [[MoneyID.Gold, table.flush_need_gold]], 'ArmyTask')) return ArmyRefusal.NoShells
  // Emptying the list is enough, since tellOffers draws a full set. A paid refresh leaves the time
  // of the next free one as it was.
  state.offers = []
  tellStars(role)
  tellOffers(role)
  return undefined
}

export const acceptTask: MemberRequest = (role, _army, slot) => {
  const { offers, accepted } = errands(role)
  const offer = offers[slot]
  if (!offer || !KINDS[offer.kind]) return Refusal.NotNow
  // Tasks that were handed in stay in the list, so this limits how many are accepted in a day, not
  // how many run at once.
  if (accepted.length >= table.day_accept_task_num) return Refusal.NoAttempts
  // push returns the new length, so the third task gives 3 and goes to slot 2.
  tellTask(role, accepted.push(offer) - 1)
  // Drawn after the task was accepted, so the replacement avoids its kind as well.
  offers[slot] = drawOffer(role)
  role.push(2717, 'ihhhh', slot, ...fieldsOf(offers[slot]))
  return undefined
}

export const finishTask: MemberRequest = (role, _army, slot) => {
  const task = errands(role).accepted[slot]
  if (task?.state !== State.ATS_CAN_FINISH) return Refusal.NotNow
  // Set before anything is paid, so a repeated request fails the check above.
  task.state = State.ATS_FINISH
  // Comes before tellStars, which sends the new total.
  addStars(role, task.stars)
  tellTask(role, slot)
  tellStars(role)
  handOver(role, [rewardOf(task)], 'ArmyTask')
  return undefined
}

/** At midnight. What was finished but not handed in is paid all the same. */
export function endTaskDay(role: Role): void {
  const ready = errands(role).accepted.filter(task => task.state === State.ATS_CAN_FINISH)
  // The stars count at once, while the contribution goes by mail. Tasks that are still unfinished
  // lapse without pay.
  for (const { stars } of ready) addStars(role, stars)
  if (ready.length) sendMail(role, { ...UNCLAIMED, goods: ready.map(rewardOf) })
  // freeAt is left out, so the wait for a free refresh runs on past midnight.
  Object.assign(errands(role), { offers: [], accepted: [] })
}

onDeed((role, deed, num) => {
  if (role.isBot) return
  // One deed advances each unfinished task of its kind. Deeds done while the role has no army
  // don't count.
  for (const [slot, task] of errands(role).accepted.entries()) {
    if (KINDS[task.kind]?.[0] !== deed || task.state !== State.ATS_NOT_FINISH || !findArmy(role)) continue
    const { times } = table.task_list[task.kind]!
    // Progress stops at the goal: at 4 of 5, a deed that counts 3 gives 5 and not 7, and the
    // equality below then marks the task as ready.
    task.progress = Math.min(times, task.progress + num)
    if (task.progress === times) task.state = State.ATS_CAN_FINISH
    tellTask(role, slot)
  }
})
