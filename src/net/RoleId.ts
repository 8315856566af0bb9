import type { Protocal } from './Protocal'

/** Who a role is across all servers. A plain value: whoever keeps one keeps a copy. */
export class RoleId {
  platform_id = -1
  server_id = -1
  role_id = 0

  toString(): string {
    return this.GetKey()
  }

  CopyRoleData(role_id: RoleId | null | undefined): void {
    if (role_id) this.SetRoleData(role_id.platform_id, role_id.server_id, role_id.role_id)
  }

  Clone(): RoleId {
    const clone = new RoleId()
    clone.CopyRoleData(this)
    return clone
  }

  SetRoleData(platform_id: number, server_id: number, role_id: number): void {
    this.platform_id = platform_id
    this.server_id = server_id
    this.role_id = role_id
  }

  ReadFromProtocal(protocal: Protocal): this {
    this.SetRoleData(...protocal.ReadFMT('hhi'))
    return this
  }

  WriteToProtocal(protocal: Protocal): void {
    protocal.WriteFMT('hhi', [this.platform_id, this.server_id, this.role_id])
  }

  /** The web backend names a role by its number alone. */
  ReadFromPhp(id: number): void {
    this.SetRoleData(0, 0, id)
  }

  /** The key of maps of roles and of a role's storage. */
  GetKey(): string {
    return `${this.platform_id}|${this.server_id}|${this.role_id}`
  }

  Equal(user_id: RoleId | null | undefined): boolean {
    return user_id?.GetKey() === this.GetKey()
  }

  IsInvalid(): boolean {
    return this.role_id <= 0
  }

  GetPlatformId(): number {
    return this.platform_id
  }

  GetServerId(): number {
    return this.server_id
  }

  GetRoleId(): number {
    return this.role_id
  }

  IsPserverIdInvalid(): boolean {
    return this.platform_id < 0 || this.server_id < 0
  }
}
