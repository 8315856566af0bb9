import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { ModelType } from '../declarations/presentation'
import { assign, type Skeleton } from '../engine'
import { ProtocalLogin } from '../login/session/ProtocalLogin'
import { ScreenAdaptation } from '../ui/layout/ScreenAdaptation'
import { AddEnds, AddSides } from '../ui/layout/Sides'
import { SetIcon } from '../ui/resources/Icon'
import { HubPart, IsLowLevelDevice } from './Hub'

const BACKDROP = 'res/icon/mini_main_ui_icon/'
/** What the lower part reaches below the view; less on tall screens with a notch. */
const RESERVE = 165
const RESERVE_NOTCH = 135
const NOTCH = 20
const BACKDROP_RISE = 140
const BACKDROP_HEIGHT = 1668

const SUNRISE = 6
const SUNSET = 19
export const IsDaylight = (hour = new Date().getHours()): boolean => hour >= SUNRISE && hour < SUNSET

/** A new player's first session is bright. */
const IsBright = (): boolean => IsDaylight() || ProtocalLogin.GetInstance().is_create_role

/** The land behind everything, and where the parts of the screen hang. */
export class HubFrame extends HubPart {
  /** The upper part hangs from the top of the usable screen, all else from its bottom. */
  AdaptationToScreen(): void {
    const { view } = this
    const [from, to] = ScreenAdaptation.GetScreenDesignPoints(view)
    if (!from || !to) return
    const height = to.y - from.y
    const has_notch = !Global.FIT_HEIGHT && ScreenAdaptation.GetClientTopBorder() > NOTCH
    const bottom = height + (has_notch ? RESERVE_NOTCH : RESERVE)
    view.y += from.y
    view.height = height
    view.box_up.y = 0
    view.box_down.y = bottom
    view.img_bg.y = bottom - BACKDROP_RISE
    assign(view.menu_click_bg, { x: from.x, y: 0, width: to.x - from.x, height: bottom, visible: false })
  }

  ShowBackdrop(): void {
    const { img_bg, img_header, img_footer } = this.view
    const land = `${BACKDROP}${IsBright() ? 'bg_light' : 'bg_night'}`
    SetIcon(img_bg, `${land}.png`)
    AddSides(img_bg, `${land}_left.png`, `${land}_right.png`)
    AddEnds(img_bg, `${land}.png`)
    for (const beam of [img_header, img_footer]) AddSides(beam, beam.skin)
    if (IsLowLevelDevice()) return
    const films = [IsBright() ? 'stat' : 'stat2', ...(Global.FIT_HEIGHT ? ['beside'] : [])]
    for (const film of films) {
      PublicClass.ModelResMgr.GetInstance().CreateSpineModel('zjmbj03', ModelType.Item, this, (scenery: Skeleton) =>
        this.OnScenery(scenery, film),
      )
    }
  }

  private OnScenery(scenery: Skeleton, film: string): void {
    if (!this.view.is_open) {
      scenery.destroy()
      return
    }
    scenery.depth = 2
    this.view.img_bg.add(scenery.moveTo(0, BACKDROP_HEIGHT))
    scenery.play(film, true)
  }
}
