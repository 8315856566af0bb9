/*
 * Compares what a Chinese and an English reader get for the same bot's name, once inside a
 * notice's token and once as chat text.
 */
import { expect, test } from 'vitest'
import { ChatChannelID } from '../../../src/declarations/chat'
import { SystemNoticeSettingType } from '../../../src/declarations/notices'
import { game, play } from '../../test-play'
import { noteLanguage } from '../account/languages'
import { announce, roleToken } from './announcements'
import { botsOf } from './bots'
import { speak } from './chat'
import { inLocalNames } from './local-names'

test('each reader has whole names in the own language, and what a player typed as it was typed', () => {
  const [ann, bob] = [play('ann'), play('bob')]
  noteLanguage(game, 'bob', new URLSearchParams({ login_ditch_name: 'zadede' }))
  const other = botsOf(game)[0]!
  const chinese = inLocalNames(ann.role, other.name)
  expect(chinese).toMatch(/^\p{Script=Han}+$/u)

  announce(other, SystemNoticeSettingType.SNST_ROLE, `${roleToken(other)}!`)
  const notices = [ann, bob].map(reader => reader.last(701, 'Ihhs200')![3])
  // The commas around the name show that it fills its whole field.
  expect(notices).toEqual([chinese, other.name].map(name => expect.stringMatching(new RegExp(`,${name},0,0}!$`))))

  // Bob types the bot's English name, and ann must read it unchanged although her notice had it in
  // Chinese.
  speak(bob.role, ChatChannelID.CrossArea, other.name)
  expect(ann.last(9700, 'hhis64hccccccccccIIs99')!.at(-1)).toBe(other.name)
})
