import { seeded } from '../server/random'

// Each file of tests meets the same luck in every run. `SEED=2 npm test` tries another.
Math.random = seeded(Number(process.env.SEED ?? 1))
