/*
 * Carries a run through the tower: start, fight, choose a relic, fight again, until a reset puts a
 * new run in its place. The run's status decides which request is accepted, and a won fight below
 * the top leads to CHOOSE_EQUIP, which blocks fighting until the offer is settled. A jump climbs
 * many floors at once and leaves an offer for each, which the player goes through one by one or
 * leaves to the tower. Handlers change the run first and call tellRun last, so that the client
 * gets the final state.
 */
import { TowerRefusal } from '../../../assets/errorcodes/tower'
import table from '../../../assets/tables/minigame/trialtower/config_trial_tower'
import { floors, HEART, KEY } from '../../../assets/tower/floors'
import { relics } from '../../../assets/tower/relics'
import { BASE_ATTRIBUTES } from '../../../src/declarations/attributes'
import { FBType } from '../../../src/declarations/battle'
import { ChallengeStatus, MAX_CHOOSE_EQUIP_NUM, TrainReqType } from '../../../src/declarations/features/tower'
import { MoneyID } from '../../../src/declarations/money'
import type { Role } from '../../role'
import { give, sumsOf, takeAll } from '../economy/goods'
import { charge } from '../economy/mall'
import { handOver } from '../economy/offers'
import type { Side } from '../fights/combat'
import { fight, monster } from '../fights/fight'
import { sideOf } from '../hero/company'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import { climber, newRun, type Piece, type Run, tellCarried, tellOffers, tellRun, tellTower, towerDay } from './climber'

const { NOT_START, CHALLENGE, CHOOSE_EQUIP, CHALLENGE_FAIL } = ChallengeStatus

/** The role with its company, and with what the run's relics add to it. */
export function climbingSide(role: Role): Side {
  const side = sideOf(role)
  const [hero, ...pets] = side.fighters
  const percents = sumsOf(
    climber(role).run.pieces.flatMap(([id, level]) =>
      relics[id]!.gains.map(([type, percent]) => [type, percent * level] as const),
    ),
  )
  // A relic that gives 5 percent counts as 15 at level 3. A base attribute of 2000 then becomes
  // 2300, while one of the other attributes gets 100 points per percent, so 500 becomes 2000. Only
  // the hero, the first fighter, gains, and on a copy.
  const attributes = hero!.attributes.map((value, type) => {
    const percent = percents.get(type) ?? 0
    return type < BASE_ATTRIBUTES ? Math.round(value * (1 + percent / 100)) : value + 100 * percent
  })
  return { ...side, fighters: [{ ...hero!, attributes }, ...pets] }
}

/** Three different relics, each at the level that it would have when taken. */
function drawOffers(run: Run): void {
  const levels = new Map(run.pieces)
  // A carried relic is offered one level above its own and a new one at level 1. One already at
  // the highest level drops out of the pool.
  const pool = Object.keys(relics)
    .map((id): Piece => [Number(id), (levels.get(Number(id)) ?? 0) + 1])
    .filter(([, level]) => level <= table.equip_max_level)
  // Splicing takes the drawn relic out of the pool, so it can't be offered twice.
  const draw = () => pool.splice(Math.floor(Math.random() * pool.length), 1)[0]!
  run.offers = Array.from({ length: MAX_CHOOSE_EQUIP_NUM }, draw)
}

function offer(role: Role): void {
  const { run } = climber(role)
  drawOffers(run)
  run.status = CHOOSE_EQUIP
  tellOffers(role)
}

function climbTo(role: Role, floor: number): void {
  const state = climber(role)
  // Must be read before `cleared` moves on. From 4 cleared to 7, these are the floors at indexes
  // 4, 5 and 6. A new run starts at 0 and so earns the rewards again.
  const passed = floors.slice(state.run.cleared, floor)
  state.run.cleared = floor
  state.best = Math.max(state.best, floor)
  state.record = Math.max(state.record, floor)
  // The client lists them itself, after the fight or the jump.
  give(role, sumsOf(passed.flatMap(({ reward }) => reward)), 'OnTowerFloor', false)
  did(role, Deed.ClearTowerFloor, passed.length)
  did(role, Deed.ReachTowerFloor, floor)
}

const readyToFight = (run: Run) => Object.assign(run, { status: CHALLENGE, jumpOffer: -1 })

const start: Request = role => {
  const { run } = climber(role)
  if (run.status !== NOT_START) return Refusal.NotNow
  readyToFight(run)
  tellRun(role)
}

const challenge: Request = role => {
  const { run } = climber(role)
  const { cleared, status } = run
  const floor = floors[cleared]
  if (!floor) return TowerRefusal.AtTheTop
  if (status === NOT_START || status === CHOOSE_EQUIP) return Refusal.NotNow
  // Only a try after a loss costs a heart. This check comes last because it also takes the heart.
  if (status === CHALLENGE_FAIL && !takeAll(role, [[HEART, 1]])) return TowerRefusal.NoHeart
  const { won } = fight(
    role,
    { fighters: [monster(floor.monster_id, 1, { skill: floor.skill })] },
    { type: FBType.FT_TRAIN_TOWER, mine: climbingSide(role), result: report => ['hh', cleared, Number(report.won)] },
  )
  run.status = won ? CHALLENGE : CHALLENGE_FAIL
  if (won) climbTo(role, cleared + 1)
  // `run.cleared` has already moved on here. At the top there is no offer and the status stays
  // CHALLENGE, so the next try ends with AtTheTop.
  if (won && run.cleared < floors.length) offer(role)
  tellRun(role)
}

/** Where a relic goes: onto its like, into a free slot, or in place of the marked one. */
function slotFor({ pieces, slots }: Run, [id]: Piece, marked: number): number | undefined {
  const same = pieces.findIndex(([carried]) => carried === id)
  if (same >= 0) return same
  // Adding at the end keeps the list without gaps.
  if (pieces.length < slots) return pieces.length
  return marked in pieces ? marked : undefined
}

/** The player leaves the choice on these floors to the tower: a carried relic grows, else a free slot is filled. */
function chooseFor(role: Role, from: number): void {
  const { run } = climber(role)
  // With 7 to begin from and 10 cleared, this settles three offers, 7, 8 and 9. Each is drawn only
  // after the last choice, since the levels on offer depend on the relics carried by then.
  for (let floor = from; floor < run.cleared; floor++) {
    // The first offer may be on show already.
    if (floor > from || run.status !== CHOOSE_EQUIP) drawOffers(run)
    // With -1 no relic is marked, so none is ever replaced. When the slots are full, only carried
    // relics fit, and if none is on offer the floor brings nothing.
    const fitting = run.offers.filter(piece => slotFor(run, piece, -1) !== undefined)
    const piece = fitting.find(([id]) => run.pieces.some(([carried]) => carried === id)) ?? fitting[0]
    if (piece) run.pieces[slotFor(run, piece, -1)!] = piece
  }
  readyToFight(run)
  tellCarried(role)
}

const choose: Request = (role, choice, marked, leavesChoice) => {
  const { run } = climber(role)
  const piece = run.offers[choice]
  // A choice of -1 declines the offer; any other number must name a piece in it.
  if (run.status !== CHOOSE_EQUIP || (!piece && choice !== -1)) return Refusal.NotNow
  if (piece) {
    const slot = slotFor(run, piece, marked)
    if (slot === undefined) return TowerRefusal.SlotsFull
    run.pieces[slot] = [...piece]
    role.push(1436, 'iHh', slot, ...piece)
  }
  // After a jump, declining can also hand over the rest, beginning with the offer now on show.
  // Otherwise the offers go on floor by floor: after a jump from 4 to 7 they are for 4, 5 and 6,
  // and then fighting resumes.
  if (run.jumpOffer >= 0 && leavesChoice === 1 && !piece) chooseFor(role, run.jumpOffer)
  else if (run.jumpOffer < 0 || run.jumpOffer + 1 >= run.cleared) readyToFight(run)
  else {
    run.jumpOffer++
    offer(role)
  }
  tellRun(role)
}

const reset: Request = role => {
  if (climber(role).run.status === NOT_START) return TowerRefusal.NotStarted
  if (towerDay(role).resets < 1) return Refusal.NoAttempts
  towerDay(role).resets--
  // Only the run is replaced. The bests, keys and hearts lie beside it and stay.
  climber(role).run = newRun()
  tellTower(role)
}

const buySlot: Request = role => {
  const { run } = climber(role)
  // Rows are found by the number of slots bought so far. Past the last row there is no price, and
  // the request is refused.
  const price = table.equip_pos_buy_info[run.slots - table.original_equip_pos_num]?.[1]
  if (price === undefined || run.status === NOT_START) return Refusal.NotNow
  if (!charge(role, KEY, price)) return
  run.slots++
  tellRun(role)
}

const buyHeart: Request = role => {
  const { need_gold, buy_get_num, can_buy_times } = table.challenge_coin_info
  if (towerDay(role).heartsBought >= can_buy_times) return TowerRefusal.NoMoreHearts
  if (!charge(role, MoneyID.Gold, need_gold)) return
  towerDay(role).heartsBought++
  handOver(role, [[HEART, buy_get_num]], 'OnTowerHeart')
  tellRun(role)
}

/** Begins a run where there is none. An offer that still waits becomes the first of the jump's. */
const jump: Request = (role, leavesChoice) => {
  const { run, record } = climber(role)
  // If the table's distance were 10, a record of 40 would let a run with 12 cleared jump to 30,
  // which is 18 floors.
  const [from, to] = [run.cleared, record - table.entrust_layer_diff]
  if (from >= to) return Refusal.NotNow
  if (!charge(role, MoneyID.Gold, table.entrust_need_gold)) return
  climbTo(role, to)
  // An offer from a fight belongs to the floor just cleared: with 5 cleared, that is index 4. One
  // left from an earlier jump already has its floor in `jumpOffer`.
  const waiting = run.jumpOffer < 0 ? from - 1 : run.jumpOffer
  // Without an open offer the choices begin at the first floor jumped over, as the earlier ones
  // are settled.
  if (leavesChoice === 1) chooseFor(role, run.status === CHOOSE_EQUIP ? waiting : from)
  else if (run.status !== CHOOSE_EQUIP) {
    run.jumpOffer = from
    offer(role)
  } else run.jumpOffer = waiting
  tellRun(role, to - from)
}

export const towerRequests: Partial<Record<number, Request>> = {
  [TrainReqType.TRT_CHALLENGE]: challenge,
  [TrainReqType.TRT_CHOOSE_EQUIP]: choose,
  [TrainReqType.TRT_START_TRAIN]: start,
  [TrainReqType.TRT_FINISH_TRAIN]: reset,
  [TrainReqType.TRT_BUY_EQUIP_POS]: buySlot,
  [TrainReqType.TRT_BUY_COIN]: buyHeart,
  [TrainReqType.TRT_ENTRUST]: jump,
}
