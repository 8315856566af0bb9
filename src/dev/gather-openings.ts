import { addOpenings, type Openings } from './openings'

// Without a type argument: the test runner knows by "glob(" that it mustn't keep this file's compiled form.
addOpenings(import.meta.glob('/src/**/openings.dev.ts', { eager: true, import: 'default' }) as Record<string, Openings>)
