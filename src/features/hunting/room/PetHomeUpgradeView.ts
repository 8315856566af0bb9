/*
 * Shows either the stages still to buy for the next room level or the countdown of the running
 * build, and sends the requests that move both on. UpdateView reads the state from the room's
 * controller and data and picks the half to show; InitUI sets up the fixed texts and taps first
 * and then calls it. Buying a stage and starting the build share one request, while shortening the
 * build goes through two pop-up windows whose callbacks report an item count or one of two flags.
 */
import type { PetHomeUpgradeViewScene } from '../../../../generated/scenes'
import type { AdSpeedUpData } from '../../../box/CommonAdSpeedUpView'
import type { ItemSpeedUpData } from '../../../box/CommonSpeedUpView'
import { TimeStrType, TimeUtil } from '../../../core/TimeUtil'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { ADFromType } from '../../../declarations/ads'
import { Caption } from '../../../declarations/captions'
import { HuntWord } from '../../../declarations/features/hunting'
import { PublicClass } from '../../../declarations/PublicClass'
import { inks } from '../../../declarations/presentation'
import { Handler, type Label, type With } from '../../../engine'
import { ADCtrl } from '../../../platform/ADCtrl'
import { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { CheckSupply, GetOwnedNum, ShowCost, ShowLack, ShowStock } from '../../../ui/widgets/CostLine'
import { ShowCountdown } from '../../../ui/widgets/Countdown'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import { OpenFramed } from '../../../ui/windows/CommonBGDialog'
import { ctrl, data, OpenItemInfo, Write } from '../screen_parts'
import { GetAnimalTypeName, GetBasicConfig, GetFormatWords, GetWords } from '../tables'

const AD = { ad_type: ADFromType.ADFT_PetHomeUpgrade }
/**
 * Sent as the count when the build is shortened without items.
 */
const NO_ITEMS = -1

const room = () => ctrl().room
const LevelText = (level: number) => PublicClass.CommonAttrUtil.GetInstance().GetLvDesc(level)

export interface PetHomeUpgradeView extends PetHomeUpgradeViewScene {}

/** The way to the room's next level: the steps to buy, then the build and what shortens it. */
export class PetHomeUpgradeView extends H5BaseView {
  constructor() {
    super('PetHomeUpgradeView')
  }

  override InitUI(): void {
    ADCtrl.GetInstance().InitAd(AD)
    Write(this.lbl_level_desc, HuntWord.LevelNow)
    Write(this.lbl_next_level_desc, HuntWord.LevelNext)
    Write(this.lbl_left_desc, HuntWord.TimeLeft)
    SetButtonTextIcon(this.btn_upgrade, Caption.Upgrade)
    SetButtonTextIcon(this.btn_speed_up, Caption.SpeedUpSmall)
    SetButtonTextIcon(this.btn_ad, Caption.SpeedUpFree)
    this.Tap(this.btn_buy, this.OnBuy)
    this.Tap(this.btn_upgrade, this.Upgrade)
    this.Tap(this.btn_speed_up, OpenItemSpeedUp)
    this.Tap(this.btn_ad, OpenAdSpeedUp)
    this.UpdateView()
  }

  UpdateView(): void {
    const level = room().GetHomeLevel()
    const is_building = room().IsHomeUpgrading()
    ShowStock(this.box_coins, GetBasicConfig('coin_item_id'))
    SetLabelString(this.lbl_level, LevelText(level))
    SetLabelString(this.lbl_next_level, room().IsMaxLevel() ? GetWords(HuntWord.TopLevel) : LevelText(level + 1))
    // A row's position in the box is its animal type.
    for (const [type, row] of this.box_types.children.entries()) ShowSlots(row, type)
    Write(this.lbl_status, is_building ? HuntWord.Building : room().IsMaxLevel() ? HuntWord.TopLevel : HuntWord.Prepare)
    this.box_building.visible = is_building
    this.box_prepare.visible = !is_building
    // Only the half that applies is filled; the other keeps its old contents until its turn comes.
    if (is_building) this.ShowBuild()
    else this.ShowStages()
  }

  private ShowStages(): void {
    const { stages, coins, seconds } = room().GetUpgradeNeeds()
    const is_max = room().IsMaxLevel()
    Write(this.lbl_stages, HuntWord.StagesOfLevel, room().GetHomeLevel(), data().home.sub_lv, stages)
    Write(this.lbl_time, HuntWord.BuildTime, TimeUtil.GetTimeStr(seconds, TimeStrType.TOTAL)?.time_str)
    this.lbl_stages.visible = this.lbl_time.visible = !is_max
    // A full bar at the top level or without stages, which also avoids a division by zero; 2
    // stages bought of 5 give 0.4.
    this.bar_stages.value = is_max || !stages ? 1 : data().home.sub_lv / stages
    for (const [i, divider] of this.box_dividers.children.entries()) {
      // Stages need one divider fewer than their number: with 4 stages on a bar 400 wide, the
      // first three stand at 100, 200 and 300 and the rest are hidden.
      divider.visible = i < stages - 1
      if (divider.visible) divider.x = ((i + 1) * this.bar_stages.width) / stages
    }
    ShowCost(this.box_cost, GetBasicConfig('coin_item_id'), coins, this.btn_buy)
    this.box_cost.visible = room().HasStagesLeft()
    this.btn_buy.disabled = !room().HasStagesLeft()
    // While stages are left only the purchase is open, afterwards only the upgrade, and at the top
    // level the upgrade stays closed as well.
    this.btn_upgrade.disabled = is_max || room().HasStagesLeft()
  }

  private ShowBuild(): void {
    const { upgrade_end_time, upgrade_ad_speed_up_end_time: wait_end } = data().home
    ShowCountdown(this.lbl_left, upgrade_end_time)
    this.btn_ad.disabled = this.lbl_ad_cd.visible = wait_end > TimeUtil.ServerTime()
    // When the wait runs out, the refresh enables the ad button again.
    ShowCountdown(this.lbl_ad_cd, wait_end, { done: () => this.UpdateView() })
  }

  private OnBuy(): void {
    const { coins } = room().GetUpgradeNeeds()
    // The coins are checked before anything is sent; if CheckSupply says no, no request goes out.
    if (CheckSupply(GetBasicConfig('coin_item_id'), coins, GetWords(HuntWord.CannotPayRoom))) this.Upgrade()
  }

  private Upgrade(): void {
    this.SendOnce(() => room().UpgradePetHome())
  }
}

/** The room for a type of animals, now and at the next level. */
function ShowSlots(row: With<{ now: Label; next: Label }>, type: number): void {
  // A type without an entry at a level counts as 0 slots.
  const [now = 0, next = 0] = [0, 1].map(more => data().GetHomeEquipAnimalConfig(data().home.lv + more)[type])
  const next_text = room().IsMaxLevel() ? GetWords(HuntWord.TopLevel) : GetFormatWords(HuntWord.SlotsNext, [next])
  WriteInRow(row, 'now', GetFormatWords(HuntWord.SlotsNow, [GetAnimalTypeName(type), now]))
  WriteInRow(row, 'next', next_text)
  // A rise from 2 to 3 slots is coloured as a gain, an unchanged 2 is not.
  row.child('next').color = next > now ? inks.good : inks.first
}

function OpenItemSpeedUp(): void {
  const [item_id, single_reduce_time] = GetBasicConfig('animal_room').upgrade_speed_up_consume
  const request: ItemSpeedUpData = {
    speed_up_item: ItemCommonInfo.TryGetItemInfo(item_id, true),
    end_time: data().home.upgrade_end_time,
    single_reduce_time,
    desc_1: GetWords(HuntWord.SpeedUpSaves),
    desc_2: GetWords(HuntWord.SpeedUpCount),
    confirm_func(count) {
      // A count of 0 sends nothing and shows what is lacking instead.
      if (count > 0) room().SpeedUpUpgradePetHome(count)
      else ShowLack(item_id, GetWords(HuntWord.SpeedUpShort))
    },
  }
  OpenFramed('CommonSpeedUpView', request, GetWords(HuntWord.SpeedUpTitle))
  room().NotifyPetHomeSpeedUpViewOpen()
}

function OpenAdSpeedUp(): void {
  const [need_num, , reduce_time] = GetBasicConfig('animal_room').upgrade_speed_up_free
  const item_id = GetBasicConfig('gold_id')
  const request: AdSpeedUpData = {
    format_desc: GetWords(HuntWord.SpeedUpMinutes),
    item_id,
    need_num,
    reduce_time,
    direct_func() {
      // The amount owned is read at the tap, not at opening, so a purchase made in between counts.
      if (GetOwnedNum(item_id) >= need_num) room().SpeedUpUpgradePetHome(NO_ITEMS, true)
      else OpenItemInfo(item_id)
    },
    free_func: WatchAd,
  }
  OpenFramed('CommonAdSpeedUpView', request, '')
}

/** The benefit card spares its holder the video. */
function WatchAd(): void {
  room().SpeedUpUpgradePetHome(NO_ITEMS)
  if (PublicClass.WelfareCtrl.GetInstance().HasBenefitCard()) return
  const ads = ADCtrl.GetInstance()
  // Handed to the player and run only when it calls back, so the flagged request and the
  // completion log wait for that.
  const watched = () => {
    room().SpeedUpUpgradePetHome(NO_ITEMS, false, true)
    ads.ADPlayCompleteLog(AD.ad_type)
  }
  ads.ADPlayStartLog(AD.ad_type)
  ads.PlayAD(AD, new Handler(ads, watched))
}
