import { type Openings, openScreen } from '../../../dev/openings'
import { UICreater } from '../../../ui/base/UICreater'
import type { ManorTrainView } from '../ManorTrainView'
import { GetFarmTable, GetPartsInfoConfigData } from './farm_table'
import type { ManorFarmView } from './ManorFarmView'
import { ctrl, data } from './screen_parts'

const COOP = 6

const overFarm = (open: (farm: ManorFarmView) => void) => async () => {
  await openScreen('ManorFarmView')
  open(UICreater.GetOpenedView('ManorFarmView')!)
}

export default {
  ManorFarmFacadeUnlockDialog: overFarm(farm => {
    farm.ShowElementList(COOP)
    ctrl().OpenManorFarmFacadeUnlickDialog({ is_unlocked: false, facade_cfg: GetPartsInfoConfigData(COOP).at(-1)! })
  }),
  ManorFarmBuildDialog: overFarm(() =>
    ctrl().OpenManorFarmBuildDialog(
      GetFarmTable().parts_facade_info.findIndex((_, part) => !data().IsPartUnlocked(part)),
    ),
  ),
  ManorFarmUnlockLandDialog: overFarm(() => ctrl().OpenManorFarmUnlockLandDialog(GetFarmTable().land_info.length - 1)),
  ManorFarmPreviewDialog: async () => {
    await openScreen('ManorTrainView')
    const row = UICreater.GetOpenedView<ManorTrainView>('ManorTrainView')!.list_work_list.cellAt(1)!
    ctrl().OpenManorFarmPreviewDialog(row.child('btn_cos'), 1)
  },
} satisfies Openings
