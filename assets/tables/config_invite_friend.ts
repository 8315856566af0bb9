/*
 * Sets out what a player earns by inviting friends and by sharing the game, with the texts that go
 * with it. A reward is a pair of item id and count, and the ids for the box and the rename item
 * are read from their own tables, so a change there carries over to the gifts here. The default
 * export gathers tiers, texts and limits as plain data.
 */
import { MoneyID } from '../../src/declarations/money'
import { claimed } from '../kit/left'
import { say, type Words } from '../kit/recipe'
import rolecreate from './config_rolecreate'
import box from './minigame/box/config_box'

type Reward = [id: number, num: number]

const HOURGLASS = 3002

/**
 * The friends needed, then the one reward for that number. The needed numbers rise from 1 to 20;
 * the row [8, [HOURGLASS, 30]] gives 30 of item 3002 for eight friends.
 */
const tiers: [needed: number, Reward][] = [
  [1, [MoneyID.Gold, 100]],
  [2, [box.box_id, 100]],
  [3, [rolecreate.rename_item_id, 1]],
  [5, [MoneyID.Gold, 300]],
  [8, [HOURGLASS, 30]],
  [10, [box.box_id, 500]],
  [15, [MoneyID.Gold, 800]],
  [20, [MoneyID.Gold, 1500]],
]

/**
 * Texts go by key and not by place, and the keys have gaps (3, 4 and 27), so a new text must not
 * renumber the others. Word 5 takes its count from {p0} in Chinese but says "once a day" in
 * English, which fits a count of 1 and no other.
 */
const words: Record<number, Words> = {
  /** The number, and the ending of its noun in English. */
  1: say('成功邀请{p0}位好友', '成功邀請{p0}位好友', 'Invite {p0} friend{p1}'),
  2: claimed,
  5: say(
    '每日分享{p0}次游戏，\n即可领取奖励',
    '每日分享{p0}次遊戲，\n即可領取獎勵',
    'Share the game once a day and take these rewards',
  ),
  6: say('点击空白处关闭', '點擊空白處關閉', 'Tap outside to close'),
  7: say('你已经绑定过好友了', '你已經綁定過好友了', 'You have already been invited'),
  8: say('未达成', '未達成', 'Not yet'),
  9: say('达到{p0}级后即可邀请好友', '達到{p0}級後即可邀請好友', 'You can invite friends from level {p0}'),
  10: say('把邀请码发给好友吧', '把邀請碼傳給好友吧', 'Send this code to your friends'),
  11: say(
    '好友填写邀请码并达到{p0}级，即算邀请成功',
    '好友填寫邀請碼並達到{p0}級，即算邀請成功',
    'A friend counts after entering it and reaching level {p0}',
  ),
  12: say('我的邀请码', '我的邀請碼', 'My Code'),
  13: say('邀请码已复制', '邀請碼已複製', 'Code copied'),
  14: say(
    '{p0}级前填写好友的邀请码，可领取见面礼',
    '{p0}級前填寫好友的邀請碼，可領取見面禮',
    "Enter a friend's code before level {p0} for a welcome gift",
  ),
  15: say(
    '请填写好友的邀请码，而不是自己的',
    '請填寫好友的邀請碼，而不是自己的',
    "Enter a friend's code, not your own",
  ),
  16: say('请输入邀请码', '請輸入邀請碼', 'Invite code'),
  17: say('你已接受 {p0} 的邀请', '你已接受 {p0} 的邀請', 'You were invited by {p0}'),
  18: say('填写邀请码', '填寫邀請碼', 'Invite Code'),
  19: say('我的邀请', '我的邀請', 'My Invites'),
  20: say('邀请我的人', '邀請我的人', 'Invited by'),
  21: say('我邀请的人', '我邀請的人', 'My friends'),
  22: say('没有人邀请你，你是自己找来的！', '沒有人邀請你，你是自己找來的！', 'Nobody. You found the way by yourself!'),
  23: say('邀请成功：{p0}人', '邀請成功：{p0}人', 'Qualified friends: {p0}'),
  24: say('邀请码的位数不对', '邀請碼的位數不對', 'This code is too short or too long'),
  25: say('这个邀请码无法使用', '這個邀請碼無法使用', "This code can't be used"),
  26: say('分享成功', '分享成功', 'Thanks for sharing!'),
  28: say('你已经填写过邀请码了', '你已經填寫過邀請碼了', 'You have already entered a code'),
}

/**
 * The first entry of share_reward, index 0, holds two rewards together: 20 gold and 15 of the box
 * item. Its cast keeps the pairs typed as Reward, where inference alone would give arrays of
 * numbers.
 */
export default {
  words,
  /** Claimed gifts are kept by their place, so new ones belong at the end. */
  invitation_gift: { reward_info: tiers },
  invite_level: 20,
  daily_invite_num: 1,
  /** By the kind of sharing. */
  share_reward: [
    [
      [MoneyID.Gold, 20],
      [box.box_id, 15],
    ],
  ] as Reward[][],
  wx_is_login_bind: 0,
}
