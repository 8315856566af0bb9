/*
 * Words for the settings, gift codes and the change of name or picture. Several are joined with a
 * number, so their outer spaces count: 40020, 3 and 40021 give "You play on server 3.", and 20
 * before 40031 gives "20 and up". The two limits in 40043 are one and the same, as a Chinese
 * character takes the room of two letters: 6 x 2 = 12.
 */
import { say } from '../kit/recipe'

export default {
  15180: say('请输入兑换码', '請輸入兌換碼', 'Enter a gift code first'),
  15182: say('网络繁忙，请稍后再试', '網路忙碌，請稍後再試', 'No answer. Please try again'),
  15183: say('这个兑换码已经使用过了', '這個兌換碼已經使用過了', 'This code has already been used'),
  15187: say('兑换失败', '兌換失敗', "This code can't be redeemed"),
  15188: say('兑换成功！', '兌換成功！', 'Code redeemed!'),
  15191: say('兑换码', '兌換碼', 'Gift Code'),

  /** Stands before a server's number, and 40021 behind it. */
  40020: say('当前服务器：', '目前伺服器：', 'You play on server '),
  40021: say('服', '服', '.'),
  40022: say('角色', '角色', 'Hero'),
  40023: say('设置', '設定', 'Settings'),
  40024: say('推送', '推播', 'Reminders'),
  40025: say('隐私政策', '隱私權政策', 'Privacy'),
  40026: say('音乐', '音樂', 'Music'),
  40027: say('音效', '音效', 'Sounds'),
  40029: say('版本：', '版本：', 'Version '),
  40030: say('资源提醒', '資源提醒', 'Resources'),
  40031: say('级以上', '級以上', ' and up'),
  40032: say('总开关', '總開關', 'All notices'),
  40033: say('更多', '更多', 'More'),
  40034: say('修改名字', '修改名字', 'Your Name'),
  40035: say('首次改名免费', '首次改名免費', 'Your first change is free'),
  40037: say('请输入名字', '請輸入名字', 'Enter a name first'),
  40040: say('请起一个属于自己的名字', '請取一個屬於自己的名字', 'Choose a name of your own'),
  40041: say('修改头像', '修改頭像', 'Your Picture'),
  40043: say('名字最多6个汉字或12个字母', '名字最多6個中文字或12個英文字母', 'A name has 12 letters at most'),
  40045: say('广播', '廣播', 'News bar'),
}
