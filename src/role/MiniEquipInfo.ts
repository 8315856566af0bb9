import { AttributeType } from '../declarations/attributes'
import { MiniEquipmentAttrPosType as Word } from '../declarations/equipment'
import { AttributeSecond } from './AttributeSecond'
import { type EquipConfig, GetEquipConfig, GetEquipIcon, GetEquipPosName, GetEquipQualityFrame } from './EquipConfig'
import { MiniItemInfo } from './MiniItemInfo'

type SpecialAttribute = [id: number, value: number]

/** A piece of equipment: dropped by a box, worn, or seen on another player. */
export class MiniEquipInfo extends MiniItemInfo {
  override GetItemConfig(): EquipConfig | undefined {
    return GetEquipConfig(this.GetItemID())
  }

  GetItemLevel(): number {
    return this.GetItemConfig()?.level ?? 0
  }

  GetPosType(): number {
    return this.GetItemConfig()?.subtype ?? 0
  }

  GetPosName(): string {
    return GetEquipPosName(this.GetPosType()) ?? ''
  }

  GetQuality(): number {
    return this.GetItemConfig()?.quality ?? 0
  }

  GetName(): string {
    return this.GetItemConfig()?.name ?? ''
  }

  GetIcon(): string {
    return GetEquipIcon(this.GetPosType(), this.GetIconAppearance())
  }

  GetQualityFrame(): string {
    return GetEquipQualityFrame(this.GetItemID()) ?? ''
  }

  GetModelAppearance(): number {
    return this.Word(Word.MEAPT_APPEARANCE)
  }

  GetIconAppearance(): number {
    return this.GetItemConfig()?.icon ?? this.GetModelAppearance()
  }

  GetAttackSpeed(): number {
    return this.Word(Word.MEAPT_ATTACK_SPEED)
  }

  GetHP(): number {
    return this.Word(Word.MEAPT_HP)
  }

  GetAttack(): number {
    return this.Word(Word.MEAPT_ATTACK)
  }

  GetDefense(): number {
    return this.Word(Word.MEAPT_DEFENSE)
  }

  GetSPAttrCount(): number {
    return this.GetItemConfig()?.sp_count ?? 0
  }

  GetSPAttr1(): SpecialAttribute {
    return this.Special(0, Word.MEAPT_SP_ATTR_INDEX_1, Word.MEAPT_SP_ATTR_VALUE_1)
  }

  GetSPAttr2(): SpecialAttribute {
    return this.Special(1, Word.MEAPT_SP_ATTR_INDEX_2, Word.MEAPT_SP_ATTR_VALUE_2)
  }

  GetEquipAttrSec(): AttributeSecond {
    const sum = new AttributeSecond()
    sum.AddBaseAttrById(AttributeType.AT_ATTACK_SPEED, this.GetAttackSpeed())
    sum.AddBaseAttrById(AttributeType.AT_HP, this.GetHP())
    sum.AddBaseAttrById(AttributeType.AT_ATTACK, this.GetAttack())
    sum.AddBaseAttrById(AttributeType.AT_DEFENSE, this.GetDefense())
    sum.AddBaseAttrById(...this.GetSPAttr1())
    sum.AddBaseAttrById(...this.GetSPAttr2())
    return sum
  }

  CloneCommonInfo(copy_item_attr = true): MiniEquipInfo {
    const clone = new MiniEquipInfo()
    clone.SetItemAttribute(this.item_id, this.num, copy_item_attr ? this.item_attri.attr_list : null)
    return clone
  }

  private Word(place: Word): number {
    return this.item_attri.attr_list[place]!
  }

  /** The table may fix what the server otherwise rolls. */
  private Special(place: number, id: Word, value: Word): SpecialAttribute {
    if (this.GetSPAttrCount() <= place) return [0, 0]
    return this.GetItemConfig()?.sp_attr?.[place] ?? [this.Word(id), this.Word(value)]
  }
}
