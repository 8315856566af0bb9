import { ask, fact, fib } from './ask'

/** About what a player meets before the quiz. None asks for a price, a level or a count: those are tuned. */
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
    '沙漏能缩短什么？|沙漏能縮短什麼？|What does an hourglass shorten?',
    '宝箱的升级|寶箱的升級|Chest upgrades',
    '冒险的战斗|冒險的戰鬥|Adventure fights',
  ),
  ask('坐骑最爱吃什么？|坐騎最愛吃什麼？|What do mounts like to eat?', '胡萝卜|紅蘿蔔|Carrots', '贝壳|貝殼|Shells'),
  ask('翅膀靠什么长大？|翅膀靠什麼長大？|What makes your wings grow?', '羽毛|羽毛|Feathers', '雨水|雨水|Rain'),
  ask(
    '在家园里，谁把货车拉回来？|在家園裡，誰把貨車拉回來？|Who pulls the carts home to your hut?',
    '工人|工人|Workers',
    '坐骑|坐騎|Mounts',
  ),
  ask(
    '谁会带着贝壳来看你？|誰會帶著貝殼來看你？|Who comes to see you with a few shells?',
    '猴子|猴子|A monkey',
    '海龟|海龜|A turtle',
  ),
  ask(
    '宝箱不够了，去哪里买？|寶箱不夠了，去哪裡買？|Out of chests: where can you buy more?',
    '商店|商店|In the shop',
    '农场|農場|On the farm',
  ),
  ask(
    '冒险输了一场，那个怪物会怎样？|冒險輸了一場，那個怪物會怎樣？|You lost a stage. What becomes of its monster?',
    '变弱一点|變弱一點|A bit weaker',
    '变强一点|變強一點|A bit stronger',
  ),
  ask(
    '部落的标志是什么？|部落的標誌是什麼？|What is the sign of the Tribe?',
    '篝火|營火|A campfire',
    '船锚|船錨|An anchor',
  ),
  ask('注灵会唤醒什么？|注靈會喚醒什麼？|What does an infusion wake?', '灵魂|靈魂|A soul', '邻居|鄰居|The neighbors'),
  ask(
    '部落成员一起挑战谁？|部落成員一起挑戰誰？|Whom does a tribe fight together?',
    '部落首领|部落首領|The tribe boss',
    '自家工人|自家工人|Its workers',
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
