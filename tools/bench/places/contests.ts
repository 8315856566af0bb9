/*
 * Puts the contest screens into a busy state for the benchmark, each under its title. Most entries
 * open a screen and keep it moving with timers bound to its view; some only open it and leave it
 * at rest. Where a screen needs special data, the entry hands it to the game's own controllers,
 * before or after the opening. The battle builds its fighters without a screen and therefore
 * returns the function that clears them away.
 */
import { CrossQuestionUserAnswerInfo } from '../../../src/activities/cross_server/quiz/records'
import { CrossRacersItem } from '../../../src/activities/cross_server/race/records'
import type { TradeMainView } from '../../../src/activities/cross_server/trade/TradeMainView'
import { BattleObjInfo } from '../../../src/battle/battle_contents'
import { BattleEntity } from '../../../src/battle/stage/BattleEntity'
import { BattleFlyWord } from '../../../src/battle/stage/BattleFlyWord'
import { JsonConfigManager } from '../../../src/core/JsonConfigManager'
import { TimeUtil } from '../../../src/core/TimeUtil'
import { BattleFlyWordType, ObjectType } from '../../../src/declarations/battle'
import { ConfigGlobalDepth } from '../../../src/declarations/depths'
import { CrossRaceStatus } from '../../../src/declarations/features/race'
import { ChatChannelType } from '../../../src/declarations/messages'
import { until } from '../../../src/dev/openings'
import { assign, clock, UiNode } from '../../../src/engine'
import type { ArenaBaseView } from '../../../src/modes/arena/ArenaBaseView'
import type { TrialTowerMainView } from '../../../src/modes/trial_tower/TrialTowerMainView'
import { registry } from '../../../src/registry'
import type { ArmyBaseView } from '../../../src/social/army/home/ArmyBaseView'
import { AddOverlayRoot } from '../../../src/ui/widgets/OverlayRoot'
import { fillChat } from '../chat'
import { keepScrolling, open, type Places } from './staging'

/** Milliseconds from one to the next: several times what play brings. */
const EVERY = { blow: 250, climb: 900, leap: 100 }
const MONSTERS = [1, 2, 3, 11, 12, 13]
/** Rocket, rain and roll: those that throw most sprites. */
const RACE_EVENTS = [1, 7, 2, 0, 0]
/** So slow that the land passes all the time that the measure takes. */
const SNAIL_SPEED = 20
/** High enough for storeys below and above. */
const STOREY = 10
const HOUR = 3600

export const contests: Places = {
  async 'Trial tower, one climb after another'() {
    const view = await open<TrialTowerMainView>('TrialTowerMainView')
    const data = registry.TrialTowerCtrl.GetInstance().GetData()
    clock.loop(EVERY.climb, view, () => {
      // The loop variable is the field itself: it becomes 9 and the view updates, then 10 and the
      // view updates again. So each turn of the timer shows the same climb by one storey.
      for (data.cur_layer of [STOREY - 1, STOREY]) view.UpdateView()
    })
  },

  'Arena podium, at rest': () => open('arena_base_view'),

  async 'Arena podium, its ranks scrolled'() {
    const view = await open<ArenaBaseView>('arena_base_view')
    keepScrolling(view, view.box_list.scroller)
  },

  'Arena opponents': () => open('arena_challenge_view'),

  async 'Tribe camp, its fullest chat scrolled'() {
    fillChat(ChatChannelType.Army)
    const view = await open<ArmyBaseView>('ArmyBaseView')
    // The tap comes before the scrolling. How far the panel scrolls is read anew each frame, so
    // messages that are laid out later still count.
    view.chat_bg.emit('tap')
    keepScrolling(view, view.panel_msg.scrollY)
  },

  'Tribe boss': () => open('ArmyBossView'),

  async 'Trading floor, the doors rolling on round after round'() {
    const view = await open<TradeMainView>('TradeMainView')
    const ctrl = registry.TradeCtrl.GetInstance()
    clock.everyFrames(1, view, () => {
      // Frames within a running change are skipped, so the next round is sent in the first frame
      // in which the view trades again.
      if (!view.is_trading) return
      const { round } = ctrl.GetData()
      // The count flips between 2 and 3, so each message differs from the round held now. The
      // round's end is set an hour ahead to keep it from running out during the measure.
      const round_count = round.round_count === 2 ? 3 : 2
      ctrl.SCCrossTradeActivityInfo({ ...round, round_count, next_round_time: TimeUtil.ServerTime() + HOUR })
    })
  },

  async 'Quiz run, a full team with some always in the air'() {
    const view = await open('QuestionActivityPlayView')
    const ctrl = registry.QuestionActivityCtrl.GetInstance()
    const members = ctrl.GetData().GetCrossQuestionTeamInfo().user_answer_list
    let leaps = 0
    clock.loop(EVERY.leap, view, () => {
      // The members take turns, and each goes to the other answer: 0 becomes 1 and 1 becomes 0.
      // With ten members, one of them would leap once a second.
      const { user_key, answer_index } = members[leaps++ % members.length]!
      const leap = assign(new CrossQuestionUserAnswerInfo(), { user_key, answer_index: 1 - answer_index })
      ctrl.SCCrossQuestionAnswerInfoChange(leap)
    })
  },

  async 'Snail race, three snails in an event'() {
    const race = registry.RaceActvityCtrl.GetInstance()
    const racers = RACE_EVENTS.map((event_id, slot) => {
      // The racers start staggered, at 1400, 1280, 1160, 1040 and 920. The first three have an
      // event, the last two have 0 for none.
      const run = { cur_dis: 1400 - 120 * slot, cur_speed: SNAIL_SPEED, start_time: TimeUtil.ServerTime() }
      return assign(new CrossRacersItem(), run, { racer_index: slot, racer_id: slot, event_id })
    })
    // Status and racers are handed over before the view opens, so that it finds a race already
    // under way.
    race.SCCrossRaceActivityStatus([CrossRaceStatus.AS_OPEN, 0, 0, 0, 0])
    race.SCCrossRaceActivityRacersInfo(1, -1, racers)
    race.OpenRaceMainView()
  },

  async 'Battle of twelve, blow after blow'() {
    const { station, model_scale } = JsonConfigManager.GetInstance().GetJson('minigame/battle/config_battle_info')!
    const root = AddOverlayRoot(new UiNode(), 'BenchBattle', ConfigGlobalDepth.GLOBAL_BATTLE_OBJ)
    const fighters = station.map(({ x, y, skew }, obj_id) => {
      const place = { obj_id, pos_x: x, pos_y: y, skew, scale: model_scale }
      const monster = { obj_tpye: ObjectType.Monster, monster_pet_id: MONSTERS[obj_id % MONSTERS.length]! }
      // With twelve fighters each is hit every 3 seconds. As the damage starts at 1000 and grows
      // by one a blow, a million would last for some 333 hits, or about 1000 seconds.
      return new BattleEntity(assign(new BattleObjInfo(), place, monster, { cur_hp: 1e6, max_hp: 1e6 }), root)
    })
    // No blow falls before every model is there; otherwise the first ones would be played on
    // fighters that can't be seen.
    await until(
      () => fighters.every(fighter => fighter.CheckModelInit()),
      () => "The fighters didn't come",
    )
    let blows = 0
    clock.loop(EVERY.blow, root, () => {
      // The victim stands half the list away from the caster. With twelve, blow 0 goes from 0 to
      // 6, and blow 7 from 7 to 1, past the end. The counter rises only in the next line, so both
      // are picked for the same blow.
      const [caster, victim] = [0, fighters.length / 2].map(side => fighters[(blows + side) % fighters.length]!)
      const damage = 1000 + blows++
      caster!.Skill(true, 'cw_shifa', 'cw_shifa2')
      victim!.DoBeHit(false, null)
      victim!.AddHP(-damage, 0)
      BattleFlyWord.GetInstance().FlyWord(damage, BattleFlyWordType.Crit, victim!)
    })
    // The fighters are advanced by hand each frame, as this scene has no battle running around
    // them. Update takes seconds, the clock gives milliseconds.
    clock.everyFrames(1, root, () => {
      for (const fighter of fighters) fighter.Update(clock.delta / 1000)
    })
    // There is no screen to close, so the caller must run this after measuring. The fighters go
    // first, then the root that holds them.
    return () => {
      for (const fighter of fighters) fighter.Destory()
      root.destroy()
    }
  },
}
