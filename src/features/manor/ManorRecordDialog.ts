/*
 * Lists the cart records kept in ManorData. InitUI sets the renderer, asks the server for the
 * records and draws at once from what is already stored; the REFILLED event sends the request
 * again. UpdateView only reads the stored list, so it has to be called once new records are in.
 * UpdateItem lets the record's type decide the head, the wording and whether the button to the
 * other manor appears.
 */
import type { ManorRecordDialogRecordListCell, ManorRecordDialogScene } from '../../../generated/scenes'
import { TimeAgoStrType, TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { ConfigDialogDepth } from '../../declarations/depths'
import { BaseEventType } from '../../declarations/events'
import { ManorSnatchRecordType as Kind, ManorWord } from '../../declarations/features/manor'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { FitHeight } from '../../ui/layout/FitHeight'
import { WriteFitted } from '../../ui/layout/FitText'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import type { ManorCtrl } from './ManorCtrl'
import { GetSelfUserInfo, type ManorData, NameOrDefault } from './ManorData'
import { GetManorResName, GetWord } from './manor_table'
import { ProtocalManor } from './ProtocalManor'
import type { ManorSnatchRecord } from './records'
import { SetHeadAvatar } from './screen_parts'

const NAME_SIZE = 24

export interface ManorRecordDialog extends ManorRecordDialogScene {}
/** Who took whose cart, and which rare ones have turned up. */
export class ManorRecordDialog extends H5BaseDialog {
  constructor(
    private readonly ctrl: ManorCtrl,
    private readonly data: ManorData,
  ) {
    super('ManorRecordDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  override InitUI(): void {
    SetLabelString(this.lab_title, GetWord(ManorWord.RecordTitle))
    this.Tap(this.btn_close, () => this.CloseDialog())
    this.record_list.render = new Handler(this, this.UpdateItem)
    const AskRecords = () => ProtocalManor.GetInstance().CSManorSnatchRecordListReq()
    this.Listen(BaseEventType.REFILLED, AskRecords)
    AskRecords()
    this.UpdateView()
  }

  UpdateView(): void {
    const { snatch_record_list } = this.data
    this.record_list.items = snatch_record_list ?? []
    // An undefined list is not the same as an empty one: before any records are stored the rows
    // are empty but the label stays hidden, and only a list of length 0 shows it.
    this.lbl_empty.visible = snatch_record_list?.length === 0
    FitHeight(this, this.record_list, this.record_list.length)
  }

  private UpdateItem(cell: ManorRecordDialogRecordListCell<ManorSnatchRecord>): void {
    const record = cell.item
    const { snatch_type } = record
    // The stored level counts from 0, so a cart of level 0 is named as level 1.
    const [name, load] = [
      NameOrDefault(record.user_name),
      GetManorResName(record.resource_id, record.resource_level + 1),
    ]
    const is_abroad = snatch_type === Kind.SRT_SNATCH
    // For SRT_SNATCH the head and the tap on it belong to the user in the record; for the other
    // types they belong to the player.
    const [head, owner] = [cell.child('head_img'), is_abroad ? record : GetSelfUserInfo()]
    SetHeadAvatar(head, owner)
    this.Tap(head, () => PublicClass.CheckInfoCtrl.GetInstance().CheckRoleInfoReq(owner.user_id))
    WriteFitted(
      cell.child('name_lab'),
      Lan(GetWord(is_abroad ? ManorWord.RecordOther : ManorWord.RecordOwn), name),
      NAME_SIZE,
    )
    // A refresh involves nobody else, so its sentence takes the load alone. The others take the
    // name first and the load second, and their texts must keep that order.
    const args = snatch_type === Kind.SRT_REFRESH ? [load] : [name, load]
    // The type is added to ManorWord.Record to find the sentence, so the words must lie in the
    // order of the types; a new type needs its word at the matching offset.
    SetLabelString(cell.child('des_lab'), Lan(GetWord(ManorWord.Record + snatch_type), ...args))
    // A record time slightly ahead of the server's counts as just now: 1000 against 1003 gives 0,
    // not -3.
    const [ago] = TimeUtil.GetTimeAgoStr(
      Math.max(0, TimeUtil.ServerTime() - record.record_time),
      TimeAgoStrType.ADAPTER,
    )!
    WriteInRow(cell, 'time_lab', Lan(GetWord(ManorWord.RecordTime), ago))
    const go = cell.child('go_btn')
    // Offered only when the player's own cart was taken; it leads to the manor of the user named
    // in the record.
    go.visible = snatch_type === Kind.SRT_BE_SNATCHED
    SetLabelString(go, GetWord(ManorWord.RecordGo))
    this.Tap(go, () => {
      this.ctrl.OpenManorMainView(record.user_id)
      this.CloseDialog()
    })
  }
}
