import { Picture } from '../../../engine'
import { ScreenAdaptation } from '../../../ui/layout/ScreenAdaptation'
import { SetIcon } from '../../../ui/resources/Icon'
import { CommonBGView } from '../../../ui/windows/CommonBGView'
import { ICONS } from '../widgets/screen_parts'

/** Just above the dark backdrop. */
const NIGHT = { width: 750, height: 1334, depth: -99 }

/** The main screen hides behind this window, so it stands under the night sky. */
export class StarStoneWindow extends CommonBGView {
  override InitUI(): void {
    super.InitUI()
    const night = Object.assign(new Picture(), NIGHT)
    this.add(night)
    SetIcon(night, `${ICONS}/night.png`)
    ScreenAdaptation.ToBeBackground(night)
  }
}
