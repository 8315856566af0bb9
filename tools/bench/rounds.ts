/*
 * Plays the same round over and over in one page and lines up what stays held after each, so that
 * steady growth stands out. The first rounds only warm up; after every later one the round's own
 * figures and a count of the page's heap are stored side by side. The rows of the result are then
 * derived from these two lists, with one number for each round from left to right.
 */
import type { Page } from 'playwright-core'
import { CODE, countHeap, type Held } from './heap'
import type { Round } from './round'

/** They fill caches, and aren't read. */
const WARM_UP = 2
/**
 * With six values a kind must grow five times in a row to be named, so fewer rounds would let more
 * chance growth through.
 */
const ROUNDS = 6
const [KB, MB] = [2 ** 10, 2 ** 20]
/** The kinds on the heap that a closed screen is most likely to leave behind. */
const COUNTED = {
  nodes: 'NodeContainer',
  'listeners of nodes': '{owner, fn, args, once}',
  handlers: 'Handler',
  timers: '{owner, fn, args, due}',
  tweens: 'Tween',
  'drawn texts': '{key, texture, users, free}',
  'pages of texts': '{source, context, shelves, texts}',
}

/** The server deals out new looks until all were seen. */
const OF_FIGURES = /^res\/spine\//

/**
 * Strict: [5, 6, 7] rises, but [5, 6, 6] doesn't. A list of one value or none counts as rising.
 */
const rises = (values: number[]) => values.every((value, i) => i === 0 || value > values[i - 1]!)

/** What is held after each round. Caches and pools go up and down; a leak rises every time, and is named. */
export async function measureRounds(page: Page, play: () => Promise<Round>) {
  const rounds: Round[] = []
  // Runs parallel to rounds: the heap at an index was counted right after the round at that index.
  const heaps: Map<string, Held>[] = []
  for (let round = 0; round < WARM_UP; round++) await play()
  while (rounds.length < ROUNDS) {
    rounds.push(await play())
    heaps.push(await countHeap(page))
  }
  // A kind that is missing from a heap counts as 0, so the list has a number for every round.
  const series = (kind: string, of: keyof Held) => heaps.map(heap => heap.get(kind)?.[of] ?? 0)
  // Gathered from all heaps, so that a kind which first turns up in a late round is included.
  // Compiled code stays out of the sums and of the rising kinds, and has its own row.
  const kinds = [...new Set(heaps.flatMap(heap => [...heap.keys()]))].filter(kind => kind !== CODE)
  const data = heaps.map(heap => kinds.reduce((sum, kind) => sum + (heap.get(kind)?.bytes ?? 0), 0))
  const inUnit = (unit: number, values: number[]) => values.map(bytes => (bytes / unit).toFixed(2)).join(' ')
  const rising = kinds.filter(kind => rises(series(kind, 'bytes')))
  // Gives one entry a round, the number of pictures with their megabytes in brackets, such as "12
  // (34)".
  const pictures = (ofFigures: boolean) =>
    rounds.map(round => {
      const held = round.pictures.filter(({ path }) => OF_FIGURES.test(path) === ofFigures)
      return `${held.length} (${Math.round(held.reduce((sum, { bytes }) => sum + bytes, 0) / MB)})`
    })
  const sizesOf = (path: string) => rounds.map(round => round.pictures.find(held => held.path === path)?.bytes ?? 0)
  const large = rounds.flatMap(round => round.pictures).filter(({ bytes }) => bytes > MB)
  // Keeps the large pictures whose size differs between rounds, where absence counts as 0. One
  // held in several rounds is listed several times here, but the keys of the result merge these.
  const passing = large.map(({ path }) => path).filter(path => new Set(sizesOf(path)).size > 1)
  return {
    screens: rounds.map(round => round.screens).join(' '),
    "the game's data, MB": inUnit(MB, data),
    'compiled code, MB': inUnit(MB, series(CODE, 'bytes')),
    ...Object.fromEntries(Object.entries(COUNTED).map(([name, kind]) => [name, series(kind, 'count').join(' ')])),
    'pictures of figures (MB)': pictures(true).join(' '),
    'other pictures (MB)': pictures(false).join(' '),
    ...Object.fromEntries(passing.map(path => [`  ${path}, not always held, MB`, inUnit(MB, sizesOf(path))])),
    'textures: those drawn so far, and pages': rounds.map(round => round.textures).join(' '),
    'other files': rounds.map(round => round.files).join(' '),
    'kinds of data that rose every time': `${rising.length} of ${kinds.length}`,
    ...Object.fromEntries(rising.map(kind => [`  ${kind}, KB`, inUnit(KB, series(kind, 'bytes'))])),
    'left out': rounds.at(-1)!.leftOut.join(' '),
  }
}
