import type { FlyStep } from '../../../../src/ui/widgets/words/FlyWordManager'

interface Look {
  /** Away from the other side. */
  back?: number
  /** Above the place right over the health bar of a role. */
  up?: number
  scale?: number
  alpha?: number
}
type Moment = [duration: number, look: Look]

const OVER_BAR = -250
const RIDER = -50

/** What a moment doesn't name stays as it was. */
const flight = (moments: Moment[], side: 1 | -1): FlyStep[] =>
  moments.map(([duration, { back, up, scale, alpha }]) => ({
    duration,
    props: {
      ...(back !== undefined && { x: -side * back }),
      ...(up !== undefined && { y: OVER_BAR - up, mount_y: RIDER }),
      ...(scale !== undefined && { scaleX: scale, scaleY: scale }),
      ...(alpha !== undefined && { alpha }),
    },
  }))

/** Pops up, rises 70 in half a second, slower and slower, and fades in the last fifth of a second. */
const rise: Moment[] = [
  [0, { back: 0, up: 0, scale: 0.6 }],
  [70, { up: 24, scale: 1.18 }],
  [60, { up: 36, scale: 1 }],
  [170, { up: 54 }],
  [200, { back: 0, up: 70, alpha: 0 }],
]
/** Rises over the body: when an attacker steals life, the number of his blow has the room above the two. */
const gain = rise.map(([duration, look]): Moment => [duration, { ...look, up: look.up! - 130 }])
/** Bursts out above the bar before it rises. */
const burst: Moment[] = [
  [0, { back: 0, up: 20, scale: 0.4 }],
  [100, { scale: 1.25 }],
  [70, { scale: 1 }],
  [260, { up: 46 }],
  [200, { back: 0, up: 84, alpha: 0 }],
]
/** Slips away with the one who dodged. */
const slip: Moment[] = [
  [0, { back: 0, up: -10 }],
  [150, { back: 34, up: 16 }],
  [250, { back: 44, up: 22 }],
  [200, { back: 50, up: 30, alpha: 0 }],
]
/** Announces behind the attacker's back what it does next: the blow's number needs the room above. */
const call: Moment[] = [
  [0, { back: 100, up: -142, scale: 0.6 }],
  [90, { back: 112, scale: 1.12 }],
  [60, { scale: 1 }],
  [350, { back: 116 }],
  [200, { back: 126, alpha: 0 }],
]

const flights = { behit: rise, recover: gain, miss: slip, crit: burst, skill: call }
type Name = keyof typeof flights

const lists = (Object.entries(flights) as [Name, Moment[]][]).flatMap(([name, moments]) => [
  [`${name}_label_list`, flight(moments, 1)],
  [`${name}_label_list_1`, flight(moments, -1)],
])

/** How the words of a fight fly; the enemy's side has its own lists. */
export default Object.fromEntries(lists) as Record<`${Name}_label_list${'' | '_1'}`, FlyStep[]>
