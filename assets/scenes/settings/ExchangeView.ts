/*
 * Fills the shared one-line form for gift codes: a prompt, a promise and a note on where codes are
 * found.
 */
import { say } from '../../kit/recipe'
import { text } from '../../kit/scene'
import { oneLineForm } from '../../kit/settings'

export default oneLineForm(
  say('请输入兑换码', '請輸入兌換碼', 'Enter your code'),
  say('输入兑换码，领取专属礼包', '輸入兌換碼，領取專屬禮包', 'Each code holds a gift'),
  text.note(say('兑换码会在公告中发布', '兌換碼會在公告中發布', 'Look for codes in the news'), {
    y: 144,
    width: 429,
    height: 36,
  }),
)
