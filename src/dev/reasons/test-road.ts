import { say } from '../../../assets/kit/recipe'
import { levelOf } from '../../../assets/tables/config_icons'
import boxTable from '../../../assets/tables/minigame/box/config_box'
import { MINUTE } from '../../../server/calendar'
import { deliver } from '../../../server/rules/economy/charges'
import { finishUpgrade } from '../../../server/rules/hero/box-upgrade'
import { boxes } from '../../../server/rules/hero/boxes'
import { mailsOf, sendMail } from '../../../server/rules/social/mail'
import { CHARGE_PLAN_TYPE as Plan } from '../../declarations/charge'
import { GemstoneOptType as Gem } from '../../declarations/features/gemstones'
import { DAILY_SHARE } from '../../declarations/features/invites'
import { MailOpt } from '../../declarations/features/mail'
import { NO_ROW } from '../../declarations/features/welfare'
import { IconType } from '../../declarations/IconType'
import { MoneyID } from '../../declarations/money'
import { registry } from '../../registry'
import { byTap, closeScreens, openScreen } from '../openings'
import { MAIN } from '../shown'
import {
  type Act,
  all,
  ask,
  claim,
  clearChapter,
  gain,
  habit,
  nextDay,
  PLENTY,
  press,
  reach,
  repeat,
  type Story,
  spend,
  times,
  wait,
  watch,
} from './test-acts'

const HOURGLASS = boxTable.speed_up_info[0]!
const SHOP_VIDEOS = { shells: 0, coins: 1 }
const buyStages: Act = (robot, role) => {
  const [, , prices] = boxTable.box_upgrade_info[boxes(role).level + 1]!
  while (boxes(role).stages < prices.length && robot.ask(1452));
}
const showChestLevel = () => registry.Box.GetInstance().OpenBoxRewardInfoView()
const readMail: Act = (robot, role) => {
  for (const { id } of mailsOf(role)) for (const opt of [MailOpt.READ, MailOpt.DRAG]) robot.ask(2751, 'iil', opt, 1, id)
}
const claimMine = ask(1890, 'iiii', Gem.OT_FB_GET_DAILY_REWARD, 0, 0, 0)

export const road: Record<string, Story> = {
  'what a new level opens': {
    level: 1,
    reasons: [
      {
        dots: ['BOX_AUTO_OPEN_UNLOCK_MAIN_VIEW', 'BOX_AUTO_OPEN_SETTING_VIEW'],
        come: reach(boxTable.auto_open_box_unlock_level),
        go: all(
          closeScreens,
          press(MAIN, 'btn_box_setting'),
          byTap('BoxOpenSettingDialog', 'btn_start'),
          () => registry.Box.GetInstance().CancelAutoOpen(),
          closeScreens,
          () => openScreen('BoxOpenSettingDialog'),
        ),
      },
      { dots: ['ICON_RENAME'], come: reach(10), go: ask(1469, 's64', 'Pebble') },
      { dots: ['MAIN_NAVIGATE_ICON_NEW_FUNCTION_PREVIEW'], come: reach(20), go: claim(1659, 'i') },
    ],
  },
  'the chest': {
    level: 10,
    reasons: [
      {
        dots: ['BOX_UPGRADE_SUB_LEVEL', 'BOX_UPGRADE_LEVEL_MAIN_NAVIGATE'],
        open: showChestLevel,
        come: gain([MoneyID.Coin, PLENTY]),
        go: spend(MoneyID.Coin),
      },
      {
        dots: ['BOX_UPGRADE_LEVEL', 'BOX_UPGRADE_LEVEL_MAIN_NAVIGATE'],
        open: showChestLevel,
        come: all(gain([MoneyID.Coin, PLENTY]), buyStages, spend(MoneyID.Coin)),
        go: ask(1452),
      },
      { dots: ['BOX_UPGRADE_SPEED_UP'], come: gain([HOURGLASS, 1]), go: press('BoxRewardView', 'speed_up_btn') },
    ],
  },
  'the menu': {
    level: 40,
    icons: ['MAIN_NAVIGATE_BTN_MENU'],
    reasons: [
      {
        dots: ['ICON_MAIL'],
        come: (_, role) => sendMail(role, { title: say('信', '信', 'News'), text: say('好', '好', 'Good') }),
        go: readMail,
      },
      { dots: ['ICON_SHARE_ACTIVITY'], come: nextDay, go: ask(1654, 'i', DAILY_SHARE) },
      { dots: ['ICON_INVITE_GIFT'], come: nextDay, go: press(MAIN, 'icon_invite_gift') },
    ],
  },
  'the shop': {
    level: 10,
    icons: ['MAIN_NAVIGATE_SHOP'],
    reasons: [
      { dots: ['SHOP_AD_GOLD'], come: wait(5 * MINUTE), go: watch(SHOP_VIDEOS.shells) },
      { dots: ['SHOP_AD_COIN'], come: nextDay, go: watch(SHOP_VIDEOS.coins) },
    ],
  },
  'cards and gifts': {
    level: 10,
    reasons: [
      {
        dots: ['BENEFIT_CARD_BTN'],
        first: (_, role) => deliver(role, { plan: Plan.CPT_MONTH_CARD, level: 0, gems: 0, price: 1 }),
        come: nextDay,
        go: ask(1652),
      },
      { dots: ['DAILY_GIFT'], come: nextDay, go: repeat(6059, 'i', Plan.CPT_DAILY_GIFT_BEGIN) },
      { dots: ['LEVEL_INVERST'], come: reach(25), go: ask(1650, 'i', NO_ROW) },
      {
        dots: ['BOX_INVERST'],
        come: (_, role) => {
          while (boxes(role).level < 5) finishUpgrade(role)
        },
        go: ask(1651, 'i', NO_ROW),
      },
    ],
  },
  'the adventure': {
    level: levelOf(IconType.Gemstone),
    icons: ['ICON_ADENTURE'],
    reasons: [
      {
        dots: ['ICON_ADENTURE'],
        first: times(4, all(gain([boxTable.box_id, 10]), habit('chests'), habit('tasks'))),
        come: all(nextDay, claimMine),
        go: press(MAIN, 'icon_adventure'),
      },
      { dots: ['ADENTURE_RECEIVE'], come: clearChapter, go: ask(1457, 'hh', 1, 0) },
      {
        dots: ['GEMSTONE_TAB', 'GEMSTONE_DAILY_REWARD'],
        open: () => registry.GemstoneCtrl.GetInstance().OpenFbView(),
        come: nextDay,
        go: claimMine,
      },
    ],
  },
}
