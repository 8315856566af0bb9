import { expect, test, vi } from 'vitest'
import { advance } from '../../server/clock'
import { armyChannelOf, speak } from '../../server/rules/social/chat'
import { EnumAutoSetting } from '../box/AutoOpening'
import { ProtocalEquipment } from '../box/ProtocalEquipment'
import { ChatChannelID } from '../declarations/chat'
import { assign, InputField, input, List, stage } from '../engine'
import { RoleId } from '../net/RoleId'
import { registry } from '../registry'
import type { ArmyAssistView } from '../social/army/chat/ArmyAssistView'
import { ArmyAssistUserInfo } from '../social/army/records'
import type { ChatView } from '../social/chat/ChatView'
import { UICreater } from '../ui/base/UICreater'
import { nextFrame } from './frames'
import { closeScreens, isScreenOpen, listPlayScreens, openScreen } from './openings'
import { shownBelow } from './shown'
import { game, live, logIn, useGame } from './test-game'

useGame()

const PATIENCE = 600_000
const SECOND = 1000
/** In so many seconds at least one chest opens. */
const ONE_CHEST = 3
/** The choice by which whatever comes is sold. */
const KEEP_NOTHING = 6
/** More than are built in one frame. */
const REQUESTS = 20
/** As many messages as a channel keeps. */
const FULL_LOG = 100

/** A drop that an ended run has left in the chest would hold up the next. */
async function openChests(): Promise<void> {
  const box = registry.Box.GetInstance()
  if (box.IsAutoOpen()) return
  box.HandleSaleEquipment(0)
  await live(SECOND)
  box.StartAutoOpenBox()
}

/** Types on a page that has no keyboard: the field holds the focus until `leave`. */
function typeInto(field: InputField, text: string): () => void {
  InputField.focused++
  field.type(text)
  return () => InputField.focused--
}

test(
  'what is typed, scrolled to or open stays while chests open by themselves',
  async () => {
    await logIn('rich')
    ProtocalEquipment.GetInstance().CSSetOpenSetting(EnumAutoSetting.Condition0, KEEP_NOTHING)
    const box = registry.Box.GetInstance()
    const changed: string[] = []
    for (const key of listPlayScreens()) {
      await closeScreens()
      await openScreen(key)
      await live(SECOND)
      const nodes = [...shownBelow(stage)]
      const fields = nodes.filter(node => node instanceof InputField)
      const lists = nodes.filter(node => node instanceof List && node.scroller.max > 0) as List[]
      if (!isScreenOpen(key) || !(fields.length || lists.length)) continue
      await openChests()
      const chests = box.GetBoxCount()
      const leave = fields.map(field => typeInto(field, ''))
      for (const { scroller } of lists) scroller.value = scroller.max / 2
      const see = () => [...fields.map(({ text }) => text), ...lists.map(({ scroller }) => scroller.value)].join()
      const before = see()
      for (let second = 0; second < ONE_CHEST; second++) {
        advance(1)
        await live(SECOND)
      }
      if (see() !== before) changed.push(`${key}: ${before} became ${see()}`)
      for (const end of leave) end()
      if (box.GetBoxCount() === chests) changed.push(`${key}: no chest has opened`)
    }
    expect(changed).toEqual([])
  },
  PATIENCE,
)

test('tickets from chests show on the main screen, or after rewards on show, and no more than came', async () => {
  await logIn('rich')
  await closeScreens()
  const show = vi.spyOn(registry.GetNewItemCtrl.GetInstance(), 'OpenView')
  const countShown = () => show.mock.calls.splice(0).map(([[gain]]) => gain![1])
  const box = registry.Box.GetInstance()
  await openScreen('ChatView')
  box.SetChallengeCoupon(1)
  const covered = countShown()
  await openScreen('GetNewItemView')
  countShown()
  box.SetChallengeCoupon(2)
  const after_rewards = countShown()
  UICreater.CloseOtherView()
  // All rewards close by themselves.
  await live(30 * SECOND)
  const later = countShown()
  expect([covered, after_rewards, later]).toEqual([[], [3], []])
})

test('a new message neither stops the rolling chat nor takes it from the finger', async () => {
  await logIn('rich')
  await closeScreens()
  await openScreen('ChatView')
  const say = () => speak(game.role('rich')!, ChatChannelID.CrossArea, '1|Hello')
  for (let said = 0; said < FULL_LOG; said++) say()
  await live(FULL_LOG * SECOND)
  const { panel_msg: panel } = UICreater.GetOpenedView<ChatView>('ChatView')!
  const { scrollY } = panel
  const { x, y } = panel.toStage(panel.width / 2, panel.height / 4)
  /** How far a drag brings the log, and how far it rolls on, with a message just after the given step. */
  const drag = async (message_after?: 'press' | 'release') => {
    scrollY.value = scrollY.max
    await live(SECOND)
    input.press(1, x, y)
    if (message_after === 'press') say()
    await live(SECOND)
    for (let way = 0; way <= 300; way += 100) {
      await nextFrame()
      input.move(1, x, y + way)
    }
    input.release(1, x, y + 300)
    input.leave(1)
    if (message_after === 'release') say()
    await live(2 * SECOND)
    return Math.round(scrollY.max - scrollY.value)
  }
  const way = await drag()
  expect(way).toBeGreaterThan(300)
  // What has come lies below, and an old message has gone above.
  expect(await drag('press')).toBe(way)
  expect(await drag('release')).toBeGreaterThan(way)
})

test("what the tribe says moves none of the members' requests for help", async () => {
  await logIn('rich')
  await closeScreens()
  await openScreen('ArmyAssistView')
  await live(SECOND)
  const requests = Array.from({ length: REQUESTS }, (_, place) => {
    const assist_user_id = new RoleId()
    assist_user_id.SetRoleData(1, 1, 1010 + place)
    return assign(new ArmyAssistUserInfo(), { assist_user_id, user_name: `Member ${place}`, assist_time: place })
  })
  const { channel } = registry.ArmyCtrl.GetInstance()
  channel.SCArmyAssistInfoGB(requests)
  await live(SECOND)
  const { scrollY, content } = UICreater.GetOpenedView<ArmyAssistView>('ArmyAssistView')!.panel_msg
  scrollY.value = scrollY.max / 2
  const see = () => [scrollY.value, ...content.children[0]!.children]
  const before = see()
  const rich = game.role('rich')!
  speak(rich, armyChannelOf(rich)!, '1|Hello')
  await live(SECOND)
  channel.SCArmyAssistInfoGB(requests.map(request => assign(request, { data_count: 1 })))
  expect(see().every((part, place) => part === before[place])).toBe(true)
})
