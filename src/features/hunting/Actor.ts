import { PublicClass } from '../../declarations/PublicClass'
import { ModelType } from '../../declarations/presentation'
import { assign, Holder, Picture, type Skeleton, tween, UiNode } from '../../engine'
import { GetPetShadowSkin, GetPetSkin } from './tables'

/** A model that does what it was last told as soon as it is there. */
export class Actor extends Holder {
  constructor(
    private readonly model_name: string,
    private readonly model_type: ModelType,
  ) {
    super()
  }

  With(use: (model: Skeleton) => void): void {
    const models = PublicClass.ModelResMgr.GetInstance()
    const make = (done: (model: Skeleton) => void) =>
      models.CreateSpineModel(this.model_name, this.model_type, this, done)
    this.show(this.model_name, make, use)
  }

  Play(animation: string, is_loop = true): this {
    this.With(model => model.play(animation, is_loop))
    return this
  }
}

/** An animal on its shadow. The nearer it stands, the more it covers. */
export class AnimalActor extends UiNode {
  readonly shadow = assign(new Picture(), { anchorX: 0.5, anchorY: 0.5 })
  readonly body: Actor

  constructor(readonly pet_id: number) {
    super()
    this.shadow.skin = GetPetShadowSkin(pet_id)
    this.body = new Actor(GetPetSkin(pet_id), ModelType.Prey)
    this.add(this.shadow).add(this.body)
  }

  StandAt(x: number, y: number): this {
    this.depth = y
    return this.moveTo(x, y)
  }

  /** All are drawn facing left. */
  FaceTo(x: number): void {
    this.body.skewY = x < this.x ? 0 : 180
  }

  GoTo(x: number, y: number, duration: number, done?: () => void): void {
    tween(this, { x, y, depth: y }, duration, { done })
  }
}
