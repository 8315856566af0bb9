import { EventSystem } from '../../core/EventSystem'
import { LogUtil } from '../../core/logs/LogUtil'
import { Lan } from '../../core/text/Language'
import { SetLabelStringEx } from '../../core/text/TextMarkup'
import { BaseEventType, type EventId, type GameEvents, TaskEventName } from '../../declarations/events'
import type { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { Global } from '../../declarations/Global'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, Handler, Label, Picture, type UiNode } from '../../engine'
import { PlatformConfig } from '../../platform/platform_config'
import { UICreater } from '../../ui/base/UICreater'
import type { CommonBGView } from '../../ui/windows/CommonBGView'
import { IconManagerData } from '../icons/IconManagerData'
import { type RemindConfig, type RemindState, remind_table } from './remind_table'

const TAB_VIEW_ICON_REMIN_POS = [110, 22] as const
export const IMAGE = 'remind_image'
const COUNT = 'remind_count_lab'
const WORD_COUNT = 11
const DEFAULT_FOLDER = 'rsl_img'
const MAIN_FOLDER = 'mini_main_icon'
const SLOW_CHECK_MS = 5

/** Refreshes and draws the red dots. Features name the kinds whose state may have changed. */
export class FunctionRemindCtrl {
  private static _Instance: FunctionRemindCtrl | null = null
  /** The main screen is up. */
  private is_enabled = false
  /** In the order in which they were first asked for. */
  private readonly waiting = new Set<FunctionRemindType>()

  static GetInstance(): FunctionRemindCtrl {
    FunctionRemindCtrl._Instance ??= new FunctionRemindCtrl()
    return FunctionRemindCtrl._Instance
  }

  private constructor() {
    const events = EventSystem.GetInstance()
    const bind = (event: EventId, fn: () => void) => events.Bind(event, new Handler(this, fn), this)
    events.Bind(BaseEventType.VIEW_OPENED, new Handler(this, this.OnViewOpened), this)
    // What a new level or a done task opens may have something to tell.
    bind(BaseEventType.MAINROLE_LEVEL_UP, this.CheckAllMainUIRemind)
    bind(TaskEventName.TASK_COMPLETE, this.CheckAllMainUIRemind)
    bind(TaskEventName.TASK_INIT_FINISH, this.CheckAllMainUIRemind)
    bind(BaseEventType.REFILLED, this.CheckOpenViews)
    // Some dots come back each day without a word from the server.
    bind(BaseEventType.ZERO_CLOCK_RECORD_REFRESH, this.CheckAllMainUIRemind)
  }

  /** Soon, however often it is asked for; dots inside an open view at once. */
  CheckRemind(kind: FunctionRemindType): void {
    const config = remind_table[kind]
    if (!this.is_enabled || !config) return
    if (config.sort === 'view') this.CheckRemindForce(kind)
    else this.waiting.add(kind)
  }

  /** Now. False when the place of the dot isn't there. */
  CheckRemindForce(kind: FunctionRemindType): boolean {
    const config = remind_table[kind]
    if (!config || !this.IsAvailable(config)) return false
    const start = performance.now()
    const state = config.get_state_func()
    const time = performance.now() - start
    if (time > SLOW_CHECK_MS && Global.IsTestPlatform && PlatformConfig.DebugMode === 0) {
      const advice = `小红点刷新超时,标准为${SLOW_CHECK_MS}毫秒,请优化remind_type:`
      LogUtil.LogUpLoad(true, advice, kind, '当前耗时:', time, '毫秒')
    }
    const tab_pos = config.sort === 'tab' ? TAB_VIEW_ICON_REMIN_POS : undefined
    const folder = config.sort === 'main' ? MAIN_FOLDER : undefined
    this.ShowRemind(FindWidget(config), state, config.remind_pos ?? tab_pos, config.deltal_pos, folder)
    return true
  }

  /**
   * Draws a dot on any widget: hidden, plain or with a count. The first drawing decides its place and picture; without a
   * place it sits in the upper right corner.
   */
  ShowRemind(
    widget: UiNode | null | undefined,
    state: RemindState,
    remind_pos?: readonly [x: number, y: number] | null,
    deltal_pos?: readonly [right: number, top: number] | null,
    folder: string | null = DEFAULT_FOLDER,
  ): void {
    if (!widget) return
    const count = typeof state === 'number' ? state : 0
    let image = widget.find(IMAGE) as Picture | null
    if (!image) {
      if (!state) return
      const skin = `${folder ?? DEFAULT_FOLDER}/${count ? 'tip2' : 'tip1'}.png`
      image = assign(new Picture(), { name: IMAGE, skin, depth: 1, anchorX: 0.5, anchorY: 0.5 })
      widget.add(image)
      if (remind_pos) image.moveTo(...remind_pos)
      else [image.right, image.top] = deltal_pos ?? [0, 0]
    }
    image.visible = !!state
    const label = (image.find(COUNT) as Label | null) ?? (count ? AddCount(image) : null)
    if (!label) return
    label.visible = !!count
    SetLabelStringEx(label, Lan(WORD_COUNT, count))
  }

  UpdateAllMainUIRemind(): void {
    if (this.is_enabled) this.RefreshAll(config => config.sort === 'main')
  }

  UpdateAllTabViewRemind(view_key: string): void {
    this.RefreshAll(config => config.sort === 'tab' && config.common_view_key === view_key)
  }

  UpdateAllCustomViewRemind(view_key: string): void {
    this.RefreshAll(config => config.sort === 'view' && config.view_key === view_key)
  }

  OnMainUIOpened(): void {
    if (this.is_enabled || !PublicClass.MainNavigate.GetInstance().IsMainUIOpened()) return
    this.is_enabled = true
    this.UpdateAllMainUIRemind()
    // Screens may have stayed open over a reconnect.
    this.RefreshAll(config => config.sort !== 'main')
  }

  /** One dot a frame. Those whose place is gone cost nothing and are forgotten. */
  Update(): void {
    for (const kind of [...this.waiting]) {
      this.waiting.delete(kind)
      if (this.CheckRemindForce(kind)) return
    }
  }

  ResetData(): void {
    this.is_enabled = false
    this.waiting.clear()
  }

  private IsAvailable(config: RemindConfig): boolean {
    if (config.sort === 'view') return UICreater.IsViewOpen(config.view_key)
    if (config.sort === 'tab') return UICreater.IsViewOpen(config.common_view_key)
    const icon = config.mainui_icon_id
    return this.is_enabled && (icon === IconType.Invalid || IconManagerData.GetInstance().IsOpen(icon))
  }

  private RefreshAll(is_meant: (config: RemindConfig) => boolean): void {
    for (const [kind, config] of Object.entries(remind_table)) {
      if (is_meant(config)) this.CheckRemindForce(Number(kind))
    }
  }

  private CheckAllMainUIRemind(): void {
    for (const [kind, config] of Object.entries(remind_table))
      if (config.sort === 'main') this.CheckRemind(Number(kind))
  }

  /** They have stayed open through a reconnect. */
  private CheckOpenViews(): void {
    for (const [kind, config] of Object.entries(remind_table))
      if (config.sort !== 'main' && this.IsAvailable(config)) this.waiting.add(Number(kind))
  }

  private OnViewOpened(_event_id: string, [view_key]: GameEvents[BaseEventType.VIEW_OPENED]): void {
    if (!view_key) return
    this.UpdateAllTabViewRemind(view_key)
    this.UpdateAllCustomViewRemind(view_key)
  }
}

export function FindWidget(config: RemindConfig): UiNode | null | undefined {
  if (config.sort === 'main') return PublicClass.MainNavigate.GetInstance().GetComp(config.parent_comp_name)
  if (config.sort === 'view') return UICreater.GetOpenedView(config.view_key)?.GetComp(config.parent_comp_name)
  return UICreater.GetOpenedView<CommonBGView>(config.common_view_key)?.GetTabButtonByView(config.tab_view_key)
}

function AddCount(image: Picture): Label {
  const { width, height } = image
  const label = assign(new Label(), { name: COUNT, y: -3, width, height, align: 'center', valign: 'middle' })
  image.add(label)
  return label as Label
}
