import type { FightPetInfoViewScene } from '../../../../generated/scenes'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { AttributeType, BASE_ATTRIBUTES } from '../../../declarations/attributes'
import type { ExploreWord, RuneWord } from '../../../declarations/features/pet_exploration'
import type { PetTalent } from '../../../declarations/features/pet_rules'
import { PET_ATTRIBUTES, type PetCost, PetWord } from '../../../declarations/features/pets'
import { ItemType } from '../../../declarations/items'
import { PublicClass } from '../../../declarations/PublicClass'
import {
  assign,
  Holder,
  type Label,
  type RichText,
  type Rows,
  type Skeleton,
  type UiNode,
  type With,
} from '../../../engine'
import { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import type { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteRich } from '../../../ui/layout/FitText'
import { ShowQualityName } from '../../../ui/QualityName'
import { Toast } from '../../../ui/Toast'
import { UITool } from '../../../ui/UITool'
import { CheckCost } from '../../../ui/widgets/CostLine'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import type { PetConfig } from '../FightPetTables'

/** What several screens of the pets show or do. */

export type AnyPetWord = PetWord | ExploreWord | RuneWord

export const ctrl = () => PublicClass.FightPetCtrl.GetInstance()
export const data = () => ctrl().GetData()
export const Word = (word: AnyPetWord, ...args: unknown[]): string => data().GetFightPetWord(word, ...args)

export const Say = (word: AnyPetWord, ...args: unknown[]): void => Toast(Word(word, ...args))

export const CanPay = (cost: PetCost, refusal: AnyPetWord): boolean => CheckCost(...cost, Word(refusal))

const NAME_SIZE = 24
const GRADE_SIZE = 22
const [LEVEL_COLOR, LEVEL_SIZE] = [8, 22]
const attrs = () => PublicClass.CommonAttrUtil.GetInstance()

/** For a rich text on a dark ground. */
export const RichName = (pet_id: number): string =>
  UITool.GetHtmlColorByQuality(data().GetColor(pet_id) ?? 0, NAME_SIZE, data().GetName(pet_id))

/** Its badge and name, and its level from 0 if it has one. */
export function ShowNameLine(line: RichText, pet_id: number, level?: number): void {
  const said_level =
    level === undefined
      ? ''
      : `&nbsp;${UITool.GetHtmlColorByQuality(LEVEL_COLOR, LEVEL_SIZE, Word(PetWord.Level, level + 1), true)}`
  WriteRich(line, Word(PetWord.NameLine, line.displayWidth, data().GetColorIcon(pet_id), RichName(pet_id) + said_level))
}

/** On parchment. */
export function ShowPetName(label: Label, pet_id: number): void {
  ShowQualityName(label, data().GetColor(pet_id) ?? 0, label.size, data().GetName(pet_id))
}

/** A pet as an item, in a cell that leads to its page of the codex. */
export function ShowPetCell(view: H5BaseView, holder: UiNode, pet_id: number) {
  const item = assign(ItemCommonInfo.CreateItemInfo(pet_id), { type: ItemType.FightPet })
  const cell = PublicClass.GridPoolManager.GetInstance().ShowItem(view, holder, item)!
  cell.bindClickEvent(() => data().GetPetConfigById(pet_id) && ctrl().OpenIllustrateInfoView(pet_id))
  return cell
}

/** Shows a pet alive at a node's origin; 0 takes it away. */
export function ShowPetModel(place: UiNode, pet_id: number): void {
  const holder = place.children.find(child => child instanceof Holder) ?? new Holder()
  place.add(holder)
  if (!pet_id) {
    holder.clear()
    return
  }
  holder.show<Skeleton>(
    String(pet_id),
    done => PublicClass.ModelResMgr.GetInstance().CreatePet(pet_id, holder, done),
    model => model.playing || model.play('stat', true),
  )
}

/**
 * The base attributes and one of the resistances, with a name for all of them: each with its name and its text for a
 * value.
 */
export const GetMainAttrs = (resistances: PetWord, resistance = AttributeType.AT_IGNORE_VAMPIRE) =>
  [...PET_ATTRIBUTES.slice(0, BASE_ATTRIBUTES), resistance].map((type, place) => ({
    type,
    name: place < BASE_ATTRIBUTES ? attrs().GetAttrName(type) : Word(resistances),
    Text: (value = 0) => attrs().GetAttrValueShowStr(type, value),
  }))

/** Fills `valueRows` of the scenes. */
export function ShowValueRows(
  rows: Rows<With<{ name: Label; value: Label }>>,
  values: readonly (readonly [name: string, value: string])[],
): void {
  for (const [i, [name, value]] of values.entries()) {
    WriteInRow(rows.children[i]!, 'name', name)
    WriteInRow(rows.children[i]!, 'value', value)
  }
}

type TalentCard = FightPetInfoViewScene['talent_card']

/** Fills the names of a `talentCard`, and its bars: each with its part of the highest aptitude and its text. */
function ShowAptitudes(card: TalentCard, bar: (place: number) => [part: number, text: string]): void {
  WriteInRow(card, 'growth_name', Word(PetWord.Growth))
  WriteInRow(card, 'ignore_growth_name', Word(PetWord.IgnoreGrowth))
  for (const [place, row] of card.child('aptitudes').children.entries()) {
    const [part, text] = bar(place)
    WriteInRow(row, 'name', Word(PetWord.Aptitude, attrs().GetAttrName(PET_ATTRIBUTES[place])))
    WriteInRow(row, 'value', text)
    row.child('bar').value = Math.min(Math.max(part, 0), 1)
  }
}

/** Fills a `talentCard` of the scenes. Without a talent it shows that nothing is rolled yet. */
export function ShowTalent(card: TalentCard, config: PetConfig, talent: PetTalent | undefined): void {
  const [, most] = data().GetPetAptitudeMaxAndMin(config.pet_id)
  const ShowGrowth = (name: 'growth' | 'ignore_growth', growths: number[], grade = -1) => {
    const growth = growths[grade]
    const text = growth
      ? Word(PetWord.Graded, (growth / 100).toFixed(2), data().GetAptitudeWord(grade))
      : Word(PetWord.NotRolled)
    ShowQualityName(card.child(name), Math.max(grade, 0), GRADE_SIZE, text)
  }
  ShowAptitudes(card, place => {
    const aptitude = talent?.aptitude_list[place]
    return aptitude === undefined
      ? [0, Word(PetWord.NotRolled)]
      : [aptitude / most, Word(PetWord.OutOf, aptitude, most)]
  })
  ShowGrowth('growth', config.growth, talent?.growth_color)
  ShowGrowth('ignore_growth', config.ignore_growth, talent?.ignore_growth_color)
}

/** The same with all that a kind of pet may roll. */
export function ShowTalentRanges(card: TalentCard, config: PetConfig): void {
  const Range = (growths: number[]) => Word(PetWord.Range, growths[0]! / 100, growths.at(-1)! / 100)
  ShowAptitudes(card, () => [1, Word(PetWord.Range, ...data().GetPetAptitudeMaxAndMin(config.pet_id))])
  SetLabelString(card.child('growth'), Range(config.growth))
  SetLabelString(card.child('ignore_growth'), Range(config.ignore_growth))
}

export const NeverAgain = (ticked: () => void) => ({ text: Word(PetWord.DoNotAsk), ticked })
