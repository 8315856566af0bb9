import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import ActivityTaskBaseView from '../../../../assets/scenes/cross_server/ActivityTaskBaseView'
import TradeShopView from '../../../../assets/scenes/cross_server/TradeShopView'
import RaceActivityEndDialog from '../../../../assets/scenes/race/RaceActivityEndDialog'
import RaceActivityEnterView from '../../../../assets/scenes/race/RaceActivityEnterView'
import RaceActivityMainView from '../../../../assets/scenes/race/RaceActivityMainView'
import RaceActivityRankView from '../../../../assets/scenes/race/RaceActivityRankView'
import config_common from '../../../../assets/tables/config_common'
import config_mall from '../../../../assets/tables/config_mall'
import config_race_activity from '../../../../assets/tables/config_race_activity'
import config_shop from '../../../../assets/tables/config_shop'
import config_items from '../../../../generated/items'
import { advance, now } from '../../../../server/clock'
import type { Role } from '../../../../server/role'
import { give } from '../../../../server/rules/economy/goods'
import { raceOf } from '../../../../server/rules/race/races'
import { play } from '../../../../server/test-play'
import { EventSystem } from '../../../core/EventSystem'
import { TimeUtil } from '../../../core/TimeUtil'
import { BaseEventType } from '../../../declarations/events'
import { TaskStatus } from '../../../declarations/features/cross_tasks'
import { CrossRaceStatus } from '../../../declarations/features/race'
import { MoneyID } from '../../../declarations/money'
import { assign, type Button, clock, type Label, Skeleton, type UiNode } from '../../../engine'
import { ProtocalShop } from '../../../shop/ProtocalShop'
import { ShopCtrl } from '../../../shop/ShopCtrl'
import { useLine } from '../../../social/test-line'
import { UICreater } from '../../../ui/base/UICreater'
import { english, useScreens } from '../../../ui/test-screens'
import type { GoodsCell } from '../../../ui/widgets/GoodsCell'
import type { CrossShopView } from '../CrossShopView'
import type { CrossTaskView } from '../CrossTaskView'
import { ProtocalRaceActvity } from './ProtocalRaceActvity'
import type { RaceActivityEndDialog as EndDialog } from './RaceActivityEndDialog'
import type { RaceActivityEnterView as Entrance } from './RaceActivityEnterView'
import type { RaceActivityMainView as Track } from './RaceActivityMainView'
import type { RaceActivityRankView as Ranking } from './RaceActivityRankView'
import { RaceActvityCtrl } from './RaceActvityCtrl'
import { CrossRacersItem } from './records'

const one = (fake: object) => ({ GetInstance: () => fake })
const said: string[] = []
/** As if no skeleton could be loaded: the race must end all the same. */
const MakeEmpty = (_name: string, _type: number, _caller: object, done: (model: Skeleton) => void) =>
  done(new Skeleton(null))

useScreens({
  scenes: {
    ActivityTaskBaseView,
    TradeShopView,
    RaceActivityEndDialog,
    RaceActivityEnterView,
    RaceActivityMainView,
    RaceActivityRankView,
  },
  tables: english({ config_common, config_items, config_mall, config_race_activity, config_shop }),
  classes: {
    EffectMgr: one({ CreateSpineEffect: MakeEmpty }),
    ModelResMgr: one({ CreateSpineModel: MakeEmpty, ChangeRacerSlot() {} }),
    FunctionRemindCtrl: one({ CheckRemind() {}, ShowRemind() {} }),
    GetNewItemCtrl: one({ OpenView() {} }),
    SysInfoCtrl: one({ AppendMsg: (_type: number, text: string) => said.push(text) }),
  },
})
const line = useLine()
ProtocalRaceActvity.GetInstance()
ProtocalShop.GetInstance()
const ctrl = RaceActvityCtrl.GetInstance()
const data = ctrl.GetData()
let role: Role

function login(): void {
  ctrl.ResetData()
  line.connect(role)
  role.game.enter(role)
  line.deliver()
}

function open<T>(view_key: string): T {
  UICreater.CreateView(view_key)!.OpenView()
  line.deliver()
  clock.step(500)
  return UICreater.GetOpenedView(view_key) as T
}

function tap(part: UiNode): void {
  part.emit('tap', { stop() {} })
  line.deliver()
}

function pass(seconds: number): void {
  advance(seconds)
  for (let i = 0; i < 3; i++) {
    line.deliver()
    clock.step(1000)
  }
}

const track = () => UICreater.GetOpenedView<Track>('RaceActivityMainView')!
const onCard = (slot: number, part: string) => track().box_cards.children[slot]!.find(part)!
const support = (slot: number) => tap(onCard(slot, 'btn_support'))
const enter = () => tap(open<Entrance>('RaceActivityEnterView').btn_enter)

beforeEach(() => {
  vi.spyOn(TimeUtil, 'ServerTime').mockImplementation(now)
  role = play('ann', { level: 20, goods: [[MoneyID.RaceTicket, 11]] }).role
  login()
  said.length = 0
})
afterEach(() => UICreater.CloseOtherView())

test('a race from the entrance to its result, which shows once', () => {
  enter()
  for (const slot of [1, 1, 4]) support(slot)
  expect([(onCard(1, 'lbl_support_num') as Label).text, track().lbl_item_num.text]).toEqual(['Yours: 2', '8'])
  pass(25)
  // The start line passes with the land.
  expect(track().box_racers.children.every(({ x }) => x > track().box_lines.x + 50)).toBe(true)
  const race = raceOf(role)!
  pass(100)

  const ranking = UICreater.GetOpenedView<Ranking>('RaceActivityRankView')!
  expect([ranking.lab_ranking.text, ranking.rlb_2.text]).toEqual([
    `No. ${race.winner + 1} wins!`,
    'Your tickets on No. 5: 1',
  ])
  tap(ranking.close_box)
  const result = UICreater.GetOpenedView<EndDialog>('RaceActivityEndDialog')!
  expect([track(), result.lab_not.visible]).toEqual([null, ![1, 4].includes(race.winner)])
  result.CloseView()
  pass(1)
  login()
  expect([data.GetClearInfo()[0], data.CheckIsJoin(), data.GetJoinRefusal()]).toEqual([0, false, undefined])
})

test('the start alone sets the racers running, at the speeds told before', () => {
  enter()
  const speeds = track().box_racers.children.map((_, slot) => data.GetCrossRacer(slot)!.cur_speed)
  const [, opened, closes, , starts] = data.GetCrossActivityInfo()
  vi.spyOn(TimeUtil, 'ServerTime').mockReturnValue(starts)
  ctrl.SCCrossRaceActivityStatus([CrossRaceStatus.AS_OPEN, opened, closes, starts, closes])
  clock.step(1000)
  const ways = track().box_racers.children.map(({ x }) => x - 50)
  expect(ways.map(way => Math.round(2 * way))).toEqual(speeds)
})

test('told of changes only, the track keeps up with the race', () => {
  enter()
  const { snails } = raceOf(role)!
  const way = (slot: number) => 2 * track().box_racers.children[slot]!.x - snails[slot]!.distance
  for (let second = 0; second < 40; second++) {
    advance(1)
    line.deliver()
    for (let frame = 0; frame < 20; frame++) clock.step(50)
  }
  // A second's way apart at most, also for a rocket beside a sleeper.
  const ways = [...snails.keys()].map(way)
  expect(Math.max(...ways) - Math.min(...ways)).toBeLessThan(500)
})

test('a track that is opened after the decision shows the racers as they ended', () => {
  enter()
  UICreater.CloseOtherView()
  const [starts, ends] = [now(), now() + 28]
  ctrl.SCCrossRaceActivityStatus([CrossRaceStatus.AS_OPEN, starts, ends + 60, starts, ends + 60])
  const racers = [200, 190].map((cur_speed, racer_index) =>
    assign(new CrossRacersItem(), { racer_index, cur_speed, start_time: starts, finish_time: racer_index ? 0 : ends }),
  )
  ctrl.SCCrossRaceActivityRacersInfo(1, 0, racers)
  ctrl.OpenRaceMainView()
  const places = track().box_racers.children.map(({ x }) => x)
  expect(places.slice(0, 2)).toEqual([553, 413])
})

test('after a new login the entrance leads back to the track, or shows the result', () => {
  enter()
  UICreater.CloseOtherView()
  advance(35)
  login()
  enter()
  expect(track().lbl_time.text).toBe('Cheer for your snail!')
  UICreater.CloseOtherView()
  advance(100)
  login()
  open('RaceActivityEnterView')
  expect(UICreater.IsViewOpen('RaceActivityEndDialog')).toBe(true)
})

test("who has no tickets joins all the same, and the day's free ones can still be placed", () => {
  role = play('bob', { level: 20 }).role
  login()
  const entrance = open<Entrance>('RaceActivityEnterView')
  tap(entrance.btn_enter)
  expect([track().lbl_item_num.text, data.GetJoinsLeft()]).toEqual(['0', 4])
  support(0)
  clock.step(1000)
  tap(entrance.btn_daily_reward)
  support(0)
  expect([said, track().lbl_item_num.text]).toEqual([['No race tickets. The entrance has free ones each day'], '24'])
})

test('after a short cut of the line the racers stand where the server has them', () => {
  const racer = assign(new CrossRacersItem(), { cur_speed: 100, start_time: now() })
  const tell = () => ctrl.SCCrossRaceActivityRacersInfo(1, -1, [racer])
  ctrl.SCCrossRaceActivityStatus([CrossRaceStatus.AS_OPEN, now(), now() + 60, now(), now() + 60])
  tell()
  ctrl.OpenRaceMainView()
  advance(4)
  tell()
  EventSystem.GetInstance().Fire(BaseEventType.REFILLED)
  expect(track().box_racers.children[0]!.x).toBe(250)
})

test("once the day's races are used up, the entrance says so", () => {
  ctrl.SCRoleRaceActivityInfo(5, 0, 1, data.GetBasicConfig('max_daily_join_count'))
  const { btn_enter } = open<Entrance>('RaceActivityEnterView')
  tap(btn_enter)
  expect([btn_enter.gray, said]).toEqual([false, ['No races left today. Come back tomorrow']])
})

test.each([
  ['a third snail', [0, 1, 0], 0, 'You can back only 2 snails in a race'],
  ['an eleventh ticket', [1, ...Array(9).fill(0)], 0, "You can't place more tickets in this race"],
  ['after the first seconds', [], 28, 'Backing has ended for this race'],
])('the card refuses %s', (_, slots, seconds, text) => {
  enter()
  for (const slot of slots) support(slot)
  pass(seconds)
  line.sent = []
  support(2)
  expect([said, line.sent, (onCard(2, 'btn_support') as Button).gray]).toEqual([[text], [], true])
})

test('an opening that is overdue counts no further than to nought', () => {
  ctrl.SCCrossRaceActivityStatus([CrossRaceStatus.AS_CLOSE, now() - 5, 0, 0, 0])
  expect(open<Entrance>('RaceActivityEnterView').lbl_count_down.text).toBe('Next race in 00h 00m 00s')
})

test('a claimed task sinks and keeps its last level; a double tap claims once', () => {
  ctrl.SCRoleRaceActivityTaskInfoChange(0, 999, 9, TaskStatus.TS_ALREADY_GET)
  give(role, [[MoneyID.RaceMedal, 250]])
  const { task_list } = open<CrossTaskView>('RaceActivityTaskView')
  const part = (row: number, name: string) => task_list.cellAt(row)!.find(name)!
  expect([1, 4].map(row => (part(row, 'lab_progress') as Label).text)).toEqual(['200/200', '100/100'])
  line.sent = []
  tap(part(1, 'btn_action'))
  tap(part(1, 'btn_action'))
  expect([line.sent, (part(1, 'lab_progress') as Label).text]).toEqual([[1661], '250/1000'])
})

test.each([
  [250, [3], ["You can't afford this"], 250],
  [900, [2, 2], ['Not that many are left'], 700],
  [900, [3, 1], ['This is sold out'], 600],
])('the shop with %i medals, asked for %j', (medals, counts, refusals, left) => {
  give(role, [[MoneyID.RaceMedal, medals]])
  const { list_wid } = open<CrossShopView>('RaceActivityShopView')
  const dialog = vi.spyOn(ShopCtrl.prototype, 'OpenBuyView')
  for (const count of counts) {
    dialog.mockImplementationOnce((_goods, buy) => buy(count, undefined))
    tap((list_wid.cellAt(0) as unknown as GoodsCell).btn_buy)
  }
  expect([said, data.GetRaceMedal()]).toEqual([refusals, left])
})
