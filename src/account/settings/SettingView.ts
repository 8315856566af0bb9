/*
 * Joins the check marks and sliders of the sound tab to the stored settings and to the sound
 * engine. InitUI places both sliders from the stored values and decides which buttons this
 * platform shows, and InitEvent then binds the taps. A tap on a switch writes the setting, redraws
 * both switches from it and only then changes what is heard. The sliders report through callbacks
 * and live until RemoveFromStage destroys them.
 */
import type { SettingViewScene } from '../../../generated/scenes'
import { SoundManager } from '../../core/SoundManager'
import { Lan } from '../../core/text/Language'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { sound } from '../../engine'
import { GameUtil } from '../../platform/GameUtil'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { PlatformSDK } from '../../platform/platform_sdk'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { MSlider } from './MSlider'
import type { SettingCrtl } from './SettingCrtl'
import type { SettingData } from './SettingData'

const WORD_MUSIC = 40026
const WORD_EFFECTS = 40027
const WORD_VERSION = 40029

const sounds = () => SoundManager.GetInstance()

export interface SettingView extends SettingViewScene {}
/** Music and sounds, and the ways to the news, the customer service and gift codes. */
export class SettingView extends H5BaseView {
  private sliders: MSlider[] = []

  constructor(
    private readonly ctrl: SettingCrtl,
    private readonly settings: SettingData,
  ) {
    super('SettingView')
  }

  override InitUI(): void {
    const { settings } = this
    this.music_lab.text = Lan(WORD_MUSIC)
    this.sound_effect_lab.text = Lan(WORD_EFFECTS)
    this.lab_version.text = `${Lan(WORD_VERSION)}${Global.ResVersion}`
    this.ShowSwitches()
    // While the music slider moves, its volume follows at once, but the setting is written only
    // when the drag settles. The effects slider has no change callback, so its moves do nothing
    // until then.
    this.sliders = [
      new MSlider(this.hslider_music, settings.GetMusicValue(), {
        change: value => sounds().SetMusicVolume(value),
        settle: value => settings.SetMusicValue(value),
      }),
      new MSlider(this.hslider_sound_effect, settings.GetSoundEffectValue(), {
        settle: value => settings.SetSoundEffectValue(value),
      }),
    ]
    const { onMiniGame } = PlatformSDK
    this.btn_duihuan.visible = !GameUtil.IsIosShenhefu()
    // On a mini game either of the two checks hides this button; elsewhere only the iOS one does.
    this.btn_gonggao.visible = !GameUtil.IsIosShenhefu() && !(onMiniGame && GameUtil.IsQQShenhefu())
    this.btn_kefu.visible = this.btn_huiyuan.visible = !onMiniGame
  }

  override InitEvent(): void {
    this.Tap(this.btn_music, this.OnMusicClick)
    // Bound directly rather than through Tap, because the handler plays the tap's sound itself
    // after it has set the muting.
    this.btn_sound_effect.on('tap', this, this.OnSoundEffectClick)
    this.Tap(this.btn_gonggao, () => PublicClass.LoginPublicNoticeCtrl.GetInstance().OpenView())
    this.Tap(this.btn_kefu, PlatformAdapter.CustomerService)
    this.Tap(this.btn_duihuan, () => this.ctrl.OpenExchangeView())
    this.Tap(this.btn_huiyuan, PlatformAdapter.CustomerVip)
  }

  /**
   * Destroying a slider also settles a drag that is still under way, so closing the view keeps the
   * last value, and later moves on the stage no longer reach it.
   */
  override RemoveFromStage(): void {
    for (const slider of this.sliders) slider.destroy()
  }

  private OnMusicClick(): void {
    const is_on = !this.settings.GetMusicSwitch()
    this.settings.SetMusicSwitch(is_on)
    this.ShowSwitches()
    // The setting is already stored here, so whatever reads it while the music starts or stops
    // sees the new state.
    if (is_on) sounds().PlayGameBgm()
    else sounds().DestroyBackMusic()
  }

  /** The tap's own sound comes last, so that it already obeys. */
  private OnSoundEffectClick(): void {
    const is_on = !this.settings.GetSoundEffectSwitch()
    this.settings.SetSoundEffectSwitch(is_on)
    this.ShowSwitches()
    sound.muted = !is_on
    sounds().PlayUISound()
  }

  private ShowSwitches(): void {
    this.music_gou.visible = this.settings.GetMusicSwitch()
    this.sound_effect_gou.visible = this.settings.GetSoundEffectSwitch()
    // The gray state is taken from the marks, so these two lines must follow the ones that set
    // them.
    this.hslider_music.gray = !this.music_gou.visible
    this.hslider_sound_effect.gray = !this.sound_effect_gou.visible
  }
}
