/*
 * Gives the tower's screens one way to reach the controller, the server and the toast.
 */
import { ProtocalFb } from '../../battle/ProtocalFb'
import { type TowerWord, TrainReqType } from '../../declarations/features/tower'
import { PublicClass } from '../../declarations/PublicClass'
import { OneRequest } from '../../ui/OneRequest'
import { Toast } from '../../ui/Toast'
import { GetTowerWord } from './tables'

export const ctrl = () => PublicClass.TrialTowerCtrl.GetInstance()

export const Request = (req_type: TrainReqType, ...params: number[]): void =>
  ProtocalFb.GetInstance().CSTrainTowerReq(req_type, ...params)

/** The tower and the relics above it ask for the same fight. */
const fight = new OneRequest()

/**
 * Callers must use this, not `Request`, for a challenge: only the shared `fight` can hold back a
 * second one.
 */
export const Fight = (): void => fight.Send(() => Request(TrainReqType.TRT_CHALLENGE))

export const Say = (word: TowerWord): void => Toast(GetTowerWord(word))
