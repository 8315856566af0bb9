import { expect, onTestFinished, test, vi } from 'vitest'
import { FEATHER } from '../../../assets/wings/kinds'
import { now } from '../../../server/clock'
import { seeded } from '../../../server/random'
import { Robot } from '../../../server/robot/robot'
import { give } from '../../../server/rules/economy/goods'
import { fillPool } from '../../../server/rules/manor/pools'
import { goToDay } from '../../../server/rules/schedule/days'
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { MoneyID } from '../../declarations/money'
import { assign, clock } from '../../engine'
import { FindWidget, IMAGE } from '../../main/remind/FunctionRemindCtrl'
import { remind_table } from '../../main/remind/remind_table'
import { GameUtil } from '../../platform/GameUtil'
import { DOT_NAMES, findStaleDots } from '../dots'
import { closeScreens, openScreen } from '../openings'
import { upFrom } from '../shown'
import { game, live, logIn, reconnect, useGame } from '../test-game'
import { firstDays, laterDays } from './test-activities'
import { type Act, type Dot, PLENTY, type Reason, type Story } from './test-acts'
import { growth } from './test-growth'
import { CARTS_TO_FILL_POOL, hunting, places } from './test-places'
import { road } from './test-road'

// The stories share one world, whose days go by, and one client, whose roles change.
useGame()
const stories = Object.entries({ ...firstDays, ...hunting, ...road, ...growth, ...places, ...laterDays })

/** Milliseconds in which a message shows. */
const MOMENT = 200
/** What puts one dot out may light another, as a reward does. */
const ROUNDS = 3

const configOf = (dot: Dot) => remind_table[FunctionRemindType[dot]]
const hasReason = (dot: Dot) => !!configOf(dot).get_state_func()

/** In a screen, a dot on a hidden button is none. The hub's menus may be folded, and a window's only tab is hidden. */
function isLit(dot: Dot): boolean {
  const config = configOf(dot)
  const image = FindWidget(config)?.find(IMAGE)
  if (!image) return false
  return config.sort === 'view' ? [...upFrom(image)].every(node => node.visible) : image.visible
}

async function openPlaces(dots: Dot[]): Promise<void> {
  for (const config of dots.map(configOf)) {
    if (config.sort !== 'main') await openScreen(config.sort === 'view' ? config.view_key : config.tab_view_key)
  }
}

/** A new role enters. A robot acts for it too, and hears what the client hears. */
async function enter({ level, day = 1 }: Story): Promise<Robot> {
  vi.spyOn(Math, 'random').mockImplementation(seeded(1))
  goToDay(game, day)
  const account = `dots${[...game.everyRole()].length}`
  const role = assign(game.createRole(account, account), { level })
  const robot = new Robot(role)
  const robots_line = role.line!
  game.leave(role)
  await logIn(account)
  const line = role.line!
  const push = line.push.bind(line)
  line.push = (...message) => {
    push(...message)
    robots_line.push(...message)
  }
  return robot
}

/** Plays a story, and notes what its dots do wrong. */
class Telling {
  readonly faults: string[] = []

  constructor(
    private readonly story: Story,
    private readonly robot: Robot,
  ) {}

  async tell(): Promise<void> {
    const { icons = [], reasons } = this.story
    for (const reason of reasons) {
      const { dots, first, come, go } = reason
      if (first) await this.play(first)
      await this.calm()
      await this.open(reason)
      this.note([...dots, ...icons].filter(isLit), `is lit before ${dots[0]} has its reason`)
      await this.play(come)
      this.note(
        [...dots, ...icons].filter(dot => !isLit(dot)),
        `doesn't come with ${dots[0]}`,
      )
      await this.play(go)
      this.note(
        dots.filter(dot => isLit(dot) || !FindWidget(configOf(dot))),
        `doesn't go with ${dots[0]}`,
      )
    }
    await this.calm()
    this.note(icons.filter(isLit), 'stays to the end')
  }

  /** Takes away every reason that there is. */
  private async calm(): Promise<void> {
    for (let round = 0; round < ROUNDS; round++) {
      for (const reason of this.story.reasons) {
        if (!reason.dots.every(hasReason)) continue
        await this.open(reason)
        await this.play(reason.go)
      }
    }
  }

  private async open({ dots, open = () => openPlaces(dots) }: Reason): Promise<void> {
    await closeScreens()
    await this.play(open)
  }

  private async play(act: Act): Promise<void> {
    const start = now()
    await act(this.robot, this.robot.role)
    await live(MOMENT)
    // The client's timers, for the time that the act took on the server.
    clock.step((now() - start) * 1000)
    await live(MOMENT)
    this.faults.push(...findStaleDots())
  }

  private note(dots: Dot[], fault: string): void {
    this.faults.push(...dots.map(dot => `${dot} ${fault}`))
  }
}

test('every red dot has a story', () => {
  const told = stories.flatMap(([, { icons = [], reasons }]) => [...icons, ...reasons.flatMap(({ dots }) => dots)])
  expect(DOT_NAMES.filter(name => !told.includes(name as Dot))).toEqual([])
})

test('where paying is hidden, what is hidden with it lights no dot', async () => {
  const { role } = await enter({ level: 25, reasons: [] })
  const dots: Dot[] = ['ACTIVITY_WEEK_SHOP_TAB', 'MANOR_TREASUREPOOL_BTN', 'HUNTING_GIFT_ICON', 'SHOP_AD_GOLD']
  for (let cart = 0; cart < CARTS_TO_FILL_POOL; cart++) fillPool(role)
  await live(MOMENT)
  expect(dots.filter(hasReason)).toEqual(dots)
  const pay = vi.spyOn(GameUtil, 'IsWXSDKShowPay').mockReturnValue(false)
  onTestFinished(() => pay.mockRestore())
  expect(dots.filter(hasReason)).toEqual([])
})

test.each(stories)('the red dots of %s come and go with their reasons while they are on show', async (_, story) => {
  const telling = new Telling(story, await enter(story))
  await telling.tell()
  expect(telling.faults).toEqual([])
})

test('the dots of an open window show what happened while the line was cut', async () => {
  const { role } = await enter({ level: 20, reasons: [] })
  const dots: Dot[] = ['WING_UPGRADE_TAP_VIEW', 'WING_UPGRADE_STAGE']
  await openPlaces(dots)
  expect(dots.filter(isLit)).toEqual([])
  await reconnect(() =>
    give(role, [
      [FEATHER, 5],
      [MoneyID.Coin, PLENTY],
    ]),
  )
  expect(dots.filter(isLit)).toEqual(dots)
})
