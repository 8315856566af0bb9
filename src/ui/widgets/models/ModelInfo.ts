import { ModelPathHelper } from './ModelPathHelper'
import { ObjInfo } from './ObjInfo'

/** Turns a character's looks into the pictures that dress its skeleton. Shares the record with whoever gave it. */
export class ModelInfo {
  constructor(public obj_info = new ObjInfo()) {}

  SetObjInfo(obj_info: ObjInfo): this {
    this.obj_info = obj_info
    return this
  }

  Equal(other: ModelInfo): boolean {
    return this.obj_info.Equal(other.obj_info)
  }

  GetWeaponID(): number {
    return this.obj_info.weapon_avatar_id
  }

  /** Without a helmet its slot shows the front hair. */
  GetHelmetPath(): string {
    return ModelPathHelper.GetChangePath('helmet', this.obj_info.helmet_avatar_id || this.GetHairName())
  }

  GetHairPath(): string {
    return ModelPathHelper.GetChangePath('hair', this.GetHairName())
  }

  GetWeaponPath(): string {
    return ModelPathHelper.GetChangePath('weapon', this.GetWeaponID())
  }

  GetWeaponEffectPath(): string {
    const weapon = this.GetWeaponID()
    const effect = ModelPathHelper.GetWeaponEffect(weapon)
    return effect ? ModelPathHelper.GetChangePath('weapon', `${weapon}_${effect}`) : this.GetDefaultPath()
  }

  GetShieldPath(): string {
    return ModelPathHelper.GetChangePath('shield', this.obj_info.shield_avatar_id)
  }

  GetArmorPath(): string {
    return ModelPathHelper.GetChangePath('armor', this.obj_info.armor_avatar_id)
  }

  GetMountPath(): string {
    const { mount_res_id, mount_avatar_id } = this.obj_info
    return mount_avatar_id ? ModelPathHelper.GetMountPath(mount_res_id, mount_avatar_id) : this.GetDefaultPath()
  }

  GetWingPath(): string {
    const { wing_avatar_id } = this.obj_info
    return wing_avatar_id ? ModelPathHelper.GetWingPath(wing_avatar_id) : this.GetDefaultPath()
  }

  GetDefaultPath(): string {
    return ModelPathHelper.GetDefaultPath()
  }

  /** All that must be there before dressing. */
  GetPngList(): { path: string; kind: 'image' }[] {
    const paths = [
      this.GetArmorPath(),
      this.GetHelmetPath(),
      this.GetHairPath(),
      this.GetWeaponPath(),
      this.GetWeaponEffectPath(),
      this.GetShieldPath(),
      this.GetMountPath(),
      this.GetWingPath(),
      this.GetDefaultPath(),
    ]
    return paths.map(path => ({ path, kind: 'image' }))
  }

  private GetHairName(): string {
    return `${this.obj_info.hair_avatar_id}_${this.obj_info.professional}`
  }
}
