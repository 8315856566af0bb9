/** Counts the textures on the graphics card from here on: those made less those dropped. */
export function watchTextures(): () => number {
  const context = WebGL2RenderingContext.prototype
  const { createTexture, deleteTexture } = context
  let count = 0
  context.createTexture = function () {
    count++
    return createTexture.call(this)
  }
  context.deleteTexture = function (texture) {
    if (this.isTexture(texture)) count--
    deleteTexture.call(this, texture)
  }
  return () => count
}

/** Megabytes in use after a collection; the browser needs "--js-flags=--expose-gc --enable-precise-memory-info". */
export async function heapInUse(): Promise<number> {
  const page = globalThis as { gc?: () => void; performance: { memory?: { usedJSHeapSize: number } } }
  // What one collection finds to be weak, the next one frees. Between them the running task must end.
  for (let i = 0; i < 3; i++) {
    await new Promise(done => setTimeout(done))
    page.gc?.()
  }
  return (page.performance.memory?.usedJSHeapSize ?? Number.NaN) / 2 ** 20
}
