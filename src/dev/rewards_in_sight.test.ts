import { expect, test } from 'vitest'
import sources from '../../assets/tables/minigame/battle/config_be_stronger'
import { BeStrongerType } from '../declarations/BeStrongerType'
import { MoneyID } from '../declarations/money'
import type { UiNode } from '../engine'
import { IllustrateInfo } from '../features/fight_pet/records'
import type { FightPetIllustrateView } from '../features/fight_pet/views/FightPetIllustrateView'
import { data as pets } from '../features/fight_pet/views/screen_parts'
import { data as hunting } from '../features/hunting/screen_parts'
import type { RoleTitleView } from '../features/title/RoleTitleView'
import { IMAGE } from '../main/remind/FunctionRemindCtrl'
import { registry } from '../registry'
import type { DailyHotSellShopView } from '../shop/DailyHotSellShopView'
import { UICreater } from '../ui/base/UICreater'
import { closeScreens } from './openings'
import { shownBelow, upFrom } from './shown'
import { live, logIn, show, useGame } from './test-game'

useGame()

const [UNREACHED, WAITING, CLAIMED] = [0, 1, 2]
const lastOf = (count: number, before: number, last = WAITING) => [...Array(count - 1).fill(before), last]

/** Nothing that scrolls hides its lower edge. */
const isInSight = (node: UiNode) =>
  [...upFrom(node)].every(above => {
    const { y } = node.toNode(0, node.height, above)
    return !above.clip || (y > 0 && y <= above.height)
  })

test.each<[key: string, wait: () => unknown]>([
  [
    'KaifuRankTargetView',
    () => {
      registry.KaifuRankCtrl.GetInstance().GetData().activity_info.target_status = lastOf(7, CLAIMED)
    },
  ],
  [
    'ActivityWeekLevelView',
    () => {
      registry.ActivityWeekCtrl.GetInstance().GetData().level_reward_status = lastOf(7, CLAIMED)
    },
  ],
  [
    'ActivityContinuousChargeView',
    () => {
      const { continuous_charge } = registry.GiftPackageCtrl.GetInstance().GetData()
      continuous_charge.daily_reward_status = CLAIMED
      continuous_charge.day_status_list = lastOf(5, CLAIMED)
    },
  ],
  [
    'WeekendExchangeView',
    () => {
      const { counts } = registry.WeekendActivityCtrl.GetInstance().GetData().info
      counts.daily = counts.total = lastOf(6, 999, 0)
    },
  ],
  [
    'PetTimeLimitHuntView',
    () => {
      hunting().limit_hunt.task_status = lastOf(7, UNREACHED)
    },
  ],
  [
    'FightPetIllustrateView',
    () => {
      const common = Object.values(pets().GetFightPetListConfig()).sort((a, b) => a.color - b.color)[0]!
      pets().SCPetIllustrateList([Object.assign(new IllustrateInfo(), { pet_id: common.pet_id })])
    },
  ],
  [
    'RoleTitleView',
    () => {
      const titles = registry.RoleTitleCtrl.GetInstance().GetData()
      titles.remind_title_list = [titles.active_title_list.at(-1)!.index]
    },
  ],
])('%s shows what its red dot means', async (key, wait) => {
  await logIn('rich')
  wait()
  await show(key)
  const dots = [...shownBelow(UICreater.GetOpenedView(key)!)].filter(node => node.name === IMAGE)
  expect(dots.map(isInSight)).toContain(true)
})

test('what stands above a row with a dot stays in sight where there is room for both', async () => {
  await logIn('rich')
  const titles = registry.RoleTitleCtrl.GetInstance().GetData()
  titles.remind_title_list = [titles.active_title_list[0]!.index]
  await show('RoleTitleView')
  expect(UICreater.GetOpenedView<RoleTitleView>('RoleTitleView')!.list_left_title.first).toBe(0)

  const kinds = Object.values(pets().GetFightPetListConfig()).sort((a, b) => b.color - a.color)
  const { pet_id } = kinds.find(({ color }) => color < kinds[0]!.color)!
  pets().SCPetIllustrateList([Object.assign(new IllustrateInfo(), { pet_id })])
  await show('FightPetIllustrateView')
  const codex = UICreater.GetOpenedView<FightPetIllustrateView>('FightPetIllustrateView')!
  expect(codex.illustrate_panel.scrollY.value).toBe(0)
})

test('mounts as a source open on the tab where the item is won', async () => {
  await logIn('rich')
  const mounts = registry.MountCtrl.GetInstance().GetData()
  for (const [id, tab] of [
    [mounts.GetFoodItemID(), 'MountExploreView'],
    [mounts.GetMountDrawItemInfoConfig()[0], 'MountDrawView'],
  ] as const) {
    registry.BeStrongerLink.OnClickBeStrongerIcon(BeStrongerType.BST_MOUNT, id)
    await live(500)
    expect(UICreater.IsViewOpen(tab)).toBe(true)
  }
})

test('where the shop is a source of an item, it opens with that item in sight', async () => {
  await logIn('rich')
  const hidden: string[] = []
  for (const [id, ways] of Object.entries(sources.item_get_way)) {
    if (!ways.includes(BeStrongerType.BST_SHOP) || Number(id) === MoneyID.Gold) continue
    await closeScreens()
    registry.BeStrongerLink.OnClickBeStrongerIcon(BeStrongerType.BST_SHOP, Number(id))
    await live(500)
    const { cells } = UICreater.GetOpenedView<DailyHotSellShopView>('DailyHotSellShopView')!
    const [cell] = [...cells].find(([, { item_id }]) => item_id === Number(id)) ?? []
    if (!cell || !isInSight(cell.btn_buy)) hidden.push(id)
  }
  expect(hidden).toEqual([])
})
