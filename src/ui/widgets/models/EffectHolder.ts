import { PublicClass } from '../../../declarations/PublicClass'
import { EffectType } from '../../../declarations/presentation'
import { Holder, type Skeleton } from '../../../engine'

/** A place for an effect on a screen. What arrives after the screen has closed never shows. */
export class EffectHolder extends Holder {
  /** Runs `play` with the effect as soon as it is there, which may be at once. */
  Play(name: string, play: (effect: Skeleton) => void, type = EffectType.UI): void {
    const effects = PublicClass.EffectMgr.GetInstance()
    this.show(name, done => effects.CreateSpineEffect(name, type, this, done), play)
  }
}
