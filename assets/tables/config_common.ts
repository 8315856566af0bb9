import { say } from '../kit/recipe'

/** Settings that many features share. */
export default {
  /** Dates and countdowns by number. In dates, a letter d right behind %d is lost. */
  time_default_format: {
    1: '%Y-%m-%d %H:%M:%S',
    2: '%Y/%m/%d %H:%M:%S',
    3: say('%Y年%m月%d日 %H:%M:%S', '%Y年%m月%d日 %H:%M:%S', '%Y-%m-%d %H:%M:%S'),
    4: '%H:%M:%S',
    5: '[%H:%M:%S]',
    6: say('%Y年%m月%d日%H时', '%Y年%m月%d日%H時', '%Y-%m-%d %H:00'),
    7: say('%Y年%m月%d日%H', '%Y年%m月%d日%H', '%Y-%m-%d %H'),
    8: '%H:%M:%S',
    9: '%H:%M',
    10: say('%m月%d日', '%m月%d日', '%m-%d'),
    11: say('%Y年%m月%d日', '%Y年%m月%d日', '%Y-%m-%d'),
    12: '%Y.%m.%d',
    13: say('%H小时%M分%S秒', '%H小時%M分%S秒', '%Hh %Mm %Ss'),
    14: say('%H小时%M分', '%H小時%M分', '%Hh %Mm'),
    15: say('%Y年%m月%d日 %H:%M', '%Y年%m月%d日 %H:%M', '%Y-%m-%d %H:%M'),
    16: say('%M分%S秒', '%M分%S秒', '%Mm %Ss'),
    17: '%Y.%m.%d %H:%M:%S',
    18: say('%Y年%m月%d日 %H时%M分', '%Y年%m月%d日 %H時%M分', '%Y-%m-%d %H:%M'),
    19: '%m.%d %H:%M',
    20: say('%Y年%m月%d日 %H:%M', '%Y年%m月%d日 %H:%M', '%Y-%m-%d %H:%M'),
    21: say('%d天%H时%M分', '%d天%H時%M分', '%dd %Hh %Mm'),
    22: '%M:%S',
    23: say('%d天%H时%M分%S秒', '%d天%H時%M分%S秒', '%dd %Hh %Mm %Ss'),
    24: '%H:%M:%S',
    25: say('%d天%H:%M:%S', '%d天%H:%M:%S', '%dd %H:%M:%S'),
  },
}
