/*
 * Shows the game servers page by page and, once the player agrees, goes back to the login with
 * another one chosen. OnDisplay counts the pages and opens the recent one; ShowPage then picks the
 * servers for the page, and the two render methods fill the cells. Taps lead from the cells to
 * ClickPage, which shows another page, or to ClickServer, which asks first. The servers themselves
 * stay with SelectServerCtrl and are read afresh for each page.
 */
import type {
  SelectServerViewBoxNavigationListCell,
  SelectServerViewBoxServerListCell,
  SelectServerViewScene,
} from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { ConfigUIDepth } from '../../declarations/depths'
import { SysInfoType } from '../../declarations/messages'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import { GameUtil } from '../../platform/GameUtil'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { FitHeight } from '../../ui/layout/FitHeight'
import { WriteWithin } from '../../ui/layout/FitText'
import { Toast } from '../../ui/Toast'
import { MessageBox } from '../../ui/windows/MessageBox'
import { MaintenanceStatus, type ServerRecord } from './server_records'

const PAGE_SIZE = 40
/**
 * Not a slice of the server list but the servers played on; the slices count from 1.
 */
const RECENT_PAGE = 0

const WORD_SERVER_END = 40021
const WORD_SWITCH = 40042
const WORD_ALREADY_HERE = 40050
const WORD_TITLE = 40051
const WORD_FULL = 40052
const WORD_SMOOTH = 40053
const WORD_MAINTENANCE = 40054
const WORD_RECENT = 40055
const WORD_SERVER = 40057
const WORD_NO_ROLE = 40058

/**
 * BUSY has no entry on purpose of the lookup in RenderServer: whatever is not found here gets the
 * picture 'baoman'.
 */
const STATUS: Record<number, string | undefined> = {
  [MaintenanceStatus.OPENED]: 'changtong',
  [MaintenanceStatus.CLOSED]: 'weihu',
}

/**
 * Merges with the class of the same name, which gives it the types of the scene's children without
 * declaring them as fields.
 */
export interface SelectServerView extends SelectServerViewScene {}
/** The way to another server, for players who are in the game. */
export class SelectServerView extends H5BaseView {
  private page = RECENT_PAGE

  constructor() {
    super('SelectServerView')
    this.depth = ConfigUIDepth.UI_UP
  }

  override InitUI(): void {
    SetLabelString(this.title, Lan(WORD_TITLE))
    SetLabelString(this.lab_baoman, Lan(WORD_FULL))
    SetLabelString(this.lab_changtong, Lan(WORD_SMOOTH))
    SetLabelString(this.lab_weihu, Lan(WORD_MAINTENANCE))
    this.box_navigation_list.render = new Handler(this, this.RenderPage)
    this.box_server_list.render = new Handler(this, this.RenderServer)
  }

  override OnDisplay(): void {
    // The main screen makes way for this one.
    PublicClass.LoadingCtrl.GetInstance().OpenBaseBoardView()
    const servers = this.GetServers()
    // One more than the slices need, for the recent page: 85 servers give 3 + 1 items, 0 to 3.
    // Without servers only page 0 is left.
    this.box_navigation_list.items = Array.from({ length: Math.ceil(servers.length / PAGE_SIZE) + 1 }, (_, i) => i)
    this.ShowPage(RECENT_PAGE)
  }

  override RemoveFromStage(): void {
    if (UICreater.IsViewOpen('main_navigate')) UICreater.DestroyView('BaseBoardView')
  }

  private ShowPage(page: number): void {
    // RenderPage compares with this field to mark the chosen button, so it must change before the
    // refresh.
    this.page = page
    this.box_navigation_list.refresh()
    const servers = PublicClass.SelectServerCtrl.GetInstance()
    // Page 2 takes the places 40 to 79; the last page may be shorter.
    this.box_server_list.items =
      page === RECENT_PAGE
        ? (servers.GetHistoryLoginList() ?? [])
        : this.GetServers().slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE)
    this.box_server_list.scroller.value = 0
    // The longer of the two lists decides, so that a short server page still leaves room for the
    // buttons.
    FitHeight(this, this.box_server_list, Math.max(this.box_server_list.length, this.box_navigation_list.length))
  }

  private RenderPage({ btn, caption }: SelectServerViewBoxNavigationListCell, page: number): void {
    const areas: Record<number, string> = PublicClass.LoginHelper.GetInstance().GetLoginConfig()?.ServerList ?? {}
    btn.skin = `rsl_img/${page === this.page ? 'btn1-1_s' : 'btn1-3_s'}.png`
    SetLabelString(caption, page === RECENT_PAGE ? Lan(WORD_RECENT) : (areas[page] ?? ''))
    btn.on('tap', this, this.ClickPage, page)
  }

  private RenderServer(cell: SelectServerViewBoxServerListCell<ServerRecord>): void {
    const server = cell.item
    const { show_server_id, name, role_info, maintenance_status, is_new_server } = server
    const is_current = this.IsCurrent(server)
    // The current server's tag wins over the one for a new server. With neither, the empty text
    // passes through to the skin.
    const tag = is_current ? 'dangqian' : is_new_server ? 'xinfu' : ''
    cell.bg.skin = `rsl_img/${is_current ? 'jiugong36' : 'jiugong18'}.png`
    cell.status.skin = `select_server/${STATUS[maintenance_status] ?? 'baoman'}.png`
    cell.tag.skin = tag && `select_server/${tag}.png`
    const title = GameUtil.IsENPlatform() ? name : `${show_server_id}${Lan(WORD_SERVER)}${name}`
    WriteWithin(cell.server, title)
    // A level of 0 or one that could not be parsed reads as 1. Without a role this stays null, and
    // the next line writes the words for no role.
    const role = role_info && `${role_info.role_name}  Lv.${role_info.level || 1}`
    WriteWithin(cell.role, role ?? Lan(WORD_NO_ROLE))
    cell.on('tap', this, this.ClickServer, server)
  }

  private ClickPage(page: number): void {
    if (page !== this.page) this.ShowPage(page)
  }

  private ClickServer(server: ServerRecord): void {
    if (this.IsCurrent(server)) {
      Toast(Lan(WORD_ALREADY_HERE), SysInfoType.WARNING)
      return
    }
    const question = `${Lan(WORD_SWITCH)}${server.show_server_id}${Lan(WORD_SERVER_END)}`
    // Runs only from the box's right handler. The choice is handed over before the way back to the
    // login begins.
    const go = () => {
      PublicClass.SelectServerCtrl.GetInstance().SetPlayerSelectServerInfo(server)
      PublicClass.OfflineCtrl.GetInstance().BackToLoginWithoutSelectServer()
    }
    UICreater.CreateLocalView(MessageBox, question, 'center').BindRightEvent(new Handler(this, go)).OpenView()
  }

  private GetServers(): ServerRecord[] {
    return PublicClass.SelectServerCtrl.GetInstance().GetData().GetServiceList() ?? []
  }

  /**
   * Compares the number that players see with the server number in the main role's id; the
   * record's own server_id plays no part.
   */
  private IsCurrent({ show_server_id }: ServerRecord): boolean {
    return show_server_id === PublicClass.MainRoleInfo.GetInstance().GetMainRoleId().GetServerId()
  }
}
