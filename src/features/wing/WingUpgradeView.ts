import type { WingUpgradeViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { BagEventName } from '../../declarations/events'
import { WingWord } from '../../declarations/features/wings'
import { FlyWordObjType } from '../../declarations/presentation'
import type { Label, UiNode } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteWithin } from '../../ui/layout/FitText'
import { IN_RHYTHM, OneRequest } from '../../ui/OneRequest'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowGrowths } from '../../ui/widgets/GrowthRows'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import { FlyWordManager } from '../../ui/widgets/words/FlyWordManager'
import { AsGrowth, CanPay, Say, ShowFeathers, ShowSkinName, ShowWingCost, ShowWingModel } from './screen_parts'
import type { Wing } from './Wing'
import type { WingData } from './WingData'

const EFFECT = 'ui_beishijiemian'
const BAR_EFFECT = 'ui_beishishengji01'
const LEVEL_EFFECT = 'ui_beishishengji02'
const STEP_EFFECT = 'ui_beishishengji2'
/** Above the window, among the words of a battle. */
const EXP_DEPTH = 320

export interface WingUpgradeView extends WingUpgradeViewScene {}
/** Levels and steps: what the wings give, what the next one adds, and what it costs. */
export class WingUpgradeView extends H5BaseView {
  private readonly upgrade = new OneRequest(IN_RHYTHM)
  private readonly step_up = new OneRequest()
  private readonly effect = new EffectHolder()
  /** What the last refresh showed. */
  private last_shown: { exp: number; level: number; step: number } | null = null

  constructor(
    private readonly ctrl: Wing,
    private readonly data: WingData,
  ) {
    super('WingUpgradeView')
  }

  /** For the guide: the next level, or the next rank once that is due. */
  get next_btn(): UiNode {
    return this.btn_upgrade.shown ? this.btn_upgrade : this.btn_upgrade_1
  }

  override InitUI(): void {
    this.Write(this.lbl_stage_add, WingWord.Details)
    this.Write(this.lbl_exp_desc, WingWord.Experience)
    SetButtonTextIcon(this.btn_upgrade, Caption.Upgrade)
    SetButtonTextIcon(this.btn_upgrade_1, Caption.BreakThrough)
    this.box_effect.add(this.effect)
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_stage_add, () => this.ctrl.OpenWingStageView())
    this.Tap(this.btn_upgrade, this.ClickUpgrade)
    this.Tap(this.btn_upgrade_1, this.ClickUpgradeStep)
    this.Listen(BagEventName.MONEY_CHANGE, this.UpdateView)
  }

  UpdateView(): void {
    const { data } = this
    const is_step_up = data.IsWingMaxLevelInThisStep()
    ShowFeathers(this.box_item_1, this.box_item_2)
    ShowWingModel(this.img_equip_wing, this.ctrl.GetWing(false).GetAvatar())
    ShowSkinName(this.lbl_wing_name, data.wing_id)
    SetLabelString(this.lbl_stage_desc_1, data.GetStageText())
    SetLabelString(this.lbl_stage_desc_2, data.GetLevelsLeftText())
    this.Write(this.lbl_level_now_desc, is_step_up ? WingWord.ThisStep : WingWord.ThisLevel)
    this.Write(this.lbl_level_next_desc, is_step_up ? WingWord.NextStep : WingWord.NextLevel)
    ShowGrowths(this.box_attrs, data.GetGrowthGains().map(AsGrowth))

    const [own, need] = [data.wing_level_exp, data.GetExpNeed()]
    SetLabelString(this.lbl_prg_desc, `${own}/${need}`)
    this.prg_exp.value = need ? own / need : 0
    this.Write(this.lbl_reach_max_step, data.IsWingMaxStep() ? WingWord.FullyGrown : WingWord.ReadyToStep)
    this.Write(this.lbl_handle_type_desc, is_step_up ? WingWord.StepAction : WingWord.UpgradeAction)
    ShowWingCost(
      is_step_up ? this.btn_upgrade_1 : this.btn_upgrade,
      this.box_item_4,
      this.box_item_3,
      data.GetGrowthCost(),
    )
    this.box_area_progress.visible = this.btn_upgrade.visible = !is_step_up
    this.lbl_reach_max_step.visible = this.btn_upgrade_1.visible = is_step_up
    this.btn_upgrade_1.disabled = data.IsWingMaxStep()
    this.Celebrate()
  }

  private Write(label: Label, word: WingWord): void {
    WriteWithin(label, this.data.GetWordsConfig(word))
  }

  private ClickUpgrade(): void {
    if (CanPay(this.data.GetGrowthCost())) this.upgrade.Send(() => this.ctrl.ClickWingUpgrade())
  }

  private ClickUpgradeStep(): void {
    const { data } = this
    if (data.wing_step >= data.GetWingMaxStep()) Say(WingWord.TopStep)
    else if (CanPay(data.GetGrowthCost())) this.step_up.Send(() => this.ctrl.ClickUpgradeStage())
  }

  /** What has grown since the last refresh. Of several effects the greatest shows. */
  private Celebrate(): void {
    const { wing_level_exp: exp, wing_level: level, wing_step: step } = this.data
    const [before, need] = [this.last_shown, this.data.GetExpNeed()]
    this.last_shown = { exp, level, step }
    if (!before) return
    const has_gained = exp !== before.exp
    if (has_gained && need) this.FlyExp((exp - before.exp + need) % need)
    if (step !== before.step) this.PlayEffect(STEP_EFFECT)
    else if (level !== before.level || (has_gained && !need)) this.PlayEffect(LEVEL_EFFECT)
    else if (has_gained) this.PlayEffect(BAR_EFFECT)
  }

  private FlyExp(gain: number): void {
    const words = FlyWordManager.GetInstance()
    const word = words.GetWordObj(FlyWordObjType.WingExpWord)
    const [x, y] = this.data.GetBasicConfig('wing_exp_fly_word_pos')
    word.SetText(gain)
    words.StartToFly(word, this.data.GetBasicConfig('wing_label_list'), 0, { x, y }, true, null, EXP_DEPTH)
  }

  /** Quick taps don't cut short what is playing with the bar's small gleam. */
  private PlayEffect(animation: string): void {
    this.effect.Play(EFFECT, effect => {
      if (animation !== BAR_EFFECT || !effect.playing) effect.play(animation)
    })
  }
}
