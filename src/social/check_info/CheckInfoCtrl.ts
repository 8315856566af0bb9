import { TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { RoleInfoFunctionType as Type } from '../../declarations/features/inspection'
import { PublicClass } from '../../declarations/PublicClass'
import type { RoleId } from '../../net/RoleId'
import type { AttributeSecond } from '../../role/AttributeSecond'
import { UICreater } from '../../ui/base/UICreater'
import { Toast } from '../../ui/Toast'
import { AttrCompareDialog } from './AttrCompareDialog'
import { CheckFunctionInfoDialog } from './CheckFunctionInfoDialog'
import { CheckHuntingInfoDialog } from './CheckHuntingInfoDialog'
import { CheckInfoData } from './CheckInfoData'
import { CheckInfoDialog } from './CheckInfoDialog'
import { CheckPetInfoDialog } from './CheckPetInfoDialog'
import { CheckStarStoneInfoDialog } from './CheckStarStoneInfoDialog'
import { CheckTotemsInfoDialog } from './CheckTotemsInfoDialog'
import { ProtocalCheckInfo } from './ProtocalCheckInfo'
import type { CheckRoleInfo, FunctionInfo } from './records'

const WORD_NO_CARD = 5
const DIALOGS = {
  CheckInfoDialog,
  AttrCompareDialog,
  CheckFunctionInfoDialog,
  CheckStarStoneInfoDialog,
  CheckHuntingInfoDialog,
  CheckTotemsInfoDialog,
  CheckPetInfoDialog,
}

const Dialog = <Key extends keyof typeof DIALOGS>(key: Key) =>
  UICreater.CreateView<InstanceType<(typeof DIALOGS)[Key]>>(key)
const IsFresh = (answer?: { save_end_time: number }) => !!answer && TimeUtil.ServerTime() < answer.save_end_time

/** The one way to another player's card and to the details behind it. */
export class CheckInfoCtrl {
  private static _Instance: CheckInfoCtrl | null = null
  private readonly data = new CheckInfoData()

  static GetInstance(): CheckInfoCtrl {
    CheckInfoCtrl._Instance ??= new CheckInfoCtrl()
    return CheckInfoCtrl._Instance
  }

  private constructor() {
    for (const [key, Class] of Object.entries(DIALOGS)) UICreater.RegisterView(key, Class, this.data)
  }

  /** A card stays open through a reconnect, and what opens from it needs its data. */
  ResetData(back_to_login = true): void {
    if (back_to_login) this.data.ResetData()
    else this.data.ResetCheckInfo()
  }

  GetData(): CheckInfoData {
    return this.data
  }

  CheckRoleInfoReq(role_id: RoleId): void {
    if (!CheckHasCard(role_id)) return
    if (IsFresh(this.data.GetCheckRoleInfo(role_id))) this.OpenCheckInfoDialog(role_id)
    else if (this.data.SetCheckRoleId(role_id)) ProtocalCheckInfo.GetInstance().CSGetRoleInfo(role_id)
  }

  CheckRoleFunctionInfoReq(role_id: RoleId, type: Type): void {
    if (!CheckHasCard(role_id) || type < 0 || type >= Type.RIFT_COUNT) return
    if (IsFresh(this.data.GetRoleFunctionInfo(role_id, type))) this.OpenCheckFunctionDialog(role_id, type)
    else if (this.data.SetCheckRoleFunction(role_id, type)) ProtocalCheckInfo.GetInstance().CSGetRoleInfo(role_id, type)
  }

  SetCheckRoleInfo(role_info: CheckRoleInfo): void {
    this.data.SetCheckRoleInfo(role_info)
    if (role_info.role_id.Equal(this.data.GetCheckRoleId())) this.OpenCheckInfoDialog(role_info.role_id)
  }

  SetRoleFunctionInfo(role_id: RoleId, type: Type, function_info: FunctionInfo): void {
    this.data.SetRoleFunctionInfo(role_id, type, function_info)
    if (role_id.Equal(this.data.GetCheckRoleId())) this.OpenCheckFunctionDialog(role_id, type)
  }

  OpenAttrCompareDialog(attr_sec: AttributeSecond): void {
    Dialog('AttrCompareDialog')?.Show(attr_sec)
  }

  private OpenCheckInfoDialog(role_id: RoleId): void {
    Dialog('CheckInfoDialog')?.Show(this.data.GetCheckRoleInfo(role_id)!)
  }

  /** An answer whose body doesn't fit its type opens nothing. */
  private OpenCheckFunctionDialog(role_id: RoleId, type: Type): void {
    const card = this.data.GetCheckRoleInfo(role_id)!
    const info = this.data.GetRoleFunctionInfo(role_id, type)!
    if (type === Type.RIFT_HUNTING && 'animal' in info) Dialog('CheckHuntingInfoDialog')?.Show({ card, ...info })
    else if (type === Type.RIFT_PET && 'pet_info' in info) Dialog('CheckPetInfoDialog')?.Show({ card, ...info })
    else if ((type === Type.RIFT_MOUNT || type === Type.RIFT_WING) && 'attr_sec' in info)
      Dialog('CheckFunctionInfoDialog')?.Show({ card, type, ...info })
    else if (type === Type.RIFT_STAR_STONE && 'attr_sec' in info)
      Dialog('CheckStarStoneInfoDialog')?.Show({ card, ...info })
    else if (type === Type.RIFT_TOTEMS && 'totems_level_list' in info)
      Dialog('CheckTotemsInfoDialog')?.Show({ card, ...info })
    else if (type === Type.RIFT_MANOR_FARM && 'parts_info' in info)
      PublicClass.ManorCtrl.GetInstance().OpenOtherManorFarmView(info, role_id)
  }
}

/** The player has no card of their own. Of a robot the player is told that it has none. */
function CheckHasCard(role_id: RoleId): boolean {
  if (role_id.IsInvalid()) return false
  if (!role_id.IsPserverIdInvalid()) return !role_id.Equal(PublicClass.MainRoleInfo.GetInstance().GetMainRoleId())
  Toast(Lan(WORD_NO_CARD))
  return false
}
