/*
 * Holds what the hunting screens share: short ways to the hunting controller and its data, writers
 * that turn word keys into label text, fillers for animal rows and type headings, and the stretch
 * of a place to the real screen. The fillers take scene nodes and draw on them from a slot or a
 * type, with words and numbers coming through the table getters. Nothing is remembered here
 * between calls.
 */
import type { PetChangePetViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { HuntWord } from '../../declarations/features/hunting'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import type { Label, Picture, Point, UiNode, With } from '../../engine'
import { CommonAttrUtil } from '../../role/CommonAttrUtil'
import type { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { ScreenAdaptation } from '../../ui/layout/ScreenAdaptation'
import { AddEnds, AddSides } from '../../ui/layout/Sides'
import { ShowQualityName } from '../../ui/QualityName'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import { Ask } from '../../ui/windows/Ask'
import { CommonInfoDialog2 } from '../../ui/windows/CommonInfoDialog2'
import { QuestionDialog } from '../../ui/windows/QuestionDialog'
import type { AnimalAttr, MiniPetInfo } from './records'
import { GetAnimalTypeName, GetBasicConfig, GetFormatWords, GetPetConfig, GetWords } from './tables'

const NAME_SIZE = 26

export const ctrl = () => PublicClass.PetCtrl.GetInstance()
export const data = () => ctrl().GetData()
export const notices = () => PublicClass.NoticePushCtrl.GetInstance()
export const cells = () => PublicClass.GridPoolManager.GetInstance()

export const Write = (label: Label, word: HuntWord, ...args: unknown[]) =>
  SetLabelString(label, GetFormatWords(word, args))

/**
 * Gives name and shown value apart, in the order in which HuntWord.AttrLine takes them:
 * ShowAnimalRow passes the pair on as the arguments {0} and {1}.
 */
export function DescribeAttr({ type, value }: AnimalAttr): [name: string, value: string] {
  const attrs = CommonAttrUtil.GetInstance()
  return [attrs.GetAttrName(type), attrs.GetAttrValueShowStr(type, value)]
}

export const OpenItemInfo = (item_id: number) => UICreater.CreateLocalView(CommonInfoDialog2, item_id).OpenView()
export const OpenHelp = (key: string) => UICreater.CreateLocalView(QuestionDialog, key).OpenView()

/** A precious animal is sold only after a question. */
export function ConfirmSale(view: H5BaseView, animal_id: number, sell: () => void): void {
  // An animal without a config counts as quality 0. With a threshold of 4, quality 4 already asks
  // and quality 3 is sold at once.
  const is_precious = (GetPetConfig(animal_id)?.quality ?? 0) >= GetBasicConfig('sell_second_confirm_quality')
  if (is_precious) Ask(view, GetWords(HuntWord.SellQuestion), sell)
  else sell()
}

/** Fills an `animalRow` of the scenes. Without a slot it shows a free one. */
export function ShowAnimalRow(
  view: H5BaseView,
  row: PetChangePetViewScene['box_new'],
  slot: MiniPetInfo | undefined,
  size_word = HuntWord.KeptSize,
): void {
  const animal = row.child('animal')
  animal.visible = !!slot
  row.alpha = slot ? 1 : 0.7
  WriteInRow(row, 'free', slot ? '' : GetWords(HuntWord.FreeSlot))
  // Runs before the return, so the icon cell is told of an empty slot as well.
  cells().ShowItem(view, animal.child('icon'), slot)
  if (!slot) return
  const { item_info } = slot
  const { quality = 0, name = '' } = GetPetConfig(item_info.item_id) ?? {}
  ShowQualityName(animal.child('name'), quality, NAME_SIZE, name)
  // The stored size is divided by 100 for the words: 1250 is shown as 12.5.
  WriteInRow(animal, 'size', GetFormatWords(size_word, [item_info.GetSize() / 100]))
  // Both lines are written even for an animal with fewer attributes, or a row used again would
  // keep the text of the animal before. A third attribute has no line here.
  for (const line of [0, 1] as const) {
    const attr = item_info.GetAttrs()[line]
    WriteInRow(animal, `attr${line}`, attr ? GetFormatWords(HuntWord.AttrLine, DescribeAttr(attr)) : '')
  }
}

/** Fills a `heading` of the scenes with how full a type's slots are. */
export function ShowTypeHeading(heading: With<{ title: Label }>, type: number): void {
  // With 3 animals kept in 5 slots the words get the type name, 3 and 5.
  const counts = [data().GetKeptPets(type).length, ctrl().room.GetSlots(type).length]
  WriteInRow(heading, 'title', GetFormatWords(HuntWord.KeptOfType, [GetAnimalTypeName(type), ...counts]))
}

interface Place extends H5BaseView {
  box_top: UiNode
  img_header: Picture
  box_under: UiNode
}

/** The land stays where it is, and the bars go to the edges of the screen. Gives what carries the land on. */
export function FitPlace(view: Place, land: Picture): { sides: Picture[]; ends: Picture[] } {
  const [from, to] = ScreenAdaptation.GetScreenDesignPoints(view) as [Point, Point]
  view.box_top.y = from.y
  // Moves by what the screen has beyond the standard height: points from y -100 to the standard
  // height plus 100 put box_top at -100 and box_under at 100.
  view.box_under.y = to.y - Global.UIStandardHeight
  view.hitRect = { x: from.x, y: from.y, width: to.x - from.x, height: to.y - from.y }
  AddSides(view.img_header, view.img_header.skin)
  const sides = AddSides(land, GetSideLand(land.skin))
  // The drawers slide out of the column.
  if (sides.length) view.box_under.clip = { x: 0, y: 0, width: land.width, height: land.height }
  return { sides, ends: AddEnds(land) }
}

/**
 * 'a/land.png' becomes 'a/land_side.png'. A skin without '.png' comes back unchanged.
 */
export const GetSideLand = (skin: string): string => skin.replace('.png', '_side.png')
