import { TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { MoneyID } from '../../declarations/money'
import type { InjectSoulData } from '../InjectSoulData'
import { GetDuration } from './soul_texts'

/** The soul would have to start its work, but no more of them may. */
const HasNoPlace = (data: InjectSoulData, pos_type: number): boolean =>
  !data.IsInjectSoulActive(pos_type) && data.IsMaxInjectSoulPosCount()

const GetRemaining = (data: InjectSoulData, pos_type: number): number =>
  (data.GetInjectSoulEndTime(pos_type) ?? 0) - TimeUtil.ServerTime()

/** The tip by which an injection is refused because it would give nothing. */
export function GetUselessTip(data: InjectSoulData, pos_type: number): number | undefined {
  if (!data.IsInjectSoulExpFull(pos_type)) return undefined
  if (HasNoPlace(data, pos_type)) return 4
  return data.IsInjectSoulActiveTimeFull(pos_type) ? 5 : undefined
}

/** The question that an injection needs because it would give less than usual. */
export function GetInjectQuestion(data: InjectSoulData, pos_type: number): number | undefined {
  if (HasNoPlace(data, pos_type)) return 2
  return data.IsInjectSoulActive(pos_type) && data.IsInjectSoulActiveTimeReadyFull(pos_type) ? 3 : undefined
}

/** The tip for the first thing of the price that the player lacks. */
export function GetLackTip(
  data: InjectSoulData,
  pos_type: number,
  held: (item_id: number) => number | undefined,
): number | undefined {
  const price = data.GetInjectSoulInjectSoulNeedItem(pos_type, data.GetInjectSoulLevel(pos_type) ?? 0) ?? []
  const lacking = price.find(([item_id, count]) => item_id && (held(item_id) ?? 0) < count)
  if (!lacking) return undefined
  return lacking[0] === MoneyID.Coin ? 2 : 1
}

export const GetTimePrice = (data: InjectSoulData, pos_type: number): number =>
  data.GetAddDurationNeedGold(data.GetInjectSoulLevel(pos_type) ?? 0) ?? 0

/** The tip by which more time is refused. */
export function GetTimeTip(data: InjectSoulData, pos_type: number): number | undefined {
  if (HasNoPlace(data, pos_type)) return 6
  return GetRemaining(data, pos_type) >= (data.GetMaxInjectSoulDuration() ?? 0) ? 7 : undefined
}

/** What the purchase of time says. A box that has just opened counts from the next second on. */
export function GetTimeOffer(data: InjectSoulData, pos_type: number, ahead = 0): { text: string; remaining: number } {
  const is_running = GetRemaining(data, pos_type) > 0
  const remaining = is_running ? GetRemaining(data, pos_type) - ahead : 0
  const word = (index: number) => data.GetInjectSoulConfirmWord(index)
  const [effect, status] = is_running ? [word(6), word(8)] : [word(7), word(9)]
  const text = data.IsInjectSoulActiveTimeReadyFull(pos_type)
    ? Lan(word(11), status, GetDuration(remaining))
    : Lan(word(5), GetTimePrice(data, pos_type), effect, status, GetDuration(remaining))
  return { text, remaining }
}
