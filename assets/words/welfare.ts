import { say } from '../kit/recipe'

export default {
  /** The time below an icon of the main screen. */
  200: '{c1003}{s19}{p0}',
  /** Below every button that plays a video. */
  39000: say('持有月卡可免广告', '持有月卡可免廣告', 'The Monthly Card skips the ad'),
  39001: say('月卡特权：免广告领取', '月卡特權：免廣告領取', 'No ad with your Monthly Card'),
  39002: say('了解月卡 ›', '了解月卡 ›', 'See the cards ›'),
  40006: say('点击空白处关闭', '點擊空白處關閉', 'Tap outside to close'),
}
