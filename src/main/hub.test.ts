/*
 * Builds the real main screen from its scene and checks it from outside: widget positions, texts,
 * visibility and the names of the animations played. Neighbouring features are fakes that answer
 * from a few variables, so a test sets a variable, calls the hub method that reports the change,
 * and lets the clock run. Most tests first send the whole list of news, since the screen stands
 * only after its data, login and opening have come in. Models are handed over synchronously, which
 * leaves the clock as the only source of delay. beforeEach resets the variables and fetches a new
 * hub.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import scene from '../../assets/scenes/main/MainNavigate'
import attributes from '../../assets/tables/minigame/config_attr_common'
import { EventSystem } from '../core/EventSystem'
import { SoundManager } from '../core/SoundManager'
import { TimeUtil } from '../core/TimeUtil'
import { BaseEventType } from '../declarations/events'
import { IconType } from '../declarations/IconType'
import { clock, type Handler, type Label, Skeleton, UiNode } from '../engine'
import { MainRoleInfo } from '../role/MainRoleInfo'
import { MoneyCtrl } from '../role/MoneyCtrl'
import { UICreater } from '../ui/base/UICreater'
import { useScreens } from '../ui/test-screens'
import { ObjInfo } from '../ui/widgets/models/ObjInfo'
import { IsDaylight } from './HubFrame'
import { MainNavigate } from './MainNavigate'

const one = (fake: object) => ({ GetInstance: () => fake })
const piece = (name: string, quality = 0) => ({
  item_id: 1,
  GetQuality: () => quality,
  GetItemLevel: () => 30,
  GetIcon: () => `${name}.png`,
  GetQualityFrame: () => `frame${quality}.png`,
})
type Piece = ReturnType<typeof piece>

/** What the neighbours of the screen would say. */
let drop: Piece | null
/**
 * Indexed by position, counted from 0. A position without an entry is answered with null.
 */
let worn: (Piece | null)[]
let look: { mount_avatar_id: number; mount_res_id: number }
let trade: [status: number, opens: number, closes: number]
/**
 * Null means that no race is on. A 0 means that one is on but can no longer be joined.
 */
let race_time: number | null
let is_quiz: boolean
const box = {
  IsAutoOpen: () => false,
  GetBoxCount: () => 5,
  GetBoxLevel: () => 1,
  GetRateFrameTime: () => 500,
  GetOpenBoxEffectByQuality: (quality: number) => `open${quality}`,
  GetOpenBoxStatEffectByQuality: (quality: number) => `glow${quality}`,
  GetEffectEquipIconDelayTime: () => 100,
  GetOpenBoxEquipIconAppearDuration: () => 200,
  MainNavigateEquipIconNeedTween: () => true,
  SetNewEquip: vi.fn(),
  ClickBox: vi.fn(),
}
const equipment = {
  GetTreasureEquipInfoClone: () => drop,
  GetListEquipInfoClone: (pos_type: number) => worn[pos_type] ?? null,
  GetEquipQualityEffectDuration: () => 10_000,
  GetEquipQualityEffectName: () => 'shine',
  // Only qualities above 3 have an animation of their own, so quality 4 plays 'shine4' and quality
  // 3 gives undefined.
  GetEquipQualityEffectAniName: (quality: number) => (quality > 3 ? `shine${quality}` : undefined),
  // Together with the other 99 below, this keeps features out of reach that would otherwise add to
  // the equipment slots.
  GetEquipChangeOpenLevel: () => 99,
  GetInjectSoulOpenTask: () => 0,
  GetInjectSoulOpenLevel: () => 99,
  GetInjectSoulLevel: () => 0,
}
/**
 * The end callback of the latest rain of sold goods. A test runs it by hand to say that the goods
 * have landed.
 */
let landed: Handler
const plays: string[] = []
/**
 * Notes the name of each animation and still plays it, so the order in plays is the order of the
 * calls and completion works as in the engine.
 */
class Film extends Skeleton {
  override play(...[name, loop]: Parameters<Skeleton['play']>): void {
    plays.push(name)
    super.play(name, loop)
  }
}
/**
 * Calls back before it returns, so a model is there as soon as the hub has asked for it.
 */
const make = (_name: string, _type: unknown, caller: object, done: (film: Skeleton) => void) =>
  done.call(caller, new Film(null))
const models = {
  CreateSpineModel: make,
  ChangeSpineSlot: (_model: unknown, _look: unknown, caller: object, done: () => void) => done.call(caller),
  CreateModel: (_info: unknown, caller: object, done: (model: UiNode) => void) => {
    const film = new Film(null)
    const play = (...animation: Parameters<Skeleton['play']>) => film.play(...animation)
    // The model is a wrapper around the film with its own play, because the hub may address either
    // the wrapper or what GetModel returns. Both ways end in the same film and so in plays.
    done.call(caller, Object.assign(new UiNode(), { GetModel: () => film, play }).add(film))
  },
}
const hub_up = vi.fn()

useScreens({
  scenes: { MainNavigate: scene },
  tables: {
    'minigame/config_attr_common': attributes,
    'minigame/drop/config_box_drop': { max_delay: 300 },
  },
  classes: {
    ArenaCtrl: one({ IsArenaOpen: () => false }),
    BattleCtrl: one({ IsInBattle: () => false }),
    Box: one(box),
    BoxDrop: {
      // Keeps the callback instead of calling it, which leaves the rain going on until the test
      // ends it.
      Create: () => ({ destroy: () => {}, ShowSellEquipResModel: (_drops: unknown, end: Handler) => (landed = end) }),
    },
    EffectMgr: one({ CreateSpineEffect: make }),
    IconManagerCtrl: one({ GetIconConfig: (type: IconType) => ({ open_type: type === IconType.Mail ? 0 : 4 }) }),
    LogicManager: one({ OnMainUIOpened: hub_up }),
    MiniEquipmentCtrl: one({ GetData: () => equipment }),
    ModelResMgr: one(models),
    MountCtrl: one({ IsFlyMount: (res_id: number) => res_id === 3 }),
    NewFunctionNoticeCtrl: one({ CheckFunctionOpen: (type: IconType) => type !== IconType.Pet }),
    QuestionActivityCtrl: one({
      CheckSystemOpen: () => true,
      CheckOpenTime: () => is_quiz,
    }),
    RaceActvityCtrl: one({
      CheckSystemOpen: () => true,
      GetData: () => ({
        IsInActivityTime: () => race_time !== null,
        GetJoinTimeLeft: () => race_time,
      }),
    }),
    TradeCtrl: one({
      CheckSystemOpen: () => true,
      GetData: () => ({ GetActivityStatusInfo: () => trade }),
    }),
  },
})
vi.spyOn(SoundManager.prototype, 'PlayEffectSound').mockReturnValue()
vi.spyOn(TimeUtil, 'ServerTime').mockReturnValue(1000)
// Makes a new object at each call, so a changed look is seen the next time the hub asks.
vi.spyOn(MainRoleInfo.prototype, 'GetMainRoleObjInfo').mockImplementation(() => Object.assign(new ObjInfo(), look))

/**
 * Moves the clock in steps of 20 ms, so that timers and tweens started on the way get their own
 * frames, which one big step would skip. A time between two steps is rounded up: run(50) passes 60
 * ms.
 */
const run = (ms: number) => {
  for (let passed = 0; passed < ms; passed += 20) clock.step(20)
}
let hub: MainNavigate
const news = {
  base: () => hub.OnBaseInfoBack(),
  equip: () => hub.OnEquiplistReturn(),
  mount: () => hub.MountDataChange(),
  wing: () => hub.WingDataChange(),
  login: () => hub.OnRoleLoginComplete(),
  open: () => hub.OpenView(),
}
type News = keyof typeof news
/**
 * Follows the order in which news is written, so opening comes last, after data and login.
 */
const everything = Object.keys(news) as News[]

beforeEach(() => {
  // The old screen must go before GetInstance is called below, or a test would inherit the widgets
  // and timers of the one before.
  UICreater.DestroyView('main_navigate')
  drop = null
  worn = []
  look = { mount_avatar_id: 0, mount_res_id: 1 }
  trade = [0, 0, 0]
  race_time = null
  is_quiz = false
  plays.length = 0
  // Forgets the recorded calls but keeps the implementations, so the spies set once at the top go
  // on working.
  vi.clearAllMocks()
  hub = MainNavigate.GetInstance()
})

test.each<News[][]>([
  [['open', 'base', 'equip', 'mount', 'wing', 'login']],
  [['login', 'wing', 'mount', 'equip', 'base', 'open']],
  [['base', 'login', 'open', 'mount', 'equip', 'wing']],
])('the screen stands whatever comes first: %j', order => {
  const release = vi.spyOn(UICreater.prototype, 'RemoveOpenLoading')
  for (const name of order) news[name]()
  // A second login must not announce the hub again: hub_up and the release of the loading screen
  // are both expected exactly once.
  hub.OnRoleLoginComplete()
  run(2100)
  expect([hub.IsMainUIOpened(), hub_up.mock.calls.length, release.mock.calls.length]).toEqual([true, 1, 1])
  expect(plays).toContain('stat')
  // The count comes from GetBoxCount. Pet is the one feature that the fake gate keeps closed, so
  // its icon is gray while the mount's is not.
  expect([hub.lab_treasure_count.text, hub.icon_pet.gray, hub.icon_mount.gray]).toEqual(['×5', true, false])
})

test('a drop rises out of the chest, waits there, and the chest closes when it is gone', () => {
  for (const name of everything) news[name]()
  run(100)
  // Calls made while the screen was being set up are dropped, so that the exact lists below hold
  // only what this drop causes.
  box.SetNewEquip.mockClear()
  plays.length = 0
  drop = piece('sword', 3)
  hub.UpdateTreasureStatus()
  run(400)
  // After 400 ms the chest is still rising, and the tap must not reach ClickBox. The same tap
  // counts once the drop is out.
  hub.btn_box.emit('tap')
  expect([plays, box.ClickBox.mock.calls.length]).toEqual([['up'], 0])
  run(800)
  expect(plays).toEqual(['up', 'open3', 'glow3'])
  // The icon rests at y 28, fully visible. When the drop is gone it is back at y 58 with alpha 0,
  // ready to rise by 30 again.
  expect([hub.img_new_equip.y, hub.img_new_equip.alpha]).toEqual([28, 1])
  expect(box.SetNewEquip.mock.calls).toEqual([[0, drop]])
  hub.btn_box.emit('tap')
  expect(box.ClickBox).toHaveBeenCalledOnce()

  drop = null
  hub.UpdateTreasureStatus()
  run(500)
  expect(plays.slice(3)).toEqual(['close', 'stat'])
  expect([hub.img_new_equip.y, hub.img_new_equip.alpha]).toEqual([58, 0])
  expect(box.SetNewEquip.mock.lastCall).toEqual([0, null])
})

test('the next drop keeps the chest open', () => {
  for (const name of everything) news[name]()
  drop = piece('sword')
  hub.UpdateTreasureStatus()
  run(1200)
  drop = null
  hub.UpdateTreasureStatus()
  // Only 100 ms lie between the two drops. The chest must wait longer than that before it closes,
  // and the new drop has to call the closing off.
  run(100)
  drop = piece('shield')
  hub.UpdateTreasureStatus()
  run(1200)
  expect([plays.includes('close'), hub.img_new_equip.alpha]).toEqual([false, 1])
})

test('a changed piece shows in its slot', () => {
  for (const name of everything) news[name]()
  const slot = () => [hub.img_equip_3.visible, hub.text_equip_lv_3.text, hub.img_equip_lv_bg_3.width]
  expect(slot()[0]).toBe(false)
  // Positions count from 0 and widgets from 1, so position 2 is shown by img_equip_3.
  worn[2] = piece('necklace', 4)
  hub.OnEquipReturn(2)
  // The background follows the measured text with 15 to spare, so it has to be set after the text.
  expect(slot()).toEqual([true, 'Lv.30', hub.text_equip_lv_3.textWidth + 15])
  worn = []
  hub.OnEquipReturn(2)
  expect(slot().slice(0, 2)).toEqual([false, ''])
})

test('good pieces shine from time to time, also those that come late', () => {
  for (const name of everything) news[name]()
  run(10_100)
  expect(plays).not.toContain('shine4')
  // Put on without telling the hub. It shines in the next round all the same, because the worn
  // pieces are read again each time and not once at the start.
  worn[2] = piece('necklace', 4)
  run(10_000)
  expect(plays).toContain('shine4')
})

test.each([
  ['on foot', 0, 1, 'stat', 375, 488],
  ['riding', 5, 2, 'zq_stat', 390, 488],
  ['flying', 5, 3, 'zq_stat', 390, 520],
])('the role stands %s', (_name, mount_avatar_id, mount_res_id, animation, x, y) => {
  for (const name of everything) news[name]()
  plays.length = 0
  look = { mount_avatar_id, mount_res_id }
  hub.TryUpdateMainRoleModel()
  // The role has no name among the children of box_up and is recognised by being mirrored.
  const role = hub.box_up.children.find(child => child.skewY === 180)!
  expect([role.x, role.y]).toEqual([x, y])
  if (mount_avatar_id) expect(plays).toEqual([animation])
  // Long enough for the rider's occasional animation to come up, which must stay away on foot.
  run(30_100)
  expect(plays.includes('zq_switch_stat')).toBe(mount_avatar_id > 0)
})

test('two pages of attributes take turns, and changes reach the right one', () => {
  for (const name of everything) news[name]()
  const base = MainRoleInfo.GetInstance().GetMainRoleAttrSecBase()
  const shown = (group: 0 | 1, line: number) =>
    (hub as unknown as Record<string, Label>)[`attr_value_${group}_${line}`]!.text
  base.hp = 850
  base.shun = 375
  hub.UpdateRoleAttrByIndex(1)
  hub.UpdateRoleAttrByIndex(7)
  // Attribute 1 belongs to the first page and 7 to the second. The latter is kept in hundredths of
  // a percent: 375 reads '3.75%', and 400 reads '4%' without zeros.
  expect([shown(0, 1), shown(1, 2)]).toEqual(['850', '3.75%'])
  run(5400)
  // The pages have changed places: the first stands aside at 190 and the second in view at 0. The
  // change that follows has to reach the page now shown.
  expect([hub.attr_title_0_0.x, hub.attr_title_1_0.x]).toEqual([190, 0])
  base.shun = 400
  hub.UpdateRoleAttrByIndex(7)
  expect(shown(1, 2)).toBe('4%')
})

test('activity icons stand from right to left and close up', () => {
  const { Giftpackage, NewPlayer, KaifuActivity, WeeklyActivity, Mail } = IconType
  const placed = vi.fn()
  // Icons asked for before the screen stands are remembered. One that is removed again in the
  // meantime must not take a place later.
  hub.AddIcon(NewPlayer)
  hub.AddIcon(Giftpackage, null, null, placed)
  hub.RemoveIcon(NewPlayer)
  for (const name of everything) news[name]()
  hub.AddIcon(KaifuActivity)
  hub.AddIcon(WeeklyActivity)
  hub.AddIcon(WeeklyActivity)
  hub.AddIcon(Mail)
  const places = () => [Giftpackage, KaifuActivity, WeeklyActivity].map(type => hub.GetActivityIcon(type)?.x)
  // Places lie 100 apart, counted leftwards from 643, and the background is 60 wider than its
  // places: three give 360, two give 260. The repeated WeeklyActivity takes no second place, and
  // Mail, whose open_type is 0, takes none at all.
  expect([places(), hub.activity_bg.width, placed.mock.calls.length]).toEqual([[643, 543, 443], 360, 1])
  const slot = hub.GetActivityIcon(KaifuActivity)!
  slot.add(new UiNode())
  hub.RemoveIcon(KaifuActivity)
  expect([places(), hub.activity_bg.width]).toEqual([[643, undefined, 543], 260])
  hub.AddIcon(NewPlayer)
  // The freed widget is used again for the next icon. What a feature had hung into it must be
  // gone, and it moves to the last place, 443.
  expect([hub.GetActivityIcon(NewPlayer), slot.children.length, slot.x]).toEqual([slot, 0, 443])
})

test('all activities that can run at once have a place on the screen', () => {
  const { Giftpackage, NewPlayer, ChareGift, TimeLimitGift, ContinuousCharge, KaifuActivity } = IconType
  const events = [IconType.WeeklyActivity, IconType.ThemeActivity, IconType.WeekendActivity, IconType.KaifuRankBoxLevel]
  const all = [Giftpackage, NewPlayer, ChareGift, TimeLimitGift, ContinuousCharge, KaifuActivity, ...events]
  for (const name of everything) news[name]()
  for (const type of all) hub.AddIcon(type)
  const slots = all.map(type => hub.GetActivityIcon(type)!)
  // The left edge of each icon must lie right of its left neighbour's right edge. For the last one
  // the fallback cancels out to 0, so it must not leave the screen.
  for (const [place, { x, width, scaleX }] of slots.entries())
    expect(x - (width * scaleX) / 2).toBeGreaterThan(
      (slots[place + 1]?.x ?? -width * scaleX * 0.5) + (width * scaleX) / 2,
    )
})

test('an icon that a feature adds when it hears of the hub can be dressed at once', () => {
  let slot: UiNode | null = null
  // Runs inside the announcement itself, so the hub must already be able to give out places before
  // it calls OnMainUIOpened.
  hub_up.mockImplementationOnce(() => {
    hub.AddIcon(IconType.NewPlayer)
    slot = hub.GetActivityIcon(IconType.NewPlayer)
  })
  for (const name of everything) news[name]()
  expect(slot).toBe(hub.icon_activity_0)
})

// A race that can be joined goes before the quiz, and the quiz before the trade. In the second row
// the race has 0 left and gives way, though it is still on.
test.each([
  ['a race that can be joined', { race: 30, quiz: true, trade: [1, 1, 2000] }, 'icon_race_main'],
  ['the quiz of the day', { race: 0, quiz: true, trade: [1, 1, 2000] }, 'icon_question_activity_main'],
  ['a running trade', { race: null, quiz: false, trade: [1, 1, 2000] }, 'icon_trade_main'],
  ['a trade to come', { race: null, quiz: false, trade: [0, 1000 + 86_401, 2e5] }, 'icon_trade_main'],
  ['nothing', { race: null, quiz: false, trade: [0, 0, 0] }, null],
] as const)('the box of events shows %s', (_name, events, face) => {
  for (const name of everything) news[name]()
  race_time = events.race
  is_quiz = events.quiz
  trade = [...events.trade]
  hub.UpdateTradeBox()
  const faces = ['icon_race_main', 'icon_question_activity_main', 'icon_trade_main'] as const
  // A face inside a hidden box does not count as shown, whatever its own visibility.
  const shown = hub.box_trade.visible ? faces.filter(name => hub[name].visible) : []
  expect(shown).toEqual(face ? [face] : [])
  if (face) expect(hub.lbl_trade_end_time.visible).toBe(events.trade[0] === 1)
})

test('money runs to its new amount, but not while sold goods rain', () => {
  // Set before the screen is built, so the first amount stands there at once instead of running up
  // from another number.
  MoneyCtrl.GetInstance().SetMoney(10, 0, 100, 0, 0, '', false)
  for (const name of everything) news[name]()
  expect(hub.lab_coin.text).toBe('100')
  MoneyCtrl.GetInstance().SetMoney(10, 0, 900, 0, 0, '', false)
  run(100)
  expect(Number(hub.lab_coin.text)).toBeGreaterThan(100)
  run(800)
  expect(hub.lab_coin.text).toBe('900')
  // From here the label holds its amount. The 950 is not lost but shown after landed has run.
  hub.SetShowSellEquipResList(50, 0, 0, 0)
  MoneyCtrl.GetInstance().SetMoney(10, 0, 950, 0, 0, '', false)
  run(800)
  expect(hub.lab_coin.text).toBe('900')
  landed.run()
  run(800)
  expect(hub.lab_coin.text).toBe('950')
})

test('windows that cover the screen hide it until the last has closed', () => {
  for (const name of everything) news[name]()
  const fire = (event: BaseEventType.VIEW_OPENED | BaseEventType.VIEW_CLOSE, key: string) =>
    EventSystem.GetInstance().Fire(event, key)
  // Closing a window that was never opened must not count. With a bare counter it would give -1,
  // and after two openings and one closing the 0 would show the hub too early.
  fire(BaseEventType.VIEW_CLOSE, 'TradeMainView')
  fire(BaseEventType.VIEW_OPENED, 'ShopBaseView')
  fire(BaseEventType.VIEW_OPENED, 'ManorMainView')
  // A message box does not cover the screen: it is still open when the hub comes back.
  fire(BaseEventType.VIEW_OPENED, 'MessageBox')
  fire(BaseEventType.VIEW_CLOSE, 'ShopBaseView')
  expect(hub.visible).toBe(false)
  fire(BaseEventType.VIEW_CLOSE, 'ManorMainView')
  expect(hub.visible).toBe(true)
})

test('day lasts from six to seven', () => {
  // Six is already day and nineteen is already night.
  expect([5, 6, 18, 19].map(IsDaylight)).toEqual([false, true, true, false])
})
