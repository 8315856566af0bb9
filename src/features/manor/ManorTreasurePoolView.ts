/*
 * Shows one treasure pool at a time, with its fill, its price and a button to claim it.
 * `data.pool` is the pool the server is at, while `this.pool` is the one on screen, which the
 * player may switch freely. Show derives the second from the first and redraws altar, buttons,
 * fill and price. When news arrives, UpdateView compares the two to find out whether a reward was
 * just claimed.
 */
import type { ManorTreasurePoolViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { CHARGE_PLAN_TYPE } from '../../declarations/charge'
import { ConfigUIDepth } from '../../declarations/depths'
import { ManorOptType, ManorWord, type TreasurePoolType } from '../../declarations/features/manor'
import { RewardStatus } from '../../declarations/features/welfare'
import { MoneyID } from '../../declarations/money'
import { PublicClass } from '../../declarations/PublicClass'
import { stopTweens, tween } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { SetButtonTextIcon, SetIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { Toast } from '../../ui/Toast'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import { QuestionDialog } from '../../ui/windows/QuestionDialog'
import type { ManorCtrl } from './ManorCtrl'
import type { ManorData, TreasurePoolInfo } from './ManorData'
import { GetManorTable, GetWord } from './manor_table'
import { GetPoolInfo, IsFreeToClaim, POOLS, WasClaimed } from './treasure_pools'

const { RS_UNREACH, RS_CAN_GET, RS_ALREADY_GET } = RewardStatus
/** Where the heap of shells lies in an empty pool and in a full one, and how long it takes to rise. */
const HEAP = { empty: 285, full: 211, ms: 2000 }
const HELP = 'MANOR_TREASURE_POOL'

const charges = () => PublicClass.ChongZhiCtrl.GetInstance()
/**
 * Relies on the charge plans of the pools being numbered in a row: type 0 gives the first plan,
 * type 2 the one two further on.
 */
const PlanOf = (type: TreasurePoolType) => CHARGE_PLAN_TYPE.CPT_MANOR_TREASURE_POOL1 + type

export interface ManorTreasurePoolView extends ManorTreasurePoolViewScene {}
/** Three pools that the carts fill with shells, one after the other. */
export class ManorTreasurePoolView extends H5BaseView {
  /**
   * Set by Show. The fill, the price and the buy button all read it, so it has to be replaced
   * before they are drawn.
   */
  private pool!: TreasurePoolInfo
  private readonly glow = new EffectHolder()

  constructor(
    private readonly ctrl: ManorCtrl,
    private readonly data: ManorData,
  ) {
    super('ManorTreasurePoolView')
    this.is_undisturbed = true
    this.depth = ConfigUIDepth.UI_UP
    this.is_need_black_bg = this.is_need_close_bg = true
  }

  override InitUI(): void {
    SetLabelString(this.lab_tip1, GetWord(ManorWord.PoolFills))
    SetLabelString(this.lab_tip2, GetWord(ManorWord.PoolPays))
    this.box_effect.add(this.glow)
    for (const type of POOLS) {
      // The types count from 0, the components from 1: type 0 belongs to `lab_type1`. The names of
      // the pools follow each other in the word list in the same order.
      SetLabelString(this.Comp(`lab_type${type + 1}`), GetWord(ManorWord.PoolName + type))
      this.Tap(this.Comp(`btn_type${type + 1}`), () => this.Show(type))
    }
    this.Tap(this.btn_close, this.CloseView)
    this.Tap(this.btn_tip, () => {
      if (QuestionDialog.CheckQuestionType(HELP)) UICreater.CreateLocalView(QuestionDialog, HELP).OpenView()
    })
    this.Tap(this.btn_buy, this.ClickBuy)
    this.Show(this.data.pool.type)
  }

  /** The server has told of the current pool. */
  UpdateView(): void {
    // Both are taken before Show overwrites `this.pool`; afterwards the old state would be lost
    // for the comparison. The reward shown is the old one, as the current pool may already be the
    // next.
    const [shown, now] = [this.pool, this.data.pool]
    if (WasClaimed(shown, now)) PublicClass.GetNewItemCtrl.GetInstance().OpenView([[MoneyID.Gold, shown.reward]])
    // The heap rises slowly if the same pool stays on screen. If the news switches to another
    // pool, its heap is put in place at once.
    this.Show(now.type, shown.type === now.type)
  }

  private Show(type: TreasurePoolType, is_rising = false): void {
    this.pool = GetPoolInfo(this.data.pool, type)
    const altar = GetManorTable().treasure_pool_altar_res[type]
    SetIcon(this.img_altar_head, altar?.head ?? '')
    SetIcon(this.img_altar_body, altar?.body ?? '')
    for (const one of POOLS) {
      const button = this.Comp(`btn_type${one + 1}`)
      SetIcon(button, `res/icon/manor_treasurepool/button${one === type ? 2 : 1}.png`)
      // The dots are worked out for the whole row, not just the chosen pool, so a free claim
      // elsewhere can be seen too.
      ShowDot(button, IsFreeToClaim(GetPoolInfo(this.data.pool, one)))
    }
    this.ShowFill(is_rising)
    this.ShowBuyButton()
  }

  private ShowFill(is_rising: boolean): void {
    const { type, status, reward } = this.pool
    const [, , min = 0, max = 1] = GetManorTable().treasure_pool_info[type] ?? []
    // A claimed pool is drawn full whatever its reward says. Otherwise the reward is held between
    // the bounds: with 100 and 300, a reward of 50 counts as 100 and fills nothing, while 200
    // fills one half.
    const value = status === RS_ALREADY_GET ? max : Math.min(max, Math.max(min, reward))
    const fill = (value - min) / (max - min)
    SetLabelString(this.lab_min, min)
    SetLabelString(this.lab_max, max)
    SetLabelString(this.lab_val, value)
    this.progressbar.value = fill
    this.img_val.x = this.progressbar.x + this.progressbar.width * fill
    this.glow.Play('ui_jitan', effect => effect.play(fill === 1 ? 'stat1' : 'stat2', true))
    // The heap climbs as y shrinks. A half full pool puts it at 285 - 74 * 0.5 = 248.
    const y = HEAP.empty + (HEAP.full - HEAP.empty) * fill
    // A rise that is still running would go on moving the heap after its new place was set.
    stopTweens(this.image_gold)
    if (is_rising) tween(this.image_gold, { y }, HEAP.ms)
    else this.image_gold.y = y
  }

  /** Undefined where a paid pool isn't sold. */
  private GetPrice(): number | undefined {
    const { type } = this.pool
    // A pool without a table row counts as paid, so it is never given away by default.
    const is_free = (GetManorTable().treasure_pool_info[type]?.[0] ?? 1) <= 0
    return charges().GetChargePlanPackage(PlanOf(type))?.rmb_num ?? (is_free ? 0 : undefined)
  }

  private ShowBuyButton(): void {
    const { btn_buy, pool } = this
    const [price, is_claimed] = [this.GetPrice(), pool.status === RS_ALREADY_GET]
    // A price of 0 and an undefined one are both falsy, hence the second test: 0 reads as free,
    // undefined leaves the button without words.
    const words = price ? charges().GetDitchUseUnit(price) : price === 0 ? GetWord(ManorWord.PoolFree) : ''
    // Grey is a matter of looks here; ClickBuy checks the status itself and tells why nothing can
    // be claimed.
    btn_buy.gray = pool.status !== RS_CAN_GET
    SetButtonTextIcon(btn_buy, is_claimed ? Caption.ClaimedSmall : '')
    SetLabelString(btn_buy, is_claimed ? '' : words)
    ShowDot(btn_buy, IsFreeToClaim(pool))
  }

  /**
   * The first reason that applies is told: a pool that isn't the current one, then claimed, then
   * not full. After that a price above 0 starts a charge, a price of 0 asks for the free claim,
   * and an undefined price does nothing.
   */
  private ClickBuy(): void {
    const { type, status } = this.pool
    const current = this.data.pool.type
    if (type !== current) Toast(GetWord(type < current ? ManorWord.PoolPast : ManorWord.PoolAhead))
    else if (status === RS_ALREADY_GET) Toast(GetWord(ManorWord.PoolClaimed))
    else if (status === RS_UNREACH) Toast(GetWord(ManorWord.PoolNotFull))
    else if (status !== RS_CAN_GET) return
    else if (this.GetPrice()) charges().DoChargePlan(PlanOf(type))
    else if (this.GetPrice() === 0) this.ctrl.OperateOnce(ManorOptType.OT_TREASURE_POOL_FREE, PlanOf(type))
  }
}
