import { Protocal, type Values } from '../net/Protocal'
import { nextFrame, pass, skipFrame } from './frames'
import { readers, samples } from './messages'

const ID_BYTES = 4
/** The body of a message that the server hasn't sent yet. All its numbers read as 1. */
const MADE_UP_BYTES = 600
/** So many numbers at the start of a message are spoilt, one at a time. */
const FIELDS = 40
const CUTS = [0, 0.1, 0.3, 0.5, 0.7, 0.9, 0.99]
/** Reads beyond the end from which a loop counts as following its count for ever. */
const ENDLESS = 10_000
const LARGEST: Record<string, number> = { c: 0x7f, C: 0xff, h: 0x7fff, H: 0xffff, i: 0x7fff_ffff, I: 0xffff_ffff }

/** What stands in place of a number of some format. */
const SPOILERS: Record<string, (letter: string) => number> = {
  'as large as can be': letter => LARGEST[letter] ?? Number.MAX_SAFE_INTEGER,
  'below zero': letter => ('CHIL'.includes(letter) ? 0 : -1),
  'at 99': () => 99,
}

/** A message that reads as it was sent, but for one of its numbers. */
class BadMessage extends Protocal {
  numbers = 0
  private reads_beyond = 0

  constructor(
    frame: Uint8Array,
    private readonly is_made_up: boolean,
    private readonly spoilt?: { field: number; value(letter: string): number },
  ) {
    super()
    this.byte.load(frame)
    this.msg_type = super.ReadFMT('i')[0]
  }

  override ReadFMT<F extends string>(fmt: F): Values<F> {
    const is_over = this.BytesLeft() === 0
    if (is_over && ++this.reads_beyond > ENDLESS) throw new Error('its reader goes on and on beyond the end')
    const letters = fmt.match(/s\d*|./g) ?? []
    return super.ReadFMT(fmt).map((value, i) => {
      if (typeof value !== 'number' || is_over) return value
      if (this.numbers++ === this.spoilt?.field) return this.spoilt.value(letters[i]!)
      return this.is_made_up ? 1 : value
    }) as Values<F>
  }
}

function madeUp(id: number): Uint8Array {
  const frame = new Uint8Array(ID_BYTES + MADE_UP_BYTES)
  new DataView(frame.buffer).setInt32(0, id, true)
  return frame
}

/** The messages that one of the given classes reads. */
export const messagesAmong = (classes: string[]): number[] =>
  [...readers()].filter(([, { caller }]) => classes.includes(caller.constructor.name)).map(([id]) => id)

/** Feeds a message's reader cut bodies, huge counts and indexes out of range. Gives what was thrown, each place once. */
export async function feedBadly(id: number): Promise<string[]> {
  const { func, caller } = readers().get(id)!
  const sample = samples.get(id)
  const frame = sample ?? madeUp(id)
  const faults = new Map<string, string>()
  let how = ''
  const note = (error: unknown) => {
    const [what = '', ...stack] = String((error as Error)?.stack ?? error).split('\n')
    const place = stack.map(line => /at (?:new )?(\S+) \(/.exec(line)?.[1]).filter(Boolean)
    const fault = `${what} (${place.slice(0, 4).join(' < ')})`
    if (!faults.has(place.join())) faults.set(place.join(), `message ${id} ${how}: ${fault}`)
  }
  const onError = (event: ErrorEvent) => {
    event.preventDefault()
    note(event.error)
  }
  async function feed(name: string, message: BadMessage): Promise<void> {
    how = name
    try {
      func.call(caller, message)
    } catch (error) {
      note(error)
    }
    skipFrame()
    await Promise.resolve()
  }

  addEventListener('error', onError)
  const whole = new BadMessage(frame, !sample)
  await feed(sample ? 'as it was sent' : 'with every number at 1', whole)
  const used = whole.byte.pos - ID_BYTES
  for (const length of new Set(CUTS.map(share => Math.floor(used * share)))) {
    await feed(`cut after ${length} bytes`, new BadMessage(frame.subarray(0, ID_BYTES + length), !sample))
  }
  for (let field = 0; field < Math.min(whole.numbers, FIELDS); field++) {
    for (const [name, value] of Object.entries(SPOILERS)) {
      await feed(`with number ${field + 1} ${name}`, new BadMessage(frame, !sample, { field, value }))
    }
  }
  // What the messages have opened or put off shows its faults now.
  how = 'after all of them'
  await pass(1000)
  if (sample) await feed('as it was sent, after the bad ones', new BadMessage(sample, false))
  await nextFrame()
  removeEventListener('error', onError)
  return [...faults.values()]
}
