/*
 * Keeps the state of each role's manor farm: open lands, owned facades, the places of the parts
 * and the rewards for finished lands. Facade 0 stands for the built part itself, and further
 * facades depend on it. Unlock requests test their conditions, then take the price, and change the
 * state last, so a refusal costs nothing. Unlocks reach the client as small notices, while the
 * whole farm goes out in one message whose frame the owner's and the visitor's view share.
 */
import { FarmRefusal } from '../../../assets/errorcodes/farm'
import table from '../../../assets/tables/minigame/manor/config_role_home'
import { DEFAULT_PLACE, type FacadeRow, GetFootprintCells } from '../../../src/declarations/features/farm'
import { ManorChangeType as Change, FarmUnlockStatus } from '../../../src/declarations/features/manor'
import { RewardStatus } from '../../../src/declarations/features/welfare'
import type { Protocal } from '../../../src/net/Protocal'
import { StructSize } from '../../../src/net/StructSize'
import { pick, type Random } from '../../random'
import { grown, perRole, type Role } from '../../role'
import { addRows } from '../../states'
import { type Good, give, showRewards, takeAll } from '../economy/goods'
import { Refusal, type Request } from '../notices'
import { household, OPENS_AT, tellChange } from './household'

const { FUS_LOCK: LOCKED, FUS_NEW_UNLOCK: NEW, FUS_ALREADY_UNLOCK: SEEN } = FarmUnlockStatus
const {
  MAX_MANOR_FARM_LAND_NUM: LANDS,
  MAX_MANOR_FARM_PARTS_NUM: PARTS,
  MAX_MANOR_FARM_PARTS_FACADE_NUM: FACADES,
} = StructSize
/** How likely a seasoned player has bought a facade, and has moved a part a little. */
const BOUGHT = 0.55
const MOVED = 0.7

interface Placement {
  land: number
  cell: number
  facade: number
}

interface Farm {
  lands: FarmUnlockStatus[]
  rewards: RewardStatus[]
  /** By part and facade. */
  facades: FarmUnlockStatus[][]
  /** Parts that aren't built keep their cells free. */
  places: Placement[]
}

/**
 * Size, home and whether the part can move are read from facade 0, whatever facade the part wears.
 */
const rowOf = (part: number): FacadeRow => table.parts_facade_info[part]![0]!
const isFree = (row: FacadeRow) => !row[4][0]
const isReached = (role: Role, [, , , [building, level]]: FacadeRow) =>
  (household(role).buildings[building] ?? 0) >= level
/**
 * Any status other than 0 counts as built, so this relies on locked being 0.
 */
const isComplete = ({ facades }: Farm, land: number) => table.land_parts_info[land]![1].every(part => facades[part]![0])

/**
 * Cells are numbered row by row. On a land 10 columns wide, a part 3 wide fits at cell 7 (7 + 3 =
 * 10) but not at cell 8 (11). The part's own present cells don't count, so it can shift by a
 * single cell.
 */
function hasRoom({ places }: Farm, part: number, land: number, cell: number): boolean {
  const [columns, rows] = table.land_info[land]![3]
  const [width, height] = rowOf(part)[6]
  // Negative cells need a test of their own, as a remainder below 0 would pass both edge checks.
  if (cell < 0 || (cell % columns) + width > columns || Math.floor(cell / columns) + height > rows) return false
  const wanted = new Set(GetFootprintCells(cell, [width, height], columns))
  const isInTheWay = (place: Placement, other: number) =>
    other !== part &&
    place.land === land &&
    GetFootprintCells(place.cell, rowOf(other)[6], columns).some(taken => wanted.has(taken))
  return !places.some(isInTheWay)
}

/** All is built but on the newest land, in the owner's own taste. */
function furnish(role: Role, state: Farm, random: Random): void {
  const newest = grown(role, OPENS_AT, table.land_info.length - 1)
  state.lands.fill(SEEN, 0, newest + 1)
  for (const [part, rows] of table.parts_facade_info.entries()) {
    const place = state.places[part]!
    // Parts on later lands are skipped, and those on the newest land that cost something are left
    // out 45 times in 100.
    if (place.land > newest || (place.land === newest && !isFree(rowOf(part)) && random() > BOUGHT)) continue
    // Facade 0 passes without a condition, so there is something to pick from below. A further
    // facade needs its building level, and luck too if it has a price.
    const owned = rows.filter(row => !row[1] || (isReached(role, row) && (isFree(row) || random() < BOUGHT)))
    for (const [, facade] of owned) state.facades[part]![facade] = SEEN
    place.facade = pick(owned, random)![1]
    const columns = table.land_info[place.land]![3][0]
    // One step left, right, up or down, where `columns` cells make a row. The step may lead off
    // the land or into another part, which `hasRoom` then refuses.
    const cell = place.cell + pick([-1, 1, -columns, columns], random)!
    if (role.isBot && rowOf(part)[2] && random() < MOVED && hasRoom(state, part, place.land, cell)) place.cell = cell
  }
  // Finished lands count as paid out, so a furnished farm starts without rewards to claim.
  for (const land of state.lands.keys()) if (isComplete(state, land)) state.rewards[land] = RewardStatus.RS_ALREADY_GET
}

export const farm = perRole(
  'farm',
  (role, random) => {
    // Land 0 is open from the start, and free facades whose building level is met begin as seen
    // rather than new. Each part has its home as its place even before it's built.
    const state: Farm = {
      lands: table.land_info.map(([land]) => (land ? LOCKED : SEEN)),
      rewards: table.land_info.map(() => RewardStatus.RS_UNREACH),
      facades: table.parts_facade_info.map(rows =>
        rows.map(row => (isFree(row) && isReached(role, row) ? SEEN : LOCKED)),
      ),
      places: table.parts_facade_info.map((_, part) => ({
        land: rowOf(part)[8][0],
        cell: rowOf(part)[8][1],
        facade: 0,
      })),
    }
    if (role.isSeasoned) furnish(role, state, random)
    return state
  },
  { regrows: true, renew: addRows('lands', 'rewards', 'facades', 'places') },
)

/**
 * Adds up the value of each owned facade, worn or not: a part with two owned facades worth 10 and
 * 15 counts 25.
 */
export const fashionOf = (role: Role): number =>
  table.parts_facade_info.flat().reduce((sum, row) => sum + (farm(role).facades[row[0]]![row[1]] ? row[7] : 0), 0)

const fieldsOf = (place?: Placement) => [
  place?.land ?? DEFAULT_PLACE,
  0,
  place?.cell ?? DEFAULT_PLACE,
  place?.facade ?? 0,
]

function writeStates(message: Protocal, length: number, states: number[] = []): void {
  // Slots without a state are filled with 0, so the message keeps its length.
  for (let i = 0; i < length; i++) message.WriteFMT('c', [states[i] ?? 0])
}

/**
 * The order is the layout of the message: fashion value, lands, the caller's own section, then the
 * places. `writeOwned` must therefore write at once when it's called.
 */
function writeFarm(message: Protocal, role: Role, writeOwned: (state: Farm) => void): void {
  const state = farm(role)
  message.WriteFMT('i', [fashionOf(role)])
  writeStates(message, LANDS, state.lands)
  writeOwned(state)
  for (let part = 0; part < PARTS; part++) message.WriteFMT('hhhh', fieldsOf(state.places[part]))
}

export function tellFarm(role: Role): void {
  role.push(4045, message =>
    writeFarm(message, role, ({ rewards, facades }) => {
      writeStates(message, LANDS, rewards)
      for (let part = 0; part < PARTS; part++) writeStates(message, FACADES, facades[part])
    }),
  )
}

/** What a visitor gets to see. */
export function writeVisitedFarm(message: Protocal, owner: Role): void {
  // The status of facade 0 tells whether a part is built, so one value per part is enough here.
  writeFarm(message, owner, ({ facades }) =>
    writeStates(
      message,
      PARTS,
      facades.map(([built]) => built!),
    ),
  )
}

export function tellPlace(role: Role, part: number): void {
  const place = farm(role).places[part]
  if (place) role.push(4046, 'ihhhh', part, ...fieldsOf(place))
}

function reward(role: Role, goods: Good[]): void {
  give(role, goods, 'ManorFarm', false)
  if (goods.length) showRewards(role, goods)
}

function grant(role: Role, part: number, facade: number): void {
  // Must come before the notices, as `fashionOf` counts the new facade from this state.
  farm(role).facades[part]![facade] = NEW
  tellChange(role, Change.CT_FARM_PARTS_FACADE_STATUS, part, facade, NEW)
  tellChange(role, Change.CT_FARM_FASHION_VALUE, fashionOf(role))
}

/** Facades without a price come with the level of their building. */
export function grantEarned(role: Role): void {
  for (const row of table.parts_facade_info.flat()) {
    const [part, facade] = row
    // Owned facades are passed over, since granting one again would turn it from seen back to new.
    if (isFree(row) && isReached(role, row) && !farm(role).facades[part]![facade]) grant(role, part, facade)
  }
}

export const unlockLand: Request = (role, land) => {
  const { lands } = farm(role)
  // A land number outside the table reads as undefined and is refused here as well, before the
  // lookup below.
  if (lands[land] !== LOCKED) return Refusal.NotNow
  const [, price, rewards] = table.land_info[land]!
  if (!takeAll(role, [price], 'ManorFarm')) return Refusal.NoItems
  lands[land] = SEEN
  tellChange(role, Change.CT_FARM_LAND_STATUS, land, SEEN)
  reward(role, rewards)
  return undefined
}

function setReward(role: Role, land: number, status: RewardStatus): void {
  farm(role).rewards[land] = status
  tellChange(role, Change.CT_FARM_LAND_ALL_UNLOCK_REWARD_STATUS, land, status)
}

export const claimLandReward: Request = (role, land) => {
  if (farm(role).rewards[land] !== RewardStatus.RS_CAN_GET) return Refusal.NotNow
  // Marked before the goods are given, so a repeated request finds nothing left to claim.
  setReward(role, land, RewardStatus.RS_ALREADY_GET)
  // With the usual notice: the window is taken by the reward for the land's last part.
  give(role, table.land_parts_info[land]![2], 'ManorFarm')
  return undefined
}

export const unlockFacade: Request = (role, part, facade) => {
  const state = farm(role)
  const row = table.parts_facade_info[part]?.[facade]
  // Refuses unknown and owned facades, and a further facade while facade 0 isn't built.
  if (!row || state.facades[part]![facade] || (facade && !state.facades[part]![0])) return Refusal.NotNow
  const [, , , , price, rewards, , , [land]] = row
  if (!state.lands[land]) return FarmRefusal.LockedLand
  if (!isReached(role, row)) return FarmRefusal.LowBuilding
  if (!isFree(row) && !takeAll(role, [price], 'ManorFarm')) return Refusal.NoItems
  grant(role, part, facade)
  // Facade 0 is what puts a part on the farm, so a further facade brings no place, rewards or land
  // check.
  if (facade) return undefined
  tellPlace(role, part)
  reward(role, rewards)
  // Checked after `grant`, so that the part just built counts.
  if (isComplete(state, land)) setReward(role, land, RewardStatus.RS_CAN_GET)
  return undefined
}

/** To have seen a facade twice is no fault. */
export const seeFacade: Request = (role, part, facade) => {
  const statuses = farm(role).facades[part]
  // A locked facade stays locked, and an unknown one changes nothing.
  if (statuses?.[facade] !== NEW) return undefined
  statuses[facade] = SEEN
  tellChange(role, Change.CT_FARM_PARTS_FACADE_STATUS, part, facade, SEEN)
  return undefined
}

/** Gives the error code when the part can't stand there in that facade. No part has a picture for another direction. */
export function placePart(role: Role, part: number, wish: Placement, dir: number): number | undefined {
  const state = farm(role)
  const statuses = state.facades[part]
  if (!statuses?.[0] || !statuses[wish.facade] || dir !== 0) return Refusal.NotNow
  const [, , movable, , , , , , home] = rowOf(part)
  // Both fields at `DEFAULT_PLACE` ask for the part's home.
  const [land, cell] = wish.land === DEFAULT_PLACE && wish.cell === DEFAULT_PLACE ? home : [wish.land, wish.cell]
  // A fixed part may still change its facade, as long as it stays at home.
  if (!movable && (land !== home[0] || cell !== home[1])) return Refusal.NotNow
  if (!state.lands[land]) return FarmRefusal.LockedLand
  if (!hasRoom(state, part, land, cell)) return FarmRefusal.NoRoom
  // Stores the place without a push to the client, which is left to the caller.
  state.places[part] = { land, cell, facade: wish.facade }
  return undefined
}
