/*
 * Pairs view names with functions that bring each one up during development. Each waits for its
 * host tab to open, then has the mount controller open the view over it.
 */
import { type Openings, openScreen } from '../../dev/openings'
import { registry } from '../../registry'

const ctrl = () => registry.MountCtrl.GetInstance()

/** The best mount that the test fits. */
function findMount(fits: (mount_id: number) => unknown): number {
  const mounts = ctrl().GetData().GetMountList()
  // The highest `mount_id` wins, and its list `index` is returned. At least one mount must fit, or
  // this throws.
  return mounts.filter(({ mount_id }) => fits(mount_id)).sort((a, b) => b.mount_id - a.mount_id)[0]!.index
}

const over = (tab: string, open: () => void) => async () => {
  await openScreen(tab)
  open()
}

export default {
  BuyMountDialog: over('MountDrawView', () => ctrl().OpenBuyMountDialog(0)),
  MountDrawRateView: over('MountDrawView', () => ctrl().OpenRateView()),
  MountAdvanceView: over('MountBaseView', () =>
    ctrl().OpenMountAdvanceView(findMount(id => ctrl().GetData().GetMountAdvanceConfig(id).length)),
  ),
  MountSwallowView: over('MountBaseView', () =>
    ctrl().OpenMountSwallowView(findMount(id => ctrl().GetData().MountCanSwallow(id))),
  ),
} satisfies Openings
