import { TimeUtil } from '../../core/TimeUtil'
import { ManorWord } from '../../declarations/features/manor'
import { type Button, type Label, Picture, type UiNode } from '../../engine'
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

export const Part = <T extends UiNode = UiNode>(parent: UiNode, name: string): T => parent.find(name) as T

export function SetHeadAvatar(head: UiNode, { user_id, avatar, professional }: Omit<ManorUserInfo, 'user_name'>): void {
  if (!(head instanceof Picture)) return
  CommonHead.GetInstance().UpdateHead(head, user_id, avatar, professional)
  if (avatar === NO_AVATAR) SetIcon(head, 'manor/stranger.png')
}

/** Fills a `loadedCart` of the scenes. */
export function ShowResource(box: UiNode, resource: { resource_id: number; resource_level: number }): void {
  Part<Picture>(box, 'img_item').skin = GetManorResIcon(resource.resource_id)
  WriteInRow(box, 'lbl_item_level', GetFormatWord(ManorWord.ResourceLevel, resource.resource_level + 1))
}

/** Fills a `crewBadge` of the scenes, or hides it. */
export function ShowCrew(badge: UiNode, side: ManorSideInfo, is_pulling: boolean): void {
  badge.visible = side.count > 0
  if (!badge.visible) return
  const is_self = IsSelf(side.user_id)
  Part(badge, 'img_under_self').visible = is_self
  Part(badge, 'img_under_other').visible = !is_self
  Part(badge, 'img_arrow').visible = is_pulling
  SetHeadAvatar(Part(badge, 'img_user'), side)
  WriteInRow(badge, 'lbl_army_count', `${side.count}`)
}

/** Fills the two `contestSide`s of a window. */
export function ShowSides(parent: UiNode, sides: [owner: ManorSideInfo, snatcher: ManorSideInfo], speed: number): void {
  for (const [i, side] of sides.entries()) {
    const box = Part(parent, i ? 'box_attacker_army' : 'box_owner_army')
    Part(box, 'img_no_army').visible = side.count <= 0
    ShowCrew(Part(box, 'box_has_army'), side, i ? speed > 0 : speed < 0)
    WriteInRow(box, 'lbl_self_tag', side.count > 0 && IsSelf(side.user_id) ? GetWord(ManorWord.SelfTag) : '')
  }
}

/** Hidden without an end. */
export function ShowTimeLeft(label: Label, end_time: number): void {
  label.visible = end_time > 0
  ShowCountdown(label, end_time || TimeUtil.ServerTime())
}

/** The price of a step above its button. When there is none to take, the button is gone and a mark says so. */
export function ShowStep(holder: UiNode, button: Button, step: Step | undefined): void {
  holder.visible = button.visible = !!step
  Part(button.parent!, 'lbl_max').visible = !step
  if (step) ShowCost(holder, ...step.cost, button)
}
