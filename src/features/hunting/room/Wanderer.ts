/*
 * Moves a kept animal about the paddock in an endless cycle of states. Step takes the next state
 * from the area's list; standing ends by a timer and walking or running by arrival, and both call
 * Step again. A new goal is chosen away from the goals of the other animals, which is why the
 * paddock's children must all be of this class. A tap makes the animal hop and moves it on to its
 * next state at once.
 */
import { SoundManager } from '../../../core/SoundManager'
import { STATE_TYPE } from '../../../declarations/features/hunting'
import { clock, type Point, random, randomInt, stopTweens, tween, type UiNode } from '../../../engine'
import { AnimalActor } from '../Actor'
import { GetBasicConfig } from '../tables'

const ANIMATIONS = { [STATE_TYPE.STAT]: 'stat', [STATE_TYPE.RUN]: 'run', [STATE_TYPE.WALK]: 'walk' }
const HOP = { height: 46, ms: 150 }

/** Among how many random places an animal chooses. */
const CHOICE = 8

const params = () => GetBasicConfig('PetHomeViewModelParams')
const Between = (from: number, to: number) => from + (to - from) * random()

/** A kept animal: it stands, walks and runs by turns, within the band of its type. */
export class Wanderer extends AnimalActor {
  private readonly area: number
  private turn: number
  /** Where it stands, or will stand soon. */
  private goal!: Point

  constructor(
    pet_id: number,
    type: number,
    private readonly paddock: UiNode,
  ) {
    super(pet_id)
    const { TYPE_IN_AREA, SHADOW_SHOW_WITH_TYPE, SCALE_IN_AREA, STATE_RATE_ARR, CLICK_ROUND_IN_AREA } = params()
    // The last match wins, and a type that is not listed falls into area 0.
    this.area = Math.max(0, TYPE_IN_AREA.lastIndexOf(type))
    this.turn = randomInt(0, STATE_RATE_ARR[this.area]!.length)
    const [x, y, width, height] = CLICK_ROUND_IN_AREA[this.area]!
    this.hitRect = { x, y, width, height }
    this.shadow.visible = SHADOW_SHOW_WITH_TYPE[type] !== 0
    const start = this.PickPlace()
    this.scaleTo(SCALE_IN_AREA[this.area]!).StandAt(start.x, start.y)
    this.FaceTo(this.GetRandomPlace().x)
    this.on('tap', this, this.OnTap)
    this.Step()
  }

  private GetRandomPlace(): Point {
    const { MIN_X, MAX_x, MIN_Y, AREA_Y_0, AREA_Y_1, AREA_Y_2, MAX_Y } = params()
    const borders = [MIN_Y, AREA_Y_0, AREA_Y_1, AREA_Y_2, MAX_Y]
    // With borders of 600 and 800, area 1 uses the lower half, y from 700 to 800.
    const [top, bottom] = [borders[this.area] || MIN_Y, borders[this.area + 1] || MAX_Y]
    // Only the hindmost may use all their band: the others would cover those behind them.
    return { x: Between(MIN_X, MAX_x), y: Between(this.area ? (top + bottom) / 2 : top, bottom) }
  }

  /** Of a few random places the one with the most room, so that none hides behind another for long. */
  private PickPlace(): Point {
    const others = (this.paddock.children as readonly Wanderer[]).filter(other => other !== this)
    // Distance to the nearest goal, with height counted double: 60 across and 40 down make 100.
    // With no others it is infinite everywhere, and the first place is kept.
    const GetRoom = ({ x, y }: Point) => Math.min(...others.map(({ goal }) => Math.hypot(x - goal.x, 2 * (y - goal.y))))
    const places = Array.from({ length: CHOICE }, () => this.GetRandomPlace())
    this.goal = places.reduce((best, place) => (GetRoom(place) > GetRoom(best) ? place : best))
    return this.goal
  }

  private Step(): void {
    // A tap can come in the middle of a walk or a rest; without this the old one would also call
    // Step at its end, and two cycles would run.
    stopTweens(this)
    clock.clear(this, this.Step)
    const { STATE_RATE_ARR, STAT_DURATION_IN_AREA, WALK_SPEED_IN_AREA, RUN_SPEED_IN_AREA } = params()
    const cycle = STATE_RATE_ARR[this.area]!
    this.turn = (this.turn + 1) % cycle.length
    const state = cycle[this.turn]!
    this.body.Play(ANIMATIONS[state])
    if (state === STATE_TYPE.STAT) {
      clock.once(STAT_DURATION_IN_AREA[this.area]!, this, this.Step)
      return
    }
    const { x, y } = this.PickPlace()
    const speed = (state === STATE_TYPE.RUN ? RUN_SPEED_IN_AREA : WALK_SPEED_IN_AREA)[this.area]
    this.FaceTo(x)
    // In ms: 300 units at a speed of 150 take 2000. A missing speed gives 0.
    this.GoTo(x, y, speed ? (1000 * Math.hypot(x - this.x, y - this.y)) / speed : 0, () => this.Step())
  }

  private OnTap(): void {
    SoundManager.GetInstance().PlayUISound()
    const land = () => tween(this.body, { y: 0 }, HOP.ms, { ease: 'circIn' })
    tween(this.body, { y: -HOP.height }, HOP.ms, { ease: 'circOut', done: land })
    this.Step()
  }
}
