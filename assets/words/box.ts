import { say } from '../kit/recipe'

export default {
  2000: say('解锁新外观：{p0}', '解鎖新外觀：{p0}', 'New look unlocked: {p0}'),
  2002: say('宝箱升到{p0}级', '寶箱升到{p0}級', 'Your chest reached level {p0}'),
  39000: say('福利卡可免广告加速', '福利卡可免廣告加速', 'A benefit card skips the ad'),
  39001: say('福利卡：免费加速', '福利卡：免費加速', 'Free with your benefit card'),
  39002: say('了解福利卡', '了解福利卡', 'Benefit cards'),
}
