/*
 * Shows one owned rare beast and lets the player raise it or send it to fight. `SetSubData`
 * supplies the id, and `UpdateView` works out the beast's next step once with `GetBeastStep` and
 * passes it to `ShowSkill`, `ShowLevel` and `ShowStep`, so the three agree. The buttons only send
 * requests; the screen changes when `UpdateView` runs again on the stored data. `shown_level`
 * carries over between draws, so that a rise in level can be told from a plain redraw.
 */
import type { RareBeastInfoViewScene } from '../../../../../generated/scenes'
import { SetLabelString } from '../../../../core/text/LabelStyle'
import { Caption } from '../../../../declarations/captions'
import { HUNTING_OPT_TYPE as Op } from '../../../../declarations/features/hunting'
import { GetBeastAttrs, LodgeWord } from '../../../../declarations/features/lodge'
import { ItemCommonInfo } from '../../../../role/ItemCommonInfo'
import { H5BaseView } from '../../../../ui/base/H5BaseView'
import { WriteLines, WriteWithin } from '../../../../ui/layout/FitText'
import { ShowQualityName } from '../../../../ui/QualityName'
import { SetButtonTextIcon, SetIcon } from '../../../../ui/resources/Icon'
import { ShowDot } from '../../../../ui/ShowDot'
import { Toast } from '../../../../ui/Toast'
import { ShowAttrRow } from '../../../../ui/widgets/AttrRows'
import { ShowCost } from '../../../../ui/widgets/CostLine'
import { Glow } from '../../../../ui/widgets/Glow'
import { ShowRewards } from '../../../../ui/widgets/rewards/RewardCells'
import { ShowReady } from '../../../../ui/widgets/ShowReady'
import { Request } from '../../ProtocalHunting'
import { cells, DescribeAttr, data } from '../../screen_parts'
import { type AnimalConfig, GetPetConfig } from '../../tables'
import { GetShare, GetStarsSkin, Say } from '../parts'
import { type BeastStep, GetBeastStep } from './beast_steps'

const NAME_SIZE = 28
const COST_SCALE = 0.8

export interface RareBeastInfoView extends RareBeastInfoViewScene {}

/** One rare beast: its skill, what it lends, and its next level. */
export class RareBeastInfoView extends H5BaseView {
  private id = 0
  /**
   * No level exceeds infinity, so the first draw does not glow. From then on it holds the level
   * drawn last.
   */
  private shown_level = Number.POSITIVE_INFINITY
  private readonly glow = new Glow()

  constructor() {
    super('RareBeastInfoView')
  }

  SetSubData(id = 0): void {
    this.id = id
  }

  override InitUI(): void {
    this.add(this.glow)
    WriteWithin(this.lbl_attrs, Say(LodgeWord.BeastAttrs))
    WriteWithin(this.lbl_attrs_note, Say(LodgeWord.BeastAttrsNote))
    WriteWithin(this.lbl_top, Say(LodgeWord.ToolAtTop))
    // Bound just once, because `Deploy` looks up the hole at the moment of the tap.
    this.Tap(this.btn_fight, this.Deploy)
    this.UpdateView()
  }

  UpdateView(): void {
    const [beast, config] = [data().GetRareBeastByID(this.id), GetPetConfig(this.id)]
    // Without an owned beast or its config nothing is drawn, and the screen stays as it was.
    if (!beast || !config) return
    const step = GetBeastStep(beast)
    const is_fighting = data().rare_beast_fight_list.includes(this.id)
    cells().ShowItem(this, this.box_beast, ItemCommonInfo.CreateItemInfo(this.id, 0))
    // Levels are stored from 0 and shown from 1, so a stored 0 reads "Lv1".
    ShowQualityName(this.lbl_name, config.quality, NAME_SIZE, `${config.name} Lv${beast.level + 1}`)
    SetIcon(this.img_stars, GetStarsSkin(beast.star))
    WriteWithin(this.lbl_fight, Say(is_fighting ? LodgeWord.Withdraw : LodgeWord.Deploy))
    this.ShowSkill(step)
    this.ShowLevel(config, beast.level, step)
    this.ShowStep(step)
  }

  private ShowSkill({ skill_level }: BeastStep): void {
    const { name = '', desc = '', icon } = data().GetMyRareBeastSkillInfo(this.id) ?? {}
    SetIcon(this.img_skill, icon)
    WriteWithin(this.lbl_skill, name)
    WriteWithin(this.lbl_skill_level, Say(LodgeWord.SkillLevel, skill_level + 1))
    WriteLines(this.lbl_skill_desc, desc)
  }

  private ShowLevel(config: AnimalConfig, level: number, { cap, is_top }: BeastStep): void {
    for (const [line, attr] of GetBeastAttrs(config, level).entries()) {
      // The scene must have a row for each attribute that `GetBeastAttrs` returns. A negative type
      // hides its row.
      const row = this.box_attrs.children[line]!
      row.visible = attr[0] >= 0
      ShowAttrRow(row, attr)
    }
    // Compared before `shown_level` is overwritten below, or no rise would ever be seen.
    if (level > this.shown_level) this.glow.OverAll(this.box_attrs)
    this.shown_level = level

    const marks = this.box_marks.children
    // Places the marks so that the last one reads `cap`. With 6 marks and a cap of 10, the first
    // is 5 and they run from 5 to 10; a stored level of 6 is shown as 7, so the bar gets 2 out of
    // 5.
    const first = cap - marks.length + 1
    for (const [place, mark] of marks.entries()) SetLabelString(mark, first + place)
    this.bar_level.value = GetShare(level + 1 - first, marks.length - 1)
    // The preview alternates between the first two attributes by the parity of the level. At a
    // stored level of 3 it takes the second one from the values of level 4, which the caption
    // shows as level 5.
    const [type, value] = GetBeastAttrs(config, level + 1)[level % 2]!
    WriteWithin(this.lbl_next, is_top ? '' : Say(LodgeWord.AtLevel, level + 2))
    WriteWithin(this.lbl_gain, is_top ? '' : DescribeAttr({ type, value }).join(' +'))
  }

  private ShowStep({ is_break, is_top, is_ready, item_id, held, need }: BeastStep): void {
    this.lbl_top.visible = is_top
    this.box_step.visible = !is_top
    // At the top no step is left, so the cost and the button keep their last state inside the
    // hidden part.
    if (is_top) return
    ShowRewards(this, this.box_cost_item, [[item_id, 0]], { scale: COST_SCALE })
    this.box_break.visible = is_break
    this.box_chips.visible = !is_break
    if (is_break) ShowCost(this.box_break, item_id, need)
    this.bar_chips.value = GetShare(held, need)
    WriteWithin(this.lbl_chips, `${held}/${need}`)
    SetButtonTextIcon(this.btn_upgrade, is_break ? Caption.BreakThrough : Caption.Upgrade)
    ShowDot(this.btn_upgrade, is_ready)
    ShowReady(this.btn_upgrade, is_ready)
    const name = ItemCommonInfo.GetItemNameById(item_id)
    // The handler keeps the values of this draw, so it has to be bound anew with each update. When
    // goods are short, the message names the gap: 3 held of 10 needed gives 7.
    this.Tap(this.btn_upgrade, () => {
      if (is_ready)
        this.SendOnce(() => Request(is_break ? Op.OT_RARE_BEAST_UPGRADE_STAR : Op.OT_RARE_BEAST_UPGRADE, this.id))
      else Toast(Say(LodgeWord.NoBeastGoods, is_break ? name : Say(LodgeWord.Chips, name), need - held))
    })
  }

  private Deploy(): void {
    // A beast that already fights gets its own hole back, so it can be withdrawn even when all
    // holes are taken. Only a beast that is not deployed can get -1.
    const hole = data().GetRareBeastTargetHole(this.id)
    if (hole < 0) Toast(Say(LodgeWord.HolesFull))
    else {
      // The same request takes it out again.
      this.SendOnce(() => {
        Request(Op.OT_RARE_BEAST_FIGHT, hole, this.id)
        this.CloseView()
      })
    }
  }
}
