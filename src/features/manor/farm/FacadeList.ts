import type { ManorFarmViewElementListCell, ManorFarmViewScene } from '../../../../generated/scenes'
import { type FacadeRow, FarmWord } from '../../../declarations/features/farm'
import { FarmUnlockStatus } from '../../../declarations/features/manor'
import { Global } from '../../../declarations/Global'
import { type Button, Handler, type Label, multiply, type Picture, type UiNode, type With } from '../../../engine'
import { GetItemConfig } from '../../../role/ItemConfig'
import { OnTap } from '../../../ui/OnTap'
import { SetIcon } from '../../../ui/resources/Icon'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import { GetPartsDescriptor, GetPartsInfoConfigData, GetWords } from './farm_table'
import { ctrl, data, HasPrice, IsTooEarly, ShowUnlockButton } from './screen_parts'

const { FUS_LOCK, FUS_NEW_UNLOCK } = FarmUnlockStatus
const NOT_OWNED = multiply(0.78, 0.7, 0.62, 1)

/** The facades of the selected part, to try on and to buy. */
export class FacadeList {
  private select_facade_index = -1

  constructor(
    private readonly list: ManorFarmViewScene['element_list'],
    private readonly preview: (facade_index: number) => void,
  ) {
    list.render = new Handler(this, this.UpdateElementCell)
  }

  Show(part_index: number, facade_index: number): void {
    this.select_facade_index = facade_index
    this.list.items = GetPartsInfoConfigData(part_index)
    this.list.scrollTo(facade_index)
  }

  private UpdateElementCell(cell: ManorFarmViewElementListCell<FacadeRow>): void {
    const row = cell.item
    const [part, facade, , , , , , fashion] = row
    const status = data().GetFacadeStatus(part, facade)
    const is_unlocked = status !== FUS_LOCK
    const is_used = is_unlocked && data().GetManorFarmPartsInfo(part)?.facade_index === facade
    const descriptor = GetPartsDescriptor(part, facade)
    const [bg, buy] = [cell.child('bg'), cell.child('btn_buy')]
    bg.skin = `manor_farm/kuang${facade === this.select_facade_index ? 1 : 2}.png`
    bg.colors = is_unlocked ? null : NOT_OWNED
    SetIcon(bg.child('img_element'), descriptor?.icon ?? '')
    WriteInRow(bg, 'lb_score', `+${fashion}`)
    bg.child('img_tip').visible = !!descriptor
    bg.child('img_new').visible = status === FUS_NEW_UNLOCK
    cell.child('used_bg').visible = is_used
    WriteInRow(cell, 'lb_used', is_unlocked ? GetWords(is_used ? FarmWord.InUse : FarmWord.Unlocked) : '')
    buy.visible = !is_unlocked
    if (!is_unlocked) ShowPrice(buy, row)
    const open = () => ctrl().OpenManorFarmFacadeUnlickDialog({ is_unlocked, facade_cfg: row })
    this.SelectOnTap(bg, row)
    for (const node of [buy, bg.child('img_tip')]) this.SelectOnTap(node, row, open)
  }

  private SelectOnTap(node: UiNode, [part, facade]: FacadeRow, before?: () => void): void {
    OnTap(node, event => {
      event.stop()
      before?.()
      for (const seen of new Set([facade, this.select_facade_index]))
        if (data().GetFacadeStatus(part, seen) === FUS_NEW_UNLOCK) ctrl().OnFarmPartsFacadeCheckReq(part, seen)
      this.select_facade_index = facade
      this.preview(facade)
      this.list.refresh()
    })
  }
}

function ShowPrice(
  button: With<{ lb_caption: Label; img_money: Picture; lb_money: Label }, Button>,
  row: FacadeRow,
): void {
  const [item_id, num] = row[4]
  const icon = HasPrice(row[4]) && !IsTooEarly(row) ? GetItemConfig(item_id)?.icon : undefined
  ShowUnlockButton(button, row, icon === undefined ? undefined : '')
  SetIcon(button.child('img_money'), icon === undefined ? '' : `${Global.UIIconDirPath}item_36/${icon}.png`)
  WriteInRow(button, 'lb_money', icon === undefined ? '' : GetWords(FarmWord.Count, num))
}
