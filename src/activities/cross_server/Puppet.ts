import { PublicClass } from '../../declarations/PublicClass'
import { ModelType } from '../../declarations/presentation'
import { Holder, type Skeleton } from '../../engine'

type Clip = Parameters<Skeleton['play']>

/** The place of a skeleton. It moves and takes orders from the start, whenever the skeleton arrives, or if it never does. */
export class Puppet extends Holder {
  private order: Clip | undefined
  private dress: ((model: Skeleton) => void) | undefined

  constructor(model_name: string) {
    super()
    this.show(
      model_name,
      done => PublicClass.ModelResMgr.GetInstance().CreateSpineModel(model_name, ModelType.Item, this, done),
      (model: Skeleton) => {
        model.visible = true
        this.dress?.(model)
        if (this.order) model.play(...this.order)
      },
    )
  }

  /** Never without a skeleton. */
  get is_playing(): boolean {
    return !!this.model?.playing
  }

  Play(...clip: Clip): this {
    this.order = clip
    this.model?.play(...clip)
    return this
  }

  /** A clip that it plays already goes on. */
  KeepPlaying(name: string, is_loop = true): void {
    if (name !== this.order?.[0]) this.Play(name, is_loop)
  }

  protected Dress(dress: (model: Skeleton) => void): void {
    this.dress = dress
    if (this.model) dress(this.model)
  }

  private get model(): Skeleton | null {
    return this.node as Skeleton | null
  }
}
