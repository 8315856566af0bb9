/*
 * Numbers what the server tells a player about tribes and gives each number its text. Refusals and
 * news are two enums but share one table, so a number must not occur in both. The texts for a full
 * tribe and for a leader who can't leave come from the tribe words; the others are written out
 * here.
 */
import { ArmyBaseWord, ArmyWord } from '../../src/declarations/features/army'
import { baseWords, words } from '../army/words'
import { say } from '../kit/recipe'
import { type ErrorCode, refusal } from '../kit/rows'

/**
 * Refusals run from 25001 to 25016 and news from 25020 to 25023, clear of the arena's numbers from
 * 26001 on.
 */
export enum ArmyRefusal {
  NoArmy = 25001,
  HasArmy = 25002,
  NoPost = 25003,
  Dissolved = 25004,
  Full = 25005,
  Closed = 25006,
  NameTaken = 25007,
  NoShells = 25008,
  NoApplication = 25009,
  NoMember = 25010,
  LeaderMustStay = 25011,
  NoUpgrade = 25012,
  NoHelpNeeded = 25013,
  HasHelped = 25014,
  BadNotice = 25015,
  HasApplied = 25016,
}

/** They travel as error codes do. */
export enum ArmyNews {
  /**
   * Written out because a member without a number would start from 0 and fall among the common
   * refusals.
   */
  Removed = 25020,
  TurnedDown = 25021,
  HelpAsked = 25022,
  Admitted = 25023,
}

/**
 * The type after satisfies joins both enums, so a new refusal or piece of news without a row is a
 * compile error. News goes through refusal as well, even when it is good, as with Admitted.
 */
export default {
  [ArmyRefusal.NoArmy]: refusal(say('请先加入部落', '請先加入部落', 'Join a tribe first')),
  [ArmyRefusal.HasArmy]: refusal(say('你已经有部落了', '你已經有部落了', 'You are in a tribe already')),
  [ArmyRefusal.NoPost]: refusal(
    say('你的职位没有这个权限', '你的職位沒有這個權限', "Your post in the tribe doesn't allow that"),
  ),
  [ArmyRefusal.Dissolved]: refusal(say('这个部落已经解散了', '這個部落已經解散了', 'That tribe is no more')),
  [ArmyRefusal.Full]: refusal(words[ArmyWord.Full]),
  [ArmyRefusal.Closed]: refusal(say('这个部落暂不招人', '這個部落暫不招人', "That tribe isn't taking new members")),
  [ArmyRefusal.NameTaken]: refusal(say('已有同名的部落', '已有同名的部落', 'A tribe has that name already')),
  [ArmyRefusal.NoShells]: refusal(say('贝壳不足', '貝殼不足', 'Not enough shells')),
  [ArmyRefusal.NoApplication]: refusal(
    say('这份申请已经失效', '這份申請已經失效', 'That application no longer stands'),
  ),
  [ArmyRefusal.NoMember]: refusal(say('对方不在你的部落', '對方不在你的部落', "That player isn't in your tribe")),
  [ArmyRefusal.LeaderMustStay]: refusal(baseWords[ArmyBaseWord.LeaderMustStay]),
  [ArmyRefusal.NoUpgrade]: refusal(
    say('宝箱升级时才能求助', '寶箱升級時才能求助', 'You can ask for help while your chest is upgrading'),
  ),
  [ArmyRefusal.NoHelpNeeded]: refusal(
    say('对方已经不需要帮助了', '對方已經不需要幫助了', 'That member needs no more help'),
  ),
  [ArmyRefusal.HasHelped]: refusal(say('你已经帮过了', '你已經幫過了', 'You have helped already')),
  [ArmyRefusal.BadNotice]: refusal(
    say('公告含有不能使用的内容', '公告含有不能使用的內容', "The announcement can't be used as it is"),
  ),
  [ArmyRefusal.HasApplied]: refusal(
    say('申请已提交，请等待审核', '申請已送出，請等待審核', 'Your application awaits an answer'),
  ),
  [ArmyNews.Removed]: refusal(say('你已被移出部落', '你已被移出部落', 'You were removed from the tribe')),
  [ArmyNews.TurnedDown]: refusal(
    say('你的加入申请被拒绝了', '你的加入申請被拒絕了', 'A tribe has turned down your application'),
  ),
  [ArmyNews.HelpAsked]: refusal(say('已向部落求助', '已向部落求助', 'Your tribe has been asked for help')),
  [ArmyNews.Admitted]: refusal(say('你已加入部落', '你已加入部落', 'Welcome to your new tribe!')),
} satisfies Record<ArmyRefusal | ArmyNews, ErrorCode>
