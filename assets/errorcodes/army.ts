import { ArmyBaseWord, ArmyWord } from '../../src/declarations/features/army'
import { baseWords, words } from '../army/words'
import { say } from '../kit/recipe'
import { refusal } from '../kit/rows'

export default {
  25001: refusal(say('请先加入部落', '請先加入部落', 'Join a tribe first')),
  25002: refusal(say('你已经有部落了', '你已經有部落了', 'You are in a tribe already')),
  25003: refusal(say('你的职位没有这个权限', '你的職位沒有這個權限', "Your post in the tribe doesn't allow that")),
  25004: refusal(say('这个部落已经解散了', '這個部落已經解散了', 'That tribe is no more')),
  25005: refusal(words[ArmyWord.Full]),
  25006: refusal(say('这个部落暂不招人', '這個部落暫不招人', "That tribe isn't taking new members")),
  25007: refusal(say('已有同名的部落', '已有同名的部落', 'A tribe has that name already')),
  25008: refusal(say('贝壳不足', '貝殼不足', 'Not enough shells')),
  25009: refusal(say('这份申请已经失效', '這份申請已經失效', 'That application no longer stands')),
  25010: refusal(say('对方不在你的部落', '對方不在你的部落', "That player isn't in your tribe")),
  25011: refusal(baseWords[ArmyBaseWord.LeaderMustStay]),
  25012: refusal(say('宝箱升级时才能求助', '寶箱升級時才能求助', 'You can ask for help while your chest is upgrading')),
  25013: refusal(say('对方已经不需要帮助了', '對方已經不需要幫助了', 'That member needs no more help')),
  25014: refusal(say('你已经帮过了', '你已經幫過了', 'You have helped already')),
  25015: refusal(say('公告含有不能使用的内容', '公告含有不能使用的內容', "The announcement can't be used as it is")),
  25016: refusal(say('申请已提交，请等待审核', '申請已送出，請等待審核', 'Your application awaits an answer')),
  25020: refusal(say('你已被移出部落', '你已被移出部落', 'You were removed from the tribe')),
  25021: refusal(say('你的入部申请被拒绝了', '你的加入申請被拒絕了', 'A tribe has turned down your application')),
  25022: refusal(say('已向部落求助', '已向部落求助', 'Your tribe has been asked for help')),
  25023: refusal(say('你已加入部落', '你已加入部落', 'Welcome to your new tribe!')),
}
