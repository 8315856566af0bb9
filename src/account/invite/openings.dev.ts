import { type Openings, until } from '../../dev/openings'
import { registry } from '../../registry'

export default {
  // The overseas edition never asks for a code by itself.
  InviteCodeView: async () => {
    const invites = registry.InviteFriendCtrl.GetInstance()
    invites.GetInviteFriendCode()
    await until(
      () => invites.GetData().GetMyInviteCode(),
      () => 'No invite code comes',
    )
    invites.OpenInviteCodeView()
  },
} satisfies Openings
