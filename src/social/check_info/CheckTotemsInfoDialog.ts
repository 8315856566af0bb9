import type { CheckTotemsInfoDialogScene } from '../../../generated/scenes'
import { Lan } from '../../core/text/Language'
import { SetLabelStringEx } from '../../core/text/TextMarkup'
import { CheckWord, RoleInfoFunctionType } from '../../declarations/features/inspection'
import { PublicClass } from '../../declarations/PublicClass'
import { GetItemConfig } from '../../role/ItemConfig'
import { ShowQualityName } from '../../ui/QualityName'
import { SetIcon } from '../../ui/resources/Icon'
import type { CheckInfoData } from './CheckInfoData'
import { GetSlotLook } from './card_looks'
import { InspectionDialog, type OfCard } from './InspectionDialog'
import type { TotemsInfo } from './records'
import { GroupTotems } from './summaries'

const NAME_SIZE = 28
const GROUP_SIZE = 26
/** Rows of the scene, whatever the table holds. */
const GROUPS = 3

const totems = () => PublicClass.TotemsCtrl.GetInstance().GetData()
const ItemOf = (totems_id: number) => GetItemConfig(totems().GetTotemsItemId(totems_id) ?? 0)

export interface CheckTotemsInfoDialog extends CheckTotemsInfoDialogScene {}
/** The totem that another player wears, and what that player's three colors of totems give. */
export class CheckTotemsInfoDialog extends InspectionDialog<OfCard<TotemsInfo>> {
  constructor(data: CheckInfoData) {
    super('CheckTotemsInfoDialog', data)
  }

  override InitUI(): void {
    this.Write(this.effect_title_lab, CheckWord.TotemEffects)
    this.Write(this.level_title_lab, CheckWord.TotemGroups)
  }

  protected override UpdateView(): void {
    this.UpdateTotemsView()
    this.UpdateTotemsLevelView()
  }

  private UpdateTotemsView(): void {
    const { card } = this.subject
    const look = GetSlotLook(card, RoleInfoFunctionType.RIFT_TOTEMS)
    const item = ItemOf(card.totems_id)
    this.Write(this.func_level_lab, CheckWord.TotemLevel, card.totems_level)
    if (!look || !item) return
    this.function_bg.skin = look.frame
    SetIcon(this.function_icon, look.icon)
    ShowQualityName(this.func_name_lab, item.quality ?? 0, NAME_SIZE, item.name)
    const by_level = totems().GetTotemsSkillConfig(totems().GetTotemsSkillId(card.totems_id)) ?? []
    const values = by_level[Math.max(0, Math.min(card.totems_level, by_level.length) - 1)]
    if (values)
      SetLabelStringEx(this.effect_lab, this.m_data.GetWords(CheckWord.TotemEffect, Lan(item.desc ?? '', ...values)))
  }

  private UpdateTotemsLevelView(): void {
    const groups = GroupTotems(this.subject.totems_level_list, totems_id => ItemOf(totems_id)?.quality)
    const suits = totems().GetBasicConfig('totems_suit')
    for (let i = 0; i < GROUPS; i++) {
      const { quality = 0, level = 0, is_active = false } = groups[i] ?? {}
      const suit = is_active && suits[i]
      const [base = 0, step = 0] = suit ? suit.add_attr : []
      const gain = suit
        ? `${(base + Math.floor(level / suit.each_level) * step).toFixed(2)}%${suit.attr_name}`
        : this.m_data.GetWords(CheckWord.GroupInactive)
      const total = this.m_data.GetWords(CheckWord.GroupLevel, suit ? level : 0)
      ShowQualityName(this.Comp(`level_lab${i}`), quality, GROUP_SIZE, total, true)
      ShowQualityName(this.Comp(`attr_lab${i}`), quality, GROUP_SIZE, gain, true)
    }
  }
}
