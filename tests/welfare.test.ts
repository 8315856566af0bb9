import { expect, test } from 'vitest'
import { charges } from '../server/rules/economy/charges'
import { wallet } from '../server/rules/economy/wallet'
import { setLevel } from '../server/rules/hero/level'
import { IconType } from '../src/declarations/IconType'
import { open, server } from './fixture'
import { type Game, playerOn } from './player'

const [PACKS, FUND, CARDS] = ['DailyGiftPacksView', 'LevelInverstView', 'BenefitCardDialog']

declare global {
  interface Window {
    shells: number
  }
}

/** Rewards go by themselves, on a slow machine before they are seen: their shells are noted instead. */
function listen({ registry }: Game): void {
  window.shells = 0
  registry.GetNewItemCtrl.GetInstance().OpenView = items => {
    for (const [id, num] of items) if (id === 2003) window.shells += num
  }
}

test('a pack, a fund and a card are bought from the tap to the goods, at the prices that they show', async () => {
  const role = server.game.createRole('patron', 'Patron')
  setLevel(role, 7)
  const player = playerOn(await open('/?account=patron'))
  await player.untilPlaying()
  await player.look(listen)
  const { read } = player
  const { gold } = wallet(role)
  async function expectBooks(paid: number, shown: number): Promise<void> {
    await expect.poll(() => player.look(() => window.shells)).toBe(shown)
    expect([charges(role).money, wallet(role).gold - gold]).toEqual([paid, shown])
  }

  await player.tap('LoginPublicNoticeDialog', 'btn_close')
  await player.tap('main_navigate', `GetActivityIcon(${IconType.Giftpackage})`)
  await player.tap(PACKS, 'gift_packs_list.cellAt(1)?.btn_action')
  await expectBooks(6, 60)
  expect(await read(PACKS, 'gift_packs_list.cellAt(1).btn_action.label')).toMatch(/^\D*6\D*$/)
  await expect.poll(() => read(PACKS, 'gift_packs_list.cellAt(1).btn_action.gray')).toBe(true)

  await player.tap('GiftPackageBGView', `GetTabButtonByView('${FUND}')`)
  await player.tap(FUND, 'btn_recharge')
  await expect.poll(() => read(FUND, 'btn_recharge.visible')).toBe(false)
  expect(await read(FUND, 'lb_price.text')).toMatch(/^\D*68\D*$/)
  await player.tap(FUND, 'list_plan.cellAt(0)?.box_advanced0')
  await expectBooks(6 + 68, 60 + 680 + 220)

  await player.tap('GiftPackageBGView', 'btn_close')
  await player.tap('main_navigate', 'btn_benefit_card')
  await player.tap(CARDS, 'btn_left')
  await expectBooks(6 + 68 + 30, 60 + 680 + 220 + 360)
  expect(await read(CARDS, 'lbl_count_down.text')).toContain('30')
})
