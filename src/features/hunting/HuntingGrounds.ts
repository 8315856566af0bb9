import { FunctionRemindType as Remind } from '../../declarations/FunctionRemindType'
import { type HuntingGoal, HuntingTaskStatus, HUNTING_OPT_TYPE as Op } from '../../declarations/features/hunting'
import { PublicClass } from '../../declarations/PublicClass'
import { CloudType } from '../../login/loading/LoadingCloudView'
import { StructSize } from '../../net/StructSize'
import { UICreater } from '../../ui/base/UICreater'
import { CheckDots } from '../../ui/ShowDot'
import type { SubView } from '../../ui/windows/CommonBGDialog'
import { Redraw } from '../../ui/windows/CommonBGDialog'
import { SetWithin } from './lodge/LodgeData'
import type { PetData } from './PetData'
import { Request } from './ProtocalHunting'
import type { HuntLevelInfo } from './records'
import { GetBasicConfig } from './tables'
import { GetScene } from './windows'

const VIEW = 'PetHuntUnlockView'
const TASKS = StructSize.MAX_HUNTING_UPGRADE_TASK_NUM
const REMINDS = [
  Remind.HUNTING_MAINUI_ICON,
  Remind.HUNTING_HUNT_UNLOCK_BTN,
  Remind.HUNTING_HUNT_UNLOCK_TAB,
  Remind.HUNTING_HUNT_UNLOCK,
]

/** The grounds: the one that is hunted on, and the tasks that unlock the next. */
export class HuntingGrounds {
  constructor(private readonly data: PetData) {}

  GetHuntUpgradeTaskConfig(hunt_index: number): HuntingGoal[] {
    return GetBasicConfig('hunt_info').hunt_upgrade_task[hunt_index] ?? []
  }

  CanHuntUpgrade(): boolean {
    const { hunt_level, task_status } = this.data.grounds
    const tasks = this.GetHuntUpgradeTaskConfig(hunt_level + 1)
    return tasks.length > 0 && tasks.every((_, slot) => task_status[slot] !== HuntingTaskStatus.TS_UNREACH)
  }

  OnHuntUnlockReq(): void {
    Request(Op.OT_HUNT_UPGRADE)
  }

  OnHuntChangeReq(hunt_index: number): void {
    Request(Op.OT_HUNT_CHANGE, hunt_index)
  }

  SetHuntLevelInfo(grounds: HuntLevelInfo): void {
    const { hunt_level } = grounds
    const { hunt_level: before, cur_hunt_index } = this.data.grounds
    const is_upgrade = before >= 0 && hunt_level > before
    this.data.grounds = grounds
    UICreater.GetOpenedView<SubView>(VIEW)?.UpdateView?.(is_upgrade)
    CheckDots(...REMINDS)
    if (grounds.cur_hunt_index !== cur_hunt_index) GetScene()?.UpdateHuntScene()
    if (!is_upgrade) return
    const name = GetBasicConfig('hunt_info').hunt_name[hunt_level]?.[0]
    PublicClass.WebLogCtrl.GetInstance().SdkCustomEvent('hunting_ground', name || hunt_level)
  }

  SetHuntUpgradeTaskData(slot: number, progress: number): void {
    SetWithin(this.data.grounds.task_data, TASKS, slot, progress)
    Redraw(VIEW)
  }

  SetHuntUpgradeTaskStatus(slot: number, status: HuntingTaskStatus): void {
    SetWithin(this.data.grounds.task_status, TASKS, slot, status)
    Redraw(VIEW)
    CheckDots(...REMINDS)
  }

  /** The scene changes behind a curtain of leaves. */
  SetCurHuntIndex(hunt_index: number): void {
    this.data.grounds.cur_hunt_index = hunt_index
    UICreater.DestroyView('PetHuntUnlockViewBG')
    const loading = PublicClass.LoadingCtrl.GetInstance()
    loading.OpenLoadingCloudView(() => {
      GetScene()?.UpdateHuntScene()
      loading.CloseLoadingCloudView()
    }, CloudType.Leaf)
  }
}
