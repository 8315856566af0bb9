import { RoleInfoFunctionType as Type } from '../../declarations/features/inspection'
import { PersonalRankType, RANK_MAIN_TYPE } from '../../declarations/ranks'
import { byTap, type Openings, until } from '../../dev/openings'
import { registry } from '../../registry'
import { ProtocalRank } from '../rank/ProtocalRank'

/** Of the player with the highest level, who has every feature. */
async function openCard(): Promise<void> {
  const own = registry.MainRoleInfo.GetInstance().GetMainRoleId()
  const ranks = registry.RankCtrl.GetInstance().GetData()
  const findOther = () =>
    ranks.GetPersonaRankInfo(PersonalRankType.PERSONAL_LEVEL)?.find(({ role_id }) => !role_id.Equal(own))
  ProtocalRank.GetInstance().CSRankInfoReq(
    2,
    PersonalRankType.PERSONAL_LEVEL,
    RANK_MAIN_TYPE.RANK_MAIN_TYPE_PERSONAL_RANK,
  )
  await until(findOther, () => 'Nobody else is ranked')
  registry.CheckInfoCtrl.GetInstance().CheckRoleInfoReq(findOther()!.role_id)
}

const bySlot = (type: Type) => byTap('CheckInfoDialog', `function_btn${type}`)

export default {
  CheckInfoDialog: openCard,
  AttrCompareDialog: byTap('CheckInfoDialog', 'comp_btn'),
  CheckFunctionInfoDialog: bySlot(Type.RIFT_MOUNT),
  CheckStarStoneInfoDialog: bySlot(Type.RIFT_STAR_STONE),
  CheckHuntingInfoDialog: bySlot(Type.RIFT_HUNTING),
  CheckTotemsInfoDialog: bySlot(Type.RIFT_TOTEMS),
  CheckPetInfoDialog: bySlot(Type.RIFT_PET),
} satisfies Openings
