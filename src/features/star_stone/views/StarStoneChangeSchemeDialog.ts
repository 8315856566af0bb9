/*
 * Shows a row for each scheme with its map, name and state, and leads from there to a switch or a
 * new name. Rows are drawn from the data by index, not from the list's item, so UpdateView has to
 * run again after a change. A switch is asked for first and then left to the controller; nothing
 * here marks the new scheme before the data does.
 */
import type {
  StarStoneChangeSchemeDialogSchemeChangeListCell as SchemeCell,
  StarStoneChangeSchemeDialogScene,
} from '../../../../generated/scenes'
import { CountExtra, type StarMapConfig } from '../../../declarations/features/star_maps'
import { ExtraAttrType, StarWord } from '../../../declarations/features/star_stones'
import { Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { ShowQualityName } from '../../../ui/QualityName'
import { SetIcon } from '../../../ui/resources/Icon'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import { Ask } from '../../../ui/windows/Ask'
import type { StarStoneSchemeInfo } from '../records'
import type { StarStoneCtrl } from '../StarStoneCtrl'
import type { StarStoneData } from '../StarStoneData'
import { QualityFrame, Say, Word } from '../widgets/screen_parts'

export interface StarStoneChangeSchemeDialog extends StarStoneChangeSchemeDialogScene {}

/** The schemes, to switch to one or to rename it. */
export class StarStoneChangeSchemeDialog extends H5BaseView {
  constructor(
    private readonly ctrl: StarStoneCtrl,
    private readonly data: StarStoneData,
  ) {
    super('StarStoneChangeSchemeDialog')
  }

  override OnDisplay(): void {
    this.scheme_change_list.render = new Handler(this, this.ShowScheme)
    this.UpdateView()
  }

  UpdateView(): void {
    this.scheme_change_list.items = [...this.data.GetAllSchemeList()]
  }

  private ShowScheme(cell: SchemeCell, index: number): void {
    const row = cell.child('btn_bg')
    const scheme = this.data.GetSchemeInfoByIndex(index)
    // A scheme or map that isn't found leaves the row with empty texts and quality 0 instead of
    // failing.
    const map = this.data.GetSchemeMap(scheme)
    row.child('img_used').visible = index === this.data.GetCurSchemeId()
    SetIcon(row.child('img_scheme_icon'), map?.icon_path ?? '')
    SetIcon(row.child('img_quality'), QualityFrame(map?.quality ?? 0))
    WriteInRow(row, 'lab_scheme_name', this.data.GetSchemeName(index))
    ShowQualityName(row.child('lab_map_name'), map?.quality ?? 0, 22, map?.name ?? '')
    WriteInRow(row, 'lab_active_status', scheme && map ? this.GetStatus(scheme, map) : '')
    this.Tap(row, () => this.Choose(index))
    this.Tap(cell.child('btn_change_name'), () => this.ctrl.OpenChangeNameDialog(index))
  }

  /**
   * The status depends on the kind of extra: earned or not for a threshold, empty for none, and
   * otherwise the filled holes out of all. Three stones in a map of six holes read "3/6", as key 0
   * marks an empty hole and is filtered out.
   */
  private GetStatus(scheme: StarStoneSchemeInfo, map: StarMapConfig): string {
    if (map.extra_attr_type === ExtraAttrType.Threshold)
      return Word(CountExtra(map, this.data.GetHoleLevels(scheme)) ? StarWord.StatusEarned : StarWord.StatusUnearned)
    if (map.extra_attr_type === ExtraAttrType.None) return ''
    return `${Word(StarWord.StonesSet)}${scheme.hole_list.filter(Boolean).length}/${map.hole_list.length}`
  }

  private Choose(index: number): void {
    // Indexes count from 0, while the question names the scheme from 1: index 0 is scheme 1.
    if (index === this.data.GetCurSchemeId()) Say(StarWord.SchemeInUse)
    else Ask(this, Word(StarWord.AskScheme, index + 1), () => this.ctrl.OnChangeSchemeReq(index))
  }
}
