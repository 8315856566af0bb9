/*
 * Lays out two headed sections: who invited the player, and the friends the player invited. In the
 * card the friend's head and lbl_none overlap, so one stands in for the other.
 */
import { friendHead, friendList, FRIENDS_WIDTH as width } from '../../kit/invite'
import { card, node, text } from '../../kit/scene'

/**
 * Ends at 272, which leaves the count room to start at 280 on the same line.
 */
const heading = (name: string, y: number) =>
  text.name('', { var: name, x: 12, y, width: 260, height: 40, align: 'left' })

export default node(
  { width, height: 700 },
  heading('lbl_invite_me_title', 4),
  card(
    { y: 46, width, height: 124 },
    friendHead(
      { var: 'img_head_bg', x: 20, y: 11 },
      text.name('', { var: 'lbl_invite_me_name', x: 114, width: 400, height: 100, align: 'left' }),
    ),
    text.note('', { var: 'lbl_none', width, height: 122 }),
  ),
  heading('lbl_my_invite_title', 186),
  text.enough('', { var: 'lbl_success_num', x: 280, y: 186, width: width - 292, height: 40, align: 'right' }),
  ...friendList(228, 468),
)
