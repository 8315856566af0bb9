const wide = /[！（），：；？【】]/g
const chinese = /[\u3040-\u9fff]/
const narrow: Record<string, string> = { '【': '[', '】': '] ' }

/** Full-width marks leave gaps between Latin letters: a text without a Chinese one shows them narrow. */
export function narrowMarks(text: string): string {
  if (text.search(wide) < 0 || chinese.test(text)) return text
  return text.replace(wide, mark => narrow[mark] ?? String.fromCharCode(mark.charCodeAt(0) - 0xfee0))
}
