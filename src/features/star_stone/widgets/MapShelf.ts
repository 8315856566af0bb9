/*
 * Draws the star maps on offer and arranges them in groups by quality. A cell is built once from
 * its map's config; what can change later, whether the player has the map and whether it is
 * selected, comes in through UpdateCell. A group takes finished cells, puts them in a three-column
 * grid below its title and derives its own size from their number.
 */
import type { StarMapConfig } from '../../../declarations/features/star_maps'
import { StarWord } from '../../../declarations/features/star_stones'
import { inks } from '../../../declarations/presentation'
import { assign, Button, Label, Picture, UiNode } from '../../../engine'
import { ShowQualityName } from '../../../ui/QualityName'
import { SetIcon } from '../../../ui/resources/Icon'
import { MapBadge } from './MapBadge'
import { ShowPrice } from './PriceTag'
import { ICONS, Word } from './screen_parts'

const CELL = { width: 205, height: 250 } satisfies Partial<Picture>
/**
 * From one cell's corner to the next: cells of 205 by 250 keep gaps of 15 and 12.
 */
const PITCH = { x: 220, y: 262 }
const [LEFT, TITLE_HEIGHT, COLUMNS] = [7, 64, 3]
const CENTERED = { align: 'center', valign: 'middle' } satisfies Partial<Label>

/** A star map on offer. */
export class MapBuyItem extends UiNode {
  readonly ground = assign(new Picture(), CELL)
  readonly btn_buy = assign(new Button(), {
    skin: 'rsl_img/btn1-4_s.png',
    x: 22,
    y: 168,
    width: 160,
    height: 62,
  })
  private readonly img_possess = assign(new Picture(), {
    skin: 'star_stone/possess.png',
    centerX: 0,
    centerY: -4,
  })
  /**
   * Reaches 5 past the ground on every side, hence the offset of -5 and the extra 10 in size.
   */
  private readonly img_selected = assign(new Picture(), {
    skin: 'rsl_img/select_frame.png',
    slice: '34,34,34,34',
    x: -5,
    y: -5,
    width: CELL.width + 10,
    height: CELL.height + 10,
  })

  constructor(readonly map: StarMapConfig) {
    super()
    const name = assign(new Label(), CENTERED, { x: 12, y: 130, width: CELL.width - 24, height: 34 })
    SetIcon(this.ground, `${ICONS}/control_bg2.png`)
    ShowQualityName(name, map.quality, 22, map.name)
    const badge = new MapBadge(map).moveTo(53, 20)
    this.btn_buy.add(this.img_possess)
    for (const part of [this.ground, badge, name, this.btn_buy, this.img_selected]) this.add(part)
  }

  UpdateCell(is_possess: boolean, is_selected: boolean): void {
    this.img_possess.visible = this.btn_buy.gray = is_possess
    this.img_selected.visible = is_selected
    // A price of 0 can't be lacking, so ShowPrice doesn't treat an owned map as unaffordable; its
    // tag is hidden anyway.
    const price = is_possess ? 0 : this.map.consume_item_num
    ShowPrice(this.btn_buy, this.map.consume_item_id, price).visible = !is_possess
  }
}

/** The offers of one quality below its name. */
export class MapKindItem extends UiNode {
  constructor(quality: number, cells: readonly MapBuyItem[]) {
    super()
    const size = { width: 300, height: 54 }
    const sign = assign(new Picture(), size, { skin: 'rsl_img/sign.png', slice: '0,34,0,34', y: 4, centerX: 0 })
    const title = assign(new Label(), size, CENTERED, { height: 48, size: 26, color: inks.title })
    title.text = Word(StarWord.FirstQuality + quality)
    this.width = PITCH.x * COLUMNS
    // Seven cells need ceil(7 / 3) = 3 rows, so a height of 64 + 3 * 262 = 850.
    this.height = TITLE_HEIGHT + PITCH.y * Math.ceil(cells.length / COLUMNS)
    this.add(sign.add(title))
    // Cell 4 goes to column 1 of row 1: x = 7 + 220 = 227, y = 64 + 262 = 326.
    for (const [i, cell] of cells.entries())
      this.add(cell.moveTo(LEFT + PITCH.x * (i % COLUMNS), TITLE_HEIGHT + PITCH.y * Math.floor(i / COLUMNS)))
  }
}
