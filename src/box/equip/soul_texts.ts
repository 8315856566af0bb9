import { TimeStrType, TimeUtil } from '../../core/TimeUtil'
import { CommonAttrUtil } from '../../role/CommonAttrUtil'
import type { InjectSoulData } from '../InjectSoulData'

/** What a soul gives at a level: an amount, or a share; nothing for a level that the table lacks. */
export function GetSoulValue(data: InjectSoulData, pos_type: number, level: number): string {
  const value = data.GetInjectSoulLevelAttr(pos_type, level)
  if (value === undefined) return ''
  const type = data.GetInjectSoulAttrType(pos_type)
  const words = CommonAttrUtil.GetInstance()
  const is_share = type === undefined || words.IsAttrShowWithPercent(type)
  return is_share ? words.GetNumPercentageDesc(value) : String(value)
}

export const GetDuration = (seconds: number): string =>
  TimeUtil.GetTimeStr(Math.max(0, seconds), TimeStrType.ADAPTER)?.time_str ?? ''
