import type { WingEnergyViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { BagEventName } from '../../declarations/events'
import { WingEnableType, WingWord } from '../../declarations/features/wings'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetButtonTextIcon, SetIcon } from '../../ui/resources/Icon'
import { ShowStock } from '../../ui/widgets/CostLine'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import { CanPay, Percent, Say, ShowWingCost, ShowWingModel } from './screen_parts'
import type { Wing } from './Wing'
import type { WingData } from './WingData'

/** The key of what stands before a slot's level. */
const LEVEL_CAPTION = '-2'

export interface WingEnergyView extends WingEnergyViewScene {}
/** Six energies round the wings, each raised by charges that can fail. */
export class WingEnergyView extends H5BaseView {
  private selected_index = 0

  constructor(
    private readonly ctrl: Wing,
    private readonly data: WingData,
  ) {
    super('WingEnergyView')
  }

  override InitUI(): void {
    SetButtonTextIcon(this.btn_func_4, 'lbl_charge')
    SetLabelString(this.lbl_energy_rate_desc, this.data.GetWordsConfig(WingWord.Chance))
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_func_4, this.ClickEnergy)
    this.Listen(BagEventName.MONEY_CHANGE, this.UpdateView)
  }

  UpdateView(): void {
    const { data, selected_index } = this
    const is_full = this.IsFull()
    ShowWingModel(this.img_wing, this.ctrl.GetWing(false).GetAvatar())
    ShowStock(this.box_item_1, data.GetBasicConfig('wing_enable_item_id'))
    ShowStock(this.box_item_2, data.GetBasicConfig('gold_id'))
    ShowWingCost(this.btn_func_4, this.box_item_3, this.box_item_4, data.GetEnergyCost(selected_index))
    for (let slot = 0; slot < WingEnableType.WET_COUNT; slot++) this.SetHole(slot)
    SetLabelString(this.lbl_energy_desc, data.GetWordsConfig(is_full ? WingWord.EnergyFull : WingWord.EnergyAction))
    SetLabelString(this.lbl_energy_rate_val, Percent(data.GetEnergySucRate(selected_index)))
    this.btn_func_4.disabled = is_full
  }

  private IsFull(): boolean {
    return this.data.IsWingEnergyLevelMax(this.data.GetWingEnergyLevel(this.selected_index))
  }

  private SetHole(slot: number): void {
    const { data } = this
    const hole = this.Comp(`btn_desc_${slot + 1}`)
    const [words, level] = [data.GetBasicConfig('wing_energy_words'), data.GetWingEnergyLevel(slot)]
    SetIcon(hole.child('img_under'), `wing/under_${slot === this.selected_index ? 16 : 15}.png`)
    WriteInRow(hole, 'lbl_level', `${words[LEVEL_CAPTION]}${level}`)
    WriteInRow(hole, 'lbl_desc', words[slot] ?? '')
    WriteInRow(hole, 'lbl_val', `+${Percent(data.GetEnergyBonus(level))}`)
    this.TapAnytime(hole, () => {
      this.selected_index = slot
      this.UpdateView()
    })
  }

  private ClickEnergy(): void {
    const { ctrl, data, selected_index } = this
    if (this.IsFull()) Say(WingWord.TopEnergy)
    else if (CanPay(data.GetEnergyCost(selected_index))) this.SendOnce(() => ctrl.ClickEnergyBtn(selected_index))
  }
}
