import { assign, Picture, type Point } from '../../../engine'
import { ScreenAdaptation } from '../../../ui/layout/ScreenAdaptation'
import { AddSides } from '../../../ui/layout/Sides'
import { SetIcon } from '../../../ui/resources/Icon'
import { CommonBGView } from '../../../ui/windows/CommonBGView'
import { ICONS } from '../widgets/screen_parts'

const SKIN = `${ICONS}/night.png`
/** Just above the dark backdrop. */
const NIGHT = { width: 750, height: 1334, depth: -99 } satisfies Partial<Picture>

/** The main screen hides behind this window, so it stands under the night sky. */
export class StarStoneWindow extends CommonBGView {
  override InitUI(): void {
    super.InitUI()
    const night = assign(new Picture(), NIGHT)
    this.add(night)
    SetIcon(night, SKIN)
    const [from, to] = ScreenAdaptation.GetScreenSpecialPoints(this) as [Point, Point]
    const scale = (to.y - from.y) / NIGHT.height
    night.scaleTo(scale).moveTo((from.x + to.x - NIGHT.width * scale) / 2, from.y)
    AddSides(night, SKIN)
  }
}
