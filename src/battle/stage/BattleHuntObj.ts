/*
 * Shows a rare beast as a framed icon at its side's edge of the screen. The constructor builds it
 * from the config, Play makes it pulse and starts an effect beside it, and a tap opens a tip with
 * the beast's skill. The owner must call Destory, since the effect hangs on the outer root and
 * wouldn't go with the icon.
 */
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { BattleZOrder } from '../../declarations/battle'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, Picture, Timeline, UiNode } from '../../engine'
import { UICreater } from '../../ui/base/UICreater'
import { SetIcon } from '../../ui/resources/Icon'
import { CommonInfoDialog } from '../../ui/widgets/items/CommonInfoDialog'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'

/** The line on which the rare beasts of both sides stand. */
export const HUNT_Y = 400
const FIRST_X = 65
/**
 * Index 0 stands at 65 and index 1 at 185, counted from the left for my side and from the right
 * for the other.
 */
const GAP_X = 120
const SCALE = 0.8
const PLAY_STEP = 300
const EFFECT = 'ui_bufftubiao'

/** The icon of a rare beast that helps a side. */
export class BattleHuntObj {
  private readonly hunt_root = new UiNode()
  private readonly effect = assign(new EffectHolder(), { depth: BattleZOrder.Skill + 4 })
  /**
   * Null until the first Play.
   */
  private timeline: Timeline | null = null

  constructor(
    root: UiNode,
    private readonly hunt_id: number,
    readonly hunt_index: number,
    readonly is_my: boolean,
    private readonly skill_level: number,
  ) {
    const animals: Partial<Record<string, { icon: string; quality: number }>> =
      JsonConfigManager.GetInstance().GetJson('config_huntinganimals') ?? {}
    // A beast without a config entry uses its own id as icon name and quality 0.
    const { icon = hunt_id, quality = 0 } = animals[hunt_id] ?? {}
    const model = this.AddPart(`${Global.UIIconDirPath}item/${icon}.png`, 2)
    // Only the beast is mirrored; the head picture and the quality frame below it stay as drawn.
    if (is_my) model.skewY = 180
    model.on('tap', this, this.OnClick)
    this.AddPart(`${Global.UIIconDirPath}battle/head.png`, 1)
    this.AddPart(`rsl_frame/quality${quality}.png`, 0)
    const x = FIRST_X + GAP_X * hunt_index
    this.hunt_root.depth = BattleZOrder.Skill + 1
    root.add(this.hunt_root.scaleTo(SCALE).moveTo(is_my ? x : Global.UIStandardWidth - x, HUNT_Y))
    // Added to the root and not to `hunt_root`, so the pulse doesn't scale it.
    root.add(this.effect.moveTo(this.hunt_root.x + 75, this.hunt_root.y + 320))
  }

  /** Shows that the beast's skill works now. */
  Play(): void {
    const step = (scale: number) => ({ props: { scaleX: scale, scaleY: scale }, duration: PLAY_STEP })
    // A second Play may come during the pulse; two timelines would pull at the same scale. The new
    // one grows to 1 in 300 ms and returns to 0.8 in another 300.
    this.timeline?.destroy()
    this.timeline = new Timeline(this.hunt_root, [step(1), step(SCALE)])
    this.timeline.play()
    this.effect.Play(EFFECT, effect => effect.play(EFFECT))
  }

  Destory(): void {
    this.timeline?.destroy()
    this.effect.destroy()
    this.hunt_root.destroy()
  }

  private AddPart(skin: string, depth: number): Picture {
    const part = assign(new Picture(), { anchorX: 0.5, anchorY: 0.5, depth })
    SetIcon(part, skin)
    this.hunt_root.add(part)
    return part
  }

  private OnClick(): void {
    const data = PublicClass.PetCtrl.GetInstance().GetData()
    // My own beasts are looked up by id alone; for the other side the level given to the
    // constructor is needed too.
    const skill = this.is_my
      ? data.GetMyRareBeastSkillInfo(this.hunt_id)
      : data.GetOtherRareBeastSkillInfo(this.hunt_id, this.skill_level)
    if (!skill?.name) return
    const tip = UICreater.CreateLocalView(CommonInfoDialog, this.hunt_root, skill.name, skill.desc)
    // Set before OpenDialog, so that it is in place when the tip appears.
    tip.OnDisplay = () => {
      // The first icon is nearest the edge, so its tip moves 100 towards the middle: right for my
      // side, left for the other. Later icons have room and their tips only move up.
      const aside = this.hunt_index > 0 ? 0 : this.is_my ? 100 : -100
      tip.moveTo(tip.x + aside * Global.UI_SCALE, tip.y - 50 * Global.UI_SCALE)
    }
    tip.OpenDialog()
  }
}
