import type { LogicManager } from '../core/LogicManager'
import type { registry } from '../registry'

type Registry = typeof registry
/** Named, so that the compiler's messages are short: what it doesn't know is missing in src/registry.ts. */
interface ClassesOfRegistry extends Registry {
  LogicManager: typeof LogicManager
}

/**
 * The classes that code anywhere reaches by name at the moment of the call, without importing them. Filled once while
 * the program loads.
 */
export const PublicClass = {} as ClassesOfRegistry
