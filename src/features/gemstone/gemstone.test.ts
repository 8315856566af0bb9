/*
 * Plays the gem feature against the real server rules: the client's controller and screens talk
 * over a test line to a role in a test game. Other client classes are replaced by small fakes,
 * which read the server's role or collect the messages shown. Both ends live in one process, so
 * the tests compare what the client holds with what the server stores. Before each test a fresh
 * role enters and the client's data is emptied, since the controller is shared by all tests.
 * Nothing reaches the client until the line delivers, which settle does.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { GemRefusal } from '../../../assets/errorcodes/gems'
import { DUST, type GemKind, gemId, PICK, TOKEN } from '../../../assets/gems/stones'
import GemStoneDecomposeScene from '../../../assets/scenes/gemstone/GemStoneDecomposeView'
import GemstoneFbScene from '../../../assets/scenes/gemstone/GemstoneFbView'
import GemstoneInfoScene from '../../../assets/scenes/gemstone/GemstoneInfoView'
import GemstoneResetScene from '../../../assets/scenes/gemstone/GemstoneResetView'
import config_gemstone from '../../../assets/tables/config_gemstone'
import config_gemstones from '../../../assets/tables/config_gemstones'
import config_items from '../../../generated/items'
import { DAY } from '../../../server/calendar'
import { advance } from '../../../server/clock'
import type { Role } from '../../../server/role'
import { countOf, type Good, give } from '../../../server/rules/economy/goods'
import { gemGains, gems, OPENS_AT, rangeOf } from '../../../server/rules/gems/gems'
import { mine, tellMine } from '../../../server/rules/gems/mine'
import { addAttributeSource, refreshAttributes } from '../../../server/rules/hero/attributes'
import { Refusal } from '../../../server/rules/notices'
import { Deed, did } from '../../../server/rules/progress/deeds'
import { mailsOf } from '../../../server/rules/social/mail'
import { game } from '../../../server/test-play'
import { EventSystem } from '../../core/EventSystem'
import { AttributeType } from '../../declarations/attributes'
import { BaseEventType } from '../../declarations/events'
import {
  GemWord,
  LockIndexType as Lock,
  NONE,
  ObjectType,
  GemstoneOptType as Opt,
} from '../../declarations/features/gemstones'
import { MoneyID } from '../../declarations/money'
import { clock, type UiNode } from '../../engine'
import { GameNet } from '../../net/GameNet'
import type { Protocal } from '../../net/Protocal'
import { useLine } from '../../social/test-line'
import { UICreater } from '../../ui/base/UICreater'
import { OneRequest } from '../../ui/OneRequest'
import { english, useScreens } from '../../ui/test-screens'
import type { GridObjectBase } from '../../ui/widgets/cells/GridObjectBase'
import type { SubView } from '../../ui/windows/CommonBGDialog'
import { MessageBoxHtml } from '../../ui/windows/MessageBox'
import type { GemStoneDecomposeView } from './GemStoneDecomposeView'
import { GemstoneCtrl } from './GemstoneCtrl'
import type { GemstoneFbView } from './GemstoneFbView'
import type { GemstoneInfoView } from './GemstoneInfoView'
import type { GemstoneResetView } from './GemstoneResetView'
import { ProtocalGemstone } from './ProtocalGemstone'
import { GemstoneItemInfo } from './records'

const { OBJ_ROLE, OBJ_PET } = ObjectType
const one = (fake: object) => ({ GetInstance: () => fake })
let role: Role
let said: string[]
let refusals: number[]

/**
 * Asks the server's role at the moment of the call, so the faked bag and money are up to date even
 * before a message is delivered.
 */
const held = (id: number) => countOf(role, id)
useScreens({
  scenes: {
    GemStoneDecomposeView: GemStoneDecomposeScene,
    GemstoneFbView: GemstoneFbScene,
    GemstoneInfoView: GemstoneInfoScene,
    GemstoneResetView: GemstoneResetScene,
  },
  tables: english({ config_gemstone, config_gemstones, config_items }),
  classes: {
    BagCtrl: one({ GetBagItemNumById: held, GetItemInfoById: (id: number) => ({ CopyCommonInfo: () => ({ id }) }) }),
    MoneyCtrl: one({ GetMoneyBuyTypeByItemID() {}, CheckGold: (price: number) => held(MoneyID.Gold) >= price }),
    ModelResMgr: one({ CreateSpineModel() {} }),
    EffectMgr: one({ CreateSpineEffect() {} }),
    NewFunctionNoticeCtrl: one({ CheckFunctionOpen: () => true }),
    SysInfoCtrl: one({ AppendMsg: (_: number, text: string) => said.push(text) }),
  },
})
const line = useLine()
const ctrl = GemstoneCtrl.GetInstance()
const data = ctrl.GetData()
// Building the instance registers the handlers; without this the server's gem messages would find
// no receiver.
ProtocalGemstone.GetInstance()
/**
 * Records the code and fires the event that a refusal brings in the client, so that a waiting
 * request can end and the next one go out.
 */
const refused = (message: Protocal) => {
  const [code] = message.ReadFMT('i')
  refusals.push(code)
  EventSystem.GetInstance().Fire(BaseEventType.REQUEST_REFUSED)
}
GameNet.GetInstance().RegisterMsgOperate(700, refused, {})
// The request to fight counts this message as its answer, so it needs a receiver even though
// nothing is done with it.
GameNet.GetInstance().RegisterMsgOperate(1426, () => {}, {})
/**
 * Keeps question boxes from opening, so no test waits for a tap on one, and still counts how often
 * one was asked for.
 */
const ask = vi.spyOn(MessageBoxHtml.prototype, 'OpenDialog').mockReturnValue()
// Only the account named giant gets huge health and attack, enough to win in the mine; others
// fight with what they have.
addAttributeSource('test', ({ account }) =>
  account === 'giant' ? [AttributeType.AT_HP, AttributeType.AT_ATTACK].map(type => [type, 1e8] as const) : [],
)

/** The answers arrive, and enough time passes for the next tap to be no bounce. */
function settle(): void {
  line.deliver()
  clock.step(1000)
}

function enter(account: string): void {
  role = game.createRole(account, account)
  role.level = OPENS_AT
  // Past the welcome gift, so that the bag holds only what a test puts there.
  gems(role).lastKey = 1
  refreshAttributes(role)
  // Empties the shared controller before the line connects, so that nothing of the last test mixes
  // with the login messages.
  ctrl.ResetData()
  line.connect(role)
  game.enter(role)
  settle()
}

/** Gives the gem's key. */
function find(kind: Partial<GemKind> = {}): number {
  gain([gemId({ pos_type: 0, level: 3, star: 1, suit_id: 1, ...kind }), 1])
  return gems(role).lastKey
}

function gain(...goods: Good[]): void {
  give(role, goods)
  settle()
}

function request(...params: Parameters<GemstoneCtrl['CSGemstoneOperateReq']>): void {
  ctrl.CSGemstoneOperateReq(...params)
  settle()
}

/**
 * Sets the progress directly on the server and announces it, so a test can begin deep in the mine
 * without any fights.
 */
function pass(sections: number): void {
  mine(role).passed = sections
  tellMine(role)
  settle()
}

function open<T extends SubView>(key: string, sub_data?: unknown): T {
  const view = UICreater.CreateView<T>(key)!
  // The data goes in before the view opens, because opening already draws from it.
  view.SetSubData?.(sub_data)
  view.OpenView()
  return view
}

/**
 * Tap handlers may stop the event, so the fake event has to offer `stop`.
 */
const tap = (part: UiNode) => part.emit('tap', { stop() {} })
const cellsIn = (box: UiNode) => box.children.flatMap(slot => slot.find('item')!.children as GridObjectBase[])
const keys = () => data.GetGemstoneBagList().map(gem => gem.item_key)

beforeEach(() => {
  UICreater.CloseOtherView()
  ask.mockClear()
  said = []
  refusals = []
  enter('ann')
})

// Stars are listed by hole and results read suit/star/suit_index. A step takes the star of the
// weakest gem it needs: suit 7 with stars 5, 4, 3 and 2 gives star 4 for the best two and star 2
// for all four, and stars 4 and 3 make a pair of star 3.
test.each([
  ['one gem of each suit', [1, 2, 3, 4, 5, 6], [1, 1, 1, 1, 1, 1], []],
  ['three pairs', [1, 1, 2, 2, 3, 3], [1, 5, 2, 2, 4, 3], ['1/1/0', '2/2/0', '3/3/0']],
  ['four and two', [7, 7, 7, 7, 2, 2], [5, 4, 3, 2, 1, 1], ['2/1/0', '7/4/0', '7/2/1']],
])('%s: the suits that close, and what the client sums is what the server adds', (_, suits, stars, active) => {
  for (const [pos_type, suit_id] of suits.entries()) {
    request(Opt.OT_PUT_ON_GEMSTONE, OBJ_PET, pos_type, find({ pos_type, suit_id, star: stars[pos_type] }))
  }
  expect(data.GetObjGemstoneSuitInfo(OBJ_PET).map(suit => Object.values(suit).join('/'))).toEqual(active)
  // The client adds the attributes up by itself, so its sum is held against the server's; the
  // order may differ, hence the sorting.
  expect(data.GetObjGemstoneAttrs(OBJ_PET).sort()).toEqual(gemGains(role, OBJ_PET).sort())
  // The gems are all on the pet, so the role must gain nothing from them on either side.
  expect([data.GetObjGemstoneAttrs(OBJ_ROLE), gemGains(role, OBJ_ROLE)]).toEqual([[], []])
})

// The text and the numbers have to agree: 400 ten-thousandths are the 4% and 300 are the 3%. The
// skill's gains stand last in the list, so the end of it is enough.
test('six of a suit give what its skill says', () => {
  for (let pos_type = 0; pos_type < 6; pos_type++)
    request(Opt.OT_PUT_ON_GEMSTONE, OBJ_ROLE, pos_type, find({ pos_type, star: 2 }))
  expect(data.GetSkillText(1, 2)).toBe('Crit damage +4%, Damage up +3%')
  expect(gemGains(role, OBJ_ROLE).slice(-2)).toEqual([
    [AttributeType.AT_TYRANNY, 400],
    [AttributeType.AT_DAMAGE_ADD, 300],
  ])
})

test('a gem fits its own hole only, and the one that it replaces goes back into the bag', () => {
  const [first, second] = [find({ pos_type: 2 }), find({ pos_type: 2, star: 3 })]
  // A gem for hole 2 is sent to hole 1, which is refused and leaves it in the bag; this is the
  // NotNow in the list below.
  request(Opt.OT_PUT_ON_GEMSTONE, OBJ_ROLE, 1, first)
  expect([ctrl.GetPosCanPutRemind(OBJ_ROLE, 1), ctrl.GetPosCanPutRemind(OBJ_ROLE, 2)]).toEqual([false, true])
  // The first gem goes in, the second replaces it, and the repeated request names a key that is no
  // longer in the bag, which brings Gone.
  for (const key of [first, second, second]) request(Opt.OT_PUT_ON_GEMSTONE, OBJ_ROLE, 2, key)
  expect(refusals).toEqual([Refusal.NotNow, GemRefusal.Gone])
  expect(data.GetGemstoneBagList().map(gem => gem.GetGemstoneConfig()?.star)).toEqual([1])
  // The star 1 gem left over is no better than the worn star 3, so the role gets no hint, while
  // the pet's empty hole still does.
  expect([ctrl.GetObjCanPutRemind(OBJ_ROLE), ctrl.GetObjCanPutRemind(OBJ_PET)]).toEqual([false, true])
})

test('a full bag comes whole at the login; what finds no room is mailed, and a draw is refused unpaid', () => {
  // Opens the draw, so that the full bag is the reason for the refusal.
  pass(10)
  // Of 502 gems 500 find room and 2 go to the mail. The single pick must survive the refused draw.
  gain([gemId({ pos_type: 0, level: 1, star: 1, suit_id: 1 }), 502], [PICK, 1])
  request(Opt.OT_DRAW, 1)
  // Forgets all that came bit by bit and enters again, so the 500 keys can only come from the
  // messages of the login.
  ctrl.ResetData()
  game.enter(role)
  settle()
  expect([keys().length, held(PICK), refusals]).toEqual([500, 1, [GemRefusal.BagFull]])
  expect(mailsOf(role).flatMap(mail => mail.goods)).toEqual([[40_001, 2]])
})

test('the wash screen keeps to its own gem, and a lock keeps its attribute at twice the material', () => {
  const key = find()
  gain([DUST, 12], [MoneyID.Coin, 5000])
  const view = open<GemstoneResetView>('GemstoneResetView', [OBJ_ROLE, 0, data.GetBagGemstone(key)!.item_info, key])
  // Noted before the wash: the second attribute, in slot 1, is the one that gets locked.
  const [attr, value] = gems(role).bag.get(key)!.attrs[1]!
  // Two more gems of the same kind, one in the bag and one in the very hole that the screen's
  // place names, would mislead a screen that did not go by its key.
  const other = find()
  request(Opt.OT_PUT_ON_GEMSTONE, OBJ_ROLE, 0, find())
  tap(view.btn_lock1)
  tap(view.btn_reset)
  settle()
  // The locked attribute keeps its kind and grows by the step its range gives, while the other one
  // may turn into anything.
  expect(gems(role).bag.get(key)).toMatchObject({
    washes: 1,
    attrs: [expect.anything(), [attr, value + rangeOf(attr, 1)[2]]],
  })
  // One lock doubles the 4 dust to 8, so 12 leaves 4. The next tap needs 8 again and is stopped in
  // the client, 4 short.
  expect([gems(role).bag.get(other)!.washes, held(DUST)]).toEqual([0, 4])
  tap(view.btn_reset)
  expect(said).toEqual(['Gem dust: you need 4 more'])
  // Putting the gem on takes its key out of the bag, and the screen closes with that update.
  request(Opt.OT_PUT_ON_GEMSTONE, OBJ_PET, 0, key)
  expect(view.is_open).toBe(false)
})

test('the window of a worn gem closes with the tap that takes the gem off, not with one that does nothing', () => {
  const [first, second] = [find(), find({ pos_type: 1 })]
  request(Opt.OT_PUT_ON_GEMSTONE, OBJ_ROLE, 0, first)
  const gem = data.GetObjGemstoneList(OBJ_ROLE)[0]!
  const view = open<GemstoneInfoView>('GemstoneInfoView', [OBJ_ROLE, 0, gem, NONE])
  // Sent without settling, so this request is still waiting when the first tap comes. That tap
  // does nothing and the window must stay; after the delivery the second tap takes the gem off and
  // closes it.
  ctrl.CSGemstoneOperateReq(Opt.OT_PUT_ON_GEMSTONE, OBJ_ROLE, 1, second)
  const is_open = [1, 2].map(() => {
    tap(view.btn_put_or_off)
    settle()
    return view.is_open
  })
  expect([is_open, gems(role).worn[OBJ_ROLE]![0]]).toEqual([[true, false], null])
})

test('a wash that could change nothing costs nothing', () => {
  const key = find({ level: 2 })
  // Leaves the gem a single attribute, already at the maximum of its range. Locking slot 0 then
  // has nothing left to raise, and locking slot 1 names an attribute that the gem lacks.
  gems(role).bag.get(key)!.attrs = [[AttributeType.AT_CRIT, rangeOf(AttributeType.AT_CRIT, 1)[1]]]
  gain([DUST, 99])
  for (const lock of [Lock.LIT_0, Lock.LIT_1]) request(Opt.OT_WASH_BAG_GEMSTONE, key, lock)
  // A gem of level 1 has no random attributes, so even a wash without locks is refused.
  request(Opt.OT_WASH_BAG_GEMSTONE, find({ level: 1 }), Lock.LIT_UNLOCK)
  expect([held(DUST), refusals]).toEqual([99, [GemRefusal.AtMost, Refusal.NotNow, Refusal.NotNow]])
})

test('dismantling takes the poorest, pays what it showed once, and a gem that left meanwhile is no longer chosen', () => {
  const best = find({ star: 5 })
  // Levels 2 and 3 take turns, and one of the gems is washed below, so the sum depends on the
  // star, the level and the washes alike.
  const poor = Array.from({ length: 8 }, (_, i) => find({ star: 2, level: 2 + (i % 2) }))
  gain([DUST, 8])
  request(Opt.OT_WASH_BAG_GEMSTONE, poor[1], Lock.LIT_UNLOCK)
  const view = open<GemStoneDecomposeView>('GemStoneDecomposeView')
  // Nothing is chosen yet, so this tap brings the first message. The next one fills the eight
  // places, which leaves just the best gem to tap in the bag, and that brings the second.
  tap(view.btn_synthesis)
  tap(view.btn_puton)
  tap(cellsIn(view.box_bag)[0]!.GetButton())
  expect(said).toEqual([GemWord.NoneChosen, GemWord.ChoiceFull].map(word => data.GetWordByKey(word)))
  // One of the chosen gems goes onto the role while the screen is open; seven must remain, and the
  // yield is read only after that.
  request(Opt.OT_PUT_ON_GEMSTONE, OBJ_ROLE, 0, poor[0])
  expect(cellsIn(view.box_chosen)).toHaveLength(7)
  const shown = (view.box_yield.children[0] as GridObjectBase).GetItemInfo()!.num
  // Two taps before any answer arrives must be paid once. The wash used up the 8 dust, so the 148
  // held at the end are exactly what was shown.
  tap(view.btn_synthesis)
  tap(view.btn_synthesis)
  settle()
  expect([shown, held(DUST), keys(), refusals, cellsIn(view.box_chosen)]).toEqual([148, 148, [best], [], []])
})

// Goes past the screen, which would not choose a gem twice. The whole request fails: the gem stays
// and no dust is paid.
test('a gem named twice is not paid for twice', () => {
  const key = find()
  ProtocalGemstone.GetInstance().CSGemstoneDecomposeReq(2, [key, key])
  settle()
  expect([keys(), held(DUST)]).toEqual([[key], 0])
})

test('a lost fight costs no attempt', () => {
  // After 59 sections the last one passed has index 58, since they count from 0. The role has no
  // added strength and loses the next fight, so the index and all five attempts stay.
  pass(59)
  request(Opt.OT_FB_CHALLENGE)
  expect([data.GetGemstoneFbPassIndex(), data.GetGemstoneFbDailyPassCount()]).toEqual([58, 5])
})

test('a day in the mine: five wins, one more bought, the rewards once, and all anew after midnight', () => {
  enter('giant')
  // Acts twice before anything is delivered, like an impatient double tap; only one of the two may
  // count.
  const twice = (act: () => void) => {
    for (let time = 0; time < 2; time++) act()
    settle()
  }
  // Asked for before any section is passed, so it is answered with the first of the two messages
  // checked below.
  ctrl.OnFbGetChapterRewardReq(0)
  // Five double taps make five wins, and each win brings one gem. The single try after them finds
  // no attempt left and brings the second message.
  for (let fights = 0; fights < 5; fights++) twice(() => ctrl.OnFbChallengeReq())
  ctrl.OnFbChallengeReq()
  expect([data.GetGemstoneFbPassIndex(), keys().length, ctrl.GetChapterRrewardRemind()]).toEqual([4, 5, true])
  twice(() => ctrl.OnFbBuyDailyPassCountReq())
  twice(() => ctrl.OnFbGetChapterRewardReq(0))
  twice(() => ctrl.OnFbGetDailyRewardReq())
  // One bought attempt is left, and both rewards are taken just once although each was asked for
  // twice.
  expect([held(MoneyID.Gold), held(PICK), data.GetGemstoneFbDailyPassCount(), ctrl.GetFbRemind()]).toEqual([
    80,
    8,
    1,
    false,
  ])
  expect(said).toEqual([GemWord.TooFar, GemWord.NoAttempts].map(word => data.GetWordByKey(word)))
  // Past midnight the five attempts are back and the hint returns, without a new login.
  advance(DAY)
  settle()
  expect([data.GetGemstoneFbDailyPassCount(), ctrl.GetFbRemind()]).toEqual([5, true])
  ctrl.ResetData()
  expect([data.GetGemstoneFbPassIndex(), keys()]).toEqual([NONE, []])
})

// The rows at 19 and 20 sections pin the border where the last four suits appear and the draw gets
// dearer.
test.each([
  [0, 4, 30],
  [19, 8, 30],
  [20, 12, 40],
])('after %i sections the shop has %i suits and a draw costs %i shells', (sections, suits, gold) => {
  pass(sections)
  expect([data.GetShopItemPool().length, data.GetDrawPoolConfig()?.[2]]).toEqual([suits, gold])
  gain([TOKEN, 200])
  // Buys past the screen, so the server's own lock is tested: below 20 sections the tokens stay,
  // and from 20 on the 200 are spent on one gem.
  request(Opt.OT_SHOP_BUY, 0, 6)
  expect([held(TOKEN), keys().length]).toEqual(sections < 20 ? [200, 0] : [0, 1])
})

// Each row sends a request and then changes the client's data by hand, without a delivery, to see
// whether that change alone counts as the answer.
test.each<[string, (keys: number[]) => void, (keys: number[]) => void]>([
  [
    'a gem of the same kind under its key answers that one went into a hole',
    ([key]) => ProtocalGemstone.GetInstance().CSGemstoneOperateReq(Opt.OT_PUT_ON_GEMSTONE, OBJ_ROLE, 0, key),
    ([key]) => ctrl.SetGemstoneBagItemInfo(new GemstoneItemInfo(key!, data.GetBagGemstone(key!)!.item_info)),
  ],
  [
    'the first gem that goes answers dismantling',
    keys => ProtocalGemstone.GetInstance().CSGemstoneDecomposeReq(keys.length, keys),
    ([key]) => ctrl.SetGemstoneItemInfoEmpty(key!),
  ],
])('%s', (_, ask, tell) => {
  const keys = [find(), find()]
  const request = new OneRequest()
  request.Send(() => ask(keys))
  tell(keys)
  // The request looks at its answer when a message has been taken, so the event is fired by hand
  // after the data changed.
  EventSystem.GetInstance().Fire(BaseEventType.MESSAGE_TAKEN, 1840)
  expect(request.is_waiting).toBe(false)
})

test('goods of which only the bag tells leave the shop open for more', () => {
  pass(20)
  gain([TOKEN, 200])
  for (let time = 0; time < 2; time++) {
    ctrl.OnShopBuyReq(0, 0)
    // Throws the server's answers away, so the one change the client can notice is the smaller
    // number of tokens.
    line.frames = []
    EventSystem.GetInstance().Fire(BaseEventType.MESSAGE_TAKEN, 1501)
    clock.step(1000)
  }
  // A first request that still waited would have swallowed the second, and only one would have
  // been sent.
  expect(line.sent).toHaveLength(2)
})

test('a draw is paid wholly in picks or, after a question and up to the cap, wholly in shells', () => {
  const view = open<GemstoneFbView>('GemstoneFbView')
  tap(view.btn_tab_2)
  // The draw is still shut, so the tab does not open and its hint is the first message said.
  expect([view.box_draw.visible, said]).toEqual([false, [data.GetDrawNoOpenTIP()]])
  pass(3)
  // Nine picks are one too few for ten draws, and they are not topped up with shells: the tap asks
  // about shells and sends nothing.
  gain([PICK, 9], [MoneyID.Gold, 1900])
  tap(view.btn_tab_2)
  tap(view.btn_draw_10)
  expect([ask.mock.calls.length, line.sent]).toEqual([1, []])
  ctrl.IsDontTipForGoldDraw = true
  // Five of the six tens go through; the sixth meets the daily cap in the client, which is the
  // second message. The single draw at the end is paid with a pick.
  for (const button of [...Array(6).fill(view.btn_draw_10), view.btn_draw_1]) {
    tap(button)
    settle()
  }
  // The role starts with 100 shells, so the 1900 make 2000. Five tens at 270 leave 650, enough for
  // a sixth, which shows that the cap and not the price stopped it.
  expect([keys().length, held(MoneyID.Gold), held(PICK), said.length, refusals]).toEqual([51, 2000 - 5 * 270, 8, 2, []])
  // Places 19 and 39 are the 20th and the 40th gem drawn, and both must be of star 3 and level 3.
  const lucky = [19, 39].map(place => data.GetGemstoneBagList()[place]!.GetGemstoneConfig())
  expect(lucky).toMatchObject(Array(2).fill({ star: 3, level: 3 }))
})

test('a role that comes of level is given a pair of one suit, once', () => {
  // Undoes what `enter` set, so that the role counts as one that has not had its welcome gift.
  gems(role).lastKey = 0
  // The level is reported twice, but only the first report may give the pair.
  for (let time = 0; time < 2; time++) did(role, Deed.ReachLevel, OPENS_AT)
  settle()
  expect([data.GetBagGemStoneNumBySuitID(1), keys().length, ctrl.GetGemstoneRemind()]).toEqual([2, 2, true])
})
