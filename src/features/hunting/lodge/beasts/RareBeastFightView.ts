/*
 * Draws the fighting holes and, below them, the list of owned beasts. `UpdateView` reads
 * everything afresh from the shared hunting data: it pairs each box with the hole of the same
 * index, then hands the beasts to the list, which draws its cells through `ShowBeast`. A tap on a
 * filled hole or on a beast's item goes to the lodge controller, which opens the info window and
 * clears the mark as new.
 */
import type {
  RareBeastFightViewListBeastsCell as BeastCell,
  RareBeastFightViewScene,
} from '../../../../../generated/scenes'
import { LodgeWord } from '../../../../declarations/features/lodge'
import { Handler, type UiNode } from '../../../../engine'
import { ItemCommonInfo } from '../../../../role/ItemCommonInfo'
import { H5BaseView } from '../../../../ui/base/H5BaseView'
import { WriteLines, WriteWithin } from '../../../../ui/layout/FitText'
import { ShowQualityName } from '../../../../ui/QualityName'
import { SetIcon } from '../../../../ui/resources/Icon'
import { ShowDot } from '../../../../ui/ShowDot'
import { WriteInRow } from '../../../../ui/widgets/GrowthRows'
import { AnimalActor } from '../../Actor'
import type { HuntingRareBeastInfo } from '../../records'
import { cells, ctrl, data } from '../../screen_parts'
import { GetBasicConfig, GetPetConfig } from '../../tables'
import { GetShare, GetStarsSkin, Say } from '../parts'
import { GetBeastStep } from './beast_steps'

const [HOLE_NAME_SIZE, CELL_NAME_SIZE] = [22, 20]

type Hole = RareBeastFightViewScene['box_holes']['children'][number]

/**
 * Merges with the class below, so the scene's children are typed on `this` without being declared
 * as fields.
 */
export interface RareBeastFightView extends RareBeastFightViewScene {}

/** The three beasts that fight, above all that are tamed. */
export class RareBeastFightView extends H5BaseView {
  constructor() {
    super('RareBeastFightView')
  }

  override InitUI(): void {
    this.list_beasts.render = new Handler(this, this.ShowBeast)
    for (const box of this.box_holes.children) WriteInRow(box, 'empty', Say(LodgeWord.Deploy))
    WriteWithin(this.lbl_title, Say(LodgeWord.MyBeasts))
    WriteLines(this.lbl_none, Say(LodgeWord.NoBeasts))
    this.UpdateView()
  }

  UpdateView(): void {
    for (const [hole, box] of this.box_holes.children.entries()) {
      // An empty hole holds an id that matches no beast, so `ShowHole` receives undefined and
      // draws the box as empty.
      this.ShowHole(box, data().GetRareBeastByID(data().rare_beast_fight_list[hole] ?? 0))
    }
    this.box_none.visible = data().rare_beast_list.length === 0
    // A copy, so that the list does not hold the very array that later beasts are pushed into.
    this.list_beasts.items = [...data().rare_beast_list]
  }

  private ShowHole(box: Hole, beast: HuntingRareBeastInfo | undefined): void {
    const id = beast?.rare_beast_id ?? 0
    const { name = '', quality = 0 } = GetPetConfig(id) ?? {}
    box.child('empty').visible = !beast
    ShowQualityName(box.child('name'), quality, HOLE_NAME_SIZE, name)
    SetIcon(box.child('stars'), beast ? GetStarsSkin(beast.star) : '')
    ShowModel(box.child('stand'), id)
    if (beast) this.Tap(box, () => ctrl().lodge.OpenRareBeastInfoView(id))
    else box.off('tap', this)
  }

  private ShowBeast(cell: BeastCell<HuntingRareBeastInfo>): void {
    const { rare_beast_id: id, star, chip, level } = cell.item
    const { name = '', quality = 0 } = GetPetConfig(id) ?? {}
    // Undefined where the table has no row for this level. The label then shows the chips alone: 7
    // chips read "7/10" with a need of 10, and "7" without one.
    const need = GetBasicConfig('rare_beast').upgrade_info[quality]?.[level]?.[0]
    ShowQualityName(cell.lbl_name, quality, CELL_NAME_SIZE, name)
    SetIcon(cell.img_stars, GetStarsSkin(star))
    cell.img_fights.visible = data().rare_beast_fight_list.includes(id)
    cell.lbl_new.visible = data().rare_beast_remind_list.has(id)
    cell.bar_chips.value = GetShare(chip, need ?? 0)
    WriteWithin(cell.lbl_chips, need === undefined ? chip : `${chip}/${need}`)
    const grid = cells().ShowItem(this, cell.box_item, ItemCommonInfo.CreateItemInfo(id, 0))
    grid?.bindClickEvent(() => ctrl().lodge.OpenRareBeastInfoView(id))
    ShowDot(cell.box_item, GetBeastStep(cell.item).is_ready)
  }
}

/** One that stands there already stays. */
function ShowModel(stand: UiNode, id: number): void {
  const [shown] = stand.children as AnimalActor[]
  // Redraws are frequent, and keeping the same actor spares its animation a restart.
  if (shown?.pet_id === id) return
  // The old actor goes before the new one is added, so the stand holds one at most. With id 0 it
  // stays empty.
  shown?.destroy()
  if (!id) return
  const { scale, pos_x = 0, pos_y = 0 } = GetBasicConfig('rare_beast').rare_beast_model_fix[id] ?? {}
  // `||` also turns a configured scale of 0 into 1, which a default in the destructuring would not
  // do.
  const actor = new AnimalActor(id).moveTo(pos_x, pos_y).scaleTo(scale || 1)
  actor.FaceTo(pos_x + 1)
  actor.body.Play('stat')
  stand.add(actor)
}
