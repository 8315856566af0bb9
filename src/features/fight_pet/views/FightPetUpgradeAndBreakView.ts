import type { FightPetUpgradeAndBreakViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { TipNumShowType } from '../../../declarations/dialogs'
import { GetNextStep, IsAheadOfRole, type PetRank } from '../../../declarations/features/pet_rules'
import { PetReqType, PetWord } from '../../../declarations/features/pets'
import { PublicClass } from '../../../declarations/PublicClass'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { UICreater } from '../../../ui/base/UICreater'
import { WriteWithin } from '../../../ui/layout/FitText'
import { IN_RHYTHM, OneRequest } from '../../../ui/OneRequest'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { ShowCost } from '../../../ui/widgets/CostLine'
import { Glow } from '../../../ui/widgets/Glow'
import { ShowGrowth } from '../../../ui/widgets/GrowthRows'
import type { CommonBGDialog } from '../../../ui/windows/CommonBGDialog'
import type { PetInfo } from '../records'
import { CanPay, ctrl, data, GetMainAttrs, Say, ShowPetCell, Word } from './screen_parts'

const table = () => data().GetFightPetConfig()

export interface FightPetUpgradeAndBreakView extends FightPetUpgradeAndBreakViewScene {}
/** The fighting pet's next step, a level or a break-through: what it brings and what it costs. */
export class FightPetUpgradeAndBreakView extends H5BaseView {
  private readonly glow = new Glow()
  private readonly growth = new OneRequest(IN_RHYTHM)
  /** Levels and break-throughs of the pet as last shown. */
  private steps_done = Number.POSITIVE_INFINITY

  constructor() {
    super('FightPetUpgradeAndBreakView')
  }

  override InitUI(): void {
    WriteWithin(this.lb_full, Word(PetWord.FullyGrown))
    this.Tap(this.btn_upgrade, this.OnUpgrade)
    this.UpdateView()
  }

  UpdateView(): void {
    const pet = data().GetFightPetInfo()
    if (!pet) {
      this.CloseView()
      return
    }
    const step = GetNextStep(table(), pet)
    const title = Word(step?.is_break ? PetWord.BreakTitle : PetWord.UpgradeTitle)
    UICreater.GetOpenedView<CommonBGDialog>('FightPetUpgradeAndBreakBGDialog')?.SetTitle(title)
    SetButtonTextIcon(this.btn_upgrade, step?.is_break ? Caption.BreakLimit : Caption.Upgrade)
    this.ShowLevels(pet, step ?? pet, !!step?.is_break)
    this.ShowAttrs(pet, step)
    for (const [i, holder] of this.cost_box.children.entries()) {
      const cost = step?.costs[i]
      holder.visible = !!cost
      if (cost) ShowCost(holder, ...cost, this.btn_upgrade, TipNumShowType.CUR_NEED)
    }
    this.arrow_level.visible = !!step
    this.lb_full.visible = this.btn_upgrade.gray = !step
    if (pet.level + pet.break_level > this.steps_done) this.glow.OverAll(this.attr_rows)
    this.steps_done = pet.level + pet.break_level
  }

  private ShowLevels(pet: PetInfo, next: PetRank, is_break: boolean): void {
    for (const [i, { level, break_level }] of [pet, next].entries()) {
      const cap = table().break_info[break_level]?.[0]
      ShowPetCell(this, this.Comp(`head${i + 1}`), pet.pet_id)
      ;[this.lb_limit_1, this.lb_limit_2][i]!.text = Word(is_break ? PetWord.LevelCap : PetWord.LevelCaption)
      ;[this.lb_limit_val_1, this.lb_limit_val_2][i]!.text = Word(PetWord.LevelValue, (is_break && cap) || level + 1)
    }
  }

  private ShowAttrs(pet: PetInfo, next: PetRank | undefined): void {
    const [attr, preview] = [data().GetPetAttrByIndex(pet.index), next && data().GetAttrPreview(pet, next)]
    for (const [i, { type, name, Text }] of GetMainAttrs(PetWord.GrowthResistance).entries()) {
      const [row, value, then] = [this.attr_rows.children[i]!, attr?.GetAttrById(type) ?? 0, preview?.[type]]
      ShowGrowth(row, [name, Text(value), then === undefined ? undefined : Text(then)])
      row.child('arrow').visible = (then ?? 0) > value
    }
  }

  private OnUpgrade(): void {
    const pet = data().GetFightPetInfo()
    const step = pet && GetNextStep(table(), pet)
    const limit = table().pet_upgrade_level_limit
    const role_level = PublicClass.MainRoleInfo.GetInstance().GetMainRoleLevel()
    if (!step) Say(PetWord.FullyGrown)
    else if (!step.is_break && IsAheadOfRole(pet, role_level, limit)) Say(PetWord.AheadOfRole, limit)
    else if (step.costs.every(cost => CanPay(cost, PetWord.CannotPayGrowth))) {
      const type = step.is_break ? PetReqType.PRT_PET_BREAK : PetReqType.PRT_PET_UPGRADE
      this.growth.Send(() => ctrl().CSPetReq(type, pet.index))
    }
  }
}
