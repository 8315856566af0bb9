/*
 * Answers the web requests a client makes before it connects to the game: the server list, a login
 * ticket and reports of how far it got. Reports are kept in memory per game. One address serves
 * both the server list and reports, told apart by the `ac` parameter.
 */
import { envelope, type Feature, type Game } from '../game'
import { COMING, MAINTENANCE, PLATFORM, RUNNING, SERVER, worldOf } from '../world'

/**
 * In seconds, as `now()` is, since the two are added up for the opening days.
 */
const DAY = 86_400
const TICKET_CHANNELS = ['66', 'zirove']
/**
 * Keyed weakly, so the events can be freed together with their game.
 */
const funnels = new WeakMap<Game, string[]>()

/** How far the clients got through start-up and login, the latest last. */
export function funnelOf(game: Game): string[] {
  let events = funnels.get(game)
  if (!events) {
    events = []
    funnels.set(game, events)
  }
  // Returns the live array, so later reports show up in it.
  return events
}

/** The web backend of the login: servers, tickets and the count of who gets how far. */
const backend: Feature = game => {
  const count = (query: URLSearchParams) => {
    funnelOf(game).push(query.get('ac') ?? '')
    return envelope({})
  }
  game.get('managertool/api/client_lost_rate.php', count)
  game.get('gametool/gameapi/register_statis.php', count)
  game.get('managertool/api/select_server.php', query =>
    query.get('ac') === 'get_server_info' ? serverList(game, query.get('plat_user_name') ?? '') : count(query),
  )
  for (const channel of TICKET_CHANNELS) {
    game.get(`managertool/api/create_ticket/${channel}.php`, query => {
      // The account may come under either name. With neither, the answer is an empty body instead
      // of a ticket.
      const plat_user_name = query.get('uid') ?? query.get('user_id')
      return plat_user_name ? JSON.stringify({ plat_user_name, ticket: 'local', time: now(), cm: 0 }) : ''
    })
  }
}
export default backend

const now = () => Math.floor(Date.now() / 1000)

/** One server to play on, and two that let nobody in. */
function serverList(game: Game, account: string): string {
  const { status, maintenance_status, open_tips } = worldOf(game)
  const base = {
    plat_id: PLATFORM,
    plat_cname: 'local',
    game_web_url: `127.0.0.1:${game.port}`,
    game_server_ip: '127.0.0.1',
    wss_path: '',
    server_port: game.port,
    openday: now() - DAY,
    status: RUNNING,
    maintenance_status: 0,
    open_tips: '',
    first_server: 0,
  }
  const numbered = (id: number, name: string) => ({ ...base, server_id: id, show_server_id: id, name })
  const role = game.role(account)
  // Stays undefined for an account without a role, which then gets 0 as its last server and an
  // empty role list.
  const entry = role && {
    show_server_id: SERVER,
    server_id: SERVER,
    role_id: role.id,
    role_name: role.name,
    level: role.level,
    avatar: role.avatar,
    professional: role.profession,
    sex: role.profession,
  }
  // Only the first server takes its state from the world. The second is always in maintenance, and
  // the third opens a day from whenever the list is asked for.
  return envelope({
    last_server: role ? SERVER : 0,
    server_time: now(),
    now_page: 1,
    page_count: 1,
    server_list: [
      { ...numbered(SERVER, 'Brindlemoor'), status, maintenance_status, open_tips, first_server: 1 },
      { ...numbered(2, 'Fernhollow'), maintenance_status: MAINTENANCE, open_tips: '服务器维护中，请稍后再来' },
      { ...numbered(3, 'Otterwick'), status: COMING, openday: now() + DAY },
    ],
    role_list: entry ? [entry] : [],
  })
}
