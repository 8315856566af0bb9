import { exec } from 'node:child_process'
import { promisify } from 'node:util'

/**
 * Builds the page that is shipped, in a process of its own: where sources are served or tests run, NODE_ENV would bring
 * the developers' code into it.
 */
export async function buildBundle(): Promise<void> {
  await promisify(exec)('npx vite build --logLevel warn', { env: { ...process.env, NODE_ENV: 'production' } })
}
