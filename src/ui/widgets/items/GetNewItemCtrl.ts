import type { EffectAction } from '../../../declarations/presentation'
import { clock } from '../../../engine'
import type { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { UICreater } from '../../base/UICreater'
import { GetNewItemView, WithoutTitles } from './GetNewItemView'
import { GetTaskItemView } from './GetTaskItemView'

const ITEMS_VIEW = 'GetNewItemView'
const TASK_VIEW = 'GetTaskItemView'

type WindowData = Parameters<GetNewItemView['SetData']>

/** Shows gained items, one window after the other in a single popup. */
export class GetNewItemCtrl {
  private static _Instance: GetNewItemCtrl | null = null
  /** The first one stays here until the popup shows it. */
  private readonly queue: WindowData[] = []

  static GetInstance(): GetNewItemCtrl {
    GetNewItemCtrl._Instance ??= new GetNewItemCtrl()
    return GetNewItemCtrl._Instance
  }

  constructor() {
    UICreater.RegisterView(ITEMS_VIEW, GetNewItemView, this)
    UICreater.RegisterView(TASK_VIEW, GetTaskItemView)
  }

  /** After a reconnect the role is the same, and still gets to see its rewards. */
  ResetData(back_to_login = true): void {
    if (!back_to_login) return
    this.queue.length = 0
    UICreater.DestroyView(ITEMS_VIEW)
    UICreater.DestroyView(TASK_VIEW)
  }

  /** The callback runs when this window ends, or at once if there is nothing to show. */
  OpenView(
    item_list: WindowData[0],
    effect_action?: EffectAction,
    close_call_back_caller?: object | null,
    close_call_back?: (() => void) | null,
  ): void {
    if (WithoutTitles(item_list).length === 0) {
      close_call_back?.call(close_call_back_caller)
      return
    }
    this.queue.push([item_list, effect_action, close_call_back_caller, close_call_back])
    this.OpenWaiting()
  }

  /** While it is open a further reward is not shown. */
  OpenGetTaskItemView(item_info: ItemCommonInfo): void {
    UICreater.CreateView<GetTaskItemView>(TASK_VIEW)?.OpenView(item_info)
  }

  /** The shown window has ended. */
  CheckWindowQueue(): void {
    const view = UICreater.GetOpenedView<GetNewItemView>(ITEMS_VIEW)
    const next = this.queue.shift()
    if (!next) {
      view?.CloseView()
      // Somebody may have asked for a window while the popup was closing.
      this.OpenWaiting()
    } else if (view) {
      view.SetData(...next)
      view.UpdateView()
    }
  }

  OnGetNewItemViewRealOpened(): void {
    this.queue.shift()
  }

  /** Windows that still wait get a new popup, once this one is gone. */
  OnGetNewItemViewClosed(): void {
    clock.later(this, this.OpenWaiting)
  }

  private OpenWaiting(): void {
    if (!this.queue.length) return
    const view = UICreater.CreateView<GetNewItemView>(ITEMS_VIEW)
    if (!view || view.is_open || view.is_loading) return
    view.SetData(...this.queue[0]!)
    view.OpenView()
  }
}
