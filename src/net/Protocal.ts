import { ByteBuffer } from './byte-buffer'
import { ReadText, WriteText } from './utf8'

/** What a format reads: 'hs16' gives [number, string]. A format put together at run time gives any values. */
export type Values<F extends string, Done extends unknown[] = []> = string extends F
  ? any[]
  : F extends `s${infer Rest}`
    ? Values<SkipWidth<Rest>, [...Done, string]>
    : F extends `${string}${infer Rest}`
      ? Values<Rest, [...Done, number]>
      : Done
type SkipWidth<F extends string> = F extends `${number}` ? '' : F extends `${number}${infer Rest}` ? SkipWidth<Rest> : F

const INT8 = 0
const UINT8 = 1
const INT16 = 2
const UINT16 = 3
const INT32 = 4
const UINT32 = 5
const FLOAT32 = 6
const FLOAT64 = 7
const INT64 = 8
const UINT64 = 9
/** A text field of N bytes is TEXT + N. */
const TEXT = 10

const letters = 'cChHiIfdlL'
const widths = [1, 1, 2, 2, 4, 4, 4, 8, 8, 8]
const widthOf = (field: number) => widths[field] ?? field - TEXT
const HIGH = 2 ** 32

/** Most values are small: kept an integer, such a value is several times cheaper to store than a float. */
const join = (high: number, low: number) => (high === 0 ? low : high * HIGH + low)

interface Format {
  fields: number[]
  /** Bytes of all fields together. */
  size: number
  /** Where a text field lacks its width, or -1. The fields end before it, as before any letter that is no field. */
  brokenAt: number
}

const formats = new Map<string, Format>()

function parse(fmt: string): Format {
  const format: Format = { fields: [], size: 0, brokenAt: -1 }
  for (const match of fmt.matchAll(/s(\d*)|./gs)) {
    const [letter, width] = match
    if (width === '') format.brokenAt = match.index + 1
    const field = width ? TEXT + Number(width) : letters.indexOf(letter)
    if (field < 0) break
    format.fields.push(field)
    format.size += widthOf(field)
  }
  // The widths of chat texts are put together at run time: they may not fill the memory.
  if (formats.size >= 2000) formats.clear()
  formats.set(fmt, format)
  return format
}

/**
 * A message on its way in or out: a 32-bit id, then fields packed in the order of a format string, little-endian.
 * c C h H i I are integers of 8, 16 and 32 bits, l L of 64, f d floats, sN a text of N bytes; capitals are unsigned.
 */
export class Protocal {
  private static writer: Protocal | null = null
  private static reader: Protocal | null = null
  /** Takes the notice of a message that can't be read or written. */
  static report: (text: string) => void = text => console.error(text)

  msg_type = 0
  readonly byte = new ByteBuffer()
  /** Whether more has been read than the message holds. */
  is_overread = false
  private failure = ''

  static GetWriter(): Protocal {
    Protocal.writer ??= new Protocal()
    return Protocal.writer.Reset()
  }

  static GetReader(): Protocal {
    Protocal.reader ??= new Protocal()
    return Protocal.reader.Reset()
  }

  Reset(): this {
    this.byte.clear()
    return this
  }

  GetMsgType(): number {
    return this.msg_type
  }

  WriteBegin(msg_type: number): void {
    this.msg_type = msg_type
    this.failure = ''
    this.byte.clear()
    this.WriteFMT('I', [msg_type])
  }

  /** Appends one field per value; letters without a value add nothing. */
  WriteFMT(fmt: string, values: readonly any[]): void {
    const { fields, size, brokenAt } = formats.get(fmt) ?? parse(fmt)
    const { byte } = this
    let pos = byte.length
    byte.reserve(pos + size)
    const { view, store } = byte
    const count = Math.min(fields.length, values.length)
    for (let index = 0; index < count; index++) {
      const field = fields[index]!
      const value = values[index]
      switch (field) {
        case INT8:
        case UINT8:
          store[pos++] = value
          break
        case INT16:
        case UINT16:
          view.setInt16(pos, value, true)
          pos += 2
          break
        case INT32:
        case UINT32:
          view.setInt32(pos, value, true)
          pos += 4
          break
        case INT64:
        case UINT64:
          view.setInt32(pos, value, true)
          view.setInt32(pos + 4, Math.floor(value / HIGH), true)
          pos += 8
          break
        case FLOAT32:
          view.setFloat32(pos, value, true)
          pos += 4
          break
        case FLOAT64:
          view.setFloat64(pos, value, true)
          pos += 8
          break
        default: {
          const end = pos + field - TEXT
          WriteText(String(value ?? ''), store, pos, end)
          pos = end
        }
      }
    }
    byte.length = pos
    if (values.length > count) {
      this.failure ||= `${values.length} values for ${fmt}`
      if (brokenAt >= 0) Protocal.report(`WriteFMT param s has error format. msg_type[${this.msg_type}]`)
    }
  }

  /** Moves the message into the output. False when any of its fields was wrong: then nothing may be sent. */
  WriteToByte(output: ByteBuffer | null): boolean {
    const written = this.RealWriteFMTToByte(output)
    this.byte.clear()
    return written
  }

  RealWriteFMTToByte(output: ByteBuffer | null): boolean {
    if (!output) return false
    if (this.failure) {
      Protocal.report(`WriteFMT error, msg_type:${this.msg_type} ${this.failure}`)
      return false
    }
    output.take(this.byte)
    return true
  }

  SetMsgData(frame: Uint8Array | ArrayBuffer): void {
    this.byte.load(frame)
    this.is_overread = false
    this.msg_type = this.ReadFMT('i')[0]
  }

  /** Bytes not read yet. A loop over a count from the message ends when none are left, whatever the count says. */
  BytesLeft(): number {
    return this.byte.length - this.byte.pos
  }

  /** One value per letter. What the message no longer holds reads as 0 or ''. */
  ReadFMT<const F extends string>(fmt: F): Values<F>
  ReadFMT(fmt: string): (number | string)[] {
    const { fields, size, brokenAt } = formats.get(fmt) ?? parse(fmt)
    const { byte } = this
    const { length } = byte
    let { pos } = byte
    if (pos + size > length) {
      this.is_overread = true
      this.padMissing(fields)
    }
    const { view, store } = byte
    const values: (number | string)[] = new Array(fields.length)
    for (let index = 0; index < fields.length; index++) {
      const field = fields[index]!
      switch (field) {
        case INT8:
          values[index] = view.getInt8(pos++)
          break
        case UINT8:
          values[index] = store[pos++]!
          break
        case INT16:
          values[index] = view.getInt16(pos, true)
          pos += 2
          break
        case UINT16:
          values[index] = view.getUint16(pos, true)
          pos += 2
          break
        case INT32:
          values[index] = view.getInt32(pos, true)
          pos += 4
          break
        case UINT32:
          values[index] = view.getUint32(pos, true)
          pos += 4
          break
        case INT64:
          values[index] = join(view.getInt32(pos + 4, true), view.getUint32(pos, true))
          pos += 8
          break
        case UINT64:
          values[index] = join(view.getUint32(pos + 4, true), view.getUint32(pos, true))
          pos += 8
          break
        case FLOAT32:
          values[index] = view.getFloat32(pos, true)
          pos += 4
          break
        case FLOAT64:
          values[index] = view.getFloat64(pos, true)
          pos += 8
          break
        default: {
          const end = Math.min(pos + field - TEXT, length)
          let stop = pos
          while (stop < end && store[stop] !== 0) stop++
          values[index] = ReadText(store, pos, stop)
          pos = end
        }
      }
    }
    byte.pos = Math.min(pos, length)
    if (brokenAt >= 0) {
      const place = `${this.msg_type} char_str[${fmt.charAt(brokenAt)}]] index[${brokenAt}]`
      Protocal.report(`ReadFMT param s has error format.  msg_type[${place}`)
    }
    return values
  }

  /** Puts zeros where number fields reach past the end, so that the reading itself needs no check. */
  private padMissing(fields: number[]): void {
    const { byte } = this
    const { length } = byte
    let { pos } = byte
    let missing = 0
    for (const field of fields) {
      const end = pos + widthOf(field)
      if (field < TEXT && end > length) {
        // A number of which only a part arrived counts as missing.
        if (pos < length) byte.store.fill(0, pos, length)
        missing += widthOf(field)
      }
      pos = Math.min(end, length)
    }
    byte.reserve(length + missing)
    byte.store.fill(0, length, length + missing)
  }
}
