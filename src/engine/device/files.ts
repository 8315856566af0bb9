/** Fetches files and turns them into what the loader holds. */
const timeLimit = 30_000

type Names = Record<string, string | Record<string, string>>

/** Path to the file name that carries the version, by language where the file differs. */
export class Versions {
  language = 'zh'
  names: Names = {}

  /** The address to fetch, and whether the browser may answer from its cache. */
  find(path: string): { url: string; versioned: boolean } {
    const asked = path.endsWith('.scene') ? `${path.slice(0, -6)}.json` : path
    const entry = this.names[asked]
    const url = typeof entry === 'object' ? (entry[this.language] ?? entry.zh) : entry
    return { url: url ?? asked, versioned: url !== undefined }
  }
}

class BusyError extends Error {}

/**
 * The line was gone or too slow, or the server too busy: the file may come when it is asked for again. Once a file has
 * begun, browsers tell of the first two by an `AbortError`.
 */
export const isPassing = (reason: unknown): boolean =>
  reason instanceof TypeError ||
  reason instanceof BusyError ||
  (reason instanceof Error && (reason.name === 'AbortError' || isPassing(reason.cause)))

export async function fetchFile<T>(url: string, versioned: boolean, read: (response: Response) => Promise<T>) {
  const control = new AbortController()
  const timer = setTimeout(() => control.abort(new BusyError('took too long')), timeLimit)
  try {
    const response = await fetch(url, { signal: control.signal, cache: versioned ? 'default' : 'no-cache' })
    // A gateway's 502 to 504 pass; a 500 may stay for ever.
    if (!response.ok) throw new (response.status < 502 ? Error : BusyError)(`status ${response.status}`)
    return await read(response)
  } finally {
    clearTimeout(timer)
  }
}

export async function readFont(path: string, response: Response): Promise<FontFace> {
  const family = path.slice(path.lastIndexOf('/') + 1).replace(/\.\w+$/, '')
  // One file serves all weights: the browser must not thicken letters that are bold already.
  const face = await new FontFace(family, await response.arrayBuffer(), { weight: '100 900' }).load()
  document.fonts.add(face)
  return face
}

/** The picture at half its size, by way of a canvas: Safari darkens the soft edges of bitmaps that it shrinks itself. */
export function halve(image: ImageBitmap): Promise<ImageBitmap> {
  const canvas = document.createElement('canvas')
  canvas.width = Math.ceil(image.width / 2)
  canvas.height = Math.ceil(image.height / 2)
  canvas.getContext('2d', { willReadFrequently: true })!.drawImage(image, 0, 0, canvas.width, canvas.height)
  image.close()
  return createImageBitmap(canvas)
}

/** Decoding needs no audio output, so sounds can be loaded before the player's first tap. */
export const readSound = async (response: Response): Promise<AudioBuffer> =>
  new OfflineAudioContext(1, 1, 44100).decodeAudioData(await response.arrayBuffer())
