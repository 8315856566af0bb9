import { PublicClass } from '../declarations/PublicClass'
import { clock } from '../engine'
import type { MiniEquipInfo } from '../role/MiniEquipInfo'
import { UICreater } from '../ui/base/UICreater'
import { CommonBGDialog } from '../ui/windows/CommonBGDialog'
import { CommonBGView } from '../ui/windows/CommonBGView'
import type { BoxEquipView } from './BoxEquipView'
import { EquipAppearanceAttrView } from './equip/EquipAppearanceAttrView'
import { EquipAppearanceView } from './equip/EquipAppearanceView'
import { EquipChangeView } from './equip/EquipChangeView'
import { EquipPopupDialog } from './equip/EquipPopupDialog'
import { InjectSoulBaseDialog } from './equip/InjectSoulBaseDialog'
import { InjectSoulTransDialog } from './equip/InjectSoulTransDialog'
import { type MiniEquipAllInfo, MiniEquipmentdata } from './MiniEquipmentdata'

const SECOND = 1000

const main_screen = () => PublicClass.MainNavigate.GetInstance()
const equip_view = () => UICreater.GetOpenedView<BoxEquipView>('BoxEquipView')
const popup = () => UICreater.GetOpenedView<EquipPopupDialog>('EquipPopupDialog')
const infusion = () => UICreater.GetOpenedView<InjectSoulBaseDialog>('InjectSoulBaseDialog')
const change_view = () => UICreater.GetOpenedView<EquipChangeView>('EquipChangeView')

function RefreshSuits(): void {
  const view = UICreater.GetOpenedView<EquipAppearanceView>('EquipAppearanceView')
  view?.UpdateView()
  view?.UpdateServerChange()
}

/** The role's equipment: takes what the server tells and refreshes whatever shows it. */
export class MiniEquipmentCtrl {
  private static m_instance: MiniEquipmentCtrl | null = null
  private readonly _data = new MiniEquipmentdata()

  static GetInstance(): MiniEquipmentCtrl {
    MiniEquipmentCtrl.m_instance ??= new MiniEquipmentCtrl()
    return MiniEquipmentCtrl.m_instance
  }

  private constructor() {
    const { _data: data } = this
    UICreater.RegisterView('EquipPopupDialog', EquipPopupDialog, this, data)
    UICreater.RegisterView('EquipPopup', CommonBGDialog, ['EquipPopupDialog', '', 465, 275])
    UICreater.RegisterView('InjectSoulBaseDialog', InjectSoulBaseDialog, this, data)
    UICreater.RegisterView('InjectSoulBase', CommonBGDialog, [
      'InjectSoulBaseDialog',
      data.GetInjectSoulWords(9),
      571,
      729,
      'QT_INJECT_SOUL',
    ])
    UICreater.RegisterView('InjectSoulTransDialog', InjectSoulTransDialog, this, data)
    UICreater.RegisterView('InjectSoulTrans', CommonBGDialog, [
      'InjectSoulTransDialog',
      data.GetInjectSoulWords(10),
      532,
      355,
    ])
    UICreater.RegisterView('EquipChangeView', EquipChangeView)
    UICreater.RegisterView('EquipAppearanceView', EquipAppearanceView)
    UICreater.RegisterView('equip_change_view', CommonBGView, [
      ['EquipChangeView', 'equip_change', data.GetEquipChangeWord(25), 860],
      ['EquipAppearanceView', 'equip_change', data.GetEquipChangeWord(27), 860],
    ])
    UICreater.RegisterView('EquipAppearanceAttrView', EquipAppearanceAttrView, this, data)
    UICreater.RegisterView('equip_appearance_attr_view', CommonBGDialog, ['EquipAppearanceAttrView', '', 297, 623])
    clock.loop(SECOND, this, this.SecUpdate)
  }

  GetData(): MiniEquipmentdata {
    return this._data
  }

  ResetData(): void {
    this._data.ResetData()
  }

  /** The countdowns of running soul injections. */
  SecUpdate(): void {
    infusion()?.SecUpdate()
    popup()?.SecUpdate()
  }

  OpenEquipChangeView(subtype: number): void {
    UICreater.CreateView<CommonBGView>('equip_change_view')?.OpenView(0, { subtype })
  }

  OpenEquipAppearanceAttrView(): void {
    UICreater.OpenView('equip_appearance_attr_view')
  }

  SCMiniEquipAllInfo(all_info: MiniEquipAllInfo): void {
    this._data.SetAllInfo(all_info)
  }

  SCMiniEquipInfoChange(pos_type: number, equip_info: MiniEquipInfo): void {
    this._data.SetMiniEquipListInfoChange(pos_type, equip_info)
    equip_view()?.UpdateWornPiece()
    main_screen().UpdateEquipAppearanceStatus(pos_type)
  }

  SCMiniEquipAppearanceActiveChange(pos_type: number, index: number): void {
    this._data.SetAppearanceActiveChange(pos_type, index)
    main_screen().UpdateEquipAppearanceStatus(pos_type)
    RefreshSuits()
  }

  SCEquipAppearanceSelectChange(prefab_index: number, pos_type: number, appearance_select: number): void {
    this._data.SetSelectAppearance(prefab_index, pos_type, appearance_select)
    change_view()?.UpdateServerChange()
    RefreshSuits()
    main_screen().UpdateEquipAppearanceStatus(pos_type)
    main_screen().TryUpdateMainRoleModel()
  }

  SCEquipAppearancePrefabSelectChange(prefab_index: number): void {
    this._data.SetAppearancePrefabIndex(prefab_index)
    change_view()?.UpdateServerChange()
    main_screen().TryUpdateMainRoleModel()
  }

  SCTreasureEquipInfoChange(index: number, equip_info: MiniEquipInfo): void {
    this._data.SetTreasureEquipInfoChange(index, equip_info)
  }

  SCInjectSoulInfoChange(pos_type: number, level: number, count: number, end_time: number): void {
    this._data.SetInjectSoulInfoChange(pos_type, level, count, end_time)
    infusion()?.UpdateView()
    popup()?.UpdateView()
    main_screen().UpdateEquipInjectSoul(pos_type)
  }
}
