import { FramDefine } from '../../../declarations/features/farm'
import { type NodeEvent, type Panel, type Point, stage, type UiNode } from '../../../engine'
import { PlatformSDK } from '../../../platform/platform_sdk'

const { FARM_MAP_WIDTH, FARM_MAP_HEIGHT, FARM_BASE_SCALE, FARM_MAX_SCALE, FARM_SCALE_DETLA } = FramDefine
/** What is nearer to the screen's edge than this share of it counts as out of sight. */
const RIM = 0.28
/** The same for what the player holds. It is more than the list of looks covers with its upper edge. */
export const HELD_RIM = 0.03
/** From the middle of a held part to the outer side of its cross or tick. */
export const MENU_SIDE = 206
const SLIDE_TIME = 300

/** The panel pans the map; this zooms it, by wheel and by two fingers. It ends with its panel. */
export class FarmCamera {
  /** The map stands still while a part is dragged over it. */
  is_locked = false
  private readonly fingers = new Map<number, Point>()
  private last_touch_distance = 0
  private readonly screen_height: number

  constructor(
    private readonly panel: Panel,
    private readonly map: UiNode,
  ) {
    // It fills the screen, or what the list of looks leaves of it, so there is nothing to cut off.
    panel.clip = false
    this.screen_height = panel.height
    panel.scrollX.wheel = panel.scrollY.wheel = false
    panel.on('wheel', panel, (event: NodeEvent) => this.OnWheel(event))
    panel.on('press', panel, (event: NodeEvent) => this.OnPress(event))
    stage.on('move', panel, (event: NodeEvent) => this.OnMove(event))
    stage.on('release', panel, (event: NodeEvent) => this.OnRelease(event))
    panel.on('resize', panel, () => this.SetScale(map.scaleX))
    this.SetScale(FARM_BASE_SCALE)
    panel.scrollX.value = panel.scrollX.max / 2
  }

  /** Brings a point of the map to the middle, unless it is well in sight, with room for cross and tick beside it. */
  Reveal({ x, y }: Point, rim = RIM): void {
    const { panel, map } = this
    const seen = map.toNode(x, y, panel)
    const [across, down] = [seen.x / panel.width - 0.5, seen.y / panel.height - 0.5]
    const side = Math.max(rim, (MENU_SIDE * map.scaleX) / panel.width)
    if (Math.abs(across) < 0.5 - side && Math.abs(down) < 0.5 - rim) return
    panel.scrollX.slide(panel.scrollX.value + across * panel.width, SLIDE_TIME)
    panel.scrollY.slide(panel.scrollY.value + down * panel.height, SLIDE_TIME)
  }

  /** What lies under this point of the stage stays there, as far as the map's edges allow. */
  private DoMapScale({ x, y }: Point, scale_detla: number): void {
    if (this.is_locked) return
    const { panel, map } = this
    const [pivot, seen] = [map.toLocal(x, y), panel.toLocal(x, y)]
    this.SetScale(map.scaleX + scale_detla)
    panel.scrollX.value = pivot.x * map.scaleX - seen.x
    panel.scrollY.value = pivot.y * map.scaleY - seen.y
  }

  /** The map always covers the screen. */
  private SetScale(scale: number): void {
    const min_scale = Math.max(this.panel.width / FARM_MAP_WIDTH, this.screen_height / FARM_MAP_HEIGHT)
    this.map.scaleTo(Math.max(min_scale, Math.min(FARM_MAX_SCALE, scale)))
  }

  private OnWheel(event: NodeEvent): void {
    const isSideways = Math.abs(event.sideways) > Math.abs(event.wheel)
    if (PlatformSDK.onPC && !isSideways) this.DoMapScale(event, event.wheel < 0 ? FARM_SCALE_DETLA : -FARM_SCALE_DETLA)
  }

  private OnPress({ pointer, x, y }: NodeEvent): void {
    this.fingers.set(pointer, { x, y })
    this.OnFingersChange()
  }

  private OnRelease({ pointer }: NodeEvent): void {
    if (this.fingers.delete(pointer)) this.OnFingersChange()
  }

  private OnFingersChange(): void {
    const { panel } = this
    panel.scrollX.grip = panel.scrollY.grip = this.fingers.size > 1 ? null : panel
    this.last_touch_distance = this.GetPinch()?.distance ?? 0
  }

  private OnMove({ pointer, x, y }: NodeEvent): void {
    if (!this.fingers.has(pointer)) return
    this.fingers.set(pointer, { x, y })
    const [pinch, last] = [this.GetPinch(), this.last_touch_distance]
    if (!pinch) return
    if (last) this.DoMapScale(pinch.middle, (pinch.distance - last) / last)
    this.last_touch_distance = pinch.distance
  }

  private GetPinch(): { distance: number; middle: Point } | null {
    if (this.fingers.size !== 2) return null
    const [a, b] = [...this.fingers.values()] as [Point, Point]
    return { distance: Math.hypot(a.x - b.x, a.y - b.y), middle: { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 } }
  }
}
