import { FunctionRemindType } from '../declarations/FunctionRemindType'
import { FindWidget, FunctionRemindCtrl, IMAGE } from '../main/remind/FunctionRemindCtrl'
import { remind_table } from '../main/remind/remind_table'

const DOTS = Object.entries(remind_table).map(([kind, config]) => ({
  kind: Number(kind),
  name: FunctionRemindType[Number(kind)]!,
  config,
}))

export const DOT_NAMES = DOTS.map(({ name }) => name)

/** The keys of the screens and windows that carry red dots, but for the main screen. */
export const DOT_PLACES = new Set(
  DOTS.flatMap(({ config }) => {
    if (config.sort === 'main') return []
    return config.sort === 'view' ? [config.view_key] : [config.tab_view_key]
  }),
)

const placed = () => DOTS.filter(({ config }) => FindWidget(config))

/** The red dots whose widgets are there now, lit or not. */
export const listPlacedDots = (): string[] => placed().map(({ name }) => name)

/** The red dots that their checks would now draw otherwise. They are right afterwards. */
export function findStaleDots(): string[] {
  const reminds = FunctionRemindCtrl.GetInstance()
  // Those that were asked for get their turn, one a frame.
  for (const _ of DOTS) reminds.Update()
  return placed().flatMap(({ kind, name, config }) => {
    const isLit = () => !!FindWidget(config)!.find(IMAGE)?.visible
    const was_lit = isLit()
    reminds.CheckRemindForce(kind)
    return was_lit === isLit() ? [] : [`${name} ${was_lit ? 'stays' : 'is missing'}`]
  })
}
