/*
 * Puts a rider on a mammoth by cutting regions out of part sheets and pinning a pivot inside each
 * region to a joint in the figure. The origin of both figures is at the feet and y grows
 * downwards, so joints above it are negative. Painting order decides what covers what.
 */
import { cut, group, place } from './drawing'
import { svgFile } from './svg-file'

type Place = [x: number, y: number]
type Region = [x: number, y: number, w: number, h: number]

/** A region of a drawing with its joint on the given point. */
function part(file: string, region: Region, [px, py]: Place, [jx, jy]: Place, turn = 0, mirrored = false): string {
  // SVG applies these transforms from the right: the pivot is first moved to the origin, then
  // mirrored, turned and carried to the joint. Mirroring and turning therefore leave the pivot in
  // place.
  return group(
    `transform="translate(${jx} ${jy}) rotate(${turn}) scale(${mirrored ? -1 : 1} 1)"`,
    place(cut(svgFile(file), region), -px, -py),
  )
}
const whole = (file: string): Region => [0, 0, svgFile(file).width, svgFile(file).height]
/**
 * Shared pivot of the hair, face and front hair files, which keeps the three aligned.
 */
const neck: Place = [110, 200]

/** The rider from the feet up, looking left. */
function rider(): string {
  const worn = (file: string) => part(file, whole(file), neck, [-2, -164])
  const armor = (region: Region, pivot: Place, joint: Place, turn = 0) => part('role-armor', region, pivot, joint, turn)
  // Back to front: the wings come first, the face lies between the two hair layers, and the shield
  // covers the rest.
  return [
    part('role-wing', whole('role-wing'), [16, 126], [-6, -136], 6, true),
    part('role-wing', whole('role-wing'), [16, 126], [14, -138]),
    worn('role-hair'),
    part('role-weapon', whole('role-weapon'), [48, 172], [-45, -96], -42),
    armor([192, 0, 56, 96], [24, 20], [-33, -150], 12),
    armor([0, 0, 128, 144], [64, 104], [0, -76]),
    armor([0, 148, 64, 96], [36, 10], [18, -74], 38),
    worn('role-face'),
    worn('role-hair-front'),
    armor([128, 0, 56, 96], [24, 20], [33, -148], -6),
    part('role-shield', whole('role-shield'), [48, 54], [50, -92]),
  ].join('')
}

/** The hero on the mammoth, its feet on the given point. */
export function riding(x: number, y: number, scale = 1): string {
  const beast = (region: Region, pivot: Place, joint: Place) => part('mount-mammoth', region, pivot, joint)
  // The rider goes in before the last two regions, so these overlap him.
  return group(
    `transform="translate(${x} ${y}) scale(${scale})"`,
    beast([200, 184, 64, 88], [32, 10], [-34, -70]),
    beast([264, 184, 64, 88], [32, 10], [110, -70]),
    beast([408, 100, 48, 80], [8, 16], [144, -130]),
    beast([328, 184, 64, 88], [32, 10], [-6, -70]),
    beast([392, 184, 64, 88], [32, 10], [130, -70]),
    beast([0, 0, 264, 184], [130, 102], [36, -110]),
    beast([264, 0, 144, 144], [72, 28], [28, -200]),
    group('transform="translate(14 -120)"', rider()),
    beast([0, 184, 200, 240], [168, 124], [-60, -130]),
    beast([408, 0, 80, 100], [20, 16], [-70, -186]),
  )
}
