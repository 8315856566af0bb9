import { TimeUtil } from '../../core/TimeUtil'
import { type IconConfig, IconOpenType } from '../../declarations/IconConfig'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { GameUtil } from '../../platform/GameUtil'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import { IconManagerData } from '../icons/IconManagerData'

type CustomCondition = (entry: IconConfig, need_tips: boolean) => boolean

/** These tell the player themselves what is missing. */
const custom_conditions: Partial<Record<IconType, CustomCondition>> = {
  [IconType.WarOrder]: (entry, need_tips) =>
    GameUtil.IsWXSDKShowPay() && PublicClass.WarOrderCtrl.GetInstance().IsActivityOpen(entry, need_tips),
  [IconType.ArenaCross]: (entry, need_tips) =>
    PublicClass.ArenaCtrl.GetInstance().CheckCrossArenaOpen(entry, need_tips),
}

/** What opens a feature, and which ones the player still waits for. */
export class NewFunctionNoticeData {
  /** Features that were closed at the login and will announce their opening. */
  private not_open_icon_list: IconConfig[] = []

  GetIconTipsWord(key: number): string {
    return IconManagerData.GetInstance().GetIconsConfig()?.IconsTips[key] ?? ''
  }

  CheckFunctionOpenByKaifuBeginDay({ kaifu_begin_day, kaifu_end_day }: IconConfig): boolean {
    const today = TimeUtil.GetKaifuShowDay()
    return !kaifu_begin_day || (today >= kaifu_begin_day && today <= (kaifu_end_day ?? Number.POSITIVE_INFINITY))
  }

  CheckFunctionOpenByLevel({ level }: IconConfig): boolean {
    return MainRoleInfo.GetInstance().GetLevel() >= level
  }

  CheckFunctionOpenByTaskComplete({ finish_task_id }: IconConfig): boolean {
    return !finish_task_id || PublicClass.TaskCtrl.GetInstance().HaveDoneTask(finish_task_id)
  }

  CheckIconByCustom(entry: IconConfig, need_tips: boolean): boolean {
    return !!custom_conditions[entry.id]?.(entry, need_tips)
  }

  /** Day, level and task; only features that open by a task look at it. */
  IsMet(entry: IconConfig): boolean {
    return (
      this.CheckFunctionOpenByKaifuBeginDay(entry) &&
      this.CheckFunctionOpenByLevel(entry) &&
      (entry.open_type !== IconOpenType.TaskComplete || this.CheckFunctionOpenByTaskComplete(entry))
    )
  }

  InitializeNotOpenIconList(): void {
    const { Level, TaskComplete } = IconOpenType
    this.not_open_icon_list = IconManagerData.GetInstance()
      .GetEntries()
      .filter(
        entry =>
          entry.new_function_unlock === 1 && [Level, TaskComplete].includes(entry.open_type) && !this.IsMet(entry),
      )
  }

  /** What has just opened leaves the list: it is announced once. Features that need no task come first. */
  TakeOpened(has_opened: (entry: IconConfig) => boolean): IconConfig[] {
    const opened = this.not_open_icon_list.filter(has_opened)
    this.not_open_icon_list = this.not_open_icon_list.filter(entry => !opened.includes(entry))
    return opened.sort((a, b) => a.open_type - b.open_type)
  }

  ResetData(): void {
    this.not_open_icon_list = []
  }
}
