/*
 * Sends the requests for adventure and trial tower fights and passes the replies on. Adventure
 * state goes to ChanceCtrl, tower messages to TrialTowerCtrl, and the result of any fight to
 * BattleCtrl. The constructor also ties each type of request to its answer, either a message id or
 * a function that reads the state it should change.
 */
import { LogUtil } from '../core/logs/LogUtil'
import { TrainReqType } from '../declarations/features/tower'
import { PublicClass } from '../declarations/PublicClass'
import { SCChanceInfo } from '../modes/adventure/SCChanceInfo'
import type { Protocal } from '../net/Protocal'
import { ProtocalBase } from '../net/ProtocalBase'
import { CompleteFBResultInfo } from './CompleteFBResultInfo'

/** What the trial tower reads itself. */
const TOWER_MESSAGES = [
  [1432, 'SCTrainTowerInfo'],
  [1433, 'SCTrainCoin'],
  [1434, 'SCChallengeCoin'],
  [1435, 'SCTrainEquipInfo'],
  [1436, 'SCTrainEquipInfoChange'],
  [1437, 'SCTrainEquipChooseList'],
] as const

/**
 * Functions rather than constants, so the controllers are looked up at each use and not when the
 * module loads.
 */
const chance = () => PublicClass.ChanceCtrl.GetInstance()
const tower = () => PublicClass.TrialTowerCtrl.GetInstance()

/** Fights that a player asks for, and how they ended. */
export class ProtocalFb extends ProtocalBase {
  private static _Instance: ProtocalFb | null = null

  static GetInstance(): ProtocalFb {
    ProtocalFb._Instance ??= new ProtocalFb()
    return ProtocalFb._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1426, this.SCRoleFBCompleteFBResult)
    this.RegisterProtocal(1425, this.SCAdventureInfo)
    for (const [id, handler] of TOWER_MESSAGES) {
      // The tower is fetched when a message arrives, and the handler is called as its method, so
      // this is the tower inside it.
      this.RegisterProtocal(id, protocal => tower()[handler](protocal))
    }
    // Of a lost fight nothing else tells.
    this.AnswerTo(1457, {
      0: 1426,
      // The request's param is the chapter. Before any chance info has arrived this gives
      // undefined instead of throwing.
      1: chapter => chance().GetChanceData().GetChanceInfo()?.chapter_reward_status[chapter],
    })
    // Joins both fields into one string, so a change to either gives a different value: 1 and 3
    // read '1/3'. A fresh object would never equal the one before.
    const GetState = () => {
      const { challenge_status, entrust_equip_layer } = tower().GetData()
      return `${challenge_status}/${entrust_equip_layer}`
    }
    this.AnswerTo(1462, {
      [TrainReqType.TRT_CHALLENGE]: 1426,
      [TrainReqType.TRT_CHOOSE_EQUIP]: GetState,
      [TrainReqType.TRT_START_TRAIN]: GetState,
      [TrainReqType.TRT_BUY_EQUIP_POS]: () => tower().GetData().equip_pos_num,
    })
  }

  /** 0 fights the present pass, 1 claims the reward of the chapter `param`. */
  CSAdventureReq(req_type: number, param: number): void {
    LogUtil.Info('CSAdventureReq', '1457')
    // A request made during a battle is logged and dropped, not queued, so the caller has to ask
    // again after leaving.
    if (PublicClass.BattleCtrl.GetInstance().IsInBattle()) LogUtil.Info('CSAdventureReq', '已经在战斗中，不允许请求')
    else this.Send(1457, 'hh', req_type, param)
  }

  /**
   * The format takes four numbers, so parameters that a type doesn't use go out as -1.
   */
  CSTrainTowerReq(req_type: number, param0 = -1, param1 = -1, param2 = -1): void {
    LogUtil.Info('CSTrainTowerReq', [req_type, param0, param1, param2].join())
    this.Send(1462, 'hhhh', req_type, param0, param1, param2)
  }

  private SCAdventureInfo(protocal: Protocal): void {
    chance().SetChanceInfo(new SCChanceInfo().ReadFromProtocal(protocal))
  }

  private SCRoleFBCompleteFBResult(protocal: Protocal): void {
    // The result is handed over without asking IsInBattle, unlike the reports in ProtocalBattle.
    PublicClass.BattleCtrl.GetInstance().SetCompleteFBResultInfo(new CompleteFBResultInfo().ReadFromProtocal(protocal))
  }
}
