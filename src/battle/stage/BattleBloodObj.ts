import { assign, type Picture } from '../../engine'
import { MaskProgress } from '../../ui/widgets/MaskProgress'

/** Whose hit points a bar shows. */
export interface BloodOwner {
  IsMy(): boolean
  GetCurHP(): number
  GetMaxHP(): number
}

const WIDTH = 180
const HEIGHT = 30
const BORDER = 4
const SCALE = 0.5
/** Of the mask's opacity, a frame. */
const FADE = 0.05

/** A fighter's health: what a blow took stays yellow for a moment, and the rest flashes white. */
export class BattleBloodObj extends MaskProgress {
  private owner: BloodOwner | null = null
  private flash_alpha = 0

  constructor() {
    super('')
  }

  /** Full and hidden until the owner's health is shown for the first time. */
  InitBoard(owner: BloodOwner): void {
    this.owner = owner
    this.visible = false
    assign<Picture>(this, { anchorX: 0.5, anchorY: 1 })
    this.scaleTo(SCALE)
    this.bg_skin = 'rsl_img/blood_bg.png'
    this.progress_skin = `rsl_img/blood_${owner.IsMy() ? 'blue' : 'red'}.png`
    this.mask_skin = 'rsl_img/blood_white.png'
    this.undue_skin = 'rsl_img/blood_yellow.png'
    this.border_size = { bg_left: BORDER, bg_right: BORDER, bg_top: BORDER, bg_bottom: BORDER }
    this.SetSize(WIDTH, HEIGHT, false)
    this.SetValueDirectly(1)
    this.ShowFlash(0)
  }

  UpdateOwnerHp(): void {
    if (!this.owner) return
    const max_hp = this.owner.GetMaxHP()
    this.visible = true
    this.SetValueDirectly(max_hp > 0 ? this.owner.GetCurHP() / max_hp : 1)
  }

  FlashWhite(): void {
    this.ShowFlash(1)
  }

  /** Every frame. */
  Update(): void {
    if (this.flash_alpha > 0) this.ShowFlash(this.flash_alpha - FADE)
  }

  override Reset(): void {
    this.owner = null
    this.visible = false
    this.ShowFlash(0)
    super.Reset()
  }

  private ShowFlash(alpha: number): void {
    // Twenty steps of a twentieth don't end exactly at 0.
    this.flash_alpha = alpha < FADE / 2 ? 0 : alpha
    this.VisibleMask(this.flash_alpha > 0)
    this.ChangeMaskAlpha(this.flash_alpha)
  }
}
