/*
 * Loads the player's figure and swaps the looks of its weapon, shield, helmet and armour without
 * loading it again. The constructor starts the loading and calls back once the skeleton is there;
 * from then on Dress can be called as often as the look changes.
 */
import { MINI_EQUIP_TYPE } from '../../declarations/equipment'
import { PublicClass } from '../../declarations/PublicClass'
import { Holder, type Skeleton } from '../../engine'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import { ModelInfo } from '../../ui/widgets/models/ModelInfo'
import { ObjInfo } from '../../ui/widgets/models/ObjInfo'

const SCALE = 0.65
const DEPTH = 20

const FIELDS = {
  [MINI_EQUIP_TYPE.ME_TYPE_WEAPON]: 'weapon_avatar_id',
  [MINI_EQUIP_TYPE.ME_TYPE_SHIELD]: 'shield_avatar_id',
  [MINI_EQUIP_TYPE.ME_TYPE_HELMET]: 'helmet_avatar_id',
  [MINI_EQUIP_TYPE.ME_TYPE_ARMOR]: 'armor_avatar_id',
} as const

/** The positions whose pieces the figure shows, in the order in which screens list them. */
export const SHOWN_POSITIONS = [
  MINI_EQUIP_TYPE.ME_TYPE_WEAPON,
  MINI_EQUIP_TYPE.ME_TYPE_SHIELD,
  MINI_EQUIP_TYPE.ME_TYPE_HELMET,
  MINI_EQUIP_TYPE.ME_TYPE_ARMOR,
] as const
type Shown = (typeof SHOWN_POSITIONS)[number]

/** The player's figure on foot, to try looks on. */
export class DressingModel extends Holder {
  /** As the role looks now. */
  private readonly role_look = MainRoleInfo.GetInstance().GetMainRoleObjInfo()
  private model: Skeleton | null = null

  constructor(x: number, y: number, ready?: (model: DressingModel) => void) {
    super()
    this.moveTo(x, y)
    this.depth = DEPTH
    // Has to be cleared before the model info is built from this record, or the figure would be
    // requested with the mount's look.
    this.role_look.mount_avatar_id = 0
    const models = PublicClass.ModelResMgr.GetInstance()
    this.show(
      'role',
      done => models.CreateRole(new ModelInfo(this.role_look), this, done),
      node => {
        this.model = node as Skeleton
        this.model.scaleTo(SCALE).skewY = 180
        this.model.play('stat', true)
        ready?.(this)
      },
    )
  }

  /**
   * Does nothing until the figure has loaded, so a caller that needs a first look must dress it in
   * the ready callback. The info is built afresh each time: four looks come from the caller, while
   * mount, wings and profession are filled in from the player.
   */
  Dress(look_of: (pos_type: Shown) => number): void {
    if (!this.model) return
    const info = new ObjInfo()
    for (const pos_type of SHOWN_POSITIONS) info[FIELDS[pos_type]] = look_of(pos_type)
    info.mount_res_id = this.role_look.mount_res_id
    info.mount_avatar_id = this.role_look.mount_avatar_id
    info.wing_avatar_id = PublicClass.Wing.GetInstance().GetWing().GetAvatar()
    info.professional = MainRoleInfo.GetInstance().GetMainRoleProfessional()
    PublicClass.ModelResMgr.GetInstance().ChangeSpineSlot(this.model, info)
  }
}
