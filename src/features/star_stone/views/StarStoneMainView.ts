/*
 * Draws the current scheme with its sums and lets the player move stones by dragging. A press on a
 * stone leads to Lift, which shows a copy under the finger and hides the source; the drop redraws
 * the screen, finds the target and sends requests. The data isn't changed here: stones appear in
 * their new place when UpdateView runs after the server's answer. Between lift and drop the drag
 * field holds what is moved, and both ends rely on it.
 */
import type { StarStoneMainViewMapAttrListCell, StarStoneMainViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { BaseEventType } from '../../../declarations/events'
import {
  CountExtra,
  GetHoleKinds,
  type HoleKind,
  type StarMapConfig,
  TakesLevel,
} from '../../../declarations/features/star_maps'
import { ExtraAttrType, StarWord, TOP_STONE_LEVEL } from '../../../declarations/features/star_stones'
import { inks } from '../../../declarations/presentation'
import { Handler, type Picture, type UiNode } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteFitted } from '../../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import type { StarStoneItemInfo } from '../records'
import type { StarStoneCtrl } from '../StarStoneCtrl'
import { SchemeUse, type StarStoneData } from '../StarStoneData'
import { StarChart } from '../widgets/StarChart'
import {
  AttrName,
  AttrValue,
  ExtraText,
  MapTip,
  OpenMapHelp,
  Say,
  ShowAttrCell,
  ShowKinds,
  ShowStone,
  ShowStoneCell,
  type StoneCell,
  Word,
} from '../widgets/screen_parts'
import { Warehouse } from '../widgets/Warehouse'

/** A stone is a little larger than its hole. */
const STONE_OFFSET = { x: -3.5, y: -2 }
/** A stone dropped nearer to a hole than this goes into it. */
const REACH = 50
/** How far a stone can be dragged beyond the map: to the left, and down into the warehouse. */
const DRAG_ROOM = { left: 20, below: 430 }
const [EARNED, UNEARNED] = [inks.goodOnDark, '#d9c7ac']

interface Drag {
  stone: StarStoneItemInfo
  /** The picture that the stone was lifted from. */
  source: Picture
  /** None for a stone from the warehouse. */
  from_hole?: number
}

/** "1.5% * 3 = 4.5%" */
const SumText = (attr_type: number, value: number, times: number): string =>
  `${AttrValue(attr_type, value)} * ${times} = ${AttrValue(attr_type, value * times)}`

export interface StarStoneMainView extends StarStoneMainViewScene {}

/** The current scheme's star map above the warehouse; stones are dragged between the two. */
export class StarStoneMainView extends H5BaseView {
  private chart!: StarChart
  private warehouse!: Warehouse
  /**
   * Set by Lift and cleared by Drop; while it is set, no second stone can be lifted.
   */
  private drag: Drag | null = null

  constructor(
    private readonly ctrl: StarStoneCtrl,
    private readonly data: StarStoneData,
  ) {
    super('StarStoneMainView')
    this.is_use_open_loading = true
  }

  /** For the guide: a stone that is not set yet. */
  get next_btn(): UiNode | undefined {
    return this.warehouse.FindCell(stone => !this.data.GetIsUsedInCurScheme(stone.item_key))
  }

  override InitUI(): void {
    this.chart = new StarChart(this.img_map_bg)
    this.warehouse = new Warehouse(this, this.data, (cell, stone) => this.ShowWarehouseCell(cell, stone))
    this.map_attr_list.render = new Handler(this, this.ShowSum)
    this.lab_warehouse_tip.text = Word(StarWord.TakeOffHint)
    SetButtonTextIcon(this.btn_change_scheme, Caption.StarSchemes)
    SetButtonTextIcon(this.btn_change_starmap, Caption.StarMaps)
  }

  override InitEvent(): void {
    this.Tap(this.btn_change_scheme, () => this.ctrl.OpenChangeSchemeDialog())
    this.Tap(this.btn_change_starmap, () => this.ctrl.OpenChangeStarMapDialog())
    this.Tap(this.btn_tip, () => this.data.GetCurSchemeInfo() && OpenMapHelp(this.data.GetSchemeMap()))
    // One listener serves every drag, since the same picture is moved each time.
    this.img_dragged.on('drop', this, this.Drop)
    // A stone that waits out of sight for the answer comes back.
    this.Listen(BaseEventType.REQUEST_REFUSED, this.UpdateView)
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  UpdateView(): void {
    this.UpdateCurMapInfo()
    this.warehouse.Update()
  }

  /**
   * Stops early without a scheme or map, and also when a hole names a stone that the data doesn't
   * know. In that last case the pictures after it, the sums and the extra line keep what they
   * showed until the next update.
   */
  private UpdateCurMapInfo(): void {
    const [scheme, map, levels] = [this.data.GetCurSchemeInfo(), this.data.GetSchemeMap(), this.data.GetHoleLevels()]
    if (!scheme || !map) return
    WriteFitted(this.lab_map_name, Word(StarWord.BeforeMapName) + map.name, 26)
    this.chart.Show(map, levels)
    for (const [index, picture] of this.box_set_stones.children.entries()) {
      const place = map.hole_list[index]?.[2]
      // A picture beyond the map's last hole has no place, so its key becomes 0 and it is shown
      // without a stone.
      const key = (place && scheme.hole_list[index]) ?? 0
      const stone = this.data.GetStarStoneInfoByKey(key)
      // Sums without a stone that is set would be wrong.
      if (key > 0 && !stone) return
      if (place) picture.moveTo(place.axis_x + STONE_OFFSET.x, place.axis_y + STONE_OFFSET.y)
      ShowStone(picture, stone)
      // The old handler goes first, because this runs at each update: otherwise handlers would
      // pile up and an old one would lift the stone that was here before.
      picture.off('press').on('press', this, () => stone && this.Lift({ stone, source: picture, from_hole: index }))
    }
    ShowKinds(this.map_attr_list, GetHoleKinds(map, levels))
    this.ShowExtra(map, CountExtra(map, levels))
  }

  private ShowSum(cell: StarStoneMainViewMapAttrListCell<HoleKind>): void {
    const { shape, per_level, levels } = cell.item
    // The pair per_level holds the attribute and its value for one level; 0.42% with 7 levels in
    // holes of this shape reads "0.42% * 7 = 2.94%".
    ShowAttrCell(cell, shape, per_level[0], SumText(...per_level, levels))
  }

  private ShowExtra(map: StarMapConfig, times: number): void {
    // All three texts below are built before one is picked, so type and bonus need a value even on
    // a map that has no extra.
    const [type = 0, bonus = 0] = map.extra_attr_list
    const texts = {
      [ExtraAttrType.Threshold]: Word(times ? StarWord.ExtraEarned : StarWord.ExtraUnearned) + ExtraText(map),
      [ExtraAttrType.PerLevel]: `${AttrName(type)}:${SumText(type, bonus, times)}`,
      [ExtraAttrType.None]: '',
    }
    const text = texts[map.extra_attr_type]
    WriteFitted(this.lab_extra_attr, text, 20)
    this.lab_extra_attr.color = times ? EARNED : UNEARNED
    this.img_extra_att_bg.visible = !!text
    // Without that line the sums stand in the middle of their card.
    this.map_attr_list.y = text ? 4 : 20
    WriteFitted(this.lab_tip, MapTip(map), 20)
  }

  private ShowWarehouseCell(cell: StoneCell, stone: StarStoneItemInfo | undefined): void {
    const is_set = !!stone && this.data.GetIsUsedInCurScheme(stone.item_key)
    ShowStoneCell(cell, stone, { use: is_set ? SchemeUse.Current : SchemeUse.None })
    // Cells are drawn again for other stones, so the handler of the last one has to go. An empty
    // cell keeps a handler that does nothing.
    cell.off('press').on('press', this, () => {
      if (is_set) Say(StarWord.StoneInUse)
      else if (stone) this.Lift({ stone, source: cell.child('item_icon') })
    })
  }

  private Lift(drag: Drag): void {
    if (this.drag) return
    this.drag = drag
    const { source, stone, from_hole } = drag
    const { img_dragged, img_map_bg: sky } = this
    // The copy lives in another box than its source and may differ in size, so the middles are
    // matched. A middle at 100 with a copy 60 wide puts its left edge at 100 - 30 = 70.
    const middle = source.toNode(source.width / 2, source.height / 2, this.item_icon_move_box)
    ShowStone(img_dragged.moveTo(middle.x - img_dragged.width / 2, middle.y - img_dragged.height / 2), stone)
    source.visible = false
    // The hint about taking off makes sense just for a stone that comes out of a hole.
    this.img_warehouse_tip_bg.visible = from_hole !== undefined
    this.chart.Highlight(stone.shape)
    img_dragged.startDrag({ x: -DRAG_ROOM.left, y: 0, width: sky.width, height: sky.height + DRAG_ROOM.below })
  }

  /**
   * The drag is cleared and the screen redrawn before the target is sought, so a drop that leads
   * nowhere needs no further tidying: the redraw has already brought the source back.
   */
  private Drop(): void {
    if (!this.drag || this.is_closed) return
    const { stone, source, from_hole } = this.drag
    this.drag = null
    this.img_dragged.visible = this.img_warehouse_tip_bg.visible = false
    this.chart.Highlight()
    this.UpdateView()
    const is_taken_off = from_hole !== undefined && this.IsOverWarehouse()
    // The warehouse is checked first, so a stone laid down there isn't also tried against the
    // holes and causes no message about its level.
    const to_hole = is_taken_off ? undefined : this.FindHole(stone)
    if (from_hole !== undefined && (is_taken_off || to_hole !== undefined)) {
      // Hides the source again after the redraw, as the stone is on its way out; a refusal redraws
      // the screen and brings it back.
      source.visible = false
      this.ctrl.OnTakeOffStarStoneReq(from_hole)
    }
    // A move between holes is a take-off followed by this, in that order. A stone already in the
    // target hole gets no take-off of its own.
    if (to_hole !== undefined) this.ctrl.OnPutOnStarStoneReq(to_hole, stone.item_key)
  }

  private IsOverWarehouse(): boolean {
    const { warehouse_bg } = this
    // Goes by the copy's top left corner, not by the finger or its middle.
    const { x, y } = this.img_dragged.toNode(0, 0, warehouse_bg)
    return x >= 0 && y >= 0 && x <= warehouse_bg.width && y <= warehouse_bg.height
  }

  /** The hole that takes the dragged stone where it is. Tells the player when only the level is in the way. */
  private FindHole(stone: StarStoneItemInfo): number | undefined {
    const [scheme, map] = [this.data.GetCurSchemeInfo(), this.data.GetSchemeMap()]
    if (!scheme || !map) return undefined
    const { x, y } = this.img_dragged.toNode(0, 0, this.img_map_bg)
    // The hole must match in shape, lie within reach and not hold this very stone already, so a
    // stone dropped back where it came from sends nothing.
    const index = map.hole_list.findIndex(
      ([shape, , { axis_x, axis_y }], i) =>
        shape === stone.shape && scheme.hole_list[i] !== stone.item_key && Math.hypot(x - axis_x, y - axis_y) < REACH,
    )
    if (index < 0) return undefined
    if (TakesLevel(map, stone.level)) return index
    // The upper level named is never above the top level of stones, even if the map would allow
    // more.
    Say(StarWord.LevelOutOfRange, map.min_stone_level, Math.min(map.max_stone_level, TOP_STONE_LEVEL))
    return undefined
  }
}
