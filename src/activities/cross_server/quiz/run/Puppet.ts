import { ModelType } from '../../../../declarations/presentation'
import { type Skeleton, UiNode } from '../../../../engine'
import { ModelResMgr } from '../../../../ui/widgets/models/ModelResMgr'

/** The place of a skeleton. It moves and takes orders from the start, whenever the skeleton arrives, or if it never does. */
export class Puppet extends UiNode {
  private model: Skeleton | undefined
  private order: Parameters<Skeleton['play']> = ['stat', true]

  constructor(model_name: string, skin?: string) {
    super()
    ModelResMgr.GetInstance().CreateSpineModel(model_name, ModelType.Item, this, model => {
      if (this.destroyed) return model.destroy()
      if (skin) model.showSkin(skin)
      this.model = Object.assign(model, { visible: true })
      this.add(model)
      model.play(...this.order)
    })
  }

  Play(...clip: Parameters<Skeleton['play']>): this {
    this.order = clip
    this.model?.play(...clip)
    return this
  }
}
