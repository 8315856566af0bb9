import type {
  AttrCompareDialogScene,
  CheckFunctionInfoDialogScene,
  CheckHuntingInfoDialogScene,
  CheckInfoDialogScene,
  CheckPetInfoDialogScene,
  CheckStarStoneInfoDialogScene,
  CheckTotemsInfoDialogScene,
} from '../../../generated/scenes'
import { UISoundType } from '../../core/SoundManager'
import { ConfigDialogDepth } from '../../declarations/depths'
import type { CheckWord } from '../../declarations/features/inspection'
import { type Cell, Handler, type Label, type List, type UiNode } from '../../engine'
import type { AttrPair } from '../../role/attr_sums'
import { CommonAttrUtil } from '../../role/CommonAttrUtil'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { WriteMarked } from '../../ui/layout/FitText'
import type { CheckInfoData } from './CheckInfoData'
import type { CheckRoleInfo } from './records'

/** An answer about a feature, with the card that tells which mount, totem or pet it is. */
export type OfCard<Info> = Info & { card: CheckRoleInfo }

type AttrCell = Cell<AttrPair> & { name_lab: Label; value_lab: Label }

/** The words of a row of attributes, and which form of their names it takes. */
export type AttrWords = [name: CheckWord, value: CheckWord, form?: 'GetAttrName' | 'GetAttrName2']

/** How high a list of attributes is: two rows at least, five at most. */
const [LEAST, MOST] = [72, 180]
const FOOT = 46

type Scenes =
  | AttrCompareDialogScene
  | CheckFunctionInfoDialogScene
  | CheckHuntingInfoDialogScene
  | CheckInfoDialogScene
  | CheckPetInfoDialogScene
  | CheckStarStoneInfoDialogScene
  | CheckTotemsInfoDialogScene

/** What the card and the dialogs above it share: each shows one record, and another in its place when asked to. */
export abstract class InspectionDialog<Subject> extends H5BaseDialog {
  declare close_btn: Scenes['close_btn']
  protected subject!: Subject

  constructor(
    scene_name: string,
    protected readonly m_data: CheckInfoData,
  ) {
    super(scene_name)
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  Show(subject: Subject): void {
    this.subject = subject
    if (this.is_open) this.UpdateView()
    else this.OpenDialog()
  }

  override InitEvent(): void {
    this.Tap(this.close_btn, () => this.CloseDialog(), UISoundType.UI_COMMON_VIEW)
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  protected abstract UpdateView(): void

  protected Write(label: Label, word: CheckWord, ...args: unknown[]): void {
    WriteMarked(label, this.m_data.GetWords(word, ...args))
  }

  /** Makes the well round a list as high as its rows. Gives the height at which it ends. */
  protected FitWell(list: List): number {
    const well = list.parent!
    list.height = Math.min(MOST, Math.max(LEAST, list.length))
    well.height = list.height + 2 * list.y
    return well.y + well.height
  }

  /** The dialog ends so far down. */
  protected EndAt(y: number): void {
    this.height = y + FOOT
    this.CenterDialog()
  }

  /** `none` stands in for an empty list. */
  protected ShowAttrs(
    list: List,
    attrs: AttrPair[],
    [name, value, form = 'GetAttrName']: AttrWords,
    none?: UiNode,
  ): void {
    const util = CommonAttrUtil.GetInstance()
    list.render = new Handler(this, ({ item, name_lab, value_lab }: AttrCell) => {
      this.Write(name_lab, name, util[form](item[0]))
      this.Write(value_lab, value, util.GetAttrValueShowStr(...item))
    })
    list.items = attrs
    if (none) none.visible = attrs.length === 0
  }
}
