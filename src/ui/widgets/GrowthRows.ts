import type { Label, Rows, UiNode, With } from '../../engine'
import { WriteWithin } from '../layout/FitText'

/** Without a new value, as at the top level, the row shows no arrow. */
export type Growth = readonly [name: string, old_value: string | number, new_value?: string | number]

/** Writes into a row's label of that name. */
export function WriteInRow<Name extends string>(
  row: With<Record<NoInfer<Name>, Label>>,
  name: Name,
  text: string | number,
): void {
  WriteWithin(row.child(name), text)
}

/** A `growthRow` of the kit. */
export type GrowthRow = With<{ name: Label; old: Label; arrow: UiNode; new: Label }>

export function ShowGrowth(row: GrowthRow, [name, old_value, new_value]: Growth): void {
  WriteInRow(row, 'name', name)
  WriteInRow(row, 'old', old_value)
  WriteInRow(row, 'new', new_value ?? '')
  row.child('arrow').visible = new_value !== undefined
}

/** Fills `growthRows` from the top and hides those that are left over. */
export function ShowGrowths(rows: Rows<GrowthRow>, growths: readonly Growth[]): void {
  for (const [i, row] of rows.children.entries()) {
    const growth = growths[i]
    row.visible = !!growth
    if (growth) ShowGrowth(row, growth)
  }
}
