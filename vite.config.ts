import { defineConfig } from 'vite'
import { compress } from './tools/compress.ts'

export default defineConfig({
  publicDir: 'public',
  plugins: [compress()],
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 1500,
    rolldownOptions: { output: { keepNames: true } },
  },
})
