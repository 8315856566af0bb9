/*
 * Brings two manor screens into their fullest state and hands each to measureFrames. Both ways
 * first close what else is open, feed the data through the manor controller and poll until the
 * view is there. They then hide the main navigation and step the clock once, so that this change
 * is dealt with before the measuring starts.
 */
import { FarmUnlockStatus } from '../../src/declarations/features/manor'
import { clock } from '../../src/engine/clock'
import { GetRobotFarmInfo } from '../../src/features/manor/farm/FarmData'
import type { ManorFarmView } from '../../src/features/manor/farm/ManorFarmView'
import { registry } from '../../src/registry'
import { UICreater } from '../../src/ui/base/UICreater'
import { measureFrames } from './frames'

const wait = (ms: number) => new Promise(done => setTimeout(done, ms))

async function untilInHub(): Promise<void> {
  await wait(2000)
  UICreater.CloseOtherView()
}

/** The rich role's yard, with a worker and a raider on every cart. */
export async function measureYard(): Promise<Record<'ours' | 'direct', number>> {
  await untilInHub()
  const ctrl = registry.ManorCtrl.GetInstance()
  const own = registry.MainRoleInfo.GetInstance().GetMainRoleId()
  ctrl.OpenManorMainView()
  // The list is read only once the view is open and the role's data no longer counts as changed,
  // because the next line takes its presence for granted.
  while (!UICreater.IsViewOpen('ManorMainView') || ctrl.GetData().IsUserResourceDataChange(own)) await wait(100)
  const carts = ctrl.GetData().GetUserResourceData(own)!
  const pull = { owner_worker_num: 1, snatcher_worker_num: 1, collect_speed: -1000 }
  // Changes the records in place, then passes the same list back through the controller.
  for (const cart of carts.resource_list) Object.assign(cart, pull)
  ctrl.SetUserResourceList(own, carts)
  await wait(3000)
  UICreater.GetOpenedView('main_navigate')!.visible = false
  clock.step(16)
  return measureFrames(UICreater.GetOpenedView('ManorMainView')!)
}

/** A farm with all lands and parts, one of them in the hand, panned and zoomed in every frame. */
export async function measureFarm(): Promise<Record<'ours' | 'direct', number>> {
  await untilInHub()
  const full = GetRobotFarmInfo()
  // Overwrites the status of every land before the controller gets the record.
  full.land_status.fill(FarmUnlockStatus.FUS_ALREADY_UNLOCK)
  registry.ManorCtrl.GetInstance().SCManorFarmInfo(full)
  registry.ManorCtrl.GetInstance().OpenManorFarmView()
  while (!UICreater.IsViewOpen('ManorFarmView')) await wait(100)
  const view = UICreater.GetOpenedView<ManorFarmView>('ManorFarmView')!
  view.ShowElementList(1)
  // A part without a width keeps the loop waiting. With no parts at all it would end at once.
  while (![...view.map.parts.values()].every(part => part.width)) await wait(100)
  await wait(2000)
  UICreater.GetOpenedView('main_navigate')!.visible = false
  clock.step(16)
  const { img_map: map, base_panel: panel } = view
  clock.everyFrames(1, view, () => {
    // Turns the sine's -1 to 1 into 0 to 1. At 0.5 the map has scale 0.9 and both scrolls stand at
    // half their maximum. One swing takes about 3142 ms of the game's clock, or some 196 steps of
    // 16 ms.
    const sway = (1 + Math.sin(clock.now / 500)) / 2
    map.scaleTo(0.6 + 0.6 * sway)
    for (const scroll of [panel.scrollX, panel.scrollY]) scroll.value = scroll.max * sway
  })
  return measureFrames(view, copy => {
    // Gives the copy the map's scale and the scroll with its sign turned: scrolled by 100, the
    // content lies at -100.
    copy.scale.set(map.scaleX)
    copy.position.set(-panel.scrollX.value, -panel.scrollY.value)
  })
}
