/*
 * Shows the invited friends in a fixed number of places and, in the MyInviteInfoView edition, the
 * friend who invited the player. Each display asks the controller for the list and the counts,
 * then draws what the data already holds; the answers redraw the open view. UpdateView only sets
 * the list's items, and the list draws each cell through UpdateListItem. The subclass keeps that
 * path and adds the inviter's part.
 */
import type {
  EnMyInviteInfoViewListFriendCell,
  EnMyInviteInfoViewScene,
  MyInviteInfoViewScene,
} from '../../../generated/scenes'
import { GetDefaultName } from '../../core/text/TextMarkup'
import { BaseEventType } from '../../declarations/events'
import type { InvitedPlayer } from '../../declarations/features/invites'
import { Handler, type Label, type Picture } from '../../engine'
import { GameUtil } from '../../platform/GameUtil'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteFitted } from '../../ui/layout/FitText'
import { SetIcon } from '../../ui/resources/Icon'
import type { InviteFriendCtrl } from './InviteFriendCtrl'
import { type InviteFriendData, InviteWord } from './InviteFriendData'

const NAME_SIZE = { friend: 20, inviter: 26 }

/** The invite endpoint tells no looks, so each name has one of these faces, and always the same. */
const FACES = ['fox', 'panda', 'frog', 'koala', 'owl', 'hamster', 'penguin', 'raccoon', 'rabbit-face', 'bear']

interface Place {
  img_face: Picture
  lbl_level: Label
}

function ShowPlayer({ img_face, lbl_level }: Place, lbl_name: Label, player: InvitedPlayer, size: number): void {
  const name = player.nick_name || GetDefaultName()
  // The face follows from the name alone. "Ann" gives 65 + 110 + 110 = 285, and 285 % 10 = 5 picks
  // the hamster. Adding, removing or reordering faces would change those that players already
  // know. A player without a name gets the face of the default name.
  const sum = [...name].reduce((total, letter) => total + letter.charCodeAt(0), 0)
  SetIcon(img_face, `res/icon/head/${FACES[sum % FACES.length]}.png`)
  WriteFitted(lbl_name, name, size)
  // A player whose level isn't known shows a bare "Lv.".
  lbl_level.text = `Lv.${player.level ?? ''}`
}

export interface EnMyInviteInfoView extends EnMyInviteInfoViewScene {}
/** The friends that the player has invited, and the places that wait for more. */
export class EnMyInviteInfoView extends H5BaseView {
  constructor(
    private readonly ctrl: InviteFriendCtrl,
    protected readonly data: InviteFriendData,
    scene_name = 'EnMyInviteInfoView',
  ) {
    super(scene_name)
  }

  override InitEvent(): void {
    this.Listen(BaseEventType.REFILLED, this.OnDisplay)
  }

  override OnDisplay(): void {
    this.ctrl.GetInviteFriendList()
    this.ctrl.GetInviteFriendCountInfo()
    // Set before UpdateView assigns the items, so that the cells are drawn by this handler from
    // the first display on.
    this.list_friend.render = new Handler(this, this.UpdateListItem)
    this.UpdateView()
  }

  UpdateView(): void {
    this.list_friend.items = this.data.GetShownFriends()
    this.lbl_success_num.text = this.data.GetWords(InviteWord.EffectiveCount, this.data.GetEffectiveInviteNum())
  }

  private UpdateListItem(cell: EnMyInviteInfoViewListFriendCell<InvitedPlayer | null>): void {
    // GetShownFriends pads the list with null: with 2 friends, the third and later places arrive
    // here empty.
    const friend = cell.item
    cell.img_head.visible = !!friend
    cell.img_empty.visible = !friend
    // Overseas there is no code to hand out, so an empty place there doesn't offer to add a
    // friend.
    cell.img_add.visible = !friend && !GameUtil.IsENPlatform()
    cell.img_add.on('tap', this.ctrl, this.ctrl.OpenInviteCodeView)
    if (!friend) return
    ShowPlayer(cell, cell.lbl_name, friend, NAME_SIZE.friend)
    // An unknown level counts as 0. With an invite level of 30, a friend of level 30 has the mark
    // and one of level 29 doesn't.
    cell.img_reach.visible = (friend.level ?? 0) >= this.data.GetInviteLevel()
  }
}

export interface MyInviteInfoView extends MyInviteInfoViewScene {}
/** The same below the friend who invited the player. */
export class MyInviteInfoView extends EnMyInviteInfoView {
  constructor(ctrl: InviteFriendCtrl, data: InviteFriendData) {
    super(ctrl, data, 'MyInviteInfoView')
  }

  override InitUI(): void {
    this.lbl_invite_me_title.text = this.data.GetWords(InviteWord.MyInviter)
    this.lbl_my_invite_title.text = this.data.GetWords(InviteWord.MyFriends)
    this.lbl_none.text = this.data.GetWords(InviteWord.NoInviter)
  }

  override UpdateView(): void {
    super.UpdateView()
    // The bond and the inviter's details come in different answers. When check_bind has told of
    // the bond but the list isn't in yet, the head shows with the default name and no level.
    this.img_head_bg.visible = this.data.IsBindFriend()
    this.lbl_none.visible = !this.img_head_bg.visible
    ShowPlayer(this, this.lbl_invite_me_name, this.data.GetInviteMeUserInfo(), NAME_SIZE.inviter)
  }
}
