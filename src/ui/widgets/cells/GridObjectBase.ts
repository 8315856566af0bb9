/*
 * Draws one item as a framed icon and passes taps on it to whoever shows it. `ChangeItemInfo`
 * stores the item and has `UpdateAllComps` redraw frame and icon from its configuration; styles
 * override that step to add their own labels and marks. Cells are reused, so `Reset` has to undo
 * what a borrower changed, and `destroy` gives a lent cell back instead of ending it. Taps are
 * bound apart from the item and read it when they are reported, so a new item needs no new
 * binding.
 */
import { SoundManager } from '../../../core/SoundManager'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { type UIFontStyle, UIFontStyleTemp } from '../../../core/text/UIFontStyle'
import { ItemType } from '../../../declarations/items'
import { PublicClass } from '../../../declarations/PublicClass'
import { GridKeyWordsType, inks, outlines } from '../../../declarations/presentation'
import { assign, Button, Label, type NodeEvent, Picture, UiNode } from '../../../engine'
import type { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { UICreater } from '../../base/UICreater'
import { SetIcon } from '../../resources/Icon'
import { CommonInfoDialog2 } from '../../windows/CommonInfoDialog2'
import { CommonInfoDialog3 } from '../items/CommonInfoDialog3'
import { DoubleClickManager } from './DoubleClickManager'
import { GridCtrl } from './GridCtrl'
import { GetItemFrame, GetItemIcon, type GridItem } from './ItemLook'

/**
 * `item_info` is null for an empty cell. `is_double` can be true only where double taps were asked
 * for when binding.
 */
export type GridClick = (grid: GridObjectBase, item_info: GridItem | null, is_double: boolean) => void

export const GRID_BTN_WIDTH = 98
export const GRID_BTN_HEIGHT = 100
export const GRID_BTN_WIDTH_HALF = GRID_BTN_WIDTH / 2
const GRID_BTN_HEIGHT_HALF = GRID_BTN_HEIGHT / 2
const ITEM_ICON_WIDTH = 86
const GRID_SCALE = 1
/** Above the icon. */
const LABEL_DEPTH = 10

export const LAB_WIDTH = 70
const LAB_HEIGHT = 22

/** Entries of the number formats. */
const WORDS: Partial<Record<GridKeyWordsType, number>> = {
  [GridKeyWordsType.Level]: 2,
  [GridKeyWordsType.LevelSmall]: 3,
  [GridKeyWordsType.Num]: 4,
  [GridKeyWordsType.Consume]: 5,
}

/** The numbers on cells. */
export const WhiteLetters = (stroke = outlines.cell): UIFontStyle =>
  UIFontStyleTemp.SetColorSize(inks.onDark, 20).SetStroke(stroke)

/** An item in its frame. Borrow cells from `GridPoolManager`; the styles add numbers and marks. */
export class GridObjectBase extends UiNode {
  private static GRID_KEY = 0
  /**
   * Typed with `declare`, so the class sets no starting value. While it holds an id the cell
   * counts as lent, and `destroy` goes by that.
   */
  declare pool_obj_id: number | null
  protected m_item_info: GridItem | null = null
  /** All parts lie on the frame, so that hiding it hides the cell. */
  protected readonly grid_btn = assign(new Button(), {
    width: GRID_BTN_WIDTH,
    height: GRID_BTN_HEIGHT,
    anchorX: 0.5,
    anchorY: 0.5,
    x: GRID_BTN_WIDTH_HALF,
    y: GRID_BTN_HEIGHT_HALF,
  })
  /**
   * Centred across the frame but 2 higher than its middle: the centre is at y 48, so an icon of 86
   * leaves 6 at either side, 5 above and 9 below.
   */
  protected readonly item_icon = assign(new Picture(), {
    width: ITEM_ICON_WIDTH,
    height: ITEM_ICON_WIDTH,
    anchorX: 0.5,
    anchorY: 0.5,
    x: GRID_BTN_WIDTH_HALF,
    y: GRID_BTN_HEIGHT_HALF - 2,
    depth: 1,
  })

  constructor() {
    super()
    // The counter is shared by all styles, so two cells never get the same number; the first one
    // ends in `_1`.
    this.name = `${this.constructor.name}_${++GridObjectBase.GRID_KEY}`
    this.width = GRID_BTN_WIDTH
    this.height = GRID_BTN_HEIGHT
    this.add(this.grid_btn.add(this.item_icon))
  }

  /** Back to the idle state: nothing that a screen has set stays. */
  Reset(): void {
    // Frame and icon aren't redrawn here; they change with the next `ChangeItemInfo`, which the
    // pool manager calls for each cell it lends.
    this.m_item_info = null
    const { grid_btn } = this
    // A first tap may still be waiting for its time to pass. Left alone, it would call the old
    // screen's call-back with whatever item the cell has by then.
    DoubleClickManager.GetInstance().Forget(grid_btn)
    grid_btn.off('tap')
    assign(grid_btn, { colors: null, gray: false, touch: 'solid' })
    assign<UiNode>(this, { left: null, right: null, top: null, bottom: null, centerX: null, centerY: null })
    assign<UiNode>(this, { width: GRID_BTN_WIDTH, height: GRID_BTN_HEIGHT, anchorX: 0, anchorY: 0 })
    assign<UiNode>(this, { depth: 0, alpha: 1, visible: true, touch: 'auto' })
    this.moveTo(0, 0).scaleTo(GRID_SCALE)
  }

  /** A lent cell that goes down with its parent finds its way back to the pool. */
  override destroy(children = true): void {
    // The lent cell skips `super.destroy`, so its parts stay whole for the next borrower.
    // `children` matters only for a cell that isn't lent.
    if (this.pool_obj_id) PublicClass.GridPoolManager.GetInstance().ReturnGridObject(this)
    else super.destroy(children)
  }

  /**
   * Moves only when both coordinates are given; 0 counts as given.
   */
  SetPosition(x: number | null | undefined, y: number | null | undefined): void {
    if (x != null && y != null) this.moveTo(x, y)
  }

  SetScale(scaleX: number | null | undefined, scaleY: number | null | undefined): void {
    if (scaleX != null && scaleY != null) this.scaleTo(scaleX, scaleY)
  }

  SetVisible(visible: boolean): void {
    this.visible = visible
  }

  SetGray(value: boolean): void {
    this.grid_btn.gray = value
  }

  SetAlpha(value: number): void {
    this.alpha = value
  }

  /** A tap tells what the item is; without the popup it only sounds. */
  SetDefaultClickEvent(show_popup = true): void {
    this.bindClickEvent(show_popup ? (_grid, item_info) => OpenItemInfo(item_info) : null)
  }

  /** With double taps a single one is reported a moment later. The tap goes no further than the cell. */
  bindClickEvent(call_back?: GridClick | null, open_double_click = false): void {
    // The old handler goes first, so that binding again replaces the call-back instead of adding a
    // second one.
    this.grid_btn.off('tap').on('tap', this, (event: NodeEvent) => {
      event.stop()
      // The item is read when the report is made, not when the cell is bound. A single tap that
      // waited 250 ms thus reports the item shown at that moment.
      const report = (is_double: boolean) => call_back?.(this, this.m_item_info, is_double)
      if (open_double_click) {
        DoubleClickManager.GetInstance().AddClickCount(this.grid_btn, report)
        return
      }
      report(false)
      SoundManager.GetInstance().PlayUISound()
    })
  }

  /**
   * Null and undefined both empty the cell: without a configuration frame and icon are hidden.
   */
  ChangeItemInfo(item_info: GridItem | null | undefined): void {
    this.m_item_info = item_info ?? null
    this.UpdateAllComps()
  }

  GetItemInfo(): GridItem | null {
    return this.m_item_info
  }

  UpdateAllComps(): void {
    this.UpdateButton(...this.GetQuality())
    this.UpdateImage(...this.GetIcon())
  }

  /**
   * When hiding, the path is ignored and the old skin stays on the unseen button.
   */
  UpdateButton(visible: boolean, path = ''): void {
    if (visible) this.grid_btn.skin = path
    this.grid_btn.visible = visible
  }

  UpdateImage(visible: boolean, path = ''): void {
    if (visible && path) SetIcon(this.item_icon, path)
    this.item_icon.visible = visible
  }

  /**
   * The `!` holds because a configuration can only come from an item that is there.
   */
  GetQuality(): [visible: boolean, path: string] {
    const config = this.GetConfig()
    return config ? [true, GetItemFrame(this.m_item_info!, config)] : [false, '']
  }

  /**
   * Visibility follows from the path: an item that has a configuration but no icon shows its bare
   * frame.
   */
  GetIcon(): [visible: boolean, path: string] {
    const config = this.GetConfig()
    const path = config ? GetItemIcon(this.m_item_info!, config) : ''
    return [path !== '', path]
  }

  /** Another frame than the item's own. */
  SetQuality(quality: number): void {
    // Does nothing on an empty cell. It lasts until the next `UpdateAllComps`, which puts the
    // item's own frame back.
    if (this.m_item_info) this.grid_btn.skin = GridCtrl.GetInstance().GetIconFrameByQuality(quality)
  }

  GetButton(): Button {
    return this.grid_btn
  }

  /**
   * `Level` reads entry 2 of the configured words, for example. A type without an entry, or words
   * that aren't there, give an empty text.
   */
  GetLableKeyWords(type: GridKeyWordsType): string | number {
    return GridCtrl.GetInstance().GetGridWordsConfig()?.[WORDS[type]!] ?? ''
  }

  /** Writes the number of the styles that have one; with a needed count beside it, what something costs. */
  SetNum(_value?: number | string | null, _consume_num?: number): void {}

  /**
   * Empty because the plain cell has no label; styles with one override it.
   */
  UpdateLabel(_visible: boolean, _text: number | string, _consume_num?: number): void {}

  protected GetConfig() {
    return this.m_item_info?.GetItemConfig()
  }

  /**
   * Styles call this from their field initialisers. That works because the frame is a field of
   * this class and so exists before theirs are set.
   */
  protected AddLabel([x, y]: readonly [number, number], look: Partial<Pick<Label, 'align' | 'valign'>>): Label {
    const label = new Label()
    assign(label, { x, y, width: LAB_WIDTH, height: LAB_HEIGHT, depth: LABEL_DEPTH, touch: 'none' }, look)
    this.grid_btn.add(label)
    return label
  }

  /**
   * Starts hidden, so the style has to switch it on. The skin may be left out and set later, as
   * the gemstone's stars do.
   */
  protected AddMark([x, y]: readonly [number, number], skin = ''): Picture {
    const mark = assign(new Picture(), { x, y, skin, depth: LABEL_DEPTH, visible: false })
    this.grid_btn.add(mark)
    return mark
  }

  /**
   * Without a stroke, the default of `WhiteLetters` applies.
   */
  protected Write(label: Label, text: number | string, stroke?: string): void {
    SetLabelString(label, text, WhiteLetters(stroke))
  }
}

/**
 * Opens nothing for an empty cell or an item without configuration. Otherwise exactly one window
 * opens: the one for model items, the gemstone's, or the common one for all else.
 */
function OpenItemInfo(item_info: GridItem | null): void {
  const config = item_info?.GetItemConfig()
  if (!item_info || !config) return
  const { type, subtype } = config
  // The type comes first: the subtype is a plain item's use, but the position of a piece of equipment.
  if (type === ItemType.Nologic && PublicClass.BagCtrl.GetInstance().IsModelItem(subtype)) {
    UICreater.CreateLocalView(CommonInfoDialog3, item_info.item_id).OpenView()
  } else if (type === ItemType.Gemstone) {
    PublicClass.GemstoneCtrl.GetInstance().OpenGemstoneInfoView(-1, -1, item_info as ItemCommonInfo)
  } else UICreater.CreateLocalView(CommonInfoDialog2, item_info.item_id).OpenView()
}
