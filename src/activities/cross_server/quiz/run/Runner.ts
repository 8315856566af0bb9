import { Road } from '../../../../declarations/features/quiz'
import { clock, type Point, stopTweens, tween } from '../../../../engine'
import { Puppet } from '../../Puppet'

const SCALE = 0.4
const LEAP_TIME = 466
/** The crouch before a leap is left out. */
const LEAP_FROM = 100
const CHEER_TIME = 800
const ENTRANCE_TIME = 2000

type Gait = 'stat' | 'run' | 'run_happy' | 'loser1'

/** One member of the team. A leap or a cheer is played out, and then it goes on in its gait. */
export class Runner extends Puppet {
  private gait: Gait = 'stat'
  private is_leaping = false

  constructor(model_name: string, skin?: string) {
    super(model_name)
    if (skin) this.Dress(model => model.showSkin(skin))
    this.scaleTo(SCALE)
    this.Go()
  }

  Go(gait = this.gait): void {
    this.gait = gait
    clock.clear(this, this.Go)
    if (!this.is_leaping) this.Play(gait, true)
  }

  StandAt({ x, y }: Point): void {
    this.EndLeap()
    this.moveTo(x, y)
  }

  RunInFrom(from_y: number): void {
    const { y } = this
    this.y = from_y
    this.Go('run')
    tween(this, { y }, ENTRANCE_TIME)
  }

  LeapTo({ x, y }: Point, road: Road): void {
    this.is_leaping = true
    this.skewY = road === Road.Right ? 180 : 0
    this.Play('jump', false, LEAP_FROM)
    tween(this, { x, y }, LEAP_TIME, { done: () => this.Land() })
  }

  Cheer(): void {
    if (this.is_leaping) return
    this.Play('jump_happy')
    clock.once(CHEER_TIME, this, this.Go)
  }

  KnockOut(): void {
    clock.clearAll(this)
    this.EndLeap()
    this.Play('loser2')
  }

  private Land(): void {
    this.EndLeap()
    this.Go()
  }

  private EndLeap(): void {
    stopTweens(this)
    this.is_leaping = false
    this.skewY = 0
  }
}
