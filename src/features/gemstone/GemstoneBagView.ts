/*
 * Lists the gems that fit a hole or belong to a suit, worn ones and those in the bag, each with a
 * button to take it off or put it on. SetSubData has to give the request before InitUI draws. Worn
 * gems are wrapped with NONE as their key, and that key is how a cell tells them from gems in the
 * bag. A button only sends a request; the list changes when UpdateView reads the store again.
 */
import type { GemstoneBagViewListGemsCell, GemstoneBagViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import {
  type AttrPair,
  GemstoneBagViewType,
  GemstoneOptType,
  GemWord,
  NONE,
  type ObjectType,
} from '../../declarations/features/gemstones'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler, type Label, type UiNode } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { FitHeight } from '../../ui/layout/FitHeight'
import { ShowQualityName } from '../../ui/QualityName'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import type { GemstoneCtrl } from './GemstoneCtrl'
import type { GemstoneData } from './GemstoneData'
import { GemstoneItemInfo } from './records'
import { AttrTexts, Word } from './screen_parts'

/** Whose gems the picker lists: those for a hole, or those of a suit. */
export interface GemstoneBagRequest {
  view_type: GemstoneBagViewType
  obj_type: ObjectType
  /**
   * Compared with a gem's `pos_type`, and only for BY_POS_TYPE.
   */
  hole_index: number
  /**
   * Compared for every view type other than BY_POS_TYPE.
   */
  suit_id: number
}

/** A caption stands above the foot of its button. */
const FOOT = 4

function ShowAttr(name_label: Label, value_label: Label, word: GemWord, attr: AttrPair | []): void {
  const [name, value] = AttrTexts(attr)
  // An empty name is written as it is, so the word does not stand around nothing.
  SetLabelString(name_label, name && Word(word, name))
  SetLabelString(value_label, value)
}

export interface GemstoneBagView extends GemstoneBagViewScene {}
/** Gems to put on or take off, the worn ones first. */
export class GemstoneBagView extends H5BaseView {
  private request!: GemstoneBagRequest

  constructor(
    private readonly ctrl: GemstoneCtrl,
    private readonly data: GemstoneData,
  ) {
    super('GemstoneBagView')
  }

  SetSubData(request: GemstoneBagRequest): void {
    this.request = request
  }

  /** For the guide: the first gem. */
  get next_btn(): UiNode | undefined {
    // Undefined while the list has no first cell.
    return this.list_gems.cellAt(0)?.btn_equip
  }

  override InitUI(): void {
    SetLabelString(this.lb_empty, Word(GemWord.NoGems))
    this.list_gems.render = new Handler(this, this.UpdateGemstoneCell)
    this.UpdateView()
  }

  UpdateView(): void {
    const { view_type, obj_type, hole_index, suit_id } = this.request
    const worn = this.data.GetObjGemstoneList(obj_type).map(item_info => new GemstoneItemInfo(NONE, item_info))
    // A gem without a config yields undefined, which equals no hole or suit number, so it is left
    // out. This is what lets the cells take the config for granted.
    this.list_gems.items = [...worn, ...this.data.GetGemstoneBagList()].filter(gem => {
      const config = gem.GetGemstoneConfig()
      return view_type === GemstoneBagViewType.BY_POS_TYPE
        ? config?.pos_type === hole_index
        : config?.suit_id === suit_id
    })
    this.box_empty.visible = !this.list_gems.items.length
    // Comes after the items are set, since the height follows from the length of the list.
    FitHeight(this, this.list_gems, this.list_gems.length)
  }

  private UpdateGemstoneCell(cell: GemstoneBagViewListGemsCell<GemstoneItemInfo>): void {
    const gem = cell.item
    const { item_info, item_key } = gem
    const config = gem.GetGemstoneConfig()!
    const { pos_type, star } = config
    const { obj_type } = this.request
    const is_worn = item_key === NONE
    PublicClass.GridPoolManager.GetInstance()
      .ShowItem(this, cell.item_wid, item_info)
      ?.bindClickEvent(() => this.ctrl.OpenGemstoneInfoView(obj_type, pos_type, item_info, item_key))
    ShowQualityName(cell.lb_name, config.quality, 24, config.name)
    // Stars count from 1 and the table from 0: a gem of three stars reads entry 2.
    ShowAttr(
      cell.lb_attr_name1,
      cell.lb_attr_val1,
      GemWord.BaseAttrName,
      this.data.GetGemstoneBaseAttr(pos_type, star - 1),
    )
    // Of the random attributes only the first has room in a cell.
    ShowAttr(
      cell.lb_attr_name2,
      cell.lb_attr_val2,
      GemWord.RandAttrName,
      GemstoneItemInfo.GetGemStoneRandAttr(0, item_info),
    )
    cell.sp_equip.visible = is_worn
    cell.btn_equip.skin = `rsl_img/btn1-${is_worn ? 3 : 2}_s.png`
    SetButtonTextIcon(cell.btn_equip, is_worn ? Caption.TakeOff : Caption.Inset, 0, -FOOT)
    // Cells are drawn repeatedly, so the previous handler is removed first; otherwise one tap
    // would send several requests. The hole comes from the gem's own `pos_type`, because a list by
    // suit can mix holes and its request may carry NONE as the hole.
    cell.btn_equip.off('tap', this).on('tap', this, () => {
      if (is_worn) this.ctrl.CSGemstoneOperateReq(GemstoneOptType.OT_TAKE_OFF_GEMSTONE, obj_type, pos_type)
      else this.ctrl.CSGemstoneOperateReq(GemstoneOptType.OT_PUT_ON_GEMSTONE, obj_type, pos_type, item_key)
    })
  }
}
