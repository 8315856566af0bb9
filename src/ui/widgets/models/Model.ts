import { PublicClass } from '../../../declarations/PublicClass'
import { EffectType, ModelType } from '../../../declarations/presentation'
import { Box, type Skeleton } from '../../../engine'
import type { ModelInfo } from './ModelInfo'
import type { Caller, Complete } from './SpineLoaderMgr'

const ROLE_DEPTH = 10
const TOTEM_DEPTH = 5
const TOTEM_SCALE = 1.5
const TOTEM_RIDE_X = 50
/** By colour. */
const TOTEM_ACTIONS = ['', 'tuteng_lv', 'tuteng_lan', 'tuteng_huang']

/** A role with the effect of its worn totem behind it, or a pet. */
export class Model extends Box {
  model_info: ModelInfo | null = null
  pet_res = ''
  model: Skeleton | null = null
  totem: Skeleton | null = null
  private caller: Caller = null
  private complete: Complete<[Model]> = null
  private totem_create_succ = false
  private is_totem_loading = false

  CreateModel(model_info: ModelInfo | null, pet_res: string, caller: Caller, complete: Complete<[Model]>): void {
    this.model_info = model_info
    this.pet_res = pet_res
    this.caller = caller
    this.complete = complete
    const models = PublicClass.ModelResMgr.GetInstance()
    if (model_info) models.CreateRole(model_info, this, this.OnRole)
    else models.CreateSpineModel(pet_res, ModelType.Pet, this, this.OnRole)
    this.CreateTotem()
  }

  GetModel(): Skeleton | null {
    return this.model
  }

  play(...animation: Parameters<Skeleton['play']>): void {
    this.model?.play(...animation)
  }

  /** 0 takes the effect away; without a colour the present one plays again. */
  UpdateTotemStatus(totem_id?: number): void {
    const info = this.model_info?.obj_info
    if (info && totem_id !== undefined && TOTEM_ACTIONS[totem_id] !== undefined) info.totem_id = totem_id
    if (!this.totem) {
      this.CreateTotem()
      return
    }
    const action = TOTEM_ACTIONS[info?.totem_id ?? 0]
    this.totem.visible = !!action
    if (action) this.totem.play(action, true)
    else this.totem.stop()
  }

  /** The parts go back to their pools, where the next user finds them. */
  override destroy(): void {
    this.model = null
    this.totem = null
    super.destroy()
  }

  private OnRole(model: Skeleton): void {
    if (this.destroyed) {
      model.destroy()
      return
    }
    this.model = model
    model.depth = ROLE_DEPTH
    this.add(model)
    this.ModelCreateEnd()
  }

  private CreateTotem(): void {
    if (this.is_totem_loading) return
    if (this.model_info?.obj_info.totem_id) {
      this.is_totem_loading = true
      PublicClass.EffectMgr.GetInstance().CreateSpineEffect('eff_tuteng', EffectType.Scene, this, this.OnTotem)
      return
    }
    this.totem_create_succ = true
    this.ModelCreateEnd()
  }

  private OnTotem(totem: Skeleton): void {
    this.is_totem_loading = false
    if (this.destroyed) {
      totem.destroy()
      return
    }
    this.totem = totem
    totem.depth = TOTEM_DEPTH
    this.add(totem)
    this.totem_create_succ = true
    this.UpdateTotemStatus()
    totem.scaleTo(TOTEM_SCALE)
    if (this.model_info?.obj_info.mount_avatar_id) totem.moveTo(TOTEM_RIDE_X, 0)
    this.ModelCreateEnd()
  }

  private ModelCreateEnd(): void {
    if (this.model && this.totem_create_succ && this.caller) this.complete?.call(this.caller, this)
  }
}
