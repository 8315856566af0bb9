import { PublicClass } from '../../../declarations/PublicClass'
import { ModelType } from '../../../declarations/presentation'
import type { Skeleton } from '../../../engine'
import { Model } from './Model'
import type { ModelInfo } from './ModelInfo'
import { MonsterHelper } from './MonsterHelper'
import { type Caller, type Complete, SpineLoaderMgr } from './SpineLoaderMgr'

type Made = Complete<[Skeleton]>

const MODEL = 'res/spine/model/'
const FOLDERS = {
  [ModelType.Role]: 'role',
  [ModelType.Pet]: 'pet',
  [ModelType.Mount]: 'mount',
  [ModelType.Wing]: 'wing',
  [ModelType.Item]: 'item',
  [ModelType.Prey]: 'prey',
}

/** Makes models of all kinds. Whoever gets one gives it back by destroying it. */
export class ModelResMgr {
  private static _Instance: ModelResMgr | null = null

  static GetInstance(): ModelResMgr {
    ModelResMgr._Instance ??= new ModelResMgr()
    return ModelResMgr._Instance
  }

  readonly ChangeSpineSlot = SpineLoaderMgr.ChangeSpineSlot
  readonly ChangeMountSlot = SpineLoaderMgr.ChangeMountSlot
  readonly ChangeWingSlot = SpineLoaderMgr.ChangeWingSlot
  readonly ChangeBaitSlot = SpineLoaderMgr.ChangeBaitSlot
  readonly ChangeHuntingAnimalsSlot = SpineLoaderMgr.ChangeHuntingAnimalsSlot
  readonly ChangeRacerSlot = SpineLoaderMgr.ChangeRacerSlot

  CreateSpineModel(model_name: string, model_type: ModelType, caller: Caller, complete: Made): void {
    const folder = FOLDERS[model_type]
    SpineLoaderMgr.CreateSpine(`${MODEL}${folder}/${model_name}/${model_name}.sk`, caller, complete)
  }

  /** The dressed figure alone, on the rig of its mount. */
  CreateRole(model_info: ModelInfo, caller: Caller, complete: Made): void {
    const { mount_avatar_id, mount_res_id } = model_info.obj_info
    const name = `zhujue0${(mount_avatar_id && mount_res_id) || 1}`
    SpineLoaderMgr.CreateRole(`${MODEL}role/${name}/${name}.sk`, model_info, caller, complete)
  }

  /** The figure of the role creation. */
  CreateNewRole(model_info: ModelInfo, caller: Caller, complete: Made): void {
    SpineLoaderMgr.CreateRole(`${MODEL}role/chuangjue/chuangjue.sk`, model_info, caller, complete)
  }

  /** The figure with its totem's effect, or the pet of that name when there is no figure to dress. */
  CreateModel(model_info: ModelInfo | null, caller: Caller, complete: Complete<[Model]>, pet_res = ''): void {
    new Model().CreateModel(model_info, pet_res, caller, complete)
  }

  CreatePet(pet_id: number, caller: Caller, complete: Made): void {
    const name = this.GetPetRes(pet_id)
    if (name) this.CreateSpineModel(name, ModelType.Pet, caller, complete)
  }

  GetPetRes(pet_id: number): string | undefined {
    return PublicClass.FightPetCtrl.GetInstance().GetData().GetFightPetSkin(pet_id)
  }

  GetMonsterRes(monster_id: number): ModelInfo {
    return MonsterHelper.GetModelInfo(monster_id)
  }

  CreateMonster(monster_id: number, caller: Caller, complete: Made): void {
    this.CreateRole(this.GetMonsterRes(monster_id), caller, complete)
  }
}
