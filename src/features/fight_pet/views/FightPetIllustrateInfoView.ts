import type { FightPetIllustrateInfoViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { PetReqType, PetWord, RewardStatus } from '../../../declarations/features/pets'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { ShowDot } from '../../../ui/ShowDot'
import { ShowRewards } from '../../../ui/widgets/rewards/RewardCells'
import { PetSheetView } from './PetSheetView'
import { ctrl, data } from './screen_parts'

const REWARD_SCALE = 0.85

export interface FightPetIllustrateInfoView extends FightPetIllustrateInfoViewScene {}
/** A page of the codex: a kind of pet, and the reward for having had one. */
export class FightPetIllustrateInfoView extends PetSheetView {
  protected override readonly words = {
    position: PetWord.CodexPosition,
    attribute: PetWord.CodexAttribute,
    resistances: PetWord.AllResistances,
  }
  private pet_id = 0

  constructor() {
    super('FightPetIllustrateInfoView')
  }

  SetSubData(pet_id: number): void {
    this.pet_id = pet_id
  }

  UpdateView(): void {
    const { pet_id, btn_receive } = this
    const config = data().GetPetConfigById(pet_id)
    if (!config) {
      this.CloseView()
      return
    }
    const [status, reward] = [data().GetIllustrateStatus(pet_id), data().GetIllustrateReward(config.color)]
    this.ShowKind(config)
    ShowRewards(this, this.item_box, reward ? [reward] : [], { scale: REWARD_SCALE })
    btn_receive.gray = status !== RewardStatus.RS_CAN_GET
    ShowDot(btn_receive, status === RewardStatus.RS_CAN_GET)
    SetButtonTextIcon(btn_receive, status === RewardStatus.RS_ALREADY_GET ? Caption.Claimed : Caption.ClaimSmall)
    this.Tap(btn_receive, () => this.SendOnce(() => ctrl().CSPetReq(PetReqType.PRT_ILLUSTRATE_REWARD, pet_id)))
  }
}
