import { PublicClass } from '../../../declarations/PublicClass'
import { ModelType } from '../../../declarations/presentation'
import { Holder, type Skeleton, type UiNode } from '../../../engine'

const RACER_MODEL = 'woniukuaipao'

const models = () => PublicClass.ModelResMgr.GetInstance()

/** A model on one of the race's screens. What it is told while it loads, it does when it is there. */
export class Figure extends Holder {
  private racer_skin = ''
  private action = ''
  private is_loop = true

  constructor(parent: UiNode, model_name = RACER_MODEL) {
    super()
    parent.add(this, 0)
    this.show(
      model_name,
      done => models().CreateSpineModel(model_name, ModelType.Item, this, done),
      () => {
        this.Dress()
        this.Act()
      },
    )
  }

  Wear(skin: string): this {
    if (skin === this.racer_skin) return this
    this.racer_skin = skin
    this.Dress()
    return this
  }

  /** What it does already goes on. */
  Play(action: string, is_loop = true): void {
    if (action === this.action) return
    this.action = action
    this.is_loop = is_loop
    this.Act()
  }

  private get model(): Skeleton | null {
    return this.node as Skeleton | null
  }

  private Dress(): void {
    if (this.racer_skin) models().ChangeRacerSlot(this.model, this.racer_skin)
  }

  private Act(): void {
    if (this.action) this.model?.play(this.action, this.is_loop)
  }
}
