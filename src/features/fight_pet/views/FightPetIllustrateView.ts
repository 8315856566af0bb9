import type {
  FightPetIllustrateViewIllustrateListCell,
  FightPetIllustrateViewScene,
} from '../../../../generated/scenes'
import { ConfigUIDepth } from '../../../declarations/depths'
import { PetWord, RewardStatus } from '../../../declarations/features/pets'
import { Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { ShowDot } from '../../../ui/ShowDot'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import { data, ShowPetCell, ShowPetName, Word } from './screen_parts'

const COLUMNS = 4

/** A line of the codex under the heading of its color. */
interface Shelf {
  color: number
  pet_ids: number[]
  /** All of its color. */
  kin: number[]
}

/** The best color first. */
function GetShelves(): Shelf[] {
  const pets = Object.values(data().GetFightPetListConfig())
  const colors = [...new Set(pets.map(pet => pet.color))].sort((a, b) => b - a)
  return colors.flatMap(color => {
    const kin = pets.filter(pet => pet.color === color).map(pet => pet.pet_id)
    const length = Math.ceil(kin.length / COLUMNS)
    return Array.from({ length }, (_, line) => ({
      color,
      kin,
      pet_ids: kin.slice(line * COLUMNS, (line + 1) * COLUMNS),
    }))
  })
}

export interface FightPetIllustrateView extends FightPetIllustrateViewScene {}
/** Every kind of pet by its color; those that the player has never had are gray. */
export class FightPetIllustrateView extends H5BaseView {
  constructor() {
    super('FightPetIllustrateView')
    this.depth = ConfigUIDepth.UI_UP
    this.is_need_black_bg = this.is_need_close_bg = true
  }

  override InitUI(): void {
    this.illustrate_list.render = new Handler(this, this.ShowShelf)
    this.illustrate_list.items = GetShelves()
    this.Tap(this.btn_close, this.CloseView)
  }

  UpdateView(): void {
    this.illustrate_list.refresh()
  }

  private ShowShelf(cell: FightPetIllustrateViewIllustrateListCell<Shelf>): void {
    const { color, pet_ids, kin } = cell.item
    const collected = kin.filter(pet_id => data().GetIllustrateStatus(pet_id) !== undefined)
    cell.child('img_quality').skin = `rsl_frame/quality_bg${color}.png`
    WriteInRow(cell, 'lab_quality', data().GetQualityNameByColor(color))
    WriteInRow(cell, 'lab_count', Word(PetWord.OutOf, collected.length, kin.length))
    for (const [i, place] of cell.child('pets').children.entries()) {
      const pet_id = pet_ids[i]
      place.visible = !!pet_id
      if (!pet_id) continue
      const [holder, name] = [place.child('holder'), place.child('name')]
      ShowPetCell(this, holder, pet_id).SetGray(!collected.includes(pet_id))
      ShowDot(holder, data().GetIllustrateStatus(pet_id) === RewardStatus.RS_CAN_GET)
      ShowPetName(name, pet_id)
    }
  }
}
