import { PublicClass } from '../../../declarations/PublicClass'
import { ModelType } from '../../../declarations/presentation'
import { Holder, type Skeleton } from '../../../engine'

const MODEL = 'maoyi'

type Move = 'come' | 'out' | 'stat'

/** The fox behind the counter. Nobody waits for it: a game goes on without its picture. */
export class Trader extends Holder {
  constructor(private move: Move) {
    super()
    this.Play(move)
  }

  /** Whether a move that has an end is under way. */
  get is_busy(): boolean {
    return this.move !== 'stat' && !!(this.node as Skeleton | null)?.playing
  }

  Play(move: Move): void {
    this.move = move
    this.show(
      MODEL,
      done => PublicClass.ModelResMgr.GetInstance().CreateSpineModel(MODEL, ModelType.Item, this, done),
      (model: Skeleton) => model.play(this.move, this.move === 'stat'),
    )
  }
}
