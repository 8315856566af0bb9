import { SoundManager } from '../../core/SoundManager'
import { SetLabelString } from '../../core/text/LabelStyle'
import type { ADFromType } from '../../declarations/ads'
import { PublicClass } from '../../declarations/PublicClass'
import { clock, type Label, type UiNode } from '../../engine'
import { FitText } from '../layout/FitText'
import { ShowDot } from '../ShowDot'
import { Toast } from '../Toast'

const SECOND = 1000
const WORD_NONE_LEFT = 3004
const WORD_WAIT = 3005

const GetWelfare = () => PublicClass.WelfareCtrl.GetInstance()

function IsUsedUp(ad: ADFromType): boolean {
  const [watched, most] = GetWelfare().GetData().GetAdCount(ad)
  return watched >= most
}

/** Why an ad can't be watched now; nothing when it can. */
function GetAdRefusal(ad: ADFromType): string | undefined {
  const data = GetWelfare().GetData()
  const [has_level, level_text] = data.CheckADLevel(ad)
  if (!has_level) return level_text
  if (data.GetAdCoolTime(ad)[0]) return data.GetWords(WORD_WAIT)
  return IsUsedUp(ad) ? data.GetWords(WORD_NONE_LEFT) : undefined
}

function OnClickAD(ad: ADFromType): void {
  SoundManager.GetInstance().PlayUISound()
  const refusal = GetAdRefusal(ad)
  if (refusal === undefined) GetWelfare().OpenAdMessageView(ad)
  else Toast(refusal)
}

/** Makes a button offer an ad. The label has the views of today, or counts down to the next. */
export function ShowAdButton(button: UiNode, label: Label, ad: ADFromType): void {
  const [is_waiting, text] = GetWelfare().GetData().GetAdCoolTime(ad)
  SetLabelString(label, text)
  FitText(label)
  button.gray = IsUsedUp(ad)
  button.on('tap', button, OnClickAD, ad)
  ShowDot(button, GetWelfare().CheckADRemind(ad))
  if (is_waiting) clock.once(SECOND, button, ShowAdButton, button, label, ad)
}

/** For a button that shows no ad any more. */
export function StopAdButton(button: UiNode): void {
  clock.clear(button, ShowAdButton)
  button.off('tap', button).gray = false
}
