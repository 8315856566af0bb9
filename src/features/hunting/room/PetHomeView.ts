/*
 * Keeps a wandering figure for each kept animal whose config exists, and opens the room's other
 * windows. UpdateView compares the kept animals with the figures from the last call: matches are
 * carried over, new ones are built, and what remains is destroyed.
 */
import type { PetHomeViewScene } from '../../../../generated/scenes'
import { ConfigUIDepth } from '../../../declarations/depths'
import { HuntWord } from '../../../declarations/features/hunting'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { data, FitPlace, OpenHelp, Write } from '../screen_parts'
import { GetPetConfig } from '../tables'
import { OpenWindow } from '../windows'
import { Wanderer } from './Wanderer'

export interface PetHomeView extends PetHomeViewScene {}

/** The paddock in which the kept animals wander. */
export class PetHomeView extends H5BaseView {
  /** By type and slot. */
  private animals = new Map<string, Wanderer>()

  constructor() {
    super('PetHomeView')
    this.depth = ConfigUIDepth.UI_MID
  }

  override InitUI(): void {
    FitPlace(this, this.img_bg)
    Write(this.lbl_title, HuntWord.Room)
    Write(this.lbl_empty, HuntWord.RoomEmpty)
    this.Tap(this.btn_detail, () => OpenWindow('pet_list_detail_view'))
    this.Tap(this.btn_upgrade, () => OpenWindow('pet_home_upgrade_view'))
    this.Tap(this.btn_tip, () => OpenHelp('QT_PET_HOME_VIEW'))
    this.Tap(this.btn_return, this.CloseView)
    this.UpdateView()
  }

  /** Those that stay go on as they were. */
  UpdateView(): void {
    const before = this.animals
    this.animals = new Map()
    for (const { animal_type, hole_index, item_info } of data().GetKeptPets()) {
      if (!GetPetConfig(item_info.item_id)) continue
      // The animal's id is part of the key, so a slot that gets another animal also gets a new
      // figure: type 1, slot 2 and id 305 make "1,2,305".
      const key = [animal_type, hole_index, item_info.item_id].join()
      const animal = before.get(key) ?? new Wanderer(item_info.item_id, animal_type, this.box_animals)
      // What is still in `before` after the loop belongs to no kept animal and is destroyed.
      before.delete(key)
      this.animals.set(key, animal)
      this.box_animals.add(animal)
    }
    for (const gone of before.values()) gone.destroy()
    this.img_empty.visible = this.animals.size === 0
  }
}
