/*
 * Holds what ties a manor to other roles, above all its carts, and writes it to the clients. A
 * cart belongs to its owner's yard and has two gangs, the owner's and the snatcher's. A role's
 * part in a contest is a job entry with the owner's id and the cart's key. Busy workers aren't
 * stored as a number but counted through the jobs and their gangs, so both must be changed
 * together.
 */
import table from '../../../assets/tables/minigame/manor/config_manor'
import {
  type ManorSnatchRecordType,
  type ResourceInfoChangeType,
  type ResourceLevelRow,
  TRACK_SCALE,
} from '../../../src/declarations/features/manor'
import type { Protocal } from '../../../src/net/Protocal'
import { StructSize } from '../../../src/net/StructSize'
import { now } from '../../clock'
import { perRole, type Role } from '../../role'
import { complete } from '../../states'
import { PLATFORM } from '../../world'
import type { Good } from '../economy/goods'
import { publicName } from '../social/names'
import { household, today, workersOf } from './household'

/** Workers on one side of a cart. They stay as tired as they were when the first of them came. */
export interface Gang {
  /** Their role's id; 0 while there are none. */
  id: number
  /**
   * Decides whether the side is taken: `isIdle` looks at the counts and not at the ids.
   */
  count: number
  fatigue: number
}

export interface Cart {
  /**
   * The cart's track, and its name within the yard. Another owner's cart can have the same key, so
   * jobs store the owner too.
   */
  key: number
  load: number
  /**
   * Index into the rows of the load, from 0.
   */
  level: number
  /** Where it was at `since`. */
  distance: number
  /**
   * Speed, `since` and `endsAt` are 0 on a new cart, which stands still until workers come.
   */
  speed: number
  since: number
  endsAt: number
  owner: Gang
  snatcher: Gang
}

interface LogEntry {
  kind: ManorSnatchRecordType
  /**
   * A role's id, which `showLog` turns back into the role.
   */
  other: number
  load: number
  level: number
  time: number
}

export const resourceOf = (load: number) => table.refresh_resource_info.find(([id]) => id === load)!

/** `way` is the part of the track that lies between the cart and the yard. */
export function newCart(key: number, load: number, level: number, way = 0.5): Cart {
  // The load's row gives the length of the track, and `way` the share still ahead: a scaled length
  // of 200 at 0.5 leaves 100.
  const distance = Math.round(resourceOf(load)[2][level]![3] * TRACK_SCALE * way)
  // A function, so that each side gets an object of its own; a shared one would count workers for
  // both.
  const nobody = () => ({ id: 0, count: 0, fatigue: 0 })
  return { key, load, level, distance, speed: 0, since: 0, endsAt: 0, owner: nobody(), snatcher: nobody() }
}

/** What ties a manor to others. Roles are named by their ids, and a time of 0 is never. */
export const yard = perRole(
  'manor.yard',
  role => ({
    isDealt: false,
    carts: [] as Cart[],
    nextCartAt: 0,
    /** So many more of the own carts come home at a newcomer's speed. */
    protection: role.isSeasoned ? 0 : table.newplayer_protect_collect_info[0],
    /** The contests that the role has a part in. */
    jobs: [] as [owner: number, key: number][],
    waiting: [] as Good[],
    near: [] as number[],
    nextSearchAt: 0,
    enemies: [] as number[],
    nextRaidAt: 0,
    log: [] as LogEntry[],
    unseen: 0,
  }),
  { renew: ({ carts }) => complete(carts, ({ key, load, level }) => newCart(key, load, level)) },
)

export const rulesOf = ({ load, level }: Cart): ResourceLevelRow => resourceOf(load)[2][level]!
export const isIdle = (cart: Cart): boolean => !cart.owner.count && !cart.snatcher.count
export const cartOf = (owner: Role, key: number): Cart | undefined => yard(owner).carts.find(cart => cart.key === key)

/**
 * Looks up each job's owner and cart. Both must still exist, so a job has to be taken out before
 * its cart disappears, or `busyOf` fails on the missing cart.
 */
function jobsOf(role: Role): [owner: Role, cart: Cart][] {
  return yard(role).jobs.map(([id, key]) => {
    const owner = role.game.roleById(id)!
    return [owner, cartOf(owner, key)!]
  })
}

/**
 * On the role's own cart its workers are the owner's gang, elsewhere the snatcher's. With 3 at
 * home and 2 abroad, 5 are busy, and `freeOf` leaves 1 of 6.
 */
export const busyOf = (role: Role): number =>
  jobsOf(role).reduce((sum, [owner, cart]) => sum + (owner === role ? cart.owner : cart.snatcher).count, 0)

export const freeOf = (role: Role): number => workersOf(role) - busyOf(role)

/**
 * Nobody is written as three zeros, so the fields that follow keep their position.
 */
const idOf = (role?: Role) => (role ? [PLATFORM, role.server, role.id] : [0, 0, 0])

function writeUser(message: Protocal, user: Role): void {
  message.WriteFMT('hhis64ii', [...idOf(user), publicName(user), user.profession, user.avatar])
}

/**
 * The number of entries goes first, so the reader knows how many follow.
 */
function pushList<T>(role: Role, id: number, list: readonly T[], write: (message: Protocal, entry: T) => void): void {
  role.push(id, message => {
    message.WriteFMT('i', [list.length])
    for (const entry of list) write(message, entry)
  })
}

function writeJob(message: Protocal, role: Role, [owner, cart]: [Role, Cart]): void {
  // Sorts the gangs from the role's point of view, so the same cart reads differently for its two
  // sides.
  const [mine, theirs] = owner === role ? [cart.owner, cart.snatcher] : [cart.snatcher, cart.owner]
  const rival = role.game.roleById(theirs.id)
  // Abroad the face is the owner's, whether or not he pulls.
  const face = owner === role ? rival : owner
  message.WriteFMT('hhis64ihcc', [...idOf(owner), publicName(owner), cart.key, cart.load, cart.level, mine.count])
  message.WriteFMT('hhis64ihh', [
    ...idOf(rival),
    rival ? publicName(rival) : '',
    face?.avatar ?? 0,
    face?.profession ?? 0,
    theirs.count,
  ])
  message.WriteFMT('iIi', [cart.speed, cart.endsAt, 0])
}

export function tellManor(role: Role): void {
  const { level, bought, bossLayer, buildings } = household(role)
  const { fatigue, freeRefreshes, paidRefreshes } = today(role)
  const { isDealt, nextSearchAt } = yard(role)
  role.push(4032, message => {
    message.WriteFMT('cccch', [level, workersOf(role), bought, busyOf(role), fatigue])
    message.WriteFMT('cciI', [Number(isDealt), freeRefreshes, paidRefreshes, nextSearchAt])
    // The format has room for four building levels, so the spread must supply exactly that many.
    message.WriteFMT('icccc', [bossLayer, ...buildings])
  })
}

const rolesOf = (role: Role, ids: number[]) => ids.map(id => role.game.roleById(id)!)
export const tellNear = (role: Role): void => pushList(role, 4033, rolesOf(role, yard(role).near), writeUser)
export const tellEnemies = (role: Role): void => pushList(role, 4034, rolesOf(role, yard(role).enemies), writeUser)
export const tellJobs = (role: Role): void =>
  pushList(role, 4035, jobsOf(role), (message, job) => writeJob(message, role, job))
export const tellWaiting = (role: Role): void =>
  pushList(role, 4041, yard(role).waiting, (message, good) => message.WriteFMT('ii', good))
export const tellUnseen = (role: Role): void => role.push(9542, 'i', yard(role).unseen)

/** Enters a contest in the role's list, brings it up to date there, or takes it out. */
export function keepJob(role: Role, owner: Role, cart: Cart, hasPart: boolean): void {
  const { jobs } = yard(role)
  // Owner and key together identify a contest.
  const found = jobs.findIndex(([id, key]) => id === owner.id && key === cart.key)
  if (hasPart) {
    // `push` returns the new length, so one less is the index of the entry just added.
    const place = found < 0 ? jobs.push([owner.id, cart.key]) - 1 : found
    role.push(4036, message => {
      message.WriteFMT('i', [place])
      writeJob(message, role, [owner, cart])
    })
  } else if (found >= 0) {
    // Later entries move up by one, which makes the places known to the client wrong, so the whole
    // list is sent again.
    jobs.splice(found, 1)
    tellJobs(role)
  }
}

export function tellCarts(viewer: Role, owner: Role): void {
  // The data is the owner's, while the message goes to the viewer, who may be somebody else.
  const { carts, protection } = yard(owner)
  viewer.push(9538, message => {
    message.WriteFMT('hhiCCCC', [
      ...idOf(owner),
      household(owner).level,
      today(owner).fatigue,
      protection,
      carts.length,
    ])
    for (const cart of carts) {
      const snatcher = owner.game.roleById(cart.snatcher.id)
      message.WriteFMT('hccihh', [cart.key, cart.load, cart.level, cart.distance, cart.owner.count, cart.owner.fatigue])
      message.WriteFMT('hhis64ic', [
        ...idOf(snatcher),
        snatcher ? publicName(snatcher) : '',
        snatcher?.avatar ?? 0,
        snatcher?.profession ?? 0,
      ])
      message.WriteFMT('chiII', [cart.snatcher.count, cart.snatcher.fatigue, cart.speed, cart.since, cart.endsAt])
    }
  })
}

/** Anybody on the server may be looking; those who are ask for the carts again. */
export function cartsChanged(owner: Role, change: ResourceInfoChangeType): void {
  // Sends only the owner's id and the kind of change, not the carts themselves.
  for (const viewer of owner.game.online())
    if (viewer.server === owner.server) viewer.push(9539, 'hhii', ...idOf(owner), change)
}

export function record(role: Role, kind: ManorSnatchRecordType, other: Role, { load, level }: Cart): void {
  const state = yard(role)
  // The newest entry stands first, and the oldest drop out at the limit.
  state.log = [{ kind, other: other.id, load, level, time: now() }, ...state.log].slice(
    0,
    StructSize.MAX_MANOR_SNATCH_RECORD_NUM,
  )
  // Can't exceed the entries that are kept: with a full log of 20, all unseen, one more record
  // leaves the number at 20.
  state.unseen = Math.min(state.unseen + 1, state.log.length)
  tellUnseen(role)
}

export function showLog(role: Role): void {
  // To open the log counts as having seen all of it.
  yard(role).unseen = 0
  pushList(role, 9540, yard(role).log, (message, { kind, other, load, level, time }) => {
    writeUser(message, role.game.roleById(other)!)
    message.WriteFMT('hccI', [load, level, kind, time])
  })
}
