/*
 * Lists the levels from 1 to max_level next to an anchor button and passes the tapped one to the
 * choose callback before closing. InitUI settles the height before it calls UpdatePos, which needs
 * it to tell whether the list fits below the button.
 */
import type { ResourceLevelSelectDialogListLevelCell, ResourceLevelSelectDialogScene } from '../../../generated/scenes'
import { Lan } from '../../core/text/Language'
import { ConfigDialogDepth } from '../../declarations/depths'
import { Global } from '../../declarations/Global'
import { dialogs, Handler, type UiNode } from '../../engine'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { ScreenAdaptation } from '../../ui/layout/ScreenAdaptation'

const WORD_LEVEL = 40031
const ROW_HEIGHT = 56
const GAP = 5

export const LevelText = (level: number): string => `${level}${Lan(WORD_LEVEL)}`

export interface ResourceLevelSelectDialog extends ResourceLevelSelectDialogScene {}
/** The levels to choose from, hanging below their button. A tap beside them chooses none. */
export class ResourceLevelSelectDialog extends H5BaseDialog {
  constructor(
    private readonly anchor: UiNode,
    private readonly max_level: number,
    private readonly choose: (level: number) => void,
  ) {
    super('ResourceLevelSelectDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
    this.is_show_effect = this.is_need_black_bg = false
  }

  override InitUI(): void {
    // Three levels take 3 × 56 = 168; a list that would be taller than the scene's own height
    // keeps that height.
    this.height = this.list_level.height = Math.min(this.height, this.max_level * ROW_HEIGHT)
    this.list_level.render = new Handler(this, this.ShowLevel)
    this.list_level.items = Array.from({ length: this.max_level }, (_, i) => i + 1)
    this.UpdatePos()
  }

  private ShowLevel(cell: ResourceLevelSelectDialogListLevelCell<number>): void {
    cell.lab_level.text = LevelText(cell.item)
    cell.img_line.visible = cell.item < this.max_level
    cell.on('tap', this, this.OnItemClick, cell.item)
  }

  private OnItemClick(level: number): void {
    this.choose(level)
    this.CloseView()
  }

  /** Where the screen ends below the button, the list stands above it. */
  private UpdatePos(): void {
    const { anchor, width, height } = this
    // Both points lie on the button's vertical middle line, so foot.x also serves as the centre
    // for the list.
    const [top, foot] = [0, anchor.height].map(y => this.GlobalToDialogMgr(anchor.toStage(anchor.width / 2, y)))
    const middle = ScreenAdaptation.GetScreenCenterPoint(dialogs.layer)!
    const left = middle.x - Global.UIStandardWidth / 2
    // Centred on the button, then held within the standard width around the screen's middle. With
    // a middle of 400, a standard width of 640 and a list of 200, x stays between 80 and 520.
    const x = Math.min(Math.max(foot!.x - width / 2, left), left + Global.UIStandardWidth - width)
    const has_room = foot!.y + GAP + height <= middle.y + Global.UIStandardHeight / 2
    this.moveTo(x, has_room ? foot!.y + GAP : top!.y - GAP - height)
  }
}
