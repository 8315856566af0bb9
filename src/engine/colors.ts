/** A 4 × 5 colour matrix: rows for red, green, blue and alpha, each with four factors and an offset of 0 to 255. */
export type ColorMatrix = number[]

/** Takes the colour out and keeps how bright each part looks. */
export const GRAY: readonly number[] = [
  0.299, 0.587, 0.114, 0, 0, 0.299, 0.587, 0.114, 0, 0, 0.299, 0.587, 0.114, 0, 0, 0, 0, 0, 1, 0,
]

/** Scales each channel; 1 leaves it alone. */
export function multiply(r: number, g: number, b: number, a = 1): ColorMatrix {
  return [r, 0, 0, 0, 0, 0, g, 0, 0, 0, 0, 0, b, 0, 0, 0, 0, 0, a, 0]
}

/** Adds to each channel, −255 to 255. */
export function offset(r: number, g: number, b: number): ColorMatrix {
  return [1, 0, 0, 0, r, 0, 1, 0, 0, g, 0, 0, 1, 0, b, 0, 0, 0, 1, 0]
}

/** −100 is black, 0 as it is, 100 white. */
export function brighten(n: number): ColorMatrix {
  const part = Math.max(-100, Math.min(100, n)) / 100
  const keep = 1 - Math.abs(part)
  const add = part > 0 ? part * 255 : 0
  return [keep, 0, 0, 0, add, 0, keep, 0, 0, add, 0, 0, keep, 0, add, 0, 0, 0, 1, 0]
}

/** Red, green and blue of "#rrggbb", each 0 to 255. */
export function rgb(color: string): [r: number, g: number, b: number] {
  const value = Number.parseInt(color.replace('#', ''), 16) || 0
  return [value >> 16, (value >> 8) & 255, value & 255]
}

/** One matrix that does what `first` and then `second` would do. */
export function combine(first: readonly number[], second: readonly number[]): ColorMatrix {
  const out: ColorMatrix = []
  for (let row = 0; row < 20; row += 5) {
    for (let column = 0; column < 5; column++) {
      let sum = column === 4 ? second[row + 4]! : 0
      for (let k = 0; k < 4; k++) sum += second[row + k]! * first[k * 5 + column]!
      out.push(sum)
    }
  }
  return out
}
