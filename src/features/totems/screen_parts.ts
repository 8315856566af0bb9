import type { TotemsRecordDialogListRecordCell } from '../../../generated/scenes'
import { TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler, Holder, type List, type Point, type UiNode } from '../../engine'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import type { Openable } from '../../ui/base/Openable'
import { UICreater } from '../../ui/base/UICreater'
import { FitHeight } from '../../ui/layout/FitHeight'
import type { GridItem } from '../../ui/widgets/cells/ItemLook'
import type { Model } from '../../ui/widgets/models/Model'
import { ModelInfo } from '../../ui/widgets/models/ModelInfo'
import { CommonInfoDialog2 } from '../../ui/windows/CommonInfoDialog2'

/** What the screens of ring and board have in common. */

export const OpenItemInfo = (item_id: number): void => UICreater.CreateLocalView(CommonInfoDialog2, item_id).OpenView()

/** The middle of a cell, in the space of another node. */
export const MiddleOf = (cell: UiNode, space: UiNode): Point => cell.toNode(cell.width / 2, cell.height / 2, space)

/** The animation that calls out a multiplier, for those that have one. */
export const LuckyCall = (factor: number): string => `ui_xingyunbaoji_X${factor}`

const ROLE_SCALE = 0.6

/** The role as it looks now, facing right, in the light of a totem. */
export class TotemWearer extends Holder {
  constructor(parent: UiNode) {
    super()
    parent.add(this.scaleTo(ROLE_SCALE))
    this.skewY = 180
  }

  Show(color_id: number): void {
    const look = PublicClass.MainRoleInfo.GetInstance().GetMainRoleObjInfo()
    look.totem_id = color_id
    const make = (done: (model: Model) => void) =>
      PublicClass.ModelResMgr.GetInstance().CreateModel(new ModelInfo(look), this, done)
    this.show<Model>(String(color_id), make, model => model.play(look.mount_avatar_id > 0 ? 'zq_stat' : 'stat', true))
  }
}

export interface RecordEntry {
  item: GridItem
  name: string
  /** A tap tells what the item is. */
  is_tappable: boolean
}

export const PrizeEntry = (item: GridItem, is_tappable = true): RecordEntry => ({
  item,
  name: ItemCommonInfo.GetItemNameById(item.item_id) ?? '',
  is_tappable,
})

const DATE_FORMAT = 3
const ENTRY_SCALE = 0.8
const ENTRY_STEP = 84
/** More cells leave no room for their names. */
const MOST_NAMED = 2
const NAMES_GAP = 24

/** Fills a `recordList` of the scenes: for each record its time, and side by side what it brought. */
export function ShowRecords<T extends { record_time: number }>(
  view: Openable & UiNode & { list_record: List; box_empty: UiNode },
  records: T[],
  entries_of: (record: T) => RecordEntry[],
): void {
  view.box_empty.visible = records.length === 0
  view.list_record.render = new Handler(view, (row: TotemsRecordDialogListRecordCell, index: number) => {
    const record = records[index]!
    const time = TimeUtil.GetTimeFormat(record.record_time, TimeUtil.GetTimeDefaultFormat(DATE_FORMAT))
    SetLabelString(row.child('lbl_time'), time)
    const entries = entries_of(record)
    const names = row.child('lbl_names')
    names.text = entries.length > MOST_NAMED ? '' : entries.map(({ name }) => name).join('\n')
    names.x = NAMES_GAP + ENTRY_STEP * Math.min(entries.length, MOST_NAMED)
    const items = entries.map(({ item }) => item)
    const cells = PublicClass.GridPoolManager.GetInstance().ShowItems(view, row.child('list_item'), items)
    for (const [place, cell] of cells.entries()) {
      const { item, is_tappable } = entries[place]!
      cell.moveTo(ENTRY_STEP * place, 0).scaleTo(ENTRY_SCALE)
      cell.bindClickEvent(is_tappable ? () => OpenItemInfo(item.item_id) : null)
    }
  })
  view.list_record.items = records
  FitHeight(view, view.list_record, view.list_record.length)
}
