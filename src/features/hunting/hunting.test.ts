/*
 * Plays the hunting screens against the real server rules in one process. Messages move only when
 * the line delivers and time only when the clock steps, so a test can stop between a request and
 * its answer. Before each test a new role logs in with seeded chance and one open order, and the
 * main scene opens. The server's events fill the lists of caught and sold animals, which serve as
 * the measure for what the client holds and shows.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import PetGetNewView from '../../../assets/scenes/hunting/PetGetNewView'
import PetMainView from '../../../assets/scenes/hunting/PetMainView'
import config_huntinganimals from '../../../assets/tables/config_huntinganimals'
import config_hunting_drop from '../../../assets/tables/minigame/drop/config_hunting_drop'
import config_pet from '../../../assets/tables/minigame/pet/config_pet'
import config_pet_words from '../../../assets/tables/minigame/pet/config_pet_words'
import { seeded } from '../../../server/random'
import type { Role } from '../../../server/role'
import type { Animal } from '../../../server/rules/hunting/animal'
import { hunter, trap } from '../../../server/rules/hunting/catch'
import { onHuntEvent } from '../../../server/rules/hunting/goals'
import { addHuntingAttrs, purse } from '../../../server/rules/hunting/hunter'
import { board, goalOf } from '../../../server/rules/lodge/orders'
import { toolbox } from '../../../server/rules/lodge/tools'
import { game, play } from '../../../server/test-play'
import { SoundManager } from '../../core/SoundManager'
import {
  AnimalType,
  HuntingIntAttrs,
  HuntingTaskStatus,
  HuntWord,
  WithBonus,
} from '../../declarations/features/hunting'
import { assign, clock, type Label, Skeleton, setRandom } from '../../engine'
import { useLine } from '../../social/test-line'
import { UICreater } from '../../ui/base/UICreater'
import { english, useScreens } from '../../ui/test-screens'
import { PetCtrl } from './PetCtrl'
import { ProtocalHunting } from './ProtocalHunting'
import type { PetMainView as Scene } from './scene/PetMainView'
import { GetWords } from './tables'

const [MOUSE, DEER] = [7001, 7009]
/**
 * Milliseconds that the clock moves at a time.
 */
const STEP = 100
/** The order for birds with the most stars. */
const BIRD_ORDER = { id: 3, star: 4, progress: 0, isClaimed: false }
/**
 * In ten-thousandths, so a sale brings a quarter more.
 */
const SALE_BONUS = 2500

const one = (fake: object) => ({ GetInstance: () => fake })
const said: string[] = []
const MakeSkeleton = (_name: string, _type: number, _caller: object, done: (model: Skeleton) => void) =>
  done(new Skeleton(null))

useScreens({
  scenes: english({ PetMainView, PetGetNewView }),
  tables: english({
    config_huntinganimals,
    config_items: { 2027: { name: 'cheese' }, 2045: { name: 'coins' }, 2047: { name: 'pearls' } },
    'minigame/pet/config_pet': config_pet,
    'minigame/pet/config_pet_words': config_pet_words,
    // An installation's table may hold more than flights.
    'minigame/drop/config_hunting_drop': { ...config_hunting_drop, version: 2 },
  }),
  classes: {
    ModelResMgr: one({ CreateSpineModel: MakeSkeleton, ChangeBaitSlot() {} }),
    EffectMgr: one({ CreateSpineEffect: MakeSkeleton }),
    LoadingCtrl: one({ OpenLoadingCloudView: (covered: () => void) => covered(), CloseLoadingCloudView() {} }),
    SysInfoCtrl: one({ AppendMsg: (_: number, text: string) => said.push(text) }),
    RoleTitleCtrl: one({ GetHuntingCoinFactor: () => 0 }),
  },
})
vi.spyOn(SoundManager.prototype, 'PlayEffectSound').mockReturnValue()
// Made before a line is connected, so that the handlers are there when the first messages arrive.
ProtocalHunting.GetInstance()
const line = useLine()
const ctrl = PetCtrl.GetInstance()
const { loop } = ctrl
const data = ctrl.GetData()

let role: Role
/** The server's books. */
let caught: Animal[]
let sold: Animal[]
// Registered once for the whole run; it writes to whichever lists beforeEach has set last.
onHuntEvent((_, event) => {
  if (event.caught) caught.push(event.caught)
  if (event.handedIn) sold.push(event.handedIn)
})
addHuntingAttrs(() => [
  [HuntingIntAttrs.ATTR_SPEED, 7000],
  [HuntingIntAttrs.ATTR_SELL_COIN_ADD, SALE_BONUS],
])

const scene = () => UICreater.GetOpenedView<Scene>('PetMainView')!
const TapGround = () => scene().btn_click_hunting.emit('tap', {})

/**
 * Serves as a reconnect, too: the client forgets what it knew, and the server tells its state
 * anew. The line is connected before the role enters, so that what the server sends on entry has a
 * way to go.
 */
function LogIn(): void {
  ctrl.ResetData()
  line.connect(role)
  game.enter(role)
  line.deliver()
}

function Pass(ms: number): void {
  // Delivers before it moves the clock, so a request sent in the last step is still on its way
  // when this returns. Time passes in whole steps: 250 would pass 300.
  for (let time = 0; time < ms; time += STEP) {
    line.deliver()
    clock.step(STEP)
  }
}

beforeEach(() => {
  // Math.random and the engine's own source are both seeded, which makes the catches the same in
  // each run.
  vi.spyOn(Math, 'random').mockImplementation(seeded(7))
  setRandom(seeded(8))
  caught = []
  sold = []
  said.length = 0
  role = play('ann', { level: 30 }).role
  hunter(role).settings = [0, 0, 0, 0, 0]
  // A copy, since the server counts progress on the order and would otherwise carry it into the
  // next test.
  board(role).orders = [{ ...BIRD_ORDER }]
  // Comes after the settings and the board are written, because the client learns of both at
  // login.
  LogIn()
  ctrl.OpenPetMainView()
})
afterEach(() => UICreater.CloseOtherView())

describe('automatic hunting', () => {
  const config = ({ id }: Animal) => config_huntinganimals[id]!
  const [, , birds_wanted] = goalOf(BIRD_ORDER)
  const birds = () => caught.filter(animal => config(animal).subtype === AnimalType.Bird)

  // A row holds the five settings and a rule that picks, from all catches, those at which the hunt
  // must stop. In the first three rows one of the first three settings is on; in the last all are
  // 0, and the birds for the order still stop it.
  test.each<[string, number[], (animal: Animal) => unknown]>([
    ['from a quality on', [1, 0, 0, 1, 2], animal => config(animal).quality >= 3],
    ['at a size record', [0, 1, 0, 1, 0], animal => animal.isRecord],
    ['at a new species', [0, 0, 1, 1, 0], animal => animal.isFirst],
    ['at what an order still wants', [0, 0, 0, 0, 0], animal => birds().slice(0, birds_wanted).includes(animal)],
  ])('stops %s, sells all else, and agrees with the server after 500 tries', (_, settings, IsWanted) => {
    // One power pays for one try, so this sets the number of tries.
    assign(purse(role), { power: 500 })
    hunter(role).settings = settings
    LogIn()
    const shown: Animal[] = []
    loop.StartAutoHunt(true)
    while (loop.is_auto_hunting) {
      Pass(STEP)
      if (!loop.IsWaitingHandleNewPet()) continue
      // Time enough for the hunt to move on if it did not hold: the animal read next would then be
      // gone or another one.
      Pass(3000)
      // Noted before the sale, which takes the pending animal away.
      shown.push(hunter(role).pending!)
      UICreater.DestroyView('PetGetNewView')
      loop.ClickSellPet()
      line.deliver()
    }
    expect(shown).toEqual(caught.filter(IsWanted))
    // Keeps the comparison above from passing on two empty or nearly empty lists.
    expect(shown.length).toBeGreaterThan(5)
    const beasts = caught.filter(animal => config(animal).subtype === AnimalType.RareBeast)
    // Rare beasts are the exception to selling: they are not handed in but become active, as
    // checked below.
    expect(sold).toEqual(caught.filter(animal => !beasts.includes(animal)))
    expect(beasts.length).toBeGreaterThan(0)
    expect(beasts.filter(({ id }) => !data.IsRareBeastActive(id))).toEqual([])
    // The bonus is applied to each animal before adding up, because each is sold on its own; a
    // missing price counts as 0.
    const sum = (price: 'sell_coin' | 'sell_exp') =>
      sold.reduce((total, animal) => total + WithBonus(config(animal)[price] ?? 0, SALE_BONUS), 0)
    expect(data.value).toMatchObject({ power: 0, coin: sum('sell_coin'), pearls: sum('sell_exp') })
    expect(purse(role)).toMatchObject({ power: 0, coins: data.value.coin, pearls: data.value.pearls })
    // Birds caught after the order is full do not push its count past the goal.
    expect(data.order_task_list[0]).toMatchObject({ task_data: birds_wanted, task_status: HuntingTaskStatus.TS_FINISH })
    // One request for each try and each catch: none was refused.
    expect(line.sent).toHaveLength(500 + caught.length)
    expect(said.at(-1)).toBe(GetWords(HuntWord.AutoStopped))
  })

  test('goes on behind a closed scene, and holds there at an animal that the player wants', () => {
    hunter(role).settings = [1, 0, 0, 1, 2]
    LogIn()
    loop.StartAutoHunt(true)
    scene().CloseView()
    Pass(600_000)
    // The last catch is the one that waits, so everything before it must have been sold.
    expect(sold).toEqual(caught.slice(0, -1))
    expect(sold.length).toBeGreaterThan(0)
    expect(config(hunter(role).pending!).quality).toBeGreaterThanOrEqual(3)
    // Holding is not stopping: the hunt is still on while it waits for the player.
    expect([loop.is_auto_hunting, loop.IsWaitingHandleNewPet()]).toEqual([true, true])
  })

  test('a catch that is on its way when the scene opens again is not sold unseen', () => {
    hunter(role).settings = [0, 0, 1, 1, 0]
    LogIn()
    scene().CloseView()
    loop.StartAutoHunt(true)
    // The scene announces itself while the request is out, before the catch has been delivered.
    loop.NotifyPetMainViewOpening()
    Pass(10_000)
    expect([caught.length, sold.length]).toEqual([1, 0])
  })

  test('a result that is opened while the sale is on its way closes with its answer', () => {
    hunter(role).settings = [0, 0, 0, 1, 0]
    LogIn()
    loop.StartAutoHunt(true)
    // The first request is the try and the second the sale. The loop ends with the sale sent and
    // not yet delivered.
    while (line.sent.length < 2) Pass(STEP)
    TapGround()
    expect(UICreater.IsViewOpen('PetGetNewView')).toBe(true)
    line.deliver()
    expect([sold.length, UICreater.IsViewOpen('PetGetNewView')]).toEqual([1, false])
  })

  test('stopped in the pause between two catches, it stays off', () => {
    hunter(role).settings = [0, 0, 0, 1, 0]
    LogIn()
    loop.StartAutoHunt(true)
    while (!sold.length) Pass(STEP)
    Pass(STEP)
    TapGround()
    Pass(10_000)
    // 99 of 100 power: one try was paid for, and ten more seconds brought no other.
    expect([loop.is_auto_hunting, purse(role).power]).toEqual([false, 99])
  })
})

test('taps during a catch ask for nothing, and its end shows the animal', () => {
  for (let taps = 0; taps < 5; taps++) {
    TapGround()
    Pass(STEP)
  }
  Pass(3000)
  // Five taps within half a second, yet only the first one sent a request.
  expect(line.sent).toHaveLength(1)
  expect(UICreater.IsViewOpen('PetGetNewView')).toBe(true)
})

test('an animal still waits after the line broke in mid-catch', () => {
  TapGround()
  // The answer to the tap was never delivered to the client, so the animal can only come from the
  // state told at login.
  LogIn()
  expect(data.new_pet.pet_item_info.item_id).toBe(caught[0]!.id)
  expect(data.new_pet.pet_item_info.GetSize()).toBe(caught[0]!.size)
  expect(data.new_pet.pet_item_info.GetAttrs().map(({ type, value }) => [type, value])).toEqual(caught[0]!.attrs)
})

test('an animal that waits when the line breaks is not caught again', () => {
  TapGround()
  Pass(3000)
  // Watches the call that plays a catch in the scene; the login that follows tells of the same
  // animal again and must not set it off.
  const replay = vi.spyOn(scene(), 'NotifyGetNewPet')
  LogIn()
  expect(replay).not.toHaveBeenCalled()
  loop.ClickSellPet()
  Pass(STEP)
  TapGround()
  Pass(STEP)
  // A real catch does set it off, which shows that the silence before was not a dead spy.
  expect(replay).toHaveBeenCalledOnce()
})

test('the counter waits for the coins of a sale to land', () => {
  // Puts a chosen animal in the trap on the server, without a tap or a random draw.
  trap(role, DEER)
  Pass(3000)
  loop.ClickSellPet()
  Pass(STEP)
  // The sale has been answered, but its coins are still in flight, so the old number stays.
  expect(String(scene().lbl_item_1.text)).toBe('0')
  Pass(1000)
  expect(String(scene().lbl_item_1.text)).toBe('62')
})

test('a kept animal fills its slot, and the room sums what it lends', () => {
  trap(role, MOUSE)
  loop.ClickSavePet()
  line.deliver()
  // One animal is enough to fill the room's places for small ones at the start, while birds keep
  // theirs free.
  expect([data.ExistNewPet(), data.IsCapacityFull(AnimalType.Small)]).toEqual([false, true])
  expect(data.IsCapacityFull(AnimalType.Bird)).toBe(false)
  expect(ctrl.room.GetAttrSums()).toEqual(caught[0]!.attrs)
})

// Now is 1000 and a point takes 180 seconds. At 97 with the next point at 1100, 100 seconds bring
// the first and 2 x 180 = 360 the others, 460 in all. Without a running timer all three count in
// full: 540. At 100 nothing is missing, hence -1.
test.each([
  [100, 0, -1],
  [99, 1100, 100],
  [97, 1100, 460],
  [97, 0, 540],
])('%i power with the next point at %i is full in %i seconds', (power, refresh_end_time, seconds) => {
  assign(data.value, { power, refresh_end_time })
  expect(data.GetHuntingPowerFullTime(1000)).toBe(seconds)
})

test('a scene that stays open over a reconnect shows the tools as the server has them', () => {
  const shown = () => (scene().img_grid_0.find('level') as Label).text
  // Changed directly in the server's data, so no push tells the open scene; only the login can.
  toolbox(role).tools[0]!.level = 3
  LogIn()
  expect(shown()).toContain(String(data.GetToolsLevelConfig(0, 3)![1]))
})
