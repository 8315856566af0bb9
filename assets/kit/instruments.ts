import type { Voice } from './sound'

/** Round wooden bars. */
export const marimba: Voice = {
  partials: [
    [1, 1, 0.28],
    [3.93, 0.22, 0.07],
    [9.2, 0.06, 0.025],
  ],
  noise: { level: 0.05, ratio: 3, band: 1, fall: 0.012 },
  release: 0.12,
}
/** A thumb piano, softer and longer than the marimba. */
export const kalimba: Voice = {
  partials: [
    [1, 1, 0.5],
    [2, 0.12, 0.25],
    [5.4, 0.1, 0.06],
  ],
  release: 0.25,
}
export const musicBox: Voice = {
  partials: [
    [1, 0.8, 0.6],
    [2, 0.25, 0.4],
    [4.02, 0.12, 0.18],
    [6.8, 0.05, 0.08],
  ],
  release: 0.5,
}
export const bell: Voice = {
  partials: [
    [1, 0.8, 0.9],
    [2.01, 0.35, 0.6],
    [3.01, 0.18, 0.3],
    [5.2, 0.08, 0.12],
  ],
  release: 0.8,
}
export const ukulele: Voice = { string: { level: 1, bright: 0.45, fall: 0.45 }, release: 0.12 }
export const harp: Voice = { string: { level: 1, bright: 0.3, fall: 1.1 }, release: 0.5 }
export const flute: Voice = {
  partials: [
    [1, 1],
    [2, 0.16],
    [3, 0.05],
  ],
  noise: { level: 0.05, ratio: 2, band: 0.6 },
  attack: 0.05,
  release: 0.09,
  slide: [-0.35, 0.05],
  vibrato: [0.14, 5.2],
}
export const horn: Voice = {
  partials: [
    [1, 1],
    [2, 0.55],
    [3, 0.3],
    [4, 0.16],
    [5, 0.07],
  ],
  attack: 0.035,
  release: 0.12,
  vibrato: [0.06, 4.6],
}
/** A soft ground of strings under the melody. */
export const strings: Voice = {
  partials: [
    [0.997, 0.5],
    [1.003, 0.5],
    [2.002, 0.2],
    [3, 0.08],
  ],
  attack: 0.35,
  release: 0.6,
}
export const bass: Voice = {
  partials: [
    [1, 1, 0.7],
    [2, 0.3, 0.3],
    [3, 0.1, 0.12],
  ],
  attack: 0.006,
  release: 0.08,
}
/** The drums take their tone from the note: C2 is a good middle. */
export const drum: Voice = {
  partials: [[1, 1, 0.11]],
  noise: { level: 0.12, ratio: 8, band: 1.5, fall: 0.02 },
  slide: [9, 0.035],
  release: 0.1,
}
export const bigDrum: Voice = {
  partials: [
    [1, 1, 0.25],
    [1.6, 0.35, 0.12],
  ],
  noise: { level: 0.25, ratio: 5, band: 1.5, fall: 0.035 },
  slide: [7, 0.05],
  release: 0.2,
}
export const woodBlock: Voice = {
  partials: [
    [1, 1, 0.03],
    [2.3, 0.4, 0.015],
  ],
  release: 0.03,
}
export const shaker: Voice = { noise: { level: 1, ratio: 1, band: 0.9, fall: 0.025 }, attack: 0.008, release: 0.03 }
/** Rushing air, a swing or leaves. */
export const rush: Voice = { noise: { level: 1, ratio: 1, band: 0.8 }, attack: 0.08, release: 0.15 }
/** A cork, a drop, a small happy sound. */
export const pop: Voice = { partials: [[1, 1, 0.045]], slide: [-10, 0.05], release: 0.03 }
