import type { EquipPopupDialog } from '../box/equip/EquipPopupDialog'
import { SoundManager, UISoundType } from '../core/SoundManager'
import { SetLabelString } from '../core/text/LabelStyle'
import { PublicClass } from '../declarations/PublicClass'
import { EffectType } from '../declarations/presentation'
import { clock, type Skeleton } from '../engine'
import { GetEquipPosName } from '../role/EquipConfig'
import { MainRoleInfo } from '../role/MainRoleInfo'
import type { MiniEquipInfo } from '../role/MiniEquipInfo'
import { UICreater } from '../ui/base/UICreater'
import { WriteFitted } from '../ui/layout/FitText'
import { SetIcon } from '../ui/resources/Icon'
import { OpenFramed } from '../ui/windows/CommonBGDialog'
import { HubPart, IsLowLevelDevice } from './Hub'

const SLOTS = 12
const NAME_SIZE = 17
/** How far the plate reaches beyond the level's letters, both sides together. */
const PLATE_MARGIN = 15
const EFFECT_X = [50, 164, 279, 393, 508, 623]
const EFFECT_Y = [45, 156]

const positions = Array.from({ length: SLOTS }, (_, pos_type) => pos_type)
const data = () => PublicClass.MiniEquipmentCtrl.GetInstance().GetData()

/** The twelve worn pieces with their marks. Slots count from 1, positions from 0. */
export class EquipmentGrid extends HubPart {
  private readonly effects = new Map<number, Skeleton>()
  private readonly loading = new Set<number>()

  UpdateAll(): void {
    for (const pos_type of positions) this.UpdateEquipGrid(pos_type)
    this.UpdateAllEquipAppearanceStatus()
    this.UpdateAllEquipInjectSoul()
  }

  UpdateEquipGrid(pos_type: number): void {
    if (!this.view.is_open) return
    const piece = data().GetListEquipInfoClone(pos_type)
    const frame = this.Comp(`img_qa_${pos_type + 1}`)
    const icon = this.Comp(`img_equip_${pos_type + 1}`)
    const plate = this.Comp(`img_equip_lv_bg_${pos_type + 1}`)
    const level = this.Comp(`text_equip_lv_${pos_type + 1}`)
    for (const picture of [frame, icon, plate]) picture.visible = piece !== null
    SetLabelString(level, piece ? `Lv.${piece.GetItemLevel()}` : '')
    WriteFitted(this.Comp(`lab_equip_${pos_type + 1}`), piece ? '' : (GetEquipPosName(pos_type) ?? ''), NAME_SIZE)
    icon.off('tap')
    if (piece) {
      frame.skin = piece.GetQualityFrame()
      SetIcon(icon, piece.GetIcon())
      icon.on('tap', this, this.OnClickEquip, piece)
      plate.width = level.textWidth + PLATE_MARGIN
    }
    UICreater.GetOpenedView<EquipPopupDialog>('EquipPopupDialog')?.FlushSelfInfo(pos_type)
  }

  /** The look of a piece may differ from the piece, be hidden, or be new. */
  UpdateEquipAppearanceStatus(pos_type: number): void {
    if (!this.view.is_open) return
    const worn = data()
    const is_shown =
      MainRoleInfo.GetInstance().GetLevel() >= worn.GetEquipChangeOpenLevel() &&
      worn.GetHasEquipAppearance()?.includes(pos_type) &&
      worn.IsHasEquip(pos_type)
    const mark = this.Comp(`img_appearance_${pos_type + 1}`)
    mark.visible = !!is_shown
    if (is_shown) mark.gray = worn.IsNotShowAppearance(pos_type)
    const dot = this.view[`img_equip_redpoint_${pos_type + 1}`]
    if (dot) dot.visible = !!is_shown && !!worn.IsNewAppearanceActiveByPosType(pos_type)
  }

  UpdateAllEquipAppearanceStatus(): void {
    for (const pos_type of positions) this.UpdateEquipAppearanceStatus(pos_type)
  }

  UpdateEquipInjectSoul(pos_type: number): void {
    const worn = data()
    if (!this.view.is_open) return
    const task = worn.GetInjectSoulOpenTask() ?? 0
    const is_open =
      MainRoleInfo.GetInstance().GetLevel() >= (worn.GetInjectSoulOpenLevel() ?? Number.POSITIVE_INFINITY) &&
      (task <= 0 || PublicClass.TaskCtrl.GetInstance().HaveDoneTask(task))
    const is_awake = is_open && !!worn.GetInjectSoulEndTime(pos_type)
    const level = worn.GetInjectSoulLevel(pos_type) || ''
    this.Comp(`img_inject_soul_${pos_type + 1}`).visible = is_awake
    this.Comp(`img_soul_asleep_${pos_type + 1}`).visible = !is_awake && !!level
    SetLabelString(this.Comp(`lab_inject_soul_count_${pos_type + 1}`), level)
  }

  UpdateAllEquipInjectSoul(): void {
    for (const pos_type of positions) this.UpdateEquipInjectSoul(pos_type)
  }

  /** From time to time a light runs over all good pieces at once. */
  CreateEquipQualityEffectTimer(): void {
    if (IsLowLevelDevice()) return
    clock.once(data().GetEquipQualityEffectDuration(), this, this.ShineAll)
  }

  private ShineAll(): void {
    // Also when nothing shines yet; otherwise the end of the last light starts the wait anew.
    this.CreateEquipQualityEffectTimer()
    for (const pos_type of positions) this.Shine(pos_type)
  }

  private Shine(pos_type: number): void {
    const effect = this.effects.get(pos_type)
    const animation = GetShine(pos_type)
    if (effect) effect.visible = !!animation
    if (!animation || this.loading.has(pos_type)) return
    if (effect) {
      effect.play(animation)
      return
    }
    this.loading.add(pos_type)
    const name = data().GetEquipQualityEffectName()
    PublicClass.EffectMgr.GetInstance().CreateSpineEffect(name, EffectType.UI, this, arrived =>
      this.OnEffect(pos_type, arrived),
    )
  }

  private OnEffect(pos_type: number, effect: Skeleton): void {
    this.loading.delete(pos_type)
    if (!this.view.is_open) {
      effect.destroy()
      return
    }
    this.effects.set(pos_type, effect)
    effect.moveTo(EFFECT_X[pos_type % 6]!, EFFECT_Y[Math.floor(pos_type / 6)]!)
    effect.on('stopped', this, this.EndShine, effect)
    this.view.box_quality.add(effect)
    this.Shine(pos_type)
  }

  private EndShine(effect: Skeleton): void {
    effect.visible = false
    this.CreateEquipQualityEffectTimer()
  }

  /** Shows a worn piece in detail. */
  OnClickEquip(piece: MiniEquipInfo | null): void {
    if (!this.view.is_open || !piece) return
    OpenFramed('EquipPopup', [piece, true])
    SoundManager.GetInstance().PlayUISound(UISoundType.UI_MAIN_EQUIP)
  }
}

/** The animation for the piece worn there now; common pieces have none. */
function GetShine(pos_type: number): string | undefined {
  const piece = data().GetListEquipInfoClone(pos_type)
  return piece ? data().GetEquipQualityEffectAniName(piece.GetQuality()) : undefined
}
