import { CookieKey } from '../../core/CookieKey'
import { CookieWrapper } from '../../core/CookieWrapper'
import { SoundManager } from '../../core/SoundManager'
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { GameUtil } from '../../platform/GameUtil'
import { openings } from './openings'

const PAID = [IconType.BenefitCard, IconType.WarOrder]

export const IconOpenFunc = {
  /** What a tap on a feature's icon does. False when it is closed; the player then reads why. */
  OpenByIconType(icon_type: IconType): boolean {
    if (!IsFeatureOpen(icon_type, true)) return false
    const opening = openings[icon_type]
    if (!opening || (PAID.includes(icon_type) && !GameUtil.IsWXSDKShowPay())) return true
    opening.open()
    SoundManager.GetInstance().PlayUISound(opening.sound)
    if (icon_type === IconType.Adventure) MarkAdventureVisit()
    return true
  },
}

/** What a tap on the icon would find. Events between servers open by their own calendars. */
export function IsFeatureOpen(icon_type: IconType, need_tips = false): boolean {
  if (icon_type === IconType.Trade) return PublicClass.TradeCtrl.GetInstance().CheckSystemOpen(need_tips)
  if (icon_type === IconType.RaceActivity) return PublicClass.RaceActvityCtrl.GetInstance().CheckSystemOpen(need_tips)
  return PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(icon_type, need_tips)
}

/** The first visit of a day clears its red dot. */
function MarkAdventureVisit(): void {
  CookieWrapper.GetInstance().SaveRoleDayCookie(CookieKey.ADVENTURE_BTN_LOGIN_REMIND, 1)
  PublicClass.FunctionRemindCtrl.GetInstance().CheckRemindForce(FunctionRemindType.ICON_ADENTURE)
}
