/*
 * Holds the general knowledge part of a quiz as a list of ready questions, built once when the
 * module loads. Choices come from ask, true statements from fact and false ones from fib. Each
 * text carries simplified Chinese, traditional Chinese and English between bars, and a text
 * without a bar, such as a bare number, serves for all three.
 */
import { ask, fact, fib } from './ask'

/**
 * The right answer has to come before the wrong one, since ask takes its word from that order
 * alone. It then sorts the pair by the English text and notes where the right one landed: Venus
 * and Mercury become Mercury, Venus with right 1, while 6 and 8 stay as they are with right 0. The
 * two Chinese texts may differ in wording and not just in script, as Sydney does. A bar inside a
 * text would shift the languages, and whatever follows a third bar is dropped.
 */
export default [
  ask('哪颗行星最热？|哪顆行星最熱？|Which planet is the hottest?', '金星|金星|Venus', '水星|水星|Mercury'),
  ask(
    '太阳系最大的行星是？|太陽系最大的行星是？|Which planet is the largest?',
    '木星|木星|Jupiter',
    '土星|土星|Saturn',
  ),
  ask(
    '阳光到达地球大约要多久？|陽光到達地球大約要多久？|About how long does sunlight take to reach us?',
    '8分钟|8分鐘|8 minutes',
    '8秒|8秒|8 seconds',
  ),
  ask('哪个大洋最大？|哪個大洋最大？|Which ocean is the largest?', '太平洋|太平洋|Pacific', '大西洋|大西洋|Atlantic'),
  ask(
    '空气中哪种气体最多？|空氣中哪種氣體最多？|Which gas makes up most of the air?',
    '氮气|氮氣|Nitrogen',
    '氧气|氧氣|Oxygen',
  ),
  ask(
    '哪种金属在室温下是液体？|哪種金屬在室溫下是液體？|Which metal is liquid at room temperature?',
    '汞|汞|Mercury',
    '铅|鉛|Lead',
  ),
  ask(
    '声音在哪里传得更快？|聲音在哪裡傳得更快？|Where does sound travel faster?',
    '水里|水裡|In water',
    '空气里|空氣裡|In air',
  ),
  ask(
    '彩虹最外圈是什么颜色？|彩虹最外圈是什麼顏色？|Which color is on the outside of a rainbow?',
    '红色|紅色|Red',
    '紫色|紫色|Violet',
  ),
  ask(
    '蓝颜料加黄颜料会变成？|藍顏料加黃顏料會變成？|What do blue and yellow paint make?',
    '绿色|綠色|Green',
    '紫色|紫色|Purple',
  ),
  ask('雪花有几个角？|雪花有幾個角？|How many arms does a snowflake have?', '6', '8'),
  ask('钻石是由什么构成的？|鑽石是由什麼構成的？|What is a diamond made of?', '碳|碳|Carbon', '硅|矽|Silicon'),
  ask('玻璃的主要原料是？|玻璃的主要原料是？|What is glass mostly made from?', '沙子|沙子|Sand', '黏土|黏土|Clay'),
  ask(
    '澳大利亚的首都是？|澳洲的首都是？|What is the capital of Australia?',
    '堪培拉|坎培拉|Canberra',
    '悉尼|雪梨|Sydney',
  ),
  ask(
    '亚马孙河在哪个洲？|亞馬遜河在哪個洲？|Where does the Amazon River flow?',
    '南美洲|南美洲|South America',
    '非洲|非洲|Africa',
  ),
  ask(
    '哪个国家的形状像靴子？|哪個國家的形狀像靴子？|Which country is shaped like a boot?',
    '意大利|義大利|Italy',
    '西班牙|西班牙|Spain',
  ),
  ask('小提琴有几根弦？|小提琴有幾根弦？|How many strings does a violin have?', '4', '6'),
  ask(
    '钢琴上哪种键更多？|鋼琴上哪種鍵更多？|A piano has more keys of which color?',
    '白键|白鍵|White',
    '黑键|黑鍵|Black',
  ),
  ask('国际象棋里谁先走？|西洋棋裡誰先走？|Who moves first in chess?', '白方|白方|White', '黑方|黑方|Black'),
  ask(
    '十二生肖里排第一的是？|十二生肖裡排第一的是？|Which animal leads the Chinese zodiac?',
    '鼠|鼠|Rat',
    '龙|龍|Dragon',
  ),
  ask('豆腐是用什么做的？|豆腐是用什麼做的？|What is tofu made from?', '大豆|黃豆|Soybeans', '大米|白米|Rice'),
  fact('太阳是一颗恒星。|太陽是一顆恆星。|The sun is a star.'),
  fact('在高山上，水不到100度就会沸腾。|在高山上，水不到100度就會沸騰。|On a high mountain, water boils below 100 °C.'),
  fact('南极洲有火山。|南極洲有火山。|There are volcanoes in Antarctica.'),
  fact('红茶和绿茶来自同一种植物。|紅茶和綠茶來自同一種植物。|Black tea and green tea come from the same plant.'),
  fact('有一种石头能浮在水上。|有一種石頭能浮在水上。|There is a stone that floats on water.'),
  fact('水结成冰，体积会变大。|水結成冰，體積會變大。|Water takes up more room when it freezes.'),
  fib('月亮自己会发光。|月亮自己會發光。|The moon shines with a light of its own.'),
  fib('闪电不会两次击中同一个地方。|閃電不會兩次擊中同一個地方。|Lightning never strikes the same place twice.'),
  fib('磁铁能吸起金条。|磁鐵能吸起金條。|A magnet picks up a bar of gold.'),
  fib('铅笔芯是铅做的。|鉛筆芯是鉛做的。|The core of a pencil is made of the metal lead.'),
  fib('古人曾经骑着霸王龙打猎。|古人曾經騎著暴龍打獵。|Early humans once rode on tyrannosaurs.'),
  fib('声音能在真空中传播。|聲音能在真空中傳播。|Sound carries through a vacuum.'),
]
