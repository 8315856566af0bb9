import type { PreloadTables, Tables } from '../../generated/tables'
import { PublicClass } from '../declarations/PublicClass'
import { loader } from '../engine'
import { GappedList } from './lists'
import { LogUtil } from './logs/LogUtil'

const PARTS = ['jsonconfig.json', 'constant_jsonconfig.json'] as const
const PRELOAD = 'pre_load_config.json'
/** What the client brings along for tables that lack it, by table key. `assets/defaults/` holds it. */
export const DEFAULTS = 'defaults.json'
/** Layout tables that views and dialogs ask for and that may be missing. */
const OPTIONAL = new Set(['config_node_view', 'config_node_dialog'])

/** A loaded file: table key to the table's own JSON text, emptied once the table is parsed. */
type TableFile = Record<string, string>

export type Members = Record<string, unknown>

/** Fills in what a table lacks. A list counts as one value. */
export function AddDefaults(table: Members, defaults: Members): void {
  for (const [key, value] of Object.entries(defaults)) {
    if (value && typeof value === 'object' && !Array.isArray(value) && table[key]) {
      AddDefaults(table[key] as Members, value as Members)
    } else table[key] ??= value
  }
}

/** Takes nulls out of a table while it is parsed, so that defaults take their place and searches skip them. */
function LeaveOutNull(_key: string, value: unknown): unknown {
  if (Array.isArray(value) && value.includes(undefined)) Object.setPrototypeOf(value, GappedList.prototype)
  return value ?? undefined
}

/** The data tables of the player's language. A table is parsed when it is first asked for and kept for the run. */
export class JsonConfigManager {
  private static _Instance: JsonConfigManager | null = null
  private readonly parts: (TableFile | null)[] = [null, null]
  private readonly has_loaded = [false, false]
  private readonly _config_json = new Map<string, unknown>()
  private readonly _pre_load_config_list = new Map<string, unknown>()

  static GetInstance(): JsonConfigManager {
    JsonConfigManager._Instance ??= new JsonConfigManager()
    return JsonConfigManager._Instance
  }

  GetJson<K extends keyof Tables>(json_name: K): Tables[K] | undefined
  GetJson(json_name: string): unknown
  GetJson(json_name: string): unknown {
    if (this._config_json.has(json_name)) return this._config_json.get(json_name)
    if (!json_name || this.parts.every(part => !part)) return undefined
    PARTS.forEach((file, i) => {
      if (!this.parts[i]) this.Hold(i, loader.get(this.PathOf(file)))
    })
    const part = this.parts.find(tables => tables && Object.hasOwn(tables, json_name) && tables[json_name])
    if (!part) {
      if (!OPTIONAL.has(json_name)) this.ReportMissing(json_name)
      return undefined
    }
    const text = part[json_name]!
    // To look at each value takes several times as long as the parsing.
    const table = JSON.parse(text, text.includes('null') ? LeaveOutNull : undefined)
    part[json_name] = ''
    AddDefaults(table, loader.get(DEFAULTS)?.[json_name] ?? {})
    this._config_json.set(json_name, table)
    return table
  }

  /** Takes one of the two loaded files over from the loader. */
  CacheConfig(save_file_name: string): void {
    const path = this.PathOf(save_file_name)
    const place = (PARTS as readonly string[]).indexOf(save_file_name)
    if (place < 0) {
      LogUtil.LogUpLoadNew(false, 'CacheConfig save_file_name error', path)
      return
    }
    const file = loader.get(path)
    if (file) this.Hold(place, file)
    else LogUtil.LogUpLoadNew(false, `CacheConfig Error. json config not found. ${path}`)
    loader.drop(path)
  }

  GetPreLoadConfigJson<K extends keyof PreloadTables>(json_name: K): PreloadTables[K] | undefined
  GetPreLoadConfigJson(json_name: string): unknown
  GetPreLoadConfigJson(json_name: string): unknown {
    if (!this._pre_load_config_list.has(json_name)) {
      const text = (loader.get(this.PathOf(PRELOAD)) as TableFile | null)?.[json_name]
      if (!text) return undefined
      this._pre_load_config_list.set(json_name, JSON.parse(text))
    }
    return this._pre_load_config_list.get(json_name)
  }

  /** What the loading screen asks the loader for. */
  GetPreLoadList(): { path: string; kind: 'json' }[] {
    return [{ path: this.PathOf(PRELOAD), kind: 'json' }]
  }

  /** The two files of tables, or nothing once both are held. */
  GetLoadList(force = false): [{ path: string; kind: 'json' }[], string] | [null, null] {
    if (!force && this.has_loaded.every(Boolean)) return [null, null]
    return [PARTS.map(file => ({ path: this.PathOf(file), kind: 'json' as const })), 'Release']
  }

  ResetData(back_to_login: boolean): void {
    if (back_to_login) this.has_loaded.fill(false)
  }

  private PathOf(file: string): string {
    return `${PublicClass.PlatformAdapter.getGameLanguage()}/${file}`
  }

  private Hold(place: number, file: TableFile | null): void {
    if (!file) return
    this.parts[place] = file
    this.has_loaded[place] = true
  }

  private ReportMissing(json_name: string): void {
    const state = this.parts.map((part, i) => {
      const held = part ? 'held' : 'null'
      return `has_loaded_${i + 1}[${this.has_loaded[i]}],json${i + 1}[${held}]`
    })
    LogUtil.LogUpLoadNew(false, `GetJson not found, json_name[${json_name}] ${state.join(' ')}`)
  }
}
