/*
 * Runs the pet windows against the real server rules within one process. Taps and drags go in as
 * pointer input, requests gather in line.sent, and answers reach the client only at
 * line.deliver(), so a test can act while an answer is still on its way. Time passes only through
 * clock.step. The controller and its data are shared by all tests, while the role is made anew for
 * each.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { MORPH_POTION, PAW_CHARM, STAR_FRUIT } from '../../../assets/pets/goods'
import FightPetAptitudeView from '../../../assets/scenes/fight_pet/FightPetAptitudeView'
import FightPetBaseView from '../../../assets/scenes/fight_pet/FightPetBaseView'
import FightPetConvertView from '../../../assets/scenes/fight_pet/FightPetConvertView'
import FightPetExchangeView from '../../../assets/scenes/fight_pet/FightPetExchangeView'
import config_mall from '../../../assets/tables/config_mall'
import config_pets from '../../../assets/tables/config_pets'
import table from '../../../assets/tables/minigame/fight_pet/config_fight_pet'
import config_items from '../../../generated/items'
import type { Role } from '../../../server/role'
import { bag, emptyBag, tellBag } from '../../../server/rules/economy/bag'
import { countOf } from '../../../server/rules/economy/goods'
import { tellWallet } from '../../../server/rules/economy/wallet'
import { gemGains } from '../../../server/rules/gems/gems'
import { den, FIGHTER, fighterOf, newPet } from '../../../server/rules/pets/den'
import { tellDen, tellSlot } from '../../../server/rules/pets/messages'
import { play } from '../../../server/test-play'
import { ObjectType } from '../../declarations/features/gemstones'
import { GetNextStep } from '../../declarations/features/pet_rules'
import { PET_ATTRIBUTES, PetInfoChangeType, PetReqType, PetWord } from '../../declarations/features/pets'
import { MoneyID } from '../../declarations/money'
import { assign, type Button, clock, input, type Label, type List, type UiNode } from '../../engine'
import { ProtocalItem } from '../../role/ProtocalItem'
import { ProtocalRoleOperate } from '../../role/ProtocalRoleOperate'
import { ProtocalShop } from '../../shop/ProtocalShop'
import { useLine } from '../../social/test-line'
import type { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { english, useScreens } from '../../ui/test-screens'
import { ProtocalSystem } from '../../ui/widgets/messages/ProtocalSystem'
import { SysInfoCtrl } from '../../ui/widgets/messages/SysInfoCtrl'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import { FightPetCtrl } from './FightPetCtrl'
import { ProtocalFightPet } from './ProtocalFightPet'
import { PetInfo } from './records'

/**
 * Wraps an object so that it can take the place of a singleton class.
 */
const one = (fake: object) => ({ GetInstance: () => fake })
const said: string[] = []

// The gemstone fake reads role only when it is called, so it sees the role of the running test
// although the variable is declared further down.
useScreens({
  scenes: { FightPetAptitudeView, FightPetBaseView, FightPetConvertView, FightPetExchangeView },
  tables: english({ config_items, config_mall, config_pets, 'minigame/fight_pet/config_fight_pet': table }),
  classes: {
    ModelResMgr: one({ CreatePet() {} }),
    EffectMgr: one({ CreateSpineEffect() {} }),
    GemstoneCtrl: one({ GetData: () => ({ GetObjGemstoneAttrs: () => gemGains(role, ObjectType.OBJ_PET) }) }),
    FunctionRemindCtrl: one({ CheckRemind() {}, ShowRemind() {} }),
  },
})
vi.spyOn(SysInfoCtrl.prototype, 'AppendMsg').mockImplementation((_, text) => void said.push(text ?? ''))
// Silenced, so that said holds only the texts that went through AppendMsg.
for (const change of ['AppendItemChangeMsg', 'AppendValueChangeMsg'] as const)
  vi.spyOn(SysInfoCtrl.prototype, change).mockReturnValue()
const line = useLine()
for (const messages of [ProtocalFightPet, ProtocalItem, ProtocalRoleOperate, ProtocalShop, ProtocalSystem])
  messages.GetInstance()
const ctrl = FightPetCtrl.GetInstance()
const data = ctrl.GetData()
let role: Role

// The role's pets, bag and wallet are told and delivered before a test begins. The messages are
// cleared last, so that nothing said on the way counts.
beforeEach(() => {
  role = play('rich').role
  line.connect(role)
  for (const tell of [tellDen, tellBag, tellWallet]) tell(role)
  line.deliver()
  said.length = 0
})
// Windows close before the data is reset, so that none is left open on emptied data. Without the
// reset, pets and waiting requests could leak into the next test.
afterEach(() => {
  UICreater.CloseOtherView()
  ctrl.ResetData()
})

type Screen = H5BaseView & Record<string, UiNode>

/**
 * Twenty frames of 20 ms give the window 400 ms to open and settle before it is touched.
 */
function open(view_key: string): Screen {
  const view = UICreater.CreateView<Screen>(view_key)!
  view.OpenView()
  for (let frame = 0; frame < 20; frame++) clock.step(20)
  return view
}

/**
 * In stage coordinates, as the pointer needs them, however deep the node lies.
 */
function middleOf(node: UiNode): [number, number] {
  const { x, y } = node.toStage(node.width / 2, node.height / 2)
  return [x, y]
}

function tap(node: UiNode): void {
  input.press(1, ...middleOf(node))
  input.release(1, ...middleOf(node))
}

/**
 * Both ends are measured before the press, since the dragged node leaves its place. A single move
 * goes straight to the goal.
 */
function drag(from: UiNode, to: UiNode): void {
  const [home, goal] = [middleOf(from), middleOf(to)]
  input.press(1, ...home)
  input.move(1, ...goal)
  input.release(1, ...goal)
}

/**
 * A slot without a pet gives undefined here and in the server's list, so the two can be compared
 * as they are.
 */
const idsOnClient = () => Array.from({ length: 16 }, (_, slot) => data.GetPetInfoByIndex(slot)?.pet_id)
const idsOnServer = () => Array.from({ length: 16 }, (_, slot) => den(role).pets.get(slot)?.id)

// Starts from a fresh pet on the dais and climbs until GetNextStep finds no further step. Level 99
// is the hundredth, as levels count from 0.
test('every step from the first level to the last brings what its preview showed', () => {
  den(role).pets.set(FIGHTER, newPet(624))
  tellSlot(role, FIGHTER)
  line.deliver()
  const pet = data.GetFightPetInfo()!
  // The loop relies on the client updating this same pet object in place; a replaced one would
  // keep its old level and yield the same step forever.
  for (let step = GetNextStep(table, pet); step; step = GetNextStep(table, pet)) {
    // Read before the request, because the delivery changes the pet from which the preview is
    // worked out.
    const preview = data.GetAttrPreview(pet, step)
    ctrl.CSPetReq(step.is_break ? PetReqType.PRT_PET_BREAK : PetReqType.PRT_PET_UPGRADE, FIGHTER)
    line.deliver()
    expect(pet.level).toBe(step.level)
    for (const type of PET_ATTRIBUTES) expect(data.GetPetAttrByIndex(FIGHTER)!.GetAttrById(type)).toBe(preview[type])
  }
  expect(pet.level).toBe(99)
})

// The last column names the slots whose pet must differ on the server afterwards; it makes no
// claim about the others. For a merge of 3 onto 4 only slot 3 is named. An empty list also means
// that no request may be sent.
test.each<[string, from: string, to: string, changed: number[]]>([
  ['to an empty nest', 'pet_box0', 'pet_box11', [0, 11]],
  ['onto its like', 'pet_box3', 'pet_box4', [3]],
  ['onto the dais', 'pet_box2', 'pet_box_fight', [2, FIGHTER]],
  ['off the dais', 'pet_box_fight', 'pet_box12', [12, FIGHTER]],
  ['onto another color', 'pet_box3', 'pet_box9', []],
  ['onto a locked nest', 'pet_box3', 'pet_box14', []],
  ['off the lawn', 'pet_box3', 'btn_ad', []],
])('a pet dragged %s', (_, from, to, changed) => {
  const view = open('FightPetBaseView')
  const [before, home] = [idsOnServer(), middleOf(view[from]!)]
  drag(view[from]!, view[to]!)
  line.deliver()
  // The box itself returns to its place after each drag, even a successful one: pets change slots,
  // boxes do not.
  expect(middleOf(view[from]!)).toEqual(home)
  expect(line.sent).toHaveLength(changed.length ? 1 : 0)
  for (const slot of changed) expect(idsOnServer()[slot]).not.toBe(before[slot])
  expect(idsOnClient()).toEqual(idsOnServer())
})

test('no pet moves while eggs are on their way, whose pets take the first free nests', () => {
  const view = open('FightPetBaseView')
  for (const _ of [1, 2]) {
    tap(view.img_egg0!)
    for (let frame = 0; frame < 20; frame++) clock.step(20)
  }
  // Delivers bit by bit and stops as soon as the first egg's pet is in nest 10, while the second
  // is still to come.
  while (!data.GetPetInfoByIndex(10)) line.deliver(1)
  drag(view.pet_box0!, view.pet_box11!)
  // Still the two egg requests: the drag to nest 11 was refused, as the second pet may land there.
  // Once all is delivered, the drag to nest 12 goes out as the third.
  expect(line.sent).toHaveLength(2)
  line.deliver()
  drag(view.pet_box0!, view.pet_box12!)
  expect(line.sent).toHaveLength(3)
})

test('nor while an exchanged pet is, also once its window is closed', () => {
  const view = open('FightPetBaseView')
  const offers = open('FightPetExchangeView')
  tap((offers.exchange_list as List).cellAt(0)!.find('btn_receive')!)
  offers.CloseView()
  // The window has time to close, but the answer is not delivered yet. So the drag must be held
  // back by the waiting exchange and not by the window.
  for (let frame = 0; frame < 20; frame++) clock.step(20)
  drag(view.pet_box0!, view.pet_box10!)
  expect(line.sent).toHaveLength(1)
  line.deliver()
  drag(view.pet_box0!, view.pet_box11!)
  expect(line.sent).toHaveLength(2)
})

test('only the nest that a merge went to shows how it ended', () => {
  const view = open('FightPetBaseView')
  const play = vi.spyOn(EffectHolder.prototype, 'Play')
  // A failed merge reported for slot 9, to which the player dragged nothing, must play no effect.
  ctrl.SCPetListChange(data.GetPetInfoByIndex(9)!, PetInfoChangeType.PICT_COMPOSE_FAIL)
  expect(play).not.toHaveBeenCalled()
  drag(view.pet_box3!, view.pet_box4!)
  line.deliver()
  expect(play).toHaveBeenCalledOnce()
})

test("the fighter's name and strength come and go with its slot, whatever else the server tells", () => {
  const view = open('FightPetBaseView')
  // A copy, because the empty record that is fed in first takes the fighter's slot.
  const fighter = assign(new PetInfo(), data.GetFightPetInfo()!)
  // First the empty slot, then the fighter again. The change type names no particular cause, so
  // the display has to follow from the record alone.
  const shown = [assign(new PetInfo(), { index: FIGHTER }), fighter].map(pet => {
    ctrl.SCPetListChange(pet, PetInfoChangeType.PICT_INVALID)
    return [view.html_fight_name!.visible, view.capacity_wid!.visible, view.lab_fight_desc!.visible]
  })
  expect(shown).toEqual([
    [false, false, true],
    [true, true, false],
  ])
})

// Each case breaks the drag off between the move and the release; the release over nest 4 must
// then send nothing.
test.each<[string, cut: (view: Screen) => void]>([
  ['the pointer is lost', () => input.cancel(1)],
  ['the window closes', view => view.CloseView()],
  ['its slot changes', () => [tellSlot(role, 3), line.deliver()]],
])('nothing comes of a drag when %s', (_, cut) => {
  const view = open('FightPetBaseView')
  const [home, goal] = [middleOf(view.pet_box3!), middleOf(view.pet_box4!)]
  input.press(1, ...home)
  input.move(1, ...goal)
  // Proves that the drag was under way before the cut: nest 4 under the pointer glows, nest 9 does
  // not.
  expect([4, 9].map(slot => view[`pet_pos${slot}`]!.find('glow')!.visible)).toEqual([true, false])
  cut(view)
  input.release(1, ...goal)
  expect(line.sent).toEqual([])
  if (view.is_open) expect(middleOf(view.pet_box3!)).toEqual(home)
})

test('a double tap pays for one conversion and leaves the choice to the player', () => {
  const view = open('FightPetConvertView')
  const potions = countOf(role, MORPH_POTION)
  tap(view.btn_convert!)
  // Comes before the first answer, so it must not pay again.
  tap(view.btn_convert!)
  line.deliver()
  // Taps right after the answer are ignored too, otherwise the second half of a hasty double tap
  // would decide on the offer unseen. The count of one request covers this.
  for (const button of [view.btn_continue!, view.btn_convert!]) tap(button)
  // Read before the offer is taken, since it is the id that the pet must have afterwards.
  const { offered } = fighterOf(role)!
  expect([line.sent.length, potions - countOf(role, MORPH_POTION), offered > 0]).toEqual([1, 8, true])
  // After half a second taps count again. With an offer waiting, btn_convert takes it instead of
  // paying for another.
  clock.step(500)
  tap(view.btn_convert!)
  line.deliver()
  expect(data.GetFightPetInfo()).toMatchObject({ pet_id: offered, convert_pet_id: 0, level: fighterOf(role)!.level })
})

test('quick taps buy what a reroll lacks once, also when it is left and opened anew, and the new roll can be taken', () => {
  // With an empty bag the reroll lacks its fruit and has to buy it.
  emptyBag(role)
  line.deliver()
  ctrl.unasked_purchases.add('FightPetAptitudeView')
  let view = open('FightPetAptitudeView')
  const gold = countOf(role, MoneyID.Gold)
  // The button has its wooden skin while the reroll cannot be paid for, and loses it once btn_auto
  // allows the purchase.
  const isWooden = () => (view.btn_aptitude as Button).skin.includes('wood')
  expect(isWooden()).toBe(true)
  tap(view.btn_auto!)
  expect(isWooden()).toBe(false)
  for (let taps = 0; taps < 3; taps++) tap(view.btn_aptitude!)
  view.CloseView()
  view = open('FightPetAptitudeView')
  for (const button of [view.btn_auto!, view.btn_aptitude!]) tap(button)
  line.deliver()
  // Four taps on the reroll button, spread over two windows, come to two requests and 30 gold. No
  // fruit is left, so no more was bought than the one reroll used.
  expect([line.sent, gold - countOf(role, MoneyID.Gold), countOf(role, STAR_FRUIT)]).toEqual([[2850, 2250], 30, 0])
  // Kept before the roll is taken. Afterwards the pet must carry these values, and -1 shows that
  // no roll waits any longer.
  const { rolled } = fighterOf(role)!
  clock.step(500)
  tap(view.btn_change!)
  line.deliver()
  expect(data.GetFightPetInfo()).toMatchObject({ ...rolled, reset_growth_color: -1 })
})

test.each<[string, PetWord[]]>([
  ['FightPetBaseView', [PetWord.DragHint, PetWord.LevelBack]],
  ['FightPetAptitudeView', [PetWord.Score, PetWord.AutoBuy, PetWord.Aptitude, PetWord.Growth, PetWord.IgnoreGrowth]],
])('the captions of %s are those of the table', (view_key, words) => {
  // The captions are overwritten in the live table, so a text that is written into the window
  // instead of read from the table will not match.
  const table_words = data.GetFightPetConfig().FightPetWords
  const own = { ...table_words }
  for (const word of words) table_words[word] = `word ${word}`
  const texts = (node: UiNode): unknown[] => [(node as Label).text, ...node.children.flatMap(texts)]
  const shown = texts(open(view_key))
  // Put back before the checks, so that a failing one does not leave altered captions to later
  // tests.
  Object.assign(table_words, own)
  for (const word of words) expect(shown).toContain(`word ${word}`)
})

test('an exchange that names no gain gives shells', () => {
  const gains = data.GetFightPetConfig().exchange_get_item_id
  // Puts 0 in the first gain's place and keeps the old id, which is written back at the end.
  const [pet_id] = gains.splice(0, 1, 0)
  const offer = (open('FightPetExchangeView').exchange_list as List).cellAt(0)!
  expect((offer.find('name') as Label).text).toBe('Shells')
  gains[0] = pet_id!
})

test('an exchange counts every stack, and tells of its own pet only', () => {
  // Eight charms in stacks of 3 and 5, so a count that looks at one stack only comes out too low.
  bag(role).slots = [3, 5].map(num => ({ id: PAW_CHARM, num, bound: false }))
  tellBag(role)
  line.deliver()
  const view = open('FightPetExchangeView')
  const exchange = () => {
    clock.step(500)
    tap((view.exchange_list as List).cellAt(0)!.find('btn_receive')!)
    line.deliver()
  }
  const hatch = () => {
    ctrl.CSPetReq(PetReqType.PRT_PET_DRAW, 1)
    line.deliver()
  }
  const joined = () => said.filter(text => text.includes('joined'))
  const { slots } = den(role)
  // Only the server is changed: it has no nest for the pet, so the first exchange brings none. The
  // pet hatched next must not be announced as the exchanged one.
  den(role).slots = 1
  exchange()
  den(role).slots = slots
  hatch()
  expect(joined()).toEqual([])
  exchange()
  hatch()
  // One message after a successful exchange and another hatching: the first pet is announced, the
  // hatched one is not.
  expect(joined()).toEqual([expect.stringContaining('Frost penguin')])
})

test('an exchange whose answer is lost can be asked for again', () => {
  const button = (open('FightPetExchangeView').exchange_list as List).cellAt(0)!.find('btn_receive')!
  // Swallows two requests, as if their answers were lost.
  const send = vi.spyOn(ctrl, 'CSPetReq').mockReturnValueOnce().mockReturnValueOnce()
  // The taps fall at 0, 100 and 5100 ms. The second is ignored because the first still waits for
  // its answer; by the third that wait has run out, so two requests are made.
  for (const wait of [100, 5000, 0]) {
    tap(button)
    for (let ms = 0; ms < wait; ms += 50) clock.step(50)
  }
  expect(send).toHaveBeenCalledTimes(2)
  send.mockRestore()
})
