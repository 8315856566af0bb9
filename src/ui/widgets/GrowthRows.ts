import type { Label, UiNode } from '../../engine'
import { WriteWithin } from '../layout/FitText'

/** Without a new value, at the top level for one, the row shows no arrow. */
export type Growth = readonly [name: string, old_value: string | number, new_value?: string | number]

/** Writes into a row's label of that name. */
export function WriteInRow(row: UiNode, name: string, text: string | number): void {
  WriteWithin(row.find(name) as Label, text)
}

/** Fills a `growthRow` of the kit. */
export function ShowGrowth(row: UiNode, [name, old_value, new_value]: Growth): void {
  WriteInRow(row, 'name', name)
  WriteInRow(row, 'old', old_value)
  WriteInRow(row, 'new', new_value ?? '')
  row.find('arrow')!.visible = new_value !== undefined
}

/** Fills `growthRows` from the top and hides those that are left over. */
export function ShowGrowths(rows: UiNode, growths: readonly Growth[]): void {
  for (const [i, row] of rows.children.entries()) {
    const growth = growths[i]
    row.visible = !!growth
    if (growth) ShowGrowth(row, growth)
  }
}
