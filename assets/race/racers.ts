/** The colors of each snail's shell, by its skin: light, dark, and that of its dots or rays. */
export const SHELLS = {
  a: ['#ff8a70', '#d8332a', '#fff3df'],
  b: ['#7fd0ff', '#2672d0', '#d9f3ff'],
  c: ['#ffe66e', '#eda410', '#a8620c'],
  d: ['#d7a6ff', '#8240d0', '#ffe76a'],
  e: ['#a9e86a', '#3d9a2a', '#f2ffd9'],
  f: ['#ffb9dc', '#ee57ae', '#ffffff'],
  g: ['#7d8496', '#343947', '#ffc93e'],
  h: ['#ffffff', '#b9c6d6', '#2fb6c4'],
} as const

export type Skin = keyof typeof SHELLS
export const SKINS = Object.keys(SHELLS) as Skin[]
