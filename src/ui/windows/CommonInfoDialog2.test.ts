/*
 * Checks that the item window puts its panel where the message on what is lacking covers no words.
 * Each case sets the message's place through a mocked preload config, opens the window for an item
 * with or without ways, and reads the panel's y.
 */
import { expect, test, vi } from 'vitest'
import scene from '../../../assets/scenes/common/CommonInfoDialog2'
import ways from '../../../assets/tables/minigame/battle/config_be_stronger'
import config_sysinfo from '../../../assets/tables/preload/config_sysinfo'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { ItemType } from '../../declarations/items'
import { UICreater } from '../base/UICreater'
import { useScreens } from '../test-screens'
import { CommonInfoDialog2 } from './CommonInfoDialog2'

const WITH_WAYS = 1
const WITHOUT = 2
const item = { name: 'Bread', desc: 'Fresh', type: ItemType.Nologic }
useScreens({
  scenes: { CommonInfoDialog2: scene },
  tables: {
    config_items: { [WITH_WAYS]: item, [WITHOUT]: item },
    'minigame/battle/config_be_stronger': { ...ways, item_get_way: { [WITH_WAYS]: [1] } },
  },
})

const { normal_config_2 } = config_sysinfo

// On a screen 1334 high the window of 486 would stand at 424, but a message at 610 lifts it to 610
// - 303 = 307. The one of 328 would stand at 503 and rises to 610 - 119 = 491.
test.each([
  ['on the sign above the ways', 610, WITH_WAYS, 307],
  ['between name and description', 610, WITHOUT, 491],
  ['on the upper edge', normal_config_2.stay_y, WITH_WAYS, 452],
  ['above the window', normal_config_2.stay_y, WITHOUT, 503],
])('the message on what is lacking lies %s', (_place, stay_y, item_id, y) => {
  const config = { ...config_sysinfo, normal_config_2: { ...normal_config_2, stay_y } }
  vi.spyOn(JsonConfigManager.prototype, 'GetPreLoadConfigJson').mockReturnValue(config)
  const dialog = UICreater.CreateLocalView(CommonInfoDialog2, item_id)
  dialog.OpenView()
  expect(dialog.box_panel.y).toBe(y)
  dialog.CloseView()
})
