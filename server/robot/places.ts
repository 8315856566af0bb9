/*
 * Sends a role to its hut, farm, tribe, arenas, hunts, tower and bosses. A visit typically looks
 * first, reads the state kept by the rules, picks a target such as the weakest opponent or the
 * lowest cart, and then asks or dares. Order matters between habits as well as within them, since
 * raids and the hut draw on the same free workers. Requests that may cost gold beyond need are
 * held back by the savings limit shared with the main road.
 */
import { baits } from '../../assets/hunting/baits'
import { Load } from '../../assets/manor/goods'
import farmTable from '../../assets/tables/minigame/manor/config_role_home'
import { CHARGE_PLAN_TYPE } from '../../src/declarations/charge'
import { ApplySetType, ArmyReqType as Army, ArmyBossReqType } from '../../src/declarations/features/army'
import { FieldBossReqType } from '../../src/declarations/features/field_boss'
import { HUNTING_OPT_TYPE as Hunt } from '../../src/declarations/features/hunting'
import { ManorOptType as Manor } from '../../src/declarations/features/manor'
import { ChallengeStatus, TrainReqType as Tower } from '../../src/declarations/features/tower'
import { IconType } from '../../src/declarations/IconType'
import { MoneyID } from '../../src/declarations/money'
import { ShopType } from '../../src/declarations/shop'
import { StructSize } from '../../src/net/StructSize'
import { MINUTE } from '../calendar'
import { pick } from '../random'
import { cross, isOpenTo, type League, local } from '../rules/arena/leagues'
import { armiesOn, findArmy } from '../rules/army/armies'
import { requestsIn } from '../rules/army/help'
import { learned } from '../rules/army/skills'
import { errands } from '../rules/army/star-tasks'
import { capacityOf } from '../rules/hero/attributes'
import { hunter } from '../rules/hunting/catch'
import { lands } from '../rules/hunting/grounds'
import { lair } from '../rules/lodge/beasts'
import { codex } from '../rules/lodge/codex'
import { toolbox } from '../rules/lodge/tools'
import { farm } from '../rules/manor/farm'
import { household } from '../rules/manor/household'
import { freeOf, isIdle, rulesOf, yard } from '../rules/manor/yard'
import { climber } from '../rules/tower/climber'
import { PLATFORM } from '../world'
import { SAVINGS, shopAt } from './main-road'
import { best, type Habit } from './robot'

/**
 * Sent in place of a slot when a catch is put on.
 */
const ANY_SLOT = -1
/** Tries at a visit, and the seconds of each. */
const [HUNTS, HUNT] = [10, 5]
const FIGHTS = 3
/** More than the timed hunt has. */
const TIMED_HUNTS = 8

/**
 * Both arenas are this one habit with another league. The league supplies the flag sent with each
 * request and the entrant whose attacks and opponents are read; the name also labels the dares.
 */
const arenaHabit = (name: string, league: League, icons: Habit['icons']): Habit => ({
  name,
  icons,
  isPastime: true,
  isOpen: role => isOpenTo(role, league),
  play(robot, role) {
    robot.look(4620, 'i', league.flag)
    for (const period of league.periods.keys()) robot.ask(4623, 'ii', period, league.flag)
    // Goes through a copy, because fighting back may change the list of attacks.
    for (const { attacker } of [...league.entrant(role).attacks])
      robot.dare(name, 4624, 'hhii', PLATFORM, role.server, attacker, league.flag)
    for (let fight = 0; fight < FIGHTS; fight++) {
      // The capacity is negated so that best finds the weakest: of 300 and 500, -300 is the
      // greater. It is chosen anew for each fight, as the opponents may change after one. Each
      // listed id must belong to a role of this game.
      const weakest = best(league.entrant(role).opponents, id => -capacityOf(role.game.roleById(id)!))
      robot.dare(name, 4621, 'ii', weakest, league.flag)
    }
    // Only the local league gets new opponents, and only while no refresh time is set.
    if (league === local && !league.entrant(role).refreshAt) robot.ask(4622, 'i', league.flag)
  },
})

/** Where a player goes to work, to hunt and to fight. */
export const places: Habit[] = [
  {
    // Before the hut, which takes all free workers.
    name: 'raids',
    icons: [IconType.Home],
    play(robot, role) {
      robot.look(9583, 'hhi', PLATFORM, role.server, role.id)
      // Comes before the choice below, which picks from the neighbors that the yard knows.
      robot.look(4060, 'iiii', Manor.OT_SEARCH_NEAR_USER, 0, 0, 0)
      // With nobody near, pick gives undefined and id 0 is looked up in its place; if no role is
      // found, the visit ends.
      const neighbor = role.game.roleById(pick(yard(role).near) ?? 0)
      if (!neighbor) return
      const address = [PLATFORM, neighbor.server, neighbor.id]
      robot.look(9583, 'hhi', ...address)
      // The idle cart of the lowest level, which gets a single worker.
      const cart = best(yard(neighbor).carts.filter(isIdle), ({ level }) => -level)
      if (cart) robot.ask(4061, 'hhiii', ...address, cart.key, 1)
    },
  },
  {
    name: 'hut',
    icons: [IconType.Home],
    pause: 2 * MINUTE,
    play(robot, role) {
      const ask = (type: Manor, first = 0) => robot.ask(4060, 'iiii', type, first, 0, 0)
      if (!yard(role).isDealt) ask(Manor.OT_REFRESH_ALL_RESOURCE)
      if (yard(role).waiting.length) ask(Manor.OT_COLLECT_REWARD)
      // The upgrade is tried only when a worker is refused, and after an upgrade a worker is tried
      // again. The loop ends when both are refused.
      while (ask(Manor.OT_BUY_WORKER) || ask(Manor.OT_MANOR_UPGRADE));
      for (const building of household(role).buildings.keys()) ask(Manor.OT_BUILDING_UPGRADE, building)
      // Asks for new carts with the value 1 only if none is idle and the gold is above the
      // savings.
      if (!yard(role).carts.some(isIdle) && robot.has(MoneyID.Gold) > SAVINGS) ask(Manor.OT_REFRESH_ALL_RESOURCE, 1)
      // Read after the possible refresh. The filter makes a new list, so sorting it leaves the
      // yard's own order alone.
      const carts = yard(role).carts.filter(isIdle)
      // Carts with chests come first; the others keep their order among themselves.
      for (const cart of carts.sort((a, b) => Number(b.load === Load.Chests) - Number(a.load === Load.Chests))) {
        // Free workers are counted again for each cart. With 3 free and a limit of 2, the first
        // cart gets 2, the second 1, and the third no request.
        const workers = Math.min(freeOf(role), rulesOf(cart)[2])
        if (workers) robot.ask(4061, 'hhiii', PLATFORM, role.server, role.id, cart.key, workers)
      }
    },
  },
  {
    name: 'farm',
    icons: [IconType.Home],
    play(robot) {
      robot.dare('hut', 4060, 'iiii', Manor.OT_BOSS_CHALLENGE, 0, 0, 0)
      for (const land of farmTable.land_info.keys()) robot.ask(4060, 'iiii', Manor.OT_FARM_LAND_UNLOCK, land, 0, 0)
    },
  },
  {
    name: 'building on the farm',
    icons: [IconType.Home],
    play(robot, role) {
      const ask = (type: Manor, first: number) => robot.ask(4060, 'iiii', type, first, 0, 0)
      // The first value of a facade's entry tells whether it is built; only the others are asked
      // for.
      for (const [part, [isBuilt]] of farm(role).facades.entries())
        if (!isBuilt) ask(Manor.OT_FARM_PARTS_FACADE_UNLOCK, part)
      for (const land of farmTable.land_info.keys()) ask(Manor.OT_FARM_ALL_UNLOCK_REWARD, land)
    },
  },
  {
    name: 'tribe',
    icons: [IconType.Army],
    play(robot, role) {
      const army = findArmy(role)
      if (!army) {
        const open = armiesOn(role.game, role.server).filter(({ policy }) => policy !== ApplySetType.AST_ARMY_REFUSE)
        // Membership is checked before each request, because one tribe may take the role in at
        // once. Until then the role applies to one after another.
        for (const { id } of open) if (!findArmy(role)) robot.look(2797, 'ii', id, 0)
        // What follows needs a tribe, so it waits for a later visit even if one was just joined.
        return
      }
      const ask = (type: Army, value = 0) => robot.ask(2798, 'ii', type, value)
      robot.look(12064)
      for (const [{ server, id }] of requestsIn(role.game, army)) robot.ask(12063, 'hhi', PLATFORM, server, id)
      ask(Army.ART_BOX_ASSIST)
      robot.repeat(12085, 'i', ArmyBossReqType.ABRT_CHALLENGE)
      ask(Army.ART_ACCPET_TASK)
      for (const slot of errands(role).accepted.keys()) ask(Army.ART_FINISH_TASK, slot)
      const { levels } = learned(role)
      // Raises the lowest skill first, and the first of equals: levels 2, 1, 1 give index 1.
      while (ask(Army.ART_UPGRADE_SKILL, levels.indexOf(Math.min(...levels))));
      shopAt(robot, ShopType.ST_ARMY_SHOP)
    },
  },
  arenaHabit('arena', local, [IconType.Arena1, IconType.Arena2]),
  arenaHabit('honor arena', cross, [IconType.ArenaCross]),
  {
    name: 'hunting',
    icons: [IconType.Huntting],
    isPastime: true,
    play(robot, role) {
      const ask = (type: Hunt, first = 0) => robot.ask(3200, 'iiii', type, first, 0, 0)
      // Whole-number keys of an object come in ascending order, so this finds the lowest bait id
      // that the robot has, or undefined.
      const bait = Object.keys(baits)
        .map(Number)
        .find(id => robot.has(id))
      if (bait && !hunter(role).bait) ask(Hunt.OT_BAIT_CHANGE, bait)
      // At most HUNTS tries, fewer if a hunt is refused.
      for (
        let tries = 0;
        tries < HUNTS && robot.askWithin(HUNT, 3200, 'iiii', Hunt.OT_CATCH_ANIMAL, 0, 0, 0);
        tries++
      ) {
        // A catch is dealt with before the next hunt. It is sold only if it can't be put on.
        if (hunter(role).pending && !ask(Hunt.OT_PUT_ON_ANIMAL, ANY_SLOT)) ask(Hunt.OT_SELL_ANIMAL)
      }
      while (ask(Hunt.OT_ANIMAL_ROOM_UPGRADE));
      // Moves only after an upgrade went through, and reads the level afterwards to go to the new
      // ground.
      if (ask(Hunt.OT_HUNT_UPGRADE)) ask(Hunt.OT_HUNT_CHANGE, lands(role).level)
    },
  },
  {
    name: 'lodge',
    icons: [IconType.Huntting],
    play(robot, role) {
      const ask = (type: Hunt, first = 0) => robot.ask(3200, 'iiii', type, first, 0, 0)
      ask(Hunt.OT_DAILY_GIFT_FREE, CHARGE_PLAN_TYPE.CPT_HUNTING_DAILY_GIFT_BENGIN)
      // The same task is claimed until it is refused, as it may have more than one reward ready.
      for (let task = 0; task < TIMED_HUNTS; task++) while (ask(Hunt.OT_GET_TIME_LIMIT_HUNT_TASK_REWARD, task));
      ask(Hunt.OT_ORDER_TASK_REFRESH, 0)
      for (let order = 0; order < StructSize.MAX_HUNTING_ORDER_TASK_NUM; order++)
        ask(Hunt.OT_ORDER_TASK_GET_REWARD, order)
      // Animals already in the codex are skipped, so only new records are entered.
      for (const id of hunter(role).records.keys()) if (!codex(role).entered.has(id)) ask(Hunt.OT_ILLUSTRATE_ACTIVE, id)
      for (const { index } of toolbox(role).tools) {
        ask(Hunt.OT_BUILDING_UPGRADE, index)
        // The second request, with a 1 at the end, follows only if the first went through. What
        // the first one brought isn't compared with anything.
        if (ask(Hunt.OT_BUILDING_WASH_ATTR, index)) robot.ask(3200, 'iiii', Hunt.OT_BUILDING_WASH_ATTR, index, 0, 1)
      }
      // The star is tried only when the level is refused, so a beast rises by one step at most in
      // a visit.
      for (const { id } of lair(role).owned)
        ask(Hunt.OT_RARE_BEAST_UPGRADE, id) || ask(Hunt.OT_RARE_BEAST_UPGRADE_STAR, id)
    },
  },
  {
    name: 'tower',
    icons: [IconType.TrialTower],
    play(robot, role) {
      const ask = (type: Tower, choice = 0) => robot.ask(1462, 'hhhh', type, choice, 0, 0)
      // A run that is lost begins anew once a day.
      if (climber(role).run.status === ChallengeStatus.CHALLENGE_FAIL) ask(Tower.TRT_FINISH_TRAIN)
      ask(Tower.TRT_START_TRAIN)
      ask(Tower.TRT_ENTRUST)
      for (let fight = 0; fight < FIGHTS; fight++) {
        // Takes choice 0 again and again until nothing is left to choose, so that the equipment is
        // settled before the fight.
        while (ask(Tower.TRT_CHOOSE_EQUIP));
        robot.dare('tower', 1462, 'hhhh', Tower.TRT_CHALLENGE, 0, 0, 0)
      }
      shopAt(robot, ShopType.ST_TRAIN_SHOP)
    },
  },
  {
    name: 'treasure island',
    icons: [IconType.Roll],
    play(robot) {
      robot.look(6057, 'hh', 1, 0)
      robot.ask(6057, 'hh', 1, 1)
      // Each turn that goes through is followed by its second request before the next turn is
      // tried.
      while (robot.askWithin(4, 6058, 'hh', 0, 0)) robot.ask(6058, 'hh', 0, 1)
    },
  },
  {
    name: 'bosses',
    icons: [IconType.EliteBoss],
    play(robot) {
      robot.dare('bosses', 1460, 'i', FieldBossReqType.Challenge)
      // Needs gold above the savings, unlike the challenge before it.
      if (robot.has(MoneyID.Gold) > SAVINGS) robot.ask(1460, 'i', FieldBossReqType.MopUp)
    },
  },
]
