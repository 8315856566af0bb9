import { expect, test, vi } from 'vitest'
import { Refusal, refuse } from '../../server/rules/notices'
import { States } from '../../server/states'
import { HUNTING_OPT_TYPE as Hunt } from '../declarations/features/hunting'
import { registry } from '../registry'
import { closeScreens, openScreen } from './openings'
import { game, live, logIn, logOut, useGame } from './test-game'

useGame()

const A_WHILE = 60_000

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
  if (kind === undefined) box().StartAutoOpenBox()
  else {
    await openScreen('PetMainView')
    hunt().StartAutoHunt()
  }
  refuseOnce(id, kind, is_lost)
  await live(A_WHILE)
  expect([box().IsAutoOpen(), hunt().is_auto_hunting]).toEqual([false, false])
})
