import { expect, test, vi } from 'vitest'
import table from '../../../assets/tables/config_kaifu_activity'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { RewardStatus } from '../../declarations/features/welfare'
import { PlatformConfig } from '../../platform/platform_config'
import { KaifuActivityData } from './KaifuActivityData'

const gift_info = { ...table.gift_info, [PlatformConfig.DitchName]: [] }
const gift_client_info = { [PlatformConfig.DitchName]: { 1: ['Second pack', 4] } }
vi.spyOn(JsonConfigManager.prototype, 'GetJson').mockReturnValue({ ...table, gift_info, gift_client_info })
const data = new KaifuActivityData()

test('goods behind an empty slot keep their own slots', () => {
  data.SCKaifuShopInfo(0, 2, [4, -1, 2, -1], [])
  expect(data.GetAllDiscountShopList()).toEqual([
    { slot: 0, config: table.item_pool[4] },
    { slot: 2, config: table.item_pool[2] },
  ])
})

test('after a logout it has nothing of the former role, and answers with what the next is told', () => {
  data.SCKaifuGiftInfo([3])
  data.ResetData(true)
  data.SCKaifuSignInfo(RewardStatus.RS_CAN_GET, 2)
  expect([data.GetGiftBuyCountByIndex(0), data.GetSevenDayGetRewardDay()]).toEqual([0, 2])
})

test('a refresh costs the highest step reached, and a channel without gifts has the common ones', () => {
  expect([0, 1, 2, 4, 9].map(count => data.GetRefreshConsumeByCount(count))).toEqual([10, 10, 20, 50, 50])
  expect(data.GetAllGiftConfig()).toEqual(table.gift_info.default)
  expect([0, 1].map(data.GetGiftCleintConfigByIndex)).toEqual([undefined, ['Second pack', 4]])
})
