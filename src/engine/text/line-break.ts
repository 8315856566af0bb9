/** Marks that may not begin a line, and marks that may not end one. */
const closing = /[,.!?;:%)\]}>'"，。、！？；：％）】》〉」』〕”’…—～·‰°℃]/
const opening = /[([{<（【《〈「『〔“‘]/
/** Chinese and its neighbours, full-width forms, symbols, emoji and the place of a picture. */
const wide = /[\u2190-\u2bff\u2e80-\u9fff\uac00-\ud7ff\uf900-\ufaff\ufe30-\ufe4f\uff00-\uffef\ufffc]|[\ud83c-\ud87e]/
/** What joins the character before it: combining marks, the parts of composed emoji, the half of a pair. */
const joining = /[\u0300-\u036f]|\u200d|\u20e3|[\ufe00-\ufe0f\udc00-\udfff]/

/** Whether a line may end between two neighbours. */
function mayBreak(before: string, after: string): boolean {
  if (after === ' ' || joining.test(after) || before === '\u200d') return false
  if (before === ' ') return true
  if (closing.test(after) || opening.test(before)) return false
  return wide.test(before) || wide.test(after) || /[\ufe0f\udc00-\udfff]/.test(before)
}

export type Line = [from: number, to: number]

/**
 * Breaks a text into lines no wider than the limit. Without a limit only "\n" breaks.
 * `widthOf` measures the part between two places of the text; spaces at the end of a broken line don't count.
 */
export function breakLines(text: string, limit: number, widthOf: (from: number, to: number) => number): Line[] {
  const lines: Line[] = []
  let start = 0
  for (const paragraph of text.split('\n')) {
    const end = start + paragraph.length
    if (widthOf(start, end) <= limit) lines.push([start, end])
    else breakParagraph(text, start, end, limit, widthOf, lines)
    start = end + 1
  }
  return lines
}

function breakParagraph(
  text: string,
  start: number,
  end: number,
  limit: number,
  widthOf: (from: number, to: number) => number,
  lines: Line[],
): void {
  let lineStart = start
  /** The width up to `at`, spaces included, and the last place before which everything fits. */
  let width = 0
  let at = start
  let fits = start
  while (at < end) {
    let next = at + 1
    while (next < end && !mayBreak(text[next - 1]!, text[next]!)) next++
    let letters = next
    while (letters > at && text[letters - 1] === ' ') letters--
    const piece = widthOf(at, letters)
    if (width + piece <= limit) {
      width += letters < next ? widthOf(at, next) : piece
      fits = letters > at ? letters : fits
      at = next
    } else if (at > lineStart) {
      lines.push([lineStart, fits])
      lineStart = fits = at
      width = 0
    } else {
      const cut = cutWord(text, at, letters, limit, widthOf)
      if (cut >= letters) {
        // A single character wider than the line stands alone.
        fits = letters
        at = next
        width = piece
      } else {
        lines.push([at, cut])
        lineStart = fits = at = cut
      }
    }
  }
  lines.push([lineStart, Math.max(fits, lineStart)])
}

/** The place up to which a word fills a line of its own; at least one whole character. */
function cutWord(text: string, from: number, to: number, limit: number, widthOf: (a: number, b: number) => number) {
  const after = (place: number): number => {
    let next = place + 1
    while (next < to && (joining.test(text[next]!) || text[next - 1] === '\u200d')) next++
    return next
  }
  let cut = after(from)
  for (let next = after(cut); next <= to && cut < to && widthOf(from, next) <= limit; next = after(cut)) cut = next
  return cut
}
