import { UiNode } from '../engine'
import { registry } from '../registry'
import { UICreater } from '../ui/UICreater'
import { MAIN, shownBelow } from './shown'

/** Every plain value by its path. */
export type State = Record<string, unknown>

/** They serve the page and the session, and know nothing of a role. */
const SERVICES = /^(CookieWrapper|GameNet|GridPoolManager|SoundManager|UICreater|UIResourceManager|SysInfoCtrl|LoginHelper|SelectServerCtrl|UserInfo)$/

function collect(value: unknown, path: string, state: State, above: unknown[]): void {
  if (typeof value === 'function' || value instanceof UiNode || above.includes(value)) return
  if (typeof value !== 'object' || value === null) {
    if (value !== undefined && value !== null) state[path] = value
    return
  }
  const entries = value instanceof Map ? [...value] : Object.entries(value instanceof Set ? [...value] : value)
  for (const [key, part] of entries) collect(part, `${path}.${key}`, state, [...above, value])
}

/** All that the controllers hold. */
export function stateOfControllers(): State {
  const state: State = {}
  const instances = Object.entries(registry).map(([name, entry]): [string, unknown] => [
    name,
    'GetInstance' in entry ? entry.GetInstance() : entry,
  ])
  for (const [name, instance] of instances) {
    const others = instances.map(([, other]) => other).filter(other => other !== instance)
    if (!SERVICES.test(name)) collect(instance, name, state, others)
  }
  return state
}

/** The texts and pictures of the main screen, by the nearest widget with a name in its scene. */
export function stateOfHub(): State {
  const hub = UICreater.GetOpenedView(MAIN)!
  const names = new Map(Object.entries(hub).map(([name, member]) => [member, name]))
  const state: Record<string, string> = {}
  for (const node of shownBelow(hub)) {
    const { text, skin, gray } = node as { text?: string; skin?: string; gray?: boolean }
    let named = node
    while (named !== hub && !names.has(named)) named = named.parent!
    const name = names.get(named)?.startsWith('icon_activity_') ? `activity ${named.name}` : names.get(named)
    if (text || skin) state[`hub.${name}`] = `${state[`hub.${name}`] ?? ''}${text || skin}${gray ? ' grey' : ''};`
  }
  return state
}

/** One line for each field that differs. A list tells of its first difference only. */
export function differences(found: State, expected: State): string[] {
  const lines = new Map<string, string>()
  for (const path of Object.keys({ ...found, ...expected })) {
    const field = path.replace(/\.\d+.*/, '')
    if (Object.is(found[path], expected[path]) || lines.has(field)) continue
    lines.set(field, `${path}: ${found[path]} for ${expected[path]}`)
  }
  return [...lines.values()]
}
