import { ObjectPool } from '../../../core/ObjectPool'
import { PoolType } from '../../../core/PoolType'
import { ConfigGlobalDepth } from '../../../declarations/depths'
import { FlyWordObjType } from '../../../declarations/presentation'
import { type Handler, type Point, Timeline, UiNode } from '../../../engine'
import { AdaptUIScale, AddOverlayRoot } from '../OverlayRoot'
import {
  CoinDropWordObj,
  DamageWordObj,
  ExpDropWordObj,
  type FlyWordObjBase,
  HintingDropWordObj,
  InjectSoulDropWordObj,
  SkillNameWordObj,
  WingExpWordObj,
} from './FlyWordObjs'

/** One step of a flight, as tables write it: offsets from where the flight starts, and looks to reach. */
export interface FlyStep {
  /** Milliseconds. */
  duration: number
  props: {
    x?: number
    y?: number
    scaleX?: number
    scaleY?: number
    alpha?: number
    /** Added for a rider. */
    mount_x?: number
    mount_y?: number
  }
}

/** Lends words that float over the screens and plays their flights. */
export class FlyWordManager {
  private static _Instance: FlyWordManager | null = null
  private readonly obj_pool = {
    [FlyWordObjType.Damage]: new ObjectPool(PoolType.PT_DAMAGE_WORD, DamageWordObj),
    [FlyWordObjType.SkillNameWord]: new ObjectPool(PoolType.PT_SKILL_NAME_WORD, SkillNameWordObj),
    [FlyWordObjType.WingExpWord]: new ObjectPool(PoolType.PT_EXP_WORD, WingExpWordObj),
    [FlyWordObjType.ExpDropWord]: new ObjectPool(PoolType.PT_EXP_DROP_WORD, ExpDropWordObj),
    [FlyWordObjType.CoinDropWord]: new ObjectPool(PoolType.PT_COIN_DROP_WORD, CoinDropWordObj),
    [FlyWordObjType.HuntingDropWord]: new ObjectPool(PoolType.PT_HUNTING_DROP_WORD, HintingDropWordObj),
    [FlyWordObjType.InjectSoulDropWord]: new ObjectPool(PoolType.PT_INJECTSOUL_DROP_WORD, InjectSoulDropWordObj),
  }
  private readonly fly_obj_root = AddOverlayRoot(new UiNode(), 'FlyWordObjRoot', ConfigGlobalDepth.GLOBAL_FLY_WORD)

  static GetInstance(): FlyWordManager {
    FlyWordManager._Instance ??= new FlyWordManager()
    return FlyWordManager._Instance
  }

  /** Whoever takes a word gives it its picture and lets it fly; it comes back by itself. */
  GetWordObj<K extends keyof FlyWordManager['obj_pool']>(obj_type: K): WordOf<K> {
    return (this.obj_pool[obj_type]?.RentObject() ?? null) as WordOf<K>
  }

  GiveBackWordObj(obj: FlyWordObjBase | null | undefined): void {
    if (obj) this.obj_pool[obj.type as keyof FlyWordManager['obj_pool']]?.GiveBackObject(obj.pool_obj_id)
  }

  /** `_dir_x` is the side of the battle; each side has steps of its own. `start_pos` counts in the root's space. */
  StartToFly(
    word_obj: FlyWordObjBase | null,
    timeline_labels: readonly FlyStep[] | null | undefined,
    _dir_x: number,
    start_pos: Point,
    is_ride = false,
    fly_word_root: UiNode | null = null,
    fly_word_depth = 0,
    fin_handler: Handler | null = null,
  ): void {
    if (!word_obj || !timeline_labels) {
      this.GiveBackWordObj(word_obj)
      return
    }
    const steps = timeline_labels.map(({ duration, props: { mount_x = 0, mount_y = 0, x, y, ...looks } }) => {
      const props: Record<string, number> = { ...looks }
      if (x !== undefined) props.x = start_pos.x + x + (is_ride ? mount_x : 0)
      if (y !== undefined) props.y = start_pos.y + y + (is_ride ? mount_y : 0)
      return { props, duration }
    })
    if (fly_word_depth) word_obj.depth = fly_word_depth
    const root = fly_word_root ?? this.fly_obj_root
    root.add(word_obj.moveTo(start_pos.x, start_pos.y))
    // The steps run from the next frame on. A first one that takes no time counts now, or the word would flash up here.
    if (steps[0]?.duration === 0) Object.assign(word_obj, steps[0].props)
    word_obj.timeline?.destroy()
    word_obj.timeline = new Timeline(word_obj, steps, () => {
      this.GiveBackWordObj(word_obj)
      fin_handler?.run()
    })
    word_obj.timeline.play()
  }

  AdaptUIScale(node: UiNode): void {
    AdaptUIScale(node)
  }
}

type WordOf<K extends keyof FlyWordManager['obj_pool']> = NonNullable<
  ReturnType<FlyWordManager['obj_pool'][K]['RentObject']>
>
