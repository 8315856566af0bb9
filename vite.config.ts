import { defineConfig } from 'vite'
import { LICENSES, ship } from './tools/ship.ts'

export default defineConfig({
  // The page may stand in any folder of its host.
  base: './',
  publicDir: 'public',
  plugins: [ship()],
  build: {
    // The oldest browsers that README.md promises.
    target: ['chrome97', 'firefox104', 'safari15.4'],
    chunkSizeWarningLimit: 1500,
    license: { fileName: LICENSES },
    rolldownOptions: { output: { keepNames: true } },
  },
})
