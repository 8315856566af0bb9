import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { connect } from 'node:net'
import { dirname } from 'node:path'

/** Two servers on one file would overwrite each other's players: the one that has it notes its port beside it. */
export function claim(path: string, port: number): void {
  mkdirSync(dirname(path), { recursive: true })
  writeFileSync(`${path}.owner`, `${process.pid} ${port}`)
}

/** The port of a server that keeps this file and still runs. */
export async function ownerOf(path: string): Promise<number | undefined> {
  try {
    const [pid, port] = readFileSync(`${path}.owner`, 'utf8').split(' ').map(Number) as [number, number]
    // Both throw when the owner is gone. Its number alone may have passed to another process.
    process.kill(pid, 0)
    await new Promise((done, failed) => connect(port, '127.0.0.1').on('connect', done).on('error', failed).end())
    return port
  } catch {
    return undefined
  }
}
