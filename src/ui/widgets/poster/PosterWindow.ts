import type { GiftPackageBGViewScene, GiftPackageBGViewTabBtnListCell as TabBtn } from '../../../../generated/scenes'
import { UISoundType } from '../../../core/SoundManager'
import { ConfigUIDepth } from '../../../declarations/depths'
import { outlines } from '../../../declarations/presentation'
import { assign, type Button, Handler } from '../../../engine'
import { H5BaseView } from '../../base/H5BaseView'
import { UICreater } from '../../base/UICreater'
import { WriteFitted } from '../../layout/FitText'
import { SetIcon } from '../../resources/Icon'
import { SpreadBackdrop } from './SpreadBackdrop'

/** The text may be a function, for windows that are registered before the words are there. */
export type PosterTab = readonly [view_key: string, text: string | (() => string), gizmo?: string, title?: string]

const TAB_WIDTH = 170
const TAB_SIZE = 24
const ON = { skin: 'poster/tab_on.png', outline: outlines.gold, alpha: 1 }
const OFF = { skin: 'poster/tab.png', outline: '#54300f', alpha: 0.75 }

/** Every scene that `posterWindow` of the kit makes has the same members. */
export interface PosterWindow extends GiftPackageBGViewScene {}

/** A window of offers. It hosts one view for each tab, which lives as long as its tab is chosen. */
export class PosterWindow extends H5BaseView {
  private cur_tab_index = 0
  /** The scene's own, for tabs that name none. */
  private default_title = ''

  constructor(
    scene_name: string,
    protected readonly tab_btn_config_list: readonly PosterTab[],
  ) {
    super(scene_name)
    this.depth = ConfigUIDepth.UI_MID
    this.is_multi_open = this.is_need_black_bg = this.is_need_close_bg = true
  }

  override OpenView(index?: unknown): void {
    if (this.is_open) {
      if (typeof index === 'number') this.OnClickTabBtn(index)
      return
    }
    this.cur_tab_index = typeof index === 'number' ? index : 0
    super.OpenView()
  }

  override InitUI(): void {
    SpreadBackdrop(this)
    this.default_title = this.img_title.skin
    const { tab_btn_list: list, tab_btn_config_list: tabs } = this
    list.width = Math.min(list.width, tabs.length * TAB_WIDTH)
    list.centerX = 0
    list.render = new Handler(this, this.UpdateTabBtn)
    list.items = [...tabs]
    this.ShowTab()
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
  }

  override RemoveFromStage(): void {
    this.CloseSubView()
  }

  GetCurTabIndex(): number {
    return this.cur_tab_index
  }

  /** Where the red dot of a tab is drawn. */
  GetTabButtonByView(tab_view_key: string): Button | undefined {
    return this.tab_btn_list.cellAt(this.tab_btn_config_list.findIndex(([key]) => key === tab_view_key))?.btn
  }

  OnClickTabBtn(index: number): void {
    if (index === this.cur_tab_index) return
    this.CloseSubView()
    this.cur_tab_index = index
    this.tab_btn_list.refresh()
    this.ShowTab()
  }

  /** A window with a head of its own adds that here. */
  protected ShowTab(): void {
    const [view_key, , , title] = this.tab_btn_config_list[this.cur_tab_index] ?? []
    SetIcon(this.img_title, title || this.default_title)
    if (view_key) UICreater.OpenView(view_key, this.main_box, this)
  }

  private CloseSubView(): void {
    UICreater.DestroyView(this.tab_btn_config_list[this.cur_tab_index]?.[0] ?? null)
  }

  private UpdateTabBtn({ item, btn, lab_name, img_gizmo }: TabBtn<PosterTab>, index: number): void {
    const [, text, gizmo = ''] = item
    const name = typeof text === 'string' ? text : text()
    const { skin, outline, alpha } = index === this.cur_tab_index ? ON : OFF
    assign(btn, { skin, visible: name !== '' })
    lab_name.strokeColor = outline
    WriteFitted(lab_name, name, TAB_SIZE)
    SetIcon(img_gizmo, gizmo)
    img_gizmo.alpha = alpha
    this.Tap(btn, () => this.OnClickTabBtn(index))
  }
}
