/*
 * Adds up the bytes that the loader reports for its pictures and gives them in megabytes, for one
 * folder or as a console report. If the loader has no byte counts, the sums are 0.
 */
import { loader } from '../../engine'

const MEGABYTE = 1_048_576
export const ICON_FOLDER = 'res/icon'
const FOLDERS = {
  '图集资源大小 : ': 'res/atlas',
  'icon资源大小 : ': ICON_FOLDER,
  '特效资源大小 : ': 'res/spine/effect',
  '模型资源大小 : ': 'res/spine/model',
  '模型换装资源大小 : ': 'res/spine/model/change',
}

/**
 * The path is null where the loader knows none for the picture's id.
 */
type Held = [path: string | null, bytes: number]

const HeldPictures = (): Held[] =>
  Object.entries(loader.bytes ?? {}).flatMap(([id, bytes]): Held[] =>
    bytes > 0 ? [[loader.pathOf(Number(id)), bytes]] : [],
  )

/** Rounded down to two decimals. */
const Megabytes = (held: Held[]): number =>
  Math.floor((held.reduce((sum, [, bytes]) => sum + bytes, 0) / MEGABYTE) * 100) / 100

/** What the held pictures of a folder take. */
export const MegabytesIn = (folder: string): number =>
  Megabytes(HeldPictures().filter(([path]) => path?.includes(folder)))

/**
 * Folders match by a part of the path, so a picture under res/spine/model/change counts for
 * res/spine/model as well, and the lines don't add up to the total. Rounding down shows 1,600,000
 * bytes as 1.52 and a picture below some 10 KB as 0.
 */
export function PrintMemory(): void {
  const held = HeldPictures()
  const named = held.filter(([path]) => path)
  console.log(Object.fromEntries(named.map(picture => [picture[0], `${Megabytes([picture])} M`])))
  console.log(`统计到大小 : ${Megabytes(named)} M`)
  console.log(`统计不到大小 : ${Megabytes(held.filter(([path]) => !path))} M`)
  for (const [label, folder] of Object.entries(FOLDERS)) console.log(`${label}${MegabytesIn(folder)} M`)
}
