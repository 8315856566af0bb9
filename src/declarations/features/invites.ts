/** Of a gift for invitations, or of the day's share. */
export enum InviteRewardStatus {
  RS_UNREACH = 0,
  RS_CAN_GET = 1,
  RS_ALREADY_GET = 2,
}

export const DAILY_SHARE = 0

/** A player as the invite endpoint lists one. */
export interface InvitedPlayer {
  role_id?: number
  nick_name?: string
  level?: number
}

export interface BindInfo {
  code_role_id?: number
  code_role_name?: string
}

/** What the invite endpoint's success holds, by the action that was asked for. */
export interface InviteAnswers {
  get_code: { code?: string }
  invite_statis: { invite_count?: number; invite_level_info?: { over_20?: number }; get_gift_info?: number[] }
  invite_list: { invite_me?: InvitedPlayer; list?: InvitedPlayer[] }
  bind_code: BindInfo
  check_bind: { is_bind?: boolean; code_info?: BindInfo }
  get_gift: object
}
export type InviteAction = keyof InviteAnswers

export interface InviteReply<Action extends InviteAction> {
  msg?: string
  data?: InviteAnswers[Action]
  alread_bind?: boolean
}

export const SUCCESS = 'success'
export const ALREADY_BOUND = 'alread_bind'
