/*
 * Draws the army's skills, lets the player choose one and sends the request to raise it. cur_index
 * holds the choice; UpdateView redraws the slots and then the details of the chosen skill from the
 * current data. A row of the skill table describes the step up from a level, so what level n gives
 * stands in row n - 1, and the next step in row n. shown_level keeps the level last drawn, by
 * which a redraw recognises a raise.
 */
import type { ArmySkillDialogScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { TipNumShowType } from '../../../declarations/dialogs'
import { ArmyReqType, ArmyWord, OwnArmyWord } from '../../../declarations/features/army'
import { ActivityWord } from '../../../declarations/features/army_activities'
import { MoneyID } from '../../../declarations/money'
import { StructSize } from '../../../net/StructSize'
import { WriteWithin } from '../../../ui/layout/FitText'
import { IN_RHYTHM, OneRequest } from '../../../ui/OneRequest'
import { SetButtonTextIcon, SetIcon } from '../../../ui/resources/Icon'
import { CheckSupply, ShowCost } from '../../../ui/widgets/CostLine'
import { Glow } from '../../../ui/widgets/Glow'
import { ShowGrowths } from '../../../ui/widgets/GrowthRows'
import { ctrl, data, Say, Word, Write } from '../screen_parts'
import {
  GetArmySkillAttrNameBuyIndex,
  GetArmySkillConfig,
  GetArmySkillIconBuyIndex,
  GetArmySkillNameBuyIndex,
} from '../tables'
import { ActivityDialog } from './ActivityDialog'

/** The skills from this one on give hundredths of a percent. */
const FIRST_RATE = StructSize.MAX_ARMY_SKILL_NUM - 2

/**
 * Undefined means that there is no data for the skill, which the window treats differently from
 * level 0.
 */
const LevelOf = (skill: number) => data().activities.GetArmySkillData(skill)?.skill_level
/**
 * Level 3 reads row 2. Level 0 asks for row -1, finds nothing and is worth 0.
 */
const ValueAt = (skill: number, level: number) => GetArmySkillConfig(level - 1, skill)?.[0] ?? 0

export interface ArmySkillDialog extends ArmySkillDialogScene {}
/** The five skills round the fire, and the step that the chosen one can take. */
export class ArmySkillDialog extends ActivityDialog {
  private cur_index = 0
  private shown_level: number | undefined
  private readonly glow = new Glow()
  /**
   * Upgrades go through this sender and not through the base class's Request.
   */
  private readonly growth = new OneRequest(IN_RHYTHM)

  constructor() {
    super('ArmySkillDialog')
  }

  override InitUI(): void {
    this.add(this.glow)
    Write(this.lb_attr_up_title, ActivityWord.Increase)
    Write(this.lb_all_attr, ActivityWord.AllAttrs)
    SetButtonTextIcon(this.btn_upgrade, Caption.Upgrade, 0, -4)
    this.Tap(this.btn_upgrade, this.OnUpgrade)
  }

  override UpdateView(): void {
    for (let skill = 0; skill < StructSize.MAX_ARMY_SKILL_NUM; skill++) this.UpdateSlot(skill)
    this.UpdateSkillInfo(this.cur_index)
  }

  private UpdateSlot(skill: number): void {
    // The scene's nodes count from 1 and the skills from 0, so skill 0 is drawn in skill_wid_1 and
    // its companions.
    const [n, level] = [skill + 1, LevelOf(skill)]
    const frame = this.Comp(`skill_wid_${n}`)
    SetIcon(frame, `res/icon/army/kuang_${skill === this.cur_index ? 'select' : 'unselect'}.png`)
    this.TapAnytime(frame, () => this.OnSelectSkill(skill))
    SetIcon(this.Comp(`skill_icon_${n}`), GetArmySkillIconBuyIndex(skill))
    this.Comp(`skill_tip_${n}`).visible = data().CanRaiseSkill(skill)
    WriteWithin(this.Comp(`lb_skill_${n}_name`), GetArmySkillNameBuyIndex(skill))
    WriteWithin(this.Comp(`lb_skill_${n}_level`), level === undefined ? '' : Word(ActivityWord.SkillLevel, level))
    WriteWithin(this.Comp(`lb_attr_${n}_name`), GetArmySkillAttrNameBuyIndex(skill))
    const value = ValueAt(skill, level ?? 0)
    // With five skills FIRST_RATE is 3, so skills 0 to 2 show the plain value and skills 3 and 4 a
    // percentage: 250 in the table appears as 2.5.
    const total = skill < FIRST_RATE ? value : Word(ArmyWord.Percent, value / 100)
    WriteWithin(this.Comp(`lb_attr_${n}_val`), level === undefined ? '' : total)
  }

  private UpdateSkillInfo(skill: number): void {
    const level = LevelOf(skill)
    // No row for the level means that the skill is at its top. The cost is then hidden and the
    // growth rows have no target.
    const next = GetArmySkillConfig(level ?? 0, skill)
    SetIcon(this.skill_icon, GetArmySkillIconBuyIndex(skill))
    WriteWithin(this.lb_name, GetArmySkillNameBuyIndex(skill))
    this.img_upgrade_tip.visible = data().CanRaiseSkill(skill)
    this.box_cost.visible = !!next
    // At the top no sum would do.
    ShowCost(
      this.box_cost,
      MoneyID.ArmyLilian,
      next?.[1] ?? Number.POSITIVE_INFINITY,
      this.btn_upgrade,
      TipNumShowType.CUR_NEED,
    )
    // Without a level there is nothing to compare, so the rows are hidden and shown_level stays as
    // it was.
    this.box_growth.visible = level !== undefined
    if (level === undefined) return
    const Level = (at: number) => Word(ActivityWord.SkillLevel, at)
    const Gain = (value: number) =>
      skill < FIRST_RATE ? Word(ActivityWord.FlatGain, value) : Word(ActivityWord.RateGain, value / 100)
    const name = Word(ActivityWord.AttrName, GetArmySkillAttrNameBuyIndex(skill))
    // At level 4 the first row leads from 4 to 5, and the second from the value in row 3 to the
    // one in row 4. At the top `next` is undefined, and so is the last entry of both rows.
    ShowGrowths(this.box_growth, [
      [Word(OwnArmyWord.SkillLevel), Level(level), next && Level(level + 1)],
      [name, Gain(ValueAt(skill, level)), next && Gain(next[0])],
    ])
    // Glows when the level has gone up since the last drawing, say from 3 to 4. With no earlier
    // level the current one is compared with itself, so the first drawing stays dark.
    if (level > (this.shown_level ?? level)) this.glow.OverAll(this.box_growth)
    this.shown_level = level
  }

  private OnSelectSkill(skill: number): void {
    this.cur_index = skill
    // Forgetting the level keeps a change of skill from looking like a raise, as when the choice
    // moves from a skill at level 2 to one at level 5.
    this.shown_level = undefined
    this.UpdateView()
  }

  /**
   * Reads the level again at the tap. An unknown level does nothing, the top level gives a
   * message, and the request goes out only if CheckSupply finds enough for the step's cost.
   */
  private OnUpgrade(): void {
    const level = LevelOf(this.cur_index)
    if (level === undefined) return
    const next = GetArmySkillConfig(level, this.cur_index)
    if (!next) Say(ActivityWord.SkillAtTop)
    else if (CheckSupply(MoneyID.ArmyLilian, next[1], Word(ActivityWord.NoLilian)))
      this.growth.Send(() => ctrl().CSArmyReq(ArmyReqType.ART_UPGRADE_SKILL, this.cur_index))
  }
}
