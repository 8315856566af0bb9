import { type Quality, qualities } from '../../kit/draw/palette'
import { type Scene, say } from '../../kit/recipe'
import {
  addButton,
  autoButton,
  type ButtonColor,
  bar,
  button,
  card,
  cell,
  closeButton,
  cost,
  helpButton,
  hint,
  input,
  levelPlate,
  medal,
  menuButton,
  money,
  node,
  numberDot,
  picture,
  qualityName,
  redDot,
  ribbon,
  sign,
  stepper,
  type Text,
  tab,
  text,
  tickBox,
} from '../../kit/scene'

/** Every component of the kit on one page, to judge a change of the look at a glance. */
const width = 1500
const height = 2290

const panel = (x: number, y: number, w: number, h: number, title: Text, ...children: Scene[]): Scene =>
  node({ x, y }, card({ width: w, height: h }), sign(title, { x: 23, y: -23 }), ...children)

const below = (words: Text, cx: number, y: number) =>
  text.note(words, { x: cx - 80, y, width: 160, height: 26, size: 18 })
const beside = (words: Text, x: number, y: number) => text.note(words, { x, y, height: 28, size: 20 })
const icon = (name: string) => `res/icon/item/${name}.png`
const smallIcon = (name: string) => `res/icon/item_36/${name}.png`

const colors: [Exclude<ButtonColor, 'gray'>, Text][] = [
  ['gold', say('确定', '確定', 'Confirm')],
  ['green', say('领取', '領取', 'Claim')],
  ['blue', say('取消', '取消', 'Cancel')],
  ['red', say('放弃', '放棄', 'Give up')],
  ['wood', say('返回', '返回', 'Back')],
]

const buttons = panel(
  31,
  51,
  918,
  556,
  say('按钮', '按鈕', 'Buttons'),
  below(say('常态 228 × 78', '常態 228 × 78', 'large 228 × 78'), 137, 34),
  below(say('按下：缩放 0.9', '按下：縮放 0.9', 'pressed: 0.9'), 369, 34),
  below(say('不可用', '不可用', 'disabled'), 601, 34),
  below(say('中 160 × 62', '中 160 × 62', 'medium 160 × 62'), 817, 34),
  ...colors.flatMap(([color, label], i) => {
    const y = 67 + 92 * i
    const gray = button({ x: 487, y }, { color, label })
    return [
      button({ x: 23, y }, { color, label }),
      button({ x: 267, y: y + 4, scaleX: 0.9, scaleY: 0.9 }, { color, label }),
      { ...gray, disabled: true } as Scene,
      button({ x: 737, y: y + 8 }, { color, label, size: 'medium' }),
    ]
  }),
)

const rounds = panel(
  981,
  51,
  488,
  556,
  say('圆钮与小钮', '圓鈕與小鈕', 'Round'),
  closeButton({ x: 23, y: 42 }),
  helpButton({ x: 117, y: 50 }),
  addButton({ x: 199, y: 59 }),
  menuButton({ x: 264, y: 46 }),
  autoButton({ x: 354, y: 46 }),
  below(say('关闭', '關閉', 'close'), 59, 118),
  below(say('帮助', '說明', 'help'), 145, 118),
  below(say('购买', '購買', 'buy'), 217, 118),
  below(say('菜单', '選單', 'menu'), 295, 118),
  below(say('自动', '自動', 'auto'), 385, 118),
  button({ x: 15, y: 166 }, { color: 'green', size: 'small', label: say('领取', '領取', 'Claim') }),
  button({ x: 149, y: 166 }, { color: 'gold', size: 'small', label: say('购买', '購買', 'Buy') }),
  button({ x: 283, y: 166 }, { color: 'blue', size: 'small', label: say('查看', '查看', 'View') }),
  beside(say('小 120 × 48，字 22', '小 120 × 48，字 22', 'small 120 × 48, letters 22'), 19, 220),
  medal({ x: 25, y: 256 }, icon('map'), say('探险', '探險', 'Explore')),
  redDot(112, { y: 257 }),
  medal({ x: 129, y: 256 }, icon('totem'), say('图腾', '圖騰', 'Totems')),
  { ...medal({ x: 233, y: 256 }, icon('book'), say('图鉴', '圖鑑', 'Codex')), gray: true },
  medal({ x: 337, y: 256 }, icon('snail'), '02:46', '#40E56E'),
  below(say('红点', '紅點', 'dot'), 69, 356),
  below(say('常态', '常態', 'normal'), 173, 356),
  below(say('未开放', '未開放', 'closed'), 277, 356),
  below(say('倒计时', '倒數', 'countdown'), 381, 356),
  button({ x: 25, y: 401 }, { label: 'Confirm', labelSize: 30 }),
  button({ x: 271, y: 409, width: 176 }, { color: 'blue', size: 'medium', label: 'Cancel', labelSize: 24 }),
  beside(say('英文：同一按钮，字小 4 到 6', '英文：同一按鈕，字小 4 到 6', 'English: 4 to 6 smaller'), 29, 494),
)

const names: Text[] = [
  say('普通', '普通', 'Common'),
  say('优良', '優良', 'Good'),
  say('精良', '精良', 'Excellent'),
  say('史诗', '史詩', 'Epic'),
  say('奇珍', '奇珍', 'Exotic'),
  say('传说', '傳說', 'Legendary'),
  say('神话', '神話', 'Mythic'),
  say('飞升', '飛升', 'Ascended'),
  say('至尊', '至尊', 'Ultimate'),
]
/** A worn slot and a set for each quality. */
const worn = ['0/0', '1/1', '2/2', '3/5', '4/9', '5/4', '6/6', '7/7', '11/8']
const frames = panel(
  31,
  661,
  1438,
  367,
  say('品质框', '品質框', 'Qualities'),
  ...names.flatMap((name, i) => {
    const quality = i as Quality
    const x = 38 + 158 * i
    return [
      cell({ x, y: 48 }, { quality }),
      cell({ x, y: 160 }, { quality, icon: `res/icon/equip/${worn[i]}.png`, level: `Lv.${5 + 10 * i}` }),
      qualityName(quality, name, { x: x - 10, y: 264, width: 118, height: 36 }),
      picture('rsl_img/dark.png', { x: x - 10, y: 301, width: 118, height: 34 }, '12,12,12,12'),
      qualityName(quality, name, { x: x - 10, y: 301, width: 118, height: 34, size: 22 }, true),
      below(`${i} ${qualities[quality]!.frame}`, x + 49, 338),
    ]
  }),
)

const dragons = [0, 1, 2, 3, 4, 5].map(i =>
  cell({ x: 26 + 104 * i, y: 214, scaleX: 0.9, scaleY: 0.9 }, { quality: i as Quality, icon: icon(`dragon_${i}`) }),
)
const cells = panel(
  31,
  1083,
  918,
  327,
  say('格子与图标', '格子與圖示', 'Cells'),
  cell({ x: 25, y: 45 }, { quality: 2, icon: icon('2003'), count: '128' }),
  cell({ x: 151, y: 45 }, { quality: 4, icon: icon('2047'), count: '3', selected: true }),
  cell({ x: 277, y: 45 }, { quality: 3, icon: icon('gift'), count: '1' }),
  redDot(373, { y: 42 }),
  cell({ x: 403, y: 45 }, { empty: say('戒指', '戒指', 'Ring') }),
  cell({ x: 529, y: 45 }, { quality: 0, icon: icon('unknown') }),
  { ...cell({ x: 655, y: 45 }, { quality: 0, icon: icon('feather') }), gray: true },
  text.count('2/10', { x: 663, y: 109, width: 80, height: 26, align: 'right', color: '#ff6a55' }),
  cell({ x: 781, y: 45 }),
  picture('rsl_img/lock.png', { x: 810, y: 72 }),
  ...[
    say('数量', '數量', 'count'),
    say('选中', '選中', 'chosen'),
    say('新到', '新到', 'new'),
    say('空位', '空位', 'empty'),
    say('未拥有', '未擁有', 'not owned'),
    say('不足', '不足', 'short'),
    say('锁定', '鎖定', 'locked'),
  ].map((words, i) => below(words, 74 + 126 * i, 148)),
  beside(
    say(
      '同图换色：色相 0、60、120、180、240、300 度，再换底框',
      '同圖換色：色相 0、60、120、180、240、300 度，再換底框',
      'One picture, six hues and frames',
    ),
    25,
    178,
  ),
  ...dragons,
  cell({ x: 670, y: 214, scaleX: 0.9, scaleY: 0.9 }, { quality: 5, icon: 'res/icon/equip/0/7.png' }),
  cell({ x: 774, y: 214, scaleX: 0.9, scaleY: 0.9 }, { quality: 5, icon: 'res/icon/equip/0/9.png' }),
)

const chests = panel(
  981,
  1083,
  488,
  327,
  say('宝箱', '寶箱', 'Chest'),
  picture('res/icon/item/chest.png', { x: 14, y: 98, scaleX: 0.7, scaleY: 0.7 }),
  picture('res/icon/item/chest_open.png', { x: 250, y: 76, scaleX: 0.7, scaleY: 0.7 }),
  below(say('待机', '待機', 'at rest'), 119, 286),
  below(say('开启', '開啟', 'open'), 359, 286),
)

const tabs = panel(
  31,
  1463,
  698,
  334,
  say('页签与进度', '頁籤與進度', 'Tabs'),
  tab({ x: 30, y: 74 }, say('坐骑', '坐騎', 'Mounts'), true),
  tab({ x: 176, y: 74 }, say('形象', '形象', 'Looks')),
  tab({ x: 322, y: 74 }, say('技能', '技能', 'Skills')),
  tab({ x: 468, y: 74 }, 'Skills'),
  picture('rsl_img/plank.png', { x: 17, y: 42, width: 664, height: 42 }, '14,60,14,60'),
  redDot(454, { y: 92 }),
  bar({ x: 30, y: 189, width: 528 }, { color: 'green', value: 0.62, label: '12400/20000', thin: true }),
  beside('528 × 18', 572, 184),
  bar({ x: 30, y: 225, width: 300 }, { value: 0.7, label: '7/10' }),
  bar({ x: 350, y: 225, width: 208 }, { color: 'blue', value: 1 }),
  beside(say('高 24', '高 24', '24 high'), 572, 223),
  picture('rsl_img/blood_bg.png', { x: 27, y: 273 }),
  picture('rsl_img/blood_blue.png', { x: 31, y: 277, width: 138 }, '0,12,0,12'),
  picture('rsl_img/blood_bg.png', { x: 227, y: 273 }),
  picture('rsl_img/blood_yellow.png', { x: 231, y: 277, width: 108 }, '0,12,0,12'),
  picture('rsl_img/blood_red.png', { x: 231, y: 277, width: 70 }, '0,12,0,12'),
  beside(say('血条 180 × 30，显示 0.5 倍', '血條 180 × 30，顯示 0.5 倍', 'health, shown at half size'), 430, 275),
)

const parts = panel(
  761,
  1463,
  708,
  334,
  say('小件', '小件', 'Parts'),
  redDot(47, { y: 46 }),
  numberDot('3', { x: 68, y: 43 }),
  numberDot('9', { x: 118, y: 43 }),
  ribbon(say('狩猎', '狩獵', 'Hunt'), { x: 170, y: 47 }),
  levelPlate('Lv.86', { x: 268, y: 48 }),
  picture('rsl_img/honour.png', { x: 361, y: 46 }),
  text.onWood(say('部落勇士', '部落勇士', 'Tribe hero'), {
    x: 361,
    y: 45,
    width: 140,
    height: 29,
    size: 20,
    strokeColor: '#3a1c7a',
  }),
  money({ x: 545, y: 43, width: 128 }, smallIcon('2012'), say('128.6万', '128.6萬', '1.28M'), true),
  below(say('红点', '紅點', 'dot'), 39, 88),
  below(say('数字', '數字', 'count'), 110, 88),
  below(say('图标名', '圖示名', 'name'), 210, 88),
  below(say('等级', '等級', 'level'), 304, 88),
  below(say('称号', '稱號', 'title'), 431, 88),
  below(say('货币', '貨幣', 'money'), 612, 88),
  tickBox({ x: 25, y: 131 }),
  tickBox({ x: 75, y: 131 }, { visible: false }),
  beside(say('勾选 38', '勾選 38', 'tick chest 38'), 127, 136),
  input({ x: 239, y: 123, width: 300 }, say('请输入名字', '請輸入名字', 'Your name')),
  beside(say('输入框 高 56', '輸入框 高 56', 'input, 56 high'), 554, 137),
  stepper({ x: 17, y: 196 }, {}, '12'),
  beside(say('数量', '數量', 'count'), 254, 211),
  cost({ x: 319, y: 206 }, smallIcon('2003'), '128'),
  cost({ x: 461, y: 206 }, smallIcon('2012'), '9999', false),
  beside(say('花费', '花費', 'cost'), 604, 211),
  hint(say('金币不足', '金幣不足', 'Not enough coins'), { x: 25, y: 271 }),
  beside(say('飘字提示', '飄字提示', 'floating hint'), 478, 279),
)

/** A line of digits, centred on the given height. */
const row = (cy: number, name: string, path: string, size: number, x = 133, sign = '', scale = 1): Scene[] => [
  text.note(name, { x: 25, y: cy - 16, height: 32 }),
  {
    type: 'hbox',
    x,
    y: cy - (size * scale) / 2,
    scaleX: scale,
    scaleY: scale,
    children: [...(sign ? [picture(sign)] : []), ...[...'0123456789'].map(digit => picture(`${path}${digit}.png`))],
  },
]
const numbers = panel(
  31,
  1853,
  698,
  400,
  say('数字图', '數字圖', 'Numbers'),
  picture('mini_main_ui/fight.png', { x: 131, y: 42 }),
  ...row(61, 'fight', 'rsl_num/fight_', 34, 216),
  ...row(116, 'behit', 'fight_word/behit', 38, 133, 'fight_word/behit.png'),
  ...row(171, 'crit', 'fight_word/crit', 50),
  ...row(226, 'recover', 'fight_word/recover', 38, 133, 'fight_word/recover.png'),
  ...row(281, 'thump', 'fight_word/thump', 36),
  ...row(336, 'lv', 'rsl_num/lv_', 72, 133, '', 0.6),
  picture('fight_word/crit.png', { x: 484, y: 138 }),
  picture('fight_word/double_hit.png', { x: 590, y: 144 }),
  picture('fight_word/miss.png', { x: 488, y: 206 }),
  picture('fight_word/anti_attack.png', { x: 578, y: 206 }),
  picture('fight_word/pursuit.png', { x: 488, y: 266 }),
)

const swatch = (color: string, words: Text, i: number): Scene[] => [
  picture(`dev/${color.slice(1)}.png`, { x: 24 + 74 * i, y: 294 }),
  below(words, 56 + 74 * i, 343),
  text.small(color, { x: 16 + 74 * i, y: 366, width: 80, height: 22, size: 15 }),
]
const letters = panel(
  761,
  1853,
  708,
  400,
  say('字号与字色', '字型大小與字色', 'Letters'),
  picture('rsl_img/wood.png', { x: 23, y: 41, width: 320, height: 232 }, '20,20,20,20'),
  picture('rsl_img/dark.png', { x: 23, y: 213, width: 320, height: 60 }, '12,12,12,12'),
  picture('res/icon/title_font/shop.png', { x: -38, y: 46 }),
  text.title(say('弹窗标题 30', '彈窗標題 30', 'Dialog title 30'), { x: 43, y: 112 }),
  text.tabOn(say('选中页签 28', '選中頁籤 28', 'Chosen tab 28'), { x: 43, y: 162 }),
  text.tabOff(say('其他页签 28', '其他頁籤 28', 'Other tab 28'), { x: 43, y: 224 }),
  text.large(say('正文大 30', '正文大 30', 'Large 30'), { x: 369, y: 40 }),
  text.name(say('名称 26', '名稱 26', 'Name 26'), { x: 369, y: 85 }),
  text.body(say('正文 24', '正文 24', 'Body 24'), { x: 369, y: 124 }),
  text.note(say('说明 22', '說明 22', 'Note 22'), { x: 369, y: 161 }),
  text.count(say('格内数字 20', '格內數字 20', 'Count 20'), { x: 369, y: 197 }),
  text.small(say('最小 18', '最小 18', 'Least 18'), { x: 369, y: 229 }),
  text.enough(say('足够', '足夠', 'enough'), { x: 519, y: 87 }),
  text.short(say('不足', '不足', 'short'), { x: 619, y: 87 }),
  picture('rsl_img/dark.png', { x: 523, y: 123, width: 160, height: 76 }, '12,12,12,12'),
  text.gain(say('提升 +12%', '提升 +12%', 'up +12%'), { x: 539, y: 128 }),
  text.loss(say('降低 -5%', '降低 -5%', 'down -5%'), { x: 539, y: 161 }),
  ...(
    [
      ['#4e2a12', say('轮廓', '輪廓', 'ink')],
      ['#8a4f26', say('深木', '深木', 'dark')],
      ['#b9743c', say('木', '木', 'wood')],
      ['#e2c592', say('边', '邊', 'edge')],
      ['#fbedcd', say('羊皮纸', '羊皮紙', 'paper')],
      ['#fffaec', say('卡片', '卡片', 'card')],
      ['#ffd35a', say('金', '金', 'gold')],
      ['#6cc24a', say('草', '草', 'grass')],
      ['#62bdf5', say('天', '天', 'sky')],
    ] as const
  ).flatMap(([color, words], i) => swatch(color, words, i)),
)

const scene: Scene = {
  type: 'node',
  width,
  height,
  children: [
    picture('rsl_img/paper.png', { width, height }, '0,16,0,16'),
    buttons,
    rounds,
    frames,
    cells,
    chests,
    tabs,
    parts,
    numbers,
    letters,
  ],
}
export default scene
