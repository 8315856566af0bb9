import { say } from '../kit/recipe'

export const STAR_DUST = 3018
export const METEORITE = 2026

/** The four shapes, from shape 1 on. `film` is the animation that lights up a hole of the shape. */
export const shapes = [
  { film: 'liubian', color: '#3fa9f5', sign: say('星辰', '星辰', 'Star') },
  { film: 'sibian', color: '#b268f2', sign: say('新月', '新月', 'Moon') },
  { film: 'sanjiao', color: '#ff8a2a', sign: say('暖阳', '暖陽', 'Sun') },
  { film: 'lingxing', color: '#35cf8c', sign: say('流星', '流星', 'Comet') },
] as const

export const stoneId = (shape: number, level: number): number => 5990 + 10 * shape + level
export const stoneQuality = (level: number): number => Math.ceil(level / 2)
export const stoneIcon = (shape: number, quality: number): string => `runestone_${shape}_${quality}`
