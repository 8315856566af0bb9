const decoder = new TextDecoder('utf-8', { ignoreBOM: true })

/**
 * Texts in messages are short, and for those the platform's own decoder costs more to call than to run.
 * It still decides what damaged text looks like.
 */
export function ReadText(bytes: Uint8Array, start: number, end: number): string {
  let text = ''
  let at = start
  while (at < end) {
    const first = bytes[at++]!
    if (first < 0x80) {
      text += String.fromCharCode(first)
      continue
    }
    const second = bytes[at++]! ^ 0x80
    const third = bytes[at++]! ^ 0x80
    const code = ((first & 15) << 12) | (second << 6) | third
    const sound = first >> 4 === 14 && at <= end && second < 64 && third < 64 && code >= 0x800 && code >> 11 !== 27
    if (!sound) return decoder.decode(bytes.subarray(start, end))
    text += String.fromCharCode(code)
  }
  return text
}

/** Fills the bytes up to `end`: with the text, cut in the middle of a character if need be, then with zeros. */
export function WriteText(text: string, bytes: Uint8Array, start: number, end: number): void {
  let at = start
  for (let index = 0; index < text.length && at < end; index++) {
    let code = text.charCodeAt(index)
    if (code < 0x80) {
      bytes[at++] = code
      continue
    }
    if (code >> 11 === 27) {
      code = text.codePointAt(index)!
      if (code > 0xffff) index++
      else code = 0xfffd
    }
    const size = code < 0x800 ? 2 : code < 0x10000 ? 3 : 4
    for (let rest = size - 1; rest >= 0 && at < end; rest--) {
      const lead = rest === size - 1 ? (0xf00 >> size) & 0xff : 0x80
      bytes[at++] = lead | ((code >> (rest * 6)) & (rest === size - 1 ? 0x7f >> size : 0x3f))
    }
  }
  while (at < end) bytes[at++] = 0
}
