import { call } from '../base'

export type LogLevel = 'info' | 'warn' | 'error'
export interface LogRecord {
  time: number
  level: LogLevel
  tag: string
  data: unknown
}

/** Records are written together: a transaction for each would slow down a busy screen. */
const writeEvery = 500

/** A lasting store of log records. Where the browser keeps nothing, it quietly holds nothing. */
export class LogStore {
  private readonly database: Promise<IDBDatabase | null>
  private unwritten: LogRecord[] = []

  constructor(name: string) {
    this.database = open(`log-${name}`)
  }

  add(level: LogLevel, tag: string, data: unknown): void {
    if (this.unwritten.length === 0) setTimeout(() => void this.flush(), writeEvery)
    this.unwritten.push({ time: Date.now(), level, tag, data: plain(data) })
  }

  /** The records from before a moment, the oldest first. */
  readBefore(time: number, done: (records: LogRecord[]) => void): void {
    const found = this.use('readonly', store => store.index('time').getAll(IDBKeyRange.upperBound(time, true)))
    void found.then(records => call(this, done, [records ?? []]))
  }

  removeBefore(time: number): void {
    const end = IDBKeyRange.upperBound(time, true)
    void this.use('readwrite', store => {
      const cursor = store.index('time').openKeyCursor(end)
      cursor.onsuccess = () => {
        if (!cursor.result) return
        store.delete(cursor.result.primaryKey)
        cursor.result.continue()
      }
      return cursor
    })
  }

  private async flush(): Promise<void> {
    const records = this.unwritten
    this.unwritten = []
    if (records.length === 0) return
    await this.use('readwrite', store => records.map(record => store.add(record))[0]!, false)
  }

  /** Null when the store can't be had: a log that fails must not become an error that is logged again. */
  private async use<T>(
    mode: IDBTransactionMode,
    work: (store: IDBObjectStore) => IDBRequest<T>,
    writeFirst = true,
  ): Promise<T | null> {
    if (writeFirst) await this.flush()
    const database = await this.database
    return new Promise(resolve => {
      try {
        const transaction = database!.transaction('records', mode)
        const request = work(transaction.objectStore('records'))
        transaction.oncomplete = () => resolve(request.result)
        transaction.onabort = () => resolve(null)
      } catch {
        resolve(null)
      }
    })
  }
}

const stores = new Map<string, LogStore>()

export function logStore(name: string): LogStore {
  let store = stores.get(name)
  if (!store) {
    store = new LogStore(name)
    stores.set(name, store)
  }
  return store
}

function open(name: string): Promise<IDBDatabase | null> {
  return new Promise(resolve => {
    try {
      const request = indexedDB.open(name, 1)
      request.onupgradeneeded = () =>
        request.result.createObjectStore('records', { autoIncrement: true }).createIndex('time', 'time')
      request.onsuccess = () => resolve(request.result)
      request.onerror = () => resolve(null)
    } catch {
      resolve(null)
    }
  })
}

/** What is logged may hold screens and functions, which no store takes; it also may change until it is written. */
function plain(data: unknown): unknown {
  try {
    return JSON.parse(JSON.stringify(data) ?? 'null')
  } catch {
    return String(data)
  }
}
