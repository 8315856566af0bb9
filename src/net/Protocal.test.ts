/*
 * Checks the byte layout of messages and the way back from bytes to values. `write` builds a frame
 * through the shared writer and gives null when the message is refused; `read` loads a frame into
 * the shared reader. Since there is one reader, a message has to be read to its end before the
 * next `read` call. Notices go to a spy on `report`, whose calls are forgotten after each test.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { ByteBuffer } from './byte-buffer'
import { Protocal } from './Protocal'

const report = vi.spyOn(Protocal, 'report').mockReturnValue()
afterEach(() => report.mockClear())

function write(id: number, ...parts: [fmt: string, values: unknown[]][]): Uint8Array | null {
  const message = Protocal.GetWriter()
  message.WriteBegin(id)
  for (const [fmt, values] of parts) message.WriteFMT(fmt, values)
  const output = new ByteBuffer()
  return message.WriteToByte(output) ? output.bytes : null
}

function read(frame: Uint8Array): Protocal {
  const message = Protocal.GetReader()
  message.SetMsgData(frame)
  return message
}

const hex = (bytes: Uint8Array | null) => bytes && Buffer.from(bytes).toString('hex')
/**
 * Puts id 1, little-endian in four bytes, before the given fields.
 */
const body = (text: string) => new Uint8Array([1, 0, 0, 0, ...Buffer.from(text, 'hex')])

// Signed and unsigned letters write the same bytes, -3 and 4294967293 both `fdffffff`; the letter
// matters on reading. For -(2 ** 32) the low half is 0 and the high half floor(-1), hence
// `ffffffff`. The lone surrogate can't be encoded and returns as U+FFFD.
test.each<[fmt: string, values: unknown[], bytes: string]>([
  ['', [], ''],
  ['i', [3], '03000000'],
  ['cChHiI', [-1, 255, -2, 65534, -3, 4294967293], `ffff${'feff'.repeat(2)}${'fdffffff'.repeat(2)}`],
  ['fd', [0.5, -2], '0000003f' + '00000000000000c0'],
  ['l', [-1], 'ff'.repeat(8)],
  ['l', [2 ** 32], '0000000001000000'],
  ['l', [-(2 ** 32)], '00000000ffffffff'],
  ['l', [-(2 ** 53)], '000000000000e0ff'],
  ['L', [2 ** 53], '0000000000002000'],
  ['s5h', ['abc', 7], '6162630000' + '0700'],
  ['s0C', ['', 9], '09'],
  ['s12', ['é猬😀'], 'c3a9e78cacf09f9880000000'],
  ['s3', ['\ud800'], 'efbfbd'],
])('%s with %j goes out as %s and comes back', (fmt, values, bytes) => {
  const frame = write(1, [fmt, values])
  expect(hex(frame)).toBe(`01000000${bytes}`)
  expect(read(frame!).ReadFMT(fmt)).toEqual(values.map(value => (value === '\ud800' ? '\ufffd' : value)))
})

// 300 is 0x12c and leaves 2c; -65535 leaves 1 in 16 bits. The cut counts bytes, not characters: of
// the second three-byte character only two fit into `s5`.
test('values beyond their field keep the low bits, long texts are cut to their field', () => {
  expect(hex(write(1, ['ch', [300, -65535]], ['s4', ['abcdef']], ['s5C', ['猬猬', 1]]))).toBe(
    '010000002c010061626364e78cace78c01',
  )
})

test('letters without a value end the message', () => {
  expect(hex(write(1, ['HHhhi', [1, 2, 3, 4]]))).toBe('010000000100020003000400')
})

// A space or an `s` without width ends the fields, so values are left over and the whole message
// is refused. The `is` row reports twice, hence the check of the last call. WriteBegin then clears
// the failure.
test.each([
  ['ii', [1, 2, 3]],
  ['i i', [1, 2, 3]],
  ['is', [1, 'text']],
])('nothing goes out when %j gets %j, and the next message is sound', (fmt, values) => {
  expect(write(77, [fmt, values])).toBeNull()
  expect(report).toHaveBeenLastCalledWith(expect.stringContaining('WriteFMT error, msg_type:77'))
  expect(hex(write(2))).toBe('02000000')
})

// Two bytes are too few for the second `i`, so they are zeroed and used up, and the text after
// them is empty. Only missing number fields enlarge the buffer, so a huge text width costs no
// memory.
test('what a short message lacks reads as zero and empty text', () => {
  const message = read(body('05000000' + '0102'))
  expect(message.ReadFMT('iis16l')).toEqual([5, 0, '', 0])
  expect(message.BytesLeft()).toBe(0)
  expect(read(body('616263')).ReadFMT('s16cs4')).toEqual(['abc', 0, ''])
  expect(read(body('616263')).ReadFMT('s4000000000')).toEqual(['abc'])
})

// The reported index 2 is the place right after the `s`, where its width belongs.
test('reading stops at what is no field', () => {
  expect(read(body('0100000002000000')).ReadFMT('i i')).toEqual([1])
  expect(read(body('0100000002000000')).ReadFMT('isi')).toEqual([1])
  expect(report).toHaveBeenCalledWith('ReadFMT param s has error format.  msg_type[1 char_str[i]] index[2]')
})

test('a message can be written while another is being read', () => {
  const message = read(body('01000000' + '02000000'))
  expect(message.ReadFMT('i')).toEqual([1])
  write(2, ['s64', ['answer']])
  expect(message.ReadFMT('i')).toEqual([2])
})

test('random bytes never break the reader, and texts read as the platform decodes them', () => {
  // A fixed seed gives the same bytes in every run, so a failure can be repeated.
  let seed = 7
  const random = (below: number) => {
    seed = (seed * 48271) % 0x7fffffff
    return seed % below
  }
  // Lead bytes, continuations and letters in a mix that often forms real characters.
  const some = [0x41, 0x7f, 0x80, 0x9f, 0xa0, 0xbf, 0xc0, 0xc3, 0xe0, 0xe7, 0xed, 0xef, 0xf0, 0xf4, 0xff]
  const decoder = new TextDecoder('utf-8', { ignoreBOM: true })
  const wrong: unknown[] = []
  for (let round = 0; round < 5000; round++) {
    // None of these bytes is zero, so the text runs to the end of the message.
    const bytes = Uint8Array.from({ length: random(12) }, () => some[random(some.length)]!)
    const [text] = read(new Uint8Array([1, 0, 0, 0, ...bytes])).ReadFMT('s12')
    if (text !== decoder.decode(bytes)) wrong.push([bytes, text])
    // No id is put before the bytes here, so even the id may be cut short.
    const fmt = Array.from({ length: random(6) }, () => 'cChHiIfdlL'[random(10)]).join('')
    const message = read(bytes)
    if (message.ReadFMT(fmt).length !== fmt.length || message.BytesLeft() < 0) wrong.push([bytes, fmt])
  }
  expect(wrong).toEqual([])
})
