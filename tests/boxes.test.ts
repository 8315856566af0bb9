import { expect, test } from 'vitest'
import { wallet } from '../server/rules/economy/wallet'
import { boxes } from '../server/rules/hero/boxes'
import { experienceOf } from '../server/rules/hero/level'
import type { BoxEquipView } from '../src/box/BoxEquipView'
import { open, server } from './fixture'
import { type Game, playerOn } from './player'

const PATIENCE = 300_000

declare global {
  interface Window {
    hurry: ReturnType<typeof setInterval>
  }
}

/** Runs the clock between the page's own frames too, and decides about each piece for which the run stops. */
async function hurry({ UICreater, registry, load }: Game): Promise<void> {
  const { clock, stage } = await load('engine/index')
  const { Compare } = await load('box/compare')
  const { render } = stage
  const box = registry.Box.GetInstance()
  const pieces = registry.MiniEquipmentCtrl.GetInstance().GetData()
  window.hurry = setInterval(() => {
    stage.render = () => {}
    clock.step(200)
    stage.render = render
    // A drop waits its turn behind the news and offers, so the player closes those.
    UICreater.CloseOtherView(['BoxEquipView'])
    const view = UICreater.GetOpenedView<BoxEquipView>('BoxEquipView')
    // The end of the run may leave a piece in the box: the player looks at it.
    if (!view) return box.IsAutoOpen() || box.OpenBoxEquipDialog()
    const piece = pieces.GetTreasureEquipInfoClone()!
    const { better, worse } = Compare(pieces.GetListEquipInfoClone(piece.GetPosType()), piece)
    view[better > 1 && !worse ? 'equip_btn' : 'sale_btn'].emit('tap')
  })
  box.StartAutoOpenBox()
}

const heldPiece = ({ registry }: Game) =>
  registry.MiniEquipmentCtrl.GetInstance().GetData().GetTreasureEquipInfoClone()?.GetItemID() ?? null

function end({ registry: { MoneyCtrl, MainRoleInfo, Box } }: Game) {
  clearInterval(window.hurry)
  return {
    coin: MoneyCtrl.GetInstance().GetCoin(),
    exp: MainRoleInfo.GetInstance().GetMainRoleExp(),
    count: Box.GetInstance().GetBoxCount(),
  }
}

test(
  'a thousand boxes open by themselves, and the page shows what the server has in its books',
  async () => {
    const player = playerOn(await open('/?account=rich'))
    const isAtHome = () => player.look(({ registry }) => registry.MainNavigate.GetInstance().IsMainUIOpened())
    await expect.poll(isAtHome, { timeout: PATIENCE }).toBe(true)
    const role = server.game.role('rich')!
    const state = boxes(role)
    const { coin } = wallet(role)
    await player.look(({ registry }) => registry.Box.GetInstance().UpdateOpenCountSelected(4))
    await expect.poll(() => player.look(({ registry }) => registry.Box.GetInstance().GetOpenCountValue())).toBe(5)
    await player.look(hurry)
    await expect.poll(() => state.books.opened, { timeout: PATIENCE }).toBeGreaterThanOrEqual(1000)
    await player.look(({ registry }) => registry.Box.GetInstance().CancelAutoOpen())
    // The last piece may still be on its way to the page, or its sale on the way back.
    await expect.poll(async () => [await player.look(heldPiece), state.held]).toEqual([null, null])

    const { count, aside, books } = state
    expect(await player.look(end)).toEqual({ coin: coin + books.coin, exp: experienceOf(role), count })
    expect(wallet(role).coin).toBe(coin + books.coin)
    expect(books.opened).toBe(books.sold + aside.length)
  },
  PATIENCE,
)
