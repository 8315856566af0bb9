/*
 * Says which widget of the main screen stands for which feature, in lists by the place where the
 * icons are found, and decides whether an icon counts as closed. Each list is written as a plain
 * object from widget to feature, which icons() turns into HubIcon entries. IsIconClosed takes such
 * an entry and asks the feature's gate. The frame lists name whole widgets to be treated together.
 */
import type { MainNavigateScene } from '../../generated/scenes'
import { IconType } from '../declarations/IconType'
import { IsFeatureOpen } from './icons/IconOpenFunc'

export interface HubIcon {
  widget: keyof MainNavigateScene
  type: IconType
  /** Never closed. */
  is_free: boolean
}

type Rows = Partial<Record<HubIcon['widget'], IconType>>
/**
 * Object.entries forgets the key type, hence the cast. As the widget is the key, it can occur only
 * once in a list, while two widgets may lead to the same feature.
 */
const icons = (rows: Rows, is_free = false): HubIcon[] =>
  Object.entries(rows).map(([widget, type]) => ({ widget, type, is_free }) as HubIcon)

/**
 * Names of widgets and features do not always match: icon_pk leads to Arena1, icon_arena to
 * Arena2, and icon_gem to StarStone.
 */
export const SCREEN_ICONS = icons({
  icon_arena: IconType.Arena2,
  icon_arena_cross: IconType.ArenaCross,
  icon_adventure: IconType.Adventure,
  icon_home: IconType.Home,
  icon_hunting: IconType.Huntting,
  icon_explore: IconType.Explore,
  icon_pk: IconType.Arena1,
  icon_army: IconType.Army,
  icon_shop: IconType.Shop,
  icon_new_function_preview: IconType.NewFunctionPreview,
  icon_gemstone: IconType.Gemstone,
  btn_benefit_card: IconType.BenefitCard,
  icon_war_order: IconType.WarOrder,
  icon_handbook: IconType.HandBook,
  icon_pet: IconType.Pet,
  icon_mount: IconType.Mount,
  icon_wing: IconType.Wing,
  icon_gem: IconType.StarStone,
  icon_totems: IconType.Totems,
})

export const GAMEPLAY_ICONS = icons({
  icon_elite_boss: IconType.EliteBoss,
  icon_trial_tower: IconType.TrialTower,
  icon_roll: IconType.Roll,
  icon_trade: IconType.Trade,
  icon_race_activity: IconType.RaceActivity,
  icon_question_activity: IconType.QuestionActivity,
})

export const RIGHT_ICONS = [
  ...icons({
    icon_mail: IconType.Mail,
    icon_notice: IconType.Notice,
    icon_exchange: IconType.Exchange,
    icon_customer_service: IconType.CustomerService,
    icon_setting: IconType.Setting,
  }),
  ...icons(
    {
      icon_share_activity: IconType.ShareActivity,
      icon_invite_gift: IconType.InvitationGift,
      icon_facebook: IconType.IconFacebook,
      icon_wenjuan: IconType.IconWenjuan,
      icon_discord: IconType.IconDiscord,
    },
    true,
  ),
]

/** Frames of the right menu that a channel may lack. */
export const RIGHT_FRAMES = {
  icon_mail_bg: IconType.Mail,
  icon_setting_bg: IconType.Setting,
  icon_share_activity_bg: IconType.ShareActivity,
  icon_invite_gift_bg: IconType.InvitationGift,
  icon_facebook_bg: IconType.IconFacebook,
  icon_wenjuan_bg: IconType.IconWenjuan,
  icon_discord_bg: IconType.IconDiscord,
} as const

/** Lead to payments or to other people's pages: not on review servers, nor where nothing may be sold. */
export const PAID_WIDGETS = ['icon_benefit_card', 'icon_war_order_bg'] as const
export const COMMUNITY_FRAMES = ['icon_facebook_bg', 'icon_wenjuan_bg', 'icon_discord_bg'] as const
/**
 * Includes the community frames, so a frame added there is covered here as well.
 */
export const OUTSIDE_FRAMES = ['icon_share_activity_bg', 'icon_invite_gift_bg', ...COMMUNITY_FRAMES] as const

/**
 * For a free icon the gate is not even asked, so it counts as open at any level.
 */
export const IsIconClosed = ({ type, is_free }: HubIcon): boolean => !is_free && !IsFeatureOpen(type)
