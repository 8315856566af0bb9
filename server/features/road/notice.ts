import { md5 } from 'js-md5'
import { levelOf } from '../../../assets/tables/config_icons'
import { IconType } from '../../../src/declarations/IconType'
import { envelope, type Feature } from '../../game'

/** The same as the client's deployment settings have it. */
const KEY = 'brindlemoor'
const ALLOWED = 1

const title = '最新公告'
const content = {
  1: {
    subtitle: '新版本上线',
    subcontent: {
      1: '1. 宝箱奇旅正式开启，打开宝箱，踏上旅途！',
      2: '2. 每次升级都会获得宝箱，概率&nbsp;100%！',
      3: '3. 新的服务器将于明天开放。',
      4: '4. 在设置中点击“兑换”，输入 WELCOME 和 TREASURE 即可领取礼包。',
    },
  },
  2: {
    subtitle: '玩法预告',
    subcontent: {
      1: `${levelOf(IconType.InjectSoul)}级开放注灵，唤醒沉睡在装备里的灵魂。`,
      2: `${levelOf(IconType.Mount)}级开放坐骑，${levelOf(IconType.Home)}级开放家园，快来体验吧！`,
    },
  },
  3: {
    subtitle: '友情提醒',
    subcontent: {
      1: '官方人员不会以任何理由索要您的账号信息。请勿相信游戏外的交易，谨防上当受骗。',
    },
  },
}

/** The operator's notice to the players. */
const notice: Feature = game => {
  game.get('managertool/api/operate_notice.php', query => {
    const [time, ditch_name, sign] = ['time', 'ditch_name', 'sign'].map(name => query.get(name))
    const is_signed = sign === md5(`${time}&${ditch_name}&${KEY}`)
    return is_signed ? envelope({ title, content }) : envelope(null, '1')
  })
  game.onEnter(role => role.push(3834, 'iii', ALLOWED, 0, 0))
}
export default notice
