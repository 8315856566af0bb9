import type { CheckStarStoneInfoDialogScene } from '../../../generated/scenes'
import { CheckWord, RoleInfoFunctionType } from '../../declarations/features/inspection'
import type { CheckInfoData } from './CheckInfoData'
import { GetSlotLook } from './card_looks'
import { type AttrWords, InspectionDialog, type OfCard } from './InspectionDialog'
import type { GainsInfo } from './records'
import { ListGains } from './summaries'

export interface CheckStarStoneInfoDialog extends CheckStarStoneInfoDialogScene {}
/** What another player's star map gives. */
export class CheckStarStoneInfoDialog extends InspectionDialog<OfCard<GainsInfo>> {
  constructor(data: CheckInfoData) {
    super('CheckStarStoneInfoDialog', data)
  }

  protected override UpdateView(): void {
    const { card, attr_sec, attr_per } = this.subject
    this.function_bg.skin = GetSlotLook(card, RoleInfoFunctionType.RIFT_STAR_STONE)?.frame ?? ''
    this.Write(this.func_name_lab, CheckWord.StarStone)
    const words: AttrWords = [CheckWord.StarAttrName, CheckWord.StarAttrValue, 'GetAttrName2']
    this.ShowAttrs(this.attr_list, ListGains(attr_sec, attr_per), words, this.none_lab)
    this.EndAt(this.FitWell(this.attr_list))
  }
}
