import { lacking } from '../kit/left'
import { say } from '../kit/recipe'

/** Words that every feature shares. */
export default {
  /** The number may stay empty. */
  1: say('还差{p1}贝壳', '還差{p1}貝殼', 'You need {p1} more shells'),
  2: lacking(),
  7: lacking(),
  8: say('与服务器的连接已断开', '與伺服器的連線已中斷', 'The connection was lost'),
  9: say('连接服务器失败', '連線伺服器失敗', 'Could not reach the server'),
  12: '{p0}/{p1}',
  42: say('提示', '提示', 'Notice'),
  /** The picture of an item within a rich text: its id and the size. */
  50: "<img src='res/icon/item_36/{p0}.png' width='{p1}' height='{p1}'/>",
  99: say('零', '零', '0'),
  100: say('一', '一', '1'),
  101: say('二', '二', '2'),
  102: say('三', '三', '3'),
  103: say('四', '四', '4'),
  104: say('五', '五', '5'),
  105: say('六', '六', '6'),
  106: say('七', '七', '7'),
  107: say('八', '八', '8'),
  108: say('九', '九', '9'),
  109: say('十', '十', '10'),
  110: say('百', '百', '00'),
  111: say('千', '千', 'K'),
  112: say('万', '萬', '0K'),
  113: say('亿', '億', '00M'),
  /** Units of durations, right behind their numbers. */
  150: say('天', '天', 'd'),
  151: say('时', '時', 'h '),
  152: say('分', '分', 'm'),
  153: say('秒', '秒', 's'),
  /** How long ago something was. */
  154: say('{p0}天前', '{p0}天前', '{p0}d ago'),
  155: say('{p0}小时前', '{p0}小時前', '{p0}h ago'),
  156: say('{p0}分钟前', '{p0}分鐘前', '{p0}m ago'),
  157: say('{p0}秒前', '{p0}秒前', '{p0}s ago'),
  159: say('在线', '線上', 'Online'),
  30502: say('分', '分', 'm '),
  40013: say('点击空白处关闭', '點擊空白處關閉', 'Tap outside to close'),
  40100: say('获取途径', '取得途徑', 'Sources'),
}
