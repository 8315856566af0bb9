import type { GetNewItemViewScene } from '../../../../generated/scenes'
import { SoundManager, UISoundType } from '../../../core/SoundManager'
import { PublicClass } from '../../../declarations/PublicClass'
import { EffectAction } from '../../../declarations/presentation'
import { assign, Handler, type Skeleton, tweenFrom, UiNode } from '../../../engine'
import { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { ShowCellGlow } from '../cells/CellGlow'
import type { GetNewItemCtrl } from './GetNewItemCtrl'
import { RewardPopup } from './RewardPopup'

export type ItemPair = readonly [item_id: number, num: number]
/** A big reward shines. */
export type Gain = readonly [item_id: number, num: number, is_big?: boolean]

const SECONDS = 10
const RIBBON = 'ui_wenzipiaodai'
const GLOW = 'ui_djpingzhi'
const ACTIONS = { [EffectAction.EA_GET_ITEM]: 'born', [EffectAction.EA_CONGRATULATIONS]: 'born' }

/** More items than this make a list. */
const MAX_IN_BOX = 5
const CELL_DISTANCE = 120
/** Where a single cell stands, and the middle of several. */
const MIDDLE_X = 300

/** Titles are announced by their own feature. */
export const WithoutTitles = <T extends Gain>(item_list: readonly T[]): T[] =>
  item_list.filter(([id]) => PublicClass.RoleTitleCtrl.GetInstance().GetTitleClickOpenType(id) === -1)

export interface GetNewItemView extends GetNewItemViewScene {}

/** The items that the player has just got. Further windows show in the same popup. */
export class GetNewItemView extends RewardPopup {
  private item_list: Gain[] = []
  private effect_action = EffectAction.EA_GET_ITEM
  private close_call_back: Handler | null = null

  constructor(private readonly ctrl: GetNewItemCtrl) {
    super('GetNewItemView')
  }

  SetData(
    item_list: readonly Gain[],
    effect_action = EffectAction.EA_GET_ITEM,
    close_call_back_caller?: object | null,
    close_call_back?: (() => void) | null,
  ): void {
    this.item_list = WithoutTitles(item_list)
    this.effect_action = effect_action
    const is_bound = close_call_back_caller && close_call_back
    this.close_call_back = is_bound ? new Handler(close_call_back_caller, close_call_back) : null
  }

  override OpenView(): void {
    if (this.item_list.length) this.OpenOnStage()
  }

  override InitUI(): void {
    super.InitUI()
    this.efffect_box.add(this.effect)
    this.effect.moveTo(375, 0)
    this.item_list_panel.render = new Handler(this, cell => this.ShowGains(cell.item_wid, [cell.item as Gain]))
    this.ShowWindow()
  }

  override OnDisplay(): void {
    this.ctrl.OnGetNewItemViewRealOpened()
  }

  UpdateView(): void {
    this.ShowWindow()
  }

  /** Swept away by a jump to another feature, the window ends all the same: its caller may have a prize to collect. */
  override RemoveFromStage(): void {
    if (!this.is_displayed) return
    this.TellEnd()
    this.ctrl.OnGetNewItemViewClosed()
  }

  protected override End(): void {
    this.TellEnd()
    this.ctrl.CheckWindowQueue()
  }

  private TellEnd(): void {
    const { close_call_back } = this
    this.close_call_back = null
    close_call_back?.run()
  }

  private ShowWindow(): void {
    this.InitItemGrids()
    this.effect.Play(RIBBON, ribbon => this.PlayAction(ribbon))
    this.CountdownCloseView(SECONDS)
    SoundManager.GetInstance().PlayUISound(UISoundType.UI_GET_ITEM)
  }

  private InitItemGrids(): void {
    const { item_list, item_list_box, item_list_panel } = this
    const is_list = item_list.length > MAX_IN_BOX
    item_list_box.visible = !is_list
    item_list_panel.visible = is_list
    item_list_panel.items = is_list ? item_list : []
    item_list_panel.scrollTo(0)
    if (is_list) return
    const first_x = MIDDLE_X - ((item_list.length - 1) * CELL_DISTANCE) / 2
    this.ShowGains(item_list_box, item_list, first_x)
    tweenFrom(item_list_box, { scaleX: 0.7, scaleY: 0.7 }, 150, { ease: 'backOut' })
  }

  private ShowGains(parent: UiNode, gains: readonly Gain[], first_x = 0): void {
    const items = gains.map(([item_id, num]) => ItemCommonInfo.CreateItemInfo(item_id, num))
    for (const glow of parent.children.filter(child => child.name === GLOW)) glow.destroy()
    for (const [i, grid] of this.ShowItems(parent, items).entries()) {
      grid.SetPosition(first_x + i * CELL_DISTANCE, 0)
      if (!gains[i]![2]) continue
      const glow = assign(new UiNode(), { name: GLOW, x: grid.x, depth: 1 })
      parent.add(glow)
      ShowCellGlow(glow, GLOW, 'caise')
    }
  }

  private PlayAction(ribbon: Skeleton): void {
    ribbon.on('stopped', ribbon, ribbon.play, 'stat', true)
    ribbon.play(ACTIONS[this.effect_action])
  }
}
