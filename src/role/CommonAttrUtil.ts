import { JsonConfigManager } from '../core/JsonConfigManager'
import type { CapacityFactors } from '../declarations/attributes'

type Absent = null | undefined
type ById<T> = Record<string, T | undefined>

interface AttrTable {
  attr_name: ById<string>
  attr_name_2: ById<string>
  attr_name_3: ById<string>
  attr_effect_name: ById<string>
  percent_attr_effect: ById<number>
  fighting_capacity_factor: CapacityFactors
}

const table = () =>
  JsonConfigManager.GetInstance().GetJson('minigame/config_attr_common') as Partial<AttrTable> | undefined

type Names = 'attr_name' | 'attr_name_2' | 'attr_name_3' | 'attr_effect_name'
const nameOf = (names: Names, id: number | Absent) => (id == null ? '' : (table()?.[names]?.[id] ?? ''))

/** Turns attribute ids and values into what screens show. */
export class CommonAttrUtil {
  private static _Instance: CommonAttrUtil | null = null

  static GetInstance(): CommonAttrUtil {
    CommonAttrUtil._Instance ??= new CommonAttrUtil()
    return CommonAttrUtil._Instance
  }

  GetAttrName(id: number | Absent): string {
    return nameOf('attr_name', id)
  }

  GetAttrName2(id: number | Absent): string {
    return nameOf('attr_name_2', id)
  }

  GetAttrName3(id: number | Absent): string {
    return nameOf('attr_name_3', id)
  }

  GetAttrEffectName(id: number | Absent): string {
    return nameOf('attr_effect_name', id)
  }

  /** The table alone decides: there are rates among the attributes and among the bonuses. */
  IsAttrShowWithPercent(id: number | Absent): boolean {
    return id != null && !!table()?.percent_attr_effect?.[id]
  }

  /** 1234 ten-thousandths show as 12.34%. */
  GetNumPercentageDesc(value: number | Absent): string {
    return value == null ? '' : `${value / 100}%`
  }

  GetAttrValueReal(id: number | Absent, value: number): number {
    return this.IsAttrShowWithPercent(id) ? value / 100 : value
  }

  GetAttrValueShowStr(id: number | Absent, value: number | Absent): string {
    if (this.IsAttrShowWithPercent(id)) return this.GetNumPercentageDesc(value)
    return String(value ?? '')
  }

  GetLvDesc(value: number | Absent): string {
    return value == null ? '' : `Lv.${value}`
  }

  MathClamp(min: number | Absent, max: number | Absent, value: number): number {
    return min == null || max == null ? value : Math.min(Math.max(min, value), max)
  }

  /** Fills {0}, {1} ...; may be called as a plain function. */
  FormatStringDesc(text: string | Absent, params: readonly unknown[] = []): string {
    return (text ?? '').replace(/\{(\d+)\}/g, (_, place) => String(params[Number(place)] ?? ''))
  }

  GetFightCapacityConfig(): CapacityFactors | undefined {
    return table()?.fighting_capacity_factor
  }
}
