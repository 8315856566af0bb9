import { JsonConfigManager } from '../../core/JsonConfigManager'
import { Lan } from '../../core/text/Language'
import {
  type BindInfo,
  type InviteAnswers,
  type InvitedPlayer,
  InviteRewardStatus,
} from '../../declarations/features/invites'
import { PublicClass } from '../../declarations/PublicClass'
import { assign } from '../../engine'
import { StructSize } from '../../net/StructSize'

/** The texts of the table, by what they say. */
export enum InviteWord {
  TierNeeds = 1,
  TierClaimed = 2,
  ShareTask = 5,
  CloseHint = 6,
  BoundElsewhere = 7,
  TierUnreached = 8,
  TooYoungToInvite = 9,
  MyCode = 10,
  MyCodeHint = 11,
  MyCodeTitle = 12,
  Copied = 13,
  InputHint = 14,
  OwnCode = 15,
  InputPrompt = 16,
  InvitedBy = 17,
  InputTitle = 18,
  MyInvitesTitle = 19,
  MyInviter = 20,
  MyFriends = 21,
  NoInviter = 22,
  EffectiveCount = 23,
  WrongLength = 24,
  BindFailed = 25,
  Shared = 26,
  AlreadyBound = 28,
}

const { RS_UNREACH, RS_CAN_GET, RS_ALREADY_GET } = InviteRewardStatus

const FirstState = () => ({
  daily_share_status: RS_UNREACH,
  gift_statuses: [] as InviteRewardStatus[],
  counts: {} as InviteAnswers['invite_statis'],
  my_code: '',
  inviter: {} as InvitedPlayer,
  friends: [] as InvitedPlayer[],
  is_bound: false,
  bind_info: {} as BindInfo,
})

/** Whom the role has invited and who invited it, as the web backend tells, and the rewards, as the game server does. */
export class InviteFriendData {
  private state = FirstState()

  ResetData(): void {
    this.state = FirstState()
  }

  GetConfig() {
    return JsonConfigManager.GetInstance().GetJson('config_invite_friend')
  }

  GetWords(word: InviteWord, ...values: unknown[]): string {
    return Lan(this.GetConfig()?.words[word] ?? '', ...values)
  }

  /** Below it a role enters a friend's code; from it on the role counts for that friend and invites others. */
  GetInviteLevel(): number {
    return this.GetConfig()?.invite_level ?? 0
  }

  IsBelowInviteLevel(): boolean {
    return PublicClass.MainRoleInfo.GetInstance().GetLevel() < this.GetInviteLevel()
  }

  SetDailyShareInfo(daily_status: InviteRewardStatus): void {
    this.state.daily_share_status = daily_status
  }

  GetDailyShareStatus(): InviteRewardStatus {
    return this.state.daily_share_status
  }

  SetInvitationGiftInfo(status_list: InviteRewardStatus[]): void {
    this.state.gift_statuses = status_list
  }

  GetInvitationGiftStatus(index: number): InviteRewardStatus {
    return this.state.gift_statuses[index] ?? RS_UNREACH
  }

  /** Overseas the web backend has a say too: it lists what is claimed, and its count must have reached the need. */
  GetEnInvitationGiftStatus(index: number, needed: number): InviteRewardStatus {
    if (this.state.counts.get_gift_info?.includes(index)) return RS_ALREADY_GET
    const status = this.GetInvitationGiftStatus(index)
    return status === RS_CAN_GET && this.GetEffectiveInviteNum() < needed ? RS_UNREACH : status
  }

  SetInviteFriendCountInfo(counts: InviteAnswers['invite_statis']): void {
    this.state.counts = counts
  }

  GetInviteFriendTotalNum(): number {
    return this.state.counts.invite_count ?? 0
  }

  /** Friends who have played long enough to count. */
  GetEffectiveInviteNum(): number {
    return this.state.counts.invite_level_info?.over_20 ?? 0
  }

  SetMyInviteCode(code: string): void {
    this.state.my_code = code
  }

  GetMyInviteCode(): string {
    return this.state.my_code
  }

  SetInviteFriendList(inviter: InvitedPlayer, friends: InvitedPlayer[]): void {
    assign(this.state, { inviter, friends })
    this.state.is_bound ||= !!inviter.role_id
  }

  GetInviteMeUserInfo(): InvitedPlayer {
    return this.state.inviter
  }

  /** The latest friends, and null for each place that is still empty. */
  GetShownFriends(): (InvitedPlayer | null)[] {
    const length = StructSize.MAX_INVITE_FRIEND_SHOW_NUM
    const latest = this.state.friends.slice(-length)
    return Array.from({ length }, (_, place) => latest[place] ?? null)
  }

  /** No later answer takes a bond back. */
  SetInviteFriendBindInfo(is_bind: boolean, bind_info: BindInfo): void {
    this.state.bind_info = bind_info
    this.state.is_bound ||= is_bind || !!bind_info.code_role_id
  }

  IsBindFriend(): boolean {
    return this.state.is_bound
  }

  GetInviteFriendBindInfo(): BindInfo {
    return this.state.bind_info
  }

  /** Why a typed code can't be bound, as far as the client can tell. */
  GetCodeRefusal(code: string): InviteWord | undefined {
    const { my_code } = this.state
    if (my_code && code.length !== my_code.length) return InviteWord.WrongLength
    if (code === my_code) return InviteWord.OwnCode
    return this.IsBelowInviteLevel() ? undefined : InviteWord.InputHint
  }
}
