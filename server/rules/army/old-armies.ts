import { say } from '../../../assets/kit/recipe'
import { ApplySetType } from '../../../src/declarations/features/army'
import type { Text } from '../account/languages'

interface OldArmy {
  /** A server takes one of them. */
  names: string[]
  /** Of the other players who are far enough for an army. */
  share: number
  policy: ApplySetType
  leastLevel?: number
  notice: Text
  /** The account for trying things out leads it. */
  isRich?: boolean
}

const { AST_ARMY_AGREE, AST_ARMY_AUTHORIZE, AST_ARMY_REFUSE } = ApplySetType

/** The armies that stand when a server opens. */
export const OLD_ARMIES: OldArmy[] = [
  {
    names: ['Ember Circle', 'River Folk', 'Warm Hearth'],
    share: 0.25,
    policy: AST_ARMY_AGREE,
    notice: say('欢迎新人，有求必应！', '歡迎新人，有求必應！', 'New here? Just ask for help!'),
  },
  {
    names: ['Night Owls', 'Flint Clan', 'Tall Ferns'],
    share: 0.17,
    policy: AST_ARMY_AUTHORIZE,
    notice: say('每天记得打首领', '每天記得打首領', 'Hit the boss every day, please'),
  },
  {
    names: ['Home Fires', 'Hill People', 'Stone Soup'],
    share: 0.12,
    policy: AST_ARMY_AGREE,
    notice: say('佛系部落，开心就好', '佛系部落，開心就好', 'No rules here. Have fun!'),
  },
  {
    names: ['Mammoth Crew', 'Sabertooth', 'Big Clubs'],
    share: 0.1,
    policy: AST_ARMY_AUTHORIZE,
    leastLevel: 30,
    notice: say('本周冲第一，任务做满', '本週衝第一，任務做滿', 'Five tasks a day. We aim high.'),
  },
  {
    names: ['Old Bones', 'Quiet Cave', 'Three Stones'],
    share: 0.07,
    policy: AST_ARMY_REFUSE,
    notice: say('老朋友的小窝', '老朋友的小窩', 'Just a few old friends'),
  },
  { names: ['Golden Tusk'], share: 0.12, policy: AST_ARMY_AUTHORIZE, notice: '', isRich: true },
]
