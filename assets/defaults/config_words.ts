/*
 * Holds general texts keyed by OwnWord: buttons, units of time, claims, failures of the network or
 * an order, and hints before a purchase. Most are written out here, while those about lacking,
 * claimed or remaining things come from the shared kit, so that other tables can word them alike.
 * Placeholders such as {p0} stay in the texts.
 */
import { OwnWord } from '../../src/declarations/own_words'
import { claimed, lacking, leftToday, notYet } from '../kit/left'
import { say, type Words } from '../kit/recipe'

/**
 * The Record type asks for each OwnWord, so a new one without a text is a compile error. lacking
 * and leftToday are called to make their texts, and leftToday is told that the number goes into
 * {p0}; notYet and claimed are finished texts.
 */
const words: Record<OwnWord, Words> = {
  [OwnWord.Go]: say('前往', '前往', 'Go'),
  [OwnWord.Claim]: say('领取', '領取', 'Claim'),
  [OwnWord.NothingToClaim]: say('暂时没有可领取的奖励', '暫時沒有可領取的獎勵', 'There is nothing to claim yet'),
  [OwnWord.Lacking]: lacking(),
  [OwnWord.NotYet]: notYet,
  [OwnWord.Claimed]: claimed,
  [OwnWord.Minutes]: say('{p0}分钟', '{p0}分鐘', '{p0} min'),
  [OwnWord.Seconds]: say('{p0}秒', '{p0}秒', '{p0} s'),
  [OwnWord.LeftToday]: leftToday('p0'),
  [OwnWord.ServiceInApp]: say(
    '请在游戏应用内联系客服',
    '請在遊戲應用程式內聯絡客服',
    'Customer service answers in the app',
  ),

  [OwnWord.InviteInApp]: say(
    '请在手机应用中邀请好友',
    '請在手機應用程式中邀請好友',
    'Invitations are sent from the app',
  ),
  [OwnWord.OrderFailed]: say(
    '下单失败，未扣除任何费用',
    '下單失敗，未扣除任何費用',
    'The order failed. You were not charged',
  ),

  [OwnWord.NoServers]: say(
    '无法获取服务器列表，请检查网络后重试',
    '無法取得伺服器列表，請檢查網路後重試',
    'The servers cannot be reached. Please check your network and try again',
  ),
  [OwnWord.NoServerOpen]: say(
    '暂时没有可用的服务器，请稍后再试',
    '暫時沒有可用的伺服器，請稍後再試',
    'No server is open right now. Please try again later',
  ),
  [OwnWord.NotLoaded]: say(
    '加载失败，请检查网络后重试',
    '載入失敗，請檢查網路後重試',
    'Loading failed. Please check your network',
  ),
  [OwnWord.NoAnswer]: say('服务器没有响应', '伺服器沒有回應', 'The server does not answer'),

  [OwnWord.HeadNotUploaded]: say(
    '这张图片没能上传，请换一张试试',
    '這張圖片沒能上傳，請換一張試試',
    "This picture couldn't be uploaded",
  ),
  [OwnWord.NameWithSigns]: say('名字里不能有特殊符号', '名字裡不能有特殊符號', "A name can't contain special signs"),
  [OwnWord.Reminders]: say('离开游戏时提醒我', '離開遊戲時提醒我', 'Reminders while you are away'),
  [OwnWord.Marquee]: say('屏幕上方的滚动消息', '畫面上方的跑馬燈訊息', 'News that runs across the screen'),
  [OwnWord.Today]: say('今天', '今天', 'Today'),
  [OwnWord.ReachedStage]: say('已通关{p0}', '已通關{p0}', 'Cleared {p0}'),
  [OwnWord.NoCount]: say('请先选择数量', '請先選擇數量', 'First choose how many you want'),
  [OwnWord.TapAgain]: say('再点一次即可购买', '再點一次即可購買', 'Tap once more to buy'),
}

/**
 * The table is a constant first because a default export has no place for a type of its own.
 */
export default words
