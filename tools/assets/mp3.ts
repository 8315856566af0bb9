import { Mp3Encoder } from '@breezystack/lamejs'

/** With these two all frames have the same whole size. At lower bit rates the encoder would resample by itself. */
export const sampleRate = 32_000
const kilobits = 96
const frameBytes = (144_000 * kilobits) / sampleRate
const frameSamples = 1152
/** What the encoder puts before the first sample. Decoders know the delay that they add themselves. */
const encoderDelay = 576

/**
 * Encodes left and right samples (-1 to 1). The first frame tells players the exact length, without which a loop would
 * pause for the silence that the format adds at both ends.
 */
export function encodeMp3(left: Float32Array, right: Float32Array): Buffer {
  const encoder = new Mp3Encoder(2, sampleRate, kilobits)
  const parts: Buffer[] = []
  const [l, r] = [left, right].map(toIntegers) as [Int16Array, Int16Array]
  for (let i = 0; i < l.length; i += frameSamples) {
    const to = i + frameSamples
    parts.push(Buffer.from(encoder.encodeBuffer(l.subarray(i, to), r.subarray(i, to))))
  }
  parts.push(Buffer.from(encoder.flush()))
  const frames = Buffer.concat(parts)
  return Buffer.concat([infoFrame(frames, left.length), frames])
}

function toIntegers(samples: Float32Array): Int16Array {
  return Int16Array.from(samples, value => Math.max(-1, Math.min(1, value)) * 32767)
}

/** A silent frame with the header of the others that holds the number of frames and the samples to skip. */
function infoFrame(frames: Buffer, length: number): Buffer {
  const count = frames.length / frameBytes
  const padding = count * frameSamples - encoderDelay - length
  const frame = Buffer.alloc(frameBytes)
  frames.copy(frame, 0, 0, 4)
  // Without checksum, and after the 32 bytes of side information that every stereo frame has.
  frame[1]! |= 1
  frame.write('Info', 36)
  frame.writeUInt32BE(0b0011, 40)
  frame.writeUInt32BE(count, 44)
  frame.writeUInt32BE(frames.length + frameBytes, 48)
  frame.write('LAME3.100', 52)
  frame.writeUIntBE(encoderDelay * 4096 + padding, 73, 3)
  return frame
}
