/*
 * Shows the details of a single gem and offers what can be done with it. Everything starts from
 * place, a tuple of object type, hole, gem and item key, which SetSubData must set before InitUI
 * and InitEvent read it. InitUI finds the gem's config once and passes it to the attribute, suit
 * and button parts. A button hands its task to the controller and then closes the view.
 */
import type { GemstoneInfoViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { GemstoneBagViewType, GemstoneOptType, GemWord } from '../../declarations/features/gemstones'
import { PublicClass } from '../../declarations/PublicClass'
import { inks } from '../../declarations/presentation'
import type { UiNode } from '../../engine'
import type { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteLines, WriteWithin } from '../../ui/layout/FitText'
import { ShowQualityName } from '../../ui/QualityName'
import { SetIcon } from '../../ui/resources/Icon'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import type { GemstoneCtrl } from './GemstoneCtrl'
import type { GemstoneData } from './GemstoneData'
import { type GemstoneConfig, type GemstonePlace, GetGemConfig, ReadRandAttr } from './records'
import { AttrTexts, Word } from './screen_parts'

/**
 * Indexed by the slot of the random attribute, so the order must match that of the two labels.
 */
const NO_RAND_ATTR = [GemWord.NoRandAttr1, GemWord.NoRandAttr2]

export interface GemstoneInfoView extends GemstoneInfoViewScene {}
/** One gem with its attributes and its suit. Its buttons depend on where it is. */
export class GemstoneInfoView extends H5BaseView {
  private place!: GemstonePlace

  constructor(
    private readonly ctrl: GemstoneCtrl,
    private readonly data: GemstoneData,
  ) {
    super('GemstoneInfoView')
  }

  SetSubData(place: GemstonePlace): void {
    this.place = place
  }

  override InitUI(): void {
    const [, , gem] = this.place
    const config = GetGemConfig(gem)
    // Without a config there is no name, star or suit to show, so every part is left unfilled.
    if (!config) return
    SetLabelString(this.lbl_title1, Word(GemWord.BaseTitle))
    SetLabelString(this.lbl_title2, Word(GemWord.RandTitle))
    SetLabelString(this.lbl_title3, Word(GemWord.SuitTitle))
    PublicClass.GridPoolManager.GetInstance().ShowItem(this, this.box_item, gem)
    ShowQualityName(this.lbl_gemstone_name, config.quality, 28, config.name)
    this.ShowAttrs(gem, config)
    this.ShowSuit(config)
    this.ShowButtons(config)
  }

  override InitEvent(): void {
    const { ctrl, place } = this
    // Read once at binding: a later SetSubData would not reach the handlers made here.
    const [obj_type, hole] = place
    // Runs the action and then closes the view. While a request is waiting, a tap on any button
    // but btn_replace does nothing and the view stays open.
    const TapAndClose = (button: UiNode, run: () => void) =>
      this.Tap(button, () => {
        // Only the choice of another gem needs no answer to the last request.
        if (ctrl.is_waiting && button !== this.btn_replace) return
        run()
        this.CloseView()
      })
    TapAndClose(this.btn_wash, () => ctrl.OpenGemstoneResetView(...place))
    TapAndClose(this.btn_put_or_off, () =>
      ctrl.CSGemstoneOperateReq(GemstoneOptType.OT_TAKE_OFF_GEMSTONE, obj_type, hole),
    )
    TapAndClose(this.btn_replace, () => ctrl.OpenBagView(GemstoneBagViewType.BY_POS_TYPE, obj_type, hole))
  }

  private ShowAttrs(gem: ItemCommonInfo, { pos_type, star }: GemstoneConfig): void {
    const attrs = PublicClass.CommonAttrUtil.GetInstance()
    // Stars count from 1 and the table from 0, so a gem of 4 stars reads index 3.
    const [base_id, base_value] = this.data.GetGemstoneBaseAttr(pos_type, star - 1)
    SetLabelString(this.attr_name0, Word(GemWord.BaseAttrName, attrs.GetAttrName3(base_id)))
    SetLabelString(this.attr_value0, attrs.GetAttrValueShowStr(base_id, base_value))
    for (const [index_pos, label] of [this.rand_attr0, this.rand_attr1].entries()) {
      const [attr_id, value] = ReadRandAttr(index_pos, gem)
      // Attribute id 0 is valid, but a value of 0 marks the slot as empty.
      const is_there = attr_id >= 0 && value > 0
      // Worked out for an empty slot as well, but written only beside an attribute that is there.
      const max = attrs.GetAttrValueShowStr(attr_id, this.data.GetRandAttrConfig(attr_id, star - 1)[1])
      WriteWithin(
        label,
        is_there ? Word(GemWord.RandAttr, ...AttrTexts([attr_id, value]), max) : Word(NO_RAND_ATTR[index_pos]!),
      )
      label.color = is_there ? inks.good : inks.second
    }
  }

  private ShowSuit({ suit_id, star, pos_type }: GemstoneConfig): void {
    const { data } = this
    const suit_name = data.GetSuitNameBySuitId(suit_id)
    // Counts pieces of this star or higher on the same object. A negative object type has no worn
    // list, so the count is then 0.
    const worn = data.GetWearSuitNumOverStar(this.place[0], suit_id, star)
    SetIcon(this.img_suit, data.GetBoardSymbolIcon(suit_id, pos_type))
    WriteWithin(this.lbl_suit_type, Word(GemWord.SuitOfGem, suit_name))
    WriteWithin(this.lbl_suit_num, Word(GemWord.SuitCount, suit_name, star, worn))
    // Each config row takes the child node at the same index, and rows beyond the nodes are not
    // shown. Only the first attribute of a row is read.
    for (const [index, [pieces, skill_id, [attr]]] of data.GetGemstoneSuitConfig(suit_id, star).entries()) {
      const row = this.box_effects.children[index]
      if (!row) break
      // All rows share this one label, so it holds the text of the last row with a skill.
      if (skill_id > 0) WriteLines(this.lbl_skill_info, data.GetSkillText(skill_id, star))
      const skill_name = data.GetGemstoneSkillDesc(skill_id).name ?? ''
      WriteInRow(
        row,
        'effect',
        skill_id > 0 ? Word(GemWord.SkillEffect, skill_name) : Word(GemWord.SuitAttr, ...AttrTexts(attr ?? [])),
      )
      // The count is compared with each row by itself: with 3 worn, a row for 2 pieces is met and
      // one for 4 is not.
      const status = row.child('status')
      WriteWithin(status, worn >= pieces ? Word(GemWord.EffectMet) : Word(GemWord.EffectUnmet, pieces))
      status.color = worn >= pieces ? inks.good : inks.first
    }
  }

  private ShowButtons({ level }: GemstoneConfig): void {
    const [obj_type, , , item_key] = this.place
    this.box_btn.visible = obj_type >= 0
    // With the buttons hidden, the parent is given their top edge as the new height, if it has an
    // UpdateSize.
    if (obj_type < 0) this.parent_view?.UpdateSize?.(null, this.box_btn.y)
    // A negative item_key brings up replacing and taking off, which work on the hole. Any other
    // key leaves only the wash button.
    this.btn_replace.visible = this.btn_put_or_off.visible = item_key < 0
    // Level 2 is the first that can be washed. At level 1 the button stays in sight, disabled and
    // with another word.
    this.btn_wash.disabled = level <= 1
    WriteInRow(this.btn_wash, 'text', Word(level <= 1 ? GemWord.CannotWash : GemWord.Wash))
    WriteInRow(this.btn_replace, 'text', Word(GemWord.Replace))
    WriteInRow(this.btn_put_or_off, 'text', Word(GemWord.TakeOff))
  }
}
