/*
 * Shows the handbook's tier in progress and sends the claims for its tasks and its reward.
 * UpdateView redraws it all from the shared data: it shows either the reward box or the task box,
 * depending on whether the tier can be claimed, and gives each task row a tap that fits its
 * present state. Claims go through Request, which plays an effect at once and sends the message a
 * moment later. The claim itself changes nothing in the data, so the screen stays as it is until
 * UpdateView runs again.
 */
import type { RoleHandbookViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { NO_TITLE, TIER_REWARD, TitleTab, TitleTaskState, TitleWord } from '../../declarations/features/titles'
import { PublicClass } from '../../declarations/PublicClass'
import { clock, type UiNode } from '../../engine'
import { CommonAttrUtil } from '../../role/CommonAttrUtil'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteWithin } from '../../ui/layout/FitText'
import { type OneRequest, RequestOf } from '../../ui/OneRequest'
import { SetIcon } from '../../ui/resources/Icon'
import { ShowAttrRows } from '../../ui/widgets/AttrRows'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import { ShowTitleBadge } from '../../ui/widgets/RoleTitleObject'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import { ProtocalRoleTitle } from './ProtocalRoleTitle'
import type { RoleTitleData } from './RoleTitleData'

/**
 * Derived from what GetShownTasks returns, so a change of its records reaches ShowTask without a
 * second declaration.
 */
type Task = ReturnType<RoleTitleData['GetShownTasks']>[number]

/** Milliseconds that an effect has before its request changes the screen. */
const HEAD_START = 300
/**
 * A state that is missing here has no stamp; ShowTask then sets an empty icon.
 */
const STAMPS: Partial<Record<TitleTaskState, string>> = {
  [TitleTaskState.TTS_CAN_FINISH]: 'role_title/can_get.png',
  [TitleTaskState.TTS_FINISH]: 'role_title/finish.png',
}

type TaskRow = RoleHandbookViewScene['list_task']['children'][number]

/**
 * Merges with the class of the same name and so types the scene's nodes as its members. It creates
 * nothing at run time: the nodes must be in place before InitUI uses them.
 */
export interface RoleHandbookView extends RoleHandbookViewScene {}
/** The tier in progress: its title, its three tasks and, once they are finished, its reward. */
export class RoleHandbookView extends H5BaseView {
  private readonly sweep = new EffectHolder()
  private readonly glow = new EffectHolder()
  private readonly burst = new EffectHolder()
  /** By what they claim, so that one task doesn't hold up the next. */
  private readonly requests = new Map<number, OneRequest>()

  constructor(private readonly data: RoleTitleData) {
    super('RoleHandbookView')
  }

  /** For the guide: what can be claimed, else the first task that is left. */
  get next_btn(): UiNode | undefined {
    if (this.data.IsTierClaimable()) return this.btn_get
    const states = this.data.GetShownTasks().map(({ state }) => state)
    const rows = this.list_task.children
    // A search without a match gives -1, and rows[-1] is undefined, so `??` moves on to the next
    // choice. If the second task is open and the third can be finished, the third row wins. With
    // all tasks finished, the result is undefined.
    return (
      rows[states.indexOf(TitleTaskState.TTS_CAN_FINISH)] ??
      rows[states.findIndex(state => state !== TitleTaskState.TTS_FINISH)]
    )
  }

  override InitUI(): void {
    const words = [
      [this.lbl_total_add, TitleWord.HandbookAttrs],
      [this.lbl_jump, TitleWord.ToTitles],
      [this.lbl_get, TitleWord.Claim],
      [this.lbl_get_tips, TitleWord.Tip],
    ] as const
    for (const [label, word] of words) WriteWithin(label, this.data.GetWords(word))
    this.box_task.add(this.sweep)
    this.box_glow.add(this.glow)
    this.box_burst.add(this.burst)
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_get, this.ClickGetReward)
    this.btn_jump.on('tap', this, () => PublicClass.RoleTitleCtrl.GetInstance().SwitchTab(TitleTab.Titles))
  }

  UpdateView(): void {
    const { data } = this
    const [tier, is_claimable] = [data.GetShownTier(), data.IsTierClaimable()]
    const title_id = data.GetTaskTitleConfig(tier)?.id ?? NO_TITLE
    for (const box of [this.box_cur_title, this.box_reward_title]) ShowTitleBadge(box, title_id, tier + 1)
    SetLabelString(this.lbl_reward, data.GetWords(is_claimable ? TitleWord.TierDone : TitleWord.TierOpen))
    this.lbl_reward.visible = !data.IsMaxTaskProgress()
    SetLabelString(this.lbl_coin_add, data.GetWords(TitleWord.SaleBonus, ...data.GetSaleBonus().map(AsPercent)))
    SetLabelString(this.lbl_all_finish, is_claimable ? '' : this.GetNextBonusText())

    this.box_reward.visible = is_claimable
    this.box_task.visible = !is_claimable
    ShowRewards(this, this.list_reward, data.GetCurTaskReward(), { is_centered: true })
    if (is_claimable) this.glow.Play('ui_scsc', effect => effect.play('ui_sclingqu', true))
    else this.glow.clear()

    const tasks = data.GetShownTasks()
    // The scene has a fixed set of rows; those without a task are hidden and not filled.
    for (const [index, row] of this.list_task.children.entries()) {
      row.visible = index in tasks
      if (row.visible) this.ShowTask(row, tasks[index]!, index)
    }
    ShowAttrRows(this.box_down_attrs, null, data.GetTaskAttrSums(), 'GetAttrName')
  }

  private GetNextBonusText(): string {
    const { data } = this
    // Compares the present bonus with that of the shown tier and names one gain at most, coins
    // first. From [200, 100] to [300, 400] the text speaks of 1 percent more for coins and leaves
    // hunting out. If neither grows, it is empty.
    const [[coin, hunting], [next_coin, next_hunting]] = [data.GetSaleBonus(), data.GetSaleBonus(data.GetShownTier())]
    if (coin < next_coin) return data.GetWords(TitleWord.NextCoinBonus, AsPercent(next_coin - coin))
    return hunting < next_hunting ? data.GetWords(TitleWord.NextHuntingBonus, AsPercent(next_hunting - hunting)) : ''
  }

  private ShowTask(row: TaskRow, { config, state, text, fraction }: Task, index: number): void {
    const [{ data }, util] = [this, CommonAttrUtil.GetInstance()]
    const desc = data.GetBasicConfig('title_task').task_desc[config.task_id]
    const [type, value] = config.attr[0] ?? []
    const gain = data.GetWords(TitleWord.Colon) + util.GetAttrValueShowStr(type, value)
    SetIcon(row.child('img_box'), config.icon_path)
    SetIcon(row.child('img_status'), STAMPS[state] ?? '')
    WriteInRow(row, 'lbl_task_desc', util.FormatStringDesc(desc, [config.param1, config.param2]))
    WriteInRow(row, 'lbl_attr', util.GetAttrName(type) + gain)
    WriteInRow(row, 'lbl_pro', text)
    row.child('img_pro').value = fraction
    row.child('img_zhezhao').visible = state === TitleTaskState.TTS_FINISH
    // Rows are reused by each update, so the tap of the last one has to go first. Otherwise a row
    // whose task is finished by now would keep its old handler and could still send a claim.
    row.off('tap', this)
    if (state !== TitleTaskState.TTS_CAN_FINISH) return
    this.Tap(row, () => {
      // One sweep serves all rows, so it moves to the middle of the tapped one before it plays: a
      // row at y 120 with a height of 80 puts it at y 160.
      this.sweep.moveTo(row.width / 2, row.y + row.height / 2)
      this.Request(index, this.sweep, 'ui_scsc1', 'ui_scwancheng')
    })
  }

  private ClickGetReward(): void {
    // Asks the data again at the moment of the tap, so nothing is sent unless the tier can be
    // claimed right then.
    if (this.data.IsTierClaimable()) this.Request(TIER_REWARD, this.burst, 'ui_scsc2', 'ui_scsc_jinsheng')
  }

  /** Once for a double tap, and also when the window closes meanwhile. */
  private Request(index: number, holder: EffectHolder, effect_name: string, animation: string): void {
    RequestOf(this.requests, index).Send(() => {
      holder.Play(effect_name, effect => effect.play(animation))
      const line = ProtocalRoleTitle.GetInstance()
      // Awaited from now on, though it goes out a moment later.
      line.Await(2767, index)
      // The timer is tied to the protocol's single instance and not to this view, so the claim
      // doesn't depend on the window staying open for those 300 ms.
      clock.once(HEAD_START, line, () => line.CSGetTitleTaskReward(index))
    })
  }
}

/**
 * 250 becomes 2.5. The class above can use this constant because its methods run only after the
 * whole module has loaded.
 */
const AsPercent = (ten_thousandths: number): number => ten_thousandths / 100
