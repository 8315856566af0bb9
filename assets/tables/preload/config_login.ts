/*
 * Holds the texts of the loading and login screens in three languages, among them the age notice
 * and the consent to the legal documents. The link helpers must be set up before the exported
 * object, because the consent texts call them while it is being built. Legal documents are found
 * in two steps: `platform_words_map` turns a channel into a number, and that number is the key in
 * both `user_agreement` and `privacy_policy`, so a new number needs an entry in each. Entries such
 * as `user_account` consist of colour and size codes alone.
 */
import { say } from '../../kit/recipe'
import { privacyPolicy, userAgreement } from '../../legal/agreements'

/** Links by which the login's texts open the legal ones. */
const links = (style: string) => {
  // Works in two stages: the first call fixes the target, the second wraps a text, so one pair of
  // functions serves every language. The span lies inside the anchor and gives the link its own
  // colour within a sentence that is itself a styled span. Target, style and text go in unescaped,
  // so a single quote in the target or style would end its attribute early.
  const link = (target: string) => (text: string) => `<a href='${target}'><span style='${style}'>${text}</span></a>`
  // The targets are plain names instead of web addresses. Whatever handles a tap on the link has
  // to know exactly these spellings, so change them on both sides at once.
  return { agreement: link('ckick_agreement'), privacy: link('ckick_privacy') }
}
/**
 * For text 3, which asks for consent before entering. The style is a colour number from
 * config_color, then the size: colour 112 at 28. The sentence around it is written in c108#28, so
 * a link differs from it in colour but not in size, and both sizes should change together.
 */
const box = links('c112#28')
/**
 * For text 4, the single line that states consent. Colour 1007 has an outline like the 1001 of the
 * words around it, and the size of 20 is theirs too.
 */
const line = links('c1007#20')

/** Texts that the client needs before the other tables have arrived. */
export default {
  mini_reboot_tip: say(
    '游戏已更新，请重新启动',
    '遊戲已更新，請重新啟動',
    'The game has been updated. Please restart it',
  ),
  merger_server_words: {
    10: say('您的角色已找回', '您的角色已找回', 'Congrats on retrieving your character.'),
  },
  /** Change while the game loads. */
  loading_tip: [
    say('宝箱等级越高，越容易开出稀有装备', '寶箱等級越高，越容易開出稀有裝備', 'Better chests hold rarer equipment'),
    say(
      '换下的装备可以出售，换取金币',
      '換下的裝備可以出售，換取金幣',
      'Sell the equipment you no longer wear for coins',
    ),
    say('你离线时，坐骑也会替你找口粮', '你離線時，坐騎也會替你找口糧', 'Mounts gather feed while you are away'),
    say('带上好诱饵，才能遇见珍稀猎物', '帶上好誘餌，才能遇見珍稀獵物', 'Good bait brings rare animals'),
    say('加入部落，和伙伴一起挑战首领', '加入部落，和夥伴一起挑戰首領', 'Join a tribe and face its boss together'),
    say('记得每天回家园看看', '記得每天回家園看看', 'Visit your hut every day'),
    say(
      '三颗同级的星石可以合成一颗更高级的',
      '三顆同級的星石可以合成一顆更高級的',
      'Three runestones of one level make a better one',
    ),
    say('输了也不亏，下次就知道怎么打了', '輸了也不虧，下次就知道怎麼打了', 'A lost battle shows what to improve'),
  ],
  loading_tip2: say(
    '首次进入需要加载资源，请稍候',
    '首次進入需要載入資源，請稍候',
    'The first start takes a little longer',
  ),
  age_tips_title: say('适龄提示', '適齡提示', 'Age Notice'),
  age_tips_content: [
    say(
      '1. 本游戏是一款冒险养成类游戏，适用于年满12周岁及以上的用户，建议未成年人在家长监护下使用。',
      '1. 本遊戲是一款冒險養成類遊戲，適用於年滿12歲及以上的使用者，建議未成年人在家長監護下使用。',
      '1. This is a role-playing game about adventures and collecting. It suits players of 12 and older; minors should play with the consent of their parents.',
    ),
    say(
      '2. 游戏以幻想世界为背景，画面温暖明快，没有真实的暴力内容。玩家可以通过文字与他人交流，交流内容受到管理。',
      '2. 遊戲以幻想世界為背景，畫面溫暖明快，沒有真實的暴力內容。玩家可以透過文字與他人交流，交流內容受到管理。',
      '2. It is set in a cheerful fantasy world without realistic violence. Players can write to each other; their messages are moderated.',
    ),
    say(
      '3. 部分内容需要付费。未满8周岁的用户不能付费；8周岁以上未满16周岁的用户，单次充值不超过50元，每月累计不超过200元；16周岁以上未满18周岁的用户，单次充值不超过100元，每月累计不超过400元。',
      '3. 部分內容需另行付費，未成年人請先取得家長同意。',
      '3. Some things cost money. Players under 8 cannot pay. From 8 to 15 the limits are 50 yuan a payment and 200 a month; at 16 and 17 they are 100 and 400.',
    ),
    say(
      '4. 未成年人仅可在周五、周六、周日和法定节假日每日20时至21时进行游戏。',
      '4. 請注意遊戲時間，避免沉迷。',
      '4. Minors may play from 8 to 9 pm on Fridays, Saturdays, Sundays and public holidays.',
    ),
    say(
      '5. 收集、培养与策略搭配有助于锻炼观察力、规划能力和耐心。',
      '5. 收集、培養與策略搭配有助於鍛鍊觀察力、規劃能力和耐心。',
      '5. Collecting, raising and combining train attention, planning and patience.',
    ),
  ],
  /** Captions of the server picker's pages, the newest servers first. */
  ServerList: {
    1: say('晨光平原', '晨光平原', 'Dawn Plains'),
    2: say('林间小径', '林間小徑', 'Forest Path'),
    3: say('月牙海湾', '月牙海灣', 'Crescent Bay'),
    4: say('风铃山谷', '風鈴山谷', 'Chime Valley'),
    5: say('落日沙丘', '落日沙丘', 'Sunset Dunes'),
    6: say('初雪高原', '初雪高原', 'First Snow'),
    7: say('星辉湖畔', '星輝湖畔', 'Starlit Lake'),
    8: say('古树之心', '古樹之心', 'Old Grove'),
  },
  LoginWords: {
    notice: {
      2: say('新服将于{p0}开启', '新服將於{p0}開啟', 'New Server Opens on {p0}'),
    },
    prompt_account: say('{c109}{s24}点击输入账号', '{c109}{s24}點擊輸入帳號', '{c109}{s24}Enter your account'),
    prompt_password: '{c109}{s24}',
    user_account: '{c108}{s28}',
    user_password: '{c108}{s28}',
    publish_info_base: "<span style='c1000#18'>{p0}</span>",
    publish_info: [
      say(
        '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。',
        '抵制不良遊戲，拒絕盜版遊戲。注意自我保護，謹防受騙上當。',
        'Avoid pirated games, protect yourself and beware of fraud.',
      ),
      say(
        '适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。',
        '適度遊戲益腦，沉迷遊戲傷身。合理安排時間，享受健康生活。',
        'Play in moderation and enjoy a healthy life.',
      ),
    ],
    user_agreement_words: {
      1: say('用户协议', '使用者條款', 'User Agreement'),
      2: say('隐私政策', '隱私權政策', 'Privacy Policy'),
      3: say(
        `<span style='c108#28'>进入游戏前，请阅读并同意${box.agreement('《用户协议》')}和${box.privacy('《隐私政策》')}。</span>`,
        `<span style='c108#28'>進入遊戲前，請閱讀並同意${box.agreement('《使用者條款》')}和${box.privacy('《隱私權政策》')}。</span>`,
        `<span style='c108#28'>Before you enter, please read and accept the ${box.agreement('User Agreement')} and the ${box.privacy('Privacy Policy')}.</span>`,
      ),
      4: say(
        `<span style='c1001#20'>我已阅读并同意${line.agreement('《用户协议》')}和${line.privacy('《隐私政策》')}</span>`,
        `<span style='c1001#20'>我已閱讀並同意${line.agreement('《使用者條款》')}和${line.privacy('《隱私權政策》')}</span>`,
        `<span style='c1001#20'>I accept the ${line.agreement('User Agreement')} and the ${line.privacy('Privacy Policy')}</span>`,
      ),
      5: say(
        '请先阅读并同意用户协议和隐私政策',
        '請先閱讀並同意使用者條款和隱私權政策',
        'Please accept the agreement and the privacy policy first',
      ),
    } as Record<string, ReturnType<typeof say>>,
    /** Channel to the number of its legal texts. */
    platform_words_map: { 66: 1 } as Record<string, number>,
    user_agreement: { 1: userAgreement } as Record<string, typeof userAgreement>,
    privacy_policy: { 1: privacyPolicy } as Record<string, typeof privacyPolicy>,
  },
}
