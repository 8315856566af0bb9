/*
 * Answers the client's request for the notice with three sections: what is on today, the gift
 * codes and a word of care. The first is put together anew for each request from the server's day,
 * while the other two are fixed. Every text exists in several languages, and the one that the
 * query names is picked at the end. On entry each role also gets a message with the ALLOWED flag.
 */
import { md5 } from 'js-md5'
import { say, type Words } from '../../../assets/kit/recipe'
import { races, themes } from '../../../assets/opening/races'
import opening from '../../../assets/tables/config_kaifu_activity'
import { envelope, type Feature, type Game } from '../../game'
import { languageOf } from '../../rules/account/languages'
import { serverDay } from '../../rules/schedule/days'
import { weekendAt, weekendIndex } from '../../rules/schedule/weekends'

/** The same as the client's deployment settings have it. */
const KEY = 'brindlemoor'
const ALLOWED = 1

interface Section {
  title: Words
  lines: Words[]
}

const TITLE = say('最新公告', '最新公告', 'News')
const CODES: Section = {
  title: say('兑换码', '兌換碼', 'Gift codes'),
  lines: [
    say(
      '点击右上角菜单中的“兑换”，再点击设置中的“兑换”，输入 WELCOME 和 TREASURE 即可领取礼包。',
      '點擊右上角選單中的「兌換」，再點擊設定中的「兌換」，輸入 WELCOME 和 TREASURE 即可領取禮包。',
      'Tap Redeem in the menu at the top right, then Redeem in the settings, and enter WELCOME and TREASURE for two gifts.',
    ),
  ],
}
const CARE: Section = {
  title: say('友情提醒', '友情提醒', 'Good to know'),
  lines: [
    say(
      '官方人员不会索要您的账号信息。请勿相信游戏外的交易，谨防上当受骗。',
      '官方人員不會索要您的帳號資訊。請勿相信遊戲外的交易，謹防上當受騙。',
      'Our staff will never write to you to ask for your account. Beware of offers outside the game.',
    ),
  ],
}

/** What waits on a day of the server, under the names of its icons. */
function todayOn(game: Game): Section {
  const day = serverDay(game)
  // Both ends of a span count, so one from 3 to 5 is found on days 3, 4 and 5. Without a match the
  // place is -1 and the ranking line is left out.
  const place = themes.findIndex(([, , [first, last]]) => first <= day && day <= last)
  const lines = [say('【礼包】免费礼包每天都有。', '【禮包】免費禮包每天都有。', 'Packs: a free pack, as every day.')]
  if (place >= 0) {
    // Races and themes are matched by place, so the two lists have to keep the same order.
    const { zh, tw, en } = races[place]!.title
    const last = themes[place]![2][1]
    lines.unshift(
      last === day
        ? say(`【冲榜】${zh}今天是最后一天！`, `【衝榜】${tw}今天是最後一天！`, `Ranking: last day of the ${en}!`)
        : say(`【冲榜】${zh}正在进行。`, `【衝榜】${tw}正在進行。`, `Ranking: the ${en} is on.`),
    )
  }
  if (weekendAt(weekendIndex(game))) {
    // Each block puts its line in front of the earlier ones. On a day with everything, the opening
    // comes first, then the weekend, the ranking and the free pack.
    lines.unshift(say('【周末】快乐周末开始了！', '【週末】快樂週末開始了！', 'Weekend: the Weekend Camp is open!'))
  }
  if (day <= opening.seven_day_open_kaifu_days) {
    lines.unshift(
      say('【开服】签到七天，天天有礼。', '【開服】簽到七天，天天有禮。', 'Opening: 7 days of sign-in gifts.'),
    )
  }
  return { title: say(`开服第${day}天`, `開服第${day}天`, `Day ${day} of this server`), lines }
}

/** The operator's notice, which opens by itself when a player comes back. */
const notice: Feature = game => {
  game.get('managertool/api/operate_notice.php', query => {
    const [time, ditch_name, sign] = ['time', 'ditch_name', 'sign'].map(name => query.get(name))
    // The sign is compared as text with the hex digest of these three parts, so their order and
    // the separator have to match exactly.
    if (sign !== md5(`${time}&${ditch_name}&${KEY}`)) return envelope(null, '1')
    const language = languageOf(query)
    // Spreading a list into an object keys it by place: two lines become an object with the keys 0
    // and 1. The sections are turned into one in the same way.
    const sections = [todayOn(game), CODES, CARE].map(({ title, lines }) => ({
      subtitle: title[language],
      subcontent: { ...lines.map(line => line[language]) },
    }))
    return envelope({ title: TITLE[language], content: { ...sections } })
  })
  game.onEnter(role => role.push(3834, 'iii', ALLOWED, 0, 0))
}
export default notice
