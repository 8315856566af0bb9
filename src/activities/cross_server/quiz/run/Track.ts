import type { QuestionActivityPlayViewScene } from '../../../../../generated/scenes'
import { Road } from '../../../../declarations/features/quiz'
import { assign, Picture, type UiNode } from '../../../../engine'
import { SetIcon } from '../../../../ui/resources/Icon'

const WOODS = 'res/icon/question_activity/woods.png'
/** The treetops are nearer to the eye than the ground, so they pass faster. */
const TREETOP_PACE = 1.4
/** Degrees that a boulder turns with each pixel of its way. */
const SPIN = 0.45
/** The land begins so far above the view: a host's bar may lie there. */
const RISE = 300

/** The land that passes without end, and the boulder on it. */
export class Track {
  private travelled = 0
  private boulder: QuestionActivityPlayViewScene['stone1'] | undefined

  constructor(private readonly scene: QuestionActivityPlayViewScene) {
    this.Move(0)
  }

  /** The upper edge of the boulder, while one rolls. */
  get boulder_top(): number | undefined {
    return this.boulder?.y
  }

  /** Fills the room on both sides of a wide window with woods, mirrored at each seam. */
  Widen(room: number): void {
    for (const part of [this.scene.img_map1, this.scene.img_map2]) {
      const { width, height } = part
      for (let step = 1; (step - 1) * width < room; step++) {
        for (const side of [-step, step]) {
          const woods = assign(new Picture(), { width, height, anchorX: 0.5 })
          part.add(woods.moveTo((side + 0.5) * width, 0).scaleTo(step % 2 ? -1 : 1, 1))
          SetIcon(woods, WOODS)
        }
      }
    }
  }

  StartBoulder(road: Road, y: number): void {
    this.StopBoulder()
    this.boulder = assign(road === Road.Left ? this.scene.stone1 : this.scene.stone2, { y, visible: true })
  }

  StopBoulder(): void {
    if (this.boulder) this.boulder.visible = false
    this.boulder = undefined
  }

  Move(distance: number): void {
    const { img_map1, img_map2, map_decoration_box1, map_decoration_box2 } = this.scene
    this.travelled += distance
    Leapfrog(img_map1, img_map2, this.travelled)
    Leapfrog(map_decoration_box1, map_decoration_box2, this.travelled * TREETOP_PACE)
    if (!this.boulder) return
    this.boulder.y -= distance
    this.boulder.child('rock').rotation += distance * SPIN
  }

  IsBoulderGone(): boolean {
    return !!this.boulder && this.boulder.y <= -this.boulder.height
  }
}

/** Two parts that look alike: when one has passed, it lies below the other again. */
function Leapfrog(upper: UiNode, lower: UiNode, travelled: number): void {
  upper.y = -RISE - (travelled % upper.height)
  lower.y = upper.y + upper.height
}
