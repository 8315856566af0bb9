/*
 * Queues short messages and shows them on four layers: toasts, system notices, the marquee and
 * attribute changes. The Append methods filter and word what they are given and push it on a
 * layer's waiting list; nothing is drawn at that moment. A clock loop calls Update, which hands
 * each layer its part of the config, and the layer takes from its list when it has room. Each
 * layer draws into a root box of its own, and these roots are put on the stage again when the
 * stage depths are reset.
 */
import { EventSystem } from '../../../core/EventSystem'
import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { ObjectPool } from '../../../core/ObjectPool'
import { PoolType } from '../../../core/PoolType'
import { TimeUtil } from '../../../core/TimeUtil'
import { Lan } from '../../../core/text/Language'
import { ConfigGlobalDepth } from '../../../declarations/depths'
import { BaseEventType } from '../../../declarations/events'
import { Global } from '../../../declarations/Global'
import { SysInfoType } from '../../../declarations/messages'
import type { MoneyType } from '../../../declarations/money'
import { OwnWord } from '../../../declarations/own_words'
import { PublicClass } from '../../../declarations/PublicClass'
import { assign, Box, clock, Handler, type UiNode } from '../../../engine'
import type { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { AdaptUIScale, AddOverlayRoot } from '../OverlayRoot'
import { type AttrChange, AttrNoticeObj, NormalObj } from './MessageObjects'
import { RisingMessages } from './RisingMessages'
import { SystemNotices } from './SystemNotices'
import { WorldMarquee } from './WorldMarquee'

/** The most toasts that may wait when another one is asked for. Gains are never dropped. */
const MSG_LIST_LENGTH = 10
/** These gains are shown by screens of their own. */
const SILENT_REASONS = ['TaskReward', 'OnSellTreasureEquip']
/** Errors whose first argument is a number of seconds, shown in minutes from one minute on. */
const WAIT_CODES = [1234, 1246]
const COUNTDOWN_CODE = 1249
const COUNTDOWN_FORMAT = 13

/**
 * Sixty still reads as seconds; 61 becomes 1 minute and 90 becomes 2, as the minutes are rounded
 * and not cut.
 */
const GetWaitText = (seconds: number): string =>
  seconds > 60 ? Lan(OwnWord.Minutes, Math.round(seconds / 60)) : Lan(OwnWord.Seconds, seconds)

/** Short messages over whatever screen is open. */
export class SysInfoCtrl {
  private static _Instance: SysInfoCtrl | null = null
  /**
   * Has to stay above the layers: fields are set in order, and the CreateRoot calls below already
   * push into it.
   */
  private readonly roots: Box[] = []
  /**
   * The callback may count on the config, because it runs only from Update, which returns early
   * without one.
   */
  private readonly normal = new RisingMessages(
    this.CreateRoot('SysInfoNormalObj'),
    new ObjectPool(PoolType.PT_SYS_INFO, NormalObj),
    (obj, text: string) => obj.Show(text, this.GetConfig()!.normal_config_2.height),
  )
  private readonly system = new SystemNotices(this.CreateRoot('SysInfoNoticeObj'))
  private readonly world = new WorldMarquee(this.CreateRoot('WorldNoticeObj'))
  private readonly attributes = new RisingMessages(
    this.CreateRoot('AttrNoticeObj'),
    new ObjectPool(PoolType.PT_SYS_INFO, AttrNoticeObj),
    (obj, change: AttrChange) => obj.Show(change, this.GetConfig()!.attr_notice_config, this.GetWords()!),
  )

  static GetInstance(): SysInfoCtrl {
    SysInfoCtrl._Instance ??= new SysInfoCtrl()
    return SysInfoCtrl._Instance
  }

  private constructor() {
    clock.loop(1, this, this.Update)
    EventSystem.GetInstance().Bind(BaseEventType.STAGE_DEPTH_RESET, new Handler(this, this.StayOnTop), this)
  }

  /** Texts may be markup: whatever a player typed goes through `PlayerRichText` first. */
  AppendMsg(msg_type: SysInfoType, msg: string | null | undefined): void {
    if (!msg) return
    if (msg_type === SysInfoType.SYSTEM_NOTICE) this.system.waiting.push(msg)
    else if (msg_type === SysInfoType.WORLD_NOTICE) this.world.waiting.push(msg)
    else if (msg_type === SysInfoType.WARNING) this.AppendNormal(this.GetWords()?.warning, msg)
    else if (msg_type === SysInfoType.NORMAL) {
      // Text with a span of its own is taken as it is; other text gets the style of the normal
      // format.
      this.AppendNormal(msg.includes('<span') ? '{p0}' : this.GetWords()?.normal, msg)
    }
  }

  AppendSystemNoticeMsg(msg: string): void {
    this.system.waiting.push(msg)
  }

  /** Losses aren't shown. */
  AppendItemChangeMsg(
    item_info: ItemCommonInfo | null | undefined,
    num: number,
    is_consume: boolean,
    reason_key = 'default_get',
  ): void {
    const item = is_consume ? null : item_info?.GetItemConfig()
    const words = this.GetWords()
    if (!item || !words) return
    // An item without a quality takes the first of the quality colours.
    const color = (item.quality ?? 0) + Global.QualityColorStartIndex
    this.normal.waiting.push(Lan(words.obtain_item, this.GetReason(reason_key), color, item.name, num))
  }

  /** Losses aren't shown. */
  AppendValueChangeMsg(value_type: MoneyType, value: number, reason_key?: string | null, is_notice = true): void {
    const words = this.GetWords()
    // A change of zero passes; only negative values count as losses.
    if (value < 0 || !is_notice || SILENT_REASONS.includes(reason_key ?? '') || !words) return
    // An unknown or missing reason falls back to the default one here, whereas AppendItemChangeMsg
    // leaves it empty.
    const reason = this.GetReason(reason_key ?? '') || this.GetReason('default_get')
    // The amount is joined to the name of its unit as text, 7 giving "7金币"; an unknown type shows
    // the bare number.
    this.normal.waiting.push(Lan(words.obtain_value, reason, value + (words.value_type[value_type] ?? '')))
  }

  /** Shows what the server's error code means. */
  AppendErrorMsg(error_code: number, first: number, second: number): void {
    const error = JsonConfigManager.GetInstance().GetJson('config_errorcode')?.[error_code]
    // A code that the table doesn't know shows nothing.
    if (!error) return
    let text = error.error_content
    if (WAIT_CODES.includes(error_code)) text = Lan(text, GetWaitText(first))
    else if (error_code === COUNTDOWN_CODE) {
      // The first argument is a number of seconds and the second goes into the text as it is: with
      // hours, minutes and seconds as the format, 3661 reads 01:01:01.
      text = Lan(text, TimeUtil.GetCountdown(first, TimeUtil.GetTimeDefaultFormat(COUNTDOWN_FORMAT)), second)
    } else if (first !== 0) text = Lan(text, first, second)
    // The table picks the layer. A type that AppendMsg has no branch for shows nothing.
    this.AppendMsg(error.sysinfo_type, text)
  }

  /** `attr_value` is the signed change. */
  AppendAttrNoticeMsg(attr_index: number, attr_value: number): void {
    this.attributes.waiting.push([attr_index, attr_value])
  }

  /** The line that runs now runs to its end. */
  ClearWorldNoticeMsg(): void {
    // Emptied in place, since the marquee keeps this very array.
    this.world.waiting.length = 0
  }

  CloseWorldNotice(): void {
    this.world.Close()
  }

  /** The marquee tells of the server, so it goes on through a reconnect. */
  ResetData(back_to_login = false): void {
    if (back_to_login) this.CloseWorldNotice()
    // Only what waits is forgotten; lines already on the screen finish their movement.
    this.normal.waiting.length = 0
    this.system.waiting.length = 0
  }

  Update(): void {
    const config = this.GetConfig()
    // Until the config is there, the lists keep what they hold and nothing is shown.
    if (!config) return
    this.normal.Update(config.normal_config_2)
    this.system.Update(config.system_notice_config)
    this.world.Update(config.world_notice_config)
    this.attributes.Update(config.attr_notice_config)
  }

  GetConfig() {
    return JsonConfigManager.GetInstance().GetPreLoadConfigJson('config_sysinfo')
  }

  GetWords() {
    return this.GetConfig()?.words
  }

  GetValueChangeReason() {
    return this.GetConfig()?.value_change_reason
  }

  AdaptUIScale(node: UiNode): void {
    AdaptUIScale(node)
  }

  private AppendNormal(format: string | undefined, msg: string): void {
    // The limit holds only for texts that come this way. Gains are pushed past it, yet they count
    // towards it: with ten or more waiting, whatever they are, a further toast is dropped. Without
    // a format, as before the config is there, the text is dropped too.
    if (format && this.normal.waiting.length < MSG_LIST_LENGTH) this.normal.waiting.push(Lan(format, msg))
  }

  private GetReason(key: string): string {
    const reasons: Partial<Record<string, string>> | undefined = this.GetValueChangeReason()
    return reasons?.[key] ?? ''
  }

  /**
   * Also remembers the root, so that StayOnTop can find it later.
   */
  private CreateRoot(name: string): Box {
    const root = assign(new Box(), { width: Global.UIStandardWidth, height: Global.UIStandardHeight })
    this.roots.push(root)
    return AddOverlayRoot(root, name, ConfigGlobalDepth.GLOBAL_SYS_INFO)
  }

  /** Puts the messages above the screens again, after those were put on the stage anew. */
  private StayOnTop(): void {
    for (const root of this.roots) PublicClass.GameUIManager.GetInstance().AddToStageRoot(root, true)
  }
}
