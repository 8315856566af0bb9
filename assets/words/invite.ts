/*
 * Headings for one's own code, entering one, and the invites.
 */
import { say } from '../kit/recipe'

export default {
  32010: say('我的邀请码', '我的邀請碼', 'My Code'),
  32011: say('填写邀请码', '填寫邀請碼', 'Invite Code'),
  32012: say('我的邀请', '我的邀請', 'My Invites'),
}
