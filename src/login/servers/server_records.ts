export enum ServerStatus {
  /** Announced, not open yet. */
  COMING = 50,
  RUNNING = 60,
}

export enum MaintenanceStatus {
  OPENED = 0,
  CLOSED = 1,
  BUSY = 2,
}

/** The backend sends numbers as numbers or as text. */
type Sent = Record<string, any>

/** The account's role on a server. */
export type ServerRole = ReturnType<typeof ReadServerRole>

/** One game server. Records are stored as they stand: keep names and order. */
export type ServerRecord = ReturnType<typeof ReadServer>

const toInt = (value: unknown) => (typeof value === 'number' ? Math.trunc(value) : Number.parseInt(String(value), 10))

export function ReadServerRole(entry: Sent) {
  return {
    avatar_id: toInt(entry.avatar),
    level: toInt(entry.level),
    professional: toInt(entry.professional),
    role_id: toInt(entry.role_id),
    role_name: entry.role_name as string,
    login_server_id: toInt(entry.server_id),
    sex: toInt(entry.sex),
    show_server_id: toInt(entry.show_server_id),
  }
}

export function ReadServer(entry: Sent) {
  return {
    plat_id: toInt(entry.plat_id),
    plat_name: entry.plat_cname as string,
    server_id: toInt(entry.server_id),
    /** The number that players see. */
    show_server_id: toInt(entry.show_server_id),
    name: entry.name as string,
    ori_name: entry.ori_name as string,
    game_web_url: entry.game_web_url as string,
    game_server_ip: entry.game_server_ip as string,
    /** Host of the gateway for secure pages. */
    wss_path: entry.wss_path as string,
    port: entry.server_port as string | number,
    notice_id: toInt(entry.notice_id),
    /** Opening time in seconds. */
    openday: toInt(entry.openday),
    status: toInt(entry.status) as ServerStatus,
    maintenance_status: toInt(entry.maintenance_status) as MaintenanceStatus,
    /** What a player reads who wants to enter during maintenance. */
    open_tips: entry.open_tips as string | null,
    hefu_flag: toInt(entry.hefu_flag),
    /** 1: the operator recommends it. */
    first_server: toInt(entry.first_server),
    is_recommend: toInt(entry.first_server) === 1,
    register_entry_status: toInt(entry.register_entry_status),
    is_new_server: false,
    role_info: null as ServerRole | null,
  }
}
