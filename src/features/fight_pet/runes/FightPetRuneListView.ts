/*
 * Lists the runes of the bag and puts the selected one into the hole given by SetSubData.
 * UpdateView fills the list, whose renderer UpdateItemCell draws each cell and ties its button to
 * that rune's key. Two more buttons lead to the altar and to the exploration, where more runes are
 * found.
 */
import type { FightPetRuneListViewBoxListCell, FightPetRuneListViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { RuneWord } from '../../../declarations/features/pet_exploration'
import { NONE, PetReqType } from '../../../declarations/features/pets'
import { IconType } from '../../../declarations/IconType'
import { PublicClass } from '../../../declarations/PublicClass'
import { Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { UICreater } from '../../../ui/base/UICreater'
import { WriteWithin } from '../../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import type { FightPetRuneBagItem } from '../records'
import { ctrl, data, Word } from '../views/screen_parts'
import { ChangeOf, ReadRune, type RuneHole, ShowRuneCell, WriteSkillName } from './rune_parts'

export interface FightPetRuneListView extends FightPetRuneListViewScene {}
/** The runes of the bag, of which one goes into a hole. */
export class FightPetRuneListView extends H5BaseView {
  private hole: RuneHole = { pet_index: NONE, hole_index: 0 }

  constructor() {
    super('FightPetRuneListView')
  }

  /**
   * Only kept here; the hole is read when a rune is selected.
   */
  SetSubData(hole: RuneHole): void {
    this.hole = hole
  }

  override InitUI(): void {
    WriteWithin(this.lab_desc, Word(RuneWord.ListHint))
    SetButtonTextIcon(this.btn_compose, Caption.CombineRunes)
    SetButtonTextIcon(this.btn_more, Caption.GetMore)
    this.Tap(this.btn_compose, () => ctrl().OpenRuneComposeView())
    this.Tap(this.btn_more, this.FindMore)
    this.box_list.render = new Handler(this, this.UpdateItemCell)
    this.UpdateView()
  }

  UpdateView(): void {
    // A new array each time, so the list does not share the one that the data keeps.
    this.box_list.items = [...data().GetRuneItemList()]
    this.box_empty.visible = this.box_list.items.length === 0
  }

  private UpdateItemCell(cell: FightPetRuneListViewBoxListCell<FightPetRuneBagItem>): void {
    const { item_key, item_info } = cell.item
    const { attrs, skills } = ReadRune(item_info)
    ShowRuneCell(this, cell.child('box_item'), item_info)
    // A cell has room for two attributes and two skills. What is missing is written as empty text,
    // so a cell used again does not keep the words of its former rune: with one skill,
    // lab_effect_2 goes blank.
    for (const n of [1, 2] as const) {
      const [attr, skill] = [attrs[n - 1], skills[n - 1]]
      WriteInRow(cell, `lab_attr_${n}`, attr?.list_text ?? '')
      WriteSkillName(cell.child(`lab_effect_${n}`), skill?.plain_name ?? '', skill?.color)
    }
    WriteInRow(cell.child('btn_select'), 'text', Word(RuneWord.Wear))
    // Tied anew at each drawing, since the cell may hold another rune by then.
    this.Tap(cell.child('btn_select'), () => this.PutOn(item_key))
  }

  /**
   * A locked hole ends it without a request. Otherwise request and closing go to Send together, so
   * the window closes only if the request is made.
   */
  private PutOn(item_key: number): void {
    const { pet_index, hole_index } = this.hole
    if (!data().IsRuneHoleUnlock(pet_index, hole_index)) return
    ChangeOf(this.hole).Send(() => {
      ctrl().CSPetReq(PetReqType.PRT_RUNE_PUTON, pet_index, hole_index, item_key)
      this.CloseView()
    })
  }

  /** Holes open before the exploration does. The pets' own screens would lie over it. */
  private FindMore(): void {
    if (!PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.Explore, true)) return
    // Closing comes first, so that it cannot take the exploration along.
    UICreater.CloseOtherView()
    ctrl().OpenExploreBaseView()
  }
}
