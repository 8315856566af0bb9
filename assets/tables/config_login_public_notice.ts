/*
 * Holds the built-in announcement, the maintenance notice and the few words around them. The
 * channel leads to a content number through platform_content_map, and that number is the key of a
 * list of sections in notice_content. With the one entry here, Channel.Default leads to content 1.
 * The maintenance notice is kept apart under weihu_notice_content, in the same shape and also with
 * a content 1.
 */
import { Channel } from '../../src/declarations/channels'
import { say } from '../kit/recipe'

/** The announcement where the operator has none on the web. */
export default {
  /** Newcomers aren't bothered with it: the lowest level at which it opens by itself. */
  notice_level: 5,
  words: {
    1: say('游戏公告', '遊戲公告', 'News'),
    2: say('亲爱的冒险者：', '親愛的冒險者：', 'Dear adventurers'),
  } as Record<string, ReturnType<typeof say>>,
  /** Channel to content. */
  platform_content_map: { [Channel.Default]: 1 } as Record<string, number>,
  notice_content: {
    1: [
      {
        title: say('欢迎来到宝箱奇旅', '歡迎來到寶箱奇旅', 'Welcome to Treasure Trail'),
        content: [
          say(
            '打开宝箱，收集装备，让你的冒险者一天比一天强大。',
            '打開寶箱，收集裝備，讓你的冒險者一天比一天強大。',
            'Open chests, collect equipment and make your hero stronger every day.',
          ),
        ],
      },
      {
        title: say('开服福利', '開服福利', 'Gift codes'),
        content: [
          say(
            '点击右上角菜单中的“兑换”，再点击设置中的“兑换”，输入 WELCOME 和 TREASURE 即可领取礼包。',
            '點擊右上角選單中的「兌換」，再點擊設定中的「兌換」，輸入 WELCOME 和 TREASURE 即可領取禮包。',
            'Tap Redeem in the menu at the top right, then Redeem in the settings, and enter WELCOME and TREASURE for two gifts.',
          ),
        ],
      },
      {
        title: say('温馨提示', '溫馨提示', 'Good to know'),
        content: [
          say(
            '1. 升级宝箱可以开出更高品质的装备。',
            '1. 升級寶箱可以開出更高品質的裝備。',
            '1. Upgraded chests hold better equipment.',
          ),
          say(
            '2. 遇到问题时，请在右上角菜单中联系客服。',
            '2. 遇到問題時，請在右上角選單中聯絡客服。',
            '2. Customer service is in the menu at the top right.',
          ),
          say(
            '3. 请勿相信任何私下交易，谨防受骗。',
            '3. 請勿相信任何私下交易，謹防受騙。',
            '3. Beware of offers outside the game.',
          ),
        ],
      },
    ],
  } as Record<string, Section[]>,
  weihu_notice_content: {
    1: [
      {
        title: say('停机维护', '停機維護', 'Maintenance'),
        content: [
          say(
            '服务器正在维护，期间无法登录。',
            '伺服器正在維護，期間無法登入。',
            'The servers are resting, and nobody can log in meanwhile.',
          ),
          say(
            '维护结束后，补偿将通过邮件发放。感谢您的耐心等待！',
            '維護結束後，補償將透過郵件發放。感謝您的耐心等待！',
            'Afterwards a present will wait in your mail. Thank you for your patience!',
          ),
        ],
      },
    ],
  } as Record<string, Section[]>,
}

/**
 * One block of a notice. The table above can use this type before its declaration because types
 * have no order at run time. Its casts to Record<string, Section[]> let any string serve as a key,
 * so the compiler won't warn when a content number has no entry.
 */
interface Section {
  title: ReturnType<typeof say>
  /**
   * One text for each paragraph, in the order of display. Numbers such as "1." are part of the
   * texts themselves, so putting a paragraph in between means renumbering the later ones in all
   * three languages.
   */
  content: ReturnType<typeof say>[]
}
