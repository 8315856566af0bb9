import { type IconConfig, IconOpenType } from '../../src/declarations/IconConfig'
import { IconType } from '../../src/declarations/IconType'
import { say } from '../kit/recipe'
import opening from './config_kaifu_activity'
import race from './config_race_activity'
import box from './minigame/box/config_box'
import souls from './minigame/item/config_miniequip_injectsoul'

interface Feature extends Omit<IconConfig, 'id' | 'open_type'> {
  open_type?: IconOpenType
}

const { Custom, Level, Manually } = IconOpenType

/** Its opening is celebrated, and the icon flies to its place on the main screen. */
const celebrated = (icon_name: string, small_icon_res = `mini_main_icon/${icon_name}.png`) => ({
  new_function_unlock: 1,
  icon_name,
  small_icon_res,
})
/** Game modes have their icons in a menu. */
const mode = (name: string) => celebrated('icon_other', `mini_main_icon/icon_${name}.png`)
const onBar = (name: string) => ({
  open_type: Manually,
  icon_res_name: `mini_main_icon/icon_activity_${name}.png`,
})

/** The activity ends at the server's opening hour, and its icon at the midnight after that. */
const openingDays = { kaifu_begin_day: 1, kaifu_end_day: opening.seven_day_open_kaifu_days + 1 }

/** As a new player meets them: a level takes some three minutes, and every third or fourth one brings something new. */
const features: [id: IconType, feature: Feature][] = [
  [IconType.Notice, { level: 1 }],
  [IconType.CustomerService, { level: 1 }],
  [IconType.NewFunctionPreview, { level: 1 }],
  [IconType.Setting, { level: 1 }],
  [IconType.Exchange, { level: 1 }],
  [IconType.Mail, { level: 1 }],
  [IconType.ShareActivity, { level: 1 }],
  [IconType.InvitationGift, { level: 1 }],
  [IconType.IconFacebook, { level: 1 }],
  [IconType.IconWenjuan, { level: 1 }],
  [IconType.IconDiscord, { level: 1 }],

  [IconType.Adventure, { level: 2, ...celebrated('icon_adventure', 'hub/adventure.png') }],
  [IconType.Shop, { level: 4, ...celebrated('icon_shop') }],
  [IconType.BoxSetting, { level: box.auto_open_box_unlock_level }],
  [IconType.Mount, { level: 6, ...celebrated('icon_mount') }],
  [IconType.Home, { level: 9, ...celebrated('icon_home') }],
  // Souls live in what is worn.
  [IconType.InjectSoul, { level: souls.open_level, ...celebrated('img_equip_1', 'new_function/icon_soul.png') }],
  [IconType.Wing, { level: 15, ...celebrated('icon_wing') }],
  // With the chat, whose first channel is the tribe's.
  [IconType.Army, { level: 15, ...celebrated('icon_army') }],
  [IconType.Arena1, { level: 18, ...celebrated('icon_pk') }],
  [IconType.Arena2, { level: 18 }],
  [IconType.Huntting, { level: 21, ...celebrated('icon_hunting') }],
  [IconType.Pet, { level: 28, ...celebrated('icon_pet') }],
  [IconType.HandBook, { level: 30, ...celebrated('icon_handbook') }],
  [IconType.Explore, { level: 33, ...celebrated('icon_explore') }],
  [IconType.Totems, { level: 38, ...celebrated('icon_totems') }],
  [IconType.TrialTower, { level: 41, ...mode('trial_tower') }],
  [IconType.StarStone, { level: 45, ...celebrated('icon_gem') }],
  [IconType.Roll, { level: 49, ...mode('roll') }],
  [IconType.EliteBoss, { level: 53, ...mode('elite_boss') }],
  [IconType.ArenaCross, { level: 54, open_type: Custom }],
  [IconType.Gemstone, { level: 65, ...celebrated('icon_gemstone') }],

  [IconType.BenefitCard, { level: 3 }],
  [IconType.WarOrder, { level: 9, open_type: Custom }],
  [IconType.QuestionActivity, { level: 16 }],
  [IconType.RaceActivity, { level: race.min_level_require }],
  [IconType.Trade, { level: 24 }],

  // The first lost fight offers its packs, of which the first is free.
  [IconType.NewPlayer, { level: 2, ...onBar('beginner') }],
  [IconType.KaifuActivity, { level: 5, ...openingDays, ...onBar('opening') }],
  [IconType.Giftpackage, { level: 7, ...onBar('gift') }],
  [IconType.ChareGift, { level: 9, ...onBar('deal') }],
  [IconType.TimeLimitGift, { level: 11, ...onBar('flash_sale') }],
  [IconType.ContinuousCharge, { level: 11, ...onBar('streak') }],
  [IconType.WeeklyActivity, { level: 13, ...onBar('weekly') }],
  [IconType.ThemeActivity, { level: 13, ...onBar('draw') }],
  // With the hut, the first feature that its buff acts on.
  [IconType.WeekendActivity, { level: 9, ...onBar('weekend') }],
  [IconType.KaifuRankAdventure, { level: 5, ...onBar('rank') }],
  [IconType.KaifuRankBoxLevel, { level: 5, ...onBar('rank') }],
  [IconType.KaifuRankMountLevel, { level: 6, ...onBar('rank') }],
  [IconType.KaifuRankHomeLevel, { level: 9, ...onBar('rank') }],
  [IconType.KaifuRankWingLevel, { level: 15, ...onBar('rank') }],
  [IconType.KaifuRankPetExploreFb, { level: 33, ...onBar('rank') }],
  [IconType.KaifuRankTotemsLevel, { level: 38, ...onBar('rank') }],
  [IconType.KaifuRankStarStoneLevel, { level: 45, ...onBar('rank') }],
]

const entries = features.map(([id, { open_type = Level, ...rest }]): IconConfig => ({ id, open_type, ...rest }))

/** The role's level at which a feature opens. */
export const levelOf = (icon_id: IconType): number => entries.find(({ id }) => id === icon_id)!.level

export default {
  /** By group, line and place. */
  Icons: [[entries]],
  /** Not for the eyes of the store's reviewers. */
  IosShenhefuShieldIcons: [IconType.BenefitCard, IconType.WarOrder, IconType.ShareActivity, IconType.InvitationGift],
  /** What a tap on something closed answers. */
  IconsTips: {
    1: say('开服第{p0}天开放', '開服第{p0}天開放', 'Opens on day {p0} of this server'),
    4: say('{p0}级开放', '{p0}級開放', 'Opens at level {p0}'),
    5: say('开服第{p0}至{p1}天开放', '開服第{p0}至{p1}天開放', 'Open on days {p0} to {p1} of this server'),
    6: say(
      '开服第{p0}至{p1}天、{p2}级开放',
      '開服第{p0}至{p1}天、{p2}級開放',
      'Open on days {p0} to {p1} of this server from level {p2}',
    ),
    7: say('{p0}天后开放', '{p0}天後開放', 'Opens in {p0} days'),
    8: say('{p0}天后、{p1}级开放', '{p0}天後、{p1}級開放', 'Opens in {p0} days at level {p1}'),
    9: say(
      '开服第{p0}至{p1}天、{p2}级并完成“{p3}”后开放',
      '開服第{p0}至{p1}天、{p2}級並完成「{p3}」後開放',
      'Open on days {p0} to {p1} of this server from level {p2} after “{p3}”',
    ),
    10: say(
      '开服第{p0}至{p1}天、完成“{p2}”后开放',
      '開服第{p0}至{p1}天、完成「{p2}」後開放',
      'Open on days {p0} to {p1} of this server after “{p2}”',
    ),
    11: say(
      '{p0}天后、{p1}级并完成“{p2}”后开放',
      '{p0}天後、{p1}級並完成「{p2}」後開放',
      'Opens in {p0} days at level {p1} after “{p2}”',
    ),
    12: say('{p0}天后、完成“{p1}”后开放', '{p0}天後、完成「{p1}」後開放', 'Opens in {p0} days after “{p1}”'),
    13: say('{p0}级并完成“{p1}”后开放', '{p0}級並完成「{p1}」後開放', 'Opens at level {p0} after “{p1}”'),
    14: say('完成“{p0}”后开放', '完成「{p0}」後開放', 'Opens after “{p0}”'),
    15: say('此功能未开放', '此功能未開放', 'Not available'),
    16: say('今晚22点、{p0}级开放', '今晚22點、{p0}級開放', 'Opens tonight at 22:00 at level {p0}'),
  } as Record<number, ReturnType<typeof say>>,
}
