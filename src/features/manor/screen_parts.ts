/*
 * Fills nodes that the manor's screens share with what the records say, and keeps no state of its
 * own. ShowSides goes through both sides of a contest and hands each to ShowCrew, which in turn
 * sets the head through SetHeadAvatar. Each function also handles the case of nothing to show, by
 * hiding nodes, so callers can pass empty sides, a zero end or no step.
 */
import { TimeUtil } from '../../core/TimeUtil'
import { ManorWord } from '../../declarations/features/manor'
import type { Button, Label, Picture, UiNode, With } from '../../engine'
import { SetIcon } from '../../ui/resources/Icon'
import { CommonHead } from '../../ui/widgets/CommonHead'
import { ShowCost } from '../../ui/widgets/CostLine'
import { ShowCountdown } from '../../ui/widgets/Countdown'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import type { ManorSideInfo } from './contest'
import type { Step } from './household'
import { IsSelf, NO_AVATAR } from './ManorData'
import { GetFormatWord, GetManorResIcon, GetWord } from './manor_table'
import type { ManorUserInfo } from './records'

/** What several screens of the manor show. */

export type CrewBadge = With<{
  img_under_self: UiNode
  img_under_other: UiNode
  img_user: Picture
  lbl_army_count: Label
  img_arrow: UiNode
}>
type ContestSide = With<{ img_no_army: UiNode; box_has_army: CrewBadge; lbl_self_tag: Label }>

export function SetHeadAvatar(
  head: Picture,
  { user_id, avatar, professional }: Omit<ManorUserInfo, 'user_name'>,
): void {
  CommonHead.GetInstance().UpdateHead(head, user_id, avatar, professional)
  // Comes after UpdateHead, so that the stranger's picture replaces what that call has set.
  if (avatar === NO_AVATAR) SetIcon(head, 'manor/stranger.png')
}

/** Fills a `loadedCart` of the scenes. */
export function ShowResource(
  box: With<{ img_item: Picture; lbl_item_level: Label }>,
  resource: { resource_id: number; resource_level: number },
): void {
  box.child('img_item').skin = GetManorResIcon(resource.resource_id)
  // Levels count from 0 in the records and from 1 on the screen: level 0 is written as 1.
  WriteInRow(box, 'lbl_item_level', GetFormatWord(ManorWord.ResourceLevel, resource.resource_level + 1))
}

/** Fills a `crewBadge` of the scenes, or hides it. */
export function ShowCrew(badge: CrewBadge, side: ManorSideInfo, is_pulling: boolean): void {
  badge.visible = side.count > 0
  // A hidden badge keeps its old head and count. The lines below set them again when it is next
  // shown.
  if (!badge.visible) return
  const is_self = IsSelf(side.user_id)
  badge.child('img_under_self').visible = is_self
  badge.child('img_under_other').visible = !is_self
  badge.child('img_arrow').visible = is_pulling
  SetHeadAvatar(badge.child('img_user'), side)
  WriteInRow(badge, 'lbl_army_count', `${side.count}`)
}

/** Fills the two `contestSide`s of a window. */
export function ShowSides(
  parent: With<{ box_owner_army: ContestSide; box_attacker_army: ContestSide }>,
  sides: [owner: ManorSideInfo, snatcher: ManorSideInfo],
  speed: number,
): void {
  for (const [i, side] of sides.entries()) {
    const box = parent.child(i ? 'box_attacker_army' : 'box_owner_army')
    box.child('img_no_army').visible = side.count <= 0
    // The sign of the speed tells who pulls: above 0 the snatcher, below 0 the owner, and at 0
    // neither arrow shows. A speed of -5 puts the arrow on the owner's badge.
    ShowCrew(box.child('box_has_army'), side, i ? speed > 0 : speed < 0)
    WriteInRow(box, 'lbl_self_tag', side.count > 0 && IsSelf(side.user_id) ? GetWord(ManorWord.SelfTag) : '')
  }
}

/** Hidden without an end. */
export function ShowTimeLeft(label: Label, end_time: number): void {
  label.visible = end_time > 0
  // Without an end the countdown gets the present server time, which leaves it nothing to count.
  ShowCountdown(label, end_time || TimeUtil.ServerTime())
}

/** The price of a step above its button. When there is none to take, the button is gone and the mark says so. */
export function ShowStep(holder: UiNode, button: Button, mark: UiNode, step: Step | undefined): void {
  holder.visible = button.visible = !!step
  mark.visible = !step
  if (step) ShowCost(holder, ...step.cost, button)
}
