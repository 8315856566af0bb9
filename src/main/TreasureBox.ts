import { JsonConfigManager } from '../core/JsonConfigManager'
import { SoundManager } from '../core/SoundManager'
import { SetLabelString } from '../core/text/LabelStyle'
import { WXMsgType } from '../declarations/notices'
import { PublicClass } from '../declarations/PublicClass'
import { EffectType } from '../declarations/presentation'
import { assign, clock, type Picture, type Skeleton, stopTweens, tween } from '../engine'
import { NoticePushCtrl } from '../platform/NoticePushCtrl'
import type { MiniEquipInfo } from '../role/MiniEquipInfo'
import { SetIcon } from '../ui/resources/Icon'
import { CommonNumView } from '../ui/widgets/CommonNumView'
import { EffectHolder } from '../ui/widgets/models/EffectHolder'
import { type Hub, HubPart, IsLowLevelDevice } from './Hub'

const SHOWN_Y = 28
const HIDDEN_Y = 58
/** From the drop's icon being up to the comparison. */
const HAND_OVER_MS = 200
const DIGIT_SCALE = 0.8
/** How long the chest stays open after its drop is gone. */
const CLOSE_MS = 500
/** A turn of each ring. */
const RINGS = [
  ['auto1', 360, 4500],
  ['auto2', -360, 3000],
] as const

const box = () => PublicClass.Box.GetInstance()
const is_in_battle = () => PublicClass.BattleCtrl.GetInstance().IsInBattle()

/**
 * The chest: at rest, opening, or open with a drop that waits for the player. What the drop is and what becomes of it is
 * the box controller's business; the chest hands it over when its show has ended.
 */
export class TreasureBox extends HubPart {
  /** False from the start of an opening until its drop has been handed over. */
  is_ready = true
  private chest: Skeleton | null = null
  private readonly level_effect = new EffectHolder().moveTo(-80, -455)
  private level: CommonNumView | null = null
  private last_drop: MiniEquipInfo | null = null
  private is_lid_up = false

  constructor(
    view: Hub,
    private readonly arrived: () => void,
  ) {
    super(view)
  }

  get is_shown(): boolean {
    return this.chest !== null
  }

  /** The player has to decide before another chest opens. */
  get has_waiting_drop(): boolean {
    return GetDrop() !== null && (box().is_drop_kept || !box().IsAutoOpen())
  }

  UpdateTreasureCount(): void {
    if (this.view.is_open) SetLabelString(this.view.lab_treasure_count, `×${box().GetBoxCount()}`)
  }

  UpdateTreasureLevel(): void {
    if (!this.view.is_open) return
    const level = box().GetBoxLevel()
    if (this.level) this.level.UpdateNumView(level)
    else {
      this.level = CommonNumView.CreateNum(this.view.btn_level_bg, level, 'fight_word', 'thump', -4)
      assign(this.level.scaleTo(DIGIT_SCALE), { centerX: 0, centerY: -2 })
    }
  }

  InitTreasureModel(): void {
    if (!this.chest)
      PublicClass.EffectMgr.GetInstance().CreateSpineEffect('effbox1', EffectType.Scene, this, this.OnChest)
  }

  InitBoxUpgradeBtnEff(): void {
    if (IsLowLevelDevice() || this.level_effect.parent) return
    this.view.btn_level_bg.add(this.level_effect)
    this.level_effect.Play('ui_baoxiangdengji', effect => effect.play('ui_baoxiangdengji', true))
  }

  /** The pending drop may have changed. Not forced, only a new one counts. */
  UpdateTreasureStatus(force = true): void {
    if (!this.view.is_open || !this.chest) return
    const drop = GetDrop()
    if (!this.last_drop && drop) this.Open(drop.GetQuality())
    else if (force) {
      this.ShowDrop()
      if (!drop && this.is_lid_up) clock.once(GetCloseDelay(), this, this.CloseLid)
    }
    this.last_drop = drop
  }

  StartAutoOpenEff(): void {
    for (const [name, turn, ms] of RINGS) this.Turn(this.view[name], turn, ms)
  }

  StopAutoOpenEff(): void {
    for (const [name] of RINGS) stopTweens(this.view[name])
  }

  /** One box, unless boxes open by themselves or the last one still does. */
  OnDoOpenTreasure(): void {
    const controller = box()
    if (controller.IsAutoOpen()) controller.CancelAutoOpen()
    else if (this.is_ready) controller.ClickBox(true)
  }

  OnOpentreasureLevel(): void {
    box().OpenBoxRewardInfoView()
    const notices = NoticePushCtrl.GetInstance()
    notices.RequestSubscribeMessageByMsgType([WXMsgType.WXNT_UPLV_FINISH, WXMsgType.WXNT_CD_FINISH])
    SoundManager.GetInstance().PlayUISound()
  }

  OnOpenBoxOpenSetting(): void {
    box().ClickAutoOpenSetting()
    SoundManager.GetInstance().PlayUISound()
  }

  private Turn(ring: Picture, turn: number, ms: number): void {
    const left = (turn - ring.rotation) / turn
    const again = () => {
      ring.rotation = 0
      this.Turn(ring, turn, ms)
    }
    tween(ring, { rotation: turn }, left * ms, { done: again })
  }

  private OnChest(chest: Skeleton): void {
    if (!this.view.is_open || this.chest) {
      chest.destroy()
      return
    }
    this.chest = chest
    this.view.btn_box.add(chest.scaleTo(0.9).moveTo(144, 220))
    this.view.img_new_equip.depth = 1
    chest.play('stat', true)
    this.UpdateTreasureStatus(false)
    this.arrived()
  }

  /** The chest shakes, the longer the better the drop is; then the lid flies up and the drop rises. */
  private Open(quality: number): void {
    this.is_ready = false
    clock.clear(this, this.CloseLid)
    this.Play('up')
    if (!is_in_battle()) SoundManager.GetInstance().PlayEffectSound('openup')
    clock.once(box().GetRateFrameTime(quality), this, this.LiftLid, quality)
  }

  private LiftLid(quality: number): void {
    const controller = box()
    SoundManager.GetInstance().StopEffectSound('openup')
    if (!is_in_battle()) SoundManager.GetInstance().PlayEffectSound('open')
    this.is_lid_up = true
    this.Play(controller.GetOpenBoxEffectByQuality(quality), controller.GetOpenBoxStatEffectByQuality(quality))
    clock.once(controller.GetEffectEquipIconDelayTime(), this, this.ShowDrop)
  }

  private CloseLid(): void {
    this.is_lid_up = false
    this.Play('close', 'stat')
  }

  /** Plays once; what follows goes on until something else happens. */
  private Play(animation: string, then = ''): void {
    const { chest } = this
    chest?.off('stopped', this)
    if (then) chest?.once('stopped', this, () => chest.play(then, true))
    chest?.play(animation)
  }

  /** The drop's icon rises out of the chest, or sinks back into it when there is none any more. */
  private ShowDrop(): void {
    const { img_new_equip: icon } = this.view
    const controller = box()
    const drop = GetDrop()
    const ms = controller.GetOpenBoxEquipIconAppearDuration()
    if (!drop) {
      tween(icon, { y: HIDDEN_Y, alpha: 0 }, ms)
      this.HandOver()
      return
    }
    SetIcon(icon, drop.GetIcon())
    if (controller.MainNavigateEquipIconNeedTween()) {
      const done = () => clock.once(HAND_OVER_MS, this, this.HandOver)
      tween(icon, { y: SHOWN_Y, alpha: 1 }, ms, { done })
    } else this.HandOver()
  }

  /** Several requests in a frame make one. */
  private HandOver(): void {
    clock.later(this, this.BoxSpineModelEnd)
  }

  private BoxSpineModelEnd(): void {
    if (!this.view.is_open) return
    this.is_ready = true
    box().SetNewEquip(0, GetDrop())
  }
}

const GetDrop = (): MiniEquipInfo | null =>
  PublicClass.MiniEquipmentCtrl.GetInstance().GetData().GetTreasureEquipInfoClone()

function GetCloseDelay(): number {
  return JsonConfigManager.GetInstance().GetJson('minigame/drop/config_box_drop')?.max_delay ?? CLOSE_MS
}
