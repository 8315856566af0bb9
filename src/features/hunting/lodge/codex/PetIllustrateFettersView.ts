/*
 * Draws one row for each set of a book: its animals, its bonuses and a mark when it is complete.
 * SetSubData picks the book, UpdateView filters the table by it, and the list calls ShowSet for a
 * row, which calls ShowAnimal for each used slot. The state of an animal is read from
 * `illustrate_map`: no entry means not caught, status 1 means entered.
 */
import type {
  PetIllustrateFettersViewScene,
  PetIllustrateFettersViewListSetsCell as SetCell,
} from '../../../../../generated/scenes'
import { HUNTING_OPT_TYPE } from '../../../../declarations/features/hunting'
import { Handler, multiply } from '../../../../engine'
import { ItemCommonInfo } from '../../../../role/ItemCommonInfo'
import { H5BaseView } from '../../../../ui/base/H5BaseView'
import { WriteWithin } from '../../../../ui/layout/FitText'
import { ShowQualityName } from '../../../../ui/QualityName'
import { SetIcon } from '../../../../ui/resources/Icon'
import { ShowDot } from '../../../../ui/ShowDot'
import { ShowAttrRow } from '../../../../ui/widgets/AttrRows'
import { Request } from '../../ProtocalHunting'
import { cells, ctrl, data } from '../../screen_parts'
import { GetBasicConfig, GetPetConfig, type HuntingTable } from '../../tables'
import { OpenWindow } from '../../windows'

const NAME_SIZE = 20
const SILHOUETTE = multiply(0, 0, 0, 0.7)
const DIM = 0.55

export interface PetIllustrateFettersView extends PetIllustrateFettersViewScene {}

/** The sets of one book. A tap on a caught animal enters it. */
export class PetIllustrateFettersView extends H5BaseView {
  private type = 0

  constructor() {
    super('PetIllustrateFettersView')
  }

  SetSubData(type = 0): void {
    this.type = type
  }

  override InitUI(): void {
    // Set before the items, so that the first rows already have a renderer.
    this.list_sets.render = new Handler(this, this.ShowSet)
    this.UpdateView()
  }

  UpdateView(): void {
    this.list_sets.items = GetBasicConfig('illustrate_info').filter(([type]) => type === this.type)
  }

  private ShowSet({
    item,
    lbl_name,
    img_complete,
    box_animals,
    box_attrs,
  }: SetCell<HuntingTable['illustrate_info'][number]>): void {
    const [, all_animals, all_attrs, name] = item
    // Empty places in the table are dropped, so that count, scale and completeness rest on real
    // ids alone.
    const animals = all_animals.filter(Boolean)
    const attrs = all_attrs.filter(Boolean).slice(0, box_attrs.children.length)
    const entries = animals.map(id => data().illustrate_map.get(id))
    WriteWithin(lbl_name, name)
    // Caught isn't enough here: each animal must also be entered. The bonuses below lose their
    // grey as soon as all are caught.
    img_complete.visible = entries.every(entry => entry?.status === 1)
    const [animal] = box_animals.children
    // Shrinks the slots only when they don't fit. Four slots of 100 in a box of 300 get 0.75 and
    // stand at x 0, 75, 150 and 225; two keep their size and stand at 50 and 150, centred.
    const scale = Math.min(1, box_animals.width / (animals.length * animal!.width))
    for (const [place, slot] of box_animals.children.entries()) {
      slot.visible = place < animals.length
      slot.scaleTo(scale).x = box_animals.width / 2 + slot.displayWidth * (place - animals.length / 2)
      if (slot.visible) this.ShowAnimal(slot, animals[place]!)
    }
    for (const [line, row] of box_attrs.children.entries()) {
      row.visible = line < attrs.length
      if (row.visible) ShowAttrRow(row, attrs[line]!, 'GetAttrName')
    }
    // There is room for two.
    box_attrs.scaleTo(Math.min(1, 2 / attrs.length))
    box_attrs.gray = entries.includes(undefined)
    box_attrs.alpha = box_attrs.gray ? DIM : 1
  }

  private ShowAnimal(slot: SetCell['box_animals']['children'][number], id: number): void {
    const entry = data().illustrate_map.get(id)
    const { name = '', quality = 0 } = GetPetConfig(id) ?? {}
    const [holder, unknown] = [slot.child('holder'), slot.child('unknown')]
    const shape = unknown.child('shape')
    unknown.visible = !entry
    shape.colors = SILHOUETTE
    SetIcon(shape, ctrl().GetIcon(id))
    SetIcon(unknown.child('frame'), ctrl().GetFrame(quality))
    ShowQualityName(slot.child('name'), quality, NAME_SIZE, entry ? name : '???')
    const grid = cells().ShowItem(this, holder, entry && ItemCommonInfo.CreateItemInfo(id, 0))
    ShowDot(holder, !!entry && entry.status !== 1)
    grid?.bindClickEvent(() => {
      // Enters the animal if that is still to be done. The page opens at once, without waiting for
      // the answer.
      if (entry?.status !== 1) Request(HUNTING_OPT_TYPE.OT_ILLUSTRATE_ACTIVE, id)
      OpenWindow('pet_illstrate_details_view', id)
    })
  }
}
