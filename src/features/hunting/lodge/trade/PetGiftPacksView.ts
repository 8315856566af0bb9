/*
 * Lists the daily packs, each known by its row number in the config. That number leads to the
 * rewards, the charge plan and the flag that tells whether the pack was taken, so the three must
 * keep the same order. Free packs are requested from the hunting protocol, while paid ones go
 * through the recharge controller.
 */
import type { PetGiftPacksViewScene } from '../../../../../generated/scenes'
import { CHARGE_PLAN_TYPE } from '../../../../declarations/charge'
import { HUNTING_OPT_TYPE } from '../../../../declarations/features/hunting'
import { LodgeWord } from '../../../../declarations/features/lodge'
import { PublicClass } from '../../../../declarations/PublicClass'
import { type Cell, Handler } from '../../../../engine'
import { H5BaseView } from '../../../../ui/base/H5BaseView'
import { Toast } from '../../../../ui/Toast'
import { type RewardRow, ShowRewardRow } from '../../../../ui/widgets/rewards/RewardRow'
import { Request } from '../../ProtocalHunting'
import { data } from '../../screen_parts'
import { GetBasicConfig } from '../../tables'
import { CountToMidnight, Say } from '../parts'

/** Of the daily packs in the main window. */
const WORD_REFRESH = 7

const recharge = () => PublicClass.ChongZhiCtrl.GetInstance()

export interface PetGiftPacksView extends PetGiftPacksViewScene {}

/** Supplies, one of each a day. */
export class PetGiftPacksView extends H5BaseView {
  constructor() {
    super('PetGiftPacksView')
  }

  override InitUI(): void {
    const packs = PublicClass.GiftPackageCtrl.GetInstance().GetData()
    // The countdown fills {p0}, and the words after it are borrowed from the gift package data.
    CountToMidnight(this.lab_refresh_time, `{p0}${packs.GetWords(WORD_REFRESH)}`)
    this.gift_packs_list.render = new Handler(this, this.ShowPack)
    this.UpdateView()
  }

  UpdateView(): void {
    // The items are bare indices, so three packs give 0, 1 and 2. ShowPack reads the rest when it
    // draws a row.
    this.gift_packs_list.items = [...GetBasicConfig('daily_gift_info').keys()]
  }

  private ShowPack(row: RewardRow & Cell<number>): void {
    const index = row.item
    // The index comes from this same table's keys, so the row exists. The second column is not
    // used here.
    const [charge_gold, , rewards] = GetBasicConfig('daily_gift_info')[index]!
    // Relies on the plans being numbered in a row from the first: index 2 is the base plus 2.
    const plan = CHARGE_PLAN_TYPE.CPT_HUNTING_DAILY_GIFT_BENGIN + index
    const pack = recharge().GetChargePlanPackage(plan, 0)
    const [is_free, is_taken] = [charge_gold <= 0, data().gift_list[index] === 1]
    // A taken pack is caught first, so tapping it again shows a message and sends neither kind of
    // request.
    const tap = () => {
      if (is_taken) Toast(Say(LodgeWord.PackTaken))
      else if (is_free) Request(HUNTING_OPT_TYPE.OT_DAILY_GIFT_FREE, plan)
      else recharge().DoChargePlan(plan, 0)
    }
    // Without a charge package the row is handed that empty value in place of its content, even if
    // the config knows the pack.
    ShowRewardRow(
      this,
      row,
      pack && {
        title: pack.product_name,
        rewards,
        action: {
          color: is_free ? 'green' : 'gold',
          text: pack.rmb_num > 0 ? recharge().GetDitchUseUnit(pack.rmb_num) : Say(LodgeWord.Free),
          is_gray: is_taken,
          has_remind: is_free && !is_taken,
          tap,
        },
      },
    )
  }
}
