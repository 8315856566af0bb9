import { Road } from '../../../../declarations/features/quiz'
import type { Point } from '../../../../engine'

/** A road's places from the beast down: how far from the middle on the left road, and y. */
const PLACES = [
  [100, 120],
  [70, 190],
  [160, 190],
  [90, 280],
  [150, 260],
  [210, 280],
  [70, 360],
  [160, 370],
  [250, 350],
  [100, 420],
  [180, 440],
  [250, 420],
  [70, 510],
  [160, 520],
  [245, 530],
  [100, 600],
  [200, 610],
  [70, 650],
  [150, 660],
  [250, 650],
] as const
/** The right road's places lie this much farther out. */
const RIGHT_SHIFT = 10

export interface Seat extends Point {
  road: Road
  slot: number
}

/** Who runs where, by the members' keys. Each road has room for a whole team. */
export class Seats {
  private readonly taken = new Map<number, Seat>()

  Get(user_key: number): Seat | undefined {
    return this.taken.get(user_key)
  }

  /** The first free place of that road, in exchange for the one held. */
  Take(user_key: number, road: Road): Seat {
    this.Free(user_key)
    const used = [...this.taken.values()].filter(seat => seat.road === road).map(({ slot }) => slot)
    const slot = PLACES.findIndex((_, place) => !used.includes(place))
    const [out, y] = PLACES[slot]!
    const seat = { road, slot, x: road === Road.Left ? -out : out + RIGHT_SHIFT, y }
    this.taken.set(user_key, seat)
    return seat
  }

  Free(user_key: number): void {
    this.taken.delete(user_key)
  }

  FreeAll(): void {
    this.taken.clear()
  }
}
