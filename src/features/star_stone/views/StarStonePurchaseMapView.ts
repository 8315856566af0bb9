/*
 * Shows one star map large and, below it, a shelf of cells for the maps that can be bought. InitUI
 * builds the cells once from the map config, and InitEvent then wires taps on those cells, so it
 * must run second. Tapping a cell's ground stores that map's id and calls UpdateView, which fills
 * the preview and refreshes the owned and selected state of each cell. Buying goes out through the
 * controller and doesn't touch the selection.
 */
import type {
  StarStonePurchaseMapViewMapAttrListCell,
  StarStonePurchaseMapViewScene,
} from '../../../../generated/scenes'
import { GetHoleKinds, type HoleKind, type StarMapConfig } from '../../../declarations/features/star_maps'
import { ExtraAttrType, FIRST_MAP_ID, StarWord } from '../../../declarations/features/star_stones'
import { Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteFitted } from '../../../ui/layout/FitText'
import { ShowStock } from '../../../ui/widgets/CostLine'
import type { StarStoneCtrl } from '../StarStoneCtrl'
import type { StarStoneData } from '../StarStoneData'
import { MapBuyItem, MapKindItem } from '../widgets/MapShelf'
import { StarChart } from '../widgets/StarChart'
import {
  AttrValue,
  CanPay,
  ExtraText,
  MapTip,
  OpenMapHelp,
  Say,
  ShowAttrCell,
  ShowKinds,
  Word,
} from '../widgets/screen_parts'

export interface StarStonePurchaseMapView extends StarStonePurchaseMapViewScene {}

/** The star maps on offer, by quality, below a view of the chosen one. */
export class StarStonePurchaseMapView extends H5BaseView {
  /**
   * Holds a star_map_id, not a position in cells. If the config has no map with this id,
   * UpdateView leaves the preview as it was.
   */
  private select_map_index = 0
  private chart!: StarChart
  private cells: MapBuyItem[] = []

  constructor(
    private readonly ctrl: StarStoneCtrl,
    private readonly data: StarStoneData,
  ) {
    super('StarStonePurchaseMapView')
  }

  override InitUI(): void {
    const maps = [...this.data.GetStarMapConfig().values()].filter(map => map.star_map_id !== FIRST_MAP_ID)
    this.cells = maps.map(map => new MapBuyItem(map))
    // Sorting before building the Set gives each quality once, in ascending order: qualities 3, 1,
    // 3 become 1, 3, so two MapKindItems are added. Cells of one quality keep the config's order.
    for (const quality of new Set(maps.map(map => map.quality).sort((a, b) => a - b))) {
      const alike = this.cells.filter(cell => cell.map.quality === quality)
      this.vbox.add(new MapKindItem(quality, alike))
    }
    this.chart = new StarChart(this.img_map_bg)
    ShowStock(this.item_consume, this.data.GetBasicConfig('buy_map_consume_item_id') ?? 0)
    this.map_attr_list.render = new Handler(this, this.ShowHoleKind)
  }

  override InitEvent(): void {
    this.Tap(this.btn_tip, () => OpenMapHelp(this.data.GetStarMapConfigByMapId(this.select_map_index)))
    for (const { ground, btn_buy, map } of this.cells) {
      this.Tap(ground, () => this.Select(map))
      this.Tap(btn_buy, () => this.Buy(map))
    }
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  UpdateView(): void {
    const { data, select_map_index } = this
    const chosen = data.GetStarMapConfigByMapId(select_map_index)
    if (chosen) this.ShowMap(chosen)
    // The selected mark compares objects, not ids, so it relies on both config lookups handing out
    // the same record for a map.
    for (const cell of this.cells) cell.UpdateCell(data.GetMapIsPossessById(cell.map.star_map_id), cell.map === chosen)
  }

  private ShowMap(map: StarMapConfig): void {
    // Only a per-level bonus gets the closing word. A map without a bonus yields an empty text,
    // which also hides the label at the end of this method.
    const after = map.extra_attr_type === ExtraAttrType.PerLevel ? Word(StarWord.AfterExtra) : ''
    const extra = map.extra_attr_type === ExtraAttrType.None ? '' : Word(StarWord.BeforeExtra) + ExtraText(map) + after
    // All its lines shine, as they will when it is full.
    this.chart.Show(map, Array(map.hole_list.length).fill(1))
    ShowKinds(this.map_attr_list, GetHoleKinds(map))
    WriteFitted(this.lab_map_name, Word(StarWord.BeforeMapName) + map.name, 26)
    WriteFitted(this.lab_extra_attr, extra, 22)
    WriteFitted(this.lab_tip, MapTip(map), 20)
    this.lab_extra_attr.visible = !!extra
  }

  /**
   * per_level is a pair of attribute type and value: the type goes to ShowAttrCell by itself, and
   * both are spread into AttrValue for the text.
   */
  private ShowHoleKind(cell: StarStonePurchaseMapViewMapAttrListCell<HoleKind>): void {
    const { shape, per_level } = cell.item
    ShowAttrCell(cell, shape, per_level[0], AttrValue(...per_level) + Word(StarWord.PerLevel))
  }

  private Select(map: StarMapConfig): void {
    this.select_map_index = map.star_map_id
    this.UpdateView()
  }

  /**
   * Ownership is tested before the price, so an owned map gets its own message. The request sits
   * in the callback given to OpenBuyView; nothing is sent from here directly.
   */
  private Buy(map: StarMapConfig): void {
    if (this.data.GetMapIsPossessById(map.star_map_id)) Say(StarWord.MapOwned)
    else if (CanPay(StarWord.CannotPay, map.consume_item_id, map.consume_item_num, true))
      this.ctrl.OpenBuyView(map, () => this.ctrl.OnStarMapBuyReq(map.star_map_id))
  }
}
