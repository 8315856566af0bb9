import { SlotPosition } from '../../../declarations/presentation'
import { type Item, loader, type Skeleton } from '../../../engine'
import { BattleResMgr } from './BattleResMgr'
import { GroupPictures, MountPictures, RolePictures, RoleSkin, type SlotPictures, WingPictures } from './Dressing'
import { ModelInfo } from './ModelInfo'
import { ModelPathHelper } from './ModelPathHelper'
import type { ObjInfo } from './ObjInfo'
import { SpineModel } from './SpineModel'

/** Milliseconds in which a phone changes its network. Whoever waits for a figure hardly notices. */
const PATIENCE = 5000

type Model = Skeleton | null | undefined
export type Caller = object | null | undefined
/** Runs as a method of its caller, and only when there is one. */
export type Complete<T extends unknown[]> = ((...made: T) => void) | null | undefined

/**
 * Gives a skeleton from the pool, or a new one, when all that it needs is there: at once if it is there already. The
 * user gives it back by destroying it. What can't be loaded shows nothing, but the skeleton comes all the same.
 */
function Create(url: string, pictures: Item[], done: (spine: SpineModel) => void): void {
  const pool = BattleResMgr.GetInstance()
  pool.SpineLoadCache(url)
  loader.load([...pictures, url], {
    patience: PATIENCE,
    done: () => {
      pool.SpineLoadUnCache(url)
      done(pool.GetSpineModel(url) ?? new SpineModel(url, loader.get(url)))
    },
  })
}

/** Dresses a skeleton that is in use, unless it has changed hands when the pictures arrive. */
function Redress(
  model: Model,
  pictures: (string | Item)[],
  [slots, skin]: [slots: SlotPictures, skin?: string],
  caller?: Caller,
  complete?: Complete<[]>,
): void {
  const dressing = SpineModel.NextDressing()
  loader.load(pictures, {
    patience: PATIENCE,
    done: () => {
      if (!(model instanceof SpineModel) || !model.IsDressable(dressing)) return
      model.Dress(dressing, slots, skin)
      if (caller) complete?.call(caller)
    },
  })
}

/** Builds skeletons and dresses them. */
export const SpineLoaderMgr = {
  CreateSpine(url: string, caller: Caller, complete: Complete<[Skeleton]>): void {
    Create(url, [], spine => caller && complete?.call(caller, spine))
  },

  CreateRole(url: string, model_info: ModelInfo, caller: Caller, complete: Complete<[Skeleton]>): void {
    const slots = RolePictures(model_info)
    const skin = RoleSkin(model_info)
    Create(url, model_info.GetPngList(), spine => {
      spine.Dress(SpineModel.NextDressing(), slots, skin)
      if (caller) complete?.call(caller, spine)
    })
  },

  ChangeSpineSlot(model: Model, obj_info: ObjInfo, caller?: Caller, complete?: Complete<[]>): void {
    const info = new ModelInfo(obj_info)
    Redress(model, info.GetPngList(), [RolePictures(info), RoleSkin(info)], caller, complete)
  },

  ChangeMountSlot(model: Model, res_id: number, avatar: number): void {
    const path = ModelPathHelper.GetMountPath(res_id, avatar)
    Redress(model, [path], [MountPictures(path)])
  },

  ChangeWingSlot(model: Model, avatar: number, caller?: Caller, complete?: Complete<[]>): void {
    const path = ModelPathHelper.GetWingPath(avatar)
    Redress(model, [path], [WingPictures(avatar, path)], caller, complete)
  },

  ChangeBaitSlot(model: Model, avatar: number, caller?: Caller, complete?: Complete<[]>): void {
    const path = ModelPathHelper.GetBaitPath(avatar)
    Redress(model, [path], [{ 1: path }], caller, complete)
  },

  ChangeHuntingAnimalsSlot(model: Model, avatar: number, caller?: Caller, complete?: Complete<[]>): void {
    const path = ModelPathHelper.GetHuntingAnimalsPath(avatar)
    const slots = GroupPictures(SlotPosition.HuntingAnimals, SlotPosition.HuntingAnimalsSlotCount, path)
    Redress(model, [path], [slots], caller, complete)
  },

  ChangeRacerSlot(model: Model, skin: string): void {
    Redress(model, [], [{}, skin])
  },
}
