/*
 * Messages for a new look and a higher chest level.
 */
import { say } from '../kit/recipe'

export default {
  2000: say('解锁新外观：{p0}', '解鎖新外觀：{p0}', 'New look unlocked: {p0}'),
  2002: say('宝箱升到{p0}级', '寶箱升到{p0}級', 'Your chest reached level {p0}'),
}
