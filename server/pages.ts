import type { IncomingMessage, Server, ServerResponse } from 'node:http'
import { fileURLToPath } from 'node:url'

const root = fileURLToPath(new URL('..', import.meta.url))

export interface Pages {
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

/** The files of the page: the sources, each importable by its path, or the bundle. */
export async function openPages(http: Server, options: { built?: boolean; watch?: boolean }): Promise<Pages> {
  const { default: serve } = await import('sirv')
  if (options.built) {
    return { answer: serve(`${root}dist`), close: async () => {} }
  }
  const { createServer } = await import('vite')
  const vite = await createServer({
    root,
    // Test runs and others prepare the packages differently and would take them away from each other.
    cacheDir: `${root}.cache/vite-${process.env.NODE_ENV ?? 'development'}`,
    // A missing file is an error for the client, not the start page.
    appType: 'mpa',
    publicDir: false,
    server: {
      middlewareMode: true,
      ws: { server: http },
      ...(options.watch ? {} : { hmr: false, watch: null }),
    },
  })
  const watching = options.watch ? await watchAssets(() => vite.ws.send({ type: 'full-reload' })) : null
  // Reads the folder anew each time, so that a page gets what was built after the server's start.
  const assets = serve(`${root}public`, { dev: true, etag: true })
  return {
    answer: (request, response) => assets(request, response, () => vite.middlewares(request, response)),
    async close() {
      watching?.close()
      await vite.close()
    },
  }
}
