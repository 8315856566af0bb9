import { FunctionRemindType } from '../declarations/FunctionRemindType'
import { FindWidget, FunctionRemindCtrl, IMAGE } from '../main/remind/FunctionRemindCtrl'
import { remind_table } from '../main/remind/remind_table'

/** The kinds of red dots whose widgets were met. */
export const met_dots = new Set<string>()

/** The red dots on show that their checks would draw otherwise. They are right afterwards. */
export function findStaleDots(): string[] {
  return Object.entries(remind_table).flatMap(([kind, config]) => {
    const [name, widget] = [FunctionRemindType[Number(kind)]!, FindWidget(config)]
    if (!widget) return []
    met_dots.add(name)
    const isLit = () => !!widget.child(IMAGE)?.visible
    const was_lit = isLit()
    FunctionRemindCtrl.GetInstance().CheckRemindForce(Number(kind))
    return was_lit === isLit() ? [] : [`the red dot ${name} ${was_lit ? 'stays' : 'is missing'}`]
  })
}
