import { SetLabelString } from '../core/text/LabelStyle'
import { Lan } from '../core/text/Language'
import { NO_TITLE } from '../declarations/features/titles'
import { PublicClass } from '../declarations/PublicClass'
import { type Picture, tween } from '../engine'
import { MainRoleInfo } from '../role/MainRoleInfo'
import { MoneyCtrl } from '../role/MoneyCtrl'
import { WriteFitted } from '../ui/layout/FitText'
import { UITool } from '../ui/UITool'
import { CommonHead } from '../ui/widgets/CommonHead'
import { FightingCapacityNumView } from '../ui/widgets/FightingCapacityNumView'
import { EffectHolder } from '../ui/widgets/models/EffectHolder'
import { RoleTitleObject } from '../ui/widgets/RoleTitleObject'
import { HubPart } from './Hub'
import { RunningNumber } from './RunningNumber'

const WORD_NO_TITLE = 10000
const WORD_LEVEL = 10001
const WORD_EXP = 10002

const HEAD_SIZE = 78
const NAME_WIDTH = 250
const MONEY_SIZE = 21
const BAR_EFFECT = 'ui_jindutiao'
const CAPACITY_DEPTH = 31
const GROW_MS = 400

const role = () => MainRoleInfo.GetInstance()

/** Head, name, level, experience, money, title and fighting capacity. */
export class RoleSummary extends HubPart {
  /** While sold goods rain, money and experience wait for the end. */
  is_frozen = false
  private head: Picture | null = null
  private title: RoleTitleObject | null = null
  private capacity: FightingCapacityNumView | null = null
  private readonly bar_effect = new EffectHolder().scaleTo(1.06, 0.81).moveTo(160, 390)
  private readonly coin = new RunningNumber(coin => WriteFitted(this.view.lab_coin, UITool.FormatNum(coin), MONEY_SIZE))
  private readonly gold = new RunningNumber(gold =>
    WriteFitted(this.view.lab_diamond, UITool.FormatNum(gold), MONEY_SIZE),
  )
  private readonly power = new RunningNumber(power => this.capacity?.UpdateNumView(power))

  UpdateUserName(): void {
    if (!this.view.is_open) return
    const { lab_username: label } = this.view
    SetLabelString(label, role().GetMainRoleNickName())
    label.scaleTo(Math.min(1, NAME_WIDTH / Math.max(label.textWidth, 1)))
  }

  UpdateUserLevel(): void {
    if (this.view.is_open) SetLabelString(this.view.lab_level, Lan(WORD_LEVEL, role().GetLevel()))
  }

  UpdateUserExp(): void {
    if (!this.view.is_open || this.is_frozen) return
    const max = Math.max(role().GetMainRoleMaxExp() || 0, 0)
    const exp = max && Math.max(role().GetMainRoleExp() || 0, 0)
    this.FillBar(max && exp / max)
    SetLabelString(this.view.lab_exp, exp ? Lan(WORD_EXP, exp, max) : `0/${max}`)
  }

  UpdateUserHead(): void {
    if (!this.view.is_open) return
    const info = role()
    const look = [info.GetMainRoleId(), info.GetMainRoleAvatar(), info.GetMainRoleProfessional()] as const
    if (this.head) {
      CommonHead.GetInstance().UpdateHead(this.head, ...look)
      return
    }
    this.head = CommonHead.GetInstance().CreateHead(...look, HEAD_SIZE, HEAD_SIZE)
    this.view.sp_head.add(this.head)
  }

  UpdateMoney(): void {
    const wallet = MoneyCtrl.GetInstance()
    if (!this.view.is_open || this.is_frozen || !wallet.m_money_inited) return
    this.coin.Show(wallet.GetCoin())
    this.gold.Show(wallet.GetGold())
    const { sp_voucher, bg_voucher, lab_voucher, btn_add_voucher } = this.view
    const vouchers = PublicClass.ChongZhiCtrl.GetInstance().GetData().IsVoucherChargeOpen() ? wallet.GetVoucher() : 0
    for (const node of [sp_voucher, bg_voucher, lab_voucher]) node.visible = vouchers > 0
    btn_add_voucher.visible = false
    if (vouchers > 0) WriteFitted(lab_voucher, vouchers, MONEY_SIZE)
  }

  UpdateTitle(): void {
    if (!this.view.is_open) return
    const { img_title, lab_title_tip, box_title } = this.view
    const titles = PublicClass.RoleTitleCtrl.GetInstance()
    const id = titles.GetCurTitleID()
    img_title.visible = id === NO_TITLE
    SetLabelString(lab_title_tip, id === NO_TITLE ? Lan(WORD_NO_TITLE) : '')
    if (id === NO_TITLE) {
      this.title?.destroy()
      this.title = null
    } else if (this.title) this.title.ChangeRoleTitleInfo(id, titles.GetHandbookLevel())
    else {
      this.title = new RoleTitleObject(box_title, id, titles.GetHandbookLevel())
      this.title.centerX = 0
    }
  }

  UpdateFightingCapacity(): void {
    if (!this.view.is_open) return
    if (!this.capacity) {
      this.capacity = FightingCapacityNumView.CreateNum(this.view.box_up, 0, 375, 495)
      this.capacity.depth = CAPACITY_DEPTH
    }
    this.power.Show(role().GetFightingCapacity())
  }

  /** A light runs along the experience bar. */
  ShowProgressFx(): void {
    if (!this.bar_effect.parent) this.view.exp_progress.add(this.bar_effect)
    this.bar_effect.Play('ui_zhanling', effect => effect.play(BAR_EFFECT))
  }

  /** The bar grows smoothly; with a new level it starts again. */
  private FillBar(value: number): void {
    const { exp_progress: bar } = this.view
    const is_growing = value > bar.value
    tween(bar, { value }, is_growing ? GROW_MS : 0, { ease: 'circOut' })
  }

  override Clear(): void {
    super.Clear()
    this.coin.Stop()
    this.gold.Stop()
    this.power.Stop()
  }
}
