/*
 * Brings the main screen, the yard and the farm to a busy state for the benchmark. The main screen
 * is already there, so its entry starts the automatic opening of chests and returns the function
 * that stops it. The other two open their screens and put in made-up data, the farm before its
 * opening and the yard after it.
 */
import { FarmUnlockStatus } from '../../../src/declarations/features/manor'
import { nextFrame, until } from '../../../src/dev/frames'
import { clock } from '../../../src/engine'
import { GetRobotFarmInfo } from '../../../src/features/manor/farm/FarmData'
import type { ManorFarmView } from '../../../src/features/manor/farm/ManorFarmView'
import { registry } from '../../../src/registry'
import { open, type Places, sway } from './staging'

/**
 * Exported because the main screen is otherwise hidden during a measure; the caller compares
 * titles with this one.
 */
export const HUB = 'Main screen, chests opening by themselves'
/** Nothing is kept, so the run never waits for the player. */
const ABOVE_ALL_QUALITIES = 99

export const home: Places = {
  async [HUB]() {
    const box = registry.Box.GetInstance()
    box.SetAutoSettingValue([ABOVE_ALL_QUALITIES])
    box.StartAutoOpenBox()
    // The opening runs on until no drop is pending and is cancelled only then. Cancelled earlier,
    // it could leave a drop behind for the next place.
    return async () => {
      await until(
        () => !registry.MiniEquipmentCtrl.GetInstance().GetData().GetTreasureEquipInfoClone(),
        () => "The last drop wasn't sold",
      )
      box.CancelAutoOpen()
    }
  },

  async 'Yard, a worker and a raider on every cart'() {
    const ctrl = registry.ManorCtrl.GetInstance()
    const own = registry.MainRoleInfo.GetInstance().GetMainRoleId()
    await open('ManorMainView')
    // The server's own carts must not come after these.
    await nextFrame()
    const carts = ctrl.GetData().GetUserResourceData(own)!
    const pull = { owner_worker_num: 1, snatcher_worker_num: 1, collect_speed: -1000 }
    // The carts are changed in place, and the same record is then handed back to the controller,
    // so that the change is taken up.
    for (const cart of carts.resource_list) Object.assign(cart, pull)
    ctrl.SetUserResourceList(own, carts)
  },

  async 'Farm with all lands and parts, panned and zoomed'() {
    const full = GetRobotFarmInfo()
    // Every land is unlocked before the controller gets the record, and the view opens after that.
    full.land_status.fill(FarmUnlockStatus.FUS_ALREADY_UNLOCK)
    registry.ManorCtrl.GetInstance().SCManorFarmInfo(full)
    const view = await open<ManorFarmView>('ManorFarmView')
    view.ShowElementList(1)
    const { img_map, base_panel } = view
    clock.everyFrames(1, view, () => {
      // The scale swings between 0.6 and 1.2. The scroll range is read after it in each frame, so
      // the panning follows the range of the moment.
      img_map.scaleTo(0.6 + 0.6 * sway())
      for (const scroll of [base_panel.scrollX, base_panel.scrollY]) scroll.value = scroll.max * sway()
    })
  },
}
