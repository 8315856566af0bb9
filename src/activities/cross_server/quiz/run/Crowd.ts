import { type Road, RoadOf, RUNNER_COATS, StartRoadOf } from '../../../../declarations/features/quiz'
import { PublicClass } from '../../../../declarations/PublicClass'
import type { UiNode } from '../../../../engine'
import type { CrossQuestionTeamInfo, CrossQuestionUserAnswerInfo } from '../records'
import { Runner } from './Runner'
import { Seats } from './Seats'

const OTHER_MODEL = 'rariraravera01'
/** By profession. */
const OWN_MODELS = ['rariraraveranan', 'rariraraveranv'] as const
/** So far beyond the screen's edge a figure is out of sight. */
const MARGIN = 150

function NewRunner(user_key: number, is_own: boolean): Runner {
  if (!is_own) return new Runner(OTHER_MODEL, `coat${Math.abs(user_key) % RUNNER_COATS}`)
  return new Runner(OWN_MODELS[PublicClass.MainRoleInfo.GetInstance().GetMainRoleProfessional()] ?? OWN_MODELS[0])
}

/** The team's figures, from the start line until the boulder or the finish has taken them. */
export class Crowd {
  private readonly seats = new Seats()
  /** Those on their feet, by key. */
  private readonly runners = new Map<number, Runner>()
  /** Keys of those whom the boulder will hit. */
  private readonly doomed = new Set<number>()
  private readonly winners = new Set<Runner>()
  private readonly fallen = new Set<Runner>()
  private readonly own_key: number

  /** The fallen lie in `ground`, above the boulder. Heights are told in its space, which is also that of `layer`. */
  constructor(
    private readonly layer: UiNode,
    private readonly ground: UiNode,
    { user_answer_list, my_user_key, question_num }: CrossQuestionTeamInfo,
  ) {
    this.own_key = my_user_key
    for (const [place, { user_key, answer_index }] of user_answer_list.entries()) {
      if (this.runners.has(user_key)) continue
      const runner = NewRunner(user_key, user_key === my_user_key)
      this.runners.set(user_key, runner)
      layer.add(runner)
      this.Seat(user_key, question_num > 0 ? RoadOf(answer_index) : StartRoadOf(place))
      if (question_num > 0) runner.Go('run')
    }
  }

  /** The others come down the road, the player's own figure comes up to meet them. */
  RunIn(bottom: number): void {
    for (const [key, runner] of this.runners) runner.RunInFrom((key === this.own_key ? bottom : 0) - this.layer.y)
  }

  /** Everybody at once onto the road of their answer. */
  Reseat(members: readonly CrossQuestionUserAnswerInfo[]): void {
    this.seats.FreeAll()
    for (const { user_key, answer_index } of members) this.Seat(user_key, RoadOf(answer_index))
    for (const runner of this.runners.values()) runner.Go('run')
  }

  /** Tells whether the member had to leap. */
  Follow({ user_key, answer_index }: CrossQuestionUserAnswerInfo): boolean {
    const road = RoadOf(answer_index)
    const runner = this.runners.get(user_key)
    if (!runner || this.doomed.has(user_key) || this.seats.Get(user_key)?.road === road) return false
    const seat = this.seats.Take(user_key, road)
    runner.depth = seat.slot
    runner.LeapTo(seat, road)
    return true
  }

  /** These cheer, and all others see the boulder coming. */
  Spare(survivors: readonly CrossQuestionUserAnswerInfo[]): void {
    for (const [key, runner] of this.runners) {
      if (survivors.some(({ user_key }) => user_key === key)) runner.Cheer()
      else {
        this.seats.Free(key)
        this.doomed.add(key)
        runner.Go('loser1')
      }
    }
  }

  /** Whoever has been spared heads for the finish. */
  Win(): void {
    for (const [key, runner] of this.runners) {
      if (this.doomed.has(key)) continue
      this.winners.add(runner)
      runner.Go('run_happy')
    }
  }

  /** Tells whether all winners have left the screen. */
  RunOff(distance: number, bottom: number): boolean {
    for (const winner of this.winners) winner.y += distance
    return [...this.winners].every(({ y }) => this.layer.y + y > bottom + MARGIN)
  }

  /** Knocks out the doomed whom a boulder with this upper edge has reached, and gives their keys. */
  Crush(boulder_top: number): number[] {
    const hit = [...this.doomed].filter(key => this.layer.y + this.runners.get(key)!.y >= boulder_top)
    for (const key of hit) {
      const runner = this.runners.get(key)!
      this.runners.delete(key)
      this.doomed.delete(key)
      this.fallen.add(runner)
      runner.KnockOut()
      this.ground.add(runner.moveTo(this.layer.x + runner.x, this.layer.y + runner.y))
    }
    return hit
  }

  /** Once all lie where they ran, the ground takes them along: one by one they would end in a heap on the boulder. */
  Drift(distance: number): void {
    if (this.doomed.size) return
    for (const runner of this.fallen) {
      runner.y -= distance
      if (runner.y > -MARGIN) continue
      this.fallen.delete(runner)
      runner.destroy()
    }
  }

  private Seat(user_key: number, road: Road): void {
    const runner = this.runners.get(user_key)
    if (!runner) return
    const seat = this.seats.Take(user_key, road)
    runner.depth = seat.slot
    runner.StandAt(seat)
  }
}
