/*
 * Plays the star stone screens against the project's own server rules over a test line. The begin
 * helper gives a role its stones and holes, connects it and delivers the first news; open creates
 * a view, and taps or drags then lead to requests. Answers wait in the line until deliver is
 * called, so a test can look at the state in between, reverse the answers or lose them. Requests
 * are read from line.sent and messages to the player from said. Controller and data are shared by
 * the tests, so begin has to run before a screen is opened.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import StarStoneMainView from '../../../assets/scenes/star_stone/StarStoneMainView'
import StarStoneSynthesisView from '../../../assets/scenes/star_stone/StarStoneSynthesisView'
import StarStoneTransformView from '../../../assets/scenes/star_stone/StarStoneTransformView'
import { STAR_DUST, stoneId } from '../../../assets/stars/stones'
import config_starstones from '../../../assets/tables/config_starstones'
import attr_table from '../../../assets/tables/minigame/config_attr_common'
import star_table from '../../../assets/tables/minigame/starstone/config_star_stone'
import type { Role } from '../../../server/role'
import { give } from '../../../server/rules/economy/goods'
import { baseBonusesOf } from '../../../server/rules/hero/attributes'
import { OPENS_AT, schemeOf, sky, tellSky } from '../../../server/rules/stars/sky'
import { play } from '../../../server/test-play'
import { EventSystem } from '../../core/EventSystem'
import { AttributeType } from '../../declarations/attributes'
import { BaseEventType } from '../../declarations/events'
import { StarWord } from '../../declarations/features/star_stones'
import { assign, clock, input, type Label, type UiNode } from '../../engine'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { useLine } from '../../social/test-line'
import type { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { OneRequest } from '../../ui/OneRequest'
import { english, useScreens } from '../../ui/test-screens'
import { ProtocalStarStone } from './ProtocalStarStone'
import { StarStoneCtrl } from './StarStoneCtrl'
import type { StarStoneMainView as MainView } from './views/StarStoneMainView'
import type { StarStoneSynthesisView as SynthesisView } from './views/StarStoneSynthesisView'
import type { StarStoneTransformView as TransformView } from './views/StarStoneTransformView'
import { Crucible } from './widgets/Crucible'

/**
 * Has the shape of a singleton class, and hands out the same fake at each call.
 */
const one = (fake: object) => ({ GetInstance: () => fake })
const said: string[] = []
/**
 * Its calls add up over the tests, so a test has to look at the last one.
 */
const custom_event = vi.fn()

useScreens({
  scenes: { StarStoneMainView, StarStoneSynthesisView, StarStoneTransformView },
  tables: english({
    config_starstones,
    config_items: { [STAR_DUST]: { name: 'dust' } },
    'minigame/starstone/config_star_stone': star_table,
    'minigame/config_attr_common': attr_table,
  }),
  classes: {
    EffectMgr: one({ CreateSpineEffect() {} }),
    GridPoolManager: one({ ShowItem() {} }),
    WebLogCtrl: one({ SdkCustomEvent: custom_event }),
    SysInfoCtrl: one({ AppendMsg: (_: number, text: string) => said.push(text) }),
  },
})
// Finds an item for whatever id the client asks, so a screen's price doesn't depend on the role's
// bag.
vi.spyOn(ItemCommonInfo, 'TryGetItemInfo').mockImplementation(id => ItemCommonInfo.CreateItemInfo(id, 100))
const line = useLine()
// Called for its effect alone; the result isn't used.
ProtocalStarStone.GetInstance()
const ctrl = StarStoneCtrl.GetInstance()
const data = ctrl.GetData()

/** The first map has holes of the shapes 1, 3, 2, 4, 3, 1. */
const [ARCHER, MAMMOTH] = [4, 7]
type Stone = [shape: number, level: number]
let role: Role

/** A role with just these stones, under the keys 1, 2, 3 ... */
function begin(stones: Stone[], { map = 1, holes = [] as number[] } = {}): void {
  // A new role for each call, so nothing that an earlier test did to the server's state carries
  // over.
  role = play('ann', { level: OPENS_AT, goods: [[STAR_DUST, 100]] }).role
  // The last key lies above the keys given here, at most 25, so they stay apart from those of
  // stones that come later.
  assign(sky(role), { stones: new Map(stones.map((stone, i) => [i + 1, stoneId(...stone)])), lastKey: 50 })
  schemeOf(role).mapId = map
  // Writes just the holes that are passed; the others keep the value they have in a new role.
  Object.assign(schemeOf(role).holes, holes)
  line.connect(role)
  // The role has to be connected before it is told its sky, and the news reaches the client with
  // the delivery after it.
  tellSky(role)
  line.deliver()
}

function open<T extends H5BaseView>(view_key: string): T {
  const view = UICreater.CreateView<T>(view_key)!
  view.OpenView()
  // Gives the opening time to run before the test touches the view.
  clock.step(300)
  return view
}

const tap = (node: UiNode) => node.emit('tap', { stop() {} })
const middleOf = (node: UiNode) => node.toStage(node.width / 2, node.height / 2)
const hole = (view: MainView, index: number) => view.img_map_bg.find('holes')!.children[index]!
const holes = () => data.GetCurSchemeInfo()!.hole_list.slice(0, 6)

/**
 * Both middles are taken in stage coordinates before the press, because pressing already hides the
 * source. The last argument shifts the drop sideways, to test how near a hole is near enough.
 */
function drag(from: UiNode, to: UiNode, beside = 0): void {
  const [start, end] = [middleOf(from), middleOf(to)]
  input.press(1, start.x, start.y)
  input.move(1, end.x + beside, end.y)
  input.release(1, end.x + beside, end.y)
}

beforeEach(() => {
  // Vitest runs the returned function after the test, also when it fails, so an open view doesn't
  // reach into the next one.
  said.length = 0
  return () => UICreater.CloseOtherView()
})

test('stones are dragged into holes, between them and back, and only where they fit', () => {
  begin([
    [1, 2],
    [1, 1],
  ])
  const view = open<MainView>('StarStoneMainView')
  // The stone of level 2 comes first in the warehouse, so best has key 1 and other has key 2.
  const [best, other] = view.box_stones.children as [UiNode, UiNode]
  const after = (from: UiNode, to: UiNode, beside = 0) => {
    drag(from, to, beside)
    line.deliver()
    return holes()
  }
  // Hole 1 is of shape 3 and the stone of shape 1, so it is turned away although it lies right on
  // the hole.
  expect(after(best, hole(view, 1))).toEqual([0, 0, 0, 0, 0, 0])
  // A shift of 60 is beyond the reach of 50; the shift of 40 further down is within it.
  expect(after(best, hole(view, 0), 60)).toEqual([0, 0, 0, 0, 0, 0])
  // A failed drop sends nothing, shows the source again and hides the dragged picture.
  expect([line.sent, best.find('item_icon')!.visible, view.img_dragged.visible]).toEqual([[], true, false])
  expect(after(best, hole(view, 0), 40)).toEqual([1, 0, 0, 0, 0, 0])
  // The stone already sits in hole 0, so pressing it in the warehouse lifts nothing and gives a
  // message instead.
  expect([after(best, hole(view, 5)), said]).toEqual([[1, 0, 0, 0, 0, 0], [data.GetWordByKey(StarWord.StoneInUse)]])
  expect(after(hole(view, 0), hole(view, 0))).toEqual([1, 0, 0, 0, 0, 0])
  expect(after(hole(view, 0), hole(view, 5))).toEqual([0, 0, 0, 0, 0, 1])
  // A stone dropped on a full hole replaces the one in it, with no take-off before it.
  expect(after(other, hole(view, 5))).toEqual([0, 0, 0, 0, 0, 2])
  expect(after(hole(view, 5), view.warehouse_bg)).toEqual([0, 0, 0, 0, 0, 0])
  // One request for the first stone set, two for the move from hole 0 to hole 5, one for the
  // replacement and one for the take-off: 1 + 2 + 1 + 1 = 5.
  expect(line.sent).toHaveLength(5)
})

test('a stone below the level of the map stays in the warehouse, and the player hears why', () => {
  begin([[4, 2]], { map: MAMMOTH })
  const view = open<MainView>('StarStoneMainView')
  // Shape and place fit here, so the level is all that stands in the way; a misfit of shape would
  // stay silent.
  drag(view.box_stones.children[0]!, hole(view, 0))
  expect([line.sent, said]).toEqual([[], ['This map takes runestones of level 3 to 9']])
})

test('a stone that waits for its take-off shows again when the server refuses', () => {
  begin([[1, 1]], { holes: [1] })
  const view = open<MainView>('StarStoneMainView')
  const picture = view.box_set_stones.children[0]!
  // The line isn't delivered after the drop, so the take-off stays unanswered and the picture
  // hidden until the refusal.
  drag(picture, view.warehouse_bg)
  expect(picture.visible).toBe(false)
  EventSystem.GetInstance().Fire(BaseEventType.REQUEST_REFUSED)
  expect(picture.visible).toBe(true)
})

test('the sums on screen are what the server adds, also after a change of scheme', () => {
  begin(
    [
      [1, 3],
      [1, 4],
      [3, 9],
    ],
    { map: MAMMOTH, holes: [0, 0, 1, 3, 0, 0, 2] },
  )
  // Prepares the other scheme on the server before the screen opens: the stone of level 4 is in
  // its first hole as well.
  sky(role).schemes[1]!.holes[0] = 2
  tellSky(role)
  line.deliver()
  const view = open<MainView>('StarStoneMainView')
  const sums = () =>
    view.map_attr_list.items.map((_, i) => (view.map_attr_list.cellAt(i)!.find('lab_attr') as Label).text)
  const added = () => [AttributeType.AT_HP, AttributeType.AT_ATTACK].map(type => baseBonusesOf(role)[type])
  // Shape 1 has stones of the levels 3 and 4, so 0.42% * 7 = 2.94%; shape 3 has one of level 9, so
  // 0.42% * 9 = 3.78%.
  expect(sums().slice(2)).toEqual(['0.42% * 7 = 2.94%', '0.42% * 9 = 3.78%'])
  // The extra counts all levels, 7 + 9 = 16, at 0.1% each. The server counts in hundredths of a
  // percent: 294 from the holes and 160 from the extra make the health bonus.
  expect([view.lab_extra_attr.text, added()]).toEqual(['Health bonus:0.1% * 16 = 1.6%', [294 + 160, 378]])
  ctrl.OnChangeSchemeReq(1)
  line.deliver()
  // The other scheme has just the stone of level 4: 0.3% * 4 = 1.2%, which is the server's 120.
  expect(sums().slice(0, 2)).toEqual(['0.3% * 4 = 1.2%', '0.3% * 0 = 0%'])
  expect([view.lab_extra_attr.text, added()]).toEqual(['', [120, 0]])
})

test.each([
  [4, 'Earned'],
  [3, 'Not earned yet'],
])('a full map whose lowest stone is of level %i says: %s', (lowest, status) => {
  // Fills each hole with a stone of its shape. The first gets the level under test and the rest
  // get 5, so a single stone decides whether the bonus is earned.
  const stones = data.GetStarMapConfigByMapId(ARCHER)!.hole_list.map(([shape], i): Stone => [shape, i ? 5 : lowest])
  begin(stones, { map: ARCHER, holes: stones.map((_, i) => i + 1) })
  expect(open<MainView>('StarStoneMainView').lab_extra_attr.text).toBe(`${status}: Crit damage +8%`)
})

// The first map has one hole of shape 2, at index 2, so a single stone there leaves no room for
// the second one.
test.each<[string, Stone[], Parameters<typeof begin>[1], boolean]>([
  ['a spare stone for an empty hole', [[2, 1]], {}, true],
  ['the only stone is set', [[1, 1]], { holes: [1] }, false],
  ['all holes of its shape are full', Array(2).fill([2, 1]), { holes: [0, 0, 1] }, false],
  ['the stone is too low for the map', [[2, 2]], { map: MAMMOTH }, false],
])('red dot when %s', (_, stones, scheme, has_dot) => {
  begin(stones, scheme)
  expect(ctrl.GetStoneSetRemind()).toBe(has_dot)
})

test('the warehouse pages the best stones first; a filter starts at the first page', () => {
  // 25 stones at 12 a page make three pages, the last with a single stone.
  begin([...Array(24).fill([1, 1]), [2, 3]])
  const view = open<MainView>('StarStoneMainView')
  const page = () => {
    const shown = view.box_stones.children.map(cell => cell.find('item_icon')!).filter(icon => icon.visible)
    return [view.lab_page_num.text, shown.length, (shown[0]?.find('level') as Label | undefined)?.text]
  }
  const choose = (value: number) => {
    tap(view.btn_sift)
    clock.step(16)
    tap(view.sift_list.cellAt(value)!.find('btn_sift')!)
  }
  expect(page()).toEqual(['1/3', 12, 'Lv.3'])
  // The third tap finds no further page and stays on the last.
  for (let i = 0; i < 3; i++) tap(view.btn_next_page)
  expect(page()).toEqual(['3/3', 1, 'Lv.1'])
  choose(1)
  // Filtered to shape 1, 24 stones are left on two pages. The view was on page 3 before, so going
  // back to the first is part of what is checked.
  expect([page(), view.img_sift_list.visible]).toEqual([['1/2', 12, 'Lv.1'], false])
  choose(4)
  // A filter without a match still counts as one page.
  expect([page(), view.lab_no_stones.visible]).toEqual([['1/1', 0, undefined], true])
})

const ofLevels = (...levels: number[]) => levels.map((level): Stone => [1, level])
const keysIn = (crucible: Crucible) => crucible.GetMaterials().map(stone => stone?.item_key ?? 0)

// Keys count from 1 in the order of the levels, and stone 1 is in a hole throughout. In the first
// row that leaves two spare stones of level 1, so level 2 with the keys 5, 6 and 7 is the lowest
// with three, though level 3 has three too.
test.each<[string, number[], number[], StarWord | undefined, number[]]>([
  ['the lowest level with three spare stones', [1, 1, 1, 3, 2, 2, 2, 3, 3], [], undefined, [5, 6, 7]],
  ['the level that is begun', [1, 2, 2, 2, 3, 3, 3], [6], undefined, [6, 5, 7]],
  ['nothing where that level is short', [1, 2, 2, 2, 3, 3], [5], StarWord.TooFewOfLevel, [5, 0, 0]],
  ['neither stones in use nor those of the top level', [1, 1, 1, 9, 9, 9], [], StarWord.NoThreeAlike, [0, 0, 0]],
])('filling up takes %s', (_, levels, chosen, word, keys) => {
  begin(ofLevels(...levels), { holes: [1] })
  const crucible = new Crucible(data)
  for (const key of chosen) crucible.Toggle(data.GetStarStoneInfoByKey(key)!)
  // When the begun level is short, the chosen stone stays alone: key 6 would fit beside 5, but the
  // result is [5, 0, 0].
  expect([crucible.Fill(), keysIn(crucible)]).toEqual([word, keys])
})

test('a stone that cannot be combined is turned away with its reason', () => {
  begin(ofLevels(2, 9, 2, 3, 2, 2, 2), { holes: [1] })
  const crucible = new Crucible(data)
  const { AskTakeOff, TopLevel, OtherLevel, HolesFull } = StarWord
  // The stones go in one after another, so each answer depends on those before: keys 3, 5 and 6
  // fill the three places, and key 7 finds them full.
  const words = data.GetStarStoneItemList().map(stone => crucible.Toggle(stone))
  expect(words).toEqual([AskTakeOff, TopLevel, undefined, OtherLevel, undefined, undefined, HolesFull])
})

test('combining shows its result whatever comes between, and a double tap asks once', () => {
  begin(ofLevels(8, 8, 8))
  const view = open<SynthesisView>('StarStoneSynthesisView')
  tap(view.btn_puton)
  // Puts news of an unrelated stone of level 9 into the line ahead of the answer, to see that it
  // isn't taken for the result.
  give(role, [[stoneId(2, 9), 1]])
  tap(view.btn_synthesis)
  tap(view.btn_synthesis)
  // Delivers that news alone: the materials still show and the result doesn't.
  line.deliver(1)
  expect([view.img_hole_1.visible, view.img_hole_4.visible]).toEqual([true, false])
  // A redraw while the answer is pending must not lose track of it.
  view.UpdateView()
  line.deliver()
  // Two taps, one request.
  expect([line.sent, view.img_hole_1.visible]).toEqual([[6056], false])
  expect([view.img_hole_4.visible, custom_event.mock.lastCall]).toEqual([true, ['gem_level_9', 2]])
})

test('the result shows also when it comes before the materials have gone, until the next stones are put in', () => {
  begin(ofLevels(1, 1, 1, 1, 1, 1))
  const view = open<SynthesisView>('StarStoneSynthesisView')
  tap(view.btn_puton)
  tap(view.btn_synthesis)
  // Brings the result ahead of the news that the materials are gone.
  line.frames.reverse()
  line.deliver()
  const shown = () => [view.img_hole_1.visible, view.img_hole_4.visible]
  expect(shown()).toEqual([false, true])
  tap(view.btn_puton)
  // A stone that arrives once new materials are in belongs to no combination, so the materials
  // stay on show.
  give(role, [[stoneId(1, 5), 1]])
  line.deliver()
  expect(shown()).toEqual([true, false])
})

test.each([
  ['after', false],
  ['before', true],
])('a result that comes %s its materials have gone stays when another stone is converted', (_, is_first) => {
  begin(ofLevels(1, 1, 1, 3))
  const view = open<SynthesisView>('StarStoneSynthesisView')
  tap(view.btn_puton)
  tap(view.btn_synthesis)
  if (is_first) line.frames.reverse()
  line.deliver()
  // Converts the spare stone of level 3. The result keeps showing Lv.2, so news of the converted
  // stone hasn't replaced it.
  ctrl.OnStarStoneTransformReq(4)
  line.deliver()
  expect((view.img_hole_4.find('level') as Label).text).toBe('Lv.2')
})

// Stone 1 is in a hole and stone 2 is spare. Each row names what is asked, what the client then
// hears, and whether that ends the wait.
test.each<[string, () => void, () => void, boolean]>([
  [
    'the whole list answers a purchase',
    () => ctrl.OnStarStoneBuyReq(2),
    () => ctrl.SetStarStoneItemList(data.GetStarStoneItemList()),
    true,
  ],
  [
    'the same stone again answers a conversion',
    () => ctrl.OnStarStoneTransformReq(2),
    () => ctrl.SetStarStoneItemInfo(data.GetStarStoneInfoByKey(2)!),
    true,
  ],
  [
    'news of a stone in a hole answers no conversion',
    () => ctrl.OnStarStoneTransformReq(2),
    () => ctrl.SetStarStoneItemInfo(data.GetStarStoneInfoByKey(1)!),
    false,
  ],
])('%s', (_, ask, tell, is_answer) => {
  begin(ofLevels(3, 3), { holes: [1] })
  const request = new OneRequest()
  request.Send(ask)
  // Stands in for the server's answer, as the line itself is never delivered after the request.
  tell()
  EventSystem.GetInstance().Fire(BaseEventType.MESSAGE_TAKEN, 5438)
  expect(request.is_waiting).toBe(!is_answer)
  request.Free()
})

test('a request whose answer is lost can be made again once the screen opens anew', () => {
  begin(ofLevels(1, 1, 1))
  const view = open<SynthesisView>('StarStoneSynthesisView')
  tap(view.btn_puton)
  tap(view.btn_synthesis)
  // Throws the answer away. The client still knows its three stones, so they can be put in again
  // later.
  line.frames = []
  clock.step(3000)
  tap(view.btn_synthesis)
  // Time alone doesn't release the request: the second tap, after the step of 3000, has sent
  // nothing.
  expect(line.sent).toEqual([6056])
  view.CloseView()
  // Two heartbeat answers come in while the screen is closed, before it is opened anew.
  for (const _ of [1, 2]) EventSystem.GetInstance().Fire(BaseEventType.HEARTBEAT_ANSWERED)
  const anew = open<SynthesisView>('StarStoneSynthesisView')
  tap(anew.btn_puton)
  tap(anew.btn_synthesis)
  expect(line.sent).toEqual([6056, 6056])
})

test('converting lists stones from level 3 and asks once for a double tap', () => {
  begin(ofLevels(2, 3, 5))
  const view = open<TransformView>('StarStoneTransformView')
  // The stone of level 2 is left out; those of the levels 3 and 5 remain.
  expect(view.starstonewarehouse_list.items).toHaveLength(2)
  tap(view.starstonewarehouse_list.cellAt(0)!)
  tap(view.btn_transform)
  tap(view.btn_transform)
  line.deliver()
  // Conversion goes out under the same number as combining, and the double tap adds no second
  // request.
  expect([line.sent, view.use_item1.visible, view.use_item2.visible]).toEqual([[6056], true, false])
})
