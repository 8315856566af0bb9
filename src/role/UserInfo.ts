import { Channel } from '../declarations/channels'
import { PublicClass } from '../declarations/PublicClass'
import { assign } from '../engine'
import type { RoleId } from '../net/RoleId'

export interface ListedRole {
  role_id: RoleId
  role_name: string
  avatar: number
  professional: number
  level: number
}

/** What a new login starts from. */
const fresh = () => ({
  /** The account's roles on the chosen server. */
  role_list: [] as ListedRole[],
  /** Which of them logs in. */
  role_enter_index: 0,
  server_fcm: 0,
  login_time: 0,
  session_key: '',
  /** The chosen server; 0: none yet. */
  server_id: 0,
  platform_id: 0,
  /** The account name. */
  platform_name: 'lumaplay',
  platform_session_key: '',
  platform_login_time: 0,
  platform_fcm: 0,
  scene_id: 0,
  scene_key: 0,
  last_scene_id: 0,
  game_server: {} as { host_name?: string; host_port?: number },
  /** The login connection goes on as the game connection. */
  is_new_gateway: false,
  is_login_globalserver: false,
  is_login_gameserver: false,
  /** Where the role entered the scene. */
  detail_role_info: {} as { scene_id?: number; obj_id?: number; pos_x?: number; pos_y?: number },
  is_get_detail_info: false,
  GlobalSetUserInfoFlag: false,
  MergeInfo: { is_merge_server: false, is_end_merger: false },
})

/** Stands for the platform's name while no server is chosen. */
export const NO_PLATFORM: string = Channel.Internal

/** Who plays, and where: account, server, session. */
export const UserInfo = {
  ...fresh(),
  /** The chosen server's platform name. */
  plat_name: NO_PLATFORM,
  /** The server number that players see. */
  show_server_id: undefined as number | undefined,

  /** There is one identity; the reset reaches it the way it reaches every class. */
  GetInstance(): { ResetData(): void } {
    return UserInfo
  },

  ResetData(): void {
    Object.assign(UserInfo, fresh())
  },

  AddRole(role_id: RoleId, role_name: string, avatar: number, professional: number, level: number): void {
    if (UserInfo.role_list.some(role => role.role_id.role_id === role_id.role_id)) return
    UserInfo.role_list.push({ role_id, role_name, avatar, professional, level })
  },

  ClearUserList(): void {
    UserInfo.role_list = []
  },

  SetLoginTime(time: number): void {
    UserInfo.login_time = time
  },

  GetLoginTime(): number {
    return UserInfo.login_time
  },

  SetSessionKey(key: string): void {
    UserInfo.session_key = key
  },

  GetSessionKey(): string {
    return UserInfo.session_key
  },

  SetSceneInfo(scene_id: number, scene_key: number, last_scene_id: number): void {
    assign(UserInfo, { scene_id, scene_key, last_scene_id })
  },

  SetGameServerInfo(host_name: string, host_port: number, is_new_gateway: boolean): void {
    UserInfo.game_server = { host_name, host_port }
    UserInfo.is_new_gateway = is_new_gateway
  },

  SetServerId(platform_id: number, server_id: number, show_server_id: number, plat_name: string): void {
    assign(UserInfo, { platform_id, server_id, show_server_id, plat_name })
  },

  /** Makes a listed role the one that plays. */
  SetNowRole(role_id: RoleId): void {
    const role = UserInfo.role_list.find(listed => listed.role_id.Equal(role_id))
    if (!role) throw new Error('try to set now role to a unexist role!')
    const main = PublicClass.MainRoleInfo.GetInstance()
    main.SetMainRoleId(role.role_id)
    main.SetMainRoleName(role.role_name)
    main.SetMainRoleLevel(role.level)
  },
}
