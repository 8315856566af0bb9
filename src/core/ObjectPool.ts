/*
 * Lends objects by id and takes them back, so that callers reuse them instead of constructing new
 * ones. Two maps share the same ids: one holds the living objects, the other says which are idle,
 * and a separate counter follows the idle ones. A valid pool reads its thresholds by type, fills
 * itself at once or over several frames, and registers with the manager, whose Update drives the
 * timed shrinking. Lent objects are not destroyed by shrinking, so a pool can stay larger than its
 * thresholds while much is in use.
 */
import { PlatformSDK } from '../platform/platform_sdk'
import { LogUtil } from './logs/LogUtil'
import { _PoolConfig, _PoolConfig_2, PoolType } from './PoolType'

/** What a pool may call on its objects, each when it exists. */
export interface PoolObject {
  /**
   * Set by the pool on creation and cleared on destruction; the borrower hands it to
   * GiveBackObject.
   */
  pool_obj_id?: number | null
  /**
   * Read before each of the two destroy calls, so an object that its own Destroy has already
   * marked is not destroyed again.
   */
  readonly destroyed?: boolean
  removeSelf?(): unknown
  /** Return to the idle look and values. */
  Reset?(): void
  Destroy?(): void
  destroy?(children?: boolean): void
}

/** Keeps objects of one class for reuse: lends idle ones, makes new ones, destroys idle ones when too many gather. */
export class ObjectPool<T extends PoolObject> {
  /**
   * Index in the manager's list, or -1 for a pool that was not registered.
   */
  pool_id = -1
  private readonly m_obj_map = new Map<number, T>()
  /** True while idle, false while lent; in ascending id order, because ids only grow. */
  private readonly m_idle_key_map = new Map<number, boolean>()
  /**
   * Must change together with the flags in m_idle_key_map, because lending and shrinking trust it
   * without counting.
   */
  private m_idle_key_cur_count = 0
  private m_max_obj_id = 0
  private m_retain_threshold = 0
  private m_shrink_threshold = 0
  private m_shrink_check_time = 0
  private m_next_shrink_interval = 0
  private m_inited = false
  private readonly m_valid: boolean

  constructor(
    private readonly m_pool_type: PoolType,
    private readonly m_obj_class: new (argument?: never) => T,
    private readonly m_constructor_args?: unknown,
    m_delay_create_flag = false,
  ) {
    this.m_valid = m_pool_type >= PoolType.PT_GRID && m_pool_type < PoolType.PT_COUNT
    if (!this.m_valid) {
      LogUtil.Error(`ObjectPool:池类型错误[${m_pool_type}]!`)
      return
    }
    // The thresholds must be known before the pool is filled: with a retain threshold of 0 the
    // filling loop would make nothing.
    this.Init()
    if (!m_delay_create_flag) this.InitIdleObjects()
    ObjectPoolManager.GetInstance().AddObjectPoolToUpdateList(this)
  }

  /** An object now lent to the caller; a pool without a valid type lends nothing. */
  RentObject(): T | null {
    if (!this.m_valid) return null
    // A new object is counted as idle first, so both paths can share the same step from idle to
    // lent below.
    const id = this.LowestIdleId() ?? this.CreateOneObject()
    this.m_idle_key_map.set(id, false)
    this.m_idle_key_cur_count--
    return this.m_obj_map.get(id)!
  }

  GiveBackObject(pool_obj_id: number | null | undefined, force_check = false): void {
    // Ignores a missing id, an id that is not in the pool and an object that is idle already; a
    // second give-back would otherwise raise the idle count twice.
    if (!pool_obj_id || this.m_idle_key_map.get(pool_obj_id) !== false) return
    const object = this.m_obj_map.get(pool_obj_id)!
    object.removeSelf?.()
    object.Reset?.()
    this.m_idle_key_map.set(pool_obj_id, true)
    this.m_idle_key_cur_count++
    // With a period above 0 the check is left to Update, unless the caller forces it; without one,
    // each accepted give-back checks the pool.
    if (force_check || !(this.m_shrink_check_time > 0)) this.CheckPool()
  }

  Update(elapse_time: number): void {
    if (!this.m_inited) this.DelayInitIdleObjects()
    this.AutoShrink(elapse_time)
  }

  CheckPool(): void {
    if (this.CanShrink()) this.Shrink()
  }

  CanShrink(): boolean {
    return this.m_idle_key_cur_count > this.m_shrink_threshold
  }

  Shrink(): void {
    // Stops at half the threshold rather than just below it, so the next few give-backs do not
    // trigger another shrink. A threshold of 24 with 25 idle leaves 12.
    const limit = Math.floor(this.m_shrink_threshold / 2)
    this.DestroyIdle(() => this.m_idle_key_cur_count <= limit || this.m_obj_map.size <= this.m_retain_threshold)
  }

  ShrinkToMinPool(): void {
    // DestroyIdle tests its condition after a destruction, so this guard keeps a pool that is
    // small enough from losing one more.
    if (this.m_idle_key_cur_count <= this.m_retain_threshold) return
    this.DestroyIdle(() => this.m_idle_key_cur_count <= this.m_retain_threshold)
  }

  GetPoolType(): PoolType {
    return this.m_pool_type
  }

  GetPoolObjectCount(): number {
    return this.m_obj_map.size
  }

  GetPoolIdelObjectCoun(): number {
    return this.m_idle_key_cur_count
  }

  private Init(): void {
    const config = (PlatformSDK.onMiniGame ? _PoolConfig_2 : _PoolConfig)[this.m_pool_type]
    if (!config) return
    const [retain, shrink, period] = config
    this.m_retain_threshold = Math.max(retain, 1)
    // A configured threshold of 1 or less is replaced by 10.
    this.m_shrink_threshold = shrink <= 1 ? 10 : shrink
    this.m_shrink_check_time = period
    this.m_next_shrink_interval = period
  }

  private InitIdleObjects(): void {
    while (this.m_obj_map.size < this.m_retain_threshold) this.CreateOneObject()
    this.m_inited = true
  }

  /** One object a frame, so that a pool of heavy cells costs no frame. */
  private DelayInitIdleObjects(): void {
    if (this.m_obj_map.size < this.m_retain_threshold) this.CreateOneObject()
    this.m_inited = this.m_obj_map.size >= this.m_retain_threshold
  }

  private AutoShrink(elapse_time: number): void {
    if (!this.m_inited || !(this.m_shrink_check_time > 0)) return
    this.m_next_shrink_interval -= elapse_time
    if (this.m_next_shrink_interval > 0) return
    this.CheckPool()
    // Starts a full period again; time beyond the due moment is not carried over.
    this.m_next_shrink_interval = this.m_shrink_check_time
  }

  private LowestIdleId(): number | null {
    // Setting an existing key keeps its place in a Map, so the first idle entry has the lowest id
    // even after many loans.
    if (this.m_idle_key_cur_count > 0) for (const [id, idle] of this.m_idle_key_map) if (idle) return id
    return null
  }

  private CreateOneObject(): number {
    const object = new this.m_obj_class(this.m_constructor_args as never)
    // Ids start at 1, which lets GiveBackObject treat 0 as no id.
    const id = ++this.m_max_obj_id
    object.pool_obj_id = id
    this.m_obj_map.set(id, object)
    this.m_idle_key_map.set(id, true)
    this.m_idle_key_cur_count++
    return id
  }

  private DestroyIdle(enough: () => boolean): void {
    // A Map may lose the current entry during iteration without skipping others, so objects can be
    // destroyed on the way, lowest id first.
    for (const [id, idle] of this.m_idle_key_map) {
      if (!idle) continue
      this.DestroyObject(id)
      if (enough()) return
    }
  }

  private DestroyObject(id: number): void {
    const object = this.m_obj_map.get(id)!
    object.pool_obj_id = null
    if (!object.destroyed) object.Destroy?.()
    if (!object.destroyed) object.destroy?.(true)
    this.m_obj_map.delete(id)
    this.m_idle_key_map.delete(id)
    this.m_idle_key_cur_count--
  }
}

/** Knows every pool and gives each its step a frame. */
export class ObjectPoolManager {
  private static _Instance: ObjectPoolManager | null = null
  private readonly pools: ObjectPool<PoolObject>[] = []

  static GetInstance(): ObjectPoolManager {
    ObjectPoolManager._Instance ??= new ObjectPoolManager()
    return ObjectPoolManager._Instance
  }

  AddObjectPoolToUpdateList<T extends PoolObject>(pool: ObjectPool<T>): void {
    // push returns the new length, so one less is the pool's index.
    pool.pool_id = this.pools.push(pool as unknown as ObjectPool<PoolObject>) - 1
  }

  Update(elapse_time: number): void {
    for (const pool of this.pools) pool.Update(elapse_time)
  }

  Log(): void {
    for (const pool of this.pools) {
      const sizes = ['当前容量:', pool.GetPoolObjectCount(), '空闲:', pool.GetPoolIdelObjectCoun()]
      LogUtil.Debug('\n池类型:', pool.GetPoolType(), ...sizes)
    }
  }
}
