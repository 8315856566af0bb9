/*
 * Takes in the reports of a fight and hands them to BattleCtrl, which keeps the start and the
 * brief before the rounds set the battle going. Each report is read in full and then passes
 * CanTake, which turns it away while a battle is on. One request goes the other way, for a fight
 * with chosen attributes and skills.
 */
import { LogUtil } from '../core/logs/LogUtil'
import { BATTLE_OBJ_COUNT } from '../declarations/battle'
import { PublicClass } from '../declarations/PublicClass'
import { Protocal } from '../net/Protocal'
import { ProtocalBase } from '../net/ProtocalBase'
import type { AttributeSecond } from '../role/AttributeSecond'
import { BattleRoundBriefInfo, BattleRoundInfo, BattleStartInfo } from './battle_records'

/** The reports of fights: who fights, how long the rounds are, and what happens. They come in this order. */
export class ProtocalBattle extends ProtocalBase {
  private static _Instance: ProtocalBattle | null = null
  private readonly _tag = '[KeyPath ProtocalBattle]'

  static GetInstance(): ProtocalBattle {
    // The first call registers the handlers, so it has to happen before the first report is due.
    ProtocalBattle._Instance ??= new ProtocalBattle()
    return ProtocalBattle._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1301, this.SCBattleStartInfo)
    this.RegisterProtocal(1302, this.SCBattleRoundBriefInfo)
    this.RegisterProtocal(1300, this.SCBattleRoundInfo)
  }

  /** A fight between made-up fighters, for developers. */
  CSRoleAttack(
    my_attr: AttributeSecond,
    enemy_attr: AttributeSecond,
    my_skill_id: number,
    my_skill_level: number,
    enemy_skill_Id: number,
    enemy_skill_level: number,
    obj_list: readonly number[],
  ): void {
    // The fields have no names in the message, so the order of the writes is the layout: both
    // attribute sets, four skill numbers, then the objects.
    const protocal = Protocal.GetWriter()
    protocal.WriteBegin(1350)
    my_attr.WriteToProtocal(protocal)
    enemy_attr.WriteToProtocal(protocal)
    protocal.WriteFMT('iiii', [my_skill_id, my_skill_level, enemy_skill_Id, enemy_skill_level])
    // The format asks for BATTLE_OBJ_COUNT numbers, so obj_list should hold exactly that many.
    protocal.WriteFMT('i'.repeat(BATTLE_OBJ_COUNT), obj_list)
    this.Send(protocal)
  }

  private SCBattleStartInfo(protocal: Protocal): void {
    // Reading comes before the check, so a report that is turned away has still been decoded.
    const info = new BattleStartInfo().ReadFromProtocal(protocal)
    if (this.CanTake('SCBattleStartInfo', info)) PublicClass.BattleCtrl.GetInstance().SetBattleStartInfo(info)
  }

  private SCBattleRoundBriefInfo(protocal: Protocal): void {
    const info = new BattleRoundBriefInfo().ReadFromProtocal(protocal)
    if (this.CanTake('SCBattleRoundBriefInfo', info)) PublicClass.BattleCtrl.GetInstance().SetBattleRoundBriefInfo(info)
  }

  private SCBattleRoundInfo(protocal: Protocal): void {
    const info = new BattleRoundInfo().ReadFromProtocal(protocal)
    if (!this.CanTake('SCBattleRoundInfo', info)) return
    const ctrl = PublicClass.BattleCtrl.GetInstance()
    ctrl.SetBattleRoundInfo(info)
    // Entering comes last, once the rounds are stored. If the battle were entered on the first
    // report, CanTake would drop the other two of the same fight.
    ctrl.EnterBattle()
  }

  /** What arrives while a fight or its result shows is dropped. */
  private CanTake(message: string, info: object): boolean {
    const ctrl = PublicClass.BattleCtrl.GetInstance()
    // Holds until ExitBattle, so a report that comes during the result screen isn't kept for
    // later. The log then gets only the name of the message.
    if (ctrl.IsInBattle()) {
      LogUtil.Info(this._tag, message)
      return false
    }
    ctrl.BattleLog(message, info)
    return true
  }
}
