import { PublicClass } from '../../../declarations/PublicClass'
import { assign, multiply, Panel, type UiNode, type With } from '../../../engine'
import { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import type { Openable } from '../../base/Openable'
import { GRID_BTN_HEIGHT, GRID_BTN_WIDTH, type GridObjectBase } from '../cells/GridObjectBase'
import type { ItemPair } from '../items/GetNewItemView'
import { EffectHolder } from '../models/EffectHolder'

const GLOW = 'ui_dengjitouzi'
const GLOW_PLACE = [150, -96] as const
const DIMMED = multiply(0.7, 0.7, 0.7, 1)
/** Cells shrink no further than to this share of their size, so that their numbers stay readable. */
const LEAST = 0.75

export interface RewardsLook {
  /** Between two cells. */
  space?: number
  scale?: number
  /** In the middle of the parent's width, not at its left end. */
  is_centered?: boolean
}

/**
 * Shows just these rewards side by side. In a parent with a width that is too small for them they shrink, and scroll
 * where that isn't enough. A tap on one tells what it is.
 */
export function ShowRewards(
  view: Openable,
  parent: UiNode,
  rewards: readonly ItemPair[],
  { space = 12, scale = 1, is_centered = false }: RewardsLook = {},
): GridObjectBase[] {
  const items = rewards.flatMap(reward => ItemCommonInfo.CreateItemInfo(...reward))
  const step = GRID_BTN_WIDTH * scale + space
  const length = step * items.length - space
  const room = parent.width || Number.POSITIVE_INFINITY
  const is_long = room < length * LEAST
  // Where they scroll, half a cell at the end tells that there are more.
  const seen = is_long ? step * (Math.max(1, Math.floor(room / (step * LEAST) - 0.5)) + 0.5) : length
  const shrink = Math.min(1, room / seen)
  const row = GetRow(view, parent, String(rewards), is_long)
  const first = is_centered && !is_long ? (parent.width - length * shrink) / 2 : 0
  const y = (GRID_BTN_HEIGHT * scale * (1 - shrink)) / 2
  const grids = PublicClass.GridPoolManager.GetInstance().ShowItems(view, row, items)
  for (const [place, grid] of grids.entries()) {
    grid.moveTo(first + step * shrink * place, y).scaleTo(scale * shrink)
    grid.SetDefaultClickEvent()
  }
  return grids
}

/** What holds the cells: the parent, or a panel in it where these rewards scroll. */
function GetRow(view: Openable, parent: UiNode, rewards: string, is_long: boolean): UiNode {
  const panel = parent.children.find(child => child instanceof Panel)
  if (is_long && panel?.name === rewards) return panel.content
  panel?.destroy()
  if (!is_long) return parent
  PublicClass.GridPoolManager.GetInstance().ShowItems(view, parent, [])
  const { width, height } = parent
  const row = assign(new Panel(), {
    name: rewards,
    width,
    height: height || GRID_BTN_HEIGHT,
    direction: 'x' as const,
  })
  // The mouse wheel belongs to the list around it.
  row.scrollX.wheel = false
  parent.add(row)
  return row.content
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

/** A `rewardSlot` of the scene kit. */
export type RewardSlot = With<{ claimed: UiNode; lock: UiNode }>

/** Without a reward the slot is hidden. */
export function ShowRewardSlot(view: Openable, slot: RewardSlot, reward: ItemPair | undefined, state: SlotState): void {
  const [grid] = ShowRewards(view, slot, reward ? [reward] : [])
  slot.visible = !!grid
  slot.child('claimed').visible = !!state.is_claimed
  slot.child('lock').visible = !!state.is_locked
  ShowGlow(slot, !!grid && !!state.is_glowing)
  if (!grid) return
  grid.GetButton().colors = state.is_dim ? DIMMED : null
  if (state.claim) grid.bindClickEvent(state.claim)
}

function ShowGlow(slot: UiNode, is_shown: boolean): void {
  let glow = slot.find(GLOW) as EffectHolder | null
  if (!is_shown) {
    glow?.clear()
    return
  }
  if (!glow) {
    glow = assign(new EffectHolder(), { name: GLOW, depth: 1 }).moveTo(...GLOW_PLACE)
    slot.add(glow)
  }
  glow.Play(GLOW, effect => effect.play(GLOW, true))
}
