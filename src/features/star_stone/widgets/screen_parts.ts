import type { StarStoneMainViewMapAttrListCell, StarStoneMainViewScene } from '../../../../generated/scenes'
import type { HoleKind, StarMapConfig } from '../../../declarations/features/star_maps'
import { ExtraAttrType, StarWord } from '../../../declarations/features/star_stones'
import { PublicClass } from '../../../declarations/PublicClass'
import type { Label, List, Picture, With } from '../../../engine'
import { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import type { Openable } from '../../../ui/base/Openable'
import { UICreater } from '../../../ui/base/UICreater'
import { SetIcon } from '../../../ui/resources/Icon'
import { Toast } from '../../../ui/Toast'
import { UITool } from '../../../ui/UITool'
import { CheckSupply, GetOwnedNum } from '../../../ui/widgets/CostLine'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import { type Closing, type SiftParts, Sifts } from '../../../ui/widgets/SiftBar'
import { Ask } from '../../../ui/windows/Ask'
import { QuestionDialog } from '../../../ui/windows/QuestionDialog'
import type { StarStoneItemInfo } from '../records'
import { SchemeUse } from '../StarStoneData'

/** What several screens of the star stones show or do. */

export const ICONS = 'res/icon/star_stone'
const HELP_BY_QUALITY: Record<number, string> = { 3: 'QT_STAR_STONE_QUALITY_2', 4: 'QT_STAR_STONE_QUALITY_3' }
const PLAIN_HELP = 'QT_STAR_STONE_QUALITY_1'
const MARKS = { [SchemeUse.Current]: 'star_stone/using.png', [SchemeUse.Other]: 'star_stone/using_in_scheme.png' }

/** So many of a map's kinds of holes show without scrolling. */
export const SHOWN_KINDS = 4

const ctrl = () => PublicClass.StarStoneCtrl.GetInstance()
const attrs = () => PublicClass.CommonAttrUtil.GetInstance()
const grids = () => PublicClass.GridCtrl.GetInstance()

export const Word = (word: StarWord, ...args: (string | number)[]): string =>
  ctrl()
    .GetData()
    .GetWordByKey(word, ...args)
export const AttrName = (type?: number): string => attrs().GetAttrName(type)
export const AttrValue = (type?: number, value?: number): string => attrs().GetAttrValueShowStr(type, value)
export const QualityFrame = (quality: number): string => grids().GetIconFrameByQuality(quality)
export const ShapeIcon = (shape: number): string => `${ICONS}/star_stone_type_${shape}.png`

export function Say(word: StarWord, ...args: (string | number)[]): void {
  Toast(Word(word, ...args))
}

/** A stone in a scheme is never used up: the player is asked to free it first. */
export function OfferTakeOff(view: Openable, { item_key }: StarStoneItemInfo): void {
  Ask(view, Word(StarWord.AskTakeOff), () => ctrl().OnTakeOffStarStoneFromAllSchemeReq(item_key))
}

/** Whether the player can pay. If not, the word says what is lacking, and the item's sources show where asked for. */
export function CanPay(word: StarWord, item_id: number, need_num: number, shows_sources: boolean): boolean {
  const lacking = need_num - GetOwnedNum(item_id)
  if (lacking <= 0) return true
  const name = ItemCommonInfo.GetItemNameById(item_id) ?? ''
  if (shows_sources && name) return CheckSupply(item_id, need_num, Word(word))
  Say(word, name, UITool.FormatNum(lacking))
  return false
}

export function OpenMapHelp(map: StarMapConfig | null): void {
  const key = HELP_BY_QUALITY[map?.quality ?? 0] ?? PLAIN_HELP
  if (QuestionDialog.CheckQuestionType(key)) UICreater.CreateLocalView(QuestionDialog, key).OpenView()
}

/** "Attack +4%" */
export const ExtraText = ({ extra_attr_list: [type, value] }: StarMapConfig): string =>
  `${AttrName(type)} +${AttrValue(type, value)}`

/** How a map's extra attribute is earned. */
export function MapTip(map: StarMapConfig): string {
  if (map.extra_attr_type === ExtraAttrType.Threshold) return Word(StarWord.TipThreshold, map.extra_attr_list[2]!)
  return map.extra_attr_type === ExtraAttrType.PerLevel
    ? Word(StarWord.TipPerLevel, map.min_stone_level)
    : Word(StarWord.TipPlain)
}

/** Fills an `attrList` of the scenes. */
export function ShowKinds(list: List, kinds: HoleKind[]): void {
  list.clip = kinds.length > SHOWN_KINDS
  list.items = kinds
}

/** Fills an `attrCell` of the scenes. */
export function ShowAttrCell(
  cell: StarStoneMainViewMapAttrListCell,
  shape: number,
  attr_type: number,
  value: string,
): void {
  SetIcon(cell.child('starstone_icon'), ShapeIcon(shape))
  WriteInRow(cell, 'lab_attr_name', AttrName(attr_type))
  WriteInRow(cell, 'lab_attr', value)
}

/** Fills a `stone` of the scenes: its picture and its level. Without a stone it is hidden. */
export function ShowStone(picture: With<{ level: Label }, Picture>, stone: StarStoneItemInfo | null | undefined): void {
  const config = stone?.GetStoneConfig()
  picture.visible = !!config
  SetIcon(picture, config ? grids().GetIconResByIconID(config.icon) : '')
  if (stone) WriteInRow(picture, 'level', Word(StarWord.Level, stone.level))
}

interface Marks {
  use?: SchemeUse
  is_selected?: boolean
}

/** A `stoneCell` of the scenes. */
export type StoneCell = StarStoneMainViewScene['box_stones']['children'][number]

export function ShowStoneCell(cell: StoneCell, stone: StarStoneItemInfo | null | undefined, marks: Marks = {}): void {
  const { use = SchemeUse.None, is_selected = false } = marks
  const mark = cell.child('img_is_used')
  SetIcon(cell.child('item_quality'), stone ? QualityFrame(stone.quality) : 'rsl_frame/quality_bg.png')
  ShowStone(cell.child('item_icon'), stone)
  mark.skin = use === SchemeUse.None ? '' : MARKS[use]
  cell.child('img_is_selected').visible = is_selected
}

/** The filters by shape and by level. */
export function MakeSifts(view: SiftParts, changed: () => void, closing?: Closing): Sifts {
  const data = ctrl().GetData()
  const shapes = { labels: data.GetBasicConfig('sift_list_lab') ?? [], all: Word(StarWord.AllShapes) }
  const levels = { labels: data.GetBasicConfig('sift_list_2_lab') ?? [], all: Word(StarWord.AllLevels) }
  return new Sifts(view, [shapes, levels], changed, closing)
}
