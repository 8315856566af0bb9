/*
 * Holds the settings and texts for opening, upgrading and speeding up the chest, and for opening
 * it automatically. Drop rates and upgrades come from the item tables, quality names from the
 * colours and attribute names from the attribute table, so a change there shows up here as well.
 * The choices for automatic opening are built as parallel lists, one with the texts to show and
 * one with the attribute numbers behind them, and these must stay in step index by index.
 */
import { AttributeType } from '../../../../src/declarations/attributes'
import { BoxWord as Word } from '../../../../src/declarations/box'
import { MoneyID } from '../../../../src/declarations/money'
import { ARENA_TICKET } from '../../../arena/goods'
import { rates, upgrades } from '../../../items/box-levels'
import { lacking } from '../../../kit/left'
import { say } from '../../../kit/recipe'
import colors from '../../preload/config_color'
import attributes from '../config_attr_common'

const HOURGLASS = 3002

/**
 * Takes the first place in each list of conditions on quality and special attributes; in the two
 * attribute maps, -1 stands at that same index.
 */
const any = say('任意', '任意', 'Any')
/**
 * Both ends are included, which is why 1 is added to the length. It counts upwards from the first
 * number, so it fits only attributes whose numbers follow each other without a gap; one inserted
 * between the ends would join the list by itself.
 */
const range = (first: AttributeType, last: AttributeType) =>
  Array.from({ length: last - first + 1 }, (_, place) => first + place)
/** The first special attribute of a piece is a chance, the second resists one. */
const chances = range(AttributeType.AT_VAMPIRE, AttributeType.AT_XUANYUN)
/**
 * These run in the same order as the chances, so an attribute and the one that resists it share an
 * index: life steal and anti-steal both come right after the leading choice.
 */
const resistances = range(AttributeType.AT_IGNORE_VAMPIRE, AttributeType.AT_IGNORE_XUANYUN)
/**
 * Adds the leading choice that the maps below match with -1, so the text at an index belongs to
 * the attribute number at the same index of the map. A type without a name would put undefined
 * into the list, as the assertion only quiets the type checker.
 */
const named = (types: number[]) => [any, ...types.map(type => attributes.attr_name[type]!)]
/**
 * Only English needs a singular, so the count of 1 is told apart there alone.
 */
const boxes = (count: number) => say(`${count}个`, `${count}個`, count === 1 ? '1 chest' : `${count} chests`)

/**
 * Position carries meaning in many of these lists. Both lists of effect names begin with an empty
 * entry, so open0 and glow0 stand at index 1, while effect_frame_dict begins with a number.
 * Dropping the first quality name and putting the free choice in its place keeps the other
 * qualities at their own indexes. open_count turns its third level, 9, into [3, 9]: three boxes at
 * once from box level 9. BoxWords mixes the numbers of Word with the plain keys 0 to 3, so no Word
 * may take one of these.
 */
export default {
  box_id: 3001,
  gem_id: MoneyID.Gold,
  gold_id: MoneyID.Coin,
  max_box_num: 9999,
  box_upgrade_info: upgrades,
  open_quality_info: rates.map((chances, level): [number, number[]] => [level, chances]),
  /** Name, coupon, coupons at first, most coupons to own. */
  challenge_info: [0, ARENA_TICKET, 0, 30],
  /** Seconds saved, cool-down of the free one, price in gems. */
  adv_speed_up_info: [1800, 1800, 20],
  speed_up_info: [HOURGLASS, 300],

  /** The better the drop, the longer the chest shakes: frames, 30 a second. */
  effect_frame_dict: [8, 9, 11, 14, 18, 22, 27, 34, 44],
  box_effect_by_quality_dict: ['', 'open0', 'open1', 'open2', 'open3', 'open4', 'open5', 'open6', 'open7', 'open8'],
  box_stat_effect_by_quality_dict: [
    '',
    'glow0',
    'glow1',
    'glow2',
    'glow3',
    'glow4',
    'glow5',
    'glow6',
    'glow7',
    'glow8',
  ],
  effect_equip_appear_delay: 120,
  effect_equip_appear_duration: 200,
  /** The lid falls before the next box opens. */
  effect_equip_open_daley: 400,
  effect_equip_sale_daley: 250,

  auto_open_box_unlock_level: 5,
  /** Boxes at once, and the box level that allows it. */
  open_count: [1, 5, 9, 13, 18].map((level, index) => [index + 1, level]),
  condition_quality_desc: [any, ...colors.ItemQualityName.slice(1)],
  condition_00_desc: named(chances),
  condition_00_desc_map: [-1, ...chances],
  condition_01_desc: named(resistances),
  condition_01_desc_map: [-1, ...resistances],
  condition_num_desc: [1, 2, 3, 4, 5].map(boxes),
  condition_baseattr_desc: [
    say('不限', '不限', 'Any'),
    say('至少1项更高', '至少1項更高', '1 or more'),
    say('至少2项更高', '至少2項更高', '2 or more'),
    say('至少3项更高', '至少3項更高', '3 or more'),
    say('4项都更高', '4項都更高', 'All 4'),
  ],
  condition_baseattr_limit: [0, 1, 2, 3, 4],

  note_box_lack: say('宝箱不足', '寶箱不足', 'Not enough chests'),
  note_box_count_max: say('宝箱已满', '寶箱已滿', 'You cannot carry any more chests'),
  note_data_not_init: say('数据加载中，请稍候', '資料載入中，請稍候', 'One moment, your data is on its way'),
  gameserver_not_connect: say('尚未连接服务器', '尚未連線至伺服器', 'Not connected to the server'),
  note_auto_open_box_unlock_desc: say('{0}级解锁自动开箱', '{0}級解鎖自動開箱', 'Auto opening unlocks at level {0}'),
  note_open_count_need_level: say('宝箱需达到{0}级', '寶箱需達到{0}級', 'Your chest must reach level {0}'),
  note_coupon_count_max: say('{0}已达上限', '{0}已達上限', "You can't carry any more {0}s"),
  note_still_own_new_equip: say(
    '请先处理宝箱里的装备',
    '請先處理寶箱裡的裝備',
    'First wear or sell the item in your chest',
  ),
  note_auto_open_box_end: say('自动开箱已结束', '自動開箱已結束', 'Auto opening has ended'),
  note_auto_open_box_stop: say('发现符合条件的装备！', '發現符合條件的裝備！', 'Found an item that fits your rules!'),
  note_reach_max_level: say('已满级', '已滿級', 'Max'),
  note_gold_lack: lacking(),
  note_speed_up_lack: say('沙漏不足', '沙漏不足', 'No hourglasses'),
  note_not_join_army: say('请先加入部落', '請先加入部落', 'Join a tribe first'),
  note_already_help: say('今日求助次数已用完', '今日求助次數已用完', 'Your tribe has helped all it can today'),

  BoxWords: {
    // Comparison
    [Word.Comparison]: say('发现装备', '發現裝備', 'New Item'),
    0: attributes.attr_name[AttributeType.AT_ATTACK_SPEED]!,
    1: attributes.attr_name[AttributeType.AT_HP]!,
    2: attributes.attr_name[AttributeType.AT_ATTACK]!,
    3: attributes.attr_name[AttributeType.AT_DEFENSE]!,
    [Word.AskSellBetter]: say(
      '这件装备比身上的更好，\n确定要出售吗？',
      '這件裝備比身上的更好，\n確定要出售嗎？',
      'This item is better than the one you are wearing. Sell it anyway?',
    ),
    [Word.Worn]: say('已穿戴', '已穿戴', 'Worn'),
    [Word.SellsReplaced]: say('替换后自动出售旧装备', '替換後自動出售舊裝備', 'Auto-sell the replaced item'),
    // Level
    [Word.LevelTitle]: say('宝箱等级', '寶箱等級', 'Chest Level'),
    [Word.Level]: say('当前', '目前', 'Level'),
    [Word.NextLevel]: say('下一级', '下一級', 'Next level'),
    [Word.Progress]: say('升级进度', '升級進度', 'Progress'),
    [Word.UpgradeTakes]: say('升级耗时 {0}', '升級耗時 {0}', 'Takes {0}'),
    [Word.AtLevel]: say('宝箱{0}级', '寶箱{0}級', 'Chest level {0}'),
    [Word.Upgrading]: say('宝箱正在升级', '寶箱正在升級', 'Upgrading'),
    [Word.TimeLeft]: say('剩余时间', '剩餘時間', 'Time left'),
    [Word.SpeedUp]: say('加速升级', '加速升級', 'Speed Up'),
    [Word.TimeSaved]: say('缩短时间：', '縮短時間：', 'Time saved:'),
    [Word.SpeedUpCount]: '{0}/{1}',
    [Word.MinutesSaved]: say('宝箱升级立即缩短{0}分钟', '寶箱升級立即縮短{0}分鐘', 'Takes {0} minutes off the upgrade'),
    // Automatic opening
    [Word.AutoOpening]: say('自动开箱', '自動開箱', 'Auto Opening'),
    [Word.TheRest]: say('其余装备自动', '其餘裝備自動', 'The rest'),
    [Word.LowestQuality]: say('保留品质不低于', '保留品質不低於', 'Lowest quality to keep'),
    [Word.BetterAttributes]: say('且基础属性', '且基礎屬性', 'Better attributes'),
    [Word.FirstSpecials]: say('特殊属性一', '特殊屬性一', 'Special attributes 1'),
    [Word.SecondSpecials]: say('特殊属性二', '特殊屬性二', 'Special attributes 2'),
    [Word.KeepsMythic]: say('神话及以上品质一律保留', '神話及以上品質一律保留', 'Always keep mythic and better'),
    [Word.OneSetIsEnough]: say(
      '两组都勾选时，满足一组即可',
      '兩組都勾選時，滿足一組即可',
      'Meeting one of the two sets is enough',
    ),
    [Word.AtATime]: say('每次开启', '每次開啟', 'Chests at a time'),
    [Word.StopWhenFull]: say('{0}达到上限时停止', '{0}達到上限時停止', 'Stop when {0}s are full'),
    [Word.MoreRules]: say('更多条件', '更多條件', 'More rules'),
  },
}
