import { expect, test } from 'vitest'
import type { UiNode } from '../engine'
import { IllustrateInfo } from '../features/fight_pet/records'
import { data as pets } from '../features/fight_pet/views/screen_parts'
import { data as hunting } from '../features/hunting/screen_parts'
import { IMAGE } from '../main/remind/FunctionRemindCtrl'
import { registry } from '../registry'
import { UICreater } from '../ui/base/UICreater'
import { shownBelow, upFrom } from './shown'
import { logIn, show, useGame } from './test-game'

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
