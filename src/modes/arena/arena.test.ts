/*
 * Plays the arena's client against the server's own rules in one process. The line connects a role
 * of a test game to the shared ProtocalArena and ArenaCtrl, and line.deliver() brings the waiting
 * messages to the client. Some classes around the arena are fakes that read or fill the variables
 * said and tickets. Server time comes from a spy, which follows the server's clock until a test
 * fixes it. The controller outlives the tests, so each one starts with a new role and ends with a
 * reset.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import ArenaChallengeView from '../../../assets/scenes/arena/ArenaChallengeView'
import ArenaLogView from '../../../assets/scenes/arena/ArenaLogView'
import config_common from '../../../assets/tables/config_common'
import config_icons from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/minigame/config_arena'
import { A_MONDAY, DAY, HOUR } from '../../../server/calendar'
import { now } from '../../../server/clock'
import type { Role } from '../../../server/role'
import { cross, type League, local } from '../../../server/rules/arena/leagues'
import { tellAttacks, tellPrizes } from '../../../server/rules/arena/messages'
import { inLocalNames } from '../../../server/rules/social/local-names'
import { play } from '../../../server/test-play'
import { EventSystem } from '../../core/EventSystem'
import { TimeUtil } from '../../core/TimeUtil'
import { BaseEventType } from '../../declarations/events'
import { NO_OPPONENT, RankRewardState } from '../../declarations/features/arena'
import { PublicClass } from '../../declarations/PublicClass'
import { type Cell, clock } from '../../engine'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { useLine } from '../../social/test-line'
import { UICreater } from '../../ui/base/UICreater'
import { english, useScreens } from '../../ui/test-screens'
import type { ArenaChallengeView as ChallengeView } from './ArenaChallengeView'
import { ArenaCtrl } from './ArenaCtrl'
import type { ArenaLogView as LogView } from './ArenaLogView'
import { GetTierPlaces } from './ArenaRewardView'
import type { RivalRow } from './ArenaView'
import { ProtocalArena } from './ProtocalArena'

/**
 * Gives a plain object the shape of a singleton class, as the client's lookups expect it.
 */
const one = (fake: object) => ({ GetInstance: () => fake })
/**
 * Tips the client would show, in order. The fake SysInfoCtrl keeps hold of this very array, so it
 * has to be emptied in place and not replaced.
 */
const said: string[] = []
/**
 * What the fake bag answers for every item. A test changes it first and then reports the change
 * with OnItemChange.
 */
let tickets = 1

useScreens({
  scenes: { ArenaChallengeView, ArenaLogView },
  tables: english({ config_common, config_icons, 'minigame/config_arena': table }),
  classes: {
    BagCtrl: one({ GetBagItemNumById: () => tickets, GetItemInfoById: ItemCommonInfo.CreateItemInfo }),
    Box: one({ GetCouponMaxOwnNum: () => 30 }),
    FunctionRemindCtrl: one({ CheckRemind() {}, CheckRemindForce() {} }),
    MainNavigate: one({ UpdateMainIconStatus() {} }),
    SysInfoCtrl: one({ AppendMsg: (_type: number, text: string) => said.push(text) }),
    WelfareCtrl: one({ IsForeverCardAlreadyBuy: () => true, GetData: () => ({ GetForeverCardConfig: () => 20 }) }),
  },
})
const time = vi.spyOn(TimeUtil, 'ServerTime')
const line = useLine()
const protocal = ProtocalArena.GetInstance()
const ctrl = ArenaCtrl.GetInstance()
const data = ctrl.GetArenaData()
let role: Role

beforeEach(() => {
  // Puts back the running clock after a test that fixed the time with mockReturnValue.
  time.mockImplementation(now)
  TimeUtil.SetKaifuTime(A_MONDAY)
  role = play('rich').role
  line.connect(role)
  ctrl.OnLoginComplete()
  // Comes after the login, so that tips from the login itself don't count.
  said.length = 0
  tickets = 1
})
afterEach(() => {
  UICreater.CloseOtherView()
  ctrl.ResetData()
})

/**
 * Day 0 is a Monday, so day 6 is the first Sunday and day 13 the second. The gate opens at this
 * very second: one second less is still too early.
 */
const SECOND_SUNDAY = A_MONDAY + 13 * DAY + 12 * HOUR

// On the first Sunday 7 days and 1 hour are left, which rounds up to 8 days. The time is looked at
// before the level, so the first two rows name level 54 even to a role of level 100. An empty list
// of tips means that the gate is open.
test.each([
  ['the first Sunday', SECOND_SUNDAY - 7 * DAY - HOUR, 100, ['Opens in 8 days at level 54']],
  ['a second too early', SECOND_SUNDAY - 1, 100, ['Opens tonight at 22:00 at level 54']],
  ['a level too low', SECOND_SUNDAY, 53, ['Opens at level 54']],
  ['just in time', SECOND_SUNDAY, 54, []],
])('the gate of the Honor Arena: %s', (_, at, level, tips) => {
  time.mockReturnValue(at)
  PublicClass.MainRoleInfo.GetInstance().SetMainRoleLevel(level)
  expect([ctrl.IsCrossArenaOpen(true), said]).toEqual([!tips.length, tips])
})

test('the Honor Arena is not open for the next role because it was for the last', () => {
  time.mockReturnValue(SECOND_SUNDAY)
  // Asked first, so that an answer kept from this role would be there to spoil the check below.
  // Level 20 is enough for the local arena but not for this one.
  expect(ctrl.IsCrossArenaOpen()).toBe(true)
  ctrl.ResetData()
  PublicClass.MainRoleInfo.GetInstance().SetMainRoleLevel(20)
  ctrl.OnLoginComplete()
  expect([ctrl.IsArenaOpen(), ctrl.IsCrossArenaOpen()]).toEqual([true, false])
})

test('each arena has opponents of its own, and empty slots are left out', () => {
  protocal.CSChallengeGetChallengeList(true)
  // Takes all opponents out and puts two back, so the other slots of the next message are empty.
  const [first, second] = cross.entrant(role).opponents.splice(0)
  cross.entrant(role).opponents.push(first!, second!)
  protocal.CSChallengeGetChallengeList(true)
  line.deliver()
  const other = role.game.roleById(second!)!
  // For arrays toMatchObject also compares the length, so an empty slot left in the list would
  // fail here.
  expect(data.GetChallengeList(true)).toMatchObject([
    { index: first },
    {
      name: inLocalNames(role, other.name),
      level: other.level,
      professional: other.profession,
      arena_score: cross.entrant(other).score,
    },
  ])
  // Only the cross list was asked for; the local one must not have been filled by its answer.
  expect(data.IsChallengeListEmpty(false)).toBe(true)
})

test('the opponents stay on show over a reconnect', () => {
  const view = UICreater.CreateView<ChallengeView>('arena_challenge_view')!
  view.OpenView()
  line.deliver()
  // The order of a reconnect: the data is dropped, the refill is announced, and only then do new
  // messages arrive. The view is not opened again in between.
  ctrl.ResetData()
  EventSystem.GetInstance().Fire(BaseEventType.REFILLED)
  line.deliver()
  view.UpdateChallengeList()
  expect(view.box_list.items).toHaveLength(5)
})

test('that there are no opponents is said once it is known, or when no answer comes', () => {
  const open = () => {
    const view = UICreater.CreateView<ChallengeView>('arena_challenge_view')!
    view.OpenView()
    return view
  }
  const said_at = (view: ChallengeView, ms: number) => {
    clock.step(ms)
    // As when a ticket comes.
    view.UpdateChallengeList()
    return view.lab_empty.visible
  }
  const first = open()
  // The steps add up: after 1000 ms the label is still hidden, after 6000 ms the wait of 5000 is
  // over and it shows. An answer that comes later hides it again.
  expect([1000, 5000].map(ms => said_at(first, ms))).toEqual([false, true])
  line.deliver()
  expect(first.lab_empty.visible).toBe(false)
  // Turns the real list into one of empty slots only, which is an answer and not a missing one.
  // The label then shows without a wait, also in a view opened afterwards.
  const nobody = data.GetChallengeList(false).map(rival => Object.assign(rival, { index: NO_OPPONENT }))
  ctrl.SCChallengeListInfo(nobody, false)
  expect(first.lab_empty.visible).toBe(true)
  first.CloseView()
  expect(open().lab_empty.visible).toBe(true)
})

test('a count larger than its message stops at the end', () => {
  const stored = vi.spyOn(data, 'SetChallengeProtectInfo')
  // Announces 2147483647 entries but holds one: two 'h' of the role's id, role 7, and 30 seconds.
  // Comparing the whole list of calls proves that one entry was stored, and 13503 makes it the
  // local arena.
  role.push(13503, 'ihhii', 2 ** 31 - 1, 1, 1, 7, 30)
  line.deliver()
  expect(stored.mock.calls).toMatchObject([[{ role_id: 7 }, now() + 30, false]])
})

test('red dots: full tickets, a reward, and across servers only with an area on that day', () => {
  const pay = (league: League, place: number) => {
    // Puts a prize that can be fetched in the first slot and lets the server tell it. Place 0
    // stands for no place, so it must not raise a dot, while place 1 does.
    league.entrant(role).prizes[0] = { state: RankRewardState.RRS_CAN_GET, place }
    tellPrizes(role, league)
    line.deliver()
  }
  time.mockReturnValue(SECOND_SUNDAY)
  pay(cross, 0)
  expect(ctrl.GetArenaRemind()).toBe(false)
  pay(cross, 1)
  expect([ctrl.GetArenaCrossRemind(), ctrl.GetArenaLocalRemind()]).toEqual([true, false])
  // Equals the cap of 30 from the fake Box, so the tickets are full. The new number counts only
  // after OnItemChange, as the bag is a fake and announces nothing.
  tickets = 30
  ctrl.OnItemChange(local.ticket)
  pay(local, 1)
  expect([ctrl.GetArenaChallengeRemind(), ctrl.GetArenaRewardRemind()]).toEqual([true, true])
})

test('a lost record offers revenge when the protection ends, and only once', () => {
  const { attacks } = local.entrant(role)
  // The first attacker is protected for 5 more seconds, which hides the button of the first record
  // until then.
  local.entrant(role.game.roleById(attacks[0]!.attacker)!).protectedUntil = now() + 5
  attacks[2]!.isAvenged = true
  tellAttacks(role, local)
  line.deliver()
  const view = UICreater.CreateView<LogView>('arena_log_view')!
  view.OpenView()
  // Twenty frames of 20 ms, 400 ms in all, give the view time to redraw by itself.
  const wait = () => {
    for (let frame = 0; frame < 20; frame++) clock.step(20)
  }
  wait()
  const buttons = [0, 1, 2].map(index => (view.box_list.cellAt(index) as Cell & RivalRow).btn_fight)
  expect(buttons.map(button => button.visible)).toEqual([false, false, true])
  // Reaches the very end of the protection, where the first button must appear. The second stays
  // hidden and the avenged third stays visible.
  time.mockReturnValue(now() + 5)
  wait()
  expect(buttons.map(button => button.visible)).toEqual([true, false, true])
  // A set, because it doesn't matter how often 9352 was sent. The splice empties the list, so the
  // next check sees only what the taps send.
  expect(new Set(line.sent.splice(0))).toEqual(new Set([9352]))
  // The avenged record answers with a tip and sends nothing; the other sends the revenge request
  // 4624.
  buttons[2]!.emit('tap')
  buttons[0]!.emit('tap')
  expect([said, line.sent]).toEqual([['You have had your revenge for this fight'], [4624]])
})

// The fakes say that the card is bought, so its share is in the coins. One point, from 1099 to
// 1100, and the revenge separate the first two rows. A score below 0 still has a reward, while a
// lost revenge has none, so there is no first item to read.
test.each([
  [1099, 1, 0, 1200],
  [1100, 1, 1, 2400],
  [-5, 0, 0, 300],
  [1100, 0, 1, undefined],
])('at %i points, win %i, revenge %i, the result shows %s coins with the card', (score, is_win, is_revenge, coins) => {
  expect(ctrl.GetArenaReward({ my_arena_score: score, is_win, is_revenge, is_cross: 0 })[0]?.[1]).toBe(coins)
})

test('tiers are named by their places', () => {
  const tiers = table.daily_rank_reward
  // A tier of a single place gives a number, a wider one a text with both ends, and the last is
  // open upwards.
  expect(tiers.map((_, index) => GetTierPlaces(tiers, index))).toEqual([1, 2, 3, '4-10', '11-20', '21-50', '51+'])
})
