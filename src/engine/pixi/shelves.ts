export interface Shelf {
  y: number
  height: number
  /** Free stretches from left to right. */
  room: { x: number; width: number }[]
}

/** Gives out rectangles of a surface: things of about the same height stand side by side on a shelf. */
export class Shelves {
  private readonly shelves: Shelf[] = []

  constructor(
    private readonly width: number,
    private readonly height: number,
  ) {}

  take(width: number, height: number): { shelf: Shelf; x: number } | null {
    const fitting = this.shelves.filter(shelf => shelf.height >= height && shelf.height <= height * 1.5)
    for (const shelf of fitting.sort((a, b) => a.height - b.height)) {
      const room = shelf.room.find(stretch => stretch.width >= width)
      if (!room) continue
      const { x } = room
      room.x += width
      room.width -= width
      return { shelf, x }
    }
    const last = this.shelves.at(-1)
    const y = last ? last.y + last.height : 0
    if (width > this.width || y + height > this.height) return null
    const shelf = { y, height, room: [{ x: width, width: this.width - width }] }
    this.shelves.push(shelf)
    return { shelf, x: 0 }
  }

  give(shelf: Shelf, x: number, width: number): void {
    const stretches = [...shelf.room, { x, width }].filter(stretch => stretch.width > 0).sort((a, b) => a.x - b.x)
    shelf.room = []
    for (const stretch of stretches) {
      const before = shelf.room.at(-1)
      if (before && before.x + before.width === stretch.x) before.width += stretch.width
      else shelf.room.push(stretch)
    }
    // Empty shelves at the end make room for others of another height.
    while (this.shelves.at(-1)?.room[0]?.width === this.width) this.shelves.pop()
  }
}
