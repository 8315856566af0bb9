import { call } from '../base'
import { loader } from '../loader'
import { stage } from '../stage'

export interface Channel {
  /** 0 to 1 */
  volume: number
  readonly stopped: boolean
  stop(): void
  /** Plays on from where it was stopped. */
  resume(): void
}

/** Made at the player's first press: browsers keep an earlier one mute. */
let context: AudioContext | null = null
let effects: GainNode | null = null
let muted = false
let music: Play | null = null
/** Effects that sound or are still loading, the oldest first. */
const plays = new Set<Play>()

class Play implements Channel {
  stopped = false
  /** It has come to its end, or other music has taken its place: nothing is left to resume. */
  over = false
  private gain: GainNode | null = null
  private source: AudioBufferSourceNode | null = null
  private level = 1
  /** When it began, on the clock of the sound, and how far it had come when it was stopped. */
  private began = 0
  private offset = 0

  constructor(
    readonly path: string,
    private readonly loops: number,
    private readonly ended: () => void,
  ) {}

  get volume(): number {
    return this.level
  }
  set volume(value: number) {
    this.level = value
    if (this.gain) this.gain.gain.value = value
  }

  start(): void {
    loader.load(this.path, {
      done: ok => {
        if (this.stopped) return
        if (ok) this.sound()
        else this.end()
      },
    })
  }

  stop(): void {
    if (this.stopped) return
    this.stopped = true
    plays.delete(this)
    const { source } = this
    if (source) this.offset += context!.currentTime - this.began
    // Let go first: the browser tells the end of a stopped sound like any other.
    this.silence()
    source?.stop()
  }

  resume(): void {
    if (!this.stopped || this.over) return
    this.stopped = false
    if (this !== music) plays.add(this)
    this.start()
  }

  private sound(): void {
    const buffer: AudioBuffer | null = loader.get(this.path)
    if (!context || !buffer || this.source) return
    const gain = context.createGain()
    gain.gain.value = this.level
    gain.connect(this === music ? context.destination : effects!)
    const source = context.createBufferSource()
    source.buffer = buffer
    source.loop = this.loops !== 1
    source.connect(gain)
    source.onended = () => {
      if (this.source === source) this.end()
    }
    const rest = this.loops > 0 ? this.loops * buffer.duration - this.offset : undefined
    source.start(0, this.offset % buffer.duration, rest)
    this.began = context.currentTime
    this.source = source
    this.gain = gain
  }

  private end(): void {
    this.stopped = this.over = true
    plays.delete(this)
    this.silence()
    this.ended()
  }

  private silence(): void {
    this.gain?.disconnect()
    this.source = null
    this.gain = null
  }
}

export const sound = {
  /** Silences effects; music goes on. */
  get muted(): boolean {
    return muted
  },
  set muted(value: boolean) {
    muted = value
    if (effects) effects.gain.value = value ? 0 : 1
  },

  get backend(): string {
    return typeof AudioContext === 'undefined' ? 'none' : 'web audio'
  },

  /** `loops`: 1 plays once, 0 without end. The music before it stops; before the first press it waits. */
  playMusic(path: string, loops: number): Channel {
    sound.stopMusic()
    music = new Play(path, loops, () => {})
    if (stage.pageVisible) music.start()
    else music.stop()
    return music
  },

  stopMusic(): void {
    if (!music) return
    music.stop()
    music.over = true
    music = null
  },

  /**
   * `done` runs at the natural end or when the file can't be had, never after a stop. Null before the first press, in a
   * hidden page and while a call has taken the sound away, where effects would wait and then all sound at once.
   */
  play(path: string, loops: number, done?: () => void): Channel | null {
    if (!context || context.state === 'interrupted' || !stage.pageVisible) return null
    const play = new Play(path, loops, () => done && call(sound, done, []))
    plays.add(play)
    play.start()
    return play
  },

  /** Ends one play of the file, the oldest. */
  stop(path: string): void {
    for (const play of plays) {
      if (play.path !== path) continue
      play.stop()
      return
    }
  },

  unload(path: string): void {
    for (const play of [...plays]) if (play.path === path) play.stop()
    if (music?.path === path) sound.stopMusic()
    loader.drop(path)
  },
}

function unlock(): void {
  if (navigator.userActivation?.isActive === false) return
  if (!context) {
    context = new AudioContext()
    effects = context.createGain()
    effects.gain.value = muted ? 0 : 1
    effects.connect(context.destination)
    if (music && !music.stopped) music.start()
  }
  // Phones also put it to sleep later, for instance for a call.
  if (context.state !== 'running') void context.resume()
}

if (sound.backend !== 'none') {
  for (const type of ['pointerdown', 'pointerup', 'touchend', 'keydown']) addEventListener(type, unlock, true)
  stage.on('visibility', sound, (visible: boolean) => {
    if (!visible) music?.stop()
    if (visible) void context?.resume()
    else void context?.suspend()
  })
}
