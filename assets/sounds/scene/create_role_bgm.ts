/*
 * Composes a looping tune of 32 bars in four sections of 24 beats. Harp and bass follow the chord
 * names in song, while the melodies pass between music box and flute in the order first, second,
 * third, second.
 */
import { bass, flute, harp, musicBox, strings } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** The broken chords of the harp, one bar of three beats each. */
const chords: Record<string, string> = {
  F: 'F3 C4 F4 A4 F4 C4',
  C: 'E3 C4 E4 G4 E4 C4',
  Dm: 'D3 A3 D4 F4 D4 A3',
  Bb: 'A#2 F3 A#3 D4 A#3 F3',
  Gm: 'G3 D4 G4 A#4 G4 D4',
  Am: 'A2 E3 A3 C4 A3 E3',
  C7: 'C3 G3 A#3 E4 A#3 G3',
}
/**
 * One name for each bar, which must be a key of chords. The total of 96 beats comes from here, but
 * the melodies and strings start at fixed beats and don't move along.
 */
const song = 'F C Dm Bb F Gm C C7 F C Dm Bb F C7 F F Bb C Am Dm Gm C F C7 F C Dm Bb F C7 F F'.split(' ')

/**
 * Lengths count half beats, so each bar adds up to 6, as in 3 + 1 + 2.
 */
const first = 'A4:4 C5:2 | G4:4 C5:2 | F4:3 G4 A4:2 | D5:6 | C5:3 A4 F4:2 | A#4:4 A4:2 | G4:6 | -:6'
/**
 * Played twice, at beats 24 and 72, over the same eight chords.
 */
const second = 'A4:4 C5:2 | G4:4 C5:2 | F5:3 E5 D5:2 | D5:4 F5:2 | C5:3 A4 F4:2 | G4:3 A4 G4:2 | F4:6 | -:6'
const third = 'D5:3 F5 A#5:2 | G5:4 E5:2 | C5:3 E5 A5:2 | F5:6 | A#4:3 D5 G5:2 | E5:4 D5:2 | C5:6 | C5:2 D5:2 E5:2'

/** Who will you be? A music box, a harp and a far flute. */
export default {
  beats: song.length * 3,
  tempo: 104,
  loop: true,
  peak: 0.42,
  room: 0.5,
  notes: [
    ...song.flatMap((name, i) => [
      ...play(harp, chords[name]!, { at: i * 3, step: 0.5, volume: 0.24, side: -0.2, held: 2 }),
      ...play(bass, chords[name]!.split(' ')[0]!, { at: i * 3, step: 2.5, volume: 0.16 }),
    ]),
    ...play(musicBox, first, { step: 0.5, volume: 0.3, side: 0.15, up: 12 }),
    ...play(flute, second, { at: 24, step: 0.5, volume: 0.2, held: 0.95 }),
    ...play(flute, third, { at: 48, step: 0.5, volume: 0.2, held: 0.95 }),
    ...play(musicBox, third, { at: 48, step: 0.5, volume: 0.1, side: 0.4, up: 12 }),
    ...play(musicBox, second, { at: 72, step: 0.5, volume: 0.28, side: 0.15, up: 12 }),
    ...play(strings, 'F4+A4 E4+G4 F4+A4 D4+F4 F4+A4 E4+A#4 F4+A4:2', { at: 24, step: 3, volume: 0.05 }),
    ...play(strings, 'F4+A#4 G4+C5 E4+A4 F4+A4 G4+A#4 E4+G4 F4+A4 E4+A#4', { at: 48, step: 3, volume: 0.06 }),
    ...play(strings, 'F4+A4 E4+G4 F4+A4 D4+F4 F4+A4 E4+A#4 F4+A4:2', { at: 72, step: 3, volume: 0.05 }),
  ],
} satisfies Sound
