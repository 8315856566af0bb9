import { PublicClass } from '../declarations/PublicClass'

/** What outlives a reconnect, but not another role: that one begins anew. */
export class OfRole<T> {
  private role_key = ''
  private value: T

  constructor(private readonly Begin: () => T) {
    this.value = Begin()
  }

  Get(): T {
    const role_id = PublicClass.MainRoleInfo.GetInstance().GetMainRoleId()
    const role_key = role_id.GetKey()
    // Nobody plays while a login is under way.
    if (role_id.role_id > 0 && role_key !== this.role_key) {
      this.role_key = role_key
      this.value = this.Begin()
    }
    return this.value
  }
}
