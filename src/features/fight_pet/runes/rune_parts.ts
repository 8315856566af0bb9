import type { FightPetRuneInfoViewScene } from '../../../../generated/scenes'
import type { RuneWord } from '../../../declarations/features/pet_exploration'
import { PET_RUNE_INT32_POS_TYPE as Place } from '../../../declarations/features/pets'
import { PublicClass } from '../../../declarations/PublicClass'
import type { Label, Picture, UiNode, With } from '../../../engine'
import type { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import type { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteLines } from '../../../ui/layout/FitText'
import { type OneRequest, RequestOf } from '../../../ui/OneRequest'
import { ShowQualityName } from '../../../ui/QualityName'
import { SetIcon } from '../../../ui/resources/Icon'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import { GetRuneQuality } from '../FightPetData'
import type { RuneSkillInfo } from '../FightPetTables'
import { ctrl, data, ShowValueRows, Word } from '../views/screen_parts'

/** What several screens of the runes show. */

export interface RuneHole {
  pet_index: number
  hole_index: number
}

const SKILL_SIZE = 22
const NAME_SIZE = 26

const changes = new Map<string, OneRequest>()

/** A rune's way into a hole or out of it: until its end the old one shows there. */
export const ChangeOf = ({ pet_index, hole_index }: RuneHole): OneRequest =>
  RequestOf(changes, `${pet_index}/${hole_index}`)

/** Nothing for an empty hole. */
export function GetWornRune({ pet_index, hole_index }: RuneHole): ItemCommonInfo | undefined {
  const rune = data().GetPetInfoByIndex(pet_index)?.puton_rune_list[hole_index]
  return rune?.Invalid() ? undefined : rune
}

export const IsRecastPending = (rune: ItemCommonInfo): boolean =>
  rune.item_attri.item_attri_list32[Place.IPT_RECAST_ATTR_ID1]! > 0

/** Both places for attributes and both for skills: of the rune itself, or of its reroll that waits. */
export function ReadRune(rune: ItemCommonInfo, is_pending = false) {
  const words = rune.item_attri.item_attri_list32.slice(is_pending ? Place.IPT_RECAST_ATTR_ID1 : 0)
  return {
    attrs: [0, 1].map(i => data().GetRuneAttrShowInfo(words[Place.IPT_ATTR_ID1 + i])),
    skills: [0, 1].map(i =>
      data().GetRuneSkillShowInfo(words[Place.IPT_SKILL_ID1 + i], words[Place.IPT_SKILL_LEVEL1 + i]),
    ),
  }
}

/** On parchment. Colors of names count from 1, qualities from 0. */
const WriteColored = (label: Label, text: string, color: number, size: number): void =>
  ShowQualityName(label, color - 1, size, text)

/** Its color tells its level. */
export const WriteSkillName = (label: Label, name: string, color = 0): void =>
  WriteColored(label, name, color, SKILL_SIZE)

/** Fills a `runeSkill` of the scenes; without a skill it is hidden. */
export function ShowRuneSkill(
  box: With<{ icon: Picture; name: Label; desc: Label }>,
  skill: RuneSkillInfo | undefined,
): void {
  box.visible = !!skill
  if (!skill) return
  SetIcon(box.child('icon'), skill.icon)
  WriteSkillName(box.child('name'), skill.name, skill.color)
  WriteLines(box.child('desc'), skill.desc)
}

/** Fills a `runeSheet` of the scenes. */
export function ShowRuneSheet(
  sheet: FightPetRuneInfoViewScene['box_sheet'],
  { attrs, skills }: ReturnType<typeof ReadRune>,
  [attrs_title, skills_title]: readonly [RuneWord, RuneWord],
): void {
  WriteInRow(sheet, 'attrs_title', Word(attrs_title))
  WriteInRow(sheet, 'skills_title', Word(skills_title))
  ShowValueRows(
    sheet.child('attrs'),
    attrs.map(attr => (attr ? [attr.name, `+${attr.value_str}`] : ['', ''])),
  )
  for (const i of [0, 1] as const) ShowRuneSkill(sheet.child(`skill${i}`), skills[i])
}

export function ShowRuneCell(view: H5BaseView, holder: UiNode, rune: ItemCommonInfo | undefined, tap?: () => void) {
  const cell = PublicClass.GridPoolManager.GetInstance().ShowItem(view, holder, rune)
  // A rune is always one.
  cell?.UpdateLabel(false, '')
  if (tap) cell?.bindClickEvent(tap)
  else cell?.SetDefaultClickEvent()
}

/** Fills a `runeHead` of the scenes. */
export function ShowRuneHead(view: H5BaseView & { box_item: UiNode; lab_name: Label }, rune: ItemCommonInfo): void {
  ShowRuneCell(view, view.box_item, rune)
  const color = ctrl().GetRuneNameColorByQuality(GetRuneQuality(rune))
  WriteColored(view.lab_name, rune.GetItemConfig()?.name ?? '', color, NAME_SIZE)
}
