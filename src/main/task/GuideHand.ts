import { PublicClass } from '../../declarations/PublicClass'
import { EffectType } from '../../declarations/presentation'
import { clock, type Skeleton, stage, type UiNode } from '../../engine'
import { UICreater } from '../../ui/base/UICreater'
import { UITool } from '../../ui/UITool'

const EFFECT = 'ui_zhiyin'
const ANIMATION = 'zhiyin1'
const DEPTH = 1000
/** A view may open before its rows are there: the hand looks for them so often. */
const LOOKS = 20
const LOOK_AGAIN_MS = 100

interface Target {
  view_key: string
  comp_name: string
  /** Whether a tap anywhere else ends the guide. */
  is_dropped_by_tap: boolean
}

interface Listener {
  /** The component was tapped. */
  OnTapTarget(): void
  /** The hand can't point there any more, or the player has tapped elsewhere. */
  OnLostTarget(): void
}

/** The hand that points at a component of an open view, wherever that moves. There is never more than one. */
export class GuideHand {
  private zhiyin_effect_model: Skeleton | null = null
  private zhiyin_effect_comp: UiNode | null = null
  /** What the hand that still loads is for. */
  private target: Target | null = null
  private is_loading_zhiyin = false
  private count = 0

  constructor(private readonly listener: Listener) {}

  /** The view that holds the hand. */
  get view_key(): string | null {
    return this.zhiyin_effect_model ? this.target!.view_key : null
  }

  /** Neither shown nor loading. */
  get is_idle(): boolean {
    return !this.target
  }

  PointAt(target: Target, looks = LOOKS): void {
    this.Clear()
    if (!FindComp(target)) {
      if (looks > 0) clock.once(LOOK_AGAIN_MS, this, this.PointAt, target, looks - 1)
      else this.listener.OnLostTarget()
      return
    }
    this.target = target
    if (this.is_loading_zhiyin) return
    this.is_loading_zhiyin = true
    PublicClass.EffectMgr.GetInstance().CreateSpineEffect(EFFECT, EffectType.UI, this, this.OnLoaded)
  }

  /** Takes the hand away, also one that still loads. */
  Clear(): void {
    clock.clearAll(this)
    stage.off('tap', this, this.OnTapElsewhere)
    this.zhiyin_effect_comp?.off('tap', this, this.OnTap)
    this.zhiyin_effect_model?.destroy()
    this.zhiyin_effect_model = this.zhiyin_effect_comp = this.target = null
  }

  private OnLoaded(hand: Skeleton): void {
    this.is_loading_zhiyin = false
    const { target } = this
    const comp = target && FindComp(target)
    if (!comp) {
      hand.destroy()
      if (target) this.listener.OnLostTarget()
      return
    }
    this.zhiyin_effect_model = hand
    this.zhiyin_effect_comp = comp
    hand.name = `${EFFECT}_${this.count++}`
    hand.depth = DEPTH
    UICreater.GetOpenedView(target.view_key)!.add(hand)
    hand.play(ANIMATION, true)
    this.Follow()
    clock.everyFrames(1, this, this.Follow)
    comp.once('tap', this, this.OnTap)
    this.IgnoreTap()
  }

  /** A tap that is under way doesn't take the hand away. */
  IgnoreTap(): void {
    stage.off('tap', this, this.OnTapElsewhere)
    if (this.zhiyin_effect_model && this.target!.is_dropped_by_tap) clock.frames(1, this, this.WatchStage)
  }

  private WatchStage(): void {
    stage.on('tap', this, this.OnTapElsewhere)
  }

  private Follow(): void {
    const { zhiyin_effect_model: hand, zhiyin_effect_comp: comp, target } = this
    if (!hand?.parent || !comp || comp.destroyed) return
    const present = target && FindComp(target)
    if (present && present !== comp) {
      this.PointAt(target)
      return
    }
    const { x, y } = comp.toNode(...UITool.GetCompCenterPoint(comp)!, hand.parent)
    const tip = hand.moveTo(x, y).toStage(0, 0)
    const touched = stage.hit(tip.x, tip.y)
    hand.visible = !!present && (!touched || hand.parent.contains(touched))
  }

  private OnTap(event: { stop(): void }): void {
    event.stop()
    this.listener.OnTapTarget()
  }

  /** The taps that end a popup or a fight are not meant for the hand, which waits behind them. */
  private OnTapElsewhere(): void {
    if (this.zhiyin_effect_model?.visible) this.listener.OnLostTarget()
  }
}

/** The component, if the player can see it now. */
function FindComp({ view_key, comp_name }: Target): UiNode | null {
  const comp = UICreater.GetOpenedView(view_key)?.GetComp(comp_name)
  return comp?.shown ? comp : null
}
