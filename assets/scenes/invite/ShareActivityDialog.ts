/*
 * Lays out a share poster with a banner, two rewards, today's count and a share button. The close
 * hint is a sibling of the poster, placed 16 below its 720 height and so outside the node's own
 * bounds.
 */
import { say } from '../../kit/recipe'
import { button, closeHint, node, picture, text, well } from '../../kit/scene'
import { POSTER, posterBanner, posterFrame, posterWords, rewardSlot } from '../../kit/scene/poster'

const height = 720
const { width } = POSTER
/**
 * Both slots take their height and scale from here and differ in x alone; at 1.2 they need the
 * wide step from 187 to 353.
 */
const large = { y: 84, scaleX: 1.2, scaleY: 1.2 }

export default node(
  { width: 726, height },
  posterFrame(
    'res/icon/share_activity/meirifenxiang.png',
    { x: 0, y: 0, height },
    posterBanner('res/icon/share_activity/banner.png', posterWords({ var: 'lbl_share_desc' })),
    well(
      { x: 8, y: 274, width: width - 16, height: 230 },
      picture('res/icon/share_activity/fenghoujiangli.png', { y: 18, centerX: 0 }),
      rewardSlot({ var: 'img_item0', x: 187, ...large }),
      rewardSlot({ var: 'img_item1', x: 353, ...large }),
    ),
    {
      type: 'hbox',
      centerX: 0,
      y: 520,
      space: 10,
      children: [text.body(say('今日已分享', '今日已分享', 'Shared today')), text.enough('', { var: 'lbl_share_num' })],
    },
    button({ var: 'btn_share', centerX: 0, y: 568 }),
  ),
  closeHint('lbl_close_tips', { y: height + 16 }),
)
