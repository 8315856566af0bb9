import { FramDefine } from '../../../declarations/features/farm'
import { FarmUnlockStatus } from '../../../declarations/features/manor'
import { assign, Button, type Point, UiNode } from '../../../engine'
import { OnTap } from '../../../ui/OnTap'
import { HELD_RIM, MENU_SIDE } from './FarmCamera'
import { FarmLocateBox } from './FarmLocateBox'
import type { FarmMap } from './FarmMap'
import { type Footprint, GetFirstCell } from './FramFunc'
import type { FramObj } from './FramObj'
import { GetPartsInfoConfigData } from './farm_table'
import { ctrl, data } from './screen_parts'

const { FARM_MAP_WIDTH, FARM_MAP_HEIGHT, LOCAL_HEIGHT, LAND_INVALID, LOCAL_ZORDER_R } = FramDefine
/** From a footprint's corner up to the middle of its last cell. Dragged by that, a part needs the same way in all directions. */
const HALF_CELL = 16
const MENU_SPREAD = 150
const MENU_DROP = 50
/** Cross and tick stay on the map, which can't be moved past its edges. Land in the east needs some of the tick's room. */
const REACH = {
  x: MENU_SIDE,
  y: MENU_SPREAD,
  width: FARM_MAP_WIDTH - MENU_SIDE - MENU_SPREAD,
  height: FARM_MAP_HEIGHT - 2 * MENU_SPREAD,
}

const MenuButton = (name: string, picture: string, x: number) =>
  assign(new Button(), { name, skin: `manor_farm/${picture}.png`, x, anchorX: 0.5, anchorY: 1 })

/**
 * Holds the selected part: lifts it, drags it from cell to cell, tries facades on it, and offers cross and tick.
 * Sends `done` when one of the two has ended the matter.
 */
export class FarmHand extends UiNode {
  handle_obj: FramObj | null = null
  readonly btn_cancle = MenuButton('btn_cancle', 'btn_x', -MENU_SPREAD)
  readonly btn_confirm = MenuButton('btn_confirm', 'btn_gou', MENU_SPREAD)
  private readonly locate_box = new FarmLocateBox()
  /** Follows the pointer freely, while the part snaps to cells. */
  private readonly drag_self = new UiNode()
  /** The cells that the part is held over. */
  private footprint!: Footprint
  private next_facade_id: number | undefined

  constructor(private readonly map: FarmMap) {
    super()
    this.depth = LOCAL_ZORDER_R + 1
    this.visible = false
    this.add(this.btn_cancle).add(this.btn_confirm)
    map.node.add(this).add(this.locate_box).add(this.drag_self)
    this.drag_self.on('drag', this, this.OnDragMoving).on('drop', this, this.OnDrop)
    OnTap(this.btn_cancle, () => this.emit('done'))
    OnTap(this.btn_confirm, () => this.OnConfirm())
  }

  /** The part that was held before goes back to its place and its facade. */
  SetHandleObj(part: FramObj | null): void {
    const before = this.handle_obj
    if (part === before) return
    this.LetGo()
    if (before) this.map.Place(before)
    if (!part) return
    this.handle_obj = part
    this.map.Raise(part)
    this.ResetPos()
  }

  /** Holds the part over the place that the server has for it. */
  ResetPos(): void {
    const part = this.handle_obj!
    part.ShowFacade(this.next_facade_id)
    this.HoldOver(part.footprint, this.map.GetCorner(part.footprint))
    this.UpdateMenu()
  }

  PreViewSkin(facade_index: number): void {
    this.next_facade_id = facade_index
    this.handle_obj?.ShowFacade(facade_index)
    this.UpdateMenu()
  }

  UpdateMenu(): void {
    this.btn_confirm.skin = `manor_farm/btn_${this.IsPreviewLocked() ? 'buy' : 'gou'}.png`
  }

  /** With the pointer that is down. */
  DoStartDrag(): void {
    const part = this.handle_obj
    if (!part?.CanMove()) return
    this.drag_self.moveTo(part.x, part.y + LOCAL_HEIGHT - HALF_CELL).startDrag(REACH)
    this.map.camera.is_locked = true
  }

  private OnDragMoving(): void {
    const { x, y } = this.drag_self
    const { width, height } = this.footprint
    const [land_index, last_x, last_y] = this.map.FindLandByPos(x, y)
    const next = { land_index, x: last_x - width + 1, y: last_y - height + 1, width, height }
    const { footprint: now } = this
    if (land_index === LAND_INVALID) this.HoldOver(next, { x, y: y + HALF_CELL })
    else if (land_index !== now.land_index || next.x !== now.x || next.y !== now.y)
      this.HoldOver(next, this.map.GetCorner(next))
  }

  /** Cross or tick may lie beyond the screen's side, or under the list of looks, which has come out meanwhile. */
  private OnDrop(): void {
    this.map.camera.is_locked = false
    this.map.camera.Reveal(this, HELD_RIM)
  }

  private HoldOver(footprint: Footprint, { x, y }: Point): void {
    const part = this.handle_obj!
    this.footprint = footprint
    part.moveTo(x, part.CanMove() ? y - LOCAL_HEIGHT : y)
    this.moveTo(x + part.width * (0.5 - part.anchorX), y + MENU_DROP).visible = true
    if (part.CanMove())
      this.locate_box.moveTo(x, y).Show(footprint.width, data().CalMoveStatus(part.part_index, footprint))
  }

  private IsPreviewLocked(): boolean {
    const { handle_obj: part, next_facade_id: facade } = this
    return (
      !!part && facade !== undefined && data().GetFacadeStatus(part.part_index, facade) === FarmUnlockStatus.FUS_LOCK
    )
  }

  /** The part hovers where it is until the server has told the place that holds. */
  private OnConfirm(): void {
    const { handle_obj: part, footprint } = this
    const placement = part && data().GetManorFarmPartsInfo(part.part_index)
    if (!placement) return
    const { part_index } = part
    const facade = this.next_facade_id ?? placement.facade_index
    if (this.IsPreviewLocked()) {
      ctrl().OpenManorFarmFacadeUnlickDialog({
        is_unlocked: false,
        facade_cfg: GetPartsInfoConfigData(part_index)[facade]!,
      })
      return
    }
    if (part.CanMove() && !data().CalMoveStatus(part_index, footprint).every(Boolean)) return
    const [land, cell] = part.CanMove()
      ? [footprint.land_index, GetFirstCell(footprint)]
      : [placement.land_index, placement.grid_index]
    this.LetGo()
    ctrl().CSManorFarmPartsChangeReq(part_index, facade, land, cell, placement.dir)
    this.emit('done')
  }

  private LetGo(): void {
    this.drag_self.stopDrag()
    this.map.camera.is_locked = false
    this.map.Raise(null)
    this.handle_obj = null
    this.next_facade_id = undefined
    this.visible = this.locate_box.visible = false
  }
}
