import type { Page } from 'playwright-core'

interface Snapshot {
  snapshot: {
    meta: { node_fields: string[]; node_types: [string[]]; edge_fields: string[]; edge_types: [string[]] }
  }
  nodes: number[]
  edges: number[]
  strings: string[]
}

export interface Held {
  count: number
  bytes: number
}

/** What the browser makes of the functions that it runs: it compiles them further as they are called more often. */
export const CODE = 'compiled code'
/** Types of a snapshot that are the script engine's own account of the code. */
const OF_CODE = ['code', 'hidden', 'object shape']
const OF_CODE_TOO = /^system \/ (WeakArrayList|ProtectedFixedArray|SharedFunctionInfoWrapper)$/
/** Outside the script's heap. Among it is a record of each request, kept for the tool that looks on. */
const OF_BROWSER = /^(blink|v8_inspector)::/
const NAMING_FIELDS = 4

async function takeSnapshot(page: Page): Promise<Snapshot> {
  const session = await page.context().newCDPSession(page)
  const chunks: string[] = []
  session.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => chunks.push(chunk))
  await session.send('HeapProfiler.takeHeapSnapshot')
  await session.detach()
  return JSON.parse(chunks.join(''))
}

/**
 * All that the page's script holds after a collection, by kind: a class, a type such as "string", or the first fields of
 * a plain object, such as the "{owner, fn, args, due}" of a timer.
 */
export async function countHeap(page: Page): Promise<Map<string, Held>> {
  const { snapshot, nodes, edges, strings } = await takeSnapshot(page)
  const { node_fields, node_types, edge_fields, edge_types } = snapshot.meta
  const nodeField = (node: number, name: string) => nodes[node + node_fields.indexOf(name)]!
  const edgeField = (edge: number, name: string) => edges[edge + edge_fields.indexOf(name)]!

  function fieldsOf(first: number, end: number): string {
    const fields: string[] = []
    for (let edge = first; edge < end && fields.length < NAMING_FIELDS; edge += edge_fields.length) {
      if (edge_types[0][edgeField(edge, 'type')] === 'property') fields.push(strings[edgeField(edge, 'name_or_index')]!)
    }
    return `{${fields.filter(name => name !== '__proto__').join(', ')}}`
  }

  const kinds = new Map<string, Held>()
  for (let node = 0, end = 0; node < nodes.length; node += node_fields.length) {
    // The edges of all nodes stand in one list, in the order of the nodes.
    const first = end
    end += nodeField(node, 'edge_count') * edge_fields.length
    const type = node_types[0][nodeField(node, 'type')]!
    const name = strings[nodeField(node, 'name')]!
    if (type === 'native' && OF_BROWSER.test(name)) continue
    let kind = type
    if (OF_CODE.includes(type) || OF_CODE_TOO.test(name)) kind = CODE
    else if (type === 'object') kind = name === 'Object' ? fieldsOf(first, end) : name
    const held = kinds.get(kind) ?? { count: 0, bytes: 0 }
    held.count++
    held.bytes += nodeField(node, 'self_size')
    kinds.set(kind, held)
  }
  return kinds
}
