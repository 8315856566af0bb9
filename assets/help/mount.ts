/*
 * Explains mounts in one help page: what riding gives, how feed is won and spent, and how a mount
 * advances.
 */
import { say } from '../kit/recipe'

/**
 * The level is shared, so changing mounts loses no feeding. The attributes come from the mount
 * being ridden.
 */
export default {
  QT_MOUNT_BASE: {
    title: say('坐骑说明', '坐騎說明', 'About Mounts'),
    content: [
      say(
        '1. 骑上坐骑，角色会获得它的全部属性。',
        '1. 騎上坐騎，角色會獲得牠的全部屬性。',
        '1. The mount you ride lends you all its attributes.',
      ),
      say(
        '2. 坐骑等级为所有坐骑共用，喂食可以提升。',
        '2. 坐騎等級為所有坐騎共用，餵食可以提升。',
        '2. All your mounts share one level. Feed them to raise it.',
      ),
      say(
        '3. 派坐骑去觅食，可以带回坐骑口粮。',
        '3. 派坐騎去覓食，可以帶回坐騎口糧。',
        '3. Mounts sent foraging bring back feed, also while you are away.',
      ),
      say(
        '4. 进阶让坐骑变成更好的品种；红色坐骑靠吞噬其他坐骑成长。',
        '4. 進階讓坐騎變成更好的品種；紅色坐騎靠吞噬其他坐騎成長。',
        '4. Advancing turns a mount into a better kind. Red mounts grow by absorbing others.',
      ),
    ],
  },
}
