import type { FightPetIllustrateViewScene } from '../../../../generated/scenes'
import { ConfigUIDepth } from '../../../declarations/depths'
import { PetWord, RewardStatus } from '../../../declarations/features/pets'
import { type Cell, Handler, type Label, type UiNode, type With } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { ShowDot } from '../../../ui/ShowDot'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import { data, ShowPetCell, ShowPetName, Word } from './screen_parts'

const COLUMNS = 4

/** Its reward can be claimed. */
const IsWaiting = (pet_id: number): boolean => data().GetIllustrateStatus(pet_id) === RewardStatus.RS_CAN_GET

export interface FightPetIllustrateView extends FightPetIllustrateViewScene {}
/** Every kind of pet by its color, the best first; those that the player has never had are gray. */
export class FightPetIllustrateView extends H5BaseView {
  constructor() {
    super('FightPetIllustrateView')
    this.depth = ConfigUIDepth.UI_UP
    this.is_need_black_bg = this.is_need_close_bg = true
  }

  override InitUI(): void {
    this.UpdateView()
    this.Tap(this.btn_close, this.CloseView)
    const { illustrate_panel: panel } = this
    // The red dot that led here means the first that waits. If that is in sight, the codex begins at its top.
    const [begin = 0] = panel.child('shelves').children.flatMap(shelf => {
      const pets = shelf.child('pets')
      const place = pets.cellAt((pets.items as number[]).findIndex(IsWaiting))
      if (!place) return []
      return place.toNode(0, place.height, panel).y > panel.height ? shelf.y + place.y : 0
    })
    panel.scrollY.value = begin
  }

  UpdateView(): void {
    const pets = Object.values(data().GetFightPetListConfig())
    const colors = [...new Set(pets.map(pet => pet.color))].sort((a, b) => b - a)
    for (const [i, shelf] of this.illustrate_panel.child('shelves').children.entries()) {
      const color = colors[i]
      shelf.visible = color !== undefined
      if (color === undefined) continue
      const kin = pets.filter(pet => pet.color === color).map(pet => pet.pet_id)
      const collected = kin.filter(pet_id => data().GetIllustrateStatus(pet_id) !== undefined)
      shelf.child('img_quality').skin = `rsl_frame/quality_bg${color}.png`
      WriteInRow(shelf, 'lab_quality', data().GetQualityNameByColor(color))
      WriteInRow(shelf, 'lab_count', Word(PetWord.OutOf, collected.length, kin.length))
      const list = shelf.child('pets')
      list.rows = Math.ceil(kin.length / COLUMNS)
      list.render = new Handler(this, this.ShowPet)
      list.items = kin
    }
  }

  private ShowPet(place: With<{ holder: UiNode; name: Label }> & Cell<number>): void {
    const [pet_id, holder] = [place.item, place.child('holder')]
    const status = data().GetIllustrateStatus(pet_id)
    ShowPetCell(this, holder, pet_id).SetGray(status === undefined)
    ShowDot(holder, IsWaiting(pet_id))
    ShowPetName(place.child('name'), pet_id)
  }
}
