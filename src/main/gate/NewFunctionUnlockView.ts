import type { NewFunctionUnlockViewScene } from '../../../generated/scenes'
import { SoundManager } from '../../core/SoundManager'
import { ConfigUIDepth } from '../../declarations/depths'
import type { IconConfig } from '../../declarations/IconConfig'
import { PublicClass } from '../../declarations/PublicClass'
import { EffectType } from '../../declarations/presentation'
import { clock, type Point, type Skeleton, tween, type UiNode } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetIcon } from '../../ui/resources/Icon'
import { EffectMgr } from '../../ui/widgets/models/EffectMgr'
import type { NewFunctionNoticeCtrl } from './NewFunctionNoticeCtrl'

const EFFECT = 'ui_xingongnengkaiqi'
const EFFECT_POS = [388, 657] as const
/** The lock of the effect has sprung open. */
const ICON_MS = 1000
const FLY_MS = 500
const SHRINK_MS = 200
const SHRUNKEN = 0.2

export interface NewFunctionUnlockView extends NewFunctionUnlockViewScene {}

/** Celebrates one unlocked feature after another; each flies to its icon on the main screen. */
export class NewFunctionUnlockView extends H5BaseView {
  private icon_info: IconConfig | undefined
  private effect: Skeleton | null = null
  private start = { x: 0, y: 0 }

  constructor(private readonly ctrl: NewFunctionNoticeCtrl) {
    super('NewFunctionUnlockView')
    this.is_undisturbed = true
    this.depth = ConfigUIDepth.UI_MID
    this.is_need_black_bg = true
  }

  override InitUI(): void {
    this.start = { x: this.icon_bg.x, y: this.icon_bg.y }
    EffectMgr.GetInstance().CreateSpineEffect(EFFECT, EffectType.UI, this, this.OnEffect)
  }

  override RemoveFromStage(): void {
    this.effect?.destroy()
  }

  private OnEffect(effect: Skeleton): void {
    if (!this.is_open) {
      effect.destroy()
      return
    }
    this.effect = effect
    this.main_wid.add(effect)
    effect.moveTo(...EFFECT_POS)
    effect.on('stopped', this, this.Fly)
    this.ShowNext()
  }

  private ShowNext(): void {
    this.icon_info = this.ctrl.TakeNotice()
    if (!this.icon_info) {
      this.CloseView()
      return
    }
    this.effect!.visible = true
    this.effect!.play(EFFECT)
    clock.once(ICON_MS, this, this.ShowIcon)
  }

  private ShowIcon(): void {
    this.icon_bg.visible = true
    SetIcon(this.icon, this.icon_info!.small_icon_res)
    SoundManager.GetInstance().PlayNewFunctionUnlockGuideSound(this.icon_info!.id)
  }

  private Fly(): void {
    this.effect!.visible = false
    const main = PublicClass.MainNavigate.GetInstance()
    const target = main.IsMainUIOpened() ? main.GetComp(this.icon_info!.icon_name ?? '') : null
    if (!target?.shown) {
      this.Land()
      return
    }
    const { x, y } = MiddleOf(target, this.main_wid)
    // It arrives in the size of the icon that it becomes.
    const scale = 1 / this.icon.scaleX
    tween(this.icon_bg, { x, y, scaleX: scale, scaleY: scale }, FLY_MS, { done: () => this.Shrink() })
  }

  private Shrink(): void {
    tween(this.icon_bg, { scaleX: SHRUNKEN, scaleY: SHRUNKEN }, SHRINK_MS, { done: () => this.Land() })
  }

  private Land(): void {
    this.icon_bg.visible = false
    this.icon_bg.scaleTo(1).moveTo(this.start.x, this.start.y)
    this.ShowNext()
  }
}

/** Of what a tap hits, as pictures may reach beyond their button. */
function MiddleOf(icon: UiNode, space: UiNode): Point {
  const { x, y, width, height } = icon.hitRect ?? { x: 0, y: 0, width: icon.width, height: icon.height }
  return icon.toNode(x + width / 2, y + height / 2, space)
}
