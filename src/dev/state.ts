import { stage, UiNode } from '../engine'
import { registry } from '../registry'
import { UICreater } from '../ui/base/UICreater'
import { MAIN, shownBelow, upFrom } from './shown'

/** Every plain value by its path. */
export type State = Record<string, unknown>

/** They serve the page and the session: files, pools, storage and connections outlast a role on purpose. */
const SERVICES: (keyof typeof registry)[] = [
  'CookieWrapper',
  'GameNet',
  'GridPoolManager',
  'LoginHelper',
  'SelectServerCtrl',
  'SoundManager',
  'SysInfoCtrl',
  'UICreater',
  'UIResourceManager',
  'UserInfo',
]

function collect(value: unknown, path: string, state: State, above: unknown[]): void {
  if (value === undefined || value === null || typeof value === 'function') return
  if (typeof value !== 'object') state[path] = value
  else if (!(value instanceof UiNode) && !above.includes(value)) {
    const entries = value instanceof Map ? [...value] : Object.entries(value instanceof Set ? [...value].sort() : value)
    for (const [key, part] of entries) collect(part, `${path}.${key}`, state, [...above, value])
  }
}

/** All that the controllers hold. */
export function stateOfControllers(): State {
  const state: State = {}
  const instances = Object.values(registry).map(entry => ('GetInstance' in entry ? entry.GetInstance() : entry))
  for (const [place, name] of Object.keys(registry).entries()) {
    const others = instances.filter((_, other) => other !== place)
    if (!SERVICES.some(service => service === name)) collect(instances[place], name, state, others)
  }
  return state
}

/** The texts and pictures on show, by the nearest widget that the main screen's scene names. */
export function stateOfStage(): State {
  const names = new Map(Object.entries(UICreater.GetOpenedView(MAIN) ?? {}).map(([name, member]) => [member, name]))
  const state: Record<string, string> = {}
  for (const node of shownBelow(stage)) {
    const { text, skin, gray } = node as { text?: string; skin?: string; gray?: boolean }
    if (!text && !skin) continue
    const widget = [...upFrom(node)].find(above => names.has(above))
    const name = names.get(widget) ?? 'others'
    // Activities take the bar's places in the order of their coming.
    const path = `stage.${name.startsWith('icon_activity_') ? `activity ${widget!.name}` : name}`
    state[path] = `${state[path] ?? ''}${text || skin}${gray ? ' (gray)' : ''}; `
  }
  return state
}

/** By the fields that differ, the first difference of each. A list counts as one field. */
export function differences(found: State, expected: State): Map<string, string> {
  const fields = new Map<string, string>()
  for (const path of Object.keys({ ...found, ...expected })) {
    const field = path.replace(/\.\d+.*/, '')
    if (Object.is(found[path], expected[path]) || fields.has(field)) continue
    fields.set(field, `${path} is ${found[path]}, not ${expected[path]}`)
  }
  return fields
}
