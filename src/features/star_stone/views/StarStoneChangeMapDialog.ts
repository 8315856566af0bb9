/*
 * Lists the owned maps as entries that unfold, and asks the player before a map is changed. The
 * list doesn't close on the player's consent: it waits until the data names another map for the
 * current scheme, so a lost request leaves it open for another try.
 */
import type { StarStoneChangeMapDialogScene } from '../../../../generated/scenes'
import { BaseEventType } from '../../../declarations/events'
import { StarWord } from '../../../declarations/features/star_stones'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { FitHeight } from '../../../ui/layout/FitHeight'
import { Ask } from '../../../ui/windows/Ask'
import type { StarStoneCtrl } from '../StarStoneCtrl'
import type { StarStoneData } from '../StarStoneData'
import { HeightOfMaps, MapInfoItem } from '../widgets/MapInfoItem'
import { Say, Word } from '../widgets/screen_parts'

export interface StarStoneChangeMapDialog extends StarStoneChangeMapDialogScene {}

/** The owned star maps. A tap unfolds one, with the button that puts it into the current scheme. */
export class StarStoneChangeMapDialog extends H5BaseView {
  constructor(
    private readonly ctrl: StarStoneCtrl,
    private readonly data: StarStoneData,
  ) {
    super('StarStoneChangeMapDialog')
  }

  /** What answers a change closes the list. The line may have lost it. */
  override InitEvent(): void {
    // Kept from before the change. Other news can refill the data too, and closes nothing while
    // the map is the same.
    const used = this.data.GetCurSchemeInfo()?.star_map_id
    this.Listen(BaseEventType.REFILLED, () => {
      const scheme = this.data.GetCurSchemeInfo()
      if (scheme && scheme.star_map_id !== used) this.CloseView()
    })
  }

  override OnDisplay(): void {
    const maps = this.data.GetOwnedMaps()
    for (const map of maps) {
      const entry = new MapInfoItem(map, this.IsInUse(map.star_map_id))
      this.Tap(entry.btn_select, () => this.Unfold(entry))
      this.Tap(entry.btn_use, () => this.Use(map.star_map_id))
      this.vbox.add(entry)
    }
    FitHeight(this, this.map_change_panel, HeightOfMaps(maps.length))
  }

  private IsInUse(map_id: number): boolean {
    return map_id === this.data.GetCurSchemeInfo()?.star_map_id
  }

  private Unfold(chosen: MapInfoItem): void {
    // Folds the other entries in the same pass, so at most one is open.
    for (const entry of this.vbox.children as MapInfoItem[]) entry.SetSelected(entry === chosen)
    // Its button may have come out below the panel's edge.
    const { scrollY, height } = this.map_change_panel
    // Scrolls down just far enough and never up. An entry at 500 with height 200 in a panel of 600
    // needs at least 500 + 200 - 600 = 100.
    scrollY.value = Math.max(scrollY.value, chosen.y + chosen.height - height)
  }

  private Use(map_id: number): void {
    // The map in use gets a message and no request.
    if (this.IsInUse(map_id)) Say(StarWord.MapInUse)
    else Ask(this, Word(StarWord.AskMap), () => this.ctrl.OnChangeStarMapReq(map_id))
  }
}
