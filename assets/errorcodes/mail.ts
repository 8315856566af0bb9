/*
 * Maps mail refusal numbers to messages in three languages; Gone covers both an expired and an
 * already claimed mail with one text.
 */
import { say } from '../kit/recipe'
import { type ErrorCode, refusal } from '../kit/rows'

export enum MailRefusal {
  Gone = 24001,
  NoRoom = 24002,
}

export default {
  [MailRefusal.Gone]: refusal(
    say('这封邮件已过期或已领取', '這封郵件已過期或已領取', 'This mail has expired or was already claimed'),
  ),
  [MailRefusal.NoRoom]: refusal(
    say('背包放不下这封邮件的附件', '背包放不下這封郵件的附件', 'Your bag has no room for what this mail brings'),
  ),
} satisfies Record<MailRefusal, ErrorCode>
