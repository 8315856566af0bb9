import { Handler } from '../engine'
import type { H5BaseView } from './H5BaseView'
import { MessageBox } from './MessageBox'
import { UICreater } from './UICreater'

/** Asks a question in a message box. The answer counts only while the asking view is open. */
export function Ask(view: H5BaseView, question: string, agreed: () => void): void {
  const answer = new Handler(view, () => view.is_open && agreed())
  UICreater.CreateLocalView(MessageBox, question).BindRightEvent(answer).OpenDialog()
}
