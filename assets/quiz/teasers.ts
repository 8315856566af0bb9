import { ask, fact, fib } from './ask'

/** Easy at a desk, harder with a beast at one's heels. */
export default [
  ask('7 × 8 = ?', '56', '54'),
  ask('2 + 2 × 2 = ?', '6', '8'),
  ask('1000 - 111 = ?', '889', '899'),
  ask('1、1、2、3、5、8，下一个数是？|1、1、2、3、5、8，下一個數是？|1, 1, 2, 3, 5, 8, ... ?', '13', '11'),
  ask(
    '赛跑时你超过了第二名，你是第几？|賽跑時你超過了第二名，你是第幾？|You overtake the runner in second place. In which place are you now?',
    '第二|第二|Second',
    '第一|第一|First',
  ),
  ask('有几个月至少有28天？|有幾個月至少有28天？|How many months have at least 28 days?', '12', '1'),
  ask(
    '17只羊，除了9只都跑了。还剩几只？|17隻羊，除了9隻都跑了。還剩幾隻？|Of 17 sheep, all but 9 run away. How many stay?',
    '9',
    '8',
  ),
  ask(
    '把一根木头锯成4段，要锯几次？|把一根木頭鋸成4段，要鋸幾次？|You saw a log into 4 short logs. How many cuts do you make?',
    '3',
    '4',
  ),
  ask('骰子上1点的对面是几点？|骰子上1點的對面是幾點？|Which number is opposite the 1 on a die?', '6', '4'),
  ask('正方体有几条棱？|正方體有幾條稜？|How many edges does a cube have?', '12', '8'),
  ask('哪个更大？|哪個更大？|Which is more?', '2/3', '3/5'),
  ask('一个半小时是多少分钟？|一個半小時是多少分鐘？|How many minutes are in an hour and a half?', '90', '150'),
  ask(
    '前天是周一，明天是周几？|前天是週一，明天是週幾？|Two days ago it was Monday. What is tomorrow?',
    '周四|週四|Thursday',
    '周三|週三|Wednesday',
  ),
  ask(
    '3只猫3分钟捉3只老鼠，那么9只猫捉9只老鼠要几分钟？|3隻貓3分鐘捉3隻老鼠，那麼9隻貓捉9隻老鼠要幾分鐘？|3 cats catch 3 mice in 3 minutes. How many minutes for 9 cats and 9 mice?',
    '3',
    '9',
  ),
  ask(
    '荷叶每天多一倍，第10天铺满池塘。哪天铺了一半？|荷葉每天多一倍，第10天鋪滿池塘。哪天鋪了一半？|Lilies double daily and fill a pond on day 10. On which day is it half full?',
    '9',
    '5',
  ),
  ask(
    '面朝北，连续右转三次，你面朝哪里？|面朝北，連續右轉三次，你面朝哪裡？|Face north and turn right three times. Where do you face?',
    '西|西|West',
    '东|東|East',
  ),
  fact('每个正方形都是长方形。|每個正方形都是長方形。|Every square is a rectangle.'),
  fact('50的8%和8的50%一样多。|50的8%和8的50%一樣多。|8% of 50 is the same as 50% of 8.'),
  fact('两个奇数相加，总是偶数。|兩個奇數相加，總是偶數。|Two odd numbers always add up to an even one.'),
  fib('一公斤铁比一公斤羽毛重。|一公斤鐵比一公斤羽毛重。|A kilo of iron is heavier than a kilo of feathers.'),
  fib('所有质数都是奇数。|所有質數都是奇數。|Every prime number is odd.'),
  fib('闰年有364天。|閏年有364天。|A leap year has 364 days.'),
]
