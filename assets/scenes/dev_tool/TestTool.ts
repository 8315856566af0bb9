/*
 * Builds a dialog of test commands from three tables: short commands stand two to a row, long ones
 * take a full row, and plain buttons stand three to a row. The tables hold names and labels only,
 * while order and key turn them into inputs and buttons. Row positions and the dialog's height
 * follow from the table lengths.
 */
import { type Scene, say, type Words } from '../../kit/recipe'
import { type ButtonColor, button, dialog, input, type Text } from '../../kit/scene'

const [width, left, gap] = [720, 34, 8]
/**
 * With the values above, inner is 652, half is 322 and third is 212. Both the two-column and the
 * three-column rows thus end at x 686, which leaves 34 on the right as on the left.
 */
const inner = width - 2 * left
const half = (inner - gap) / 2
const third = (inner - 2 * gap) / 3
const [top, step] = [100, 64]
const buttonWidth = 136

/**
 * The name becomes the control's var. The words serve as a button's label or an input's prompt,
 * and may be a plain string, as with charge_plan.
 */
type Named = [name: string, words: Text]

const key = ([name, label]: Named, x: number, y: number, wide: number, color: Exclude<ButtonColor, 'gray'>) =>
  button({ var: name, x, y: y + 2, width: wide, height: 52 }, { color, size: 'small', label, labelSize: 20 })

/** Inputs and the button that sends them. */
function order(row: number, x: number, wide: number, send: Named, ...inputs: Named[]): Scene[] {
  const y = top + row * step
  // Inputs share what the button leaves over. In a full row with two inputs each gets (652 - 136)
  // / 2 = 258, of which 8 stays empty as the gap, so the input is 250 wide.
  const each = (wide - buttonWidth) / inputs.length
  return [
    ...inputs.map(([name, prompt], i) => input({ var: name, x: x + i * each, y, width: each - gap }, prompt)),
    key(send, x + wide - buttonWidth, y, buttonWidth, 'green'),
  ]
}

const amount = (zh: string, tw: string): Words => say(zh, tw, 'Amount')

/**
 * The button comes first in each entry because order takes it before the inputs, though it is
 * drawn to their right. Keep the number of entries even: longRow is half of it, and a fraction
 * would start the long rows between two steps.
 */
const short: [send: Named, value: Named][] = [
  [
    ['btn_get_gold', say('贝壳', '貝殼', 'Shells')],
    ['input_gold', amount('贝壳数', '貝殼數')],
  ],
  [
    ['btn_get_coin', say('金币', '金幣', 'Coins')],
    ['input_coin', amount('金币数', '金幣數')],
  ],
  [
    ['btn_get_box', say('箱子', '箱子', 'Chests')],
    ['input_box', amount('箱子数', '箱子數')],
  ],
  [
    ['btn_level', say('设置等级', '設定等級', 'Set level')],
    ['input_level', say('输入等级', '輸入等級', 'Level')],
  ],
  [
    ['btn_get_pet', say('获取战宠', '取得戰寵', 'Get pet')],
    ['input_pet', say('战宠id', '戰寵id', 'Pet id')],
  ],
  [
    ['btn_get_hunting_animal', say('获取动物', '取得動物', 'Get animal')],
    ['input_hunting_animal', say('狩猎动物id', '狩獵動物id', 'Animal id')],
  ],
]

/**
 * Each entry fills one row, and its inputs grow narrower as more are added.
 */
const long: [send: Named, ...values: Named[]][] = [
  [
    ['btn_get_item', say('获取物品', '取得物品', 'Get goods')],
    ['input_item_id', say('输入物品id', '輸入物品id', 'Item id')],
    ['input_item_num', say('数量(默认1)', '數量(預設1)', 'Count (1)')],
  ],
  [
    ['btn_get_equip', say('获取装备', '取得裝備', 'Equipment')],
    ['input_equip_id', say('输入装备id', '輸入裝備id', 'Equipment id')],
  ],
  [
    ['btn_charge_plan', say('充值礼包', '儲值禮包', 'Top up')],
    ['input_charge_plan0', 'charge_plan'],
    ['input_charge_plan1', 'charge_gold'],
  ],
  [
    ['btn_worldnotice', say('世界公告', '世界公告', 'Marquee')],
    ['input_worldnotice', say('输入世界公告<HTML格式>', '輸入世界公告<HTML格式>', 'World notice <HTML>')],
  ],
  [
    ['btn_sysnotice', say('系统公告', '系統公告', 'Notice')],
    ['input_sysnotice', say('输入系统公告<HTML格式>', '輸入系統公告<HTML格式>', 'System notice <HTML>')],
  ],
]

/**
 * Keep the number of entries a multiple of three, since the dialog's height uses a third of it
 * without rounding.
 */
const plain: Named[] = [
  ['btn_finish_cur_task', say('完成当前任务', '完成目前任務', 'Finish task')],
  ['btn_clear_bag_0', say('清空普通背包', '清空普通背包', 'Empty bag')],
  ['btn_clear_bag_1', say('清空仓库', '清空倉庫', 'Empty warehouse')],
  ['btn_bag', say('打开背包', '打開背包', 'Open bag')],
  ['btn_fight', say('测试战斗', '測試戰鬥', 'Trial fight')],
  ['btn_inverst', say('投资', '投資', 'Open quiz')],
  ['btn_icon_test', say('测试Icon占用内存', '測試Icon佔用記憶體', 'Icon memory')],
  ['btn_show_custom_stat', say('当前内存信息', '目前記憶體資訊', 'Log memory')],
  ['btn_clean', say('快速清理无用资源', '快速清理無用資源', 'Free unused files')],
  ['btn_show_engine_stat', say('帧率面板', '幀率面板', 'Frame rate')],
  ['btn_command', say('执行命令', '執行命令', 'Diagnostics')],
  ['btn_kaifu_activity', say('开服活动', '開服活動', 'Reload page')],
]

const longRow = short.length / 2
/**
 * Three short rows and five long ones give 100 + 8 * 64 + 8 = 620. The twelve plain buttons add
 * four rows, so the dialog is 620 + 256 + 30 = 906 high.
 */
const plainTop = top + (longRow + long.length) * step + gap

export default dialog(
  { width, height: plainTop + (plain.length / 3) * step + 30 },
  { title: say('测试', '測試', 'Test') },
  ...short.flatMap((parts, i) => order(Math.floor(i / 2), left + (i % 2) * (half + gap), half, ...parts)),
  ...long.flatMap((parts, i) => order(longRow + i, left, inner, ...parts)),
  ...plain.map((named, i) =>
    key(named, left + (i % 3) * (third + gap), plainTop + Math.floor(i / 3) * step, third, 'blue'),
  ),
)
