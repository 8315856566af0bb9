/*
 * Holds the help pages for the hunt and for the paddock where catches are kept. The second follows
 * from the first: a catch is either kept for its attributes or sold, and a full paddock sells an
 * old animal when a new one takes its place.
 */
import { say } from '../kit/recipe'

/**
 * One stamina in 3 minutes is 20 an hour, enough for 20 hunts. Places are counted for each kind of
 * animal, so one kind can be full while another still has room.
 */
export default {
  QT_PET_MAIN_VIEW: {
    title: say('狩猎说明', '狩獵說明', 'About Hunting'),
    content: [
      say(
        '1. 点击陷阱开始狩猎，每次消耗1点体力。体力每3分钟恢复1点。',
        '1. 點擊陷阱開始狩獵，每次消耗1點體力。體力每3分鐘恢復1點。',
        '1. Tap the trap to hunt. Each hunt takes 1 stamina, and 1 comes back every 3 minutes.',
      ),
      say(
        '2. 猎物可以饲养在兽园里获得属性，也可以出售换取银币；虫蟹可以换取珍珠。',
        '2. 獵物可以飼養在獸園裡獲得屬性，也可以出售換取銀幣；蟲蟹可以換取珍珠。',
        '2. Keep a catch in your paddock for its attributes, or sell it for silver. Critters bring pearls.',
      ),
      say(
        '3. 猎物可能受惊逃跑，也可能挣脱陷阱。防逃跑和力量越高，越容易留住它们。',
        '3. 獵物可能受驚逃跑，也可能掙脫陷阱。防逃跑和力量越高，越容易留住牠們。',
        '3. Stealth keeps animals from taking fright, and strength keeps them from breaking free.',
      ),
      say(
        '4. 不同的诱饵吸引不同的猎物，每个猎场都有自己的猎物。',
        '4. 不同的誘餌吸引不同的獵物，每個獵場都有自己的獵物。',
        '4. Each bait draws its own kind, and each ground has animals of its own.',
      ),
    ],
  },
  QT_PET_HOME_VIEW: {
    title: say('兽园说明', '獸園說明', 'About the Paddock'),
    content: [
      say(
        '1. 兽园里每只猎物的属性都会加给角色。品质越高、体型越大，属性越好。',
        '1. 獸園裡每隻獵物的屬性都會加給角色。品質越高、體型越大，屬性越好。',
        '1. Every animal here lends you its attributes. Better and bigger ones lend more.',
      ),
      say(
        '2. 每类猎物各有空位。没有空位时，可以用新猎物替换，旧的会被出售。',
        '2. 每類獵物各有空位。沒有空位時，可以用新獵物替換，舊的會被出售。',
        '2. Each kind has places of its own. When they are full, a new catch can replace an old one, which is sold.',
      ),
      say(
        '3. 用银币备齐材料后即可升级，每升一级多一个空位。',
        '3. 用銀幣備齊材料後即可升級，每升一級多一個空位。',
        '3. Finish all preparations with silver, then upgrade. Each level adds a place.',
      ),
    ],
  },
}
