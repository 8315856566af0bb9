import { ProtocalFb } from '../../battle/ProtocalFb'
import type { TowerWord, TrainReqType } from '../../declarations/features/tower'
import { PublicClass } from '../../declarations/PublicClass'
import { Toast } from '../../ui/Toast'
import { GetTowerWord } from './tables'

export const ctrl = () => PublicClass.TrialTowerCtrl.GetInstance()

export const Request = (req_type: TrainReqType, ...params: number[]): void =>
  ProtocalFb.GetInstance().CSTrainTowerReq(req_type, ...params)

export const Say = (word: TowerWord): void => Toast(GetTowerWord(word))
