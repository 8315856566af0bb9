import { FramDefine } from '../../../declarations/features/farm'
import { Picture, UiNode } from '../../../engine'

const { FARM_GRID_SIZE, LOCAL_ZORDER, LOCAL_ZORDER_R } = FramDefine

/** The cells under a lifted part: green where it may stand, red where not. */
export class FarmLocateBox extends UiNode {
  /** Kept for the next part when this one needs fewer. */
  private readonly markers: Picture[] = []

  constructor() {
    super()
    this.anchorX = this.anchorY = 1
    this.rotation = FramDefine.FARM_GRID_BOX_ROTATION
    this.skewX = FramDefine.FARM_GRID_BOX_SKEWX
    this.visible = false
  }

  /** Takes the cells row by row. */
  Show(logic_width: number, is_free: boolean[]): void {
    this.width = logic_width * FARM_GRID_SIZE
    this.height = (is_free.length / logic_width) * FARM_GRID_SIZE
    while (this.markers.length < is_free.length) {
      this.markers.push(new Picture())
      this.add(this.markers.at(-1)!)
    }
    for (const [i, marker] of this.markers.entries()) {
      marker.visible = i < is_free.length
      marker.skin = `manor_farm/s_${is_free[i] ? 'g' : 'r'}.png`
      marker.moveTo((i % logic_width) * FARM_GRID_SIZE, Math.floor(i / logic_width) * FARM_GRID_SIZE)
    }
    this.depth = is_free.every(Boolean) ? LOCAL_ZORDER : LOCAL_ZORDER_R
    this.visible = true
  }
}
