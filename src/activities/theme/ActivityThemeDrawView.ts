/*
 * Draws the lucky draw tab and carries a batch of results from the data to the reward window. A
 * tap goes through one shared request lock to the server; what was won comes back by way of the
 * data, and UpdateView picks it up. A batch with a big reward is held until the prize effect has
 * played, any other is handed over at once. After handing one over, the view looks for the next,
 * so batches that arrive during an effect follow in turn.
 */
import type { ActivityThemeDrawViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { ActivityThemeGetRewardType, DRAW_COUNTS, ThemeWord } from '../../declarations/features/theme'
import { GAME_COLOR } from '../../declarations/items'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, clock, Holder, type Skeleton } from '../../engine'
import { GetItemConfig } from '../../role/ItemConfig'
import { UICreater } from '../../ui/base/UICreater'
import { GridTipObject } from '../../ui/GridTipObject'
import { WriteWithin } from '../../ui/layout/FitText'
import { OneRequest } from '../../ui/OneRequest'
import { CheckCost } from '../../ui/widgets/CostLine'
import { ShowCellGlow } from '../../ui/widgets/cells/CellGlow'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import { ModelInfo } from '../../ui/widgets/models/ModelInfo'
import { ShowRewardSlot } from '../../ui/widgets/rewards/RewardCells'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { QuestionDialog } from '../../ui/windows/QuestionDialog'
import { GetWord } from './ActivityThemeData'
import { type ActivityThemeDraw, MAX_SHOW_ITEM_NUM, type Showpiece } from './ActivityThemeDraw'
import { ThemeTabView } from './tab_views'

const CLICK_LOCK = 1000
const PRIZE_EFFECT = 'ui_zhongjiang'
/** As long as the prize effect plays. */
const CELEBRATION = 1400
const QUALITY_EFFECT = 'ui_shizhuangpinzhi'
/**
 * A quality without an entry here yields undefined, and so no glow.
 */
const QUALITY_GLOWS: Partial<Record<number, string>> = {
  [GAME_COLOR.G_COLOR_ORANGE]: 'chengse',
  [GAME_COLOR.G_COLOR_RED]: 'hongse',
}

/** Outlives the view: its answer may come when it has been opened anew. */
const draw = new OneRequest(CLICK_LOCK)

export interface ActivityThemeDrawView extends ActivityThemeDrawViewScene {}

/** The lucky draw: the player's role in the prizes' outfit, what is left of them, and the buttons that draw. */
export class ActivityThemeDrawView extends ThemeTabView<ActivityThemeDraw> {
  private readonly prize_effect = new EffectHolder()
  private readonly cost_tips: GridTipObject[] = []
  /**
   * Set from Celebrate until HandOverResults. While it is set, ShowResults leaves new batches
   * waiting, so an UpdateView in the middle of the effect neither restarts it nor opens the reward
   * window early.
   */
  private is_celebrating = false

  override InitUI(): void {
    this.box_effect.add(this.prize_effect)
    this.prize_effect.visible = false
    // Loaded now, so that it is there for the first big reward.
    this.prize_effect.Play(PRIZE_EFFECT, () => {})
    // Called once here and not in UpdateView, so new draw data doesn't build the role again.
    this.ShowModel()
  }

  override InitEvent(): void {
    const pool_key = `QT_ACTIVITY_THEME_DRAW_POOL_${this.self_data.GetActivityTheme()}`
    this.btn_pool.visible = QuestionDialog.CheckQuestionType(pool_key)
    this.Tap(this.btn_pool, () => UICreater.CreateLocalView(QuestionDialog, pool_key).OpenView())
    this.Tap(this.btn_record, () => this.ctrl.OpenActivityThemeDrawRecordView())
    this.Tap(this.btn_draw_one, () => this.ClickDraw(DRAW_COUNTS[0]))
    this.Tap(this.btn_draw_ten, () => this.ClickDraw(DRAW_COUNTS[1]))
  }

  override OnDisplay(): void {
    super.OnDisplay()
    // The tab has been drawn from the data at hand by now; the records are asked for anew on every
    // display.
    this.ctrl.CSActivityThemeGetRewardReq(ActivityThemeGetRewardType.ATGRT_DRAW_RECORD)
  }

  UpdateView(): void {
    this.ShowResults()
    const showcase = this.self_data.GetShowcase()
    // Runs over all cells of the scene, not over the showcase, so that cells beyond a short
    // showcase are reached and hidden.
    for (let i = 0; i < MAX_SHOW_ITEM_NUM; i++) this.ShowPiece(this.Comp(`item${i}`), showcase[i])
    this.UpdateGuarantee()
    this.UpdateConsumeItem()
  }

  private ClickDraw(num: number): void {
    const { ctrl, self_data } = this
    // Who has too few items is told so once a second, too.
    draw.Send(() => {
      if (CheckCost(self_data.GetLeftTopBoxItem() ?? 0, self_data.GetCost(num), GetWord(ThemeWord.NoDrawItems)))
        ctrl.CSActivityThemeGetRewardReq(ActivityThemeGetRewardType.ATGRT_DRAW, num)
    })
  }

  /** Results wait in the data until their window has them, so a tab that closes meanwhile loses none. */
  private ShowResults(): void {
    const results = this.self_data.GetWaitingResults()
    // Having no batch left is also what ends the chain of calls between this method and
    // HandOverResults.
    if (!results || this.is_celebrating) return
    // One big reward is enough to celebrate the whole batch.
    if (results.some(([, , is_big]) => is_big)) this.Celebrate()
    else this.HandOverResults()
  }

  private Celebrate(): void {
    this.is_celebrating = this.prize_effect.visible = true
    this.prize_effect.Play(PRIZE_EFFECT, effect => effect.play(PRIZE_EFFECT))
    // The batch isn't passed along: HandOverResults reads it from the data when the time is up.
    clock.once(CELEBRATION, this, this.HandOverResults)
  }

  private HandOverResults(): void {
    // Has to be cleared before ShowResults is called below, which would otherwise return at once
    // and leave the next batch waiting.
    this.is_celebrating = this.prize_effect.visible = false
    PublicClass.GetNewItemCtrl.GetInstance().OpenView(this.self_data.GetWaitingResults() ?? [])
    // The batch is dropped after the window has it and before the next look, or ShowResults would
    // find the same one again. With a big batch and then a small one waiting, the first is shown
    // after the effect and the second right behind it.
    this.self_data.DropWaitingResults()
    this.ShowResults()
  }

  private ShowPiece(cell: ActivityThemeDrawViewScene['item0'], piece: Showpiece | undefined): void {
    cell.visible = !!piece
    if (!piece) return
    const box = cell.child('item_box')
    // A prize with none left stays in its cell, dimmed and marked as claimed, and loses its glow.
    const is_gone = !piece.left
    // An item without a configuration counts as quality 0, which has no glow.
    const quality = GetItemConfig(piece.reward[0])?.quality ?? 0
    ShowRewardSlot(this, box, piece.reward, { is_claimed: is_gone, is_dim: is_gone })
    ShowCellGlow(box, QUALITY_EFFECT, is_gone ? undefined : QUALITY_GLOWS[quality])
    // A full-width colon brings its own space.
    const caption = GetWord(ThemeWord.Remain).replace(/:$/, ': ')
    WriteWithin(cell.child('lbl_surplus'), `${caption}${piece.left}`)
  }

  private UpdateGuarantee(): void {
    const { count, need, is_grand } = this.self_data.GetGuarantee()
    // A need of 0 gives 0 instead of dividing by it. The bar is held between 0 and 1: 20 of 50
    // fills 0.4, while 45 of 30 would be 1.5 and fills 1.
    this.pro_di.value = need && Math.max(0, Math.min(1, count / need))
    SetLabelString(this.lbl_pro, `${count}/${need}`)
    // With 20 of 30 draws done, 10 are left and the promise names that number. With 1 left, or
    // with 45 of 30 and thus -15, the very next draw is promised instead.
    const left = need - count
    const promise = GetWord(left > 1 ? ThemeWord.SureWithin : ThemeWord.SureNow, left)
    // The text is kept for the grand prize; for another guarantee the bar and its numbers are
    // shown alone.
    WriteWithin(this.lbl_guarantee, is_grand ? promise : '')
  }

  private UpdateConsumeItem(): void {
    const { self_data, cost_tips } = this
    const item_id = self_data.GetLeftTopBoxItem()
    if (!item_id) return
    const owned = self_data.GetOwnedNum()
    // The place of a pair is also the index into DRAW_COUNTS, so both must keep the same order as
    // the tap handlers in InitEvent.
    const draws = [
      [this.btn_draw_one, this.box_grid_one],
      [this.btn_draw_ten, this.box_grid_ten],
    ] as const
    for (const [i, [btn, box]] of draws.entries()) {
      const price = self_data.GetCost(DRAW_COUNTS[i]!)
      const cost = [item_id, owned, price] as const
      ShowReady(btn, owned >= price)
      // Each box gets one tip object, made on the first update; later updates pass the new count
      // and price to that same object.
      cost_tips[i] ??= new GridTipObject(box, ...cost)
      cost_tips[i].ChangeGridTipInfo(...cost)
    }
  }

  private ShowModel(): void {
    // The avatar list is read by position, and a list that is too short leaves the rest at 0. The
    // fifth entry goes to mount_res_id and the sixth to mount_avatar_id.
    const [helmet = 0, armor = 0, weapon = 0, shield = 0, rig = 0, mount = 0, wings = 0] =
      this.self_data.GetShowAvatar()
    const look = assign(PublicClass.MainRoleInfo.GetInstance().GetMainRoleObjInfo(), {
      helmet_avatar_id: helmet,
      armor_avatar_id: armor,
      weapon_avatar_id: weapon,
      shield_avatar_id: shield,
      mount_res_id: rig,
      mount_avatar_id: mount,
      wing_avatar_id: wings,
      totem_id: 0,
    })
    const holder = new Holder()
    this.box_model.add(holder)
    // The animation follows the sixth entry of the avatar list: with a mount the role plays
    // 'zq_stat', with 0 it plays 'stat'.
    holder.show<Skeleton>(
      'role',
      done => PublicClass.ModelResMgr.GetInstance().CreateRole(new ModelInfo(look), holder, done),
      model => model.play(mount ? 'zq_stat' : 'stat', true),
    )
  }
}
