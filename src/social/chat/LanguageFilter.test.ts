/*
 * Puts the chat and name filter through the game's own mask tables, with a spy in place of the
 * message line. Tests change the mask table, Global.LanguageMask and the mini-game flag, and the
 * hook after each test puts these back. The last table follows a text through the host's check,
 * whose verdict either stands or gives way to the local filter.
 */
import { afterEach, expect, test, vi } from 'vitest'
import masks from '../../../assets/tables/language/language_mask'
import name_masks from '../../../assets/tables/language/language_name_mask'
import { Global } from '../../declarations/Global'
import { assign } from '../../engine'
import { hostPage } from '../../platform/host_page'
import { PlatformSDK } from '../../platform/platform_sdk'
import { useScreens } from '../../ui/test-screens'
import { LanguageFilter } from './LanguageFilter'

const tables = { 'language/language_mask': masks, 'language/language_name_mask': name_masks }
const say = vi.fn()
useScreens({ tables, classes: { SysInfoCtrl: { GetInstance: () => ({ AppendMsg: say }) } } })

afterEach(() => {
  tables['language/language_mask'] = masks
  Global.LanguageMask = null
  PlatformSDK.onQQMiniGame = false
  say.mockClear()
})

test.each<[text: string, sent: string | null]>([
  ['出来售', '出来售'],
  ['出售\n联我系', null],
  ['销售', null],
  ['', null],
  ['Shit, shit, SHIT in Yamashita', '*, *, * in Yamashita'],
  ['看 www.cheap.example 吧', '看 * 吧'],
])('the chat text %j is sent as %j', (text, sent) => {
  // A null in the table is a refusal, which the filter answers with an empty text and false.
  expect(LanguageFilter.ChatFilter(text)).toEqual([sent ?? '', sent !== null])
})

test.each<[name: string, may: boolean]>([
  ['林间小橘12345', true],
  ['100%', true],
  ['1a2b3456', false],
  ['', false],
  ['G12M', false],
  ['a,b', false],
  ['%s', false],
  ['Sun🌞', false],
  ['Admin', false],
  ['外挂', false],
])('the name %j may be used: %s', (name, may) => {
  const taken = vi.fn()
  LanguageFilter.CommonNameInputFilter(name, null, taken)
  // A refused name brings one message to the player and no call back.
  expect([taken.mock.calls, say.mock.calls.length]).toEqual(may ? [[[name]], 0] : [[], 1])
})

test('switched off, the filter lets everything pass', () => {
  // A copy, so the imported table stays as it is for the hook to put back.
  tables['language/language_mask'] = { ...masks, need_filter: 0 }
  expect([LanguageFilter.ChatFilter('销售 shit'), LanguageFilter.NameInputFilter('<1234567>')]).toEqual([
    ['销售 shit', true],
    true,
  ])
})

test("a channel's masks replace the game's, and those that would never end are left out", () => {
  Global.LanguageMask = { Mask: ['', '(', 'x*', '.', '\\b', '\\*(?= )', 'pie'] }
  // Four masks match an empty text or a lone star, or don't compile. '\\b' compiles but finds an
  // empty match, and '\\*(?= )' finds the star itself, so neither starts a replacement. That
  // leaves 'pie' with a count of 1, and 'shit' stays because the game's own masks aren't used.
  expect(LanguageFilter.FilterMsg('* shit pie')).toEqual(['* shit *', 1])
})

type Check = (text: object, answer: (passed: boolean) => void, fail: () => void) => void
// Without a verdict from the host, the local filter turns 'shit' into a star. A verdict is final:
// a pass leaves even a banned word as typed.
test.each<[string, Check | undefined, [string, boolean]]>([
  ['passes it', (_, answer) => answer(true), ['shit', true]],
  ['refuses it', (_, answer) => answer(false), ['', false]],
  ['fails', (_, _answer, fail) => fail(), ['*', true]],
  ['has no check', undefined, ['*', true]],
])('a text whose host %s', (_, msgSecCheck, result) => {
  PlatformSDK.onQQMiniGame = true
  assign(hostPage, { VarnelSdk: { msgSecCheck } })
  const answered = vi.fn()
  LanguageFilter.CommonChatFilter('shit', null, answered)
  expect(answered.mock.calls).toEqual([result])
})
