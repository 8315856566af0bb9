/*
 * Answers the web calls a client makes on its way to a server: the server list with the account's
 * roles, the choice of a server, and a ticket. One path serves both list and choice: a request for
 * server info builds the list, and any other records the server that the next list names as the
 * last one. The two statistics routes only acknowledge.
 */
import type { Language } from '../../../assets/kit/recipe'
import { Channel } from '../../../src/declarations/channels'
import { DAY } from '../../calendar'
import { now } from '../../clock'
import { envelope, type Feature, type Game } from '../../game'
import { languageOf, noteLanguage } from '../../rules/account/languages'
import { serversOf } from '../../rules/account/servers'
import { issueTicket } from '../../rules/account/tickets'
import { COMING, PLATFORM, SERVER } from '../../world'

/** The web backend of the login: servers and tickets. Nobody here counts who gets how far. */
const backend: Feature = game => {
  const count = () => envelope({})
  game.get('managertool/api/client_lost_rate.php', count)
  game.get('gametool/gameapi/register_statis.php', count)
  // Held in this closure and not saved, so after a restart the list falls back on the server of
  // the account's first role, or on 0 without roles.
  const last_servers = new Map<string, number>()
  game.get('managertool/api/select_server.php', query => {
    const account = query.get('plat_user_name') ?? ''
    if (query.get('ac') === 'get_server_info') {
      noteLanguage(game, account, query)
      return serverList(game, account, languageOf(query), last_servers.get(account))
    }
    last_servers.set(account, Number(query.get('show_server_id')))
    return count()
  })
  for (const channel of Object.values(Channel)) {
    game.get(`managertool/api/create_ticket/${channel}.php`, query => {
      // Only an absent uid falls back on user_id; an empty one stays empty and gets an empty
      // answer with no ticket.
      const plat_user_name = query.get('uid') ?? query.get('user_id')
      if (!plat_user_name) return ''
      return JSON.stringify({ plat_user_name, ticket: issueTicket(game, plat_user_name), time: now(), cm: 0 })
    })
  }
}
export default backend

/** The servers and the account's roles on them. */
function serverList(game: Game, account: string, language: Language, last_server?: number): string {
  // A server that is COMING opens one day after each request, so its opening stays ahead of the
  // clock however often the list is read.
  const servers = serversOf(game, language).map(({ id, ...server }) => ({
    ...server,
    plat_id: PLATFORM,
    plat_cname: 'local',
    server_id: id,
    show_server_id: id,
    game_web_url: `127.0.0.1:${game.port}`,
    game_server_ip: '127.0.0.1',
    wss_path: '',
    server_port: game.port,
    openday: server.status === COMING ? now() + DAY : game.opened,
    first_server: Number(id === SERVER),
  }))
  const roles = [...game.everyRole()].filter(role => role.account === account)
  return envelope({
    last_server: last_server ?? roles[0]?.server ?? 0,
    server_time: now(),
    now_page: 1,
    page_count: 1,
    server_list: servers,
    role_list: roles.map(role => ({
      show_server_id: role.server,
      server_id: role.server,
      role_id: role.id,
      role_name: role.name,
      level: role.level,
      avatar: role.avatar,
      professional: role.profession,
      sex: role.profession,
    })),
  })
}
