import { PublicClass } from '../../../declarations/PublicClass'
import type { UiNode } from '../../../engine'
import { Puppet } from '../Puppet'

/** A racer's figure, behind all else in its place. */
export class Snail extends Puppet {
  private racer_skin = ''

  constructor(place: UiNode) {
    super('woniukuaipao')
    place.add(this, 0)
  }

  Wear(skin: string): this {
    if (skin !== this.racer_skin)
      this.Dress(model => PublicClass.ModelResMgr.GetInstance().ChangeRacerSlot(model, skin))
    this.racer_skin = skin
    return this
  }
}
