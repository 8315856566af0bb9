/*
 * Lays out a count of successful invitations above the friend list, at the list's own width.
 */
import { friendList, FRIENDS_WIDTH as width } from '../../kit/invite'
import { node, text } from '../../kit/scene'

export default node(
  { width, height: 591 },
  text.enough('', { var: 'lbl_success_num', y: 6, width, height: 44 }),
  ...friendList(56, 531),
)
