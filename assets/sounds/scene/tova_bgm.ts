/*
 * Puts together a looping tune of 32 bars from small builders that each return a list of notes.
 * For each chord name `strum` and `ground` give one bar of ukulele and bass at that bar's start,
 * and the melodies, held strings and light percussion are laid over them at fixed beats. Those
 * beats are multiples of the 4-beat bar, so inserting or dropping a bar in `song` means moving the
 * parts after it too.
 */
import { bass, drum, flute, kalimba, marimba, shaker, strings, ukulele, woodBlock } from '../../kit/instruments'
import { later, type Playing, play, repeat, type Sound } from '../../kit/sound'

const bar = 4
const eighths: Playing = { step: 0.5 }

const chords: Record<string, string> = {
  C: 'G4+C5+E5+C5',
  G: 'G4+D5+G4+B4',
  Am: 'A4+C5+E5+A4',
  F: 'A4+C5+F5+A4',
  Dm: 'A4+D5+F5+A4',
  Em: 'G4+B4+E5+G4',
}
/**
 * Root first, then the fifth, whichever is deeper: for C, Dm and Em the second note lies below the
 * first. The keys must match those of `chords`, since each name in `song` is looked up in both.
 */
const roots: Record<string, [string, string]> = {
  C: ['C3', 'G2'],
  G: ['G2', 'D3'],
  Am: ['A2', 'E3'],
  F: ['F2', 'C3'],
  Dm: ['D3', 'A2'],
  Em: ['E3', 'B2'],
}

const verse = 'C G Am F C F Dm G'.split(' ')
const verseEnd = 'C G Am F C F G C'.split(' ')
const bridge = 'F G Em Am Dm G C G'.split(' ')
/**
 * Four parts of eight bars start at beats 0, 32, 64 and 96, which are the `at` values of the
 * melodies. Both uses of `verseEnd` carry the same `first` and `answering` melody.
 */
const song = [...verse, ...verseEnd, ...bridge, ...verseEnd]

/** The hands of the small guitar: down on one, then the light strokes between the beats. */
const strum = (name: string, start: number) => {
  const chord = chords[name]!
  const hand = { at: start, step: 0.5, side: -0.25, up: -12, spread: 0.022, held: 0.9 }
  // The two patterns interlock: the strong strokes fall on steps 0 and 6, the light ones on steps
  // 3 and 5, while the first pattern rests. That puts strokes at beats 0, 1.5, 2.5 and 3 of the
  // bar. The light line's own `spread` must follow `...hand` to replace the one in it.
  return [
    ...play(ukulele, `${chord}:2 - - - - ${chord}:2`, { ...hand, volume: 0.24 }),
    ...play(ukulele, `- - - ${chord} - ${chord}`, { ...hand, volume: 0.15, spread: 0.012 }),
  ]
}
const ground = (name: string, start: number) => {
  const [low, high] = roots[name]!
  // The steps 3 + 1 + 3 + 1 fill the bar: root at beats 0 and 1.5, fifth at 2, and a rest in the
  // last half beat.
  return play(bass, `${low}:3 ${low} ${high}:3 -`, { at: start, step: 0.5, volume: 0.32, held: 0.85 })
}

const first = 'E5:2 G5 E5:2 D5 C5:2 | D5:2 B4 D5:3 -:2 | C5:2 E5 C5:2 B4 A4:2 | A4:2 C5 A4:3 -:2'
const asking = 'G4 C5 E5 G5:2 E5 C5:2 | F5:2 E5 D5:2 C5 A4:2 | D5:2 F5 E5:2 D5 C5:2 | D5:4 G5:2 -:2'
/**
 * It differs from `asking` only in its last two bars, which follow the G and C that end `verseEnd`
 * and come to rest on C5.
 */
const answering = 'G4 C5 E5 G5:2 E5 C5:2 | F5:2 E5 D5:2 C5 A4:2 | B4:2 D5 G5:2 F5 D5:2 | C5:5 -:3'
const middle =
  'A5:2 G5 F5:3 -:2 | G5:2 F5 D5:3 -:2 | E5:2 G5 E5:2 D5 B4:2 | C5:6 -:2 |' +
  'F5:2 E5 D5:2 F5 A5:2 | G5:2 F5 E5:2 D5 B4:2 | C5:2 E5 G5:2 E5 C5:2 | D5:5 -:3'

/**
 * One pair of notes to a bar, so eight pairs cover a part of 32 beats. They are picked by hand to
 * suit the chords of that part and do not follow `song`.
 */
const hum = (names: string, start: number) =>
  play(strings, names, { at: start, step: 4, volume: 0.07, side: 0.3, held: 0.95 })

/** The music of the main screen: a sunny island afternoon. */
export default {
  beats: song.length * bar,
  tempo: 102,
  loop: true,
  peak: 0.5,
  room: 0.35,
  notes: [
    ...song.flatMap((name, i) => [...strum(name, i * bar), ...ground(name, i * bar)]),
    ...play(marimba, `${first} ${asking}`, { ...eighths, volume: 0.5, side: 0.15 }),
    ...play(marimba, `${first} ${answering}`, { ...eighths, at: 32, volume: 0.46, side: 0.15 }),
    ...play(kalimba, `${first} ${answering}`, { ...eighths, at: 32, volume: 0.16, side: -0.3, up: 12 }),
    ...play(flute, middle, { ...eighths, at: 64, volume: 0.26, held: 0.92 }),
    ...play(kalimba, '- - C5 - F5 - C5 - | - - D5 - G5 - D5 - | - - B4 - E5 - B4 - | - - C5 - E5 - A5 -', {
      ...eighths,
      at: 64,
      volume: 0.2,
      side: 0.4,
    }),
    ...play(kalimba, '- - D5 - F5 - A5 - | - - D5 - G5 - B5 - | - - E5 - G5 - C6 - | - - D5 - G5 - B5 -', {
      ...eighths,
      at: 80,
      volume: 0.2,
      side: 0.4,
    }),
    ...play(kalimba, `${first} ${answering}`, { ...eighths, at: 96, volume: 0.42, side: 0.1 }),
    ...play(flute, '- G5 | - F5:0.5 -:0.5 | E5 - | D5:0.75 -:0.25', { at: 96, step: 4, volume: 0.07, side: -0.35 }),
    ...hum('F4+A4 D4+G4 E4+G4 E4+A4 F4+A4 D4+G4 E4+G4 D4+G4', 64),
    ...hum('E4+G4 D4+G4 E4+A4 F4+A4 E4+G4 F4+A4 D4+G4 E4+G4', 96),
    // Light hands that come in with the second verse.
    ...later(repeat(play(shaker, 'C9 C9 C9! C9', { ...eighths, volume: 0.05, side: 0.5 }), 48, 2), 32),
    ...later(repeat(play(drum, 'C2:3 C2 C2:4', { ...eighths, volume: 0.2 }), 24, 4), 32),
    ...later(repeat(play(woodBlock, '-:6 G5 C6', { ...eighths, volume: 0.06, side: -0.5 }), 12, 8), 36),
  ],
} satisfies Sound
