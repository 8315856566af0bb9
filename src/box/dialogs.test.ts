/*
 * Opens the speed-up, equipment and soul dialogs inside their common frame and checks what a
 * player gets from tapping in them. A dialog has two handles: the frame, which takes the data and
 * is opened or closed, and the content view, which is looked up by its own key once the frame is
 * open. The last test leaves the data out and expects the frame to close by itself.
 */
import { expect, test, vi } from 'vitest'
import adContent from '../../assets/scenes/box/CommonAdSpeedUpView'
import itemContent from '../../assets/scenes/box/CommonSpeedUpView'
import frame from '../../assets/scenes/common/CommonBGDialog'
import pieceContent from '../../assets/scenes/equip/EquipPopupDialog'
import soulContent from '../../assets/scenes/equip/InjectSoulBaseDialog'
import { registry } from '../registry'
import { ItemCommonInfo } from '../role/ItemCommonInfo'
import { MiniEquipInfo } from '../role/MiniEquipInfo'
import { UICreater } from '../ui/base/UICreater'
import { useScreens } from '../ui/test-screens'
import { type CommonBGDialog, OpenFramed } from '../ui/windows/CommonBGDialog'
import type { CommonSpeedUpView } from './CommonSpeedUpView'
import type { EquipPopupDialog } from './equip/EquipPopupDialog'

const HOURGLASS = 3002
const SWORD = 1
// Holds the date still, so the seconds left are exactly those of the table when the dialog works
// them out.
vi.setSystemTime('2026-12-23T10:00:00')
useScreens({
  scenes: {
    CommonBGDialog: frame,
    CommonSpeedUpView: itemContent,
    CommonAdSpeedUpView: adContent,
    EquipPopupDialog: pieceContent,
    InjectSoulBaseDialog: soulContent,
  },
  tables: {
    config_items: { [HOURGLASS]: { name: 'Hourglass', icon: 1 } },
    config_equipment: { [SWORD]: { name: 'Sword' } },
  },
})
// Called for what creating the two controllers brings about, since the results are dropped.
registry.Box.GetInstance()
registry.MiniEquipmentCtrl.GetInstance()

// The number is limited by the items owned and by the time left: 5 items at 600 s take off 3000 s,
// shown as 00:50:00, while 1200 s need just 2 of 9. No items, or an end that has passed, gives 0.
test.each([
  [3601, 600, 5, 5, '00:50:00'],
  [1200, 600, 9, 2, '00:20:00'],
  [1200, 600, 0, 0, '00:00:00'],
  [-10, 600, 9, 0, '00:00:00'],
])('%i s left at %i s an item, %i owned: as many as make sense', (left, single, owned, most, time) => {
  const confirm_func = vi.fn()
  const dialog = UICreater.CreateView<CommonBGDialog>('CommonSpeedUpView')!
  const end_time = Math.floor(Date.now() / 1000) + left
  const speed_up_item = ItemCommonInfo.CreateItemInfo(HOURGLASS, owned)
  dialog.SetSubData({
    speed_up_item,
    end_time,
    single_reduce_time: single,
    desc_1: '',
    desc_2: '{0}/{1}',
    confirm_func,
  })
  dialog.OpenView()
  const view = UICreater.GetOpenedView<CommonSpeedUpView>('BasicCommonSpeedUpView')!
  // The number must not rise above the most that makes sense, so this tap may not push it any
  // further.
  view.add_btn.emit('tap')
  expect([view.number_label.text, view.lbl_time_desc.text]).toEqual([`${most}/${most}`, time])
  for (let tap = 0; tap < 3; tap++) view.reduce_btn.emit('tap')
  view.confirm_btn.emit('tap')
  // Three taps down stop at zero: 5 becomes 2, but 2 becomes 0. Confirming hands over that number
  // even when it is 0.
  expect(confirm_func.mock.calls).toEqual([[Math.max(0, most - 3)]])
  expect(dialog.is_closed).toBe(true)
})

test.each([true, false])('a piece leads to the infusion of its soul if it is the own one: %s', is_own => {
  const sword = new MiniEquipInfo()
  sword.SetItemAttribute(SWORD, 1)
  OpenFramed('EquipPopup', [sword, is_own])
  UICreater.GetOpenedView<EquipPopupDialog>('EquipPopupDialog')!.inject_soul_box.emit('tap', { stop() {} })
  expect(UICreater.IsViewOpen('InjectSoulBase')).toBe(is_own)
  // Both are destroyed whatever the case, so the next one doesn't find a window left open.
  for (const view_key of ['InjectSoulBase', 'EquipPopup']) UICreater.DestroyView(view_key)
})

test.each(['CommonSpeedUpView', 'CommonAdSpeedUpView', 'EquipPopup', 'InjectSoulBase'])(
  '%s closes itself when nobody says what to show',
  view_key => {
    const view = UICreater.CreateView<CommonBGDialog>(view_key)!
    view.OpenView()
    expect([view.is_closed, UICreater.IsViewOpen(view_key)]).toEqual([true, false])
  },
)
