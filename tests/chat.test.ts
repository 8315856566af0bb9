import { expect, test } from 'vitest'
import { Deed, did } from '../server/rules/progress/deeds'
import { identity } from '../server/rules/social/names'
import { open, server } from './fixture'
import { playerOn } from './player'

const NAME = "<i2003>{c1}'&"
const TEXT = '龘喆 <b>Hi</b> 🙂 {c3}{p0} a|b'

/** The name and the words on each cell of the window. */
const CELLS = 'log.msg_vbox.children.map(cell => [cell.lab_name.text, cell.bubble.lab_msg.text])'

async function enterChat(account: string) {
  const page = await open(`/?account=${account}`)
  const player = playerOn(page)
  await page.waitForFunction(() => window.screens)
  await page.evaluate(() => window.screens!.close())
  await player.tap('main_navigate', 'btn_chat')
  return { page, ...player }
}

test('two players in two tabs talk to each other, letter for letter', async () => {
  const role = server.game.createRole('ann', NAME)
  role.level = 40
  identity(role).named = true
  const rich = await enterChat('rich')
  const ann = await enterChat('ann')
  const hears = (player: typeof ann) => expect.poll(() => player.read('ChatView', CELLS))

  await ann.type('ChatView', 'input_chat', TEXT)
  // A gift goes on sale, and waits until she no longer writes.
  did(role, Deed.OpenBox, 40)
  const countGifts = () =>
    ann.look(({ registry }) => registry.WelfareCtrl.GetInstance().GetActiveChargeGiftList(1).length)
  await expect.poll(countGifts).toBeGreaterThan(0)
  expect(await ann.isOpen('ChargeGiftDialog')).toBe(false)
  // She looks at another window, and comes back.
  await ann.page.evaluate(() => document.activeElement!.dispatchEvent(new FocusEvent('blur')))
  await ann.page.keyboard.press('Enter')
  await hears(rich).toContainEqual([NAME, TEXT])

  await rich.type('ChatView', 'input_chat', 'Hi!')
  await rich.tap('ChatView', 'btn_send')
  await hears(ann).toContainEqual([server.game.role('rich')!.name, 'Hi!'])
  await ann.tap('ChatView', 'btn_close')
  await expect.poll(() => ann.isOpen('ChargeGiftDialog')).toBe(true)
})
