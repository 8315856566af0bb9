import { FramDefine } from '../../../declarations/features/farm'
import { PublicClass } from '../../../declarations/PublicClass'
import { ModelType } from '../../../declarations/presentation'
import { clock, Holder, input, type NodeEvent, type Skeleton, stage } from '../../../engine'

const { ARROW_TIME, HOLD_TIME } = FramDefine
/** How far a held finger may stray, in page pixels. */
const STRAY = 3

/** Waits for a press to become a long one, and is the arrow that fills meanwhile. */
export class LongPress extends Holder {
  Start(press: NodeEvent, succeed: () => void): void {
    this.RealeaseHold()
    clock.once(ARROW_TIME, this, this.ShowArrowAni)
    clock.once(ARROW_TIME + HOLD_TIME, this, () => {
      this.RealeaseHold()
      succeed()
    })
    // A second finger means a pinch.
    const watch = ({ pointer, x, y }: NodeEvent) => {
      const way = Math.max(Math.abs(x - press.x), Math.abs(y - press.y))
      if (pointer !== press.pointer || way > STRAY * input.pagePixel) this.RealeaseHold()
    }
    stage.on('press', this, watch).on('move', this, watch).on('release', this, this.RealeaseHold)
  }

  RealeaseHold(): void {
    clock.clearAll(this)
    stage.offOwner(this)
    this.clear()
  }

  private ShowArrowAni(): void {
    const models = PublicClass.ModelResMgr.GetInstance()
    this.show(
      'arrow',
      done => models.CreateSpineModel('jianzaojiantou', ModelType.Item, this, done),
      (arrow: Skeleton) => arrow.play('stat'),
    )
  }
}
