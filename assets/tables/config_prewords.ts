import { say } from '../kit/recipe'

/** What the player reads when the login or the game itself fails: by the result without its sign, 1 for all others. */
export default {
  1: say('登录失败，请重试', '登入失敗，請重試', 'The login failed. Please try again'),
  3: say('服务器繁忙，请稍后再试', '伺服器繁忙，請稍後再試', 'The server is busy. Please try later'),
  4: say('服务器尚未开放', '伺服器尚未開放', 'The server is not open yet'),
  5: say('服务器正在维护', '伺服器正在維護', 'The server is under maintenance'),
  7: say('角色不存在', '角色不存在', 'This hero does not exist'),
  8: say('账号已在别处登录', '帳號已在別處登入', 'This account has logged in elsewhere'),
  13: say('内存不足，游戏即将重启', '記憶體不足，遊戲即將重新啟動', 'The game has run out of memory and restarts'),
  gatewayerror: say('网关错误：{p0}-{p1}（{p2}）', '閘道錯誤：{p0}-{p1}（{p2}）', 'Gateway error: {p0}-{p1} ({p2})'),
}
