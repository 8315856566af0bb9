import { PublicClass } from '../declarations/PublicClass'
import { clock } from '../engine'
import { MainRoleInfo } from '../role/MainRoleInfo'
import type { Model } from '../ui/widgets/models/Model'
import { ModelInfo } from '../ui/widgets/models/ModelInfo'
import type { ObjInfo } from '../ui/widgets/models/ObjInfo'
import { type Hub, HubPart } from './Hub'

/** How long a rider keeps each of the two poses. */
const RIDE_HOLD_MS = 30_000
const DEPTH = 20

/** The rig on which a look is drawn. */
const RigOf = (look: ObjInfo) => (look.mount_avatar_id && look.mount_res_id) || 1

/** The role as it looks now, on foot or riding. */
export class MainRoleModel extends HubPart {
  private look: ObjInfo | null = null
  private model: Model | null = null
  private is_loading = false

  constructor(
    view: Hub,
    private readonly arrived: () => void,
  ) {
    super(view)
  }

  get is_shown(): boolean {
    return this.model !== null
  }

  /** Another rig needs another model; everything else is a change of clothes. */
  Update(): void {
    const look = MainRoleInfo.GetInstance().GetMainRoleObjInfo()
    look.totem_id = 0
    if (this.is_loading || this.look?.Equal(look)) return
    const is_same_rig = this.look && RigOf(this.look) === RigOf(look)
    this.look = look
    if (this.model && is_same_rig) {
      PublicClass.ModelResMgr.GetInstance().ChangeSpineSlot(this.model.GetModel(), look, this, this.Stand)
      return
    }
    this.is_loading = true
    PublicClass.ModelResMgr.GetInstance().CreateModel(new ModelInfo(look), this, this.OnModel)
  }

  private OnModel(model: Model): void {
    this.is_loading = false
    if (!this.view.is_open) {
      model.destroy()
      return
    }
    this.model?.destroy()
    this.model = model
    model.depth = DEPTH
    model.skewY = 180
    this.view.box_up.add(model)
    this.Stand()
    this.Update()
    this.arrived()
  }

  private Stand(): void {
    this.EndPose()
    if (!this.model || !this.look) return
    const is_riding = this.look.mount_avatar_id !== 0
    const is_flying = is_riding && PublicClass.MountCtrl.GetInstance().IsFlyMount(this.look.mount_res_id)
    this.model.scaleTo(is_riding ? 0.56 : 0.7).moveTo(is_riding ? 390 : 375, is_flying ? 520 : 488)
    this.model.play(is_riding ? 'zq_stat' : 'stat', true)
    if (is_riding) clock.once(RIDE_HOLD_MS, this, this.Turn)
  }

  /** A rider changes into the second pose, holds it and comes back. */
  private Turn(): void {
    this.PlayThen('zq_switch_1', () => {
      this.model?.play('zq_switch_stat', true)
      clock.once(RIDE_HOLD_MS, this, this.TurnBack)
    })
  }

  private TurnBack(): void {
    this.PlayThen('zq_switch_2', () => this.Stand())
  }

  private PlayThen(animation: string, next: () => void): void {
    const skeleton = this.model?.GetModel()
    skeleton?.off('stopped', this)
    skeleton?.once('stopped', this, next)
    skeleton?.play(animation)
  }

  private EndPose(): void {
    clock.clearAll(this)
    this.model?.GetModel()?.off('stopped', this)
  }
}
