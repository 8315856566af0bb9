import { type FacadeRow, FarmWord } from '../../../declarations/features/farm'
import type { ManorGood } from '../../../declarations/features/manor'
import { PublicClass } from '../../../declarations/PublicClass'
import { inks, outlines } from '../../../declarations/presentation'
import { addPress, assign, type Button, Label, Picture, type UiNode, type With } from '../../../engine'
import { WriteWithin } from '../../../ui/layout/FitText'
import { SetIcon } from '../../../ui/resources/Icon'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import { GetWords } from './farm_table'

/** What several screens of the farm use. */

export const PRESS_TIME = 50

export const ctrl = () => PublicClass.ManorCtrl.GetInstance()
export const data = () => ctrl().GetData()

export const HasPrice = (price: ManorGood | undefined): price is ManorGood => !!price && price[0] > 0 && price[1] > 0

/** Whether the building that a facade waits for is still too low. */
export const IsTooEarly = ([, , , [building, level]]: FacadeRow): boolean =>
  (data().GetBuildingLevelList()[building] ?? 0) < level

/** A button that unlocks a facade, or tells the level that it waits for. */
export function ShowUnlockButton(
  button: With<{ lb_caption: Label }, Button>,
  row: FacadeRow,
  caption = GetWords(FarmWord.Unlock),
): void {
  button.disabled = IsTooEarly(row)
  WriteInRow(button, 'lb_caption', button.disabled ? GetWords(FarmWord.NeedsLevel, row[3][1]) : caption)
}

/** The bubble over a locked land or part. A visitor sees no price in it, only a lock. */
export function CreateUnlockTip(price: ManorGood | null): UiNode {
  const tip = assign(new Picture(), {
    name: 'unlock_tip',
    skin: 'manor_farm/kuang3.png',
    width: 111,
    height: 135,
  })
  if (!price)
    return tip.add(
      assign(new Picture(), { skin: 'rsl_img/lock.png', centerX: 0, centerY: -12, scaleX: 1.5, scaleY: 1.5 }),
    )
  const icon = assign(new Picture(), { name: 'img_item', x: 13, y: 9, width: 86, height: 86 })
  const count = assign(new Label(), { name: 'lab_num', x: 13, y: 78, width: 86, height: 24, size: 28 })
  assign(count, { align: 'right', valign: 'middle', color: inks.onDark, stroke: 6, strokeColor: outlines.cell })
  SetIcon(icon, PublicClass.BagCtrl.GetInstance().GetItemIconById(price[0]))
  WriteWithin(count, GetWords(FarmWord.Count, price[1]))
  addPress(tip, PRESS_TIME)
  return tip.add(icon).add(count)
}
