/*
 * Computes sounds from lists of notes and writes them as MP3. Each different tone is rendered
 * once, then mixed into two channels at the times, volumes and sides of its notes. Room echoes are
 * added to the whole mix, and the level is set last, as it depends on all that came before. The
 * noise comes from seeded generators, so the same sound gives the same samples each time.
 */
import type { Note, Sound, Voice } from '../../assets/kit/sound'
import { encodeMp3, sampleRate } from './mp3'
import { writeWhole } from './store'

export interface Stereo {
  left: Float32Array
  right: Float32Array
}

export async function makeSound(sound: Sound, file: string): Promise<void> {
  const { left, right } = render(sound)
  await writeWhole(file, encodeMp3(left, right))
}

/** Plays a sound. One that loops ends exactly where it begins, with all that still rings. */
export function render({ beats, tempo = 60, loop = false, peak, room = 0, notes }: Sound): Stereo {
  const beat = 60 / tempo
  const length = Math.round(beats * beat * sampleRate)
  const left = new Float32Array(length)
  const right = new Float32Array(length)
  const held = new Map<string, Float32Array>()
  for (const note of notes) {
    const seconds = note.length * beat
    // Volume and side are left out of the key since they are applied while mixing; notes that
    // differ only in these or in their time share one tone.
    const key = `${note.pitch} ${seconds} ${JSON.stringify(note.voice)}`
    let tone = held.get(key)
    if (!tone) {
      tone = renderNote(note, seconds)
      held.set(key, tone)
    }
    // Side -1 gives angle 0 and is all left, 1 is all right, and 0 gives both 0.707 of the volume,
    // so the power stays the same wherever a note sits.
    const angle = ((note.side + 1) * Math.PI) / 4
    const [l, r] = [Math.cos(angle) * note.volume, Math.sin(angle) * note.volume]
    const start = Math.round(note.at * beat * sampleRate)
    for (let i = 0; i < tone.length; i++) {
      // In a loop of 1000 samples, what falls on 1010 lands on 10; otherwise whatever runs past
      // the end is cut off.
      const at = loop ? (start + i) % length : start + i
      if (at >= length) break
      left[at]! += tone[i]! * l
      right[at]! += tone[i]! * r
    }
  }
  if (room) {
    addRoom(left, room, 0, loop)
    // Delays that are 23 samples longer make the echoes on the right differ from those on the
    // left.
    addRoom(right, room, 23, loop)
  }
  finish(left, right, peak, loop)
  return { left, right }
}

const frequencyOf = (pitch: number) => 440 * 2 ** ((pitch - 69) / 12)

function renderNote({ pitch, voice }: Note, seconds: number): Float32Array {
  const { attack = 0.002, release = 0.05, partials = [], noise, string } = voice
  const samples = new Float32Array(Math.ceil((seconds + release) * sampleRate))
  const base = frequencyOf(pitch)
  for (const partial of partials) addSine(samples, base, partial, voice)
  if (noise) addNoise(samples, base * noise.ratio, noise)
  if (string) addString(samples, base, string)
  const rise = attack * sampleRate
  const fall = release * sampleRate
  for (let i = 0; i < samples.length; i++) {
    const end = (samples.length - i) / fall
    // Rounded ramps: a corner in the level is heard as a click.
    samples[i]! *= smooth(i / rise) * smooth(end)
  }
  return samples
}

const smooth = (part: number) => (part >= 1 ? 1 : part * part * (3 - 2 * part))
/**
 * The factor for each sample that brings a level down to e^-1.1, about a third, after the given
 * seconds. Without seconds nothing fades.
 */
const fallFactor = (seconds?: number) => (seconds ? Math.exp(-1.1 / (seconds * sampleRate)) : 1)

function addSine(samples: Float32Array, base: number, [ratio, level, fall]: [number, number, number?], voice: Voice) {
  const frequency = base * ratio
  // Beyond half the sample rate a partial would fold back as a wrong, lower tone; this stops a
  // little short of that.
  if (frequency > sampleRate * 0.45) return
  const { slide: [off, time] = [0, 1], vibrato: [depth, rate] = [0, 0] } = voice
  const factor = fallFactor(fall)
  let amount = level
  let phase = 0
  let shift = 1
  for (let i = 0; i < samples.length; i++) {
    // The pitch moves slowly enough to be looked at now and then.
    if (i % 32 === 0 && (off || depth)) {
      const seconds = i / sampleRate
      const wave = depth * Math.sin(2 * Math.PI * rate * seconds) * Math.min(1, seconds * 2)
      // A slide of 12 starts an octave up, with `shift` at 2; after `time` seconds e^-3 of it is
      // left, about 0.6 semitones. Vibrato reaches its full depth after half a second.
      shift = 2 ** ((off * Math.exp((-3 * seconds) / time) + wave) / 12)
    }
    samples[i]! += Math.sin(phase) * amount
    // Adding up the phase step by step keeps the wave unbroken when `shift` changes.
    phase += (2 * Math.PI * frequency * shift) / sampleRate
    amount *= factor
  }
}

function randomSource(seed: number): () => number {
  let state = seed
  return () => {
    // Math.imul and `| 0` keep the state a signed 32-bit integer, so the results run from -1 up
    // to, but not including, 1.
    state = (Math.imul(state, 1664525) + 1013904223) | 0
    return state / 0x80000000
  }
}

/** Noise through a band filter. */
function addNoise(samples: Float32Array, center: number, { level, band, fall }: NonNullable<Voice['noise']>) {
  const random = randomSource(Math.round(center))
  // The cap on the center keeps `f` below 1, at about 0.96 at most, as this kind of filter grows
  // unstable when `f` gets large.
  const f = 2 * Math.sin((Math.PI * Math.min(center, sampleRate * 0.16)) / sampleRate)
  const factor = fallFactor(fall)
  let [low, middle, amount] = [0, 0, level]
  for (let i = 0; i < samples.length; i++) {
    low += f * middle
    middle += f * (random() - low - band * middle)
    samples[i]! += middle * amount
    amount *= factor
  }
}

/** A burst of noise that runs round a delay as long as one swing, and loses its sharpness on the way. */
function addString(samples: Float32Array, base: number, { level, bright, fall }: NonNullable<Voice['string']>) {
  const swing = sampleRate / base
  // Averaging two neighbours below delays by half a sample, so the line supplies only the rest of
  // the swing. A swing of 100.2 leaves 99.7: `whole` is 99 and `rest` 0.7.
  const whole = Math.floor(swing - 0.5)
  const rest = swing - 0.5 - whole
  const random = randomSource(Math.round(base))
  const line = new Float32Array(whole + 1)
  let soft = 0
  for (let i = 0; i < line.length; i++) {
    soft += (random() - soft) * bright
    line[i] = soft
  }
  // Averaging doesn't weaken a constant offset, which would ring on as a shift of the whole wave,
  // so the mean is taken out first.
  const mean = line.reduce((sum, value) => sum + value, 0) / line.length
  const loudest = line.reduce((most, value) => Math.max(most, Math.abs(value - mean)), 0)
  for (let i = 0; i < line.length; i++) line[i] = ((line[i]! - mean) / loudest) * level
  // This is applied once per swing, thus `base` times a second, and leaves about a third after
  // `fall` seconds.
  const keep = Math.exp(-1.1 / (fall * base))
  let last = 0
  let at = 0
  for (let i = 0; i < samples.length; i++) {
    const next = (at + 1) % line.length
    // Between two samples of the delay, or the string would be out of tune.
    const value = line[next]! * (1 - rest) + line[at]! * rest
    samples[i]! += value
    line[at] = ((value + last) / 2) * keep
    last = value
    at = next
  }
}

const combs = [811, 862, 927, 984, 1032, 1082, 1130, 1173]
const passes = [403, 320, 247, 163]

/** A small room: parallel echoes, then blurred. In a loop the first round only fills the room. */
function addRoom(samples: Float32Array, amount: number, offset: number, loop: boolean): void {
  const echoes = combs.map(length => ({ line: new Float32Array(length + offset), at: 0, soft: 0 }))
  const blurs = passes.map(length => ({ line: new Float32Array(length + offset), at: 0 }))
  // The second round of a loop has to read the untouched input, not what the first round wrote.
  const dry = samples.slice()
  for (let round = loop ? 0 : 1; round < 2; round++) {
    for (let i = 0; i < dry.length; i++) {
      let sum = 0
      for (const echo of echoes) {
        const value = echo.line[echo.at]!
        sum += value
        echo.soft = value * 0.7 + echo.soft * 0.3
        echo.line[echo.at] = dry[i]! * 0.06 + echo.soft * 0.82
        if (++echo.at === echo.line.length) echo.at = 0
      }
      for (const blur of blurs) {
        const value = blur.line[blur.at]!
        blur.line[blur.at] = sum + value * 0.5
        sum = value - sum * 0.5
        if (++blur.at === blur.line.length) blur.at = 0
      }
      samples[i] = dry[i]! + sum * amount
    }
  }
}

/** Brings the loudest moment to `peak`; single high points are rounded off rather than setting the level of all. */
function finish(left: Float32Array, right: Float32Array, peak: number, loop: boolean): void {
  const sides = [left, right]
  const levels = new Float32Array(Math.ceil(left.length / 64))
  for (const side of sides) {
    for (let i = 0; i < side.length; i++) levels[i >> 6] = Math.max(levels[i >> 6]!, Math.abs(side[i]!))
  }
  // Of 1000 blocks of 64 samples, the four loudest lie above this one and don't set the level.
  // Silence gives 0, which can't be divided by, so it takes 1.
  const high = levels.sort()[Math.floor(levels.length * 0.995)] || 1
  const edge = loop ? 0 : Math.min(160, left.length / 4)
  for (const side of sides) {
    for (let i = 0; i < side.length; i++) {
      // A sound that doesn't loop may be cut off while it still rings, so its last samples ramp
      // down to 0.
      const ends = edge ? smooth((side.length - 1 - i) / edge) : 1
      // tanh stays within 1, so no sample goes beyond `peak`; one at `high` comes to about 0.72 of
      // it.
      side[i] = Math.tanh((side[i]! / high) * 0.9) * peak * ends
    }
  }
}
