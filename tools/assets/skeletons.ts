/*
 * Turns rigs into skeleton files for the site, each with at most one sheet that holds its drawn
 * pieces. The rigs of all sources are made side by side, each as its own attempt, so a failing one
 * becomes a fault while the rest are finished. The pieces are drawn first, because the skeleton's
 * data records where each was cut from the sheet.
 */
import type { Drawing, Rig } from '../../assets/kit/recipe'
import { checkSkeleton } from '../../src/engine/skeletons/skeleton-check'
import type { SkeletonFile } from '../../src/engine/skeletons/skeleton-format'
import type { PictureMaker } from './pictures'
import type { Source } from './sources'
import type { Loaded, Workshop } from './workshop'

export async function makeSkeletons(shop: Workshop, pictures: PictureMaker, all: Loaded<'skeletons'>): Promise<void> {
  await Promise.all(
    all
      .flatMap(({ source, data }) => rigsOf(source, data))
      .map(([source, rig]) => shop.attempt(source.file, () => makeSkeleton(shop, pictures, source, rig))),
  )
}

/** A source with several rigs names them itself; they lie in its folder. */
function rigsOf(source: Source, data: Rig | Record<string, Rig>): [Source, Rig][] {
  if (Array.isArray(data.bones)) return [[source, data as Rig]]
  return Object.entries(data).map(([name, rig]) => [{ ...source, name: source.name.replace(/[^/]+$/, name) }, rig])
}

async function makeSkeleton(shop: Workshop, pictures: PictureMaker, source: Source, rig: Rig): Promise<void> {
  const drawings: Record<string, Drawing> = {}
  for (const [name, { drawing }] of Object.entries(rig.pieces)) if (drawing) drawings[name] = { ...drawing, scale: 2 }
  const [sheet, ...others] = await pictures.sheets(drawings)
  if (others.length) throw new Error('its pieces need more than one sheet')
  const pieces = Object.entries(rig.pieces).map(([name, { drawing, ...piece }]) => {
    const cut = sheet?.frames[name]
    return [name, cut ? { cut, ...piece } : piece]
  })
  // `pieces` comes after `...rig` to replace the rig's own, which still hold their drawings.
  // Without any sheet the size is 0 by 0 and no .png is placed.
  const data = { sheet: sheet?.size ?? [0, 0], ...rig, pieces: Object.fromEntries(pieces) } as SkeletonFile
  for (const fault of checkSkeleton(data)) shop.faults.push(`${source.file}: ${fault}`)

  // For "hero/walk" this gives "res/spine/hero/walk/walk".
  const path = `res/spine/${source.name}/${source.name.split('/').pop()}`
  const text = JSON.stringify(data)
  shop.site.names[`${path}.sk`] = await shop.site.place(`${path}.sk`, { text })
  if (sheet) shop.site.names[`${path}.png`] = await pictures.placeSheet(`${path}.png`, sheet)
}
