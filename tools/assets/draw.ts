import { readFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { deflateRawSync, inflateRawSync } from 'node:zlib'
import { Resvg } from '@resvg/resvg-js'
import sharp from 'sharp'
import type { Drawing } from '../../assets/kit/recipe'
import { writeWhole } from './store'

const fonts = (() => {
  const folder = createRequire(import.meta.url)
    .resolve('@expo-google-fonts/noto-sans-sc/package.json')
    .slice(0, -26)
  return {
    'Noto Sans SC': `${folder}noto-sans-sc/700Bold/NotoSansSC_700Bold.ttf`,
    'ZCOOL KuaiLe': `${folder}zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf`,
    'Baloo 2': `${folder}baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf`,
  }
})()

/** Filters see only the canvas, so drawings that use them get room around them while they are drawn. */
const filterMargin = 24

export interface Pixels {
  width: number
  height: number
  /** Red, green, blue and alpha, not multiplied. */
  data: Buffer
}

export const pixelSize = ({ width, height, scale = 2 }: Drawing) => ({
  width: Math.ceil(width * scale),
  height: Math.ceil(height * scale),
})

export function draw(drawing: Drawing): Pixels {
  const { width, height, svg, scale = 2 } = drawing
  const margin = svg.includes('filter') ? filterMargin : 0
  const size = `width="${width + 2 * margin}" height="${height + 2 * margin}"`
  const box = `${-margin} ${-margin} ${width + 2 * margin} ${height + 2 * margin}`
  const text = svg.includes('<text')
  const image = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ${size} viewBox="${box}">${svg}</svg>`,
    {
      fitTo: { mode: 'zoom', value: scale },
      // Each picture reads its fonts anew, so give it only those that it needs.
      font: {
        loadSystemFonts: false,
        fontFiles: text ? fontsFor(svg) : [],
        defaultFontFamily: 'Noto Sans SC',
      },
    },
  ).render()
  const source = image.pixels
  const out = pixelSize(drawing)
  const data = Buffer.alloc(out.width * out.height * 4)
  const edge = margin * scale
  for (let y = 0; y < out.height && y + edge < image.height; y++) {
    let from = ((y + edge) * image.width + edge) * 4
    let to = y * out.width * 4
    for (const end = to + Math.min(out.width, image.width - edge) * 4; to < end; to += 4, from += 4) {
      const alpha = source[from + 3]!
      if (!alpha) continue
      const factor = 255 / alpha
      data[to] = source[from]! * factor + 0.5
      data[to + 1] = source[from + 1]! * factor + 0.5
      data[to + 2] = source[from + 2]! * factor + 0.5
      data[to + 3] = alpha
    }
  }
  return { ...out, data }
}

function fontsFor(svg: string): string[] {
  const files = Object.entries(fonts).filter(([name]) => svg.includes(name))
  // Noto Sans SC also stands in for characters that the other fonts lack.
  const wide = /[^\0-\u00ff]/.test(svg) || !files.length
  return [...new Set([...files.map(([, file]) => file), ...(wide ? [fonts['Noto Sans SC']] : [])])]
}

/** Draws once and keeps the pixels, because a changed atlas asks for all its pictures again. */
export async function drawToFile(drawing: Drawing, file: string): Promise<void> {
  await writeWhole(file, deflateRawSync(draw(drawing).data, { level: 1 }))
}

export async function drawToWebp(drawing: Drawing, file: string): Promise<void> {
  await encode(draw(drawing), file)
}

export interface Part {
  file: string
  x: number
  y: number
  width: number
  height: number
}

/** Puts drawn pictures onto one sheet. Their outermost pixels are repeated, so that no neighbour shines in. */
export async function composeSheet(width: number, height: number, parts: Part[], file: string): Promise<void> {
  const data = Buffer.alloc(width * height * 4)
  for (const part of parts) {
    const pixels = inflateRawSync(await readFile(part.file))
    const row = part.width * 4
    for (let y = -bleed; y < part.height + bleed; y++) {
      const from = Math.min(Math.max(y, 0), part.height - 1) * row
      const to = ((part.y + y) * width + part.x) * 4
      pixels.copy(data, to, from, from + row)
      for (let x = 1; x <= bleed; x++) {
        pixels.copy(data, to - x * 4, from, from + 4)
        pixels.copy(data, to + row + (x - 1) * 4, from + row - 4, from + row)
      }
    }
  }
  await encode({ width, height, data }, file)
}
export const bleed = 2

async function encode({ width, height, data }: Pixels, file: string): Promise<void> {
  const image = sharp(data, { raw: { width, height, channels: 4 } })
  await writeWhole(
    file,
    await image.webp({ quality: 85, alphaQuality: 90, smartSubsample: true, effort: 4 }).toBuffer(),
  )
}
