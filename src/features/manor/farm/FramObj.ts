import { type FacadeRow, ROTATED_SKIN } from '../../../declarations/features/farm'
import { addPress, assign, Picture, UiNode } from '../../../engine'
import { SetIcon } from '../../../ui/resources/Icon'
import type { Footprint } from './FramFunc'
import { GetFarmTable, GetPartsFacadeSkin, GetSkinCreateParam } from './farm_table'
import { CreateUnlockTip, ctrl, data, HasPrice, PRESS_TIME } from './screen_parts'

const DEFAULT_ANCHOR = [0.5, 1] as const
const DEFAULT_ANGLE = 30
const TIP_GAP = 10
const MARK = { skin: 'manor_farm/tip1.png', centerX: -60, centerY: -60, depth: 1000 } satisfies Partial<Picture>
/** The share of a picture's width, on each side, that is mostly empty: a press there is meant for the part behind. */
const EMPTY_SIDE = 0.14

/** A part on the map, as the farm's state has it: its picture, grey and priced until built, and its mark for a new look. */
export class FramObj extends UiNode {
  readonly part_index: number
  readonly real_img = assign(new Picture(), { anchorX: 0.5, anchorY: 0.5 })
  private readonly img_remind = assign(new Picture(), MARK)
  private unlock_tip: UiNode | null = null

  constructor(
    private readonly row: FacadeRow,
    /** Where it stands while nobody holds it. */
    public footprint: Footprint,
    private readonly is_other_role: boolean,
  ) {
    super()
    this.part_index = row[0]
    ;[this.anchorX, this.anchorY] = GetFarmTable().parts_facade_anchor[this.part_index] ?? DEFAULT_ANCHOR
    const [kind, ...skin] = GetSkinCreateParam(this.part_index, this.GetFacade()) ?? []
    const [angle = DEFAULT_ANGLE, width, height] = kind === ROTATED_SKIN ? skin : [0]
    this.real_img.rotation = angle
    this.real_img.on('resize', this, () => this.FitPicture(width, height))
    if (!is_other_role) addPress(this.real_img, PRESS_TIME)
    this.add(this.real_img).add(this.img_remind)
    this.ShowFacade()
    this.UpdateStatus()
  }

  CanMove(): boolean {
    return this.row[2] === 1
  }

  IsPartUnlocked(): boolean {
    return data().IsPartUnlocked(this.part_index, this.is_other_role)
  }

  /** The facade that it has been given. */
  GetFacade(): number {
    return data().GetManorFarmPartsInfo(this.part_index, this.is_other_role)?.facade_index ?? this.row[1]
  }

  ShowFacade(facade_index = this.GetFacade()): void {
    SetIcon(this.real_img, GetPartsFacadeSkin(this.part_index, facade_index))
  }

  UpdateStatus(): void {
    const is_built = this.IsPartUnlocked()
    this.real_img.gray = !is_built
    this.img_remind.visible =
      is_built &&
      !this.is_other_role &&
      data()
        .GetNewFacades(this.part_index)
        .some(facade => facade > 0)
    if (!is_built && HasPrice(this.row[4])) this.unlock_tip ??= this.AddUnlockTip()
    if (this.unlock_tip) this.unlock_tip.visible = !is_built
  }

  private AddUnlockTip(): UiNode {
    const tip = CreateUnlockTip(this.is_other_role ? null : this.row[4])
    tip.centerX = 0
    tip.y = -tip.height - TIP_GAP
    if (!this.is_other_role) tip.on('tap', this, () => ctrl().OpenManorFarmBuildDialog(this.part_index))
    this.add(tip)
    return tip
  }

  /** Between two pictures it keeps the size of the last. */
  private FitPicture(own_width?: number, own_height?: number): void {
    const { real_img } = this
    const { width, height } = real_img
    if (!width) return
    this.width = own_width ?? width
    this.height = own_height ?? height
    real_img.moveTo(this.width / 2, this.height / 2)
    real_img.hitRect = { x: width * EMPTY_SIDE, y: 0, width: width * (1 - 2 * EMPTY_SIDE), height }
  }
}
