import type { CheckHuntingInfoDialogScene } from '../../../generated/scenes'
import { CheckWord } from '../../declarations/features/inspection'
import type { CheckInfoData } from './CheckInfoData'
import { type AttrWords, InspectionDialog, type OfCard } from './InspectionDialog'
import type { HuntingInfo } from './records'
import { ListGains } from './summaries'

const GAP = 16

export interface CheckHuntingInfoDialog extends CheckHuntingInfoDialogScene {}
/** What another player's kept animals and codex give. */
export class CheckHuntingInfoDialog extends InspectionDialog<OfCard<HuntingInfo>> {
  constructor(data: CheckInfoData) {
    super('CheckHuntingInfoDialog', data)
  }

  protected override UpdateView(): void {
    const { card, animal, illustrate } = this.subject
    this.Write(this.func_name_lab0, CheckWord.Room)
    this.Write(this.func_level_lab0, CheckWord.RoomLevel, card.hunting_room_level + 1)
    this.Write(this.func_name_lab1, CheckWord.Codex)
    const words: AttrWords = [CheckWord.HuntAttrName, CheckWord.HuntAttrValue, 'GetAttrName2']
    for (const [i, { attr_sec, attr_per }] of [animal, illustrate].entries())
      this.ShowAttrs(this.Comp(`attr_list${i}`), ListGains(attr_sec, attr_per), words, this.Comp(`none_lab${i}`))
    this.box_codex.y = this.FitWell(this.attr_list0) + GAP
    this.EndAt(this.box_codex.y + this.FitWell(this.attr_list1))
  }
}
