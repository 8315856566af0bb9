/*
 * Builds a looping battle tune by merging the notes of its instruments into one flat list. The
 * chord names in `song` drive bass and ukulele bar by bar, while four melodies written in eighths
 * start at beats 0, 32, 64 and 96. Nothing in the code ties melodies and drums to the chords, so a
 * change of harmony or length has to be carried into them by hand.
 */
import { bass, bigDrum, horn, marimba, rush, shaker, strings, ukulele, woodBlock } from '../../kit/instruments'
import { later, type Playing, play, repeat, type Sound } from '../../kit/sound'

const eighths: Playing = { step: 0.5 }

/** Root, fifth and the two upper notes that the plucked strings run through. */
const chords: Record<string, [string, string, string, string]> = {
  Am: ['A2', 'E3', 'A4', 'C5'],
  F: ['F2', 'C3', 'A4', 'C5'],
  G: ['G2', 'D3', 'B4', 'D5'],
  Em: ['E2', 'B2', 'G4', 'B4'],
  C: ['C3', 'G2', 'G4', 'C5'],
  Dm: ['D3', 'A2', 'A4', 'D5'],
  E: ['E2', 'B2', 'G#4', 'B4'],
}
/**
 * Four lines of eight bars make 32 names, so the loop lasts 32 * 4 = 128 beats. Big drum and wood
 * block repeat 32 times, 4 beats apart, to fill just that, and the rush comes at 30, 62 and 94,
 * two beats ahead of each new line. A name without an entry in `chords` makes the destructuring
 * below throw.
 */
const song = 'Am Am F G Am C Dm E Am Am F G C G Am E F G Am Am F G C E Am Am F G Dm E Am Am'.split(' ')

/**
 * With 1 for a bare note, the numbers in each bar add up to 8 eighths, as in 3 + 1 + 3 + 1. A bar
 * that falls short would pull the rest of the tune ahead of the chords.
 */
const call =
  'A4:3 C5 E5:3 D5 | C5:2 D5 C5 A4:4 | A4:3 C5 F5:3 E5 | D5:2 E5 D5 B4:4 |' +
  'C5:3 E5 A5:3 G5 | E5:2 G5 E5 C5:4 | D5:2 F5:2 E5:2 D5:2 | E5:6 -:2'
const charge =
  'A4:3 C5 E5:3 D5 | C5:2 D5 C5 A4:4 | F5:3 E5 C5:2 A4:2 | B4:2 D5:2 G5:4 |' +
  'E5:3 G5 C5:2 E5:2 | D5:2 B4:2 G4:4 | A4:2 B4 C5 D5:2 E5:2 | E5:6 -:2'
const wide = 'C5:8 | D5:8 | E5:6 D5:2 | C5:8 | A4:4 C5:4 | D5:4 G5:4 | G5:4 E5:4 | E5:8'
const home =
  'A4:3 C5 E5:3 D5 | C5:2 D5 C5 A4:4 | A4:3 C5 F5:3 E5 | D5:2 E5 D5 B4:4 |' +
  'A5:2 F5:2 D5:2 F5:2 | E5:2 D5 B4 G#4:4 | A4:6 E5:2 | A4:4 -:4'

/** Battle music: quick and bold, still a game among friends. */
export default {
  beats: song.length * 4,
  tempo: 138,
  loop: true,
  peak: 0.5,
  room: 0.3,
  notes: [
    ...song.flatMap((name, i) => {
      const [root, fifth, low, high] = chords[name]!
      // The first C has index 5 and so starts at beat 20; its eight half-beat steps end at beat
      // 24, where the next bar begins.
      const hand = { at: i * 4, step: 0.5 }
      return [
        ...play(bass, `${root}! ${root} - ${root} ${fifth} - ${root} ${fifth}`, { ...hand, volume: 0.24, held: 0.7 }),
        ...play(ukulele, `${low} ${high} ${low} ${low} ${high} ${low} ${high} ${low}`, {
          ...hand,
          volume: 0.16,
          side: -0.35,
          held: 0.55,
        }),
      ]
    }),
    ...play(horn, call, { ...eighths, volume: 0.18, held: 0.85 }),
    ...play(horn, charge, { ...eighths, at: 32, volume: 0.18, held: 0.85 }),
    ...play(marimba, charge, { ...eighths, at: 32, volume: 0.2, side: 0.3, up: 12 }),
    ...play(strings, wide, { ...eighths, at: 64, volume: 0.16, side: 0.2 }),
    ...later(repeat(play(marimba, 'A5 E5 C5 E5', { ...eighths, volume: 0.1, side: 0.4 }), 4, 2), 72),
    ...play(horn, home, { ...eighths, at: 96, volume: 0.18, held: 0.85 }),
    ...play(strings, 'E4+A4 E4+A4 F4+A4 D4+G4 F4+A4 E4+G#4 E4+A4 E4+A4', { at: 96, step: 4, volume: 0.05 }),
    ...repeat(play(bigDrum, 'G2!:3 G2 G2:2 G2:2', { ...eighths, volume: 0.2 }), 32, 4),
    ...repeat(play(woodBlock, '- - E5 - - E5 A5 -', { ...eighths, volume: 0.07, side: 0.5 }), 32, 4),
    ...later(repeat(play(shaker, 'C9! C9', { ...eighths, volume: 0.06, side: -0.5 }), 96, 1), 32),
    ...later(repeat(play(rush, 'C7:2', { volume: 0.06 }), 3, 32), 30),
  ],
} satisfies Sound
