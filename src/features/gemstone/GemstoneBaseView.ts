/*
 * Shows the gem board of one owner at a time, the role or its pet, with the suits in effect below.
 * `obj_type` says whose board it is; Select changes it and redraws, and the tap handlers read it
 * when tapped, so they are bound just once. UpdateView draws holes, suits and red dots from the
 * store. Taps on holes and suits lead to other screens through the controller, and this view sends
 * no requests itself.
 */
import type { GemstoneBaseViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import {
  GemstoneBagViewType,
  type GemstoneSuitInfo,
  GemWord,
  NONE,
  ObjectType,
  SUIT_NUM,
} from '../../declarations/features/gemstones'
import type { Label, UiNode } from '../../engine'
import { StructSize } from '../../net/StructSize'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteLines, WriteWithin } from '../../ui/layout/FitText'
import { SetIcon } from '../../ui/resources/Icon'
import type { GemstoneCtrl } from './GemstoneCtrl'
import type { GemstoneData } from './GemstoneData'
import { GetGemConfig } from './records'
import { AddLight, AttrTexts, ShowDot, ShowSwitch, Word } from './screen_parts'

const { OBJ_ROLE, OBJ_PET } = ObjectType
/**
 * Holes count from 0 in the data, while the nodes of the scene count from 1: hole 0 is `board1`
 * and `btn_add1`.
 */
const HOLES = [...Array(StructSize.MAX_GEMSTONE_HOLE_NUM).keys()]
/** The width that a suit's name, pieces and effect share. */
const SUIT_WIDTH = 594
/**
 * Suit ids start at 1, like the numbers in the node names, so they are used without a shift.
 */
const SUITS = Array.from({ length: SUIT_NUM }, (_, index) => index + 1)

export interface GemstoneBaseView extends GemstoneBaseViewScene {}
/** The six holes of the role or its pet, the twelve suits, and what the worn ones do. */
export class GemstoneBaseView extends H5BaseView {
  private obj_type = OBJ_ROLE
  /** How many effects were shown last for this owner. */
  private effect_num?: number

  constructor(
    private readonly ctrl: GemstoneCtrl,
    private readonly data: GemstoneData,
  ) {
    super('GemstoneBaseView')
  }

  /** For the guide: an empty hole for which there is a gem, else the way to more gems. */
  get next_btn(): UiNode {
    const hole = HOLES.find(each => this.ctrl.GetPosCanPutRemind(this.obj_type, each))
    // Compared with undefined because hole 0 is a valid answer and would fail a plain truth test.
    return hole === undefined ? this.btn_get_gemstone : this.Comp(`btn_add${hole + 1}`)
  }

  override InitUI(): void {
    SetLabelString(this.lb_attr_title, Word(GemWord.ActiveSuits))
    WriteWithin(this.lb_no_suit, Word(GemWord.NoSuit))
    // The names are the same for both owners, so they are written once and not at each redraw.
    for (const suit_id of SUITS) WriteWithin(this.Comp(`lb_symbol${suit_id}`), this.data.GetSuitName(suit_id))
    AddLight(this.box_light, 'lit')
    AddLight(this.box_glints, 'glints')
    this.UpdateView()
  }

  override InitEvent(): void {
    const { ctrl } = this
    const { BY_POS_TYPE, BY_SUIT_ID } = GemstoneBagViewType
    for (const hole of HOLES) {
      this.Comp(`board${hole + 1}`).on('tap', this, () => this.OpenWorn(hole))
      this.Comp(`btn_add${hole + 1}`).on('tap', this, () => ctrl.OpenBagView(BY_POS_TYPE, this.obj_type, hole))
    }
    for (const suit_id of SUITS) {
      // A picker by suit looks only at the suit id, so the hole is given as NONE.
      this.Comp(`symbol${suit_id}`).on('tap', this, () => ctrl.OpenBagView(BY_SUIT_ID, this.obj_type, NONE, suit_id))
    }
    this.Tap(this.btn_role, () => this.Select(OBJ_ROLE))
    this.Tap(this.btn_pet, () => this.Select(OBJ_PET))
    this.Tap(this.btn_illustrate, () => ctrl.OpenGemstoneIllustratedView())
    this.Tap(this.btn_shop, () => ctrl.OpenShopView())
    this.Tap(this.btn_get_gemstone, () => ctrl.OpenFbView())
  }

  UpdateView(): void {
    for (const hole of HOLES) this.ShowHole(hole)
    for (const suit_id of SUITS)
      ShowDot(this.Comp(`symbol${suit_id}`).parent, this.data.GetBagGemStoneNumBySuitID(suit_id))
    this.ShowSuits()
    ShowSwitch(this.btn_role, Word(GemWord.Role), this.obj_type === OBJ_ROLE)
    ShowSwitch(this.btn_pet, Word(GemWord.Pet), this.obj_type === OBJ_PET)
    ShowDot(this.btn_role, this.ctrl.GetObjCanPutRemind(OBJ_ROLE))
    ShowDot(this.btn_pet, this.ctrl.GetObjCanPutRemind(OBJ_PET))
  }

  private ShowHole(hole: number): void {
    const gem = this.data.GetObjGemstoneList(this.obj_type)[hole]
    const config = GetGemConfig(gem)
    const board = this.Comp(`board${hole + 1}`)
    const add = this.Comp(`btn_add${hole + 1}`)
    // An entry whose `item_id` is 0 counts as an empty hole. Board and add button exclude each
    // other, so one of them is shown.
    board.visible = !!gem?.item_id
    add.visible = !board.visible
    SetIcon(board.child('stars'), config ? `res/icon/gemstone/star${config.star}.png` : '')
    SetIcon(this.Comp(`icon_symbol${hole + 1}`), config ? this.data.GetBoardSymbolIcon(config.suit_id, hole) : '')
    ShowDot(add, this.ctrl.GetPosCanPutRemind(this.obj_type, hole))
  }

  private ShowSuits(): void {
    const suits = this.data.GetObjGemstoneSuitInfo(this.obj_type)
    // Sorts a copy, because sorting works in place and the last entry of the store's own order is
    // needed further down. Higher suit ids come first, then more stars, then the lower effect
    // index; entries without an effect are dropped so that they leave no gap in the rows.
    const lines = [...suits]
      .sort((a, b) => b.suit_id - a.suit_id || b.star - a.star || a.suit_index - b.suit_index)
      .map(suit => this.GetSuitLine(suit))
      .filter(line => line.length)
    for (const [place, row] of this.box_suits.children.entries()) {
      const [name, num, effect] = row.children as [Label, Label, Label]
      for (const [part, label] of [name, num].entries()) SetLabelString(label, lines[place]?.[part] ?? '')
      // The effect gets what the other two leave: 150 and 60 make it 384. Both texts must be set
      // before their widths are read, and the width must be set before the effect is broken into
      // lines.
      effect.width = SUIT_WIDTH - name.width - num.width
      WriteLines(effect, lines[place]?.[2] ?? '')
    }
    this.lb_no_suit.visible = !lines.length

    // The store keeps the effect of the most pieces last.
    const best = suits.at(-1)
    SetIcon(this.img_sign, best ? this.data.GetBoardSymbolIcon(best.suit_id, 0) : '')
    this.box_light.visible = !!best
    // Flares only when the number of effects grows: from two to three it does, from three to two
    // it doesn't. Without an earlier count the number is compared with itself, so a first drawing
    // stays calm. The count is stored after the comparison.
    if (suits.length > (this.effect_num ?? suits.length)) AddLight(this.box_glints, 'flare')
    this.effect_num = suits.length
  }

  /** Name, pieces and effect. */
  private GetSuitLine({ suit_id, star, suit_index }: GemstoneSuitInfo): string[] {
    const effect = this.data.GetGemstoneSuitConfig(suit_id, star)[suit_index]
    if (!effect) return []
    // An effect with an attribute is told by its first one; without any, the text of its skill is
    // used.
    const [pieces, skill_id, [attr]] = effect
    return [
      Word(GemWord.SuitName, star, this.data.GetSuitName(suit_id)),
      Word(GemWord.SuitPieces, pieces),
      attr ? Word(GemWord.SuitAttr, ...AttrTexts(attr)) : this.data.GetSkillText(skill_id, star),
    ]
  }

  private Select(obj_type: ObjectType): void {
    this.obj_type = obj_type
    // The counts of two owners can't be compared: going from a role with one effect to a pet with
    // three would flare though nothing was gained.
    this.effect_num = undefined
    this.UpdateView()
  }

  private OpenWorn(hole: number): void {
    const gem = this.data.GetObjGemstoneList(this.obj_type)[hole]
    // A tap on a hole whose entry has no gem config opens nothing.
    if (gem && GetGemConfig(gem)) this.ctrl.OpenGemstoneInfoView(this.obj_type, hole, gem)
  }
}
