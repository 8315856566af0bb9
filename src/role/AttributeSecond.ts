import { ATTRIBUTE_FIELDS, type AttributeField, type Attributes, FightingCapacity } from '../declarations/attributes'
import type { Protocal } from '../net/Protocal'
import { CommonAttrUtil } from './CommonAttrUtil'

type BaseBonus = Pick<Attributes, 'attack_speed' | 'hp' | 'attack' | 'defense'>

const FORMAT = 'l'.repeat(ATTRIBUTE_FIELDS.length)
const BASE_FIELDS = ['attack_speed', 'hp', 'attack', 'defense'] as const
/** Results of ratios count to the last point, so the order of the product matters. */
const scaled = (value: number, ratio: number) => Math.floor(value * 0.0001 * ratio)

export interface AttributeSecond extends Attributes {}

/** A value for each combat attribute, or for each a ratio in ten-thousandths. What changes a record returns it too. */
export class AttributeSecond {
  constructor() {
    this.Reset()
  }

  CopyAttributeSecond(): AttributeSecond {
    return new AttributeSecond().Add(this)
  }

  ReadFromProtocal(protocal: Protocal): void {
    const values = protocal.ReadFMT(FORMAT) as number[]
    this.Change((_, i) => values[i]!)
  }

  WriteToProtocal(protocal: Protocal): void {
    protocal.WriteFMT(
      FORMAT,
      ATTRIBUTE_FIELDS.map(field => this[field]),
    )
  }

  /** Nothing in it. */
  Invalid(): boolean {
    return ATTRIBUTE_FIELDS.every(field => this[field] === 0)
  }

  GetBaseAttrById(id: number): number | undefined {
    const field = ATTRIBUTE_FIELDS[id]
    return field && this[field]
  }

  /** Other ids change nothing: lists of flat amounts and bonuses can be handed over whole. */
  SetBaseAttrById(id: number, value: number): void {
    const field = ATTRIBUTE_FIELDS[id]
    if (field) this[field] = value
  }

  AddBaseAttrById(id: number, value: number): void {
    const field = ATTRIBUTE_FIELDS[id]
    if (field) this[field] += value
  }

  Add(other: Attributes): this {
    return this.Change(field => this[field] + other[field])
  }

  Sub(other: Attributes): this {
    return this.Change(field => this[field] - other[field])
  }

  Mult(factor: number): this {
    return this.Change(field => Math.floor(this[field] * factor))
  }

  PermillageMult(ratios: Attributes): this {
    return this.Change(field => scaled(this[field], ratios[field]))
  }

  Reset(): this {
    return this.Change(() => 0)
  }

  ChangeAttrPercent(bonus: BaseBonus): this {
    for (const field of BASE_FIELDS) this[field] += scaled(this[field], bonus[field])
    return this
  }

  ChangeAttrByPercent(bonus: BaseBonus): this {
    return this.ChangeAttrPercent(bonus)
  }

  GetAttrFightCapacity(): number {
    return FightingCapacity(this, CommonAttrUtil.GetInstance().GetFightCapacityConfig())
  }

  private Change(value: (field: AttributeField, place: number) => number): this {
    for (let i = 0; i < ATTRIBUTE_FIELDS.length; i++) this[ATTRIBUTE_FIELDS[i]!] = value(ATTRIBUTE_FIELDS[i]!, i)
    return this
  }
}

/** Bonuses of the four base attributes, in ten-thousandths. */
export class AttributePercent implements BaseBonus {
  attack_speed = 0
  hp = 0
  attack = 0
  defense = 0

  ReadFromProtocal(protocal: Protocal): void {
    ;[this.attack_speed, this.hp, this.attack, this.defense] = protocal.ReadFMT('llll')
  }

  GetBaseAttrById(id: number): number {
    const field = BASE_FIELDS[id]
    return field ? this[field] : 0
  }
}
