import type { CheckFunctionInfoDialogScene } from '../../../generated/scenes'
import { CheckWord, RoleInfoFunctionType } from '../../declarations/features/inspection'
import { PublicClass } from '../../declarations/PublicClass'
import { ModelType } from '../../declarations/presentation'
import { Holder, type Skeleton } from '../../engine'
import { WingItemInfo } from '../../features/wing/WingItemInfo'
import { WriteWithin } from '../../ui/layout/FitText'
import { SetIcon } from '../../ui/resources/Icon'
import type { CheckInfoData } from './CheckInfoData'
import { GetFigure } from './card_looks'
import { type AttrWords, InspectionDialog, type OfCard } from './InspectionDialog'
import type { GainsInfo } from './records'
import { ListGains } from './summaries'

const SCALE = 0.5
const MOUNT_POS = [135, 170] as const
const WING_POS = [120, 120] as const

const models = () => PublicClass.ModelResMgr.GetInstance()

export interface CheckFunctionInfoDialog extends CheckFunctionInfoDialogScene {}
/** Another player's mount or wings, alive, with what they give. */
export class CheckFunctionInfoDialog extends InspectionDialog<OfCard<GainsInfo & { type: RoleInfoFunctionType }>> {
  private readonly model = new Holder()

  constructor(data: CheckInfoData) {
    super('CheckFunctionInfoDialog', data)
  }

  override InitUI(): void {
    this.model_bg.add(this.model.scaleTo(SCALE))
  }

  protected override UpdateView(): void {
    const { card, type, attr_sec, attr_per } = this.subject
    const { mount_res_id, mount_avatar_id, wing_avatar_id } = GetFigure(card)
    WriteWithin(this.title_lab, this.m_data.GetFunctionName(type))
    this.model.clear()
    this.wing_icon.visible = false
    if (type === RoleInfoFunctionType.RIFT_MOUNT) this.ShowMount(mount_res_id, mount_avatar_id)
    else if (wing_avatar_id) this.ShowWings(wing_avatar_id)
    else {
      // A player sees no wings in motion before having some.
      this.wing_icon.visible = true
      SetIcon(this.wing_icon, new WingItemInfo(card.wing_id).GetIcon())
    }
    const words: AttrWords = [CheckWord.AttrName, CheckWord.AttrValue]
    this.ShowAttrs(this.attr_list, ListGains(attr_sec, attr_per), words, this.none_lab)
    this.EndAt(this.FitWell(this.attr_list))
  }

  private ShowMount(res_id: number, avatar: number): void {
    if (!avatar) return
    this.model.moveTo(...MOUNT_POS).skewY = 180
    this.ShowModel(`zq0${res_id}`, ModelType.Mount, mount => models().ChangeMountSlot(mount, res_id, avatar))
  }

  private ShowWings(avatar: number): void {
    this.model.moveTo(...WING_POS).skewY = 0
    this.ShowModel('cb01', ModelType.Wing, wings => models().ChangeWingSlot(wings, avatar))
  }

  private ShowModel(name: string, type: ModelType, dress: (model: Skeleton) => void): void {
    this.model.show<Skeleton>(
      name,
      done => models().CreateSpineModel(name, type, this, done),
      model => {
        dress(model)
        model.play('stat', true)
      },
    )
  }
}
