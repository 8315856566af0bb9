import { PublicClass } from '../declarations/PublicClass'
import { ModelType } from '../declarations/presentation'
import type { Picture, Skeleton } from '../engine'
import { AddDimSides } from '../ui/layout/DimSides'
import { ScreenAdaptation } from '../ui/layout/ScreenAdaptation'
import { SetIcon } from '../ui/resources/Icon'
import { HubPart, IsLowLevelDevice } from './Hub'

const BACKDROP = 'res/icon/mini_main_ui_icon/'
/** What the lower part reaches below the view; less where a notch has taken room. */
const RESERVE = 165
const RESERVE_NOTCH = 135
const NOTCH = 20
const BACKDROP_RISE = 140
const BACKDROP_HEIGHT = 1668

const SUNRISE = 6
const SUNSET = 19
export const IsDaylight = (hour = new Date().getHours()): boolean => hour >= SUNRISE && hour < SUNSET

/** The land behind everything, and where the parts of the screen hang. */
export class HubFrame extends HubPart {
  private sides: Picture | null = null

  /** The upper part hangs from the top of the usable screen, all else from its bottom. */
  AdaptationToScreen(): void {
    const { view } = this
    const [from, to] = ScreenAdaptation.GetScreenDesignPoints(view)
    if (!from || !to) return
    const height = to.y - from.y
    const bottom = height + (ScreenAdaptation.GetClientTopBorder() > NOTCH ? RESERVE_NOTCH : RESERVE)
    view.y += from.y
    view.height = height
    view.box_up.y = 0
    view.box_down.y = bottom
    view.img_bg.y = bottom - BACKDROP_RISE
    if (from.x < 0) this.CloseSides(height)
    Object.assign(view.menu_click_bg, { x: from.x, y: 0, width: to.x - from.x, height: bottom, visible: false })
  }

  ShowBackdrop(): void {
    const picture = `${BACKDROP}${IsDaylight() ? 'bg_light' : 'bg_night'}.png`
    SetIcon(this.view.img_bg, picture)
    SetIcon(this.sides, picture)
    if (!IsLowLevelDevice()) {
      PublicClass.ModelResMgr.GetInstance().CreateSpineModel('zjmbj03', ModelType.Item, this, this.OnScenery)
    }
  }

  /** On a wide screen nothing juts out of the column. */
  private CloseSides(height: number): void {
    const { view } = this
    this.sides = AddDimSides(view, { width: view.width, height: BACKDROP_HEIGHT })
    view.img_bg.clip = true
    for (const box of [view.box_up, view.box_down])
      box.clip = { x: 0, y: -height, width: view.width, height: 3 * height }
  }

  private OnScenery(scenery: Skeleton): void {
    if (!this.view.is_open) {
      scenery.destroy()
      return
    }
    scenery.depth = 2
    this.view.img_bg.add(scenery.moveTo(0, BACKDROP_HEIGHT))
    scenery.play(IsDaylight() ? 'stat' : 'stat2', true)
  }
}
