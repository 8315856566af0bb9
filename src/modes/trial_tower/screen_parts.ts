import { ProtocalFb } from '../../battle/ProtocalFb'
import { PublicClass } from '../../declarations/PublicClass'
import type { TowerWord, TrainReqType } from '../../declarations/tower'
import { Handler } from '../../engine'
import type { H5BaseView } from '../../ui/H5BaseView'
import { MessageBox } from '../../ui/MessageBox'
import { Toast } from '../../ui/Toast'
import { UICreater } from '../../ui/UICreater'
import { GetTowerWord } from './tables'

export const ctrl = () => PublicClass.TrialTowerCtrl.GetInstance()

export const Request = (req_type: TrainReqType, ...params: number[]): void =>
  ProtocalFb.GetInstance().CSTrainTowerReq(req_type, ...params)

export const Say = (word: TowerWord): void => Toast(GetTowerWord(word))

export function Ask(view: H5BaseView, question: string, agreed: () => void): void {
  UICreater.CreateLocalView(MessageBox, question).BindRightEvent(new Handler(view, agreed)).OpenDialog()
}
