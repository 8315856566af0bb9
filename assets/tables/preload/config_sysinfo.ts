/*
 * Describes the on-screen messages: the markup they are written in, the names of money, and where
 * and how long each kind is shown. Numbers after the c in a style are colours of config_color; in
 * `obtain_item` the caller passes that number as {p1}, so an item's name can have its own colour.
 * `value_type` is read by position, so its empty strings must stay to keep the later names at
 * their index.
 */
import { say } from '../../kit/recipe'

/**
 * Shared by `normal_config_2` and `attr_notice_config`, so a change here alters the pace of both.
 * It is spread in last and wins over a key of the same name written before it; a value for just
 * one of them has to follow the spread.
 */
const rising = {
  in_distance: 100,
  move_ms: 200,
  in_gap_second: 50,
  stay_second: 1000,
  stay_gap_second: 100,
}

/** Only English parts words by blanks. */
const spaced = (chinese: string, english: string) => say(chinese, chinese, english)

/** Texts, places and times of the on-screen messages. Times are milliseconds, whatever their names say. */
export default {
  words: {
    normal: "<span style='c116#22'>{p0}</span>",
    warning: "<span style='c116#22'>{p0}</span>",
    obtain_item: spaced(
      "<span style='c116#22'>{p0}</span><span style='c{p1}#22'>{p2}</span><span style='c120#22'>×{p3}</span>",
      "<span style='c116#22'>{p0} </span><span style='c{p1}#22'>{p2}</span><span style='c120#22'> ×{p3}</span>",
    ),
    obtain_value: spaced(
      "<span style='c116#22'>{p0}</span><span style='c120#22'>{p1}</span>",
      "<span style='c116#22'>{p0} </span><span style='c120#22'>{p1}</span>",
    ),
    attr_item1: spaced(
      "<span style='c102#24'>{p0}</span><span style='c103#24'>+{p1}</span>",
      "<span style='c102#24'>{p0} </span><span style='c103#24'>+{p1}</span>",
    ),
    attr_item2: spaced(
      "<span style='c104#24'>{p0}</span><span style='c104#24'>{p1}</span>",
      "<span style='c104#24'>{p0} {p1}</span>",
    ),
    /** By kind of money; English names stand apart from the number. */
    value_type: [
      say('贝壳', '貝殼', ' Shells'),
      '',
      say('金币', '金幣', ' Coins'),
      '',
      say('代金券', '抵用券', ' Vouchers'),
      '',
      '',
      '',
      '',
      '',
      say('部落贡献', '部落貢獻', ' Tribe contribution'),
      say('部落历练', '部落歷練', ' Tribe cultivation'),
      say('狩猎银币', '狩獵銀幣', ' Hunting silver coins'),
    ],
  },
  value_change_reason: {
    default_get: say('获得', '獲得', 'Obtained'),
    default_use: say('消耗：', '消耗：', 'Cost:'),
    ShopUse: say('商店消费', '商店消費', 'Shopping cost'),
  },
  normal_config_2: { max_show_num: 5, height: 52, msg_space: 5, stay_y: 400, end_y: 350, ...rising },
  system_notice_config: {
    max_show_num: 1,
    height: 74,
    start_x: 750,
    /** Just below the marquee. */
    start_y: 224,
    move_ms: 200,
    stay_second: 2000,
  },
  world_notice_config: {
    max_show_num: 1,
    bg_width: 600,
    bg_height: 59,
    bg_x: 70,
    bg_y: 160,
    text_width: 450,
    text_x: 145,
    text_start_x: 450,
    max_content_length: 2000,
    move_speed: 2,
  },
  attr_notice_config: { max_show_num: 10, height: 34, msg_space: 5, start_x: 480, stay_y: 730, end_y: 690, ...rising },
}
