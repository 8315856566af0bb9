import type { IncomingMessage, Server, ServerResponse } from 'node:http'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import serve from 'sirv'
import type { Rolldown } from 'vite'

const root = fileURLToPath(new URL('..', import.meta.url))

export interface Pages {
  /** Gets ready for the first page before anybody asks for it. */
  prepare?(): void
  answer(request: IncomingMessage, response: ServerResponse): void
  close(): Promise<void>
}

/** Builds the assets again when their sources change. */
async function watchAssets(changed: () => void) {
  const assets = await import('../tools/assets/build')
  return assets.watchAssets(({ faults }) => {
    for (const fault of faults) console.error(fault)
    changed()
  })
}

export interface PageOptions {
  /** Serves the bundle in dist/ in place of the sources. */
  built?: boolean
  /** Serves the sources as they are now in one file, with what they offer to tools. It starts much faster. */
  joined?: boolean
  /** Beside the joined sources: texts by their addresses, in place of the files in public/. */
  files?: Map<string, string>
  /** The page reloads when a source changes. */
  watch?: boolean
}

/** Reads the folder anew each time, so that a page gets what was built after the server's start. */
const serveAssets = () => serve(`${root}public`, { dev: true, etag: true })

/** The bundler's files, and the assets that carry their version in their name. */
const VERSIONED = /^\/assets\/|-[0-9a-f]{10}(@2x)?\.\w+$/

/** A browser keeps for good what can't change, and asks whether its copy of the rest still holds. */
function allowCaching(response: ServerResponse, path: string): void {
  response.setHeader('cache-control', VERSIONED.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache')
}

/** The files of the page: the sources, each importable by its path, or a bundle. */
export function openPages(http: Server, options: PageOptions): Pages {
  if (options.built)
    return {
      answer: serve(`${root}dist`, { dev: true, etag: true, gzip: true, brotli: true, setHeaders: allowCaching }),
      close: async () => {},
    }
  return onDemand(() => (options.joined ? openJoined(options) : openSources(http, options)))
}

/** The page's tools take longer to load than the whole game, and most tests of the server never ask for a page. */
function onDemand(open: () => Promise<Pages>): Pages {
  let pages: Promise<Pages> | undefined
  const prepare = () => (pages ??= open())
  return {
    prepare,
    answer: async (request, response) => (await prepare()).answer(request, response),
    close: async () => (await pages)?.close(),
  }
}

/** Made once for all servers of a process. */
let joined: Promise<Map<string, string | Uint8Array>> | undefined

async function joinSources(): Promise<Map<string, string | Uint8Array>> {
  const { build } = await import('vite')
  const { output } = (await build({
    root,
    logLevel: 'error',
    define: { 'import.meta.env.DEV': 'true' },
    build: { write: false, minify: false, copyPublicDir: false, reportCompressedSize: false },
  })) as Rolldown.RolldownOutput
  return new Map(output.map(file => [`/${file.fileName}`, file.type === 'chunk' ? file.code : file.source]))
}

async function openJoined(options: PageOptions): Promise<Pages> {
  const files = new Map([...(await (joined ??= joinSources())), ...(options.files ?? [])])
  const assets = serveAssets()
  return {
    answer(request, response) {
      const path = (request.url ?? '').replace(/\?.*/s, '').replace(/\/$/, '/index.html')
      const type = /\.(html|css)$/.exec(path)?.[1] ?? 'javascript'
      if (files.has(path)) response.writeHead(200, { 'content-type': `text/${type}` }).end(files.get(path))
      else assets(request, response)
    },
    close: async () => {},
  }
}

/** Thousands of files that the page never imports; the asset builder tells of its own changes. */
const UNWATCHED = ['.cache', '.world', 'dist', 'public', 'shots'].map(folder => join(root, folder))

async function openSources(http: Server, options: PageOptions): Promise<Pages> {
  const { createServer } = await import('vite')
  const vite = await createServer({
    root,
    // Tests that run side by side, and a game beside them, would take the prepared packages away from each other.
    cacheDir: `${root}.cache/vite-${process.env.VITEST_POOL_ID ?? 'game'}`,
    // A missing file is an error for the client, not the start page.
    appType: 'mpa',
    publicDir: false,
    server: {
      middlewareMode: true,
      ws: { server: http },
      ...(options.watch ? { watch: { ignored: UNWATCHED } } : { hmr: false, watch: null }),
    },
  })
  const watching = options.watch ? await watchAssets(() => vite.ws.send({ type: 'full-reload' })) : null
  const assets = serveAssets()
  return {
    answer: (request, response) => assets(request, response, () => vite.middlewares(request, response)),
    async close() {
      watching?.close()
      await vite.close()
    },
  }
}
