/*
 * Words for signing in, choosing a server and creating a hero. Some are halves of a sentence:
 * 40042, the number 3 and 40021 give "Change servers? You will play on server 3." 40200 ends in a
 * colon and needs its reason behind it.
 */
import { say } from '../kit/recipe'

export default {
  30705: say('已重新连接', '已重新連線', 'Connected again'),
  30706: say(
    '服务器正在维护，请稍后再试',
    '伺服器正在維護，請稍後再試',
    'The server is under maintenance. Please try later',
  ),
  /** Stands before a server's number, and 40021 behind it. */
  40042: say('确认切换到', '確認切換到', 'Change servers? You will play on server '),
  40050: say('你已在当前服务器', '你已在目前伺服器', 'You are already on this server'),
  40051: say('选择服务器', '選擇伺服器', 'Choose a Server'),
  40052: say('爆满', '爆滿', 'Full'),
  40053: say('畅通', '暢通', 'Open'),
  40054: say('维护', '維護', 'Closed'),
  40055: say('最近登录', '最近登入', 'Recent'),
  40057: say('服 ', '服 ', ' '),
  40058: say('暂无角色', '暫無角色', 'No hero yet'),
  40060: say('账号', '帳號', 'Account'),
  40061: say('密码', '密碼', 'Password'),
  40063: say('请输入账号', '請輸入帳號', 'Please enter an account name'),
  40200: say('创建角色失败：', '建立角色失敗：', 'Your hero could not be created: '),
  40201: say('网络不稳定', '網路不穩定', 'The network is unstable'),
}
