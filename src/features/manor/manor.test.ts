/*
 * Plays the manor's client against the server's own rules in one process, joined by a test line
 * whose frames wait until a test delivers them. So a test acts, delivers, and only then looks at
 * the controller, its data or a view. Two clocks are in use: advance() moves the server's time,
 * which the client reads as well, while clock.step() moves the engine's animations and pauses. The
 * controller is one for all tests, so everything it holds is reset before each of them.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { GRAIN, STONE, WOOD } from '../../../assets/manor/goods'
import ManorFarmView from '../../../assets/scenes/farm/ManorFarmView'
import ManorMainView from '../../../assets/scenes/manor/ManorMainView'
import manor from '../../../assets/tables/minigame/manor/config_manor'
import role_home from '../../../assets/tables/minigame/manor/config_role_home'
import { advance, now } from '../../../server/clock'
import type { Role } from '../../../server/role'
import { give } from '../../../server/rules/economy/goods'
import { sendWorkers } from '../../../server/rules/manor/contests'
import { farm } from '../../../server/rules/manor/farm'
import { household, today } from '../../../server/rules/manor/household'
import { openYard } from '../../../server/rules/manor/supply'
import { cartOf, yard } from '../../../server/rules/manor/yard'
import { rename } from '../../../server/rules/social/names'
import { game, play } from '../../../server/test-play'
import { TimeUtil } from '../../core/TimeUtil'
import {
  FarmUnlockStatus,
  GetPullSpeed,
  ManorChangeType,
  ManorOptType,
  ManorWord,
} from '../../declarations/features/manor'
import { RewardStatus } from '../../declarations/features/welfare'
import { WXNoticeID } from '../../declarations/notices'
import { assign, clock, input, Skeleton, stage, type UiNode } from '../../engine'
import { GameNet } from '../../net/GameNet'
import { RoleId } from '../../net/RoleId'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { useLine } from '../../social/test-line'
import { UICreater } from '../../ui/base/UICreater'
import { english, useScreens } from '../../ui/test-screens'
import { GetContestNotice } from './contest'
import type { ManorFarmView as FarmView } from './farm/ManorFarmView'
import { ManorCtrl } from './ManorCtrl'
import { NO_AVATAR } from './ManorData'
import type { ManorMainView as MainView } from './ManorMainView'
import { GetWord } from './manor_table'
import { ProtocalManor } from './ProtocalManor'
import { WasClaimed } from './treasure_pools'

/**
 * Wraps a fake as a singleton class, since the code under test asks for GetInstance() first.
 */
const one = (fake: object) => ({ GetInstance: () => fake })
/** Models that have been asked for and are still on their way. */
let loading: [name: string, arrive: (model: Skeleton) => void][]
/**
 * Item counts as the client sees them. The server keeps its own, filled by give(), so a test that
 * really spends has to set both.
 */
let owned: Record<number, number>

useScreens({
  scenes: { ManorFarmView, ManorMainView },
  tables: {
    'minigame/manor/config_manor': english(manor),
    'minigame/manor/config_role_home': english(role_home),
    config_rolecreate: { default_name: 'Stranger' },
  },
  classes: {
    Box: one({ GetBoxCount: () => 0, IsBoxCountMax: () => false }),
    EffectMgr: one({ CreateSpineEffect() {} }),
    ModelResMgr: one({
      // Only notes the request; a test decides when the model arrives, by calling the stored
      // function.
      CreateSpineModel: (name: string, _type: number, _owner: object, done: () => void) => loading.push([name, done]),
    }),
    FunctionRemindCtrl: one({ CheckRemind() {}, ShowRemind() {} }),
    NewFunctionNoticeCtrl: one({ CheckFunctionOpen: () => true }),
  },
})
// Both sides read one clock, so end times can be compared to the second.
vi.spyOn(TimeUtil, 'ServerTime').mockImplementation(now)
// Reads the counts at each call, so a test may replace the whole record midway.
vi.spyOn(ItemCommonInfo, 'TryGetItemInfo').mockImplementation(id => ItemCommonInfo.CreateItemInfo(id, owned[id]))
/**
 * The spy has to be in place before ProtocalManor is first made, because the messages it registers
 * then tell deliver() which frames to pass on.
 */
const register = vi.spyOn(GameNet.prototype, 'RegisterMsgOperate')
ProtocalManor.GetInstance()
const heard = register.mock.calls.map(([id]) => id)
const line = useLine()
const ctrl = ManorCtrl.GetInstance()
const data = ctrl.GetData()

let ann: Role
let bob: Role

/**
 * The server's role under the id that the client uses for it.
 */
function idOf({ server, id }: Role): RoleId {
  const role_id = new RoleId()
  role_id.SetRoleData(1, server, id)
  return role_id
}

/** The manor's messages arrive; nobody here reads the others. */
function deliver(): void {
  // The head of the queue is looked at anew each time, so answers that a delivery provokes are
  // handled in the same call.
  while (line.frames[0]) {
    // The first four bytes of a frame, little-endian, are the message id.
    if (heard.includes(Buffer.from(line.frames[0]).readUInt32LE())) line.deliver(1)
    else line.frames.shift()
  }
}

/**
 * The line is connected first, so that what the server sends on entry has somewhere to go. A
 * second call within a test brings the client the state that was changed on the server meanwhile.
 */
function enter(): void {
  line.connect(ann)
  game.enter(ann)
  deliver()
}

/**
 * Delivers before it reads, so the info rests on the latest frames. The cart must exist in that
 * yard.
 */
function lookAt(owner: Role, key: number) {
  ctrl.GetResourceList(idOf(owner))
  deliver()
  return ctrl.GetManorResourceInfo(idOf(owner), key)!
}

function openView(owner: Role): MainView {
  ctrl.OpenManorMainView(idOf(owner))
  deliver()
  return UICreater.GetOpenedView<MainView>('ManorMainView')!
}

// The view and the controller outlive a test, so they are cleared before the players get their
// yards.
beforeEach(() => {
  UICreater.DestroyView('ManorMainView')
  ctrl.ResetData()
  loading = []
  owned = {}
  ann = play('ann', { level: 20 }).role
  bob = play('bob', { level: 20 }).role
  for (const role of [ann, bob]) openYard(role)
})

// The rivals are bob's workers in either yard: raiders in ann's, defenders in his own. The seconds
// run from the moment when ann sends hers.
test.each([
  { what: 'a newcomer at home', is_home: true, rivals: 0, fatigue: 0, count: 1, seconds: 20 },
  { what: 'tired workers who hold a tie', is_home: true, rivals: 2, fatigue: 75, count: 2, seconds: 157 },
  { what: 'too few against a raider', is_home: true, rivals: 2, fatigue: 75, count: 1, seconds: 77 },
  { what: 'a tired raid that outnumbers the owner', is_home: false, rivals: 1, fatigue: 45, count: 2, seconds: 156 },
  {
    what: 'a raid that only ties with a protected owner',
    is_home: false,
    rivals: 1,
    fatigue: 0,
    count: 1,
    seconds: 44,
  },
])('the time foretold is the time taken: $what', ({ is_home, rivals, fatigue, count, seconds }) => {
  const owner = is_home ? ann : bob
  today(ann).fatigue = fatigue
  enter()
  sendWorkers(bob, owner, 0, rivals)
  // Bob's workers have seven seconds alone with the cart, so the forecast can't start from an
  // untouched one.
  advance(7)
  const info = lookAt(owner, 0)
  info.Select(count)
  // Read before the workers are sent, as this is the forecast that the player sees while choosing.
  expect(info.CalcCollectData().end_time - now()).toBe(seconds)
  ctrl.ClickCollect(idOf(owner), 0, count)
  // For a forecast of 157 the cart must still be there after 156 seconds and gone one second
  // later, so an error of one second either way fails.
  advance(seconds - 1)
  expect(cartOf(owner, 0)).toBeDefined()
  advance(1)
  expect(cartOf(owner, 0)).toBeUndefined()
})

test('the weekend adds to the percent of fatigue', () => {
  const pull = {
    owner: { count: 0, fatigue: 0 },
    snatcher: { count: 1, fatigue: 40 },
    level_percent: 150,
    is_protected: true,
  }
  // If fatigue leaves 80 percent, adding 20 gives 100, and 100 × 150 is 15,000. Multiplying by 1.2
  // would give 96 × 150, or 14,400.
  expect(GetPullSpeed(manor, { ...pull, weekend_percent: 20 })).toBe(15_000)
})

test('a cart says why it takes no workers, and one that has some lets them go', () => {
  const cy = play('cy', { level: 20 }).role
  enter()
  // A third player raids bob's cart 1, which closes that cart to ann.
  sendWorkers(cy, bob, 1, 1)
  expect(lookAt(bob, 1).refusal).toBe(GetWord(ManorWord.Taken))
  // Sends both of ann's workers: from here she is raiding bob already and has nobody left for her
  // own cart.
  ctrl.ClickCollect(idOf(bob), 0, 2)
  deliver()
  expect(lookAt(bob, 2).refusal).toBe(GetWord(ManorWord.OneAtATime))
  expect(lookAt(ann, 0).refusal).toBe(GetWord(ManorWord.NoWorkers))
  expect(lookAt(bob, 0)).toMatchObject({ refusal: '', sent_count: 2, selected_count: 2, most: 2 })
  expect(GetContestNotice(undefined, data.collect_list[0]!)).toEqual([WXNoticeID.WXNT_MANOR_SNATCH, idOf(bob)])
})

test('a visited manor invites to one cart, and to none while the player raids there', () => {
  // Extra workers, so that one stays free after the raid begins. The missing button is then due to
  // the raid and not to a lack of workers, which the last line checks together.
  household(ann).bought = 2
  enter()
  expect(openView(bob).next_btn).toBeDefined()
  ctrl.ClickCollect(idOf(bob), 0, 1)
  deliver()
  expect([data.GetFreeWorkerNum() > 0, openView(bob).next_btn]).toEqual([true, undefined])
})

test("a visited manor bears its owner's name or a stranger's, never the visitor's", () => {
  rename(bob, 'Bob')
  // The near list holds someone other than bob, so it can't tell the client his name.
  yard(ann).near = [game.roleById(bob.id - 2)!.id]
  enter()
  expect(openView(bob).lbl_user_name.text).toBe('Stranger')
  expect(data.GetUserInfo(idOf(bob)).avatar).toBe(NO_AVATAR)
  sendWorkers(bob, ann, 0, 1)
  // Time for bob's raid to end and leave a record.
  advance(60)
  // With the enemies emptied as well, the snatch records are left to bring the name.
  yard(ann).enemies = []
  enter()
  ProtocalManor.GetInstance().CSManorSnatchRecordListReq()
  deliver()
  expect(openView(bob).lbl_user_name.text).toBe('Bob')
  // The name must outlast both the records that brought it and a reset with false.
  ctrl.SetSnatchRecordList([])
  ctrl.ResetData(false)
  expect(openView(bob).lbl_user_name.text).toBe('Bob')
})

test('a new cart whose model comes late drops in and then rolls down its track', () => {
  enter()
  const view = openView(ann)
  ctrl.OnRefreshAllResourceReq(1, 1, 0)
  ctrl.OnRefreshAllResourceReq(1, 1, 1)
  deliver()
  ctrl.ClickCollect(idOf(ann), 0, 1)
  deliver()
  const model = new Skeleton(null)
  // Watched before the model is handed over, or the first animation would be missed.
  const played = vi.spyOn(model, 'play')
  // The model arrives only now, when a worker is already pulling, yet the drop must be played
  // before the rolling.
  loading.find(([name]) => name === 'tuoche')![1](model)
  const box = view.box_plunder_area.children[0] as UiNode
  const start = box.y
  clock.step(1000)
  expect([played.mock.calls[0], played.mock.lastCall]).toEqual([
    ['born', false],
    ['run', true],
  ])
  expect(box.y).toBeGreaterThan(start)
})

test('a new manor asks for its first carts once', () => {
  // Turns the yard from beforeEach back into one that never had carts.
  assign(yard(ann), { isDealt: false, carts: [] })
  enter()
  ctrl.GetManorRemind()
  // Asked again before any answer is delivered, so a single message must have been sent.
  ctrl.GetManorRemind()
  expect(line.sent).toEqual([4060])
  expect(lookAt(ann, 0).res_id).toBe(WOOD)
})

test('dots light for what can be paid, and not at the highest levels', () => {
  const dots = () => [
    ctrl.GetManorHomeUpgradeRemind(),
    ctrl.GetManorBuyWorkerRemind(),
    ctrl.GetManorBuildingUpgradeRemind(),
  ]
  enter()
  expect(dots()).toEqual([false, false, false])
  // Only the client's counts change: the dots are judged without asking the server.
  owned = { [WOOD]: 9999, [STONE]: 9999, [GRAIN]: 9999 }
  expect(dots()).toEqual([true, true, true])
  // At the highest levels there is no next step, so the dots stay dark although the goods would
  // suffice.
  assign(household(ann), { level: 9, bought: 6, buildings: [20, 20, 20, 20] })
  enter()
  expect(dots()).toEqual([false, false, false])
})

test('a double tap pays for one level, however quick the answer', () => {
  give(ann, [[WOOD, 9999]], 'ManorCart')
  owned = { [WOOD]: 9999 }
  enter()
  // The taps fall at 0, 150 and 550 ms. Each answer is delivered at once, so waiting for an answer
  // wouldn't stop the second tap; only the time between taps can.
  const levels = [0, 150, 400].map(pause => {
    clock.step(pause)
    ctrl.ClickUpgrade(0)
    deliver()
    return household(ann).buildings[0]
  })
  expect(levels).toEqual([1, 1, 2])
})

test('a recall from a cart that only a raider pulls keeps no other button waiting', () => {
  give(ann, [[WOOD, 9999]], 'ManorCart')
  owned = { [WOOD]: 9999 }
  enter()
  sendWorkers(bob, ann, 0, 1)
  deliver()
  // Longer than the pause that the double tap test needs, so only the recall could block the
  // upgrade.
  clock.step(1000)
  // The entry is there because bob pulls this cart; ann has no worker on it to call back.
  ctrl.ClickRecall(data.collect_list[0]!)
  deliver()
  clock.step(1000)
  ctrl.ClickUpgrade(0)
  deliver()
  expect(household(ann).buildings[0]).toBe(1)
})

test('an index outside its list leaves no holes', () => {
  enter()
  ctrl.ClickCollect(idOf(ann), 0, 1)
  deliver()
  // One index below the list and one past its end.
  for (const index of [-1, 7]) {
    ctrl.SetCollectInfoChange(index, data.collect_list[0]!)
    ctrl.SCManorSystemInfoChange(ManorChangeType.CT_BUILDING_LEVEL, index, 3, 0)
  }
  // Keys are compared because a write at -1 would add a property that the length doesn't show, and
  // one at 7 would leave a gap.
  expect([Object.keys(data.collect_list), Object.values(data.building_level_list)]).toEqual([['0'], [0, 0, 0, 0]])
})

test('what came home is claimed in the yard, once', () => {
  enter()
  ctrl.ClickCollect(idOf(ann), 0, 1)
  // The 20 seconds that one fresh worker needs for an unrivalled cart, as in the first test.
  advance(20)
  deliver()
  // Spied on only after the collecting, so the calls hold just what opening the yard sends.
  const asked = vi.spyOn(ctrl, 'CSManorOperateReq')
  expect(data.collect_reward_list).toEqual([[WOOD, 12]])
  openView(ann)
  expect([asked.mock.calls, data.collect_reward_list]).toEqual([[[ManorOptType.OT_COLLECT_REWARD]], []])
})

const { RS_UNREACH, RS_CAN_GET, RS_ALREADY_GET } = RewardStatus
test.each([
  [0, RS_CAN_GET, 1, RS_UNREACH, true],
  [2, RS_CAN_GET, 2, RS_ALREADY_GET, true],
  [0, RS_CAN_GET, 0, RS_CAN_GET, false],
  [0, RS_ALREADY_GET, 1, RS_UNREACH, false],
])('pool %i in state %i, then pool %i in state %i: claimed is %s', (type, status, next, next_status, is_claimed) => {
  // A claim shows when a pool that could be taken gives way to another, or turns to taken itself.
  // An unchanged pool is no claim, nor is one that had been taken before.
  expect(WasClaimed({ type, status, reward: 100 }, { type: next, status: next_status, reward: 0 })).toBe(is_claimed)
})

test('a part at the southern edge comes out above the list of looks, and the map covers what the list leaves', () => {
  const [land, stall] = [6, 32]
  const { lands, facades } = farm(ann)
  // The part needs both: its land open and its facade 0 unlocked, which marks it as built.
  lands[land] = facades[stall]![0] = FarmUnlockStatus.FUS_ALREADY_UNLOCK
  enter()
  ctrl.OpenManorFarmView()
  const view = UICreater.GetOpenedView<FarmView>('ManorFarmView')!
  const { img_map, element_list_bg: list, hand } = view
  view.ShowElementList(stall)
  clock.step(1000)
  expect(hand.btn_confirm.toStage(0, 0).y).toBeLessThan(list.toStage(0, 0).y)
  hand.btn_cancle.emit('tap')
  const gaps = Array.from({ length: 20 }, () => {
    clock.step(16)
    // The strip between the map's lower edge and the top of the list, or the bottom of the stage
    // once the list has sunk below it. A positive value would be a bare strip, so the largest over
    // 20 frames must not exceed 0.
    return Math.min(stage.height, list.toStage(0, 0).y) - img_map.toStage(0, img_map.height).y
  })
  expect(Math.max(...gaps)).toBeLessThanOrEqual(0)
  expect(list.visible).toBe(false)
})

test('a part that is dropped near the side of the screen has its cross and tick in sight', () => {
  enter()
  ctrl.OpenManorFarmView()
  const view = UICreater.GetOpenedView<FarmView>('ManorFarmView')!
  const { hand } = view
  view.ShowElementList(5)
  clock.step(1000)
  for (const x of [40, stage.width - 40]) {
    // Measured anew in each round, since the previous drop has moved the hand.
    const held = hand.toStage(0, 0)
    input.press(1, held.x, held.y)
    // Starts the drag directly, between press and move, so the test doesn't depend on what gesture
    // would begin it.
    hand.DoStartDrag()
    input.move(1, x, held.y)
    input.release(1, x, held.y)
    // Lets the view settle after the drop before the buttons are measured.
    clock.step(1000)
    expect(hand.btn_cancle.toStage(0, 0).x).toBeGreaterThan(0)
    expect(hand.btn_confirm.toStage(0, 0).x).toBeLessThan(stage.width)
  }
})
