import { addOpenings, type Openings } from './openings'

addOpenings(import.meta.glob<Openings>('/src/**/openings.dev.ts', { eager: true, import: 'default' }))
