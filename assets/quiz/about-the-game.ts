import { ask, fact, fib } from './ask'

/** None asks for a price, a level or a count: those are tuned. */
export default [
  ask(
    '想得到新装备，要打开什么？|想得到新裝備，要打開什麼？|What do you open to find new equipment?',
    '宝箱|寶箱|The chest',
    '战宠蛋|戰寵蛋|An egg',
  ),
  ask(
    '除了金币，这里还用什么当钱？|除了金幣，這裡還用什麼當錢？|Besides coins, what is money in this land?',
    '贝壳|貝殼|Shells',
    '橡果|橡果|Acorns',
  ),
  ask(
    '战宠是从哪里来的？|戰寵是從哪裡來的？|Where do your pets come from?',
    '蛋里孵出来|蛋裡孵出來|They hatch',
    '陷阱里捉到|陷阱裡捉到|You trap them',
  ),
  ask(
    '狩猎时，用什么引来猎物？|狩獵時，用什麼引來獵物？|What lures animals to your hunting trap?',
    '诱饵|誘餌|Bait',
    '笛声|笛聲|A flute',
  ),
  ask(
    '星石要镶嵌在哪里？|星石要鑲嵌在哪裡？|Where do you set runestones?',
    '星图上|星圖上|In the star map',
    '马鞍上|馬鞍上|In a saddle',
  ),
  ask(
    '在家园里，谁把货车拉回来？|在家園裡，誰把貨車拉回來？|Who pulls the carts home to your hut?',
    '工人|工人|Workers',
    '坐骑|坐騎|Mounts',
  ),
  ask(
    '在夺宝岛上，靠什么前进？|在奪寶島上，靠什麼前進？|How do you move on the treasure island?',
    '掷骰子|擲骰子|Roll a die',
    '抽卡牌|抽卡牌|Draw a card',
  ),
  ask(
    '哪个竞技场能遇到其他服务器的对手？|哪個競技場能遇到其他伺服器的對手？|Where do you fight players of other servers?',
    '荣耀竞技场|榮耀競技場|Honor Arena',
    '试炼塔|試煉塔|Tower',
  ),
  ask(
    '这里的跨服赛跑，选手是哪种动物？|這裡的跨服賽跑，選手是哪種動物？|Which animals race for your cheers in this land?',
    '蜗牛|蝸牛|Snails',
    '乌龟|烏龜|Turtles',
  ),
  ask(
    '部落的标志是什么？|部落的標誌是什麼？|What is the sign of the Tribe?',
    '篝火|營火|A campfire',
    '船锚|船錨|An anchor',
  ),
  ask('铭文是给谁佩戴的？|銘文是給誰佩戴的？|Who wears runes?', '战宠|戰寵|Pets', '坐骑|坐騎|Mounts'),
  ask(
    '图腾排成什么形状？|圖騰排成什麼形狀？|How do the totems stand?',
    '一个圆圈|一個圓圈|In a ring',
    '一条直线|一條直線|In a row',
  ),
  ask(
    '哪个数字代表你的整体实力？|哪個數字代表你的整體實力？|Which number sums up how strong you are?',
    '战力|戰力|Power',
    '美观度|美觀度|Charm',
  ),
  ask(
    '这场赛跑里，选错路会遇到什么？|這場賽跑裡，選錯路會遇到什麼？|What awaits you on the wrong road of this run?',
    '巨石|巨石|A boulder',
    '洪水|洪水|A flood',
  ),
  fact('不需要的装备可以卖掉换金币。|不需要的裝備可以賣掉換金幣。|Equipment you do not need can be sold for coins.'),
  fact('别的玩家可以掠夺你家园的货车。|別的玩家可以掠奪你家園的貨車。|Other players can raid the carts at your hut.'),
  fact('升级宝箱后，更容易开出好装备。|升級寶箱後，更容易開出好裝備。|An upgraded chest drops better equipment.'),
  fact('倒计时结束前，你可以改答案。|倒數結束前，你可以改答案。|You may change your answer until the time is up.'),
  fib('你可以同时戴两顶头盔。|你可以同時戴兩頂頭盔。|You can wear two helmets at once.'),
  fib(
    '冒险中战败，会失去身上的装备。|冒險中戰敗，會失去身上的裝備。|If you lose an Adventure stage, you lose your equipment.',
  ),
  fib('翅膀只是好看，不会让你变强。|翅膀只是好看，不會讓你變強。|Wings are only for show: they add no strength.'),
  fib(
    '农场里的建筑建好后就不能移动。|農場裡的建築建好後就不能移動。|A farm building can never be moved once it stands.',
  ),
]
