import { PlayerText } from '../../core/text/TextMarkup'
import { ItemNologicSubType } from '../../declarations/items'
import { PublicClass } from '../../declarations/PublicClass'
import type { Label, Picture, UiNode } from '../../engine'
import type { RoleId } from '../../net/RoleId'
import { GetItemConfig } from '../../role/ItemConfig'
import type { Openable } from '../base/Openable'
import { WriteWithin } from '../layout/FitText'
import { OnTap } from '../OnTap'
import { CommonHead } from './CommonHead'
import type { ItemPair } from './items/GetNewItemView'
import { ShowTitleBadge } from './RoleTitleObject'
import { ShowRewards } from './rewards/RewardCells'

const MEDALS = 3
const NAME_Y = { alone: 34, above_title: 12 }
const REWARDS = { scale: 0.83, space: 9 }
const TITLE = 'mini_main_icon/icon_role_title.png'

export interface Portrait {
  img_head: Picture
  lab_role_level: Label
}

export interface Face {
  avatar: number
  professional: number
  level: number
}

export interface PlacedRow {
  rank_good_bg: Picture
  rank_good: Picture
  lab_rank: Label
}

/** The members of a `rankRow` of the scene kit. */
export interface RankRowCell extends PlacedRow, Portrait {
  lab_role_name: Label
  box_title: UiNode
  lab_army_name: Label
  lab_value: Label
}

/** The members of a `rankTier` of the scene kit. */
export interface RankTierCell extends PlacedRow {
  box_rewards: UiNode
}

export interface Ranked extends Face {
  role_id: RoleId
  rank_name: string
  /** Below 0: none. */
  title_id: number
  title_task: number
  army_name?: string
}

/** The player as a row shows a role. */
export function GetOwnLooks(): Ranked {
  const [role, titles] = [PublicClass.MainRoleInfo.GetInstance(), PublicClass.RoleTitleCtrl.GetInstance()]
  return {
    role_id: role.GetMainRoleId(),
    rank_name: role.GetMainRoleNickName(),
    level: role.GetLevel(),
    avatar: role.GetMainRoleAvatar(),
    professional: role.GetMainRoleProfessional(),
    title_id: titles.GetCurTitleID(),
    title_task: titles.GetHandbookLevel(),
  }
}

/** Fills a `portrait` of the scene kit. A tap on the head asks for the role's card. */
export function ShowPortrait(portrait: Portrait, role_id: RoleId, face: Face, level_text = `Lv.${face.level}`): void {
  CommonHead.GetInstance().UpdateHead(portrait.img_head, role_id, face.avatar, face.professional)
  WriteWithin(portrait.lab_role_level, level_text)
  OnTap(portrait.img_head, () => PublicClass.CheckInfoCtrl.GetInstance().CheckRoleInfoReq(role_id))
}

/** The numbers 1 to 3 are medals; other numbers and texts such as "4-10" stand on a disc. */
export function ShowPlace(row: PlacedRow, place: number | string): void {
  const has_medal = typeof place === 'number' && place >= 1 && place <= MEDALS
  row.rank_good.skin = `arena/${has_medal ? place : 'circle_bg'}.png`
  row.rank_good_bg.visible = has_medal
  row.lab_rank.visible = !has_medal
  if (has_medal) row.rank_good_bg.skin = `arena/${place}_bg.png`
  else WriteWithin(row.lab_rank, place)
}

/** Draws the whole row, so that a reused one keeps nothing of its last role. */
export function ShowRankRow(
  row: RankRowCell,
  place: number | string,
  who: Ranked,
  value: string,
  level_text?: string,
): void {
  ShowPlace(row, place)
  ShowPortrait(row, who.role_id, who, level_text)
  const has_title = who.title_id >= 0 && ShowTitleBadge(row.box_title, who.title_id, who.title_task)
  row.box_title.visible = has_title
  row.lab_role_name.y = has_title ? NAME_Y.above_title : NAME_Y.alone
  WriteWithin(row.lab_role_name, PlayerText(who.rank_name))
  WriteWithin(row.lab_army_name, PlayerText(who.army_name ?? ''))
  WriteWithin(row.lab_value, value)
}

/** A title among the rewards leads to the titles of its kind. */
export function ShowRankTier(
  view: Openable,
  row: RankTierCell,
  place: number | string,
  rewards: readonly ItemPair[],
): void {
  ShowPlace(row, place)
  for (const grid of ShowRewards(view, row.box_rewards, rewards, REWARDS)) {
    const { item_id } = grid.GetItemInfo()!
    if (GetItemConfig(item_id)?.subtype !== ItemNologicSubType.NPMIT_TITLE_ITEM) continue
    grid.UpdateButton(true, TITLE)
    grid.UpdateImage(false)
    grid.UpdateLabel(false, '')
    grid.bindClickEvent(() => {
      const titles = PublicClass.RoleTitleCtrl.GetInstance()
      const type = titles.GetTitleClickOpenType(item_id)
      if (type !== -1) titles.OpenMultTitleActiveView(type)
    })
  }
}
