import { SettingData } from './SettingData'

export class SettingCrtl {
  private static _Instance: SettingCrtl | null = null
  private readonly setting_data = new SettingData()

  static GetInstance(): SettingCrtl {
    SettingCrtl._Instance ??= new SettingCrtl()
    return SettingCrtl._Instance
  }

  GetSettingData(): SettingData {
    return this.setting_data
  }

  SetNoticeSettingList(list: number[]): void {
    this.setting_data.SetNoticeSettingList(list)
  }

  SCAddQQGroupState(state: number): void {
    this.setting_data.SCAddQQGroupState(state)
  }
}
