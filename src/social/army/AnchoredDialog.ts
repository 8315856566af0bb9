import { ConfigDialogDepth } from '../../declarations/depths'
import { Global } from '../../declarations/Global'
import type { Point, UiNode } from '../../engine'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'

const GAP = 5

/** A small popup that hangs below what it tells of, or above it where the screen ends. */
export class AnchoredDialog extends H5BaseDialog {
  /** Taken at once: the anchor's row may be gone before the scene has loaded. */
  private readonly head: Point
  private readonly foot: Point

  constructor(scene_name: string, anchor: UiNode) {
    super(scene_name)
    this.depth = ConfigDialogDepth.UID_POPUP
    this.is_need_black_bg = this.is_show_effect = false
    this.head = this.GlobalToDialogMgr(anchor.toStage(anchor.width / 2, 0))
    this.foot = this.GlobalToDialogMgr(anchor.toStage(anchor.width / 2, anchor.height))
  }

  override OnDisplay(): void {
    this.CenterDialog()
    const [room_x, room_y] = [(Global.UIStandardWidth - this.width) / 2, (Global.UIStandardHeight - this.height) / 2]
    const x = Math.min(this.x + room_x, Math.max(this.x - room_x, this.foot.x - this.width / 2))
    const below = Math.max(this.y - room_y, this.foot.y + GAP)
    this.moveTo(x, below > this.y + room_y ? this.head.y - GAP - this.height : below)
  }
}
