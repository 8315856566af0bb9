import { SoundManager } from '../core/SoundManager'
import { SetLabelString } from '../core/text/LabelStyle'
import { Lan } from '../core/text/Language'
import { OwnWord } from '../declarations/own_words'
import { PublicClass } from '../declarations/PublicClass'
import { outlines } from '../declarations/presentation'
import { assign, clock } from '../engine'
import { GameUtil } from '../platform/GameUtil'
import { ItemCommonInfo } from '../role/ItemCommonInfo'
import { UICreater } from '../ui/base/UICreater'
import { WriteRich } from '../ui/layout/FitText'
import { EffectHolder } from '../ui/widgets/models/EffectHolder'
import { CommonInfoDialog2 } from '../ui/windows/CommonInfoDialog2'
import { HubPart } from './Hub'
import type { TaskItem } from './task/TaskItem'

/** Entries of the task words. */
const LINE = 1
const SEPARATOR = 2
const PROGRESS = 3
const WIDTH = 4
const ENGLISH = 10

/** Entries of the colour table. */
const COLOR_DONE = 113
const COLOR_MISSING = 114

/** The button's word, colour and outline. */
const GO = [OwnWord.Go, 'green', outlines.green] as const
const CLAIM = [OwnWord.Claim, 'gold', outlines.gold] as const
const GUIDE_CHECK_MS = 5000
const REWARD_SCALE = 0.8
/** Lines stand closer together before their letters get smaller. */
const LEADINGS = [10, 0]

const tasks = () => PublicClass.TaskCtrl.GetInstance()

/** The current main-line task: what to do, how far it is, and what it gives. */
export class TaskBar extends HubPart {
  private readonly glow = assign(new EffectHolder().moveTo(360, -144), { depth: 1 })
  private is_done = false
  /** Handed in, with its reward shown. On a slow line it is still there when the popup has closed. */
  private handed_in: TaskItem | null = null

  UpdateTaskView(): void {
    if (!this.view.is_open) return
    const task = GetCurrentTask()
    this.view.task_bg.visible = task !== null
    this.is_done = !!task && tasks().CheckIsTaskReadyToFinish(task)
    this.UpdateGlow()
    if (!task) return
    this.WriteTask(task)
    this.ShowReward(task)
    this.TryAutoChangeNewPlayerTask()
  }

  /** A guide that must run starts again by itself. */
  TryAutoChangeNewPlayerTask(): void {
    const data = tasks().GetData()
    if (data.IsForceNewPlayerGuideTask(data.GetCurTrunkTaskId())) tasks().ChangeNewPlayerTask()
  }

  StartAutoChangeNewPlayerTask(): void {
    clock.once(GUIDE_CHECK_MS, this, this.CheckGuide)
  }

  OnClickTaskReward(): void {
    SoundManager.GetInstance().PlayUISound()
    const task = GetCurrentTask()
    if (!task) return
    if (!tasks().CheckIsTaskReadyToFinish(task)) {
      tasks().ChangeNewPlayerTask(true)
      return
    }
    PublicClass.ProtocalTask.GetInstance().CSTaskFinishAutoCommit(task.task_id)
    const item = GetReward(task)
    if (!item || task === this.handed_in) return
    this.handed_in = task
    PublicClass.GetNewItemCtrl.GetInstance().OpenGetTaskItemView(ItemCommonInfo.CreateItemInfo(item.id, item.num))
  }

  private CheckGuide(): void {
    if (!tasks().IsInTaskGuide()) this.TryAutoChangeNewPlayerTask()
  }

  private WriteTask(task: TaskItem): void {
    const data = tasks().GetData()
    const words = (index: number): string => data.GetTaskWords(index) ?? ''
    const edition = GameUtil.IsENPlatform() ? ENGLISH : 0
    const lines = (data.GetTaskDes(task) ?? []).map(line => Lan(words(LINE + edition), line))
    const text = lines.join(words(SEPARATOR)) + (lines.length === 1 ? words(SEPARATOR) : '')
    const count = data.GetTaskSectionTargetStr(task)
    const [progress, target] = count || []
    const counts = count ? words(PROGRESS + edition) : ''
    const color = this.is_done ? COLOR_DONE : COLOR_MISSING
    // Two stages side by side would look like a sum.
    const is_stage = typeof progress === 'string' && !this.is_done
    const reached = is_stage ? Lan(OwnWord.ReachedStage, progress) : this.is_done ? target : progress
    const tail = is_stage ? counts.replace('/{p1}', '') : counts
    const description = Lan(text + tail, reached, target, color)
    const { div_task_desc } = this.view
    for (const leading of LEADINGS) {
      div_task_desc.leading = leading
      WriteRich(div_task_desc, description, Number(words(WIDTH)) || undefined)
      if (div_task_desc.scaleX === 1) break
    }
    const { img_task_go: button, lab_task_go: label } = this.view
    const [word, face, outline] = this.is_done ? CLAIM : GO
    button.skin = `rsl_img/btn-${face}_xs.png`
    label.strokeColor = outline
    SetLabelString(label, Lan(word))
  }

  private ShowReward(task: TaskItem): void {
    const item = GetReward(task)
    this.view.box_reward.visible = !!item
    if (!item) return
    const info = ItemCommonInfo.CreateItemInfo(item.id, item.num)
    const reward = PublicClass.GridPoolManager.GetInstance().ShowItem(this.view, this.view.box_reward, info)
    reward?.SetScale(REWARD_SCALE, REWARD_SCALE)
    reward?.bindClickEvent(() => this.OnClickReward(info))
  }

  private OnClickReward(item: ItemCommonInfo | null): void {
    if (tasks().CheckCurTrunkTaskIsReadyToFinish()) this.OnClickTaskReward()
    else if (item?.GetItemConfig()) UICreater.CreateLocalView(CommonInfoDialog2, item.item_id).OpenView()
  }

  /** The rim of a finished task glows. */
  private UpdateGlow(): void {
    if (!this.is_done) {
      this.glow.clear()
      return
    }
    if (!this.glow.parent) this.view.task_bg.add(this.glow)
    this.glow.Play('ui_zhujiemian', glow => {
      if (!glow.playing) glow.play('uirenwukuang', true)
    })
  }
}

function GetCurrentTask(): TaskItem | null {
  const data = tasks().GetData()
  const task_id = data.GetCurTrunkTaskId()
  return task_id ? data.GetTaskInfoByTaskId(task_id) : null
}

function GetReward({ task_id }: TaskItem): { id: number; num: number } | undefined {
  const data = tasks().GetData()
  return data.GetTaskRewardFirstItem(data.GetTaskRewardID(task_id))
}
