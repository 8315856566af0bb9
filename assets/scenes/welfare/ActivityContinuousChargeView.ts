/*
 * Lays out a full-screen charge page: a backdrop, then a framed box with a banner for today's
 * goal, a well with two progress texts and a daily gift, and a list of packs. The backdrop stays
 * outside box_screen, so resizing that box leaves it alone. The frame is tied to the box's top and
 * bottom by 64 and 36 and so follows its height. The well ends at 272 + 144 = 416 and the list
 * starts at 428, so a higher well means moving the list too.
 */
import { say } from '../../kit/recipe'
import {
  node,
  picture,
  posterBackdrop,
  posterBanner,
  posterFrame,
  posterTime,
  rewardList,
  rewardSlot,
  text,
  well,
} from '../../kit/scene'

const pictures = 'res/icon/gift_package'

/** The frame is as high as the screen allows; code sizes `box_screen`. */
export default node(
  { width: 750, height: 1334 },
  ...posterBackdrop({ touch: 'solid' }),
  node(
    { var: 'box_screen', width: 750, height: 1334 },
    posterFrame(
      `${pictures}/title_continuous.png`,
      { top: 64, bottom: 36 },
      posterBanner(
        `${pictures}/continuous_banner.png`,
        text.onWood(say('今日充值目标', '今日儲值目標', "Today's goal"), { x: 28, y: 106, size: 22 }),
        picture('res/icon/item/2003.png', { x: 24, y: 136, width: 60, height: 60 }),
        node({ var: 'charge_num_box', x: 90, y: 138 }),
        posterTime('lab_time', 320),
      ),
      well(
        { x: 8, y: 272, width: 658, height: 144 },
        { type: 'richText', var: 'rlb_continue', x: 24, y: 24, width: 460, height: 44, valign: 'middle' },
        { type: 'richText', var: 'rlb_is_complete', x: 24, y: 72, width: 460, height: 44, valign: 'middle' },
        rewardSlot({ var: 'item_box', x: 520, y: 10 }),
        text.body(say('每日赠礼', '每日贈禮', 'Daily gift'), { x: 489, y: 110, width: 160, height: 28, size: 20 }),
      ),
      rewardList('gift_packs_list', 428),
    ),
  ),
)
