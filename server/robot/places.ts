import { Load } from '../../assets/manor/goods'
import farmTable from '../../assets/tables/minigame/manor/config_role_home'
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
import { local } from '../rules/arena/leagues'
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
import { household } from '../rules/manor/household'
import { freeOf, isIdle, rulesOf, yard } from '../rules/manor/yard'
import { climber } from '../rules/tower/climber'
import { PLATFORM } from '../world'
import { SAVINGS, shopAt } from './main-road'
import { best, type Habit } from './robot'

const ANY_SLOT = -1
/** Tries at a visit, and the seconds of each. */
const [HUNTS, HUNT] = [10, 5]
const FIGHTS = 3

/** Where a player goes to work, to hunt and to fight. */
export const places: Habit[] = [
  {
    name: 'hut',
    icons: [IconType.Home],
    pause: 2 * MINUTE,
    play(robot, role) {
      const ask = (type: Manor, first = 0) => robot.ask(4060, 'iiii', type, first, 0, 0)
      if (!yard(role).isDealt) ask(Manor.OT_REFRESH_ALL_RESOURCE)
      if (yard(role).waiting.length) ask(Manor.OT_COLLECT_REWARD)
      while (ask(Manor.OT_BUY_WORKER) || ask(Manor.OT_MANOR_UPGRADE));
      for (const building of household(role).buildings.keys()) ask(Manor.OT_BUILDING_UPGRADE, building)
      const carts = yard(role).carts.filter(isIdle)
      for (const cart of carts.sort((a, b) => Number(b.load === Load.Chests) - Number(a.load === Load.Chests))) {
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
    name: 'tribe',
    icons: [IconType.Army],
    play(robot, role) {
      const army = findArmy(role)
      if (!army) {
        const open = armiesOn(role.game, role.server).filter(({ policy }) => policy !== ApplySetType.AST_ARMY_REFUSE)
        for (const { id } of open) if (!findArmy(role)) robot.look(2797, 'ii', id, 0)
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
      while (ask(Army.ART_UPGRADE_SKILL, levels.indexOf(Math.min(...levels))));
      shopAt(robot, ShopType.ST_ARMY_SHOP)
    },
  },
  {
    name: 'arena',
    icons: [IconType.Arena1, IconType.Arena2],
    play(robot, role) {
      robot.look(4620, 'i', local.flag)
      for (const period of local.periods.keys()) robot.ask(4623, 'ii', period, local.flag)
      for (let fight = 0; fight < FIGHTS; fight++) {
        const weakest = best(local.entrant(role).opponents, id => -capacityOf(role.game.roleById(id)!))
        robot.dare('arena', 4621, 'ii', weakest, local.flag)
      }
    },
  },
  {
    name: 'hunting',
    icons: [IconType.Huntting],
    play(robot, role) {
      const ask = (type: Hunt, first = 0) => robot.ask(3200, 'iiii', type, first, 0, 0)
      for (
        let tries = 0;
        tries < HUNTS && robot.askWithin(HUNT, 3200, 'iiii', Hunt.OT_CATCH_ANIMAL, 0, 0, 0);
        tries++
      ) {
        if (hunter(role).pending && !ask(Hunt.OT_PUT_ON_ANIMAL, ANY_SLOT)) ask(Hunt.OT_SELL_ANIMAL)
      }
      while (ask(Hunt.OT_ANIMAL_ROOM_UPGRADE));
      if (ask(Hunt.OT_HUNT_UPGRADE)) ask(Hunt.OT_HUNT_CHANGE, lands(role).level)
    },
  },
  {
    name: 'lodge',
    icons: [IconType.Huntting],
    play(robot, role) {
      const ask = (type: Hunt, first = 0) => robot.ask(3200, 'iiii', type, first, 0, 0)
      ask(Hunt.OT_DAILY_GIFT_FREE)
      for (let order = 0; order < StructSize.MAX_HUNTING_ORDER_TASK_NUM; order++)
        ask(Hunt.OT_ORDER_TASK_GET_REWARD, order)
      for (const id of hunter(role).records.keys()) if (!codex(role).entered.has(id)) ask(Hunt.OT_ILLUSTRATE_ACTIVE, id)
      for (const { index } of toolbox(role).tools) ask(Hunt.OT_BUILDING_UPGRADE, index)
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
      while (robot.askWithin(4, 6058, 'hh', 0, 0)) robot.ask(6058, 'hh', 0, 1)
    },
  },
  {
    name: 'bosses',
    icons: [IconType.EliteBoss],
    play(robot) {
      robot.dare('bosses', 1460, 'i', FieldBossReqType.Challenge)
      if (robot.has(MoneyID.Gold) > SAVINGS) robot.ask(1460, 'i', FieldBossReqType.MopUp)
    },
  },
]
