import type { LogicManager } from '../core/LogicManager'
import type { registry } from '../registry'

/**
 * The classes that code anywhere reaches by name at the moment of the call, without importing them. Filled once while
 * the program loads; a feature that isn't built has no entry.
 */
export const PublicClass = {} as typeof registry & { LogicManager: typeof LogicManager }
