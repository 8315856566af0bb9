import { UISoundType } from '../core/SoundManager'
import { Global } from '../declarations/Global'
import { IconType } from '../declarations/IconType'
import { PublicClass } from '../declarations/PublicClass'
import { assign, type Picture } from '../engine'
import { OnTap } from '../ui/OnTap'
import { SetIcon } from '../ui/resources/Icon'
import { HubPart } from './Hub'
import { IsPayHidden } from './MainIcons'

type Call = (() => void) | null | undefined
interface Entry {
  icon_type: IconType
  caller: unknown
  click_func: Call
  add_complete_callback: Call
}

/** Where a red dot sits, if not in the corner. */
type Place = [remind_pos?: readonly [number, number] | null, deltal_pos?: readonly [number, number] | null]

/** As many as can run at once. */
const SLOTS = 10
/** More than these close up and shrink, so that none leaves the screen. */
const ROOMY = 7
const CROWDED = { first_x: 700, width: 730 }
const FIRST_X = 643
const STEP = 100
const CENTER_Y = 163
const SIZE = 84
const GAP = 6
const BAR_MARGIN = 60
/** In the table of icons: shown by its feature, not by its level. */
const MANUALLY = 4

const PAID = [
  IconType.Giftpackage,
  IconType.NewPlayer,
  IconType.ChareGift,
  IconType.KaifuActivity,
  IconType.TimeLimitGift,
  IconType.ContinuousCharge,
]

/** Icons that features show while something of theirs runs, from right to left as they came. */
export class ActivityBar extends HubPart {
  /** Until the hub is up, icons wait. */
  is_ready = false
  private icons: { icon_type: IconType; slot: Picture }[] = []
  private waiting: Entry[] = []

  AddIcon(icon_type: IconType, caller?: unknown, click_func?: Call, add_complete_callback?: Call): void {
    if (PAID.includes(icon_type) && IsPayHidden()) return
    const entry = { icon_type, caller, click_func, add_complete_callback }
    if (this.is_ready) this.Place(entry)
    else this.waiting.push(entry)
  }

  RemoveIcon(icon_type: IconType): void {
    this.waiting = this.waiting.filter(entry => entry.icon_type !== icon_type)
    const slot = this.GetActivityIcon(icon_type)
    if (!slot) return
    // The next icon in this place starts without the dots and labels of this one.
    for (const child of [...slot.children]) child.destroy()
    SetIcon(slot, '')
    slot.off('tap')
    slot.name = ''
    slot.visible = false
    this.icons = this.icons.filter(icon => icon.slot !== slot)
    this.Arrange()
  }

  GetActivityIcon(icon_type: IconType): Picture | null {
    return this.icons.find(icon => icon.icon_type === icon_type)?.slot ?? null
  }

  ShowActivityIconRemind(icon_type: IconType, state: boolean | number, ...place: Place): void {
    const slot = this.GetActivityIcon(icon_type)
    if (slot) PublicClass.FunctionRemindCtrl.GetInstance().ShowRemind(slot, state, place[0], place[1], 'mini_main_icon')
  }

  /** Whoever came too early gets its place now. */
  UpdateActivityBG(): void {
    for (const entry of this.waiting.splice(0)) this.Place(entry)
    this.Arrange()
  }

  /** For the next login, at which the features bring their icons again. */
  Empty(): void {
    for (const { icon_type } of this.icons) this.RemoveIcon(icon_type)
    this.Clear()
  }

  override Clear(): void {
    super.Clear()
    this.icons = []
    this.waiting = []
    this.is_ready = false
  }

  private Place({ icon_type, caller, click_func, add_complete_callback }: Entry): void {
    const config = PublicClass.IconManagerCtrl.GetInstance().GetIconConfig(icon_type)
    if (this.icons.length === SLOTS || this.GetActivityIcon(icon_type) || config?.open_type !== MANUALLY) return
    const slots = Array.from({ length: SLOTS }, (_, i) => this.Comp(`icon_activity_${i}`))
    const slot = slots.find(free => !this.icons.some(icon => icon.slot === free))!
    assign(slot, {
      name: String(icon_type),
      width: SIZE,
      height: SIZE,
      anchorX: 0.5,
      anchorY: 0.5,
      visible: true,
    })
    const theme =
      icon_type === IconType.ThemeActivity ? PublicClass.ActivityThemeCtrl.GetInstance().GetCurMainUIIcon() : null
    SetIcon(slot, theme ?? config.icon_res_name)
    if (click_func) OnTap(slot, () => click_func.call(caller), UISoundType.UI_MIAN_ACTIVITY)
    this.icons.push({ icon_type, slot })
    this.Arrange()
    add_complete_callback?.call(caller)
  }

  private Arrange(): void {
    const { activity_bg } = this.view
    const count = this.icons.length
    const step = count > ROOMY ? CROWDED.width / count : STEP
    const first_x = count > ROOMY ? CROWDED.first_x : FIRST_X
    for (const [i, { slot }] of this.icons.entries())
      slot.moveTo(first_x - step * i, CENTER_Y).scaleTo(Math.min(1, step / (SIZE + GAP)))
    activity_bg.visible = count > 0
    activity_bg.width = count && count * step + BAR_MARGIN
    // On a phone it comes out of the screen's edge.
    if (Global.FIT_HEIGHT) activity_bg.x = first_x + (step + BAR_MARGIN) / 2
  }
}
