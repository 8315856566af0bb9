/*
 * Puts together the totem tables: texts, upgrade costs, suit effects, the ring of boxes that a
 * draw runs around, and the pace of that run. Costs and returns are derived from the spirits,
 * effects and bonuses from the suits, and the boxes from the ring's positions. `idOfBox` ties the
 * two sides together by giving each box the index of a spirit, or the shard.
 */
import { TotemWord as Word } from '../../../../src/declarations/features/totems'
import { say } from '../../../kit/recipe'
import { BOX, ring } from '../../../totems/layout'
import { CANDLE, effectOf, FRAGMENTS, SHARD, spirits, suits, TOP_LEVEL } from '../../../totems/spirits'
import attributes from '../config_attr_common'

const levels = Array.from({ length: TOP_LEVEL }, (_, i) => i + 1)
/**
 * Used as the stride from one suit to the next, so the spirits must divide evenly among the suits
 * and stand suit by suit. With 3 suits of 4, box 5 would give (4 % 3) * 4 + 1 = 5, the second
 * spirit of the second suit.
 */
const IN_SUIT = spirits.length / suits.length
/** The shards lie at the top; after them the colors take turns. */
const idOfBox = (box: number) =>
  box ? ((box - 1) % suits.length) * IN_SUIT + Math.floor((box - 1) / suits.length) : SHARD

/**
 * `totems_info` and `totems_return` share the order of the spirits, `totems_skill_info` and
 * `totems_suit` that of the suits. Reordering one source moves both of its lists together.
 */
export default {
  words: {
    [Word.Continuous]: say('连续寻宝', '連續尋寶', 'Keep drawing'),
    [Word.FreeAgain]: say('{p0}后免费{p1}次', '{p0}後免費{p1}次', '{p1} free draws in {p0}'),
    [Word.FreeLeft]: say('今日免费{p0}次', '今日免費{p0}次', '{p0} free today'),
    [Word.NoDrawItem]: say('祈愿烛不足', '祈願燭不足', 'You need a spirit candle to draw'),
    [Word.Effect]: say('当前效果', '目前效果', 'Now'),
    [Word.NextEffect]: say('下级效果', '下級效果', 'Next level'),
    [Word.Fragments]: say('碎片 {p0}/{p1}', '碎片 {p0}/{p1}', 'Fragments {p0}/{p1}'),
    [Word.AtTop]: say('图腾已满级', '圖騰已滿級', 'This totem is at its highest level'),
    [Word.FewFragments]: say('碎片不足，去寻宝吧', '碎片不足，去尋寶吧', 'Not enough fragments. Draw for more.'),
    [Word.NextStep]: say('再升{p0}级可提升{p1}', '再升{p0}級可提升{p1}', 'More{p1} at level {p2}'),
    [Word.Inactive]: say('未激活', '未啟動', 'Not unlocked yet'),
    [Word.DrawingOn]: say('连续寻宝中……', '連續尋寶中……', 'Drawing until you stop…'),
    [Word.Records]: say('寻宝记录', '尋寶紀錄', 'History'),
    [Word.Stopped]: say('已停止连续寻宝', '已停止連續尋寶', 'Drawing stopped'),
    [Word.UseShards]: say(
      '碎片不足，使用{p0}个万能碎片补足？',
      '碎片不足，使用{p0}個萬能碎片補足？',
      'Make up the missing fragments with totem shards? It takes {p0}.',
    ),
    [Word.Busy]: say('请等待本次寻宝结束', '請等待本次尋寶結束', 'Wait for this draw to end'),
  },
  totems_info: spirits.map(({ item_id, suit }) => ({
    item_id,
    skill_id: suit,
    /** From each level to the next; the first entry wakes the totem. */
    upgrade_list: levels.map(level => FRAGMENTS * level),
  })),
  totems_skill_info: suits.map((_, suit) => levels.map(level => effectOf(suit, level))),
  totems_suit: suits.map(({ attribute, add_attr }) => {
    // English names get a leading blank, as a text like "More{p1} at level {p2}" has none before
    // its slot. In `desc` the bonus is written in here, while {p0} stays open to be filled later.
    const { zh, tw, en } = attributes.attr_name[attribute]!
    return {
      max_level: IN_SUIT * TOP_LEVEL,
      each_level: 5,
      attr_name: say(zh, tw, ` ${en}`),
      desc: say(
        `总等级每升{p0}级，${zh}+${add_attr[1]}%`,
        `總等級每升{p0}級，${tw}+${add_attr[1]}%`,
        `+${add_attr[1]}% for every {p0} total levels`,
      ),
      desc_active: say(
        `激活全部${IN_SUIT}个同色图腾，提升${zh}`,
        `啟動全部${IN_SUIT}個同色圖騰，提升${tw}`,
        `Unlock all ${IN_SUIT} of this color for more ${en}`,
      ),
      add_attr,
    }
  }),
  list_info: ring.map(([x, y], box) => ({
    id: idOfBox(box),
    pos: [x - BOX / 2, y - BOX / 2] as [x: number, y: number],
    num: box ? 0 : 2,
  })),
  draw_item_info: [CANDLE, 1] as [item_id: number, count: number],
  common_totems_item_id: SHARD,
  daily_free_count: 3,
  totems_return: spirits.map(() => FRAGMENTS),
  common_totems_return: 0,
  /** By the place of a result in its draw: circles and ms a step, alone and while drawing goes on. */
  ani_turns_num: [2, 2, 2, 2, 2],
  ani_turns_time: [34, 42, 50, 58, 66],
  ani_turns_quick_num: [1, 1, 1, 1, 1],
  ani_turns_quick_time: [17, 22, 27, 32, 37],
  ani_turns_last_box: 5,
  ani_turns_slow_time: 100,
}
