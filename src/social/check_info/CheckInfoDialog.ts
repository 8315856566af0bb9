import type { CheckInfoDialogScene } from '../../../generated/scenes'
import type { EquipPopupRequest } from '../../box/equip/EquipPopupDialog'
import { PlayerText, SetButtonStringEx } from '../../core/text/TextMarkup'
import { CheckWord, type RoleInfoFunctionType } from '../../declarations/features/inspection'
import { PublicClass } from '../../declarations/PublicClass'
import { GridStyle } from '../../declarations/presentation'
import { assign, Holder, type Skeleton } from '../../engine'
import { GameUtil } from '../../platform/GameUtil'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import { SetIcon } from '../../ui/resources/Icon'
import { CommonHead } from '../../ui/widgets/CommonHead'
import { ModelInfo } from '../../ui/widgets/models/ModelInfo'
import { ShowTitleBadge } from '../../ui/widgets/RoleTitleObject'
import { OpenFramed } from '../../ui/windows/CommonBGDialog'
import type { CheckInfoData } from './CheckInfoData'
import { GetFigure, GetSlotLook } from './card_looks'
import { InspectionDialog } from './InspectionDialog'
import type { CheckRoleInfo } from './records'
import { ListAttrs } from './summaries'

const MAX_FUNCTION_NUM = 6
const MAX_SHOW_ATTR_NUM = 10
const CELL_SCALE = 0.86
const FEET_Y = 270
const STANDING = { x: 100, scale: 0.7, animation: 'stat' }
const RIDING = { x: 130, scale: 0.56, animation: 'zq_stat' }

const ctrl = () => PublicClass.CheckInfoCtrl.GetInstance()

export interface CheckInfoDialog extends CheckInfoDialogScene {}
/** Another player's card: who it is, how it looks, what it wears and how strong it is. */
export class CheckInfoDialog extends InspectionDialog<CheckRoleInfo> {
  private readonly role_model = new Holder()

  constructor(data: CheckInfoData) {
    super('CheckInfoDialog', data)
  }

  override InitUI(): void {
    this.model_bg.add(this.role_model)
    this.Write(this.arena_lab, CheckWord.Arena)
    this.Write(this.attr_lab, CheckWord.Attributes)
    SetButtonStringEx(this.comp_btn, this.m_data.GetWords(CheckWord.Compare), 3)
    this.Tap(this.comp_btn, () => ctrl().OpenAttrCompareDialog(this.subject.attr_sec_base))
  }

  override RemoveFromStage(): void {
    this.m_data.ResetCheckInfo()
  }

  protected override UpdateView(): void {
    this.UpdateRoleView()
    this.UpdateRoleModel()
    for (let type = 0; type < MAX_FUNCTION_NUM; type++) this.UpdateFunctionSlot(type)
    for (const pos of this.subject.equip_list.keys()) this.UpdateEquipSlot(pos)
    const attrs = ListAttrs(this.subject.attr_sec_base).slice(0, MAX_SHOW_ATTR_NUM)
    this.ShowAttrs(this.attr_list, attrs, [CheckWord.CardAttrName, CheckWord.CardAttrValue])
  }

  private UpdateRoleView(): void {
    const card = this.subject
    const name = PlayerText(card.role_name || MainRoleInfo.GetDefaultRoleNickName())
    const shown_id = GameUtil.GetEncryptionID(card.original_user_id.server_id, card.original_user_id.role_id)
    this.Write(this.role_level_lab, CheckWord.Level, card.level)
    this.Write(this.role_name_lab, CheckWord.NameAndId, name, shown_id)
    this.Write(this.army_name_lab, CheckWord.Army, PlayerText(card.army_name))
    this.Write(this.arena_score_lab, CheckWord.ArenaScore, card.arena_score)
    this.arena_score_lab.x = this.arena_lab.x + this.arena_lab.textWidth + 8
    CommonHead.GetInstance().UpdateHead(this.role_head_img, card.role_id, card.avatar, card.professional)
    this.title_box.visible = !!PublicClass.RoleTitleCtrl.GetInstance().GetData().GetTitleConfig(card.title_id)
    ShowTitleBadge(this.title_box, card.title_id, card.title_task_type)
  }

  private UpdateRoleModel(): void {
    const figure = GetFigure(this.subject)
    const { x, scale, animation } = figure.mount_avatar_id ? RIDING : STANDING
    assign(this.role_model.moveTo(x, FEET_Y).scaleTo(scale), { skewY: 180 }).show<Skeleton>(
      figure.ToString(),
      done => PublicClass.ModelResMgr.GetInstance().CreateRole(new ModelInfo(figure), this, done),
      model => model.play(animation, true),
    )
  }

  private UpdateFunctionSlot(type: RoleInfoFunctionType): void {
    const look = GetSlotLook(this.subject, type)
    const button = this.Comp(`function_btn${type}`)
    this.Write(this.Comp(`function_lab${type}`), CheckWord.Caption, this.m_data.GetFunctionName(type))
    button.visible = !!look
    if (!look) return
    const { icon, frame, level = -1 } = look
    button.skin = frame
    SetIcon(this.Comp(`function_icon${type}`), icon)
    this.Comp(`func_level_bg${type}`).visible = level >= 0
    this.Write(this.Comp(`func_level_lab${type}`), CheckWord.Level, level)
    this.Tap(button, () => ctrl().CheckRoleFunctionInfoReq(this.subject.role_id, type))
  }

  private UpdateEquipSlot(pos: number): void {
    const { equip_list, inject_soul_level, inject_soul_end_time, level } = this.subject
    const equip = equip_list[pos]!.item_id > 0 ? equip_list[pos] : undefined
    const cells = PublicClass.GridPoolManager.GetInstance()
    const cell = cells.ShowItem(this, this.Comp(`equip_bg${pos}`), equip, GridStyle.GridStyleEquip)
    this.Write(this.Comp(`equip_lab${pos}`), CheckWord.Caption, this.m_data.GetEquipPosName(pos))
    if (!cell) return
    const soul = [inject_soul_level[pos], inject_soul_end_time[pos]] as const
    const souls_open_at = PublicClass.MiniEquipmentCtrl.GetInstance().GetData().GetInjectSoulOpenLevel() ?? 0
    cell.scaleTo(CELL_SCALE)
    cell.SetInjectSoulLevel(soul[0])
    cell.SetInjectSoulEndTime(soul[1])
    cell.bindClickEvent(() =>
      OpenFramed('EquipPopup', [equip, false, ...soul, level < souls_open_at] satisfies EquipPopupRequest),
    )
  }
}
