import { readFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { join, relative, resolve } from 'node:path'
import { fileURLToPath, pathToFileURL } from 'node:url'
import { type BuildFailure, type BuildOptions, build, type Message, type Plugin } from 'esbuild'
import { hash } from './store'

export interface Compiled {
  /** Source file to compiled module. The name holds a hash of the source and all that it imports. */
  modules: Map<string, string>
  /** All source files that took part, from the root. */
  inputs: string[]
  faults: string[]
}

/**
 * Compiles the given source files together, so that shared modules are evaluated once. A broken file takes only the
 * modules along that import it: they throw its message when they are evaluated.
 */
export async function compile(root: string, sources: string[], folder: string): Promise<Compiled> {
  const broken = new Map<string, string>()
  const options = {
    absWorkingDir: root,
    outdir: folder,
    outbase: root,
    entryNames: '[dir]/[name]-[hash]',
    chunkNames: 'shared-[hash]',
    outExtension: { '.js': '.mjs' },
    bundle: true,
    splitting: true,
    format: 'esm',
    platform: 'node',
    target: 'node20',
    packages: 'external',
    sourcemap: 'linked',
    metafile: true,
    logLevel: 'silent',
    plugins: [brokenFiles(root, broken), ownAddress(), iconSets(root, folder)],
  } satisfies BuildOptions
  for (;;) {
    try {
      const entryPoints = sources.filter(source => !broken.has(source))
      const { metafile } = await build({ ...options, entryPoints })
      const modules = new Map<string, string>()
      for (const [file, output] of Object.entries(metafile.outputs)) {
        if (output.entryPoint) modules.set(output.entryPoint, resolve(root, file))
      }
      const inputs = Object.keys(metafile.inputs).filter(file => !file.includes(':'))
      return { modules, inputs, faults: [...broken.values()] }
    } catch (error) {
      const known = broken.size
      for (const message of (error as BuildFailure).errors ?? []) {
        const file = message.location?.file
        if (file && !broken.has(file)) broken.set(file, describe(message, file))
      }
      if (broken.size === known) throw error
    }
  }
}

function describe({ text, location }: Message, file: string): string {
  return `${file}:${location!.line}:${location!.column + 1}: ${text}`
}

/** Puts a module that throws in the place of a broken one. It has any name that is asked of it. */
function brokenFiles(root: string, broken: Map<string, string>): Plugin {
  return {
    name: 'broken-files',
    setup(build) {
      build.onResolve({ filter: /^\./ }, ({ path, resolveDir }) => {
        if (!broken.size) return undefined
        const place = relative(root, resolve(resolveDir, path)).replaceAll('\\', '/')
        const file = [place, `${place}.ts`, `${place}/index.ts`].find(name => broken.has(name))
        return file ? { path: file, namespace: 'broken' } : undefined
      })
      build.onLoad({ filter: /.*/, namespace: 'broken' }, ({ path }) => ({
        contents: `module.exports = {}; throw new Error(${JSON.stringify(broken.get(path))})`,
      }))
    },
  }
}

/** Modules that read files beside them must still find them once they are compiled. */
function ownAddress(): Plugin {
  return {
    name: 'own-address',
    setup(build) {
      build.onLoad({ filter: /[\\/]assets[\\/]kit[\\/].*\.ts$/ }, async ({ path }) => {
        const source = await readFile(path, 'utf8')
        const address = JSON.stringify(pathToFileURL(path))
        return { contents: source.replaceAll('import.meta.url', () => address), loader: 'ts' }
      })
    },
  }
}

function iconSets(root: string, cache: string): Plugin {
  const reader = fileURLToPath(new URL('icon-set.ts', import.meta.url))
  return {
    name: 'icon-sets',
    setup(build) {
      build.onResolve({ filter: /^@iconify-json\/.+\/icons\.json$/ }, ({ path }) => ({ path, namespace: 'icons' }))
      build.onLoad({ filter: /.*/, namespace: 'icons' }, async ({ path }) => {
        const folder = join(cache, `icons-${hash(await readFile(reader))}`)
        const args = [createRequire(import.meta.url).resolve(path), folder].map(arg => JSON.stringify(arg))
        return {
          contents: `import { iconSet } from ${JSON.stringify(reader)}\nexport default iconSet(${args})`,
          resolveDir: root,
        }
      })
    },
  }
}
