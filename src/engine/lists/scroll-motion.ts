import { easings } from '../tween'

/** How a scroller runs by itself: where it will end, and where it is after some milliseconds. */
export interface Motion {
  readonly end: number
  at(ms: number): number
}

const coastTime = 325
const easeTime = 90
const springRate = 0.014
const stiffness = 0.55

/** Slows down evenly from a speed in units a millisecond. */
export const coast = (from: number, speed: number, time = coastTime): Motion => ({
  end: from + speed * time,
  at: ms => from + speed * time * (1 - Math.exp(-ms / time)),
})

/** Hurries to a place and slows down before it. */
export const easeTo = (from: number, to: number): Motion => coast(from, (to - from) / easeTime, easeTime)

/** Comes home like a spring that never swings past. */
export const springTo = (end: number, from: number, speed: number): Motion => ({
  end,
  at: ms => end + (from - end + (speed + springRate * (from - end)) * ms) * Math.exp(-springRate * ms),
})

/** How far an elastic end gives way to a pull, never more than the room. */
export const give = (pull: number, room: number) => (pull * stiffness * room) / (room + stiffness * Math.abs(pull))

/** The pull that makes an elastic end give way this far. */
export const pullOf = (given: number, room: number) =>
  (given * room) / (stiffness * Math.max(1, room - Math.abs(given)))

/** Takes the given time for the whole way. */
export const slideTo = (from: number, end: number, ms: number): Motion => ({
  end,
  at: time => from + (end - from) * easings.sineInOut(Math.max(0, Math.min(1, time / ms))),
})
