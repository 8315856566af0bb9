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
  if (options.built) {
    const { default: serve } = await import('sirv')
    return { answer: serve(`${root}dist`), close: async () => {} }
  }
  const { createServer } = await import('vite')
  const vite = await createServer({
    root,
    // Test runs and others prepare the packages differently and would take them away from each other.
    cacheDir: `${root}.cache/vite-${process.env.NODE_ENV ?? 'development'}`,
    // A missing file is an error for the client, not the start page.
    appType: 'mpa',
    server: {
      middlewareMode: true,
      ws: { server: http },
      ...(options.watch ? {} : { hmr: false, watch: null }),
    },
  })
  const watching = options.watch ? await watchAssets(() => vite.ws.send({ type: 'full-reload' })) : null
  return {
    answer: vite.middlewares,
    async close() {
      watching?.close()
      await vite.close()
    },
  }
}
