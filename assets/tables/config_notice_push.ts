/*
 * Collects what is needed to call a player back or to let them choose what they hear about:
 * notices, pushes through the host, the switches for them, the resources of the hut and the kinds
 * of system messages. Small helpers give the entries of each list one shape, and the texts at the
 * top are shared between notices and pushes. Some lists are kept by place and others are looked up
 * by an enum value, so it matters which one an entry is added to.
 */
import {
  SystemNoticeSettingType as Kind,
  NoticeId,
  NoticePushType,
  WXMsgType,
  WXNoticeID,
} from '../../src/declarations/notices'
import { say, type Words } from '../kit/recipe'
import { LOADS, Load } from '../manor/goods'

/**
 * The names up to manor serve as item_name, the heading to a message. Some stand in both the
 * notices and the pushes.
 */
const box = say('宝箱', '寶箱', 'Chest')
const hunting = say('狩猎', '狩獵', 'Hunting')
const arena = say('竞技场', '競技場', 'Arena')
const tower = say('试炼塔', '試煉塔', 'Tower')
const mounts = say('坐骑', '坐騎', 'Mounts')
const manor = say('家园', '家園', 'Hut')

/**
 * This text and the ones after it are used twice, once in notice and once in wx_notice, so an edit
 * changes the message on both ways to the player.
 */
const boxReady = say('宝箱可以免费加速了！', '寶箱可以免費加速了！', 'A free speed-up is ready for your chest!')
const boxDone = say('宝箱升级完成，快来开箱！', '寶箱升級完成，快來開箱！', 'Your chest is upgraded. Come and open it!')
const roomReady = say('兽园可以免费加速了！', '獸園可以免費加速了！', 'A free speed-up is ready for your paddock!')
const roomDone = say('兽园升级完成，去看看吧！', '獸園升級完成，去看看吧！', 'Your paddock is upgraded. Take a look!')
const foodFull = say(
  '坐骑粮仓满了，快来领取！',
  '坐騎糧倉滿了，快來領取！',
  'The mounts have filled their store. Collect it!',
)
const powerFull = say(
  '体力已满，猎物在等你！',
  '體力已滿，獵物在等你！',
  'You are fully rested and the animals are waiting!',
)
/**
 * Names no ranking, because the arena and the tower share it; the item_name beside it tells them
 * apart.
 */
const ranksClose = say(
  '排名即将结算，再冲一把！',
  '排名即將結算，再衝一把！',
  'The ranking closes soon. One more push!',
)

/**
 * All notices get the type NPT_DAILY, even the two that add a condition of their own. Those spread
 * the result and put since_logout or regular_time next to it. They also use the bare ids 20 and
 * 21, which must not meet a value of NoticeId.
 */
const notice = (id: number, item_name: Words, push_word: Words) => ({
  id,
  type: NoticePushType.NPT_DAILY,
  item_name,
  push_word,
})
/**
 * Has no id, as its place in wx_notice is the key WXNoticeID. The msg_type is the kind of
 * subscription under which the push goes out.
 */
const push = (item_name: Words, push_word: Words, msg_type: WXMsgType) => ({ item_name, push_word, msg_type })
/**
 * Several events share one of these: the chest and the paddock both finish an upgrade under
 * WXNT_UPLV_FINISH, and both closing rankings use WXNT_RANK_CLOSE.
 */
const { WXNT_UPLV_FINISH, WXNT_RES_COLLECT, WXNT_CD_FINISH, WXNT_RES_ROBBED, WXNT_RANK_CLOSE } = WXMsgType

/**
 * For a given notice_id the msg_type here is the same as in its wx_notice entry, and the two
 * should change together. Only the switch for new hut resources sets need_more. The list of
 * switches is exported under two names, notice_setting and wx_notice_setting, as one and the same
 * array. WXNT_MANOR_AGAINST has a push but no switch of its own, so the two don't line up by
 * place.
 */
const setting = (notice_id: WXNoticeID, notice_name: Words, msg_type: WXMsgType, need_more = false) => {
  return { notice_id, notice_name, msg_type, need_more }
}
/** The player's switches. The server keeps them by their place, so new ones belong at the end. */
const settings = [
  setting(
    WXNoticeID.WXNT_MANOR_REFRESH,
    say('家园资源刷新', '家園資源刷新', 'New hut resources'),
    WXNT_RES_COLLECT,
    true,
  ),
  setting(WXNoticeID.WXNT_MANOR_SNATCH, say('家园资源被抢', '家園資源被搶', 'Hut raids'), WXNT_RES_ROBBED),
  setting(WXNoticeID.WXNT_BOX_CD_FINISH, say('宝箱免费加速', '寶箱免費加速', 'Free chest speed-up'), WXNT_CD_FINISH),
  setting(WXNoticeID.WXNT_BOX_UPGRADE_FINISH, say('宝箱升级完成', '寶箱升級完成', 'Chest upgraded'), WXNT_UPLV_FINISH),
  setting(WXNoticeID.WXNT_ARENA_RANK_CLOSE, say('竞技场结算', '競技場結算', 'Arena ranking closes'), WXNT_RANK_CLOSE),
  setting(
    WXNoticeID.WXNT_TRIAL_TOWER_RANK_CLOSE,
    say('试炼塔结算', '試煉塔結算', 'Tower ranking closes'),
    WXNT_RANK_CLOSE,
  ),
  setting(WXNoticeID.WXNT_MOUNT_FOOD_FULL, say('坐骑粮仓已满', '坐騎糧倉已滿', 'Mount store full'), WXNT_RES_COLLECT),
  setting(WXNoticeID.WXNT_HUNTING_POWER_FULL, say('狩猎体力已满', '狩獵體力已滿', 'Ready to hunt'), WXNT_RES_COLLECT),
  setting(WXNoticeID.WXNT_HUNT_CD_FINISH, say('兽园免费加速', '獸園免費加速', 'Free paddock speed-up'), WXNT_CD_FINISH),
  setting(
    WXNoticeID.WXNT_HUNT_UPGRADE_FINISH,
    say('兽园升级完成', '獸園升級完成', 'Paddock upgraded'),
    WXNT_UPLV_FINISH,
  ),
]

/**
 * Being a full Record, this fails to compile when a Load has no name. The order written here has
 * no effect: resources follows LOADS, and that order decides the places.
 */
const loadNames: Record<Load, Words> = {
  [Load.Chests]: say('宝箱', '寶箱', 'Chests'),
  [Load.Shells]: say('贝壳', '貝殼', 'Shells'),
  [Load.Coins]: say('金币', '金幣', 'Coins'),
  [Load.Hourglasses]: say('沙漏', '沙漏', 'Hourglass'),
  [Load.Wood]: say('木材', '木材', 'Wood'),
  [Load.Stone]: say('石料', '石料', 'Stone'),
  [Load.Grain]: say('粮食', '糧食', 'Grain'),
  [Load.Feed]: say('坐骑口粮', '坐騎口糧', 'Mount feed'),
  [Load.Mystery]: say('神秘货箱', '神秘貨箱', 'Mystery crate'),
}
/** All that carts bring to a hut. Kept by their place too. */
const resources = LOADS.map(load => ({ res: `load_${load}`, name: loadNames[load], max_level: 5 }))

/**
 * Switches for system messages have no id or msg_type, as the key in marquee says which kind they
 * are for. None of them asks for more.
 */
const kind = (zh: string, tw: string, en: string) => ({ notice_name: say(zh, tw, en), need_more: false })
/**
 * Looked up by Kind, so new entries may stand anywhere, unlike those in settings.
 */
const marquee = {
  [Kind.SNST_BOX]: kind('宝箱', '寶箱', 'Chests'),
  [Kind.SNST_ROLE]: kind('角色成长', '角色成長', 'Heroes'),
  [Kind.SNST_MOUNT]: kind('坐骑', '坐騎', 'Mounts'),
  [Kind.SNST_PET]: kind('狩猎与战宠', '狩獵與戰寵', 'Hunting and pets'),
  [Kind.SNST_ACTIVITY]: kind('活动', '活動', 'Events'),
  [Kind.SNST_MANOR]: kind('家园', '家園', 'Huts'),
  [Kind.SNST_EQUIPMENT]: kind('装备', '裝備', 'Equipment'),
  [Kind.SNST_WING]: kind('翅膀', '翅膀', 'Wings'),
  [Kind.SNST_TOTEMS]: kind('图腾', '圖騰', 'Totems'),
  [Kind.SNST_STARSTONE]: kind('星石', '星石', 'Runestones'),
  [Kind.SNST_TITLE_TASK]: kind('手册', '手冊', 'Handbook'),
  [Kind.SNST_FIELD_BOSS]: kind('首领', '首領', 'Bosses'),
  [Kind.SNST_TITLE]: kind('称号', '稱號', 'Titles'),
  [Kind.SNST_RANK]: kind('排行榜', '排行榜', 'Rankings'),
}

/** How the game calls its player back. */
export default {
  notice: [
    notice(NoticeId.NI_BOX_UPGRADE_SPEED_UP, box, boxReady),
    notice(NoticeId.NI_BOX_UPGRADE_FINISH, box, boxDone),
    notice(NoticeId.NI_ARENA_WEEKLY_END, arena, ranksClose),
    notice(NoticeId.NI_TRIALTOWER_END, tower, ranksClose),
    notice(NoticeId.NI_MOUNT_FOOD_FULL, mounts, foodFull),
    notice(NoticeId.NI_HUNTING_POWER_FULL, hunting, powerFull),
    notice(NoticeId.NI_HUNTING_ROOM_UPGRADE_SPEED_UP, hunting, roomReady),
    notice(NoticeId.NI_HUNTING_ROOM_UPGRADE_FINISH, hunting, roomDone),
    {
      ...notice(
        20,
        say('好久不见', '好久不見', 'Long time no see'),
        say(
          '宝箱堆成山啦，回来看看吧！',
          '寶箱堆成山啦，回來看看吧！',
          'Your chests are piling up. Come back and open them!',
        ),
      ),
      since_logout: [
        { D: 1, H: 0, M: 0 },
        { D: 3, H: 0, M: 0 },
        { D: 7, H: 0, M: 0 },
      ],
    },
    {
      ...notice(
        21,
        say('周末活动', '週末活動', 'Weekend event'),
        say('周末活动开始了，一起来玩！', '週末活動開始了，一起來玩！', 'The weekend event is on. Join in!'),
      ),
      regular_time: [{ W: 6, H: 12, M: 0, X: 2 }],
    },
  ],

  /** Kind of subscription to the template that the host gave this deployment. */
  template_id: {},
  SQ_template_id: {},

  wx_notice: {
    [WXNoticeID.WXNT_MANOR_REFRESH]: push(
      manor,
      say('家园资源刷新了', '家園資源刷新了', 'New resources at your hut'),
      WXNT_RES_COLLECT,
    ),
    [WXNoticeID.WXNT_MANOR_SNATCH]: push(
      manor,
      say('有人在抢你的资源！', '有人在搶你的資源！', 'Somebody is taking your resources!'),
      WXNT_RES_ROBBED,
    ),
    [WXNoticeID.WXNT_MANOR_AGAINST]: push(
      manor,
      say('主人来抢回资源了！', '主人來搶回資源了！', 'The owner is taking the resources back!'),
      WXNT_RES_ROBBED,
    ),
    [WXNoticeID.WXNT_BOX_CD_FINISH]: push(box, boxReady, WXNT_CD_FINISH),
    [WXNoticeID.WXNT_BOX_UPGRADE_FINISH]: push(box, boxDone, WXNT_UPLV_FINISH),
    [WXNoticeID.WXNT_ARENA_RANK_CLOSE]: push(arena, ranksClose, WXNT_RANK_CLOSE),
    [WXNoticeID.WXNT_TRIAL_TOWER_RANK_CLOSE]: push(tower, ranksClose, WXNT_RANK_CLOSE),
    [WXNoticeID.WXNT_MOUNT_FOOD_FULL]: push(mounts, foodFull, WXNT_RES_COLLECT),
    [WXNoticeID.WXNT_HUNTING_POWER_FULL]: push(hunting, powerFull, WXNT_RES_COLLECT),
    [WXNoticeID.WXNT_HUNT_CD_FINISH]: push(hunting, roomReady, WXNT_CD_FINISH),
    [WXNoticeID.WXNT_HUNT_UPGRADE_FINISH]: push(hunting, roomDone, WXNT_UPLV_FINISH),
  },
  notice_setting: settings,
  wx_notice_setting: settings,
  resource_list: resources,
  system_notice_setting: marquee,
  dayly_rank_end_tip: say('每日排名', '每日排名', 'Daily ranking'),
  weekly_rank_end_tip: say('每周排名', '每週排名', 'Weekly ranking'),
}
