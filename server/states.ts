/** The state of a role or of the world: plain data by name, so that it can be kept in a file. */
export class States {
  private readonly used = new Map<string, object>()

  /** `stored` is what a file held. A name that no feature asks for stays as it is. */
  constructor(private readonly stored = new Map<string, object>()) {}

  /** What the file lacks, a name or a field, gets its first value. */
  get<T extends object>(name: string, first: () => T): T {
    let state = this.used.get(name)
    if (!state) {
      state = filled(first(), this.stored.get(name))
      this.used.set(name, state)
      this.stored.delete(name)
    }
    return state as T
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

const isRecord = (value: object) => Object.prototype.toString.call(value) === '[object Object]'
const filled = (first: object, stored = first): object => (isRecord(first) ? { ...first, ...stored } : stored)

const names = new Set<string>()

/** A name stands for one state, for as long as there are files that hold it. */
export function claimName(name: string): void {
  if (names.has(name)) throw new Error(`Two states are named "${name}"`)
  names.add(name)
}
