import { Packr } from 'msgpackr'
import { ByteBuffer } from '../../src/net/byte-buffer'
import { Protocal } from '../../src/net/Protocal'

interface Sample {
  name: string
  /** The message as its features write and read it: a format and its values, again and again. */
  parts: [fmt: string, values: (number | string)[]][]
}

const attributes = Array.from({ length: 27 }, (_, index) => 5000 * (index + 1))
const samples: Sample[] = [
  { name: 'box opened', parts: [['HHhi', [3, 21, 1, 1540]]] },
  {
    name: 'role record',
    parts: [
      ['l'.repeat(27), attributes],
      ['l'.repeat(27), attributes],
      ['llllllllIhhills64', [1, 2, 3, 4, 5, 6, 7, 8, 1.7e9, 1, 1, 1001, 9_000_000, 12_000_000, '勇敢的小刺猬']],
      ['is64i', [12, 'Moonlit Hollow', 202302]],
    ],
  },
  {
    name: 'bag of 100 items',
    parts: [
      ['hhi', [200, 0, 100]],
      ...Array.from({ length: 100 }, (_, slot): Sample['parts'][number] => [
        'hHhhlii',
        [slot, 2003 + slot, 5, 0, 0, 0, 0],
      ]),
    ],
  },
]

/** Nanoseconds per call of each work: the best of many turns taken by both, because disturbances only make a turn longer. */
function race(...works: (() => void)[]): number[] {
  const best = works.map(() => Number.POSITIVE_INFINITY)
  for (let round = 0; round < 40; round++) {
    for (const [index, work] of works.entries()) {
      const start = performance.now()
      let calls = 0
      while (performance.now() - start < 8) {
        for (let turn = 0; turn < 50; turn++) work()
        calls += 50
      }
      best[index] = Math.min(best[index]!, ((performance.now() - start) * 1e6) / calls)
    }
  }
  return best
}

/** Writing and reading our messages, with the fastest general format doing the same work in the same run. */
export function measureCodec(): { name: string; ours: number; general: number }[] {
  const packr = new Packr({ useRecords: false })
  const output = new ByteBuffer()
  return samples.flatMap(({ name, parts }) => {
    const write = () => {
      const message = Protocal.GetWriter()
      message.WriteBegin(1400)
      for (const [fmt, values] of parts) message.WriteFMT(fmt, values)
      output.clear()
      message.WriteToByte(output)
    }
    write()
    const frame = output.bytes.slice()
    const values = [1400, ...parts.map(part => part[1])]
    const packed = packr.pack(values)
    const read = () => {
      const message = Protocal.GetReader()
      message.SetMsgData(frame)
      for (const [fmt] of parts) message.ReadFMT(fmt)
    }
    const [ours, general] = race(write, () => packr.pack(values))
    const [oursRead, generalRead] = race(read, () => packr.unpack(packed))
    return [
      { name: `write ${name}`, ours: ours!, general: general! },
      { name: `read ${name}`, ours: oursRead!, general: generalRead! },
    ]
  })
}
