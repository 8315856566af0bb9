/*
 * Puts the chosen tool's current aptitudes beside its freshly rolled ones and sends the requests
 * that reroll them or take the new set. Each redraw reads the shared hunting data, and the
 * currency switch held in the view decides both the price shown and the price checked. A roll and
 * an acceptance go out as the same operation and differ only in their flags. Nothing is changed
 * locally: the boxes follow what the data holds at the next redraw.
 */
import type { PetToolsAptitudeViewScene } from '../../../../../generated/scenes'
import { Caption } from '../../../../declarations/captions'
import { HUNTING_OPT_TYPE } from '../../../../declarations/features/hunting'
import { LodgeWord } from '../../../../declarations/features/lodge'
import { WriteLines, WriteWithin } from '../../../../ui/layout/FitText'
import { ShowQualityName } from '../../../../ui/QualityName'
import { SetButtonTextIcon } from '../../../../ui/resources/Icon'
import { CheckCost, ShowCost, ShowStock } from '../../../../ui/widgets/CostLine'
import { WriteInRow } from '../../../../ui/widgets/GrowthRows'
import { Request } from '../../ProtocalHunting'
import type { HuntingBuildingWashAttr } from '../../records'
import { data } from '../../screen_parts'
import { GetAttrName, GetBasicConfig, GetHuntAttrValueShowStr, GetWords } from '../../tables'
import { Say } from '../parts'
import { PetToolsView } from './PetToolsView'

const VALUE_SIZE = 24

export interface PetToolsAptitudeView extends PetToolsAptitudeViewScene {}

/** Rerolls a tool's aptitudes. The new ones count only once the player takes them. */
export class PetToolsAptitudeView extends PetToolsView {
  /**
   * Kept in the view and not by tool, so choosing another tool leaves the currency as it was.
   */
  private use_gold = false

  constructor() {
    super('PetToolsAptitudeView')
  }

  override InitEvent(): void {
    for (const [box, title] of [
      [this.box_now, LodgeWord.WashNow],
      [this.box_new, LodgeWord.WashNew],
    ] as const) {
      WriteInRow(box, 'title', Say(title))
      WriteLines(box.child('none'), Say(LodgeWord.NoWash))
    }
    WriteWithin(this.lbl_shells, Say(LodgeWord.WithShells))
    SetButtonTextIcon(this.btn_wash, Caption.Reroll)
    SetButtonTextIcon(this.btn_accept, Caption.TakeNew)
    this.Tap(this.btn_wash, this.Wash)
    // Taking the new set has no cost check, and the gold flag stays 0 even while gold is ticked.
    this.Tap(this.btn_accept, () => this.Ask(0, 1))
    this.TapAnytime(this.btn_shells, () => {
      this.use_gold = !this.use_gold
      // The currency touches the tick and the price but not the shared head, so ShowTab is enough
      // and UpdateView is not needed.
      this.ShowTab()
    })
  }

  protected ShowTab(): void {
    const { wash_attrs, wash_new_attrs } = data().tools
    ShowStock(this.box_held0, GetBasicConfig('wash_attr_consume')[0][0])
    ShowStock(this.box_held1, GetBasicConfig('gold_id'))
    ShowCost(this.box_cost, ...this.GetCost(), this.btn_wash)
    this.img_tick.visible = this.use_gold
    ShowAptitudes(this.box_now, wash_attrs[this.tool])
    this.btn_accept.visible = ShowAptitudes(this.box_new, wash_new_attrs[this.tool])
    // Must follow the line that sets btn_accept.visible. Alone, the button is centred on half the
    // width; beside the other, on a quarter. For a width of 600 and a button of 200, x is 200 or
    // 50.
    this.btn_wash.x = this.width / (this.btn_accept.visible ? 4 : 2) - this.btn_wash.width / 2
  }

  private GetCost(): [item_id: number, num: number] {
    const [oil, gems] = GetBasicConfig('wash_attr_consume')
    // The two config entries differ in shape: oil is a whole [item, count] pair, while gems is a
    // bare count that still needs the gold item's id.
    return this.use_gold ? [GetBasicConfig('gold_id'), gems] : oil
  }

  private Wash(): void {
    if (!CheckCost(...this.GetCost(), GetWords(this.use_gold ? LodgeWord.NoShells : LodgeWord.NoOil))) return
    this.Ask(Number(this.use_gold), 0)
  }

  private Ask(use_gold: number, is_accepted: number): void {
    this.SendOnce(() => Request(HUNTING_OPT_TYPE.OT_BUILDING_WASH_ATTR, this.tool, use_gold, is_accepted))
  }
}

/** Tells whether there are any. */
function ShowAptitudes(box: PetToolsAptitudeViewScene['box_now'], aptitudes: HuntingBuildingWashAttr[] = []): boolean {
  const rows = box.child('rows')
  // The first entry speaks for the whole list. A missing list, an empty one and a negative first
  // id all hide the rows, while id 0 counts as a real attribute.
  rows.visible = (aptitudes[0]?.attr_id ?? -1) >= 0
  box.child('none').visible = !rows.visible
  for (const [line, row] of rows.children.entries()) {
    // Rows beyond the end of the list are written too, with id -1 and zeros, so they don't keep
    // the text of the tool shown before.
    const { attr_id = -1, attr_quality = 0, attr_value = 0 } = aptitudes[line] ?? {}
    WriteInRow(row, 'name', GetAttrName(attr_id))
    ShowQualityName(row.child('value'), attr_quality, VALUE_SIZE, GetHuntAttrValueShowStr(attr_id, attr_value))
  }
  return rows.visible
}
