import { JsonConfigManager } from '../../core/JsonConfigManager'
import {
  MAIL_MULT_ITEM_ATTR_COUNT,
  MAIL_MULT_ITEM_COUNT,
  MAIL_MULT_ITEM_ID,
  type MailState,
} from '../../declarations/features/mail'
import { MoneyID } from '../../declarations/money'
import { PublicClass } from '../../declarations/PublicClass'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { UITool } from '../../ui/UITool'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'

/** A mail as the web backend lists it. Numbers may come as texts. */
export type MailEntry = Partial<Record<string, string | number>>

export interface Mail {
  id: number
  theme: string
  content: string
  has_read: MailState
  /** 1: the attachment is taken. */
  has_get: number
  gold: number
  coin: number
  coin_bind: number
  exp: number
  /** 0: no item. */
  goodId: number
  goodNum: number
  /** The one item, or those that `MAIL_MULT_ITEM_ID` stands for. */
  item_info_list: ItemCommonInfo[]
  /** "2026-03-09 17:05:00" */
  create_time: string
  /** Empty: it never expires. */
  deadline: string
}

const TYPE_MARKER = /\[MAIL_TYPE_ID:(\d+)\]/
const MONSTER_MARKER = /\[MONSTER_ID:(\d+)\]/

const NumberOf = (value: MailEntry[string]): number => Number(value) || 0

const GetMailTitle = (present_type: number): string | undefined =>
  JsonConfigManager.GetInstance().GetJson('config_presentcode')?.[present_type]

export function ReadMail(entry: MailEntry): Mail {
  const reason = Decode(entry.reason)
  const content = Decode(entry.message)
    .replace(TYPE_MARKER, (marker, type) => GetMailTitle(Number(type)) ?? marker)
    .replace(MONSTER_MARKER, (marker, id) => UITool.GetMonsterNameByID(Number(id)) ?? marker)
  return {
    id: NumberOf(entry.present_id),
    theme: GetMailTitle(Number(reason)) ?? reason,
    content,
    has_read: NumberOf(entry.has_read),
    has_get: NumberOf(entry.has_get),
    gold: NumberOf(entry.gold),
    coin: NumberOf(entry.coin),
    coin_bind: NumberOf(entry.coin_bind),
    exp: NumberOf(entry.exp),
    goodId: NumberOf(entry.item_id),
    goodNum: NumberOf(entry.item_num),
    item_info_list: ReadItems(entry),
    create_time: String(entry.create_time ?? ''),
    deadline: String(entry.dead_line ?? ''),
  }
}

/** What a mail brings that has a picture: shells, coins, then its items. */
export function GetMailGoods({ gold, coin, item_info_list }: Mail): ItemPair[] {
  const money: ItemPair[] = [
    [MoneyID.Gold, gold],
    [MoneyID.Coin, coin],
  ]
  return [...money.filter(([, num]) => num !== 0), ...item_info_list.map(({ item_id, num }) => [item_id, num] as const)]
}

/** A text that isn't encoded well shows as it came. */
function Decode(value: MailEntry[string]): string {
  const text = String(value ?? '')
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

function ReadItems(entry: MailEntry): ItemCommonInfo[] {
  const item_id = NumberOf(entry.item_id)
  if (item_id === MAIL_MULT_ITEM_ID) return ReadSeveralItems(entry)
  if (item_id === 0) return []
  const item = ItemCommonInfo.CreateItemInfo(item_id, NumberOf(entry.item_num))
  item.ReadFromPhp(entry)
  return [item]
}

/** An item that the tables lack ends the list. */
function ReadSeveralItems(entry: MailEntry): ItemCommonInfo[] {
  const items: ItemCommonInfo[] = []
  for (let place = 0; place < MAIL_MULT_ITEM_COUNT; place++) {
    const attr = (offset: number) => NumberOf(entry[`int32_attr_${place * MAIL_MULT_ITEM_ATTR_COUNT + offset}`])
    const [item_id, num, auction_time] = [attr(0), attr(1), attr(2)]
    if (item_id <= 0 || num <= 0) continue
    const item = PublicClass.BagCtrl.GetInstance().GetCommonItemInfoById(item_id, num)
    if (!item) break
    item.item_attri.item_attri_list64[0] = auction_time
    items.push(item)
  }
  return items
}
