/** How an instrument sounds. All its parts sound together; times are in seconds. */
export interface Voice {
  /** Sines: frequency relative to the note, level, and the time in which it falls to a third (absent: it holds). */
  partials?: [ratio: number, level: number, fall?: number][]
  /** A plucked string; `bright` 0 to 1. */
  string?: { level: number; bright: number; fall: number }
  /** Breath, skin, shakers: noise round the note's pitch times `ratio`; a narrow band sounds pitched. */
  noise?: { level: number; ratio: number; band: number; fall?: number }
  attack?: number
  release?: number
  /** The pitch starts so many semitones off and arrives in the given time. */
  slide?: [semitones: number, time: number]
  vibrato?: [semitones: number, perSecond: number]
}

export interface Note {
  /** In beats. */
  at: number
  length: number
  /** In semitones; 69 is the A of 440 Hz. */
  pitch: number
  volume: number
  /** −1 left to 1 right. */
  side: number
  voice: Voice
}

/** `assets/sounds/**\/N.ts` exports one as default and becomes "res/sound/**\/N.mp3". */
export interface Sound {
  beats: number
  /** Beats a minute; 60 when absent, so that beats are seconds. */
  tempo?: number
  /** What rings on at the end sounds on at the start. */
  loop?: boolean
  /** The loudest moment, 0 to 1. */
  peak: number
  /** How much of the room one hears, 0 to 1. */
  room?: number
  notes: Note[]
}

export interface Playing {
  /** The first beat, and the beats that a sign takes unless it says otherwise. */
  at?: number
  step?: number
  volume?: number
  side?: number
  /** Semitones up. */
  up?: number
  /** Beats between the notes of a chord, as on a strummed string instrument. */
  spread?: number
  /** Part of its time that a note is held. */
  held?: number
}

const steps: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 }

function pitchOf(name: string): number {
  const [, letter, sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(name) ?? []
  if (!letter) throw new Error(`"${name}" is no note`)
  return 12 * (Number(octave) + 1) + steps[letter]! + (sign === '#' ? 1 : sign === 'b' ? -1 : 0)
}

/**
 * Notes from a text: "E5 G5:2 - C4+E4+G4:4" is a note, one of two steps, a rest and a chord of four. "!" after a note
 * accents it; "|" only helps the eye.
 */
export function play(voice: Voice, text: string, options: Playing = {}): Note[] {
  const { at = 0, step = 1, volume = 1, side = 0, up = 0, spread = 0, held = 1 } = options
  const notes: Note[] = []
  let time = at
  for (const sign of text.split(/[\s|]+/).filter(Boolean)) {
    const [names = '', count = '1'] = sign.split(':')
    const length = Number(count) * step
    if (names !== '-') {
      const accent = names.endsWith('!') ? 1.35 : 1
      for (const [i, name] of names.replace('!', '').split('+').entries()) {
        const start = time + i * spread
        const pitch = pitchOf(name) + up
        notes.push({ at: start, length: length * held, pitch, volume: volume * accent, side, voice })
      }
    }
    time += length
  }
  return notes
}

/** The same notes again and again, each time so many beats later. */
export const repeat = (notes: Note[], times: number, every: number): Note[] =>
  Array.from({ length: times }, (_, i) => notes.map(note => ({ ...note, at: note.at + i * every }))).flat()

export const later = (notes: Note[], beats: number): Note[] => notes.map(note => ({ ...note, at: note.at + beats }))
