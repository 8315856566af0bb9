import { FramDefine } from '../../../declarations/features/farm'
import { assign, clock, type Panel, type Point, type UiNode } from '../../../engine'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { FarmCamera } from './FarmCamera'
import { CheckLandOpen, type Footprint, GetFootprint, GetRealPos, PosToGrid, SortBackToFront } from './FramFunc'
import { FramObj } from './FramObj'
import { GetFarmTable } from './farm_table'
import { data } from './screen_parts'

const { LAND_INVALID, SELECT_ZORDER } = FramDefine
/** Each land's parts lie above those of the land before. */
const LAND_DEPTH = 1000
const DUST = 'ui_farm_dust'
/** The cells along both sides of a part that the dust is drawn for. */
const DUST_CELLS = 7

/** The parts on the map: where they stand, and which covers which. */
export class FarmMap {
  readonly camera: FarmCamera
  readonly parts = new Map<number, FramObj>()
  private readonly dust = assign(new EffectHolder(), { depth: SELECT_ZORDER })
  private readonly unsorted_lands = new Set<number>()
  private raised: FramObj | null = null

  constructor(
    panel: Panel,
    readonly node: UiNode,
    /** By land: the box whose own axes are those of its cells. */
    private readonly land_boxes: UiNode[],
    private readonly is_other_farm: boolean,
  ) {
    // Kept apart in place of the panel's content, it is zoomed as it is panned: whole, not picture by picture.
    node.cached = true
    node.parent!.cached = false
    this.camera = new FarmCamera(panel, node)
    node.add(this.dust)
  }

  /** Adds the parts of the lands that are unlocked by now, and gives the new ones. The others' pictures aren't fetched. */
  AddParts(): FramObj[] {
    return GetFarmTable().parts_facade_info.flatMap(rows => {
      // A table may have gaps, and parts that belong nowhere yet.
      const row = rows?.[0]
      const footprint = row?.[8] && CheckLandOpen(row[8][0]) && !this.parts.has(row[0]) && this.GetFootprint(row[0])
      if (!footprint || !data().IsLandUnlocked(footprint.land_index, this.is_other_farm)) return []
      const part = new FramObj(row, footprint, this.is_other_farm)
      this.parts.set(part.part_index, part)
      this.node.add(part)
      this.Place(part)
      return part
    })
  }

  /** Shows a part as the farm's state has it. */
  Place(part: FramObj): void {
    part.footprint = this.GetFootprint(part.part_index) ?? part.footprint
    const { x, y } = this.GetCorner(part.footprint)
    part.moveTo(x, y).ShowFacade()
    part.UpdateStatus()
    this.RecalZOrder(part)
  }

  /** Keeps one part above all others. */
  Raise(part: FramObj | null): void {
    for (const changed of [this.raised, part]) if (changed) this.RecalZOrder(changed)
    this.raised = part
  }

  RaiseDust({ footprint }: FramObj): void {
    const { width, height } = footprint
    const { x, y } = this.GetCorner({ ...footprint, width: width / 2, height: height / 2 })
    this.dust.moveTo(x, y).scaleTo((width + height) / DUST_CELLS)
    this.dust.Play(DUST, effect => effect.play(DUST))
  }

  GetCorner(footprint: Footprint): Point {
    return GetRealPos(this.land_boxes[footprint.land_index]!, footprint, this.node)
  }

  /** The land and its cell under a point of the map. */
  FindLandByPos(pos_x: number, pos_y: number): [land: number, x: number, y: number] {
    for (const [land, box] of this.land_boxes.entries()) {
      const { x, y } = this.node.toNode(pos_x, pos_y, box)
      if (x >= 0 && x <= box.width && y >= 0 && y <= box.height) return [land, ...PosToGrid(x, y)]
    }
    return [LAND_INVALID, -1, -1]
  }

  private GetFootprint(part_index: number): Footprint | undefined {
    return GetFootprint(part_index, data().GetManorFarmPartsInfo(part_index, this.is_other_farm))
  }

  /** However much changes in a frame, a land is sorted once. */
  private RecalZOrder({ footprint }: FramObj): void {
    this.unsorted_lands.add(footprint.land_index)
    clock.later(this, this.RealRecalZOrder)
  }

  private RealRecalZOrder(): void {
    for (const land of this.unsorted_lands) {
      const parts = [...this.parts.values()].filter(part => part.footprint.land_index === land)
      for (const [i, part] of SortBackToFront(parts).entries())
        part.depth = part === this.raised ? SELECT_ZORDER : i + LAND_DEPTH * land
    }
    this.unsorted_lands.clear()
  }
}
