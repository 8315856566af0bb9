/*
 * Fills the role tab from the role, title and server singletons. InitUI draws everything once,
 * while UpdateAvatar and UpdateRoleName are public so that SettingCrtl can redraw just the head or
 * the name after a change. Taps lead to the dialogs of SettingCrtl, to copying the player's
 * number, or to the server search.
 */
import type { RoleSettingViewScene } from '../../../generated/scenes'
import { Lan } from '../../core/text/Language'
import { Caption } from '../../declarations/captions'
import { NO_TITLE } from '../../declarations/features/titles'
import { PublicClass } from '../../declarations/PublicClass'
import { GameUtil } from '../../platform/GameUtil'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteFitted } from '../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { RoleTitleObject } from '../../ui/widgets/RoleTitleObject'
import { CanChangeHead, ShowOwnHead } from './own_head'
import type { SettingCrtl } from './SettingCrtl'

const WORD_SERVER = 40020
const WORD_SERVER_END = 40021
const NAME_SIZE = 32
const PENCIL_GAP = 12
/** By the digits of the level. */
const BADGE_WIDTHS = [44, 52, 60]

const role = () => PublicClass.MainRoleInfo.GetInstance()

/**
 * Serves both the label and the copy button, so what is copied is what is shown. It starts from
 * the original role id, whereas the server line in InitUI uses the main role id.
 */
function GetDisplayId(): string {
  const { server_id, role_id } = role().GetOriginalRoleId()
  return GameUtil.GetEncryptionID(server_id, role_id)
}

export interface RoleSettingView extends RoleSettingViewScene {}
/** Who the player is and where: head, name, number, title and server. */
export class RoleSettingView extends H5BaseView {
  constructor(private readonly ctrl: SettingCrtl) {
    super('RoleSettingView')
  }

  override InitUI(): void {
    this.UpdateAvatar()
    this.UpdateRoleName()
    const level = String(role().GetLevel())
    // Level 35 has two digits and takes the entry at index 1, 52. A level of four digits finds no
    // entry and takes the last width, 60.
    this.level_bg.width = BADGE_WIDTHS[level.length - 1] ?? BADGE_WIDTHS.at(-1)!
    this.lab_level.text = `Lv.${level}`
    this.lab_id.text = `ID:${GetDisplayId()}`
    this.lab_now_server.text = Lan(WORD_SERVER) + role().GetMainRoleId().server_id + Lan(WORD_SERVER_END)
    SetButtonTextIcon(this.btn_copy, Caption.CopySmall)
    SetButtonTextIcon(this.btn_select_server, Caption.ChangeServer)
    this.head_sprite.visible = CanChangeHead()
    this.ShowTitle()
  }

  override InitEvent(): void {
    // The same test decides whether head_sprite shows, so the head takes taps only where that is
    // visible.
    if (CanChangeHead()) this.Tap(this.head_root, () => this.ctrl.OpenUpdateHeadView())
    for (const part of [this.lab_name, this.img_bi]) this.Tap(part, () => this.ctrl.OpenUpdateRoleNmaeView())
    this.Tap(this.btn_copy, () => PlatformAdapter.CopyText(GetDisplayId()))
    this.Tap(this.btn_select_server, this.OnSelectServer)
  }

  UpdateAvatar(): void {
    ShowOwnHead(this.head_root)
  }

  UpdateRoleName(): void {
    const { lab_name } = this
    WriteFitted(lab_name, role().GetMainRoleNickName(), NAME_SIZE)
    // Placed after WriteFitted, because textWidth must belong to the new name; otherwise the
    // pencil would stand where the old one ended.
    this.img_bi.x = lab_name.x + lab_name.textWidth + PENCIL_GAP
  }

  private ShowTitle(): void {
    const titles = PublicClass.RoleTitleCtrl.GetInstance()
    const title_id = titles.GetCurTitleID()
    this.lab_no_title.visible = title_id === NO_TITLE
    if (title_id !== NO_TITLE) new RoleTitleObject(this.role_bg, title_id, titles.GetHandbookLevel())
  }

  private OnSelectServer(): void {
    const servers = PublicClass.SelectServerCtrl.GetInstance()
    servers.ResetRetryCount()
    servers.SearchServer(this, () => {
      // The search answers later, when this view may be closed or the list empty or absent. In
      // these cases no server window opens.
      if (this.is_open && servers.GetData().GetServiceList()?.length) servers.OpenSelectServerView()
    })
  }
}
