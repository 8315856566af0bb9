/*
 * Scales pictures to a common width and composes them in a grid over a dark ground that carries
 * their names. Each sheet is written as a numbered PNG before the next is begun, and the target
 * folder must already exist.
 */
import { basename } from 'node:path'
import sharp from 'sharp'

const COLUMNS = 4
const ROWS = 2
const WIDTH = 386
const GAP = 6
const CAPTION = 24

/** Lays pictures of one size side by side under their names, on as many sheets as it takes. Gives the sheets' files. */
export async function layOnSheets(files: string[], aspect: number, folder: string): Promise<string[]> {
  const height = Math.round(WIDTH / aspect)
  const step = { x: WIDTH + GAP, y: height + CAPTION }
  const sheets: string[] = []
  for (let first = 0; first < files.length; first += COLUMNS * ROWS) {
    const own = files.slice(first, first + COLUMNS * ROWS)
    const parts = await Promise.all(
      own.map(async (file, i) => ({
        name: basename(file, '.png'),
        input: await sharp(file).resize(WIDTH, height, { fit: 'contain' }).toBuffer(),
        left: (i % COLUMNS) * step.x,
        top: Math.floor(i / COLUMNS) * step.y + CAPTION,
      })),
    )
    // A sheet that isn't full shrinks to what it holds: 3 pictures give 3 columns and 1 row, so
    // 1176 pixels wide; 5 give 4 columns and 2 rows.
    const size = `width="${Math.min(own.length, COLUMNS) * step.x}" height="${Math.ceil(own.length / COLUMNS) * step.y}"`
    const captions = parts.map(({ name, left, top }) => `<text x="${left + GAP}" y="${top - GAP}">${name}</text>`)
    const ground = `<svg ${size} font-family="sans-serif" font-size="16" fill="#fff">
      <rect ${size} fill="#222"/>${captions.join('')}</svg>`
    const sheet = `${folder}/sheet-${sheets.length + 1}.png`
    await sharp(Buffer.from(ground)).composite(parts).toFile(sheet)
    sheets.push(sheet)
  }
  return sheets
}
