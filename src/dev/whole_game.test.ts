import { expect, test, vi } from 'vitest'
import { PAW_CHARM } from '../../assets/pets/goods'
import { levelOf } from '../../assets/tables/config_icons'
import items from '../../generated/items'
import { DAY, HOUR } from '../../server/calendar'
import { advance, now } from '../../server/clock'
import { addStars } from '../../server/rules/army/competition'
import { cards } from '../../server/rules/economy/cards'
import { countOf, type Good, give, takeAll } from '../../server/rules/economy/goods'
import { setLevel } from '../../server/rules/hero/level'
import { goToDay } from '../../server/rules/schedule/days'
import { BeStrongerType, way_icons } from '../declarations/BeStrongerType'
import { CardType } from '../declarations/features/welfare'
import { Goal } from '../declarations/goals'
import { IconType } from '../declarations/IconType'
import { MoneyID } from '../declarations/money'
import { assign, clock, type InputField, takesTaps } from '../engine'
import type { MountAdvanceView } from '../features/mount/MountAdvanceView'
import { openings } from '../main/icons/openings'
import type { TrialTowerEquipView } from '../modes/trial_tower/TrialTowerEquipView'
import { untilAnswered } from '../net/test-wire'
import { hostPage } from '../platform/host_page'
import { PlatformInterface } from '../platform/PlatformInterface'
import { PlatformSDK } from '../platform/platform_sdk'
import { registry } from '../registry'
import { open_views } from '../ui/base/LiveViews'
import { UICreater, type View } from '../ui/base/UICreater'
import { HasJump, JumpToGoal } from '../ui/widgets/tasks/TaskJumps'
import { DOT_NAMES, DOT_PLACES, findStaleDots, listPlacedDots } from './dots'
import { closeScreens, listPlayScreens } from './openings'
import { MAIN, textsOf } from './shown'
import { differences, type State, stateOfControllers, stateOfStage } from './state'
import { AT_REST, changeServer, game, live, logIn, logOut, reconnect, show, tap, useGame } from './test-game'

// Every feature takes part in these checks without a line of its own. They share one world, whose days go by.
useGame()

/** Milliseconds in which a screen opens, or a message shows. */
const MOMENT = 500
/** For tests that open every screen. */
const PATIENCE = 600_000

const HOURGLASS = 3002
const PET_REQUEST = 2250

const hub = () => registry.MainNavigate.GetInstance()
const shownScreens = () => [...open_views].map(view => view.view_key).filter(key => key !== MAIN)
const numbersOf = <T extends object>(values: T) => Object.values(values).filter(value => typeof value === 'number')

async function stateAtRest(): Promise<State> {
  await closeScreens()
  await live(MOMENT)
  return { ...stateOfControllers(), ...stateOfStage() }
}

/** Kept with their role's key, which hides them from any other; or made anew before each use. */
const OUTLASTING = [
  'ChanceCtrl.chance_data',
  'FieldBoss.progress',
  'SettingData.pushed',
  'TreasureCtrl',
  'BattleCtrl.battle_data.battle_round',
  'BattleCtrl.battle_manager',
  'DailyWelfareCrtl.reward',
  'KaifuRankCtrl.shown_type',
  // Not of a role at all.
  'Box.init_box_reward_info_view',
  'NoticePushCtrl.cur_index',
  'StarStoneCtrl.data.star_map_config',
]
/** Two logins in a row differ in these: the chat goes on, and a new hut asks for its first carts. */
const OF_FIRST_LOGIN = ['ChatCtrl._data', 'ManorCtrl._req_first', 'ManorCtrl.data.user_resource_list']

/** But for what differs between any two logins, such as counters and keys, and for the given fields. */
function compare(found: State, expected: State, again: State, ignored: string[]): string[] {
  const chance = differences(again, expected)
  return [...differences(found, expected)].flatMap(([field, line]) =>
    chance.has(field) || ignored.some(start => field.startsWith(start)) ? [] : [line],
  )
}

test(
  'nothing of a role that has seen every screen is left for the next',
  async () => {
    const visit = async () => {
      await logOut()
      const left = stateOfControllers()
      await logIn('ann')
      return { ...left, ...stateOfStage() }
    }
    await logIn('ann')
    const [fresh, again] = [await visit(), await visit()]
    await logIn('rich')
    for (const key of listPlayScreens()) await show(key)
    expect(compare(await visit(), fresh, again, OUTLASTING)).toEqual([])
  },
  PATIENCE,
)

test('after a change of server all is as after a login there', async () => {
  const logInAgain = () => logIn('eve').then(stateAtRest)
  const veteran = game.createRole('eve', 'Veteran')
  setLevel(veteran, levelOf(IconType.Gemstone))
  game.createRole('eve', 'Settler', 2)
  await logIn('eve')
  for (const server of [2, 1]) {
    await closeScreens()
    await changeServer(server)
    expect([...game.online()].map(role => role.server)).toEqual([server])
    const found = await stateAtRest()
    expect(compare(found, await logInAgain(), await logInAgain(), [...OUTLASTING, ...OF_FIRST_LOGIN])).toEqual([])
  }
})

test('what a screen opens as it closes is gone with the session', async () => {
  await logIn('rich')
  await show('FightPetHangupRewardResultView')
  await logOut()
  await live(AT_REST)
  expect([...open_views].map(view => view.view_key).sort()).toEqual(['BaseBoardView', 'LoginView'])
})

/** Whatever takes the key of a screen, with its arguments. */
const BY_KEY = /(?<![.\w])(Redraw|Open|OpenFramed|OpenWindow|UICreater\.\w+View)(?:<[^()]*>)?\(([^()]*)/g

/** The keys that a file writes out, or gives by a constant of its own. */
function keysIn(code: string): [call: string, key: string][] {
  const constants = new Map([...code.matchAll(/^const (\w+) = ('\w+')$/gm)].map(([, name, key]) => [name, key]))
  return [...code.matchAll(BY_KEY)].flatMap(([, call, list]) => {
    const args = list!.split(',').map(arg => constants.get(arg.trim()) ?? arg.trim())
    const keys = (call === 'Redraw' ? args : args.slice(0, 1)).filter(arg => /^'\w+'$/.test(arg))
    return keys.map((key): [string, string] => [call!, key.slice(1, -1)])
  })
}

test('every key of a screen in the code is registered', async () => {
  await logIn('ann')
  // Without a type argument: see test-screens.ts.
  const sources = import.meta.glob(['/src/**/*.ts', '!/src/**/*.test.ts'], { query: '?raw', import: 'default' })
  const used = (await Promise.all(Object.values(sources).map(load => load() as Promise<string>))).flatMap(keysIn)
  // Some are registered when they are first needed.
  const late = used.flatMap(([call, key]) => (call === 'UICreater.RegisterView' ? [key] : []))
  const known = new Set([...UICreater.GetRegisteredKeys(), ...late])
  // The bag's hint leads to a smelter that no installation has yet.
  expect(used.filter(([, key]) => !known.has(key))).toEqual([['UICreater.OpenView', 'smelt_main_view']])
})

test('notices and offers wait for the end of a fight, and come one by one', async () => {
  await logIn('cat')
  const role = game.role('cat')!
  setLevel(role, levelOf(IconType.Adventure))
  await live(3 * AT_REST)
  await show('BattleView')
  for (let level = role.level + 1; level <= levelOf(IconType.Wing); level++) setLevel(role, level)
  // Past the two banners of the levels, which hold the popups back too.
  await live(AT_REST + 3 * MOMENT)
  const { BattleCtrl } = registry
  expect(shownScreens().filter(key => !/^(Battle|chance|Chance)/.test(key!))).toEqual([])

  BattleCtrl.GetInstance().ExitBattle()
  UICreater.CloseOtherView()
  const seen: unknown[] = []
  for (await live(MOMENT); shownScreens().length; await live(MOMENT)) {
    seen.push(shownScreens().join(' under '))
    UICreater.CloseOtherView()
    await live(MOMENT)
  }
  expect(seen).toEqual(expect.arrayContaining(['NewPlayerGiftDialog', 'NewFunctionUnlockView']))
  expect(seen.join()).not.toContain(' under ')
})

test("the offer of a new level waits until the level's banner has gone", async () => {
  await logIn('dan')
  const role = game.role('dan')!
  const { pop_view_level } = registry.WelfareCtrl.GetInstance().GetData().GetConfig('new_player_gift')!
  setLevel(role, pop_view_level - 1)
  await live(AT_REST)
  await closeScreens()
  setLevel(role, pop_view_level)
  await live(MOMENT)
  expect(shownScreens()).toEqual([])
  await live(AT_REST)
  expect(shownScreens()).toEqual(['NewPlayerGiftDialog'])
})

test(
  'every red dot has its widget, and follows the goods and the clock while it is on show',
  async () => {
    await logIn('rich')
    const role = game.role('rich')!
    const unplaced = new Set(DOT_NAMES)
    const stale: string[] = []
    const after = async (what: string, change: () => unknown) => {
      await change()
      await live(MOMENT)
      for (const name of listPlacedDots()) unplaced.delete(name)
      stale.push(...findStaleDots().map(dot => `${dot} after ${what}`))
    }
    const wait = async (seconds: number) => {
      advance(seconds)
      await live(0)
      clock.step(seconds * 1000)
    }
    for (const key of [MAIN, ...DOT_PLACES]) {
      await after(`opening ${key}`, () => show(key))
      const goods = Object.keys(items).map((id): Good => [Number(id), countOf(role, Number(id))])
      const owned = goods.filter(([, num]) => num > 0)
      await after('losing all goods', () => expect(takeAll(role, owned)).toBe(true))
      await after('getting them back', () => give(role, owned))
      await after('an hour', () => wait(HOUR))
    }
    await closeScreens()
    await after('opening the short race', () => UICreater.CreateView('KaifuRankBGView_1')!.OpenView())
    await closeScreens()
    for (let hours = 0; hours < 8 * 24; hours += 6) await after(`${hours} hours more`, () => wait(6 * HOUR))
    expect.soft([...unplaced]).toEqual([])
    expect(stale).toEqual([])
  },
  PATIENCE,
)

test.each([
  ['a moment', 'rich', 0, 0],
  ['a night', 'rich', DAY, 0],
  ['days in which features have opened', 'bob', 5 * DAY, 30],
])('after a reconnect all is as after a login, when the line was gone for %s', async (_, account, seconds, level) => {
  await logIn(account)
  await closeScreens()
  await reconnect(() => {
    advance(seconds)
    if (level) game.role(account)!.level = level
  })
  if (!level) expect(shownScreens()).not.toContain('LoginPublicNoticeDialog')
  const found = await stateAtRest()
  await logIn(account)
  const fresh = await stateAtRest()
  await logIn(account)
  expect(compare(found, fresh, await stateAtRest(), OF_FIRST_LOGIN)).toEqual([])
})

test.each([
  'FightPetBaseView',
  'FightPetInfoView',
  'FightPetExchangeView',
  'StarStoneChangeSchemeDialog',
  'DailyHotSellShopView',
  'BasicCommonSpeedUpView',
  'WarOrderBuyLevelView',
])('%s stays open over a reconnect, and shows what was spent meanwhile', async key => {
  await logIn('rich')
  await show(key)
  await reconnect(() =>
    takeAll(game.role('rich')!, [
      [PAW_CHARM, 1],
      [HOURGLASS, 1],
      [MoneyID.Gold, 20_000],
    ]),
  )
  const left_open = textsOf(key)
  await show(key)
  expect(left_open).toEqual(textsOf(key))
})

const type = (view: View) => assign(view.GetComp('txt_input') as InputField, { text: 'Larks' })

test.each<[key: string, account: string, change?: (view: View) => void]>([
  ['arena_challenge_view', 'rich'],
  ['TrialTowerEquipView', 'rich', view => tap((view as TrialTowerEquipView).layer_spoils_list.cellAt(1)!.btn_rect)],
  ['ArmyChangeNoticeView', 'rich', type],
  ['ArmyCreateView', 'ann', type],
])('%s says after a reconnect what it said before', async (key, account, change) => {
  // It raises what a fight in the arena brings.
  cards(game.role('rich')!).boughtAt[CardType.CT_FOREVER] = now()
  await logIn(account)
  await show(key)
  change?.(UICreater.GetOpenedView(key)!)
  const before = textsOf(key)
  await reconnect(() => {})
  expect(textsOf(key)).toEqual(before)
})

test("the tribes' ranking outlasts a reconnect and the news after it", async () => {
  await logIn('rich')
  await show('CrossArmyTaskRankView')
  const before = textsOf('CrossArmyTaskRankView').length
  await reconnect(() => {})
  addStars(game.role('rich')!, 1)
  await live(AT_REST)
  expect(textsOf('CrossArmyTaskRankView')).toHaveLength(before)
})

test("the festival's window outlasts a reconnect, but not its festival", async () => {
  const isOpen = () => shownScreens().some(key => key?.startsWith('ActivityTheme'))
  await logIn('rich')
  await closeScreens()
  registry.ActivityThemeCtrl.GetInstance().OpenActivityThemeView()
  await live(MOMENT)
  await reconnect(() => {})
  expect(isOpen()).toBe(true)
  await reconnect(() => advance(7 * DAY))
  expect(isOpen()).toBe(false)
})

test('a request that was lost with the line can be made again', async () => {
  const key = 'FightPetAptitudeView'
  await logIn('rich')
  await show(key)
  const ask = () => tap(UICreater.GetOpenedView(key)!.GetComp('btn_aptitude')!)
  game.faults.order(PET_REQUEST, 'fail')
  ask()
  await live(MOMENT)
  await reconnect(() => {})
  const before = textsOf(key)
  ask()
  await live(MOMENT)
  expect(textsOf(key)).not.toEqual(before)
})

test('a video that ends while the line is lost is rewarded after the reconnect, but not after a new login', async () => {
  const role = game.createRole('fay', 'Fay')
  setLevel(role, levelOf(IconType.Shop))
  const begin = async () => {
    await show('ADMessageView')
    PlatformSDK.onX5 = true
    tap(UICreater.GetOpenedView('ADMessageView')!.GetComp('btn')!)
    PlatformSDK.onX5 = false
  }
  const end = () => {
    hostPage.RewardedVideoResult = { status: '1' }
    PlatformInterface.GetInstance().CallScriptFunc('RewardedVideoResult')
  }
  await logIn('fay')
  const shells = countOf(role, MoneyID.Gold)
  await begin()
  await logOut()
  end()
  await logIn('fay')
  expect(countOf(role, MoneyID.Gold)).toBe(shells)
  await begin()
  await reconnect(end)
  expect(countOf(role, MoneyID.Gold)).toBeGreaterThan(shells)
})

test("a mount's advance whose answer was lost with the line isn't offered again", async () => {
  await logIn('rich')
  await show('MountAdvanceView')
  const button = UICreater.GetOpenedView<MountAdvanceView>('MountAdvanceView')!.btn_advance
  const { line } = game.role('rich')!
  vi.spyOn(line!, 'push').mockReturnValue()
  tap(button)
  await untilAnswered()
  await reconnect(() => {})
  expect(button.disabled).toBe(true)
})

test("a double tap on the arena's button doesn't buy the new opponents that lie behind it", async () => {
  await logIn('rich')
  await show('arena_base_view')
  tap(UICreater.GetOpenedView('arena_base_view')!.GetComp('btn_challenge')!)
  await live(MOMENT / 4)
  const refresh = UICreater.GetOpenedView('arena_challenge_view')!.GetComp('btn_refresh')!
  const at_once = takesTaps(refresh)
  await live(MOMENT)
  expect([at_once, takesTaps(refresh)]).toEqual([false, true])
})

test("the arena's rewards count down to the next day when the ranks close before the player's eyes", async () => {
  await logIn('rich')
  await show('arena_reward_view')
  advance(registry.ArenaCtrl.GetInstance().GetDailyRewardTimeInterval() + 1)
  await live(AT_REST)
  const left_open = textsOf('arena_reward_view')
  await show('arena_reward_view')
  expect(left_open).toEqual(textsOf('arena_reward_view'))
})

test('every icon, way to more strength and jump of a task opens a screen', async () => {
  // The Honor Arena is the last to open.
  goToDay(game, 30)
  await logIn('rich')
  const { BeStrongerLink, IconOpenFunc, PlatformAdapter } = registry
  const leaving = (['OpenLink', 'CustomerService'] as const).map(way =>
    vi.spyOn(PlatformAdapter, way).mockReturnValue(),
  )
  const roads = new Map<string, () => unknown>()
  for (const icon of numbersOf(IconType)) {
    if (icon in openings) roads.set(`icon ${IconType[icon]}`, () => IconOpenFunc.OpenByIconType(icon))
    const activity = hub().GetActivityIcon(icon)
    if (activity) roads.set(`activity ${IconType[icon]}`, () => tap(activity))
  }
  for (const way of Object.keys(way_icons).map(Number))
    roads.set(`way ${BeStrongerType[way]}`, () => BeStrongerLink.OnClickBeStrongerIcon(way))
  for (const goal of numbersOf(Goal)) if (HasJump(goal)) roads.set(`goal ${Goal[goal]}`, () => JumpToGoal(goal))

  const stays: string[] = []
  for (const [name, take] of roads) {
    await closeScreens()
    for (const way of leaving) way.mockClear()
    take()
    await live(MOMENT)
    const is_elsewhere = shownScreens().length > 0 || hub().arena_box.visible
    hub().CloseArenaMenuBox()
    if (!is_elsewhere && !leaving.some(way => way.mock.calls.length)) stays.push(name)
  }
  const on_hub = [Goal.SpendCoins, Goal.OpenBox, Goal.SellPiece, Goal.FindMythicPiece, Goal.DrawInRankRace]
  expect(stays).toEqual(on_hub.map(goal => `goal ${Goal[goal]}`))
})
