import { say, type Words } from '../../../assets/kit/recipe'
import { SystemNoticeSettingType as Kind } from '../../../src/declarations/notices'
import { Deed, hasMet, onDeed } from '../../rules/progress/deeds'
import { announce, roleToken } from '../../rules/social/announcements'

type Milestone = [kind: Kind, every: number, news: (who: string, num: number) => Words]

/** What the marquee tells of a player's growth, at every so many levels. */
const MILESTONES: Partial<Record<Deed, Milestone>> = {
  [Deed.ReachLevel]: [
    Kind.SNST_ROLE,
    25,
    (who, num) => say(`${who}升到了${num}级！`, `${who}升到了${num}級！`, `${who} has reached level ${num}!`),
  ],
  [Deed.ReachMountLevel]: [
    Kind.SNST_MOUNT,
    20,
    (who, num) =>
      say(
        `${who}的坐骑升到了${num}级！`,
        `${who}的坐騎升到了${num}級！`,
        `${who} has trained a mount to level ${num}!`,
      ),
  ],
  [Deed.ReachManorLevel]: [
    Kind.SNST_MANOR,
    5,
    (who, num) =>
      say(`${who}的家园升到了${num}级！`, `${who}的家園升到了${num}級！`, `${who} has built a level ${num} hut!`),
  ],
  [Deed.ReachSoulLevel]: [
    Kind.SNST_EQUIPMENT,
    5,
    (who, num) =>
      say(
        `${who}将装备注灵至${num}级！`,
        `${who}將裝備注靈至${num}級！`,
        `${who} has infused an item to level ${num}!`,
      ),
  ],
  [Deed.ReachWingStep]: [
    Kind.SNST_WING,
    1,
    who => say(`${who}的翅膀突破成功！`, `${who}的翅膀突破成功！`, `${who} has grown mightier wings!`),
  ],
  [Deed.ReachHandbookTier]: [
    Kind.SNST_TITLE_TASK,
    1,
    who =>
      say(`${who}完成了手册的新一页！`, `${who}完成了手冊的新一頁！`, `${who} has finished a page of the Handbook!`),
  ],
}

onDeed((role, deed, num, skipped) => {
  const milestone = MILESTONES[deed]
  if (!milestone) return
  const [kind, every, news] = milestone
  if (hasMet(num - (num % every), num, skipped)) announce(role, kind, news(roleToken(role), num))
})
