/*
 * Keeps the manor's own progress: its level, its buildings, its workers and the next boss. The
 * table rows are indexed by the current level or count, so a missing next row means that the end
 * is reached. Requests refuse first, then take the price, raise the number and tell the client.
 * The daily counters, the number of workers and `tellChange` also serve the farm, the carts and
 * the yard.
 */
import { BOSS_LOOKS, WORKER } from '../../../assets/manor/goods'
import { levelOf } from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/minigame/manor/config_manor'
import { FBType } from '../../../src/declarations/battle'
import { ManorChangeType as Change } from '../../../src/declarations/features/manor'
import { IconType } from '../../../src/declarations/IconType'
import { grown, perRole, type Role } from '../../role'
import { addStore, give, takeAll } from '../economy/goods'
import { fight, monster } from '../fights/fight'
import { addAttributeSource } from '../hero/attributes'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import { perDay } from '../schedule/days'

export const OPENS_AT = levelOf(IconType.Home)
const FREE_REFRESHES = 3
const FIRST_WORKERS = 2
/** Of the manor's levels and bosses, as many as the best of the other players reach. */
const USUAL = 6

/** Levels count from 0; `bossLayer` is the next to fight. */
export const household = perRole(
  'manor',
  role => {
    const level = grown(role, OPENS_AT, USUAL)
    // The building levels that must be reached to leave this level.
    const [, needed] = table.manor_upgrade_info[level]!
    // A manor grown to level 4 counts the purchases open from levels 0 to 2 and the workers of
    // bosses 0 to 3. Its buildings stand where the next upgrade needs them.
    return {
      level,
      bought: table.buy_worker_info.filter(([, , from]) => from < level - 1).length,
      /** Workers that came as rewards. */
      won: table.manor_boss_info.slice(0, level).reduce((sum, [, , workers]) => sum + workers, 0),
      bossLayer: level,
      buildings: table.building_upgrade_info.map((_, building) => needed[building] ?? 0),
    }
  },
  { regrows: true },
)

/**
 * Free refreshes count down to 0, while paid ones count up, as their number sets the next price.
 */
export const today = perDay('manor.day', () => ({ fatigue: 0, freeRefreshes: FREE_REFRESHES, paidRefreshes: 0 }))

export const workersOf = (role: Role): number => FIRST_WORKERS + household(role).bought + household(role).won

export function tellChange(role: Role, change: Change, first: number, second = 0, third = 0): void {
  role.push(4031, 'iiii', change, first, second, third)
}

function tellWorkers(role: Role): void {
  tellChange(role, Change.CT_OWN_WORKER_NUM, workersOf(role))
  did(role, Deed.ReachWorkers, workersOf(role))
}

// Makes workers a good that can be given like others, which is how `fightBoss` hands them out.
// They can't be spent, so the count is 0 and taking does nothing.
addStore(WORKER, {
  count: () => 0,
  take: () => {},
  add: (role, num) => {
    household(role).won += num
    tellWorkers(role)
  },
})

addAttributeSource('hut', role =>
  household(role).buildings.flatMap((level, building) => table.building_upgrade_info[building]![level]![3]),
)

export const upgradeManor: Request = role => {
  const state = household(role)
  const [, needed, cost] = table.manor_upgrade_info[state.level]!
  // The last level still has a row of its own but none after it, so it can't be left.
  const isLast = !table.manor_upgrade_info[state.level + 1]
  if (isLast || needed.some((level, building) => state.buildings[building]! < level)) return Refusal.NotNow
  if (!takeAll(role, [cost], 'ManorUpgrade')) return Refusal.NoItems
  tellChange(role, Change.CT_MANOR_LEVEL, ++state.level)
  // The deed counts levels from 1: a manor that rises from 0 to 1 tells the client 1 and reports
  // 2.
  did(role, Deed.ReachManorLevel, state.level + 1)
  return undefined
}

export const buyWorker: Request = role => {
  const state = household(role)
  // The number bought so far is the index of the next purchase, so nothing is left to buy when the
  // row is missing.
  const row = table.buy_worker_info[state.bought]
  if (!row || state.level < row[2]) return Refusal.NotNow
  if (!takeAll(role, [row[1]], 'ManorWorker')) return Refusal.NoItems
  tellChange(role, Change.CT_BUY_WORKER_NUM, ++state.bought)
  tellWorkers(role)
  return undefined
}

export const upgradeBuilding: Request = (role, building) => {
  const { level, buildings } = household(role)
  // Yields the rows of the present and the next level. The present row holds the price and the
  // manor level needed; at the top `next` is missing, and an unknown building gives neither.
  const [row, next] = table.building_upgrade_info[building]?.slice(buildings[building]) ?? []
  if (!row || !next || level < row[1]) return Refusal.NotNow
  if (!takeAll(role, [row[2]], 'ManorBuilding')) return Refusal.NoItems
  buildings[building] = next[0]
  tellChange(role, Change.CT_BUILDING_LEVEL, building, next[0])
  did(role, Deed.UpgradeBuilding)
  return undefined
}

export const fightBoss: Request = role => {
  const state = household(role)
  const row = table.manor_boss_info[state.bossLayer]
  if (!row) return Refusal.NotNow
  const [layer, boss, workers, rewards, quality] = row
  const enemy = { fighters: [monster(boss, 1, { id: BOSS_LOOKS[quality]! })] }
  const { won } = fight(role, enemy, {
    type: FBType.FT_MANOR_BOSS,
    result: report => ['hh', layer, Number(report.won)],
  })
  // Comes before the result is looked at, so a lost fight counts too.
  did(role, Deed.DefendManor)
  if (!won) return undefined
  tellChange(role, Change.CT_MANOR_BOSS_LAYER, ++state.bossLayer)
  give(role, [...rewards, [WORKER, workers]], 'ManorBoss', false)
  return undefined
}
