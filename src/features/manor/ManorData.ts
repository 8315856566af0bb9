import { Replace } from '../../core/lists'
import { type ManorGood, ResourceInfoChangeType, TreasurePoolType } from '../../declarations/features/manor'
import type { RewardStatus } from '../../declarations/features/welfare'
import { PublicClass } from '../../declarations/PublicClass'
import type { RoleId } from '../../net/RoleId'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import { FarmData } from './farm/FarmData'
import type { ManorCollectInfo, ManorInfo, ManorSnatchRecord, ManorUserInfo, ManorUserResource } from './records'

/** The carts of one manor. */
export interface ManorUserResourceData {
  manor_level: number
  worker_fatigue: number
  newplayer_count: number
  resource_list: ManorUserResource[]
  /** Set while the entry is out of date. */
  change_type?: ResourceInfoChangeType
}

export interface TreasurePoolInfo {
  type: TreasurePoolType
  status: RewardStatus | typeof UNTOLD
  reward: number
}

const UNTOLD = -1
/** The avatar of a role of whom nothing is known. */
export const NO_AVATAR = 0

const Blank = () => ({
  /** Empty until the server has told it. */
  manor_info: {} as Partial<ManorInfo>,
  /** The one to fight next. */
  manor_boss_layer: 0,
  building_level_list: [] as number[],
  /** Brought home and not claimed yet. */
  collect_reward_list: [] as ManorGood[],
  near_user_list: [] as ManorUserInfo[],
  enemy_user_list: [] as ManorUserInfo[],
  collect_list: [] as ManorCollectInfo[],
  /** None until the server has told it. */
  snatch_record_list: null as ManorSnatchRecord[] | null,
  /** How many of them the player hasn't seen. */
  snatch_record_new: 0,
  pool: { type: TreasurePoolType.TPT_POOL1, status: UNTOLD, reward: 0 } as TreasurePoolInfo,
})

const me = () => PublicClass.MainRoleInfo.GetInstance()
export const IsSelf = (user_id: RoleId | null | undefined): boolean => me().GetMainRoleId().Equal(user_id)

export const GetSelfUserInfo = (): ManorUserInfo => ({
  user_id: me().GetMainRoleId(),
  user_name: me().GetMainRoleNickName(),
  avatar: me().GetMainRoleAvatar(),
  professional: me().GetMainRoleProfessional(),
})

export const NameOrDefault = (user_name: string): string => user_name || MainRoleInfo.GetDefaultRoleNickName()

export interface ManorData extends ReturnType<typeof Blank> {}
/** The own manor, and what has been seen of others. */
export class ManorData extends FarmData {
  private readonly user_resource_list = new Map<string, ManorUserResourceData>()
  /** What was last told of the roles that screens have named. */
  private readonly known_users = new Map<string, Omit<ManorUserInfo, 'user_id'>>()
  /** The own carts as they were before new ones came. */
  private _cache_self_res: ManorUserResourceData | null = null

  constructor() {
    super()
    Object.assign(this, Blank())
  }

  /** The names are only told once, and who comes back after a cut line may still look at their huts. */
  override ResetData(back_to_login = true): void {
    super.ResetData()
    Object.assign(this, Blank())
    this.user_resource_list.clear()
    if (back_to_login) this.known_users.clear()
    this._cache_self_res = null
  }

  IsTold(): boolean {
    return this.manor_info.manor_level !== undefined
  }

  GetSelfManorLevel(): number {
    return this.manor_info.manor_level ?? 0
  }

  GetFreeWorkerNum(): number {
    const { own_worker_num = 0, collecting_worker_num = 0 } = this.manor_info
    return own_worker_num - collecting_worker_num
  }

  GetBuildingLevelList(): readonly number[] {
    return this.building_level_list
  }

  SetBuildingLevel(type: number, level: number): void {
    Replace(this.building_level_list, type, level)
  }

  /** A new contest comes at the end of the list. */
  SetCollectInfoChange(index: number, collect_info: ManorCollectInfo): void {
    if (index === this.collect_list.length) this.collect_list.push(collect_info)
    else Replace(this.collect_list, index, collect_info)
  }

  GetUserResourceData(user_id: RoleId): ManorUserResourceData | undefined {
    return this.user_resource_list.get(user_id.GetKey())
  }

  SetUserResourceList(user_id: RoleId, entry: ManorUserResourceData): void {
    this.user_resource_list.set(user_id.GetKey(), entry)
  }

  SetUserResourceInfoChange(user_id: RoleId, change_type: ResourceInfoChangeType): void {
    const entry = this.GetUserResourceData(user_id)
    if (!entry) return
    entry.change_type = change_type
    if (IsSelf(user_id)) this._cache_self_res = entry
  }

  IsUserResourceDataChange(user_id: RoleId): boolean {
    const entry = this.GetUserResourceData(user_id)
    return !entry || entry.change_type !== undefined
  }

  /** The keys of the own carts that have just come. Told once, and only when their list is there. */
  TakeNewResourceKeys(): number[] {
    const [before, now] = [this._cache_self_res, this.GetUserResourceData(me().GetMainRoleId())]
    if (!before || !now || now === before) return []
    this._cache_self_res = null
    const is_all = before.change_type === ResourceInfoChangeType.RICT_REFRESH_ALL
    if (!is_all && before.change_type !== ResourceInfoChangeType.RICT_REFRESH_ADD) return []
    const kept = before.resource_list.filter(slot => !is_all || slot.collect_speed).map(slot => slot.resource_key)
    return now.resource_list.map(slot => slot.resource_key).filter(key => !kept.includes(key))
  }

  /** From whichever list knows the role, or did before it changed. One that none knew has the default name and no face. */
  GetUserInfo(user_id: RoleId): ManorUserInfo {
    if (IsSelf(user_id)) return GetSelfUserInfo()
    const rivals = this.collect_list.map(info => {
      const is_owner = !IsSelf(info.resource_user_id)
      return {
        user_id: is_owner ? info.resource_user_id : info.rival_user_id,
        user_name: is_owner ? info.resource_user_name : info.rival_user_name,
        avatar: info.rival_avater,
        professional: info.rival_professional,
      }
    })
    const listed = [...this.near_user_list, ...this.enemy_user_list, ...rivals, ...(this.snatch_record_list ?? [])]
    const known = listed.find(user => user.user_id.Equal(user_id))
    if (known) this.known_users.set(user_id.GetKey(), known)
    const { user_name = '', avatar = NO_AVATAR, professional = 0 } = this.known_users.get(user_id.GetKey()) ?? {}
    return { user_id, user_name: NameOrDefault(user_name), avatar, professional }
  }
}
