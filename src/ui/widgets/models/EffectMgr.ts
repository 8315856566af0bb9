import { EffectType } from '../../../declarations/presentation'
import { loader, type Skeleton } from '../../../engine'
import { type Caller, type Complete, SpineLoaderMgr } from './SpineLoaderMgr'

const FOLDERS = { [EffectType.UI]: 'ui', [EffectType.Scene]: 'scene' }

/** Makes animated effects. Whoever gets one gives it back by destroying it. */
export class EffectMgr {
  private static _Instance: EffectMgr | null = null

  static GetInstance(): EffectMgr {
    EffectMgr._Instance ??= new EffectMgr()
    return EffectMgr._Instance
  }

  CreateSpineEffect(
    effect_name: string,
    effect_type: EffectType,
    caller: Caller,
    complete: Complete<[Skeleton]>,
  ): void {
    const folder = FOLDERS[effect_type]
    SpineLoaderMgr.CreateSpine(`res/spine/effect/${folder}/${effect_name}/${effect_name}.sk`, caller, effect => {
      // Effects that say something have a skin for each language.
      effect.showSkin(loader.language)
      complete?.call(caller, effect)
    })
  }
}
