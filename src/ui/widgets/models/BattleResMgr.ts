import { BattleBloodObj } from '../../../battle/stage/BattleBloodObj'
import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { LogUtil } from '../../../core/logs/LogUtil'
import { ObjectPool, type PoolObject } from '../../../core/ObjectPool'
import { PoolType } from '../../../core/PoolType'
import { Global } from '../../../declarations/Global'
import { Picture } from '../../../engine'
import { hostPage } from '../../../platform/host_page'
import type { SpineModel } from './SpineModel'

/** What the battle borrows besides skeletons. */
export enum BattleObjPoolType {
  Begin = 0,
  Blood = 0,
  BallisticImage = 1,
  StatusImage = 2,
  PoolCount = 3,
}

interface ModelResInfo {
  spine: SpineModel
  /** When it was given back. */
  start_time: number
}

/** Keeps built skeletons by the path of their file, the one used last first. */
export class BattleResMgr {
  private static _Instance: BattleResMgr | null = null
  private readonly obj_pool = {
    [BattleObjPoolType.Blood]: new ObjectPool(PoolType.Blood, BattleBloodObj),
    [BattleObjPoolType.BallisticImage]: new ObjectPool(PoolType.BallisticImage, Picture),
    [BattleObjPoolType.StatusImage]: new ObjectPool(PoolType.StatusImage, Picture),
  }
  private readonly spine_pool = new Map<string, ModelResInfo[]>()
  private readonly spine_loading_list = new Map<string, number>()
  /** For developers: how often skeletons of a path came back, and how often they left the pool. */
  private readonly cache_list = new Map<string, { add: number; deleate: number }>()

  static GetInstance(): BattleResMgr {
    BattleResMgr._Instance ??= new BattleResMgr()
    return BattleResMgr._Instance
  }

  GetBloodObj(): BattleBloodObj {
    return this.obj_pool[BattleObjPoolType.Blood].RentObject()!
  }

  GetBallisticImage(): Picture {
    return this.obj_pool[BattleObjPoolType.BallisticImage].RentObject()!
  }

  GetStatusImage(): Picture {
    return this.obj_pool[BattleObjPoolType.StatusImage].RentObject()!
  }

  GiveBackPoolObj(type: keyof BattleResMgr['obj_pool'], obj: PoolObject | null): void {
    this.obj_pool[type]?.GiveBackObject(obj?.pool_obj_id)
  }

  GetSpineModel(name: string): SpineModel | null {
    const spine = this.spine_pool.get(name)?.pop()?.spine
    if (!spine || spine.destroyed) return null
    this.Count(name).deleate++
    spine.visible = true
    return spine
  }

  /** Takes a skeleton whose user is done with it. One that lies here already isn't lent twice. */
  GiveBackSpineObj(name: string, obj: SpineModel | null): void {
    if (!obj || obj.destroyed) return
    const idle = this.spine_pool.get(name) ?? []
    if (idle.some(({ spine }) => spine === obj)) return
    obj.reset()
    this.spine_pool.set(name, idle)
    idle.push({ spine: obj, start_time: Date.now() })
    this.Count(name).add++
  }

  SpineLoadCache(name: string): void {
    this.spine_loading_list.set(name, (this.spine_loading_list.get(name) ?? 0) + 1)
  }

  SpineLoadUnCache(name: string): void {
    const count = this.spine_loading_list.get(name) ?? 0
    if (count > 0) this.spine_loading_list.set(name, count - 1)
  }

  /** On test platforms skeletons that nobody wanted for their cache time go; elsewhere they stay for the whole run. */
  Update(): void {
    if (!Global.IsTestPlatform) return
    const now = Date.now()
    for (const [name, idle] of this.spine_pool) {
      if (this.spine_loading_list.get(name) !== 0) continue
      const limit = GetCacheTime(name) * 1000
      for (let index = idle.length - 1; index >= 0; index--) {
        const { spine, start_time } = idle[index]!
        if (now - start_time <= limit) continue
        LogUtil.Debug(`Cache时间到,删除模型 : ${name} index : ${index}`)
        idle.splice(index, 1)
        spine.Release()
        this.Count(name).deleate++
      }
    }
    const counts = hostPage._CUSTOMDATA
    if (counts) counts.Spine = [...this.spine_pool.values()].reduce((sum, idle) => sum + idle.length, 0)
  }

  PrintCache(): void {
    console.log(Object.fromEntries([...this.cache_list].filter(([, { add, deleate }]) => add !== deleate)))
  }

  private Count(name: string): { add: number; deleate: number } {
    const count = this.cache_list.get(name) ?? { add: 0, deleate: 0 }
    this.cache_list.set(name, count)
    return count
  }
}

/** How many seconds a skeleton may lie idle. */
function GetCacheTime(path: string): number {
  const config = JsonConfigManager.GetInstance().GetPreLoadConfigJson('config_spine')
  const paths: Partial<Record<string, number>> = config?.path ?? {}
  const folder = Object.entries(config?.dir ?? {}).find(([name]) => path.includes(name))
  return paths[path] || (folder?.[1] ?? config?.default ?? 0)
}
