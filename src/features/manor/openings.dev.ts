/*
 * Tells the development tools how to reach each screen of the manor. The yard comes first, and the
 * other screens open from it, by a tap on one of its buttons or by a call once it stands.
 */
import { BOX_RESOURCE } from '../../declarations/features/manor'
import { byTap, type Openings, openScreen, until } from '../../dev/openings'
import { registry } from '../../registry'
import { GetManorTable } from './manor_table'

const ctrl = () => registry.ManorCtrl.GetInstance()
const own = () => registry.MainRoleInfo.GetInstance().GetMainRoleId()

/** In the yard, with a worker on a cart. Chests are refused to who has plenty. */
async function openYard(): Promise<void> {
  ctrl().OpenManorMainView()
  // The carts come from the server, so the list can't be searched before they are there.
  await until(
    () => !ctrl().GetData().IsUserResourceDataChange(own()),
    () => 'No carts came',
  )
  const cart = ctrl()
    .GetResourceList(own())
    .find(({ resource_id }) => resource_id !== BOX_RESOURCE)
  // Sends a worker only if none of the carts is listed as pulled, so opening the yard again
  // doesn't use up another.
  if (cart && !ctrl().GetData().collect_list.length) ctrl().ClickCollect(own(), cart.resource_key, 1)
}

const inYard = (button: string) => byTap('ManorMainView', button)
/**
 * Returns a function, so nothing opens until the entry is chosen.
 */
const overYard = (open: () => void) => async () => {
  await openScreen('ManorMainView')
  open()
}

export default {
  ManorMainView: openYard,
  ManorHomeView: inYard('btn_home'),
  ManorListView: inYard('btn_plunder'),
  ManorBossDialog: inYard('btn_manor_battle'),
  ManorRecordDialog: inYard('btn_log'),
  ManorTreasurePoolView: inYard('btn_treasurepool'),
  ManorRefreshResourceDialog: overYard(() => ctrl().OpenRefreshResourceView()),
  ManorTrainView: overYard(() => ctrl().OpenManorTrainView()),
  ManorResourceInfoView: overYard(() => ctrl().OpenManorResInfoView(own(), 1)),
  ManorGuideView: overYard(() =>
    registry.UICreater.OpenView('ManorGuideView', Object.values(GetManorTable().manor_guide_words)[0]),
  ),
} satisfies Openings
