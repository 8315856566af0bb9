import {
  HuntingGiftStatus,
  HuntWord,
  HUNTING_OPT_TYPE as Op,
  AUTO_SETTING_ENUM as Setting,
} from '../../declarations/features/hunting'
import { clock } from '../../engine'
import { UICreater } from '../../ui/base/UICreater'
import { IN_RHYTHM, OneRequest } from '../../ui/OneRequest'
import { Toast } from '../../ui/Toast'
import { Redraw } from '../../ui/windows/CommonBGDialog'
import type { PetData } from './PetData'
import { Request } from './ProtocalHunting'
import type { NewPetData } from './records'
import { GetBasicConfig, GetPetConfig, GetWords } from './tables'
import { GetScene, OpenWindow } from './windows'

/** In ms: a catch that nobody watches, the least that it takes when the player comes back, and the pause after it. */
const UNSEEN_CATCH = 5000
const SHORTEST_CATCH = 3000
const AFTER_CATCH = 80
const ANY_FREE_SLOT = -1

const Say = (word: HuntWord) => Toast(GetWords(word))

function CloseChoices(): void {
  UICreater.DestroyView('pet_change_pet_view')
  UICreater.DestroyView('PetGetNewView')
}

/** The catch and what becomes of the animal, by hand or again and again by itself. */
export class CatchLoop {
  private _is_auto_hunting = false
  /** When the catch that nobody watches began. */
  private start_timer_time: number | null = null
  private _waiting_handle_new_pet = false
  private _last_sell_pet = false
  private _need_show_drop = false
  /** A try is on its way. */
  private is_trying = false
  private readonly catching = new OneRequest()
  /** Of automatic hunting. The scene may open over one that is out; asked for twice, it would be refused. */
  private readonly going_on = new OneRequest(IN_RHYTHM, true)

  constructor(private readonly data: PetData) {}

  ResetData(): void {
    clock.clearAll(this)
    Object.assign(this, new CatchLoop(this.data))
  }

  get is_auto_hunting(): boolean {
    return this._is_auto_hunting
  }

  set is_auto_hunting(is_on: boolean) {
    if (this._is_auto_hunting && !is_on) Say(HuntWord.AutoStopped)
    this._is_auto_hunting = is_on
    // A catch that is already planned would switch it on again.
    if (!is_on) clock.clear(this, this.StartAutoHunt)
    GetScene()?.UpdateAutoHuntingStatus()
  }

  /** Automatic hunting holds at an animal that the player wanted to see. */
  IsWaitingHandleNewPet(): boolean {
    return this._waiting_handle_new_pet
  }

  /** The scene's counters wait for the coins of a sale to land. */
  IsNeedShowDrop(): boolean {
    return this._need_show_drop
  }

  ResetNeedShowDrop(): void {
    this._need_show_drop = false
  }

  NotifySaleIsPaid(): void {
    if (this._last_sell_pet) this._need_show_drop = true
  }

  ClickHunting(is_playing_eff: boolean): void {
    if (!is_playing_eff && this.data.ExistNewPet()) this.OpenPetGetNewDialog()
    else if (this.is_auto_hunting) this.is_auto_hunting = false
    else if (is_playing_eff) return
    else if (this.data.value.power <= 0) Say(HuntWord.NoPower)
    else this.catching.Send(() => this.Try())
  }

  ClickAutoSetting(is_playing_eff: boolean): void {
    if (this.is_auto_hunting) this.is_auto_hunting = false
    else if (is_playing_eff) return
    else if (this.data.ExistNewPet()) {
      Say(HuntWord.CatchWaits)
      this.OpenPetGetNewDialog()
    } else if (this.data.month_card.status !== HuntingGiftStatus.GS_ALREADY_BUY) Say(HuntWord.AutoLocked)
    else OpenWindow('PetAutoSettingDialog')
  }

  /** `force`: the player has asked for it. */
  StartAutoHunt(force = false): void {
    if (this.data.ExistNewPet()) {
      if (force) Say(HuntWord.CatchWaits)
      return
    }
    this.is_auto_hunting = this.data.value.power > 0
    if (this.is_auto_hunting) this.GoOn(() => this.Try())
  }

  /** Plans the next automatic catch. */
  CheckAutoHunting(delay = GetBasicConfig('AutoHuntingInterval')): void {
    if (this.is_auto_hunting) clock.once(delay, this, this.StartAutoHunt)
  }

  /** The outcome of a catch, or with an empty record the end of the animal that waited. */
  SetNewPetData(outcome: NewPetData): void {
    const last_pet_id = this.data.new_pet.ped_id
    this.data.new_pet = outcome
    const { is_trying } = this
    this.is_trying = false
    const { ped_id, is_escape, is_break, pet_item_info } = outcome
    const scene = GetScene()
    if (is_escape !== 1 && is_break !== 1 && pet_item_info.Invalid()) this.NotifyHandlePetEnd(last_pet_id)
    else if (!scene) this.CatchUnseen()
    else if (is_escape === 1) scene.NotifyNewPetEscape(ped_id)
    else if (is_break === 1) scene.NotifyNewPetBreak(ped_id)
    // After a cut line the server tells again of an animal that waits.
    else if (is_trying || !scene.HasCatch()) scene.NotifyGetNewPet(pet_item_info.item_id)
  }

  /** A catch is played to its end: the animal is sold, or shown to the player. */
  NotifyPlayEffEnd(need_open_pet_view = true): void {
    this.start_timer_time = null
    clock.clear(this, this.NotifyPlayEffEnd)
    if (this.is_auto_hunting && this.CanAutoHunting()) {
      // A sale without an animal would hit the next one, unseen.
      if (this.data.ExistNewPet()) this.GoOn(() => this.ClickSellPet())
      else this.CheckAutoHunting(AFTER_CATCH)
      return
    }
    this._waiting_handle_new_pet = this.is_auto_hunting
    if (need_open_pet_view) this.OpenPetGetNewDialog()
  }

  NotifyPetMainViewOpening(): void {
    const left = this.start_timer_time === null ? 0 : this.start_timer_time + SHORTEST_CATCH - clock.now
    if (left > 0) clock.once(left, this, this.NotifyPlayEffEnd)
    else this.NotifyPlayEffEnd(false)
  }

  NotifyPetMainViewClose(is_playing_eff: boolean): void {
    this._need_show_drop = false
    if (is_playing_eff) this.CatchUnseen()
  }

  OpenPetGetNewDialog(): void {
    if (this.data.ExistNewPet() && GetScene()) OpenWindow('PetGetNewView')
  }

  ClickSellPet(): void {
    this._last_sell_pet = true
    Request(Op.OT_SELL_ANIMAL)
  }

  /** Handing in is a sale without flying coins. */
  ClickBtnTask(): void {
    this._last_sell_pet = false
    Request(Op.OT_SELL_ANIMAL)
  }

  /** In a slot that is named, the new animal takes the place of the one there. */
  ClickSavePet(slot_index = ANY_FREE_SLOT): void {
    this._last_sell_pet = false
    Request(Op.OT_PUT_ON_ANIMAL, slot_index)
    CloseChoices()
  }

  ClickBtnTameRareBest(): void {
    Request(Op.OT_RARE_BEAST_TAME)
  }

  IsEnableCondition(condition: Setting): boolean {
    return this.data.auto_setting[condition] === 1
  }

  /** Entry i of the list stands for the quality i + 1. */
  GetCondition0SelectedIndex(): number {
    return this.data.auto_setting[Setting.SELECT_INDEX] ?? 0
  }

  /** It shows when the server answers. */
  SetAutoHuntingSetting(index: Setting, value: number): void {
    Request(Op.OT_HUNTING_SETTING, index, value)
  }

  NotifyAutoSettingUpdate(settings: number[]): void {
    this.data.auto_setting = settings
    Redraw('PetAutoSettingDialog')
  }

  /** Automatic hunting ends with a request that the server refuses. */
  private GoOn(request: () => void): void {
    this.going_on.Send(request, () => (this.is_auto_hunting = false))
  }

  private Try(): void {
    this.is_trying = true
    Request(Op.OT_CATCH_ANIMAL)
  }

  /** The waiting animal, if any, meets none of the player's reasons to stop. */
  private CanAutoHunting(): boolean {
    const item = this.data.new_pet.pet_item_info
    const quality = GetPetConfig(item.item_id)?.quality ?? 0
    const stops = [
      this.IsEnableCondition(Setting.CONDITION0) && quality > this.GetCondition0SelectedIndex(),
      this.IsEnableCondition(Setting.CONDITION1) && item.IsNewRecordSize(),
      this.IsEnableCondition(Setting.CONDITION2) && item.IsUnlockNewPet(),
      !this.IsEnableCondition(Setting.CONDITION3) && this.data.IsOrderTaskNeedAnimal(item.item_id),
    ]
    return item.Invalid() || !stops.includes(true)
  }

  /** Automatic hunting goes on without the scene. */
  private CatchUnseen(): void {
    if (!this.is_auto_hunting) return
    clock.clear(this, this.StartAutoHunt)
    this.start_timer_time = clock.now
    clock.once(UNSEEN_CATCH, this, this.NotifyPlayEffEnd)
  }

  private NotifyHandlePetEnd(last_pet_id: number): void {
    this._waiting_handle_new_pet = false
    // Left open, their buttons would decide about the next animal.
    CloseChoices()
    const scene = GetScene()
    if (scene) scene.NotifyHandlePetEnd(last_pet_id, this._last_sell_pet)
    else this._need_show_drop = false
    this._last_sell_pet = false
    this.CheckAutoHunting()
  }
}
