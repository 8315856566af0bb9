import { EventSystem } from '../core/EventSystem'
import { JsonConfigManager } from '../core/JsonConfigManager'
import { LogUtil } from '../core/logs/LogUtil'
import { TimeUtil } from '../core/TimeUtil'
import { ADFromType } from '../declarations/ads'
import { BaseEventType } from '../declarations/events'
import { PublicClass } from '../declarations/PublicClass'
import { Handler } from '../engine'
import { ProtocalLogin } from '../login/session/ProtocalLogin'
import { Refill } from '../ui/base/Refill'
import { hostPage } from './host_page'
import { WATCHED_AD } from './mini_game'
import { PlatformAdapter } from './PlatformAdapter'
import { PlatformInterface } from './PlatformInterface'
import { BackendUrl, PlatformConfig } from './platform_config'
import { PlatformSDK } from './platform_sdk'

export { ADFromType }

export interface AdInfo {
  ad_type: ADFromType
}

interface AdSettings {
  ad_switch?: number
  adUnitId?: Record<string, string>
  sq_ad_switch?: number
  sq_adUnitId?: Record<string, string>
}

const ANSWER_KEY = 'RewardedVideoResult'
/** The answer to `AjustTimeRequest`, and that to the heartbeat for servers that tell their time seldom. */
const SIGNS_OF_LIFE = [9001, 1054]

/** Shows rewarded videos where the host has them; elsewhere the reward comes without one. */
export class ADCtrl {
  private static _Instance: ADCtrl | null = null
  /** Server time at which the ad started that nobody has watched to its end yet; 0: none. */
  private adStartTime = 0
  /** What a video was watched for that hasn't come yet: another one would bring nothing. */
  private readonly due = new Set<ADFromType>()

  static GetInstance(): ADCtrl {
    ADCtrl._Instance ??= new ADCtrl()
    return ADCtrl._Instance
  }

  /** Lets the host fetch the ad while the screen that offers it is open. */
  InitAd(ad_info: AdInfo): void {
    if (!PlatformSDK.onMiniGame) return
    const unit = this.AdUnit('InitAd', ad_info)
    if (unit) hostPage.ADMgr?.InitAD?.(unit)
  }

  /** Exactly one of the three runs, on hosts without ads before this returns. Nothing plays while a reward is due. */
  PlayAD(ad_info: AdInfo, complete: Handler, cancel?: Handler | null, error?: Handler | null): void {
    if (this.due.has(ad_info.ad_type)) return
    if (PlatformSDK.onMiniGame) this.PlayOnMiniGame(ad_info, complete, cancel, error)
    else if (PlatformSDK.onX5 || PlatformSDK.onWKWebView || PlatformSDK.onNativeEngineiOS) {
      const watched = this.OnceLineStands(ad_info, complete)
      PlatformInterface.GetInstance().RegisterMobileCallbackFunc(ANSWER_KEY, this, () => {
        const { status } = (hostPage[ANSWER_KEY] ?? {}) as { status?: string }
        LogUtil.Info('AdCtrl', `RewardedVideoResult ${status}`)
        if (status === '1') watched.run()
        else if (status === '2') error?.run()
        else cancel?.run()
      })
      PlatformAdapter.RewardedVideo()
    } else ({ complete, cancel, error })[PlatformConfig.TestAdEnd ?? 'complete']?.run()
  }

  ADPlayStartLog(ad_from_type: ADFromType): void {
    if (ad_from_type === ADFromType.ADFT_Invalid) return
    this.adStartTime = TimeUtil.ServerTime()
    this.SendLog(ad_from_type, 0)
  }

  ADPlayCompleteLog(ad_from_type: ADFromType): void {
    if (this.adStartTime === 0) return
    this.SendLog(ad_from_type, 1)
    this.adStartTime = 0
  }

  private PlayOnMiniGame(ad_info: AdInfo, complete: Handler, cancel?: Handler | null, error?: Handler | null): void {
    const unit = this.AdUnit('PlayAD', ad_info)
    if (!unit) {
      complete.run()
      return
    }
    const role = PublicClass.MainRoleInfo.GetInstance()
    const { role_id, server_id } = role.GetMainRoleId()
    const watched = this.OnceLineStands(ad_info, complete)
    const ended = (how: string, handler?: Handler | null) => () => {
      LogUtil.Info('PlayAD', how, unit)
      if (handler === watched) PlatformAdapter.WXStatistics(WATCHED_AD)
      handler?.run()
    }
    hostPage.ADMgr?.PlayAD?.(
      unit,
      role_id,
      role.GetMainRoleNickName(),
      server_id,
      ended('complete', watched),
      ended('error', error),
      ended('cancel', cancel),
    )
  }

  /**
   * The line may have died during the video, even unnoticed: the reward waits until the server answers, or until a
   * reconnect has brought all data back. It is lost to who has left the game meanwhile.
   */
  private OnceLineStands({ ad_type }: AdInfo, complete: Handler): Handler {
    const hub = PublicClass.MainNavigate.GetInstance()
    return new Handler(this, () => {
      this.due.add(ad_type)
      this.OnceServerAnswers(() => {
        if (!hub.destroyed) complete.run()
        this.OnceServerAnswers(() => this.due.delete(ad_type))
      })
    })
  }

  /** It answers in order, so what was asked before has its answer by then. */
  private OnceServerAnswers(run: () => void): void {
    const events = EventSystem.GetInstance()
    const go = () => {
      if (Refill.IsRunning()) return
      for (const binding of bindings) events.UnBind(binding)
      run()
    }
    const hear = (_event: string, [message_id]: [number]) => {
      if (SIGNS_OF_LIFE.includes(message_id)) go()
    }
    const bindings = [
      events.Bind(BaseEventType.MESSAGE_TAKEN, new Handler(this, hear), go),
      events.Bind(BaseEventType.REFILLED, new Handler(this, go), go),
    ]
    ProtocalLogin.GetInstance().AjustTimeRequest()
  }

  /** Empty where the deployment shows no ads. */
  private AdUnit(tag: string, { ad_type }: AdInfo): string {
    const settings = (JsonConfigManager.GetInstance().GetJson('config_common') ?? {}) as AdSettings
    const [on, units] = PlatformSDK.onWxMiniGame
      ? [settings.ad_switch, settings.adUnitId]
      : [settings.sq_ad_switch, settings.sq_adUnitId]
    const unit = units?.[ad_type] ?? ''
    LogUtil.Info(tag, on, unit)
    return on === 1 ? unit : ''
  }

  private SendLog(ad_from_type: ADFromType, is_complete: 0 | 1): void {
    const { LoginHelper } = PublicClass
    PublicClass.PhpNet.RequestPhp(BackendUrl('api/ad_log.php'), false, {
      s_id: PublicClass.UserInfo.server_id,
      role_id: PublicClass.MainRoleInfo.GetInstance().GetMainRoleId().role_id,
      plat_user_name: `${LoginHelper.GetLoginDitchName()}_${LoginHelper.GetInstance().GetAccountName()}`,
      ad_from_type,
      is_complete,
      time: this.adStartTime,
    })
  }
}
