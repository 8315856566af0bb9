/*
 * Opens the trade screens for development on made-up data. The data goes straight into TradeCtrl's
 * methods, in the shape of server messages, and the views then read it as they would in a game.
 * Entries that need the floor behind them build on the TradeMainView entry, which ends only when
 * trading is possible.
 */
import { TimeUtil } from '../../../core/TimeUtil'
import { Global } from '../../../declarations/Global'
import { byTap, type Openings, openScreen, over, stranger, until } from '../../../dev/openings'
import { assign } from '../../../engine'
import { registry } from '../../../registry'
import { UICreater } from '../../../ui/base/UICreater'
import { CrossTradeActivityRankItem } from './records'
import { TradeTable } from './TradeData'
import type { TradeMainView } from './TradeMainView'

const [MANGOES, SALT, CHEESE, POTTERY, TEA, DRUMS] = [4521, 4522, 4523, 4525, 4527, 4528]

const ctrl = () => registry.TradeCtrl.GetInstance()
/**
 * Gives each entry its place as real_index, without changing the entry passed in: the second one
 * gets 1.
 */
const numbered = <T>(list: T[]) => list.map((entry, real_index) => ({ ...entry, real_index }))

/** A real game takes minutes to come this far, so the floor is shown the middle of a made-up one. */
async function openFloor(): Promise<void> {
  const now = TimeUtil.ServerTime()
  // Object.entries walks number-like keys in ascending order and gives them as strings. The
  // mangoes so get place 0 and the tea place 4, and the ids are turned back into numbers below.
  const prices = { [MANGOES]: 83, [SALT]: 49, [CHEESE]: 62, [POTTERY]: 97, [TEA]: 106, [DRUMS]: 208 }
  ctrl().SCCrossTradeActivityTeamInfo({ team_id: 1, start_round_count: 1, join_end_time: now + 180 })
  ctrl().SCCrossTradeActivityInfo({
    round_count: 3,
    next_round_time: now + TradeTable().round_time_out,
    event_list: [0, 13],
    trigger_event_index: 8,
    goods_list: numbered(Object.entries(prices).map(([id, price]) => ({ item_id: Number(id), price }))),
  })
  // The figures have to agree by hand: 12 and 5 pieces make the 17 places in use. The mangoes cost
  // 492 / 12 = 41 apiece and now stand at 83, the tea cost 149 and stands at 106, so one gain and
  // one loss can be seen.
  ctrl().SCCrossTradeActivityUserInfo({
    trade_coin: 1260,
    storage_space: 30,
    use_storage_space: 17,
    buy_storage_space_count: 1,
    storage_goods_list: numbered([
      { item_id: MANGOES, total_price: 492, num: 12 },
      { item_id: TEA, total_price: 745, num: 5 },
    ]),
  })
  ctrl().OpenTradeMainView()
  await until(
    () => UICreater.GetOpenedView<TradeMainView>('TradeMainView')?.is_trading,
    () => "The doors don't open",
  )
}

/** The player is second. */
function rankTraders(is_end: boolean): void {
  const role = registry.MainRoleInfo.GetInstance()
  const own = { user_id: role.GetMainRoleId(), user_name: role.GetMainRoleName(), avatar: 1 }
  // Coins fall with the place, so the list is already in order: 12840 for the first, 12840 / (4 /
  // 3) = 9630 for the player. No bonuses are set, so the rows show none.
  const traders = Array.from({ length: 8 }, (_, place) =>
    assign(new CrossTradeActivityRankItem(), {
      ...(place === 1 ? own : { ...stranger(place), avatar: Global.CustomAvaterMin }),
      professional: place % 2,
      level: 90 - 7 * place,
      total_trade_coin: Math.round(12_840 / (1 + place / 3)),
    }),
  )
  ctrl().SCCrossTradeActivityUserRank(is_end, traders)
}

export default {
  TradeMainView: openFloor,
  TradeItemView: over('TradeMainView', () => ctrl().OpenTradeItemView(false, MANGOES)),
  TradeExtendedWarehouseView: byTap('TradeMainView', 'btn_add_warehouse'),
  TradeShopView: byTap('TradeEnterView', 'btn_shop'),
  // The ranks must be there first, because the view reads them while it sets itself up.
  TradeRankView() {
    rankTraders(false)
    ctrl().OpenTradeRankView()
  },
  // The dialog isn't opened by name: ranks marked as final are told while the entrance is open.
  async TradeEndDialog() {
    await openScreen('TradeEnterView')
    rankTraders(true)
  },
} satisfies Openings
