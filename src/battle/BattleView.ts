import type { BattleViewScene } from '../../generated/scenes'
import { SoundManager } from '../core/SoundManager'
import { SetLabelString } from '../core/text/LabelStyle'
import { Lan } from '../core/text/Language'
import { UIFontStyleTemp } from '../core/text/UIFontStyle'
import { ConfigGlobalDepth } from '../declarations/depths'
import { Global } from '../declarations/Global'
import { inks, outlines } from '../declarations/presentation'
import { type Point, stage, Timeline } from '../engine'
import { PlatformSDK } from '../platform/platform_sdk'
import { H5BaseView } from '../ui/base/H5BaseView'
import { ScreenAdaptation } from '../ui/layout/ScreenAdaptation'
import { AddSides } from '../ui/layout/Sides'
import { SetIcon } from '../ui/resources/Icon'
import type { BattleCtrl } from './BattleCtrl'
import type { BattleData } from './BattleData'
import { GetBackdrop, GetSide } from './stage/backdrop'

/** From this round on a tap ends the show. */
const SKIP_ROUND = 5
/** Between the plate or the hint and the edge of the screen. */
const MARGIN = 24

export interface BattleView extends BattleViewScene {}
/** The scenery behind the fighters, with the number of the round. */
export class BattleView extends H5BaseView {
  private round_index = 0
  private timeline: Timeline | null = null
  /** Where the backdrop stands between two shakes. */
  private rest: Point = { x: 0, y: 0 }

  constructor(
    private readonly ctrl: BattleCtrl,
    private readonly data: BattleData,
  ) {
    super('BattleView')
    this.depth = ConfigGlobalDepth.GLOBAL_BATTLE_SCENE
  }

  override InitUI(): void {
    SoundManager.GetInstance().PlayGameBgm(true)
    const backdrop = GetBackdrop(this.data.GetStartInfoFBType())
    SetIcon(this.battle_bg, backdrop)
    this.FitScreen(backdrop)
    this.rest = { x: this.battle_bg.x, y: this.battle_bg.y }
    this.ChangeRound(1)
    SetLabelString(this.skip_lab, Lan(40010), UIFontStyleTemp.SetColorSize(inks.onDark, 22).SetStroke(outlines.dark))
  }

  override InitEvent(): void {
    this.battle_bg.on('tap', this, this.OnTap)
  }

  override RemoveFromStage(): void {
    SoundManager.GetInstance().PlayGameBgm()
    this.timeline?.destroy()
  }

  ChangeRound(round_index: number): void {
    this.round_index = round_index
    this.skip_box.visible = round_index >= SKIP_ROUND
    const style = UIFontStyleTemp.SetColorSize(inks.onDark, 30).SetStroke(outlines.dark)
    SetLabelString(this.round_lab, Lan(40012, round_index), style)
  }

  /** The result takes the screen, and nothing is left to skip. */
  EndShow(): void {
    this.round_box.visible = this.skip_box.visible = false
  }

  /** Each shake starts where the backdrop rests, also in the middle of another. */
  ShockScreen(type: 'crit' | 'normal'): void {
    const rest: Partial<Record<string, number>> = { ...this.rest }
    this.timeline?.destroy()
    this.battle_bg.moveTo(this.rest.x, this.rest.y).scaleTo(1)
    const steps = this.data.GetConfigBattleInfo()[`${type}_shock_screen_label_list`]
    this.timeline = new Timeline(
      this.battle_bg,
      steps.map(({ duration, props }) => {
        const values = Object.entries(props).map(([name, value]) => [name, value + (rest[name] ?? 0)])
        return { duration, props: Object.fromEntries(values) }
      }),
    )
    this.timeline.play()
  }

  /** Covers the screen. In a wide window on a desktop it keeps the size of the fighters, and the land goes on. */
  private FitScreen(backdrop: string): void {
    const { width, height } = this
    const is_wide = PlatformSDK.onPC && Global.FIT_HEIGHT
    const scale = is_wide ? Global.UI_SCALE : Math.max((stage.width - 2 * stage.beyond) / width, stage.height / height)
    this.scaleTo(scale).moveTo((stage.width - width * scale) / 2, (stage.height - height * scale) / 2)
    for (const side of AddSides(this.battle_bg, GetSide(backdrop))) side.touch = 'solid'
    const [from, to] = ScreenAdaptation.GetScreenDesignPoints(this) as [Point, Point]
    this.round_box.y = Math.max(this.round_box.y, from.y + MARGIN)
    this.skip_box.y = Math.min(this.skip_box.y, to.y - this.skip_box.height - MARGIN)
  }

  private OnTap(): void {
    if (this.round_index >= SKIP_ROUND) this.ctrl.SkipBattle()
  }
}
