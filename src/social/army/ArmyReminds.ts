import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { CheckDots } from '../../ui/ShowDot'
import type { ArmyData } from './ArmyData'

const { ARMY_MAIN_NAVIGATE, ARMY_ASSIST_BTN, ARMY_BOSS_BTN, ARMY_TASK_BTN, ARMY_SKILL_BTN } = FunctionRemindType

/** Where each flag shows, beside the army's icon. */
const DOTS = {
  is_new_assist: [ARMY_ASSIST_BTN],
  is_boss_free: [ARMY_BOSS_BTN],
  is_has_apply: [FunctionRemindType.ARMY_MEMBER_BTN, FunctionRemindType.ARMY_APPLY_LIST_BTN],
  is_task_tip_all_finish: [ARMY_TASK_BTN],
  is_task_tip: [ARMY_TASK_BTN],
  is_skill_up: [ARMY_SKILL_BTN],
  is_new_chat: [],
}
type Flag = keyof typeof DOTS

/** The army's red dots, which are all dark until the feature opens. */
export class ArmyReminds {
  is_army_open = false
  private readonly flags = new Set<Flag>()

  constructor(private readonly data: ArmyData) {}

  ResetData(): void {
    this.is_army_open = false
    this.flags.clear()
  }

  SetBossFreeStatus(is_on: boolean): void {
    this.SetFlag('is_boss_free', is_on)
  }

  SetNewArmyChatStatus(is_on: boolean): void {
    this.SetFlag('is_new_chat', is_on)
  }

  SetNewArmyAssistStatus(is_on: boolean): void {
    this.SetFlag('is_new_assist', is_on)
  }

  SetArmyApplyStatus(is_on: boolean): void {
    this.SetFlag('is_has_apply', is_on)
  }

  /** On while today's tasks are not all done. */
  SetArmyTaskAllFinishStatus(is_on: boolean): void {
    this.SetFlag('is_task_tip_all_finish', is_on)
  }

  /** On while a task can be handed in. */
  SetArmyTaskStatus(is_on: boolean): void {
    this.SetFlag('is_task_tip', is_on)
  }

  SetArmySkillStatus(is_on: boolean): void {
    this.SetFlag('is_skill_up', is_on)
  }

  GetArmyRemind(): boolean {
    return this.is_army_open && this.data.IsInArmy() && this.flags.size > 0
  }

  GetArmyBossRemind(): boolean {
    return this.IsLit('is_boss_free')
  }

  GetArmyChatRemind(): boolean {
    return this.IsLit('is_new_chat')
  }

  GetArmyAssistRemind(): boolean {
    return this.IsLit('is_new_assist')
  }

  GetArmyApplyRemind(): boolean {
    return this.IsLit('is_has_apply')
  }

  GetArmyTaskRemind(): boolean {
    return this.IsLit('is_task_tip') || this.IsLit('is_task_tip_all_finish')
  }

  GetArmySkillRemind(): boolean {
    return this.IsLit('is_skill_up')
  }

  CheckReminds(kinds: FunctionRemindType[] = Object.values(DOTS).flat()): void {
    CheckDots(...kinds, ARMY_MAIN_NAVIGATE)
  }

  private IsLit(flag: Flag): boolean {
    return this.is_army_open && this.flags.has(flag)
  }

  private SetFlag(flag: Flag, is_on: boolean): void {
    if (is_on === this.flags.has(flag)) return
    if (is_on) this.flags.add(flag)
    else this.flags.delete(flag)
    this.CheckReminds(DOTS[flag])
  }
}
