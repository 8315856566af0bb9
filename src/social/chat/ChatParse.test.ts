import { expect, test, vi } from 'vitest'
import { Role } from '../../../server/role'
import { roleToken } from '../../../server/rules/social/announcements'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { useScreens } from '../../ui/test-screens'
import { ChatParse } from './ChatParse'

useScreens({
  tables: {
    config_items: { 7: { name: 'Ore', quality: 1 } },
    config_monsters: { 5: { name: 'Boar' } },
    config_rolecreate: { default_name: 'Newcomer' },
  },
  classes: { ManorCtrl: { GetInstance: () => ({ GetManorResName: (id: number, level: number) => `${id}/${level}` }) } },
})
vi.spyOn(JsonConfigManager.prototype, 'GetPreLoadConfigJson').mockReturnValue({
  HtmlItemQualityColor: ['<0 {p0}>{p1}', '<1 {p0}>{p1}'],
  ItemQualityName: ['[Common]', '[Good]'],
})
const named = (name: string) => roleToken(new Role(null!, 'rich', 2, name))

test.each([
  ['<b>{1,5}{ 2, 7}</b> {', '<b>Boar<1 20>Ore</b> {'],
  ['{10,1}', '<1 20>[Good]'],
  ['{16,4,0}', '4/1'],
  ['{1,6}{2,7,1}{1,x}', '{1,6}{2,7,1}{1,x}'],
  ['{3,a}{}{x}', '3,ax'],
  [named(''), 'Newcomer'],
  [named('<i7>{2,7}|'), '&lt;i7&gt;｛2，7｝｜'],
  ['{6,1,1,2,<a>,b,0,0}{8,<br>}', '{6,1,1,2,&lt;a&gt;,b,0,0}8,&lt;br&gt;'],
])('the notice %j reads %j', (notice, text) => {
  expect(ChatParse.ParseSysMsg(notice)).toBe(text)
})
