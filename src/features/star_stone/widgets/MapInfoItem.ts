/*
 * Builds one row in the list of owned maps: a badge, the name, the bonus and a grid of attributes
 * by kind of hole. The constructor lays everything out once for a given map and used state;
 * afterwards SetSelected only switches the row between folded and unfolded. The row attaches no
 * tap handlers: it exposes btn_select and btn_use for its owner to wire.
 */
import { Caption } from '../../../declarations/captions'
import { GetHoleKinds, type HoleKind, type StarMapConfig } from '../../../declarations/features/star_maps'
import { ExtraAttrType, StarWord } from '../../../declarations/features/star_stones'
import { inks, outlines } from '../../../declarations/presentation'
import { assign, Button, Label, Panel, Picture, UiNode } from '../../../engine'
import { WriteFitted } from '../../../ui/layout/FitText'
import { ShowQualityName } from '../../../ui/QualityName'
import { SetButtonTextIcon, SetIcon } from '../../../ui/resources/Icon'
import { MapBadge } from './MapBadge'
import { AttrName, AttrValue, ExtraText, ICONS, SHOWN_KINDS, ShapeIcon, Word } from './screen_parts'

const WIDTH = 550
/**
 * Row heights. Three maps with one unfolded take 180 × 2 + 235 = 595. The formula counts on at
 * least one map: for 0 it would still give 55.
 */
const [FOLDED, UNFOLDED] = [180, 235]
const ATTRS = { x: 128, y: 54, width: 402, height: 108 } satisfies Partial<Picture>
/**
 * Two columns and two rows of this size fit into ATTRS: 4 + 2 × 196 = 396 of 402 across, and 4 + 2
 * × 50 = 104 of 108 down.
 */
const ATTR = { width: 196, height: 50 }
const ATTR_TEXT = { x: 42, width: ATTR.width - 46, height: 24, valign: 'middle' } satisfies Partial<Label>

/** How high a list of maps is, one of them unfolded. */
export const HeightOfMaps = (count: number): number => FOLDED * (count - 1) + UNFOLDED

/** What a level gives in one kind of hole, and how many such holes there are. */
function AttrBox({ shape, per_level: [type, value], holes }: HoleKind, index: number): UiNode {
  const icon = assign(new Picture(), { x: 8, y: 11, width: 28, height: 28 })
  const name = assign(new Label(), ATTR_TEXT, { y: 2, color: inks.onWell })
  const amount = assign(new Label(), ATTR_TEXT, { y: 25, color: outlines.green })
  SetIcon(icon, ShapeIcon(shape))
  WriteFitted(name, AttrName(type), 19)
  WriteFitted(amount, `${AttrValue(type, value)} × ${holes}`, 19)
  // Fills the grid row by row, two boxes to a row. Index 3 lands at x = 4 + 196 = 200 and y = 4 +
  // 50 = 54.
  const box = assign(new UiNode(), ATTR).moveTo(4 + ATTR.width * (index % 2), 4 + ATTR.height * Math.floor(index / 2))
  return box.add(icon).add(name).add(amount)
}

function GetExtra(map: StarMapConfig): string {
  if (map.extra_attr_type === ExtraAttrType.None) return ''
  return ExtraText(map) + (map.extra_attr_type === ExtraAttrType.PerLevel ? Word(StarWord.PerLevel) : '')
}

/** An owned star map in the list of maps. */
export class MapInfoItem extends UiNode {
  /**
   * Spans the whole folded row, so a tap anywhere on it can select the map.
   */
  readonly btn_select = assign(new UiNode(), { width: WIDTH, height: FOLDED })
  /**
   * Reaches from y 168 to 218, which fits the unfolded height of 235 but sticks out of the folded
   * 180. That is why SetSelected hides it in a folded row.
   */
  readonly btn_use = assign(new Button(), {
    skin: 'rsl_img/btn-gold_xs.png',
    slice: '20,26,24,26',
    x: 390,
    y: 168,
    width: 140,
    height: 50,
  })
  private readonly ground = assign(new Picture(), { x: 2, width: 545, slice: '20,20,24,20' })

  constructor(map: StarMapConfig, is_used: boolean) {
    super()
    const line = { y: 12, height: 38, valign: 'middle' as const }
    const name = assign(new Label(), line, { x: 22, width: 200 })
    const extra = assign(new Label(), line, { x: 226, width: 300, align: 'right' as const, color: '#a8560a' })
    const attrs = assign(new Picture(), ATTRS, { skin: 'rsl_img/jiugong62.png', slice: '24,24,24,24' })
    const badge = new MapBadge(map).moveTo(18, 58)
    badge.Mark(is_used ? 'star_stone/using.png' : '')
    const kinds = GetHoleKinds(map)
    const list = assign(new Panel(), { width: ATTRS.width, height: ATTRS.height, direction: 'y' })
    // Clipping is turned on only when there are more kinds than SHOWN_KINDS.
    list.clip = kinds.length > SHOWN_KINDS
    for (const box of kinds.map(AttrBox)) list.add(box)
    attrs.add(list)
    ShowQualityName(name, map.quality, 24, map.name)
    WriteFitted(extra, GetExtra(map), 20)
    SetButtonTextIcon(this.btn_use, Caption.Use)
    this.btn_use.gray = is_used
    // The ground goes in first so that it lies behind the other parts.
    for (const part of [this.ground, name, extra, attrs, badge, this.btn_select, this.btn_use]) this.add(part)
    this.width = WIDTH
    // Gives the row and its ground their first height and skin, and hides btn_use; none of these
    // is set earlier.
    this.SetSelected(false)
  }

  /**
   * Changes this row alone. The owner must fold the row selected before and move the rows below,
   * as the height differs by 55.
   */
  SetSelected(is_selected: boolean): void {
    this.height = is_selected ? UNFOLDED : FOLDED
    this.ground.height = this.height - 4
    SetIcon(this.ground, is_selected ? `${ICONS}/bg_x.png` : 'rsl_img/jiugong18.png')
    this.btn_use.visible = is_selected
    // Just one of the two buttons shows at a time, so an unfolded row can't be selected again
    // through btn_select.
    this.btn_select.visible = !is_selected
  }
}
