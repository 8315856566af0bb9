import { fileURLToPath } from 'node:url'
import { defineConfig } from 'vitest/config'

const pixi = fileURLToPath(new URL('node_modules/pixi.js/dist/pixi.mjs', import.meta.url))
const FEATURES = 'tests/features.test.ts'
const BROWSERS = 3
/** All browsers share the checks of all features. One feature alone takes one. */
const shares = process.env.FOLDERS ? 1 : BROWSERS
const inBrowser = { testTimeout: 300_000, hookTimeout: 120_000, expect: { poll: { timeout: 60_000 } } }

export default defineConfig({
  test: {
    experimental: { fsModuleCache: true, fsModuleCachePath: '.cache/vitest' },
    projects: [
      {
        // One file in place of a thousand, for every test file anew.
        resolve: { alias: [{ find: /^pixi\.js(\/[\w-]+)?$/, replacement: pixi }] },
        test: {
          name: 'logic',
          pool: 'threads',
          include: ['{src,server,tools,assets}/**/*.test.ts'],
          environment: 'node',
          setupFiles: ['src/engine/test-setup.ts', 'tools/test-patience.ts', 'tools/test-chance.ts'],
          // Generous, because a busy machine is no fault of the code.
          testTimeout: 120_000,
          hookTimeout: 60_000,
          expect: { poll: { timeout: 50_000 } },
        },
      },
      {
        test: {
          name: 'browser',
          include: ['tests/**/*.test.ts'],
          exclude: [FEATURES],
          ...inBrowser,
          maxWorkers: BROWSERS,
          sequence: { groupOrder: 2 },
        },
      },
      ...Array.from({ length: shares }, (_, share) => ({
        test: {
          name: `features ${share + 1}`,
          include: [FEATURES],
          env: { SHARE: `${share}/${shares}` },
          ...inBrowser,
          sequence: { groupOrder: 1 },
        },
      })),
    ],
  },
})
