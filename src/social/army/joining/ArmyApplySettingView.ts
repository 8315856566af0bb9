/*
 * Lets managers set the needed level, the way applications are handled and whether the army can be
 * found. InitUI asks the server for the settings, UpdateView takes the stored ones over, and each
 * arrow replaces the working copy through Show. RemoveFromStage sends that copy, so closing the
 * view is what saves.
 */
import type { ArmyApplySettingViewScene } from '../../../../generated/scenes'
import { SetRichLabelStringEx } from '../../../core/text/TextMarkup'
import { ApplySetType, ArmyWord } from '../../../declarations/features/army'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { ProtocalArmy } from '../ProtocalArmy'
import type { ArmySettingInfo } from '../records'
import { data, Write, WriteRich } from '../screen_parts'

const { AST_ARMY_AUTHORIZE, AST_ARMY_REFUSE, AST_ARMY_AGREE } = ApplySetType
const DIMMED = 0.5

/**
 * Also marks the range of the policies: a type without an entry here does not exist, which is how
 * the arrows find the ends.
 */
const POLICIES: Record<number, ArmyWord | undefined> = {
  [AST_ARMY_AUTHORIZE]: ArmyWord.RequiresCheck,
  [AST_ARMY_REFUSE]: ArmyWord.AutoReject,
  [AST_ARMY_AGREE]: ArmyWord.AutoAccept,
}

export interface ArmyApplySettingView extends ArmyApplySettingViewScene {}
/** Who may join. What it shows is sent when it closes. */
export class ArmyApplySettingView extends H5BaseView {
  /** Nothing until the server has answered this opening. */
  private settings: ArmySettingInfo | undefined

  constructor() {
    super('ArmyApplySettingView')
  }

  override InitUI(): void {
    Write(this.lab_level_title, ArmyWord.LevelSetting)
    Write(this.lab_agree_title, ArmyWord.ApprovalSetting)
    Write(this.lab_search_title, ArmyWord.SearchSetting)
    ProtocalArmy.GetInstance().CSGetApplySettingInfo()
  }

  override InitEvent(): void {
    const ways = [
      ['sub', -1],
      ['add', 1],
    ] as const
    for (const [way, step] of ways) {
      // The level stops at 0 and has no upper bound here: stepping down from 0 gives Math.max(0,
      // -1) = 0.
      this.BindStep(`btn_${way}_level`, ({ apply_level }) => ({ apply_level: Math.max(0, apply_level + step) }))
      // A step past either end finds no policy and keeps the current one. The search setting has
      // two states, so both of its arrows simply flip it.
      this.BindStep(`btn_${way}_agree`, ({ type }) => ({ type: POLICIES[type + step] ? type + step : type }))
      this.BindStep(`btn_${way}_search`, ({ can_search }) => ({ can_search: !can_search }))
    }
  }

  override RemoveFromStage(): void {
    // Without an answer there is nothing to send, which keeps the server's settings from being
    // overwritten with guesses. Rank is asked again, since it may have changed while the view was
    // open.
    if (!this.settings || !data().IsManager()) return
    const { type, apply_level, can_search } = this.settings
    ProtocalArmy.GetInstance().CSChangeArmyApplySetting(type, apply_level, can_search)
  }

  UpdateView(): void {
    const stored = data().GetArmySettingInfo()
    // Replaces the working copy, including steps that have not been sent yet.
    if (stored) this.Show(stored)
  }

  private BindStep(
    button: Extract<keyof ArmyApplySettingViewScene, `btn_${string}`>,
    change: (settings: ArmySettingInfo) => Partial<ArmySettingInfo>,
  ): void {
    // Each step builds a new object, so the stored record stays as the server sent it. Until
    // settings have arrived the arrows do nothing.
    this.Tap(this.Comp(button), () => this.settings && this.Show({ ...this.settings, ...change(this.settings) }))
  }

  private Show(settings: ArmySettingInfo): void {
    this.settings = settings
    const { type, apply_level, can_search } = settings
    SetRichLabelStringEx(this.rlb_level, `<span style='c108#24'>${apply_level}</span>`)
    WriteRich(this.rlb_agree, POLICIES[type])
    WriteRich(this.rlb_search, can_search ? ArmyWord.Searchable : ArmyWord.Hidden)
    // Dimming is only a sign: the arrows still take taps, and the limits are kept by the changes
    // bound in InitEvent.
    this.btn_sub_level.alpha = apply_level > 0 ? 1 : DIMMED
    this.btn_sub_agree.alpha = type > AST_ARMY_AUTHORIZE ? 1 : DIMMED
    this.btn_add_agree.alpha = type < AST_ARMY_AGREE ? 1 : DIMMED
  }
}
