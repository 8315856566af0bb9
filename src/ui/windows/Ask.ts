import { MessageBoxCloseType } from '../../declarations/dialogs'
import { MoneyID } from '../../declarations/money'
import { Handler } from '../../engine'
import type { Openable } from '../base/Openable'
import { UICreater } from '../base/UICreater'
import { GetOwnedNum } from '../widgets/CostLine'
import { MessageBox, MessageBoxHtml } from './MessageBox'

/** Asks a question in a message box, of the kind for rich texts if need be. A yes counts only while the view is open. */
export function Ask(view: Openable, question: string, agreed: () => void, Box = MessageBox): void {
  const answer = new Handler(view, () => view.is_open && agreed())
  UICreater.CreateLocalView(Box, question).BindRightEvent(answer).OpenDialog()
}

/** The tick by which a player wants no more of a question. It counts only when the player agrees. */
export interface NeverAgain {
  text: string
  ticked(): void
}

/** Asks in a rich text before shells are spent, with the price above the button. */
export function AskToSpend(
  question: string,
  price: number,
  agreed: () => void,
  never_again?: NeverAgain,
): MessageBoxHtml {
  const box = UICreater.CreateLocalView(MessageBoxHtml, question, 'center')
  const OnClose = (is_ticked: boolean, close_type?: MessageBoxCloseType) => {
    if (is_ticked && close_type === MessageBoxCloseType.CLICK_RIGHT) never_again?.ticked()
  }
  box.SetNoTipText(never_again?.text).SetRightMoneyInfo(MoneyID.Gold, GetOwnedNum(MoneyID.Gold), price)
  box.BindRightEvent(new Handler(box, agreed)).BindRemoveEvent(new Handler(box, OnClose)).OpenDialog()
  return box
}
