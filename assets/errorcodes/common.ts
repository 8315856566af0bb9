import { say } from '../kit/recipe'
import { type ErrorCode, refusal, warning } from '../kit/rows'

export enum Refusal {
  NoItems = 1,
  /** With the level that is needed. */
  LowLevel = 2,
  NotNow = 3,
  NoAttempts = 4,
  BagFull = 5,
  /** With the seconds that remain. */
  Wait = 1234,
}

/** Refusals that every feature of the server may answer with. {p0} and {p1} are the numbers that come along. */
export default {
  [Refusal.NoItems]: refusal(say('道具不足', '道具不足', 'Not enough items')),
  [Refusal.LowLevel]: refusal(say('等级达到{p0}级后开启', '等級達到{p0}級後開啟', 'Reach level {p0} first')),
  [Refusal.NotNow]: refusal(say('现在还不能这样做', '現在還不能這樣做', "That can't be done right now")),
  [Refusal.NoAttempts]: refusal(say('次数已用完', '次數已用完', 'No attempts left')),
  [Refusal.BagFull]: warning(say('背包已满，放不下了', '背包已滿，放不下了', 'Your bag has no room for all of it')),
  /** These two are told how many seconds remain. */
  [Refusal.Wait]: warning(say('请在{p0}后再试', '請在{p0}後再試', 'Try again in {p0}')),
  1246: warning(say('{p0}后才能再次加入', '{p0}後才能再次加入', 'You can join again in {p0}')),
  1249: warning(
    say('{p0}后可再次进行，剩余{p1}次', '{p0}後可再次進行，剩餘{p1}次', 'Possible again in {p0}, {p1} attempts left'),
  ),
} satisfies Record<Refusal | 1246 | 1249, ErrorCode>
