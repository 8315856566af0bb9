/*
 * Lists the texts of the mailbox: its messages, and the phrases for the age of a mail and the time
 * it has left. Those phrases are put together by two small helpers from the unit alone.
 */
import { say } from '../kit/recipe'

/**
 * Here {p0} has no dollar sign, so it stays in the text as a placeholder while the unit is filled
 * in at once: ago('天', '天', 'd') gives '{p0}天前' and '{p0}d ago'. Short English units need no
 * plural.
 */
const ago = (zh: string, tw: string, en: string) => say(`{p0}${zh}前`, `{p0}${tw}前`, `{p0}${en} ago`)
const left = (zh: string, tw: string, en: string) => say(`{p0}${zh}后过期`, `{p0}${tw}後過期`, `{p0}${en} left`)

/**
 * Years to hours are 24 to 27 for ago and 28 to 31 for left, but minutes and seconds follow at 32
 * to 35. A key can't be had by counting on from the year.
 */
export default {
  mail_words: {
    13: say('背包已满，腾出位置后再领取', '背包已滿，騰出位置後再領取', 'Your bag is full. Make room first.'),
    14: say('附件已经领取过了', '附件已經領取過了', 'You have claimed this already'),
    16: say('没有可以领取的附件', '沒有可以領取的附件', 'There is nothing to claim'),
    17: say('正在领取附件', '正在領取附件', 'Claiming your mail'),
    18: say(
      '只能删除已读且已领取的邮件',
      '只能刪除已讀且已領取的郵件',
      'Only mail that is read and claimed can be deleted',
    ),
    22: say('操作太快了，请稍等', '操作太快了，請稍等', 'One moment, please'),
    23: say('暂时没有邮件', '暫時沒有郵件', 'You have no mail'),
    24: ago('年', '年', 'y'),
    25: ago('个月', '個月', 'mo'),
    26: ago('天', '天', 'd'),
    27: ago('小时', '小時', 'h'),
    28: left('年', '年', 'y'),
    29: left('个月', '個月', 'mo'),
    30: left('天', '天', 'd'),
    31: left('小时', '小時', 'h'),
    32: ago('分钟', '分鐘', 'm'),
    33: ago('秒', '秒', 's'),
    34: left('分钟', '分鐘', 'm'),
    35: left('秒', '秒', 's'),
  },
}
