/*
 * Carries the field boss messages: one request, whose number says challenge or mop-up, and one
 * answer with the progress, which it stores in FieldBoss before it redraws the views and checks
 * the red dot.
 */
import { FieldBossReqType } from '../../declarations/features/field_boss'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'

const bosses = () => PublicClass.FieldBoss.GetInstance()

export class ProtocalFieldBoss extends ProtocalBase {
  private static _Instance: ProtocalFieldBoss | null = null

  static GetInstance(): ProtocalFieldBoss {
    ProtocalFieldBoss._Instance ??= new ProtocalFieldBoss()
    return ProtocalFieldBoss._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1430, this.SCFieldBossInfo)
    this.AnswerTo(1460, {
      [FieldBossReqType.Challenge]: 1426,
      // A mop-up has no message number as its answer; it is known by the count of mop-ups, which
      // SCFieldBossInfo updates.
      [FieldBossReqType.MopUp]: () => bosses().GetFieldBossMopUpCount(),
    })
  }

  /** The server knows which boss is meant. */
  CSFieldBossReq(req_type: FieldBossReqType): void {
    this.Send(1460, 'i', req_type)
  }

  private SCFieldBossInfo(protocal: Protocal): void {
    const [field_boss_index, field_boss_entrust_count] = protocal.ReadFMT('ii')
    // The index goes first: storing the count starts a check of the red dots, and the free mop-ups
    // belong to the highest boss. Both must be stored before the views are drawn.
    bosses().SetFieldBossMaxId(field_boss_index)
    bosses().SetFieldBossMopUpCount(field_boss_entrust_count)
    bosses().UpdateView()
    bosses().CheckRemind()
  }
}
