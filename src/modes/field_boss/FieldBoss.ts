/*
 * Holds how far the role has come with the field bosses, and answers what can be mopped up, how
 * often and for how much. ProtocalFieldBoss writes the index and the count from the server; the
 * dialogs read them here and send their requests back through the same object. Limits, prices and
 * rewards are not stored but looked up in the table, in the entry of the highest boss beaten. They
 * change with that index, without any further update.
 */
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { BossWord, FieldBossReqType } from '../../declarations/features/field_boss'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { OfRole } from '../../role/OfRole'
import { UICreater } from '../../ui/base/UICreater'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { CommonBGDialog, OpenFramed, Redraw } from '../../ui/windows/CommonBGDialog'
import { FieldBossListDialog } from './FieldBossListDialog'
import { FieldBossMopUpView } from './FieldBossMopUpView'
import { ProtocalFieldBoss } from './ProtocalFieldBoss'
import { BossTable, GetBossWord } from './tables'

const LIST = 'FieldBossListDialog'
const MOP_UP = 'FieldBossMopUpView'
const MOP_UP_FRAME = 'new_field_mop_up_dialog'

const reminds = () => PublicClass.FunctionRemindCtrl.GetInstance()
/**
 * Undefined without a table or for an index outside it, such as the -1 of a role that has beaten
 * none. The callers turn that into an empty list.
 */
const GetBoss = (index: number) => BossTable()?.field_boss.boss_info[index]

/** A line of bosses to beat in order. The highest one beaten can be mopped up a few times a day. */
export class FieldBoss {
  private static _Instance: FieldBoss | null = null
  /**
   * Kept for the role, so another role starts again from -1 and 0.
   */
  private readonly progress = new OfRole(() => ({ pass_boss_index: -1, mop_up_count: 0 }))

  static GetInstance(): FieldBoss {
    FieldBoss._Instance ??= new FieldBoss()
    return FieldBoss._Instance
  }

  private constructor() {
    UICreater.RegisterView(LIST, FieldBossListDialog, this)
    UICreater.RegisterView(MOP_UP, FieldBossMopUpView, this)
    // The frame is a view of its own that names the mop-up view as its content.
    UICreater.RegisterView(MOP_UP_FRAME, CommonBGDialog, [MOP_UP, '', 430, 384])
  }

  SetFieldBossMaxId(index: number): void {
    // Compared before the new index is stored. Going from -1 to 2 is reported once; a second 2 is
    // not.
    const has_risen = index > this.GetFieldBossPassMaxIndex()
    this.progress.Get().pass_boss_index = index
    if (has_risen) PublicClass.WebLogCtrl.GetInstance().SdkCustomEvent('clearance_plot2', index)
  }

  SetFieldBossMopUpCount(count: number): void {
    this.progress.Get().mop_up_count = count
    reminds().CheckRemind(FunctionRemindType.MAIN_NAVIGATE_ICON_OTHER_ICON)
  }

  /** -1: none is beaten. */
  GetFieldBossPassMaxIndex(): number {
    return this.progress.Get().pass_boss_index
  }

  GetFieldBossMopUpCount(): number {
    return this.progress.Get().mop_up_count
  }

  GetFieldBossMaxMopUpCount(): number {
    // The table has one price for each mop-up of the day, so the length of the list is the limit.
    // With no boss beaten it is 0.
    return this.GetPrices().length
  }

  GetFieldBossMaxFreeMopUpCount(): number {
    return this.GetPrices().filter(price => price === 0).length
  }

  GetFieldBossRewardList(index: number): readonly ItemPair[] {
    return GetBoss(index)?.[1] ?? []
  }

  GetFieldBossMopUpRewardList(): readonly ItemPair[] {
    return GetBoss(this.GetFieldBossPassMaxIndex())?.[2] ?? []
  }

  /** When all are used, the last price stays on show. */
  GetFieldBossMopUpNeedGemCount(): number {
    const [prices, done] = [this.GetPrices(), this.GetFieldBossMopUpCount()]
    // With prices 0, 0, 20, 50: after 2 mop-ups the next costs 20, and after 4 there is no next,
    // so the 50 before it is given. The fallback also passes over a 0, which stays right as long
    // as the free ones come first in the table.
    return prices[done] || prices[done - 1] || 0
  }

  ClickAttackFieldBoss(): void {
    ProtocalFieldBoss.GetInstance().CSFieldBossReq(FieldBossReqType.Challenge)
  }

  ClickMopUpFieldBoss(): void {
    ProtocalFieldBoss.GetInstance().CSFieldBossReq(FieldBossReqType.MopUp)
  }

  OpenFieldBossListDialog(): void {
    UICreater.OpenView(LIST)
  }

  OpenFieldBossMopUpDialog(): void {
    OpenFramed(MOP_UP_FRAME, undefined, GetBossWord(BossWord.MopUpTitle))
  }

  UpdateView(): void {
    // Names both views, as progress changes the list as well as the price and the rewards of the
    // mop-up.
    Redraw(LIST, MOP_UP)
  }

  /**
   * Only free mop-ups count: with 2 free ones, 1 done gives a dot and 2 done give none. Without a
   * beaten boss it compares 0 with 0 and stays false.
   */
  GetRemind(): boolean {
    return (
      PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.EliteBoss, false) &&
      this.GetFieldBossMaxFreeMopUpCount() > this.GetFieldBossMopUpCount()
    )
  }

  CheckRemind(): void {
    reminds().CheckRemind(FunctionRemindType.FIELD_BOSS_MOP_UP_COUNT)
  }

  private GetPrices(): readonly number[] {
    return GetBoss(this.GetFieldBossPassMaxIndex())?.[3] ?? []
  }
}
