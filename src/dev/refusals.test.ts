import { expect, test, vi } from 'vitest'
import { Refusal, refuse } from '../../server/rules/notices'
import { States } from '../../server/states'
import { HUNTING_OPT_TYPE as Hunt } from '../declarations/features/hunting'
import type { Button } from '../engine'
import { PhpNet } from '../net/PhpNet'
import { registry } from '../registry'
import { UICreater } from '../ui/base/UICreater'
import { closeScreens, openScreen } from './openings'
import { game, live, logIn, logOut, tap, useGame } from './test-game'

useGame()

const A_WHILE = 60_000
const MOMENT = 500

const box = () => registry.Box.GetInstance()
const hunt = () => registry.PetCtrl.GetInstance().loop

/** Refuses or loses the next request with that id, and that first value where each has a meaning of its own. */
function refuseOnce(id: number, kind?: number, is_lost = false): void {
  const answer = game.answer.bind(game)
  const answering = vi.spyOn(game, 'answer').mockImplementation((line, frame) => {
    const fields = new DataView(frame.buffer, frame.byteOffset)
    const is_meant = fields.getUint32(0, true) === id && (kind === undefined || fields.getInt32(4, true) === kind)
    if (!is_meant) return answer(line, frame)
    answering.mockRestore()
    if (!is_lost) refuse(line.role!, Refusal.NotNow)
  })
}

test.each([
  ['a refused opening', 1451, undefined, false],
  ['a lost opening', 1451, undefined, true],
  ['a refused sale', 1497, undefined, false],
  ['a refused catch', 3200, Hunt.OT_CATCH_ANIMAL, false],
  ['the refused sale of an animal', 3200, Hunt.OT_SELL_ANIMAL, false],
])('what goes on by itself ends with %s, and no longer looks as if it went on', async (_, id, kind, is_lost) => {
  await logOut()
  const role = game.role('rich')
  if (role) role.states = new States()
  await logIn('rich')
  await closeScreens()
  vi.spyOn(box(), 'ContinueOpenBox').mockReturnValue(true)
  if (kind === undefined) {
    box().StartAutoOpenBox()
    await live(A_WHILE)
    expect(box().IsAutoOpen()).toBe(true)
  } else {
    await openScreen('PetMainView')
    hunt().StartAutoHunt()
  }
  refuseOnce(id, kind, is_lost)
  await live(A_WHILE)
  expect([box().IsAutoOpen(), hunt().is_auto_hunting]).toEqual([false, false])
})

test('a refused outfit no longer looks as if it were worn', async () => {
  await logIn('rich')
  await openScreen('EquipChangeView')
  const view = UICreater.GetOpenedView('EquipChangeView')!
  const see = () => [0, 1].map(outfit => (view.GetComp(`btn_prefab_${outfit}`) as Button).skin)
  const before = see()
  refuseOnce(1499)
  tap(view.GetComp('btn_prefab_1')!)
  const chosen = see()
  await live(MOMENT)
  expect([chosen, see()]).toEqual([before.toReversed(), before])
})

test("a mailbox whose list can't be had isn't called empty", async () => {
  await logIn('rich')
  registry.MailCtrl.GetInstance().ResetData()
  const asking = vi.spyOn(PhpNet, 'RequestPhp').mockImplementation((_url, _is_post, _params, caller, done) => {
    done!.call(caller, -1, '', null)
  })
  await openScreen('MailView')
  asking.mockRestore()
  expect(UICreater.GetOpenedView('MailView')!.GetComp('image_null_mail')!.visible).toBe(false)
})
