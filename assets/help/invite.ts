/*
 * Explains invitations, with the level that they turn on read from the invite table once, as the
 * module loads.
 */
import { say } from '../kit/recipe'
import invites from '../tables/config_invite_friend'

/**
 * One limit serves both sides. Were it 20, a friend could accept up to level 19 and would count
 * from level 20.
 */
const level = invites.invite_level

export default {
  QT_INVITE: {
    title: say('邀请说明', '邀請說明', 'Invitations'),
    content: [
      say(
        `1. 达到${level}级后，可以邀请好友一起冒险。`,
        `1. 達到${level}級後，可以邀請好友一起冒險。`,
        `1. From level ${level} on you can invite friends.`,
      ),
      say(
        `2. 好友在${level}级前接受邀请，会立即获得见面礼。每人只能接受一次。`,
        `2. 好友在${level}級前接受邀請，會立即獲得見面禮。每人只能接受一次。`,
        `2. A friend below level ${level} can accept one invitation and gets a welcome gift.`,
      ),
      say(
        `3. 好友达到${level}级即算邀请成功。每档奖励可领取一次。`,
        `3. 好友達到${level}級即算邀請成功。每檔獎勵可領取一次。`,
        `3. Friends count once they reach level ${level}. Each gift can be claimed once.`,
      ),
    ],
  },
}
