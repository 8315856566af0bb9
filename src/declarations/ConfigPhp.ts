/**
 * Scripts of the web backend. Those below "api/" stand behind the deployment's backend address, those below
 * "gametool/" behind the chosen server's web address.
 */
export const ConfigPhp = {
  SelectServer: 'api/select_server.php',
  DeviceInfo: 'api/client_lost_rate.php',
  PlayerRegisterStatis: 'gametool/gameapi/register_statis.php',
  GiftSite: 'gametool/gameapi/use_card.php',
  MailList: 'gametool/gameapi/present.php',
  GetAvatar: 'api/gameapi/get_avatar_url.php',
  InviteFriend: 'api/wb/invite.php',
  WXInviteFriend: 'api/gameapi/invite.php',
  ENInviteFriend: 'api/pd/invite.php',
  WXPush: 'api/gameapi/msg.php',
} as const
