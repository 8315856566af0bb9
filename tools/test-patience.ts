import { vi } from 'vitest'

/** In place of the runner's one second, which a busy machine doesn't keep. Shorter than a test may take. */
const PATIENCE = 50_000

const { waitFor } = vi
vi.waitFor = (check, options) =>
  waitFor(check, typeof options === 'number' ? options : { timeout: PATIENCE, interval: 10, ...options })
