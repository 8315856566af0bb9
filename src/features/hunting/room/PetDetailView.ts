/*
 * Shows the room's slots grouped by animal type, with a summary of how many are taken and a sell
 * button in the rows. UpdateView refills the sections from the current data and can be run again
 * after a change, while InitUI sets up what stays the same. The view hands on to two other
 * windows: a row's button passes its slot to the sale window, and the attribute button passes
 * finished lines of text to the list.
 */
import type { PetDetailViewScene, PetChangePetViewListOldCell as SlotCell } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { HuntWord } from '../../../declarations/features/hunting'
import { assign, Handler } from '../../../engine'
import { CommonAttrUtil } from '../../../role/CommonAttrUtil'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import type { MiniPetInfo } from '../records'
import { ctrl, data, ShowAnimalRow, ShowTypeHeading, Write } from '../screen_parts'
import { GetWords } from '../tables'
import { OpenWindow } from '../windows'
import type { AttrListData } from './PetAttrListView'

const SECTION_GAP = 16

export interface PetDetailView extends PetDetailViewScene {}

/** Every slot of the room, type by type. */
export class PetDetailView extends H5BaseView {
  constructor() {
    super('PetDetailView')
  }

  override InitUI(): void {
    WriteInRow(this.btn_attrs, 'text', GetWords(HuntWord.AllAttributes))
    this.Tap(this.btn_attrs, this.OpenAttrList)
    this.UpdateView()
  }

  UpdateView(): void {
    const slots = data().GetHomeEquipAnimalConfig()
    // Counts of 3, 2 and 1 give 6 slots in all.
    const all_slots = slots.reduce((sum, count) => sum + count, 0)
    Write(this.lbl_summary, HuntWord.KeptOfAll, data().GetKeptPets().length, all_slots)
    // A section's position in the box is its animal type.
    for (const [type, section] of this.box_sections.children.entries()) {
      const list = section.child('list')
      const items = ctrl().room.GetSlots(type)
      ShowTypeHeading(section.child('heading'), type)
      assign(list, { render: new Handler(this, this.ShowSlot), rows: items.length, items })
      section.visible = items.length > 0
      // Worked out after the list has its rows: a list at y 40 with a height of 200 gives 256.
      section.height = list.y + list.height + SECTION_GAP
    }
  }

  private ShowSlot(cell: SlotCell<MiniPetInfo | undefined>): void {
    const slot = cell.item
    const button = cell.child('animal').child('action')
    ShowAnimalRow(this, cell, slot)
    SetButtonTextIcon(button, Caption.SellSmall)
    // An empty slot is undefined here; the sale window closes itself when it gets none.
    this.Tap(button, () => OpenWindow('sell_pet_confirm_view', slot))
  }

  private OpenAttrList(): void {
    const attrs = CommonAttrUtil.GetInstance()
    const lines: AttrListData = ctrl()
      .room.GetAttrSums()
      .map(([type, value]) => [attrs.GetAttrName2(type), attrs.GetAttrValueShowStr(type, value)])
    OpenWindow('pet_attr_list_view', lines)
  }
}
