import { assign } from '../engine'
import { hostPage } from './host_page'

/** Where a picture goes and under which name its copy is held; all else is told to the service. */
export type UploadOrder = { url: string; filename: string } & Record<string, string>

const UPLOAD_TIMEOUT = 30_000

/** The picked photo or its copy, by name. Null: it was no picture. */
const files = new Map<string, Promise<Blob | null>>()

/** What the apps' shells do with photos, done by the browser itself. */
export const browserPhotos = {
  /** A cancelled choice is never answered. */
  Pick(use_camera: boolean, done: () => void): void {
    const input = assign(document.createElement('input'), { type: 'file', accept: 'image/*' })
    if (use_camera) input.setAttribute('capture', 'user')
    input.onchange = () => {
      const file = input.files?.[0]
      files.clear()
      if (file) files.set(file.name, Promise.resolve(file))
      hostPage.OpenPhotoLibrary = { isSucceed: !!file, tmp_file_name: file?.name }
      done()
    }
    input.click()
  },

  /** The quality counts from 0 to 100. */
  Resize(source: string, copy: string, width: number, height: number, quality: number): void {
    const resized = Promise.resolve(files.get(source)).then(photo =>
      photo ? ToJpeg(photo, width, height, quality) : null,
    )
    files.delete(source)
    files.set(
      copy,
      resized.catch(() => null),
    )
  },

  /** Tells whether the picture has arrived. */
  async Upload({ url, ...fields }: UploadOrder): Promise<boolean> {
    const body = await files.get(fields.filename)
    if (!body) return false
    try {
      const control = new AbortController()
      setTimeout(() => control.abort(), UPLOAD_TIMEOUT)
      const { signal } = control
      const response = await fetch(`${url}?${new URLSearchParams(fields)}`, { method: 'POST', body, signal })
      return (await response.json()).msg === 'success'
    } catch {
      return false
    }
  },
}

/** The photo fills the picture; what hangs over at two sides is cut off. */
async function ToJpeg(photo: Blob, width: number, height: number, quality: number): Promise<Blob | null> {
  const image = await createImageBitmap(photo)
  const canvas = assign(document.createElement('canvas'), { width, height })
  const pen = canvas.getContext('2d')!
  const scale = Math.max(width / image.width, height / image.height)
  const [wide, high] = [image.width * scale, image.height * scale]
  // What shows through would turn black.
  pen.fillStyle = '#ffffff'
  pen.fillRect(0, 0, width, height)
  pen.imageSmoothingQuality = 'high'
  pen.drawImage(image, (width - wide) / 2, (height - high) / 2, wide, high)
  image.close()
  return new Promise(done => canvas.toBlob(done, 'image/jpeg', quality / 100))
}
