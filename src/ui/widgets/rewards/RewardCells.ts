import { PublicClass } from '../../../declarations/PublicClass'
import { multiply, type UiNode } from '../../../engine'
import { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import type { Openable } from '../../base/Openable'
import type { GridObjectBase } from '../cells/GridObjectBase'
import type { ItemPair } from '../items/GetNewItemView'
import { EffectHolder } from '../models/EffectHolder'

const GLOW = 'ui_dengjitouzi'
const GLOW_PLACE = [150, -96] as const
const DIMMED = multiply(0.7, 0.7, 0.7, 1)

export interface RewardsLook {
  /** Between two cells. */
  space?: number
  scale?: number
  /** In the middle of the parent's width, not at its left end. */
  is_centered?: boolean
}

/** Shows just these rewards side by side. A tap on one tells what it is. */
export function ShowRewards(
  view: Openable,
  parent: UiNode,
  rewards: readonly ItemPair[],
  { space = 12, scale = 1, is_centered = false }: RewardsLook = {},
): GridObjectBase[] {
  const items = rewards.map(reward => ItemCommonInfo.CreateItemInfo(...reward))
  const grids = PublicClass.GridPoolManager.GetInstance().ShowItems(view, parent, items)
  for (const [place, grid] of grids.entries()) {
    const step = grid.width * scale + space
    const first = is_centered ? (parent.width + space - step * grids.length) / 2 : 0
    grid.moveTo(first + step * place, 0).scaleTo(scale)
    grid.SetDefaultClickEvent()
  }
  return grids
}

export interface SlotState {
  is_claimed?: boolean
  is_locked?: boolean
  /** Still out of reach. */
  is_dim?: boolean
  is_glowing?: boolean
  /** What a tap does in place of telling what the reward is. */
  claim?: () => void
}

/** Fills a `rewardSlot` of the scene kit. Without a reward the slot is hidden. */
export function ShowRewardSlot(view: Openable, slot: UiNode, reward: ItemPair | undefined, state: SlotState): void {
  const [grid] = ShowRewards(view, slot, reward ? [reward] : [])
  slot.visible = !!grid
  slot.child('claimed')!.visible = !!state.is_claimed
  slot.child('lock')!.visible = !!state.is_locked
  ShowGlow(slot, !!grid && !!state.is_glowing)
  if (!grid) return
  grid.GetButton().colors = state.is_dim ? DIMMED : null
  if (state.claim) grid.bindClickEvent(state.claim)
}

function ShowGlow(slot: UiNode, is_shown: boolean): void {
  let glow = slot.child(GLOW) as EffectHolder | null
  if (!is_shown) {
    glow?.clear()
    return
  }
  if (!glow) {
    glow = Object.assign(new EffectHolder(), { name: GLOW, depth: 1 }).moveTo(...GLOW_PLACE)
    slot.add(glow)
  }
  glow.Play(GLOW, effect => effect.play(GLOW, true))
}
