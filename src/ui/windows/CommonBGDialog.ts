import type { CommonBGDialogScene } from '../../../generated/scenes'
import { LogUtil } from '../../core/logs/LogUtil'
import { UISoundType } from '../../core/SoundManager'
import { Lan } from '../../core/text/Language'
import { ConfigDialogDepth } from '../../declarations/depths'
import { BaseEventType } from '../../declarations/events'
import type { NodeEvent } from '../../engine'
import { H5BaseDialog } from '../base/H5BaseDialog'
import type { H5BaseView } from '../base/H5BaseView'
import { Refill } from '../base/Refill'
import { UICreater } from '../base/UICreater'
import { SetDialogTitle } from './DialogTitle'
import { QuestionDialog } from './QuestionDialog'

/**
 * The title may be a word's number, for registrations that are made before the words are there. The size is that of the
 * content's scene, which comes after the frame; the checks of all screens compare the two.
 */
export type SubInfo = [
  sub_view_key?: string,
  title?: string | number,
  sub_width?: number,
  sub_height?: number,
  tip_key?: string,
]

/** What a content view may offer its frame. */
export type SubView = H5BaseView & {
  SetSubData?(data: unknown): void
  UpdateView?(force?: unknown): void
}

const WIDTH = 500
const HEIGHT = 300
/** The help button with its gap, and as much on the other side of the title. */
const TIP_ROOM = 104

export interface CommonBGDialog extends CommonBGDialogScene {}

/** Frames an ordinary view as a dialog; closing either closes both. */
export class CommonBGDialog extends H5BaseDialog {
  private sub_data: unknown

  /** The record is the registration's own: a title written into it stays for later openings. */
  constructor(private readonly sub_info: SubInfo = []) {
    super('CommonBGDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
    this.is_multi_open = true
    this.is_show_effect = false
  }

  SetTitleInfo(title: string): void {
    this.sub_info[1] = title
  }

  /** Handed to the content when it opens. */
  SetSubData(data: unknown): void {
    this.sub_data = data
  }

  SetTitle(str?: string | number): void {
    if (!this.is_open) {
      if (str) this.sub_info[1] = str
      return
    }
    this.lab_title.visible = this.title_bg.visible = !!str
    SetDialogTitle(this.lab_title, this.title_bg, str ? Lan(str) : '', this.btn_tip.visible ? TIP_ROOM : 0)
    this.btn_tip.x = 180 + Math.floor(this.lab_title.textWidth / 2)
  }

  /** Fits the frame to a content of that size; what is absent comes from the registration. */
  UpdateSize(sub_width?: number | null, sub_height?: number | null): void {
    const width = sub_width || this.sub_info[2] || WIDTH
    this.width = width + 60
    this.height = (sub_height || this.sub_info[3] || HEIGHT) + 120
    this.title_bg_2.width = Math.min(this.title_bg_2.width, width)
    this.CenterDialog()
  }

  UpdateView(force?: unknown): void {
    UICreater.GetOpenedView<SubView>(this.sub_info[0] ?? null)?.UpdateView?.(force)
  }

  override InitUI(): void {
    const [sub_view_key, title, , , tip_key] = this.sub_info
    if (!sub_view_key) return
    this.btn_tip.visible = QuestionDialog.CheckQuestionType(tip_key)
    this.UpdateSize()
    this.SetTitle(title)
    this.Tap(this.btn_tip, () => UICreater.CreateLocalView(QuestionDialog, tip_key!).OpenView())
    this.Listen(BaseEventType.VIEW_CLOSE, view_key => {
      if (view_key === sub_view_key) this.CloseView()
    })
    const view = UICreater.CreateView<SubView>(sub_view_key)
    if (!view || view.is_open) return
    view.SetSubData?.(this.sub_data)
    view.is_need_black_bg = view.is_need_close_bg = false
    view.OpenView(this.box_child, this)
  }

  override InitEvent(): void {
    this.on('tap', this, (event: NodeEvent) => event.stop())
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
  }

  override RemoveFromStage(): void {
    UICreater.DestroyView(this.sub_info[0] ?? null)
  }
}

/** Opens a registered frame with data for its content, unless it is open already. */
export function OpenFramed(view_key: string, sub_data?: unknown, title?: string): void {
  const dialog = UICreater.CreateView<CommonBGDialog>(view_key)
  if (!dialog || dialog.is_open) return
  if (title !== undefined) dialog.SetTitleInfo(title)
  dialog.SetSubData(sub_data)
  dialog.OpenView()
}

/** Redraws those of the screens that are open. */
export function Redraw(...view_keys: string[]): void {
  for (const view_key of view_keys) {
    if (!UICreater.GetRegistration(view_key)) LogUtil.Error('Redraw', `view_key ${view_key} is not Registered!`)
    Refill.Draw(view_key, () => UICreater.GetOpenedView<SubView>(view_key)?.UpdateView?.())
  }
}
