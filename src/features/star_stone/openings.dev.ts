/*
 * Tells the dev tools how to reach each star stone window, by a tap on its parent screen or by a
 * controller call once that screen is open.
 */
import { byTap, type Openings, openScreen } from '../../dev/openings'
import { registry } from '../../registry'

const ctrl = () => registry.StarStoneCtrl.GetInstance()

export default {
  StarStoneChangeSchemeDialog: byTap('StarStoneMainView', 'btn_change_scheme'),
  StarStoneChangeMapDialog: byTap('StarStoneMainView', 'btn_change_starmap'),
  StarStoneTransformView: byTap('StarStoneSynthesisView', 'btn_transform'),
  async StarStoneSchemeNameView() {
    await openScreen('StarStoneChangeSchemeDialog')
    ctrl().OpenChangeNameDialog(0)
  },
  async StarStoneBuyDialog() {
    await openScreen('StarStonePurchaseMapView')
    // Maps ascend by id, so this is the highest; without a loaded table there is none.
    const map = [...ctrl().GetData().GetStarMapConfig().values()].at(-1)!
    ctrl().OpenBuyView(map, () => ctrl().OnStarMapBuyReq(map.star_map_id))
  },
} satisfies Openings
