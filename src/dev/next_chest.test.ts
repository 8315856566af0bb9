import { expect, test, vi } from 'vitest'
import { boxes, tellBoxes } from '../../server/rules/hero/boxes'
import { setLevel } from '../../server/rules/hero/level'
import type { BoxEquipView } from '../box/BoxEquipView'
import type { MainNavigate } from '../main/MainNavigate'
import { registry } from '../registry'
import { UICreater } from '../ui/base/UICreater'
import { closeScreens } from './openings'
import { game, live, logIn, tap, useGame } from './test-game'

useGame()

/** Milliseconds in which a chest opens and shows what it holds. */
const A_CHEST = 5000
const A_WHILE = 60_000
const MOMENT = 500
const box = () => registry.Box.GetInstance()
const foundItem = () => UICreater.GetOpenedView<BoxEquipView>('BoxEquipView')!
/** Where the hand points for a task that chests bring on. */
const nextButton = () => UICreater.GetOpenedView<MainNavigate>('main_navigate')!.next_btn?.name

/** Closes it undecided, and tells where the task bar leads from there. */
async function leaveIt(): Promise<string | undefined> {
  foundItem().CloseSelf()
  await live(MOMENT)
  return nextButton()
}

test('who leaves a found item or the piece that it has replaced in the chest is led back there', async () => {
  await logIn('rich')
  await closeScreens()
  if (box().NeedSellAfterSwitch()) box().SwitchSellAfterSwitch()
  const isUnwanted = vi.spyOn(box(), 'ContinueOpenBox').mockReturnValue(false)
  box().StartAutoOpenBox()
  await live(A_CHEST)
  const from_found = await leaveIt()
  isUnwanted.mockReturnValue(true)
  box().OpenBoxEquipDialog()
  await live(MOMENT)
  tap(foundItem().equip_btn)
  await live(MOMENT)
  expect([from_found, await leaveIt()]).toEqual(['btn_box', 'btn_box'])
})

test('chests started over a waiting item go on once it is sold, and no hand leads to what would stop them', async () => {
  await logIn('rich')
  await closeScreens()
  vi.spyOn(box(), 'ContinueOpenBox').mockReturnValue(true)
  box().ClickBox(true)
  await live(A_CHEST)
  box().StartAutoOpenBox()
  await live(A_WHILE)
  const count = box().GetBoxCount()
  box().HandleSaleEquipment(0)
  await live(MOMENT)
  const buttons = new Set<unknown>()
  for (let passed = 0; passed < A_CHEST; passed += MOMENT) {
    await live(MOMENT)
    buttons.add(nextButton())
  }
  expect(box().GetBoxCount()).toBeLessThan(count)
  expect([...buttons]).toEqual([undefined])
})

test('who has too few chests left is led to the chest, which tells where more are', async () => {
  await logIn('spender')
  const role = game.role('spender')!
  setLevel(role, 6)
  const buttons: unknown[] = []
  for (const count of [1, 0]) {
    boxes(role).count = count
    tellBoxes(role)
    await live(MOMENT)
    buttons.push(nextButton())
  }
  expect(buttons).toEqual(['btn_box_setting', 'btn_box'])
})
