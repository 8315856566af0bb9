/**
 * Packs rectangles onto sheets by keeping a list of free areas for each sheet. pack sorts the
 * boxes, finds an extent by trial and fills one sheet per round; what finds no place goes on to
 * the next round. take chooses the area for a box and cuts up the list it is given, so every box
 * that fits changes that list for the ones after it.
 */
export interface Size {
  width: number
  height: number
}
export interface Place {
  sheet: number
  x: number
  y: number
}
export interface Packing {
  sheets: Size[]
  places: Place[]
}

interface Area extends Size {
  x: number
  y: number
}

/**
 * Places rectangles on as few sheets as possible, none larger than `limit`. Each keeps `gap` free around itself, and
 * all places are multiples of `step`. A rectangle that is too large for any sheet throws.
 */
export function pack(sizes: Size[], limit: number, gap: number, step: number): Packing {
  const up = (value: number) => Math.ceil(value / step) * step
  // The gap on both sides is part of the box: width 21 with gap 2 and step 2 gives 25, rounded up
  // to 26. Corners are sums of such widths and so multiples of step; the gap added to them later
  // must be one too.
  const boxes = sizes.map(({ width, height }, index) => ({
    index,
    width: up(width + 2 * gap),
    height: up(height + 2 * gap),
  }))
  boxes.sort((a, b) => Math.max(b.width, b.height) - Math.max(a.width, a.height) || b.height - a.height)
  const places: Place[] = []
  const sheets: Size[] = []
  let rest = boxes
  while (rest.length) {
    const sheet = sheets.length
    const extent = smallestSheet(rest, limit)
    const free: Area[] = [{ x: 0, y: 0, ...extent }]
    const left: typeof boxes = []
    const used = { width: 0, height: 0 }
    for (const box of rest) {
      const place = take(free, box)
      if (!place) {
        left.push(box)
        continue
      }
      used.width = Math.max(used.width, place.x + box.width)
      used.height = Math.max(used.height, place.y + box.height)
      // By index, since the boxes were sorted and the result has to follow the order of sizes.
      places[box.index] = { sheet, x: place.x + gap, y: place.y + gap }
    }
    // Nothing fitted on an empty sheet, so another round would change nothing and the loop would
    // never end.
    if (left.length === rest.length) throw new Error(`a picture is larger than a sheet of ${limit} pixels`)
    sheets.push(used)
    rest = left
  }
  return { sheets, places }
}

/** The smallest extent that holds all boxes, or the largest allowed one. */
function smallestSheet(boxes: Size[], limit: number): Size {
  const area = boxes.reduce((sum, box) => sum + box.width * box.height, 0)
  const least = {
    width: Math.max(...boxes.map(box => box.width)),
    height: Math.max(...boxes.map(box => box.height)),
  }
  // A total area of 100,000 starts at side 320: its root, 316.2, rounded up to a multiple of 64.
  for (let side = Math.max(64, Math.ceil(Math.sqrt(area) / 64) * 64); side < limit; side += 64) {
    const extent = { width: Math.max(side, least.width), height: Math.max(side, least.height) }
    if (extent.width > limit || extent.height > limit) break
    // A fresh list for each trial, as take cuts it up.
    const free: Area[] = [{ x: 0, y: 0, ...extent }]
    if (boxes.every(box => take(free, box))) return extent
  }
  return { width: limit, height: limit }
}

/** Best short side fit over the largest free rectangles, which may overlap each other. */
function take(free: Area[], box: Size): Area | null {
  let best: Area | null = null
  let score = Number.POSITIVE_INFINITY
  for (const area of free) {
    if (area.width < box.width || area.height < box.height) continue
    const left = Math.min(area.width - box.width, area.height - box.height)
    if (left < score) {
      score = left
      best = area
    }
  }
  if (!best) return null
  const taken = { x: best.x, y: best.y, width: box.width, height: box.height }
  const cut: Area[] = []
  // Backwards, so that splice doesn't shift entries that are still to be visited.
  for (let i = free.length - 1; i >= 0; i--) {
    const area = free[i]!
    if (overlap(area, taken)) {
      free.splice(i, 1)
      cut.push(...around(area, taken))
    }
  }
  cut.sort((a, b) => b.width * b.height - a.width * a.height)
  // Larger parts come first, so that a smaller or equal one inside them is dropped.
  for (const area of cut) if (!free.some(other => inside(area, other))) free.push(area)
  return taken
}

/**
 * Areas that only share an edge don't overlap.
 */
function overlap(a: Area, b: Area): boolean {
  return a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height
}

function inside(a: Area, b: Area): boolean {
  return a.x >= b.x && a.y >= b.y && a.x + a.width <= b.x + b.width && a.y + a.height <= b.y + b.height
}

/** What is left of an area beside the taken part. */
function around(area: Area, taken: Area): Area[] {
  // Each part runs the full length of the area, so parts share corners: 10 by 10 with 4 by 4 taken
  // at its top left leaves 6 by 10 and 10 by 6.
  const right = area.x + area.width
  const bottom = area.y + area.height
  const parts = [
    { ...area, width: taken.x - area.x },
    { ...area, height: taken.y - area.y },
    { ...area, x: taken.x + taken.width, width: right - taken.x - taken.width },
    { ...area, y: taken.y + taken.height, height: bottom - taken.y - taken.height },
  ]
  return parts.filter(part => part.width > 0 && part.height > 0)
}
