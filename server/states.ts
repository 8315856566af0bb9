/** Brings up to date what an older version has kept. `first` is the state as it would begin today. */
export type Renewal<T> = (kept: T, first: T) => void

/** The state of a role or of the world: plain data by name, so that it can be kept in a file. */
export class States {
  private readonly used = new Map<string, object>()

  /** `stored` is what a file held. A name that no feature asks for stays as it is. */
  constructor(private readonly stored = new Map<string, object>()) {}

  /** What the file lacks, a name or a field, gets its first value. */
  get<T extends object>(name: string, first: () => T, renew?: Renewal<T>): T {
    let state = this.used.get(name) as T | undefined
    if (!state) {
      const [fresh, stored] = [first(), this.stored.get(name) as T | undefined]
      state = filled(fresh, stored)
      if (stored) renew?.(state, fresh)
      this.used.set(name, state)
      this.stored.delete(name)
    }
    return state
  }

  /** It begins with its first value again. */
  forget(name: string): void {
    this.used.delete(name)
    this.stored.delete(name)
  }

  all(): Map<string, object> {
    return new Map([...this.stored, ...this.used])
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  Object.prototype.toString.call(value) === '[object Object]'

function filled<T>(first: T, stored = first): T {
  if (Array.isArray(first) && Array.isArray(stored)) return stored.map((value, i) => filled(first[i], value)) as T
  if (!isRecord(first) || !isRecord(stored)) return stored
  const fields = Object.keys({ ...first, ...stored })
  return Object.fromEntries(fields.map(field => [field, filled(first[field], stored[field])])) as T
}

/** For things of which a state may hold any number: each gets the fields that it lacks from a new one of its kind. */
export function complete<T extends object>(things: Iterable<T | null>, make: (kept: T) => T): void {
  for (const thing of things) if (thing) Object.assign(thing, filled(make(thing), thing))
}

/** For lists with a place for each row of a table, which may have grown. */
export const addRows =
  <K extends string>(...fields: K[]): Renewal<Record<K, unknown[]>> =>
  (kept, first) => {
    for (const field of fields) kept[field].push(...first[field].slice(kept[field].length))
  }

const names = new Set<string>()

/** A name stands for one state, for as long as there are files that hold it. */
export function claimName(name: string): void {
  if (names.has(name)) throw new Error(`Two states are named "${name}"`)
  names.add(name)
}
