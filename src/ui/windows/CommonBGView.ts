import type { CommonBGViewScene } from '../../../generated/scenes'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { SoundManager, UISoundType } from '../../core/SoundManager'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { ConfigUIDepth } from '../../declarations/depths'
import { Global } from '../../declarations/Global'
import { inks, outlines } from '../../declarations/presentation'
import { type Button, type Handler, ignoreTaps, Picture, random, type UiNode } from '../../engine'
import { GameUtil } from '../../platform/GameUtil'
import { PlatformSDK } from '../../platform/platform_sdk'
import { H5BaseView } from '../base/H5BaseView'
import { live_views } from '../base/LiveViews'
import { UICreater } from '../base/UICreater'
import { DOUBLE_TAP } from '../DoubleTap'
import { ScreenAdaptation } from '../layout/ScreenAdaptation'
import { SetIcon } from '../resources/Icon'
import type { SubView } from './CommonBGDialog'
import { QuestionDialog } from './QuestionDialog'
import { ShowTab } from './TabButton'

/** Title: the name of a picture below title_font. Text: of the tab's button, or a word's number. */
export type SubTab = [
  tab_view_key?: string,
  title?: string,
  tab_text?: string | number,
  /** The height of the tab's scene. */
  sub_height?: number,
  tip_key?: string,
  /** Asked with the view's key before a switch; false refuses it. */
  check_open_handler?: Handler,
]

const CONTENT_HEIGHT = 332
/** The middle of the content, whatever its height. */
const CONTENT_MIDDLE = 694
/** The tallest contents end here, so that the tabs and the hint below them keep clear of the screen's edge. */
const LOWEST_END = 1143
const HINT_HOSTS = ['android', 'ios', 'devtools']

type Distances = readonly (readonly [part: keyof CommonBGViewScene, distance: number])[]

/** Distances below the frame's top. */
const UPPER: Distances = [
  ['bg_frame_1', -20],
  ['title_bg', -58],
  ['btn_close', -48],
  ['title_bg_fightpet', -136],
  ['title_bg_kaifu_rank', -140.5],
]
/** The same for the parts that move down as the content grows. */
const LOWER: Distances = [
  ['bg_frame_2', 419],
  ['box_tab_btn', 433],
  ['lb_tips', 520],
]

export interface CommonBGView extends CommonBGViewScene {}

/** The window round a feature's screens: one tab each, only the shown one alive. */
export class CommonBGView extends H5BaseView {
  private cur_tab_index = 0
  private sub_data_list: unknown[] = []

  /** The suffix names another title board: "fightpet" or "kaifu_rank". */
  constructor(
    private readonly sub_list: readonly SubTab[],
    private readonly title_bg_suffix = '',
    ui_depth = ConfigUIDepth.UI_MID,
  ) {
    super('CommonBGView')
    this.depth = ui_depth
    this.is_need_black_bg = true
    this.is_need_close_bg = true
    this.is_multi_open = true
  }

  override OpenView(tab_index?: number, sub_data?: unknown): void {
    if (this.is_open || this.is_loading) return
    this.cur_tab_index = typeof tab_index === 'number' ? tab_index : 0
    if (typeof tab_index === 'number' && sub_data) this.sub_data_list[tab_index] = sub_data
    super.OpenView()
  }

  SwitchTab(tab_index: number, sub_data?: unknown): void {
    SoundManager.GetInstance().PlayUISound(UISoundType.UI_NORMAL)
    const [tab_view_key, , , , , check_open_handler] = this.sub_list[tab_index] ?? []
    // A tab whose content could not be loaded can be tapped again.
    if (!tab_view_key || (tab_index === this.cur_tab_index && live_views.has(tab_view_key))) return
    if (check_open_handler?.run(tab_view_key) === false) return
    if (sub_data !== undefined && sub_data !== null) this.sub_data_list[tab_index] = sub_data
    const previous = this.cur_tab_index
    this.cur_tab_index = tab_index
    if (!this.is_open) return
    this.CloseTab(previous)
    this.OpenTab()
  }

  /** For a button within a tab: the second half of its double tap doesn't reach what the next tab has in its place. */
  JumpToTab(tab_index: number, sub_data?: unknown): void {
    this.SwitchTab(tab_index, sub_data)
    ignoreTaps(this.box_child, DOUBLE_TAP)
  }

  /** Data for the tabs by their places, handed over when each opens. */
  SetSubData(sub_data_arr?: unknown[]): void {
    if (sub_data_arr) this.sub_data_list = sub_data_arr
  }

  UpdateView(tab_index = 0, force?: unknown): void {
    UICreater.GetOpenedView<SubView>(this.sub_list[tab_index]?.[0] ?? null)?.UpdateView?.(force)
  }

  /** Fits the window to a content of that height. */
  UpdateSize(_width: unknown, height: number): void {
    this.UpdateHeight(height)
  }

  /** For the red dots. */
  GetTabButtonByView(tab_view_key: string): Button | undefined {
    return this.GetTabButtons()[this.sub_list.findIndex(([key]) => key === tab_view_key)]
  }

  ChangeTitle(title = ''): void {
    const { title_bg, title_bg_fightpet, title_bg_kaifu_rank } = this
    for (const board of [title_bg, title_bg_fightpet, title_bg_kaifu_rank]) if (board) board.visible = false
    this.GetTitlePart<UiNode>('title_bg')!.visible = true
    SetIcon(this.GetTitlePart<Picture>('img_title'), title && `${Global.UIIconDirPath}title_font/${title}.png`)
  }

  override InitUI(): void {
    for (let i = 0; i < this.GetTabButtons().length; i++) this.UpdateTabBtn(i)
    SetLabelString(this.lb_tips, Lan(40013), UIFontStyleTemp.SetColorSize(inks.onDark, 24).SetStroke(outlines.dark))
    this.OpenTab()
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
    for (const [i, button] of this.GetTabButtons().entries()) button.on('tap', this, () => this.SwitchTab(i))
  }

  override OnDisplay(): void {
    if (!PlatformSDK.onMiniGame || !HINT_HOSTS.includes(GameUtil.GetPlatform())) return
    const common = JsonConfigManager.GetInstance().GetJson('config_common') as { add_tip_switch?: number } | undefined
    if (common?.add_tip_switch !== 1) return
    const [name, x] = random() < 0.5 ? ['tip_xcx', 185] : ['tip_zm', 220]
    const y = ScreenAdaptation.GetScreenDesignPoints(this)[0]!.y + 22
    const hint = new Picture().moveTo(x as number, y)
    SetIcon(hint, `${Global.UIIconDirPath}common_bg_view_icon/${name}.png`)
    this.add(hint)
  }

  override RemoveFromStage(): void {
    for (const [tab_view_key] of this.sub_list) UICreater.DestroyView(tab_view_key ?? null)
  }

  private GetTabButtons(): Button[] {
    return [this.btn_tab_0, this.btn_tab_1, this.btn_tab_2, this.btn_tab_3, this.btn_tab_4]
  }

  /** A part of the title board in use. */
  private GetTitlePart<T>(name: string): T | undefined {
    const member = this.title_bg_suffix ? `${name}_${this.title_bg_suffix}` : name
    return (this as unknown as Record<string, T | undefined>)[member]
  }

  /** Opens the current tab. */
  private OpenTab(): void {
    const [tab_view_key, title, , sub_height, tip_key] = this.sub_list[this.cur_tab_index] ?? []
    if (!tab_view_key) return
    this.ChangeTitle(title)
    this.UpdateHeight(sub_height || CONTENT_HEIGHT)
    this.UpdateTanhao(tip_key)
    this.UpdateTabBtn(this.cur_tab_index)
    const view = UICreater.CreateView<SubView>(tab_view_key)
    if (!view) return
    const data = this.sub_data_list[this.cur_tab_index]
    if (data !== undefined) view.SetSubData?.(data)
    view.is_need_black_bg = view.is_need_close_bg = false
    if (view.is_open) view.UpdateView?.()
    else view.OpenView(this.box_child, this)
  }

  private CloseTab(tab_index: number): void {
    this.UpdateTabBtn(tab_index)
    UICreater.DestroyView(this.sub_list[tab_index]?.[0] ?? null)
  }

  private UpdateTabBtn(tab_index: number): void {
    const button = this.GetTabButtons()[tab_index]
    if (!button) return
    const tab = this.sub_list[tab_index]
    button.visible = !!tab && this.sub_list.length > 1
    if (button.visible) ShowTab(button, Lan(tab![2] ?? ''), tab_index === this.cur_tab_index)
  }

  private UpdateHeight(height: number): void {
    const top = Math.min(CONTENT_MIDDLE - height / 2, LOWEST_END - height)
    const frame = top - 57
    this.box_child.y = top
    this.box_child.height = height
    this.all_bg.y = frame
    this.all_bg.height = height + 108
    for (const [name, distance] of UPPER) this.Comp(name).y = frame + distance
    for (const [name, distance] of LOWER) {
      this.Comp(name).y = frame + distance + height - CONTENT_HEIGHT
    }
  }

  private UpdateTanhao(tip_key?: string): void {
    const button = this.GetTitlePart<Button>('btn_tip')
    if (!button) return
    button.visible = QuestionDialog.CheckQuestionType(tip_key)
    this.Tap(button, () => {
      const other_view = QuestionDialog.GetOtherQuestionView(tip_key)
      if (other_view) UICreater.OpenView(other_view)
      else UICreater.CreateLocalView(QuestionDialog, tip_key!).OpenView()
    })
  }
}
