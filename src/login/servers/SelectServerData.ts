import { GameNet } from '../../net/GameNet'
import { PhpNet } from '../../net/PhpNet'
import { PlatformConfig } from '../../platform/platform_config'
import { NO_PLATFORM, UserInfo } from '../../role/UserInfo'
import {
  MaintenanceStatus,
  ReadServer,
  ReadServerRole,
  type ServerRecord,
  type ServerRole,
  ServerStatus,
} from './server_records'

interface ServerListReply {
  last_server?: number | string
  server_time?: number
  now_page?: number
  page_count?: number
  server_list?: object[]
  role_list?: object
}

/** The game servers that the account may play on, and the one that it chose. Lives for the whole run. */
export class SelectServerData {
  /** The account has a role somewhere; once true it stays so. */
  is_has_role = false
  now_page: number | undefined
  page_count: number | undefined
  server_time: number | undefined
  private server_list: ServerRecord[] | undefined
  private result_list: ServerRecord[] | undefined
  private history_login_list: ServerRecord[] | undefined
  private last_login_server_id = -1
  private select_server_info: ServerRecord | null = null

  /** A reply without servers leaves everything as it was. */
  SetServiceList(reply?: ServerListReply | null): void {
    if (!reply?.server_list) return
    this.last_login_server_id = Number.parseInt(String(reply.last_server), 10)
    this.server_time = reply.server_time
    this.now_page = reply.now_page
    this.page_count = reply.page_count
    const servers = reply.server_list.map(ReadServer)
    this.history_login_list = []
    for (const entry of Object.values(reply.role_list ?? {})) {
      if (!entry) continue
      this.is_has_role = true
      const role = ReadServerRole(entry)
      const server = servers.find(({ show_server_id }) => show_server_id === role.show_server_id)
      if (!server) continue
      server.role_info = role
      if (role.role_name !== '') this.history_login_list.push(server)
    }
    this.server_list = servers.sort((a, b) => b.show_server_id - a.show_server_id)
    if (servers[0]) servers[0].is_new_server = true
    this.result_list = this.Recommend(servers)
  }

  /** Highest number first. */
  GetServiceList(): ServerRecord[] | undefined {
    return this.server_list
  }

  GetRecommendService(): ServerRecord[] | undefined {
    return this.result_list
  }

  GetHistoryLoginList(): ServerRecord[] | undefined {
    return this.history_login_list
  }

  /** The server played last, which moves to the front of the played ones. */
  GetLastLoginService(): [ServerRecord] | null {
    const is_last = (server: ServerRecord) => server.show_server_id === this.last_login_server_id
    const last = this.last_login_server_id === -1 ? undefined : this.server_list?.find(is_last)
    if (!last) return null
    const history = this.history_login_list!
    const place = history.findIndex(is_last)
    if (place >= 0) history.splice(place, 1)
    history.unshift(last)
    return [last]
  }

  /** On a private server nothing is ever chosen: the deployment's own address counts. */
  SetSelectServer(server: ServerRecord | null): void {
    UserInfo.SetServerId(0, 0, 0, NO_PLATFORM)
    if (!server || PlatformConfig.DebugMode === 1) return
    this.select_server_info = server
    this.Apply(server)
  }

  GetSelectServer(): ServerRecord | null {
    return this.select_server_info
  }

  /** Sets the session to the chosen server again, whose ids a reset has cleared. */
  GetLastSelectedServer(): ServerRecord | null {
    if (this.select_server_info) this.Apply(this.select_server_info)
    return this.select_server_info
  }

  SetServerRoleInfo(server: ServerRecord, role: ServerRole): void {
    server.role_info = role
  }

  private Apply(server: ServerRecord): void {
    const { plat_id, server_id, show_server_id, plat_name, game_web_url } = server
    UserInfo.SetServerId(plat_id, server_id, show_server_id, plat_name)
    PhpNet.SetBaseUrl(game_web_url)
    GameNet.GetInstance().SetLoginServerInfo(game_web_url, server.port, server.game_server_ip, server.wss_path)
  }

  /** The designated servers and the newest that lets players in; without any, the newest of all. */
  private Recommend(servers: ServerRecord[]): ServerRecord[] {
    const designated = servers.filter(server => server.is_recommend)
    const others = servers.filter(server => !server.is_recommend)
    const open = [MaintenanceStatus.OPENED, MaintenanceStatus.BUSY]
    const newest = others.find(
      ({ status, maintenance_status }) => status === ServerStatus.RUNNING && open.includes(maintenance_status),
    )
    if (newest && (!designated[0] || designated[0].openday < newest.openday)) newest.is_new_server = true
    const added = newest ?? (designated.length === 0 ? others[0] : undefined)
    return added ? [...designated, added] : designated
  }
}
