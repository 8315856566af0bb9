/** A drawing taken apart: what it refers to, and the shapes of the innermost group that holds several. */
export interface Shapes {
  definitions: string
  shapes: string[]
  /** The groups round the shapes, with their transforms. */
  groups: string[]
}

export function shapesOf(markup: string): Shapes {
  const definitions = [...markup.matchAll(/<defs>.*?<\/defs>/gs)].join('')
  const groups: string[] = []
  let shapes = childrenOf(markup.replace(/<defs>.*?<\/defs>/gs, ''))
  while (shapes.length === 1) {
    const [whole] = shapes as [string]
    groups.push(whole.slice(0, whole.indexOf('>') + 1))
    shapes = childrenOf(whole.slice(whole.indexOf('>') + 1, whole.lastIndexOf('</')))
  }
  return { definitions, shapes, groups }
}

function childrenOf(markup: string): string[] {
  const children: string[] = []
  let [depth, start] = [0, 0]
  for (const { 0: tag, index } of markup.matchAll(/<[^>]+>/g)) {
    if (depth === 0) start = index
    if (tag.startsWith('</')) depth--
    else if (!tag.endsWith('/>')) depth++
    if (depth === 0) children.push(markup.slice(start, index + tag.length))
  }
  return children
}
