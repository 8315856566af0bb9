/*
 * Checks where the tool button appears and which requests the dialog's buttons make. A spy takes
 * the place of the protocols' Send, so requests are recorded instead of sent. Each row sets the
 * global state that it depends on and clears away what could disturb the next.
 */
import { expect, test, vi } from 'vitest'
import scene from '../../../assets/scenes/dev_tool/TestTool'
import { Global } from '../../declarations/Global'
import { assign, type InputField, stage } from '../../engine'
import { ProtocalBase } from '../../net/ProtocalBase'
import { PlatformConfig } from '../../platform/platform_config'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import { UICreater } from '../../ui/base/UICreater'
import { useScreens } from '../../ui/test-screens'
import { TestTool } from './TestTool'

useScreens({ scenes: { TestTool: scene } })
const sent = vi.spyOn(ProtocalBase.prototype, 'Send').mockReturnValue()
/**
 * The constructor registers the views, and the second test needs that to create the dialog by its
 * name.
 */
const tool = TestTool.GetInstance()

// The second and third rows differ in the mode alone, so there the mode decides. The last shows
// that the mode doesn't help where the channel isn't for tests.
test.each([
  ['66', true, 0, true],
  ['center', true, 0, false],
  ['center', true, 2, true],
  ['zadede', false, 2, false],
])('the channel %s (for tests: %s) in test mode %i has the button: %s', (channel, is_test, mode, has_button) => {
  // CreateTestButton returns before it removes an old button when none is allowed, so one left by
  // the row before would still be found.
  stage.find('test_tool')?.destroy()
  PlatformConfig.DitchName = channel
  assign(Global, { IsTestPlatform: is_test, Test_Mode: mode })
  tool.CreateTestButton()
  expect(!!stage.find('test_tool')).toBe(has_button)
})

// A request is written as its id and then its values. The text "12 boxes" counts as 12, "many" as
// no number, and an untouched level input asks for the level after 8.
test.each<[string, Record<string, string>, number[][]]>([
  ['btn_get_box', { input_box: '12 boxes' }, [[1882, 3, 12]]],
  ['btn_get_gold', { input_gold: 'many' }, []],
  ['btn_get_item', { input_item_id: '3002', input_item_num: '0' }, [[1885, 3002, 1]]],
  ['btn_get_item', { input_item_id: '0' }, []],
  ['btn_level', {}, [[1795, 7, 9, 0, 0]]],
  ['btn_charge_plan', { input_charge_plan0: '0', input_charge_plan1: '60' }, [[1795, 8, 0, 60, 0]]],
  ['btn_charge_plan', { input_charge_plan0: '0' }, []],
])('%s with %j sends %j', (button, typed, requests) => {
  MainRoleInfo.GetInstance().SetMainRoleLevel(8)
  const dialog = UICreater.CreateView('TestToolDialog')!
  dialog.OpenView()
  for (const [name, text] of Object.entries(typed)) (dialog.GetComp(name) as InputField).text = text
  dialog.GetComp(button)!.emit('tap')
  dialog.destroy()
  // The splice also empties the record for the next row. The second argument of each call is left
  // out of the comparison.
  expect(sent.mock.calls.splice(0).map(([id, , ...values]) => [id, ...values])).toEqual(requests)
})
