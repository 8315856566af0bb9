import type { BaseBoardViewScene } from '../../../generated/scenes'
import { ConfigUIDepth } from '../../declarations/depths'
import { PublicClass } from '../../declarations/PublicClass'
import { clock } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { GetLoginBackdrop, ShowBackdrop } from '../login_backdrop'

/** By then the board has been drawn. */
const SPLASH_DELAY = 100

export interface BaseBoardView extends BaseBoardViewScene {}
/** The picture below the screens of the login. */
export class BaseBoardView extends H5BaseView {
  constructor() {
    super('BaseBoardView')
    this.depth = ConfigUIDepth.UI_BASE_BOARD
  }

  override InitUI(): void {
    ShowBackdrop(this.bg, GetLoginBackdrop())
    clock.once(SPLASH_DELAY, this, () => PublicClass.PlatformAdapter.CloseFlashScreen())
  }
}
