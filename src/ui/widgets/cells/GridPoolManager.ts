import { EventSystem } from '../../../core/EventSystem'
import { LogUtil } from '../../../core/logs/LogUtil'
import { ObjectPool } from '../../../core/ObjectPool'
import { PoolType } from '../../../core/PoolType'
import { BaseEventType, type GameEvents } from '../../../declarations/events'
import { ItemType } from '../../../declarations/items'
import { GridStyle } from '../../../declarations/presentation'
import { Handler, type UiNode } from '../../../engine'
import { GridObjectBase } from './GridObjectBase'
import { GridObject1, GridObject2, GridObject3, GridObject4, GridObjectEquip, GridObjGemstone } from './GridObjects'
import type { GridItem } from './ItemLook'

/** What only a style can do; all else is on every cell. */
interface OwnClass {
  [GridStyle.GridStyle3]: GridObject3
  [GridStyle.GridStyleEquip]: GridObjectEquip
}
type GridOf<Style> = Style extends keyof OwnClass ? OwnClass[Style] : GridObjectBase

/** Who borrows cells: a view or a dialog. */
interface Borrower {
  scene_name: string
  view_key: string | null
}

type GridClass = new () => GridObjectBase
const PoolOf = (type: PoolType, grid_class: GridClass) => new ObjectPool(type, grid_class, undefined, true)

/** Lends item cells to screens. Whatever a screen hasn't given back returns when it closes. */
export class GridPoolManager {
  private static _Instance: GridPoolManager | null = null
  private readonly m_grid_pool = PoolOf(PoolType.PT_GRID, GridObjectBase)
  private readonly pools: Partial<Record<GridStyle, ObjectPool<GridObjectBase>>> = {
    [GridStyle.GridStyle1]: PoolOf(PoolType.PT_GRID1, GridObject1),
    [GridStyle.GridStyle2]: PoolOf(PoolType.PT_GRID2, GridObject2),
    [GridStyle.GridStyle3]: PoolOf(PoolType.PT_GRID3, GridObject3),
    [GridStyle.GridStyle4]: PoolOf(PoolType.PT_GRID4, GridObject4),
    [GridStyle.GridStyleEquip]: PoolOf(PoolType.PT_GRID_EQUIP, GridObjectEquip),
    [GridStyle.GridStyleGemstone]: PoolOf(PoolType.PT_GRID_GEMSTONE, GridObjGemstone),
  }
  private readonly pool_of = new WeakMap<GridObjectBase, ObjectPool<GridObjectBase>>()
  /** By view key: the cells that the screen has. */
  private readonly m_view_to_obj = new Map<string, Set<GridObjectBase>>()

  static GetInstance(): GridPoolManager {
    GridPoolManager._Instance ??= new GridPoolManager()
    return GridPoolManager._Instance
  }

  constructor() {
    EventSystem.GetInstance().Bind(BaseEventType.VIEW_CLOSE, new Handler(this, this.CheckItemRetByEvent), this)
  }

  /** Gemstones come in their own style whatever was asked. A `child_index` of 0 puts the cell above its siblings. */
  GetGridObject<Style extends GridStyle = GridStyle.GridStyle1>(
    view: Borrower | null | undefined,
    parent_wnd: UiNode | null | undefined,
    item_info?: GridItem | null,
    from_type = GridStyle.GridStyle1 as Style,
    child_index = 0,
  ): GridOf<Style> | null {
    if (!view?.scene_name || !parent_wnd) {
      LogUtil.Info('GetGridObject', 'first param wrong')
      return null
    }
    const pool = this.GetPool(item_info, from_type)
    const grid = pool.RentObject()!
    this.pool_of.set(grid, pool)
    parent_wnd.add(grid, child_index || undefined)
    grid.ChangeItemInfo(item_info)
    this.RecordViewUsedObj(view, grid)
    return grid as GridOf<Style>
  }

  /** Shows one item in a holder, in the cell that stands there already if there is one. No item empties the holder. */
  ShowItem<Style extends GridStyle = GridStyle.GridStyle1>(
    view: Borrower,
    holder: UiNode,
    item_info: GridItem | null | undefined,
    from_type = GridStyle.GridStyle1 as Style,
  ): GridOf<Style> | null {
    return this.ShowItems(view, holder, item_info ? [item_info] : [], from_type)[0] ?? null
  }

  /** Shows just these items in a parent, in the cells that it has already as far as they fit. The caller places them. */
  ShowItems<Style extends GridStyle = GridStyle.GridStyle1>(
    view: Borrower,
    parent: UiNode,
    items: readonly GridItem[],
    from_type = GridStyle.GridStyle1 as Style,
  ): GridOf<Style>[] {
    const old = parent.children.filter(child => child instanceof GridObjectBase)
    const shown = items.flatMap((item_info, index) => {
      const grid = old[index]
      if (!grid || this.pool_of.get(grid) !== this.GetPool(item_info, from_type)) {
        return this.GetGridObject(view, parent, item_info, from_type)!
      }
      grid.ChangeItemInfo(item_info)
      return grid as GridOf<Style>
    })
    const kept = new Set<GridObjectBase>(shown)
    for (const grid of old) if (!kept.has(grid)) this.ReturnGridObject(grid)
    return shown
  }

  ReturnGridObject(obj: GridObjectBase | null | undefined): void {
    if (!obj) {
      LogUtil.Error('GridPoolManager.ReturnGridObject', 'no obj')
      return
    }
    for (const used of this.m_view_to_obj.values()) if (used.delete(obj)) break
    this.pool_of.get(obj)?.GiveBackObject(obj.pool_obj_id)
  }

  private GetPool(item_info: GridItem | null | undefined, from_type: GridStyle): ObjectPool<GridObjectBase> {
    const style = item_info?.type === ItemType.Gemstone ? GridStyle.GridStyleGemstone : from_type
    return this.pools[style] ?? this.m_grid_pool
  }

  private RecordViewUsedObj({ view_key }: Borrower, obj: GridObjectBase): void {
    if (!view_key) {
      LogUtil.Error('GridPoolManager.RecordViewUsedObj', 'no view.view_key')
      return
    }
    const used = this.m_view_to_obj.get(view_key) ?? new Set()
    this.m_view_to_obj.set(view_key, used.add(obj))
  }

  private CheckItemRetByEvent(_event_id: string, [view_key]: GameEvents[BaseEventType.VIEW_CLOSE]): void {
    const used = view_key && this.m_view_to_obj.get(view_key)
    if (!used) return
    this.m_view_to_obj.delete(view_key)
    for (const obj of used) this.ReturnGridObject(obj)
  }
}
