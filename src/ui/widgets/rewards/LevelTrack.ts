import { SetLabelString } from '../../../core/text/LabelStyle'
import { assign, type Label, type Picture } from '../../../engine'

/** The members of a `levelTrack` of the scene kit. */
export interface LevelTrack {
  img_line_up: Picture
  img_line_down: Picture
  img_badge: Picture
  lb_need: Label
}

/** The levels that a row and its neighbours need. The line ends where there is no neighbour. */
export type TrackLevels = readonly [above: number | undefined, own: number | undefined, below: number | undefined]

/** Of a row's ground while its level is out of reach. */
export const UNREACHED_ALPHA = 0.55

const LineSkin = (is_filled: boolean) => `gift_package/${is_filled ? 'progress1_bar' : 'progress1'}.png`

/** Fills the line as far as the player has come. A row without a level shows none of it. */
export function ShowLevelTrack(track: LevelTrack, [above, own, below]: TrackLevels, level: number): void {
  const is_shown = own !== undefined
  const is_reached = is_shown && level >= own
  track.img_badge.visible = is_shown
  track.img_badge.skin = `gift_package/${is_reached ? 'bg_active' : 'bg_no_active'}.png`
  SetLabelString(track.lb_need, own ?? '')
  assign(track.img_line_up, { visible: is_shown && above !== undefined, skin: LineSkin(is_reached) })
  assign(track.img_line_down, {
    visible: is_shown && below !== undefined,
    skin: LineSkin(is_reached && level >= (below ?? 0)),
  })
}
