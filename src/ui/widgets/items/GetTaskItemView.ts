import type { GetTaskItemViewScene } from '../../../../generated/scenes'
import { SoundManager, UISoundType } from '../../../core/SoundManager'
import { PublicClass } from '../../../declarations/PublicClass'
import { Timeline } from '../../../engine'
import type { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { RewardPopup } from './RewardPopup'

const SECONDS = 3
const EFFECT = 'ui_renwujiangli'
const BACKDROP_ALPHA = 0.7
/** Size at which the item begins to grow. Much smaller, its number would be blurred at first. */
const SHRUNKEN = 0.7

export interface GetTaskItemView extends GetTaskItemViewScene {}

/** The reward of a main task; then the guide goes on with the next one. */
export class GetTaskItemView extends RewardPopup {
  private item_info: ItemCommonInfo | null = null
  private grow: Timeline | null = null

  constructor() {
    super('GetTaskItemView', BACKDROP_ALPHA)
  }

  override OpenView(item_info: ItemCommonInfo): void {
    this.item_info = item_info
    this.OpenOnStage()
  }

  override InitUI(): void {
    super.InitUI()
    this.CountdownCloseView(SECONDS)
    this.effect_box.add(this.effect)
    this.effect.Play(EFFECT, effect => effect.play(EFFECT))
    this.ShowItems(this.box_item, [this.item_info!])
    this.box_item.scaleTo(SHRUNKEN)
    this.grow = new Timeline(this.box_item, [
      { props: { scaleX: 1.2, scaleY: 1.2 }, duration: 130 },
      { props: { scaleX: 1, scaleY: 1 }, duration: 80 },
    ])
    this.grow.play()
    SoundManager.GetInstance().PlayUISound(UISoundType.UI_GET_TASK_ITEM)
  }

  override RemoveFromStage(): void {
    this.grow?.destroy()
    const tasks = PublicClass.TaskCtrl.GetInstance()
    tasks.OpenNewPlayerGuidView(tasks.GetData().GetCurTrunkTaskId())
  }

  protected override End(): void {
    this.CloseView()
  }
}
