import { EventSystem } from '../../core/EventSystem'
import { ConfigGlobalDepth } from '../../declarations/depths'
import { BaseEventType } from '../../declarations/events'
import { Global } from '../../declarations/Global'
import { assign, dialogs, type InputField, stage, UiNode } from '../../engine'
import { ScreenAdaptation } from '../layout/ScreenAdaptation'

/** Between the focused input and the keyboard, in page pixels. */
const KEYBOARD_MARGIN = 6

/** Owns the two layers that hold all screens, and lifts them above the on-screen keyboard. */
export class GameUIManager {
  private static _Instance: GameUIManager | null = null
  private readonly ui_root = assign(new UiNode(), { name: 'ui_root', touch: 'through' as const })
  /** Where the root rests. */
  private ui_root_y = 0
  private ui_root_y_offset = 0
  private cur_textinput: InputField | null = null
  private keyboard_height = 0
  private last_keyboard_height = 0

  static GetInstance(): GameUIManager {
    GameUIManager._Instance ??= new GameUIManager()
    return GameUIManager._Instance
  }

  CreateUIRoot(): void {
    Global.UI_ROOT = this.ui_root
    this.ui_root.depth = ConfigGlobalDepth.GLOBAL_UI
    dialogs.layer.depth = ConfigGlobalDepth.GLOBAL_DIALOG
    const { UI_SCALE, UIStandardWidth, UIStandardHeight, SCREEN_TOP_BORDER, ScreenHeight } = Global
    this.ui_root.scaleTo(UI_SCALE)
    dialogs.layer.scaleTo(UI_SCALE)
    if (Global.FIT_HEIGHT) {
      this.ui_root.x = (stage.width - UIStandardWidth * UI_SCALE) / 2
      this.ui_root_y = stage.height - ScreenHeight
    } else {
      this.ui_root_y = Math.max((stage.height - UIStandardHeight * UI_SCALE) / 2, SCREEN_TOP_BORDER)
    }
    this.ui_root.y = this.ui_root_y
    this.UpdateViewDepth()
  }

  OpenUIView(ui: UiNode): void {
    this.ui_root.add(ui)
  }

  /** For overlays. The top border pushes the node down unless told not to. */
  AddToStageRoot(node: UiNode | null, ignore_top_border = false): void {
    if (!node) return
    if (!ignore_top_border) node.y += ScreenAdaptation.GetClientTopBorder() / 2
    stage.add(node)
  }

  Update(): void {
    const input = this.cur_textinput
    if (!input || this.keyboard_height === this.last_keyboard_height) return
    this.last_keyboard_height = this.keyboard_height
    const lift = this.keyboard_height > 0 ? this.GetLift(input) : 0
    if (lift !== this.ui_root_y_offset) this.UpdateViewHeight(lift)
  }

  /** In device pixels; the next frame acts on it. */
  SetKeyboardHeight(keyboard_height: number): void {
    this.keyboard_height = keyboard_height
  }

  SetFocusTextInput(input: InputField | null): void {
    if (input) this.cur_textinput = input
  }

  ClearFocusTextInput(input: InputField | null): void {
    if (!input || input !== this.cur_textinput) return
    this.cur_textinput = null
    this.last_keyboard_height = 0
    this.UpdateViewHeight(0)
  }

  /** Puts both layers above all else of the same depth again; overlays hear of it and follow. */
  UpdateViewDepth(): void {
    this.AddToStageRoot(this.ui_root, true)
    this.AddToStageRoot(dialogs.layer, true)
    EventSystem.GetInstance().Fire(BaseEventType.STAGE_DEPTH_RESET)
  }

  /** How far the layers must rise from their rest, however far they are up now. */
  private GetLift(input: InputField): number {
    const bottom = input.toStage(0, input.height).y + this.ui_root_y_offset
    const margin = KEYBOARD_MARGIN * (Global.pixelRatio ?? 1)
    return Math.max(this.keyboard_height + margin - (stage.height - bottom), 0)
  }

  private UpdateViewHeight(offset: number): void {
    this.ui_root_y_offset = offset
    this.ui_root.y = this.ui_root_y - offset
    dialogs.layer.y = -offset
    if (offset === 0) this.UpdateViewDepth()
  }
}
